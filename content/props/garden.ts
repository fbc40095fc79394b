/*
 * Declares the garden's props as sheets: still pictures such as the rope and the watering can, a
 * soil heap with three poses, and short clips. The clods serve two of them: mc_soil gains one more
 * in each pose, while mc_soi_02 shows all three on frame 1 and nothing on frame 0. mc_dustbin_2
 * likewise shows its inner clip dghfg only on frame 1; that one lowers the bone behind a mask and
 * on its last frame stops and reports boneGoneDone.
 */
import { cues, inOnePiece, tell } from '../../controller/cues'
import { at, box, clip, fill, key, masked, part, poses, type Sheet, still, stop, unseen } from '../../library/sheet'

/**
 * Layers are listed front first, so each clod added to a pose lies in front of the earlier ones.
 * mc_soi_02 spreads these parts into copies before it sets their frames, which leaves the shared
 * ones as mc_soil needs them.
 */
const clods = {
  wide: part('sdfgvsdfg', at(4, 2.5)),
  wideOnLawn: part('dfbg', at(4, 2.3)),
  high: part('fghgfh', at(0.6, -1.8)),
  aside: part('hfg', at(-13.9, -2)),
}

/** What lies about in the garden and is asked for. */
export const gardenThings: Sheet[] = [
  still(
    'mc_skipingrope',
    [
      part(fill(unseen, box(-170, -78.5, 340, 157)), at(2, 15.4, 1, 1, -131.3)),
      part('_99', at(40.4, 194.1, 0.936, 0.936, -131.3)),
    ],
    { 0: inOnePiece },
  ),
  still('mc_skipingrope_Pcopyzddf', [
    part('mc_skipingropecopyzdff', at(5.4, 4.1, 0.306, 0.306, -2.9, 0, 0, 0.3, 0.2), { name: 'skipingRope' }),
  ]),
  still('mc_skipingropecopyzdff', [part('_106', at(-164.7, -138.2, 1.655))]),

  still('Mc_Netkeptontable', [part('_20a', at(254, -93.1, 1.029, 1.029, 0, 29.2, -150.8))], { 0: inOnePiece }),
  still('mc_wateringcancopyshadow', [part('_52', at(-43.5, -34.7, 0.335)), part('_28', at(-28, 16.8, 0.24, 0.296))], {
    0: inOnePiece,
  }),
  still('mc_wateringcan', [part('_52', at(-43.9, -35.2, 0.336))]),
  still('mc_stickcopydfd', [part('_101', at(67.6, 17, 0.345, 0.345, 0, 54.1, -125.9))], { 0: inOnePiece }),
  still('mc_stick', [part('_54', at(-23, -44, 0.454))]),

  // Soil that Kebbo digs up, more and more of it; and the heap that stays on the lawn.
  poses('mc_soil', 3, {
    0: clods.wide,
    1: [clods.high, clods.wide],
    2: [clods.aside, clods.high, clods.wide],
  }),
  clip('mc_soi_02', 2, {
    actions: { 0: inOnePiece },
    layers: [clods.aside, clods.high, clods.wideOnLawn].map((clod) => ({ ...clod, on: [1, 1] as [number, number] })),
  }),

  clip('mc_dustbin_2', 2, {
    actions: { 0: stop },
    layers: [part('dghfg', at(8, -75.5), { on: [1, 1] }), part('_98', at(-35.8, -62.8, 0.357))],
  }),
  // The bone goes down behind the bin's rim.
  clip('dghfg', 12, {
    actions: { 11: cues(stop, tell('boneGoneDone')) },
    layers: masked({ path: 'M-25.4 -25.4H18.1V22Q12 30.9 2.3 30.9T-25.4 25z' }, [
      part('mc_bone', at(1.5, -7.5, 0.648, 0.648, 170.5), { keys: [key(11, { y: 47.5 }, 1)] }),
    ]),
  }),
]
