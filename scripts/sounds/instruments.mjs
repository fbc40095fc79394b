import { playDrops, playGlockenspiel, playVibraphone } from './struck.mjs'
import { playWhistle } from './whistle.mjs'

/**
 * The band. Numbers are places in the sound font; what else is told differs from a plain plucked or struck instrument:
 *   blown   notes last as long as written and breathe a little before the next
 *   ring    seconds that a note may ring beyond its written length
 *   key     the one key of a percussion instrument, so that its part is written with x (soft), X (loud)
 *   vibrato how far long notes tremble, in hundredths of a semitone
 *   early   seconds that it plays ahead, because its tone comes slowly
 *   made    a function that plays the notes itself, for what no sound font has
 *   room    how much of it goes into the reverb; 1 is usual
 *   tone    sox effects for this instrument alone
 * @typedef {{ program?: number, bank?: number, blown?: boolean, ring?: number, key?: number, vibrato?: number,
 *   early?: number, made?: Function, room?: number, tone?: string }} Instrument
 */

const kit = 128

/** @type {Record<string, Instrument>} */
export const instruments = {
  ukulele: { program: 24, bank: 8, ring: 0.25 },
  guitar: { program: 24, ring: 0.3 },
  banjo: { program: 105, ring: 0.2, tone: 'treble -3 5000' },
  harp: { program: 46, ring: 0.6 },
  pizzicato: { program: 45, ring: 0.2, early: 0.05 },
  bass: { program: 32, ring: 0.05, room: 0.25 },
  piano: { program: 0, ring: 0.1, tone: 'treble -5 3500' },

  glockenspiel: { made: playGlockenspiel, ring: 1.5 },
  musicBox: { program: 10, ring: 1.2 },
  celesta: { program: 8, ring: 0.8 },
  vibraphone: { made: playVibraphone, ring: 0.35 },
  marimba: { program: 12, ring: 0.4 },
  xylophone: { program: 13, ring: 0.3, tone: 'treble -3 5000' },

  whistle: { made: playWhistle, blown: true, room: 1.3 },
  recorder: { program: 74, blown: true, vibrato: 14, tone: 'treble -3 4000' },
  clarinet: { program: 71, blown: true, vibrato: 9, early: 0.02, tone: 'lowpass 800 0.6q' },
  bassoon: { program: 70, blown: true, vibrato: 8, room: 0.7 },
  accordion: { program: 21, bank: 8, blown: true, early: 0.02, tone: 'treble -6 2500' },
  toyTrumpet: { program: 59, blown: true, vibrato: 12, tone: 'highpass 450 treble -6 4000' },
  tuba: { program: 58, blown: true, early: 0.03, room: 0.4 },

  drops: { made: playDrops, ring: 0.2 },

  shaker: { program: 0, bank: kit, key: 82, early: 0.03 },
  tambourine: { program: 0, bank: kit, key: 54 },
  claps: { program: 0, bank: kit, key: 39 },
  highBlock: { program: 0, bank: kit, key: 76 },
  lowBlock: { program: 0, bank: kit, key: 77 },
  brushTap: { program: 40, bank: kit, key: 38 },
  brushSwirl: { program: 40, bank: kit, key: 40 },
  snare: { program: 48, bank: kit, key: 38 },
  bigDrum: { program: 48, bank: kit, key: 36, room: 0.5 },
}
