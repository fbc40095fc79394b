/*
 * Prints tab-separated tables of clips and their boxes to standard output, and complaints to
 * standard error, so that a table can be piped on by itself. The boxes are measured on clips made
 * here for the purpose, not read from the sheets.
 */
import '../content'
import { clipNames, makeClip, missing, sheetOf } from '../library/symbols'
import { boundsOf } from '../platform/bounds'
import type { Clip } from '../platform/clip'

/**
 * Keeps one decimal, 12.34 giving 12.3; NaN comes out as 0.
 */
const round = (value: number): number => Math.round(value * 10) / 10 || 0

function box(clip: Clip): string {
  const bounds = boundsOf(clip)
  return bounds ? [bounds.x, bounds.y, bounds.width, bounds.height].map(round).join(',') : 'null'
}

/** Prints the library, a line a clip; with a name, the bounds of each of that clip's frames. */
export function run([name]: string[]): void {
  if (name) {
    if (!sheetOf(name)) {
      console.error(`No clip is called ${name}`)
      process.exitCode = 1
      return
    }
    const clip = makeClip(name)
    for (let frame = 0; frame < clip.timeline.length; frame++) {
      clip.show(frame)
      console.log(`${frame}\t${box(clip)}`)
    }
    return
  }
  for (const one of clipNames()) {
    const { frames = 1, labels = {}, actions = {} } = sheetOf(one) ?? {}
    const named = Object.entries(labels).map(([label, frame]) => `${label}:${frame}`)
    // The box is that of a newly made clip on which `show` wasn't called.
    console.log([one, frames, box(makeClip(one)), named.join(';'), Object.keys(actions).join(',')].join('\t'))
  }
  // Such clips are only reported; the exit code stays as it is.
  const asked = [...missing()].map(([one, by]) => `  ${one} (${by.join(', ')})`)
  if (asked.length) console.error(`${asked.length} clips are named by others and not made yet:\n${asked.join('\n')}`)
}
