/** Small building blocks for voices and effects: air, drops, things that are struck, throats. */
import { cut, effect, loudnessAt, RATE, save, synth } from './tools.mjs'

/** Random numbers from 0 to 1 that are the same in every run. */
export function dice(seed) {
  let state = seed * 7919 + 1
  return () => {
    state = (state * 48271) % 2147483647
    return state / 2147483647
  }
}

/** Noise sent through sox filters: `air(0.4, 'highpass 300 lowpass 2000')`. */
export const air = (seconds, filters = '') => synth(`synth ${seconds} pinknoise ${filters}`)

/** Makes a sound louder and softer over time; the function gets seconds and the part that is over, and gives a factor. */
export function shape(sound, loudAt) {
  return sound.map((samples) => samples.map((sample, i) => sample * loudAt(i / RATE, i / samples.length)))
}

/** Comes and goes softly, loudest at `top` (a part from 0 to 1). */
export const hill =
  (top = 0.5, steep = 1) =>
  (_, part) =>
    Math.sin((Math.PI / 2) * (part < top ? part / top : (1 - part) / (1 - top))) ** (2 * steep)

/** Air whose pitch slides: noise that a narrow filter follows. `pitchAt` gets the part that is over. */
export function whoosh(seconds, pitchAt, { width = 0.35, seed = 1 } = {}) {
  const random = dice(seed)
  let [low, band] = [0, 0]
  const rush = Float32Array.from({ length: seconds * RATE }, (_, i) => {
    const step = 2 * Math.sin((Math.PI * pitchAt(i / (seconds * RATE))) / RATE)
    low += step * band
    band += step * (random() * 2 - 1 - low - width * 2 * band)
    return band
  })
  return effect([rush], 'lowpass 3500')
}

/**
 * Something solid that is struck.
 * @param {[pitch: number, loud: number, ringing: number][]} tones
 */
export function struck(tones, seconds = 1) {
  const wave = (time) =>
    tones.reduce(
      (sum, [pitch, loud, rings]) => sum + loud * Math.sin(2 * Math.PI * pitch * time) * Math.exp(-time / rings),
      0,
    )
  return [Float32Array.from({ length: seconds * RATE }, (_, i) => Math.min(1, i / 40) * wave(i / RATE))]
}

/** A tone that slides and fades: a bubble in water, a spring. */
export function blip(from, to, ringing, seconds = ringing * 6) {
  let turn = 0
  const sound = Float32Array.from({ length: seconds * RATE }, (_, i) => {
    const time = i / RATE
    turn += (to + (from - to) * Math.exp(-time / ringing)) / RATE
    return Math.sin(2 * Math.PI * turn) * Math.min(1, i / 60) * Math.exp(-time / ringing)
  })
  return [sound]
}

/**
 * Many drops that fall at random. Each is a bubble that closes: a short tone that rises.
 * @param {{ each: number, low: number, high: number, ringing?: number, seed?: number, thick?: (time: number) => number }} rain
 *   drops a second, their lowest and highest pitch; `thick` (0 to 1) tells how densely they fall at a time
 */
export function drops(seconds, { each, low, high, ringing = 0.012, seed = 1, thick = () => 1 }) {
  const random = dice(seed)
  const sound = new Float32Array(Math.round((seconds + 0.3) * RATE))
  for (let n = 0; n < each * seconds; n++) {
    const [start, chance, height, size] = [random() * seconds, random(), random(), random()]
    if (chance > thick(start)) continue
    const pitch = low * (high / low) ** height
    const rings = ringing * (0.5 + size) * Math.sqrt((2 * low) / pitch)
    const [drop] = blip(pitch, pitch * 1.35, rings, Math.min(0.25, rings * 6))
    drop.forEach((sample, i) => {
      sound[Math.round(start * RATE) + i] += sample * (0.15 + 0.85 * size ** 3)
    })
  }
  return [sound]
}

/**
 * A throat that can't speak: the tones of its cords, strongest where the mouth resounds.
 * @param {{ pitch: (part: number) => number, mouth: (part: number) => [pitch: number, width: number, loud: number][],
 *   rough?: number, seed?: number }} throat
 */
export function throat(seconds, { pitch, mouth, rough = 0, seed = 1 }) {
  const random = dice(seed)
  let [turn, shake] = [0, 0]
  const sound = Float32Array.from({ length: seconds * RATE }, (_, i) => {
    const part = i / (seconds * RATE)
    shake += (random() - 0.5 - shake) * 0.02
    const now = pitch(part) * (1 + rough * 6 * shake)
    turn += now / RATE
    const resonances = mouth(part)
    let sum = 0
    for (let n = 1; n * now < 9000; n++) {
      const loud = resonances.reduce(
        (all, [at, width, strong]) => all + strong / (1 + ((n * now - at) / width) ** 2),
        0,
      )
      sum += (loud / n ** 0.5) * Math.sin(2 * Math.PI * turn * n)
    }
    return sum * (1 + rough * 10 * shake)
  })
  return [sound]
}

/** A small soft room around a sound. */
export const room = (sound, wet = 12, size = 20) => effect(sound, `pad 0 0.3 reverb ${wet} 60 ${size}`)

/** A sound of an exact length, as loud at its loudest moment as told. */
export const once = (sound, seconds, lufs, fade = 0.05) => loudnessAt(cut(sound, seconds, fade), lufs, 'loudest')

/** Renders all sounds, or those that the command line names. @param {Record<string, () => Float32Array[]>} sounds */
export function render(sounds) {
  const named = process.argv.slice(2)
  for (const id of named.length ? named : Object.keys(sounds)) {
    save(id, sounds[id](), { kbps: 64 })
    console.log(id)
  }
}
