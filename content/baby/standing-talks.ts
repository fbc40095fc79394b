/*
 * Builds the clips in which the standing girl speaks: two questions with a hand at her chin, two
 * with a name plate held up, one of delight and one of scolding. Each builder first sets the
 * frames at which her head leans, then times hands, lips, bubble and sound against them, and
 * passes the lot to standing as differences from the girl at rest. Frames count from 0, so a clip
 * is one frame longer than its last frame number. On that last frame the clip tells its own cue.
 */
import { hush, loop, say, tell } from '../../controller/cues'
import { at, cut, key, type LayerSheet, type Place, part, type Sheet } from '../../library/sheet'
import type { Key } from '../../platform/track'
import { bubble } from './bubble'
import { acting, type Bearing, handDown, handWay, posture, upright } from './posture'
import { type Changes, eyesFor, restOf, type StandingDifference, standing, talking } from './standing'

/**
 * Front to back. "eyes" and "held" are not pieces of the girl but layers a clip adds under "with";
 * a clip without them takes the words out again. The replacements need the exact words and spaces,
 * for replace leaves the text as it was when nothing matches.
 */
const withEyes =
  'bubble eyes hair lips face frontHand frontForearm frontArm dress body held backHand backForearm backArm legs'

/** Her head leans over by this much, and she leans along with it. */
const nod = (frame: number, rotation: number, ease?: number): Bearing => {
  // 1.5 is the turn of her face at rest, so that rotation gives no shift. At -12.9 she is 14.4
  // away from it: x becomes -1.5 - 24.48 = -25.98 and y becomes -73.6 + 5.04 = -68.56. The
  // absolute value makes her head sink whichever way she leans.
  const by = rotation - 1.5
  return [frame, -1.5 + 1.7 * by, -73.6 + 0.35 * Math.abs(by), rotation, ease]
}
/**
 * Repeats a bearing at a later frame, which keeps her still in between; the ease is dropped
 * because nothing moves.
 */
const hold = ([, ...rest]: Bearing, frame: number): Bearing => [frame, rest[0], rest[1], rest[2]]

/** A pose of hand or forearm for a while. */
const posed = (pose: number, from: number, to: number, then: number): Key[] => [
  cut(from, { pose }),
  cut(to, { pose: then }),
]

/** She looks at Kebbo while she talks to him; in the end her eyes are at rest again. */
const lookingAtKebbo = (bearings: Bearing[], last: number, atLast: 'ahead' | 'kebbo'): LayerSheet[] => {
  const move = posture(...bearings)
  // The pairs of eyes must not overlap, so those on Kebbo stop one frame early when the resting
  // pair takes over on the last. That pair gets no motion, which fits because the head is upright
  // by then.
  const until = atLast === 'ahead' ? last - 1 : last
  return [
    ...eyesFor('kebbo', { on: [0, 8], run: 0 }, move),
    ...eyesFor('kebbo', { on: [9, 19], run: 7 }, move),
    ...eyesFor('kebbo', { on: [20, until] }, move),
    ...(atLast === 'ahead' ? eyesFor('ahead', { on: [last, last], run: 0 }) : []),
  ]
}

/** In the shop her bubble stands beside her head, over the shelves. */
const shopBubble = (sentence: number, grow: [number, number], fade: [number, number]): LayerSheet =>
  bubble('Mc_Zindle_Text_Step4', sentence, {
    from: [105.4, -85.7, 0.35],
    to: [0.75, 91.4, -82.7],
    mirrored: true,
    grow,
    ease: 1,
    fade,
  })

interface Asking {
  /**
   * Counted from 0 in Mc_Zindle_Text_Step4: 1 is "What's wrong, Kebbo?".
   */
  sentence: number
  /** Her fourth sway ends here; what follows comes eight frames apart. */
  raised: number
  /** She begins to lower her arm. */
  lowered: number
  done: string
  lips: [frame: number, pose: number][]
}

