/*
 * Plays small clips built from sheets and checks where their playheads stand, which frame actions
 * run and what becomes of their things. Each test defines its clips through `stage`, which hands
 * back the last sheet's clip as the root, then ticks it or makes it jump. Actions write into one
 * log that all tests share, so `stage` empties it first.
 */
import { describe, expect, it } from 'vitest'
import { clip, cut, key, type LayerSheet, part, type Sheet, states, still } from '../library/sheet'
import { define, makeClip } from '../library/symbols'
import type { Clip } from './clip'

const log: string[] = []
const says = (text: string) => () => void log.push(text)
const ticks = (root: Clip, count: number) => {
  for (let tick = 0; tick < count; tick++) root.tick()
}

/** The play list of one test: its clips are known by name only here. */
function stage(...sheets: Sheet[]): Clip {
  log.length = 0
  define(sheets)
  return makeClip(sheets[sheets.length - 1].name)
}

const lamp: LayerSheet = part('lamp', {}, { name: 'lamp' })
const moon: LayerSheet = part('moon', {}, { name: 'moon' })

describe('a clip', () => {
  it('plays round and round, and runs the action of every frame that it enters', () => {
    const root = stage(clip('wheel', 3, { actions: { 0: says('0'), 2: says('2') }, layers: [] }))
    // The first tick only runs the action of frame 0, so the seven ticks stand at frames 0, 1, 2,
    // 0, 1, 2, 0.
    ticks(root, 7)
    expect(log.join('')).toBe('02020')
    expect(root.frame).toBe(0)
  })

  it('stands at frame 0 when it enters, and its first action runs at its first update', () => {
    const root = stage(
      clip('lamp', 4, { labels: { bright: 2 }, actions: { 0: (lamp) => lamp.stop(), 2: says('bright') }, layers: [] }),
      states('room', [['dark'], ['lit', lamp], ['still lit', lamp], ['night', moon]]),
    )
    ticks(root, 1)
    root.show('lit')
    // A jump before the first update clears `fresh`: the action of frame 0 is passed over, and
    // that of frame 2 runs inside the call.
    root.child('lamp')?.playFrom('bright')
    expect(log).toEqual(['bright'])
    ticks(root, 1)
    // The stop at its first frame would have caught it, had it still run.
    expect(root.child('lamp')?.frame).toBe(3)
    // The lamp stays listed from one state to the next, so it is not restarted.
    root.show('still lit')
    expect(root.child('lamp')?.frame).toBe(3)
    root.show('night')
    // Off the list it gets no ticks and keeps its frame.
    ticks(root, 5)
    expect(root.child('lamp')?.frame).toBe(3)
    // Coming back onto the list restarts it at frame 0 with its first action due again, so the
    // next tick stops it there.
    root.show('lit')
    expect(root.child('lamp')?.frame).toBe(0)
    ticks(root, 3)
    expect(root.child('lamp')?.frame).toBe(0)
  })

  it('does nothing when it is sent to where it stands or to a label that it lacks', () => {
    const root = stage(clip('page', 3, { labels: { mid: 1 }, actions: { 1: says('mid') }, layers: [] }))
    root.show('mid')
    root.show('mid')
    root.show('nowhere')
    expect([log.length, root.frame, root.playing]).toEqual([1, 1, false])
    // Playing is switched on before the label is looked up, so even a missing label starts the
    // clip.
    root.playFrom('nowhere')
    expect(root.playing).toBe(true)
  })

  it('runs nothing more in a tick whose action has taken it off', () => {
    const root = stage(
      still('spark', [], { 0: says('spark') }),
      clip('fuse', 2, {
        actions: { 1: (fuse) => (fuse.parent as Clip).show('gone') },
        layers: [part('spark', {}, { on: [1, 1] })],
      }),
      states('box', [
        ['fuse', part('fuse')],
        ['gone', part('nothing')],
      ]),
    )
    // On its second tick the fuse enters frame 1, which lists the spark, and then its action sends
    // the box on. The fuse is no longer live, so its tick ends before it reaches the spark, whose
    // action was still due.
    ticks(root, 5)
    expect(log).toEqual([])
    expect(root.frame).toBe(1)
  })

  it('holds pinned things at their pose while their own free things play on', () => {
    const root = stage(
      clip('eye', 10, { layers: [] }),
      clip('face', 4, { actions: { 0: says('0'), 2: says('2') }, layers: [part('eye', {}, { name: 'eye' })] }),
      clip('head', 8, {
        layers: [
          part('face', {}, { name: 'pinned', pose: 2, keys: [key(4, { pose: 1 })] }),
          part('face', {}, { name: 'round', run: 1 }),
          part('face', {}, { name: 'once', run: 1, once: true }),
        ],
      }),
    )
    ticks(root, 6)
    const frame = (name: string) => root.child(name)?.frame
    // At frame 5 the pinned face has taken the pose of the key at 4. A run from 1 has come to 1 +
    // 5 = 6, which wraps to 6 % 4 = 2 or, played once, stays at the last frame, 3.
    expect([root.frame, frame('pinned'), frame('round'), frame('once')]).toEqual([5, 1, 2, 3])
    // A held clip skips its own advance but still ticks its things. The eye's first tick runs
    // frame 0, and the other five move it on.
    expect(root.child('pinned')?.child('eye')?.frame).toBe(5)
    expect(log).toEqual([])
  })

  it('moves from key to key, eased or at once, and keeps what nobody changes', () => {
    const ball = part(
      'ball',
      { x: 0, y: 5 },
      {
        name: 'ball',
        keys: [key(7, { x: 7 }), key(9), cut(10, { x: 20 }), key(14, { x: 24 }, 1)],
      },
    )
    const root = stage(clip('lawn', 16, { layers: [ball] }))
    const thing = root.thing('ball')
    if (!thing) throw new Error('no ball')
    const xs = Array.from({ length: 16 }, (_, frame) => {
      root.show(frame)
      return thing.x
    })
    // The key at 9 changes nothing, so 7 holds until the cut at 10. From 10 to 14 the ease of 1
    // covers t * (2 - t) of the way: after one frame of four, 20 + 4 * 0.4375 = 21.75.
    expect(xs).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 7, 7, 20, 21.75, 23, 23.75, 24, 24])
    // No key changes y, so no track writes it when a frame is entered, while x is set anew.
    thing.y = 99
    root.show(0)
    expect([thing.x, thing.y]).toEqual([0, 99])
  })

  it('keeps what was set on things that are not shown', () => {
    const root = stage(clip('sky', 2, { layers: [part('star', {}, { name: 'star', on: [1, 1] })] }))
    // Asking by name makes the star without listing it. Frame 1 then lists that same thing and
    // sets only what its tracks hold, so `visible` stays as it was set.
    const star = root.child('star')
    if (star) star.visible = false
    root.show(1)
    expect([root.child('star')?.visible, root.child('star')?.live]).toEqual([false, true])
  })
})
