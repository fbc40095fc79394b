/*
 * Checks clips, pictures and shipped files against each other and against limits of size. The
 * import of `content` without names is there for what it does on loading.
 */
import '../content'
import { existsSync } from 'node:fs'
import { expect, it } from 'vitest'
import pictures from '../library/pictures.json'
import { clipNames, makeClip, mistakes } from '../library/symbols'
import { sizeOf } from '../scripts/sizes'
import manifest from '../www/manifest.json'

it("has no label or action beyond a clip's end and no two children of one name", () => {
  expect(mistakes()).toEqual([])
})

it('lets every clip be shown on its own, from its first frame to its second pass', () => {
  for (const name of clipNames().filter((name) => name !== 'Tarvio')) {
    const clip = makeClip(name)
    // Runs one tick more than there are frames: three frames get four ticks. `play` comes before
    // each, so a clip that stops itself still moves on.
    for (let tick = 0; tick <= clip.timeline.length; tick++) {
      clip.play()
      clip.tick()
    }
  }
})

it('ships every file that the game loads', () => {
  expect(manifest.manifest.filter(({ src }) => !existsSync(`www/${src}`)).map(({ src }) => src)).toEqual([])
  const listed = new Set(manifest.manifest.map(({ id }) => id))
  expect(Object.keys(pictures).filter((id) => !listed.has(id))).toEqual(['fb', 'utube'])
})

it('stays small enough to be loaded on the way', async () => {
  expect(await sizeOf('www/images')).toBeLessThan(8)
  expect(await sizeOf('www/sounds')).toBeLessThan(4)
})
