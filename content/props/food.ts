import { inOnePiece, tell } from '../../controller/cues'
import {
  at,
  box,
  clip,
  fill,
  key,
  type LayerSheet,
  masked,
  type Place,
  part,
  type Sheet,
  still,
  stop,
} from '../../library/sheet'

/** Pieces of food from the back of a heap to its front: how many in a row, and how high the row lies. */
const rows: [count: number, y: number][] = [
  [6, -7],
  [8, -4.5],
  [9, -2],
  [9, 0.5],
  [9, 3],
]

/** A heap of 41 pieces, every other one the other way round, the front ones on top; how far it spreads and rises. */
function heap(piece: string, x: number, y: number, size: number, across: number, down: number): LayerSheet[] {
  const pieces = rows.flatMap(([count, height], row) =>
    Array.from({ length: count }, (_, index) => {
      const off = (index - (count - 1) / 2) * (4.1 + 0.15 * row)
      const lift = ((index * 7 + row * 3) % 5) * 0.3
      const mirrored = (index + row) % 2 ? 180 : 0
      return part(
        piece,
        at(
          x + off * across,
          y + (height - lift) * down,
          (1.36 + 0.02 * (index % 5)) * size,
          (1.06 + 0.02 * (row % 5)) * size,
          0,
          0,
          mirrored,
        ),
      )
    }),
  )
  return pieces.reverse()
}

const shadow = part('Bitmap80', at(-27.5, 3.6, 0.4, 0.473))

/** The bowl's front, the food, and the bowl behind it. */
const fullBowl = (piece: string): LayerSheet[] => [
  part(fill('rgba(0,0,0,0.004)', box(-24.6, -14.8, 51.4, 32))),
  part('_103', at(-24.5, -1.8, 0.281)),
  ...heap(piece, 1, -0.5, 1, 0.93, 0.54),
  part('_104', at(-24.6, -6.8, 0.233)),
]

const bone = (name: string): Sheet => still(name, [part('_73', at(-13.4, -44.7, 0.402))], { 0: inOnePiece })
const bowlBone: Place = at(6.4, -2.6, 0.58, 0.58, 0, -46, 134)

/** What Kebbo eats and what he eats it from. */
export const food: Sheet[] = [
  bone('mc_bone'),
  bone('mc_bone_1'),
  still('ZAxzxzDragbone', [
    part(fill('rgba(0,0,0,0.004)', box(-43.7, -59.2, 93.7, 94.1))),
    part('_73', at(-12.4, -42.1, 0.358)),
  ]),
  still('mc_bonecopyzdfdf', [part('_160', at(-20.4, 31.5, 0.371, 0.371, -104.6))]),

  clip('mc_foodbowl2newdorr', 2, {
    actions: { 0: inOnePiece },
    layers: [
      part('_159', at(-23.6, 5.2, 0.281, 0.283)),
      part('mc_bonecopyzdfdf', bowlBone, { name: 'boneMc', on: [0, 0] }),
      part('_161', at(-23.5, 4, 0.233)),
      part('_28', at(-22.6, 19.5, 0.144, 0.165)),
    ],
  }),

  still('mc_foodbowl2', fullBowl('fishfood'), { 0: inOnePiece }),
  still('mc_foodbowl2copy', [...fullBowl('fishfoodcopy'), shadow], { 0: stop }),
  still('mc_foodbowl2_1', [...fullBowl('fishfood_1'), shadow], { 0: inOnePiece }),
  still('mc_foodbowl2copydfgdfg', [
    part('_103', at(-59.4, -10.6, 0.572)),
    ...heap('fishfood', -7.5, -8, 2.03, 1.9, 1.1),
    part('_104', at(-59.6, -20.6, 0.473)),
  ]),
  still('gfhgfhfdgf', heap('fishfood', 0, 5, 2.12, 1.5, 2)),

  still('Symbol53', [part('_29a', at(0, 0, 0.274))]),
  still(
    'fsfgdgsgdsghdsd',
    [
      part(fill('rgba(0,102,204,0)', box(-35.4, -41.5, 66.1, 78.6))),
      part('_216', at(-25, -39.5, 0.368)),
      part('_28', at(-28, 24, 0.18, 0.2)),
    ],
    { 0: inOnePiece },
  ),

  // The packet tips over, is shaken, pours and fades.
  clip('mc_dogfoodpacketfghg', 45, {
    actions: { 44: tell('dropFoodAnimDone') },
    layers: [
      part('hgfhgfhg', at(-0.7, 6.4, 1, 1, -15.2), {
        keys: [
          key(9, { x: 6.3, y: -4.7, rotation: 9.9 }),
          key(14, { x: 5, y: 2 }),
          key(19, { x: 6.3, y: -4.7 }),
          key(38),
          key(44, { rotation: -20.3, alpha: 0 }),
        ],
      }),
      // Seen from the packet's opening down into the bowl, over which it lies on its side.
      ...masked({ path: 'M-3 16L-8 4L-3 -16L4 -28L13 -30L20 -24L29 -0L33 24L23 27L9 15z', x: 20.8, y: -32.1 }, [
        part('gfhgfhfdgf', at(12.9, -20.8, 0.337, 0.337, -45), {
          on: [19, 44],
          keys: [
            key(19),
            key(28, { x: 31.8, y: -42.1, scaleX: 0.5, scaleY: 0.63 }),
            key(34, { x: 38.3, y: -43.2, scaleX: 0.74, scaleY: 0.75, rotation: -110.5 }),
          ],
        }),
      ]),
    ],
  }),
]
