/*
 * Builds the hedgehog from one set of side-view pieces and gives that puppet three movements:
 * breathing, shifting about and running. His coat of spines is worked out by arithmetic, and his
 * blinking eye is a small clip of its own. Two outer clips carry the puppet along a path, one
 * bringing him out from the tree and one taking him off to the left. The clip of states at the end
 * chooses between these, and places them so that he does not jump when one takes over from
 * another.
 */
import { done } from '../../controller/callbacks'
import { inOnePiece, send } from '../../controller/cues'
import { act } from '../../controller/scene'
import * as library from '../../library/puppet'
import {
  at,
  clip,
  cut,
  fill,
  key,
  type LayerSheet,
  masked,
  type Place,
  part,
  type Sheet,
  states,
  still,
} from '../../library/sheet'

/** The hedgehog from the side, facing left, front to back. */
const rig = {
  farEye: part('mc_hedgehegeye', at(-28.3, 8.7, 0.146, 0.234, 0, 0, 180)),
  nearEye: part('mc_hedgehegeye', at(-16, 9, 0.25)),
  mouth: part('mc_hedgehogmouth', at(-24, 18.2, 0.43, 0.43, 0, 0, 180), { pose: 0 }),
  frontLeg: part('MC_HEDGEHOGlEG', at(3.9, 27.5, 0.302)),
  face: part('MC_FACEHEDGEHOG', at(-18, 8.8, 0.25)),
  coat: part('mc_hedhogkaante', at(0, -3.9, 0.25)),
  backLeg: part('mc_hedgehog_backleg', at(22.2, 17.6, 0.25, 0.25, 0, 0, 0, -0.2, -2.4)),
  body: part('mc_hedgehogbody', at(-2.3, 2.8, 0.25)),
  farLeg: part('MC_HEDGEHOGlEG', at(-23.6, 26.2, 0.25, 0.259, 0, -15)),
  shadow: part('_28', at(-30.3, 23.6, 0.201, 0.24, 0, 0, -7.6)),
} satisfies Record<string, LayerSheet>
/**
 * The names come from the rig itself, because satisfies checks the layers without widening the
 * keys to string. A movement that names a piece the rig lacks therefore fails to compile.
 */
type Piece = keyof typeof rig

const hedgehog = library.puppet(rig)

/**
 * Small amounts to add to the resting places, not places themselves. The legs and the shadow are
 * left out, so his feet stay on the ground while the rest of him sinks a little.
 */
const breathing = library.bob<Piece>(9, 18, {
  farEye: { y: 0.4, scaleY: -0.004 },
  nearEye: { y: 0.4, scaleY: -0.01 },
  mouth: { y: 0.2, scaleY: -0.01 },
  face: { y: 0.5, scaleY: -0.01 },
  coat: { y: 1, scaleY: -0.01 },
  body: { y: 0.6, scaleY: -0.01 },
})

/** He leans forward; meanwhile one paw steps and pushes back. */
const restless: library.Motion<Piece> = (piece, start) => [
  ...library.bob<Piece>(7, 16, {
    farEye: { x: -1.1, y: -0.6, scaleY: 0.006, skewX: -2.9 },
    nearEye: { x: -1.1, y: -0.6, scaleY: 0.01, skewX: -2.9 },
    mouth: { x: -0.6, y: -0.2, scaleY: 0.02, skewX: -2.9 },
    face: { x: -1.1, y: -0.5, scaleY: 0.01, skewX: -2.9 },
    coat: { x: -1.7, y: -1.1, scaleY: 0.01, skewX: -2.9 },
    body: { x: -1.4, y: -0.8, scaleY: 0.01, skewX: -2.9 },
  })(piece, start),
  ...library.stations<Piece>([7, 11, 16, 21], {
    frontLeg: [
      { x: -2.1, y: 22.8, rotation: 42 },
      { x: -3.4, y: 26.7, skewX: 22, skewY: 17.8, scaleY: 0.36 },
      { x: 7.8, y: 26.9, skewX: -28.8, scaleY: 0.32 },
      {},
    ],
  })(piece, start),
]

/**
 * Other resting places for the run, from which bounding sets out: the front leg stands at y 24.8
 * here and is up at 15.7 in the middle of the bound. The shadow changes its picture as well as its
 * place.
 */
const running: library.Changes<Piece> = {
  frontLeg: { place: at(4.3, 24.8, 0.302, 0.302, -35.5) },
  backLeg: { place: at(17.7, 21.3, 0.25, 0.334, 25.9, 0, 0, -0.1, -2.3) },
  farLeg: { place: at(-14.6, 25.9, 0.25, 0.296, 0, -43.8, -28.8) },
  shadow: { what: 'fghfg', place: at(1.1, 27.3) },
}

