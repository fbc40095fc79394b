/**
 * Speech of people who don't exist. Festival says the words in a woman's voice; here they get a smaller mouth, a tune
 * and a tempo of their own. The voice is cut into single pulses of the vocal cords, and these are laid out anew: closer
 * together for a higher voice, repeated for a longer vowel. So the pitch moves, and the vowels stay what they are.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { dice } from './synth.mjs'
import { effect, load, mix, RATE, run, synth } from './tools.mjs'

/**
 * @typedef {{ size: number, pitch: number }} Speaker size: how much higher the vowels ring than a woman's;
 *   pitch: what every tune is multiplied with
 * @typedef {{ name: string, from: number, to: number }} Phone seconds
 */

const vowels = new Set('aa ae ah ao aw ax ay eh er ey ih iy ow oy uh uw'.split(' '))
const hums = new Set([...vowels, ...'m n ng l w r y'.split(' ')])
/** Said with the tip of the tongue. Festival makes their bursts of bare clicks, which would rattle here. */
const bursts = new Set('t d ch jh'.split(' '))
/** These hiss, so they are said softly. */
const sharp = new Set('s z sh zh'.split(' '))

/**
 * Says something, from its first sound to its last in `seconds`.
 * @param {Speaker} speaker
 * @param {string} text words, or sounds between slashes: `/hh ah hh ah/`
 * @param {string} tune one pitch in Hz for each vowel (for each hum, where there is no vowel), `300:360:280` for a slide
 */
export function say(speaker, text, seconds, tune) {
  const { voice, phones } = spoken(text, speaker.size)
  const placed = place(phones, seconds)
  const pitch = melody(placed, tune, speaker.pitch)
  return breathy([layPulses(voice, findPulses(voice, phones, speaker.size), placed, pitch, seconds)])
}

/** Lays a little air over a voice, as loud as the voice is at the moment. */
function breathy(voice) {
  const [air] = synth(`synth ${voice[0].length / RATE + 0.01} pinknoise highpass 1800 lowpass 7500`)
  let loud = 0
  const breath = voice[0].map((sample, i) => {
    loud += (Math.abs(sample) - loud) / (0.012 * RATE)
    return air[i] * loud
  })
  return mix([
    [voice, 0],
    [[breath], 0, -20],
  ])
}

/** @returns {{ voice: Float32Array, phones: Phone[] }} */
function spoken(text, size) {
  const folder = mkdtempSync(join(tmpdir(), 'speech-'))
  const [wave, segments, script] = ['voice.wav', 'phones', 'script.scm'].map((name) => join(folder, name))
  const made = text.startsWith('/')
  const lines = [
    '(voice_cmu_us_slt_arctic_hts)',
    made ? `(lex.add.entry '("madeup" nil (${syllables(text)})))` : '',
    `(set! speech (utt.synth (Utterance Text "${made ? 'madeup' : text}")))`,
    `(utt.save.wave speech "${wave}" 'riff)`,
    `(utt.save.segs speech "${segments}")`,
  ]
  writeFileSync(script, lines.join('\n'))
  run('festival', ['-b', script])
  const [voice] = effect(load(wave, 1), `speed ${size}`)
  const ends = [...readFileSync(segments, 'utf8').matchAll(/([\d.]+) 100 (\w+)/g)]
  rmSync(folder, { recursive: true })
  const phones = ends.map(([, end, name], i) => ({ name, from: (ends[i - 1]?.[1] ?? 0) / size, to: end / size }))
  while (phones[0].name === 'pau') phones.shift()
  while (phones.at(-1).name === 'pau') phones.pop()
  return { voice, phones }
}

/** `/b ah d iy/` as the dictionary wants it: a syllable ends with its vowel, what follows the last vowel belongs to it. */
function syllables(text) {
  const phones = text.replaceAll('/', '').split(' ')
  const last = phones.findLastIndex((phone) => vowels.has(phone))
  const marked = phones.map((phone, i) => (vowels.has(phone) && i < last ? `${phone}) 1) ((` : phone))
  return `((${marked.join(' ')}) 1)`
}

/** Gives every phone its new time: vowels and hums take most of what is longer or shorter than usual. */
function place(phones, seconds) {
  const long = (some) => some.reduce((sum, { from, to }) => sum + to - from, 0)
  const stretched = seconds / long(phones)
  const soft = long(phones.filter(({ name }) => hums.has(name)))
  const firm = stretched ** (stretched > 1 ? 0.35 : 1)
  const hard = firm * (long(phones) - soft)
  let start = 0
  return phones.map(({ name, from, to }) => {
    const end = start + (to - from) * (hums.has(name) ? (seconds - hard) / soft : firm)
    const phone = { name, from, to, start, end }
    start = end
    return phone
  })
}

/** The pitch over time, as a smooth line through the tune. */
function melody(phones, tune, raised) {
  const sung = phones.filter(({ name }) => vowels.has(name))
  const holders = sung.length ? sung : phones.filter(({ name }) => hums.has(name))
  const notes = tune.split(' ')
  if (notes.length !== holders.length) {
    throw new Error(`${notes.length} pitches for ${holders.map(({ name }) => name).join(' ')}`)
  }
  const points = notes.flatMap((note, i) => {
    const { start, end } = holders[i]
    const pitches = note.split(':').map(Number)
    return pitches.map((pitch, n) => ({
      time: start + ((n + 0.5) / pitches.length) * (end - start),
      pitch: pitch * raised,
    }))
  })
  return (time) => {
    const next = points.findIndex((point) => point.time > time)
    if (next === -1) return points.at(-1).pitch
    if (next === 0) return points[0].pitch
    const [a, b] = [points[next - 1], points[next]]
    const part = (1 - Math.cos((Math.PI * (time - a.time)) / (b.time - a.time))) / 2
    return a.pitch * (b.pitch / a.pitch) ** part
  }
}

