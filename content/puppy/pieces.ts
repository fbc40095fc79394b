import { at, pictures } from '../../library/sheet'

/** The pieces of which Kebbo is put together. */
export const puppyPieces = pictures([
  ['doghead_007_1 doghead_007', '_65', at(-43.6, -44, 0.483)],
  ['doghead_008', '_145', at(-43.3, -35.6, 0.48)],
  ['Mc_Mud', '_64', at(-38.3, -32.2, 0.297)],
  ['Dogear_1 Dogear', '_62', at(-35.4, -35, 0.587)],
  ['dogbody_007_1 dogbody_007', '_68_', at(-39.5, -22.1, 0.4)],
  ['dogtail_007_1 dogtail_007', '_66_', at(-31.8, -33.9, 0.361)],
  ['dogleg1_1 dogleg1', '_71', at(-12, -13.9, 0.179)],
  ['dogleg2_1 dogleg2', '_61', at(-12.3, -14.3, 0.217)],
  ['dogleg3_1 dogleg3', '_70', at(-12, -14.4, 0.23)],
  ['dogleg4_1 dogleg4', '_60', at(-13.2, -16.1, 0.31)],
  ['tanim tanim_1', '_1456a', at(-3.9, -4.1, 0.077)],
  ['dfgdf', '_144', at(-28.9, -15.5, 0.34)],
  ['g', '_132', at(-4.4, -2, 0.059)],
  ['j', '_133', at(-5.6, -5.7, 0.156)],
  ['Water0', '_131', at(-48.2, 24.6, 0.335, 0.34, 0, -75.7, -76.1)],
])
