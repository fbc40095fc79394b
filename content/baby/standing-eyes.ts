/*
 * Builds the eyes of the standing girl as named sheets: two still eyeballs, then one blinking clip
 * for each gaze or mood. Two tables hold the placements, one per eye, and `eye` turns a table plus
 * a `Look` into a clip by stacking lids, masked iris, eyeball and brow on one shared blink timing.
 * The iris moves by its own keys, made by `jumps` or `glanceUp` or written out by hand. In a layer
 * list the earlier entries lie in front, and frames count from 0 with both ends of a span
 * included.
 */
import {
  at,
  clip,
  cut,
  key,
  type LayerSheet,
  type MaskSheet,
  masked,
  type Place,
  part,
  type Sheet,
  type Span,
  still,
} from '../../library/sheet'
import type { Key } from '../../platform/track'

/** A round opening: its centre and size. */
const round = (x: number, y: number, width: number, height: number): string =>
  `M${x - width / 2} ${y}a${width / 2} ${height / 2} 0 1 0 ${width} 0a${width / 2} ${height / 2} 0 1 0${-width} 0z`

/** One eye of the standing girl: where its pieces lie. The second one is shown mirrored by whoever places it. */
const first = {
  lash: at(19, 19.1, 0.125, 0.145, 0, -4.9, -179.7),
  halfLid: at(-19.8, -14.6, 0.225, 0.248),
  shutLash: at(-16.8, -14.2, 0.169, 0.186),
  shutLid: at(-19.7, -27, 0.357, 0.403),
  ball: at(2.8, -1.2, 0.877, 0.983, 0, 7.2, -171.4, 0.1, -0.1),
  halfBall: at(3.7, -0.9, 0.872, 0.982, 0, 0, 180, -0.1, 0),
  iris: at(3.6, 6.7, 0.964, 0.971, 0, 0, 0, 0.2, 0.1),
  smallIris: at(0, 0, 1.02),
  brow: at(-6.3, -42.1, 0.235, 0.246, 0, -3.4, -0.9),
  browSink: [cut(4, { y: -41.1 }), cut(7, { y: -38.6 }), cut(10, { y: -42.1 })],
  tense: at(-7.9, -33.1, 0.235, 0.246, 0, 179.7, -2.8),
  tenseSink: [cut(4, { x: -8.1, y: -31.9 }), cut(7, { x: -8.6, y: -28.5 }), cut(10, { x: -7.9, y: -33.1 })],
  tear: at(2.4, 22, 0.757, 0.78, 0, 15.1, 0),
  opening: round(6.1, 3.3, 35, 35.5),
  lowerHalf: round(6.8, 10.9, 35.5, 20.6),
}
/**
 * Typed after `first`, so a piece added there must be placed here too before it compiles. The last
 * cut of `browSink` and `tenseSink` repeats the resting height, -42.1 and -30.6 here; change only
 * one of the two and the brow stays off its place after the blink.
 */
const second: typeof first = {
  lash: at(17.9, 19.1, 0.137, 0.145, 0, -5.4, -179.8),
  halfLid: at(-25, -14.6, 0.248),
  shutLash: at(-21.7, -14.2, 0.186),
  shutLid: at(-24.9, -27, 0.393, 0.403),
  ball: at(0, -1.2, 0.964, 0.984, 0, 8, -172.1, 0.1, -0.1),
  halfBall: at(0.9, -0.9, 0.96, 0.982, 0, 0, 180),
  iris: at(6.6, 7.9, 0.955, 1, 0, 0, 180),
  smallIris: at(0, 0, 0.996, 1.037, 0, 14.1, -168.3),
  brow: at(-10.1, -42.1, 0.258, 0.246, 0, -3.7, -0.8),
  browSink: [cut(4, { y: -41.1 }), cut(7, { y: -38.6 }), cut(10, { y: -42.1 })],
  tense: at(-9.1, -30.6, 0.258, 0.246, 0, 174.5, -8.4),
  tenseSink: [cut(4, { y: -29.8 }), cut(7, { y: -26.9 }), cut(10, { y: -30.6 })],
  tear: at(6, 23.1, 0.757, 0.693, 0, 0.3, 0),
  opening: round(4.2, 3.4, 38.6, 35.5),
  lowerHalf: round(4.2, 10.1, 38.2, 20.2),
}

/**
 * An empty look gives 40 frames, the large iris at its own place, a relaxed brow and no tear.
 */
interface Look {
  /**
   * Has to be above 10, because the eye opens again on frame 10 and stays open to `frames - 1`.
   * Keys may ask for more: the search jumps last on frame 60 and takes 75.
   */
  frames?: number
  /** Where the iris rests instead of straight ahead; with `small` it is the smaller one. */
  gaze?: [x: number, y: number]
  /**
   * Swaps the picture and the resting place together, so scale and turn then come from
   * `smallIris`.
   */
  small?: true
  /**
   * Moves the iris only. It rests at `gaze` until the first key, so a clip that is to end as it
   * began repeats that place in its last key.
   */
  keys?: Key[]
  /** The iris is gone while the eye is shut. */
  hides?: true
  /** Looking so far up that the iris lies over the lids. */
  over?: true
  /**
   * Either mood replaces the brow with the lower `tense` one; sobbing also puts a tear in front of
   * everything.
   */
  mood?: 'tense' | 'sobbing'
}

