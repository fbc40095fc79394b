/**
 * Renders the sounds of things, water and the garden: `node scripts/sounds/effects.mjs` for all of them, or with the
 * names of some.
 */
import { loop } from './loop.mjs'
import { air, blip, dice, drops, hill, once, render, room, shape, struck, whoosh } from './synth.mjs'
import { effect, loudnessAt, mix, peakAt } from './tools.mjs'

/**
 * Each entry is a recipe that builds its sound only when called. Sounds that go round pass their
 * layers through `loop` and end in `loudnessAt`; sounds heard once end in `once`. A looped layer
 * already carries 0.1 s on both sides, so looped layers that are mixed all start at 0 to stay in
 * step.
 */
const sounds = {
  // Level 1

  /** Wind in the leaves, two birds that answer each other, a bee far away. */
  NatureAmbienceOne: () => {
    // Both waves fit whole times into 30 s (three of 10 s, five of 6 s), so the wind is as strong
    // at 30 s as at 0 and the blend joins equal levels. The value stays between 0.2 and 1.
    const gust = (time) =>
      0.6 + 0.25 * Math.sin((2 * Math.PI * time) / 10) + 0.15 * Math.sin((2 * Math.PI * time) / 6 + 1)
    const wind = shape(air(30.5, 'lowpass 900 highpass 280'), gust)
    // The leaves run 0.4 s ahead of the wind. The power deepens their lulls: 0.2 becomes about
    // 0.09, while 1 stays 1.
    const leaves = shape(air(30.5, 'highpass 2200 lowpass 6500'), (time) => gust(time + 0.4) ** 1.5)
    // The extra 0.5 s in both noises is what the blend uses up; `loop` throws if the sound is
    // shorter than period plus blend.
    const air30 = loop(
      mix([
        [peakAt(wind, -16), 0],
        [peakAt(leaves, -27), 0],
      ]),
      30,
      { blend: 0.5 },
    )
    const life = mix([
      [chirps([3100, 3700, 3300]), 3.2, -24],
      [chirps([2500, 2350]), 4.6, -28],
      [chirps([3300, 3900, 3500, 3900]), 11.4, -25],
      [chirps([2350, 2600, 2350]), 13.1, -28],
      [chirps([3100, 3700]), 20.3, -26],
      [chirps([2500, 2350]), 21.5, -29],
      [chirps([3100, 3500, 3900, 3300]), 26.2, -26],
      [bee(5), 15.2, -25],
    ])
    // The animals are laid over the finished loop and are not folded round, so they start at 0.1
    // to match its margin and must fall silent before it ends. The last syllable begins at about
    // 26.8 s, which leaves some three seconds for the room to fade.
    return loudnessAt(
      mix([
        [air30, 0],
        [room(life, 45, 80), 0.1, -3],
      ]),
      -34,
    )
  },

  /** A net through the air, and its cloth. */
  ButterflyCaught: () => {
    const swing = shape(
      whoosh(0.42, (part) => 1500 - 1050 * part, { width: 0.2 }),
      hill(0.35),
    )
    // The flutter multiplies the swell, giving about eight beats of cloth in 0.3 s.
    const cloth = shape(air(0.3, 'highpass 900 lowpass 4000'), (time, part) => hill(0.4)(time, part) * flap(time, 27))
    return once(
      mix([
        [peakAt(swing, -4), 0],
        [peakAt(cloth, -15), 0.14],
      ]),
      0.5,
      -25,
      0.08,
    )
  },

  /** A rope whips round and taps the ground. */
  swingloops: () => {
    const rope = shape(
      whoosh(0.38, (part) => 1900 - 1300 * part, { width: 0.12 }),
      hill(0.6),
    )
    return once(
      mix([
        [peakAt(rope, -5), 0],
        [peakAt(tap(190), -9), 0.37],
      ]),
      0.55,
      -25,
      0.06,
    )
  },

  /** Fine water on earth and leaves; it swells three times. */
  WaterflowSound: () => {
    // Three whole waves in 2.5 s, from 0.24 up to 1. The loop joins at the quietest point, and the
    // peaks fall at about 0.42, 1.25 and 2.08 s. Water and drops share this curve, so they swell
    // together.
    const swell = (time) => 0.62 - 0.38 * Math.cos((2 * Math.PI * 3 * time) / 2.5)
    const water = loop(shape(air(3, 'highpass 1500 lowpass 7000'), swell), 2.5, { blend: 0.5 })
    const patter = drops(2.5, { each: 260, low: 900, high: 4200, ringing: 0.005, thick: swell })
    const soil = drops(2.5, { each: 45, low: 350, high: 900, ringing: 0.01, seed: 4, thick: swell })
    // The drops need no blend: whatever still rings after 2.5 s is added to the beginning by
    // `loop`.
    return loudnessAt(
      mix([
        [peakAt(water, -21), 0],
        [loop(peakAt(patter, -6), 2.5), 0],
        [loop(peakAt(soil, -10), 2.5), 0],
      ]),
      -25,
      'loudest',
    )
  },

  /** A bone drops into a metal bin: clonk, rattle, lid. */
  DustbinSound: () => {
    const clonk = struck(
      [
        [310, 0.7, 0.09],
        [545, 0.9, 0.08],
        [870, 0.7, 0.07],
        [1390, 0.35, 0.05],
        [2150, 0.15, 0.03],
      ],
      0.6,
    )
    const rattle = struck(
      [
        [830, 1, 0.02],
        [1490, 0.6, 0.015],
        [2300, 0.3, 0.01],
      ],
      0.1,
    )
    const lid = struck(
      [
        [390, 1, 0.045],
        [720, 0.7, 0.05],
        [1210, 0.5, 0.05],
        [2060, 0.2, 0.04],
      ],
      0.4,
    )
    // One rattle is used three times, with gaps that shrink from 0.06 to 0.045 s and levels that
    // drop by 3, as when something bounces to rest. The tap shares the lid's start, so both are
    // heard as one blow.
    const bin = mix([
      [clonk, 0],
      [rattle, 0.14, -10],
      [rattle, 0.2, -13],
      [rattle, 0.245, -16],
      [lid, 0.4, -7],
      [tap(300), 0.4, -10],
    ])
    return once(room(effect(bin, 'lowpass 5000'), 18), 0.7, -23, 0.1)
  },

  /** A springy hop, then four paws. */
  JumpSound: () => {
    const spring = shape(
      blip(360, 820, 0.09, 0.21),
      (time, part) => hill(0.3)(time, part) * (1 + 0.3 * Math.sin(2 * Math.PI * 26 * time)),
    )
    // The paws land in two close pairs, 0.035 s apart within a pair and 0.05 s between them. Each
    // is higher and one step quieter than the one before: 420, 465, 510, 555.
    const paws = [0.3, 0.335, 0.385, 0.42].map((at, i) => [peakAt(tap(420 + 45 * i), -6), at, -i])
    return once(mix([[peakAt(spring, -6), 0], ...paws]), 0.5, -24, 0.03)
  },

  // Levels 2 to 5

  /** Plug out: bubbles get deeper and faster, then a slurp. */
  BathroomDrain: () => {
    const random = dice(3)
    const gurgles = []
    // The step uses the current gap before the gap shrinks by 5.5 percent: 0.11, then about 0.104,
    // then 0.098. The bubbles stop before 1.32 s, just ahead of the slurp at 1.36 s.
    for (let at = 0, gap = 0.11; at < 1.32; at += gap * (0.7 + 0.6 * random()), gap *= 0.945) {
      // Falls in a straight line from 520 at the start towards 250; halfway, at 0.66 s, it is 385.
      const deep = 520 - 270 * (at / 1.32)
      gurgles.push([blip(deep * (0.85 + 0.3 * random()), deep * 1.7, 0.035), at, -3 * random()])
    }
    const stream = shape(air(1.4, 'highpass 200 lowpass 900'), hill(0.6))
    // Squaring makes the rise slow at first and steep at the end: 380, then 755 halfway, then
    // 1880. The throb of 34 times a second moves the level between 0.3 and 1 of the hill.
    const slurp = shape(
      whoosh(0.36, (part) => 380 + 1500 * part ** 2, { width: 0.09 }),
      (time, part) => hill(0.75)(time, part) * (0.65 + 0.35 * Math.sin(2 * Math.PI * 34 * time)),
    )
    const drain = mix([
      [peakAt(mix(gurgles), -4), 0],
      [peakAt(stream, -18), 0],
      [peakAt(slurp, -5), 1.36],
    ])
    return once(room(drain, 20), 1.8, -23, 0.08)
  },

  /** Ears and fur flap twelve times a second, drops fly. */
  KebboShakeOne: () => {
    // Squaring narrows each beat, since half strength becomes a quarter. Twelve whole beats fit
    // the one-second loop, so the rhythm runs on across the seam.
    const flapping = (time) => flap(time, 12) ** 2
    const fur = loop(shape(air(1.25, 'highpass 180 lowpass 2600'), flapping), 1, { blend: 0.25 })
    // A beat of the fur peaks about 0.042 s after it starts, so a tap at 0.02 s lands while the
    // fur is still rising. Pitches alternate between 150 and 185 and levels go round in threes,
    // which keeps the twelve taps from sounding alike.
    const ears = Array.from({ length: 12 }, (_, i) => [peakAt(tap(150 + (i % 2) * 35), -8), i / 12 + 0.02, -(i % 3)])
    const spray = drops(1, { each: 130, low: 1200, high: 5000, ringing: 0.004, seed: 8 })
    return loudnessAt(
      mix([
        [peakAt(fur, -7), 0],
        [loop(mix(ears), 1), 0, -3],
        [loop(peakAt(spray, -10), 1), 0],
      ]),
      -25,
    )
  },

  /** A plip, then a soft splosh. */
  KebboWaterTwo: () => {
    const splosh = shape(air(0.4, 'highpass 350 lowpass 2600'), hill(0.15, 1.2))
    const splash = mix([
      [blip(650, 1250, 0.025), 0, -4],
      [peakAt(splosh, -9), 0.09],
      [blip(260, 480, 0.05), 0.1, -5],
      [peakAt(drops(0.35, { each: 40, low: 700, high: 2200, seed: 5 }), -9), 0.2],
    ])
    return once(room(splash, 14), 0.7, -24, 0.1)
  },

  /** A dry zip and two beeps. */
  CardSwipe: () => {
    // The fast flutter gives about 24 ridges in a quarter of a second. It dips only to 0.7, so the
    // zip stays one stroke and does not break into clicks.
    const zip = shape(
      air(0.25, 'highpass 1500 lowpass 6500'),
      (time, part) => hill(0.7, 0.6)(time, part) * (0.7 + 0.3 * flap(time, 95)),
    )
    const beep = (pitch) =>
      shape(
        struck(
          [
            [pitch, 1, 1],
            [pitch * 2, 0.12, 1],
          ],
          0.11,
        ),
        hill(0.3, 0.35),
      )
    // The second beep is a fourth above the first, as 1397 is four thirds of 1047.
    return once(
      mix([
        [peakAt(zip, -8), 0],
        [beep(1047), 0.34, -9],
        [beep(1397), 0.5, -9],
      ]),
      0.7,
      -25,
    )
  },

  /** A snap of the fingers, then a tiny star. */
  ZezidodIdiro: () => {
    const snap = mix([
      [shape(air(0.03, 'highpass 1200 lowpass 5500'), (_, part) => (1 - part) ** 3), 0],
      [
        struck(
          [
            [1500, 1, 0.006],
            [2350, 0.6, 0.005],
          ],
          0.05,
        ),
        0,
        -14,
      ],
    ])
    const ting = struck(
      [
        [2093, 1, 0.13],
        [4186, 0.2, 0.07],
        [5760, 0.08, 0.04],
      ],
      0.5,
    )
    return once(
      room(
        mix([
          [peakAt(snap, -2), 0],
          [ting, 0.17, -15],
        ]),
        12,
      ),
      0.6,
      -24,
      0.12,
    )
  },

  /** Four small soft claps. */
  ClapSound: () => {
    // The claps are a quarter of 1.833 s apart. From the last one round to the first it is also
    // 0.458 s (1.833 - 1.583 + 0.208), so the beat holds across the seam; a new period needs new
    // times.
    const claps = [0.208, 0.667, 1.125, 1.583].map((at, i) => {
      // The boosted pitch varies from clap to clap: 1000, 1260, 1130, 1000. The envelope rises
      // within 3 ms to avoid a click, then falls to about a third every 16 ms.
      const palms = shape(
        air(0.07, `highpass 500 lowpass 3200 equalizer ${1000 + 130 * ((i * 2) % 3)} 1.2q 10`),
        (time) => Math.min(1, time / 0.003) * Math.exp(-time / 0.016),
      )
      // The same noise is laid over itself 7 ms later and quieter, which thickens the clap without
      // being heard as a second one.
      return [
        mix([
          [peakAt(palms, -3), 0],
          [peakAt(palms, -3), 0.007, -5],
          [tap(320 + 20 * i), 0, -14],
        ]),
        at,
        [0, -1.5, -0.5, -2][i],
      ]
    })
    // The room comes before the loop so that its tail past 1.833 s is folded over the beginning.
    // After the loop, the tail would be missing at the start of each round.
    return loudnessAt(loop(room(mix(claps), 16), 1.833), -26, 'loudest')
  },

  /** Latch, creak, clunk. */
  DoorOpen: () => {
    const latch = () =>
      struck(
        [
          [1250, 1, 0.008],
          [2150, 0.6, 0.006],
          [480, 0.8, 0.012],
        ],
        0.08,
      )
    const random = dice(6)
    const creaks = []
    // The creak is a row of ticks so close that they merge into a rough tone. Without the random
    // part they are 7.5 ms apart at the ends and 4.5 ms in the middle, so the tone climbs from
    // about 133 to 222 ticks a second and sinks again.
    for (let at = 0; at < 0.3; at += 0.0075 - 0.003 * Math.sin((Math.PI * at) / 0.3) + 0.0006 * random()) {
      // The partials stay the same for each tick, so only the spacing bends the pitch. The level
      // follows the same arch, from -14 at the ends to -6 in the middle.
      creaks.push([
        struck(
          [
            [410, 1, 0.006],
            [930, 0.7, 0.004],
            [1600, 0.3, 0.003],
          ],
          0.03,
        ),
        at,
        -14 + 8 * Math.sin((Math.PI * at) / 0.3),
      ])
    }
    const clunk = struck(
      [
        [160, 0.7, 0.04],
        [390, 0.8, 0.03],
        [700, 0.6, 0.02],
      ],
      0.2,
    )
    const door = mix([
      [latch(), 0, -8],
      [latch(), 0.05, -12],
      [mix(creaks), 0.13, -4],
      [clunk, 0.52, -1],
      [latch(), 0.54, -11],
    ])
    return once(room(door, 18), 0.8, -24, 0.1)
  },

  /** Ding-dong on two metal bars. */
  BellSound: () => {
    // The upper partials are those of a free metal bar and not whole multiples of the pitch, which
    // makes it sound like metal. They also fade much sooner than the lowest one.
    const bar = (pitch) =>
      struck(
        [
          [pitch, 1, 0.55],
          [pitch * 2.76, 0.22, 0.16],
          [pitch * 5.4, 0.06, 0.05],
        ],
        2,
      )
    return once(
      room(
        mix([
          [bar(659.3), 0],
          [bar(523.3), 0.55],
        ]),
        25,
        40,
      ),
      2,
      -22,
      0.5,
    )
  },

  /** A squirt of air, then a thick splat. */
  GlueDrop: () => {
    const squirt = shape(
      air(0.22, 'highpass 900 lowpass 5000'),
      (time, part) => hill(0.3)(time, part) * (0.6 + 0.4 * flap(time, 46)),
    )
    const splat = mix([
      [peakAt(shape(air(0.12, 'highpass 150 lowpass 1300'), hill(0.1, 1.4)), -4), 0],
      [blip(330, 170, 0.03), 0, -3],
      [blip(420, 700, 0.012), 0.05, -10],
    ])
    // The squirt is over at 0.22 s, so a short silence sets off the splat at 0.29 s.
    return once(
      mix([
        [peakAt(squirt, -9), 0],
        [splat, 0.29],
      ]),
      0.6,
      -24,
      0.1,
    )
  },

  /** A small motor, and warm air that blows strongly three times. */
  HairDryerOne: () => {
    const blown = [
      [0, 0.8],
      [1.2, 2.1],
      [2.5, 3.3],
    ]
    // A ramp 0.12 s wide, centred on each end of the span: 0 at 0.06 s before `from`, 0.5 at
    // `from`, 1 at 0.06 s after it, and the reverse around `to`.
    const edge = (time, from, to) => Math.max(0, Math.min(1, (time - from) / 0.12 + 0.5, (to - time) / 0.12 + 0.5))
    // Strength lies between 0.45 and 1. The remainder makes the half second beyond the period
    // repeat the opening, so the blend lays like over like.
    const strong = (time) => 0.45 + 0.55 * Math.max(...blown.map(([from, to]) => edge(time % 3.333, from, to)))
    const wind = loop(shape(air(3.833, 'highpass 250 lowpass 2600 lowpass 4000'), strong), 3.333, { blend: 0.5 })
    // Rounds the pitch to a whole number of waves in the loop: 118 would make 393.29 waves, so it
    // becomes 393 / 3.333, about 117.9. Its multiples then fit too, and the motor loops without a
    // blend or a click.
    const hum = (pitch) => [Math.round(pitch * 3.333) / 3.333, 1]
    const [base] = hum(118)
    const motor = struck(
      [
        [base, 1, 99],
        [base * 2, 0.8, 99],
        [base * 3, 0.35, 99],
        [base * 6, 0.12, 99],
      ],
      3.333,
    )
    return loudnessAt(
      mix([
        [peakAt(wind, -6), 0],
        [loop(motor, 3.333), 0, -24],
      ]),
      -25.5,
      'loudest',
    )
  },

  /** Paws on the enamel of an empty tub. */
  JumpSoundWater: () => {
    const bonk = struck(
      [
        [240, 0.7, 0.08],
        [520, 1, 0.07],
        [830, 0.5, 0.05],
        [1370, 0.2, 0.03],
      ],
      0.5,
    )
    // Only the paws go through the room; the drips are added afterwards and stay dry.
    const tub = room(
      mix([
        [bonk, 0.1],
        [bonk, 0.145, -6],
      ]),
      45,
      35,
    )
    const single = [
      [blip(900, 1500, 0.014), 0.3, -15],
      [blip(1150, 1800, 0.012), 0.41, -18],
      [blip(800, 1300, 0.014), 0.49, -19],
    ]
    return once(mix([[peakAt(tub, -3), 0], ...single]), 0.6, -24, 0.08)
  },

  /** A puff of air, a wooden tock, a rattle. */
  PressTwo: () => {
    const puff = shape(air(0.09, 'highpass 600 lowpass 4000'), hill(0.25))
    const tock = struck(
      [
        [520, 1, 0.02],
        [870, 0.5, 0.014],
        [1480, 0.2, 0.008],
      ],
      0.2,
    )
    const rattle = struck(
      [
        [1700, 1, 0.006],
        [2600, 0.4, 0.004],
      ],
      0.04,
    )
    return once(
      room(
        mix([
          [peakAt(puff, -12), 0],
          [tock, 0.07],
          [rattle, 0.17, -19],
          [rattle, 0.205, -22],
          [rattle, 0.235, -25],
        ]),
        10,
      ),
      0.4,
      -26,
    )
  },

  /** One thick stream from the tap into a full tub. */
  ShowerSound: () => {
    // The two lowpass filters in a row cut the highs more steeply than one would, leaving a dull,
    // heavy stream. The drops above it come in two layers, a deep one that rings longer and a
    // higher, shorter one.
    const stream = loop(air(4.5, 'highpass 90 lowpass 700 lowpass 1500'), 4, { blend: 0.5 })
    const gurgle = drops(4, { each: 60, low: 210, high: 680, ringing: 0.028, seed: 2 })
    const bubbles = drops(4, { each: 70, low: 500, high: 1500, ringing: 0.012, seed: 9 })
    return loudnessAt(
      mix([
        [peakAt(stream, -13), 0],
        [loop(peakAt(gurgle, -4), 4), 0],
        [loop(peakAt(bubbles, -6), 4), 0],
      ]),
      -25.5,
      'loudest',
    )
  },

  /** Many fine jets on wet fur. */
  TapSound: () => {
    const jets = loop(air(4.5, 'highpass 1000 lowpass 6000'), 4, { blend: 0.5 })
    const patter = drops(4, { each: 320, low: 700, high: 3000, ringing: 0.004, seed: 7 })
    return loudnessAt(
      mix([
        [peakAt(jets, -10), 0],
        [loop(peakAt(patter, -9), 4), 0],
      ]),
      -26,
      'loudest',
    )
  },

  /** A tick with a little pop. */
  StickHitSound: () =>
    once(
      mix([
        [
          struck(
            [
              [1300, 1, 0.004],
              [2100, 0.4, 0.003],
            ],
            0.05,
          ),
          0,
          -6,
        ],
        [blip(420, 820, 0.012), 0.012],
      ]),
      0.15,
      -27,
      0.03,
    ),

  /** Soft wind without any tone. */
  SwishScreen: () =>
    once(
      shape(
        whoosh(0.4, (part) => 700 + 900 * Math.sin(Math.PI * part), { width: 0.7 }),
        hill(0.4),
      ),
      0.4,
      -26,
    ),
}

