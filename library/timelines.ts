/*
 * Expands a sheet's layers, keys and spans into arrays indexed by frame, so that a playing clip
 * only looks up its current frame. Each layer gets its visibility, trait tracks and poses, and a
 * closure that makes its thing on demand. Layers that share one mask sheet also share the mask
 * written out from it.
 */
import { asButton } from '../platform/button'
import type { Clip } from '../platform/clip'
import { Shape } from '../platform/drawing'
import type { Thing } from '../platform/thing'
import type { Layer, Mask, Timeline } from '../platform/timeline'
import { posesOf, tracksOf } from '../platform/track'
import type { LayerSheet, MaskSheet, Sheet, Span } from './sheet'

/** Turns a sheet into what is played: every key written out frame by frame. */
export function timelineOf(sheet: Sheet, make: (name: string) => Thing): Timeline<Clip> {
  // Keyed by identity: two mask sheets with equal contents are still written out apart.
  const masks = new Map<MaskSheet, Mask>()
  const maskOf = (mask: MaskSheet) => {
    const known = masks.get(mask) ?? writeOut(mask, sheet.frames)
    masks.set(mask, known)
    return known
  }
  const layers = sheet.layers.map((layer) => layerOf(layer, sheet.frames, make, maskOf))
  return {
    name: sheet.name,
    length: sheet.frames,
    labels: sheet.labels ?? {},
    actions: sheet.actions ?? {},
    layers,
    moving: layers.flatMap((layer, index) => (changes(layer) ? [index] : [])),
  }
}

/**
 * A layer that fails this test is resolved only when its clip first settles, so whatever differs
 * between frames must count here. Poses 2, 2, 2 don't count, 2, 2, 1 do. A button's poses are all
 * 0, so on an otherwise unchanging layer the pose that the pointer gave it stays.
 */
const changes = ({ on, tracks, poses }: Layer): boolean =>
  on !== undefined || tracks.length > 0 || (poses?.some((pose) => pose !== poses[0]) ?? false)

function layerOf(
  sheet: LayerSheet,
  frames: number,
  make: (name: string) => Thing,
  maskOf: (mask: MaskSheet) => Mask,
): Layer {
  const { what, name, place, alpha = 1, keys = [] } = sheet
  const start = { ...place, alpha }
  const create = (): Thing => {
    if (typeof what !== 'string') return new Shape(what)
    return sheet.button ? asButton(make(what) as Clip, make(what) as Clip) : make(what)
  }
  return {
    name,
    make: () => create().place(start),
    on: sheet.on && shownOn(sheet.on, frames),
    tracks: tracksOf(start, keys, frames),
    poses: sheet.button ? new Int16Array(frames) : posesOf(sheet, keys, frames),
    once: sheet.once,
    mask: sheet.mask && maskOf(sheet.mask),
    filter: sheet.filter,
    shadow: sheet.shadow,
  }
}

/**
 * Spans include both ends: of 5 frames, [1, 3] gives 0 1 1 1 0. Undefined stands for shown
 * throughout.
 */
function shownOn(on: Span | Span[], frames: number): Uint8Array | undefined {
  const shown = new Uint8Array(frames)
  for (const [first, last] of (typeof on[0] === 'number' ? [on] : on) as Span[]) shown.fill(1, first, last + 1)
  return shown.includes(0) ? shown : undefined
}

/**
 * Each step overwrites everything from its frame to the end, so the steps must stand in ascending
 * order of `at`. An offset that a step leaves out is 0, not the one before it.
 */
function writeOut({ path, x = 0, y = 0, then = [] }: MaskSheet, frames: number): Mask {
  const mask: Mask = { paths: new Array(frames).fill(path), x: new Array(frames).fill(x), y: new Array(frames).fill(y) }
  for (const next of then) {
    mask.paths.fill(next.path, next.at)
    mask.x.fill(next.x ?? 0, next.at)
    mask.y.fill(next.y ?? 0, next.at)
  }
  return mask
}
