import { at, clip, key, type LayerSheet, type More, type Place, part, type Sheet } from '../../library/sheet'
import type { Trait } from '../../platform/thing'
import type { Key } from '../../platform/track'

/** The seated girl at rest, front to back. Left and right are those of the screen; her chin is near 0, 0. */
const rig = {
  leftFingers: part('c_finger_1', at(-57, 118.1, 1, 1, 0, -14.1, 165.9, 6.2, -14.3), { pose: 0 }),
  rightFingers: part('c_finger_1', at(55.3, 112.9, 1, 1, 0, 0, 0, 6.3, -14.2), { pose: 0 }),
  leftHand: part('hand', at(-63.9, 71.6, 1, 1, 0, 0, 0, -0.1, -26.7), { pose: 1 }),
  rightHand: part('hand', at(61.7, 71.6, 1, 1, 0, 0, 180, -0.1, -26.7), { pose: 1 }),
  eyes: part('Eyefrontblink', at(4.3, -56.9, 1.387)),
  mouth: part('Babymouth01_1', at(-1.9, -4.3, 0.966), { pose: 1 }),
  face: part('Babyface1_1', at(0, -81.5, 0.966), { pose: 6 }),
  dress: part('swimdress01', at(-0.1, 64.4, 0.99)),
  body: part('c_body_1', at(-4.1, 41.4, 1.172, 1.051)),
  rightArm: part('Babyhand01copy_1', at(35.8, 36.5, 0.998, 0.997, 0, -21.6, -18.3, -7.9, -25.9)),
  rightFoot: part('B_leg3_1', at(42.8, 211.4, 1.255, 1.255, 0, -22, 158), { pose: 4 }),
  rightLeg: part('legfull01', at(28.8, 166.6, 1, 1.001, 0, -2.8, 180)),
  leftArm: part('babyhand02copy_1', at(-34.9, 30.2, 0.999, 0.999, 0, 18.1, 13.8, 9.7, -27.9)),
  leftFoot: part('B_leg3_1', at(-42.1, 211.4, 1.255, 1.255, 22), { pose: 4 }),
  leftLeg: part('legfull01', at(-28, 166.6, 1, 1.001, 0, 2.8, 0)),
} satisfies Record<string, LayerSheet>

export type Piece = keyof typeof rig
/** How a piece differs from the rig. */
export type Change = More & { what?: string; place?: Place }
export type Changes = Partial<Record<Piece, Change>>
/** The keys of each piece, worked out from where it rests. */
export type Motion = (piece: Piece, rest: Place) => Key[]

type Shifts = Partial<Record<Piece, Place>>

/** There and back again: by the first frame each piece has moved by so much, by the second it rests. */
export const bob =
  (there: number, back: number, shifts: Shifts): Motion =>
  (piece, rest) => {
    const shift = shifts[piece]
    if (!shift) return []
    const traits = Object.keys(shift) as Trait[]
    const from = Object.fromEntries(traits.map((trait) => [trait, rest[trait] ?? 0]))
    const to = Object.fromEntries(traits.map((trait) => [trait, from[trait] + (shift[trait] ?? 0)]))
    return [key(there, to), key(back, from)]
  }

interface Difference {
  eyes?: string
  mouth?: number
  arms?: Changes
  change?: Changes
  move?: Motion
  /** What else she has, by names that stand in `order`. */
  with?: Record<string, LayerSheet | LayerSheet[]>
  /** Front to back, where it isn't the rig's order. */
  order?: string
  actions?: Sheet['actions']
}

/** A clip of the seated girl: only what differs from the girl at rest. */
export function seated(name: string, frames: number, difference: Difference = {}): Sheet {
  const { eyes, mouth, arms = {}, change = {}, move = () => [], order = Object.keys(rig).join(' ') } = difference
  const changes: Changes = {
    ...(eyes && { eyes: { what: eyes } }),
    ...(mouth !== undefined && { mouth: { pose: mouth } }),
  }
  const layerOf = (piece: Piece): LayerSheet => {
    const layer = { ...rig[piece], ...changes[piece], ...arms[piece], ...change[piece] }
    const keys = [...(layer.keys ?? []), ...move(piece, layer.place)].sort((one, other) => one.at - other.at)
    return { ...layer, keys }
  }
  return clip(name, frames, {
    actions: difference.actions,
    layers: order.split(' ').flatMap((piece) => difference.with?.[piece] ?? layerOf(piece as Piece)),
  })
}
