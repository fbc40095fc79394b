import { afterPasses, hush, say, tell } from '../../controller/cues'
import { at, cut, key, type LayerSheet, line, part, type Sheet, still } from '../../library/sheet'
import type { Drawing } from '../../platform/drawing'
import { bob, type Changes, seated } from './seated'

const blue = '#0090FC'

/** The rope's two ends, at the handles, and how low or high its middle reaches. */
type Bend = [leftX: number, leftY: number, rightX: number, rightY: number, middle: number]

const strung = ([leftX, leftY, rightX, rightY, middle]: Bend): Drawing => {
  const pull = Math.round((middle - (leftY + rightY) / 8) / 0.75)
  const lean = Math.round(15 - Math.abs(middle - leftY) / 5)
  return line(blue, 2, `M${leftX} ${leftY}C${leftX + lean} ${pull} ${rightX - lean} ${pull} ${rightX} ${rightY}`)
}

/** Frame by frame: below her, up behind her, over her head, down before her. */
const swing: Bend[] = [
  [-159, 94, 147, 112, 171],
  [-156, 68, 150, 86, 164],
  [-150, 47, 149, 63, 160],
  [-143, 29, 144, 43, 156],
  [-136, 15, 138, 28, 153],
  [-129, 5, 132, 16, 149],
  [-123, -3, 127, 7, 145],
  [-115, -21, 120, -15, 41],
  [-107, -35, 114, -32, -61],
  [-101, -43, 108, -43, -133],
  [-97, -49, 105, -51, -185],
  [-94, -52, 102, -55, -217],
  [-93, -53, 102, -56, -228],
  [-93, -53, 102, -56, -228],
  [-102, -52, 109, -52, -162],
  [-110, -50, 116, -47, -98],
  [-118, -47, 124, -41, -27],
  [-127, -43, 131, -34, 28],
  [-139, -28, 141, -19, 77],
  [-150, -11, 149, -1, 130],
  [-158, 9, 155, 19, 177],
  [-164, 32, 157, 40, 223],
  [-163, 50, 156, 62, 218],
  [-162, 66, 154, 80, 197],
  [-161, 78, 151, 94, 183],
  [-160, 87, 149, 104, 175],
  [-159, 92, 147, 110, 172],
  [-159, 94, 147, 112, 171],
]

const drawn = (first: number, last: number): LayerSheet[] =>
  swing.slice(first, last + 1).map((bend, index) => part(strung(bend), {}, { on: [first + index, first + index] }))

/** Both fists round the rope's handles. */
export const ropeGrip: Changes = {
  leftFingers: { place: at(-105.2, 93, 1, 1, 71.2, 0, 0, 6.2, -14.3), pose: 6 },
  rightFingers: { place: at(97.7, 90.6, 1, 1, 0, -48.5, 131.5, 6.2, -14.2), pose: 6 },
  leftHand: { place: at(-63.1, 71.3, 1, 1, 0, 57.1, -122.9, -0.1, -26.8), pose: 1 },
  rightHand: { place: at(62.8, 64.6, 1, 1, -48.5, 0, 0, 0, -26.7), pose: 1 },
  rightArm: { place: at(35.7, 38.2, 0.998, 0.997, 0, -32.3, -29.1, -7.9, -25.9) },
  leftArm: { place: at(-34.8, 32.1, 0.999, 0.999, 0, 23.8, 19.6, 9.7, -27.9) },
}

const shin = { pose: 0 }

