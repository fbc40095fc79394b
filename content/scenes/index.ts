import type { Sheet } from '../../library/sheet'
import { furniture } from './furniture'
import { hitAreas } from './hitareas'

export const scenes: Sheet[] = [...furniture, ...hitAreas]
