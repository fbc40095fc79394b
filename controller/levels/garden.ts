/*
 * Tells the garden level as a chain of wishes: callbacks for a press or a drop show labels on
 * clips, clips report back under the `story` names, and those reports mostly ask for the next
 * wish. What a wish cannot express, picking flowers and stroking her face, goes through `pressed`,
 * `dropped` and `moved`. All stories are merged into one table by storyOf, so a report name used
 * twice would lose its earlier function. She is shown by `zindle`, `zindle1` and `zindle2` in
 * turn, and game.currentZindle has to move along with them.
 */
import { playSound } from '../../shell/sound'
import { hold, silence } from '../cues'
import { showLevelUp } from '../flow'
import { attachDragObject, carry, getHitPoint, removeDragObject } from '../hand'
import type { BalloonPlace, Level } from '../level'
import { act, hand1Position, labelOf, on, play, rest, see, wake } from '../scene'
import { laugh } from '../spells'
import { game } from '../state'
import { ask, calm, expect, granted } from '../wishes'

/**
 * Child names under `plant` and press names at once. Their number also ends the picking and is the
 * frame that `basketMc` gets afterwards.
 */
const flowers = ['flower1', 'flower2', 'flower3', 'flower4', 'flower5', 'flower6']
const besideStanding: BalloonPlace = [450, 175.9]
/**
 * Counted in mouse moves over her face, not in ticks.
 */
const strokes = 40

