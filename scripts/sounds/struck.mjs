/** Struck instruments that are made from plain waves: two kinds of metal bars, and water drops that play in tune. */
import { RATE } from './tools.mjs'

/**
 * The tones of a metal bar: times its pitch, how strong, how many seconds each rings.
 * @typedef {{ times: number, strong: number, rings: number }[]} Bar
 */

/** Small free bars, soft mallets. @type {Bar} */
const glockenspiel = [
  { times: 1, strong: 1, rings: 0.32 },
  { times: 2.004, strong: 0.06, rings: 0.22 },
  { times: 2.756, strong: 0.24, rings: 0.11 },
  { times: 5.404, strong: 0.1, rings: 0.045 },
]

/** Long bars, tuned to a double octave and hung over pipes. @type {Bar} */
const vibraphone = [
  { times: 1, strong: 1, rings: 0.9 },
  { times: 3.98, strong: 0.13, rings: 0.2 },
  { times: 9.9, strong: 0.035, rings: 0.03 },
]

export const playGlockenspiel = (notes, seconds) => strike(notes, seconds, 2, bar(glockenspiel))

export function playVibraphone(notes, seconds) {
  const [sound] = strike(notes, seconds, 4, bar(vibraphone))
  const turning = (i) => 1 - 0.14 * (1 + Math.sin((2 * Math.PI * 4.6 * i) / RATE))
  return [sound.map((sample, i) => sample * turning(i)), sound.map((sample, i) => sample * turning(i + 0.02 * RATE))]
}

/** A short tone that slides up, as a bubble does when it closes. */
export function playDrops(notes, seconds) {
  return strike(notes, seconds, 0.16, (pitch, time) => {
    const slid = Math.min(time, 0.045)
    const turns = pitch * (0.72 * time + 0.28 * (slid ** 2 / 0.09 + (time - slid)))
    return Math.sin(2 * Math.PI * turns) * Math.min(1, time / 0.004) * Math.exp(-time / 0.032)
  })
}

/** High bars ring shorter than low ones. @param {Bar} tones */
const bar = (tones) => (pitch, time) => {
  const damping = Math.sqrt(pitch / 1000)
  const wave = ({ times, strong, rings }) =>
    strong * Math.sin(2 * Math.PI * pitch * times * time) * Math.exp((-time * damping) / rings)
  return Math.min(1, time / 0.0015) * tones.reduce((sum, tone) => sum + wave(tone), 0)
}

/**
 * Lays one tone a note into silence; when a note ends, a felt damps it.
 * @param {{ start: number, end: number, key: number, strength: number }[]} notes in seconds, strength up to 127
 * @param {(pitch: number, time: number) => number} tone
 */
function strike(notes, seconds, lasting, tone) {
  const sound = new Float32Array(Math.round(seconds * RATE))
  for (const { start, end, key, strength } of notes) {
    const pitch = 440 * 2 ** ((key - 69) / 12)
    const first = Math.round(start * RATE)
    const last = Math.min(sound.length, first + lasting * RATE)
    for (let i = first; i < last; i++) {
      const time = (i - first) / RATE
      const felt = Math.exp(-Math.max(0, time - (end - start)) / 0.06)
      sound[i] += 0.25 * (strength / 127) ** 1.5 * felt * tone(pitch, time)
    }
  }
  return [sound, sound.slice()]
}
