/** Renders the voice of Kebbo, the puppy: `node scripts/sounds/puppy.mjs`, or with the names of some sounds. */
import { air, drops, hill, once, render, room, shape, throat, whoosh } from './synth.mjs'
import { effect, mix, peakAt } from './tools.mjs'

const sounds = {
  /** Crouches with a tiny growl, then one bright woof. */
  KebboBarkOne: () => {
    const growl = throat(0.24, {
      pitch: (part) => 105 + 40 * part,
      mouth: () => [
        [420, 160, 1],
        [1150, 250, 0.35],
      ],
      rough: 0.12,
    })
    const woof = throat(0.17, {
      // part ** 0.7 brings the top of the cry forward: the pitch climbs from 330 to 660 at about
      // 0.37 of the way, then has longer to fall back to 330.
      pitch: (part) => 330 + 330 * Math.sin(Math.PI * part ** 0.7),
      mouth: (part) => [
        [620 + 500 * Math.sin(Math.PI * part), 220, 1],
        [1750, 350, 0.55],
        [3100, 500, 0.2],
      ],
      rough: 0.05,
    })
    const puff = shape(air(0.16, 'highpass 500 lowpass 3500'), hill(0.2))
    // The woof and its puff start together at 0.26, just after the growl's 0.24 seconds are over;
    // a longer growl would run into them.
    const bark = mix([
      [peakAt(shape(growl, hill(0.7)), -15), 0],
      [peakAt(shape(woof, hill(0.22, 0.6)), -3), 0.26],
      [peakAt(puff, -17), 0.26],
    ])
    return once(room(bark, 14), 0.65, -20, 0.12)
  },

  /** Three licks with silence between them. */
  KebboLickOne: () => {
    const lick = (seed) => {
      const wet = whoosh(0.19, (part) => 650 + 1100 * part ** 1.5, { width: 0.12, seed })
      // The flutter swings between 0.2 and 1, so it alone never silences the tongue. Seed 1 gives
      // 32 swings a second, seed 3 gives 34.
      const tongue = shape(
        peakAt(wet, -6),
        (time, part) => hill(0.25)(time, part) * (0.6 + 0.4 * Math.sin(2 * Math.PI * (31 + seed) * time)),
      )
      return mix([
        [tongue, 0],
        [peakAt(drops(0.13, { each: 90, low: 700, high: 2400, ringing: 0.006, seed }), -8), 0.02],
      ])
    }
    const licks = mix([
      [shape(lick(1), fadeOutAt(0.2)), 0],
      [shape(lick(2), fadeOutAt(0.2)), 0.3, -1],
      [shape(lick(3), fadeOutAt(0.2)), 0.6, -1],
    ])
    return once(licks, 0.8, -24, 0.01)
  },

  /** A doubtful whimper through the nose that falls, then a grumble. */
  KebboNegativeExpression: () => {
    const whimper = throat(0.42, {
      // The wobble counts in parts of the whimper, not in seconds: 3.2 swings however long it
      // lasts, 14 up and down around a fall from 690 to 430.
      pitch: (part) => 690 - 260 * part ** 1.4 + 14 * Math.sin(2 * Math.PI * 3.2 * part),
      mouth: () => [
        [480, 260, 1],
        [1500, 300, 0.12],
      ],
    })
    const grumble = throat(0.26, {
      pitch: (part) => 190 - 60 * part,
      mouth: () => [
        [380, 150, 1],
        [1000, 220, 0.4],
      ],
      rough: 0.1,
    })
    const doubt = mix([
      [peakAt(shape(whimper, hill(0.35, 0.6)), -8), 0],
      [peakAt(shape(grumble, hill(0.3)), -6), 0.42],
    ])
    return once(room(effect(doubt, 'lowpass 4500'), 12), 0.75, -21, 0.08)
  },
}

/**
 * Full until 0.02 before the end, then a straight line to 0: with 0.2 it gives 1 at 0.18 and 0.5
 * at 0.19. Licks start 0.3 apart, which leaves 0.1 of silence. This must stand above the render
 * call, since a const can't be read before its line has run.
 */
const fadeOutAt = (end) => (time) => Math.max(0, Math.min(1, (end - time) / 0.02))

render(sounds)
