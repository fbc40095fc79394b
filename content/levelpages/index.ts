/*
 * Lays out the page shown before a level, as one clip with a frame for each entry in pages. The
 * entries are plain data; titles, texts and grounds are each derived from them, and the index of a
 * page serves as its frame throughout. The link row, the start button and the dark sheet between
 * text and ground have no span of their own and are shared by the pages.
 */
import { written } from '../../library/lettering'
import { at, box, clip, fill, type LayerSheet, part, type Sheet, type Span } from '../../library/sheet'
import { linkRow } from '../linkrow'

/**
 * What differs from one page to the next. The lines are broken by hand, and none is wrapped later,
 * so a longer text needs its own new entry.
 */
interface Page {
  ground: LayerSheet
  title: { text: string; colour: string }
  /** Height of the first line. */
  y: number
  /** Each with the place where it begins. */
  lines: [x: number, text: string][]
}

/**
 * Distance from one line to the next. The fifth line of level 2 stands at 200.6 + 4 * 25.85 = 304.
 */
const lineHeight = 25.85
/**
 * Where a line has to end. What is left of it after the line's own start is its greatest width:
 * 640 - 176 = 464.
 */
const rightEdge = 640

/**
 * The order matters: level 1 is frame 0 and level 5 is frame 4, and the length of this list is the
 * length of the clip.
 */
const pages: Page[] = [
  {
    ground: part('level01bg', at(347.4, 268.5)),
    title: { text: 'Level 1', colour: '#660000' },
    y: 198.7,
    lines: [
      [173, 'What a lovely day to play in the backyard! Zindle has so'],
      [172, 'many wishes. Look at the little bubble and give her what'],
      [173, 'she wants. Be quick, and she will stay happy all day'],
      [173, 'long.'],
    ],
  },
  {
    ground: part('level02bg', at(344.8, 265.9)),
    title: { text: 'Level 2', colour: '#330000' },
    y: 200.6,
    lines: [
      [176, 'Yuck! Kebbo is far too dirty to play with right now.'],
      [176, 'Help Zindle get his tub ready with clean, warm water'],
      [176, 'and bring her all the things she needs from the tray.'],
      [176, 'Then soap, rinse, dry and comb little Kebbo until he is'],
      [176, 'clean and shiny again!'],
    ],
  },
  {
    ground: part('level03bg', at(343.5, 263.3)),
    title: { text: 'Level 3', colour: '#660000' },
    y: 206.3,
    lines: [
      [176, 'Hooray! Kebbo is clean, but now he is very hungry.'],
      [174, 'Help Zindle to find his food and to fill his bowl. Look'],
      [174, 'at the bubble to see what little Kebbo would like to eat'],
      [173, 'next.'],
    ],
  },
  {
    ground: part('level04bg', at(346.1, 267.2)),
    title: { text: 'Level 4', colour: '#660000' },
    y: 198.7,
    lines: [
      [171, 'Great! Zindle wants to build a house for little Kebbo.'],
      [171, 'Go to the pet shop with her and find the wood, the paint'],
      [171, 'and everything she needs. Put all of it in the big cart, and'],
      [170, 'do not forget to pay the kind lady before you leave!'],
    ],
  },
  {
    ground: part('level05bg', at(339.6, 268.5)),
    title: { text: 'Level 5', colour: '#660000' },
    y: 197.7,
    lines: [
      [174, 'Now we will build a house for Kebbo! Help Zindle to put'],
      [172, 'every part in its place. Then paint the house in the colors'],
      [172, 'that you like best. Be quick, because Kebbo cannot wait'],
      [172, 'to see his nice new house.'],
    ],
  },
]

const on = (frame: number): { on: Span } => ({ on: [frame, frame] })

/**
 * The title is written at 0, 0 and then moved by its part, so that the turn of -10 degrees goes
 * around the title's own place. The lines below are not turned and carry their place in the
 * lettering itself.
 */
const titles = pages.map(({ title: { text, colour } }, frame) =>
  part(written({ text, x: 0, y: 0, capital: 19, colour, widest: 122 }), at(392.5, 122.3, 1, 1, 0, -10), on(frame)),
)
const texts = pages.flatMap(({ y, lines }, frame) =>
  lines.map(([x, text], line) =>
    part(
      written({ text, x, y: y + line * lineHeight, capital: 13.5, left: true, widest: rightEdge - x }),
      {},
      on(frame),
    ),
  ),
)
/**
 * Adds the span to a copy of the ground. These go last in the clip, behind the half-clear black
 * box, which therefore darkens the ground but not the words.
 */
const grounds = pages.map(({ ground }, frame) => ({ ...ground, ...on(frame) }))

/** One page a level: what it is about, and the button that starts it. */
export const levelPages: Sheet[] = [
  clip('Tutorial', pages.length, {
    layers: [
      ...linkRow,
      part('Symbol33dtyry', at(752.3, 438.8), { name: 'BtnStart' }),
      ...titles,
      part('_18a', at(268, 65.3, 0.538)),
      ...texts,
      part('_8769a', at(98.7, 97, 0.8)),
      part(fill('rgba(0,0,0,0.388)', box(-427, -269.9, 854.1, 540)), at(401.1, 262.1)),
      ...grounds,
    ],
  }),
]
