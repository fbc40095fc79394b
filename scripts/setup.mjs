// Installs what package-lock.json names, where it isn't there yet.
import { spawnSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))

function packagesIn(lock) {
  try {
    return JSON.parse(readFileSync(root + lock, 'utf8')).packages
  } catch {
    return {}
  }
}

const installed = packagesIn('node_modules/.package-lock.json')
const wanted = Object.entries(packagesIn('package-lock.json'))
// Optional ones are for other kinds of machines.
const missing = wanted.some(
  ([path, { version, optional }]) => path && !optional && installed[path]?.version !== version,
)

if (missing) {
  console.error('Installing what the game is built with…')
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: root,
    // What a command prints stays its own.
    stdio: ['inherit', 2, 2],
    shell: process.platform === 'win32',
  })
  if (status !== 0) process.exit(status ?? 1)
}
