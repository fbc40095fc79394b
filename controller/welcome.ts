/*
 * Puts up the welcome screen and ties its buttons to their effects; the ways to other screens are
 * handed in by the caller. `game.setting_open` tells whether the column over the cog is up, and
 * `page.isSound` decides which sound icon shows.
 */
import type { Clip } from '../platform/clip'
import { tween } from '../platform/clock'
import { page } from '../shell/flags'
import { setVolume } from '../shell/sound'
import { stopOtherMusic } from './music'
import { feedback, showScreen } from './screens'
import { game } from './state'

interface Ways {
  createLevelInstruction: () => void
  createInstruction: () => void
  createCreditScreen: () => void
}

/** The buttons behind the cog wheel, from the lowest up, and how many steps they rise. */
const column: [name: string, steps: number][] = [
  ['BtnCredit', 1],
  ['BtnInstruction', 1.9],
  ['BtnSound', 2.8],
]
const step = 95.2

export function openWelcome(ways: Ways): void {
  game.setting_open = false
  const screen = showScreen('Welcome', {
    BtnPlay: (button) => {
      stopOtherMusic()
      feedback(button, ways.createLevelInstruction)
    },
    BtnInstruction: (button) => feedback(button, ways.createInstruction),
    BtnCredit: (button) => feedback(button, ways.createCreditScreen),
    BtnSound: (button) => feedback(button, () => toggleSound(screen)),
    BtnSetting: (button) => {
      game.setting_open = !game.setting_open
      // The flag is read when the callback runs, not at the press, so the column follows its
      // latest value.
      feedback(button, () => (game.setting_open ? openColumn(screen) : closeColumn(screen, 100)))
    },
    else: () => {
      // Tested before the flag is cleared, so a column that is already down isn't sent down again.
      if (game.setting_open) closeColumn(screen, 300)
      game.setting_open = false
    },
  })
  showIcon(screen)
  const play = screen.child('BtnPlay')
  if (play) pulse(play)
}

/** Play breathes, so that nobody has to read. */
function pulse(button: Clip): void {
  // Ends the breathing: without this check the two tweens would start each other for ever.
  if (!button.live) return
  tween(button, { scaleX: 0.9, scaleY: 0.9 }, 700, 'quadInOut', () =>
    tween(button, { scaleX: 1, scaleY: 1 }, 700, 'quadInOut', () => pulse(button)),
  )
}

const settingHeight = (screen: Clip): number => screen.child('BtnSetting')?.y ?? 0

function openColumn(screen: Clip): void {
  for (const [name, steps] of column) {
    const button = screen.child(name)
    if (!button) continue
    button.visible = true
    // Up means a smaller y: with the cog at 400, BtnCredit rises to 304.8 and BtnSound to 133.44.
    tween(button, { y: settingHeight(screen) - steps * step }, 100, 'sineOut')
  }
}

function closeColumn(screen: Clip, time: number): void {
  for (const [name] of column) {
    const button = screen.child(name)
    if (!button) continue
    // Hidden only once the tween is done, so the buttons are seen sliding back.
    tween(button, { y: settingHeight(screen) }, time, 'backIn', () => {
      button.visible = false
    })
  }
}

function toggleSound(screen: Clip): void {
  page.isSound = !page.isSound
  setVolume()
  showIcon(screen)
}

function showIcon(screen: Clip): void {
  const button = screen.child('BtnSound')
  const [heard, muted] = [button?.child('s1'), button?.child('s2')]
  if (heard) heard.visible = page.isSound
  if (muted) muted.visible = !page.isSound
}
