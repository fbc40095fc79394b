/*
 * Builds the clips in which the seated girl speaks: one where she drops the rope to look at a
 * butterfly, and three in the bathroom. Unlike a bob, the keys here hold places, not shifts from
 * rest. The bathroom clips take their lists of keys from opening and raisedHand, which cover
 * different pieces, and keyed joins them to the starting places of the head. Further keys for face
 * and mouth are appended by the caller. The last frame of a clip reports that the talk is over, so
 * length and action number must change together.
 */
import { cues, hush, loop, putBack, say, tell } from '../../controller/cues'
import { turned } from '../../library/puppet'
import { at, cut, key, type LayerSheet, type Place, part, type Sheet, type Span, stop } from '../../library/sheet'
import type { Key } from '../../platform/track'
import { bubble } from './bubble'
import { ropeGrip } from './rope'
import { type Changes, type Piece, restOf, seated } from './seated'

/**
 * The point about which arms and hands lean in the butterfly clip.
 */
const hips: [x: number, y: number] = [0, 178]

/** While she talks her head turns about the neck. */
const head: Changes = {
  face: { place: at(-0.8, 25.4, 0.966, 0.966, 0, 0, 0, -0.9, 110.7) },
  mouth: { place: at(-1.9, -4.3, 0.95) },
}
/**
 * Front to back. The bubble covers her, and the hands pass behind the face.
 */
const talkingOrder =
  'bubble eyes mouth face leftFingers leftHand rightFingers rightHand dress body rightArm leftArm rightFoot rightLeg leftFoot leftLeg'
/**
 * Brings the raised fingers in front of the face, still behind eyes and mouth. The replacement
 * needs these three names side by side in talkingOrder; if they are parted there, the order stays
 * as it was without an error.
 */
const fingerBeforeFace = talkingOrder.replace('mouth face leftFingers', 'mouth leftFingers face')

/**
 * Starts from the resting place of the eyes, scale included, so the keys need to name nothing but
 * position and turn.
 */
const eyesAt = (what: string, more: Pick<LayerSheet, 'on' | 'keys' | 'pose' | 'run'>, place: Place = {}): LayerSheet =>
  part(what, { ...restOf('eyes'), ...place }, more)

/**
 * The place is absolute, in the same coordinates as the rig.
 */
type Pose = [frame: number, x: number, y: number, rotation: number, ease?: number]
const poses = (...all: Pose[]): Key[] =>
  all.map(([frame, x, y, rotation, ease]) => key(frame, { x, y, rotation }, ease))
/**
 * Cuts, since a mouth changes from picture to picture and has nothing in between to glide through.
 */
const mouthPoses = (...all: [frame: number, pose: number][]): Key[] => all.map(([frame, pose]) => cut(frame, { pose }))

