/*
 * Draws a tree of things onto a 2D canvas. Painter walks down from the root, multiplies a thing's
 * matrix with its parent's and keeps the product in `world`, which has to be filled before the
 * thing is drawn, because both its children and the canvas transform are taken from it. Clips pass
 * their things on with the mask, shadow or filter of the layer, while pictures and shapes end in
 * canvas calls. For a layer with a filter, a second Painter paints the thing onto a separate
 * canvas, and that still is reused in later paints.
 */
import { boundsOf } from './bounds'
import { Clip } from './clip'
import { type Paint, Shape } from './drawing'
import { applyFilter, type Filter } from './filter'
import type { Box } from './path'
import { images, Picture } from './picture'
import type { Thing } from './thing'
import type { Layer, Mask } from './timeline'

type Context = CanvasRenderingContext2D

interface Still {
  canvas: HTMLCanvasElement
  box: Box
}

/** Pixels per point of the stills that stand in for filtered things. */
const density = 2
/**
 * Shared by all painters and keyed by the path's text, so equal paths share one Path2D.
 */
const areas = new Map<string, Path2D>()

const areaOf = (path: string): Path2D => {
  let area = areas.get(path)
  if (!area) areas.set(path, (area = new Path2D(path)))
  return area
}

/** Draws a list onto a canvas, from the bottom up. */
export class Painter {
  /**
   * Mirrors the context's globalAlpha, so that `ready` can skip needless writes; whatever changes
   * or restores the one must update the other.
   */
  private alpha = 1
  /**
   * Null records a still that could not be made, so that it isn't tried again at each paint.
   */
  private readonly stills = new Map<Layer, Still | null>()
  /** Pixels per stage point, which steady lines need. */
  private scale = 1

  constructor(private readonly context: Context) {}

  paint(root: Thing, scaleX: number, scaleY: number): void {
    const { context } = this
    context.setTransform(1, 0, 0, 1, 0, 0)
    context.clearRect(0, 0, context.canvas.width, context.canvas.height)
    context.globalAlpha = this.alpha = 1
    // The geometric mean of both scales: 2 and 8 give 4.
    this.scale = Math.sqrt(scaleX * scaleY)
    this.world(root, scaleX, 0, 0, scaleY, 0, 0)
    this.thing(root, 1)
  }

  /** Draws what the thing holds, untouched by where the thing itself stands. */
  paintAt(thing: Thing, scale: number, x: number, y: number): void {
    this.scale = scale
    // Writes `world` directly instead of going through `thing.matrix`, which is how the thing's
    // own place is left out.
    thing.world.set([scale, 0, 0, scale, x, y])
    this.thing(thing, 1)
  }

  private world(thing: Thing, a: number, b: number, c: number, d: number, e: number, f: number): void {
    const own = thing.matrix
    const { world } = thing
    world[0] = a * own[0] + c * own[1]
    world[1] = b * own[0] + d * own[1]
    world[2] = a * own[2] + c * own[3]
    world[3] = b * own[2] + d * own[3]
    world[4] = a * own[4] + c * own[5] + e
    world[5] = b * own[4] + d * own[5] + f
  }

  private child(thing: Thing, parent: Float64Array, alpha: number): void {
    const seen = alpha * thing.alpha
    if (!thing.visible || seen <= 0) return
    this.world(thing, parent[0], parent[1], parent[2], parent[3], parent[4], parent[5])
    this.thing(thing, seen)
  }

  private thing(thing: Thing, alpha: number): void {
    if (thing instanceof Clip) this.clip(thing, alpha)
    else if (thing instanceof Picture) this.picture(thing, alpha)
    else if (thing instanceof Shape) this.shape(thing, alpha)
  }

  private clip(clip: Clip, alpha: number): void {
    const { things, timeline, world, added } = clip
    let cut: Mask | undefined
    // Layer 0 is drawn last and so lies on top.
    for (let index = things.length - 1; index >= 0; index--) {
      const thing = things[index]
      if (!thing?.listed) continue
      const layer = timeline.layers[index]
      // Masks are compared by identity: neighbouring layers with the same mask share one cut. The
      // old cut is lifted before the next is made, since canvas clips can only narrow each other.
      if (layer.mask !== cut) {
        if (cut) this.uncut()
        cut = layer.mask
        if (cut) this.cut(cut, clip)
      }
      if (layer.filter) this.still(layer, layer.filter, thing, world, alpha)
      else if (layer.shadow) this.shaded(layer, thing, world, alpha)
      else this.child(thing, world, alpha)
    }
    if (cut) this.uncut()
    for (let index = 0; index < added.length; index++) this.child(added[index], world, alpha)
  }

  private cut({ paths, x, y }: Mask, { frame, world }: Clip): void {
    const { context } = this
    // Saves even if this frame has no path, because `clip` calls `uncut` for each mask and its
    // restore needs a partner.
    context.save()
    const path = paths[frame]
    if (path === null) return
    const left = x[frame]
    const top = y[frame]
    // Moves the mask by its offset within the clip's own points. The canvas fixes the clip area
    // under this transform, so later transforms don't shift it.
    context.setTransform(
      world[0],
      world[1],
      world[2],
      world[3],
      world[0] * left + world[2] * top + world[4],
      world[1] * left + world[3] * top + world[5],
    )
    context.clip(areaOf(path))
  }

