import '../content'
import { getHitPoint } from '../controller/hand'
import { on } from '../controller/scene'
import { shownPanel, shownScreen } from '../controller/screens'
import { game } from '../controller/state'
import { make } from '../library/symbols'
import type { Clip } from '../platform/clip'
import { Stage } from '../platform/stage'
import { under } from '../platform/under'
import { page } from '../shell/flags'

type Point = [x: number, y: number]
const step = 7

/** A stage without a page, and somebody who plays on it by pressing at points. */
export class Child {
  readonly stage = new Stage(800, 480)
  ticks = 0

  constructor() {
    page.stage = this.stage
    this.stage.add(make('Tarvio'))
    this.wait(1)
  }

  wait(ticks: number): void {
    for (let tick = 0; tick < ticks; tick++) {
      this.stage.tick()
      this.ticks++
    }
  }

  press(point: Point | undefined): void {
    if (!point) return
    this.stage.move(...point)
    this.stage.press(...point)
    this.stage.release(...point)
  }

  /** Presses a button of the screen or panel that is up and lets it act. */
  pressButton(name: string): void {
    this.press(this.buttonAt(name))
    this.wait(8)
  }

  buttonAt(name: string): Point | undefined {
    return this.find((x, y) => under(this.stage.root, x, y)?.name === name)
  }

  /** From the welcome screen into the scene of the first level. */
  openGarden(): void {
    this.pressButton('BtnPlay')
    this.pressButton('BtnStart')
  }

  /** A point at which a press reaches this thing of the scene, if it takes presses now. */
  pointOn(path: string): Point | undefined {
    const thing = on(path)
    if (!thing?.mouseEnabled || !thing.visible || thing.label === 'blank') return undefined
    return this.find((x, y) => under(this.stage.root, x, y) === thing)
  }

  /** A point at which something carried is put down on this thing. */
  placeOn(path: string): Point | undefined {
    return this.find((stageX, stageY) => getHitPoint(on(path), { stageX, stageY }))
  }

  private find(fits: (x: number, y: number) => boolean): Point | undefined {
    for (let y = step / 2; y < 480; y += step) {
      for (let x = step / 2; x < 800; x += step) if (fits(x, y)) return [x, y]
    }
    return undefined
  }
}

export const screenName = (): string | undefined =>
  nameOf(shownPanel()) ?? nameOf(shownScreen()) ?? nameOf(game.currentStep)
const nameOf = (clip: Clip | null): string | undefined => clip?.timeline.name
