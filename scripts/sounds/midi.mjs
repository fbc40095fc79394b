/**
 * Writes a MIDI file for one instrument. One tick is a millisecond.
 * @param {import('./instruments.mjs').Instrument} instrument
 * @param {{ start: number, end: number, key: number, strength: number }[]} notes in seconds, strength up to 127
 * @param {number} seconds how long the file lasts, so that the last notes can ring out
 * @param {Map<number, { sharp: number }>} [keys] by how many semitones each key is out of tune
 */
export function midi({ program, bank = 0, blown, vibrato = 0 }, notes, seconds, keys) {
  const drums = bank === 128
  const channel = drums ? 9 : 0
  const events = [
    [0, 0xb0 | channel, 0, drums ? 0 : bank],
    [0, 0xc0 | channel, program],
    ...(keys ? tuned(keys) : []),
    ...notes.flatMap(({ start, end, key, strength }) => [
      [start, 0x90 | channel, key, Math.round(Math.min(127, Math.max(1, strength)))],
      [end, 0x80 | channel, key, 0],
    ]),
    ...(blown ? notes.flatMap((note) => breath(note, vibrato)) : []),
    [seconds, 0xb0 | channel, 1, 0],
  ].sort(([a], [b]) => a - b)

  let now = 0
  const track = events.flatMap(([at, ...bytes]) => {
    const tick = Math.round(at * 1000)
    const wait = tick - now
    now = tick
    return [...delay(wait), ...bytes]
  })
  const halfSecondBeats = [0, 0xff, 0x51, 3, 0x07, 0xa1, 0x20]
  const end = [0, 0xff, 0x2f, 0]
  return Buffer.from([
    ...chunk('MThd', [0, 0, 0, 1, 500 >> 8, 500 & 255]),
    ...chunk('MTrk', [...halfSecondBeats, ...track, ...end]),
  ])
}

/** Tunes single keys (MIDI tuning standard), then has the channel use that tuning. */
function tuned(keys) {
  const each = [...keys].flatMap(([key, { sharp }]) => {
    const steps = Math.round((key - sharp) * 16384)
    return [key, steps >> 14, (steps >> 7) & 127, steps & 127]
  })
  const message = [0x7f, 0x7f, 0x08, 0x02, 0, keys.size, ...each, 0xf7]
  return [
    [0, 0xf0, ...delay(message.length), ...message],
    [0, 0xb0, 101, 0],
    [0, 0xb0, 100, 3],
    [0, 0xb0, 6, 0],
  ]
}

/** A blown note swells and falls, and trembles after a moment by `vibrato` hundredths of a semitone. */
function breath({ start, end }, vibrato) {
  const events = []
  for (let age = 0; age < end - start; age += 0.02) {
    const loudness = 92 + 26 * Math.sin(Math.PI * Math.min(1, (0.15 + age / (end - start)) * 0.85))
    const depth = vibrato * Math.min(1, Math.max(0, age - 0.25) / 0.3)
    const bend = 8192 + Math.round((depth / 200) * 8192 * Math.sin(2 * Math.PI * 5.1 * age))
    events.push([start + age, 0xb0, 11, Math.round(loudness)], [start + age, 0xe0, bend & 127, bend >> 7])
  }
  return events
}

function delay(ticks) {
  const bytes = [ticks & 127]
  for (let rest = ticks >> 7; rest; rest >>= 7) bytes.unshift((rest & 127) | 128)
  return bytes
}

function chunk(name, bytes) {
  const size = Buffer.alloc(4)
  size.writeUInt32BE(bytes.length)
  return [...Buffer.from(name), ...size, ...bytes]
}
