/*
 * Renders each row of art/pictures.tsv, and the extra pages, from its SVG in art to an image in
 * www/images; where there is no SVG, a plain rounded rectangle takes its place. `run` skips what
 * its fingerprint shows to be unchanged and sends the rest through `checkSize`, `render` and
 * `outline`. Fingerprints, outlines and the manifest are written only after the loop, so a run
 * that is broken off renders its pictures again next time.
 */
import { createHash } from 'node:crypto'
import { existsSync } from 'node:fs'
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import sharp from 'sharp'
import { sizeOf } from './sizes'

interface Row {
  id: string
  width: number
  height: number
  group: string
  /** How wide the player sees it, in stage points. */
  shown: number
}

/** Pages of their own beside the game's pictures. */
const pages: Row[] = [
  { id: 'portrait', width: 1080, height: 1440, group: 'page', shown: 400 },
  { id: 'preloader_zindle', width: 900, height: 760, group: 'page', shown: 400 },
  { id: 'Bg_Pause', width: 800, height: 480, group: 'page', shown: 800 },
]
/**
 * These become JPEG, which has no transparency, and the others PNG. The list also decides the file
 * name, so moving an id in or out changes its path in the manifest.
 */
const photos = ['bg1', 'BG_LevelUp', 'credit_screen800X480', 'ZXCSF', 'Bg_Pause']
const colours: Record<string, string> = {
  backgrounds: '#CFE8C9',
  balloons: '#CDEFFB',
  bath: '#7CCBEA',
  butterfly: '#A294DF',
  cashier: '#A294DF',
  effects: '#CDEFFB',
  friend: '#F0709A',
  garden: '#9ED36A',
  hedgehog: '#D9A066',
  home: '#FF7A66',
  house: '#D9A066',
  interface: '#FFC83D',
  puppy: '#F7D9A8',
  shop: '#FFB13C',
}
/** Canvas pixels per stage point on a large screen. */
const sharpest = 2
/**
 * From how much difference on (of 255, on average) a palette of 256 colours is seen in soft shades. The grain of
 * backgrounds is half a stage point fine, and they weigh most.
 */
const grainy = (group: string): number => (group === 'backgrounds' ? 0.8 : 0.2)
/**
 * Side of an outline cell in the picture's own units. Stored outlines depend on it, so whoever
 * reads them must count with the same size.
 */
const cell = 4
const rendered = 'art/rendered.json'
const manifest = 'www/manifest.json'
/** These belong to links that this build doesn't show. */
const linked = ['fb', 'utube']

export async function run(args: string[]): Promise<void> {
  await mkdir('www/images', { recursive: true })
  const rows = await readRows()
  const done: Record<string, string> = existsSync(rendered) ? JSON.parse(await readFile(rendered, 'utf8')) : {}
  const outlines: Record<string, [number, number, string]> = existsSync('library/pictures.json')
    ? JSON.parse(await readFile('library/pictures.json', 'utf8'))
    : {}
  const standIns: string[] = []
  for (const row of [...rows, ...pages]) {
    const source = `art/${row.id}.svg`
    const drawn = existsSync(source)
    if (!drawn) standIns.push(row.id)
    const svg = drawn ? await readFile(source, 'utf8') : standIn(row)
    // The fingerprint covers the SVG text and every value of the row, so a new size, group or
    // `shown` renders the picture again even if the drawing is the same.
    const print = createHash('sha1')
      .update(`${svg}${Object.values(row)}`)
      .digest('hex')
      .slice(0, 12)
    // A change to the rendering code itself, or to its settings, isn't in the fingerprint; after
    // one, `--all` is needed.
    if (done[row.id] === print && existsSync(fileOf(row.id)) && !args.includes('--all')) continue
    try {
      await checkSize(row, svg)
      await render(row, svg)
      if (row.group !== 'page') outlines[row.id] = [row.width, row.height, await outline(row, svg)]
      // Set last, so that a picture that failed keeps its old fingerprint or none and is tried
      // again. One failure doesn't stop the others, but the exit code becomes 1.
      done[row.id] = print
    } catch (error) {
      console.error(`${row.id}: ${(error as Error).message}`)
      process.exitCode = 1
    }
  }
  // Follows the order of the table, whatever was rendered this time, and drops ids that are no
  // longer in it.
  const inOrder = <Value>(all: Record<string, Value>) =>
    [...rows, ...pages].flatMap(({ id }): [string, Value][] => (id in all ? [[id, all[id]]] : []))
  await writeLines(rendered, inOrder(done))
  await writeLines('library/pictures.json', inOrder(outlines))
  await listPictures(rows)
  console.log(`${rows.length} pictures, ${(await sizeOf('www/images')).toFixed(1)} MB`)
  console.log(standIns.length ? `${standIns.length} stand-ins: ${standIns.join(' ')}` : 'All pictures are drawn.')
}

/** The game loads what its manifest names: first all pictures, then the sounds. */
async function listPictures(rows: Row[]): Promise<void> {
  // The old manifest must exist: its sound entries are carried over as they are, while its picture
  // entries are made anew from the rows.
  const listed: { src: string; id: string }[] = JSON.parse(await readFile(manifest, 'utf8')).manifest
  const pictures = rows
    .filter(({ id }) => !linked.includes(id))
    .map(({ id }) => ({ src: fileOf(id).replace('www/', ''), id }))
    .sort((one, other) => (one.id.toLowerCase() < other.id.toLowerCase() ? -1 : 1))
  const all = [...pictures, ...listed.filter(({ src }) => src.startsWith('sounds/'))]
  const lines = all.map(({ src, id }) => `    { "src": "${src}", "id": "${id}" }`)
  await writeFile(manifest, `{\n  "manifest": [\n${lines.join(',\n')}\n  ]\n}\n`)
}

