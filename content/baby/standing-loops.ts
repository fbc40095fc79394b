/*
 * Makes the standing girl's looping clips, in which she breathes, keeps a look-out, sobs or laughs
 * in different clothes and with different things in her hands. A table of shifts says how far each
 * piece moves at the peak of a movement, and `loop` binds such a table to a length and a peak
 * frame. The resulting makers, such as `calm` or `sobbing`, take a name, the differences of one
 * clip and the resting place of the back hand, and pass it all to `standing`. Things she holds
 * carry keys of their own, so their peak and end frames must match those of the loop they are used
 * in.
 */
import { afterPasses, tell } from '../../controller/cues'
import { at, key, type Place, part, type Sheet } from '../../library/sheet'
import { bob, type Motion, type Piece, type Shifts, type StandingDifference, standing } from './standing'

/** The back hand hangs a little differently in each clip: where it rests, and how far it goes along. */
type Hand = [x: number, y: number, byX: number, byY: number]

/**
 * Only x and y of the back hand are replaced, so a turn in the table survives: `shake` with the
 * garden hand gives x -0.6, y -0.6 and still skews by 1.3. The result is a new object, which
 * matters because the tables are shared by many clips.
 */
const withHand = (shifts: Shifts, [, , x, y]: Hand): Shifts => ({ ...shifts, backHand: { ...shifts.backHand, x, y } })

/** Breathing, the head leaning over a little. */
const sway: Shifts = {
  firstEye: { x: 2.4, y: -1.7, skewX: 2.2, skewY: 2.2 },
  secondEye: { x: 2.5, y: 1.1, skewX: 2.2, skewY: 2.2 },
  hair: { x: 4.3, y: 0.2, skewX: 2.1, skewY: 2.2 },
  lips: { x: 0.8, y: -0.4, skewX: 2.2, skewY: 2.2 },
  face: { x: 3.3, y: 0.4, rotation: 2.2 },
  frontHand: { y: -0.8 },
  frontForearm: { y: -0.8 },
  frontArm: { y: -0.8 },
  dress: { y: -0.7 },
  body: { y: -0.8 },
  backForearm: { x: -0.2, y: -1.3 },
  backArm: { y: -1.3 },
}

/** On the look-out: higher, and leaning less. */
const lookOut: Shifts = {
  firstEye: { x: 1, y: -3.1, scaleY: -0.017, skewX: 1.3, skewY: 1.4 },
  secondEye: { x: 1.1, y: -1.4, scaleY: -0.017, skewX: 1.4, skewY: 1.3 },
  hair: { x: 2.2, y: -2.1, scaleY: -0.008, skewX: 1, skewY: 1.2 },
  lips: { x: 0.3, y: -2.9, scaleX: 0.027, scaleY: 0.018, skewX: 1.2, skewY: 1.1 },
  face: { x: 1.7, y: -2.2, scaleY: -0.01, rotation: 1.15 },
  frontHand: { y: -2, scaleY: 0.017 },
  frontForearm: { y: -1.9, scaleY: 0.019 },
  frontArm: { y: -2.5, scaleY: 0.011 },
  dress: { y: -1.4, scaleY: 0.018 },
  body: { y: -1.3, scaleY: 0.016 },
  backForearm: { y: -2 },
  backArm: { y: -2 },
}

/** Laughing shakes all of her. */
const shake: Shifts = {
  firstEye: { x: 4.5, y: -5.1, skewX: 3.1, skewY: 3.1 },
  secondEye: { x: 4.7, y: -1.2, skewX: 3.1, skewY: 3.1 },
  hair: { x: 7.2, y: -2.3, skewX: 3.1, skewY: 3 },
  lips: { x: 2.5, y: -3.1, skewX: 2.9, skewY: 3 },
  face: { x: 5.9, y: -2.1, rotation: 3.2 },
  frontHand: { y: -2.2, skewX: 1.7, skewY: 2 },
  frontForearm: { x: 1.3, y: -2.2, skewX: 1.7, skewY: 1.9 },
  frontArm: { x: 1.7, y: -2.5, skewX: 0.8, skewY: 0.5 },
  dress: { x: 1, y: -2, scaleY: 0.018, skewX: 0.6, skewY: 0.7 },
  body: { x: 0.8, y: -1.6, scaleY: 0.016, skewX: 0.7, skewY: 0.7 },
  backHand: { skewX: 1.3, skewY: 1.3 },
  backForearm: { x: 0.8, y: -3, skewX: 1.2, skewY: 1.2 },
  backArm: { x: 1.8, y: -2.7, skewX: 1.2, skewY: 1.2 },
}

