import { type Limb, reach, shortWay } from '../../library/limb'
import { carried, mergeChanges, turned } from '../../library/puppet'
import { key, type Place } from '../../library/sheet'
import { eased, type Key } from '../../platform/track'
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

/** An arm as it hangs at rest, or as it is held. */
export const armOf = (side: keyof typeof arms, held: Changes = {}): Limb => {
  const [upper, lower, end] = arms[side].map((piece) => held[piece]?.place ?? restOf(piece))
  return { upper, lower, end }
}

/** Where a hand is at a frame: its wrist, and how far it is turned from rest. */
export type Grasp = [frame: number, x: number, y: number, turn: number, ease?: number]

type Stop = [frame: number, values: number[], ease?: number]

/** Values that glide from stop to stop as a key's changes do. */
export const gliding =
  (stops: Stop[]) =>
  (frame: number): number[] => {
    const next = stops.findIndex(([at]) => at >= frame)
    if (next <= 0) return stops.at(next)?.[1] ?? []
    const [[since, from], [until, to, ease = 0]] = [stops[next - 1], stops[next]]
    const share = eased((frame - since) / (until - since), ease)
    return from.map((value, index) => value + share * (to[index] - value))
  }

/**
 * The arm follows its hand from frame to frame, whatever the trunk does: it bends anew at every second frame, so that
 * it never comes off on the way. `limb` is how the arm is held at first.
 */
export function follow(
  side: keyof typeof arms,
  limb: Limb,
  bearings: Bearing[],
  last: number,
  handAt: (frame: number) => Place,
): Changes {
  const lean = gliding([upright(0), ...bearings].map(([frame, x, y, turn, ease]): Stop => [frame, [x, y, turn], ease]))
  const ways: Key[][] = [[], [], []]
  for (let frame = 0; frame <= last; frame = frame === last ? last + 1 : Math.min(frame + 2, last)) {
    const [x, y, turn] = lean(frame)
    const shoulder = leaning(limb.upper, [frame, x, y, turn])
    const hand = handAt(frame)
    const arm = reach(limb, [hand.x ?? 0, hand.y ?? 0], [shoulder.x ?? 0, shoulder.y ?? 0])
    for (const [index, place] of [arm.upper, arm.lower, hand].entries()) ways[index].push(key(frame, place))
  }
  const starts = [limb.upper, limb.lower, limb.end]
  return Object.fromEntries(
    arms[side].map((piece, index) => [piece, { keys: shortWay(starts[index], ways[index]), alone: true }]),
  )
}

/** A hand goes its way. */
export function handWay(side: keyof typeof arms, bearings: Bearing[], ...grasps: Grasp[]): Changes {
  const limb = armOf(side)
  const { x: restX = 0, y: restY = 0, skewX = 0, skewY = 0 } = limb.end
  const way = gliding([
    [0, [restX, restY, 0]],
    ...grasps.map(([frame, x, y, turn, ease]): Stop => [frame, [x, y, turn], ease]),
  ])
  return follow(side, limb, bearings, grasps[grasps.length - 1][0], (frame) => {
    const [x, y, turn] = way(frame)
    return { x, y, skewX: skewX + turn, skewY: skewY + turn }
  })
}

/** The hand back at her side. */
export const handDown = (side: keyof typeof arms, frame: number, ease?: number): Grasp => {
  const { x = 0, y = 0 } = restOf(arms[side][2])
  return [frame, x, y, 0, ease]
}

/** A posture together with what the hands do meanwhile. */
export const acting = (bearings: Bearing[], ...changes: (Changes | undefined)[]) => ({
  move: posture(...bearings),
  change: mergeChanges(...changes),
})
