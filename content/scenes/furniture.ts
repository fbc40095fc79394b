import { at, pictures } from '../../library/sheet'

/** Furniture of the five places, and single pieces of what stands there. */
export const furniture = pictures([
  ['mc_table', '_100', at(-167.3, -89.3, 0.662)],
  ['mc_table_bathroom', '_156', at(-157.7, -167.4, 1.42)],
  ['Mc_towelholdi_00', '_165', at(-60.1, 62.8, 0.689, 0.693, 0, -78.7, -78.5)],
  ['mc_door_bedroom_close', '_213', at(-39.2, -102, 0.819, 0.798)],
  ['mc_dooropen', '_214', at(-13.1, -118.5, 0.696)],
  ['mc_doorframe_bedroom', '_215', at(-46.6, -105.3, 0.696)],
  ['mc_doorframe', '_246', at(-23.3, -32, 0.434)],
  ['mc_frontsidewall', '_245', at(-32.4, -43.8, 0.487)],
  ['tubshadow_mc', '_117', at(-236.8, -44.8, 0.861)],
  ['Symbol28', 'Bitmap14', at(-199.5, -30.5, 0.5)],
  ['Mc_003copy2', 'Bitmap15', at(-208.8, -42.9, 0.5)],
  ['ghgf', '_115', at(-10.5, -7.9, 0.186)],
  ['dxsdffdsefdsf', 'Bitmap56', at(-133.5, -32.3)],
  ['gffghg', 'Bitmap59', at(-65.5, -38.7)],
  ['trjhyjyhjh', '_0bject', at(-102.1, -44.8, 0.67)],
  ['Symbol15', '_221', at(-65.2, -65.2, 0.772)],
  ['MC_D_H', '_181', at(-36.4, -23.8, 0.461)],
  ['kjhkh', 'Bitmap28', at(-340.7, -251.6)],
  ['mc_iconpatch_2', '_168', at(-43, -42.1, 0.461)],
  ['Mc_Rightarrow', '_174', at(-37.6, -27, 0.343)],
])
