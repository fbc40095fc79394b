/*
 * Builds the word buttons, the rubbing bar and the icons that slide in to offer a change of place.
 * The bar halts at frames 0 and 56, and the frames between show how far the rubbing has come. The
 * icons share one timeline: they rest at frame 0, come down by frame 15, halt there and report to
 * the running level, then leave once they are set going again.
 */
import { done } from '../../controller/callbacks'
import { cues, inOnePiece, tell } from '../../controller/cues'
import { written } from '../../library/lettering'
import {
  at,
  box,
  clip,
  cut,
  fill,
  key,
  type LayerSheet,
  line,
  masked,
  oval,
  type Place,
  part,
  type Sheet,
  still,
  stop,
} from '../../library/sheet'
import type { FrameAction } from '../../platform/clip'
import type { Key } from '../../platform/track'

/**
 * Outline 139 wide and 51.4 high around the origin. It serves twice in a word button: under the
 * white gloss on frames 0 to 2, and as the plain black shape that is alone on frame 3.
 */
const plate =
  'M-61 -25.7H61Q69.5 -25.7 69.5 -17V17Q69.5 25.7 61 25.7H-61Q-69.5 25.7 -69.5 17V-17Q-69.5 -25.7 -61 -25.7z'

/** A blue button with a word on it. */
const wordButton = (name: string, word: string): Sheet =>
  clip(name, 4, {
    layers: [
      part(written({ text: word, x: -3, y: 14, capital: 21, colour: '#00619F' }), {}, { on: [0, 2] }),
      part(
        fill(
          {
            from: [0, -25.7],
            to: [0, -6.2],
            stops: [
              [0, '#FFFFFF'],
              [1, 'rgba(255,255,255,0)'],
            ],
          },
          plate,
        ),
        at(-3.4, 2.1),
        { on: [0, 2] },
      ),
      part(
        fill(
          {
            from: [0, 13.6],
            to: [0, -13.6],
            stops: [
              [0, 'rgba(196,248,255,0.4)'],
              [1, '#C4F8FF'],
            ],
          },
          'M-58 -13.6H58Q64 -13.6 64 -6V0Q40 13.6 0 13.6T-64 0V-6Q-64 -13.6 -58 -13.6z',
        ),
        at(-3.4, -6.5),
        { on: [0, 2] },
      ),
      part('mc_dropshadownext', at(-3.4, 2.1, 1.628), {
        on: [0, 2],
        shadow: { colour: '#000000', x: 0, y: 0, blur: 5 },
      }),
      part(fill('#000000', plate), at(-3.4, 2.1), { on: [3, 3] }),
    ],
  })

/**
 * What differs between the sliding icons. The halts at frames 0 and 15 and the ring on frames 15
 * to 17 are fixed in placeChange, so the values here have to fit round them.
 */
interface Icon {
  /**
   * Length of the clip; it must reach past the last key and the last end action. The payment icon
   * uses frame 31 for both and so needs 32.
   */
  frames: number
  /** The picture and its way: down into the stage, and up again. */
  picture: LayerSheet
  /**
   * Has to lie on frame 15, where the clip halts and the ring appears. The bathroom icon comes
   * from y -148.8 to 57.3 by then, a way of 206.1.
   */
  down: Key
  /**
   * Keys after frame 17. The bare key(17) set before them holds the picture still while the ring
   * shows; without it the way up would already begin at 15.
   */
  up: Key[]
  /**
   * Place of the ring, which should surround the picture where it has come to rest. The payment
   * icon's 63.7 looks far off, but its registration of 55.8 times the scale 1.148 takes away about
   * 64.1, leaving the ring near x -0.4.
   */
  ring: Place
  /**
   * Frames that can be jumped to by name. midUp is 18, the first frame without the ring, so a jump
   * there starts the way up.
   */
  labels: Record<string, number>
  /**
   * Runs at frame 15 after inOnePiece, so the clip already stands still and takes presses as a
   * whole when the level hears of it.
   */
  arrived: FrameAction
  /**
   * Spread in last, so an entry for frame 0 or 15 would replace the fixed action there.
   */
  end: Record<number, FrameAction>
}

