import type { Sheet } from '../../library/sheet'
import { speech } from './speech'

export const balloons: Sheet[] = [...speech]
