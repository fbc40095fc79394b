/*
 * Runs one level's scene from its opening to its removal. createStep makes the clip, sets the
 * cast's first state and attaches the listeners; from then on each stage tick goes through update,
 * which first counts down the delay and then calls the level's `begin`. removeStep undoes this and
 * has to come before the next createStep, because the listeners and game.currentStep exist once
 * for all levels.
 */
import { makeClip } from '../library/symbols'
import type { Clip } from '../platform/clip'
import { page } from '../shell/flags'
import { allBtnName, toogleFullScreenBtn } from '../shell/links'
import { answer } from './callbacks'
import { silence } from './cues'
import { onMouseClick, onMouseDown, onMouseMove, putBigHandAway } from './hand'
import { type Level, storyOf } from './level'
import { FrndReaction, stopFriendLoopSounds, stopZindleLoopSounds, ZindleReaction } from './moods'
import { on } from './scene'
import { endSpell, enjoy } from './spells'
import { game, soundSlots } from './state'
import { forgetWaits, stepWaits } from './waits'
import { learnWishes, popBalloon, popFriendBalloon } from './wishes'

let leave: (() => void)[] = []

/** Puts a level's scene on stage and lets it begin after its delay. */
export function createStep(level: Level): void {
  const scene = makeClip(level.scene)
  game.root?.add(scene)
  // on() starts its search here, so this has to be set before anything looks up a thing by its
  // path.
  game.currentStep = scene
  page.currentScreen = scene
  allBtnName()
  learnWishes(level)
  answer(storyOf(level))
  game.canShow = true
  game.orderWait = 0
  setInitState(level, scene)
}

function setInitState(level: Level, scene: Clip): void {
  game.levelupDone = false
  page.Paused = false
  const { awake = [], asleep = [], parts = [] } = level.cast
  for (const path of [...awake, ...asleep, ...parts]) {
    const thing = name(path)
    if (!thing) continue
    // An `awake` thing takes presses as a whole, an `asleep` one none yet, and of `parts` only the
    // children do.
    thing.mouseEnabled = awake.includes(path)
    thing.mouseChildren = parts.includes(path)
  }
  game.currentZindle = (level.zindle && on(level.zindle)) || null
  game.currentFriend = (level.friend && on(level.friend)) || null
  level.setUp?.()
  game.showHand = true
  const hand = on('bigHand')
  if (hand) hand.visible = true
  game.canPick = true
  // From the first picture on, whoever comes later is out of sight, even while an ad covers the scene.
  holdBack(level)
  listen(level, scene)
}

function listen(level: Level, scene: Clip): void {
  const { stage } = page
  leave.push(
    scene.listen('mousedown', (press) => onMouseDown(level, press)),
    scene.listen('click', onMouseClick),
  )
  if (!stage) return
  // Runs for one tick only. It is also kept in `leave`, in case the scene goes before that tick
  // comes.
  const first = stage.listen('tick', () => {
    first()
    toogleFullScreenBtn()
  })
  leave.push(
    first,
    stage.listen('tick', () => update(level)),
    stage.listen('stagemousemove', (pointer) => onMouseMove(level, pointer)),
    stage.listen('stagemousedown', () => {
      game.mouseDown = 1
    }),
    stage.listen('stagemouseup', () => {
      game.mouseDown = 0
      game.oldX = game.oldY = null
    }),
  )
}

/** Presses tell things apart by their names. */
function name(path: string): Clip | undefined {
  const thing = on(path)
  // Wishes compare the last part of their paths with this name: "plant.flower3" is pressed as
  // "flower3".
  if (thing) thing.name = path.slice(path.lastIndexOf('.') + 1)
  return thing
}

function holdBack({ cast }: Level): void {
  for (const path of cast.absent ?? []) {
    const thing = name(path)
    if (!thing) continue
    thing.show('blank')
    thing.mouseEnabled = false
    thing.mouseChildren = false
  }
  for (const path in cast.held) on(path)?.show(cast.held[path])
}

/** One tick of a running level. */
export function update(level: Level): void {
  if (page.isAdPlaying || page.Paused || game.levelupDone) return
  if (game.dragObject) putBigHandAway()
  level.tick?.()
  if (game.canShow) awaitBeginning(level)
  if (!game.isWaitingH) ZindleReaction()
  popBalloon()
  if (level.friend) {
    popFriendBalloon()
    if (!game.isWaitingF) FrndReaction()
    stopFriendLoopSounds()
  }
  stepWaits()
  enjoy(level.laugh)
  // Comes last, so that labels changed earlier in this tick are already judged by it.
  stopZindleLoopSounds(level.sounds)
}

function awaitBeginning(level: Level): void {
  holdBack(level)
  game.orderWait++
  // With a delay of 30 the thirtieth tick begins the level; paused ticks and those under an ad
  // don't count, as update returns before.
  if (game.orderWait < level.delay) return
  game.orderWait = 0
  game.canShow = false
  level.begin()
}

/** Takes the scene off with its listeners and every sound that its clips have started. */
export function removeStep(): void {
  // Listeners go first, so that no press or tick reaches a scene that is being taken apart.
  for (const end of leave) end()
  leave = []
  if (game.currentStep) game.root?.remove(game.currentStep)
  game.currentStep = null
  endSpell()
  forgetWaits()
  for (const slot of soundSlots) silence(slot)
}
