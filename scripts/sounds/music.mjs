/**
 * Renders the music of the game: `node scripts/sounds/music.mjs` for all of it, or with the names of some pieces.
 * Each piece is a score in `scores/`.
 */
import { readdirSync } from 'node:fs'
import { perform, period } from './band.mjs'
import { loop } from './loop.mjs'
import { cut, loudnessAt, prompt, save } from './tools.mjs'

const folder = new URL('scores/', import.meta.url)
const named = process.argv.slice(2)
const pieces = readdirSync(folder).map((file) => file.replace('.mjs', ''))

for (const id of named.length ? named : pieces) {
  const { score } = await import(new URL(`${id}.mjs`, folder))
  const played = perform(score)
  const whole = score.once ? cut(prompt(played), period(score), 0.5) : loop(played, period(score))
  const playedAtFullVolume = score.lufs < -24
  save(id, loudnessAt(whole, score.lufs), { vbr: playedAtFullVolume ? 5 : 7 })
  console.log(`${id}: ${period(score)} s`)
}