/** The garden: a rope, a butterfly, a hedgehog, six flowers and a very dirty puppy. */
export const garden: Level = {
  scene: 'Step1',
  delay: 30,
  laugh: 80,
  zindle: 'zindle',
  cast: {
    awake: ['zindle'],
    asleep: [
      ...['skipingRope', 'netMc', 'basketMc', 'waterCan', 'stickMc', 'dusbinMc', 'plant', 'soilMc'],
      ...['DskipingRope', 'DZindle', 'DwaterCan', 'DbasketMc', 'DnetMc', 'DBone', 'Dflower', 'DstickMc'],
      ...['hitzindle1Place', 'hitFace', 'hitBasket', 'hitDusbinPlace', 'circleHit'],
      ...flowers.map((flower) => `plant.${flower}`),
    ],
    absent: ['zindle1', 'zindle2', 'kebbo', 'kebbo1', 'butterFly', 'butterFly1', 'dgehogMc', 'bathArrw'],
  },

  setUp() {
    // The same array, not a copy: taking a name out of game.flowerArray would also lower
    // flowers.length, against which the picked flowers are counted.
    game.flowerArray = flowers
    hold('natureSND', 'NatureAmbienceOne', true)
  },

  begin: () => ask('wantSkippingRope'),

  wishes: {
    // She sits on her mat and skips rope.
    wantSkippingRope: {
      balloon: [160, 125.8],
      ready: { press: 'skipingRope', hand: 'ropeLbl' },
      take: { from: 'skipingRope', as: 'DskipingRope', hand: 'blank' },
      give: {
        as: 'DskipingRope',
        to: 'zindle',
        then() {
          game.loopCntH = 0
          act('zindle', 'playWithRope')
        },
      },
      story: {
        playWithRopeDone() {
          play('butterFly', 1)
          laugh('zindle', 'laughWithRope', () => {
            silence('swingloopsSND')
            act('zindle', 'ohhTalking')
          })
        },
        flyOnceDone() {
          act('butterFly', 'blank')
          act('butterFly1', 'normal')
        },
        ohhTalkingDone() {
          act('zindle', 'normal')
          game.loopCntH = 0
          ask('pickMe')
        },
      },
    },

    // She wants to be carried to the butterfly.
    pickMe: {
      balloon: [155, 125.8],
      press: {
        on: 'zindle',
        then(press) {
          // Picking her up already grants the wish, so the drop below is `anytime` and doesn't
          // depend on the balloon. The new hint comes after granted(), since granting takes the
          // hint hand away.
          granted()
          act('DZindle', 0)
          carry('DZindle', press)
          act('zindle', 'blank')
          rest('zindle')
          hand1Position('zindle1Lbl')
          wake('hitzindle1Place')
        },
      },
      give: {
        as: 'DZindle',
        to: 'hitzindle1Place',
        anytime: true,
        then() {
          rest('hitzindle1Place')
          // Moods and their sounds follow game.currentZindle. Left on the old clip, which now
          // stands at "blank", her patience would find no step in the ladder.
          game.currentZindle = on('zindle1') ?? null
          wake('zindle1')
          act('zindle1', 'touchBttrFly')
        },
      },
      story: {
        touchBttrFlyDone: () => act('zindle1', 'normal'),
        lookAtBttrFlyDone() {
          act('zindle1', 'normal')
          ask('wantBttrFlyNet')
        },
      },
    },

    // Four swings of the net, and the butterfly gets away.
    wantBttrFlyNet: {
      balloon: besideStanding,
      ready: { press: 'netMc', hand: 'netLbl' },
      take: { from: 'netMc', as: 'DnetMc', hand: 'blank' },
      give: {
        as: 'DnetMc',
        to: 'zindle1',
        then() {
          game.loopCntH = 0
          game.isStickAnim = true
          act('zindle1', 'normalWithNet')
        },
      },
      story: {
        playWithNetDone() {
          game.isStickAnim = false
          act('zindle1', 'disApprNet')
        },
        disApprNetDone() {
          // Taking the net made it invisible in attachDragObject, so it has to be shown again
          // here; it comes back as scenery that takes no presses.
          rest('netMc')
          see('netMc')
          game.isFlyOut = true
          laugh('zindle1', 'laugh', () => {
            act('zindle1', 'normal')
            ask('wantWaterCan')
          })
        },
      },
    },

    // She waters the flowers, and out comes a hedgehog.
    wantWaterCan: {
      balloon: besideStanding,
      ready: { press: 'waterCan' },
      take: { from: 'waterCan', as: 'DwaterCan' },
      give: {
        as: 'DwaterCan',
        to: 'zindle1',
        then() {
          game.loopCntH = 0
          act('zindle1', 'waterAnim')
        },
      },
      story: {
        waterAnimDone() {
          act('zindle1', 'shockAtdgehog')
          act('dgehogMc', 'comeOut')
          rest('waterCan')
          see('waterCan')
        },
        shockAtdgehogDone() {
          // `moved` counts strokes only at exactly this label, and the sobbing loop lasts only
          // while her label starts like this. The wish is `patient` because the mood ladder would
          // otherwise turn "sobbing1" into "tense1".
          act('zindle1', 'sobbing1')
          hold('sobbingSND', 'sobbingSound', true)
          ask('moveHandOver')
        },
      },
    },

    // Her face is stroked until she is calm: see `moved`.
    moveHandOver: {
      balloon: besideStanding,
      ready: { press: 'hitFace', patient: true },
    },

    HandOnDoghead: {
      press: {
        on: 'dgehogMc',
        anytime: true,
        then() {
          // The press is `anytime`, so the hint hand decides whether it counts: comfort() sets
          // this label once she is calm.
          if (labelOf('hand') !== 'hitDogLbl') return
          expect('')
          granted()
          act('dgehogMc', 'outScreen')
          act('zindle1', 'lookDAnim')
        },
      },
      story: {
        goOutAnimDone() {
          act('dgehogMc', 'blank')
          laugh('zindle1', 'laugh1', () => {
            act('zindle1', 'normal')
            ask('wantBasket')
          })
        },
      },
    },

    wantBasket: {
      balloon: besideStanding,
      ready: { press: 'basketMc', hand: 'basketLbl' },
      take: { from: 'basketMc', as: 'DbasketMc', hand: 'blank' },
      give: {
        as: 'DbasketMc',
        to: 'zindle1',
        then() {
          game.loopCntH = 0
          act('zindle1', 'ExpNormalBasket')
          offerFlowers()
          ask('wantFlower')
        },
      },
    },

    // Six flowers, one by one: see `pressed` and `dropped`.
    wantFlower: {
      ready: { patient: true },
      story: {
        lookAtBowlDone() {
          act('zindle1', 'ExpNormalBasket')
          // Reported after each look into the basket. With flowerCnt at 1 to 5 she just goes on
          // holding it; at 6 she laughs, and the basket is then put down.
          if (game.flowerCnt < flowers.length) return
          laugh('zindle1', 'laughBasket', () => act('zindle1', 'dissAppBowl'))
        },
        dissAppBowlDone() {
          see('basketMc')
          act('basketMc', flowers.length)
          rest('basketMc')
          act('zindle1', 'blank')
          game.currentZindle = on('zindle2') ?? null
          wake('zindle2', 'kebbo')
          act('zindle2', 'normal1')
          act('kebbo', 'comeInGrden')
        },
        comeInGrdenDone: () => act('kebbo', 'diggingAnim'),
        noSayingAnimDone() {
          act('zindle2', 'normal1')
          ask('wantKebbo')
        },
      },
    },

    // Kebbo has dug up a bone and is called to her.
    wantKebbo: {
      balloon: besideStanding,
      press: {
        on: 'kebbo',
        then() {
          expect('')
          granted()
          act('zindle2', 'lookJump')
          act('kebbo', 'jumpToOther')
        },
      },
      story: {
        jumpToOtherDone() {
          rest('kebbo')
          act('kebbo', 'blank')
          wake('kebbo1')
          act('kebbo1', 'normal1')
          act('zindle2', 'normal1')
          ask('wantBone')
        },
      },
    },

    // The old bone belongs in the dustbin.
    wantBone: {
      balloon: besideStanding,
      ready: { hand: 'kebboBone' },
      press: {
        on: 'kebbo1',
        then(press) {
          // Not a `take`, because that would hide the pressed thing, and kebbo1 has to stay on
          // stage. carry() makes no sound, hence the click here. The wish stays open until the
          // bone is dropped.
          act('DBone', 0)
          carry('DBone', press)
          playSound('ClickSound')
          act('kebbo1', 'normal2')
          hand1Position('hitDusLbl')
          wake('hitDusbinPlace')
        },
      },
      give: {
        as: 'DBone',
        to: 'hitDusbinPlace',
        then() {
          rest('hitDusbinPlace')
          act('zindle2', 'normal1')
          act('dusbinMc', 1)
          playSound('DustbinSound')
        },
      },
      story: {
        boneGoneDone() {
          act('dusbinMc', 0)
          game.loopCntH = 0
          act('kebbo1', 'normal2')
          laugh('zindle2', 'laughKebbo', () => {
            act('kebbo1', 'normal')
            act('zindle2', 'talking1Anim')
          })
        },
        talking1AnimDone() {
          act('zindle2', 'normal1')
          play('bathArrw', 1)
        },
        bathArrwDone() {
          hold('HighLightSND', 'HighLight', true)
          // expect() instead of ask(), as this wish has no balloon; its press is therefore
          // `anytime`, and the circle is woken only now.
          expect('clickBathroom')
          wake('circleHit')
        },
      },
    },

    // So dirty! Off to the bathroom.
    clickBathroom: {
      press: {
        on: 'circleHit',
        anytime: true,
        then() {
          // Put to rest first, so that another press during the laugh can't set off the ending
          // twice.
          rest('circleHit')
          playSound('DropSound')
          silence('HighLightSND')
          silence('natureSND')
          expect('')
          calm()
          play('bathArrw', 'midUp')
          laugh('zindle2', 'endLaugh', () => {
            play('bathArrw', 'blank')
            showLevelUp()
          })
        },
      },
    },
  },

  /** Flowers can be picked as long as they glow, whatever the balloon shows. */
  pressed(name, press) {
    // Reached only when no wish has served the press. isGlow is false from the moment a flower is
    // picked until it lies in the basket. The picked flower stays invisible, so glowing again
    // later doesn't bring it back.
    if (!game.isGlow || !flowers.includes(name)) return
    attachDragObject('Dflower', `plant.${name}`, press)
    withdrawFlowers()
    wake('hitBasket')
    hand1Position('basketHitLbl')
  },

  dropped(carried, over) {
    // A miss returns with the flower still in hand, so the next press tries again.
    if (carried !== 'Dflower' || labelOf('hand') !== 'basketHitLbl' || !over('hitBasket')) return
    putFlowerIn()
  },

  moved(pointer) {
    const stroking = !game.dragObject && game.nextActionH === 'moveHandOver' && labelOf('bubble') === 'canAct'
    if (!stroking || labelOf('zindle1') !== 'sobbing1' || !getHitPoint(on('hitFace'), pointer)) return
    // One stroke for each mouse move over her face, with no button needed. At 39 nothing happens;
    // the next move makes 40 and calls comfort(), which changes her label, so that later moves
    // fail the check above.
    game.loopCnt++
    if (game.loopCnt >= strokes) comfort()
  },
}

