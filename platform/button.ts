import type { Clip } from './clip'
import type { Thing } from './thing'

/** The frames of a button clip; the last one is never seen, it takes the presses. */
const [out, over, down, area] = [0, 1, 2, 3]
const buttons = new WeakSet<Clip>()

/** Makes a clip of four frames show how the pointer treats it. */
export function asButton(clip: Clip, twin: Clip): Clip {
  twin.pose(area)
  clip.hitArea = twin
  clip.mouseChildren = false
  clip.pose(out)
  buttons.add(clip)
  return clip
}

/** Keeps the buttons in step with the pointer. */
export class ButtonWatch {
  private under?: Clip
  private pressed?: Clip

  point(target: Thing | undefined): void {
    const button = buttonOf(target)
    if (button === this.under) return
    this.under?.pose(this.under === this.pressed ? over : out)
    button?.pose(button === this.pressed ? down : over)
    this.under = button
  }

  press(target: Thing | undefined): void {
    this.point(target)
    this.pressed = this.under
    this.pressed?.pose(down)
  }

  release(): void {
    this.pressed?.pose(this.pressed === this.under ? over : out)
    this.pressed = undefined
  }

  get waiting(): boolean {
    return this.under !== undefined
  }
}

function buttonOf(thing: Thing | undefined): Clip | undefined {
  for (let one = thing; one; one = one.parent) if (buttons.has(one as Clip)) return one as Clip
  return undefined
}
