import { at, part, type Sheet, still } from '../../library/sheet'
import { otherLinkRow } from '../linkrow'
import { roundButton } from './welcome'

/** The last level is done: the house stands, and everybody is happy. */
export const win: Sheet[] = [
  still('Youwin', [
    ...otherLinkRow,
    part('BtnPlayAgain', at(750, 435), { name: 'BtnPlayAgain' }),
    part('you_winNew', at(23.1, 108.2, 0.534)),
    part('bodyBaby_Look_at_Kebbocopyuwin', at(571.5, 301.2, 0.697, 0.697, 0, 0, 0, 0, -0.2), { name: 'zindle' }),
    part('Bitmap81', at(531.3, 455.3, 0.5)),
    part('Symbol60copygfdsgds', at(372.2, 279.3, 1, 1, 0, 0, 0, 133.9, 108.5), { name: 'colorHome' }),
    part('Symbol17', at(400, 240, 1, 1, 0, 0, 0, 400, 240)),
  ]),
  roundButton('BtnPlayAgain', 'bt456a', -38.1, -41.8, 0.33),
]
