import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { SoundPlayer } from './sounds'

it('is silent without a page, and otherwise the same', async () => {
  const player = new SoundPlayer()
  const music = player.play('music', true)
  const click = player.play('click')
  music.volume = 0.2
  expect([music.volume, player.playing]).toEqual([0.2, ['music', 'click']])
  // A silent play that isn't looped leaves the list in a microtask, so one turn is enough.
  await Promise.resolve()
  expect(player.playing).toEqual(['music'])
  // Stopping twice, or after the end, must do no harm.
  for (const handle of [music, music, click]) handle.stop()
  expect(player.playing).toEqual([])
})

describe('in a browser that keeps quiet until the first press', () => {
  type Start = [seconds: number, from: number, loop: [from: number, to: number] | null]
  let started: Start[]
  let stopped: number
  let press: () => void
  let player: SoundPlayer

  /** Just enough of a browser to tell what would be heard; a file is as long as it has bytes. */
  class Context {
    state = 'suspended'
    currentTime = 0
    destination = {}
    onstatechange = () => {}
    createGain = () => ({
      gain: { value: 1, setValueAtTime: () => {}, linearRampToValueAtTime: () => {} },
      connect: () => {},
    })
    createBufferSource = () => ({
      buffer: { duration: 0 },
      loop: false,
      loopStart: 0,
      loopEnd: 0,
      connect: () => {},
      start(_: number, from: number) {
        started.push([this.buffer.duration, from, this.loop ? [this.loopStart, this.loopEnd] : null])
      },
      stop: () => void stopped++,
    })
    decodeAudioData = async (file: ArrayBuffer) => ({ duration: file.byteLength })
    /**
     * Runs through without waiting, so whatever the press starts is recorded by the time `press()`
     * returns.
     */
    async resume() {
      this.state = 'running'
      this.onstatechange()
    }
  }

  beforeEach(async () => {
    vi.useFakeTimers()
    started = []
    stopped = 0
    // The player opens its context at the first `register`, so both stubs must be in place before
    // that.
    vi.stubGlobal('AudioContext', Context)
    vi.stubGlobal('window', {
      addEventListener: (_: string, wake: () => void) => {
        press = wake
      },
    })
    player = new SoundPlayer({ music: 30 })
    await player.register('music', new ArrayBuffer(31))
    await player.register('talk', new ArrayBuffer(2))
  })
  afterEach(() => {
    vi.useRealTimers()
    vi.unstubAllGlobals()
  })

  it('the music of that moment begins with the press, but no talk from long before', () => {
    player.play('music', true)
    player.play('music', true).stop()
    player.play('talk')
    // The first talk lasts 2 seconds and is over by now; the looped music has no end.
    vi.advanceTimersByTime(5000)
    player.play('talk')
    expect(started).toEqual([])
    press()
    expect(started).toEqual([
      [31, 0.1, [0.1, 30.1]],
      [2, 0, null],
    ])
    press()
    expect(started.length).toBe(2)
  })

  it('a sound that is played too often cuts off its latest play', () => {
    press()
    // The 10 milliseconds give each play a start of its own, so the 17th cuts off exactly the
    // 16th.
    for (let count = 0; count < 17; count++) {
      vi.advanceTimersByTime(10)
      player.play('talk')
    }
    expect([started.length, stopped, player.playing.length]).toEqual([17, 1, 16])
  })
})
