/**
 * Renders the voices of Zindle, her friend Yelva and the cashier: `node scripts/sounds/voices.mjs` for all of them, or
 * with the names of some. Tunes are pitches in Hz, one for each vowel. Needs Debian's festival and festvox-us-slt-hts.
 */
import { loop } from './loop.mjs'
import { say } from './speech.mjs'
import { air, hill, once, render, room, shape, throat } from './synth.mjs'
import { cut, effect, loudnessAt, mix, peakAt } from './tools.mjs'

const zindle = { size: 1.22, pitch: 1 }
const yelva = { size: 1.15, pitch: 0.87 }
const cashier = { size: 1, pitch: 1 }

/**
 * Each key is also the name of the mp3 that `render` saves and the word the command line takes, so
 * renaming one renames its file. The values are functions, so only the sounds asked for are made.
 */
const sounds = {
  // Level 1
  WatchSound: () => line(0.6, [0.01, hm(0.5, (part) => 270 + 150 * part ** 2)]),
  TensedSound: () => line(0.9, [0.02, whimper(0.3, 320, 375, 360)], [0.4, whimper(0.42, 390, 370, 275)]),
  sobbingSound: () => {
    const sobs = ['340:390:300', '330:370:290', '350:400:300', '320:370:280', '330:360:280', '320:340:260']
    // Sobs start 5/6 s apart and last 0.67 s, so the sixth, at 4.23 s, ends at 4.9 s, inside the 5
    // s. The sniff at 2.3 s fills the gap before the fourth sob at 2.56 s.
    const crying = sobs.map((tune, i) => [sob(zindle, tune), 0.06 + (i * 5) / 6, i % 2 ? -2 : 0])
    return round(mix([...crying, [sniff(0.2), 2.3, -16]]), 5, -21)
  },
  LaughSound: () =>
    round(
      mix([
        [giggle(zindle, '/hh ae/', [400, 430, 400, 360]), 0],
        [giggle(zindle, '/hh eh/', [420, 450, 430, 390]), 2.5 / 3],
        [giggle(zindle, '/hh ah/', [410, 400, 360, 320]), 5 / 3],
      ]),
      2.5,
      -19,
    ),
  DozaveRa: () => line(0.6, [0.02, say(zindle, 'Oh', 0.5, '330:450:340')]),
  VazoroDuzidarorur: () => line(0.9, [0.02, say(zindle, '/uw/', 0.82, '290:300:340:410')]),
  ShockSound: () => line(0.9, [0, breath(0.3, 1200, 6000), -9], [0.36, say(zindle, '/iy k/', 0.36, '400:470:430')]),
  NoSound: () => line(1.1, [0.15, say(zindle, '/n ow w/', 0.9, '310:320:250')]),
  ZindlemessyTalk: () =>
    line(
      2.9,
      [0.03, say(zindle, 'You are so dirty!', 1.2, '290 300 400:350 340 300:270')],
      [1.27, say(zindle, '/hh ah/', 0.13, '370'), -9],
      [1.41, say(zindle, '/hh ah/', 0.13, '340'), -12],
      [1.6, say(zindle, 'Time for a bath!', 1.22, '330:360 300 290 370:340:260')],
    ),

  // Levels 2 to 5
  RozadoDevo: () => line(0.95, [0.2, say(zindle, 'Nice', 0.54, '330:370:280')]),
  DeridaDoru: () => {
    const talk = 'b-ah d-iy l-ow m-iy n-ah d-uw l-iy b-ow m-ah y-eh'.split(' ')
    const tune = '300:320 340 380:360 330 310 340:370 400 350 310 280:265'.split(' ')
    const syllables = talk.map((syllable, i) => {
      const spoken = say(zindle, `/${syllable.replace('-', ' ')}/`, 0.235, tune[i])
      // Cut to 0.245 s and started every 0.25 s, syllables never overlap, and the tenth ends at
      // 2.498 s, just inside the 2.5 s. Bringing each to the same peak keeps one vowel from
      // drowning another.
      return [peakAt(cut(spoken, 0.245, 0.04), 0), i * 0.25 + 0.003]
    })
    return round(mix(syllables), 2.5, -19)
  },
  HiSound: () => line(1.1, [0.35, say(zindle, 'Hi', 0.7, '300:400:340:290')]),
  DizovaDed: () => line(1.1, [0.2, say(zindle, 'OK bye', 0.84, '310 340 330:350:260')]),
  RerozeVed: () =>
    line(
      1.7,
      [0.01, say(zindle, 'Wow', 0.76, '310:410:370:290')],
      [0.85, say(zindle, "It's so beautiful", 0.8, '290 340 400:380 320 270')],
    ),
  VovudeReze: () => line(0.75, [0.1, say(zindle, 'Good', 0.5, '380:290')]),
  ZaroriDevaDuzi: () => line(0.85, [0.01, say(zindle, 'Well done', 0.8, '340 390:360:270')]),
  VoruvaDevazu: () =>
    line(
      1.75,
      [0.01, say(zindle, 'Hooray', 0.52, '320 420:440:380')],
      [0.6, say(zindle, 'We built a dog house!', 1.11, '320 340 310 370 340:270')],
    ),
  RazevuZidaro: () => line(0.8, [0.1, say(zindle, 'Super', 0.66, '410:430 320:290')]),

  YelvaHi: () => line(0.5, [0.01, say(yelva, 'Hi', 0.45, '350:420:330')]),
  YelvaHappy: () => {
    const laugh = [
      [giggle(yelva, '/hh ah/', [420, 430, 390, 350]), 0],
      [giggle(yelva, '/hh ae/', [430, 410, 370, 330]), 0.78],
      [sigh(yelva, 0.7, '360:300:260'), 1.6, -8],
    ]
    // The sigh ends at 2.3 s, so the fade over the last 0.25 s takes its end and the tail of the
    // room with it.
    return once(room(mix(laugh)), 2.4, -19, 0.25)
  },
  YelvaOkBye: () =>
    line(
      2.9,
      [0.02, say(yelva, 'Bye, Zindle!', 0.95, '340:400 380 320')],
      [1.05, say(yelva, 'I must go to my dance class!', 1.75, '320 340 390 330 330 400:380 340:270')],
    ),
  YelvaSob: () => {
    const sobs = ['350:400:310', '340:380:300', '350:400:310', '340:370:290', '330:370:290', '320:340:260']
    // Each sob is half a dB softer than the one before, and the last drops to -7 dB. It ends at
    // 3.75 + 0.67 = 4.42 s, before the cut at 4.5 s.
    return once(room(mix(sobs.map((tune, i) => [sob(yelva, tune), i * 0.75, i === 5 ? -7 : -i / 2]))), 4.5, -21, 0.3)
  },
  YelvaTense: () => line(1.2, [0, sigh(yelva, 0.55, '340:300:260'), -5], [0.62, hm(0.54, (part) => 290 - 55 * part)]),

  LadyThankYou: () =>
    line(0.95, [0.03, say(cashier, 'Thank', 0.54, '215:235')], [0.6, say(cashier, 'you', 0.33, '220:180')]),
}

