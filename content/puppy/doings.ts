/*
 * Builds the puppy's single performances: digging up a bone, taking a teddy from a basket, shaking
 * his head and licking a paw. Each is a call of puppy with a frame count, changes to the standing
 * pieces and a motion that turns a piece and its starting place into keys. The motions come from
 * stations, which pairs a list of frames with a list of poses for each piece, so both lists must
 * have the same length. Mouth and eye poses, extra parts and actions are timed by separate frame
 * numbers that have to agree with those stations.
 */
import { done } from '../../controller/callbacks'
import { say, send, tell } from '../../controller/cues'
import { act } from '../../controller/scene'
import { at, cut, key, type LayerSheet, type Place, part, type Sheet } from '../../library/sheet'
import type { Key } from '../../platform/track'
import { type Motion, type Piece, puppy, stations } from './standing'

/**
 * Three digs of 24 frames end at frame 72, the last of the 73 in dog_Startdigging. If either
 * number changes, the clip's length, the clods, the heap's poses and the actions must move too.
 */
const digs = 3
const dig = 24

/** He begins to dig with his head down. */
const headDown: Partial<Record<Piece, Place>> = {
  head: at(33.4, -12.2, 1, 1, 23.1),
  eyes: at(37.6, -0.4, 1, 1, 23.1),
  mouth: at(32.9, 20.4, 1, 1, 23.1),
  ear: at(15.5, -26, 0.329, 0.329, 0, 20.4, -159.6, -37.4, 33.4),
  farEar: at(71.6, -13.7, 0.329, 0.329, 27.9),
}

/**
 * Sets rotation to 0 because head, eyes and mouth are rotated by 15.8 at the station before, while
 * this pose turns them by skew.
 */
const deep = { rotation: 0, scaleX: 0.99, scaleY: 0.96, skewX: 34.6, skewY: 31.4 }
/**
 * This lean, bent and kicking belong to the first, second and third station of a dig. Body and
 * hind legs share them, so the trunk and its legs tilt together; the far foreleg takes only the
 * first and third.
 */
const stretched = { scaleY: 1.05, skewX: 2.7 }
const bent = { scaleX: 1.02, skewY: 10.3 }
const kicking = { scaleY: 1.01, skewX: 6.6 }

/** Paw forward, head to the ground, paw kicked back, and up again; then once more. */
const digging: Motion = (piece, start) => {
  // Gives the keys of one dig that begins at the given frame: 24 yields stations at 30, 36, 42 and
  // 48. The last station falls on the frame where the next dig starts, so the digs join without a
  // gap.
  const once = (from: number): Key[] =>
    stations(
      [
        [from + 6, 0.6],
        [from + 12, 0.6],
        [from + 18, 0.8],
        [from + 24, 0.6],
      ],
      {
        head: [
          { rotation: 15.8, x: 30.3, y: -17.7 },
          { ...deep, x: 35.4, y: 6.1 },
          { rotation: 29.5, x: 36.9, y: -11.9 },
          {},
        ],
        eyes: [
          { rotation: 15.8, x: 36, y: -6.5 },
          { ...deep, x: 37.5, y: 17.8 },
          { rotation: 29.5, x: 39.8, y: 0.3 },
          {},
        ],
        mouth: [
          { rotation: 15.8, x: 33.9, y: 14.8 },
          { ...deep, x: 29.4, y: 36.2 },
          { rotation: 29.5, x: 32.8, y: 20.4 },
          {},
        ],
        nearForeleg: [
          { scaleY: 0.85, rotation: -33, x: 7.4, y: 41.4 },
          {},
          { scaleY: 1.01, skewX: 70.5, skewY: 63.9, x: -6.5, y: 40.2 },
          {},
        ],
        body: [{ ...stretched, x: -0.2, y: 24.6 }, { ...bent, x: -1.9, y: 32.7 }, { ...kicking, x: 0.9, y: 26 }, {}],
        tail: [
          { scaleY: 1.05, skewX: -11.7, skewY: -14.4, x: -28.5, y: 4.4, regX: 7.6 },
          { scaleX: 1.02, scaleY: 0.99, skewX: 15, skewY: 10.3, x: -28.5, y: 8.5 },
          { scaleY: 1.16, skewX: -14.3, skewY: -10.7, x: -28.7, y: 5.1, regX: 7.6 },
          {},
        ],
        nearHindLeg: [
          { ...stretched, x: -32.3, y: 36.6 },
          { ...bent, x: -33.3, y: 38.4 },
          { ...kicking, x: -31.8, y: 37.5 },
          {},
        ],
        farHindLeg: [
          { ...stretched, x: -17.3, y: 35.5 },
          { ...bent, x: -18.5, y: 40.1 },
          { ...kicking, x: -16.9, y: 36.4 },
          {},
        ],
        farForeleg: [{ ...stretched, x: 19.6, y: 45.2 }, {}, { ...kicking, x: 19.5, y: 45.7 }, {}],
        ear: [
          { skewX: 13.2, skewY: -166.8, x: 10.9, y: -29.1, regY: 33 },
          { scaleX: 0.33, scaleY: 0.31, skewX: 31.8, skewY: -151.1, x: 20.1, y: -9.6, regX: -37.3 },
          { scaleX: 0.33, scaleY: 0.33, skewX: 26.8, skewY: -153.1, x: 20.7, y: -27.6, regX: -37.3 },
          {},
        ],
        farEar: [
          { rotation: 20.6, x: 68, y: -24 },
          { rotation: 0, scaleX: 0.32, scaleY: 0.32, skewX: 39.5, skewY: 36.1, x: 73.2, y: 11 },
          { rotation: 34.3, scaleX: 0.33, scaleY: 0.33, x: 75, y: -9.1 },
          {},
        ],
      },
    )(piece, start)
  // The digs start at 0, 24 and 48, so the joined keys stay in order of time.
  return Array.from({ length: digs }, (_, index) => once(index * dig)).flat()
}

