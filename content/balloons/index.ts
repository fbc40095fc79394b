/*
 * Gathers the sheets for hints, speech, strokes and wishes into one list, together with the four
 * pictures out of which the tapping hand in hands.ts is made.
 */
import { at, pictures, type Sheet } from '../../library/sheet'
import { wishBalloons } from './balloon'
import { hands } from './hands'
import { speech } from './speech'
import { strokes } from './strokes'
import { wishPictures } from './wishes'

export const balloons: Sheet[] = [
  ...pictures([
    ['mc_hand', '_0127', at(-27.9, -24.7, 0.5)],
    ['mc_finger', '_0128', at(-18.6, -17.2, 0.5)],
    ['mc_wave_handcursor', '_0130', at(-11.2, -11.4, 0.5)],
    ['mc_wave_2_handcursor', '_0129', at(-10.9, -11, 0.5)],
  ]),
  ...hands,
  ...speech,
  ...strokes,
  ...wishPictures,
  ...wishBalloons,
]
