import { at, pictures } from '../../library/sheet'

/** The pieces of which Zindle is put together, and what she holds or wears: each turns about its own origin. */
export const babyPieces = pictures([
  // Standing figure.
  ['baby_face', '_35', at(-58.7, -63.1, 0.595)],
  ['bclbodycopy', '_40', at(-43.6, -57.6, 0.6)],
  ['barmcopy2', '_38', at(-10.4, -25.9, 0.38, 0.389, 0, 0.8, 0)],
  ['Baby34Dress', '_39', at(-55.5, -58.2, 0.465)],
  ['Baby34Dress_Flip', '_39', at(-55.5, -58.2, 0.465)],
  ['B_leg2copysdsd', '_15', at(-19.2, -30.7, 0.447), 2],
  // Seated figure.
  ['swimdress01 swimdress01_1', '_9', at(-77.8, -40.4, 0.737)],
  ['c_body_1 c_body', '_10', at(-38.5, -42, 0.677)],
  ['Babyhand01copy_1 Babyhand01copy', '_11', at(-13.2, -29.4, 0.458)],
  ['babyhand02copy_1 babyhand02copy', '_11', at(13.8, -23.3, 0.445, 0.427, 0, 2.2, 180)],
  ['B_leg1copy_1 B_leg1copy', '_16', at(-28.9, -26.5, 0.467), 3],
  ['B_leg2copy_1 B_leg2copy', '_15', at(-18.9, -30.4, 0.446), 2],
  // Face and eyes.
  ['hairshape01 hairshape01_1', '_4', at(-45.5, -20.8, 0.472)],
  ['mc_hairbow mc_hairbow_1', '_5', at(-12.4, -12.7, 0.313)],
  ['mc_earing mc_earing_1', '_7', at(-5.2, -8.7, 0.197)],
  ['Symbol9xcvxcv', '_84pngxcxvxcv', at(-16.7, -15.3, 0.28)],
  ['iball3_4', '_84pngxcxvxcv', at(-16.8, -14.8, 0.261)],
  ['Symbol6zxczxc Symbol6zxczxc_1', '_20000pngxcsds', at(-17.4, -17.4, 0.295)],
  ['Symbol4xxcx Symbol4xxcx_1', '_15pngzxczxc', at(-8.7, -2.7, 0.172)],
  ['eyedropshspe01', '_19', at(-16.3, -10.4, 0.208)],
  // Things she holds or wears:.
  ['mc_Zindles_bag_02', '_182', at(-29.4, -62.8, 0.359)],
  ['visa', '_231', at(-8.2, -4.8, 0.093)],
  ['Mc_Net', '_50', at(-79.3, -105.3, 0.906)],
  ['mc_handle_skipingrope', '_27', at(-32.5, -43.8, 0.663)],
  ['Mc_towelholdingdfgfd_Drop', '_152', at(-28.3, -74.1, 0.474)],
  ['Mc_Shower_Part', 'Bitmap26', at(-116.6, -79.2, 0.5)],
  ['mc_nameplatefliped', '_227', at(-24.9, -22, 0.211)],
  ['ghfh', '_228', at(-28.9, -22.6, 0.3)],
  ['hfgjhgj', '_229', at(-23.5, -29.6, 0.279)],
  ['Mc_Baloon11', '_20_', at(-124, -85.5, 2.156, 2.204, 0, -9.1, 0)],
])
