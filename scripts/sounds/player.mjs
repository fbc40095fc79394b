/**
 * Plays notes on one instrument of the sound font, dry. Its recorded keys differ: some stick out, some are out of tune.
 * So each key that is needed is tried once first, then struck softer or harder and tuned to match the others.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { midi } from './midi.mjs'
import { effect, load, RATE, run } from './tools.mjs'

const SOUND_FONT = '/usr/share/sounds/sf2/FluidR3_GM.sf2'

/**
 * @param {import('./instruments.mjs').Instrument} instrument
 * @param {{ start: number, end: number, key: number, strength: number }[]} notes in seconds, strength up to 127
 * @param {number} seconds
 */
export function playNotes(instrument, notes, seconds) {
  if (instrument.made) return instrument.made(notes, seconds)
  if (instrument.key) return render(instrument, notes, seconds)
  const keys = tryKeys(instrument, [...new Set(notes.map(({ key }) => key))])
  const evened = notes.map((note) => ({ ...note, strength: note.strength * keys.get(note.key).touch }))
  return render(instrument, evened, seconds, keys)
}

/** @returns {Map<number, { touch: number, sharp: number }>} for each key its touch and by how many semitones it is off */
function tryKeys(instrument, keys) {
  const trial = keys.map((key, i) => ({ start: i, end: i + 0.8, key, strength: 70 }))
  const [sound] = effect(render(instrument, trial, keys.length), 'remix 1-2', 1)
  const tried = keys.map((_, i) => sound.subarray(i * RATE, (i + 0.85) * RATE))
  const levels = tried.map(
    (tone) => 10 * Math.log10(tone.subarray(0, 0.4 * RATE).reduce((sum, sample) => sum + sample ** 2, 1e-9)),
  )
  const middle = levels.toSorted((a, b) => a - b)[levels.length >> 1]
  return new Map(
    keys.map((key, i) => {
      const quieter = Math.min(8, Math.max(-8, middle - levels[i]))
      return [key, { touch: 10 ** (quieter / 40), sharp: sharpness(tried[i], 440 * 2 ** ((key - 69) / 12)) }]
    }),
  )
}

/** Semitones above the right pitch, told by how the tone runs ahead of a wave that has it; loud moments count most. */
function sharpness(tone, pitch) {
  const hop = 0.012
  let [x, y] = [0, 0]
  let before = stand(tone, pitch, 0.04)
  for (let second = 0.04 + hop; second < 0.7; second += hop) {
    const now = stand(tone, pitch, second)
    x += now.x * before.x + now.y * before.y
    y += now.y * before.x - now.x * before.y
    before = now
  }
  return 12 * Math.log2(1 + Math.atan2(y, x) / (2 * Math.PI * hop * pitch))
}

/** Where a tone stands against a wave of this pitch, as a point on a circle. */
function stand(tone, pitch, second) {
  const from = Math.round(second * RATE)
  const length = Math.round(0.1 * RATE)
  let [x, y] = [0, 0]
  for (let i = 0; i < length; i++) {
    const angle = (2 * Math.PI * pitch * (from + i)) / RATE
    const sample = tone[from + i] * Math.sin((Math.PI * i) / length) ** 2
    x += sample * Math.cos(angle)
    y -= sample * Math.sin(angle)
  }
  return { x, y }
}

function render(instrument, notes, seconds, tuning) {
  const folder = mkdtempSync(join(tmpdir(), 'band-'))
  try {
    const [score, wave] = [join(folder, 'part.mid'), join(folder, 'part.wav')]
    writeFileSync(score, midi(instrument, notes, seconds, tuning))
    const settings = [
      '-R',
      '0',
      '-C',
      '0',
      '-g',
      '0.5',
      '-r',
      RATE,
      '-O',
      'float',
      '-o',
      'synth.dynamic-sample-loading=1',
    ]
    run('fluidsynth', ['-n', '-i', '-q', ...settings, '-F', wave, SOUND_FONT, score].map(String))
    return instrument.tone ? effect(load(wave), instrument.tone) : load(wave)
  } finally {
    rmSync(folder, { recursive: true })
  }
}
