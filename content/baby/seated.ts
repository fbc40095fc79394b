import * as library from '../../library/puppet'
import { at, type LayerSheet, part, type Sheet } from '../../library/sheet'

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
export type Changes = library.Changes<Piece>
export type Motion = library.Motion<Piece>
export const bob = library.bob<Piece>
export const through = library.through<Piece>

interface SeatedDifference extends library.Difference<Piece> {
  eyes?: string
  mouth?: number
  /** How she holds something. */
  arms?: Changes
}

/** Where a piece lies when she sits at rest. */
export const restOf = (piece: Piece) => rig[piece].place

const pose = library.puppet(rig)

/** A clip of the seated girl: only what differs from the girl at rest. */
export function seated(name: string, frames: number, difference: SeatedDifference = {}): Sheet {
  const { eyes, mouth, arms, change, ...rest } = difference
  return pose(name, frames, {
    ...rest,
    change: {
      ...(eyes && { eyes: { what: eyes } }),
      ...(mouth !== undefined && { mouth: { pose: mouth } }),
      ...library.mergeChanges(arms, change),
    },
  })
}
