import { Clip } from '../platform/clip'
import { type Outline, outlineOf, Picture } from '../platform/picture'
import type { Thing } from '../platform/thing'
import type { Timeline } from '../platform/timeline'
import pictures from './pictures.json'
import type { Sheet } from './sheet'
import { timelineOf } from './timelines'

/** The stage: its size in points and its ticks a second. */
export const properties = { width: 800, height: 480, fps: 24 }

const sheets = new Map<string, Sheet>()
const timelines = new Map<string, Timeline<Clip>>()
const outlines = new Map<string, Outline>()
const empty: Sheet = { name: '', frames: 1, layers: [] }

/** Takes clips into the catalogue. Two of one name are a mistake. */
export function define(clips: readonly Sheet[]): void {
  for (const sheet of clips) {
    if (sheets.has(sheet.name)) throw new Error(`Two clips are called ${sheet.name}`)
    sheets.set(sheet.name, sheet)
  }
}

/** A new thing: a clip or a picture by its name. What isn't there yet draws nothing. */
export function make(name: string): Thing {
  if (!sheets.has(name) && name in pictures) return new Picture(name, outlineFor(name as keyof typeof pictures))
  return new Clip(timelineFor(name))
}

/** A clip that nobody holds yet, at its first frame. */
export function makeClip(name: string): Clip {
  const clip = new Clip(timelineFor(name))
  clip.restart()
  return clip
}

function timelineFor(name: string): Timeline<Clip> {
  let timeline = timelines.get(name)
  if (!timeline) timelines.set(name, (timeline = timelineOf(sheets.get(name) ?? { ...empty, name }, make)))
  return timeline
}

function outlineFor(id: keyof typeof pictures): Outline {
  let outline = outlines.get(id)
  if (!outline) outlines.set(id, (outline = outlineOf(...(pictures[id] as [number, number, string]))))
  return outline
}

export const clipNames = (): string[] => [...sheets.keys()]
export const sheetOf = (name: string): Sheet | undefined => sheets.get(name)

/** What clips place by name although nobody has made it yet, each with the clips that ask for it. */
export function missing(): Map<string, string[]> {
  const asked = new Map<string, string[]>()
  for (const { name, layers } of sheets.values()) {
    for (const { what } of layers) {
      if (typeof what === 'string' && !sheets.has(what) && !(what in pictures)) {
        asked.set(what, [...new Set([...(asked.get(what) ?? []), name])])
      }
    }
  }
  return asked
}

/** Labels and actions that stand beyond their clip's end, and children that share a name. */
export function mistakes(): string[] {
  return [...sheets.values()].flatMap(({ name, frames, labels = {}, actions = {}, layers }) => {
    const late = [...Object.entries(labels), ...Object.keys(actions).map((frame) => ['action', Number(frame)] as const)]
    const names = layers.flatMap((layer) => layer.name ?? [])
    return [
      ...late.flatMap(([what, frame]) => (frame < frames ? [] : [`${name}: ${what} at ${frame}, beyond its end`])),
      ...names.flatMap((one, index) => (names.indexOf(one) === index ? [] : [`${name}: two things called ${one}`])),
    ]
  })
}
