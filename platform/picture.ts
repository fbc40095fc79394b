import { Thing } from './thing'

/** The loaded pictures by id. A picture that is not in it draws nothing. */
export const images = new Map<string, CanvasImageSource>()

/** Size in points and the opaque cells, each 4 by 4 points, row after row. */
export interface Outline {
  width: number
  height: number
  cells: Uint8Array
}

const cell = 4

/** Reads run lengths, clear cells first, written in base 36. */
export function outlineOf(width: number, height: number, runs: string): Outline {
  const cells = new Uint8Array(Math.ceil(width / cell) * Math.ceil(height / cell))
  let at = 0
  runs.split(',').forEach((run, index) => {
    const end = at + Number.parseInt(run, 36)
    if (index % 2) cells.fill(1, at, end)
    at = end
  })
  return { width, height, cells }
}

/** One whole picture, its upper left corner at its origin. */
export class Picture extends Thing {
  constructor(
    readonly id: string,
    readonly outline: Outline,
  ) {
    super()
  }

  covers(x: number, y: number): boolean {
    const { width, height, cells } = this.outline
    if (x < 0 || y < 0 || x >= width || y >= height) return false
    return cells[Math.floor(y / cell) * Math.ceil(width / cell) + Math.floor(x / cell)] === 1
  }
}
