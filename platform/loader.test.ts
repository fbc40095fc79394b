import { expect, it, vi } from 'vitest'
import { entriesOf, loadAll } from './loader'

it('finds nothing to load in a manifest that is none', () => {
  for (const odd of [null, undefined, 7, 'text', [], {}, { manifest: 'text' }]) expect(entriesOf(odd)).toEqual([])
})

it('leaves out what is odd, twice there or fails, and loads the rest, 20 at once', async () => {
  const good = Array.from({ length: 50 }, (_, index) => ({ id: `${index}`, src: `images/${index}.png` }))
  const entries = entriesOf({ manifest: [null, 7, {}, { id: 'a' }, { src: 'b' }, ...good, good[0]] })
  const loaded: string[] = []
  const shares: number[] = []
  let [running, most] = [0, 0]
  const load = async ({ id }: { id: string }) => {
    most = Math.max(most, ++running)
    // Keeps each load open until a later timer turn, so that loads overlap and `most` can count
    // them.
    await new Promise((done) => setTimeout(done))
    running--
    if (Number(id) % 10 === 3) throw new Error('broken')
    loaded.push(id)
  }
  await loadAll(entries, load, (share) => shares.push(share))
  // The five ids that end in 3 fail, which leaves 45 loaded. Failures count as progress too, so
  // there are 50 shares.
  expect([loaded.length, most, shares.length, shares.at(-1)]).toEqual([45, 20, 50, 1])
})

it('waits for a file that never comes, but not for ever', async () => {
  vi.useFakeTimers()
  const entries = entriesOf({ manifest: ['a', 'b', 'c'].map((id) => ({ id, src: id })) })
  const done = vi.fn()
  loadAll(entries, ({ id }) => (id === 'b' ? new Promise(() => {}) : Promise.resolve()), vi.fn()).then(done)
  // The loads of a and c settle at once and start the 20 seconds of patience anew; b never
  // settles, so only that timer can end the wait.
  await vi.advanceTimersByTimeAsync(10_000)
  expect(done).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(10_000)
  expect(done).toHaveBeenCalled()
  vi.useRealTimers()
})