export const ropePlay: Sheet[] = [
  still('MC_Rope', [part(strung([-153, -43.5, 153, -26, 43.6]))]),

  seated('bodyBabylaugh_Wid_Rope', 11, {
    mouth: 7,
    arms: ropeGrip,
    change: {
      mouth: { place: at(-1.9, -4.3, 0.95), pose: 7 },
      face: { place: at(-0.8, 25.4, 0.966, 0.966, 0, 0, 0, -0.9, 110.7) },
    },
    with: {
      rope: part('MC_Rope', at(-5.5, 137.3), {
        keys: [key(5, { y: 135.5, scaleY: 1.04 }), key(10, { y: 137.3, scaleY: 1 })],
      }),
    },
    move: bob(5, 10, {
      face: { rotation: 1.9, x: -0.2, y: -3.5 },
      mouth: { rotation: 1.9, x: 0.9, y: -3.6 },
      eyes: { rotation: 1.9, x: 2.6, y: -3.3 },
      body: { scaleY: 0.009, y: -2 },
      dress: { scaleY: 0.01, y: -1.9 },
      leftFingers: { y: -2.1 },
      rightFingers: { y: -2.1 },
      leftHand: { y: -2.1 },
      rightHand: { y: -2.1 },
      rightArm: { y: -2.1 },
      leftArm: { y: -2.1 },
    }),
    order:
      'eyes mouth face dress leftFingers rightFingers leftHand rightHand body rightArm leftArm rope rightFoot rightLeg leftFoot leftLeg',
  }),

  /** She crouches, rises, jumps and lands; the fifth landing hands over to the laugh. */
  seated('bodyBaby_Playing_Rope', 28, {
    mouth: 7,
    arms: ropeGrip,
    order:
      'front leftFingers rightFingers leftHand rightHand eyes mouth face dress body rightArm rightFoot rightShin rightThigh leftArm leftFoot leftShin leftThigh behind ground',
    change: {
      leftFingers: {
        keys: [
          key(6, { x: -100.8, y: 45.4, rotation: 0, skewX: 136.7, skewY: 138.4 }, 0.5),
          key(12, { x: -110.7, y: -2.7, skewX: 181, skewY: 182.4 }, 1),
          key(13),
          key(17, { x: -115.8, y: 9.1, skewX: 150, skewY: 151 }),
          key(21, { x: -114, y: 50.8, skewX: 93, skewY: 93 }),
          key(27, { x: -105.2, y: 93, skewX: 71.2, skewY: 71.2 }, 1),
        ],
      },
      rightFingers: {
        keys: [
          key(6, { x: 94.4, y: 49.4, skewX: -124.5, skewY: 54.1 }, 0.5),
          key(12, { x: 107.1, y: -3.2, skewX: -168, skewY: 11 }, 1),
          key(13),
          key(17, { x: 110.7, y: 15.3, skewX: -140, skewY: 40 }),
          key(21, { x: 104.4, y: 49.4, skewX: -82, skewY: 98 }),
          key(27, { x: 97.7, y: 90.6, skewX: -48.5, skewY: 131.5 }, 1),
        ],
      },
      leftHand: {
        place: at(-62.8, 70.9, 1, 1, 0, 68.1, -111.9, -0.1, -26.8),
        pose: 4,
        keys: [
          key(6, { x: -71.1, y: 73.9, skewX: 139.4, skewY: -40.8 }, 0.5),
          key(12, { x: -73.5, y: 27.7, scaleY: 1.03, skewX: 127, skewY: -53 }, 1),
          key(13),
          key(17, { x: -72.5, y: 23.6, skewX: 108, skewY: -72 }),
          key(21, { x: -61.3, y: 25.5, scaleY: 1.13, skewX: 76, skewY: -104 }),
          key(27, { x: -62.8, y: 70.9, scaleY: 1, skewX: 68.1, skewY: -111.9 }, 1),
        ],
      },
      rightHand: {
        place: at(61.4, 66, 1, 1, 0, -60.9, -60.9, 0.1, -26.7),
        pose: 4,
        keys: [
          key(6, { x: 68.6, y: 75.9, skewX: -141.6, skewY: -142.2, scaleY: 0.89 }, 0.5),
          key(8, { x: 74.5, y: 47.6, skewX: -136, skewY: -136.4, scaleY: 0.94 }, 0.11),
          key(12, { x: 71.3, y: 25.1, skewX: -128, skewY: -128, scaleY: 1 }, 1),
          key(13),
          key(15, { x: 71.4, y: 23.7, skewX: -116, skewY: -116 }, -0.28),
          key(17, { x: 67.2, y: 19.6, skewX: -100, skewY: -100 }),
          key(19, { x: 64.6, y: 20.6, skewX: -84, skewY: -84, scaleY: 1.03 }),
          key(21, { x: 59.1, y: 22.8, skewX: -64, skewY: -64, scaleY: 1.07 }, -0.39),
          key(27, { x: 61.4, y: 66, skewX: -60.9, skewY: -60.9, scaleY: 1 }, 1),
        ],
      },
      // She blinks as she takes off.
      eyes: {
        pose: 0,
        keys: [
          cut(6, { run: 4 }),
          cut(12, { run: 7 }),
          cut(13, { run: 8 }),
          cut(21, { pose: 0 }),
          ...headKeys([4.3, -56.9], [4.3, -47.4], [-2.1, -58.6], [11.2, -111.1]),
        ],
      },
      mouth: { keys: headKeys([-1.9, -4.3], [-1.9, 5.2], [-3.6, -5.6], [0, -59.4]) },
      face: { keys: headKeys([0, -81.5], [0, -72.1], [-8.6, -82.7], [9.3, -136.1]) },
      dress: {
        keys: [
          key(6, { y: 68.2, scaleY: 0.96 }, 0.5),
          key(12, { y: 46.1, scaleY: 1 }, 1),
          key(13),
          key(21, { y: 9.5 }),
          key(27, { y: 64.4, scaleY: 0.99 }, 1),
        ],
      },
      body: {
        keys: [
          key(6, { y: 45.8, scaleY: 1.02 }, 0.5),
          key(12, { y: 23.7, scaleY: 1.06 }, 1),
          key(13),
          key(21, { y: -12.9 }),
          key(27, { y: 41.4, scaleY: 1.051 }, 1),
        ],
      },
      rightArm: {
        keys: [
          key(6, { y: 42.5, scaleX: 0.99, scaleY: 0.95, skewX: -35.5, skewY: -31.2 }, 0.5),
          key(9, { y: 28, skewX: -75, skewY: -70.7 }, 0.36),
          key(12, { y: 20.5, scaleY: 0.997, skewX: -88, skewY: -83.6 }, 1),
          key(13),
          key(17, { y: 0, skewX: -56.2, skewY: -54 }),
          key(21, { y: -17, scaleY: 1.09, skewX: -21.4, skewY: -18.1 }),
          key(27, { y: 38.2, scaleX: 0.998, scaleY: 0.997, skewX: -32.3, skewY: -29.1 }, 1),
        ],
      },
      leftArm: {
        keys: [
          key(6, { y: 36.5, scaleX: 0.99, scaleY: 0.95, skewX: 35.6, skewY: 29.8 }, 0.5),
          key(9, { y: 22, skewX: 68.7, skewY: 62.9 }, 0.43),
          key(12, { y: 14.4, scaleY: 0.999, skewX: 79.8, skewY: 74 }, 1),
          key(13),
          key(17, { y: -6, skewX: 51.4, skewY: 45.6 }),
          key(21, { y: -23, scaleY: 1.17, skewX: 17.9, skewY: 13.6 }),
          key(27, { y: 32.1, scaleX: 0.999, scaleY: 0.999, skewX: 23.8, skewY: 19.6 }, 1),
        ],
      },
      rightFoot: {
        keys: [
          key(6),
          key(12, { x: 45.2, y: 177.4, skewX: -6.7, skewY: 173.3 }, 1),
          key(13),
          key(21, { x: 52.9, y: 161.6 }),
          key(27, { x: 42.8, y: 211.4, skewX: -22, skewY: 158 }, 1),
        ],
      },
      leftFoot: {
        keys: [
          key(13),
          key(21, { x: -46.4, y: 162.3, rotation: 10.3 }),
          key(27, { x: -42.1, y: 211.4, rotation: 22 }, 1),
        ],
      },
    },
    with: {
      front: drawn(13, 21),
      behind: [...drawn(0, 12), ...drawn(22, 27)],
      rightShin: part('B_leg2copy_1', at(39.3, 162, 1.062, 1.048, 0, 6, -169.9, -9.5, -28.4), {
        ...shin,
        keys: [
          key(6),
          key(12, { x: 54.7, y: 128.8, skewX: 21.3, skewY: -154.7 }, 1),
          key(13),
          key(21, { x: 48.4, y: 112.4 }),
          key(27, { x: 39.3, y: 162, skewX: 6, skewY: -169.9 }, 1),
        ],
      }),
      rightThigh: part('B_leg1copy_1', at(24.8, 105.6, 1.193, 1.113, 0, 40.7, -133.3, 23.3, -22.6), {
        ...shin,
        keys: [
          key(6),
          key(12, { x: 10, y: 80.8, scaleX: 1.02, skewX: 9.7, skewY: -167.8 }, 1),
          key(13),
          key(21, { x: 12.5, y: 45.5 }),
          key(27, { x: 24.8, y: 105.6, scaleX: 1.193, skewX: 40.7, skewY: -133.3 }, 1),
        ],
      }),
      leftShin: part('B_leg2copy_1', at(-38.6, 162, 1.062, 1.048, 0, -6, -10.1, -9.5, -28.4), {
        ...shin,
        keys: [key(13), key(21, { x: -52.9, y: 113.3 }), key(27, { x: -38.6, y: 162 }, 1)],
      }),
      leftThigh: part('B_leg1copy_1', at(-24, 105.6, 1.193, 1.113, 0, -40.7, -46.7, 23.3, -22.6), {
        ...shin,
        keys: [key(13), key(21, { x: -22.8, y: 61.3 }), key(27, { x: -24, y: 105.6 }, 1)],
      }),
      ground: part('Mc_Matt', at(11.7, 235.4), {
        keys: [
          key(6),
          key(12, { x: -4.2, scaleX: 0.77 }),
          key(21, { x: 8.4, scaleX: 0.46, scaleY: 0.59, alpha: 0.328 }),
          key(27, { x: 11.7, scaleX: 1, scaleY: 1, alpha: 1 }),
        ],
      }),
    },
    actions: {
      13: say('swingloops', 'swingloopsSND'),
      27: afterPasses('loopCntH', 5, hush('swingloopsSND'), tell('playWithRopeDone')),
    },
  }),
]

type Point = [x: number, y: number]

/** The head sinks, leans back as she rises, and leans forward in the air. */
function headKeys([x, y]: Point, low: Point, high: Point, air: Point) {
  const to = ([x, y]: Point, rotation: number) => ({ x, y, rotation })
  return [
    key(6, to(low, 0), 0.5),
    key(12, to(high, -5.2), 1),
    key(13),
    key(21, to(air, 5.5)),
    key(27, to([x, y], 0), 1),
  ]
}
