/*
 * Puts the finished clips together into the figures that the scenes show, one for each place, plus
 * the variants made from the second set of parts. Every row pairs the name of a state with the
 * layers seen in it, front first, and whole turns the rows into a clip with one frame for each.
 * The clips are referred to by name only, so a misspelt one isn't caught by the type of his.
 * Journeys are shifted so that they fit the spot where the standing clips are.
 */
import { inOnePiece } from '../../controller/cues'
import { at, type LayerSheet, type Place, part, type Sheet, type State, states } from '../../library/sheet'

/**
 * A clip that stands on its usual spot but needs a name must still be given an empty place, as in
 * his('dog_Rub_Soap', {}, 'kebboIn1'). Where no name is passed, the key is left out altogether and
 * not set to undefined.
 */
const his = (what: string, place: Place = {}, name?: string): LayerSheet => part(what, place, name ? { name } : {})

/** Kebbo in one of his places: a frame a state; a shadow lies under him unless he leaps about. */
const whole = (name: string, rows: State[]): Sheet => states(name, rows, { actions: { 0: inOnePiece } })

/**
 * Shadows, matched to their names by position, so the two lists must keep the same order. Each
 * comes after the dog in its row and therefore lies behind him. The last has the same place as the
 * one for home but uses sh_1, which goes with the second set of parts.
 */
const [garden, bath, home, house] = [
  part('sh', at(-14.3, 55.7)),
  part('hjhgj', at(-4.2, 50.5)),
  part('sh', at(-14.5, 55.5)),
  part('sh_1', at(-14.5, 55.5)),
]
/** Journeys start from his own place. */
const away = at(462.4, -1.5)

/** The dog house and the win screen know the same states; inside the painted house he is made of a second set. */
const housed = (name: string, eating: string): Sheet =>
  whole(name, [
    ['normal', his('dognormal_02'), house],
    ['barkingAnim', his('dog_Barking_Step03'), house],
    ['sad', his('dog_ASad_Face_01'), house],
    ['barkingAnim1', his('dog_Barking_Step03bark'), house],
    ['goInHouse', his('Jump_go_House_1', away)],
    ['noOutAnim', his('dog_NO_Ani'), house],
    ['outFrmHome', his('Jump_Cum_Out_Said_1', away, 'outFrmHome')],
    ['catchBoneAnim', his('Jump_Go_Out_Saide_1', away)],
    ['comeInSec', his('Jump_go_Near_Zindle_1', at(657, -1.5))],
    ['eatingFood', his(eating), house],
    ['blank'],
  ])

/**
 * The position of a row decides its frame, so a row with null for a name still takes one up, and
 * removing it would move all later states. Each figure ends with blank, a state without layers.
 * The places cancel out where a journey begins: a table starting at (-462.3, 1.5) and shifted by
 * away begins at (0.1, 0). For jumpToOther the registration point counts as well: 15.8 + 20.8 -
 * 36.5 is again 0.1. The comeInSec state is different: -1009.2 + 657 gives -352.2, so he comes in
 * from the left. Dog_Step05_1 lists the same states in the same order as housed, so a state added
 * to one belongs in the other too.
 */
