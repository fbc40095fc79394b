import type { Sheet } from '../../library/sheet'
import { castPieces } from './pieces'

export const cast: Sheet[] = [...castPieces]
