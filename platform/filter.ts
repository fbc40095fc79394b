/** How a still picture of a thing is coloured or softened. */
export type Filter =
  /** Brightness -255 to 255, contrast and saturation -100 to 100, hue in degrees. */
  | { adjust: [brightness: number, contrast: number, saturation: number, hue: number] }
  /** Factors and then offsets of red, green, blue and alpha. */
  | { tint: [number, number, number, number, number, number, number, number] }
  | { blur: number }
  | 'none'

/**
 * Each row yields one channel: factors of red, green and blue, then an offset.
 */
type Rows = [number, number, number, number][]

/**
 * The weights of the grey that saturation works against. They add up to 1, so a grey pixel keeps
 * its value.
 */
const [red, green, blue] = [0.3086, 0.6094, 0.082]

/** Filters the pixels in place; `density` is their number per point. */
export function applyFilter(filter: Filter, image: ImageData, density: number): void {
  if (filter === 'none') return
  // The blur is given in points and becomes a whole number of pixels; at 0 the mean is just the
  // pixel itself.
  if ('blur' in filter) soften(image, Math.round(filter.blur * density))
  else if ('tint' in filter) tint(image.data, filter.tint)
  else for (const rows of matricesOf(filter.adjust)) colour(image.data, rows)
}

/**
 * The matrices go in this order: contrast with brightness, saturation, hue. Each result is written
 * back into clamped bytes before the next one reads it, so merging them into one matrix would
 * change the outcome.
 */
function matricesOf([brightness, contrast, saturation, hue]: [number, number, number, number]): Rows[] {
  const gain = 1 + contrast / 100
  // Keeps 127 where it is: contrast 50 gives gain 1.5 and lift -63.5, and 127 * 1.5 - 63.5 = 127.
  const lift = 127 * (1 - gain)
  // Runs from 0 at -100, which is plain grey, through 1 at 0, which changes nothing, to 4 at 100.
  const full = 1 + (saturation > 0 ? (3 * saturation) / 100 : saturation / 100)
  const grey = 1 - full
  // A hue of 0 gives cos 1 and sin 0, which makes the third matrix the identity.
  const cos = Math.cos((hue * Math.PI) / 180)
  const sin = Math.sin((hue * Math.PI) / 180)
  const [r, g, b] = [0.213, 0.715, 0.072]
  return [
    [
      [gain, 0, 0, brightness + lift],
      [0, gain, 0, brightness + lift],
      [0, 0, gain, brightness + lift],
    ],
    [
      [grey * red + full, grey * green, grey * blue, 0],
      [grey * red, grey * green + full, grey * blue, 0],
      [grey * red, grey * green, grey * blue + full, 0],
    ],
    [
      [r + cos * (1 - r) - sin * r, g - cos * g - sin * g, b - cos * b + sin * (1 - b), 0],
      [r - cos * r + sin * 0.143, g + cos * (1 - g) + sin * 0.14, b - cos * b - sin * 0.283, 0],
      [r - cos * r - sin * (1 - r), g - cos * g + sin * g, b + cos * (1 - b) + sin * b, 0],
    ],
  ]
}

function colour(data: Uint8ClampedArray, rows: Rows): void {
  for (let at = 0; at < data.length; at += 4) {
    // Read before the rows run, as each row writes over a channel that the next ones still need.
    const [r, g, b] = [data[at], data[at + 1], data[at + 2]]
    rows.forEach(([fromRed, fromGreen, fromBlue, offset], index) => {
      data[at + index] = fromRed * r + fromGreen * g + fromBlue * b + offset
    })
  }
}

function tint(data: Uint8ClampedArray, values: number[]): void {
  for (let at = 0; at < data.length; at++) {
    // Wholly transparent pixels are passed over, so an offset can't make them show. Alpha is
    // written last of the four, so the test sees its old value for every channel.
    if (data[at - (at % 4) + 3]) data[at] = data[at] * values[at % 4] + values[4 + (at % 4)]
  }
}

/** The mean of the neighbours, first along the rows, then along the columns. */
function soften({ data, width, height }: ImageData, reach: number): void {
  // Each entry holds the step between pixels of a line, the pixels in a line, the step between
  // lines and their number, so one loop serves rows and columns alike.
  for (const [step, length, next, lines] of [
    [4, width, width * 4, height],
    [width * 4, height, 4, width],
  ]) {
    // Holds the results until the line is done, since later pixels still need their neighbours
    // unblurred.
    const line = new Float64Array(length * 4)
    for (let start = 0; start < lines; start++) {
      const at = (place: number, channel: number) => start * next + place * step + channel
      for (let place = 0; place < length; place++) {
        let [r, g, b, a] = [0, 0, 0, 0]
        for (let near = Math.max(0, place - reach); near <= Math.min(length - 1, place + reach); near++) {
          const alpha = data[at(near, 3)]
          // Weighted by alpha, so that the hidden colour of transparent pixels doesn't bleed into
          // the edges.
          r += data[at(near, 0)] * alpha
          g += data[at(near, 1)] * alpha
          b += data[at(near, 2)] * alpha
          a += alpha
        }
        // Colours are divided by the alpha found, or by 1 where there is none. Alpha is divided by
        // the full window even at the border, so what lies outside counts as transparent: with
        // reach 1, the first pixel of an opaque line gets 2 * 255 / 3 = 170.
        line.set([r / (a || 1), g / (a || 1), b / (a || 1), a / (2 * reach + 1)], place * 4)
      }
      for (let place = 0; place < length; place++) {
        for (let channel = 0; channel < 4; channel++) data[at(place, channel)] = line[place * 4 + channel]
      }
    }
  }
}
