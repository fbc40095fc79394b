/*
 * Makes the sheets with what the girl says, one sheet a level and one sentence a frame. For each
 * sentence the lines become layers seen on that frame alone, and a single plate behind them is cut
 * to the size and place the sentence needs. Clips elsewhere choose a sentence by its frame number,
 * so the order in these lists counts.
 */
import { written } from '../../library/lettering'
import { at, clip, cut, type LayerSheet, type Place, part, type Sheet, type Span, still } from '../../library/sheet'

/** A line of a sentence: its letters, the middle of the line and the height on which it stands. */
type Line = [text: string, x: number, y: number]

interface Sentence {
  /**
   * One entry for each line as it is to be broken; nothing here wraps a text.
   */
  lines: Line[]
  /** Height of a capital. */
  capital: number
  /** Written the other way round, since the bubble is shown mirrored. */
  mirrored?: true
  /** The plate, where it isn't the usual one. */
  plate?: Place
}

/**
 * The 180 flips the plate left to right. The textbox sheet flips its picture in the same way, so
 * the two cancel out.
 */
const usual = at(-216.6, -105.2, 1, 1, 0, 0, 180)
/** A plate of another size stays where its tail points. */
const resized = (x: number, y: number, scaleX: number, scaleY: number, regX = 0, regY = 0): Place =>
  at(x, y, scaleX, scaleY, 0, 0, 180, regX, regY)
/**
 * For all the sentences of Step4. Its lines may be up to 292 * 1.08 = 315.36 wide.
 */
const high = resized(-65.6, -252.3, 1.08, 1.08)
const small = resized(-134.9, -105.2, 0.81, 0.81)
/**
 * Width left for a line on a plate of scale 1; it grows and shrinks with the plate's scaleX.
 */
const plateWidth = 292

/** What one speaker says in one level, a sentence a frame, over a plate. */
export function sentences(name: string, all: Sentence[]): Sheet {
  // The plate has no default here, so a sentence on the usual plate counts with scale 1, which is
  // what the usual one has. In Step1 the first sentence gives one layer with 292 as its widest,
  // the second gives two with 292 * 1.16 = 338.72.
  const letters = all.flatMap(({ lines, capital, mirrored, plate }, frame): LayerSheet[] =>
    lines.map(([text, x, y]) =>
      part(
        written({ text, x, y, capital, mirrored, widest: plateWidth * (plate?.scaleX ?? 1) }),
        {},
        {
          on: [frame, frame] as Span,
        },
      ),
    ),
  )
  // Here the default is filled in, so that a sentence without a plate of its own goes back to the
  // usual one after a resized one.
  const plates = all.map(({ plate = usual }) => plate)
  // The first plate is the layer's starting place, so frame 0 needs no cut and is left out. The
  // list must hold at least one sentence, or there is no first plate. The letters stand before the
  // plate, which puts them in front of it.
  return clip(name, all.length, {
    layers: [
      ...letters,
      part('textbox', plates[0], { keys: plates.flatMap((plate, frame) => (frame ? [cut(frame, plate)] : [])) }),
    ],
  })
}

/**
 * Put a new sentence at the end of its level: one put in between would shift the numbers by which
 * clips ask for the later ones. Whether a sentence is mirrored has to agree with the bubble that
 * shows it, as in Step4, where all five are and the shop bubble is too.
 */
