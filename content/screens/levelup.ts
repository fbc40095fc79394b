import { written } from '../../library/lettering'
import { at, clip, masked, part, type Sheet, still, stop } from '../../library/sheet'
import { roundButton } from './welcome'

/** The panel that drops in when a level is done. */
export const levelup: Sheet[] = [
  still('Levelup', [
    part('Symbol49', at(0, -500), { name: 'mc' }),
    part('MC_BlackPatch_Levelup', {}, { name: 'alphaPatch', alpha: 0 }),
  ]),
  still('Symbol49', [
    part('Symbol54', at(288.7, 372.4, 1, 1, 0, 0, 0, 45.6, 45.5), { name: 'BtnHome' }),
    part('MC_Lock_Next', at(549.4, 347.8, 1.355), { name: 'lockMC' }),
    part('Symbol33dtyry_1', at(506.4, 372.6, 1, 1, 0, 0, 0, 0, 0.1), { name: 'BtnNext' }),
    part('FULLBUTTON_17copyRTET', at(397.1, 388.5, 1, 1, 0, 0, 0, 0.2, 0.2), { name: 'BtnReplay' }),
    part(written({ text: 'Level Up', x: 410, y: 99, capital: 35, colour: '#33CCFF' })),
    ...masked(
      { path: 'M314.9 140H492.9V249.4C492.9 298.6 453.1 338.4 403.9 338.4C354.7 338.4 314.9 298.6 314.9 249.4z' },
      [part('Zindle_hugs_Kebbo', at(406.5, 258.9, 0.5))],
    ),
    part('homeBTcopy2ERR', {}, { name: 'BtnHome_1' }),
    part('_19a', at(251.2, 115.6, 0.727)),
  ]),
  roundButton('Symbol54', '_14a', 0, 0, 0.259),
  roundButton('FULLBUTTON_17copyRTET', '_15a', -41, -29.1, 0.259),
  roundButton('Symbol33dtyry_1', '_12a', -41.9, -47.3, 0.259),
  clip('MC_Lock_Next', 2, {
    labels: { lock: 0, unlock: 1 },
    actions: { 0: stop, 1: stop },
    layers: [part('MC_Lock', at(-14, -17.2, 0.5), { on: [0, 0] })],
  }),
]
