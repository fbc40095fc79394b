import type { Filter } from './filter'
import type { Thing } from './thing'

/** One trait of a layer's thing over all frames. */
export interface Track {
  trait: number
  values: Float64Array
}

/** Marks frames on which a child plays by itself. */
export const free = -1

/** One thing of a clip and what becomes of it from frame to frame. */
export interface Layer {
  name?: string
  make: () => Thing
  /** Frames on which it is shown; all where absent. */
  on?: Uint8Array
  tracks: Track[]
  /** The frame that a child shows, or `free`; absent: always free. */
  poses?: Int16Array
  /** A child that runs with its parent stops at its end. */
  once?: boolean
  mask?: Mask
  /** A still picture of the thing's first frame is shown in its place, with this filter. */
  filter?: Filter
  shadow?: Shadow
}

/** The area to which a group of layers is cut, frame by frame; no path cuts nothing. */
export interface Mask {
  paths: (string | null)[]
  x: number[]
  y: number[]
}

export interface Shadow {
  colour: string
  x: number
  y: number
  blur: number
}

/** A clip as it is played: made once from its sheet, shared by all its instances. Layers stand top first. */
export interface Timeline<Actor> {
  name: string
  length: number
  labels: Record<string, number>
  /** What the clip does when its playhead enters a frame. */
  actions: Record<number, (actor: Actor) => void>
  layers: Layer[]
  /** The layers that change from frame to frame. */
  moving: number[]
}
