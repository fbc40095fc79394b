import * as library from '../../library/puppet'
import { at, type LayerSheet, type Place, part, type Sheet } from '../../library/sheet'

/** Kebbo at rest, from the side, front to back. Collar, leash and toy are there only where a clip says so. */
const rig = {
  leash: part('mc_dogbelt_2', at(148.6, -3.9, 1.21, 1.21, 52.9)),
  nearHindLeg: part('dogleg4_1', at(-33.3, 37.5)),
  nearForeleg: part('dogleg2_1', at(1.6, 49.2)),
  ear: part('Dogear_1', at(1.4, -30, 0.329, 0.329, 0, -2.7, 177.3, -37.4, 33.4)),
  toy: part('teddybear01', at(38, 24, 1.327, 1.327, 66.5, 0, 0, -0.2, -0.1), { name: 'toy12' }),
  mouth: part('dogmouthcopy_1', at(35.6, 5.8), { pose: 6 }),
  eyes: part('dogeyenormal_1', at(31.8, -15.1)),
  head: part('doghead_007_1', at(23.3, -24.4)),
  collar: part('mc_dogbelt', at(20.2, 11, 1, 1, 0, 0, 180)),
  tail: part('dogtail_007_1', at(-31.1, 6.7, 1, 1, 0, 0, 0, 7.5, 23.6)),
  body: part('dogbody_007_1', at(-1.9, 26)),
  farHindLeg: part('dogleg3_1', at(-18.5, 36.4)),
  farForeleg: part('dogleg1_1', at(18.9, 45.7)),
  farEar: part('Dogear_1', at(57.8, -40.7, 0.329, 0.329, 4.8)),
} satisfies Record<string, LayerSheet>

export type Piece = keyof typeof rig
export type Changes = library.Changes<Piece>
export type Motion = library.Motion<Piece>
export const stations = library.stations<Piece>
export const restOf = (piece: Piece): Place => rig[piece].place

/** Washed, muddy from the garden, or on his way to be clean. */
const coats = {
  clean: {},
  garden: { head: 'doghead', body: 'dogbody', tail: 'dogtail' },
  bath: { head: 'doghead', body: 'dogbody_W1', tail: 'dogtail' },
  combed: { head: 'doghead', body: 'dogbody_W1' },
} satisfies Record<string, Partial<Record<Piece, string>>>
export type Coat = keyof typeof coats

export interface PuppyDifference extends library.Difference<Piece> {
  coat?: Coat
  mouth?: number
  eyes?: string
  /** He is on the leash. */
  leashed?: true
  toy?: true
  /** The tail lies over the body, not behind it. */
  tailInFront?: true
  /** The second set of parts, for the puppy in the painted house. */
  housed?: true
}

const usual = 'nearHindLeg nearForeleg ear mouth eyes head body tail farHindLeg farForeleg farEar'

export const orderOf = ({ leashed, toy, tailInFront }: PuppyDifference): string => {
  const trunk = tailInFront ? 'tail body' : 'body tail'
  const order = usual.replace('body tail', leashed ? `collar ${trunk}` : trunk)
  return `${leashed ? 'leash ' : ''}${toy ? order.replace('ear mouth', 'ear toy mouth') : order}`
}

const pose = library.puppet(rig)

/** A clip of Kebbo: only what differs from him at rest. */
export function puppy(name: string, frames: number, difference: PuppyDifference = {}): Sheet {
  const { coat = 'clean', mouth, eyes, housed, change, order = orderOf(difference), ...rest } = difference
  const worn: Changes = Object.fromEntries(Object.entries(coats[coat]).map(([piece, what]) => [piece, { what }]))
  const face: Changes = {
    ...(mouth !== undefined && { mouth: { pose: mouth } }),
    ...(eyes && { eyes: { what: eyes } }),
  }
  const sheet = pose(name, frames, { ...rest, order, change: library.mergeChanges(worn, face, change) })
  return housed ? { ...sheet, layers: sheet.layers.map(fromSecondSet) } : sheet
}

export const fromSecondSet = (layer: LayerSheet): LayerSheet =>
  typeof layer.what === 'string' ? { ...layer, what: layer.what.replace(/_1$/, '') } : layer

/** Breathing: his head nods, his ears and his leash go along. */
export const breathing: Motion = library.bob<Piece>(11, 22, {
  head: { x: 3.4, y: 0.8, rotation: 5, scaleY: -0.01 },
  eyes: { x: 2.6, y: 1.3, rotation: 5, scaleY: -0.01 },
  mouth: { x: 0.8, y: 1.3, rotation: 5, scaleY: -0.01 },
  body: { y: 0.3, scaleY: -0.01 },
  tail: { y: 0.6, scaleY: -0.01 },
  ear: { x: 4, y: -1.2, skewX: 5, skewY: 5.1, scaleY: 0.001, regY: -0.1 },
  farEar: { x: 4.6, y: 4, skewX: 5.1, skewY: 4.9, scaleY: 0.001 },
  toy: { x: -0.8, y: 1.3, rotation: 5, regY: 0.1 },
  collar: { skewX: 4.7, skewY: 4.7 },
  leash: { x: -0.4, y: 0.3, skewY: -0.6, regY: -0.1 },
})
