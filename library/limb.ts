import type { Key } from '../platform/track'
import type { Place } from './sheet'

/** A limb at rest: where its two parts and its end hang, each by its own joint. */
export interface Limb {
  upper: Place
  lower: Place
  end: Place
}

type Point = [x: number, y: number]

const point = ({ x = 0, y = 0 }: Place): Point => [x, y]
const length = ([ax, ay]: Point, [bx, by]: Point): number => Math.hypot(bx - ax, by - ay)
const angle = ([ax, ay]: Point, [bx, by]: Point): number => (Math.atan2(by - ay, bx - ax) * 180) / Math.PI

/** The nearest way round from one angle to another. */
const between = (from: number, to: number): number => ((((to - from + 180) % 360) + 360) % 360) - 180

const turnedBy = (place: Place, degrees: number, [x, y]: Point): Place => ({
  x,
  y,
  skewX: (place.rotation ?? 0) + (place.skewX ?? 0) + degrees,
  skewY: (place.rotation ?? 0) + (place.skewY ?? 0) + degrees,
  rotation: 0,
})

/**
 * Bends a limb so that its end comes to a point. The elbow goes out to the side on which it is at rest, or to the
 * other one with `flip`.
 */
export function reach(
  limb: Limb,
  to: Point,
  shoulder: Point = point(limb.upper),
  flip = false,
): Pick<Limb, 'upper' | 'lower'> {
  const [top, elbow, end] = [point(limb.upper), point(limb.lower), point(limb.end)]
  const [above, below] = [length(top, elbow), length(elbow, end)]
  const far = Math.min(length(shoulder, to), above + below - 0.01)
  const near = Math.max(far, Math.abs(above - below) + 0.01)
  const opening = (Math.acos((above ** 2 + near ** 2 - below ** 2) / (2 * above * near)) * 180) / Math.PI
  const side = Math.sign(between(angle(top, end), angle(top, elbow))) * (flip ? -1 : 1)
  const upper = angle(shoulder, to) + side * opening
  const bent: Point = [
    shoulder[0] + above * Math.cos((upper * Math.PI) / 180),
    shoulder[1] + above * Math.sin((upper * Math.PI) / 180),
  ]
  return {
    upper: turnedBy(limb.upper, between(angle(top, elbow), upper), shoulder),
    lower: turnedBy(limb.lower, between(angle(elbow, end), angle(bent, to)), bent),
  }
}

/** The same keys, each angle told so that it is reached the short way round. */
export function shortWay(start: Place, keys: readonly Key[]): Key[] {
  const last: Place = { rotation: 0, skewX: 0, skewY: 0, ...start }
  return keys.map((one) => {
    const changes = { ...one.changes }
    for (const angle of ['rotation', 'skewX', 'skewY'] as const) {
      const wanted = changes[angle]
      if (wanted === undefined) continue
      changes[angle] = last[angle] = (last[angle] ?? 0) + between(last[angle] ?? 0, wanted)
    }
    return { ...one, changes }
  })
}
