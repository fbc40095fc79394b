/*
 * Makes the small clips that a puppy is assembled from: blinking eyes, mouths, tongues, thorny
 * tails, heads and bodies. The helpers above the list return either a layer, a stack of layers
 * with the front one first, or a finished sheet. Mouths are chosen by pose number, so the numbers
 * must agree with the mouth values given to puppy. Loose thorns have two frames: everything sits
 * on frame 0, and frame 1 is empty, so moving on to it makes the thorn vanish.
 */
import { inOnePiece } from '../../controller/cues'
import {
  at,
  box,
  clip,
  fill,
  key,
  type LayerSheet,
  oval,
  type Place,
  part,
  pictures,
  poses,
  type Sheet,
  type Span,
  still,
  stop,
} from '../../library/sheet'

/** Open, half shut and shut: he blinks once in 40 ticks. */
const blinking = (name: string, [open, half, shut]: [string, string, string], lower = 0): Sheet => {
  // The spans count both ends. Together the three pictures fill frames 0 to 39 with neither gap
  // nor overlap: open 0 to 2, half 3 to 4, shut 5 to 6, half 7 to 8, open 9 to 39. A change to one
  // span must be matched in its neighbours, or he would have no eyes or two pairs for a moment.
  const eyes = (id: string, x: number, y: number, on: Span[]) => part(id, at(x, y, 0.5), { on })
  return clip(name, 40, {
    layers: [
      eyes(open, -23.9, -10.8 + lower, [
        [0, 2],
        [9, 39],
      ]),
      eyes(half, -24.1, -10 + lower, [
        [3, 4],
        [7, 8],
      ]),
      eyes(shut, -23.9, -9.1, [[5, 6]]),
    ],
  })
}

/**
 * The order matters in these four triples: blinking takes them apart by position as open, half
 * shut and shut.
 */
const ahead: [string, string, string] = ['Bitmap2', 'Bitmap3', 'Bitmap4']
const leaping: [string, string, string] = ['Bitmap5', 'Bitmap6', 'Bitmap7']
const down: [string, string, string] = ['Bitmap8', 'Bitmap9', 'Bitmap10']
const aside: [string, string, string] = ['Bitmap21', 'Bitmap22', 'Bitmap23']

/**
 * Takes the name of a tongue clip, not of a picture, so the tongue goes on moving while the mouth
 * holds pose 6, the one the rig uses by default. Here the endings cross over: dogmouthcopy_1 gets
 * tanim1, and dogmouthcopy gets tanim1_1.
 */
const panting = (tongue: string): LayerSheet[] => [
  part(tongue, at(-2.1, 3.6, 1, 1, 0, 0, 0, -2.2, -3.8)),
  part(fill('#FFFFFF', oval(0, 0, 1.7, 1.1)), at(-0.6, 1.7)),
  part('_123246a', at(-11.3, -6.1, 0.088)),
]

/**
 * Only the two mouths ending in _1 have this as pose 8. A housed puppy wears the mouth without
 * that ending, which defines no such pose.
 */
const bitingBone = (y: number): LayerSheet[] => [
  part('mc_bone', at(-11.8, y, 1, 1, 74.7)),
  part('_72', at(-11, -9.1, 0.143)),
]

/**
 * Position and registration point are the same, so the picture isn't shifted but shrinks about
 * (-1.4, -4), close to its upper edge, and only the tip draws in. Height goes from 1 to 0.69 on
 * frame 7 and is back at 1 on frame 14, the last, so the loop closes smoothly.
 */
const tongue = (name: string, picture: string): Sheet =>
  clip(name, 15, {
    layers: [
      part(picture, at(-1.4, -4, 1, 1, 0, 0, 0, -1.4, -4), {
        keys: [key(7, { scaleY: 0.69, skewX: 6.6 }), key(14, { scaleY: 1, skewX: 0 })],
      }),
    ],
  })

/**
 * These three serve as poses 0 to 2 of both dogmouth clips; the copy mouths have their own, with
 * slightly different places.
 */
const straightMouth = part('_77', at(-11.5, -6.2, 0.162))
const smallMouth = part('_78', at(-11.3, -6.1, 0.134))
const openMouth = part('_79', at(-6, -6, 0.082))

/**
 * A thorn that stays in the tail: it carries no name by which the play could reach it. One scale
 * serves both axes, so a thorn stretched unevenly, such as 0.057 by 0.071, has to be written out
 * with part.
 */
const thorn = (x: number, y: number, scale: number, rotation = 0): LayerSheet =>
  part('_67', at(x, y, scale, scale, rotation))

