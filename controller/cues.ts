import type { FrameAction } from '../platform/clip'
import { playSound, stopSound } from '../shell/sound'
import { done } from './callbacks'
import { act, rest, see } from './scene'
import { type Counter, game, type SoundSlot } from './state'

/**
 * What clips do at their frames, as a list that reads like a cue sheet:
 *
 *     actions: { 0: cues(stop, say('HiSound')), 40: tell('hiSayDone') }
 */
export const cues =
  (...actions: FrameAction[]): FrameAction =>
  (clip) => {
    for (const action of actions) action(clip)
  }

/** Tells the play that this clip is through. */
export const tell =
  (name: string): FrameAction =>
  () =>
    done(name)

/** Plays a sound once. With a slot it can be stopped by name. */
export const say =
  (id: string, slot?: SoundSlot): FrameAction =>
  () => {
    if (slot) hold(slot, id)
    else playSound(id)
  }

/** Plays a sound round and round until its slot is hushed. */
export const loop =
  (id: string, slot: SoundSlot): FrameAction =>
  () =>
    hold(slot, id, true)

export const hush =
  (...slots: SoundSlot[]): FrameAction =>
  () => {
    for (const slot of slots) silence(slot)
  }

/** Sends a thing of the running scene to a label. */
export const send =
  (who: string, to: string | number): FrameAction =>
  () =>
    act(who, to)

/** A thing lies in its place again, and takes no presses there. */
export const putBack =
  (what: string): FrameAction =>
  () => {
    rest(what)
    see(what)
  }

/** Counts the passes of a looping clip; the last one does what follows and begins anew. */
export const afterPasses =
  (counter: Counter, passes: number, ...then: FrameAction[]): FrameAction =>
  (clip) => {
    game[counter]++
    if (game[counter] < passes) return
    game[counter] = 0
    for (const action of then) action(clip)
  }

/** A press on any thing of the clip is a press on the clip. */
export const asOne: FrameAction = (clip) => {
  clip.mouseChildren = false
}

/** Waits at its first frame; a press on any thing of it is a press on the whole. */
export const inOnePiece: FrameAction = (clip) => {
  clip.stop()
  asOne(clip)
}

/** Starts a sound in a slot; what played there before is stopped. */
export function hold(slot: SoundSlot, id: string, looped = false): void {
  silence(slot)
  game[slot] = playSound(id, looped ? -1 : undefined)
}

export function silence(slot: SoundSlot): void {
  if (game[slot]) stopSound(game[slot])
  game[slot] = null
}
