import type { Level } from '../level'
import { garden } from './garden'
import { unbuilt } from './unbuilt'

/** In the order in which they are played. */
export const levels: readonly Level[] = [garden, unbuilt('Step2'), unbuilt('Step3'), unbuilt('Step4'), unbuilt('Step5')]
