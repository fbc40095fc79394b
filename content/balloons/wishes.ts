/*
 * Builds the two balloon clips in which a wish is looked up by its label. The rows are walked once
 * with a running frame counter, which gives a wish its frame and a picture the span of frames on
 * which it shows. Pictures that would stick out of the cloud are cut to its outline, and the cloud
 * itself goes in last, behind them.
 */
import { inOnePiece } from '../../controller/cues'
import { at, clip, type LayerSheet, masked, type Place, part, type Sheet, type Span } from '../../library/sheet'

/** What stands in the cloud for one wish, front first. Wishes with spaces between them look alike. */
type Row = [wishes: string, ...picture: LayerSheet[]]

/**
 * The frames in cut count wishes, not rows, from 0. In Hint_Step_01 they are 3 and 4, the portrait
 * and the moving hand, so a wish put in ahead of those means raising both numbers.
 */
interface Content {
  cloud: Place
  /** Frames on which what is shown is cut to the cloud, and where the cut lies. */
  cut?: { on: number[]; x: number; y: number }
}

/** The outline of the cloud, around its middle. */
const cloud =
  'M65 -15.2C74.8 -12.1 81.2 -3.3 80.8 6.4C80.4 16 73.3 24.3 63.3 26.8C61 34.3 54.2 40.6 45.1 43.7C35.9 46.9 25.3 46.5 16.5 42.7C9.5 47.1 0.1 49.4 -9.5 49C-19.1 48.6 -28 45.5 -34.2 40.6C-44 43.6 -55.1 42.3 -63.5 37C-71.8 31.7 -76.1 23.2 -74.9 14.6C-80.5 9.8 -82.7 2.3 -80.5 -4.5C-78.2 -11.4 -72 -16.4 -64.6 -17.3C-63.1 -24.4 -57.9 -30.5 -50.6 -34.2C-43.2 -37.8 -34.3 -38.6 -26.2 -36.2C-20.2 -43.3 -10.6 -47.6 -0.3 -47.7C10 -47.7 19.8 -43.6 25.9 -36.6C34.3 -39.6 44 -38.9 51.8 -34.7C59.5 -30.5 64.5 -23.2 65 -15.2z'

/** The pictures in a balloon: a frame a wish. */
function wishes(name: string, { cloud: place, cut }: Content, rows: Row[]): Sheet {
  const labels: Record<string, number> = {}
  const layers: LayerSheet[] = []
  // The next free frame; after the last row it is also the length of the clip. The 19 rows of
  // Hint_Step_02 hold 22 wishes and so give 22 frames.
  let frame = 0
  for (const [names, ...picture] of rows) {
    const all = names.split(' ')
    // Both ends count. The three shower wishes start at frame 2 and get [2, 4], and the two tap
    // wishes after them get [5, 6].
    const on: Span = [frame, frame + all.length - 1]
    // Copies the layers instead of writing into them, because portrait is a constant outside this
    // function. A span already set on a layer is replaced.
    const shown = picture.map((layer) => ({ ...layer, on }))
    // Looks at the first frame of the row alone, so a row with several wishes is cut as a whole or
    // not at all. Without a cut this is undefined and the pictures go in as they are.
    const isCut = cut?.on.includes(frame)
    layers.push(...(isCut ? masked({ path: cloud, x: cut?.x, y: cut?.y }, shown) : shown))
    // Must come after the span and the cut are worked out, as both read the counter while it still
    // stands on the row's first frame. A name used twice in one clip would keep its later frame;
    // wantBone and wantKebbo occur in both clips, but the labels are made anew for each call.
    for (const wish of all) labels[wish] = frame++
  }
  return clip(name, frame, { labels, actions: { 0: inOnePiece }, layers: [...layers, part('_302', place)] })
}

const mirrored = (x: number, y: number, scale: number): Place => at(x, y, scale, scale, 0, 0, 180)

/**
 * Front to back, as in a row: the hair or hands listed later lie behind what is listed earlier.
 * The fixed poses hold the eyes and face on one frame.
 */
