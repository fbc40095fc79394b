/*
 * Plays the game through its screens and levels without a page, by pressing at points and counting
 * ticks. Each test gets a new `Child` with its own stage, while `game`, `page` and `sounds` are
 * shared by all of them. Time passes only when a `Child` waits, which makes exact tick counts
 * possible. Most checks read the name of what is up, the label of a clip, or the sounds that are
 * playing.
 */
import { beforeEach, describe, expect, it } from 'vitest'
import { callPause, callUnpause } from '../controller/flow'
import { labelOf, on } from '../controller/scene'
import { game } from '../controller/state'
import { page } from '../shell/flags'
import { sounds } from '../shell/sound'
import { Child, screenName } from './child'

let child: Child
beforeEach(() => {
  page.isSound = true
  child = new Child()
})

/** Ticks until this is true, or fails. */
function until(is: () => boolean): number {
  // Gives the ticks this took, 0 if it was true already. It moves the shared `child` only, and the
  // limit turns an endless wait into a failure.
  const from = child.ticks
  while (!is()) {
    if (child.ticks - from > 2000) throw new Error('It never came')
    child.wait(1)
  }
  return child.ticks - from
}
const wishIsReady = () => until(() => labelOf('bubble') === 'canAct')

describe('the road through the screens', () => {
  it('leads from the welcome screen to the instructions, the credits and back', () => {
    for (const [button, screen] of [
      ['BtnInstruction', 'instructionScreen'],
      ['BtnCredit', 'CreditScreen'],
    ]) {
      expect(screenName()).toBe('Welcome')
      child.pressButton('BtnSetting')
      child.pressButton(button)
      expect(screenName()).toBe(screen)
      child.pressButton('BtnBack')
    }
    expect(screenName()).toBe('Welcome')
  })

  it('leads through every level to the win screen and home again', () => {
    child.pressButton('BtnPlay')
    for (const level of [1, 2, 3, 4, 5]) {
      expect([screenName(), game.currentLevel]).toEqual(['Tutorial', level])
      child.pressButton('BtnStart')
      // Only the first level needs hands here; the other four reach the panel by waiting, within
      // the 2000 ticks that `until` allows.
      if (level === 1) finishGarden()
      until(() => screenName() === 'Levelup')
      child.wait(30)
      // The first press only takes the padlock away.
      child.pressButton('BtnNext')
      expect(screenName()).toBe('Levelup')
      child.pressButton('BtnNext')
    }
    expect(screenName()).toBe('Youwin')
    child.pressButton('BtnPlayAgain')
    expect([screenName(), game.currentLevel]).toEqual(['Welcome', 1])
  })

  it('goes home or plays the level again from the panel', () => {
    child.openGarden()
    finishGarden()
    child.wait(30)
    child.pressButton('BtnReplay')
    // 'Step1' is named only when neither a panel nor a screen is up, so the level began again
    // without its opening page.
    expect([screenName(), game.flowerCnt, game.nextActionH]).toEqual(['Step1', 0, ''])
    finishGarden()
    child.wait(30)
    child.pressButton('BtnHome')
    expect([screenName(), game.currentLevel]).toEqual(['Welcome', 1])
  })

  it('takes only the first of two quick presses', () => {
    child.openGarden()
    finishGarden()
    child.wait(30)
    child.pressButton('BtnNext')
    // Looked up before Home is pressed, since the button may no longer be found afterwards.
    // `press` lets no tick pass, so both presses land before the game moves on.
    const next = child.buttonAt('BtnNext')
    child.press(child.buttonAt('BtnHome'))
    child.press(next)
    child.wait(10)
    expect(screenName()).toBe('Welcome')
  })

  /** Jumps to the last thing to do in the garden. */
  function finishGarden(): void {
    child.wait(40)
    // Jumps ahead on the arrow's timeline instead of fulfilling the wishes one by one. The press
    // counts only when `nextActionH` asks for it, hence the wait.
    on('bathArrw')?.playFrom(1)
    until(() => game.nextActionH === 'clickBathroom')
    child.press(child.placeOn('circleHit'))
    until(() => screenName() === 'Levelup')
  }
})

