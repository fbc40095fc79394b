/*
 * Builds the eye clips of the seated girl, along with the lids, the teardrop and the joined pair
 * of irises that they are put together from. The clips refer to one another by sheet name, so a
 * name given in a Look has to match the name of a sheet. A clip stacks its layers front to back,
 * from tears and brows down to the eyeballs, and shows the irises through a mask. Lids and brows
 * share the blink frames 4, 7 and 10 but have separate key lists, so both must change together.
 */
import {
  at,
  clip,
  cut,
  key,
  type LayerSheet,
  masked,
  type Place,
  part,
  poses,
  type Sheet,
  still,
} from '../../library/sheet'
import type { Key } from '../../platform/track'

/** The two openings through which the irises are seen. */
const opening = {
  path: 'M-40.8 6.7a13.05 12 0 1 0 26.1 0a13.05 12 0 1 0-26.1 0zM8.2 6.7a13.05 12 0 1 0 26.1 0a13.05 12 0 1 0-26.1 0z',
}

/** Upper left corners of the irises from a frame on; the second one is mirrored. */
type Gaze = [frame: number, first: [x: number, y: number], second: [x: number, y: number]]

const ahead: Gaze = [0, [-37.8, -0.1], [31.1, -0.2]]
/** Watching out for somebody: to one side, then to the other. */
const glances: Gaze[] = [
  ahead,
  [19, [-41.2, -0.4], [27.6, -0.4]],
  [29, [-38.8, -0.4], [29.1, -0.2]],
  [32, [-37.8, -0.1], [31.1, -0.2]],
  [42, [-35.6, -0.4], [32.3, -0.4]],
  [46, [-34.1, -0.4], [35, -0.4]],
  [57, [-35.3, -0.4], [32.3, -0.4]],
  [60, [-37.8, -0.1], [31.1, -0.2]],
]

/** Brows: their places, and how far they sink with half shut and with shut lids. */
interface Brows {
  first: Place
  second: Place
  /**
   * Both are added to the resting y, which grows downwards. With 0 for shut the brow gets no keys,
   * whatever half says.
   */
  sink: [half: number, shut: number]
}

const calm: Brows = { first: at(-29.4, -21.9), second: at(22.8, -21.9, 1, 1, 0, 0, 180), sink: [1.6, 4.1] }
/**
 * Lids still blink over these brows; the brows themselves stay put.
 */
const raised: Brows = { ...calm, sink: [0, 0] }
/** Upside down and slanted, the inner ends up: worried. */
const worried: Brows = {
  first: at(-29.4, -18.9, 1, 1, 0, 159.1, -20.9, 0, 0.1),
  second: at(24.5, -17.3, 1, 1, -160.5, 0, 0, -0.1, 0.1),
  sink: [0.8, 1.3],
}

interface Look {
  /**
   * The first entry is the starting place and must exist; its frame number is not read. Ignored
   * when irises is given.
   */
  gaze?: Gaze[]
  brows?: Brows
  /**
   * Names a sheet whose poses 0, 1 and 2 are open, half shut and shut, because the blink cuts to
   * those numbers.
   */
  lid?: string
  brow?: string
  ball?: string
  /** In place of the two irises. */
  irises?: LayerSheet[]
  above?: LayerSheet[]
}

/** Both eyes of the seated girl: a blink at the beginning of each round, then open. */
function eyes(name: string, frames: number, look: Look = {}): Sheet {
  const { gaze = [ahead], brows = calm, lid = 'Eyelidxxc', brow = 'Symbol4xxcx', ball = 'Symbol6zxczxc' } = look
  // Both lids take this one object, so they cannot fall out of step. Inside eyes it hides the
  // function lids.
  const lids = { pose: 0, keys: [cut(4, { pose: 1 }), cut(7, { pose: 2 }), cut(10, { pose: 0 })] }
  return clip(name, frames, {
    layers: [
      ...(look.above ?? []),
      part(brow, brows.first, { keys: sinking(brows.first, brows.sink) }),
      part(brow, brows.second, { keys: sinking(brows.second, brows.sink) }),
      part(lid, at(-30.6, 4.5, 0.678, 0.678, 0, 0.8, 0.2), lids),
      part(lid, at(24, 4.5, 0.678, 0.678, 0, -0.8, 179.8), lids),
      part('_21', at(-37.7, 17.7, 0.133)),
      part('_21', at(11.9, 17.6, 0.133)),
      ...masked(opening, look.irises ?? [iris(gaze, 1), iris(gaze, 2)]),
      part(ball, at(-30.2, 3.6)),
      part(ball, at(23.6, 3.6, 1, 1, 0, 0, 180)),
    ],
  })
}