/** All flowers that are left glow and can be picked. */
function offerFlowers(): void {
  game.isGlow = true
  hold('HighLightSND', 'HighLight', true)
  wake('plant')
  const plant = on('plant')
  // wake() has just made the plant take presses as a whole. Without this, done after it, a press
  // would name the plant and not a flower.
  if (plant) plant.mouseChildren = true
  for (const flower of game.flowerArray) {
    act(`plant.${flower}`, 1)
    wake(`plant.${flower}`)
  }
}

function withdrawFlowers(): void {
  game.isGlow = false
  silence('HighLightSND')
  for (const flower of game.flowerArray) {
    act(`plant.${flower}`, 0)
    rest(`plant.${flower}`)
  }
}

function putFlowerIn(): void {
  removeDragObject()
  calm()
  hand1Position('blank')
  rest('hitBasket')
  // Counted before the baskets are drawn and before the check below: the third flower shows frame
  // 3 and offers the rest again, while the sixth makes 6 < 6 false and grants the wish.
  game.flowerCnt++
  game.loopCntH = 0
  act('zindle1', 'lookAtBowl')
  // She looks into one basket and then holds another: both show as many flowers.
  for (const basket of ['baby', 'basketbaby']) act(`zindle1.${basket}.basketMc`, game.flowerCnt)
  if (game.flowerCnt < flowers.length) {
    offerFlowers()
    return
  }
  game.showBubble = false
  granted()
}

/** Stroked long enough: she smiles again, and now the hedgehog wants to be seen off. */
function comfort(): void {
  act('zindle1', 'normal')
  silence('sobbingSND')
  rest('hitFace')
  // Granting comes before the new hint and the new expectation, so that it closes the stroking and
  // not what follows.
  granted()
  wake('dgehogMc')
  hand1Position('hitDogLbl')
  expect('HandOnDoghead')
}
