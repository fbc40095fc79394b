/**
 * The sound workshop: sound is an array of channels (one Float32Array each, 44,100 samples a second), and `sox`,
 * `ffmpeg` and `lame` do the heavy work.
 *
 *     const pop = synth('synth 0.12 sine 620:240 fade q 0.002 0.12 0.1')
 *     const wet = effect(pop, 'reverb 20')
 *     save('ClickSound', peakAt(wet, -9), { kbps: 64 })
 */
import { spawnSync } from 'node:child_process'
import { mkdirSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

/** @typedef {Float32Array[]} Sound one array a channel, all of the same length */

export const RATE = 44100

const soundsFolder = fileURLToPath(new URL('../../www/sounds/', import.meta.url))
const raw = (channels) => ['-t', 'f32', '-r', String(RATE), '-c', String(channels)]
const words = (text) => text.split(/\s+/).filter(Boolean)

/** Runs a program to its end; gives what it wrote. @returns {{ out: Buffer, notes: string }} */
export function run(program, args, input) {
  const { status, stdout, stderr, error } = spawnSync(program, args, { input, maxBuffer: 2 ** 30 })
  if (error) throw error
  if (status !== 0) throw new Error(`${program} ${args.join(' ')}\n${stderr}`)
  return { out: stdout, notes: String(stderr) }
}

/** Sends a sound through sox effects, as they stand on its command line: `effect(bell, 'lowpass 4000 reverb 30')`. */
export function effect(sound, effects, channels = sound.length) {
  const { out } = run('sox', [...raw(sound.length), '-', ...raw(channels), '-', ...words(effects)], pack(sound))
  return unpack(out, channels)
}

/** Makes a sound with sox alone, from nothing: `synth('synth 0.5 pinknoise bandpass 900 400')`. */
export function synth(effects, channels = 1) {
  return unpack(run('sox', ['-R', ...raw(channels), '-n', ...raw(channels), '-', ...words(effects)]).out, channels)
}

/** Reads any sound file. */
export function load(file, channels = 2) {
  return unpack(
    run('ffmpeg', ['-v', 'error', '-i', file, '-f', 'f32le', '-ar', RATE, '-ac', channels, '-']).out,
    channels,
  )
}

/** Writes a sound file that isn't compressed, to look at or to hand on. */
export function write(file, sound) {
  run('sox', [...raw(sound.length), '-', '-b', '24', file], pack(sound))
}

/** Lays sounds over each other, each as `[sound, start in seconds, gain in dB]`. */
export function mix(layers, channels = 1) {
  const from = (at = 0) => Math.round(at * RATE)
  const length = Math.max(...layers.map(([sound, at]) => from(at) + sound[0].length))
  const mixed = Array.from({ length: channels }, () => new Float32Array(length))
  for (const [sound, at, db = 0] of layers) {
    mixed.forEach((to, channel) => {
      const samples = sound[channel % sound.length]
      for (let i = 0; i < samples.length; i++) to[from(at) + i] += samples[i] * gain(db)
    })
  }
  return mixed
}

/** Keeps the first `seconds`, filled up with silence if need be, and fades the last `fade` seconds out. */
export function cut(sound, seconds, fade = 0.01) {
  const length = Math.round(seconds * RATE)
  return sound.map((samples) => {
    const kept = new Float32Array(length)
    kept.set(samples.subarray(0, length))
    const fading = Math.round(fade * RATE)
    for (let i = 1; i <= fading; i++) kept[length - i] *= i / fading
    return kept
  })
}

/** Cuts the silence before the first audible sample. */
export function prompt(sound) {
  const first = sound[0].findIndex((sample) => Math.abs(sample) > 0.0005)
  return sound.map((samples) => samples.slice(first))
}

export const gain = (db) => 10 ** (db / 20)
export const louder = (sound, db) => sound.map((samples) => samples.map((sample) => sample * gain(db)))

/** The highest point of the wave in dB; 0 is full scale. */
export function peak(sound) {
  const highest = sound.reduce((high, samples) => samples.reduce((top, s) => Math.max(top, Math.abs(s)), high), 0)
  return 20 * Math.log10(highest)
}

export const peakAt = (sound, db) => louder(sound, db - peak(sound))

/** Loudness in LUFS as the ear hears it: of the whole, or of its loudest 0.4 s, which suits short sounds. */
export function loudness(sound, of = 'whole') {
  const padded =
    of === 'whole'
      ? sound
      : mix(
          [
            [sound, 0.4],
            [[new Float32Array(1)], sound[0].length / RATE + 0.9],
          ],
          sound.length,
        )
  const input = ['-f', 'f32le', '-ar', RATE, '-ac', sound.length, '-i', '-']
  const { notes } = run('ffmpeg', ['-nostats', ...input, '-af', 'ebur128', '-f', 'null', '-'], pack(padded))
  if (of === 'whole')
    return Number(
      notes
        .match(/I:\s+(-?[\d.]+) LUFS/g)
        .at(-1)
        .match(/-?[\d.]+/)[0],
    )
  return Math.max(...[...notes.matchAll(/M:\s*(-?[\d.]+)/g)].map(([, value]) => Number(value)))
}

/** Brings a sound to a loudness; peaks above -1.5 dB are rounded off softly, the rest stays untouched. */
export function loudnessAt(sound, lufs, of = 'whole') {
  return louder(sound, lufs - loudness(sound, of)).map((samples) => samples.map((sample) => rounded(sample)))
}

function rounded(sample, knee = gain(-4), top = gain(-1.5)) {
  const over = Math.abs(sample) - knee
  return over <= 0 ? sample : Math.sign(sample) * (knee + (top - knee) * Math.tanh(over / (top - knee)))
}

/** Saves a sound of the game as `www/sounds/ID.mp3`: short ones at a steady rate, music (`vbr`) at a changing one. */
export function save(id, sound, { kbps = 64, vbr } = {}) {
  mkdirSync(soundsFolder, { recursive: true })
  const rate = vbr === undefined ? ['-b', kbps] : ['-V', vbr]
  const mode = ['-m', sound.length === 1 ? 'm' : 'j', '--resample', 44.1]
  const wav = run('sox', ['-R', ...raw(sound.length), '-', '-t', 'wav', '-b', '16', '-'], pack(sound)).out
  run('lame', ['--quiet', '-q', '0', ...mode, ...rate, '-', `${soundsFolder}${id}.mp3`].map(String), wav)
}

function pack(sound) {
  const woven = new Float32Array(sound.length * sound[0].length)
  sound.forEach((samples, channel) => {
    for (let i = 0; i < samples.length; i++) woven[i * sound.length + channel] = samples[i]
  })
  return Buffer.from(woven.buffer)
}

function unpack(bytes, channels) {
  const woven = new Float32Array(new Uint8Array(bytes).buffer)
  return Array.from({ length: channels }, (_, channel) =>
    Float32Array.from({ length: woven.length / channels }, (_, i) => woven[i * channels + channel]),
  )
}
