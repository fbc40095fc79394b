/*
 * Turns tables of hops into clips that carry Kebbo across a scene. A table row says from which
 * frame a stretch begins, which frame of the hop clip it shows and where the layer stands; journey
 * makes keys of the rows and puts them on a single layer. Sounds, messages and the final stop
 * become frame actions beside it, and a mask may cover the layer. Frames count from 0, and rows
 * must be in rising order because each one lasts until the next begins.
 */
import { cues, say, send, tell } from '../../controller/cues'
import { box, clip, cut, key, type MaskSheet, masked, type Place, part, type Sheet, stop } from '../../library/sheet'
import type { FrameAction } from '../../platform/clip'
import type { Key } from '../../platform/track'

/** Where the hop begins and how large he is there; a negative width turns him about. */
type Spot = [x: number, y: number, width?: number, height?: number, turned?: number]
/** From this frame on: which frame of the hop runs on or is held, where, and whereto until the next row. */
type Row = [frame: number, hop: number | { held: number }, from: Spot, to?: Spot]

/**
 * The wrapping object is how journey tells a still frame from a running one: held(14) becomes a
 * pose of 14, while a bare 14 runs on from there.
 */
const held = (frame: number) => ({ held: frame })

/**
 * Height follows the absolute width, so a mirrored dog stays upright: a width of -0.92 gives
 * scaleX -0.92 and scaleY 0.92. A spot that turns him must spell out width and height too, as in
 * [-475, -21.8, -1, 1, -5].
 */
const placed = ([x, y, width = 1, height = Math.abs(width), turned = 0]: Spot): Place => ({
  x,
  y,
  scaleX: width,
  scaleY: height,
  rotation: turned,
})

interface Journey {
  /** Frames on which he pushes himself off. */
  jumps: number[]
  /**
   * Spread after the jump sounds, so an entry on a jump frame would replace the sound there, not
   * join it. The cues of the last frame come later still and replace both.
   */
  actions?: Record<number, FrameAction>
  /** Told on the last frame. */
  done?: string
  stops?: true
  mask?: MaskSheet
  /** Gone from this frame on. */
  gone?: number
}

/** He hops from place to place: one hop after the other, each from where the last one has taken him. */
function journey(name: string, frames: number, hop: string, rows: Row[], more: Journey): Sheet {
  // Without gone the value equals frames, the test further down fails and the layer gets no span.
  // With gone 34 in a clip of 36 the span is [0, 33], which leaves frames 34 and 35 empty.
  const { jumps, actions, done, stops, mask, gone = frames } = more
  // A row gives a cut to its starting spot and, if it has a second spot, a key that glides there.
  // In intoHouse, the row at 5 cuts to x -655.9 and reaches -555.9 on frame 17, where the next row
  // cuts to the same spot. A row without a second spot stays put until the next cut.
  const keys = rows.flatMap(([frame, shown, from, to], index): Key[] => {
    // The last row has no successor, so its glide ends on the last frame: the row at 12 in
    // outOfHouse arrives on frame 17 of 18.
    const next = rows[index + 1]?.[0] ?? frames - 1
    const running = typeof shown === 'number' ? { run: shown } : { pose: shown.held }
    return [cut(frame, { ...placed(from), ...running }), ...(to ? [key(next, placed(to))] : [])]
  })
  // The layer starts where the first row puts him, so a table needs at least one row; an empty one
  // would throw here.
  const layer = part(hop, placed(rows[0][2]), {
    run: 0,
    once: true,
    keys,
    ...(gone < frames && { on: [0, gone - 1] as [number, number] }),
  })
  // The stop goes ahead of the message. A journey with neither leaves this list empty, and then no
  // action is set on the last frame.
  const end = [...(stops ? [stop] : []), ...(done ? [tell(done)] : [])]
  return clip(name, frames, {
    actions: {
      ...Object.fromEntries(jumps.map((frame) => [frame, say('JumpSound')])),
      ...actions,
      ...(end.length && { [frames - 1]: cues(...end) }),
    },
    layers: mask ? masked(mask, [layer]) : [layer],
  })
}

