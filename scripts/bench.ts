/*
 * Starts a Vite server on a free port, opens its clips.html in a headless Chromium and lets that
 * page import scripts/bench/page.ts and do the timing; only the numbers come back to be printed.
 */
import { fileURLToPath } from 'node:url'
import { chromium } from 'playwright-core'
import { createServer } from 'vite'
import { needChromium, quietly } from './chromium.mjs'

/** Measures in a real browser how much the game adds to what the canvas itself needs. */
export async function run(): Promise<void> {
  const server = await createServer({
    configFile: fileURLToPath(new URL('../vite.config.ts', import.meta.url)),
    logLevel: 'error',
    server: { port: 0, hmr: false, open: false },
  })
  await server.listen()
  const browser = await chromium.launch({ executablePath: needChromium(), args: quietly })
  try {
    const page = await browser.newPage()
    await page.goto(`${server.resolvedUrls?.local[0]}clips.html`)
    const module = `/@fs${fileURLToPath(new URL('bench/page.ts', import.meta.url))}`
    // A string is evaluated in the page, so the browser resolves this import against the server,
    // not Node.
    const found: Record<string, number> = await page.evaluate(`import('${module}').then((page) => page.bench())`)
    const ms = (value: number) => `${value.toFixed(2)} ms`
    console.log(`${found.pictures} pictures on 1600 by 960 pixels, a tick:`)
    console.log(`  advancing          ${ms(found.advancing)}`)
    console.log(`  drawing            ${ms(found.drawing)}`)
    console.log(`  bare canvas calls  ${ms(found.bare)}`)
    // The overhead is a difference of two timings, which noise can push below 0; then it counts as
    // 0.
    console.log(`  what the game adds ${ms(found.advancing + Math.max(0, found.overhead))}`)
    console.log(`finding what lies under the pointer: ${found.finding.toFixed(1)} µs`)
  } finally {
    await browser.close()
    await server.close()
  }
}
