import { type Limb, reach, shortWay } from '../../library/limb'
import { carried, mergeChanges, turned } from '../../library/puppet'
import { key, type Place } from '../../library/sheet'
import type { Key } from '../../platform/track'
import { type Changes, type Motion, type Piece, restOf } from './standing'

/** The face at a frame; it tells how she holds herself: the trunk leans over the feet with it. */
export type Bearing = [frame: number, x: number, y: number, rotation: number, ease?: number]

const [faceX, faceY, faceTurn] = [-1.5, -73.6, 1.5]
export const upright = (frame: number, ease?: number): Bearing => [frame, faceX, faceY, faceTurn, ease]

const head: Piece[] = ['firstEye', 'secondEye', 'hair', 'lips', 'face']
const trunk: Piece[] = ['dress', 'body', 'frontArm', 'frontForearm', 'frontHand', 'backArm', 'backForearm', 'backHand']
const feet: [x: number, y: number] = [0, 190]

/** How far the trunk leans, and how far it sinks beyond that. */
function trunkOf([, x, y]: Bearing): { lean: number; sink: number } {
  const height = feet[1] - faceY
  const lean = (Math.asin((x - faceX) / height) * 180) / Math.PI
  return { lean, sink: y - (feet[1] - height * Math.cos((lean * Math.PI) / 180)) }
}

/** Where a piece of the trunk comes to with a bearing. */
export function leaning(place: Place, bearing: Bearing): Place {
  const { lean, sink } = trunkOf(bearing)
  const { x = 0, y = 0, ...turn } = turned(place, lean, feet)
  // What sinks does so from the hips up.
  return { x, y: y + sink * Math.min(1, Math.max(0, (feet[1] - y) / 150)), ...turn }
}

/** All of her follows her face; the legs stand. */
export const posture =
  (...bearings: Bearing[]): Motion =>
  (piece, rest) => {
    if (head.includes(piece)) {
      const still = { x: faceX, y: faceY, rotation: faceTurn }
      return bearings.map(([frame, x, y, rotation, ease]) => key(frame, carried(rest, still, { x, y, rotation }), ease))
    }
    if (!trunk.includes(piece)) return []
    return bearings.map((bearing) => key(bearing[0], leaning(rest, bearing), bearing[4]))
  }

const arms = {
  front: ['frontArm', 'frontForearm', 'frontHand'],
  back: ['backArm', 'backForearm', 'backHand'],
} satisfies Record<string, [Piece, Piece, Piece]>

export const armOf = (side: keyof typeof arms): Limb => {
  const [upper, lower, end] = arms[side].map(restOf)
  return { upper, lower, end }
}

/** Where a hand is at a frame: its wrist, and how far it is turned from rest. */
export type Grasp = [frame: number, x: number, y: number, turn: number, ease?: number]

/** A hand goes its way and the arm follows, whatever the trunk does. */
export function handWay(side: keyof typeof arms, bearings: Bearing[], ...grasps: Grasp[]): Changes {
  const limb = armOf(side)
  const [upper, lower, end] = arms[side]
  const keys: Record<string, Key[]> = { [upper]: [], [lower]: [], [end]: [] }
  for (const [frame, x, y, turn, ease] of grasps) {
    const { x: shoulderX = 0, y: shoulderY = 0 } = leaning(limb.upper, bearingAt(bearings, frame))
    const arm = reach(limb, [x, y], [shoulderX, shoulderY])
    const { skewX = 0, skewY = 0 } = limb.end
    keys[upper].push(key(frame, arm.upper, ease))
    keys[lower].push(key(frame, arm.lower, ease))
    keys[end].push(key(frame, { x, y, skewX: skewX + turn, skewY: skewY + turn }, ease))
  }
  return Object.fromEntries(
    Object.entries(keys).map(([piece, all]) => [piece, { keys: shortWay(restOf(piece as Piece), all), alone: true }]),
  )
}

/** The hand back at her side. */
export const handDown = (side: keyof typeof arms, frame: number, ease?: number): Grasp => {
  const { x = 0, y = 0 } = restOf(arms[side][2])
  return [frame, x, y, 0, ease]
}

function bearingAt(bearings: Bearing[], frame: number): Bearing {
  const all = [upright(0), ...bearings]
  const next = all.findIndex((bearing) => bearing[0] >= frame)
  if (next < 0) return all[all.length - 1]
  if (all[next][0] === frame || next === 0) return all[next]
  const [from, to] = [all[next - 1], all[next]]
  const share = (frame - from[0]) / (to[0] - from[0])
  const mix = (index: 1 | 2 | 3) => from[index] + share * (to[index] - from[index])
  return [frame, mix(1), mix(2), mix(3)]
}

/** A posture together with what the hands do meanwhile. */
export const acting = (bearings: Bearing[], ...changes: (Changes | undefined)[]) => ({
  move: posture(...bearings),
  change: mergeChanges(...changes),
})
