import { inOnePiece } from '../../controller/cues'
import { at, fill, type LayerSheet, oval, type Place, part, type Sheet, still, unseen } from '../../library/sheet'
import { linkRow } from '../linkrow'

/** Something that the play reaches by its name. */
export const named = (name: string, what: string, place: Place): LayerSheet => part(what, place, { name })

/** What a scene holds, from the top down; the frame adds what all scenes have. */
interface Scene {
  /** Copies that hang on the pointer while they are carried; until then they wait beside the stage. */
  carried: LayerSheet[]
  /** The hint hand: its clip and the place that fits the scene. */
  hand: [clip: string, place: Place]
  /** Unseen areas, over everything that can be played with. */
  areas: LayerSheet[]
  /** Balloons, people and things, front first. */
  stage: LayerSheet[]
  ground: [id: string, x: number, y: number, scale: number]
}

/** One of the five places. */
export function scene(name: string, { carried, hand, areas, stage, ground: [id, ...place] }: Scene): Sheet {
  return still(name, [
    ...carried,
    named('bigHand', 'bighandprog', at(921.5, 82.6, 1.297, 1.297, 2.5)),
    ...linkRow,
    named('hand', ...hand),
    ...areas,
    ...stage,
    part(id, at(...place)),
  ])
}

export const sceneParts: Sheet[] = [
  // On desktops this hand follows the pointer.
  still('bighandprog', [part('_136', at(-15.3, -13.3, 0.15))], { 0: inOnePiece }),
  // Lies over the ring of a place-change icon.
  still('hitCircle', [part(fill(unseen, oval(0, 2.6, 52.4)))]),
]