/** Every eye blinks on frames 4 to 9 and then stays open to its end. */
function eye(name: string, side: typeof first, look: Look = {}): Sheet {
  const { frames = 40, gaze, small, keys, hides, over, mood } = look
  const shut: Span = [7, 9]
  // The stages join without a gap: half shut on 4 to 6, shut on 7 to 9, open from 10. The [4, 6]
  // spans, the mask steps and the brow cuts at 4, 7 and 10 are written out separately, so a
  // changed border has to be changed there as well.
  const open: Span[] = [
    [0, 3],
    [10, frames - 1],
  ]
  // Open and half shut taken together, for an iris that must vanish only on frames 7 to 9.
  const awake: Span[] = [
    [0, 6],
    [10, frames - 1],
  ]
  // `gaze` is spread last, so it replaces x and y and leaves the rest: a small first eye with
  // [-0.7, 6.4] keeps the scale 1.02 of `smallIris`.
  const place: Place = { ...(small ? side.smallIris : side.iris), ...(gaze && { x: gaze[0], y: gaze[1] }) }
  // An iris in front of the lids can't be covered by them, so the mask does their work, shrinking
  // to the lower half on frame 4 and widening again on 10. In the usual order the full opening is
  // enough.
  const mask: MaskSheet = over
    ? {
        path: side.opening,
        then: [
          { at: 4, path: side.lowerHalf },
          { at: 10, path: side.opening },
        ],
      }
    : { path: side.opening }
  // With `over` the iris also has to go on 7 to 9, or its lower half would show on top of the shut
  // lid.
  const iris = masked(mask, [
    part(small ? 'iball3_4' : 'Symbol9xcvxcv', place, { keys, ...((hides || over) && { on: awake }) }),
  ])
  // The lash has no span and stays through the whole blink; the others come and go with its
  // stages.
  const lids: LayerSheet[] = [
    part('_68', side.shutLash, { on: shut }),
    part('_69', side.shutLid, { on: shut }),
    part('_66', side.halfLid, { on: [4, 6] }),
    part('_58pngvffv', side.lash),
  ]
  // Both names are the stills at the head of `standingEyes`. Neither shows on 7 to 9, when the
  // shut lid takes their place.
  const balls = [part('Symbol18xcvcxv', side.ball, { on: open }), part('Symbol19dgd', side.halfBall, { on: [4, 6] })]
  // Order is depth: the eyeballs follow the iris so as to lie behind it. A tense brow goes in
  // front of them, a relaxed one behind.
  return clip(name, frames, {
    layers: [
      ...(mood === 'sobbing' ? [part('sobingdrop', side.tear)] : []),
      ...(over ? [...iris, ...lids] : [...lids, ...iris]),
      ...(mood ? [part('_15pngxcxc', side.tense, { keys: side.tenseSink }), ...balls] : balls),
      ...(mood ? [] : [part('_15pngxcxc', side.brow, { keys: side.browSink })]),
    ],
  })
}

type Glance = [frame: number, x: number, y: number]
/**
 * Each glance holds until the next: [19, -2.6, 6.4] keeps the iris at x -2.6 from frame 19 up to
 * the following jump.
 */
const jumps = (...glances: Glance[]): Key[] => glances.map(([frame, x, y]) => cut(frame, { x, y }))

/** Looking out for somebody, to the left and then to the right. */
const searching = {
  first: jumps(
    [16, 0, 6.6],
    [19, -2.6, 6.4],
    [29, 0.3, 6.7],
    [32, 3.6, 6.7],
    [42, 8.2, 7.6],
    [46, 11.9, 7.9],
    [57, 8.2, 7.6],
    [60, 3.6, 6.7],
  ),
  second: jumps(
    [4, 6.6, 9.4],
    [10, 6.6, 7.9],
    [16, 9.1, 7.9],
    [19, 13.9, 8],
    [29, 9.4, 8],
    [32, 6.6, 7.9],
    [42, 2.8, 7.7],
    [46, -3, 8.1],
    [57, 2.8, 8.2],
    [60, 6.6, 7.9],
  ),
}
/**
 * For the second eye with the large iris: 1.5 lower during the blink, then back on frame 10 to the
 * 7.9 where `second.iris` rests. `searching.second` opens with the same two steps.
 */
const dip = jumps([4, 6.6, 9.4], [10, 6.6, 7.9])

/** After each blink a glance further aside, and slowly back. */
const glanceUp = (aside: [x: number, y: number], rest: [x: number, y: number]): Key[] => [
  cut(10, { x: aside[0], y: aside[1] }),
  key(22),
  key(28, { x: rest[0], y: rest[1] }),
]

/**
 * Iris jumps on frame 10 fall together with the opening of the eye, so the move itself is hidden
 * by the blink. `eye` knows no labels, so the one clip that has them spreads its result and adds
 * them: `right` marks the cut to x 10.4, `left` the frame after the key on 63, where the iris
 * starts back from x -1.
 */
