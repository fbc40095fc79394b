import { type SoundHandle, SoundPlayer } from '../platform/sounds'
import { page } from './flags'
import { loops } from './loops'

const [on, off] = [1, 0.0001]

export const sounds = new SoundPlayer(loops)

/** Plays a sound, round and round with any true `loop`. */
export const playSound = (id: string, loop?: unknown): SoundHandle => sounds.play(id, Boolean(loop))

export const stopSound = (handle?: SoundHandle | null): void => handle?.stop()

/** The one rule for when the game is heard. Sounds go on silently, so that they come back where they have got to. */
export function setVolume(): void {
  const heard = page.isSound && !page.isAdPlaying && page.active && !page.Paused && !page.lockGame
  sounds.volume = heard ? on : off
}
