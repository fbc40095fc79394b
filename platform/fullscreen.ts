/**
 * Wraps the browser's fullscreen calls; the two queries and the listener also work where there is
 * no `document`.
 */
export const canFillScreen = (): boolean => typeof document !== 'undefined' && Boolean(document.fullscreenEnabled)

export const fillsScreen = (): boolean => typeof document !== 'undefined' && Boolean(document.fullscreenElement)

export function fillScreen(fill: boolean): void {
  const change = fill ? document.documentElement.requestFullscreen() : document.exitFullscreen()
  // The browser may refuse, for instance without a user's gesture; the screen then stays as it
  // was.
  change.catch(() => {})
}

export function onFillChange(then: () => void): void {
  if (typeof document !== 'undefined') document.addEventListener('fullscreenchange', then)
}
