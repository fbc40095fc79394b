import { Clip } from './clip'
import type { Shape } from './drawing'
import { inside } from './path'
import type { Picture } from './picture'
import type { Thing } from './thing'
import type { Mask } from './timeline'

/** Whether presses count: then hidden and unpressable things let them through. */
type Rule = 'press' | 'place'

/**
 * The innermost thing that takes a press at this point of the root's own coordinates. A clip whose things are not
 * pressable one by one counts as a whole.
 */
export function under(root: Thing, x: number, y: number): Thing | undefined {
  return find(root, x, y, 'press')
}

/** Whether the thing is drawn at this point of the stage, seen or hidden, pressable or not. */
export function covers(thing: Thing, x: number, y: number): boolean {
  const chain: Thing[] = []
  for (let one: Thing | undefined = thing; one; one = one.parent) chain.unshift(one)
  let [px, py] = [x, y]
  for (const one of chain) {
    const [a, b, c, d, e, f] = one.matrix as unknown as number[]
    const size = a * d - b * c
    if (!size) return false
    ;[px, py] = [(d * (px - e) - c * (py - f)) / size, (a * (py - f) - b * (px - e)) / size]
  }
  return find(thing, px, py, 'place') !== undefined
}

function find(thing: Thing, x: number, y: number, rule: Rule): Thing | undefined {
  if (thing instanceof Clip) {
    if (thing.hitArea) return findIn(thing.hitArea, x, y, 'place') && thing
    return findIn(thing, x, y, rule)
  }
  return (thing as Picture | Shape).covers(x, y) ? thing : undefined
}

function findIn(clip: Clip, x: number, y: number, rule: Rule): Thing | undefined {
  // A clip that is pressed as a whole is pressed wherever it is drawn.
  const inner = clip.mouseChildren ? rule : 'place'
  for (let index = clip.added.length - 1; index >= 0; index--) {
    const found = findAt(clip.added[index], x, y, inner)
    if (found) return clip.mouseChildren ? found : clip
  }
  const { things, timeline } = clip
  for (let index = 0; index < things.length; index++) {
    const thing = things[index]
    if (!thing?.listed) continue
    const { mask } = timeline.layers[index]
    if (mask && !shows(mask, clip.frame, x, y)) continue
    const found = findAt(thing, x, y, inner)
    if (found) return clip.mouseChildren ? found : clip
  }
  return undefined
}

function findAt(thing: Thing, x: number, y: number, rule: Rule): Thing | undefined {
  if (!thing.visible || thing.alpha <= 0 || (rule === 'press' && !thing.mouseEnabled)) return undefined
  const matrix = thing.matrix
  const a = matrix[0]
  const b = matrix[1]
  const c = matrix[2]
  const d = matrix[3]
  const size = a * d - b * c
  if (!size) return undefined
  const dx = x - matrix[4]
  const dy = y - matrix[5]
  return find(thing, (d * dx - c * dy) / size, (a * dy - b * dx) / size, rule)
}

const shows = (mask: Mask, frame: number, x: number, y: number): boolean => {
  const path = mask.paths[frame]
  return path === null || inside(path, x - mask.x[frame], y - mask.y[frame])
}
