import { inOnePiece } from '../../controller/cues'
import { at, clip, type LayerSheet, masked, type Place, part, type Sheet, type Span } from '../../library/sheet'

/** What stands in the cloud for one wish, front first. Wishes with spaces between them look alike. */
type Row = [wishes: string, ...picture: LayerSheet[]]

interface Content {
  cloud: Place
  /** Frames on which what is shown is cut to the cloud, and where the cut lies. */
  cut?: { on: number[]; x: number; y: number }
}

/** The outline of the cloud, around its middle. */
const cloud =
  'M-60 45.2C-77 46 -86 34 -82 20C-88 6 -78 -8 -66 -11C-66 -27 -50 -37 -36 -34C-27 -48 -4 -54 10 -46C24 -54 46 -49 53 -37C68 -37 80 -25 77 -11C87 0 86 18 75 25C74 39 60 47 47 44C36 52 16 53 5 46C-10 54 -34 54 -44 45C-49 48 -55 48 -60 45.2z'

/** The pictures in a balloon: a frame a wish. */
function wishes(name: string, { cloud: place, cut }: Content, rows: Row[]): Sheet {
  const labels: Record<string, number> = {}
  const layers: LayerSheet[] = []
  let frame = 0
  for (const [names, ...picture] of rows) {
    const all = names.split(' ')
    const on: Span = [frame, frame + all.length - 1]
    const shown = picture.map((layer) => ({ ...layer, on }))
    const isCut = cut?.on.includes(frame)
    layers.push(...(isCut ? masked({ path: cloud, x: cut?.x, y: cut?.y }, shown) : shown))
    for (const wish of all) labels[wish] = frame++
  }
  return clip(name, frame, { labels, actions: { 0: inOnePiece }, layers: [...layers, part('_302', place)] })
}

const mirrored = (x: number, y: number, scale: number): Place => at(x, y, scale, scale, 0, 0, 180)

const portrait: LayerSheet[] = [
  part('_3', at(-7.4, 23.5, 0.136)),
  part('Eyefrontblink', at(5.5, 8.4, 0.52), { pose: 0 }),
  part('Babyface1_1', at(3.9, -0.8, 0.362), { pose: 6 }),
  part('swimdress01', at(3.8, 53.9, 0.371)),
  part('c_body_1', at(2.3, 45.3, 0.439, 0.394)),
  part('Babyhand01copy_1', at(17.2, 43.4, 0.374, 0.374, 0, -21.6, -18.3, -8, -26)),
  part('babyhand02copy_1', at(-9.2, 41.1, 0.375, 0.375, 0, 18.1, 13.8, 9.7, -27.9)),
]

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
