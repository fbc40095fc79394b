/**
 * How the scores are written. Bars stand between `|`. What stands in a bar shares it evenly: four things in a bar of
 * four beats are quarters, eight are eighths; `[a b]` shares the place of one.
 *
 *     | c5 - e5 g5 | c6 - [b5 a5] . |     - holds the note before (also over the bar line), . is silence
 *     | c4+e4+g4 . c5! e5' |              + sounds together, ! is loud, ? is soft, ' is short
 *
 * Accompaniments are patterns over the chords, and go round until the piece ends:
 *
 *     | r 1 2+3 1 |                       notes of the chord from below; under it r its root, f its fifth
 *     | D . D U |                         strums down and up
 *     | x . X x |                         an instrument that has but one sound
 *
 * @typedef {{ at: number, length: number, mark: string }} Place   a mark and its beats
 * @typedef {{ at: number, length: number, key: number, loud: number }} Note   beats, MIDI key, loudness -1 to 1
 * @typedef {{ at: number, tones: number[], bass: number }} Chord   pitch classes from the root up
 */

/** @returns {Place[]} */
export function places(text, beats) {
  const found = []
  const bars = text.split('|').filter((bar) => bar.trim())
  bars.forEach((bar, i) => {
    share(bar.match(/[[\]]|[^\s[\]]+/g), i * beats, beats, found)
  })
  return found
}

export const countBars = (text) => text.split('|').filter((bar) => bar.trim()).length

function share(words, start, length, found) {
  const groups = group(words)
  groups.forEach((one, i) => {
    const at = start + (i * length) / groups.length
    if (Array.isArray(one)) share(one, at, length / groups.length, found)
    else if (one === '-') found.at(-1).length += length / groups.length
    else found.push({ at, length: length / groups.length, mark: one })
  })
}

function group(words) {
  const groups = []
  let depth = 0
  for (const word of words) {
    if (word === ']') depth--
    if (depth) groups.at(-1).push(word)
    else if (word === '[') groups.push([])
    else if (word !== ']') groups.push(word)
    if (word === '[') depth++
  }
  return groups
}

const steps = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 }
const shifts = { '#': 1, b: -1 }

/** `c4` is 60, `bb3` is 58. */
export function key(name) {
  const [, step, shift, octave] = name.match(/^([a-g])([#b]?)(\d)$/) ?? fail(`No note: ${name}`)
  return 12 * (Number(octave) + 1) + steps[step] + (shifts[shift] ?? 0)
}

const kinds = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  7: [0, 4, 10, 7],
  m7: [0, 3, 10, 7],
  maj7: [0, 4, 11, 7],
  6: [0, 4, 9, 7],
  m6: [0, 3, 9, 7],
  dim: [0, 3, 6, 9],
  sus4: [0, 5, 7],
}

/** Reads `| C | Am7 G/B |`. @returns {Chord[]} */
export function chords(text, beats) {
  return places(text, beats).map(({ at, mark }) => {
    const [, root, kind, bass = root] = mark.match(/^([A-G][#b]?)([^/]*)(?:\/(.+))?$/) ?? fail(`No chord: ${mark}`)
    if (!kinds[kind]) fail(`No chord: ${mark}`)
    const low = key(`${root.toLowerCase()}4`)
    return {
      at,
      name: mark,
      tones: kinds[kind].map((step) => (low + step) % 12),
      bass: key(`${bass.toLowerCase()}4`) % 12,
    }
  })
}

/** Sets each chord so that its voices move as little as they can; the lowest stays within an octave from `low`. */
export function lead(line, low) {
  let before
  return line.map((chord) => {
    const settings = inversions(chord.tones.slice(0, 3), low)
    const way = (setting) => setting.reduce((sum, tone, i) => sum + Math.abs(tone - (before ?? settings[0])[i]), 0)
    before = settings.reduce((best, setting) => (way(setting) < way(best) ? setting : best))
    return { ...chord, keys: before }
  })
}

function inversions(tones, low) {
  return tones.map((lowest) => {
    const bottom = above(lowest, low)
    return tones.map((tone) => above(tone, bottom)).sort((a, b) => a - b)
  })
}

/** The first key from `low` up that has this pitch class. */
export const above = (tone, low) => low + ((((tone - low) % 12) + 12) % 12)

export function fail(message) {
  throw new Error(message)
}
