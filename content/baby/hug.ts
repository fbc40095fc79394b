import { at, key, type LayerSheet, part, type Sheet, still } from '../../library/sheet'
import { bob, seated } from './seated'

const order = 'hearts hugged eyes mouth face dress body rightFoot rightLeg leftFoot leftLeg'
const hugged = at(0.5, 76.7)
const head = {
  face: { place: at(-0.8, 25.4, 0.966, 0.966, 0, 0, 0, -0.9, 110.7) },
  mouth: { place: at(-1.9, -4.3, 0.95) },
}

const hearts: LayerSheet[] = [
  part('Heart001', at(-17.3, -7.3, 0.569, 0.652, 0, -12.3, 157.4)),
  part('Heart001', at(37.7, -2.6, 0.513, 0.598, 0, 32.3, -149.3)),
  part('Heart001', at(-41.7, -15.8, 0.514, 0.599, 0, -88.3, 91.7)),
  part('Heart001', at(16.5, -5.1, 0.307, 0.357, 0, 28.8, -151.2)),
]

/** She sits with Kebbo in her arms. */
export const hugs: Sheet[] = [
  still('fdgdfg', [
    part('c_finger_1', at(-45, 37.7, 1, 1, 0, -30, 150, 6.2, -14.3), { pose: 0 }),
    part('c_finger_1', at(30.1, 22.8, 1, 1, 40.8, 0, 0, 6.3, -14.2), { pose: 0 }),
    part('hand', at(61.2, -5.1, 1, 1, 0, 39.3, 219.3, -0.1, -26.7), { pose: 1 }),
    part('dognormal_02_1', at(-4.5, 2.7, 1.119, 1.119, 0, 0, 180)),
    part('hand', at(-64.4, -5.1, 1, 1, -16, 0, 0, -0.1, -26.7), { pose: 1 }),
    part('Babyhand01copy_1', at(35.3, -40.2, 0.998, 0.997, 0, -21.6, -18.3, -7.9, -25.9)),
    part('babyhand02copy_1', at(-35.4, -46.5, 0.999, 0.999, 0, 18.1, 13.8, 9.7, -27.9)),
  ]),

  seated('bodyBabylaugh_wid_Kebbo', 11, {
    order,
    mouth: 7,
    change: head,
    move: bob(5, 10, {
      eyes: { x: 2.6, y: -3.3, rotation: 1.9 },
      mouth: { x: 0.9, y: -3.6, rotation: 1.9 },
      face: { y: -3.5, rotation: 1.9 },
      dress: { y: -1.9, scaleY: 0.01 },
      body: { y: -2, scaleY: 0.009 },
    }),
    with: { hearts, hugged: part('fdgdfg', hugged, { keys: [key(5, { y: 75.5 }), key(10, { y: 76.7 })] }) },
  }),

  // The picture on the panel that ends a level.
  seated('Zindle_hugs_Kebbo', 1, {
    order: order.replace('hearts ', ''),
    mouth: 7,
    change: head,
    with: { hugged: part('fdgdfg', hugged) },
  }),
]
