import { at, held, type Sheet, still } from '../../library/sheet'
import { screenPieces } from './pieces'

export const screens: Sheet[] = [
  ...screenPieces,
  ...held('iconshopingbag', 13, '_180', at(-67.9, -196.8)),
  still('homeBTcopy2ERR', []),
]
