import { listenToPhone, phone } from '../platform/phone'
import { initiatePlugin, onlineAgain } from './advert'
import { page } from './flags'
import { game } from './game'
import { setVolume } from './sound'

let returning: ReturnType<typeof setTimeout> | undefined

/** Follows the phone: into the background, back again, on and off the network. A plain browser hides its page. */
export function followPhone(): void {
  if (!phone()) document.addEventListener('visibilitychange', () => (document.hidden ? onPause() : onResume()))
  // The phone may have been ready before the page was.
  if (phone()?.device) ready()
  else {
    const stop = listenToPhone('deviceready', () => {
      stop()
      setTimeout(ready, phone()?.device ? 0 : 1000)
    })
  }
}

function ready(): void {
  initiatePlugin('kidozSDK')
  listenToPhone('pause', onPause)
  listenToPhone('resume', onResume)
  listenToPhone('online', onlineAgain)
}

export function onPause(): void {
  clearTimeout(returning)
  page.active = false
  if (page.gameStarted && !page.isAdPlaying && page.gameMode === 'landscape') game.callPause()
  setVolume()
}

export function onResume(): void {
  clearTimeout(returning)
  returning = setTimeout(
    () => {
      page.active = true
      setVolume()
    },
    phone()?.device ? 0 : 500,
  )
}
