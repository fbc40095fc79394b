import { phone } from '../platform/phone'
import { page } from './flags'
import { game } from './game'
import { showBlackPatch } from './patch'
import { setVolume } from './sound'

type AdType = 'interstitial' | 'reward'

const retryTime = 15_000
const longestAd = 90_000

interface Shelf {
  /** Nothing is being loaded and nothing loaded waits to be shown. */
  free: boolean
  retry?: ReturnType<typeof setInterval>
  /** The network has just been told to set this type up again. */
  renewed?: boolean
}

const shelves: Record<AdType, Shelf> = { interstitial: { free: false }, reward: { free: false } }
let ready = false
let answered = false
let begin = (): void => {}

/** The network's first answer begins the loading of the game; so does an error, or the end of this wait. */
export function awaitFirstAnswer(wait: number, then: () => void): void {
  begin = then
  if (wait > 0) setTimeout(first, wait)
  else first()
}

function first(): void {
  if (answered) return
  answered = true
  begin()
}

const connected = (): boolean => phone()?.connection?.type !== 'none'

/** The plugin may be missing or throw: then it is as if the request had failed. */
function request(
  call: 'initialise' | 'load' | 'show',
  what: string,
  answer: (text: string) => void,
  error: (text: string) => void,
): void {
  try {
    const ads = phone()?.ads
    if (ads) ads[call](what, answer, error)
    else error('failed')
  } catch {
    error('failed')
  }
}

export function initiatePlugin(sdk: 'kidozSDK' | AdType): void {
  request('initialise', `init${sdk}`, onInitSDK, onInitSDKError)
}

function onInitSDK(response: string): void {
  if (response === 'sdk initialized') {
    shelves.interstitial.free = shelves.reward.free = true
    const again = answered
    ready = true
    first()
    if (again) loadAd('reward')
  } else if (response === 'initInterstitial') refill('interstitial')
  else if (response === 'initReward') refill('reward')
}

function refill(type: AdType): void {
  shelves[type].free = true
  // Asked for sooner, an ad would call for the network anew, and that answer for the ad, without end.
  if (ready) loadAd(type)
}

function onInitSDKError(error: string): void {
  if (error === 'Init SDK Errror') ready = false
  first()
}

export function loadAd(type: AdType): void {
  const shelf = shelves[type]
  if (!ready) initiatePlugin('kidozSDK')
  else if (shelf.free) {
    shelf.free = false
    request(
      'load',
      type,
      (response) => {
        if (response === 'ready') stopRetry(shelf)
      },
      (error) => onLoadFailed(type, error),
    )
  }
}

function onLoadFailed(type: AdType, error: string): void {
  shelves[type].free = true
  if (error === 'not initialised') renew(type)
  if (error === 'failed' || error === 'no offers') offerCheckTimer(type)
}

/** A network that has forgotten a type sets it up again. One that forgets it at once is left alone for a while. */
function renew(type: AdType): void {
  const shelf = shelves[type]
  if (shelf.renewed) {
    offerCheckTimer(type)
    return
  }
  shelf.renewed = true
  setTimeout(() => {
    shelf.renewed = false
  }, retryTime)
  initiatePlugin(type)
}

function stopRetry(shelf: Shelf): void {
  clearInterval(shelf.retry)
  shelf.retry = undefined
}

function offerCheckTimer(type: AdType): void {
  const shelf = shelves[type]
  stopRetry(shelf)
  // Rewarded ads are asked for anew as soon as the phone is online again.
  if (type === 'reward' && !connected()) return
  shelf.retry = setInterval(() => {
    if (!page.Paused && !page.isAdPlaying && (type === 'reward' || connected())) loadAd(type)
  }, retryTime)
}

/** Shows an ad. A locked Next opens as soon as its ad is asked for, whether or not one comes. */
export function showAd(type: AdType): void {
  if (type === 'reward') game.levelupLockUnlock()
  if (!ready) {
    initiatePlugin('kidozSDK')
    return
  }
  page.isAdPlaying = true
  setVolume()
  const over = (then: () => void) => {
    clearTimeout(limit)
    page.isAdPlaying = false
    then()
    setVolume()
  }
  // An ad that never answers doesn't hold the level for ever. What it answers later still counts.
  const limit = setTimeout(() => over(() => onShowFailed(type, '')), longestAd)
  request(
    'show',
    type,
    (response) => over(() => response === 'closed' && onClosed(type)),
    (error) => over(() => onShowFailed(type, error)),
  )
}

function onClosed(type: AdType): void {
  shelves[type].free = true
  if (type === 'reward') {
    setTimeout(() => loadAd('reward'), 20_000)
    return
  }
  game.callUnpause()
  showBlackPatch(1)
}

function onShowFailed(type: AdType, error: string): void {
  if (type === 'interstitial' || error === 'not loaded') shelves[type].free = true
  if (error === 'not initialised') renew(type)
  if (error === 'not loaded') loadAd(type)
}

/** The phone is online again. */
export function onlineAgain(): void {
  if (!ready) initiatePlugin('kidozSDK')
  else if (shelves.reward.free) setTimeout(() => loadAd('reward'), 5000)
}