/** A clod flies from under his paw to the heap, which takes it over. */
const clod = (what: string, from: Place, to: Place, first: number, last: number): LayerSheet =>
  part(what, from, { on: [first, last], keys: [key(first), key(last, to)] })

/**
 * Each clod ends its flight one frame before the heap shows it: the flights end at 17, 42 and 66,
 * and the heap appears at 18 and changes pose at 43 and 67. The pictures follow the order in which
 * mc_soil adds them: sdfgvsdfg, fghgfh, hfg. The landing places allow for the heap's mirroring and
 * scale; hfg lies at -13.9 within it, which gives x = -36.6 + 13.9 × 3.047, about 5.8, close to
 * the flight's end at 6.4.
 */
const digsUpBone = puppy('dog_Startdigging', 73, {
  coat: 'garden',
  mouth: 8,
  eyes: 'dogeyenormalcopy2_1',
  change: Object.fromEntries(Object.entries(headDown).map(([piece, place]) => [piece, { place }])),
  move: digging,
  order: 'heap nearHindLeg nearForeleg ear mouth eyes head body tail farHindLeg farForeleg farEar flying',
  with: {
    heap: part('mc_soil', at(-36.6, 61.4, 3.047, 3.047, 0, 0, 180), {
      pose: 0,
      on: [18, 72],
      keys: [cut(43, { pose: 1 }), cut(67, { pose: 2 })],
    }),
    flying: [
      clod(
        'fghgfh',
        at(-0.3, 58.8, 1.22, 1.942, 0, 11.5, -168.5),
        { x: -36.2, y: 56.1, scaleX: 2.88, scaleY: 2.88, skewX: 10.7, skewY: -169.3 },
        36,
        42,
      ),
      clod('hfg', at(10.4, 58.6, 1.363), { x: 6.4, y: 56.9, scaleX: 2.63, scaleY: 2.63 }, 60, 66),
      clod('sdfgvsdfg', at(-2.5, 65.6), { x: -39.5, y: 68.6, scaleX: 2.27, scaleY: 2.4 }, 12, 17),
    ],
  },
  actions: {
    18: send('zindle2', 'noSayingAnim'),
    // Runs on the last frame, when the third dig is over and the heap has had its final pose since
    // frame 67, so nothing here is cut short by what these calls start.
    72: () => {
      act('soilMc', 1)
      act('kebbo', 'normal1')
    },
  },
})

/**
 * Frame 9 is the moment of the grab: the basket changes pose, the teddy appears and the head jumps
 * to a new angle, so these three must stay on the same frame. Body, tail and forelegs repeat their
 * pose at 7 and 9, which holds them still across that jump and keeps one entry per station. The
 * teddy's bare key at 9 marks where its own movement begins; it then travels until 17 along with
 * the head. The end is reported at 21, after four frames of rest.
 */
