import { make, properties } from '../library/symbols'
import { phone } from '../platform/phone'
import { Stage } from '../platform/stage'
import { awaitFirstAnswer } from './advert'
import { element, page } from './flags'
import { followPhone } from './lifecycle'
import { loadAssets } from './loading'
import { onTap } from './patch'
import { makeResponsive } from './size'
import { playSound, setVolume } from './sound'

const longestWait = 8000

/** From the page to the first tick: device, ad network, loading, stage. */
export function init(): void {
  recogniseDevice(navigator.userAgent || navigator.vendor || '')
  guardPage()
  setVolume()
  // Without a phone around the page there is no network to wait for; with one, the wait has an end.
  awaitFirstAnswer(phone() ? longestWait : 0, () => loadAssets().then(handleComplete))
  followPhone()
}

export function recogniseDevice(agent: string): void {
  page.isMobile = /iphone|ipad|ipod|android/i.test(agent)
  page.detectDevice = /iPad|iPhone|iPod/.test(agent) ? 'IOS' : /android/i.test(agent) ? 'Android' : 'windows'
}

/** A finger never scrolls, zooms or calls up a menu. */
function guardPage(): void {
  const prevent = (event: Event) => event.preventDefault()
  window.addEventListener('contextmenu', prevent)
  document.addEventListener('touchmove', prevent, { passive: false })
  document.addEventListener('dragstart', prevent)
  for (const id of ['animation_container', 'portraitHint', 'preloader_zindle']) {
    element(id)?.addEventListener('touchstart', prevent, { passive: false })
  }
}

function handleComplete(): void {
  const canvas = element('canvas') as HTMLCanvasElement
  element('preloader_zindle')?.remove()
  canvas.classList.add('shown')
  element('blackpatch')?.addEventListener('pointerup', onTap)
  const stage = new Stage(properties.width, properties.height)
  page.stage = stage
  stage.attach(canvas)
  stage.add(make('Tarvio'))
  page.gameStarted = true
  page.welcomeMSC = playSound('WelcomeSound', -1)
  page.welcomeMSC.volume = 0.2
  makeResponsive()
  stage.start(properties.fps)
}
