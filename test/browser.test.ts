/*
 * Plays the built game in a real Chromium, served from `dist` by a small local server, so the
 * build has to exist beforehand. One server and one browser serve all the tests, and each test
 * opens a page of its own. Progress is judged from the pixels of the canvas before and after a
 * press, and script errors are gathered along the way and must be none at the end.
 */
import { createReadStream, existsSync } from 'node:fs'
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core'
import { afterAll, beforeAll, expect, it } from 'vitest'
import { findChromium, quietly } from '../scripts/chromium.mjs'

/**
 * Sounds have no entry and go out as plain bytes, which is enough because the loader takes them as
 * an array buffer.
 */
const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
}

let server: Server
let browser: Browser
let address = ''

beforeAll(async () => {
  expect(existsSync('dist/index.html'), 'the game is built first: npm run build').toBe(true)
  server = createServer((request, response) => {
    // `request.url` is only a path, so it needs some base before it can be parsed; parsing also
    // drops a query.
    const path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://game').pathname))
    const file = join('dist', path.endsWith('/') ? `${path}index.html` : path)
    if (!existsSync(file)) {
      response.writeHead(404).end()
      return
    }
    response.writeHead(200, { 'content-type': types[extname(file)] ?? 'application/octet-stream' })
    createReadStream(file).pipe(response)
  })
  // Port 0 lets the system pick a free one, so the address is known only once the server listens.
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready))
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`
  browser = await chromium.launch({ executablePath: findChromium(), args: quietly })
})

afterAll(async () => {
  // Either may be unset when `beforeAll` failed early, for example because there was no build.
  await browser?.close()
  server?.close()
})

/** How much of the canvas differs between two looks at it, from 0 to 1; in all of it or around a stage point. */
async function change(page: Page, during: () => Promise<void>, around?: [x: number, y: number]): Promise<number> {
  // The function runs inside the page and sees nothing of this file, so the point is handed over
  // as an argument.
  const look = () =>
    page.evaluate((middle) => {
      const canvas = document.querySelector('canvas') as HTMLCanvasElement
      const [across, down] = [canvas.width / 800, canvas.height / 480]
      // Around a point it is a square of 60 stage points; otherwise the whole stage. Both are
      // shrunk to 40 by 24 pixels.
      const [x, y, width, height] = middle ? [middle[0] - 30, middle[1] - 30, 60, 60] : [0, 0, 800, 480]
      const small = document.createElement('canvas')
      small.width = 40
      small.height = 24
      const context = small.getContext('2d') as CanvasRenderingContext2D
      context.drawImage(canvas, x * across, y * down, width * across, height * down, 0, 0, 40, 24)
      return [...context.getImageData(0, 0, 40, 24).data]
    }, around)
  const before = await look()
  await during()
  const after = await look()
  // Each look gives 3840 values, of which 960 are alpha, so the count is divided by the 2880
  // colours. Differences up to 24 are ignored; a result above 0.3 needs more than 864 changed
  // values.
  return after.filter((value, index) => Math.abs(value - before[index]) > 24).length / (before.length * 0.75)
}

// The first window has the stage's own proportions. The second is taken for a phone, so the stage
// is stretched to 800 by 400 and the two directions scale differently.
it.each<[string, BrowserContextOptions]>([
  ['the mouse', { viewport: { width: 1000, height: 600 } }],
  [
    'a finger, while a thumb lies on the screen,',
    { viewport: { width: 800, height: 400 }, hasTouch: true, isMobile: true, userAgent: 'Android' },
  ],
])('the built game is played with %s from the preloader into the garden', async (_, options) => {
  const context = await browser.newContext(options)
  const page = await context.newPage()
  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(error.message))
  // A file that the server can't find counts as an error too, not only a failing script.
  page.on('response', (response) => response.status() >= 400 && errors.push(response.url()))
  const touch = options.hasTouch ? await context.newCDPSession(page) : undefined
  const thumb = { x: 2, y: 200, id: 1 }
  const press = async (x: number, y: number) => {
    const box = await page.locator('canvas').boundingBox()
    if (!box) throw new Error('There is no stage')
    // Turns stage points into page pixels: in the 1000 by 600 window, 162, 363 becomes 202.5,
    // 453.75.
    const at: [number, number] = [box.x + (x * box.width) / 800, box.y + (y * box.height) / 480]
    if (touch) {
      const finger = { x: at[0], y: at[1], id: 2 }
      // The thumb goes down alone first; the second event lists both touches, so the finger is the
      // later one. The empty list below lifts both.
      for (const touchPoints of [[thumb], [thumb, finger]])
        await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints })
      await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    } else await page.mouse.click(...at)
    await page.waitForTimeout(1200)
  }

  await page.goto(address)
  await page.waitForSelector('canvas.shown', { timeout: 60_000 })
  await page.waitForTimeout(500)
  expect(await change(page, () => press(162, 363)), 'Play leads to the level page').toBeGreaterThan(0.3)
  expect(await change(page, () => press(752, 438)), 'Start leads into the garden').toBeGreaterThan(0.3)
  // The rope can't be taken before the wish for it is ready, so the garden gets time to reach
  // that.
  await page.waitForTimeout(4000)
  const rope: [number, number] = [134, 347]
  const give = async () => {
    await press(...rope)
    await press(296, 265)
  }
  // Only the surroundings of the rope are compared, so movement elsewhere in the garden can't pass
  // for success.
  expect(await change(page, give, rope), 'Zindle has got the rope from the table').toBeGreaterThan(0.05)
  expect(errors).toEqual([])
  await context.close()
})

it('starts without what is missing or broken', async () => {
  const page = await browser.newPage()
  const errors: string[] = []
  page.on('pageerror', (error) => errors.push(error.message))
  await page.route('**/manifest.json', async (route) => {
    const { manifest } = await (await route.fetch()).json()
    // Entries that are no objects, lack an id or a source, or have an unusable address. They stand
    // before the real ones, so a loader that gave up at the first would bring in nothing.
    const odd = [null, 7, {}, { src: 'images/_8.png' }, { src: '', id: 'nothing' }, { src: 'http://[', id: 'nowhere' }]
    await route.fulfill({ json: { manifest: [...odd, ...manifest] } })
  })
  // Three ways to fail: a request that breaks off, a picture that can't be decoded, and a sound
  // that isn't one.
  await page.route('**/images/_23a.png', (route) => route.abort())
  await page.route('**/images/_1a.png', (route) => route.fulfill({ body: '<html>', contentType: 'image/png' }))
  await page.route('**/sounds/WelcomeSound.mp3', (route) => route.fulfill({ body: 'hush', contentType: 'audio/mpeg' }))
  await page.goto(address)
  await page.waitForSelector('canvas.shown', { timeout: 60_000 })
  // Only uncaught script errors count here, since failed requests are intended.
  expect(errors).toEqual([])
  await page.close()
})
