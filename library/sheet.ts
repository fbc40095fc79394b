import type { FrameAction } from '../platform/clip'
import type { Drawing, Paint } from '../platform/drawing'
import type { Filter } from '../platform/filter'
import type { Trait } from '../platform/thing'
import type { Shadow } from '../platform/timeline'
import type { Changes, Key } from '../platform/track'

/**
 * How clips are written: an exposure sheet a clip. Layers stand top first, frames count from 0, and a key states
 * only what changes.
 *
 *     clip('Mc_door', 20, {
 *       labels: { open: 10 },
 *       actions: { 0: stop, 19: () => done('doorOpenDone') },
 *       layers: [
 *         part('mc_handle', at(12, 40), { on: [0, 9] }),
 *         part('mc_leaf', at(0, 0), { keys: [key(9, {}), key(19, { skewY: -60 }, 0.5)] }),
 *       ],
 *     })
 */
export interface Sheet {
  name: string
  frames: number
  labels?: Record<string, number>
  actions?: Record<number, FrameAction>
  layers: LayerSheet[]
}

export type Place = Partial<Record<Trait, number>>
/** First and last frame. */
export type Span = [first: number, last: number]

/** What can be said of a thing beyond its place. */
export interface More {
  /** The name by which the play and its clip reach it. */
  name?: string
  alpha?: number
  /** Frames on which it is shown; all where nothing is said. */
  on?: Span | Span[]
  keys?: Key[]
  /** Held at this frame; else a clip plays by itself. */
  pose?: number
  /** In step with its parent, from this frame on; `once`: it stays at its end. */
  run?: number
  once?: boolean
  filter?: Filter
  shadow?: Shadow
  /** Its four frames show it away from the pointer, under it, pressed, and where it takes presses. */
  button?: true
}

export interface LayerSheet extends More {
  /** A clip or a picture by name, or a drawing. */
  what: string | Drawing
  place: Place
  mask?: MaskSheet
}

/** A cut-out: one path, or several from frame to frame. */
export interface MaskSheet {
  path: string | null
  x?: number
  y?: number
  then?: { at: number; path: string | null; x?: number; y?: number }[]
}

/** A placement in the usual order. One scale counts for both directions. */
export const at = (
  x: number,
  y: number,
  scaleX = 1,
  scaleY = scaleX,
  rotation = 0,
  skewX = 0,
  skewY = 0,
  regX = 0,
  regY = 0,
): Place => ({ x, y, scaleX, scaleY, rotation, skewX, skewY, regX, regY })

/** By this frame the changes are reached, moving since the key before. Ease: see `eased`. */
export const key = (frame: number, changes: Changes = {}, ease = 0): Key => ({ at: frame, changes, ease, cut: false })

/** At this frame the changes take effect at once. */
export const cut = (frame: number, changes: Changes): Key => ({ at: frame, changes, ease: 0, cut: true })

export const part = (what: string | Drawing, place: Place = {}, more: More = {}): LayerSheet => ({
  what,
  place,
  ...more,
})

/** Cuts layers to an area, which is given in the clip's own points. */
export const masked = (mask: MaskSheet, layers: LayerSheet[]): LayerSheet[] =>
  layers.map((layer) => ({ ...layer, mask }))

export const fill = (colour: Paint, path: string): Drawing => ({ path, fill: colour })
export const line = (colour: Paint, width: number, path: string): Drawing => ({ path, line: colour, width })

/** The path of an upright rectangle. */
export const box = (x: number, y: number, width: number, height: number): string =>
  `M${x} ${y}h${width}v${height}h${-width}z`

/** Too faint to be seen, yet it takes presses. */
export const unseen = 'rgba(69,69,69,0.008)'

/** What most clips do at their first frame. */
export const stop: FrameAction = (clip) => clip.stop()

/** The path of an upright oval around its middle. */
export const oval = (x: number, y: number, across: number, down = across): string =>
  `M${x - across} ${y}a${across} ${down} 0 1 1 ${2 * across} 0a${across} ${down} 0 1 1 ${-2 * across} 0z`

export const clip = (name: string, frames: number, rest: Omit<Sheet, 'name' | 'frames'>): Sheet => ({
  name,
  frames,
  ...rest,
})

/** A clip of one frame. */
export const still = (name: string, layers: LayerSheet[], actions?: Sheet['actions']): Sheet => ({
  name,
  frames: 1,
  layers,
  actions,
})

/** A clip that is one picture. */
export const picture = (name: string, id: string, place: Place = {}): Sheet => still(name, [part(id, place)])

/** Names with spaces between them are clips that look alike. Of several frames only the first shows the picture. */
export type PictureRow = [names: string, id: string, place: Place, frames?: number]

/** A table of clips that are one picture each. */
export const pictures = (rows: PictureRow[]): Sheet[] =>
  rows.flatMap(([names, id, place, frames = 1]) =>
    names.split(' ').map((name) => clip(name, frames, { layers: [part(id, place, frames > 1 ? { on: [0, 0] } : {})] })),
  )

/** Clips of several frames that all show the same. */
export const held = (names: string, frames: number, what: string, place: Place = {}): Sheet[] =>
  names.split(' ').map((name) => clip(name, frames, { layers: [part(what, place)] }))

/** A clip with one thing a frame, pinned by others to the pose they need; frames that aren't told are empty. */
export const poses = (name: string, frames: number, shown: Record<number, LayerSheet | LayerSheet[]>): Sheet =>
  clip(name, frames, {
    layers: Object.entries(shown).flatMap(([frame, layers]) =>
      [layers].flat().map((layer) => ({ ...layer, on: [Number(frame), Number(frame)] as Span })),
    ),
  })

/** One frame of a clip of states: its label, or null, and what it shows, top first. */
export type State = [label: string | null, ...layers: LayerSheet[]]

/**
 * A clip that shows one state at a time and waits there: a frame a row. A layer that stands in several rows is one
 * and the same thing, which goes on undisturbed from row to row.
 */
export function states(name: string, rows: State[], more: Pick<Sheet, 'actions'> = {}): Sheet {
  const layers: LayerSheet[] = []
  for (const [, ...row] of rows) {
    for (let index = row.length - 1; index >= 0; index--) {
      if (layers.includes(row[index])) continue
      const below = layers.indexOf(row[index + 1])
      layers.splice(below < 0 ? layers.length : below, 0, row[index])
    }
  }
  const framesOf = (layer: LayerSheet) =>
    rows.flatMap((row, frame): Span[] => (row.includes(layer) ? [[frame, frame]] : []))
  return clip(name, rows.length, {
    labels: Object.fromEntries(rows.flatMap(([label], frame) => (label === null ? [] : [[label, frame]]))),
    actions: { 0: stop, ...more.actions },
    layers: layers.map((layer) => ({ ...layer, on: framesOf(layer) })),
  })
}

/** The same clip under another name. */
export const twin = (name: string, sheet: Sheet): Sheet => ({ ...sheet, name })
