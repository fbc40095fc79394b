/**
 * Loops without a seam. The game starts a looped sound at 0.1 s and goes round between 0.1 s and 0.1 s + its period,
 * so the silence that MP3 puts around a sound is never heard. Files carry that extra 0.1 s on both sides.
 *
 *     // notes and reverb ring on after 38.4 s: what rings is laid over the beginning
 *     save('WelcomeSound', loop(piece, 38.4), { vbr: 7 })
 *
 *     // a steady noise, made 0.5 s too long: its end is blended into its beginning
 *     save('ShowerSound', loop(water, 4, { blend: 0.5 }), { kbps: 64 })
 *
 * Change loudness before or after, but put effects that ring or breathe (reverb, filters, compressors) before.
 */
import { RATE } from './tools.mjs'

/** Seconds that a looped file carries before and after its loop. */
export const MARGIN = 0.1

/**
 * @param {import('./tools.mjs').Sound} sound one pass and what rings after it
 * @param {number} period seconds from one beginning to the next
 * @param {{ blend?: number }} [how] seconds after the period that fade out while the beginning fades in
 */
export function loop(sound, period, { blend = 0 } = {}) {
  const length = Math.round(period * RATE)
  const margin = Math.round(MARGIN * RATE)
  return sound.map((samples) => {
    const round = foldOver(blend ? fadeEnds(samples, length, Math.round(blend * RATE)) : samples, length)
    return Float32Array.from({ length: length + 2 * margin }, (_, i) => round[(i - margin + length) % length])
  })
}

/** Lays everything after the first `length` samples over the beginning, as often as it takes. */
function foldOver(samples, length) {
  const round = new Float32Array(length)
  samples.forEach((sample, i) => {
    round[i % length] += sample
  })
  return round
}

/** Fades with equal power, so that a noise keeps its loudness where its end lies over its beginning. */
function fadeEnds(samples, length, blend) {
  if (samples.length < length + blend) throw new Error('The sound must last for its period and the blend')
  return samples.slice(0, length + blend).map((sample, i) => {
    const part = Math.min(i / blend, (length + blend - i) / blend, 1)
    return sample * Math.sin((part * Math.PI) / 2)
  })
}
