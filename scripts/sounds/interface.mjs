/**
 * Renders the sounds of buttons, trays and hints: `node scripts/sounds/interface.mjs` for all of them, or with the
 * names of some. They share one set of bells in C, so that any two may sound at once.
 */
import { instruments } from './instruments.mjs'
import { loop } from './loop.mjs'
import { key } from './notation.mjs'
import { playNotes } from './player.mjs'
import { cut, effect, loudnessAt, mix, peakAt, prompt, RATE, save, synth } from './tools.mjs'

const sounds = {
  /** A fingertip on a bubble. */
  ClickSound: () => short(bubble(390, 640, 0.02), 0.12, -27),

  /** Yes, that is it: a wooden plop that falls. */
  DropSound: () => short(mix([[bubble(600, 310, 0.05)], [knock('lowBlock'), 0, -9]]), 0.35, -22),

  /** Here I am! */
  AppearSound: () =>
    short(
      mix([
        [bubble(420, 780, 0.022), 0, -3],
        [bells([0, 'c6']), 0.03],
      ]),
      0.5,
      -22,
    ),

  /** A tray slides in and stops with a clack. */
  AppearSeven: () => {
    const tray = peakAt(slide(0.6, 500, 1500), 0)
    const tune = bells([0.04, 'c6'], [0.19, 'e6'], [0.34, 'g6'])
    return short(
      mix([
        [tray, 0, -6],
        [tune, 0, -4],
        [knock('highBlock'), 0.6, 0],
      ]),
      0.75,
      -22,
    )
  },

  /** Done, and done well. */
  CompleteSelection: () => short(bells([0, 'c6'], [0.09, 'e6'], [0.18, 'g6'], [0.27, 'c7']), 0.9, -21, 0.35),

  /** Something waits to be tapped: four notes in step with its glow, for as long as it takes. */
  HighLight: () => {
    const twinkle = bells([0, 'g5'], [0.875, 'a5'], [1.75, 'e6'], [2.625, 'd6'])
    return loudnessAt(loop(effect(twinkle, 'lowpass 5000 reverb 30 50 50', 1), 3.5), -32)
  },
}

const unheard = [
  'BGSelectionScreen',
  'HeadgehogClick',
  'MouseOver',
  'SelectionSound',
  'WaterSplashOrvoOld',
  'ZindleBathTalk',
  'ZindleColorTalk',
  'ZindleComeOutKebbo',
  'magicchime',
]
for (const id of unheard) sounds[id] = () => short(knock('highBlock'), 0.2, -26)

/** Soft bells, each as `[seconds, note]`. */
function bells(...notes) {
  return play('glockenspiel', notes, 3)
}

/** One tap on wood. */
const knock = (instrument, note = 'c5') => play(instrument, [[0, note]], 0.6)

function play(name, notes, rest) {
  const instrument = instruments[name]
  const last = notes.at(-1)[0]
  const written = notes.map(([start, note]) => ({
    start,
    end: start + rest,
    key: instrument.key ?? key(note),
    strength: 72,
  }))
  return peakAt(effect(playNotes(instrument, written, last + rest), 'remix 1-2', 1), 0)
}

/** A round tone that slides from one pitch to another while it fades. */
function bubble(from, to, fading) {
  let turn = 0
  const sound = Float32Array.from({ length: RATE * 0.3 }, (_, i) => {
    const time = i / RATE
    turn += (to + (from - to) * Math.exp(-time / 0.025)) / RATE
    return Math.sin(2 * Math.PI * turn) * Math.min(1, time / 0.003) * Math.exp(-time / fading)
  })
  return [sound]
}

/** Air that rises in pitch and comes and goes softly. */
function slide(seconds, from, to) {
  const air = synth(`synth ${seconds} whitenoise lowpass 350 lowpass 350`)[0]
  let turn = 0
  return [
    air.map((sample, i) => {
      const part = i / air.length
      turn += (from * (to / from) ** part) / RATE
      return sample * Math.sin(2 * Math.PI * turn) * Math.sin(Math.PI * part) ** 0.7
    }),
  ]
}

const short = (sound, seconds, lufs, fade = seconds / 4) =>
  loudnessAt(cut(prompt(sound), seconds, fade), lufs, 'loudest')

const named = process.argv.slice(2)
for (const id of named.length ? named : Object.keys(sounds)) {
  save(id, sounds[id](), { kbps: 64 })
  console.log(id)
}