/** Down, up and back: how she begins to speak in the bathroom. `step` is the length of each part. */
function opening(start: number, step: number, settled: 'rest' | 'tipped') {
  // A start of 7 and a step of 6 give 13, 19 and 25; a step of 7 gives 14, 21 and 28.
  const [low, high, end] = [start + step, start + 2 * step, start + 3 * step]
  // Tipped leaves the head turned by -6 at the end, and the caller has to add the keys that bring
  // it back. With rest it is already home.
  const tipped = settled === 'tipped'
  // The bare key at the start holds a piece until she begins; without it the movement would spread
  // over the frames before. Face, eyes and mouth share frames, turns and eases so that the head
  // moves as one.
  return {
    face: [
      key(start),
      ...poses(
        [low, -0.8, 33.4, 0, 0.5],
        [high, -1.4, 18.2, 5.5, 1],
        tipped ? [end, -1.4, 31.5, -6] : [end, -0.8, 25.4, 0],
      ),
    ],
    eyes: [
      key(start),
      ...poses(
        [low, 4.3, -45.9, 0, 0.5],
        [high, 11.4, -63.3, 5.5, 1],
        tipped ? [end, -4.8, -50.9, -6] : [end, 4.3, -56.9, 0],
      ),
    ],
    mouth: [
      key(start),
      ...poses(
        [low, -1.9, 6.7, 0, 0.5],
        [high, 0.2, -11.6, 5.5, 1],
        tipped ? [end, -5.6, 2, -6] : [end, -1.9, -4.3, 0],
      ),
    ],
    body: [
      key(start),
      key(low, { scaleY: 1.01, y: 46.6 }, 0.5),
      key(high, { scaleY: 1.09, y: 35.7 }, 1),
      key(end, { scaleY: 1.051, y: 41.4 }, 0.7),
    ],
    dress: [
      key(start),
      key(low, { scaleY: 0.96, y: 68.9 }, 0.5),
      key(high, { scaleY: 1.03, y: 59.7 }, 1),
      key(end, { scaleY: 0.99, y: 64.4 }, 0.7),
    ],
    rightArm: [key(start), key(low, { y: 41.5 }, 0.5), key(high, { y: 31 }, 1), key(end, { y: 36.5 })],
    rightHand: [
      key(start),
      key(low, { y: 76, rotation: -7.5 }, 0.5),
      key(high, { y: 66.5, rotation: -4.5 }, 1),
      key(end, { y: 71.6, rotation: 0 }),
    ],
    rightFingers: [
      key(start),
      key(low, { x: 59, y: 116, rotation: -7.5 }, 0.5),
      key(high, { x: 58, y: 108, rotation: -4.5 }, 1),
      key(end, { x: 55.3, y: 112.9, rotation: 0 }),
    ],
  }
}

/** The hand at the left comes up beside her face, and goes down again in the end. */
function raisedHand(start: number, step: number, pose: number, wag: Key[], down: Span) {
  // With a start of 7 and a step of 6 the hand is low at 13 and up at 19. The pictures change one
  // frame after low, once the hand is out to the side.
  const [low, high] = [start + step, start + 2 * step]
  // Pose 7 needs a slightly different spot from the other picture used here, pose 2.
  const up: Place = pose === 7 ? { x: -92.5, y: 30.9 } : { x: -96, y: 29.4 }
  // The span runs from the frame where the hand starts down to the one where it lies at rest.
  const [from, rest] = down
  // The picture changes back one frame after this: a span of 36 to 47 gives 42 and a cut at 43.
  // The span must be longer than 5 frames, or this key would come before the hand starts down.
  const open = rest - 5
  // The wag keys belong between high and the start of the way down, and move the fingers alone
  // while hand and arm hold still. In the finger keys skewY stays 180 above skewX, as in the rig,
  // because the piece is mirrored; a different gap would squash it on the way. The last keys
  // repeat the resting places of the rig.
  return {
    leftFingers: [
      key(start),
      key(low, { x: -105.3, y: 79.3, skewX: 62, skewY: 242 }, 0.5),
      cut(low + 1, { pose }),
      key(high, { ...up, skewX: 200, skewY: 380 }, 1),
      ...wag,
      key(from),
      key(open, { x: -101.8, y: 89.5, skewX: 150, skewY: 330 }),
      cut(open + 1, { x: -96, y: 97, skewX: 40, skewY: 220, pose: 0 }),
      key(rest, { x: -57, y: 118.1, skewX: -14.1, skewY: 165.9 }),
    ],
    leftHand: [
      key(start),
      key(low, { x: -66, y: 72, rotation: 94.7 }, 0.5),
      cut(low + 1, { pose: 5 }),
      key(high, { x: -75, y: 62, rotation: 150 }, 1),
      key(from),
      key(open, { x: -68, y: 70, rotation: 80 }),
      cut(open + 1, { pose: 1 }),
      key(rest, { x: -63.9, y: 71.6, rotation: 0 }),
    ],
    leftArm: [
      key(start),
      key(low, { y: 35, skewX: 30, skewY: 25.7 }, 0.5),
      key(high, { y: 25.6, skewX: 42, skewY: 37.7 }, 1),
      key(from),
      key(rest, { y: 30.2, skewX: 18.1, skewY: 13.8 }),
    ],
  }
}

