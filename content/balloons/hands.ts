/*
 * Makes the tapping hand and the sheets that show it at the next place to press. Each pointing
 * sheet is a list of targets, and a target's position in that list gives both its label and its
 * key, so the two agree. Frame 0 is blank and stops the sheet; going to a label brings up the
 * hand. The hand itself lets presses through, as it lies over the very thing to be pressed.
 */
import { asOne, cues } from '../../controller/cues'
import { at, clip, cut, key, type LayerSheet, type Place, part, type Sheet, stop } from '../../library/sheet'
import type { FrameAction } from '../../platform/clip'

/** The hand turned about its wrist, or its mirror image turned. */
type Way = number | { mirrored: number }
/**
 * Only a few targets give the last number; without it placed takes 0.
 */
type Target = [label: string, x: number, y: number, way: Way, regY?: number]

const placed = ([, x, y, way, regY = 0]: Target): Place => {
  // Both cases write all three angles, so nothing of the previous target is left when the hand
  // changes from turned to mirrored. A skewX that is 180 more than skewY is a mirror image: {
  // mirrored: 7 } gives 187 and 7 with rotation 0.
  const turn =
    typeof way === 'number'
      ? { rotation: way, skewX: 0, skewY: 0 }
      : { rotation: 0, skewX: way.mirrored + 180, skewY: way.mirrored }
  // The scale isn't given here, so the 0.861 set on the layer holds for each target.
  return { x, y, ...turn, regY }
}

/** Shows where to press next: a frame a place; nothing on the first. */
const pointing = (name: string, frames: number, targets: Target[]): Sheet =>
  clip(name, frames, {
    labels: Object.fromEntries([['blank', 0], ...targets.map(([label], index) => [label, index + 1])]),
    actions: { 0: stop },
    layers: [
      part(
        'handCursor11',
        { scaleX: 0.861, scaleY: 0.861 },
        {
          name: 'hand1',
          on: [1, frames - 1],
          keys: targets.map((target, index) => cut(index + 1, placed(target))),
        },
      ),
    ],
  })

const letsPressesThrough: FrameAction = (clip) => {
  // With this off, the clip takes no mouse events and a press reaches what lies under the hand.
  clip.mouseEnabled = false
}

/**
 * Grows and fades out over seven frames. The ring from 7 is gone at 14, well before its end at 19;
 * the one from 9 would be gone at 16 but leaves after 15, still just fading.
 */
const ring = (what: string, place: Place, from: number, grown: Place, until = 19): LayerSheet =>
  part(what, place, { on: [from, until], keys: [key(from), key(from + 7, { ...grown, alpha: 0 })] })

/**
 * The number of frames must be at least one more than the number of targets, as frame 0 is the
 * blank one: Symbolforhand1step4 has 12 targets in 13 frames. Where there are more frames, the
 * hand stays at the last target.
 */
