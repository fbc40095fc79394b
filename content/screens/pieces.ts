import { at, pictures } from '../../library/sheet'

/** Single pieces of the screens and of what tells a child how far it is. */
export const screenPieces = pictures([
  // Grounds and titles.
  ['Symbol17', 'ZXCSF', at(0, 0)],
  ['MC_BlackPatch_Levelup', 'BG_LevelUp', at(-11.8, -2.4, 1.03)],
  ['level01bg', 'Step_01', at(-350, -275, 1.154, 1)],
  ['level02bg', 'Step_02', at(-350, -275, 1.166, 1)],
  ['level03bg', 'Step_03', at(-350, -275, 1.171, 1)],
  ['level04bg', 'Step_04', at(-350, -275, 1.16, 1)],
  ['level05bg', 'Step_05', at(-350, -275, 1.169, 1)],
  ['MC_HADDI', 'Bitmap18', at(-259.4, -121)],
  ['mc_instructionpatch_1', '_18a', at(-126.1, -50.5, 0.553)],
  ['starring', '_3a', at(-49.5, -49.2, 0.401)],
  ['foodshadow', 'Bitmap80', at(-47.8, -11.9, 0.694, 0.821)],
  // Buttons, bars and icons.
  ['Symbol13', '_10a', at(0, 0, 0.229)],
  ['Symbol65', '_11a', at(-40.2, -40.2, 0.229)],
  ['Symbol78', 'Bitmap31_1', at(-31, -30.5, 0.5)],
  ['Symbol59', 'Bitmap31_1', at(-31, -30.5, 0.5)],
  ['Symbol22copy', 'Bitmap61_1', at(-31.5, -30.2, 0.5)],
  ['Tween7', 'sfsdfd', at(-54, -57, 0.253, 0.318)],
  ['jkuj', '_109', at(-41.2, -33.3, 0.623)],
  ['hgfhf', '_110', at(-12, -66.2, 0.696, 0.688)],
  ['iconk', '_107', at(-53.3, -199.7, 0.64)],
  ['Symbol23', 'Tween4', at(0, 0, 0.961, 0.96)],
  // Asked for in balloons.
  ['ljljlkjlkjl', '_176', at(-33.4, -34.3, 0.333)],
  ['Mc_Palm', '_167', at(-45.9, -19.6, 0.34, 0.34, 4.5)],
  ['mc_brushGHJHGJ', 'Bitmap54', at(-23, -46.5)],
  ['Mc_towelholding_Pcopyjkl', 'Mc_napkininhand', at(1.9, 0.3, 0.543)],
])
