/*
 * Holds the standing girl as a set of named pieces and makes clips out of what differs from her at
 * rest. A clip names a costume and a look; standing turns these into changes of single pieces,
 * merges them with the clip's own changes and lets the puppet built from the rig do the rest. Eyes
 * shown for only part of a clip come from eyesFor as separate layers, placed like the rig's own
 * eyes.
 */
import * as library from '../../library/puppet'
import { at, cut, type LayerSheet, type Place, part, type Sheet } from '../../library/sheet'
import type { Key } from '../../platform/track'

/** The standing girl at rest, front to back. Her front arm is the one before her dress. */
const rig = {
  firstEye: part('Eyebkink001', at(-57.6, -49.7, 0.907, 0.967, 0, -9.1, -6.2)),
  secondEye: part('Eyeblink002', at(17.4, -51.7, 1.043, 1.017, 0, 1.9, -178.1)),
  hair: part('bhair03', at(-5.2, -99.5, 1.082, 0.938, 0, -8.2, 172.2, 0.2, 0.1)),
  lips: part('leaps34', at(-19.2, -9.7, 1.403, 1.232, 0, 16.9, -165), { pose: 0 }),
  face: part('baby_face', at(-1.5, -73.6, 1.56, 1.52, 1.5)),
  frontHand: part('bpaw', at(43.5, 114.3, 1.204, 1.173, 0, 18.9, -161.1, -0.5, -13.5), { pose: 0 }),
  frontForearm: part('bhand1', at(56, 71.1, 1.094, 1.211, 0, 9.1, -170.1, -0.2, -24.9), { pose: 3 }),
  frontArm: part('barm', at(33.9, 28.8, 1.082, 1.229, 0, -17.9, 162.1, -0.1, -26.8), { pose: 4 }),
  dress: part('Baby34Dress_Flip', at(1.6, 111.4, 1.56, 1.512, 0, 1.3, 0.8)),
  body: part('bclbodycopy', at(14.9, 129.1, 1.191, 1.184, 0, -13.7, -176.7, -1.6, 57.1)),
  backHand: part('bpaw', at(-70.9, 102, 1.144, 1.144, 0, 8.5, -171.5, -10.2, -10.9), { pose: 8 }),
  backForearm: part('bhand1', at(-43.7, 74.9, 0.994, 0.973, 0, 36.3, -142.9, -1.9, -25.4), { pose: 0 }),
  backArm: part('barmcopy2', at(-33.6, 30, 0.942, 1.063, 0, 16.8, 11.2, 0.1, -25.4)),
  legs: part('legs', at(-10.4, 195.5)),
} satisfies Record<string, LayerSheet>

/**
 * Taken from the rig's keys, so a new part there is at once a valid name in changes and motions.
 */
export type Piece = keyof typeof rig
export type Changes = library.Changes<Piece>
export type Motion = library.Motion<Piece>
export type Shifts = library.Shifts<Piece>
/**
 * Nothing is called here: this only ties the library's general function to the names of her
 * pieces.
 */
export const bob = library.bob<Piece>
export const through = library.through<Piece>

/** The two eyes by where they look. */
export const looks = {
  ahead: ['Eyebkink001', 'Eyeblink002'],
  aside: ['Eyebkink001lookcar', 'Eyeblink002lookcar'],
  up: ['Eyebkink_Look_at_Butterfly02', 'Eyeblink_Look_at_up'],
  door: ['Eyebkink_Look_at_Door', 'Eyeblink_Look_at_Door'],
  kebbo: ['Eyebkink_Look_At_B2', 'Eyeblink_Look_at_B'],
  hedgehog: ['Eyebkink_Look_Ani', 'Eyeblink_Look_at_B'],
  ground: ['Eyebkin_Lok_at_Dwn_007', 'Eyeblink_Look_at_Dwn_006'],
  feet: ['Eyebkink_Look_afhfgh', 'Eyeblink_look_at_Kebbo_0007'],
  basket: ['Eyebkink_Look_afhfgh', 'Eyeblink_Look_at_Dwn_006'],
  can: ['Eyebkink_Look_at_B_0008', 'Eyeblink_Look_at_Dwn_006'],
  down: ['Eyebkin_Lok_at_Dwn', 'Eyeblink_Look_at_Dwn'],
  watching: ['Eyebkinkwatch', 'Eyeblinkwacth1'],
  tense: ['Eyebkinkwatchtense', 'Eyeblinkwacthtense1'],
  sobbing: ['Eyebkinksobbing', 'Eyeblinksobbing1'],
  tenseAhead: ['Eyebkink001copydfgdgdfg', 'Eyeblink002copyxfdg'],
  sobbingAhead: ['Eyebkink001copyGVCDGF', 'Eyeblink002copyXVBVCBG'],
} satisfies Record<string, [first: string, second: string]>
export type Look = keyof typeof looks

