import { at, part, poses, type Sheet, still } from '../../library/sheet'
import { thumbUp } from './thumb'

/** A strip of poses, one picture a frame. */
const strip = (
  name: string,
  frames: number,
  shown: Record<number, [id: string, ...place: Parameters<typeof at>]>,
): Sheet =>
  poses(
    name,
    frames,
    Object.fromEntries(Object.entries(shown).map(([frame, [id, ...place]]) => [frame, part(id, at(...place))])),
  )

const foot = [part('_13', at(-4.7, 2.9, 0.278)), part('_12', at(-5.5, -7.8, 0.337)), part('_14', at(-5.1, 3.8, 0.274))]

const atRest = part('_1', at(-12.9, -14.7, 0.308))
const gesture = part('_150', at(-14.5, -15.8, 0.29))
const withBone = part('Bitmap66', at(-19.2, -28.1, 0.5))

/** The seated forearm; the bone thrower has one of her own. */
const seatedForearm = (name: string): Sheet =>
  strip(name, 7, { 1: ['_2', -12.5, -26.6, 0.363], 4: ['_23', -13.7, -28.1, 0.429], 5: ['_149', -11.7, -27, 0.4] })

const seatedLeg = (name: string, shin: string, thigh: string): Sheet =>
  still(name, [
    part(shin, at(-10.7, -4.6, 1.053, 1.055, 0, -8.7, -10.2, -9.4, -28.4), { pose: 0 }),
    part(thigh, at(1.1, -61, 1.165, 1.14, 0, -42.3, -48.2, 23.3, -22.6), { pose: 0 }),
  ])

export const limbs: Sheet[] = [
  // Standing.
  strip('bpaw', 21, {
    0: ['_1', 14.3, -7.2, 0.261, 0.261, 0, 20.9, -159.1],
    5: ['_46', -4.1, -8.2, 0.232],
    6: ['_22', 17.5, -8.8, 0.222, 0.222, 0, 14.2, -165.8],
    8: ['_36', -14.3, -13.5, 0.193],
    9: ['_47', -8.4, -11.4, 0.234],
    11: ['_46', -8.3, 0.7, 0.233, 0.233, 0, -144.8, 35.2],
    12: ['_225', -9.5, -14, 0.21],
    13: ['_22', 13.8, -12.4, 0.221, 0.221, 85.5],
    14: ['_187', -4.8, -23.9, 0.214],
    15: ['_49', -6.8, -11.8, 0.332],
    19: ['_188', -4, -17.8, 0.231],
    20: ['_58', -29.5, -11.2, 0.23],
  }),
  strip('bhand1', 5, {
    0: ['_41', -8.2, -26.6, 0.306],
    1: ['_51', -11, -23.7, 0.333],
    3: ['_37', -10.6, -22.9, 0.28],
    4: ['_184', -8.9, -24.8, 0.361],
  }),
  strip('barm', 5, { 4: ['_38', -11.8, -27, 0.387] }),
  poses('babylegLsdsd', 5, { 3: foot, 4: part('_42', at(-6.4, -8.3, 0.255)) }),
  still('legs', [
    part('babylegLsdsd', at(17.5, 11.7, 1.33, 1.33, 16.7), { pose: 4 }),
    part('B_leg2copysdsd', at(17.5, -39.7, 1.052, 1.054, 0, -8.9, -10.4, -9.3, -28.6), { pose: 0 }),
    part('babylegLsdsd', at(-38.1, 8.5, 1.291, 1.293, 0, 16.3, 19.6), { pose: 3 }),
    part('B_leg2copysdsd', at(-37.9, -43.9, 1.085, 1.086, 0, -9.2, -10.7, -9.3, -28.4), { pose: 0 }),
  ]),

  // Seated.
  poses('c_finger_1', 13, {
    0: atRest,
    1: part('_22', at(-20.1, -16, 0.309)),
    2: gesture,
    5: part('_21_', at(-14.8, -20.9, 0.335)),
    6: [
      part('_24', at(-6.4, -8, 0.195)),
      part('_25', at(3.1, -8.7, 0.196)),
      part('mc_handle_skipingrope', at(2.3, 4.8, 0.601, 0.601, -5.4)),
      part('_26', at(-6.5, -15.3, 0.234)),
    ],
    7: part('_153', at(-6.8, -15.6, 0.274)),
    8: part('_49', at(18.9, 6.5, 0.415, 0.415, 135.8)),
    9: part('_154', at(-9.3, -16.2, 0.22)),
    10: part('_155', at(-18.8, -15.4, 0.231)),
    11: withBone,
    12: thumbUp,
  }),
  poses('c_finger', 13, { 0: atRest, 2: gesture, 11: withBone }),
  seatedForearm('hand'),
  seatedForearm('hand_1'),
  poses('B_leg3_1', 5, { 4: foot }),
  poses('B_leg3', 5, { 4: foot }),
  seatedLeg('legfull01', 'B_leg2copy_1', 'B_leg1copy_1'),
  seatedLeg('legfull01_1', 'B_leg2copy', 'B_leg1copy'),
]