/** Slides in from above, waits with a pulsing ring round it until it is pressed, and slides away. */
const placeChange = (name: string, { frames, picture, down, up, ring, labels, arrived, end }: Icon): Sheet =>
  clip(name, frames, {
    labels,
    actions: { 0: inOnePiece, 15: cues(inOnePiece, arrived), ...end },
    layers: [part('Symbol21', ring, { on: [15, 17] }), { ...picture, keys: [down, key(17), ...up] }],
  })

/** Buttons and signs that stand in the scenes. */
export const widgets: Sheet[] = [
  still('Tween4', [part(line('#FF0000', 4.1, oval(0, 0, 58.45, 56.45)))]),
  wordButton('Mc_Resetbtn', 'Reset'),
  wordButton('Mc_donebtncopy', 'Done'),
  still('mc_dropshadownext', [
    part(
      fill('#2FA4E7', 'M-36 -16H36Q42.7 -16 42.7 -10V10Q42.7 16 36 16H-36Q-42.7 16 -42.7 10V-10Q-42.7 -16 -36 -16z'),
    ),
  ]),

  // How far a child has come with rubbing.
  clip('Mc_Bar', 57, {
    labels: { nearEnd: 55, endLbl: 56 },
    actions: { 0: stop, 56: stop },
    layers: [
      part('jkuj', at(0, 65.5, 0.43), { keys: [key(53, { y: -41.2 }), key(56, { y: -60.8 })] }),
      part('Bitmap12', at(-3.5, -52.1, 0.5)),
      ...masked({ path: box(-11, -64, 22, 128), x: -0.7, y: 13.5 }, [
        part('hgfhf', at(-0.6, 78, 1.694, 0.154), {
          keys: [key(53, { scaleY: 1.12, y: 29.4 }), key(56, { scaleY: 1.16, y: 12 })],
        }),
      ]),
      part('_111', at(-15, -54.7, 0.542)),
    ],
  }),

  placeChange('icon_screenchange_bathroom', {
    frames: 45,
    labels: { midUp: 18, blank: 34 },
    picture: part('iconk', at(0.3, -148.8), { on: [0, 33], shadow: { colour: '#FF0000', x: 0, y: 0, blur: 0 } }),
    down: key(15, { x: -0.1, y: 57.3 }),
    up: [key(33, { x: 0.3, y: -148.8 })],
    ring: at(-1.5, 52.3, 0.877, 0.907, 0, 0, 0, -0.4, 0.3),
    arrived: tell('bathArrwDone'),
    end: { 34: stop },
  }),
  placeChange('icon_screenchange_Shoppingcopy', {
    frames: 45,
    labels: { midUp: 18, blank: 34 },
    picture: part('iconshopingbag', at(0.3, -156.9), { on: [0, 33] }),
    down: key(15, { x: -0.1, y: 89.7 }),
    up: [key(33, { x: 0.3, y: -159.6 })],
    ring: at(-0.7, 83, 1.154, 1.194, 0, 0, 0, -0.5, 0.4),
    arrived: tell('bathArrwDone'),
    end: { 34: stop },
  }),
  placeChange('icon_screenchange_paymenticon', {
    frames: 32,
    labels: { midLev: 16 },
    picture: part('iconcashpayment', at(0.3, -148.8), { name: 'mc' }),
    down: key(15, { x: -0.1, y: 89.1 }),
    up: [cut(18, { y: 79.1 }), key(31, { x: 0.3, y: -148.8 })],
    ring: at(63.7, 82.9, 1.148, 1.188, 0, 0, 0, 55.8, -0.1),
    // Needs the clip itself, which tell does not pass on. Presses are switched on before done,
    // because the level's answer runs at once and may still change that.
    arrived: (icon) => {
      icon.mouseEnabled = true
      done('btnBillPayment')
    },
    end: { 31: cues(stop, tell('circleGoBack')) },
  }),

  // Lies under the tool that is wanted.
  clip('Symbol46', 21, {
    layers: [
      part('Tween7', at(0, 0, 0.901), {
        pose: 0,
        keys: [
          key(9, { x: 0.2, y: 0.8, scaleX: 1.05, scaleY: 1.02, regX: -0.1, regY: 0.1 }),
          key(20, { x: 0, y: 0, scaleX: 0.9, scaleY: 0.9, regX: 0, regY: 0 }),
        ],
      }),
    ],
  }),
]
