/*
 * Walks down from a thing and gathers the box of what its current frame shows. Matrices are
 * multiplied on the way down, so that the points of each picture or path are mapped straight into
 * the space of the thing asked about, and the boxes are united on the way back. Things that are
 * unlisted or invisible are left out. Shapes count by their path alone, without the width of a
 * line.
 */
import { Clip } from './clip'
import { Shape } from './drawing'
import { type Box, contoursOf } from './path'
import { Picture } from './picture'
import type { Thing } from './thing'

type Way = number[] | Float64Array
type Edges = [left: number, top: number, right: number, bottom: number]

/** The smallest upright box around everything that the thing draws now, in its own points; null: nothing. */
export function boundsOf(thing: Thing): Box | null {
  // Starting from the identity leaves out the thing's own matrix, which only its parent would
  // apply.
  const [left, top, right, bottom] = edgesOf(thing, [1, 0, 0, 1, 0, 0])
  return left < right && top < bottom ? { x: left, y: top, width: right - left, height: bottom - top } : null
}

/**
 * Inside out, so that uniting it with a box gives that box, and left alone it fails the test for a
 * size.
 */
const nothing: Edges = [Infinity, Infinity, -Infinity, -Infinity]

function edgesOf(thing: Thing, way: Way): Edges {
  if (thing instanceof Picture) {
    const { width, height } = thing.outline
    return around([0, 0, width, 0, width, height, 0, height], way)
  }
  if (thing instanceof Shape) {
    return around(contoursOf(thing.drawing.path).flat(), way)
  }
  return thing instanceof Clip ? edgesIn(thing, way) : nothing
}

function edgesIn(clip: Clip, way: Way): Edges {
  let all = nothing
  const take = (thing: Thing | undefined, cut: Edges | null) => {
    if (!thing?.listed || !thing.visible) return
    const edges = edgesOf(thing, join(way, thing.matrix))
    const seen = cut ? meet(edges, cut) : edges
    // A thing wholly outside its mask gives a crossed box: 0 to 10 met with 20 to 30 is 20 to 10.
    // Uniting that would stretch the result, so it is dropped.
    if (seen[0] < seen[2] && seen[1] < seen[3]) all = unite(all, seen)
  }
  clip.things.forEach((thing, index) => {
    const { mask } = clip.timeline.layers[index]
    const path = mask?.paths[clip.frame]
    // The mask stands in the clip's own points, so the thing's matrix has no part in it. The cut
    // is the upright box around the mask, not its outline.
    const cut = path && around(contoursOf(path).flat(), join(way, [1, 0, 0, 1, mask.x[clip.frame], mask.y[clip.frame]]))
    take(thing, cut || null)
  })
  for (const thing of clip.added) take(thing, null)
  return all
}

function around(points: number[], [a, b, c, d, e, f]: Way): Edges {
  // A copy, because the loop writes into it and `nothing` is shared.
  const edges: Edges = [...nothing]
  for (let index = 0; index < points.length; index += 2) {
    const x = a * points[index] + c * points[index + 1] + e
    const y = b * points[index] + d * points[index + 1] + f
    edges[0] = Math.min(edges[0], x)
    edges[1] = Math.min(edges[1], y)
    edges[2] = Math.max(edges[2], x)
    edges[3] = Math.max(edges[3], y)
  }
  return edges
}

const unite = (p: Edges, q: Edges): Edges => [
  Math.min(p[0], q[0]),
  Math.min(p[1], q[1]),
  Math.max(p[2], q[2]),
  Math.max(p[3], q[3]),
]

const meet = (p: Edges, q: Edges): Edges => [
  Math.max(p[0], q[0]),
  Math.max(p[1], q[1]),
  Math.min(p[2], q[2]),
  Math.min(p[3], q[3]),
]

/**
 * Applies q first, then p, so the inner matrix goes second. With p doubling and q moving by 5, the
 * offset becomes 2 * 5 = 10.
 */
const join = (p: Way, q: Way): number[] => [
  p[0] * q[0] + p[2] * q[1],
  p[1] * q[0] + p[3] * q[1],
  p[0] * q[2] + p[2] * q[3],
  p[1] * q[2] + p[3] * q[3],
  p[0] * q[4] + p[2] * q[5] + p[4],
  p[1] * q[4] + p[3] * q[5] + p[5],
]
