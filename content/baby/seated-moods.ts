/*
 * Lists the clips of the seated girl in her moods, with empty hands, with a towel or with a bone.
 * An entry joins an eye clip, a mouth, arm changes, a motion and a stacking order, and seated lays
 * these over the girl at rest. The motions are shifts from the resting place, not places of their
 * own. Frames count from 0, so the second number of a bob is one less than the length of its clip:
 * 24 for 25 frames, 18 for 19, 21 for 22. Change one and the other has to follow.
 */
import { at, key, type Place, part, type Sheet } from '../../library/sheet'
import type { Key } from '../../platform/track'
import { bob, type Changes, type Motion, type Piece, seated } from './seated'

/** Breathing, with a small turn of the head about the neck. */
const idle: Motion = bob(12, 24, {
  face: { rotation: 2.7, x: 5.1, y: 0.2 },
  eyes: { rotation: 2.7, x: 3.9, y: 0.4 },
  mouth: { rotation: 2.7, x: 1.4 },
  body: { scaleX: 0.008, scaleY: 0.009, y: -0.3 },
  dress: { y: -0.5 },
  rightArm: { y: -0.4 },
  leftArm: { y: -0.5 },
  leftHand: { y: -1 },
  rightHand: { y: -0.7 },
  leftFingers: { y: -0.7 },
  rightFingers: { y: -0.7 },
})

/** She waits, stretching up a little. */
const tenseBob: Motion = bob(12, 24, {
  eyes: { y: -1.2 },
  mouth: { y: -1.2 },
  face: { y: -1.2 },
  body: { y: -1.4, scaleY: 0.009 },
  dress: { y: -1.2, scaleY: 0.01 },
  rightArm: { y: -0.9 },
  leftArm: { y: -0.9 },
  leftHand: { y: -1 },
  rightHand: { y: -1 },
  leftFingers: { y: -0.9 },
  rightFingers: { y: -0.8 },
})

/** A sob throws the head up and to the side. */
const sobHeave: Motion = bob(9, 18, {
  eyes: { x: -2.1, y: -4.7 },
  face: { x: -2.1, y: -4.8 },
  mouth: { x: -2.1, y: -8.2, scaleY: -0.166 },
  body: { y: -2.6, scaleY: 0.009 },
  dress: { y: -2.4, scaleY: 0.01 },
  rightArm: { y: -2.1 },
  leftArm: { y: -2.1 },
  leftHand: { y: -2.1 },
  rightHand: { y: -2.1 },
  leftFingers: { y: -2.1 },
  rightFingers: { y: -2.1 },
})

/**
 * The pose stands here beside the place because a mouth entry in change replaces the one that
 * seated makes from its mouth number; the two are not blended.
 */
const sobMouth: Changes = { mouth: { place: at(-1.9, -2.5, 1.014, 1.036), pose: 0 } }

/** She holds a towel in the hand at the left. */
const towelArm: Changes = {
  leftFingers: { place: at(-44.8, 51.7, 1, 1, -152.3), pose: 8 },
  leftHand: { place: at(-72.5, 78.6, 0.884, 0.657, 0, -136.9, -134.7, -0.3, -26.4), pose: 5 },
  leftArm: { place: at(-33.8, 31.9, 0.999, 0.999, 0, 25.1, 20.9, 9.8, -27.9) },
}
/**
 * The towel is an extra layer, not a piece of the rig, so the motions do not name it and its lift
 * comes from these keys. With the tense girl it rises from 77.8 to 76.4 at frame 12, the same 1.4
 * as the arm that holds it, and the last key brings it back to the resting y.
 */
const towel = (...keys: Key[]) => ({
  towel: part('Mc_towelholdingdfgfd_Drop', at(-36.1, 77.8, 0.663, 0.663, 0, -3.2, 176.8), { keys }),
})

/** She holds a bone up in the hand at the right; the bone is part of the fingers' picture. */
const boneArm: Changes = {
  rightFingers: { place: at(107.4, 39.7, 1, 1, 0, -134, 46, 6.3, -14.3), pose: 11 },
  rightHand: { place: at(70.7, 66.2, 1, 1, -120.9, 0, 0, -0.1, -26.7), pose: 1 },
  rightArm: { place: at(35.5, 40.3, 0.998, 0.997, 0, -47.8, -44.6, -8, -25.9) },
}

/** An arm that holds something moves as one. */
const asOne =
  (motion: Motion, arm: Motion, ...pieces: Piece[]): Motion =>
  (piece, rest) =>
    (pieces.includes(piece) ? arm : motion)(piece, rest)

/**
 * The same three pieces that towelArm places. Given to asOne, they take the arm's motion: in the
 * tense clip the left hand rises by 1.4 with the towel, not by the 1 that tenseBob has for it.
 */
const towelPieces: Piece[] = ['leftFingers', 'leftHand', 'leftArm']
/**
 * Has to match the pieces of boneArm; one left out would move by the general motion and come loose
 * from the others.
 */
const bonePieces: Piece[] = ['rightFingers', 'rightHand', 'rightArm']
/**
 * Gives the listed pieces one and the same shift, which keeps hand, fingers and arm from sliding
 * against each other.
 */
const all = (pieces: Piece[], shift: Place) => Object.fromEntries(pieces.map((piece) => [piece, shift]))