const clean = 'dogjump_step03_1'
const muddy = 'dogjumpnew'

/** The doorway of his house, through which he goes in and comes out. */
const doorwayIn: MaskSheet = { path: null, then: [{ at: 60, path: box(-210, -175, 122, 182) }] }
/**
 * The reverse of doorwayIn: the box applies from frame 0 and is dropped on frame 12, the very
 * frame on which outOfHouse starts to move and enlarge him. Shifting that row means shifting this
 * number too.
 */
const doorwayOut: MaskSheet = { path: box(-483.9, -105, 180, 177), then: [{ at: 12, path: null }] }

/**
 * When a hop has run its course and starts over at 0, the layer jumps ahead by the way he covered
 * inside the hop clip, about 136 times the width. Here frame 18 takes x from -555.9 to -420.1; in
 * Jump_Here_Ther, at width -0.97, x goes from 72.8 to -58.9. Without that jump he would snap back
 * at every new hop.
 */
const intoHouse: Row[] = [
  [0, 0, [-802.9, 1.5]],
  [5, 5, [-655.9, 1.5], [-555.9, -25.5]],
  [17, 17, [-555.9, -25.5]],
  [18, 0, [-420.1, -7.1]],
  [23, 5, [-420.1, -7.1], [-307.4, -20.2]],
  [31, 13, [-307.4, -20.2]],
  [32, held(6), [-199.8, -7.1]],
  [38, 6, [-199.8, -7.1], [-180.3, -42.6, 0.92]],
  [48, 16, [-180.3, -42.6, 0.92]],
  [49, 0, [-81.2, -29.7, -0.92]],
  [54, 5, [-81.2, -29.7, -0.92], [-65.7, -93.9, -0.92]],
  [63, 14, [-65.7, -93.9, -0.92]],
  [64, 15, [-290.4, -94.2, 0.87]],
]
const outOfHouse: Row[] = [
  [0, 0, [-462.3, 1.5]],
  [12, 12, [-462.3, 1.5], [-528, 96, 1.23]],
]
/**
 * The first row faces him right; the cut on frame 6 keeps the spot but makes the width negative,
 * so he turns about and leaves to the left.
 */
const afterBone: Row[] = [
  [0, 0, [-462.3, 1.5]],
  [6, 6, [-462.3, 1.5, -1], [-615, -26, -1]],
  [16, 14, [-615, -26, -1]],
  [20, 0, [-750.8, -7.6, -1]],
  [25, 5, [-750.8, -7.6, -1], [-919.2, -3.9, -1]],
  [33, 13, [-919.2, -3.9, -1]],
]
/**
 * Starts much further left than the other house tables, which is why whole.ts places these clips
 * at x 657.
 */
const toZindle: Row[] = [
  [0, 0, [-1009.2, 1.5]],
  [5, 5, [-1009.2, 1.5], [-769.9, -10.3]],
  [13, 13, [-769.9, -10.3]],
  [27, 0, [-634, 8.2]],
  [33, 6, [-634, 8.2], [-551.5, 1, 1.04]],
  [41, 14, [-551.5, 1, 1.04]],
]

/** The same way with the second set of parts; nobody hears or hears of it. */
const silent: Journey = { jumps: [] }
/**
 * The first set's hop clip without its _1. The journeys made with it are named the other way
 * round: there the ending _1 marks the second set.
 */
const second = 'dogjump_step03'

/**
 * The names are what whole.ts asks for, so a renamed journey must be renamed there as well. The
 * last four reuse the tables of the four before them, so both sets keep the same timing; the mask
 * and gone have to be given again because silent holds neither.
 */
