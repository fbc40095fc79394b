import { at, pictures } from '../../library/sheet'

/** Flat shadows on the ground under those who can move. */
export const shadows = pictures([
  ['shadow1', '_28', at(-71.1, -14.8, 0.45, 0.461)],
  ['Mc_Matt', '_28', at(-69.5, -14.4, 0.441, 0.453)],
  ['sh sh_1', '_28', at(-44.8, -14.2, 0.288, 0.368, 0, 0, 3)],
  ['hjhgj', '_28', at(-47.9, -14, 0.309, 0.419, 0, 0, 0.6)],
  ['fghfg', '_28', at(-31.3, -3.8, 0.201, 0.24, 0, 0, -7.6)],
])