/** One bound: all four feet off the ground in the middle. */
const bounding = library.stations<Piece>([5, 10], {
  farEye: [{ x: -30, y: -2.8, skewX: 13.9, skewY: 193.9 }, {}],
  nearEye: [{ x: -18.2, y: 0.5, rotation: 13.9 }, {}],
  mouth: [{ x: -28.1, y: 7.4, skewX: 13.9, skewY: 193.9 }, {}],
  face: [{ x: -20, y: -0.2, rotation: 13.9 }, {}],
  coat: [{ x: -2.3, y: -11.4, scaleX: 0.24 }, {}],
  body: [{ y: -5.7, scaleY: 0.23 }, {}],
  frontLeg: [{ x: -6.9, y: 15.7, rotation: 58, scaleY: 0.44 }, {}],
  farLeg: [{ x: -30.1, y: 13.3, skewX: 74.2, skewY: 70.2, scaleY: 0.32 }, {}],
  backLeg: [{ x: 30.1, y: 4.6, rotation: -64.7, scaleY: 0.45, regX: -0.5 }, {}],
  shadow: [{ x: 0.6, y: 26.9, scaleX: 0.74, skewY: 3.8 }, {}],
})

/** Spines in rows, the innermost in front: how many, how far out, how large, and between which turns. */
const rows: [count: number, reach: number, width: number, length: number, from: number, to: number][] = [
  [16, 0.3, 0.683, 0.616, -58, 116],
  [22, 0.48, 0.8, 0.722, -72, 121],
  [28, 0.66, 0.8, 0.722, -86, 125],
  [34, 0.84, 0.8, 0.69, -100, 128],
  [40, 1, 0.72, 0.56, -112, 130],
]

/**
 * The five rows give 16 + 22 + 28 + 34 + 40 = 140 spines. flatMap keeps the order of the rows, and
 * as earlier layers lie in front, the inner spines cover the roots of the outer ones.
 */
const coat = rows.flatMap(([count, reach, width, length, from, to]) =>
  Array.from({ length: count }, (_, index): LayerSheet => {
    // Spreads the row evenly from one end to the other, then tips neighbours 1.5 degrees apart
    // from the even step in turn. In the first row the step is 174 / 15 = 11.6, so the first two
    // spines stand at -59.5 and -44.9. Dividing by count - 1 needs at least two spines in a row.
    const turn = from + ((to - from) * index) / (count - 1) + (index % 2 ? 1.5 : -1.5)
    const way = (turn * Math.PI) / 180
    // Puts the spine on an oval around 0, 14 that is 118 wide and 100 high from its middle, shrunk
    // by reach. Turn 0 points straight up and larger turns go clockwise: with reach 1, a turn of
    // 90 lands at 118, 14. The same turn, still in degrees, tilts the spine outward.
    return part(
      'mc_stickonhedgehog',
      at(118 * reach * Math.sin(way), 14 - 100 * reach * Math.cos(way), width, length, turn),
    )
  }),
)

/**
 * The path is drawn around its own origin and the part is then moved to x, y, so the shine moves
 * along with the patch.
 */
const soft = (x: number, y: number, path: string): LayerSheet =>
  part(
    fill(
      {
        from: [3.7, 7.9],
        to: [-7.3, -11.2],
        stops: [
          [0, '#F4F3FC'],
          [1, 'rgba(255,255,255,0.012)'],
        ],
      },
      path,
    ),
    at(x, y),
  )

/**
 * The spans share out the 30 frames without gap or overlap, one lid picture at a time. They change
 * at 2, 4, 6 and 8, the same frames as the opening below; on 6 and 7 the eye is shut and _96 is
 * not shown at all. Move one of these and the others must follow.
 */
const lids: [on: LayerSheet['on'], id: string, place: Place][] = [
  [
    [
      [0, 1],
      [8, 29],
    ],
    '_92',
    at(-13.1, -9.7, 0.17),
  ],
  [[2, 3], '_93', at(-12.5, -9.5, 0.163)],
  [[4, 5], '_94', at(-12.5, -9.6, 0.154)],
  [[6, 7], '_95', at(-12.5, -9.3, 0.16)],
]

/** What the lids leave open of the eye. */
const opening = {
  path: 'M-10.5 0a10.5 12.4 0 1 1 21 0a10.5 12.4 0 1 1 -21 0z',
  x: 0,
  y: 4.1,
  then: [
    { at: 2, path: 'M-10.5 -4Q0 -9 10.5 -4Q11 8 0 8.4T-10.5 -4z', x: -0.2, y: 8.1 },
    { at: 4, path: 'M-10 0Q0 -4 10 0Q10 7.4 0 8T-10 0z', x: -0.3, y: 8 },
    { at: 6, path: null },
    { at: 8, path: 'M-10.5 0a10.5 12.4 0 1 1 21 0a10.5 12.4 0 1 1 -21 0z', x: 0, y: 4.1 },
  ],
}

