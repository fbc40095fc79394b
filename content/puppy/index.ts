import type { Sheet } from '../../library/sheet'
import { puppyPieces } from './pieces'

export const puppy: Sheet[] = [...puppyPieces]
