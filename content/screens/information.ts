/*
 * Lays out the instructions and the credits, each as one still sheet whose parts run from front to
 * back, so the full-size ground has to stay last. The flow controller finds the back buttons by
 * the name BtnBack and switches presses on cobbelURL on or off; a renamed part would lose its
 * answer. The round buttons placed here are defined beside the screen that uses them.
 */
import { written } from '../../library/lettering'
import { at, fill, type LayerSheet, oval, part, type Sheet, still } from '../../library/sheet'
import { linkRow, otherLinkRow } from '../linkrow'
import { roundButton } from './welcome'

/**
 * Each entry is one printed line, broken by hand. The index sets the height as 200 + 23.2 * line,
 * so the first stands at y 200 and the sixth at 316; one more would come at 339.2.
 */
const howToPlay = [
  'Zindle has a puppy. His name is Kebbo. Help her to look after him',
  'all day long! When Zindle wants something, you will see it in a little',
  'bubble next to her. Tap the thing to pick it up, then tap the place',
  'where it belongs. A little hand will show you where it goes if you',
  'are not sure. Do not let her wait for too long, or she will get very',
  'sad. Have fun together!',
]

/** Zindle at the panel's left edge, the other way round than in the scenes. */
const zindle: LayerSheet[] = [
  part('Eyebkink001', at(99.5, 268.7, 0.478, 0.51, 0, 9.1, -173.8, -0.1, 0.1)),
  part('Eyeblink002', at(59.9, 267.6, 0.55, 0.536, -1.9, 0, 0, 0, 0.1)),
  part('bhair03', at(71.8, 242.3, 0.571, 0.494, 0, 8.2, 7.8, 0.3, 0.1)),
  part('leaps34', at(79.2, 289.7, 0.74, 0.65, 0, -16.9, -15), { pose: 1 }),
  part('baby_face', at(69.9, 256, 0.823, 0.802, 0, -1.5, 178.5)),
  part('bpaw', at(46.1, 355.2, 0.635, 0.619, -18.9, 0, 0, -0.5, -13.3), { pose: 0 }),
  part('bhand1', at(39.6, 332.3, 0.577, 0.639, 0, -9.1, -9.9, -0.1, -24.9), { pose: 3 }),
  part('barm', at(51.2, 310, 0.571, 0.648, 17.9, 0, 0, -0.1, -26.8), { pose: 4 }),
  part('Baby34Dress_Flip', at(68.2, 353.6, 0.823, 0.797, 0, -1.3, 179.2)),
  part('bclbodycopy', at(61.2, 362.9, 0.628, 0.624, 0, 13.7, -3.3, -1.6, 57.1)),
  part('bpaw', at(105.5, 349.2, 0.603, 0.603, -8.5, 0, 0, -10.2, -10.8), { pose: 8 }),
  part('bhand1', at(92.2, 334.3, 0.524, 0.513, 0, -36.3, -37.1, -1.8, -25.4), { pose: 0 }),
  part('barmcopy2', at(86.8, 310.6, 0.497, 0.56, 0, -16.8, 168.8, 0.1, -25.4)),
  part('legs', at(74.6, 398, 0.527, 0.527, 0, 0, 180, -0.1)),
  part('Mc_Matt', at(74.3, 417.5, 0.553, 0.553, 0, 0, 0, 0.2, 0.1)),
]

/**
 * Fifteen small dots in a spiral, joined into a single path so that one fill paints them all.
 * Index 0 lies exactly in the middle, because its reach is 0.
 */
const dots = Array.from({ length: 15 }, (_, index) => {
  // Each dot turns 137.5 degrees further than the one before, which keeps them from lining up in
  // rays. The product is turned into radians for Math.cos and Math.sin.
  const way = (index * 137.5 * Math.PI) / 180
  // The square root spreads the dots evenly over the disc instead of crowding the middle. Index 4
  // reaches 6 at 550 degrees, the same as 190, so it lies near (-5.9, -1.0); index 14 reaches
  // about 11.2.
  const reach = 3 * Math.sqrt(index)
  return oval(reach * Math.cos(way), reach * Math.sin(way), 0.9)
}).join('')

/** How to play, and thanks. */
export const information: Sheet[] = [
  still('instructionScreen', [
    ...otherLinkRow,
    part(written({ text: 'INSTRUCTIONS', x: 412.5, y: 131.5, capital: 15.5, colour: '#662C00', widest: 190 })),
    part('mc_instructionpatch_1', at(414.2, 123), { shadow: { colour: '#000000', x: 0, y: 2, blur: 7 } }),
    part('Symbol35ui67u', at(689.3, 124.5, 1.2), { name: 'BtnBack' }),
    part('dognormal_02_1', at(735.9, 412.1, 0.862, 0.862, 0, 0, 180)),
    ...howToPlay.map((text, line) =>
      part(written({ text, x: 159, y: 200 + 23.2 * line, capital: 12.6, left: true, widest: 497 })),
    ),
    ...zindle,
    part('Mc_Matt', at(740.6, 460.4, 0.577, 0.577, 0, 0, 0, 0.1, 0.1)),
    part('Symbol5', at(338.1, 247.9), { alpha: 0.199 }),
    part('_8769a', at(98.7, 97, 0.8)),
    part('_17a', at(-3.8, -2.3, 1.01)),
  ]),
  still('Symbol5', [part(fill('#C60E4E', dots))]),
  roundButton('Symbol35ui67u', '_9a', -35.1, -34, 0.2),

  still('CreditScreen', [
    part('Symbol33dtyry', at(747.8, 435.8, 1, 1, 0, 0, 180), { name: 'BtnBack' }),
    ...linkRow,
    part('rubhitcopy', at(400.2, 241.4, 2.171, 0.712, 0, 0, 0, 0.1, 0.1), { name: 'cobbelURL' }),
    part('credit_screen800X480', at(-8, -4.8, 1.02)),
  ]),
  roundButton('Symbol33dtyry', '_12a', -43.2, -51.8, 0.251),
]
