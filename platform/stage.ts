import { ButtonWatch } from './button'
import { Clip } from './clip'
import { pass } from './clock'
import { Listeners } from './listeners'
import { Painter } from './paint'
import type { Press, Thing } from './thing'
import { under } from './under'

/** Where the pointer is, in stage points. */
export interface Pointer {
  stageX: number
  stageY: number
}

interface StageEvents {
  stagemousedown: Pointer
  stagemouseup: Pointer
  stagemousemove: Pointer
  /** After every clip has moved on, before the picture is drawn. */
  tick: undefined
}

/** The display root: one list of things, one tick, one pointer, and a canvas where there is one. */
export class Stage extends Listeners<StageEvents> {
  readonly root = new Clip({ name: 'stage', length: 1, labels: {}, actions: {}, layers: [], moving: [] })
  /** Canvas pixels per stage point. */
  scaleX = 1
  scaleY = 1
  mouseX = 0
  mouseY = 0
  /** Whether the pointer is a finger. */
  touched = false

  private canvas?: HTMLCanvasElement
  private painter?: Painter
  private readonly buttons = new ButtonWatch()
  private pressed?: Thing
  private perTick = 1000 / 24

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    super()
  }

  add(thing: Thing): void {
    this.root.add(thing)
  }

  /** One step of the game's time: what happens in it doesn't depend on the machine's speed. */
  tick(): void {
    pass(this.perTick)
    this.root.tick()
    this.tell('tick', undefined)
  }

  paint(): void {
    this.painter?.paint(this.root, this.scaleX, this.scaleY)
  }

  /** Paints on this canvas and takes its pointer. */
  attach(canvas: HTMLCanvasElement): void {
    const context = canvas.getContext('2d')
    if (!context) return
    this.canvas = canvas
    this.painter = new Painter(context)
    // One finger is the pointer: the latest, as a thumb may rest on the screen that holds it.
    let latest = 0
    const counts = (event: PointerEvent) => event.pointerType === 'mouse' || event.pointerId === latest
    const release = (event: PointerEvent) => counts(event) && this.release(...this.pointOf(event))
    canvas.addEventListener('pointerdown', (event) => {
      latest = event.pointerId
      this.touched = event.pointerType === 'touch'
      this.press(...this.pointOf(event))
    })
    window.addEventListener('pointermove', (event) => {
      if (!counts(event)) return
      this.touched = event.pointerType === 'touch'
      this.move(...this.pointOf(event))
    })
    window.addEventListener('pointerup', release)
    window.addEventListener('pointercancel', release)
  }

  /** Ticks so many times a second for as long as the page lives; moves of the pointer are drawn at once. */
  start(perSecond: number): void {
    this.perTick = 1000 / perSecond
    let due = performance.now()
    const frame = (now: number) => {
      requestAnimationFrame(frame)
      // After a pause the game goes on where it was, it doesn't catch up.
      if (now - due > 4 * this.perTick) due = now
      const ticks = now >= due
      for (; due <= now; due += this.perTick) this.tick()
      if (ticks || this.moved) this.paint()
      this.moved = false
    }
    requestAnimationFrame(frame)
  }

  private moved = false

  press(x: number, y: number): void {
    this.point(x, y)
    this.tell('stagemousedown', { stageX: x, stageY: y })
    const target = under(this.root, x, y)
    this.pressed = target
    this.buttons.press(target)
    if (target) rise('mousedown', { target, stageX: x, stageY: y })
  }

  move(x: number, y: number): void {
    this.point(x, y)
    this.moved = true
    this.tell('stagemousemove', { stageX: x, stageY: y })
    this.buttons.point(under(this.root, x, y))
    if (this.canvas) this.canvas.style.cursor = this.buttons.waiting ? 'pointer' : ''
  }

  release(x: number, y: number): void {
    this.point(x, y)
    this.tell('stagemouseup', { stageX: x, stageY: y })
    const target = under(this.root, x, y)
    const clicked = target !== undefined && target === this.pressed
    this.pressed = undefined
    this.buttons.release()
    if (clicked) rise('click', { target, stageX: x, stageY: y })
  }

  private point(x: number, y: number): void {
    this.mouseX = x
    this.mouseY = y
  }

  private pointOf(event: PointerEvent): [x: number, y: number] {
    if (!this.canvas) return [0, 0]
    const { left, top, width, height } = this.canvas.getBoundingClientRect()
    return [
      ((event.clientX - left) * this.canvas.width) / (width || 1) / this.scaleX,
      ((event.clientY - top) * this.canvas.height) / (height || 1) / this.scaleY,
    ]
  }
}

/** Tells the thing itself and then all that hold it. */
function rise(name: 'mousedown' | 'click', press: Press): void {
  for (let thing: Thing | undefined = press.target; thing; thing = thing.parent) thing.tell(name, press)
}