/**
 * A beat between 0 and 1 that starts at 0, so a sound shaped by it begins in silence. With 12
 * times a second the first peak is at 1/24 s. In a loop, `times` multiplied by the period must be
 * whole, or the beat jumps at the seam.
 */
const flap = (time, times) => 0.5 - 0.5 * Math.cos(2 * Math.PI * times * time)

/** Something soft on the ground. */
const tap = (pitch) =>
  mix([
    [
      struck(
        [
          [pitch, 1, 0.014],
          [pitch * 1.9, 0.3, 0.008],
        ],
        0.1,
      ),
      0,
    ],
    [shape(air(0.03, 'highpass 300 lowpass 2500'), (_, part) => (1 - part) ** 2), 0, -6],
  ])

/** A small bird: one slide a syllable, up or down. */
function chirps(pitches) {
  const song = pitches.map((pitch, i) => {
    // Even places slide up from 10 percent below, odd ones down from 12 percent above: 3100 starts
    // at 2790, and 3700 after it at 4144. Only the first channel is kept.
    const [note] = blip(pitch * (i % 2 ? 1.12 : 0.9), pitch, 0.04, 0.13)
    return [shape([note], hill(0.3)), i * 0.17]
  })
  // Brings each song to the same peak, so the levels in the calling mix compare directly however
  // many syllables it has.
  return peakAt(mix(song), 0)
}

/** It comes nearer and flies on. */
const bee = (seconds) => {
  // Whole multiples of 182 make a steady buzz, and the tremolo wavers it seven times a second.
  const wings = effect(
    struck(
      [
        [182, 1, 99],
        [364, 0.7, 99],
        [546, 0.4, 99],
        [728, 0.2, 99],
      ],
      seconds,
    ),
    'tremolo 7 25',
  )
  // The peak is set after shaping, because the hill changes the level.
  return peakAt(shape(wings, hill(0.5)), 0)
}

// Must stay below the helpers: `flap`, `tap` and `bee` are constants, and a recipe that ran before
// their lines would throw.
render(sounds)
