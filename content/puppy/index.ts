/*
 * Gathers the puppy's sheets into one flat list, from single pictures through moving clips to the
 * whole figures.
 */
import type { Sheet } from '../../library/sheet'
import { doings } from './doings'
import { hops } from './hops'
import { idling } from './idling'
import { journeys } from './journeys'
import { puppyParts } from './parts'
import { puppyPieces } from './pieces'
import { wholePuppy } from './whole'

export const puppy: Sheet[] = [...puppyPieces, ...puppyParts, ...idling, ...doings, ...hops, ...journeys, ...wholePuppy]
