/*
 * Joins shared parts, furniture, touch areas and the garden into one flat list.
 */
import type { Sheet } from '../../library/sheet'
import { sceneParts } from './frame'
import { furniture } from './furniture'
import { gardenScene } from './garden'
import { hitAreas } from './hitareas'

export const scenes: Sheet[] = [...sceneParts, ...furniture, ...hitAreas, gardenScene]
