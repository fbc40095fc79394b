import { boundsOf } from '../platform/bounds'
import { Clip } from '../platform/clip'
import { Painter } from '../platform/paint'
import type { Box } from '../platform/path'
import { images, Picture } from '../platform/picture'
import type { Thing } from '../platform/thing'
import manifest from '../www/manifest.json'

/** Where a clip is drawn: the place of its origin and the size of its points, in pixels of the page. */
export interface View {
  x: number
  y: number
  scale: number
}

const files = new Map(manifest.manifest.map(({ id, src }) => [id, src]))
const asked = new Set<string>()
const margin = 24

/** The canvas on which clips lie. */
export class Table {
  bounds = true
  private readonly context: CanvasRenderingContext2D
  private painter: Painter

  /** `changed` is called when a picture has come in. */
  constructor(
    readonly canvas: HTMLCanvasElement,
    private readonly changed: () => void,
  ) {
    this.context = canvas.getContext('2d') as CanvasRenderingContext2D
    this.painter = new Painter(this.context)
  }

  clear(): void {
    const { canvas, context } = this
    canvas.width = canvas.clientWidth * devicePixelRatio
    canvas.height = canvas.clientHeight * devicePixelRatio
    context.fillStyle = '#faf1de'
    context.fillRect(0, 0, canvas.width, canvas.height)
  }

  draw(clip: Clip, { x, y, scale }: View): void {
    this.fetchPictures(clip)
    const density = devicePixelRatio
    this.painter.paintAt(clip, scale * density, x * density, y * density)
    if (this.bounds) this.drawBounds(clip, { x, y, scale })
  }

  /** The view that shows the box as large as it fits into a column of the table. */
  fit(box: Box | null, column = 0, columns = 1): View {
    const { x, y, width, height } = box ?? { x: -50, y: -50, width: 100, height: 100 }
    const across = this.canvas.clientWidth / columns
    const down = this.canvas.clientHeight
    const room = Math.min(margin, across * 0.04)
    const scale = Math.min(8, (across - 2 * room) / width, (down - 2 * room) / height)
    return {
      x: (column + 0.5) * across - (x + width / 2) * scale,
      y: down / 2 - (y + height / 2) * scale,
      scale,
    }
  }

  private drawBounds(clip: Clip, { x, y, scale }: View): void {
    const { context } = this
    const box = boundsOf(clip)
    context.setTransform(devicePixelRatio, 0, 0, devicePixelRatio, x * devicePixelRatio, y * devicePixelRatio)
    context.globalAlpha = 1
    context.lineWidth = 1
    context.strokeStyle = '#ee9f1f'
    if (box) context.strokeRect(box.x * scale, box.y * scale, box.width * scale, box.height * scale)
    // Its origin.
    context.strokeStyle = '#4ba3cf'
    context.beginPath()
    context.moveTo(-6, 0)
    context.lineTo(6, 0)
    context.moveTo(0, -6)
    context.lineTo(0, 6)
    context.stroke()
  }

  /** Pictures come in when a clip first needs them. */
  private fetchPictures(thing: Thing): void {
    if (thing instanceof Picture) this.fetchPicture(thing.id)
    if (!(thing instanceof Clip)) return
    for (const child of [...thing.things, ...thing.added]) if (child) this.fetchPictures(child)
  }

  private fetchPicture(id: string): void {
    if (asked.has(id)) return
    asked.add(id)
    const image = new Image()
    image.onload = () => {
      images.set(id, image)
      // What was filtered without this picture is painted anew.
      this.painter = new Painter(this.context)
      this.changed()
    }
    image.src = files.get(id) ?? `images/${id}.png`
  }
}