/**
 * Orders run front to back, names parted by spaces; the face comes last here so that it does not
 * cover eyes and mouth.
 */
const headFirst = 'eyes mouth face'
/**
 * The right foot is missing on purpose of the joining: the orders below name it themselves, since
 * an arm sometimes lies behind it and sometimes in front.
 */
const legs = 'rightLeg leftFoot leftLeg'

/**
 * Here the bone and the arm that holds it lie behind head, dress and body. The calm girl with the
 * bone has her fingers in front of them instead.
 */
const boneBehind = `${headFirst} leftFingers leftHand dress body rightFingers rightHand rightArm rightFoot leftArm ${legs}`

/**
 * The pieces of the bone arm have nearly equal shifts here, -2.1, -1.7 and -2 in y, so this motion
 * is used directly and needs no asOne.
 */
const boneSway: Motion = bob(10, 21, {
  eyes: { rotation: -1.7, x: -2.4, y: -2 },
  mouth: { rotation: -1.7, x: -0.8, y: -1.8 },
  face: { rotation: -1.7, x: -3.1, y: -1.9 },
  body: { y: -2, scaleY: 0.019 },
  dress: { y: -1.6, scaleY: 0.01 },
  rightFingers: { x: 0.1, y: -2.1 },
  rightHand: { y: -1.7 },
  rightArm: { y: -2 },
  leftArm: { y: -2.1 },
  leftHand: { y: -1.5 },
  leftFingers: { y: -0.8 },
})

/**
 * A mouth of 0 is a real picture: seated tests for undefined, so 0 is not taken for a missing
 * value. An extra layer such as towel needs its name in the order as well. The one clip with a
 * single frame gives no differences and so shows the girl at rest.
 */
export const seatedMoods: Sheet[] = [
  seated('bodyBabynormal', 25, { move: idle }),
  seated('bodyBabynormaldsfdjfjkdfjkdfkfDrag', 1),
  seated('bodyBaby_Look_at_Kebbo', 25, { eyes: 'Eye_Look_at_Butterfly', move: idle }),
  seated('bodyBaby_Look_at_Kebbocopyuwin', 25, { eyes: 'Eye_Look_at_Butte_00', mouth: 7, move: idle }),

  seated('bodyBabyhappy', 25, {
    eyes: 'Babyst4happy',
    mouth: 7,
    move: tenseBob,
    order: `${headFirst} rightFingers leftFingers rightHand leftHand dress body rightFoot leftArm rightArm ${legs}`,
  }),
  seated('bodyBabywatchtense', 25, {
    eyes: 'Babyst4tense',
    mouth: 0,
    move: tenseBob,
    order: `${headFirst} rightFingers leftFingers rightHand leftHand dress body rightFoot rightArm leftArm ${legs}`,
  }),
  seated('bodyBabysobbing', 19, {
    eyes: 'Babycrysobing',
    change: sobMouth,
    move: sobHeave,
    order: `${headFirst} leftFingers rightFingers rightHand leftHand dress body rightFoot rightArm leftArm ${legs}`,
  }),

  seated('bodyBabynormal_Towel', 25, {
    arms: towelArm,
    with: towel(),
    move: asOne(idle, bob(12, 24, all(towelPieces, { y: -0.6 })), ...towelPieces),
    order: `rightFingers leftFingers towel leftHand rightHand ${headFirst} dress body leftArm rightArm rightFoot ${legs}`,
  }),
  seated('bodyBabywatchtense_Wid_Rumal', 25, {
    eyes: 'Babyst4tense',
    mouth: 0,
    arms: towelArm,
    with: towel(key(12, { y: 76.4 }), key(24, { y: 77.8 })),
    move: asOne(tenseBob, bob(12, 24, all(towelPieces, { y: -1.4 })), ...towelPieces),
    order: `eyes leftFingers towel leftHand mouth face rightFingers rightHand dress body leftArm rightArm rightFoot ${legs}`,
  }),
  seated('bodyBabysobbing_Wid_Rumal', 19, {
    eyes: 'Babycrysobing',
    change: sobMouth,
    arms: towelArm,
    with: towel(key(9, { y: 74 }), key(18, { y: 77.8 })),
    move: asOne(sobHeave, bob(9, 18, all(towelPieces, { x: 0.2, y: -2.7 })), ...towelPieces),
    order: `eyes mouth leftFingers towel leftHand face rightFingers rightHand dress body leftArm rightArm rightFoot ${legs}`,
  }),

  seated('bodyBaby_with_Bone_Normal', 22, {
    eyes: 'Eyefrontblinkfb',
    arms: boneArm,
    move: boneSway,
    order: `leftFingers rightFingers leftHand rightHand ${headFirst} dress body rightArm leftArm rightFoot ${legs}`,
  }),
  seated('bodyBabywatchtense_Wid_Bone', 25, {
    eyes: 'Babyst4tense',
    mouth: 0,
    arms: boneArm,
    move: asOne(tenseBob, bob(12, 24, all(bonePieces, { y: -1.4 })), ...bonePieces),
    order: boneBehind,
  }),
  seated('bodyBabysobbing_Bone', 19, {
    eyes: 'Babycrysobing',
    change: sobMouth,
    arms: boneArm,
    move: asOne(sobHeave, bob(9, 18, all(bonePieces, { y: -2.8 })), ...bonePieces),
    order: boneBehind,
  }),
]
