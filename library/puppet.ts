import type { Trait } from '../platform/thing'
import type { Key } from '../platform/track'
import { clip, cut, key, type LayerSheet, type More, type Place, type Sheet } from './sheet'

/** How a piece differs from the puppet at rest. */
export type Change = More & {
  what?: string
  place?: Place
  /** It goes its own way and takes no part in the clip's motion. */
  alone?: true
}
export type Changes<Piece extends string> = Partial<Record<Piece, Change>>
/** The keys of each piece, worked out from where it rests. */
export type Motion<Piece extends string> = (piece: Piece, rest: Place) => Key[]
export type Shifts<Piece extends string> = Partial<Record<Piece, Place>>

/** What a clip says beyond the puppet at rest. */
export interface Difference<Piece extends string> {
  change?: Changes<Piece>
  move?: Motion<Piece>
  /** Pieces that this clip hasn't, with spaces between them. */
  without?: string
  /** What else there is, each drawn right in front of a piece. */
  before?: Partial<Record<Piece, LayerSheet | LayerSheet[]>>
  /** What else there is, by names that stand in `order`. */
  with?: Record<string, LayerSheet | LayerSheet[]>
  /** Front to back, where it isn't the puppet's own order. */
  order?: string
  labels?: Sheet['labels']
  actions?: Sheet['actions']
}

/** A figure of pieces, front to back. Its clips state only where they differ from it. */
export function puppet<Piece extends string>(rig: Record<Piece, LayerSheet>) {
  return (name: string, frames: number, difference: Difference<Piece> = {}): Sheet => {
    const { change = {}, move = () => [], without = '', before = {}, order = Object.keys(rig).join(' ') } = difference
    const layerOf = (piece: Piece): LayerSheet[] => {
      const { alone, ...changed }: Change = (change as Changes<Piece>)[piece] ?? {}
      const layer: LayerSheet = { ...rig[piece], ...changed }
      const moves = alone ? [] : move(piece, layer.place)
      const keys = [...(layer.keys ?? []), ...moves].sort((one, other) => one.at - other.at)
      return [...[(before as Difference<Piece>['before'])?.[piece] ?? []].flat(), { ...layer, keys }]
    }
    const missing = without.split(' ')
    return clip(name, frames, {
      labels: difference.labels,
      actions: difference.actions,
      layers: order
        .split(' ')
        .filter((piece) => !missing.includes(piece))
        .flatMap((piece) => difference.with?.[piece] ?? layerOf(piece as Piece)),
    })
  }
}

/** Later changes of a piece add to the earlier ones. */
export function mergeChanges<Piece extends string>(...all: (Changes<Piece> | undefined)[]): Changes<Piece> {
  const merged: Changes<Piece> = {}
  for (const changes of all) {
    for (const piece in changes) {
      const keys = [...(merged[piece]?.keys ?? []), ...(changes[piece]?.keys ?? [])]
      merged[piece] = { ...merged[piece], ...changes[piece], ...(keys.length && { keys }) }
    }
  }
  return merged
}

/** There and back again: by the first frame each piece has moved by so much, by the second it rests. */
export const bob =
  <Piece extends string>(there: number, back: number, shifts: Shifts<Piece>): Motion<Piece> =>
  (piece, rest) => {
    const shift = shifts[piece]
    return shift ? [key(there, shifted(rest, shift)), key(back, shifted(rest, shift, 0))] : []
  }

/** Through several poses, each a set of shifts from the pose at rest; `rest` itself is an empty set. */
export const through =
  <Piece extends string>(...poses: [frame: number, shifts: Shifts<Piece>, ease?: number][]): Motion<Piece> =>
  (piece, rest) => {
    const traits = new Set(poses.flatMap(([, shifts]) => Object.keys(shifts[piece] ?? {}) as Trait[]))
    if (!traits.size) return []
    const still = Object.fromEntries([...traits].map((trait) => [trait, 0]))
    return poses.map(([frame, shifts, ease]) => key(frame, shifted(rest, { ...still, ...shifts[piece] }), ease))
  }

/** When a pose is reached: its frame, and how the movement to it is eased; or at once. */
export type Time = number | [frame: number, ease: number] | { cut: number }

/** Through several poses, each told as places. What a pose doesn't say is as in the beginning; `{}` is the beginning. */
export const stations =
  <Piece extends string>(times: Time[], places: Partial<Record<Piece, Place[]>>): Motion<Piece> =>
  (piece, start) => {
    const ways = places[piece] ?? []
    const traits = [...new Set(ways.flatMap((place) => Object.keys(place) as Trait[]))]
    const begun = Object.fromEntries(
      traits.map((trait) => [trait, start[trait] ?? (trait.startsWith('scale') ? 1 : 0)]),
    )
    return ways.map((place, index) => {
      const time = times[index]
      const changes = { ...begun, ...place }
      if (typeof time === 'number') return key(time, changes)
      return 'cut' in time ? cut(time.cut, changes) : key(time[0], changes, time[1])
    })
  }

function shifted(rest: Place, shift: Place, share = 1): Place {
  const traits = Object.keys(shift) as Trait[]
  return Object.fromEntries(traits.map((trait) => [trait, (rest[trait] ?? 0) + share * (shift[trait] ?? 0)]))
}

/** The place after a turn about a point, as when a body leans and takes what it holds along. */
export function turned(place: Place, degrees: number, [x, y]: [x: number, y: number]): Place {
  const angle = (degrees * Math.PI) / 180
  const [dx, dy] = [(place.x ?? 0) - x, (place.y ?? 0) - y]
  const skewed = place.skewX || place.skewY
  return {
    x: x + dx * Math.cos(angle) - dy * Math.sin(angle),
    y: y + dx * Math.sin(angle) + dy * Math.cos(angle),
    ...(skewed
      ? { skewX: (place.skewX ?? 0) + degrees, skewY: (place.skewY ?? 0) + degrees }
      : { rotation: (place.rotation ?? 0) + degrees }),
  }
}

/** Where a thing comes to when it is carried along from one place of its carrier to another. */
export function carried(place: Place, before: Place, after: Place): Place {
  const spin = (all: Place) => (all.rotation ?? 0) + (all.skewX ?? 0)
  const from: [number, number] = [before.x ?? 0, before.y ?? 0]
  const { x = 0, y = 0, ...angles } = turned(place, spin(after) - spin(before), from)
  return { x: x + (after.x ?? 0) - from[0], y: y + (after.y ?? 0) - from[1], ...angles }
}
