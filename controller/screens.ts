import { makeClip } from '../library/symbols'
import type { Clip } from '../platform/clip'
import { endTweens, tween } from '../platform/clock'
import type { Press } from '../platform/thing'
import { page } from '../shell/flags'
import { allBtnLinks, allBtnName, linkNames, toogleFullScreenBtn } from '../shell/links'
import { playSound } from '../shell/sound'
import { game } from './state'

/** What the buttons of a screen do, by their names; `else` is a press beside them. */
type Buttons = Record<string, (button: Clip) => void>

interface Shown {
  clip: Clip
  end: () => void
}

let screen: Shown | null = null
let panel: Shown | null = null
/** A button has been pressed and its screen is about to change: no other press counts until then. */
let locked = false

const pressTime = 100

export const shownScreen = (): Clip | null => screen?.clip ?? null
export const shownPanel = (): Clip | null => panel?.clip ?? null

/** Puts a full-stage screen up in place of the last one. */
export function showScreen(symbol: string, buttons: Buttons): Clip {
  removeScreens()
  const clip = put(symbol, buttons)
  page.currentScreen = clip
  allBtnName()
  toogleFullScreenBtn()
  screen = { clip, end: clip.listen('click', (press) => act(press, clip, buttons)) }
  return clip
}

/** Puts a panel over the running scene, which stays the current screen. Its buttons act at the press. */
export function showPanel(symbol: string, holder: string, buttons: Buttons): Clip {
  const clip = put(symbol, buttons, holder)
  panel = { clip, end: clip.listen('mousedown', (press) => act(press, clip.child(holder), buttons)) }
  return clip
}

export function removeScreens(): void {
  for (const shown of [screen, panel]) {
    if (!shown) continue
    shown.end()
    game.root?.remove(shown.clip)
  }
  screen = panel = null
  locked = false
}

function put(symbol: string, buttons: Buttons, holder?: string): Clip {
  const clip = makeClip(symbol)
  game.root?.add(clip)
  const place = holder ? clip.child(holder) : clip
  for (const name in buttons) {
    const button = place?.child(name)
    if (!button) continue
    button.name = name
    button.mouseEnabled = true
    button.mouseChildren = false
  }
  return clip
}

function act({ target }: Press, place: Clip | undefined, buttons: Buttons): void {
  if (locked) return
  const name = target.name ?? ''
  const button = place?.child(name)
  if (button && buttons[name]) buttons[name](button)
  else if (linkNames.includes(name)) allBtnLinks(name)
  else if (place) buttons.else?.(place)
}

/** The button gives under the finger, with a click; then it does what it is there for. */
export function feedback(button: Clip, then: () => void): void {
  locked = true
  playSound('ClickSound')
  endTweens(button)
  tween(button, { scaleX: 0.9, scaleY: 0.9 }, pressTime, 'linear', () =>
    tween(button, { scaleX: 1, scaleY: 1 }, pressTime, 'backOut', () => {
      locked = false
      then()
    }),
  )
}
