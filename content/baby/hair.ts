import { at, part, type Sheet, still } from '../../library/sheet'

const hair = [
  part('hair_bow', at(-91.7, -25.1, 1.243, 1.211, 0, -3.9, 176.7, 0.1, -0.1)),
  part('_33', at(-91.2, -79.2, 0.825)),
  part('hair_bow', at(75.3, -55.5, 1.095, 1.098, 0, 116.4, -66.1, 0.3, -0.1)),
]

/** The standing girl's hair, and her dresses for shopping. */
export const hairAndDresses: Sheet[] = [
  still('hair_bow', [
    part('mc_hairbow', at(-10.5, 5.1, 1, 1, 0, 12.4, -167.6, -0.3, 0.1)),
    part('_32', at(-24.1, -36.4, 0.402)),
  ]),
  still('bhair03', hair),
  still('bhair01copy', hair),
  still('Baby34Dress_Wid_bag', [
    part('mc_Zindles_bag_02', at(10.2, 20.8, 1.339, 1.337, 0, 0, 180)),
    part('Bitmap29', at(-55.5, -59.4, 0.5)),
  ]),
  still('Baby34Dress_Wid_bagc007', [
    part('_230', at(-55.9, -63.8, 0.442)),
    part('mc_Zindles_bag_02', at(-23.4, 20.6, 1.339, 1.337, 0, 0, 180)),
  ]),
]
