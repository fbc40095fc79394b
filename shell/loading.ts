import { type Asset, entriesOf, loadAll } from '../platform/loader'
import { images } from '../platform/picture'
import { element } from './flags'
import { sounds } from './sound'

const askAgain = 2000

/** Brings in every picture and sound that the manifest names, and tells how far it is. */
export async function loadAssets(): Promise<void> {
  await loadAll(entriesOf(await fetchManifest()), loadAsset, showProgress)
}

/** Nothing can be shown without the manifest: while it doesn't come, it is asked for again. */
async function fetchManifest(): Promise<unknown> {
  for (;;) {
    const manifest = await fetch('manifest.json')
      .then((answer) => answer.json())
      .catch(() => undefined)
    if (manifest !== undefined) return manifest
    await new Promise((later) => setTimeout(later, askAgain))
  }
}

export function showProgress(share: number): void {
  const text = element('progress_count')
  if (text) text.textContent = `${Math.floor(share * 100 + 1e-9)}%`
}

export async function loadAsset({ src, id }: Asset): Promise<void> {
  if (src.endsWith('.mp3')) {
    const answer = await fetch(src)
    if (answer.ok) await sounds.register(id, await answer.arrayBuffer())
    return
  }
  const image = new Image()
  image.src = src
  await image.decode()
  images.set(id, image)
}
