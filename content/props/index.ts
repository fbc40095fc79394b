import type { Sheet } from '../../library/sheet'
import { carried } from './carried'
import { drops } from './drops'
import { flowers } from './flowers'
import { food } from './food'
import { gardenThings } from './garden'
import { propPieces } from './pieces'
import { shadows } from './shadows'
import { water } from './water'

/** Things that are asked for, carried, used and eaten. */
export const props: Sheet[] = [
  ...shadows,
  ...propPieces,
  ...carried,
  ...drops,
  ...food,
  ...gardenThings,
  ...flowers,
  ...water,
]
