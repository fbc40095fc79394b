/** A whistled tune: nearly pure tones that slide into each other, with a little air around them. */
import { RATE } from './tools.mjs'

/** @param {{ start: number, end: number, key: number, strength: number }[]} notes in seconds, one after another */
export function playWhistle(notes, seconds) {
  const tune = notes.toSorted((a, b) => a.start - b.start)
  const air = hiss()
  let next = 0
  let note = { start: 0, end: 0, key: 72, strength: 0 }
  let [pitch, breath, turn] = [0, 0, 0]

  const sound = Float32Array.from({ length: Math.round(seconds * RATE) }, (_, i) => {
    const time = i / RATE
    if (tune[next]?.start <= time) {
      note = tune[next++]
      if (breath < 0.05) pitch = 0.97 * hertz(note.key)
    }
    const age = time - note.start
    const blown = time < note.end ? (note.strength / 127) * swell(age / (note.end - note.start)) : 0
    breath = towards(breath, blown, blown > breath ? 0.022 : 0.035)
    pitch = towards(pitch, hertz(note.key), 0.016)
    turn += (pitch * (1 + tremble(age))) / RATE
    const tone = Math.sin(2 * Math.PI * turn) + 0.02 * Math.sin(4 * Math.PI * turn)
    return 0.5 * breath * tone * (1 + 0.9 * air())
  })
  return [sound, sound.slice()]
}

const hertz = (key) => 440 * 2 ** ((key - 69) / 12)
const towards = (value, goal, seconds) => value + (goal - value) / (seconds * RATE)
const swell = (part) => 0.82 + 0.18 * Math.sin(Math.PI * Math.min(1, part * 0.9))

/** Long notes begin to tremble after a moment, by a sixth of a semitone. */
const tremble = (age) => 0.0095 * Math.min(1, Math.max(0, age - 0.22) / 0.3) * Math.sin(2 * Math.PI * 5.3 * age)

/** Soft noise below 200 Hz: on a tone it becomes the air around it. */
function hiss() {
  let state = 20011
  let smooth = 0
  return () => {
    state = (state * 48271) % 2147483647
    smooth = towards(smooth, state / 1073741823 - 1, 1 / (2 * Math.PI * 200))
    return smooth
  }
}
