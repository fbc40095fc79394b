// Runs a script in TypeScript: node scripts/run.mjs scripts/clips.ts [ARGUMENTS]
import { resolve } from 'node:path'
import { runnerImport } from 'vite'

const [, , file, ...rest] = process.argv
const { module } = await runnerImport(resolve(file), { configFile: false, logLevel: 'error' })
await module.run(rest)
