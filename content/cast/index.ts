/*
 * Joins the pieces, the butterfly and the hedgehog into one list and adds a hand.
 */
import { at, held, type Sheet } from '../../library/sheet'
import { butterflies } from './butterfly'
import { hedgehogs } from './hedgehog'
import { castPieces } from './pieces'

export const cast: Sheet[] = [
  ...castPieces,
  ...butterflies,
  ...hedgehogs,
  ...held('man_hand1', 2, '_256', at(-58.5, -27.1, 0.71)),
]
