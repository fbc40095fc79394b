import { makeClip } from '../library/symbols'
import { boundsOf } from '../platform/bounds'
import { Clip } from '../platform/clip'
import type { Box } from '../platform/path'

/** A clip on the table. Stepped through, it can't be sent anywhere by its own actions: every frame can be looked at. */
export class Specimen extends Clip {
  private led = false

  constructor(name: string) {
    super(makeClip(name).timeline)
    this.restart()
  }

  /** One tick further, and with it all that plays inside. */
  step(): void {
    this.play()
    this.led = true
    this.tick()
    this.led = false
  }

  override stop(): void {
    if (!this.led) super.stop()
  }

  override show(to: number | string): void {
    if (!this.led) super.show(to)
  }

  override playFrom(to: number | string): void {
    if (!this.led) super.playFrom(to)
  }
}

/** The clip after so many ticks, as far on as everything in it is by then. */
export function specimenAt(name: string, ticks: number): Specimen {
  const specimen = new Specimen(name)
  for (let tick = 0; tick <= ticks; tick++) specimen.step()
  return specimen
}

export function around(boxes: (Box | null)[]): Box | null {
  const seen = boxes.filter((box) => box !== null)
  if (!seen.length) return null
  const x = Math.min(...seen.map((box) => box.x))
  const y = Math.min(...seen.map((box) => box.y))
  const right = Math.max(...seen.map((box) => box.x + box.width))
  const bottom = Math.max(...seen.map((box) => box.y + box.height))
  return { x, y, width: right - x, height: bottom - y }
}

/** All the room that the clip takes from its first frame to its last. */
export function roomOf(name: string): Box | null {
  const specimen = new Specimen(name)
  return around(
    specimen.timeline.length === 1
      ? [boundsOf(specimen)]
      : Array.from({ length: specimen.timeline.length }, () => {
          specimen.step()
          return boundsOf(specimen)
        }),
  )
}
