/** A line of points: x and y in turn. */
export type Contour = number[]

export interface Box {
  x: number
  y: number
  width: number
  height: number
}

/**
 * Either a letter or a number; separators match neither and are skipped. A sign or a second dot
 * begins a new number, so 10-5 is 10 and -5.
 */
const tokens = /([a-zA-Z])|(-?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?)/g
const counts: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7, Z: 0 }
const steps = 12

const known = new Map<string, Contour[]>()

/** The contours of an SVG path, curves as short straight lines. Each path is read once. */
export function contoursOf(path: string): Contour[] {
  // Callers get the cached arrays themselves, so they must not change them.
  let contours = known.get(path)
  if (!contours) known.set(path, (contours = read(path)))
  return contours
}

function read(path: string): Contour[] {
  const pen = new Pen()
  let command = 'M'
  let numbers: number[] = []
  // Draws the collected command as often as its numbers fill it. Five numbers after L make two
  // lines, and the fifth is dropped.
  const drawn = () => {
    const count = counts[command.toUpperCase()] ?? 0
    for (let start = 0; start === 0 || start + count <= numbers.length; start += count) {
      if (count && numbers.length < count) return
      // After a move, further pairs are lines.
      const kind = start && command.toUpperCase() === 'M' ? (command === 'M' ? 'L' : 'l') : command
      pen.draw(kind, numbers.slice(start, start + count))
      // Without this, a command that takes no numbers would loop forever, as `start` would stay 0.
      if (!count) return
    }
  }
  for (const [, letter, number] of path.matchAll(tokens)) {
    if (number !== undefined) {
      numbers.push(Number(number))
      continue
    }
    // A command is drawn only when the next letter or the end shows that its numbers are complete.
    // Z has none and so needs naming here.
    if (numbers.length || command.toUpperCase() === 'Z') drawn()
    command = letter
    numbers = []
  }
  drawn()
  // Drops contours of a single point, such as the one that `close` leaves behind when nothing
  // follows.
  return pen.contours.filter((contour) => contour.length > 2)
}

/**
 * Reduces each drawing command to calls of `line`, which also moves the current point. The open
 * contour is the last in the list.
 */
class Pen {
  contours: Contour[] = []
  private x = 0
  private y = 0
  /** The last control point, which a smooth curve mirrors. */
  private handle: [number, number] | null = null

  draw(command: string, n: number[]): void {
    const kind = command.toUpperCase()
    const [dx, dy] = command === kind ? [0, 0] : [this.x, this.y]
    // Takes the numbers as x and y in turn. That doesn't fit V and A, which therefore read `n` and
    // add the offsets themselves.
    const at = n.map((value, index) => value + (index % 2 ? dy : dx))
    // Read before the handle is cleared. At point (10, 10) the handle (8, 6) mirrors to (12, 14);
    // without a handle it is the point itself.
    const mirrored = this.handle ? [2 * this.x - this.handle[0], 2 * this.y - this.handle[1]] : [this.x, this.y]
    this.handle = null
    if (kind === 'M') {
      this.contours.push([])
      this.line(at[0], at[1])
    } else if (kind === 'L') this.line(at[0], at[1])
    else if (kind === 'H') this.line(at[0], this.y)
    else if (kind === 'V') this.line(this.x, n[0] + dy)
    else if (kind === 'C') this.cubic(at)
    else if (kind === 'S') this.cubic([...mirrored, ...at])
    else if (kind === 'Q') this.quadratic(at)
    else if (kind === 'T') this.quadratic([...mirrored, ...at])
    else if (kind === 'A') this.arc(n[0], n[1], n[2], n[3] !== 0, n[4] !== 0, n[5] + dx, n[6] + dy)
    else if (kind === 'Z') this.close()
  }

  private get contour(): Contour {
    return this.contours[this.contours.length - 1]
  }

  private line(x: number, y: number): void {
    if (!this.contours.length) this.contours.push([])
    this.contour.push(x, y)
    this.x = x
    this.y = y
  }

  private close(): void {
    const contour = this.contour
    if (!contour?.length) return
    const [x, y] = contour
    this.line(x, y)
    // Whatever follows without a move starts a new contour at the closed one's first point.
    this.contours.push([x, y])
  }

