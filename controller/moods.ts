import type { Clip } from '../platform/clip'
import { hold, silence } from './cues'
import type { Belonging } from './level'
import { game, type SoundSlot } from './state'

const patience = 120

interface Step {
  to: (clip: Clip, label: string) => void
  slot: SoundSlot
  sound: string
  looped?: true
}

/** Shows the mood of this name; what follows the name, a place or a thing in her hands, stays. */
const mood =
  (from: string, to: string) =>
  (clip: Clip, label: string): void =>
    clip.show(to + label.slice(from.length))

/** The next frame, if it really holds the worse mood of the same situation. */
const worse = (clip: Clip): void => {
  const { frame } = clip
  clip.show(frame + 1)
  if (!/^Exp(Tense|Sobbing)/.test(clip.label ?? '')) clip.show(frame)
}
const better = (clip: Clip): void => clip.show(clip.frame - 1)

const tense = { slot: 'tensedSND', sound: 'TensedSound' } as const
const sobbing = { slot: 'sobbingSND', sound: 'sobbingSound', looped: true } as const

/** From calm to sobbing, and from then on to and fro. */
const ladder: [pattern: RegExp, step: Step][] = [
  [/^normal1?$/, { to: mood('normal', 'watch'), slot: 'WatchSND', sound: 'WatchSound' }],
  [/^watch1?$/, { to: mood('watch', 'tense'), ...tense }],
  [/^tense1?$/, { to: mood('tense', 'sobbing'), ...sobbing }],
  [/^sobbing1?$/, { to: mood('sobbing', 'tense'), ...tense }],
  [/ExpNormal/, { to: worse, ...tense }],
  [/ExpTense/, { to: worse, ...sobbing }],
  [/ExpSobbing/, { to: better, ...tense }],
]

const friendLadder: typeof ladder = [
  [/^normal$/, { to: mood('normal', 'tense'), slot: 'ftenseSND', sound: 'YelvaTense' }],
  [/^tense$/, { to: mood('tense', 'sobbing'), slot: 'fsobbingSND', sound: 'YelvaSob' }],
  [/^sobbing$/, { to: mood('sobbing', 'tense'), slot: 'ftenseSND', sound: 'YelvaTense' }],
]

/** One tick of waiting. */
export function ZindleReaction(): void {
  if (!game.currentZindle) return
  if (game.waitingTimeH >= patience) {
    stepDown(game.currentZindle, ladder)
    game.waitingTimeH = 0
  }
  game.waitingTimeH++
}

export function FrndReaction(): void {
  if (!game.currentFriend) return
  if (game.waitingTimeF >= patience) {
    stepDown(game.currentFriend, friendLadder)
    game.waitingTimeF = 0
  }
  game.waitingTimeF++
}

function stepDown(clip: Clip, steps: typeof ladder): void {
  const before = clip.label ?? ''
  const step = steps.find(([pattern]) => pattern.test(before))?.[1]
  if (!step) return
  step.to(clip, before)
  if (clip.label !== before) hold(step.slot, step.sound, step.looped)
}

/** A sound that belongs to a state is heard only in it. */
const belonging: Belonging = [
  ['WatchSND', /^watch/],
  ['tensedSND', /^(Exp)?[tT]ense/],
  ['sobbingSND', /^(Exp)?[sS]obbing/],
]
const friendBelonging: Belonging = [
  ['ftenseSND', /^tense$/],
  ['fsobbingSND', /^sobbing$/],
]

/** A level can name further sounds that belong to labels of hers. */
export function stopZindleLoopSounds(further: Belonging = []): void {
  stopStrays(game.currentZindle, belonging)
  stopStrays(game.currentZindle, further)
}

export const stopFriendLoopSounds = (): void => stopStrays(game.currentFriend, friendBelonging)

function stopStrays(clip: Clip | null, sounds: Belonging): void {
  if (!game.currentStep || !clip) return
  for (const [slot, label] of sounds) if (game[slot] && !label.test(clip.label ?? '')) silence(slot)
}
