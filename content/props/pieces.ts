import { at, pictures } from '../../library/sheet'

/** Single pieces of which the things of the five places are put together. */
export const propPieces = pictures([
  // Paint.
  ['mc_colourbottle_Red', '_250', at(-29.2, -34.9, 0.369)],
  ['mc_colourbottle_Brown', '_249', at(-29.5, -35.6, 0.373)],
  ['mc_colourbottle_blue', '_251', at(-28.8, -35.4, 0.369)],
  ['mc_colourbottle_green', '_253', at(-28.9, -35, 0.399)],
  ['mc_colourbottle_yellow', '_252', at(-28.5, -34.8, 0.398)],
  ['mc_colourbottle_Pink', '_248', at(-29, -35.3, 0.482)],
  ['mc_colourdip', '_241', at(-14, -14.4, 0.216)],
  // Books.
  ['mc_book2', '_282', at(-38.9, -44.2, 0.596)],
  ['mc_book', '_283', at(-38.4, -43.1, 0.558)],
  ['book', '_284', at(-37.5, -25.9, 0.326)],
  // Shop goods.
  ['mc_doggyfood', '_294', at(-14.8, -18.9, 0.267)],
  ['mc_dogfoodpacket', '_293', at(-13.3, -21.2, 0.274)],
  ['hgfhgfhg', '_212', at(-14.1, -21.7, 0.281)],
  ['mc_nailinggunpack', '_240', at(-26.9, -42.2, 0.335)],
  ['mc_screw_3', '_292', at(-2, -5.1, 0.06, 0.054, 0, 17.2, 27.6)],
  // Toys.
  ['teddybear01', '_234', at(33.9, -14.1, 0.27, 0.27, 0, 22.7, -157.3)],
  ['mc_pigtoy', '_235', at(-11, -15.3, 0.162)],
  ['gyrafftoy', '_237', at(-16, -24, 0.223)],
  ['Mc_Dollsofttoy', '_236', at(-19.4, -24.3, 0.215)],
  // Board, name plates and purse.
  ['mc_board', '_289', at(-58.6, -80.4, 0.809)],
  ['screw', 'Bitmap49', at(-6.3, -6.7, 0.5)],
  ['mc_nameplate2', '_226', at(-20.7, -18.7, 0.216, 0.218)],
  ['platemcincopy', 'mc_nameplatefliped', at(-0.2, 8.3, 1.532, 1.574, 0, 20.2, -178.4)],
  ['mc_purseandmoney', '_299', at(-37.3, -36.9, 0.336)],
  // Belt, nail gun and finished house.
  ['mc_dogbelt_2', '_125', at(-42.8, -7.3, 0.332)],
  ['mc_dogbelt', '_124', at(-19.9, -12, 0.186)],
  ['Mc_Gun1', '_303', at(-89, -69.1)],
  ['Symbol63', 'Bitmap63', at(0, 0)],
  ['mc_bedsheetinside_Cutcopy', 'Bitmap61', at(-38.7, -11.7, 0.67)],
  // Food and bowls.
  ['fishfood fishfoodcopy fishfood_1', '_102', at(-1.6, -1.4, 0.065)],
  ['mc_foodmbowl', '_232', at(-28.4, -16.1, 0.259)],
  // Garden.
  ['Symbol48', '_55', at(-34.4, -23.5, 0.402)],
  ['Symbol47', '_56', at(-33.2, -31.3, 0.335)],
  ['Mc0', '_57', at(-12.9, -13.5, 0.198)],
  ['sdfgvsdfg', '_74', at(-16.5, -3.8, 0.112)],
  ['dfbg', '_74', at(-16.4, -3.6, 0.112)],
  ['hfg', '_76', at(-6.9, -4.2, 0.087)],
  ['fghgfh', '_75', at(-10.8, -4.9, 0.123)],
  // Bath and care.
  ['hgjgh', '_134', at(-155.1, -40.8, 0.803)],
  ['hjghj', '_118', at(-142.6, -17.1, 0.596)],
  ['Symbol6', '_116', at(-114.4, -23.6, 0.704)],
  ['hg', '_139', at(-9.8, -7.6, 0.201)],
  ['Symbol7', '_141', at(-10.4, -2.1, 0.101, 0.426, 0, 4.5, -6.8)],
  ['mainfgcopy3', '_142', at(9, -173.9, 0.696)],
  ['folmcopy', '_140', at(-19.4, -54.1, 0.516, 1.042, 0, -0.5, -4.2)],
  ['ddd', '_129', at(-10.4, -10.9, 0.232)],
  ['Mc_towelholdingdfgfd', '_126', at(-29.4, -74.6, 0.477)],
  // Water drops.
  ['W_01', '_130', at(-11.6, 1.8, 0.343, 0.218, 0, -135, 45)],
  ['w002', '_130', at(1.1, -10.9, 0.256, 0.212, 0, -24.9, 151.8)],
  ['fdg', '_130', at(5.5, -6.4, 0.223, 0.139, 0, 0, 180)],
  ['hfghfgh', '_130', at(-2.6, -5.1, 0.11)],
  // Icon star.
  ['MC_STARS', '_169', at(-40.5, -36.2, 0.371)],
])
