import { Thing } from './thing'
import { free, type Layer, type Timeline } from './timeline'

/** What a clip does when its playhead enters a frame. */
export type FrameAction = (clip: Clip) => void

/** Counts whatever is taken off a list, so that a running tick knows when to look whether its clip still lives. */
let cuts = 0

/**
 * A thing with a timeline. It plays until it is stopped, at its end it goes on at frame 0, and entering a frame
 * puts its things on and off and runs the frame's action. A jump does all that inside the call.
 */
export class Clip extends Thing {
  frame = 0
  playing = true
  /** False: a press on any of its things is a press on the clip itself. */
  mouseChildren = true
  /** Takes the presses in place of what the clip draws. */
  hitArea?: Clip
  /** What was put on by hand, above all layers, bottom first. */
  added: readonly Thing[] = []
  /** Its things, one a layer, made when they are first shown or asked for. */
  readonly things: (Thing | undefined)[]

  private settled = false
  /** It has come onto the list and its first frame's action is still to run. */
  private fresh = true
  /** Its parent holds it at a frame: it doesn't play, and its actions don't run. */
  private held = false

  constructor(readonly timeline: Timeline<Clip>) {
    super()
    this.things = new Array(timeline.layers.length).fill(undefined)
  }

  /** The label of the last labelled frame up to this one. */
  get label(): string | null {
    let found: string | null = null
    let latest = -1
    for (const label in this.timeline.labels) {
      const frame = this.timeline.labels[label]
      if (frame <= this.frame && frame > latest) {
        latest = frame
        found = label
      }
    }
    return found
  }

  play(): void {
    this.playing = true
  }

  stop(): void {
    this.playing = false
  }

  /** Goes to a frame or label and stops there. */
  show(to: number | string): void {
    this.playing = false
    this.goTo(to)
  }

  /** Goes to a frame or label and plays on from there. */
  playFrom(to: number | string): void {
    this.playing = true
    this.goTo(to)
  }

  /** The clip that stands in it under this name, shown or not. */
  child(name: string): Clip | undefined {
    const thing = this.thing(name)
    return thing instanceof Clip ? thing : undefined
  }

  thing(name: string): Thing | undefined {
    const { layers } = this.timeline
    for (let index = 0; index < layers.length; index++) {
      if (layers[index].name !== name) continue
      this.settle()
      return this.things[index] ?? this.create(index, false)
    }
    return this.added.find((thing) => thing.name === name)
  }

  add(thing: Thing): void {
    thing.parent?.remove(thing)
    thing.parent = this
    thing.listed = true
    this.added = [...this.added, thing]
    if (thing instanceof Clip) thing.settle()
  }

  remove(thing: Thing): void {
    if (!this.added.includes(thing)) return
    this.added = this.added.filter((other) => other !== thing)
    thing.listed = false
    thing.parent = undefined
    cuts++
  }

  /** One tick: itself first, then its things from the top-most down. */
  tick(): void {
    this.settle()
    if (!this.held && !this.advance()) return
    const { added } = this
    for (let index = added.length - 1; index >= 0; index--) {
      if (!this.pass(added[index])) return
    }
    for (let index = 0; index < this.things.length; index++) {
      if (!this.pass(this.things[index])) return
    }
  }

  /** Comes onto the list: at frame 0 and playing, whatever it did before. Its own things go on as they were. */
  restart(): void {
    this.held = false
    this.playing = true
    this.fresh = true
    if (this.settled && this.frame !== 0) this.enter(0)
    this.settle()
  }

  /** Its parent shows it at this frame. */
  pose(frame: number, once = false): void {
    const { length } = this.timeline
    const shown = once ? Math.min(frame, length - 1) : frame % length
    this.held = true
    if (!this.settled || this.frame !== shown) this.enter(shown)
  }

  /** Its parent lets it play by itself, from where it stands. */
  release(): void {
    this.held = false
  }

  private goTo(to: number | string): void {
    this.settle()
    const frame = typeof to === 'number' ? Math.min(to, this.timeline.length - 1) : this.timeline.labels[to]
    if (frame === undefined || frame === this.frame) return
    this.fresh = false
    this.enter(frame)
    if (!this.held && this.live) this.act()
  }

  /** False when its action has taken it off the stage. */
  private advance(): boolean {
    const { length } = this.timeline
    if (this.fresh) this.fresh = false
    else if (this.playing && length > 1) this.enter((this.frame + 1) % length)
    else return true
    return this.act()
  }

  private act(): boolean {
    const action = this.timeline.actions[this.frame]
    if (!action) return true
    action(this)
    return this.live
  }

  private pass(thing: Thing | undefined): boolean {
    if (!(thing instanceof Clip) || !thing.listed) return true
    const before = cuts
    thing.tick()
    return before === cuts || this.live
  }

  private settle(): void {
    if (!this.settled) this.enter(0)
  }

  private enter(frame: number): void {
    const { layers, moving } = this.timeline
    this.frame = frame
    if (this.settled) {
      for (let index = 0; index < moving.length; index++) this.resolve(layers[moving[index]], moving[index])
      return
    }
    this.settled = true
    for (let index = 0; index < layers.length; index++) this.resolve(layers[index], index)
  }

  private resolve(layer: Layer, index: number): void {
    const { frame } = this
    const thing = this.things[index]
    if (layer.on && !layer.on[frame]) {
      if (thing?.listed) {
        thing.listed = false
        cuts++
      }
      return
    }
    if (!thing) {
      this.create(index, true)
      return
    }
    const entering = !thing.listed
    thing.listed = true
    this.apply(layer, thing, entering)
  }

  private apply(layer: Layer, thing: Thing, entering: boolean): void {
    const { frame } = this
    for (let index = 0; index < layer.tracks.length; index++) {
      const track = layer.tracks[index]
      thing.set(track.trait, track.values[frame])
    }
    if (!(thing instanceof Clip)) return
    const pose = layer.filter ? 0 : layer.poses ? layer.poses[frame] : free
    if (pose !== free) thing.pose(pose, layer.once)
    else if (entering) thing.restart()
    else thing.release()
  }

  private create(index: number, listed: boolean): Thing {
    const layer = this.timeline.layers[index]
    const thing = layer.make()
    this.things[index] = thing
    thing.parent = this
    thing.listed = listed
    if (listed) this.apply(layer, thing, true)
    return thing
  }
}
