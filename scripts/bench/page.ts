/*
 * Fills a stage with a crowded scene and times its ticks, its painting and the search under a
 * point. Before that, a second stage paints the same root once through a recording context, which
 * gives a list of calls and assignments. Replaying this list on the real context costs what the
 * canvas alone needs, so painting less replaying is taken as the cost of the program's own code.
 */
import '../../content'
import { makeClip } from '../../library/symbols'
import { Stage } from '../../platform/stage'
import { under } from '../../platform/under'
import { loadAssets } from '../../shell/loading'

/**
 * A method call with its arguments, or an assignment to a property; `replay` tells them apart by
 * whether `values` is there.
 */
type Call = { name: string; values: unknown[] } | { name: string; value: unknown }

const rounds = 300

/** A full garden, as large as on a big screen. */
function crowded(): { stage: Stage; canvas: HTMLCanvasElement } {
  const canvas = document.createElement('canvas')
  canvas.width = 1600
  canvas.height = 960
  document.body.append(canvas)
  const stage = new Stage(800, 480)
  stage.scaleX = stage.scaleY = 2
  const scene = makeClip('Step1')
  stage.add(scene)
  const places: Record<string, string> = {
    zindle: 'normal',
    zindle1: 'blank',
    zindle2: 'blank',
    kebbo: 'blank',
    kebbo1: 'blank',
    dgehogMc: 'moveAnim',
    butterFly1: 'flyOutAnim',
  }
  for (const name in places) scene.child(name)?.show(places[name])
  scene.child('bubble')?.playFrom(1)
  // What waits beside the stage stays out of it.
  for (const thing of scene.things) if (thing && (thing.x < 0 || thing.x > 800)) thing.visible = false
  return { stage, canvas }
}

/** Writes down what the game asks of a canvas. */
function recorder(context: CanvasRenderingContext2D, calls: Call[]): CanvasRenderingContext2D {
  // Native canvas methods and setters refuse a proxy as `this`, so both traps hand on the real
  // context.
  return new Proxy(context, {
    get(target, name: string) {
      const value = target[name as keyof CanvasRenderingContext2D]
      if (typeof value !== 'function') return value
      return (...values: unknown[]) => {
        calls.push({ name, values })
        return (value as (...all: unknown[]) => unknown).apply(target, values)
      }
    },
    set(target, name: string, value) {
      calls.push({ name, value })
      return Reflect.set(target, name, value, target)
    },
  })
}

const milliseconds = (times: number, what: () => void): number => {
  const start = performance.now()
  for (let time = 0; time < times; time++) what()
  return (performance.now() - start) / times
}

export async function bench(): Promise<Record<string, number>> {
  await loadAssets()
  const { stage, canvas } = crowded()
  const context = canvas.getContext('2d') as CanvasRenderingContext2D
  /** Waits until the canvas has really drawn. */
  const drawn = () => context.getImageData(0, 0, 1, 1)

  const calls: Call[] = []
  // Inherits from the real canvas, but gives out the recorder as its context and drops listeners
  // registered through it.
  const watched = Object.create(canvas, {
    getContext: { value: () => recorder(context, calls) },
    addEventListener: { value: () => {} },
  })
  const recorded = Object.assign(new Stage(800, 480), { scaleX: 2, scaleY: 2 })
  recorded.attach(watched)
  recorded.add(stage.root)
  recorded.paint()
  const replay = () => {
    for (const call of calls) {
      if ('values' in call) (context[call.name as 'fill'] as (...all: unknown[]) => void)(...call.values)
      else Reflect.set(context, call.name, call.value)
    }
  }

  stage.attach(canvas)
  const paint = () => stage.paint()
  const both = (what: () => void) => () => {
    what()
    drawn()
  }
  // Rounds to warm up, their times thrown away: compiling and first use of the images would
  // otherwise count.
  milliseconds(50, both(paint))
  milliseconds(50, both(replay))
  const advancing = milliseconds(rounds, () => stage.root.tick())
  // Without `drawn` this times only the issuing of calls; the two timings below also wait for the
  // pixels.
  const overhead = milliseconds(rounds, paint) - milliseconds(rounds, replay)
  const drawing = milliseconds(rounds, both(paint))
  const bare = milliseconds(rounds, both(replay))
  let at = 0
  const finding = milliseconds(5000, () => {
    // 7919 shares no factor with 384000, so the 5000 rounds test 5000 different points spread over
    // the stage: first 719,9, then 638,19.
    at = (at + 7919) % (800 * 480)
    under(stage.root, at % 800, Math.floor(at / 800))
  })
  return {
    pictures: calls.filter(({ name }) => name === 'drawImage').length,
    advancing,
    drawing,
    bare,
    overhead,
    finding: finding * 1000,
  }
}
