// Everything that is checked: types, style, the tests without a page, and the built game in a real browser.
import { spawnSync } from 'node:child_process'
import './setup.mjs'

const { needChromium } = await import('./chromium.mjs')
const chromium = needChromium()

const steps = [
  ['types', 'tsc', '-p', '.'],
  ['style', 'biome', 'check', '--error-on-warnings', '.'],
  ['build', 'vite', 'build', '--logLevel', 'warn'],
  ['tests', 'vitest', 'run', '--root', '.', ...process.argv.slice(2)],
]

for (const [what, ...words] of steps) {
  console.log(`\n${what}`)
  const { status } = spawnSync('npx', ['--no-install', ...words], {
    stdio: 'inherit',
    env: { ...process.env, CHROMIUM: chromium },
    shell: process.platform === 'win32',
  })
  if (status !== 0) process.exit(status ?? 1)
}
