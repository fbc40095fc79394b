import type { Drawing } from '../platform/drawing'
import face from './letters.json'
import { fill } from './sheet'

const letters = face.letters as unknown as Record<string, [width: number, path: string]>
const pairs = face.pairs as Record<string, number>

export interface Lettering {
  text: string
  /** The middle of the line and the height on which the letters stand. */
  x: number
  y: number
  /** Height of a capital, in points. */
  capital: number
  colour?: string
  /** `x` is where the line begins. */
  left?: true
  /** Written the other way round, for a clip that is shown mirrored. */
  mirrored?: boolean
  /** The line is made narrower where it would be wider than this. */
  widest?: number
}

/** One line of letters as outlines. Every word in the game is written with it. */
export function written({ text, x, y, capital, colour = '#000000', left, mirrored, widest }: Lettering): Drawing {
  const scale = capital / face.capital
  const length = widthOf(text) * scale
  const across = widest && length > widest ? (scale * widest) / length : scale
  const start = left ? 0 : (-widthOf(text) * across) / 2
  const side = mirrored ? -1 : 1
  let pen = start
  let path = ''
  for (const [index, letter] of [...text].entries()) {
    const [width, outline] = letters[letter] ?? letters['?']
    const from = pen
    let down = false
    path += outline.replace(/-?\d+/g, (number) => {
      down = !down
      const value = down ? x + side * (from + Number(number) * across) : y + Number(number) * scale
      return ` ${Math.round(value * 10) / 10}`
    })
    pen += (width + (pairs[letter + text[index + 1]] ?? 0)) * across
  }
  return fill(colour, path)
}

function widthOf(text: string): number {
  let width = 0
  for (const [index, letter] of [...text].entries()) {
    width += (letters[letter] ?? letters['?'])[0] + (pairs[letter + text[index + 1]] ?? 0)
  }
  return width
}
