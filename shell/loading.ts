import { type Asset, entriesOf, loadAll } from '../platform/loader'
import { images } from '../platform/picture'
import { element } from './flags'
import { sounds } from './sound'

/** Brings in every picture and sound that the manifest names, and tells how far it is. */
export async function loadAssets(): Promise<void> {
  const manifest = await fetch('manifest.json')
    .then((answer) => answer.json())
    .catch(() => null)
  await loadAll(entriesOf(manifest), loadAsset, showProgress)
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