const portrait: LayerSheet[] = [
  part('_3', at(-7.4, 23.5, 0.136)),
  part('Eyefrontblink', at(5.5, 8.4, 0.52), { pose: 0 }),
  part('Babyface1_1', at(3.9, -0.8, 0.362), { pose: 6 }),
  part('swimdress01', at(3.8, 53.9, 0.371)),
  part('c_body_1', at(2.3, 45.3, 0.439, 0.394)),
  part('Babyhand01copy_1', at(17.2, 43.4, 0.374, 0.374, 0, -21.6, -18.3, -8, -26)),
  part('babyhand02copy_1', at(-9.2, 41.1, 0.375, 0.375, 0, 18.1, 13.8, 9.7, -27.9)),
]

/**
 * The names in the rows become labels, so a changed spelling breaks whoever asks for that wish.
 * The moving pictures, such as Mc_Rubcopy and Mc_Rub_Loation, are the stroke clips, found by their
 * names.
 */
export const wishPictures: Sheet[] = [
  wishes('Hint_Step_01', { cloud: at(-79.2, -52.7, 0.47), cut: { on: [3, 4], x: 6.2, y: -1.4 } }, [
    ['wantSkippingRope', part('_106', at(77.8, -10.2, 0.526, 0.526, 133))],
    ['wantWaterCan', part('_52', mirrored(52.8, -35.9, 0.305))],
    ['wantBttrFlyNet', part('_97', at(64.5, -22.1, 0.352, 0.352, 0, 26.7, -153.3))],
    ['pickMe', ...portrait],
    ['moveHandOver', part('MC_move_hand', at(5.5, 3.8, 0.85, 0.85, 0, 0, 180, 0, -0.1))],
    ['wantStick', part('_54', at(54.2, -9, 0.407, 0.407, 0, 53.5, -126.5))],
    ['wantBasket', part('zcvfdgh', at(-25, -37.5, 0.275))],
    ['wantKebbo', part('zcvfsdgsdt', at(-30.6, -38.9, 0.24))],
    ['wantBone', part('daddaddd', at(-33.7, -15.3))],
    ['wantFlower', part('bdgty', at(-18.4, -32.3, 0.213))],
  ]),

  wishes('Hint_Step_02', { cloud: at(-78.9, -51.8, 0.466) }, [
    ['wantDogBelt', part('Mc_Belt', mirrored(9, 4.1, 0.888))],
    ['wantTweezers', part('ljljlkjlkjl', at(4.3, 5, 1.214, 1.214, 0, -38.5, 141.5))],
    ['wantShowerHand wantShowerHand1 wantShowerHand2', part('zxcvsfvr', at(-19.8, -36.8, 0.286))],
    ['wantOpenTab closrTab', part('hotwatertab', mirrored(13.8, 3.2, 2.112))],
    ['wantHairDryer', part('mc_hairdryer', at(13.5, 0.8, 0.545, 0.545, -85.1))],
    ['wantRubRubber', part('xcsdr', at(-31.7, -20.4, 0.229))],
    ['moveHandRub', part('mc_MOving', at(42.3, 17.2))],
    ['wantTowel1', part('_126', at(-28.5, 16.9, 0.314, 0.314, -90.3))],
    ['wantTowel', part('_170', at(23.4, 38, 0.327, 0.327, 0, 90.5, -89.5))],
    ['wantTowel2', part('_172', at(53.7, 33.4, 0.444, 0.444, -174.5))],
    ['towelRub', part('Mc_Rubcopy', at(17.5, 4.3))],
    ['wantLotion', part('_142', at(26.9, 37.8, 0.343, 0.343, 178.7))],
    ['wantSoapFrRub', part('_167', mirrored(45.2, -14.7, 0.418))],
    ['moveSoapRub', part('Mc_Rub_Loation', at(17.5, 4.3))],
    ['wantBone', part('daddaddd', at(-46.6, 2.8, 1, 1, -20.7))],
    ['wantButton', part('_120', mirrored(28.2, -8.5, 0.233)), part('_119', mirrored(31.9, -15.7, 0.324))],
    ['wantKebbo', part('vfgrt', at(-33.4, -39.6, 0.239))],
    ['openLock', part('sffgsr', at(-37.9, -37.7, 0.276))],
    ['wantComb', part('_173', at(39.9, 20.3, 0.412, 0.412, 0, 87.1, -92.9))],
  ]),
]
