/*
 * Makes the butterfly's wingbeat and the paths that carry it through the garden. One path crosses
 * the garden once and reports its end; the longer one has a stretch that repeats until a flag in
 * the shared game state lets it leave. Along the way the long flight also prompts Zindle to look
 * up and to swing. A clip of states switches between hovering, the long flight and nothing.
 */
import { cues, inOnePiece, send, tell } from '../../controller/cues'
import { act } from '../../controller/scene'
import { game } from '../../controller/state'
import { at, clip, cut, key, type Place, part, type Sheet, type Span, states, stop } from '../../library/sheet'
import type { Key } from '../../platform/track'

/** Wings up and wings down. */
const beats = { up: [0, 3] as Span, down: [4, 7] as Span }

/** Flying left, seen in the mirror and turned by so much. */
const left = (turn: number): Place => ({ rotation: 0, skewX: turn, skewY: turn - 180 })
/**
 * Sets the same three fields as left, so that a key going from one to the other leaves no old skew
 * or rotation behind. At frames 25 and 26 left(31) gives way to right(-31): the direction flips
 * while the climb stays equally steep.
 */
const right = (turn: number): Place => ({ rotation: turn, skewX: 0, skewY: 0 })

/**
 * Makes keys that carry x and y but no angles. A fourth number is the ease into that point, as the
 * 0.4 at frame 69 of the single crossing; left out, it is passed on as undefined.
 */
const through = (...points: [frame: number, x: number, y: number, ease?: number][]): Key[] =>
  points.map(([frame, x, y, ease]) => key(frame, { x, y }, ease))

/** It leaves the garden when Zindle has put her net away; until then it goes round once more. */
const longFlight = clip('Mc_Out', 134, {
  labels: { LoopMid: 38, Out: 103, blank: 133 },
  actions: {
    37: send('zindle1', 'lookAtBttrFly'),
    // This frame lies inside the repeated stretch, so the flag is read anew on each round. The
    // look at frame 37 lies before LoopMid and is not sent again by the loop.
    63: () => {
      if (game.isStickAnim) act('zindle1', 'playWithNet')
    },
    // Last frame before Out. While isFlyOut is unset the flight goes back to 38, a round of 65
    // frames; the two places lie close together, about -335, -133 and -340, -146, so the join
    // hardly shows. A flag set in mid-round takes effect when the flight gets here.
    102: (flight) => {
      if (!game.isFlyOut) flight.playFrom('LoopMid')
    },
    133: stop,
  },
  layers: [
    part(
      'mc_butterfly_1',
      { x: -0.9, y: -1.9, ...left(16.3) },
      {
        run: 0,
        on: [0, 132],
        keys: [
          key(3, { x: -92.5, y: -16.4, ...left(18) }, 1),
          key(10, { x: -190, y: -32, ...left(23) }),
          key(17, { x: -290, y: -62, ...left(27) }),
          key(25, { x: -392, y: -104.7, ...left(31) }),
          cut(26, { x: -394.3, y: -110.2, ...right(-31) }),
          ...through([29, -384, -124, 0.2], [37, -341.3, -145.9]),
          // Once round above Zindle: the third quarter brings it close enough for a swing.
          cut(38, { x: -340, y: -146.2 }),
          ...through(
            [43, -292, -192],
            [48, -243, -238],
            [53, -193.2, -272.4],
            [58, -128, -251],
            [63, -67, -218],
            [69, 2.4, -173],
          ),
          cut(70, { x: 5, y: -170.8, ...left(-24.2) }),
          key(74, { x: 24.7, y: -120.1, ...left(-17.3) }),
          key(79, { x: -34, y: -86, ...left(-8.7) }),
          key(84, { x: -104.7, y: -63.4, ...left(0) }),
          key(91, { x: -205, y: -52.1, ...left(11.8) }),
          key(97, { x: -274, y: -92, ...left(22) }),
          key(102, { x: -335.2, y: -133.1, ...left(31) }),
          cut(103, { x: -342.6, y: -130.2 }),
          ...through([111, -408, -150], [119, -474, -132], [127, -541.8, -144.4], [132, -783.1, -158.6]),
        ],
      },
    ),
  ],
})

/**
 * The wings swap places every four frames while _82 stays put. Both flights end on a frame with no
 * butterfly: the crossing shows it up to 74 and is empty at 75, the long one shows it up to 132
 * and is empty at 133.
 */
export const butterflies: Sheet[] = [
  clip('mc_butterfly_1', 8, {
    layers: [
      part('_83', at(-16.7, -2.6, 0.094), { on: beats.up }),
      part('_83', at(-11.6, -6.3, 0.092, 0.129, 0, 17.3, 0.3), { on: beats.down }),
      part('_82', at(-2.9, 6.7, 0.082)),
      part('_84', at(-0.7, -11.3, 0.114), { on: beats.up }),
      part('_84', at(-19.7, -6.4, 0.136, 0.145, 0, -53, -34.9), { on: beats.down }),
    ],
  }),

  // Once across the garden, from the left to the rose bush.
  clip('MC_Butterfly', 76, {
    labels: { blank: 75 },
    actions: { 0: inOnePiece, 74: cues(stop, tell('flyOnceDone')), 75: stop },
    layers: [
      part('mc_butterfly_1', at(-83.6, -2.2, 1, 1, -45), {
        run: 0,
        on: [0, 74],
        keys: through(
          [3, -30, 14],
          [7, 50.8, 50.8],
          [11, 92, 78],
          [15, 132, 104],
          [19, 168, 119],
          [22, 191.2, 122.5],
          [25, 219, 112],
          [30, 268, 80],
          [35, 316, 44],
          [42, 376.1, 19.2],
          [50, 462.1, 23],
          [54, 505, 36],
          [60, 570, 52],
          [65, 620.2, 66.2],
          [69, 669.8, 72.6, 0.4],
          [74, 706.1, 92.5],
        ),
      }),
    ],
  }),

  states(
    'Mc_Butterfly_001',
    [['normal', part('mc_butterfly_1', at(-0.8, -2.1, 1, 1, -45))], ['flyOutAnim', part('Mc_Out')], ['blank']],
    { actions: { 0: inOnePiece } },
  ),
  longFlight,
]