/** One or more things that are said, each as `[start, voice, dB]`, in a small room. */
function line(seconds, ...parts) {
  // All parts get the same peak first, so `db` sets only their balance; left out, it counts as 0
  // in `mix`.
  const voice = effect(
    mix(parts.map(([at, sound, db]) => [peakAt(sound, -3), at, db])),
    'highpass 120 bass -3 300 equalizer 3000 1.2q 4',
  )
  // The padding gives the reverb time to ring, but `once` still cuts at `seconds`: a part that
  // runs past it is lost. Loudness is set last because the filters and the room change the level.
  return once(effect(voice, 'pad 0 0.2 reverb 10 60 10 100 0 -9'), seconds, -19, 0.06)
}

const round = (voice, seconds, lufs) =>
  loudnessAt(loop(room(effect(voice, 'highpass 150'), 10), seconds), lufs, 'loudest')

/** Breath through an open mouth. */
const breath = (seconds, from = 900, to = 3800) =>
  shape(peakAt(air(seconds, `highpass ${from} lowpass ${to} equalizer 1800 1q 8`), -3), hill(0.6))

/** Air drawn in through a small wet nose. */
const sniff = (seconds) =>
  shape(
    peakAt(air(seconds, 'highpass 1800 lowpass 7000 equalizer 3200 1q 9'), -3),
    (time, part) => hill(0.7)(time, part) * (0.7 + 0.3 * Math.sin(2 * Math.PI * 38 * time)),
  )

