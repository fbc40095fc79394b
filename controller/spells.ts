import { hold, silence } from './cues'
import { act, labelOf } from './scene'
import { game, type SoundSlot } from './state'
import { calm } from './wishes'

/** A laugh that is on, or clapping: who, at which label, and what comes after it. */
let spell: { who: string; label: string; slot: SoundSlot; then: () => void } | null = null

/** She laughs for a while; then the story goes on. */
export const laugh = (who: string, label: string, then: () => void): void =>
  begin(who, label, 'laughSND', 'LaughSound', then)

export const clap = (who: string, label: string, then: () => void): void =>
  begin(who, label, 'clapSND', 'ClapSound', then)

function begin(who: string, label: string, slot: SoundSlot, sound: string, then: () => void): void {
  act(who, label)
  hold(slot, sound, true)
  spell = { who, label, slot, then }
  game.isHappy = true
  game.happyCnt = 0
}

/** One tick of happiness. It ends when its time is over and she still stands there laughing. */
export function enjoy(ticks: number): void {
  if (!game.isHappy) return
  game.happyCnt++
  if (game.happyCnt < ticks || !spell || labelOf(spell.who) !== spell.label) return
  const { slot, then } = spell
  endSpell()
  silence(slot)
  calm()
  then()
}

export function endSpell(): void {
  spell = null
  game.isHappy = false
  game.happyCnt = 0
}
