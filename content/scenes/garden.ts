import { at, fill, part, type Sheet } from '../../library/sheet'
import { named, scene } from './frame'

/** A table with toys on the left, the lawn in the middle, the rose bush on the right. */
export const gardenScene: Sheet = scene('Step1', {
  carried: [
    named('DbasketMc', 'dfdfdfDragObj', at(-478.7, 226.7, 0.782, 0.782, 0, 0, 0, -0.4, 0.5)),
    named('DZindle', 'bodyBabynormaldsfdjfjkdfjkdfkfDrag', at(-339.7, 171.9, 0.521, 0.521, 0, 0, 0, -0.6, 0.4)),
    named('DBone', 'mc_bone_P', at(-216.4, 383.5, 0.868, 0.868, 0, -74.7, 105.3, 0.6, -0.6)),
    named('Dflower', 'ccaCcco_p', at(-614.8, 396, 0.868, 0.868, -2.3, 0, 0, -0.6, 0.5)),
    named('DstickMc', 'mc_stick_P', at(-668, 361.8, 0.868, 0.868, 109.5)),
    named('DnetMc', 'Mc_Netkeptontable_P', at(-288.4, 365.9, 0.867, 0.867, 0, 28.1, -151.9, 0.1, 0.6)),
    named('DwaterCan', 'mc_wateringcan_P', at(-542.5, 103.9, 0.782, 0.782, 0, 0, 180, 0.3, 0.4)),
    named('DskipingRope', 'mc_skipingrope_Pcopyzddf', at(-110.1, 297.6, 0.867, 0.867, 129.1, 0, 0, 1, 0.1)),
  ],
  hand: ['Symbolforhand1step1', at(-20, -40.2, 0.868)],
  areas: [
    named('circleHit', 'hitCircle', at(586, 120.3, 0.868, 0.868, 0, 0, 0, 0.4, 0.5)),
    named('hitBasket', 'hirtfrodrag', at(573.9, 335.6, 0.543, 0.288, 0, 0, 0, 0.8, 0.7)),
    named('hitFace', 'hirtfrodrag', at(576.3, 234.8, 0.739, 0.399, 0, 0, 0, 0.5, 0.9)),
    named('hitzindle1Place', 'hirtfrodrag', at(573.7, 285.5, 0.79, 0.877, 0, 0, 0, 0.5, 1.1)),
    named('hitDusbinPlace', 'hirtfrodrag', at(157.7, 394.3, 0.472, 0.307, 0, 0, 0, 0.4, 0.8)),
  ],
  stage: [
    named('bubble', 'MC_Step1_Hint', at(-38.2, 69.2, 0.868, 0.868, 0, 0, 180, 0.8, -0.1)),
    named('butterFly1', 'Mc_Butterfly_001', at(647.6, 319.5, 0.868, 0.868, 0, 0, 0, 0.4, 0.4)),
    named('bathArrw', 'icon_screenchange_bathroom', at(584.9, 70.8, 1, 1, 0, 0, 180)),
    named('zindle2', 'Mc_Babystnd34_Lcopy_01', at(581.2, 294.8, 0.5, 0.5, 0, 0, 0, 0.5)),
    named('dgehogMc', 'Mc_Dgehog_002', at(669.9, 406.2, 0.868, 0.868, 0, 0, 0, -29.9, -0.8)),
    named('zindle1', 'Mc_Babystnd34_Lcopy', at(581.2, 294.8, 0.5, 0.5, 0, 0, 180, -0.5)),
    named('soilMc', 'mc_soi_02', at(389.7, 439.8, 1.897, 1.897, 0, 0, 180)),
    named('kebbo', 'Dogmain', at(412.8, 401.9, 0.623, 0.623, 0, 0, 0, 0.5, 0.5)),
    named('butterFly', 'MC_Butterfly', at(33.5, 237.2, 0.868, 0.868, 0, 0, 0, -0.5, 0.4)),
    named('netMc', 'Mc_Netkeptontable', at(98.8, 335, 0.404, 0.404, 0, 28.1, -151.9, -1.1, -0.1)),
    named('dusbinMc', 'mc_dustbin_2', at(159.5, 406.3, 0.821, 0.821, 0, 0, 180, -0.6, 0.6)),
    named('basketMc', 'mc_basket_flowerscopytable', at(59.4, 307, 0.722, 0.722, 0, 0, 0, 0.4, 0.6)),
    named('skipingRope', 'mc_skipingrope', at(133.6, 347.5, 0.279, 0.279, 129.1, 0, 0, 0.5, -2)),
    part('mc_table', at(59, 386.5, 0.912, 0.912, 0, 0, 0, 0.4, 0.4)),
    named('waterCan', 'mc_wateringcancopyshadow', at(185.2, 274.8, 0.57, 0.57, 0, 0, 180, -0.5, 0.6)),
    named('zindle', 'Mc_Babystanding', at(296.5, 265.7, 0.442, 0.442, 0, 0, 0, 0.6, 0.7)),
    named('stickMc', 'mc_stickcopydfd', at(404.8, 268.9, 0.703, 0.703, 0, 54.4, -125.6, -0.7, -0.1)),
    named('kebbo1', 'Dogmain', at(473.2, 366.2, 0.623, 0.623, 0, 0, 0, 0.5, 0.6)),
    part('mc_foodbowl2', at(508.6, 296.9, 1.153, 1.153, 0, 0, 0, 0.3, 0.6)),
    part('_28', at(473.7, 300.2, 0.21, 0.22)),
    part(fill('#5AA100', 'M-30 451.6L88.5 442.6L89 484.2L-24.7 486.1z')),
    named('plant', 'tree', at(707.5, 342.4, 1.144, 1.144, 0, 0, 0, -2, -5)),
  ],
  ground: ['_1051', -4, -2.4, 1.01],
})