/** She asks Kebbo something, one hand at her chin. */
function asks(name: string, { sentence, raised, lowered, done, lips }: Asking): Sheet {
  const last = lowered + 9
  // Her head comes to rest 24 frames after raised and stays so until lowered, so lowered has to
  // come later than that: with 42 it is still from 66 to 91.
  const settled = nod(raised + 24, -9.4, 0.85)
  const bearings: Bearing[] = [
    nod(9, -3.4, -0.3),
    nod(20, -0.2, 1),
    nod(32, -2.2, 0.6),
    nod(raised, -12.9, 1),
    nod(raised + 8, -9.4, 1),
    nod(raised + 16, -10.6, -0.52),
    settled,
    hold(settled, lowered),
    upright(last),
  ]
  // Sound and lips start at 32, when the bubble is grown. The hand poses go back to 0 and 3, those
  // of the girl at rest, a few frames before the end, while the arm is still coming down.
  return standing(name, last + 1, {
    wears: 'shop',
    order: withEyes.replace('held ', ''),
    ...acting(
      bearings,
      handWay(
        'front',
        bearings,
        [9, 42.5, 113.6, 0],
        [32, 43, 114, 0],
        [raised, 2, 47, 28, 1],
        [raised + 8, 5, 45, 31, 1],
        [raised + 16, 3, 47, 28],
        [raised + 24, 5, 46, 30],
        [lowered, 5, 46, 30],
        handDown('front', last),
      ),
      {
        frontHand: { keys: posed(11, 37, last - 5, 0) },
        frontForearm: { keys: posed(4, 37, last - 4, 3) },
        lips: { keys: talking(...lips) },
      },
    ),
    with: {
      bubble: shopBubble(sentence, [25, 32], [lowered + 2, last]),
      eyes: lookingAtKebbo(bearings, last, 'ahead'),
    },
    actions: { 32: loop('DeridaDoru', 'talkSND'), [lowered]: hush('talkSND'), [last]: tell(done) },
  })
}

interface Showing {
  sentence: number
  lowered: number
  last: number
  /**
   * The talking sound stops here, in both clips one frame before the plate goes down.
   */
  hushed: number
  done: string
  lips: [frame: number, pose: number][]
  plate: string
  /**
   * Where the plate starts and where it returns to; the hand's way is measured from it as well.
   */
  from: Place
  /** Where the plate is at frames 9, 20 and 31. */
  ways: [Place, Place, Place]
  eases: [number, number, number]
}

/** She holds up a name plate for Kebbo to see. */
function shows(
  name: string,
  { sentence, lowered, last, hushed, done, lips, plate, from, ways, eases }: Showing,
): Sheet {
  const settled = nod(31, -6.1, 1)
  const bearings: Bearing[] = [nod(9, -3.4, 0.4), nod(20, -4.4, 1), settled, hold(settled, lowered), upright(last, 1)]
  // Slightly off the hand's usual resting place. It serves as start, as base for the grip and as
  // end, so the three have to stay the same or the hand jumps.
  const hand = { x: -69, y: 103.1 }
  // The hand moves by as much as the plate has moved from its start, so the two stay together. For
  // Mc_Frame_0 at frame 9 the plate goes from (-103, 107.5) to (-112.8, 69), which puts the hand
  // at (-78.8, 64.6). Its turn grows 25, 33, 41, and it shares the plate's eases.
  const gripped = ([9, 20, 31] as const).map((frame, index): [number, number, number, number, number] => {
    const { x = 0, y = 0 } = ways[index]
    return [frame, hand.x + x - (from.x ?? 0), hand.y + y - (from.y ?? 0), 25 + 8 * index, eases[index]]
  })
  const [, raisedX, raisedY, raisedTurn] = gripped[2]
  // Only the traits named in the first way are brought back, so the three ways should name the
  // same ones. One plate returns by rotation, the other by skewX and skewY; a trait that the start
  // doesn't give counts as 0.
  const back = Object.fromEntries(Object.keys(ways[0]).map((trait) => [trait, from[trait as keyof Place] ?? 0]))
  return standing(name, last + 1, {
    wears: 'shop',
    order: withEyes,
    ...acting(
      bearings,
      handWay('back', bearings, ...gripped, [lowered, raisedX, raisedY, raisedTurn], [last, hand.x, hand.y, 0, 1]),
      {
        backHand: { place: { ...restOf('backHand'), ...hand }, pose: 12 },
        lips: { keys: talking(...lips) },
      },
    ),
    with: {
      bubble: shopBubble(sentence, [0, 7], [lowered, last]),
      eyes: lookingAtKebbo(bearings, last, 'kebbo'),
      held: part(plate, from, {
        keys: [
          ...ways.map((way, index) => key([9, 20, 31][index], way, eases[index])),
          key(lowered),
          key(last, back, 1),
        ],
      }),
    },
    actions: { 7: loop('DeridaDoru', 'talkSND'), [hushed]: hush('talkSND'), [last]: tell(done) },
  })
}

