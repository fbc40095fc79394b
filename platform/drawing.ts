import { inside, near } from './path'
import { Thing } from './thing'

/** Colours at their places between 0 and 1, along a line or out from a centre. */
export type Blend = { stops: [at: number, colour: string][] } & (
  | { from: [number, number]; to: [number, number] }
  | { centre: [number, number]; radius: number }
)
export type Paint = string | Blend

/** A vector drawing: one path, either filled or drawn as a line. */
export interface Drawing {
  path: string
  fill?: Paint
  line?: Paint
  width?: number
  /** The line keeps its width on the stage, however its clip is scaled. */
  steady?: boolean
}

export const clear = (paint: Paint | undefined): boolean =>
  paint === undefined || (typeof paint === 'string' && /^rgba\(.*,0(\.0+)?\)$/.test(paint))

/** Too faint to be seen: it is there to be pressed. */
const faint = (paint: Paint | undefined): boolean => typeof paint === 'string' && /,0\.00\d+\)$/.test(paint)

export class Shape extends Thing {
  /** Made when it is first painted. */
  area?: Path2D
  readonly solid: boolean
  readonly seen: boolean

  constructor(readonly drawing: Drawing) {
    super()
    this.solid = !clear(drawing.fill)
    this.seen = drawing.line !== undefined || (this.solid && !faint(drawing.fill))
  }

  covers(x: number, y: number): boolean {
    const { path, line, width = 1 } = this.drawing
    if (this.solid) return inside(path, x, y)
    return !clear(line) && near(path, x, y, width / 2)
  }
}
