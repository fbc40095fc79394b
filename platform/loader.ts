export interface Asset {
  src: string
  id: string
}

const atOnce = 20
const longestSilence = 20_000

/** The entries of a manifest that can be loaded; whatever else stands in it is passed over. */
export function entriesOf(manifest: unknown): Asset[] {
  const list = (manifest as { manifest?: unknown } | null)?.manifest
  if (!Array.isArray(list)) return []
  const known = new Set<string>()
  return list.filter((entry): entry is Asset => {
    const fine = typeof entry?.src === 'string' && typeof entry?.id === 'string' && !known.has(entry.id)
    if (fine) known.add(entry.id)
    return fine
  })
}

/**
 * Loads every entry, some at once. One that fails is left out, and the others go on. When nothing has arrived for a
 * long while, the rest is no longer waited for.
 */
export function loadAll(
  entries: Asset[],
  load: (entry: Asset) => Promise<void>,
  progress: (share: number) => void,
): Promise<void> {
  let [next, finished] = [0, 0]
  return new Promise((done) => {
    let patience = setTimeout(done, longestSilence)
    const work = async () => {
      while (next < entries.length) {
        await load(entries[next++]).catch(() => {})
        finished++
        progress(finished / entries.length)
        clearTimeout(patience)
        patience = setTimeout(done, longestSilence)
      }
    }
    Promise.all(Array.from({ length: atOnce }, work)).then(() => {
      clearTimeout(patience)
      done()
    })
  })
}
