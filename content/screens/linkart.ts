/*
 * Draws the link buttons and the moving shine of the wordmark. The shine is built from nested
 * clips: frame 1 of the wordmark holds a clip that travels out and back in 57 frames, and inside
 * that one the sparks fly on their own 14 frames, so the outer movement carries them all along.
 */
import { asOne } from '../../controller/cues'
import {
  at,
  box,
  clip,
  fill,
  key,
  type LayerSheet,
  part,
  type Sheet,
  type Span,
  still,
  unseen,
} from '../../library/sheet'

/**
 * Run at frame 0, this turns off mouseChildren, so the button receives the press and not the
 * picture inside it. Several sheets can share the object, because asOne works only on the clip
 * handed to it.
 */
const whole = { 0: asOne }

/**
 * Both faces lie on nearly the same spot; the names fullScreen1 and fullScreen2 tell them apart,
 * so keep them.
 */
const fullScreen = (name: string, enter: string): Sheet =>
  still(
    name,
    [part(enter, at(0.1, 0.2), { name: 'fullScreen1' }), part('Symbol22copy', at(-0.5, 0.3), { name: 'fullScreen2' })],
    whole,
  )

/**
 * Used for sizes too: there x is the width and y the height.
 */
type Point = [x: number, y: number]
/** Sparks that fly out from the middle: from where to where, and how large at both ends. */
const sparks: [from: Point, to: Point, first: Point, last: Point][] = [
  [
    [-26.5, 13.2],
    [-52.6, -19.1],
    [38, 42],
    [7, 7],
  ],
  [
    [30.3, -29.9],
    [41.2, -36.4],
    [21, 22],
    [8, 8],
  ],
  [
    [3.2, -5.3],
    [-8, -45],
    [21, 24],
    [12, 12],
  ],
  [
    [7.5, 29.4],
    [-16.5, 5.1],
    [28, 29],
    [5, 5],
  ],
  [
    [42.2, -2.2],
    [94.2, 10.6],
    [23, 25],
    [6, 5],
  ],
  [
    [48.3, 41.1],
    [90, 87.1],
    [39, 44],
    [8, 7],
  ],
  [
    [-9.5, 61.8],
    [-34.9, 91.1],
    [22, 22],
    [4, 4],
  ],
  [
    [19.5, 54.7],
    [23.8, 89.4],
    [22, 25],
    [5, 5],
  ],
]
/**
 * Index of the last frame, counted from 0. The clip is therefore last + 1 = 14 frames long, and
 * the sparks take both their span and their final key from it.
 */
const last = 13

/** A four-pointed star that fills a square of 2 by 2. */
const star = 'M0 -1Q0.14 -0.14 1 0Q0.14 0.14 0 1Q-0.14 0.14 -1 0Q-0.14 -0.14 0 -1z'

/**
 * The star is 2 wide, so half the wanted size is its scale: the first spark starts 38 by 42 with
 * scales 19 and 21, and ends 7 by 7 with 3.5.
 */
const spark = ([from, to, first, small]: (typeof sparks)[number]): LayerSheet =>
  part(fill('#FFFFFF', star), at(...from, first[0] / 2, first[1] / 2), {
    on: [0, last] as Span,
    keys: [key(last, { x: to[0], y: to[1], scaleX: small[0] / 2, scaleY: small[1] / 2 })],
  })

/** What the buttons of the link row look like. */
export const linkArt: Sheet[] = [
  still('Symbol30copy', [part('fb_1', at(-30.5, -29.7, 0.401))], whole),
  still('Symbol30_1', []),
  still('Symbol9copy', [], whole),
  still('Symbol9_1', []),
  still('moreGamescopyzindleGames_1', [part('FlowerLogo', at(-65.5, -73.4, 0.462))]),
  still('moreGamescopyzindleGames', [part('FlowerLogo', at(-65.5, -73.4, 0.462))]),
  fullScreen('Symbol19copy2', 'Symbol78'),
  fullScreen('Symbol19copy', 'Symbol59'),
  still('rubhitcopy', [part(fill(unseen, box(-68.9, -129.9, 137.9, 259.9)))], whole),

  // The wordmark; under the pointer a shine runs over it and back.
  clip('Symbol1copy', 4, {
    layers: [
      part('Mc_logoTotal_Linkcopy', at(-56.3, -2, 1, 1, 0, 0, 0, -12, 5.9), { on: [1, 1] }),
      part('lim2', at(-162, -37), { on: [1, 1] }),
      part('lim1', at(-161.5, -36.5), {
        on: [
          [0, 0],
          [2, 3],
        ],
      }),
    ],
  }),
  clip('Mc_logoTotal_Linkcopy', 57, {
    layers: [
      part('mcParticleInternal_linknwcopy', at(-127, -3.4, 0.618, 0.618, 11.2, 0, 0, -0.1, -0.1), {
        keys: [key(26, { x: 173.8, y: -9.4 }), key(56, { x: -127, y: -3.4 })],
      }),
    ],
  }),
  clip('mcParticleInternal_linknwcopy', last + 1, { layers: sparks.map(spark) }),
]