const takesTeddy = puppy('dog_Pickup_D_Toy', 22, {
  eyes: 'dogeyenormalcopy_1',
  change: { mouth: { keys: [cut(7, { pose: 7 })] } },
  move: stations([7, { cut: 9 }, 17], {
    head: [{ rotation: -12.7, x: 32, y: -34.9 }, { rotation: -9.5, x: 32, y: -34.8 }, {}],
    eyes: [{ rotation: -12.7, x: 42.3, y: -27.6 }, { rotation: -9.5, x: 41.9, y: -27 }, {}],
    mouth: [{ rotation: -12.7, x: 50.5, y: -8.1 }, { rotation: -9.5, x: 49, y: -7 }, {}],
    body: [{ scaleX: 1.13, skewY: -11, x: 2.4, y: 17.5 }, { scaleX: 1.13, skewY: -11, x: 2.4, y: 17.5 }, {}],
    tail: [{ rotation: -15, x: -33.2, y: 5.3 }, { rotation: -15, x: -33.2, y: 5.3 }, {}],
    nearForeleg: [{ scaleY: 1.39, skewX: 14.5, x: 6.6, y: 44.2 }, { scaleY: 1.39, skewX: 14.5, x: 6.6, y: 44.2 }, {}],
    farForeleg: [{ scaleY: 1.45, skewX: 6.3, x: 21.1, y: 39.5 }, { scaleY: 1.45, skewX: 6.3, x: 21.1, y: 39.5 }, {}],
    ear: [
      { skewX: -15.4, skewY: 164.6, x: 9.4, y: -35.6, regX: -37.6 },
      { skewX: -12.2, skewY: 167.8, x: 9.5, y: -36.8, regX: -37.6 },
      {},
    ],
    farEar: [{ rotation: -7.9, x: 62, y: -58.3 }, { rotation: -4.7, x: 63.3, y: -56.6 }, {}],
  }),
  order: 'nearHindLeg nearForeleg ear teddy mouth eyes head basket body tail farHindLeg farForeleg farEar',
  with: {
    teddy: part('teddybear01', at(53.6, 7.4, 1.327, 1.327, 66.5, 0, 0, -0.2, -0.1), {
      name: 'toy12',
      on: [9, 21],
      keys: [key(9), key(17, { x: 39.4, y: 20.4 })],
    }),
    basket: part('mc_basket', at(133.8, 32.9, 1.553), { pose: 0, keys: [cut(9, { pose: 1 })] }),
  },
  actions: { 21: tell('lookAtToyDone') },
})

/** No, he won't. The live puppy says so aloud. */
const shakesHead = (name: string, housed?: true): Sheet =>
  puppy(name, 30, {
    housed,
    mouth: 1,
    tailInFront: true,
    change: {
      mouth: { keys: [cut(4, { pose: 2 }), cut(20, { pose: 1 })] },
      eyes: { run: 0, keys: [cut(4, { pose: 5 }), cut(12, { free: true })] },
    },
    // Two groups of stations are joined because the tail has a slower rhythm, with keys only at 12
    // and 20. No piece may be in both groups, or it would get two sets of keys. The cuts of eyes
    // and mouth at 4, 12 and 20 fall on the head's stations, so look and movement change together.
    move: (piece, start) => [
      ...stations([4, 8, 12, [20, 1]], {
        head: [
          { skewX: 8.1, skewY: 6.8, x: 27.5, y: -20.9 },
          { skewX: 9.3, skewY: 8.8, x: 30, y: -17.5 },
          { rotation: 10.2, x: 31.7, y: -15.2 },
          {},
        ],
        eyes: [
          { rotation: 19.4, x: 31.6, y: -9.8 },
          { rotation: 8.1, x: 39.7, y: -6.4 },
          { rotation: 10.2, x: 38.4, y: -4.6 },
          {},
        ],
        mouth: [
          { rotation: 19.4, x: 25.5, y: 11.2 },
          { rotation: 8.1, x: 40.4, y: 14.7 },
          { rotation: 10.2, x: 38.4, y: 16.7 },
          {},
        ],
        ear: [
          { skewX: 4, skewY: 184, x: 4.9, y: -34, regX: -37.5, regY: 33.3 },
          { scaleX: 0.39, scaleY: 0.39, skewX: 14.5, skewY: 194.5, x: 15.6, y: -15.9, regY: 33.2 },
          { scaleX: 0.33, scaleY: 0.33, skewX: 7.5, skewY: 187.5, x: 11.2, y: -24.7 },
          {},
        ],
        farEar: [
          { scaleX: 0.36, rotation: 30.7, x: 70.3, y: -23.8 },
          { scaleX: 0.34, rotation: 14.1, x: 62.8, y: -27.2 },
          { scaleX: 0.33, rotation: 15, x: 68.5, y: -25.2 },
          {},
        ],
      })(piece, start),
      ...stations([12, [20, 1]], { tail: [{ scaleY: 1.04, skewX: 2.4, x: -30.7, y: 6.3 }, {}] })(piece, start),
    ],
    actions: housed ? undefined : { 1: say('KebboNegativeExpression'), 29: () => done('noOutAnimDone') },
  })

/**
 * The far foreleg starts the clip already lifted, and its motion begins from this place.
 */
