import type { Thing, Trait } from './thing'

interface Move {
  target: Thing
  changes: Partial<Record<Trait, number>>
  from: Partial<Record<Trait, number>>
  passed: number
  length: number
  ease: (time: number) => number
  then?: () => void
  ended: boolean
}

/** How a tween runs, by name. */
export const eases = {
  linear: (time: number) => time,
  quadOut: (time: number) => time * (2 - time),
  quadIn: (time: number) => time * time,
  quadInOut: (time: number) => (time < 0.5 ? 2 * time * time : 1 - 2 * (1 - time) ** 2),
  sineOut: (time: number) => Math.sin((time * Math.PI) / 2),
  /** Draws back before it starts. */
  backIn: (time: number) => time * time * (2.7 * time - 1.7),
  /** Goes a little too far and settles. */
  backOut: (time: number) => 1 + 2.7 * (time - 1) ** 3 + 1.7 * (time - 1) ** 2,
}

let moves: Move[] = []
let timers: { due: number; then: () => void }[] = []
let now = 0

/** Moves a thing's traits to the given values within so many milliseconds, then calls `then`. */
export function tween(
  target: Thing,
  changes: Partial<Record<Trait, number>>,
  length: number,
  ease: keyof typeof eases = 'linear',
  then?: () => void,
): void {
  const from = Object.fromEntries(Object.keys(changes).map((trait) => [trait, target[trait as Trait]]))
  moves.push({ target, changes, from, passed: 0, length, ease: eases[ease], then, ended: false })
}

/** Leaves the thing where its tweens have brought it. */
export function endTweens(target: Thing): void {
  for (const move of moves) if (move.target === target) move.ended = true
}

/** Calls the function after so many milliseconds of the game's own time; the result takes it back. */
export function after(milliseconds: number, then: () => void): () => void {
  const timer = { due: now + milliseconds, then }
  timers.push(timer)
  return () => {
    timers = timers.filter((other) => other !== timer)
  }
}

/** Lets time pass for tweens and timers. */
export function pass(milliseconds: number): void {
  now += milliseconds
  if (timers.length) {
    const due = timers.filter((timer) => timer.due <= now)
    if (due.length) timers = timers.filter((timer) => timer.due > now)
    for (const { then } of due) then()
  }
  if (!moves.length) return
  for (const move of [...moves]) if (!move.ended) step(move, milliseconds)
  moves = moves.filter((move) => !move.ended)
}

function step(move: Move, milliseconds: number): void {
  move.passed += milliseconds
  const time = move.length > 0 ? Math.min(1, move.passed / move.length) : 1
  for (const name in move.changes) {
    const trait = name as Trait
    const from = move.from[trait] ?? 0
    move.target[trait] = from + ((move.changes[trait] ?? 0) - from) * move.ease(time)
  }
  if (time < 1) return
  move.ended = true
  move.then?.()
}