  private quadratic([cx, cy, x, y]: number[]): void {
    const { x: sx, y: sy } = this
    // The same curve as a cubic, its handles two thirds of the way to the control point: start 0,
    // control 3 and end 6 give 2 and 4.
    this.cubic([
      sx + ((cx - sx) * 2) / 3,
      sy + ((cy - sy) * 2) / 3,
      x + ((cx - x) * 2) / 3,
      y + ((cy - y) * 2) / 3,
      x,
      y,
    ])
    // Replaces the handle that `cubic` has just set, because T mirrors the quadratic's own control
    // point.
    this.handle = [cx, cy]
  }

  private cubic([x1, y1, x2, y2, x, y]: number[]): void {
    // Kept aside, since `line` moves the current point at each step.
    const { x: x0, y: y0 } = this
    for (let step = 1; step <= steps; step++) {
      const t = step / steps
      const u = 1 - t
      const [a, b, c, d] = [u * u * u, 3 * u * u * t, 3 * u * t * t, t * t * t]
      this.line(a * x0 + b * x1 + c * x2 + d * x, a * y0 + b * y1 + c * y2 + d * y)
    }
    this.handle = [x2, y2]
  }

  private arc(rx: number, ry: number, tilt: number, large: boolean, sweep: boolean, x: number, y: number): void {
    const phi = (tilt * Math.PI) / 180
    const [cos, sin] = [Math.cos(phi), Math.sin(phi)]
    const [hx, hy] = [(this.x - x) / 2, (this.y - y) / 2]
    const [px, py] = [cos * hx + sin * hy, cos * hy - sin * hx]
    // Radii too short to span the end points grow until they just do: 3 for points 10 apart
    // becomes 5.
    const grow = Math.sqrt(Math.max(1, (px * px) / (rx * rx) + (py * py) / (ry * ry)))
    const [a, b] = [rx * grow, ry * grow]
    const rest = Math.max(0, (a * a * b * b - a * a * py * py - b * b * px * px) / (a * a * py * py + b * b * px * px))
    const side = (large === sweep ? -1 : 1) * Math.sqrt(rest)
    const [cx, cy] = [(side * a * py) / b, (-side * b * px) / a]
    const start = Math.atan2((py - cy) / b, (px - cx) / a)
    // The turn must have the sign that `sweep` asks for: from 170 to -170 degrees is -340, which
    // becomes 20 when sweeping.
    let angle = Math.atan2((-py - cy) / b, (-px - cx) / a) - start
    if (sweep && angle < 0) angle += 2 * Math.PI
    if (!sweep && angle > 0) angle -= 2 * Math.PI
    const [mx, my] = [(this.x + x) / 2, (this.y + y) / 2]
    for (let step = 1; step <= 2 * steps; step++) {
      const turn = start + (angle * step) / (2 * steps)
      const [ex, ey] = [cx + a * Math.cos(turn), cy + b * Math.sin(turn)]
      this.line(mx + cos * ex - sin * ey, my + sin * ex + cos * ey)
    }
  }
}

/** Whether the path's area holds the point. */
export function inside(path: string, x: number, y: number): boolean {
  let winding = 0
  for (const contour of contoursOf(path)) {
    // Starting from the last point closes the contour, even if the path left it open.
    let [ax, ay] = contour.slice(-2)
    for (let index = 0; index < contour.length; index += 2) {
      const bx = contour[index]
      const by = contour[index + 1]
      // Counts an edge only if its ends lie on different sides of this height. A corner exactly at
      // y belongs to one side, so edges 0 to 5 and 5 to 10 count once at 5.
      if (ay <= y !== by <= y) {
        const side = (bx - ax) * (y - ay) - (x - ax) * (by - ay)
        if (by > ay ? side > 0 : side < 0) winding += by > ay ? 1 : -1
      }
      ax = bx
      ay = by
    }
  }
  return winding !== 0
}

/** Whether the point lies within this distance of the path's line. */
export function near(path: string, x: number, y: number, distance: number): boolean {
  for (const contour of contoursOf(path)) {
    for (let index = 2; index < contour.length; index += 2) {
      const ax = contour[index - 2]
      const ay = contour[index - 1]
      const dx = contour[index] - ax
      const dy = contour[index + 1] - ay
      // How far along the segment the nearest point lies, held within its ends: for (0, 0) to (10,
      // 0) and the point (13, 4), 1.3 becomes 1 and the distance is 5. A segment without length
      // divides by 1.
      const along = Math.max(0, Math.min(1, ((x - ax) * dx + (y - ay) * dy) / (dx * dx + dy * dy || 1)))
      if (Math.hypot(x - ax - along * dx, y - ay - along * dy) <= distance) return true
    }
  }
  return false
}
