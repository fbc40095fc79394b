import type { Clip } from '../platform/clip'
import type { Pointer } from '../platform/stage'
import type { Press } from '../platform/thing'
import { covers } from '../platform/under'
import { page } from '../shell/flags'
import { allBtnLinks, linkNames } from '../shell/links'
import { hideMouse, showMouse } from '../shell/pointer'
import { playSound } from '../shell/sound'
import type { Level } from './level'
import { hand1Position, on, wake } from './scene'
import { game } from './state'
import { servedBy } from './wishes'

const parked = -300

/** Whether the press lies on a thing of the scene. */
export function getHitPoint(target: Clip | undefined, { stageX, stageY }: Pointer): boolean {
  return game.canPick && target !== undefined && covers(target, stageX, stageY)
}

/**
 * A press in the scene. With something in hand it tries to put that down; with an empty hand, or one that it has just
 * emptied, it picks up or sets off whatever was pressed.
 */
export function onMouseDown(level: Level, press: Press): void {
  if (game.dragObject) drop(level, game.dragObject, press)
  if (game.dragObject || !game.canPick) return
  clickActivity(level, press.target.name ?? '', press)
}

function drop(level: Level, carried: Clip, press: Press): void {
  const given = servedBy('give', ({ as, to }) => as === carried.name && getHitPoint(on(to), press))
  if (given) {
    removeDragObject()
    given.close()
    given.wish.then()
    return
  }
  level.dropped?.(carried.name ?? '', (path) => getHitPoint(on(path), press), press)
}

function clickActivity(level: Level, name: string, press: Press): void {
  const taken = servedBy('take', ({ from }) => lastOf(from) === name)
  if (taken) {
    const { from, as, press: next, hand, then } = taken.wish
    attachDragObject(as, from, press, level.leavesTrace)
    if (next) wake(next)
    if (hand) hand1Position(hand)
    then?.()
    return
  }
  const pressed = servedBy('press', ({ on: what }) => lastOf(what) === name)
  if (pressed) pressed.wish.then(press)
  else level.pressed?.(name, press)
}

const lastOf = (path: string): string => path.slice(path.lastIndexOf('.') + 1)

/** Takes the copy of a thing in hand; the thing itself is gone from its place. */
export function attachDragObject(copy: string, source: string, pointer: Pointer, leavesTrace = false): void {
  if (game.dragObject) return
  const thing = on(source)
  if (leavesTrace) thing?.show(thing.frame + 1)
  if (thing) thing.visible = false
  carry(copy, pointer)
  playSound('ClickSound')
}

/** Puts a carried copy under the pointer. */
export function carry(copy: string, pointer: Pointer = here()): void {
  const carried = on(copy)
  if (!carried) return
  game.dragObject = carried
  carried.mouseEnabled = false
  carried.mouseChildren = false
  carried.visible = true
  follow(pointer)
  putBigHandAway()
  hideMouse()
}

/** Empties the hand. */
export function removeDragObject(): void {
  if (!game.dragObject) return
  game.dragObject.x = parked
  game.dragObject = null
  if (game.levelupDone) return
  showMouse()
  game.showHand = true
}

const here = (): Pointer => ({ stageX: page.stage?.mouseX ?? 0, stageY: page.stage?.mouseY ?? 0 })

function follow({ stageX, stageY }: Pointer): void {
  game.dragObject?.place({ x: stageX, y: stageY })
}

export function onMouseMove(level: Level, pointer: Pointer): void {
  if (page.Paused) return
  attachHand(pointer)
  follow(pointer)
  level.moved?.(pointer)
}

/** On desktops a big drawn hand follows the mouse while nothing is carried. */
function attachHand({ stageX, stageY }: Pointer): void {
  const hand = on('bigHand')
  if (page.isMobile || page.stage?.touched || !game.showHand || !hand) return
  hand.place({ x: stageX, y: stageY })
  hand.mouseEnabled = false
  hand.mouseChildren = false
  hand.visible = true
  hideMouse()
}

export function putBigHandAway(): void {
  game.showHand = false
  const hand = on('bigHand')
  if (!hand) return
  hand.visible = false
  hand.x = -500
}

/** A click on one of the link buttons that every screen carries. */
export function onMouseClick({ target }: Press): void {
  if (target.name && linkNames.includes(target.name)) allBtnLinks(target.name)
}