/** Four short laughs and a breath in: 0.83 s. */
function giggle(who, syllable, pitches) {
  // Each laugh slides from 4% above its pitch to 6% below: 400 becomes 416:376. The next starts
  // after 0.148 s, within the 0.05 s fade of a 0.165 s laugh, so they join without a gap. The four
  // levels go with four pitches.
  const laughs = pitches.map((pitch, i) => {
    const laugh = say(who, syllable, 0.15, `${pitch * 1.04}:${pitch * 0.94}`)
    return [peakAt(cut(laugh, 0.165, 0.05), -3), i * 0.148, [-2, 0, -2, -5][i]]
  })
  return mix([...laughs, [breath(0.6, 1200, 5000), 0.02, -27], [breath(0.19), 0.62, -21]])
}

/** A soft cry that trembles, then air. */
function sob(who, tune) {
  const cry = cut(say(who, '/hh uw/', 0.4, tune), 0.42, 0.14)
  // The factor swings between 0.44 and 1, 8.5 times a second, and starts at its loudest.
  const trembling = shape(peakAt(cry, -3), (time) => 0.72 + 0.28 * Math.cos(2 * Math.PI * 8.5 * time))
  return mix([
    [effect(trembling, 'lowpass 3500'), 0],
    [breath(0.2), 0.47, -20],
  ])
}

/** "Mmh": the voice trembles a little and ends in a short breath through the nose. */
function whimper(seconds, from, top, to) {
  // A straight line from `from` to `to` plus an arch that is zero at both ends and passes `top`
  // halfway: for 320, 375, 360 the middle is 340 + 35 = 375.
  const voice = hum(seconds, (part) => from + (to - from) * part + (top - (from + to) / 2) * Math.sin(Math.PI * part))
  // 44 is in radians a second, so about 7 trembles a second.
  const trembling = shape(voice, (time, part) => hill(0.35, 0.5)(time, part) * (0.88 + 0.12 * Math.sin(44 * time)))
  return mix([
    [trembling, 0],
    [breath(0.12, 700, 3000), seconds - 0.07, -24],
  ])
}

/** "Hm": a short breath, then a hum. */
const hm = (seconds, pitch) =>
  mix([
    [breath(0.13, 700, 3500), 0, -17],
    [shape(hum(seconds - 0.06, pitch), hill(0.4, 0.4)), 0.06],
  ])

/** A voice behind closed lips, lifted out of the depth that small loudspeakers don't play. */
function hum(seconds, pitch) {
  // The mouth stays still, so `part` isn't used. A tone 130 Hz away from 340 gets half the
  // strength of that resonance.
  const mouth = () => [
    [340, 130, 1],
    [1200, 300, 0.16],
    [2600, 400, 0.08],
  ]
  return peakAt(effect(throat(seconds, { pitch, mouth, rough: 0.012 }), 'bass -12 600'), -3)
}

/** A breath out with a little voice in it. */
const sigh = (who, seconds, tune) =>
  mix([
    [shape(peakAt(say(who, '/hh ah/', seconds, tune), -8), (_, part) => (1 - part) ** 1.3), 0],
    [breath(seconds, 600, 3000), 0, -14],
  ])

// This has to stay at the end: `round`, `breath`, `hm` and other helpers are constants, which
// can't be used before their own lines have run.
render(sounds)