export const journeys: Sheet[] = [
  // The garden: in from the left with a long leap; later over to Zindle.
  journey(
    'Jump',
    42,
    muddy,
    [
      [0, 0, [-759.1, 1.5]],
      [6, 6, [-583.8, 1.5], [-352, 6.1]],
      [14, 14, [-352, 6.1]],
      [21, 0, [-216.9, 24.4]],
      [27, 6, [-216, 24.2], [-134.5, -18.2]],
      [34, 13, [-134.5, -18.2]],
    ],
    { jumps: [8, 31], done: 'comeInGrdenDone' },
  ),
  journey(
    'Mc_Jumping_go_near_Zindle',
    17,
    muddy,
    [
      [0, 5, [15.8, -1.2]],
      [1, 5, [15.8, -1.2], [-16.2, -73.1]],
      [9, 13, [-16.2, -73.1], [-23.2, -77]],
      [16, 20, [-23.2, -77]],
    ],
    { jumps: [5], done: 'jumpToOtherDone' },
  ),

  // At home: here and there and back again.
  journey(
    'Jump_Here_Ther',
    93,
    clean,
    [
      [0, 0, [-462.3, 1.5]],
      [17, 0, [-326.3, 19.9]],
      [34, 0, [-190.4, 38.5]],
      [48, held(14), [-160.2, 38.5, 0.85, 1]],
      [49, held(14), [49, 35.1, -0.85, 1], [72.8, 35.1, -0.97, 1]],
      [52, 14, [72.8, 35.1, -0.97, 1]],
      [58, 0, [-58.9, 53.5, -0.97, 1]],
      [64, 6, [-58.9, 53.5, -0.97, 1], [-95.4, 18, -0.97, 1]],
      [71, 13, [-95.4, 18, -0.97, 1]],
      [75, 0, [-227, 36.5, -0.97, 1]],
      [81, 6, [-227, 36.5, -0.97, 1], [-304.4, -13.3, -0.97, 1]],
      [89, held(14), [-304.4, -13.3, -0.97, 1]],
      [90, held(0), [-462.3, 1.5]],
    ],
    { jumps: [10, 30, 47, 69, 87], done: 'hereThereDone', stops: true },
  ),

  // The pet shop: to the water, onto the bed, to Zindle, to the toys and back with the teddy.
  journey(
    'Jump_Pet_House',
    56,
    clean,
    [
      [0, 0, [-652.7, 1.5]],
      [5, 5, [-462.3, 1.5], [-259.5, -26.6]],
      [14, 14, [-259.5, -26.6]],
      [17, 0, [-123.5, -8.1]],
      [23, 6, [-123.5, -8.1], [-57.5, -100.1, 0.9]],
      [31, 14, [-57.5, -100.1, 0.9], [-25.7, -100.1, 0.75, 0.9]],
      [34, 17, [-25.7, -100.1, 0.75, 0.9]],
      [35, held(0), [60.2, -84.1, -0.79, 0.9], [66.7, -84.1, -0.9]],
      [38, 0, [66.7, -84.1, -0.9]],
      [43, 5, [66.7, -84.1, -0.9], [48.1, -155.5, -0.82]],
      [52, 14, [48.1, -155.5, -0.82]],
    ],
    { jumps: [7, 29, 48], done: 'comeFrWaterDone', stops: true },
  ),
  journey(
    'Jump_sitondogbed',
    36,
    clean,
    [
      [0, 0, [-462.3, 1.5]],
      [5, 5, [-462.3, 1.5], [-443.8, -85.2]],
      [14, 14, [-443.8, -85.2]],
      [18, 0, [-307.9, -66.8]],
      [23, 5, [-307.9, -66.8], [-406.8, -194.4]],
      [31, 13, [-406.8, -194.4]],
    ],
    { jumps: [5, 23], done: 'goFrCheerDone' },
  ),
  journey(
    'Jump_And_Gonear_Zindle',
    85,
    clean,
    [
      [0, 0, [-462.3, 1.5]],
      [1, 1, [-481.8, 8.1, -1]],
      [5, 5, [-481.8, 8.1, -1], [-391.4, 103.2, -1.04]],
      [14, 14, [-391.4, 103.2, -1.04]],
      [22, 0, [-532.9, 122.4, -1.04]],
      [28, 6, [-532.9, 122.4, -1.04], [-578.5, 235.7, -1.21]],
      [37, 15, [-578.5, 235.7, -1.21]],
      [46, 0, [-742.3, 257.9, -1.21]],
      [52, 6, [-742.3, 257.9, -1.21], [-683.4, 371.5, -1.24]],
      [60, 14, [-683.4, 371.5, -1.24]],
      [70, 0, [-852, 394.5, -1.24]],
      [75, 5, [-852, 394.5, -1.24], [-812.3, 448.9, -1.39]],
      [84, 17, [-812.3, 448.9, -1.39]],
    ],
    { jumps: [9, 31, 54, 75], done: 'comeNearZindleDone' },
  ),
  journey(
    'Jump_And_Gonear_Toy_Basket',
    54,
    clean,
    [
      [0, 0, [-462.3, 1.5]],
      [1, 1, [-481.8, 8.1, -1]],
      [5, 5, [-481.8, 8.1, -1], [-474.1, -138.5, -1]],
      [13, 13, [-474.1, -138.5, -1]],
      [18, 0, [-610.2, -120, -1]],
      [23, 5, [-610.2, -120, -1], [-596.2, -226.4, -0.82]],
      [31, 13, [-596.2, -226.4, -0.82]],
      [36, 0, [-707.3, -211.4, -0.82]],
      [42, 6, [-707.3, -211.4, -0.82], [-731.2, -266.6, -0.76]],
      [49, 13, [-731.2, -266.6, -0.76]],
    ],
    { jumps: [6, 27, 42], done: 'backToBasketDone' },
  ),
  journey(
    'Jump_And_Gonear_Zindle_Wid_Toy',
    54,
    'dogjump_step04_Wid_Toy',
    [
      [0, 0, [-462.3, 1.5]],
      [1, 1, [-481.8, 8.1, -1]],
      [6, 6, [-481.8, 8.1, -1], [-475, -21.8, -1, 1, -5]],
      [9, 9, [-475, -21.8, -1, 1, -5], [-405.3, 123.6, -1]],
      [13, 13, [-405.3, 123.6, -1]],
      [18, 0, [-541.3, 141.9, -1]],
      [23, 5, [-541.3, 141.9, -1], [-549.1, 157.2, -1]],
      [26, 8, [-549.1, 157.2, -1], [-562.2, 209.9, -1]],
      [31, 13, [-562.2, 209.9, -1]],
      [36, 0, [-698, 228.4, -1]],
      [42, 6, [-698, 228.4, -1], [-773.8, 312.2, -1.32]],
      [49, 13, [-773.8, 312.2, -1.32]],
    ],
    { jumps: [4, 27, 44], done: 'backToZindleDone' },
  ),

  // The dog house: in, out, after the bone, and to Zindle.
  journey('Jump_go_House', 67, clean, intoHouse, {
    jumps: [9, 28, 42, 58],
    actions: { 31: send('zindle', 'lookKebboSide') },
    done: 'goInHouseDone',
    stops: true,
    mask: doorwayIn,
  }),
  journey('Jump_Cum_Out_Said', 18, clean, outOfHouse, { jumps: [4], done: 'outFrmHomeDone', mask: doorwayOut }),
  journey('Jump_Go_Out_Saide', 36, clean, afterBone, { jumps: [7], stops: true, gone: 34 }),
  journey('Jump_go_Near_Zindle', 45, clean, toZindle, { jumps: [5, 33], done: 'comeInSecDone' }),

  journey('Jump_go_House_1', 67, second, intoHouse, { ...silent, mask: doorwayIn }),
  journey('Jump_Cum_Out_Said_1', 18, second, outOfHouse, { ...silent, mask: doorwayOut }),
  journey('Jump_Go_Out_Saide_1', 36, second, afterBone, { ...silent, gone: 34 }),
  journey('Jump_go_Near_Zindle_1', 45, second, toZindle, silent),
]
