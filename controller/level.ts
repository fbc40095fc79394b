import type { Pointer } from '../platform/stage'
import type { SoundSlot } from './state'

/** Sounds that are heard only while a character stands at a label like this. */
export type Belonging = [slot: SoundSlot, label: RegExp][]

/** Her balloon's place on the stage; mirrored with a scale of -1. */
export type BalloonPlace = [x: number, y: number, scaleX?: number, scaleY?: number]

/**
 * One wish, from the balloon that shows it to what happens when it is granted. Presses and drops count from the
 * moment when the balloon has grown, unless they are `anytime`.
 */
export interface Wish {
  /** Where nothing is said, the balloon stays where it was. */
  balloon?: BalloonPlace
  /** When the balloon has grown: what can be pressed now, where the hint hand points. */
  ready?: {
    press?: string | string[]
    hand?: string
    /** Nobody grows sad over this wish. */
    patient?: true
    then?: () => void
  }
  /** Pressing `from` takes `as`, its carried copy, in hand. */
  take?: { from: string; as: string; press?: string; hand?: string; then?: () => void }
  /** Pressing this thing is enough. */
  press?: { on: string; anytime?: true; then: (press: Pointer) => void }
  /** Where the carried copy is put down. That grants the wish: balloon and hint hand go. */
  give?: { as: string; to: string; anytime?: true; then: () => void }
  /** What the clips report on the way to the next wish. */
  story?: Record<string, () => void>
}

/** A level, told from top to bottom. The machinery asks it for nothing else. */
export interface Level {
  scene: string
  /** Ticks from the scene's opening to the first move. */
  delay: number
  /** Ticks that a laugh lasts. */
  laugh: number
  /** Who plays: names by which presses are told apart. */
  cast: {
    /** Taking presses from the start, each as a whole. */
    awake?: string[]
    /** Taking presses only when their moment comes, each as a whole. */
    asleep?: string[]
    /** The same, but their own things can be pressed one by one. */
    parts?: string[]
    /** Not on stage before the first move. */
    absent?: string[]
    /** Held at a label until the first move. */
    held?: Record<string, string>
  }
  /** Zindle, whose patience is tried from the start; later `trust` names another. */
  zindle?: string
  friend?: string
  /** A thing that is taken shows its next frame, the place without it. */
  leavesTrace?: true
  sounds?: Belonging
  setUp?: () => void
  begin: () => void
  wishes: Record<string, Wish>
  /** What her visiting friend wishes for, in a balloon of her own. */
  friendWishes?: Record<string, Wish>
  /** What clips report apart from any wish. */
  story?: Record<string, () => void>
  /** For what doesn't fit a wish: a press with an empty hand, one with a full hand, a move, a tick. */
  pressed?: (name: string, press: Pointer) => void
  dropped?: (carried: string, over: (path: string) => boolean, press: Pointer) => void
  moved?: (pointer: Pointer) => void
  tick?: () => void
}

/** All that clips can report in a level. */
export function storyOf({ story, wishes, friendWishes = {} }: Level): Record<string, () => void> {
  const told = [...Object.values(wishes), ...Object.values(friendWishes)].map((wish) => wish.story)
  return Object.assign({}, story, ...told)
}