/** Hair and dress; on her shopping trip she carries a bag. */
const costumes = {
  garden: ['bhair03', 'Baby34Dress_Flip'],
  gardenToo: ['bhair01copy', 'Baby34Dress_Flip'],
  home: ['bhair01copy', 'Baby34Dress'],
  homeToo: ['bhair03', 'Baby34Dress'],
  shop: ['bhair01copy', 'Baby34Dress_Wid_bag'],
  counter: ['bhair03', 'Baby34Dress_Wid_bagc007'],
} satisfies Record<string, [hair: string, dress: string]>
export type Costume = keyof typeof costumes

/**
 * The three short forms are used up in standing; everything else goes on to the puppet as it is.
 */
export interface StandingDifference extends library.Difference<Piece> {
  wears?: Costume
  looks?: Look
  lips?: number
}

/** Where a piece lies when she stands at rest. */
export const restOf = (piece: Piece): Place => rig[piece].place

/**
 * Built once and shared by all her clips, so a change to the rig shows in each of them.
 */
const pose = library.puppet(rig)

/** A clip of the standing girl: only what differs from the girl at rest. */
export function standing(name: string, frames: number, difference: StandingDifference = {}): Sheet {
  // With nothing given she wears the garden clothes, looks ahead and has her mouth in pose 0.
  const { wears = 'garden', looks: look = 'ahead', lips = 0, change, ...rest } = difference
  const [hair, dress] = costumes[wears]
  const [firstEye, secondEye] = looks[look]
  const worn: Changes = {
    firstEye: { what: firstEye },
    secondEye: { what: secondEye },
    hair: { what: hair },
    dress: { what: dress },
    lips: { pose: lips },
  }
  // Both sides may touch the same piece: the lips get a pose above and often keys from the clip. A
  // plain spread would let one entry replace the other whole, so they are merged.
  return pose(name, frames, { ...rest, change: library.mergeChanges(worn, change) })
}

/** Eyes that are there only for a part of the clip: another pair in the same place, moving with the head. */
export function eyesFor(
  look: Look,
  { keys = [], ...more }: Pick<LayerSheet, 'on' | 'pose' | 'run' | 'keys'>,
  move: Motion = () => [],
): LayerSheet[] {
  // The caller's keys and those of the head's motion are made separately, so they are put in order
  // of frame here. Where two share a frame, the caller's comes first, since sorting keeps the
  // order of equals. The new array leaves the caller's list untouched.
  const inOrder = (piece: Piece) => [...keys, ...move(piece, rig[piece].place)].sort((one, other) => one.at - other.at)
  const [first, second] = looks[look]
  // Later entries win: the rig gives the place, then the look's picture and the caller's settings
  // go over it. The keys come last because each eye has its own, worked out from its own resting
  // place.
  return [
    { ...rig.firstEye, what: first, ...more, keys: inOrder('firstEye') },
    { ...rig.secondEye, what: second, ...more, keys: inOrder('secondEye') },
  ]
}

/** The mouth while she talks: from which frame on which pose. */
export const talking = (...poses: [frame: number, pose: number][]): Key[] =>
  poses.map(([frame, pose]) => cut(frame, { pose }))