const raisedPaw = at(43.9, 30.8, 1, 1.306, -82.7)
/**
 * Used at both 14 and 20, so the leash stays taut and still while the head turns on from -18 to
 * -28.9.
 */
const pulled = { scaleX: 1.08, scaleY: 1.23, rotation: 0, skewX: 58.8, skewY: 63.3, x: 160.2, y: -4.7 }

/**
 * The mouth takes pose 6 on frame 6, the same frame as the sound, so moving one means moving the
 * other.
 */
const licksPaw = puppy('dog_licking_Leg', 27, {
  eyes: 'dogeyenormalcopy2_1',
  change: {
    mouth: { what: 'dogmouth_1', pose: 1, keys: [cut(6, { pose: 6 }), cut(22, { pose: 0 })] },
    farForeleg: { place: raisedPaw },
  },
  order: 'nearHindLeg nearForeleg ear mouth leash eyes head tail collar body farHindLeg farForeleg farEar',
  // The mouth is keyed apart from the rest because it needs an extra station at 22, where its
  // picture changes to pose 0 and sits at -22.6 instead of -34. The other pieces go straight from
  // 20 to 26.
  move: (piece, start) => [
    ...stations(
      [
        [6, 0.5],
        [14, 1],
        [20, 0.5],
        [26, 0],
      ],
      {
        head: [
          { rotation: -7.2, x: 25, y: -20.4 },
          { rotation: -18, x: 24.1, y: -30.1 },
          { rotation: -28.9, x: 19.3, y: -31 },
          {},
        ],
        eyes: [
          { rotation: -5.5, x: 38.2, y: -9.3 },
          { rotation: -16.3, x: 39.1, y: -21.6 },
          { rotation: -27.2, x: 35.7, y: -25.4 },
          {},
        ],
        farForeleg: [
          { scaleY: 1.52, rotation: -94.5, x: 43.9, y: 25 },
          { scaleY: 1.79, rotation: 0, skewX: -106.5, skewY: -100.3, x: 42.8, y: 15.1 },
          { scaleY: 1.46, rotation: -75.6, x: 40.9, y: 24.4 },
          {},
        ],
        collar: [
          { skewX: -7.2, skewY: 172.8, x: 26.4, y: 15.1 },
          { skewX: -18, skewY: 162, x: 32.2, y: 4.5 },
          { skewX: -28.9, skewY: 151.1, x: 33.8, y: 1.6 },
          {},
        ],
        leash: [
          { scaleX: 1.13, rotation: 0, skewX: 52.9, skewY: 55.1, x: 152.8, y: -2.1, regX: 0.1, regY: -0.1 },
          pulled,
          pulled,
          {},
        ],
        body: [{}, { skewY: -5.1, y: 22.5 }, { skewY: -5.1, y: 22.5 }, {}],
        nearForeleg: [{}, { scaleY: 1.04, y: 48.6 }, { scaleY: 1.04, y: 48.6 }, {}],
        tail: [{ rotation: -3.7, x: -31.7, y: 8.4, regY: 23.7 }, {}, { rotation: 7.2 }, {}],
        ear: [
          { scaleX: 0.42, scaleY: 0.42, skewX: 0.3, skewY: 180.3, x: 15.2, y: -14.2, regX: -37.1 },
          { scaleX: 0.42, scaleY: 0.42, skewX: -10.4, skewY: 169.6, x: 15.7, y: -22.2, regX: -37, regY: 33.5 },
          { scaleX: 0.42, scaleY: 0.42, skewX: -21.3, skewY: 158.7, x: 12.6, y: -21.5, regX: -36.9, regY: 33.5 },
          {},
        ],
        farEar: [
          { rotation: -2.4, x: 51.7, y: -36.8 },
          { rotation: -13.2, x: 47.3, y: -51.1 },
          { rotation: -24.1, x: 42.6, y: -58.6 },
          {},
        ],
      },
    )(piece, start),
    ...stations(
      [
        [6, 0.5],
        [14, 1],
        [20, 0.5],
        [22, 0],
        [26, 0],
      ],
      {
        mouth: [
          { rotation: -5.5, x: 43.9, y: 11.2 },
          { rotation: -16.3, x: 48.6, y: -2.5 },
          { rotation: -34, x: 50.7, y: -8.1 },
          { rotation: -22.6, x: 45.7, y: -3.5 },
          {},
        ],
      },
    )(piece, start),
  ],
  actions: { 6: say('KebboLickOne') },
})

/**
 * The housed head shake is given no actions, so noOutAnimDone comes only from those of
 * dog_NO_Ani_1.
 */
export const doings: Sheet[] = [
  digsUpBone,
  takesTeddy,
  shakesHead('dog_NO_Ani_1'),
  shakesHead('dog_NO_Ani', true),
  licksPaw,
]