/** How beautiful! She clasps her hands under her chin. */
function marvels(): Sheet {
  const bearings: Bearing[] = [nod(9, 9), nod(17, -2.7), upright(25), upright(57), upright(66)]
  // Both hands swing past their goal and settle: the front one goes to 7, then -2, then 2. They
  // rest there from 25 to 57, the same frames in which her head stays upright.
  const clasp = (side: 'front' | 'back', x: number, turn: number): Changes =>
    handWay(
      side,
      bearings,
      [9, x + 5, 32, turn, 1],
      [17, x - 4, 38, turn],
      [25, x, 35, turn],
      [57, x, 35, turn],
      handDown(side, 66, 0.42),
    )
  const arms = [clasp('front', 2, 30), clasp('back', -30, -60)]
  return standing('Babystnd_Wow_Ani_step04', 67, {
    wears: 'shop',
    looks: 'aside',
    order:
      'bubble firstEye secondEye frontHand frontForearm hair lips face frontArm dress body backHand backForearm backArm legs',
    ...acting(bearings, ...arms, {
      frontHand: { keys: posed(13, 5, 62, 0) },
      backHand: { keys: posed(11, 5, 62, 8) },
      lips: { keys: talking([3, 1], [9, 13], [12, 1], [22, 4], [25, 0], [30, 13], [36, 12], [41, 4], [47, 0]) },
    }),
    with: {
      bubble: bubble('Mc_Zindle_Text_Step4', 0, {
        from: [93.2, -34.4, 0.516],
        to: [0.85],
        mirrored: true,
        grow: [0, 9],
        ease: 0.91,
      }),
    },
    actions: { 9: say('RerozeVed'), 66: tell('wowSayDone') },
  })
}

