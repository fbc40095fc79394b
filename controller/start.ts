/*
 * Starts the play from the root clip's first frame: the root goes into the shared state, levels
 * and hint callbacks are registered, and the welcome screen comes last.
 */
import { still } from '../library/sheet'
import type { Clip } from '../platform/clip'
import { page } from '../shell/flags'
import { game as shell } from '../shell/game'
import { answerAlways } from './callbacks'
import { callPause, callUnpause, createWelcome, learnLevels, levelupLockUnlock } from './flow'
import { levels } from './levels'
import { adoptMusic } from './music'
import { game } from './state'
import { actHintF, actHintH } from './wishes'

/** The clip that holds the whole game: at its first tick the play begins. */
export const Tarvio = still('Tarvio', [], { 0: begin })

function begin(root: Clip): void {
  game.root = root
  learnLevels(levels)
  answerAlways({ actHintH, actHintF })
  // Only these three functions go to the shell's object; the play's own state stays in `game`.
  Object.assign(shell, { callPause, callUnpause, levelupLockUnlock })
  adoptMusic(page.welcomeMSC)
  createWelcome()
}
