/*
 * Puts the girl's finished clips together into sheets the play can switch by label, one frame for
 * each row. The rows of the two garden copies are joined from shared lists and from moods, which
 * picks the clothes by a name ending, and over then lays a shadow or mat beneath each row that
 * shows something. Rows with null have no label but still take up a frame, so the order of rows
 * matters.
 */
import { at, type LayerSheet, part, type Sheet, type State, states } from '../../library/sheet'

/** Every clip of hers stands on the same spot, so that none jumps when it follows another. */
const she = (what: string, name?: string): LayerSheet =>
  part(what, at(-2.4, -55.5, 1, 1, 0, 0, 0, 0, -0.3), name ? { name } : {})

/**
 * Lies under both garden copies. It also stands alone as the "crying" row of moods, where the girl
 * herself is not shown.
 */
const standingShadow = part('shadow1', at(-24.5, 173.1, 0.878, 1.203, 0, 0, 0, 0.1, -0.1))
/**
 * Used only under Mc_Babystanding. Its "crying" and "blank" rows have no layers, so the mat is
 * missing there too.
 */
const mat = part('Mc_Matt', at(9.3, 180.2))

/** Rows with her shadow below; what shows nothing casts none. */
const over = (shadow: LayerSheet, rows: State[]): State[] =>
  rows.map(([label, ...layers]) => (layers.length ? [label, ...layers, shadow] : [label]))

/** What both copies of the standing girl in the garden do. */
const inGarden = {
  acting: [
    ['touchBttrFly', she('Babystnd34_catchbutterfly')],
    ['lookAtBttrFly', she('Babystnd3_Look_at_butterfly')],
    ['playWithNet', she('Babystnd_Try_to_')],
    ['normalWithNet', she('Babystnd_Normal')],
    ['disApprNet', she('Babystnd_Net_Dis')],
    ['waterAnim', she('Babystnd34_Drop_Water')],
    ['shockAtdgehog', she('Babystnd_Shock_')],
    ['stickHitAnim', she('Babystnd_Hittingthestick')],
  ] as State[],
  later: [
    ['lookDAnim', she('Babystnd34normal_Look_atladdown')],
    ['laughKebbo', she('Babystnd34laug_Look_at_Kebbo')],
    ['talking1Anim', she('Babystnd34_sodirty__')],
    ['lookOutAnim', she('Babystnd3_Look_at_Prani')],
    ['lookAtBowl', she('Babystnd34_Basket_Look_at_Basket', 'baby')],
    ['lookJump', she('Babystnd34normfghgfh')],
    ['normal1', she('Babystnd34normal_step03')],
    ['watch1', she('Babystnd34watch_step03')],
    ['tense1', she('Babystnd34tense_step03')],
    ['sobbing1', she('Babystnd34sobing_step03')],
    ['blank'],
  ] as State[],
}

/** Her moods in the garden, in the clothes of this copy. */
function moods(copy: '' | '_01', loving: string): State[] {
  // One layer serves both laughing labels, so the two can't drift apart.
  const laugh = she(`Babystnd34laugh${copy}`)
  // With "_01" the first row shows Babystnd34normal_01. These are nine rows and the acting list
  // adds eight; each copy then puts in six of its own, so the later list starts at frame 23 in
  // both, counting from 0. Adding a row to one copy alone would shift its later frames against the
  // other's.
  return [
    ['normal', she(`Babystnd34normal${copy}`)],
    ['crying', standingShadow],
    ['laugh', laugh],
    ['laugh1', laugh],
    ['watch', she(`Babystnd34watch${copy}`)],
    ['tense', she(`Babystnd34tense${copy}`)],
    ['sobbing', she(`Babystnd34sobing${copy}`)],
    ['endLaugh', she(loving)],
    [null, she(`Babystnd34claping${copy}`)],
  ]
}

/** Zindle as the play knows her: one frame a state. */
export const wholeGirl: Sheet[] = [
  states(
    'Mc_Babystanding',
    over(mat, [
      ['normal', she('bodyBabynormal')],
      ['crying'],
      ['laugh', she('bodyBabylaugh')],
      ['watch', she('bodyBabyhappy')],
      ['tense', she('bodyBabywatchtense')],
      ['sobbing', she('bodyBabysobbing')],
      [null, she('bodyBabylaughfinal')],
      ['clap', she('bodyBabyclaping')],
      ['playWithRope', she('bodyBaby_Playing_Rope')],
      ['laughWithRope', she('bodyBabylaugh_Wid_Rope')],
      ['ohhTalking', she('bodyBaby_Look_at_Butterfly')],
      [null, she('bodyBaby_Look_at_Kebbo')],
      ['blank'],
    ]),
  ),
  states(
    'Mc_Babystnd34_Lcopy',
    over(standingShadow, [
      ...moods('', 'Babystnd34happyhartgfdg'),
      ...inGarden.acting,
      ['ExpNormalBasket', she('Babystnd34_Basket', 'basketbaby')],
      ['ExpTenseBasket', she('Babystnd34_Basketcopyxxdgf', 'basketbaby_1')],
      ['ExpSobbingBasket', she('Babystnd34_BasketcopyDSFDSF', 'basketbaby_2')],
      ['laughBasket', she('Babystnd34laugh_With_Basket')],
      ['dissAppBowl', she('Babystnddis')],
      ['noSayingAnim', she('Babystnd34_Getshock')],
      ...inGarden.later,
    ]),
  ),
  states(
    'Mc_Babystnd34_Lcopy_01',
    over(standingShadow, [
      ...moods('_01', 'Babystnd34happyhartgfdg_01'),
      ...inGarden.acting,
      ['ExpNormalBasket', she('Babystnd34_Basket', 'baby_1')],
      ['laughBasket', she('Babystnd34laugh_With_Basket')],
      ['dissAppBowl', she('Babystnddis')],
      ['noSayingAnim', she('Babystnd34_Getshock')],
      [null, she('Babystnd34_Look_at_Kebbo')],
      [null, she('Babystnd34normal_Look_at_Kebbo')],
      ...inGarden.later,
    ]),
  ),
]
