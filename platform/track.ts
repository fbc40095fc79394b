import { type Trait, traits } from './thing'
import { free, type Track } from './timeline'

/** What a key changes: traits of the thing, and for a clip the frame at which its parent holds it. */
export type Changes = Partial<Record<Trait, number>> & {
  /** Held at this frame. */
  pose?: number
  /** Running with its parent, from this frame on. */
  run?: number
  /** Playing by itself again. */
  free?: true
}

/** By frame `at` the changes are reached, moving since the key before; a cut takes effect at once. */
export interface Key {
  at: number
  changes: Changes
  ease: number
  cut: boolean
}

/** 0 is even, a positive value slows down towards the end, a negative one starts slowly. */
export const eased = (time: number, ease: number): number => time + ease * time * (1 - time)

/** A change of pose happens beside a movement, it doesn't divide it. */
const moves = ({ changes }: Key): boolean => {
  const { pose, run, free, ...traits } = changes
  return Object.keys(traits).length > 0 || (pose === undefined && run === undefined && !free)
}

/** Writes the keys out as one value a frame, for every trait that a key names. */
export function tracksOf(start: Partial<Record<Trait, number>>, all: readonly Key[], length: number): Track[] {
  const keys = all.filter(moves)
  const named = traits.filter((trait) => keys.some((key) => trait in key.changes))
  return named.map((trait) => {
    const values = new Float64Array(length)
    let value = start[trait] ?? (trait === 'alpha' || trait.startsWith('scale') ? 1 : 0)
    let since = 0
    for (const { at, changes, ease, cut } of keys) {
      const next = changes[trait] ?? value
      for (let frame = since; frame < at && frame < length; frame++) {
        values[frame] = cut ? value : value + (next - value) * eased((frame - since) / (at - since), ease)
      }
      value = next
      since = at
    }
    values.fill(value, since)
    return { trait: traits.indexOf(trait), values }
  })
}

/** The frame that a child shows at each frame of its parent, or nothing where it always plays by itself. */
export function posesOf(start: Changes, keys: readonly Key[], length: number): Int16Array | undefined {
  const moods = [{ at: 0, changes: start }, ...keys].filter(
    ({ changes }) => changes.pose !== undefined || changes.run !== undefined || changes.free,
  )
  if (!moods.length) return undefined
  const poses = new Int16Array(length).fill(free)
  for (const { at, changes } of moods) {
    for (let frame = at; frame < length; frame++) {
      poses[frame] = changes.run !== undefined ? changes.run + frame - at : (changes.pose ?? free)
    }
  }
  return poses
}