/** A sob lifts head and shoulders. */
const heave: Shifts = {
  firstEye: { x: 4, y: -4.9, skewX: 2.9, skewY: 2.8 },
  secondEye: { x: 4, y: -2.1, skewX: 2.9, skewY: 2.9 },
  hair: { x: 6.3, y: -2.8, skewX: 2.4, skewY: 2.4 },
  lips: { x: 2.8, y: -4.2, scaleY: -0.188, skewX: 1.1, skewY: 1.2 },
  face: { x: 5.1, y: -2.3, rotation: 2.5 },
  frontHand: { y: -2.3, scaleY: 0.017 },
  frontForearm: { y: -3, scaleY: 0.019 },
  frontArm: { y: -3.7, scaleY: 0.021 },
  dress: { y: -2.3, scaleY: 0.028 },
  body: { y: -2.1, scaleY: 0.016 },
  backHand: { skewX: 0.5, skewY: 0.5 },
  backForearm: { x: 0.3, y: -4.1, skewX: 0.4, skewY: 0.4 },
  backArm: { x: 0.7, y: -4, skewX: 0.4, skewY: 0.5 },
}

/**
 * Taken whenever a clip names no hand of its own.
 */
const garden: Hand = [-70.9, 102, -0.6, -0.6]
/**
 * Rests 0.4 further right than the garden hand. Clips that need this rest with another travel
 * write out all four numbers.
 */
const shop: Hand = [-70.5, 102.1, -0.5, -1.4]
/**
 * Goes straight up, by 1.2, with nothing sideways. Clips with a name plate rest their hand at the
 * same spot, whatever she wears.
 */
const counter: Hand = [-69, 103.1, 0, -1.2]

/**
 * `loving` has this shape too, so it can wrap `laughing` and still be called like the rest. A hand
 * left out there arrives as undefined, and the garden default still applies.
 */
type Loop = (name: string, difference?: StandingDifference, hand?: Hand) => Sheet

/** A loop of one movement; whatever she holds goes along with it. */
const loop =
  (frames: number, there: number, shifts: Shifts, base: StandingDifference = {}): Loop =>
  (name, difference = {}, hand = garden) =>
    standing(name, frames, {
      ...base,
      ...difference,
      move: difference.move ?? bob(there, frames - 1, withHand(shifts, hand)),
      change: {
        ...base.change,
        ...difference.change,
        backHand: { place: { ...atRest, x: hand[0], y: hand[1] }, ...difference.change?.backHand },
      },
    })

/**
 * The zeros are only placeholders: `loop` puts the hand's x and y over them and keeps scale and
 * turn. It is read when a maker is called, not when it is defined, so it may stand below `loop`
 * but has to come before `standingLoops`.
 */
const atRest: Place = at(0, 0, 1.144, 1.144, 0, 8.5, -171.5, -10.2, -10.9)

/**
 * 24 frames run from 0 to 23, with the peak on 11. Anything she holds in such a clip therefore
 * uses 11 and 23 in its keys.
 */
const calm = loop(24, 11, sway)
/**
 * Peak on 12, end on 24. The looks and lips given here are defaults that a single clip can
 * override.
 */
const watching = loop(25, 12, lookOut, { looks: 'watching', lips: 1 })
/**
 * Moves exactly as `watching` does; only the eyes and the lips differ.
 */
const tense = loop(25, 12, lookOut, { looks: 'tense', lips: 3 })
/**
 * The lips get a new place as well as a pose, so they go through `change`. `loop` merges changes
 * piece by piece, which lets a clip with `gripping` alter the back hand and still keep these lips.
 */
const sobbing = loop(20, 9, heave, {
  looks: 'sobbing',
  change: {
    lips: { place: at(-19.2, -9.7, 1.455, 1.278, 0, 16.9, -165), pose: 3 },
  },
})
/**
 * `basketLaugh` has this timing, 6 and 12, written into it; change the length here and it has to
 * follow.
 */
