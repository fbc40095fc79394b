/*
 * Reads one font file and writes library/letters.json: the height of a capital, the width and
 * outline of each listed letter, and the kerning of pairs. All numbers are rounded to whole units
 * of a thousandth of the font size.
 */
import { readFile, writeFile } from 'node:fs/promises'
import opentype from 'opentype.js'

const face = 'node_modules/@fontsource/fredoka/files/fredoka-latin-600-normal.woff'
const letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789.,!?'&- "
const size = 1000

interface Command {
  type: string
  [point: string]: number | string
}

/**
 * The points come in the order that SVG paths expect, whichever of them a command has: a Q with x1
 * 10.4, y1 0, x 20 and y 5.6 gives Q10 0 20 6, and a Z stays bare.
 */
const pathOf = (commands: Command[]): string =>
  commands
    .map((command) => {
      const points = ['x1', 'y1', 'x2', 'y2', 'x', 'y'].filter((name) => name in command)
      return command.type + points.map((name) => Math.round(Number(command[name])) + 0).join(' ')
    })
    .join('')

/** Writes down the outlines of the game's face: for each letter its width and its path, a thousand units high. */
export async function run(): Promise<void> {
  const file = await readFile(face)
  // A Buffer may be a view into a larger ArrayBuffer, so exactly its own bytes are cut out for the
  // parser.
  const font = opentype.parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength))
  const scale = size / font.unitsPerEm
  const outlines = [...letters].map((letter) => {
    const width = Math.round(font.getAdvanceWidth(letter, size))
    return [letter, [width, pathOf(font.getPath(letter, 0, 0, size).commands)]]
  })
  const pairs = [...letters].flatMap((one) =>
    [...letters].flatMap((other) => {
      // Kerning comes in font units and needs `scale`, unlike the width above, which is asked for
      // at `size`. Pairs whose gap rounds to 0 are left out.
      const gap = Math.round(font.getKerningValue(font.charToGlyph(one), font.charToGlyph(other)) * scale)
      return gap ? [[one + other, gap]] : []
    }),
  )
  const lines = outlines.map(([letter, drawn]) => `    ${JSON.stringify(letter)}: ${JSON.stringify(drawn)}`)
  const capital = Math.round(font.charToGlyph('H').getMetrics().yMax * scale)
  await writeFile(
    'library/letters.json',
    `{\n  "capital": ${capital},\n  "letters": {\n${lines.join(',\n')}\n  },\n  "pairs": ${JSON.stringify(Object.fromEntries(pairs))}\n}\n`,
  )
  console.log(`${outlines.length} letters, ${pairs.length} pairs`)
}
