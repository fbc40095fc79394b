import { Listeners } from './listeners'

/** What a key can change, in the order in which a placement is written. */
export const traits = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'skewX', 'skewY', 'regX', 'regY', 'alpha'] as const
export type Trait = (typeof traits)[number]

const turn = Math.PI / 180

/** Whoever holds things. */
export interface Holder extends Thing {
  remove(thing: Thing): void
}

/** A press or click at a point of the stage, and the innermost pressable thing that it met. */
export interface Press {
  target: Thing
  stageX: number
  stageY: number
}

/**
 * Whatever can stand on the stage: where it stands, how it is turned, whether it is seen and can be pressed.
 * Angles are degrees, clockwise; `skewY` turns the thing's own x direction, `skewX` its y direction,
 * so that `skewY: 180` is the mirror image.
 */
export class Thing extends Listeners<{ mousedown: Press; click: Press }> {
  declare x: number
  declare y: number
  declare scaleX: number
  declare scaleY: number
  declare rotation: number
  declare skewX: number
  declare skewY: number
  declare regX: number
  declare regY: number
  declare alpha: number

  name: string | null = null
  visible = true
  mouseEnabled = true
  parent?: Holder
  /** Whether its parent shows it at this frame. What nobody holds counts as shown. */
  listed = true

  readonly traits = new Float64Array([0, 0, 1, 1, 0, 0, 0, 0, 0, 1])
  /** From the canvas's pixels to this thing's own points, as it was painted last. */
  readonly world = new Float64Array(6)
  private readonly own = new Float64Array(6)
  private moved = true

  set(trait: number, value: number): void {
    if (this.traits[trait] === value) return
    this.traits[trait] = value
    this.moved = true
  }

  place(values: Partial<Record<Trait, number>>): this {
    return Object.assign(this, values)
  }

  /** The way from its own points to its parent's: a, b, c, d, x, y. */
  get matrix(): Float64Array {
    if (this.moved) this.measure()
    return this.own
  }

  /** Whether it and all that hold it are shown: only then it lives. */
  get live(): boolean {
    for (let thing: Thing | undefined = this; thing; thing = thing.parent) if (!thing.listed) return false
    return true
  }

  private measure(): void {
    const [x, y, scaleX, scaleY, rotation, skewX, skewY, regX, regY] = this.traits as unknown as number[]
    const across = (rotation + skewY) * turn
    const down = (rotation + skewX) * turn
    const own = this.own
    own[0] = scaleX * Math.cos(across)
    own[1] = scaleX * Math.sin(across)
    own[2] = -scaleY * Math.sin(down)
    own[3] = scaleY * Math.cos(down)
    own[4] = x - own[0] * regX - own[2] * regY
    own[5] = y - own[1] * regX - own[3] * regY
    this.moved = false
  }
}

traits.forEach((trait, index) => {
  Object.defineProperty(Thing.prototype, trait, {
    get(this: Thing) {
      return this.traits[index]
    },
    set(this: Thing, value: number) {
      this.set(index, value)
    },
  })
})