const laughing = loop(13, 6, shake, { lips: 1 })
/**
 * The same shake spread over 17 frames, with the peak on 8 instead of 6, so it runs slower.
 */
const longLaugh = loop(17, 8, shake, { lips: 1 })

/**
 * One picture four times, in different sizes and turns and without keys of its own. `loving` sets
 * `before` after spreading the difference, so these hearts replace anything a caller puts there.
 */
const hearts = [
  part('Heart01', at(-10.6, -26.5, 0.567, 0.639, 0, -13, 157.4)),
  part('Heart01', at(-8, -4.3, 0.51, 0.589, 0, 32.4, -150.3)),
  part('Heart01', at(-39.1, -11.6, 0.503, 0.599, 0, -88.7, 91.3)),
  part('Heart01', at(3.4, -13.7, 0.305, 0.352, 0, 28.9, -152.1)),
]
/** Laughing with hearts: a level is over. */
const loving: Loop = (name, difference, hand) => laughing(name, { ...difference, before: { firstEye: hearts } }, hand)

/**
 * Piece names separated by spaces, as `without` takes them. They are left out because the book
 * picture already has arms, which would otherwise show twice.
 */
const bothArms = 'frontHand frontForearm frontArm backHand backForearm backArm'
/** Both hands hold an open book; the arms are part of its picture. */
const book = (peak: number, end: number, x: number, y: number) =>
  part('Mc_Wid_Book0', at(-11.4, 62.6), { keys: [key(peak, { x, y }), key(end, { x: -11.4, y: 62.6 })] })
/**
 * Moves in y only, between its rest at 117.5 and the height given. With (6, 12, 113.6) it is 3.9
 * higher on frame 6 and back on 12, in step with `laughing`; the tense clip uses 12 and 24, the
 * sobbing one 9 and 19.
 */
const namePlate = (peak: number, end: number, y: number) => ({
  backHand: part('mc_nameplatefliped', at(-92.1, 117.5, 1.568, 1.493, 0, 28.4, -153.5), {
    keys: [key(peak, { y }), key(end, { y: 117.5 })],
  }),
})
/**
 * Adds a pose and no place, so the hand still rests where the clip's `Hand` says. Spread into a
 * difference it sets the whole `change`, so further changes in the same clip would have to be
 * merged with it.
 */
const gripping = { change: { backHand: { pose: 12 } } }

/** A basket held before her with both hands. */
const basketArms: StandingDifference['change'] = {
  frontHand: { place: at(29.9, 116.5, 1.204, 1.173, 0, 46.9, -133.1, -0.5, -13.4) },
  frontForearm: { place: at(60.4, 75.4, 1.094, 1.366, 0, 32.1, -147.1, -0.1, -24.9) },
  backHand: { place: at(-70.1, 94.5, 1.144, 1.144, 0, -3.2, 176.8, -10.1, -10.9) },
  backForearm: { place: at(-45.7, 68.8, 0.994, 0.849, 0, 32.6, -146.6, -1.9, -25.5) },
  backArm: { place: at(-31.6, 30.4, 0.942, 0.992, 0, 21.5, 15.9, 0.1, -25.4) },
}
/**
 * The keys of the basket clips repeat its 83.7 as a plain number. Move the basket here and they
 * must move too, or it jumps back to the old height.
 */
export const basketPlace = at(-21.4, 83.7, 1.578, 1.346, 0, 0, 0, 0, -0.5)
/**
 * `up` is how far the basket rises: with the default 1.2 it goes from 83.7 to 82.5 at the peak and
 * returns by `end`. The keys leave x alone.
 */
const basket = (what: string, peak: number, end: number, up = 1.2) => ({
  frontArm: part(what, basketPlace, { name: 'basketMc', keys: [key(peak, { y: 83.7 - up }), key(end, { y: 83.7 })] }),
})

/** Laughing with the basket, only her head shakes; arms and basket go up and down. */
const basketLaugh: Motion = (piece, rest) => {
  // These pieces swap their share of `shake` for a plain lift of 3.5, close to the basket's own
  // 3.4 (83.7 to 80.3), so the hands stay on it. Pieces not listed, `backArm`, `dress` and `body`
  // among them, follow `shake`. As `move` is given, `loop` skips its own `bob`, and the travel in
  // `Hand` has no effect.
  const carrying: Piece[] = ['frontHand', 'frontForearm', 'frontArm', 'backHand', 'backForearm']
  return bob(6, 12, carrying.includes(piece) ? { [piece]: { y: -3.5 } } : shake)(piece, rest)
}