  private uncut(): void {
    this.context.restore()
    this.alpha = this.context.globalAlpha
  }

  private ready(thing: Thing, alpha: number): void {
    const { world } = thing
    this.context.setTransform(world[0], world[1], world[2], world[3], world[4], world[5])
    if (alpha !== this.alpha) this.context.globalAlpha = this.alpha = alpha
  }

  private picture(picture: Picture, alpha: number): void {
    const image = images.get(picture.id)
    if (!image) return
    this.ready(picture, alpha)
    this.context.drawImage(image, 0, 0, picture.outline.width, picture.outline.height)
  }

  private shape(shape: Shape, alpha: number): void {
    const { fill, line, path, width = 1, steady } = shape.drawing
    if (!shape.seen) return
    const { context } = this
    shape.area ??= areaOf(path)
    this.ready(shape, alpha)
    if (fill !== undefined) {
      context.fillStyle = this.ink(fill)
      context.fill(shape.area)
    }
    if (line !== undefined) {
      const { world } = shape
      // Pixels per own point, from the determinant; a shape squashed flat gives 0 and counts as 1.
      // The canvas multiplies line widths by this size, so steady lines divide by it: width 2 at
      // stage scale 3 and size 6 becomes 1, drawn 6 pixels wide.
      const size = Math.sqrt(Math.abs(world[0] * world[3] - world[1] * world[2])) || 1
      context.strokeStyle = this.ink(line)
      context.lineWidth = steady ? (width * this.scale) / size : width
      context.lineCap = context.lineJoin = 'round'
      context.stroke(shape.area)
    }
  }

  private readonly inks = new Map<Paint, string | CanvasGradient>()

  private ink(paint: Paint): string | CanvasGradient {
    if (typeof paint === 'string') return paint
    let ink = this.inks.get(paint)
    if (ink) return ink
    // Gradient points are in the shape's own points, as the canvas applies the current transform
    // when it fills, so one gradient serves wherever the shape stands.
    ink =
      'from' in paint
        ? this.context.createLinearGradient(...paint.from, ...paint.to)
        : this.context.createRadialGradient(...paint.centre, 0, ...paint.centre, paint.radius)
    for (const [at, colour] of paint.stops) ink.addColorStop(at, colour)
    this.inks.set(paint, ink)
    return ink
  }

  private shaded({ shadow }: Layer, thing: Thing, world: Float64Array, alpha: number): void {
    if (!shadow) return
    const { context, scale } = this
    context.save()
    context.shadowColor = shadow.colour
    // Canvas shadows ignore the transform, so stage points are turned into pixels here: 4 at scale
    // 2 is 8.
    context.shadowOffsetX = shadow.x * scale
    context.shadowOffsetY = shadow.y * scale
    context.shadowBlur = shadow.blur * scale
    this.child(thing, world, alpha)
    this.uncut()
  }

  private still(layer: Layer, filter: Filter, thing: Thing, parent: Float64Array, alpha: number): void {
    const seen = alpha * thing.alpha
    if (!thing.visible || seen <= 0) return
    let still = this.stills.get(layer)
    if (still === undefined) this.stills.set(layer, (still = stillOf(thing, filter)))
    if (!still) return
    const { canvas, box } = still
    // Has to follow the making of the still, as `paintAt` leaves a matrix of its own in the
    // thing's `world`.
    this.world(thing, parent[0], parent[1], parent[2], parent[3], parent[4], parent[5])
    this.ready(thing, seen)
    this.context.drawImage(canvas, box.x, box.y, box.width, box.height)
  }
}

/** Paints the thing once, on a canvas of its own, and filters that. */
function stillOf(thing: Thing, filter: Filter): Still | null {
  const drawn = boundsOf(thing)
  if (!drawn) return null
  const margin = 4
  // Rounded up to whole points, so that the canvas size is whole too: 10.3 wide becomes 18.3, then
  // 19 points and 38 pixels.
  const box = {
    x: drawn.x - margin,
    y: drawn.y - margin,
    width: Math.ceil(drawn.width + 2 * margin),
    height: Math.ceil(drawn.height + 2 * margin),
  }
  const canvas = document.createElement('canvas')
  canvas.width = box.width * density
  canvas.height = box.height * density
  const context = canvas.getContext('2d')
  if (!context) return null
  // Shifts the box's corner to pixel 0: with box.x at -10 the shift is 20, and -10 * 2 + 20 is 0.
  new Painter(context).paintAt(thing, density, -box.x * density, -box.y * density)
  const image = context.getImageData(0, 0, canvas.width, canvas.height)
  applyFilter(filter, image, density)
  context.putImageData(image, 0, 0)
  return { canvas, box }
}
