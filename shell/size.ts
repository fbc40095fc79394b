import { properties } from '../library/symbols'
import { element, page } from './flags'
import { showBlackPatch } from './patch'
import { setVolume } from './sound'

export interface Fit {
  /** The drawing buffer, in whole pixels. */
  buffer: [width: number, height: number]
  /** What the page shows of it, in page pixels. */
  shown: [width: number, height: number]
  /** Buffer pixels per stage point. */
  scale: [across: number, down: number]
}

/** Phones stretch the stage to the whole window, desktops keep its proportions. */
export function fitInto(width: number, height: number, density: number, stretch: boolean): Fit {
  const [across, down] = [width / properties.width, height / properties.height]
  const even = Math.min(across, down)
  const [x, y] = stretch ? [across, down] : [even, even]
  const shown: Fit['shown'] = [properties.width * x, properties.height * y]
  return {
    buffer: [Math.floor(shown[0] * density + 1e-6), Math.floor(shown[1] * density + 1e-6)],
    shown,
    scale: [x * density, y * density],
  }
}

/** Fits the stage to the window, now and whenever the window changes. */
export function makeResponsive(): void {
  const soon = () => setTimeout(resizeCanvas, 100)
  window.addEventListener('resize', soon)
  resizeCanvas()
}

export function resizeCanvas(): void {
  const canvas = element('canvas') as HTMLCanvasElement | null
  const area = element('animation_container')
  if (!canvas || !area || !page.stage) return
  const fit = fitInto(window.innerWidth, window.innerHeight, window.devicePixelRatio || 1, page.isMobile)
  // A changed size clears the canvas, so it is painted again at once.
  if (canvas.width !== fit.buffer[0]) canvas.width = fit.buffer[0]
  if (canvas.height !== fit.buffer[1]) canvas.height = fit.buffer[1]
  for (const { style } of [canvas, area]) {
    style.width = `${fit.shown[0]}px`
    style.height = `${fit.shown[1]}px`
  }
  ;[page.stage.scaleX, page.stage.scaleY] = fit.scale
  page.stage.paint()
  checkOrientation(window.innerHeight > window.innerWidth)
}

/** Upright, the game hides behind a hint and keeps quiet. */
export function checkOrientation(portrait: boolean): void {
  page.gameMode = portrait ? 'portrait' : 'landscape'
  element('portraitHint')?.classList.toggle('shown', portrait)
  const wasLocked = page.lockGame !== null
  page.lockGame = portrait ? 1 : null
  if (portrait) showBlackPatch(1)
  else if (wasLocked && page.Paused) showBlackPatch(2)
  if (portrait !== wasLocked) setVolume()
}
