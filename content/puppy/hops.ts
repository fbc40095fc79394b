/*
 * Builds the puppy's hops from one set of parts and one table of five leap poses. hopping turns a
 * row of that table into keys and adds a landing, and library.puppet applies the result to each
 * piece of the rig. A hop doesn't return to its start: the last keys leave him displaced by the
 * landing's x and y. The variants differ in mouth, toy, picture set or coat, and the muddy one
 * also lands later.
 */
import * as library from '../../library/puppet'
import { at, cut, key, type LayerSheet, type Place, part, type Sheet } from '../../library/sheet'
import type { Key } from '../../platform/track'
import { fromSecondSet } from './standing'

/** In the leap his legs hang from hip and shoulder and swing there. */
const rig = {
  nearHindLeg: part('dogleg4_1', at(-33.3, 21.3, 1, 1, 0, 0, 0, 0, -16.2)),
  nearForeleg: part('dogleg2_1', at(1, 35.4, 1, 1, 0, 0, 0, -0.6, -13.8)),
  ear: part('Dogear_1', at(1.4, -30, 0.329, 0.329, 0, -2.7, 177.3, -37.4, 33.4)),
  toy: part('teddybear01', at(38, 24, 1.327, 1.327, 66.5, 0, 0, -0.2, -0.1), { name: 'toy12' }),
  mouth: part('dogmouth_1', at(35.6, 5.8), { pose: 1 }),
  eyes: part('dogeyenormalcopy_1', at(31.8, -15.1)),
  head: part('doghead_007_1', at(23.3, -24.4)),
  body: part('dogbody_007_1', at(-1.9, 26)),
  farHindLeg: part('dogleg3_1', at(-19.2, 21.4, 1, 1, 0, 0, 0, -0.7, -15)),
  farForeleg: part('dogleg1_1', at(18.9, 31.7, 1, 1, 0, 0, 0, 0, -14)),
  tail: part('dogtail_007_1', at(-31.1, 6.7, 1, 1, 0, 0, 0, 7.5, 23.6)),
  farEar: part('Dogear_1', at(57.8, -40.7, 0.329, 0.329, 4.8)),
  shadow: part('sh', at(-14.3, 55.7)),
} satisfies Record<string, LayerSheet>
/**
 * Taken from the rig's keys, so a piece added there must also get a row in leap before the code
 * compiles.
 */
type Piece = keyof typeof rig

/** Scales and angles; what is left out of a pose stays as it was. */
const turn = (scaleX: number, scaleY: number, skewX = 0, skewY = skewX): Place => ({ scaleX, scaleY, skewX, skewY })
/**
 * Without the third argument only the position is set, and scale and angles carry over from the
 * pose before.
 */
const to = (x: number, y: number, more: Place = {}): Place => ({ x, y, ...more })

/**
 * Head, eyes and mouth share crouched, risen, level and nodding, which keeps the face together.
 * nodding names no scale, so the 1.08 by 1 of level lasts until he settles.
 */
const crouched = turn(1, 0.95, 7)
const risen = turn(1.08, 1.1, -7.6, -7.8)
const level = turn(1.08, 1, 2.9, 4.1)
const nodding = { skewX: 16.2, skewY: 17.4 }
const rest = turn(1, 1)

/** Crouch, take-off, highest point, before touch-down, touch-down. */
type Leap = [Place, Place, Place, Place, Place]
/**
 * Positions are absolute, not offsets from the rig. The five poses fall on frames 5, 8, 11, 13 and
 * 14. The empty last pose of farForeleg leaves it as it was at 13.
 */
