/**
 * The band plays a score: every part is turned into notes with a little human looseness, played by its instrument from
 * the sound font, set to its place in the mix, and all of them stand in one small room.
 */
import { instruments } from './instruments.mjs'
import { above, chords, countBars, fail, key, lead, places } from './notation.mjs'
import { playNotes } from './player.mjs'
import { effect, louder, loudness, mix } from './tools.mjs'

/** Seconds before the first beat, for instruments that must begin early. */
const UPBEAT = 0.055

/** Only what the walls give back. */
const ROOM = 'highpass 250 lowpass 6000 reverb -w 45 40 60 100 12 gain -6'

/**
 * @typedef {object} Part
 * @property {string} on the instrument
 * @property {string} play notes, or a pattern over the chords
 * @property {number} mix loudness in dB beside the leading tune
 * @property {number} [pan] -1 left to 1 right
 * @property {string} [from] the lowest note that the chord's voices may reach
 * @property {Record<string, string>} [grips] the strings of this instrument for each chord
 *
 * @typedef {object} Score
 * @property {number} tempo beats a minute
 * @property {number} beats in a bar
 * @property {number} bars
 * @property {string} chords
 * @property {number} [swing] where the second eighth falls, from 0.5 (straight) to 0.67 (triplets)
 * @property {number} lufs loudness of the whole
 * @property {Record<string, Part>} parts
 */

/** Seconds from the first beat to the next first beat. */
export const period = (score) => (score.bars * score.beats * 60) / score.tempo

/** Plays a score once, with all that rings after it. @param {Score} score */
export function perform(score, rest = 4) {
  const stage = Object.entries(score.parts).map(([name, part]) => {
    const instrument = instruments[part.on] ?? fail(`No instrument: ${part.on}`)
    const notes = damped(looseness(notesOf(score, part, instrument), score, instrument, name))
    const sound = playNotes(instrument, notes, period(score) + rest)
    const placed = pan(louder(sound, part.mix - 24 - loudness(sound)), part.pan ?? 0)
    return { dry: [placed], sent: [placed, 0, 20 * Math.log10(instrument.room ?? 1)] }
  })
  const [dry, sent] = ['dry', 'sent'].map((way) =>
    mix(
      stage.map((player) => player[way]),
      2,
    ),
  )
  return mix([[dry], [effect(sent, ROOM)]], 2)
}

/** The notes of a part, in beats. @returns {import('./notation.mjs').Note[]} */
export function notesOf(score, part, instrument = instruments[part.on]) {
  const total = score.bars * score.beats
  const written = places(part.play, score.beats)
  const round = countBars(part.play) * score.beats
  if (total % round) fail(`${part.on}: ${round / score.beats} bars don't fit into ${score.bars}`)
  const harmony = lead(chords(score.chords, score.beats), key(part.from ?? 'g3'))
  const notes = []
  for (let start = 0; start < total; start += round) {
    for (const { at, length, mark } of written) {
      if (mark === '.') continue
      const chord = harmony.findLast((one) => one.at <= start + at + 1e-6)
      const loud = mark.includes('!') || mark === 'X' ? 1 : mark.includes('?') ? -1 : 0
      const short = mark.includes("'") ? 0.45 : 1
      const keys = keysOf(mark.replace(/[!?']/g, ''), chord, part, instrument)
      keys.forEach((one, i) => {
        notes.push({ at: start + at, length: length * short, key: one, loud, string: /^[DU]/.test(mark) ? i : 0 })
      })
    }
  }
  return notes
}

function keysOf(mark, chord, part, instrument) {
  if (instrument.key) return [instrument.key]
  const grip = part.grips && (part.grips[chord.name] ?? fail(`No grip for ${chord.name}`))
  const voices = grip ? grip.split(' ').map(key) : chord.keys
  if (mark === 'D') return voices
  if (mark === 'U') return voices.toReversed().slice(0, 3)
  const under = key(part.from ?? 'g3') - 12
  return mark.split('+').map((one) => {
    if (one === 'r') return above(chord.bass, under)
    if (one === 'f') return above(chord.tones.at(chord.tones.length === 3 ? 2 : 3), under)
    if (/^\d$/.test(one)) return voices[one - 1] ?? fail(`The chord has no voice ${one}`)
    return key(one)
  })
}

/** Beats to seconds, with swing, accents of the bar, phrases that swell and fall, and hands that are never exact. */
function looseness(notes, score, instrument, name) {
  const chance = dice(name)
  const seconds = (beat) => (swung(beat, score.swing ?? 0.5) * 60) / score.tempo
  return notes.map(({ at, length, key, loud, string }) => {
    const inBar = at % score.beats
    const accent = inBar === 0 ? 8 : Number.isInteger(inBar) ? 2 : -5
    const phrase = 5 * Math.sin((Math.PI * (at % (4 * score.beats))) / (4 * score.beats))
    const start = UPBEAT - (instrument.early ?? 0) + seconds(at) + chance() * 0.01 - 0.005 + string * 0.013
    const end = UPBEAT + seconds(at + length) - (instrument.blown ? 0.025 : 0) + (instrument.ring ?? 0)
    return {
      start,
      end: Math.max(end, start + 0.06),
      key,
      strength: 78 + accent + phrase + 18 * loud + chance() * 9 - 4,
    }
  })
}

function swung(beat, swing) {
  const part = beat % 1
  return beat - part + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing))
}

/** A key that is struck again stops ringing first. */
function damped(notes) {
  return notes.map((note) => {
    const again = notes.filter(({ key, start }) => key === note.key && start > note.start)
    return { ...note, end: Math.min(note.end, ...again.map(({ start }) => start - 0.004)) }
  })
}

/** The same dice for the same part, so that a piece sounds the same whenever it is made. */
function dice(name) {
  let state = [...name].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 2147483647
  return () => (state = (state * 48271) % 2147483647) / 2147483647
}

function pan([left, right], side) {
  const turn = ((side + 1) * Math.PI) / 4
  const both = left.map((sample, i) => (sample + right[i]) / 2)
  const width = 0.35
  const to = (own, share) => own.map((sample, i) => (width * sample + (1 - width) * both[i]) * share * Math.SQRT2)
  return [to(left, Math.cos(turn)), to(right, Math.sin(turn))]
}