/**
 * Shared by the three states in which he stands or arrives. The run has to start from the same
 * spot: here x is -77.5 - 0.5 = -78, and in outScreen it is -79 + 1.5 - 0.5 = -78, with y at -1.7
 * in both.
 */
const standing = at(-77.5, -1.7, 1, 1, 0, 0, 0, 0.5)

/** The lawn to the left of the tree's trunk and under its crown, down to the tips of the grass. */
const besideTrunk = `M-123 -85H-35L-40 -64L-33 -45L-27 -25L-22 -8L-11 1L4 6L21 8L38 12L37 30L32 49${'l-3.7 -4.6l-3.7 4.6'.repeat(20)}z`

/**
 * Frames count from 0, so a clip is one longer than its last key: 19 for breathing that ends at
 * 18, 11 for a bound that ends at 10. The restless clip has 25, which leaves him still for a
 * moment after the last step at 21. In MC_f the cut to the lawn ends at frame 10, the same frame
 * on which he is set down in front of the tree.
 */
export const hedgehogs: Sheet[] = [
  clip('mc_hedgehegeye', 30, {
    layers: [
      part('_91', at(-6.4, -16.3, 0.125)),
      ...masked(opening, [
        part('_96', at(-10.4, -6.8, 0.193), {
          on: [
            [0, 5],
            [8, 29],
          ],
        }),
      ]),
      ...lids.map(([on, id, place]) => part(id, place, { on })),
    ],
  }),
  still('mc_hedhogkaante', [
    part('Bitmap11', at(-7.7, 31.4, 0.5)),
    part('zbzxbbxc', at(31.4, 81, 0.711, 0.711, 0, 1.6, -178.4)),
    ...coat,
    part('Bitmap11', at(38.3, 114.7, 0.39, 0.39, 0, -133.7, 46.3)),
  ]),
  still('zbzxbbxc', [
    soft(-1.2, 1.3, 'M-12 12C-14 2 -6 -8 6 -13C4 -7 10 -6 16 -10C14 0 6 10 -4 13C-6 10 -9 10 -12 12z'),
    soft(12.5, -14.2, 'M-3 2Q1 -3 6 -3Q3 2 -3 2z'),
    soft(-20.8, 13.9, 'M0 3Q1 -4 7 -7Q6 0 0 3z'),
    soft(-15.2, -1.3, 'M-3 6Q-2 -3 5 -7Q4 2 -3 6z'),
  ]),

  hedgehog('Mc_Dgehog', 19, { move: breathing }),
  hedgehog('Mc_Dgeho_New_Ani', 25, { move: restless }),
  hedgehog('Mc_Dgehog_Run', 11, { change: running, move: bounding }),

  // Out from behind the rose tree, through the grass, and down to his place.
  clip('MC_f', 28, {
    actions: {
      // Runs on the last frame, when x 0.5 and regX 0.5 cancel out and he is exactly where the
      // standing states show him.
      27: () => {
        act('dgehogMc', 'normal')
        // Asked for last, so that this is the state he is left in; the other way round he would
        // end up in normal.
        act('dgehogMc', 'moveAnim')
      },
    },
    layers: masked(
      {
        path: besideTrunk,
        x: 44.6,
        y: -36.2,
        then: [{ at: 10, path: null }],
      },
      [
        part('Mc_Dgehog', at(81.2, 38.5, 0.944, 0.944, 26.7, 0, 0, 0.4), {
          keys: [
            key(9, { x: 42.9, y: -31.8, scaleX: 0.97, scaleY: 0.97, rotation: 16.3 }),
            cut(10, { x: 24.4, y: -15.6, scaleX: 1, scaleY: 1, rotation: 4.7, run: 0 }),
            key(27, { x: 0.5, y: 0, rotation: 0, regX: 0.5 }),
          ],
        }),
      ],
    ),
  }),
  // Off to the left, as fast as he can.
  clip('Mc_Run_Outer', 70, {
    actions: { 23: send('zindle1', 'lookOutAnim'), 69: () => done('goOutAnimDone') },
    layers: [
      part('Mc_Dgehog_Run', at(1.5, 0.8, 1, 1, 0, 0, 0, 0.5), {
        run: 2,
        keys: [
          key(23, { x: -215.5, y: 17.5, run: 1 }),
          key(29, { x: -288.9, y: 2.9, run: 7 }),
          key(32, { x: -320.2, y: 37.1, run: 10 }),
          key(69, { x: -764.3, y: 51 }),
        ],
      }),
    ],
  }),

  states(
    'Mc_Dgehog_002',
    [
      ['normal', part('Mc_Dgehog', standing)],
      ['comeOut', part('MC_f', standing)],
      ['outScreen', part('Mc_Run_Outer', at(-79, -2.5))],
      ['moveAnim', part('Mc_Dgeho_New_Ani', standing)],
      ['blank'],
    ],
    { actions: { 0: inOnePiece } },
  ),
]