export const hands: Sheet[] = [
  // Taps once in 20 ticks; rings spread from where it taps.
  clip('handCursor11', 20, {
    actions: { 0: cues(letsPressesThrough, asOne) },
    layers: [
      part('mc_hand', at(22, 32.5, 0.63, 0.63, 115, 0, 0, 20.2, -4.5), {
        keys: [key(1), key(7, { rotation: 110.5, regX: 20.1 }), key(13, { rotation: 115, regX: 20.2 })],
      }),
      part('mc_finger', at(35.6, 31.6, 0.63, 0.63, 115, 0, 0, 18.9, 10.5), {
        keys: [
          key(1),
          key(7, { x: 36, y: 30.3, rotation: 94.7, regX: 18.8, regY: 10.6 }),
          key(13, { x: 35.6, y: 31.6, rotation: 115, regX: 18.9, regY: 10.5 }),
        ],
      }),
      ring(
        'mc_wave_2_handcursor',
        at(47.8, 12.3, 0.323, 0.323, 115, 0, 0, -0.2, 1.5),
        9,
        { scaleX: 0.58, scaleY: 0.58, regX: -0.1, regY: 0.8 },
        15,
      ),
      ring('mc_wave_handcursor', at(47.7, 12.3, 0.504, 0.504, 115, 0, 0, -0.1, 1), 7, {
        y: 12.2,
        scaleX: 0.91,
        scaleY: 0.91,
        regY: 0.6,
      }),
    ],
  }),

  pointing('Symbolforhand1step1', 21, [
    ['ropeLbl', 229.1, 395.7, 125.9],
    ['netLbl', 210.8, 363.6, 125.9],
    ['zindle1Lbl', 613.8, 392.1, { mirrored: 1.2 }],
    ['stickLbl', 516.2, 314, { mirrored: 30.8 }],
    ['basketLbl', 133.7, 331.5, 125.9],
    ['basketHitLbl', 772.1, 369.4, 148.5],
    ['hitDusLbl', 271.3, 438.2, 143.8],
    ['kebboBone', 516, 468.7, { mirrored: 7 }],
    ['hitDogLbl', 651.1, 533.6, { mirrored: -5.6 }, -0.1],
  ]),
  pointing('Symbolforhand1step2', 23, [
    ['kebboLbl', 431.8, 378.1, { mirrored: 1.2 }],
    ['plateMcLbl', 811.1, 377, { mirrored: 93.2 }],
    ['handShowerLbl', 429, 294, 173],
    ['tapLbl', 788.9, 298.8, 125.9],
    ['waterTwlLbl', 676.9, 329.8, { mirrored: 54.1 }],
    ['zindleLbl', 429, 270, { mirrored: 7 }],
    ['handTwlLbl', 424.3, 288, { mirrored: 7 }],
    ['eyesLbl', 467.3, 315.1, { mirrored: 7 }],
    ['earLbl', 548.4, 211, { mirrored: 7 }],
    ['boneLbl', 240, 230, { mirrored: 94.8 }],
    ['dogBoneLbl', 424.3, 379, { mirrored: 7 }],
    ['btnLbl', 772.4, 354.8, { mirrored: 88.8 }],
    ['tweezersHandLbl', 352, 280.5, 156.9],
  ]),
  pointing('Symbolforhand1step3', 26, [
    ['kebboHandLbl', 576.8, 390.1, { mirrored: 1.2 }],
    ['kebbo1Lbl', 774.3, 413, { mirrored: 93.2 }],
    ['box1Lbl', 686.3, 489, { mirrored: 93.2 }],
    ['doorLbl', 543, 251.9, 173],
    ['purseLbl', 407, 407.9, { mirrored: 7 }],
    ['yelva1Lbl', 377, 303.9, { mirrored: 7 }],
    ['boneLbl', 888.8, 309.2, { mirrored: 93.2 }],
    ['bagLbl', 795.8, 214.9, { mirrored: 93.2 }],
    ['dogBoxLbl', 775.4, 344, { mirrored: 7 }],
    ['dropFoodLbl', 623.4, 502.1, { mirrored: 36.2 }],
  ]),
  pointing('Symbolforhand1step4', 13, [
    ['zindle1Lbl', 496.8, 394.1, 178.8],
    ['trollyLbl', 788.3, 357, { mirrored: 93.2 }],
    ['woodAllLbl', 690.2, 311, 178.8],
    ['gumLbl', 459, 228.9, 173],
    ['brushLbl', 623.7, 347.7, 178.8],
    ['bedLbl', 591.7, 281.7, 125.3],
    ['plate1Lbl', 331.8, 225.8, 125.9],
    ['plate2Lbl', 268.6, 336.2, { mirrored: -42.2 }],
    ['hitPlateLbl', 307.9, 385, { mirrored: 46.2 }],
    ['pinkToyLbl', 372.3, 541, { mirrored: 7 }],
    ['hadnBookLbl', 319.3, 412, { mirrored: 7 }],
    ['zindle2Lbl', 465.4, 398, { mirrored: 7 }],
  ]),
  pointing('Symbolforhand1step1step5', 23, [
    ['stuffAllLbl', 816.6, 333, { mirrored: 93.2 }],
    ['boneLbl', 482.6, 322.9, 137.3],
    ['gunLbl', 906.7, 396.5, { mirrored: 93.2 }],
    ['upSideLbl', 723.2, 246.3, 148.5],
    ['doorSideLbl', 465.3, 350, { mirrored: 7 }],
    ['namePlateLbl', 790.9, 301.7, { mirrored: 54.1 }],
    ['homePlateLbl', 621.1, 273.4, 148.5],
    ['kebboInLbl', 475.1, 340.2, { mirrored: 36.2 }],
    ['foodPlateLbl', 492.3, 331.2, 146.5, -0.1],
    ['kebboPlateLbl', 606.3, 409.5, 173],
    ['firstSheetLbl', 607.3, 343.2, { mirrored: 93.2 }],
    ['homeColorLbl', 576.3, 169, { mirrored: 93.2 }],
  ]),
]