export const wholePuppy: Sheet[] = [
  whole('Dogmain', [
    ['normal', his('dognormal1copy'), garden],
    ['normal1', his('dog_Wid_Bone'), garden],
    ['comeInGrden', his('Jump')],
    ['diggingAnim', his('dog_Startdigging'), garden],
    ['jumpToOther', his('Mc_Jumping_go_near_Zindle', at(-36.5, 1.2, 1, 1, 0, 0, 0, -20.8))],
    ['normal2', his('dog_Wid_Bonecopy'), garden],
    ['jumping', his('dog_Barking')],
    ['blank'],
  ]),

  whole('Dog_Step02', [
    ['normal', his('dognormal_wid_Water'), bath],
    ['jumpIn', his('dogjumpwater')],
    ['normal1', his('dognormal_wid_Belt'), bath],
    ['zoomKate', his('Mc_Zoom_in_out', at(60.8, 21.8), 'tZoom')],
    ['normal2', his('dognormal_Wid_Chikal'), bath],
    ['waterOnAnim', his('dognormal_Wid_Shaower_Water', {}, 'kebboIn'), bath],
    ['waterSplashAnim', his('dognormal_Sparedwater'), bath],
    ['normal3', his('dognormal_007'), bath],
    ['eyesZoom', his('Mc_Zoom_in_out_02', at(60.8, 21.8), 'eZoom')],
    ['earZoom', his('Mc_Zoom_in_out_03', at(61.8, 21.8), 'earZoom')],
    ['jumpClap', his('dogjumpwater_Wid_Belt')],
    ['jumpBarkAnim', his('dog_Barking_Wid_Belt'), bath],
    ['lickBone', his('dog_Barking_Wid_Bone'), bath],
    ['soapAnim', his('dog_Rub_Soap', {}, 'kebboIn1'), bath],
    ['waterOnSoapAnim', his('dog_Water_', {}, 'kebboIn3'), bath],
    ['conditionerAnim', his('dog_conditione', {}, 'kebboIn4'), bath],
    ['normal4', his('dognormal_wid_Water0'), bath],
    ['normalWater', his('dognormal_wid_Water_007', {}, 'kebboIn5'), bath],
    ['hairDryerAnim', his('dog_Hair_dryer_'), bath],
    ['legLick', his('dog_licking_Leg'), bath],
    ['comByHandAnim', his('dog_Hair_Combo'), bath],
    ['normal5', his('dognormal_02_1'), bath],
    ['jumpAfterBath', his('dogjumpwater_03')],
    ['blank'],
  ]),

  whole('Dog_Step03', [
    ['normal', his('dognormal_02_1'), home],
    [null, his('dogjumpwater_03kjhk')],
    ['hereThere', his('Jump_Here_Ther', away)],
    ['barkingAnim', his('dog_Barking_Step03_1'), home],
    ['smellAnim', his('dog_Go_Near_sad_Face'), home],
    ['smellAnim1', his('dadadadadffr'), home],
    [null, his('dog_Go_Near_bonesmell'), home],
    ['sad', his('dog_ASad_Face_01_1'), home],
    ['boneLickAnim', his('dog_Lickingbone'), home],
    ['eatingFood', his('dog_Lickidfgfdg'), home],
    ['barkingAnim1', his('dog_Barking_Step03bark_1'), home],
    ['noSayAnim', his('dognormal_No_Animationcopystep3'), home],
    ['blank'],
  ]),

  whole('Dog_Step04', [
    ['normal', his('dognormal_02_1'), home],
    ['sad', his('dogsadmc'), home],
    ['yesAnim', his('dogjumpwater_03kjhk')],
    ['comeFrWater', his('Jump_Pet_House', away)],
    ['drinking', his('dog_drinking_Water'), home],
    ['goFrCheer', his('Jump_sitondogbed', away)],
    ['comeNearZindle', his('Jump_And_Gonear_Zindle', away)],
    ['barking1', his('dog_Barking_Step03_1'), home],
    ['noSayAnim', his('dognormal_No_Animation2'), home],
    ['noSayAnim1', his('dognormal_No_Animation'), home],
    ['backToBasket', his('Jump_And_Gonear_Toy_Basket', away)],
    ['lookAtToy', his('dog_Pickup_D_Toy'), home],
    ['backToZindle', his('Jump_And_Gonear_Zindle_Wid_Toy', away)],
    ['normalWithToy', his('dog_Wid_Toy'), home],
    ['blank'],
  ]),

  whole('Dog_Step05_1', [
    ['normal', his('dognormal_02_1'), home],
    ['barkingAnim', his('dog_Barking_Step03_1'), home],
    ['sad', his('dog_ASad_Face_01_1'), home],
    ['barkingAnim1', his('dog_Barking_Step03bark_1'), home],
    ['goInHouse', his('Jump_go_House', away)],
    ['noOutAnim', his('dog_NO_Ani_1'), home],
    ['outFrmHome', his('Jump_Cum_Out_Said', away, 'outFrmHome_1')],
    ['catchBoneAnim', his('Jump_Go_Out_Saide', away)],
    ['comeInSec', his('Jump_go_Near_Zindle', at(657, -1.5), 'jumpIn')],
    ['eatingFood', his('dog_Eating_Food'), home],
    ['blank'],
  ]),
  housed('Dog_Step05', 'dog_Eating_Foodcopy2vfsdg'),
  housed('Dog_Step05copy2htdyhr', 'dog_Eating_Foodcopy2grgs'),
]
