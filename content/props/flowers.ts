import { inOnePiece } from '../../controller/cues'
import {
  at,
  box,
  clip,
  fill,
  key,
  type LayerSheet,
  line,
  type Place,
  part,
  type Sheet,
  type Span,
  still,
  stop,
  unseen,
} from '../../library/sheet'

/** Where six flowers lie in a basket; the first lie in front. */
const nest: Record<string, Place> = {
  a: at(-12.9, 2.2, 0.7, 0.509, 0, 2.5, -177.5),
  b: at(3.5, 1.7, 0.7, 0.586, 0, 0, 180),
  c: at(15.8, 0.7, 0.7, 0.586, 0, 0, 180),
  d: at(-6.4, 0.1, 0.7, 0.649, 0, 0, 180),
  e: at(-18.8, -0.7, 0.7, 0.478, 0, 0, 180),
  f: at(7.7, -1.6, 0.7, 0.649, 0, 0, 180),
}

const front = part('_55', at(-34.5, -3.4, 0.402))
const back = part('_56', at(-33.9, -45.5, 0.335))

const basket = (name: string, flowers: LayerSheet[], ...under: LayerSheet[]): Sheet =>
  clip(name, 7, { actions: { 0: inOnePiece }, layers: [front, ...flowers, back, ...under] })

/** Flowers at rest, each on the frames on which it lies there. */
const resting = (when: Record<string, Span>): LayerSheet[] =>
  Object.entries(when).map(([place, on]) => part('ccaCc', nest[place], { on, pose: 1 }))

const all = (on: Span) => resting({ a: on, b: on, c: on, d: on, e: on, f: on })

/** A flower that falls in when its frame comes, and lies still from the next one on. */
const falling = (place: string, frame: number): LayerSheet[] => [
  part('ccaCc', nest[place], { on: [frame, frame] }),
  ...(frame < 6 ? [part('ccaCc', nest[place], { on: [frame + 1, 6], pose: 1 })] : []),
]

const onPlant = (name: string, x: number, y: number, narrow?: true): LayerSheet =>
  part('ccaCc_00', narrow ? at(x, y, 0.502, 0.7, 0, 29.2, -150.8) : at(x, y, 0.7, 0.7, 0, 0, 180), { name })

/** The rose bush, its flowers and the basket for them. */
export const flowers: Sheet[] = [
  still('tree', [
    onPlant('flower3', 9.8, -70.3),
    onPlant('flower4', -18, -33.7),
    onPlant('flower5', 2.9, -28.6),
    onPlant('flower2', -27.4, -59.6, true),
    onPlant('flower6', 0.2, 16),
    onPlant('flower1', -52.1, -28.6),
    part('dghryt', at(-69.1, -89.9, 0.41)),
  ]),

  // Plain, and offered for picking.
  clip('ccaCc_00', 2, {
    actions: { 0: inOnePiece },
    layers: [
      part(fill(unseen, box(-18.5, -18.8, 38.7, 37.7)), {}, { on: [1, 1] }),
      part('Symbol19', {}, { on: [1, 1] }),
      part('bdgty', at(-12.9, -13.4, 0.094)),
    ],
  }),
  still('Symbol20', [
    part(
      line(
        '#FF0000',
        1.1,
        'M-5.5 -7.6A5.7 5.7 0 0 1 5.7 -7.6A5.7 5.7 0 0 1 9.2 3.2A5.7 5.7 0 0 1 0.1 9.8A5.7 5.7 0 0 1 -9 3.2A5.7 5.7 0 0 1 -5.5 -7.6z',
      ),
    ),
  ]),

  // In a basket: falling in, and at rest.
  clip('ccaCc', 2, {
    actions: { 0: inOnePiece, 1: stop },
    layers: [
      part(fill('rgba(0,0,0,0.004)', box(-19, -33.9, 38.7, 37.7)), {}, { on: [0, 0] }),
      part('MC_Drop_', {}, { on: [0, 0] }),
      part('_57', at(-12.9, -13.5, 0.198), { on: [1, 1] }),
    ],
  }),
  clip('MC_Drop_', 8, {
    actions: { 7: stop },
    layers: [part('Mc0', at(0.5, -16.2), { keys: [key(7, { x: 0, y: 0 }, 0.84)] })],
  }),

  // On its table it can be pressed under the handle too.
  basket(
    'mc_basket_flowerscopytable',
    all([6, 6]),
    part('_28', at(-29.2, 22.8, 0.185, 0.381)),
    part(fill(unseen, box(-30, -42, 60, 60))),
  ),
  basket('mc_basket_flowers_Randamcopy', all([1, 6])),
  basket(
    'mc_basket_flowers_Randamcopy2',
    resting({ a: [1, 6], b: [2, 6], c: [3, 6], d: [5, 6], e: [6, 6], f: [4, 6] }),
  ),
  basket('mc_basket_flowers_Randam', [
    ...falling('a', 1),
    ...falling('b', 2),
    ...falling('c', 3),
    ...resting({ d: [5, 6] }),
    ...falling('e', 6),
    ...falling('f', 4),
  ]),
  still('dfdfdfDragObj', [part('_55', at(-41.3, -2.1, 0.413)), part('_56', at(-40.7, -45.4, 0.344))]),
]