export const standingEyes: Sheet[] = [
  still('Symbol18xcvcxv', [
    part('_85pngxcv', at(25, -19.2, 0.263, 0.241, 0, -5.3, 178.3)),
    part('_59pngxcvcxv', at(17.2, -12.6, 0.324, 0.31, 0, 4.2, -177.9)),
    part('_60pngffg', at(-26.3, -25.6, 0.344, 0.329, 0, 2.7, 0.3)),
  ]),
  still('Symbol19dgd', [
    part('_59pngxcvcxv', at(17.9, -12.6, 0.324, 0.31, 0, 4.2, -177.9)),
    part('_60pngffg', at(-25.6, -25.6, 0.344, 0.329, 0, 2.7, 0.3)),
  ]),

  eye('Eyebkink001', first, { hides: true }),
  eye('Eyeblink002', second),

  // Looking somewhere.
  eye('Eyebkink001lookcar', first, { small: true, gaze: [-0.7, 6.4] }),
  eye('Eyeblink002lookcar', second, { small: true, gaze: [10.4, 7.5] }),
  eye('Eyebkink_Look_at_Butterfly02', first, {
    frames: 53,
    small: true,
    over: true,
    gaze: [9.4, -5.8],
    keys: glanceUp([12.9, -4.2], [9.4, -5.8]),
  }),
  eye('Eyeblink_Look_at_up', second, {
    frames: 53,
    small: true,
    over: true,
    gaze: [1.8, -2.7],
    keys: glanceUp([-2.9, -1.9], [1.8, -2.7]),
  }),
  eye('Eyebkink_Look_at_Door', first, {
    small: true,
    gaze: [-0.9, -0.8],
    keys: jumps([4, -0.6, 0.8], [10, -0.9, -0.8]),
  }),
  eye('Eyeblink_Look_at_Door', second, { small: true, gaze: [9.3, 2.1], keys: jumps([4, 9.3, 3.6], [10, 9.3, 2.1]) }),
  eye('Eyebkink_Look_At_B2', first, { small: true, gaze: [11.1, 9.3] }),
  eye('Eyebkink_Look_Ani', first, { small: true, gaze: [11.2, 8.5] }),
  eye('Eyeblink_Look_at_B', second, { small: true, gaze: [-2.6, 10.3] }),
  eye('Eyebkink_Look_at_B_0008', first, { small: true, gaze: [2.4, 11.1] }),
  eye('Eyebkink_Look_afhfgh', first, { small: true, gaze: [2.4, 11.1] }),
  eye('Eyebkin_Lok_at_Dwn_007', first, { small: true, gaze: [2.4, 11.1] }),
  eye('Eyebkin_Lok_at_Dwn', first, { gaze: [3.8, 9.4] }),
  eye('Eyeblink_Look_at_Dwn_006', second, { small: true, gaze: [5.6, 11.5] }),
  eye('Eyeblink_Look_at_Dwn', second, { gaze: [5.9, 12.3] }),
  eye('Eyeblink_look_at_Kebbo_0007', second, { small: true, gaze: [5.6, 11.5] }),
  {
    ...eye('Eyebkink_Look_at_Bcopyh', first, {
      frames: 99,
      small: true,
      gaze: [3.8, 11.1],
      keys: [cut(10, { x: 10.4, y: 11.7 }), key(54, { x: -1, y: 10.5 }), key(63), key(94, { x: 10.4, y: 11.7 })],
    }),
    labels: { right: 10, left: 64 },
  },
  eye('Eyeblink_look_at_Kebbo', second, {
    frames: 99,
    small: true,
    gaze: [5.6, 11.5],
    keys: [cut(10, { x: -5.2, y: 11.1 }), key(54, { x: 10.2, y: 10.1 }), key(63), key(94, { x: -3.7, y: 9.7 })],
  }),

  // In a mood.
  eye('Eyebkinkwatch', first, { frames: 75, keys: searching.first }),
  eye('Eyeblinkwacth1', second, { frames: 75, keys: searching.second }),
  eye('Eyebkinkwatchtense', first, { frames: 75, keys: searching.first, mood: 'tense' }),
  eye('Eyeblinkwacthtense1', second, { frames: 75, keys: searching.second, mood: 'tense' }),
  eye('Eyebkinksobbing', first, { mood: 'sobbing' }),
  eye('Eyeblinksobbing1', second, { mood: 'sobbing', keys: dip }),
  eye('Eyebkink001copyGVCDGF', first, { mood: 'sobbing' }),
  eye('Eyeblink002copyXVBVCBG', second, { mood: 'sobbing', keys: dip }),
  eye('Eyebkink001copydfgdgdfg', first, { mood: 'tense' }),
  eye('Eyeblink002copyxfdg', second, { mood: 'tense', keys: dip }),
  eye('Eyebkinkwatchtense_Look_at_Mob', first, { mood: 'tense', small: true, gaze: [-0.7, 6.4] }),
  eye('Eyeblinkwacthtense_Look_at_Dwn', second, { mood: 'tense', small: true, gaze: [10.4, 7.5] }),
]
