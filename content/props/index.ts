import type { Sheet } from '../../library/sheet'
import { shadows } from './shadows'

export const props: Sheet[] = [...shadows]
