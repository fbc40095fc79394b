import { cues, tell } from '../../controller/cues'
import { at, cut, fill, key, type LayerSheet, type Place, part, type Sheet, stop } from '../../library/sheet'
import type { Blend } from '../../platform/drawing'
import { type Changes, type Piece, restOf, standing } from './standing'

/** Where she stands when she is slid along: a little aside and higher. */
const [asideX, asideY] = [3.8, -23]

const pieces =
  'firstEye secondEye hair lips face frontHand frontForearm frontArm dress body backHand backForearm backArm legs'.split(
    ' ',
  ) as Piece[]

const mapped = (change: (place: Place) => Place): Changes =>
  Object.fromEntries(pieces.map((piece) => [piece, { place: change(shopRest(piece)) }]))

const shopRest = (piece: Piece): Place =>
  piece === 'backHand' ? { ...restOf(piece), x: -69, y: 103.1 } : restOf(piece)

const aside = (place: Place): Place => ({ ...place, x: (place.x ?? 0) + asideX, y: (place.y ?? 0) + asideY })

/** Seen in a mirror that stands at the origin. */
const mirrored = ({ rotation = 0, skewX = 0, skewY = 0, ...place }: Place): Place => ({
  ...place,
  x: -(place.x ?? 0),
  skewX: -(rotation + skewX),
  skewY: 180 - (rotation + skewY),
})

const shadow = (x: number): LayerSheet => part('shadow1', at(x, 205.3, 0.878, 1.203, 0, 0, 0, 0.1, -0.1))

const across = (y: number, height: number, from: string, to: string): Blend => ({
  from: [0, y],
  to: [0, y + height],
  stops: [
    [0, from],
    [1, to],
  ],
})

/** A closed smile, drawn where her lips would be. */
const smile: LayerSheet[] = [
  part(
    fill(
      '#A00152',
      'M-38 -38.5q2 3.5 5 4.6q14 5.2 29 -0.6q4 -1.8 6 -5.2q1.6 4.2 -3.4 7q-16 7.4 -33 1.4q-4.4 -2.4 -3.6 -7.2z',
    ),
  ),
  part(fill(across(-34, 11, '#FEB4CB', '#EA5180'), 'M-32.5 -31.6q14 5 29.5 -0.4q-4.5 9.6 -15 9.6t-14.5 -9.2z')),
  part(fill('#F09797', 'M-25 -20.4q6.5 2.8 13 0q-6.5 4.6 -13 0z')),
]

const lowering = (x: number, y: number, changes: Place, start: Place) => ({
  place: start,
  keys: [key(8, { x, y, ...changes })],
})

/** She carried, slid along or putting down her basket. */
export const figures: Sheet[] = [
  standing('Babystnddragobject', 1, { wears: 'shop', change: mapped((place) => place) }),
  standing('Mc_ZipTurn_Around', 1, { wears: 'shop', change: mapped(aside) }),
  standing('cc', 1, {
    wears: 'counter',
    change: mapped((place) => mirrored(aside(place))),
    order: `${pieces.join(' ')} shadow`,
    with: { shadow: shadow(-18.2) },
  }),
  standing('Mc_Pan_Zindle', 1, {
    wears: 'shop',
    change: {
      ...mapped(aside),
      firstEye: { place: aside(restOf('firstEye')), pose: 0 },
      secondEye: { place: aside(restOf('secondEye')), pose: 0 },
    },
    order:
      'dress backFingers frontFingers firstEye secondEye hair smile face frontForearm frontArm body backForearm backArm legs shadow',
    with: {
      backFingers: part('_36', at(-61.3, 76, 0.219, 0.219, 0, 8.2, -171.8)),
      frontFingers: part('_1', at(29.7, 92.2, 0.306, 0.305)),
      smile,
      shadow: shadow(-18.3),
    },
  }),

  // The basket sinks out of her hands.
  standing('Babystnddis', 9, {
    lips: 1,
    change: {
      lips: { keys: [cut(2, { pose: 0 })] },
      frontHand: lowering(
        43.5,
        114.3,
        { skewX: 18.9, skewY: -161.1, regY: -13.5 },
        at(29.9, 116.5, 1.204, 1.173, 0, 46.9, -133.1, -0.5, -13.4),
      ),
      frontForearm: lowering(
        56,
        71.1,
        { scaleY: 1.21, skewX: 9.1, skewY: -170.1, regX: -0.2 },
        at(60.4, 75.4, 1.094, 1.366, 0, 32.1, -147.1, -0.1, -24.9),
      ),
      backHand: lowering(
        -71.4,
        102.5,
        { skewX: 8.5, skewY: 188.5, regX: -10.2 },
        at(-70.1, 94.5, 1.144, 1.144, 0, -3.2, 176.8, -10.1, -10.9),
      ),
      backForearm: lowering(
        -43.7,
        74.9,
        { scaleY: 0.97, skewX: 36.3, skewY: -142.9, regY: -25.4 },
        at(-45.7, 68.8, 0.994, 0.849, 0, 32.6, -146.6, -1.9, -25.5),
      ),
      backArm: lowering(
        -33.6,
        30,
        { scaleY: 1.06, skewX: 16.8, skewY: 11.2 },
        at(-31.6, 30.4, 0.942, 0.992, 0, 21.5, 15.9, 0.1, -25.4),
      ),
    },
    before: {
      frontArm: part('mc_basket_flowers_Randamcopy', at(-21.4, 83.7, 1.578, 1.346, 0, 0, 0, 0, -0.5), {
        pose: 6,
        keys: [key(8, { x: -17.8, y: 106, alpha: 0 })],
      }),
    },
    actions: { 8: cues(stop, tell('dissAppBowlDone')) },
  }),
]
