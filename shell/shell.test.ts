/*
 * Tries the shell's rules without a real page or phone: how the stage fits a window, when the game
 * is heard, how a device is recognised, and what being put away and ads do. The first tests change
 * the one shared `page` and put it back afterwards, because `setVolume` and the lifecycle
 * functions read their flags from it. The ad tests load the modules afresh for each case, so they
 * work on a `page` and `game` of their own. Timers are faked wherever a delay matters, and time
 * moves only when a test advances it.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import type { AdPlugin } from '../platform/phone'
import { recogniseDevice } from './boot'
import { page } from './flags'
import { game } from './game'
import { onPause, onResume } from './lifecycle'
import { fitInto } from './size'
import { setVolume, sounds } from './sound'

// The stage measures 800 by 480 points. A window of 1366 by 768 allows 1.7075 across and 1.6 down;
// the smaller wins, so 1280 by 768 is shown, and a density of 1.25 makes that 1600 by 960 buffer
// pixels at scale 2. Stretched, 640 by 360 keeps both factors, 0.8 and 0.75, which density 2
// doubles.
describe('the stage fits into every window', () => {
  it.each([
    ['fills a window of its own shape', 1600, 960, 1, false, [1600, 960], [1600, 960], [2, 2]],
    ['leaves bands beside it', 1000, 480, 1, false, [800, 480], [800, 480], [1, 1]],
    ['has a buffer pixel for each pixel of the screen', 1366, 768, 1.25, false, [1600, 960], [1280, 768], [2, 2]],
    ['drops parts of a pixel', 1001, 700, 1, false, [1001, 600], [1001, 600.6], [1.25125, 1.25125]],
    ['is stretched on phones', 640, 360, 2, true, [1280, 720], [640, 360], [1.6, 1.5]],
  ] as const)('%s', (_, width, height, density, stretch, buffer, shown, scale) => {
    const fit = fitInto(width, height, density, stretch)
    // The buffer must match exactly, since it is cut to whole pixels: 600.6 becomes 600. The shown
    // size and the scale keep their fractions and are compared only closely.
    expect(fit.buffer).toEqual(buffer)
    for (const index of [0, 1]) {
      expect(fit.shown[index]).toBeCloseTo(shown[index])
      expect(fit.scale[index]).toBeCloseTo(scale[index])
    }
  })
})

// Each state is laid over the audible one, so a row differs from it by a single flag, and each
// flag has to silence the game alone.
it('is heard only when nothing speaks against it', () => {
  const heard = { isSound: true, isAdPlaying: false, active: true, Paused: false, lockGame: null }
  const against = [{}, { isSound: false }, { isAdPlaying: true }, { active: false }, { Paused: true }, { lockGame: 1 }]
  const volumes = against.map((state) => {
    Object.assign(page, heard, state)
    setVolume()
    return sounds.volume
  })
  expect(volumes).toEqual([1, 0.0001, 0.0001, 0.0001, 0.0001, 0.0001])
  // The last row leaves `lockGame` set, which would keep later tests silent.
  Object.assign(page, heard)
})

// Being mobile and having a known name are separate results: a lowercase "iphone" counts as mobile
// but stays 'windows'. Where Android and iPad both occur, IOS wins.
it.each([
  ['Mozilla/5.0 (Linux; Android 14)', true, 'Android'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_0)', true, 'IOS'],
  ['something with an iphone in it', true, 'windows'],
  ['Android iPad', true, 'IOS'],
  ['Mozilla/5.0 (X11; Linux x86_64)', false, 'windows'],
  ['', false, 'windows'],
])('knows a device by "%s"', (agent, isMobile, device) => {
  recogniseDevice(agent)
  expect([page.isMobile, page.detectDevice]).toEqual([isMobile, device])
})

describe('in the background', () => {
  beforeEach(() => {
    vi.useFakeTimers()
    Object.assign(page, { gameStarted: true, gameMode: 'landscape', active: true, Paused: false, lockGame: null })
    // Takes the place of the play's own pause. `onPause` calls it before `setVolume`, so the flag
    // set here already counts for the volume.
    game.callPause = () => {
      page.Paused = true
    }
    // Changing flags doesn't touch the player; without this call it would keep the volume that the
    // test before left.
    setVolume()
  })
  afterEach(() => {
    vi.useRealTimers()
    Object.assign(page, { gameStarted: false, active: true, Paused: false, isAdPlaying: false, lockGame: null })
  })
  const comesBack = () => {
    onResume()
    // Without a phone device `onResume` waits 500 ms before the game is active again.
    vi.advanceTimersByTime(500)
  }

  it('a level waits, and stays silent until the patch is tapped', () => {
    expect(sounds.volume).toBe(1)
    onPause()
    expect([page.Paused, sounds.volume]).toEqual([true, 0.0001])
    comesBack()
    // Being active again isn't enough, because `Paused` still holds the volume down.
    expect([page.active, sounds.volume]).toEqual([true, 0.0001])
  })

  it('nothing waits while an ad covers the game or the phone is upright', () => {
    // The states add up on the same `page`, so the second has to switch the ad off itself. The
    // silence afterwards comes from the ad or the lock, not from a waiting level.
    for (const state of [{ isAdPlaying: true }, { isAdPlaying: false, gameMode: 'portrait', lockGame: 1 }] as const) {
      Object.assign(page, state)
      onPause()
      comesBack()
      expect([page.Paused, sounds.volume]).toEqual([false, 0.0001])
    }
  })

  // The second `onPause` must cancel the timer that `onResume` started; otherwise the game would
  // become active 500 ms later while in the background.
  it('it stays when it is put away again while it comes back', () => {
    onPause()
    onResume()
    onPause()
    vi.advanceTimersByTime(500)
    expect(page.active).toBe(false)
  })

  // Before `gameStarted` there is no level to hold, so `callPause` is left out and the sound
  // returns by itself.
  it('a game that is still loading starts in silence, and nothing has to be tapped away', () => {
    page.gameStarted = false
    onPause()
    expect([page.Paused, sounds.volume]).toEqual([false, 0.0001])
    comesBack()
    expect([page.Paused, sounds.volume]).toEqual([false, 1])
  })
})

describe('ads', () => {
  type Request = { what: string; answer: (text: string) => void; error: (text: string) => void }
  const asked: Request[] = []
  // Requests are only queued with both their callbacks, so a test decides when the network answers
  // and what it says.
  const ask = (what: string, answer: Request['answer'], error: Request['error']) =>
    void asked.push({ what, answer, error })
  const ads: AdPlugin = {
    initialise: ask,
    load: (type, ...rest) => ask(`load ${type}`, ...rest),
    show: (type, ...rest) => ask(`show ${type}`, ...rest),
  }
  /** Answers the oldest request and tells what it was. */
  const answer = (text: string, how: 'answer' | 'error' = 'answer'): string => {
    const request = asked.shift()
    request?.[how](text)
    // An empty queue gives 'nothing', which makes a missing request show up in the comparison.
    return request?.what ?? 'nothing'
  }

  let network: typeof import('./advert')
  const begin = vi.fn()
  beforeEach(async () => {
    vi.useFakeTimers()
    vi.stubGlobal('window', { phone: { ads, connection: { type: 'wifi' } } })
    // The advert module remembers its state between calls. The fresh copy must be imported after
    // this reset, and after the timers are faked, because `awaitFirstAnswer` starts its 8 seconds
    // at once.
    vi.resetModules()
    asked.length = 0
    begin.mockClear()
    network = await import('./advert')
    network.awaitFirstAnswer(8000, begin)
  })
  afterEach(() => {
    vi.useRealTimers()
    vi.unstubAllGlobals()
  })

  it('let the game load with the first answer, whatever it says, and only once', () => {
    network.initiatePlugin('kidozSDK')
    expect(begin).not.toHaveBeenCalled()
    expect(answer('Init SDK Errror', 'error')).toBe('initkidozSDK')
    expect(begin).toHaveBeenCalledTimes(1)
    // After the failed start, asking for an ad first initialises the network again; once that
    // succeeds, the load follows by itself.
    network.loadAd('reward')
    expect(answer('sdk initialized')).toBe('initkidozSDK')
    expect(begin).toHaveBeenCalledTimes(1)
    expect(answer('ready')).toBe('load reward')
  })

  // A success text or any error lets the game begin at once. Another answer leaves it waiting for
  // the 8 seconds, and running out of time never begins it twice.
  it.each([
    ['sdk initialized', 'answer', 1],
    ['anything', 'error', 1],
    ['anything', 'answer', 0],
  ] as const)('let it load, or not yet: "%s" as %s', (text, how, times) => {
    network.initiatePlugin('kidozSDK')
    answer(text, how)
    expect(begin).toHaveBeenCalledTimes(times)
    vi.advanceTimersByTime(8000)
    expect(begin).toHaveBeenCalledTimes(1)
  })

  it('are set up although the phone was ready before the page', async () => {
    // A `device` that is already there makes `followPhone` get ready at once instead of waiting
    // for 'deviceready'. The lifecycle imported here shares the advert copy that holds `begin`.
    vi.stubGlobal('window', { phone: { device: {}, ads } })
    const { followPhone } = await import('./lifecycle')
    followPhone()
    expect(answer('sdk initialized')).toBe('initkidozSDK')
    expect(begin).toHaveBeenCalledTimes(1)
  })

  it('let it load without any answer in the end', () => {
    vi.advanceTimersByTime(8000)
    expect(begin).toHaveBeenCalledTimes(1)
  })

  it('are not asked for without end, whatever the network answers', () => {
    for (const text of ['initReward', 'initInterstitial', 'not initialised', '']) {
      // Answers inside the call itself, so asking again on such an answer would recurse at once.
      const always = vi.fn<AdPlugin['load']>((_, answer) => answer(text))
      vi.stubGlobal('window', { phone: { ads: { initialise: always, load: always, show: always } } })
      network.initiatePlugin('kidozSDK')
      expect(always).toHaveBeenCalledTimes(1)
    }
  })

  it('are left alone for a while when the network forgets them at once', () => {
    // Initialising succeeds but loading claims it never happened, which could send the two round
    // in a circle. A few tries are allowed, then a pause of 15 seconds before the next.
    const load = vi.fn<AdPlugin['load']>((_, __, error) => error('not initialised'))
    const initialise = vi.fn<AdPlugin['initialise']>((_, answer) => answer('sdk initialized'))
    vi.stubGlobal('window', { phone: { ads: { initialise, load, show: load } } })
    network.initiatePlugin('kidozSDK')
    network.loadAd('reward')
    expect(load.mock.calls.length).toBeLessThan(5)
    load.mockImplementation((_, answer) => answer('ready'))
    load.mockClear()
    vi.advanceTimersByTime(15_000)
    expect(load).toHaveBeenCalledTimes(1)
  })

  it('are asked for one at a time, and again every 15 seconds after a failure', () => {
    network.initiatePlugin('kidozSDK')
    answer('sdk initialized')
    network.loadAd('reward')
    // The second call adds nothing while the first is unanswered. After the error nothing is sent
    // until 15 seconds are over, and 'ready' ends the repeats.
    network.loadAd('reward')
    expect(asked.length).toBe(1)
    answer('no offers', 'error')
    expect(asked.length).toBe(0)
    vi.advanceTimersByTime(15_000)
    expect(answer('ready')).toBe('load reward')
    vi.advanceTimersByTime(60_000)
    expect(asked.length).toBe(0)
  })

  it('cover the game until they are closed, or for a minute and a half at most', async () => {
    // This has to be the copy that the fresh advert module writes to; the `page` imported at the
    // top would never change.
    const { page } = await import('./flags')
    network.initiatePlugin('kidozSDK')
    answer('sdk initialized')
    network.showAd('interstitial')
    expect(page.isAdPlaying).toBe(true)
    expect(answer('closed')).toBe('show interstitial')
    expect(page.isAdPlaying).toBe(false)
    network.showAd('reward')
    // This ad gets no answer, so only the time limit uncovers the game.
    vi.advanceTimersByTime(90_000)
    expect(page.isAdPlaying).toBe(false)
    answer('closed')
    vi.advanceTimersByTime(20_000)
    expect(answer('ready'), 'one that is closed later still makes room for the next').toBe('load reward')
  })

  it('open the locked Next even where there is no network', async () => {
    const { game } = await import('./game')
    game.levelupLockUnlock = vi.fn()
    // No initialisation has been answered yet, so no ad can be shown: the lock opens at once, and
    // the only request sent is the one to initialise.
    network.showAd('reward')
    expect(game.levelupLockUnlock).toHaveBeenCalled()
    expect(asked.map(({ what }) => what)).toEqual(['initkidozSDK'])
  })
})