/**
 * Face and mouth get their places from head, so they start where the talking keys expect them. For
 * the other pieces head has nothing, the spread adds nothing, and the rig's place stands.
 */
const keyed = (all: Partial<Record<Piece, Key[]>>): Changes =>
  Object.fromEntries(Object.entries(all).map(([piece, keys]) => [piece, { ...head[piece as Piece], keys }]))

/** The finger wags up and down: up at the first of each pair of frames. */
const wagging = (...beats: Span[]): Key[] =>
  beats.flatMap(([up, down]) => [key(up, { x: -95.2, y: 49.5 }), key(down, { x: -98.7, y: 58 })])

/** She lets the rope go and turns to the butterfly. */
function seesButterfly(): Sheet {
  // Where a piece lies while she leans: its grip on the rope, or its resting place if it has none,
  // turned by -4.2 about the hips. Body, dress and rope are keyed with the same -4.2. The extra
  // drop is added after the turn, so she sinks straight down and not along the slant.
  const leaning = (piece: Piece, low = 0): Place => {
    const place = ropeGrip[piece]?.place ?? restOf(piece)
    const { x = 0, y = 0, ...turn } = turned(place, -4.2, hips)
    return { x, y: y + low, ...turn }
  }
  /** The same way down, but the other way round where the piece rests so: else it would be flat for a moment. */
  const turnedOver = (piece: Piece, down: number): Place => {
    // The gap between the two skews tells which way round the piece lies at rest: 180 for the
    // mirrored left fingers, -4.3 for the left arm.
    const { skewX = 0, skewY = 0 } = restOf(piece)
    // For the left fingers, a way down of 50.6 becomes skews of 50.6 and 230.6. Rotation goes to 0
    // because the skews now carry the whole turn; left in, it would count twice.
    return { rotation: 0, skewX: down, skewY: down + skewY - skewX }
  }
  // A turn may be written as rotation, as skew or as both, so the two are added to compare places
  // written differently.
  const downOf = ({ rotation = 0, skewX = 0 }: Place): number => rotation + skewX
  // By default the piece is rewritten at frame 48 in the manner of its resting place while it
  // keeps its direction, so the glide to rest that follows has like values at both ends. The
  // fingers pass keys of their own for this step.
  const arm = (piece: Piece, more: Key[] = [cut(48, turnedOver(piece, downOf(leaning(piece))))]): Key[] => {
    const { x, y } = restOf(piece)
    // Dip, lean, hold, sink by 7, rise, hold, then home at 54. Face, mouth, body and dress are
    // keyed on these same frames, so a frame moved here has to be moved there too.
    return [
      key(7, { y: (ropeGrip[piece]?.place?.y ?? 0) + 3.4 }),
      key(14, leaning(piece)),
      key(18),
      key(26, leaning(piece, 7), -0.75),
      key(34, leaning(piece), 1),
      key(47),
      ...more,
      key(54, { x, y, ...turnedOver(piece, downOf(restOf(piece))) }),
    ]
  }
  // The fingers reach their open spot at 49 and change at 50 to pose 0, the picture of the hand at
  // rest. That is the frame where the rope has faded out and is put back.
  const letsGo = (piece: Piece, x: number, y: number, down: number): Key[] => [
    key(49, { x, y }, 1),
    cut(50, { pose: 0, ...turnedOver(piece, down) }),
  ]
  // The rope goes into the order just in front of the right foot, behind both arms. The eyes take
  // turns in three stretches without a gap: 0 to 6, 7 to 53, and 54 to 55. The bubble has grown by
  // 21, and the words start at 22.
  return seated('bodyBaby_Look_at_Butterfly', 56, {
    arms: ropeGrip,
    order: `${talkingOrder.replace('rightFoot', 'rope rightFoot')}`,
    change: {
      face: {
        ...head.face,
        keys: poses(
          [7, -0.8, 33.8, 0],
          [14, -11.4, 25.8, -9.5],
          [18, -11.4, 25.8, -9.5],
          [26, -11.4, 36.9, -9.5, -0.75],
          [34, -11.4, 25.8, -9.5, 1],
          [40, -10.6, 26.1, -12.9],
          [47, -11.4, 25.8, -9.5],
          [54, -0.8, 25.4, 0, 1],
        ),
      },
      mouth: {
        ...head.mouth,
        pose: 7,
        keys: [
          ...mouthPoses([7, 3], [18, 8], [54, 1]),
          key(7, { y: 4.1 }),
          key(14, { x: -17.3, y: -3.4, rotation: -9.5 }),
          key(18),
          key(26, { x: -17.5, y: 6.7, scaleX: 0.77, scaleY: 1.12 }, -0.75),
          key(34, { x: -17.3, y: -3.4, scaleX: 0.95, scaleY: 0.95 }, 1),
          key(40, { x: -18.4, y: -2.6, rotation: -12.9 }),
          key(47, { x: -17.3, y: -3.4, rotation: -9.5 }),
          key(54, { x: -1.9, y: -4.3, rotation: 0 }, 1),
        ],
      },
      body: {
        keys: [
          key(7, { scaleY: 1.03, y: 44.8 }),
          key(14, { x: -14.5, y: 41.9, scaleY: 1.051, rotation: -4.2 }),
          key(18),
          key(26, { scaleY: 1, y: 49.9 }, -0.75),
          key(34, { scaleY: 1.051, y: 41.9 }, 1),
          key(47),
          key(54, { x: -4.1, y: 41.4, rotation: 0 }, 1),
        ],
      },
      dress: {
        keys: [
          key(7, { scaleY: 0.97, y: 67.3 }),
          key(14, { x: -8.8, y: 64.5, scaleY: 0.99, rotation: -4.2 }),
          key(18),
          key(26, { scaleY: 0.94, y: 71.3 }, -0.75),
          key(34, { scaleY: 0.99, y: 64.5 }, 1),
          key(47),
          key(54, { x: -0.1, y: 64.4, rotation: 0 }, 1),
        ],
      },
      leftFingers: { keys: arm('leftFingers', letsGo('leftFingers', -97.2, 108.4, 50.6)) },
      rightFingers: { keys: arm('rightFingers', letsGo('rightFingers', 82.8, 94.1, -48.5)) },
      leftHand: { keys: arm('leftHand') },
      rightHand: { keys: arm('rightHand') },
      leftArm: { keys: arm('leftArm') },
      rightArm: { keys: arm('rightArm') },
    },
    with: {
      bubble: bubble('Mc_Zindle_Text_Step1', 0, {
        from: [43.9, -51.8, 0.438],
        to: [0.79],
        mirrored: true,
        grow: [14, 21],
        fade: [49, 53],
      }),
      eyes: [
        eyesAt('Eyefrontblink', { on: [0, 6], run: 0, keys: [key(7, { y: -48.5 })] }),
        eyesAt('Eye_Look_at_Butterfly', {
          on: [7, 53],
          run: 0,
          keys: [
            cut(7, { y: -48.5, run: 7 }),
            cut(14, { free: true }),
            cut(47, { run: 0 }),
            ...poses(
              [14, -19.8, -56.2, -9.5],
              [18, -19.8, -56.2, -9.5],
              [26, -19.8, -45.1, -9.5, -0.75],
              [34, -19.8, -56.2, -9.5, 1],
              [40, -23.9, -55.2, -12.9],
              [47, -19.8, -56.2, -9.5],
              [54, 4.3, -56.9, 0, 1],
            ),
          ],
        }),
        eyesAt('Eyefrontblink', { on: [54, 55], pose: 0 }),
      ],
      rope: part('MC_Rope', at(-5.5, 137.3), {
        keys: [
          key(7, { x: -2.6, y: 142, scaleX: 0.98, scaleY: 0.98 }),
          key(14, { x: -10, y: 139, rotation: -4.2 }),
          key(47),
          key(50, { y: 171.3, scaleX: 0.87, alpha: 0 }, 1),
        ],
      }),
    },
    actions: { 22: say('DozaveRa'), 50: putBack('skipingRope'), 55: tell('ohhTalkingDone') },
  })
}

