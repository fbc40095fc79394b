import type { Clip } from '../platform/clip'
import { game } from './state'

/** A thing of the running scene by its name, or by a path of names: `plant.flower1`. */
export function on(path: string): Clip | undefined {
  let clip: Clip | undefined = game.currentStep ?? undefined
  for (const name of path.split('.')) clip = clip?.child(name)
  return clip
}

/** Sends a thing to a label or frame, where it stays. */
export const act = (path: string, to: string | number): void => on(path)?.show(to)

/** Lets a thing play on from a label or frame. */
export const play = (path: string, from: string | number): void => on(path)?.playFrom(from)

/** Lets things take presses, each as a whole. */
export function wake(...paths: string[]): void {
  for (const path of paths) {
    const thing = on(path)
    if (!thing) continue
    thing.mouseEnabled = true
    thing.mouseChildren = false
  }
}

/** Things let presses through. */
export function rest(...paths: string[]): void {
  for (const path of paths) {
    const thing = on(path)
    if (thing) thing.mouseEnabled = false
  }
}

export const see = (path: string, visible = true): void => {
  const thing = on(path)
  if (thing) thing.visible = visible
}

/** The hint hand points at what this label names; "blank" hides it. */
export const hand1Position = (label: string): void => act('hand', label)

export const labelOf = (path: string): string | null => on(path)?.label ?? null
