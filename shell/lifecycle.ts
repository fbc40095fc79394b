import { listenToPhone, phone } from '../platform/phone'
import { initiatePlugin, onlineAgain } from './advert'
import { page } from './flags'
import { game } from './game'
import { setVolume } from './sound'

let returning: ReturnType<typeof setTimeout> | undefined

/** Follows the phone: into the background, back again, on and off the network. A plain browser hides its page. */
export function followPhone(): void {
  if (!phone()) document.addEventListener('visibilitychange', () => (document.hidden ? onPause() : onResume()))
  const stop = listenToPhone('deviceready', () => {
    stop()
    setTimeout(
      () => {
        initiatePlugin('kidozSDK')
        listenToPhone('pause', onPause)
        listenToPhone('resume', onResume)
        listenToPhone('online', onlineAgain)
      },
      phone()?.device ? 0 : 1000,
    )
  })
}

export function onPause(): void {
  clearTimeout(returning)
  if (!page.gameStarted) return
  page.active = false
  if (!page.isAdPlaying && page.gameMode === 'landscape') game.callPause()
  setVolume()
}

export function onResume(): void {
  clearTimeout(returning)
  returning = setTimeout(
    () => {
      if (!page.gameStarted) return
      page.active = true
      setVolume()
    },
    phone()?.device ? 0 : 500,
  )
}