async function readRows(): Promise<Row[]> {
  // The first line holds the column heads and is dropped.
  const [, ...lines] = (await readFile('art/pictures.tsv', 'utf8')).trim().split('\n')
  return lines.map((line) => {
    const [id, width, height, group, shown] = line.split('\t')
    return { id, width: Number(width), height: Number(height), group, shown: Number(shown) }
  })
}

const writeLines = (file: string, entries: [string, unknown][]): Promise<void> =>
  writeFile(file, `{\n${entries.map(([id, value]) => `  "${id}": ${JSON.stringify(value)}`).join(',\n')}\n}\n`)

const fileOf = (id: string): string => `www/images/${id}.${photos.includes(id) ? 'jpg' : 'png'}`

async function checkSize({ width, height }: Row, svg: string): Promise<void> {
  const drawn = await sharp(Buffer.from(svg)).metadata()
  // Only the proportions count, within 5%: for a row of 100 by 50, a drawing of 204 by 100 is off
  // by 0.02 and passes, one of 220 by 100 is off by 0.1 and throws.
  if (Math.abs(drawn.width / drawn.height / (width / height) - 1) < 0.05) return
  throw new Error(`is drawn ${drawn.width} by ${drawn.height}, and should be ${width} by ${height}`)
}

async function render({ id, width, height, group, shown }: Row, svg: string): Promise<void> {
  // A little more than is seen, since clips also show pictures grown; never more than twice its own size.
  const factor = Math.min(2, Math.max(0.1, (shown * sharpest * (group === 'backgrounds' ? 1 : 1.15)) / width))
  // The density has the SVG drawn at about its final size instead of enlarging pixels afterwards.
  // A picture 200 wide and shown at 100 has factor 100 * 2 * 1.15 / 200 = 1.15 and comes out 230
  // wide; a background 800 wide and shown at 800 gets 1600. `fill` evens out the small differences
  // in proportion that `checkSize` lets through.
  const picture = sharp(Buffer.from(svg), { density: 72 * factor }).resize(
    Math.max(1, Math.round(width * factor)),
    Math.max(1, Math.round(height * factor)),
    { fit: 'fill' },
  )
  const file = photos.includes(id)
    ? await picture.flatten({ background: '#fff' }).jpeg({ quality: 86, mozjpeg: true }).toBuffer()
    : await smallest(await picture.png({ compressionLevel: 9 }).toBuffer(), grainy(group))
  await writeFile(fileOf(id), file)
}

/** With a palette, unless that would be seen. */
async function smallest(full: Buffer, allowed: number): Promise<Buffer> {
  const few = await sharp(full).png({ palette: true, quality: 100, effort: 8, compressionLevel: 9 }).toBuffer()
  // A palette that saves nothing isn't worth comparing.
  if (few.length >= full.length) return full
  const [before, after] = await Promise.all([full, few].map(fromAfar))
  // Root of the mean squared difference over all colour bytes. If a quarter of them are off by 1
  // it is 0.5, which passes for backgrounds (0.8) but not for other groups (0.2).
  const squares = before.reduce((sum, value, index) => sum + (value - after[index]) ** 2, 0)
  return Math.sqrt(squares / before.length) < allowed ? few : full
}

/** The eye mixes neighbouring dots. */
async function fromAfar(picture: Buffer): Promise<Buffer> {
  // Both versions are laid on the same grey, so their raw bytes have the same layout and can be
  // compared one by one.
  const flat = await sharp(picture).flatten({ background: '#888' }).png({ compressionLevel: 1 }).toBuffer()
  return sharp(flat).blur(1.5).raw().toBuffer()
}

/** Where the picture is opaque, as run lengths of 4 by 4 cells in base 36, clear cells first. */
async function outline({ width, height }: Row, svg: string): Promise<string> {
  const [columns, lines] = [Math.ceil(width / cell), Math.ceil(height / cell)]
  // Clear pixels at the right and bottom fill up the last cells: a width of 10 makes 3 columns, so
  // 2 are added. The result is encoded before it is shrunk, because a sharp pipeline does only one
  // resize.
  const whole = await sharp(Buffer.from(svg))
    .resize(width, height, { fit: 'fill' })
    .ensureAlpha()
    .extend({ right: columns * cell - width, bottom: lines * cell - height, background: '#0000' })
    .png({ compressionLevel: 1 })
    .toBuffer()
  const alpha = await sharp(whole).resize(columns, lines, { kernel: 'linear' }).extractChannel('alpha').raw().toBuffer()
  // Even places count clear cells and odd ones opaque cells, so a picture that is opaque from its
  // first cell begins with 0. Runs go on across line ends: 40 clear cells and then 3 opaque ones
  // give 14,3.
  const runs: number[] = [0]
  alpha.forEach((value) => {
    const opaque = value > 12 ? 1 : 0
    if ((runs.length - 1) % 2 !== opaque) runs.push(0)
    runs[runs.length - 1]++
  })
  return runs.map((run) => run.toString(36)).join(',')
}

function standIn({ width, height, group }: Row): string {
  // Both follow the shorter side: 100 by 200 gives an inset of 4, a radius of 22 and a rectangle
  // of 92 by 192.
  const [inset, round] = [Math.min(width, height) * 0.04, Math.min(width, height) * 0.22]
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect x="${inset}" y="${inset}" width="${width - 2 * inset}" height="${height - 2 * inset}" rx="${round}" fill="${colours[group] ?? '#FFFDF5'}"/></svg>`
}
