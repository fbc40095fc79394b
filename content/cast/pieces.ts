import { at, pictures } from '../../library/sheet'

/** The pieces of her friend, the lady at the counter and the hedgehog. */
export const castPieces = pictures([
  // The friend.
  ['Yelvaface', '_193', at(-45.8, -49.8, 0.482)],
  ['Yelvabackhair', '_197', at(-52, -59.3, 0.661)],
  ['Yelvaleg', '_198', at(-31.1, -52.4, 0.482)],
  ['Yelvaarm', '_192', at(-12.3, -20.9, 0.306)],
  ['Yelvahand', '_191', at(-8.8, -20.4, 0.268)],
  ['mc_mobileforyelva', '_208', at(-24.2, -6.2, 0.335)],
  ['Symbol10', '_199', at(-15.1, -11.1, 0.179)],
  ['Symbol11', '_200', at(-15.1, -11.1, 0.166)],
  ['Symbol12', '_201', at(-14.9, -11, 0.177)],
  ['Symbol14', '_202', at(-5.9, -5.5, 0.129, 0.128)],
  ['Symbol9', '_203', at(-7.4, -2.7, 0.092)],
  // The lady.
  ['Mc_All_Legs', '_275', at(-77.8, -133.8, 0.695)],
  ['man_cot1copy', '_274', at(-50.1, -83, 0.694)],
  ['Mc_Man_Neck', '_273', at(-39.6, -23.8, 0.4)],
  ['mannose', '_261', at(-15, -5.8, 0.265)],
  ['man_arm1', '_276', at(-49.7, -46.4, 0.539)],
  ['Mc_M', '_259', at(-30.8, -20.7, 0.309)],
  ['sctext', '_280', at(-19.9, -14.9, 0.272)],
  // The hedgehog.
  ['MC_FACEHEDGEHOG', '_87', at(-80.5, -91.1, 0.555)],
  ['mc_hedgehogbody', '_90', at(-125.3, -103.3, 0.951)],
  ['MC_HEDGEHOGlEG', '_86', at(-20.8, -24.4, 0.403)],
  ['mc_hedgehog_backleg', '_89', at(-20.6, -29.5, 0.43)],
  ['mc_hedgehogmouth', '_85', at(-13.9, -11.9, 0.18), 4],
  ['mc_stickonhedgehog', '_88', at(-19.1, -54.9, 0.434)],
])
