import { after, tween } from '../platform/clock'
import { loadAd, showAd } from '../shell/advert'
import { page } from '../shell/flags'
import { showBlackPatch } from '../shell/patch'
import { hideMouse, showMouse } from '../shell/pointer'
import { setVolume } from '../shell/sound'
import { hold, silence } from './cues'
import { putBigHandAway } from './hand'
import type { Level } from './level'
import { bgSound, decideMusic, playMusic, stopOtherMusic } from './music'
import { createStep, removeStep } from './scenes'
import { feedback, removeScreens, shownPanel, showPanel, showScreen } from './screens'
import { game, resetGame } from './state'
import { openWelcome } from './welcome'

/*
 * The road through the game:
 *
 *     welcome ⇄ instructions, credits
 *        ↓ Play
 *     level page → scene → level-up panel → next level page … → win screen → welcome
 *                            ↳ Replay: the scene anew   ↳ Home: welcome
 */

let levels: readonly Level[] = []

/** The levels in the order in which they are played. */
export function learnLevels(all: readonly Level[]): void {
  levels = all
}

/** Whatever is up goes: screen, panel, scene. */
function clearStage(): void {
  removeStep()
  removeScreens()
}

export function createWelcome(): void {
  clearStage()
  game.currentLevel = 1
  showMouse()
  resetGame()
  openWelcome({ createLevelInstruction, createInstruction, createCreditScreen })
  setVolume()
}

export function createInstruction(): void {
  showScreen('instructionScreen', { BtnBack: (button) => feedback(button, createWelcome) })
  setVolume()
}

export function createCreditScreen(): void {
  const screen = showScreen('CreditScreen', { BtnBack: (button) => feedback(button, createWelcome) })
  const area = screen.child('cobbelURL')
  if (area) {
    area.mouseEnabled = page.showLink
    area.mouseChildren = false
  }
  setVolume()
}

/** The page that tells what a level is about. Its music begins here. */
export function createLevelInstruction(): void {
  clearStage()
  const screen = showScreen('Tutorial', { BtnStart: (button) => feedback(button, startGame) })
  screen.show(game.currentLevel - 1)
  decideMusic()
  setVolume()
}

export function startGame(): void {
  clearStage()
  resetGame()
  createStep(levels[game.currentLevel - 1])
  after(10_000, () => loadAd('reward'))
  setVolume()
}

/** The level is over: the panel drops in over its scene. */
export function showLevelUp(): void {
  putBigHandAway()
  showMouse()
  game.levelupDone = true
  silence('laughSND')
  hold('levelupSND', 'LevelUp')
  const panel = showPanel('Levelup', 'mc', { BtnHome: goHome, BtnReplay: replay, BtnNext: goOn })
  const [plate, patch] = [panel.child('mc'), panel.child('alphaPatch')]
  if (plate) tween(plate, { y: 0 }, 1000, 'backOut')
  if (patch) tween(patch, { alpha: 0.5 }, 500, 'backOut')
}

function goHome(button: Parameters<typeof feedback>[0]): void {
  hushLevel()
  feedback(button, () => {
    playMusic('WelcomeSound')
    createWelcome()
  })
}

function replay(button: Parameters<typeof feedback>[0]): void {
  hushLevel()
  bgSound()
  feedback(button, startGame)
}

function hushLevel(): void {
  stopLoopSFX()
  stopOtherMusic()
  silence('levelupSND')
}

/** The first press takes the padlock away, the next one goes on. */
function goOn(button: Parameters<typeof feedback>[0]): void {
  if (lock()?.label === 'lock') {
    showAd('reward')
    silence('levelupSND')
    return
  }
  stopLoopSFX()
  after(5000, () => loadAd('interstitial'))
  feedback(button, () => {
    game.currentLevel++
    if (game.currentLevel <= levels.length) createLevelInstruction()
    else createWinScreen()
  })
}

const lock = () => shownPanel()?.child('mc')?.child('lockMC')

export function levelupLockUnlock(): void {
  lock()?.show('unlock')
}

export function createWinScreen(): void {
  clearStage()
  playMusic('WinSound')
  showScreen('Youwin', {
    BtnPlayAgain: () => {
      playMusic('WelcomeSound')
      createWelcome()
      showAd('interstitial')
    },
  })
  setVolume()
}

export function stopLoopSFX(): void {
  silence('laughSND')
  silence('HighLightSND')
  silence('natureSND')
}

/** The phone has put the game away: a running level waits behind the patch. */
export function callPause(): void {
  if (game.currentStep && !page.Paused && !game.levelupDone) {
    page.Paused = true
    putBigHandAway()
    showMouse()
    showBlackPatch(2)
  }
  setVolume()
}

export function callUnpause(): void {
  page.Paused = false
  game.showHand = !game.dragObject
  if (game.dragObject) hideMouse()
  setVolume()
}
