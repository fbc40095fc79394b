/*
 * Collects the sheets of the screens into one flat list, and adds the bag icon and the empty sheet
 * that the level-up panel places as BtnHome_1.
 */
import { at, held, type Sheet, still } from '../../library/sheet'
import { information } from './information'
import { levelup } from './levelup'
import { linkArt } from './linkart'
import { screenPieces } from './pieces'
import { welcome } from './welcome'
import { widgets } from './widgets'
import { win } from './win'

export const screens: Sheet[] = [
  ...screenPieces,
  ...linkArt,
  ...widgets,
  ...welcome,
  ...information,
  ...levelup,
  ...win,
  ...held('iconshopingbag', 13, '_180', at(-67.9, -196.8)),
  still('homeBTcopy2ERR', []),
]