/** A thorn that can be pulled out; until then it glows now and then. */
const looseThorn = (name: string, place: Place, glow: Place, colour: string): Sheet =>
  clip(name, 2, {
    actions: { 0: inOnePiece, 1: stop },
    layers: [
      part(fill(colour, box(-7, -7.5, 14, 15)), {}, { on: [0, 0] }),
      part('_67', place, { on: [0, 0] }),
      part('Symbol31', glow, { name: 'glowkate', on: [0, 0] }),
    ],
  })

/** The parts of Kebbo that move by themselves or are put together. */
export const puppyParts: Sheet[] = [
  blinking('dogeyenormal_1', ahead),
  blinking('dogeyenormal', ahead),
  blinking('dogeyenormalcopy_1', leaping),
  blinking('dogeyenormalcopy', leaping),
  blinking('dogeyenormalcopy2_1', down, 0.1),
  blinking('dogeyenormalcopy2', down, 0.1),
  blinking('dogeye_Right', aside),

  poses('dogmouthcopy_1', 9, {
    0: part('_77', at(-11.4, -6.2, 0.162)),
    1: part('_210', at(-11.5, -6.1, 0.136)),
    2: part('_211', at(-7.7, -6, 0.113)),
    6: panting('tanim1'),
    7: part('_238', at(-11, -9.3, 0.147)),
    8: bitingBone(0),
  }),
  poses('dogmouthcopy', 9, {
    0: part('_77', at(-11.4, -6.2, 0.162)),
    1: part('_210', at(-11.5, -6.1, 0.136)),
    2: part('_211', at(-7.7, -6, 0.113)),
    6: panting('tanim1_1'),
    7: part('_238', at(-11, -9.3, 0.147)),
  }),
  poses('dogmouth_1', 9, {
    0: straightMouth,
    1: smallMouth,
    2: openMouth,
    6: part('_138', at(-11.2, -6.1, 0.161)),
    8: bitingBone(0.9),
  }),
  poses('dogmouth', 9, { 0: straightMouth, 1: smallMouth, 2: openMouth }),
  tongue('tanim1', 'tanim'),
  tongue('tanim1_1', 'tanim_1'),

  still('dogtail', [
    part('Symbol26copy', at(4.4, 19), { name: 'tw3' }),
    thorn(-19.1, 24, 0.064, -107.5),
    thorn(-19.2, -6.1, 0.081, -13.7),
    thorn(2.1, -28.2, 0.071),
    part('_66_', at(-31.9, -34, 0.36)),
  ]),
  clip('Symbol26copy', 2, {
    actions: { 0: inOnePiece, 1: stop },
    layers: [
      part(fill('rgba(68,68,68,0.008)', box(-6.8, -6.6, 14, 12)), {}, { on: [0, 0] }),
      part('_67', at(-3.9, 0.3, 0.057, 0.071, -61.2), { on: [0, 0] }),
    ],
  }),
  still('dogtail_One_by_one', [
    part('Symbol27', at(-17.1, 20.7), { name: 'tw4' }),
    part('Symbol26', at(4.4, 19), { name: 'tw3' }),
    part('Symbol25', at(-15.4, -2.6), { name: 'tw2' }),
    part('Symbol24', at(4.7, -24.9), { name: 'tw1' }),
    part('_66_', at(-31.8, -33.9, 0.361)),
  ]),
  looseThorn('Symbol24', at(-2.6, -3.4, 0.071), at(0, 3), 'rgba(69,69,69,0.008)'),
  looseThorn('Symbol25', at(-3.8, -3.5, 0.081, 0.081, -13.7), at(0.5, 3), 'rgba(69,69,69,0.008)'),
  looseThorn('Symbol26', at(-3.9, 0.3, 0.057, 0.071, -61.2), at(1.5, 1), 'rgba(68,68,68,0.008)'),
  looseThorn('Symbol27', at(-2, 3.3, 0.064, 0.064, -107.5), at(-2, -0.5), 'rgba(69,69,69,0.008)'),
  still('Symbol32', [part(fill('#007400', oval(0, -0.3, 2.95, 4.05)))]),

  still('doghead', [part('Mc_Mud', at(-1, -1.7), { name: 'mc' }), part('_65', at(-43.6, -44, 0.483))]),
  still('dogbody', [part('_69_', at(-37, -18.8, 0.216)), part('_68_', at(-39.4, -22.3, 0.401))]),
  // In the bath the mud alone is washed away.
  ...pictures([['dfhggf', '_69_', at(-36.5, -18.7, 0.214)]]),
  still('dogbody_W1', [part('dfhggf', {}, { name: 'mc' }), part('dogbody_007_1')]),

  clip('Hair_Part1', 5, {
    layers: [part('dfgdf', {}, { keys: [key(2, { skewY: 2, y: 1.1 }), key(4, { skewY: 0, y: 0 })] })],
  }),
  still('draggg', [part('mc_nailinggunpack', at(0, 0.2, 1.193))]),
]