/**
 * A clip with a held thing has to repeat the timing of its maker: `calm` goes with 11 and 23,
 * `tense` with 12 and 24, `sobbing` with 9 and 19, `laughing` with 6 and 12. Actions sit on the
 * last frame, 23 for `calm` and 14 for the 15-frame look into the basket, so changing a length
 * means moving them as well. `basketArms` brings a full place for the back hand, which wins over
 * the resting place in `Hand`; in the calm basket clips its travel still counts.
 */
export const standingLoops: Sheet[] = [
  // Calm, looking here and there.
  calm('Babystnd34normal'),
  calm('Babystnd34normal_01', { wears: 'gardenToo' }),
  calm('Babystnd34normal_step03', { wears: 'home' }, [-70.9, 102, 0.6, -1.8]),
  calm('Babystnd34normal_Look_atladdown', { looks: 'ground' }, [-70.9, 102, -0.4, -1.1]),
  calm('Babystnd34normfghgfh', { wears: 'home', looks: 'feet' }, [-70.9, 102, 0.8, -2.1]),
  calm('Babystnd34normal_Look_at_Kebbo', { wears: 'homeToo', looks: 'kebbo' }, [-70.9, 102, 0.3, -1.7]),
  calm('Babystnd34lookatkebbo', { wears: 'home', looks: 'kebbo' }, [-70.9, 102, -0.3, -0.9]),
  calm('Babystnd34normal_laughbone', { wears: 'home', looks: 'kebbo', lips: 1 }, [-70.9, 102, 0, -0.9]),
  calm('Babystnd34lookatyelva', { wears: 'home', looks: 'door' }, [-70.9, 102, 0, -1.3]),
  calm('Babystnd34norma_Wid_Bagl_step03', { wears: 'shop' }, [-70.9, 102, -0.4, -0.9]),
  calm('Babystnd34normal_step04', { wears: 'shop' }, shop),
  calm(
    'Babystnd34lookbackkebbo',
    { wears: 'shop', looks: 'aside', actions: { 23: afterPasses('loopCntH', 2, tell('lookAtGrdKebboDone')) } },
    [-70.5, 102.1, -0.5, -0.9],
  ),
  calm('Babystnd34lookatfloorkebbo', { wears: 'shop', looks: 'kebbo' }, [-70.5, 102.1, 0, -1.4]),
  calm('Babystnd34_Wid_Book0_step04', {
    wears: 'shop',
    without: bothArms,
    before: { lips: book(11, 23, -11.4, 61.8) },
  }),
  calm('Babystnd34_Wid_Bag', { wears: 'counter' }, counter),
  calm('Babystnd34normal_step04_', { wears: 'counter', looks: 'door' }, counter),
  calm('Babystnd34_Wlookatcashoesr', { wears: 'counter', looks: 'door' }, counter),

  // Looking out for somebody.
  watching('Babystnd34watch'),
  watching('Babystnd34watch_01', { wears: 'gardenToo' }),
  watching('Babystnd34watch_step03', { wears: 'home' }, [-70.9, 102, 0.6, -2.3]),
  watching('Babystnd34watch_step04', { wears: 'shop' }, shop),

  // Tense.
  tense('Babystnd34tense', {}, [-70.9, 102, -0.1, -1.3]),
  tense('Babystnd34tense_01', { wears: 'gardenToo' }, [-70.9, 102, -0.1, -1.3]),
  tense('Babystnd34tense_step03', { wears: 'home' }, [-70.9, 102, 0.9, -2.8]),
  tense('Babystnd34tense_step04', { wears: 'shop' }, shop),
  tense('Babystnd34tense_step0400', { wears: 'shop', before: namePlate(12, 24, 115.5), ...gripping }, counter),
  tense('Babystnd34tense_wid_Book', {
    wears: 'shop',
    without: bothArms,
    before: { hair: book(12, 24, -11.1, 60.6) },
  }),
  tense('Babystnd34tense_wid_Book0', { wears: 'counter' }, counter),

  // Sobbing.
  sobbing('Babystnd34sobing', {}, [-70.9, 102, -0.7, -3.6]),
  sobbing('Babystnd34sobing_01', { wears: 'gardenToo' }, [-70.9, 102, -0.7, -3.6]),
  sobbing('Babystnd34sobing_step03', { wears: 'home' }, [-70.9, 102, 0.3, -4.6]),
  sobbing('Babystnd34sobing_step04', { wears: 'shop' }, [-70.5, 102.1, -0.5, -3.9]),
  sobbing(
    'Babystnd34sobing_step04_002',
    { wears: 'shop', before: namePlate(9, 19, 113.9), ...gripping },
    [-69, 103.1, -0.1, -4.2],
  ),
  sobbing('Babystnd34sobing_bag', { wears: 'counter' }, [-69, 103.1, -0.1, -4.2]),
  sobbing('Babystnd34sobing_Wid_Book', {
    wears: 'shop',
    without: bothArms,
    before: { secondEye: book(9, 19, -11.2, 59) },
  }),

  // Laughing.
  longLaugh('Babystnd34laugh', {}, [-70.9, 102, 0, -2.8]),
  longLaugh('Babystnd34laugh_01', { wears: 'gardenToo' }, [-70.9, 102, 0, -2.8]),
  laughing('Babystnd34laugh_step03', { wears: 'shop' }, [-70.5, 102.1, -0.5, -2.9]),
  laughing(
    'Babystnd34laugh_step04',
    { wears: 'shop', looks: 'kebbo', before: namePlate(6, 12, 113.6), ...gripping },
    [-69, 103.1, 0.1, -3.4],
  ),
  laughing('Babystnd34laugh_With_Basket', {
    move: basketLaugh,
    change: basketArms,
    before: {
      frontArm: part('mc_basket_flowers_Randamcopy', basketPlace, {
        pose: 6,
        keys: [key(6, { y: 80.3 }), key(12, { y: 83.7 })],
      }),
    },
  }),
  laughing('Babystnd34laug_Look_at_Kebbo', { wears: 'home', looks: 'feet' }, [-70.9, 102, 1.6, -4.7]),
  laughing('Babystnd34happylaughatyelva', { wears: 'home', looks: 'door' }, [-70.9, 102, 0.3, -3.5]),
  loving('Babystnd34happyhartgfdg_01', { wears: 'home' }, [-70.9, 102, 0, -2.8]),
  loving('Babystnd34happyhartgfdg', { wears: 'homeToo' }, [-70.9, 102, 0, -2.8]),
  loving('Babystnd34happyhart', { wears: 'homeToo' }, [-70.5, 102.1, 0, -3.7]),
  loving('Babystnd34happyhart_wid_bag0', { wears: 'counter' }, [-69, 103.1, 0.1, -3.4]),
  loving('Babystnd34happyhart_wid_bag', { wears: 'shop' }, [-70.9, 102, 0.3, -2.8]),

  // With the basket, and looking after somebody.
  calm('Babystnd34_Basket', {
    change: basketArms,
    before: basket('mc_basket_flowers_Randamcopy2', 11, 23),
  }),
  calm('Babystnd34_Basketcopyxxdgf', {
    looks: 'tenseAhead',
    lips: 3,
    change: basketArms,
    before: basket('mc_basket_flowers_Randamcopy2', 11, 23),
  }),
  calm('Babystnd34_BasketcopyDSFDSF', {
    looks: 'sobbingAhead',
    lips: 3,
    change: basketArms,
    before: basket('mc_basket_flowers_Randamcopy2', 11, 23),
  }),
  loop(
    15,
    7,
    sway,
  )('Babystnd34_Basket_Look_at_Basket', {
    looks: 'basket',
    change: basketArms,
    before: basket('mc_basket_flowers_Randam', 7, 14),
    actions: { 14: tell('lookAtBowlDone') },
  }),
  calm('Babystnd3_Look_at_Prani', { looks: 'hedgehog' }, [-70.9, 102, 0.8, -1.9]),
  calm('Babystnd3_Look_at_butterfly', {
    looks: 'up',
    lips: 1,
    actions: { 23: afterPasses('loopCntH', 2, tell('lookAtBttrFlyDone')) },
  }),
]
