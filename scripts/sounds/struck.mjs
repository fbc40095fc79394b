/** Two struck instruments that are made from plain waves: soft metal bars, and water drops that play in tune. */
import { RATE } from './tools.mjs'

/** @typedef {{ start: number, key: number, strength: number }} Note in seconds, strength up to 127 */

/** The tones of a free metal bar: times its pitch, how strong, how many seconds each rings. */
const bar = [
  { times: 1, strong: 1, rings: 0.32 },
  { times: 2.004, strong: 0.06, rings: 0.22 },
  { times: 2.756, strong: 0.24, rings: 0.11 },
  { times: 5.404, strong: 0.1, rings: 0.045 },
]

/** Glockenspiel with soft mallets; high bars ring shorter. */
export function playBars(notes, seconds) {
  return strike(notes, seconds, 2, (pitch) => (time) => {
    const damping = Math.sqrt(pitch / 1000)
    const tones = bar.map(({ times, strong, rings }) => {
      return strong * Math.sin(2 * Math.PI * pitch * times * time) * Math.exp((-time * damping) / rings)
    })
    return Math.min(1, time / 0.0015) * tones.reduce((sum, tone) => sum + tone)
  })
}

/** A short tone that slides up, as a bubble does when it closes. */
export function playDrops(notes, seconds) {
  return strike(notes, seconds, 0.16, (pitch) => (time) => {
    const slid = Math.min(time, 0.045)
    const turns = pitch * (0.72 * time + 0.28 * (slid ** 2 / 0.09 + (time - slid)))
    return Math.sin(2 * Math.PI * turns) * Math.min(1, time / 0.004) * Math.exp(-time / 0.032)
  })
}

/** Lays one tone a note into silence. @param {(pitch: number) => (time: number) => number} tone */
function strike(notes, seconds, lasting, tone) {
  const sound = new Float32Array(Math.round(seconds * RATE))
  for (const { start, key, strength } of notes) {
    const wave = tone(440 * 2 ** ((key - 69) / 12))
    const first = Math.round(start * RATE)
    const last = Math.min(sound.length, first + lasting * RATE)
    for (let i = first; i < last; i++) sound[i] += 0.25 * (strength / 127) ** 1.5 * wave((i - first) / RATE)
  }
  return [sound, sound.slice()]
}