/** So dirty! She points at Kebbo. */
function scolds(): Sheet {
  const leaned = nod(10, -2.7, 0.29)
  // The bearing at 43 has the same turn as the first one, so holding that one until 90 causes no
  // movement.
  const bearings: Bearing[] = [leaned, hold(leaned, 26), nod(35, -5.2), nod(43, -2.7), hold(leaned, 90), upright(99)]
  // The names are plain strings here, so the compiler doesn't notice a misspelt piece.
  const still: StandingDifference['change'] = Object.fromEntries(
    ['frontHand', 'frontForearm', 'frontArm', 'dress', 'body'].map((piece) => [piece, { alone: true }]),
  )
  // The girl's own two eyes are used here, hence their names in the order instead of "eyes". The
  // back hand changes its pose together with the point it turns about; at 94 it gets back pose 8
  // and the point of the resting girl.
  return standing('Babystnd34_sodirty__', 100, {
    wears: 'home',
    looks: 'feet',
    order: `bubble firstEye secondEye ${withEyes.replace('bubble eyes ', '').replace('held ', '')}`,
    ...acting(
      bearings,
      still,
      handWay(
        'back',
        [],
        [10, -98, 62, 25],
        [64, -98, 62, 25],
        [74, -104, 66, 17, 1],
        [90, -104, 66, 17],
        handDown('back', 99),
      ),
      {
        backHand: { keys: [cut(5, { pose: 5, regX: -4.1, regY: 0 }), cut(94, { pose: 8, regX: -10.2, regY: -10.9 })] },
        lips: {
          keys: talking(
            [10, 12],
            [17, 4],
            [26, 0],
            [35, 12],
            [43, 0],
            [50, 4],
            [60, 12],
            [70, 4],
            [80, 0],
            [90, 4],
            [99, 0],
          ),
        },
      },
    ),
    with: {
      bubble: bubble('Mc_Zindle_Text_Step1', 1, {
        from: [-66.5, -90.3, 0.446],
        to: [0.95, -48.6, -86.5],
        grow: [0, 6],
        ease: 1,
        fade: [92, 98],
      }),
    },
    actions: { 12: say('ZindlemessyTalk'), 99: tell('talking1AnimDone') },
  })
}

/**
 * The lips count in absolute frames: their first changes fall on 32, on raised and on each eighth
 * frame after it, so they have to be moved by hand when raised changes.
 */
export const standingTalks: Sheet[] = [
  asks('Babystnd34_say_step04', {
    sentence: 1,
    raised: 42,
    lowered: 91,
    done: 'watHappnTalkDone',
    lips: [
      [32, 4],
      [42, 12],
      [50, 9],
      [58, 4],
      [66, 0],
      [72, 4],
      [78, 0],
      [84, 4],
      [91, 0],
    ],
  }),
  asks('Babystnd34_say_step04uwanttoy', {
    sentence: 4,
    raised: 43,
    lowered: 109,
    done: 'uWantPinkToyDone',
    lips: [
      [32, 4],
      [43, 12],
      [51, 9],
      [59, 4],
      [67, 0],
      [73, 4],
      [79, 0],
      [85, 4],
      [91, 0],
      [98, 4],
      [104, 0],
    ],
  }),
  shows('Babystnd34_U_Like_Dis_step04', {
    sentence: 2,
    lowered: 66,
    last: 72,
    hushed: 65,
    done: 'displayFrame1Done',
    lips: [
      [9, 4],
      [15, 9],
      [20, 0],
      [25, 12],
      [31, 4],
      [35, 9],
      [40, 12],
      [45, 9],
      [51, 12],
      [56, 9],
      [61, 12],
      [66, 0],
    ],
    plate: 'Mc_Frame_0',
    from: at(-103, 107.5, 1, 1, 29.7),
    ways: [
      { x: -112.8, y: 69, rotation: 68.9 },
      { x: -127.4, y: 46.1, rotation: 75.6 },
      { x: -123.7, y: 56.8, rotation: 75.6 },
    ],
    eases: [0.4, 0, 1],
  }),
  shows('Babystnd34_Dis_Ones_step04', {
    sentence: 3,
    lowered: 59,
    last: 66,
    hushed: 58,
    done: 'displayFrame2Done',
    lips: [
      [9, 4],
      [15, 9],
      [20, 0],
      [25, 12],
      [31, 0],
      [35, 12],
      [40, 9],
      [45, 12],
      [55, 9],
      [59, 0],
    ],
    plate: 'mc_nameplatefliped',
    from: at(-92.1, 117.5, 1.568, 1.493, 0, 28.4, -153.5),
    ways: [
      { x: -112.5, y: 81.9, skewX: 57.1, skewY: -124.8 },
      { x: -128, y: 59.6, skewX: 63.4, skewY: -118.6 },
      { x: -121.2, y: 75.2, skewX: 60.3, skewY: -121.6 },
    ],
    eases: [0.4, 1, 1],
  }),
  marvels(),
  scolds(),
]