/** Finds the pulses of a voice: in vowels and hums for certain, elsewhere where it sounds. Hisses get a mark every 4 ms. */
function findPulses(voice, phones, size) {
  const [hum] = effect([voice], 'lowpass 800')
  const pulses = []
  const usual = RATE / (195 * size)
  let [at, before] = [300, 0]
  while (at < voice.length - 700) {
    const sung = phones.some(({ name, from, to }) => hums.has(name) && from * RATE <= at && at < to * RATE)
    const period = periodAt(hum, at, before || usual, sung ? -1 : 0.6)
    if (period && !before) at = strongest(voice, at, at + period)
    pulses.push({ at, period: period || 0.004 * RATE, voiced: period > 0 })
    at = Math.round(period && before ? alike(voice, at, period) : at + (period || 0.004 * RATE))
    before = period
  }
  return pulses
}

/** How many samples the wave takes to repeat itself, likely about as many as `before`; 0 if it is less alike than `least`. */
function periodAt(voice, at, before, least) {
  const likeness = (lag) => {
    let [both, here, there] = [0, 1e-4, 1e-4]
    for (let i = at - 280; i < at + 280; i += 2) {
      const [a, b] = [voice[i - (lag >> 1)] || 0, voice[i + lag - (lag >> 1)] || 0]
      both += a * b
      here += a * a
      there += b * b
    }
    return both / Math.sqrt(here * there) - Math.abs(lag / before - 1)
  }
  let [best, found] = [least, 0]
  for (let lag = Math.round(0.7 * before); lag < 1.4 * before; lag++) {
    const like = likeness(lag)
    if (like > best) [best, found] = [like, lag]
  }
  return found
}

function strongest(voice, from, to) {
  let best = from
  for (let i = from; i < to; i++) if (Math.abs(voice[i]) > Math.abs(voice[best])) best = i
  return best
}

/** Where the next pulse looks most like this one. */
function alike(voice, at, period) {
  let [best, found] = [-Infinity, at + period]
  for (let next = Math.round(at + 0.85 * period); next < at + 1.15 * period; next++) {
    let sum = 0
    for (let i = -period >> 1; i < period >> 1; i++) sum += voice[at + i] * (voice[next + i] || 0)
    if (sum > best) [best, found] = [sum, next]
  }
  return found
}

/** Between two pulses of the old voice, the new one takes a little of both. Bursts are copied once, and softened. */
function layPulses(voice, pulses, phones, pitch, seconds) {
  const laid = new Float32Array(Math.round((seconds + 0.03) * RATE))
  const random = dice(phones.length)
  const soft = spread(voice)
  const step = 0.004 * RATE
  let wobble = 0
  for (let at = 0; at < seconds * RATE; ) {
    const time = at / RATE
    const { name, from, to, start, end } = phones.find((phone) => phone.end > time) ?? phones.at(-1)
    const source = (from + ((to - from) * (time - start)) / (end - start)) * RATE
    if (bursts.has(name)) {
      lay(laid, at, soft, { at: Math.round(source), period: step }, 1)
      at += step
      continue
    }
    const loud = sharp.has(name) ? 0.6 : 1
    const after = Math.max(
      1,
      pulses.findIndex((pulse, i) => pulse.at > source || i === pulses.length - 1),
    )
    const [a, b] = [pulses[after - 1], pulses[after]]
    const part = Math.max(0, Math.min(1, (source - a.at) / (b.at - a.at)))
    const near = part < 0.5 ? a : b
    if (a.voiced && b.voiced) {
      lay(laid, at, voice, a, loud * (1 - part))
      lay(laid, at, voice, b, loud * part)
    } else lay(laid, at, voice, near, loud)
    wobble = 0.9 * wobble + 0.006 * (random() - 0.5)
    at += near.voiced ? RATE / (pitch(time) * (1 + wobble)) : near.period * (0.8 + 0.4 * random())
  }
  return laid
}

/** Turns clicks into puffs of the same colour: every sample is spread over 6 ms of noise. */
function spread(voice) {
  const random = dice(5)
  const puff = Float32Array.from(
    { length: 0.006 * RATE },
    (_, i) => (random() - 0.5) * Math.sin((Math.PI * i) / (0.006 * RATE)),
  )
  const whole = Math.hypot(...puff)
  return voice.map((_, at) => puff.reduce((sum, part, i) => sum + part * (voice[at - i] || 0), 0) / whole)
}

function lay(laid, at, voice, pulse, loud) {
  const reach = Math.round(pulse.period)
  for (let i = -reach; i < reach; i++) {
    const to = Math.round(at) + i
    const fade = 0.5 + 0.5 * Math.cos((Math.PI * i) / reach)
    if (to >= 0 && to < laid.length) laid[to] += loud * fade * (voice[pulse.at + i] || 0)
  }
}