const leap: Record<Exclude<Piece, 'shadow'>, Leap> = {
  head: [
    to(27.5, -19.6, crouched),
    to(37.4, -36.5, risen),
    to(77.8, -37.2, level),
    to(141, -11.6),
    to(149, 3.4, nodding),
  ],
  eyes: [
    to(34.9, -9.8, crouched),
    to(47.8, -27.6, risen),
    to(86.5, -27.2, level),
    to(149.7, -1.6),
    to(155.1, 15.1, nodding),
  ],
  mouth: [
    to(36.2, 10.4, crouched),
    to(55, -5.4, risen),
    to(89.5, -5.9, level),
    to(152.7, 19.7),
    to(153.2, 36.5, nodding),
  ],
  body: [
    to(-1.9, 28.5, turn(1, 0.93)),
    to(17.7, 21.6, turn(1.08, 1, -8.3, -7.1)),
    to(48.1, 11.4, { skewX: 2.9, skewY: 4.1 }),
    to(111.3, 37),
    to(114.8, 43.2, turn(0.98, 1, -6.3, -5.1)),
  ],
  tail: [
    to(-31.1, 9.9, turn(1, 0.96)),
    to(-17.2, 6.5, turn(1, 1, -51.2)),
    to(16.8, -10.3, { skewX: -40, skewY: -40 }),
    to(80, 15.2, turn(1, 1.2, -48.4)),
    to(89.4, 27.2, turn(1, 1.02, -9.9)),
  ],
  nearHindLeg: [
    to(-33.3, 24, turn(1, 0.93)),
    to(-14, 17.6, turn(1, 1.28, 22)),
    to(17.7, 1.2, { skewX: 33.2, skewY: 33.2 }),
    to(86.6, 28.3, turn(1, 1.52, 63.2)),
    to(80.4, 32.4, turn(1, 1.39, -27.7)),
  ],
  nearForeleg: [
    to(1, 37.2, turn(1, 0.93)),
    to(22.1, 30.6, turn(1.02, 1.49, -59.4, -55.4)),
    to(50.6, 21, { skewX: -48.1, skewY: -44.1 }),
    to(113.9, 46.7, turn(1.02, 1.33, -24.4, -20.4)),
    to(113.9, 50.7),
  ],
  farHindLeg: [
    to(-19.2, 24.2, turn(1, 0.93)),
    to(-3.5, 19.3, turn(1, 1.12, 32.2)),
    to(27.8, 5, { skewX: 43.5, skewY: 43.5 }),
    to(91, 30.6, turn(1, 1.48, 67.2)),
    to(90.9, 30.6, turn(1, 1.45, -20.2)),
  ],
  farForeleg: [
    to(18.9, 33.7, turn(1, 0.93)),
    to(41, 24.4, turn(1.01, 1.42, -69.7, -66.6)),
    to(70.4, 18.6, { skewX: -58.4, skewY: -55.3 }),
    to(133.5, 44.2, { skewX: -25.4, skewY: -22.4 }),
    {},
  ],
  ear: [
    to(6.5, -27.6, turn(0.329, 0.31, 4.2, 184.4)),
    to(10.1, -39.5, turn(0.33, 0.36, -9.5, 168.6)),
    to(51.5, -45.1, turn(0.33, 0.33, 0.9, 180.9)),
    to(114.7, -19.5),
    to(125.2, -10.4, { skewX: 14.1, skewY: 194.1 }),
  ],
  farEar: [
    to(63.7, -30.8, { ...turn(0.329, 0.31, 12, 11.5), rotation: 0 }),
    to(72, -59.4, turn(0.36, 0.36, -2.9, -3)),
    to(115.8, -50.8, turn(0.36, 0.33, 8.1, 8.5)),
    to(179, -25.2),
    to(189.1, -1.2, { skewX: 21.4, skewY: 21.8 }),
  ],
  toy: [
    to(37.4, 29, { rotation: 74.2 }),
    to(60.9, 11.8, { rotation: 57.8 }),
    to(92.1, 10.9),
    to(154.9, 37.2, { rotation: 64.5 }),
    to(151.5, 55.5, { rotation: 75.2 }),
  ],
}

/** Where he stands after a hop, seen from where he stood before, and when he has settled there. */
interface Landing {
  /**
   * This has to be the clip's last frame: 17 of 18 for quick, 20 of 21 for slow.
   */
  at: number
  x: number
  y: number
}
const quick: Landing = { at: 17, x: 136, y: 18.4 }
const slow: Landing = { at: 20, x: 134.6, y: 18.3 }

/**
 * Overrides rest where a piece doesn't stand at scale 1 and angle 0. farEar gets its rotation of
 * 4.8 back because the crouch sets it to 0. The toy's target has quick's landing subtracted, since
 * hopping adds it again, so it ends at (171.1, 42.9).
 */