describe('a wish', () => {
  beforeEach(() => child.openGarden())

  it('shows its balloon after 30 ticks, and counts when that has grown', () => {
    until(() => game.nextActionH === 'wantSkippingRope')
    expect(until(() => on('bubble')?.frame === 1)).toBe(29)
    // `pointOn` would give nothing for a rope that takes no presses yet, and pressing nothing
    // would prove nothing. `placeOn` finds the spot regardless, and the same spot works once the
    // wish is ready.
    const rope = child.placeOn('skipingRope')
    child.press(rope)
    expect(game.dragObject).toBeNull()
    wishIsReady()
    child.press(rope)
    expect(game.dragObject?.name).toBe('DskipingRope')
  })

  it('can be picked up, missed, and put down', () => {
    wishIsReady()
    child.press(child.pointOn('skipingRope'))
    // The rope on the table is hidden while its double, `DskipingRope`, is carried.
    expect(on('skipingRope')?.visible).toBe(false)
    // A press where nobody takes the rope leaves it in hand, still following the pointer.
    child.press([700, 60])
    child.stage.move(321, 123)
    expect([game.dragObject?.x, game.dragObject?.y]).toEqual([321, 123])
    child.press(child.placeOn('zindle'))
    expect(game.dragObject).toBeNull()
    // Put down, the double is parked left of the stage, which begins at 0.
    expect(on('DskipingRope')?.x).toBe(-300)
    expect(labelOf('zindle')).toBe('playWithRope')
  })

  it('that waits makes her watchful on the 121st tick, then tense, then cry', () => {
    wishIsReady()
    // Each mood lasts 120 ticks, so the crying starts 360 ticks after the wish became ready.
    expect(until(() => labelOf('zindle') !== 'normal')).toBe(120)
    expect(labelOf('zindle')).toBe('watch')
    expect(sounds.playing).toContain('WatchSound')
    expect(until(() => labelOf('zindle') !== 'watch')).toBe(120)
    expect(until(() => labelOf('zindle') !== 'tense')).toBe(120)
    expect(labelOf('zindle')).toBe('sobbing')
    expect(sounds.playing).toContain('sobbingSound')
    expect(sounds.playing).not.toContain('WatchSound')
    child.press(child.pointOn('skipingRope'))
    child.press(child.placeOn('zindle'))
    // The sobbing is only expected to be over a tick after the rope is handed over.
    child.wait(1)
    expect(sounds.playing).not.toContain('sobbingSound')
  })
})

describe('a level waits', () => {
  beforeEach(() => {
    child.openGarden()
    wishIsReady()
    // Half of the 120 ticks before she turns watchful are used up here. The 500 ticks of waiting
    // must not count, so exactly 60 remain afterwards.
    child.wait(60)
  })

  it('behind the patch, until it is tapped', () => {
    callPause()
    child.wait(500)
    expect([labelOf('zindle'), sounds.volume]).toEqual(['normal', 0.0001])
    callUnpause()
    expect(sounds.volume).toBe(1)
    expect(until(() => labelOf('zindle') === 'watch')).toBe(60)
  })

  it('while an ad covers it, with what is carried still in hand', () => {
    child.press(child.pointOn('skipingRope'))
    page.isAdPlaying = true
    // Far more than the 60 ticks left to her patience, yet the mood and the carried rope must stay
    // as they were.
    child.wait(500)
    page.isAdPlaying = false
    expect([labelOf('zindle'), game.dragObject?.name]).toEqual(['normal', 'DskipingRope'])
  })

  it('and one that opens under an ad hides whoever comes later', () => {
    page.isAdPlaying = true
    const other = new Child()
    other.openGarden()
    other.wait(50)
    expect(['zindle1', 'kebbo', 'butterFly1', 'dgehogMc'].map(labelOf)).toEqual(['blank', 'blank', 'blank', 'blank'])
    page.isAdPlaying = false
    // The delay before the wish starts to run only when the ad is gone. `until` is no help here,
    // as it would move the other `child`.
    other.wait(31)
    expect(game.nextActionH).toBe('wantSkippingRope')
  })
})
