import { existsSync } from 'node:fs'
import { copyFile, mkdir, readFile } from 'node:fs/promises'
import { sizeOf } from './sizes'

const silence = 'scripts/sounds/silence.mp3'

/** Puts a moment of silence where a sound that the game loads isn't made yet, and tells which these are. */
export async function run(): Promise<void> {
  await mkdir('www/sounds', { recursive: true })
  const { manifest }: { manifest: { src: string; id: string }[] } = JSON.parse(
    await readFile('www/manifest.json', 'utf8'),
  )
  const silent = await readFile(silence)
  const files = new Map(manifest.filter(({ src }) => src.endsWith('.mp3')).map(({ src, id }) => [id, src]))
  const missing: string[] = []
  for (const [id, src] of files) {
    const file = `www/${src}`
    if (!existsSync(file)) await copyFile(silence, file)
    if (silent.equals(await readFile(file))) missing.push(id)
  }
  console.log(`${files.size} sounds, ${(await sizeOf('www/sounds')).toFixed(1)} MB`)
  console.log(
    missing.length ? `${missing.length} sounds are still silent: ${missing.join(' ')}` : 'All sounds are made.',
  )
}
