import type { SoundHandle } from '../platform/sounds'
import { playSound, stopSound } from '../shell/sound'
import { game } from './state'

/** The music of each level, and how loud it plays under everything else. */
const levels: [id: string, volume: number][] = [
  ['IngameSound1', 0.5],
  ['IngameSound2', 1],
  ['IngameSound3', 1],
  ['IngameSound4', 0.4],
  ['IngameSound5', 0.4],
]
const again = 0.7

let playing: SoundHandle | null = null

/** One music at a time: the next one ends the one before. */
export function playMusic(id: string, volume = 1): void {
  stopOtherMusic()
  playing = playSound(id, -1)
  playing.volume = volume
}

export function stopOtherMusic(): void {
  if (playing) stopSound(playing)
  playing = null
}

/** Takes over the music that was started while the game was loading. */
export function adoptMusic(handle: SoundHandle | null): void {
  playing = handle
}

export function decideMusic(): void {
  const music = levels[game.currentLevel - 1]
  if (music) playMusic(...music)
}

/** A level that is played once more has its music a little louder. */
export function bgSound(): void {
  const music = levels[game.currentLevel - 1]
  if (music) playMusic(music[0], again)
}