/**
 * For the calm brows y is -21.9, then -20.3 at frame 4, -17.8 at 7 and -21.9 again at 10, in step
 * with the lids.
 */
const sinking = ({ y = 0 }: Place, [half, shut]: Brows['sink']): Key[] =>
  shut ? [cut(4, { y: y + half }), cut(7, { y: y + shut }), cut(10, { y })] : []

/**
 * The eye number is also the index into the Gaze tuple, whose index 0 holds the frame. Cuts make
 * the irises dart instead of glide: glances gives a start at ahead and seven cuts, from frame 19
 * to 60.
 */
function iris([start, ...then]: Gaze[], eye: 1 | 2): LayerSheet {
  const [x, y] = start[eye]
  return part('_20', at(x, y, 0.183, 0.183, 0, 0, eye === 2 ? 180 : 0), {
    keys: then.map((gaze) => cut(gaze[0], { x: gaze[eye][0], y: gaze[eye][1] })),
  })
}

const lids = (name: string, frames = 3): Sheet =>
  poses(name, frames, {
    0: part('_16pngxcxc', at(-26.4, -21.7, 0.365)),
    1: part('_17pngxcxcx', at(-24.8, -14.3, 0.256)),
    2: part('_18pngzxczxc', at(-21.4, -14.2, 0.379)),
  })

/**
 * A skewY of 180 mirrors the drop for the second eye.
 */
const tear = (x: number, y: number, skewY = 0): LayerSheet => part('teardrop', at(x, y, 0.57, 0.57, 0, 0, skewY))

/**
 * Symbol18 holds both irises, so one part moves the pair: placed at -7.2, 12.2 it puts the first
 * iris at -41.5, 2.2.
 */
export const seatedEyes: Sheet[] = [
  lids('Eyelidxxc'),
  lids('Eyelidxxc_1'),
  lids('Eyelidfb', 4),
  lids('Eyelidfb_1', 4),

  eyes('Eyefrontblink', 40),
  eyes('Eyefrontblinkfb', 40, { lid: 'Eyelidfb', brows: raised }),
  eyes('Eyefrontblinkfb_1', 40, { lid: 'Eyelidfb_1', brows: raised }),
  eyes('Eye_Dwn', 40, { gaze: [[0, [-38, 3.4], [30.8, 3.4]]] }),
  eyes('Eye_Look_at_Butterfly', 40, { gaze: [[0, [-34.2, 1.7], [34, 2.3]]] }),
  eyes('Eye_Look_at_Butterfly_1', 40, {
    gaze: [[0, [-34.2, 1.7], [34, 2.3]]],
    lid: 'Eyelidxxc_1',
    brow: 'Symbol4xxcx_1',
    ball: 'Symbol6zxczxc_1',
  }),
  eyes('Eye_Look_at_Butte_00', 40, { irises: [part('Symbol18', at(-7.2, 12.2))] }),
  still('Symbol18', [part('_20', at(-34.3, -10, 0.183)), part('_20', at(34.3, -9.2, 0.183, 0.183, 0, 0, 180))]),

  eyes('Babyst4happy', 73, { gaze: glances }),
  eyes('Babyst4tense', 73, { gaze: glances, brows: worried }),
  eyes('Babycrysobing', 25, { brows: worried, above: [tear(-27.2, 20.5), tear(21.1, 20.4, 180)] }),
  clip('teardrop', 13, {
    layers: [
      part('eyedropshspe01', at(0.1, 0.7), {
        keys: [key(6, { scaleY: 0.69, y: -0.5 }), key(12, { scaleY: 1, y: 0.7 })],
      }),
    ],
  }),
  still('sobingdrop', [part('eyedropshspe01', at(0.1, 0.7))]),
]
