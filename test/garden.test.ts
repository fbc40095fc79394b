/*
 * Plays the garden from its opening to the screen `Levelup` through a simulated child, tick by
 * tick. At each tick the loop reads the current wish from the shared `game` state and, once that
 * wish has been waited out, makes the press or move it asks for. The cases differ in how long the
 * child waits and what else it presses, yet expect the same wishes in the same order.
 */
import { describe, expect, it } from 'vitest'
import { labelOf, on } from '../controller/scene'
import { game } from '../controller/state'
import { Child, screenName } from './child'

/** What is pressed for each wish, and where that is put down. */
const road: Record<string, [take: string, give?: string]> = {
  wantSkippingRope: ['skipingRope', 'zindle'],
  pickMe: ['zindle', 'hitzindle1Place'],
  wantBttrFlyNet: ['netMc', 'zindle1'],
  wantWaterCan: ['waterCan', 'zindle1'],
  HandOnDoghead: ['dgehogMc'],
  wantBasket: ['basketMc', 'zindle1'],
  wantKebbo: ['kebbo'],
  wantBone: ['kebbo1', 'hitDusbinPlace'],
  clickBathroom: ['circleHit'],
}
const flowers = [1, 2, 3, 4, 5, 6].map((number) => `plant.flower${number}`)
/**
 * Ends the loop when a wish is never granted; the check for `Levelup` then fails instead of the
 * test running on.
 */
const tooLong = 20_000

interface Manner {
  /** Ticks that pass before a wish is granted. */
  waits: number
  /** What else this child does at every tick. */
  meanwhile?: (child: Child) => void
}

/** Plays the garden to its end and tells which wishes came, in their order, and each mood that was seen. */
function play({ waits, meanwhile }: Manner) {
  const child = new Child()
  child.openGarden()
  const wishes: string[] = []
  const moods = new Set<string>()
  let since = 0
  while (screenName() !== 'Levelup' && child.ticks < tooLong) {
    child.wait(1)
    meanwhile?.(child)
    const wish = game.nextActionH
    // Compared with the last wish only, so one that came back after another would be listed twice
    // and break the expected order.
    if (wish && wish !== wishes.at(-1)) {
      wishes.push(wish)
      since = child.ticks
    }
    for (const who of ['zindle', 'zindle1', 'zindle2']) moods.add(`${wish} ${labelOf(who)}`)
    const plain = ['HandOnDoghead', 'clickBathroom', 'wantFlower'].includes(wish)
    const ready = (plain || labelOf('bubble') === 'canAct') && child.ticks - since >= waits
    // With something in hand neither the wait nor the bubble counts: what is taken at one tick can
    // be put down at the next.
    if (ready || game.dragObject) grant(child, wish)
  }
  return { child, wishes, moods }
}

function grant(child: Child, wish: string): void {
  if (wish === 'moveHandOver') {
    const face = child.placeOn('hitFace')
    // The remainder shifts the pointer by 0 to 4, so it moves between ticks: tick 7 gives 2, tick
    // 8 gives 3.
    if (face && !game.dragObject) child.stage.move(face[0] + (child.ticks % 5), face[1])
    return
  }
  if (wish === 'wantFlower') {
    if (game.dragObject) child.press(child.placeOn('hitBasket'))
    else if (game.isGlow) child.press(child.pointOn(flowers.find((flower) => on(flower)?.visible) ?? ''))
    return
  }
  // A wish without an entry presses nothing, and one without `give` is done with a single press.
  const [take, give] = road[wish] ?? []
  if (game.dragObject && give) child.press(child.placeOn(give))
  else if (take && !game.dragObject) child.press(child.pointOn(take))
}

const allWishes = [
  ...['wantSkippingRope', 'pickMe', 'wantBttrFlyNet', 'wantWaterCan', 'moveHandOver', 'HandOnDoghead'],
  ...['wantBasket', 'wantFlower', 'wantKebbo', 'wantBone', 'clickBathroom'],
]

describe('the garden is played to its end', () => {
  it('by a quick child', () => {
    const { wishes, moods } = play({ waits: 0 })
    expect(wishes).toEqual(allWishes)
    expect(screenName()).toBe('Levelup')
    expect(game.flowerCnt).toBe(6)
    expect(on('basketMc')?.frame).toBe(6)
    expect([...moods].filter((mood) => /sobbing$/.test(mood))).toEqual([])
  })

  it('by a slow one, who lets Zindle cry before every wish', () => {
    const { wishes, moods } = play({ waits: 460 })
    expect(wishes).toEqual(allWishes)
    expect(screenName()).toBe('Levelup')
    for (const wish of ['wantSkippingRope', 'pickMe', 'wantBttrFlyNet', 'wantWaterCan', 'wantBasket']) {
      expect(moods.has(`${wish} sobbing`), wish).toBe(true)
    }
    for (const wish of ['wantKebbo', 'wantBone']) expect(moods.has(`${wish} sobbing1`), wish).toBe(true)
  })

  it('by one who presses everywhere all the time', () => {
    let seed = 7
    // The fixed seed gives the same presses in every run. The first step makes 7 into 337897,
    // which for 800 yields about 0.13.
    const random = (below: number) => {
      seed = (seed * 48271) % 2147483647
      return (seed / 2147483647) * below
    }
    const { wishes } = play({ waits: 20, meanwhile: (child) => child.press([random(800), random(480)]) })
    expect(wishes).toEqual(allWishes)
    expect(screenName()).toBe('Levelup')
  })
})