export const speech: Sheet[] = [
  still('textbox', [part('_30', at(184.9, -94.5, 0.83, 0.83, 0, 0, 180))]),

  sentences('Mc_Zindle_Text_Step1', [
    { lines: [['Oh!', -216, -98]], capital: 27, mirrored: true },
    {
      lines: [
        ['You are so dirty!', -241, -140],
        ['Time for a bath!', -240, -96],
      ],
      capital: 23,
      plate: resized(-72.4, -16.9, 1.16, 1.2, -144.2, 88.3),
    },
  ]),
  sentences('Mc_Zindle_Text_Step2', [
    {
      lines: [['Nice', -180, -79]],
      capital: 27.5,
      mirrored: true,
      plate: resized(-75.2, -22.9, 0.721, 0.721, -141.4, 82.3),
    },
    { lines: [['Kebbo, stop jumping', -221, -106]], capital: 24, mirrored: true },
    {
      lines: [
        ['No! Bad, bad', -219, -122],
        ['habit', -219, -76],
      ],
      capital: 24.5,
      mirrored: true,
    },
  ]),
  sentences('Mc_Zindle_Text_Step3', [
    {
      lines: [
        ['I think you are', -217, -123],
        ['hungry', -217, -78],
      ],
      capital: 23.5,
    },
    { lines: [['Hi', -191, -107]], capital: 31, mirrored: true, plate: resized(-191.1, -107.3, 0.77, 0.8) },
    { lines: [['No', -192, -100]], capital: 31.5, mirrored: true, plate: resized(-191.1, -107.3, 0.77, 0.8) },
    { lines: [['OK, bye', -210, -98]], capital: 28, mirrored: true },
    {
      lines: [
        ["Kebbo, we'll build", -221, -119],
        ['a dog house for you', -220, -73],
      ],
      capital: 25.5,
      mirrored: true,
      plate: resized(-216.6, -105.2, 1.02, 1.12),
    },
    {
      lines: [
        ["Let's go shopping to", -220, -118],
        ['buy everything we need!', -220, -80],
      ],
      capital: 24,
      mirrored: true,
      plate: resized(-216.6, -105.2, 1.1, 1.2),
    },
    {
      lines: [
        ["Don't you like", -218, -124],
        ['this food?', -219, -76],
      ],
      capital: 26,
      plate: resized(-216.6, -105.2, 1.02, 1.12),
    },
  ]),
  sentences('Mc_Zindle_Text_Step4', [
    {
      lines: [
        ["Wow! It's so", -68, -269],
        ['beautiful', -68, -221],
      ],
      capital: 26,
      mirrored: true,
      plate: high,
    },
    {
      lines: [
        ["What's wrong,", -75, -269],
        ['Kebbo?', -75, -221],
      ],
      capital: 27,
      mirrored: true,
      plate: high,
    },
    { lines: [['Do you like this?', -72, -249]], capital: 27, mirrored: true, plate: high },
    { lines: [["Isn't it nice?", -76, -248]], capital: 26, mirrored: true, plate: high },
    {
      lines: [
        ['Kebbo, take that teddy', -77, -265],
        ['if you like it!', -77, -224],
      ],
      capital: 23.5,
      mirrored: true,
      plate: high,
    },
  ]),
  sentences('Mc_Zindle_Text_Step5', [
    { lines: [['Good', -134, -99]], capital: 32, mirrored: true, plate: small },
    { lines: [['Nice', -137, -98]], capital: 31.5, mirrored: true, plate: small },
    { lines: [['Very nice', -141, -96]], capital: 31.5, mirrored: true, plate: small },
    {
      lines: [
        ['Come out, dear! The', -114, -167],
        ['house is not ready yet', -114, -125],
      ],
      capital: 23,
      mirrored: true,
      plate: resized(-106.5, -153.2, 1.04, 1.12),
    },
    {
      lines: [
        ['Hurray!', -107, -176],
        ['We built a dog house!', -107, -132],
      ],
      capital: 23,
      mirrored: true,
      plate: resized(-106.5, -153.2, 1.04, 1.12),
    },
    {
      lines: [
        ['Kebbo, now you can', -110, -168],
        ['rest in your house', -109, -125],
      ],
      capital: 24.5,
      mirrored: true,
      plate: resized(-106.5, -153.2, 1.09, 1.18),
    },
    { lines: [['Well done', -140, -100]], capital: 27.5, mirrored: true, plate: resized(-127.9, -105.2, 0.96, 1) },
    {
      lines: [
        ["Let's paint the", -134, -115],
        ['dog house now', -134, -78],
      ],
      capital: 23.5,
      mirrored: true,
      plate: resized(-127.9, -105.2, 0.96, 1),
    },
  ]),
]
