/*
 * Draws the title page and supplies the round button that other screens build with too. The sound,
 * instruction and credit buttons all start on one place behind the settings button, and the part
 * names are the handles by which the controller can reach them.
 */
import { asOne } from '../../controller/cues'
import { at, clip, key, part, type Sheet, still } from '../../library/sheet'
import { linkRow } from '../linkrow'

/** A round button: one picture, pressed as a whole. */
export const roundButton = (name: string, id: string, x: number, y: number, scale: number): Sheet =>
  still(name, [part(id, at(x, y, scale))], { 0: asOne })

/** The column of buttons waits under the settings button, its middle at the same point. */
const underSettings = at(736.3, 419, 1, 1, 0, 0, 0, 40.3, 40.3)

/**
 * Parts run from front to back: the settings button must stand before the three it covers. In
 * Symbol22 the two faces meet although they are anchored differently. The picture of s1 starts at
 * 0, and its registration of 40.3 cancels its place of 40.3; that of s2 starts at -40.2 and is
 * moved by 40.3, so it begins at 0.1.
 */
export const welcome: Sheet[] = [
  still('Welcome', [
    ...linkRow,
    part('settingButtons_01', at(735.4, 418.9, 1.007), { name: 'BtnSetting' }),
    part('PlayButtons_01', at(162.7, 363.6), { name: 'BtnPlay' }),
    part('Symbol22', underSettings, { name: 'BtnSound' }),
    part('Symbol29', underSettings, { name: 'BtnInstruction' }),
    part('Symbol30', underSettings, { name: 'BtnCredit' }),
    part('starwin', at(289.4, 102.1, 1.214, 1.214, -7.5)),
    part('_2a', at(86.9, 67.3, 0.472)),
    part('_1a', at(40, 111.7, 0.566)),
    part('MC_HADDI', at(233.8, 165.7, 0.837, 0.837, -7.5)),
    part('_3245a', at(381, 75.3, 0.821)),
    part('_23a', at(-8, -4.8, 1.02)),
  ]),

  still('PlayButtons_01', [part('_4a', at(-71.2, -85.5, 0.44))]),
  roundButton('settingButtons_01', '_5apngcopy', -47.9, -46.7, 0.271),
  roundButton('Symbol29', '_6apngcopy', 0, 0, 0.229),
  roundButton('Symbol30', '_8a', 0, 0, 0.229),
  still(
    'Symbol22',
    [
      part('Symbol13', at(40.3, 40.3, 1, 1, 0, 0, 0, 40.3, 40.3), { name: 's1' }),
      part('Symbol65', at(40.3, 40.3), { name: 's2' }),
    ],
    { 0: asOne },
  ),

  // The star on the title swings to and fro.
  clip('starwin', 60, {
    layers: [
      part('starring', at(-1.6, 0.1, 0.489, 0.489, 90), {
        keys: [key(29, { rotation: 180, x: -1.7, y: 0.2 }), key(59, { rotation: 90, x: -1.6, y: 0.1 })],
      }),
    ],
  }),
]