/**
 * The bubble is open by frame 7, where opening begins, and in these clips it has faded out before
 * the last frame reports the end. Without its own target it grows to 0.85 and is given no new
 * position.
 */
const bathBubble = (sentence: number, x: number, y: number, fade: Span, to: [number, number?, number?] = [0.85]) => ({
  bubble: bubble('Mc_Zindle_Text_Step2', sentence, { from: [x, y, 0.47], to, mirrored: true, grow: [0, 7], fade }),
})

/**
 * The bathroom clips are functions called on the spot, so that one set of opening keys can serve
 * both the eye layers and the pieces.
 */
export const seatedTalks: Sheet[] = [
  seesButterfly(),

  /** Well done, Kebbo! */
  (() => {
    // Settles at rest on frame 25, so the head needs no further keys in this clip.
    const move = opening(7, 6, 'rest')
    // In change, the mouth written after the spread replaces the one from opening; its movement is
    // therefore listed again next to the picture cuts. The hand goes down from 36 to 47, the last
    // frame.
    return seated('bodyBaby_Say_Nic', 48, {
      order: talkingOrder,
      with: {
        ...bathBubble(0, 70.4, -18.5, [39, 46]),
        eyes: [
          eyesAt('Eye_Dwn', { on: [0, 6], pose: 0 }),
          eyesAt('Eyefrontblink', { on: [7, 47], pose: 0, keys: move.eyes }),
        ],
      },
      change: keyed({
        ...move,
        ...raisedHand(7, 6, 2, [key(22, { x: -101.8, y: 42.9 }), key(25, { x: -104.3, y: 56.7 })], [36, 47]),
        mouth: [...mouthPoses([13, 3], [16, 8], [25, 3], [30, 1]), ...move.mouth],
      }),
      actions: { 7: say('RozadoDevo'), 47: cues(stop, tell('niceSayAnimDone')) },
    })
  })(),

  /** Kebbo, stop jumping! */
  (() => {
    const move = opening(7, 6, 'tipped')
    // Frame 64 repeats the tipped values reached at 25 and so holds the head still in between. It
    // then rises over the same frames, 64 to 72, in which the hand goes down.
    const upright = {
      face: poses([64, -1.4, 31.5, -6], [72, -0.8, 25.4, 0]),
      eyes: poses([64, -4.8, -50.9, -6], [72, 4.3, -56.9, 0]),
      mouth: poses([64, -5.6, 2, -6], [72, -1.9, -4.3, 0]),
    }
    // The talking sound loops from 29 and is hushed at 62, a frame before the bubble starts to
    // fade.
    return seated('bodyBaby_Dnt_Jump_0', 73, {
      order: fingerBeforeFace,
      with: {
        ...bathBubble(1, 60.7, 4.1, [63, 70]),
        eyes: eyesAt('Eye_Dwn', { pose: 0, keys: [...move.eyes, ...upright.eyes] }),
      },
      change: keyed({
        ...move,
        ...raisedHand(7, 6, 7, wagging([30, 34], [39, 43]), [64, 72]),
        face: [...move.face, ...upright.face],
        mouth: [
          ...mouthPoses([7, 9], [16, 8], [19, 3], [25, 1], [30, 3], [36, 8], [42, 1], [49, 8], [56, 1]),
          ...move.mouth,
          ...upright.mouth,
        ],
      }),
      actions: { 29: loop('DeridaDoru', 'talkSND'), 62: hush('talkSND'), 72: tell('dontJumpTalkDone') },
    })
  })(),

  /** No! Bad, bad habit. */
  (() => {
    // A step of 7 makes this opening end at 28, three frames later than in the other two.
    const move = opening(7, 7, 'tipped')
    // The first key holds the tipped head until 51. The nod then lowers face, eyes and mouth by
    // the same 4.4, for the face from 31.5 to 35.9; unequal steps would shift the features on the
    // face. The keys at 110 bring the head to rest.
    const nodAndLift = {
      face: poses(
        [51, -1.4, 31.5, -6],
        [60, -1.4, 35.9, -6, -0.38],
        [69, -1.4, 31.5, -6, 0.47],
        [77, -1.4, 31.5, -6],
        [86, 3.5, 16.2, 2.5],
        [94, -2.2, 23.8, 3.3],
        [99, -1.5, 20.7, 3.3],
        [110, -0.8, 25.4, 0],
      ),
      eyes: poses(
        [51, -4.8, -50.9, -6],
        [60, -4.8, -46.5, -6, -0.38],
        [69, -4.8, -50.9, -6, 0.47],
        [77, -4.8, -50.9, -6],
        [86, 12.2, -65.7, 2.5],
        [94, 7.6, -58.4, 3.3],
        [99, 8.3, -61.5, 3.3],
        [110, 4.3, -56.9, 0],
      ),
      mouth: poses(
        [51, -5.6, 2, -6],
        [60, -5.6, 6.4, -6, -0.38],
        [69, -5.6, 2, -6, 0.47],
        [77, -5.6, 2, -6],
        [86, 3.7, -13.4, 2.5],
        [94, -1.6, -5.9, 3.3],
        [99, -0.9, -9, 3.3],
        [110, -1.9, -4.3, 0],
      ),
    }
    // Both eye layers get this whole list, so the change of picture at frame 86 does not make the
    // eyes jump.
    const eyesThroughout = [...move.eyes, ...nodAndLift.eyes]
    // The finger stops wagging at 50 and changes to pose 2 at 51, as the nod starts. Its keys at
    // 60 and 69 have the same eases as the nod. The bubble is the one here that also moves while
    // it grows.
    return seated('bodyBaby_No_Ani', 111, {
      order: fingerBeforeFace,
      with: {
        ...bathBubble(2, 89.9, 10.6, [96, 103], [0.85, 38.7, -6.4]),
        eyes: [
          eyesAt('Eye_Dwn', { on: [0, 85], pose: 0, keys: eyesThroughout }),
          eyesAt('Eyefrontblink', { on: [86, 110], pose: 0, keys: eyesThroughout }),
        ],
      },
      change: keyed({
        ...move,
        ...raisedHand(
          7,
          7,
          7,
          [
            ...wagging([34, 39], [45, 50]),
            cut(51, { pose: 2, x: -107.1, y: 56.3 }),
            key(60, { x: -101.3, y: 45.4 }, -0.38),
            key(69, { x: -107.1, y: 56.3 }, 0.47),
            key(77),
            key(86, { x: -95.5, y: 16.1 }),
            key(94, { x: -84.2, y: 20.7 }),
            key(98, { x: -104, y: 45.5 }),
          ],
          [99, 110],
        ),
        face: [...move.face, ...nodAndLift.face],
        mouth: [
          ...mouthPoses([7, 9], [51, 8], [57, 3], [60, 1], [69, 8], [77, 3], [86, 1]),
          ...move.mouth,
          ...nodAndLift.mouth,
        ],
      }),
      actions: { 7: say('NoSound'), 110: tell('nolegTalkDone') },
    })
  })(),
]
