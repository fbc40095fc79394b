// Runs a script in TypeScript: node scripts/run.mjs scripts/clips.ts [ARGUMENTS]
import { resolve } from 'node:path'
import './setup.mjs'

const { runnerImport } = await import('vite')

// Whoever reads the output may stop early, as `head` does.
process.stdout.on('error', ({ code }) => process.exit(code === 'EPIPE' ? 0 : 1))

const [, , file, ...rest] = process.argv
const { module } = await runnerImport(resolve(file), { configFile: false, logLevel: 'error' })
await module.run(rest)