const settled: Partial<Record<Piece, Place>> = {
  ear: turn(0.33, 0.33, -2.7, 177.3),
  farEar: { ...turn(0.33, 0.33), rotation: 4.8 },
  toy: to(171.1 - 136, 42.9 - 18.4),
}

const hopping =
  (landing: Landing): library.Motion<Piece> =>
  (piece, { x = 0, y = 0 }) => {
    // The shadow has no row in leap, so it must leave here; unpacking a missing row below would
    // throw.
    if (piece === 'shadow') return shadowOf(landing)
    const [crouch, off, high, low, down] = leap[piece]
    // The later spreads win: starting position, then neutral scale and angles, then the exceptions
    // in settled. With quick the body goes from (-1.9, 26) to (134.1, 44.4).
    const end = { x, y, ...rest, ...settled[piece] }
    return [
      key(5, crouch),
      key(8, off),
      key(11, high),
      key(13, low),
      cut(14, down),
      key(landing.at, { ...end, x: (end.x ?? 0) + landing.x, y: (end.y ?? 0) + landing.y }),
    ]
  }

/**
 * The landing is compared by identity, so a new object with slow's values would take the other
 * branch. In the quick hop the shadow glides from 11 to 14 and ends at its start plus the landing:
 * -14.3 + 136 = 121.7 and 55.7 + 18.4 = 74.1. In the slow one it is keyed at 13 and jumps at 14.
 */
const shadowOf = (landing: Landing): Key[] => [
  key(5),
  key(11, { x: 48.7, y: 57.9, scaleX: 1.16, scaleY: 0.68 }),
  ...(landing === slow
    ? [key(13, { x: 114.1, y: 72.7, scaleX: 1.05, scaleY: 0.89 }), cut(14, { x: 120.9, y: 74.1, scaleX: 1, scaleY: 1 })]
    : [key(14, { x: 121.7, y: 74.1, scaleX: 1, scaleY: 1 })]),
]

const pose = library.puppet(rig)
/**
 * The order of the rig's keys is the drawing order, front first. The muddy hop edits this string,
 * and its removal of the toy relies on a space following that name.
 */
const order = Object.keys(rig).join(' ')

/** One hop, as often as his journeys need it. */
const hop = (name: string, mouth: number, difference: library.Difference<Piece> = {}): Sheet =>
  pose(name, 18, {
    move: hopping(quick),
    without: 'toy',
    ...difference,
    change: library.mergeChanges({ mouth: { pose: mouth } }, difference.change),
  })

/**
 * Kept in a constant because the second set's sheet is derived from it.
 */
const clean = hop('dogjump_step03_1', 1)

/**
 * In the muddy hop, eyes covers frames 8 to 19 and eyesAhead covers 0 to 7 and 20, so exactly one
 * pair shows on each of the 21 frames. eyesAhead isn't in the rig and therefore gets its keys by a
 * direct call, with the same landing, so both pairs follow one path.
 */
export const hops: Sheet[] = [
  clean,
  { ...clean, name: 'dogjump_step03', layers: clean.layers.map(fromSecondSet).map(onSecondShadow) },
  hop('dogjump_step04_Wid_Toy', 0, { without: '' }),

  // Muddy, with the bone he has dug up; in flight he looks where he goes.
  pose('dogjumpnew', 21, {
    move: hopping(slow),
    order: order.replace('toy ', '').replace('eyes', 'eyes eyesAhead'),
    change: {
      mouth: { pose: 8 },
      head: { what: 'doghead' },
      body: { what: 'dogbody' },
      tail: { what: 'dogtail' },
      eyes: { on: [8, 19] },
    },
    with: {
      eyesAhead: {
        ...rig.eyes,
        what: 'dogeyenormal_1',
        on: [
          [0, 7],
          [20, 20],
        ],
        keys: hopping(slow)('eyes', rig.eyes.place),
      },
    },
  }),
]

/**
 * A function declaration, so the list above can already use it.
 */
function onSecondShadow(layer: LayerSheet): LayerSheet {
  // Changes a copy, because the layer may still belong to clean.
  return layer.what === 'sh' ? { ...layer, what: 'sh_1' } : layer
}
