/*
 * Builds the clips of what the standing girl does: reaching for the butterfly, using the net, the
 * stick and the watering can, taking fright, saying no and looking at Kebbo. Most start from a
 * list of bearings, which says how she leans from frame to frame; posture and acting turn it into
 * movement, and hands and things held are keyed on the same frames. Actions tie sounds and
 * messages to single frames. The net and the can repeat by counting in the shared game.loopCntH,
 * which both set back to 0 when they finish.
 */
import { done } from '../../controller/callbacks'
import { cues, hush, loop, putBack, say, send, tell } from '../../controller/cues'
import { act } from '../../controller/scene'
import { game } from '../../controller/state'
import { shortWay } from '../../library/limb'
import { carried, mergeChanges } from '../../library/puppet'
import { at, cut, key, type LayerSheet, type Place, part, type Sheet, stop } from '../../library/sheet'
import type { Key } from '../../platform/track'
import { acting, armOf, type Bearing, follow, gliding, handDown, handWay, leaning, posture, upright } from './posture'
import { bob, type Changes, eyesFor, type Piece, restOf, type Shifts, standing, talking } from './standing'

/**
 * Puts the eyes, as one layer name, in front of the rest. Orders with firstEye and secondEye place
 * the two separately and do not use this.
 */
const eyesInOrder = (order: string) => `eyes ${order}`
/**
 * The back arm lies behind dress and body here; clips that need it in front write their own order.
 */
const underEyes = 'hair lips face frontHand frontForearm frontArm dress body backHand backForearm backArm legs'

/** She bends down to the butterfly, and it flies away. */
function reachesForButterfly(): Sheet {
  // A bearing starts with its frame and ends with an optional ease. The hand's way below uses the
  // same frames and eases, so that the reach and the lean arrive together.
  const bearings: Bearing[] = [
    [8, -39.3, -67.8, -7.7, 1],
    [10, -39.3, -67.8, -7.7],
    [15, -42.9, -54.8, -10.9, -0.5],
    [22, -10.2, -67.8, 2.6, 0.4],
    upright(31, 1),
  ]
  // Worked out separately because the eyes are layers of their own here and need the same lean to
  // stay on the face.
  const move = posture(...bearings)
  // She holds still from 8 to 10, and on 10 the butterfly is sent off. The eyes look down up to 21
  // and ahead from 22, without a gap or an overlap.
  return standing('Babystnd34_catchbutterfly', 32, {
    ...acting(
      bearings,
      handWay(
        'back',
        bearings,
        [8, -106.4, 74.3, 83, 1],
        [10, -106.4, 74.3, 83],
        [15, -104.4, 66.1, 106, -0.5],
        [22, -97.8, 66.9, 95, 0.4],
        handDown('back', 31, 1),
      ),
      { lips: { keys: talking([8, 1], [31, 0]) } },
    ),
    order: eyesInOrder(underEyes),
    with: {
      eyes: [
        ...eyesFor('down', { on: [0, 21], pose: 0, keys: [cut(15, { run: 3 })] }, move),
        ...eyesFor('ahead', { on: [22, 31], keys: [cut(31, { pose: 0 })] }, move),
      ],
    },
    actions: {
      8: say('VazoroDuzidarorur'),
      10: send('butterFly1', 'flyOutAnim'),
      31: tell('touchBttrFlyDone'),
    },
  })
}

/**
 * The constant type keeps the two names as literals, not plain strings, when they are handed on as
 * a side.
 */
const sides = ['front', 'back'] as const

/** Something held in both hands goes its way, and hands and arms go with it, from wherever she leans. */
function bothHandsOn(
  held: Changes,
  thing: Place,
  bearings: Bearing[],
  ways: [frame: number, where: Place, ease?: number][],
): Changes {
  // Turns a place into bare numbers that gliding can work on. The skewY is left out, so the
  // thing's turn is followed through skewX alone.
  const values = ({ x = 0, y = 0, skewX = 0 }: Place) => [x, y, skewX]
  // Frame 0 is the thing's own place, so the ways list the later stops only.
  const way = gliding([
    [0, values(thing)],
    ...ways.map(([frame, where, ease]): [number, number[], number?] => [frame, values(where), ease]),
  ])
  // The arms are followed up to the last stop; ways must therefore hold at least one.
  const last = ways[ways.length - 1][0]
  // The held places and poses come first, then the keys worked out for either arm are merged in.
  return mergeChanges(
    held,
    ...sides.map((side) => {
      const limb = armOf(side, held)
      // The function given here answers where the hand is at a frame. The lean is passed as well,
      // because the shoulder moves with the body while the hand stays on the thing.
      return follow(side, limb, bearings, last, (frame) => {
        const [x, y, skewX] = way(frame)
        // Moves the hand as if it were fastened to the thing: what the thing has shifted and
        // turned since its first place, the hand does too.
        return carried(limb.end, thing, { x, y, skewX })
      })
    }),
  )
}

/**
 * The net's clips start from this place, and the two in which she keeps the net come back to it,
 * so one can follow another without a jump.
 */
const netUp = at(-27.3, -105.6, 1.138, 1.138, 0, -28.2, 151.8)
/** She holds the butterfly net up. */
const netArms: Changes = {
  frontHand: { place: at(-41.1, 10.6, 1.204, 1.173, 0, 22, -158), pose: 15 },
  frontForearm: { place: at(-9.3, 44.9, 1.094, 1.05, 0, 128.7, -47.5, -0.2, -24.9) },
  frontArm: { place: at(41.3, 37.9, 1.082, 1.229, 0, 93.2, -86.8, -0.1, -26.8) },
  backHand: { place: at(-53.3, -11.3, 1.144, 1.144, 0, -34.7, -34.7), pose: 15 },
  backForearm: { place: at(-87.5, 39, 0.994, 1.216, 0, -153.1, 27.7, -1.9, -25.4) },
  backArm: { place: at(-32.2, 38.6, 0.942, 1.063, 0, 91.1, 85.5, 0.1, -25.4) },
}
/**
 * Both hands lie in front of the net and the back forearm behind it; the net in turn covers the
 * face.
 */
const netOrder =
  'frontHand frontForearm frontArm backHand net backForearm firstEye secondEye hair lips face dress body backArm legs'

/**
 * How far the pieces shift at the height of the bob. The legs have no entry and stay planted.
 */
const watchingNet: Shifts = {
  firstEye: { x: 1.5, y: -3.4, skewX: 1.3, skewY: 1.3 },
  secondEye: { x: 1.5, y: -2, skewX: 1.3, skewY: 1.3 },
  hair: { x: 2.4, y: -2.8, skewX: 1.3, skewY: 1.3 },
  lips: { x: 0.4, y: -3.1, skewX: 1.3, skewY: 1.3 },
  face: { x: 1.9, y: -3, rotation: 1.3 },
  frontHand: { x: 1.2, y: -1.9 },
  frontForearm: { y: -1.6 },
  frontArm: { y: -1 },
  backHand: { x: 1.3, y: -2.2 },
  backForearm: { y: -1.5 },
  dress: { y: -1, scaleY: 0.01 },
  body: { y: -1, scaleY: 0.01 },
  backArm: { y: -1 },
}

/**
 * A swing up, a blow down and back to the start, repeated under the control of the last frame.
 */
function swingsNet(): Sheet {
  const bearings: Bearing[] = [[9, 11.7, -83.8, 4.2, 1], [16, -37.7, -68, -12.9], upright(24, 1)]
  const up = { x: 48.7, y: -126.9, skewX: -6, skewY: 174 }
  const down = { x: -92.8, y: -49.9, skewX: -55.1, skewY: 124.9 }
  // The last key needs position and skews alone, since the scale of the net does not change during
  // the swing.
  const { x, y, skewX, skewY } = netUp
  // The same stops, frames and eases as the net's own keys below. If one list changes and the
  // other does not, the hands slide off the handle.
  const swung = bothHandsOn(netArms, netUp, bearings, [
    [9, up, 1],
    [16, down],
    [24, netUp, 1],
  ])
  // Frame 24 has everything back at its start, and the frames up to 31 are a pause before the next
  // swing.
  return standing('Babystnd_Try_to_', 32, {
    looks: 'up',
    lips: 1,
    order: netOrder,
    ...acting(bearings, swung),
    with: {
      net: part('Mc_Net', netUp, { keys: [key(9, up, 1), key(16, down), key(24, { x, y, skewX, skewY }, 1)] }),
    },
    actions: {
      0: hush('BCaughtSND'),
      9: say('ButterflyCaught', 'BCaughtSND'),
      31: () => {
        hush('BCaughtSND')
        // Counts finished swings. Starting from 0, the counts 1, 2 and 3 ask for the holding clip
        // again, and the fourth swing ends the game.
        game.loopCntH++
        if (game.loopCntH < 4) {
          act('zindle1', 'normalWithNet')
          return
        }
        // The watering can counts in the same field, so a number left over here would cut its
        // pouring short.
        game.loopCntH = 0
        done('playWithNetDone')
      },
    },
  })
}

/** She lowers the net in both hands until it is gone: it lies on its table again. */
function putsNetAway(): Sheet {
  // Two stops on the way down: the first at frame 5, the second where the net has faded out.
  const low = { x: -63.4, y: -11.2, skewX: -64.2, skewY: 115.8 }
  const lowest = { x: -77.8, y: 26.6, skewX: -78.6, skewY: 101.4 }
  // The net is gone at 7, and her arms are at rest at 10, the last frame.
  const [gone, down] = [7, 10]
  // No bearings: she stands straight, and only the arms move.
  const held = bothHandsOn(
    netArms,
    netUp,
    [],
    [
      [5, low],
      [gone, lowest],
    ],
  )
  // A piece without keys gives an empty list, so the callers can add to it freely.
  const keysOf = (piece: Piece): Key[] => held[piece]?.keys ?? []
  // Follows the net down first, then adds the resting place at frame 10. The place where the piece
  // starts is handed to shortWay too, as the angles are compared with it.
  const toRest = (piece: Piece): Key[] =>
    shortWay(netArms[piece]?.place ?? {}, [...keysOf(piece), key(down, restOf(piece), 0.4)])
  /** Her back arm lies over the dress while she holds the net, and behind it afterwards. */
  const overDress = (piece: Piece, what: string, pose: number): LayerSheet =>
    part(what, netArms[piece]?.place, { pose, on: [0, gone], keys: keysOf(piece) })
  // Down there her back hand is seen from its other side.
  const { x, y, skewX = 0 } = keysOf('backHand').at(-1)?.changes ?? {}
  // From frame 8 skewY is 180 less than skewX, which shows the hand mirrored at the same spot; it
  // then glides to rest by 10.
  const turned = [cut(gone + 1, { x, y, skewX, skewY: skewX - 180 }), key(down, restOf('backHand'), 0.4)]
  // Begins one frame after the layers over the dress end, so the hand is neither doubled nor
  // missing for a frame.
  const behindDress = { on: [gone + 1, down] as [number, number] }
  // heldHand and heldForearm stand near the front of the order, the real backHand and backForearm
  // behind the dress: that is how the arm changes sides at frame 8. The net goes back to its table
  // on 7, when it has become invisible in her hands.
  return standing('Babystnd_Net_Dis', 11, {
    order: `frontHand heldHand heldForearm frontForearm frontArm net eyes hair lips face dress backHand backForearm body backArm legs`,
    change: {
      ...held,
      frontHand: { ...held.frontHand, keys: [...toRest('frontHand'), cut(gone + 1, { pose: 0 })] },
      frontForearm: { ...held.frontForearm, keys: toRest('frontForearm') },
      frontArm: { ...held.frontArm, keys: toRest('frontArm') },
      backArm: { ...held.backArm, keys: toRest('backArm') },
      backHand: { ...held.backHand, ...behindDress, pose: 8, keys: shortWay({ skewX, skewY: skewX - 180 }, turned) },
      backForearm: { ...held.backForearm, ...behindDress, keys: toRest('backForearm') },
      lips: { pose: 1, keys: talking([2, 0]) },
    },
    with: {
      heldHand: overDress('backHand', 'bpaw', 15),
      heldForearm: overDress('backForearm', 'bhand1', 0),
      net: part('Mc_Net', netUp, { on: [0, gone], keys: [key(5, low), key(gone, { ...lowest, alpha: 0 })] }),
      eyes: [...eyesFor('up', { on: [0, 1] }), ...eyesFor('ahead', { on: [2, 10], run: 2 })],
    },
    actions: { 7: putBack('netMc'), 10: cues(stop, tell('disApprNetDone')) },
  })
}

/** One blow on the ground drives the hedgehog out. */
function strikesWithStick(): Sheet {
  // She draws back by 7, strikes until 15, stays bent from 22 to 27 and straightens up by 32.
  const bearings: Bearing[] = [
    [7, 14, -80, 6.5, 1],
    [11, -20, -72, -4],
    [15, -48, -58, -10.4, 0.3],
    [22, -38, -62, -8.3],
    [27, -38, -62, -8.3],
    upright(32, 1),
  ]
  // The stick's place before the swing; keys that leave out a trait leave that trait as it is.
  const stick = at(-33.1, 65.3, 1.764, 1.764, -21.7)
  // The stick is lowest at 15, at y 188.6. The sound comes a frame earlier and the hedgehog is
  // sent off at 17, after the blow. The hand opens at 28 while the stick fades, and the stick is
  // put back at 31, when it can no longer be seen.
  return standing('Babystnd_Hittingthestick', 33, {
    looks: 'ground',
    order:
      'frontHand stick firstEye secondEye hair lips face frontForearm frontArm dress body backHand backForearm backArm legs',
    ...acting(
      bearings,
      handWay(
        'front',
        bearings,
        [7, 20, 40, -40, 1],
        [13, -30, 92, -30],
        [15, -28, 112, -20, 0.3],
        [22, -26, 96, -25],
        [27, -26, 96, -25],
        handDown('front', 32, 1),
      ),
      {
        frontHand: { pose: 15, keys: [cut(28, { pose: 0 })] },
        lips: { pose: 3, keys: talking([7, 2], [27, 0]) },
      },
    ),
    with: {
      stick: part('mc_stick', stick, {
        keys: [
          key(7, { x: -6, y: -2.8 }, 1),
          key(11, { x: -46.8, y: 68.8, rotation: -60 }),
          key(13, { x: -48.9, y: 135.8, rotation: -85 }, 0.3),
          key(15, { x: -36.5, y: 188.6, rotation: -98.1 }),
          key(22, { x: -48.3, y: 144.4, rotation: -88 }),
          key(27),
          key(31, { rotation: -63.4, alpha: 0 }, 1),
        ],
      }),
    },
    actions: {
      14: say('StickHitSound'),
      17: send('dgehogMc', 'outScreen'),
      31: putBack('stickMc'),
      32: tell('stickHitAnimDone'),
    },
  })
}

/**
 * What is carried along with the can is reckoned from this place, so moving it shifts the hands as
 * well.
 */
const canHeld = at(-51.9, 107.8, 1.749)
/**
 * The back hand and forearm are missing here: while she holds the can they are layers of their
 * own, in front of the dress.
 */
const canArms: Changes = {
  frontHand: { place: at(-1.8, 54.5, 1.204, 1.173, 0, -30.4, 149.6, -0.5, -13.5), pose: 15 },
  frontForearm: { place: at(46, 89.3, 1.094, 1.211, 0, 122.6, -56.6, -0.2, -24.9), pose: 1 },
  frontArm: { place: at(34, 28.7, 1.082, 1.229, 0, -2.4, 177.6, -0.1, -26.8) },
  backArm: { place: at(-28.1, 31.6, 0.942, 1.063, 0, 48.2, 42.6, 0.1, -25.4) },
}

/** Three times she pours; then the can is back in the grass. */
function waters(): Sheet {
  const tipped: Bearing = [9, -45.1, -72.4, -8.7, 1]
  const deep: Bearing = [19, -60.1, -69, -15.9]
  // The lean at 29 equals the one at 9. The clip jumps from 29 back to 9, and a difference would
  // show as a jerk.
  const bearings: Bearing[] = [tipped, deep, [29, -45.1, -72.4, -8.7], upright(39, 1)]
  const move = posture(...bearings)
  const pour = { x: -69.1, y: 130.1, rotation: -21.4 }
  // During the pour the can moves 16.5 to the right and tips by a further 1.5, then returns to
  // pour by 29.
  const pourOn = { x: -52.6, y: 128.8, rotation: -22.9 }
  // Where her back hand lies on the can. It serves as the place of the layer and as the start for
  // carrying it along.
  const holdsOn = at(-67.6, 104.6, 1.144, 1.144, -0.2)
  const backForearm = at(-64.7, 51.8, 0.994, 1.1, 0, 15, 14.2, -1.9, -25.4)
  /** A piece that goes along with the can. */
  const along = (place: Place): Key[] => [
    key(9, carried(place, canHeld, pour), 1),
    key(19, carried(place, canHeld, pourOn)),
    key(29, carried(place, canHeld, pour)),
  ]
  // Takes the first three bearings and leaves out the upright one, because home supplies the key
  // for frame 39.
  const leaned = (place: Place): Key[] =>
    bearings.slice(0, 3).map((bearing) => key(bearing[0], leaning(place, bearing), bearing[4]))
  // The scale and the registration point are included, as the pieces holding the can differ from
  // the resting ones in these too.
  const home = (piece: Piece): Key => {
    const { x, y, scaleX, scaleY, skewX, skewY, regX, regY } = restOf(piece)
    return key(39, { x, y, scaleX, scaleY, skewX, skewY, regX, regY }, 1)
  }
  // Joins the way with the can to the way home. The keys already contain the lean or the path of
  // the can, which is why the piece is marked alone next to the move given to the whole girl.
  const held = (piece: Piece, way: (place: Place) => Key[]) => {
    const change = canArms[piece]
    // A piece that canArms does not list starts from its resting place.
    const place = change?.place ?? restOf(piece)
    return { ...change, alone: true as const, keys: shortWay(place, [...way(place), home(piece)]) }
  }
  // The fixed gap of 184.2 keeps the stream's shape while it turns: a skewX of 47.8 gives -136.4,
  // which is the pair the water layer starts with.
  const stream = (x: number, y: number, scaleY: number, skewX: number, regX: number, regY: number): Place => ({
    x,
    y,
    scaleY,
    skewX,
    skewY: skewX - 184.2,
    regX,
    regY,
  })
  const frontHand = held('frontHand', along)
  // Goes in after the keys for 9, 19 and 29 and before the one for 39, so that the frames stay in
  // order. At 34 the can has faded, and the hand opens.
  frontHand.keys.splice(3, 0, cut(34, { pose: 0 }))
  const frontForearm = held('frontForearm', leaned)
  // The picture changes on the last frame, when the forearm has reached its resting place.
  frontForearm.keys.push(cut(39, { pose: 3 }))
  return {
    ...standing('Babystnd34_Drop_Water', 40, {
      move,
      order:
        'eyes hair lips face frontHand frontForearm frontArm canHand canForearm water can dress backHand backForearm body backArm legs',
      change: {
        frontHand,
        frontForearm,
        frontArm: held('frontArm', leaned),
        backArm: held('backArm', leaned),
        backHand: {
          on: [35, 39],
          alone: true,
          keys: [cut(35, { x: -67.1, y: 103 }), key(39, { x: -70.9, y: 102 }, 0.5)],
        },
        backForearm: {
          on: [35, 39],
          alone: true,
          keys: [cut(35, { x: -48.6, y: 73.8 }), key(39, { x: -43.7, y: 74.9 }, 0.5)],
        },
      },
      with: {
        eyes: [
          ...eyesFor('can', { on: [0, 38], keys: [cut(29, { run: 0 })] }, move),
          ...eyesFor('ahead', { on: [39, 39] }),
        ],
        canHand: part('bpaw', holdsOn, {
          pose: 6,
          on: [0, 34],
          keys: [...along(holdsOn), key(34, { x: -67.1, y: 103 }, 0.5)],
        }),
        canForearm: part('bhand1', backForearm, {
          pose: 3,
          on: [0, 34],
          keys: [...leaned(backForearm), key(34, { x: -50, y: 72, skewX: 30, skewY: 29 }, 0.5)],
        }),
        water: part('waterflow_side', at(-136, 129, 2.44, 9.938, 0, 47.8, -136.4, 10.3, -6.9), {
          on: [9, 29],
          run: 0,
          keys: [
            cut(9, { run: 5 }),
            key(19, { ...stream(-120.4, 127.3, 9.54, 38.2, 10.2, -6.8), run: 15 }),
            key(29, { ...stream(-136, 129, 9.938, 47.8, 10.3, -6.9), run: 5 }),
          ],
        }),
        can: part('mc_wateringcan', canHeld, {
          keys: [
            key(9, pour, 1),
            key(19, pourOn),
            key(29, pour),
            key(34, { x: -37.6, y: 121.3, rotation: 0, alpha: 0 }, 1),
          ],
        }),
      },
      labels: { loopMid: 9 },
      actions: {
        8: loop('WaterflowSound', 'waterflowSND'),
        // Frames 9 to 29 are one pour. The counts 1 and 2 jump back to the label at 9, and the
        // third lets the clip run on, so she pours three times. The sound starts at 8, before the
        // label, and so is not started again with each round.
        29: (clip) => {
          game.loopCntH++
          if (game.loopCntH < 3) {
            clip.playFrom('loopMid')
            return
          }
          // Back to 0 for the next user of the shared counter, the net included.
          game.loopCntH = 0
          // hush gives back an action, which is called here with the clip because this code runs
          // inside an action of its own.
          hush('waterflowSND')(clip)
        },
        33: putBack('waterCan'),
        39: tell('waterAnimDone'),
      },
    }),
  }
}

/** A leg of its own, so that it can be lifted. */
const legPiece = (what: string, pose: number, place: Place, up: Place, lifted: Place, ease?: number): LayerSheet => {
  // Gathers the resting values of just those traits that were changed on the way up, so the leg
  // returns in full. For the first leg these are x, y, both skews and scaleY, which goes from 1.35
  // back to 1.33.
  const back = Object.fromEntries(
    Object.keys({ ...up, ...lifted }).map((trait) => [trait, place[trait as keyof Place] ?? 0]),
  )
  // The bare keys at 7 and 34 hold the leg before the jump and while it is lifted. An empty up
  // holds it until 12, so that leg moves from 12 to 17 alone. The frames 7, 34 and 42 are those of
  // the bearings in isStartled.
  return part(what, place, {
    pose,
    keys: [key(7), key(12, up), key(17, lifted), key(34), key(42, back, ease)],
  })
}

/**
 * She shrinks back, jumps up with both hands raised, stays so until 34 and calms down by 42.
 */
function isStartled(): Sheet {
  const bearings: Bearing[] = [
    [7, -11.8, -57.5, -7.1, -0.37],
    [15, 16.4, -83.2, 8.4, 1],
    [22, 2.3, -83.8, 3.2, 1],
    [29, 16.4, -83.2, 8.4],
    [34, 16.4, -83.2, 8.4],
    upright(42, 1),
  ]
  // The order ends with lifted where other clips have legs: the legs are drawn from four separate
  // parts so that they can move. Lips and cry start at 7 together with the jolt, and the end is
  // reported at 49, after a short stand.
  return standing('Babystnd_Shock_', 50, {
    looks: 'ground',
    ...acting(
      bearings,
      handWay('back', bearings, [7, -78, 92, 10], [15, -58, 34, 150, 1], [34, -58, 34, 150], handDown('back', 42, 1)),
      handWay(
        'front',
        bearings,
        [7, 62, 106, -10],
        [15, 108, 66, -75, 1],
        [34, 108, 66, -75],
        handDown('front', 42, 1),
      ),
      { lips: { keys: talking([7, 8], [42, 0]) } },
    ),
    order:
      'firstEye secondEye hair lips face frontHand frontForearm frontArm dress body backHand backForearm backArm lifted',
    with: {
      lifted: [
        legPiece(
          'babylegLsdsd',
          4,
          at(7, 207.2, 1.33, 1.33, 0, 16.7, 16.7),
          { x: 18.6, y: 197.2, skewX: -27.3, skewY: -27.3 },
          { x: 33.3, y: 206.4, skewX: -8, skewY: 0.9, scaleY: 1.35 },
          1,
        ),
        legPiece(
          'B_leg2copysdsd',
          0,
          at(7.1, 155.8, 1.052, 1.054, 0, -8.9, -10.4, -9.3, -28.6),
          { x: -4.7, y: 151.4, skewX: -35.8, skewY: -37.3 },
          { x: 17, y: 156.8, skewX: -25.5, skewY: -21.4, scaleY: 1.06 },
          1,
        ),
        part('babylegLsdsd', at(-48.5, 204, 1.291, 1.293, 0, 16.3, 19.6), { pose: 3 }),
        legPiece(
          'B_leg2copysdsd',
          0,
          at(-48.4, 151.6, 1.085, 1.086, 0, -9.2, -10.7, -9.3, -28.4),
          {},
          { x: -30.9, y: 144.2, skewX: 8.9, skewY: 4.6, scaleY: 1.14 },
        ),
      ],
    },
    actions: { 7: say('ShockSound'), 49: tell('shockAtdgehogDone') },
  })
}

/** No, Kebbo! Her raised hand wags. */
function saysNo(): Sheet {
  // The lean is the same at 10 and 45, so she stays bent for as long as the hand wags.
  const bearings: Bearing[] = [[10, -26.1, -73.2, -4.1], [45, -26.1, -73.2, -4.1], upright(55)]
  const move = posture(...bearings)
  // The last beat falls on 45, the frame where the lean and the arm start to go back.
  const beats = [16, 22, 27, 33, 39, 45]
  // The turn alternates between 76 on even beats and 102.4 on odd ones. The hand arrives at frame
  // 10 with 102.4, so the first beat already moves it, and the sixth ends at 102.4 again.
  const wag = beats.map((frame, beat): Key => {
    const turn = beat % 2 ? 102.4 : 76
    return key(frame, { skewX: turn, skewY: turn })
  })
  // Guides the arm to the raised place and holds it there; the wagging itself is done by the
  // separate hand layer.
  const arm = handWay('back', bearings, [10, -112, 58, 60, -0.31], [45, -112, 58, 60], handDown('back', 55))
  // The usual hand shows on frames 0 to 3 and 50 to 55, the wagging one on 4 to 49, so there is
  // one hand at a time. The wagging layer takes a place next to backHand in the order, which keeps
  // it at the same depth.
  return standing('Babystnd34_Getshock', 56, {
    wears: 'homeToo',
    ...acting(bearings, arm, {
      backHand: {
        on: [
          [0, 3],
          [50, 55],
        ],
      },
      lips: { keys: talking([10, 13], [55, 0]) },
    }),
    order: eyesInOrder(underEyes).replace('backHand', 'wagging backHand'),
    with: {
      eyes: [...eyesFor('feet', { on: [0, 54] }, move), ...eyesFor('ahead', { on: [55, 55], run: 0 })],
      wagging: part('bpaw', at(-85, 88, 1.144, 1.144, 0, 28.2, 28.2, -10.2, -10.9), {
        pose: 20,
        on: [4, 49],
        keys: [
          key(4),
          key(10, { x: -112, y: 58, skewX: 102.4, skewY: 102.4 }, -0.31),
          ...wag,
          key(49, { x: -98, y: 72, skewX: 46.1, skewY: 46.1 }),
        ],
      }),
    },
    actions: { 10: say('NoSound'), 55: tell('noSayingAnimDone') },
  })
}

function looksAtKebbo(): Sheet {
  // Frame 7 is also where the eyes change over to Kebbo, and 16 is the last frame.
  const bearings: Bearing[] = [[7, -8.6, -66.7, -3.4, -0.3], upright(16, 1)]
  const move = posture(...bearings)
  // Both eye layers get the move, so they stay on the face as she leans. No actions are set: this
  // clip reports nothing when it ends.
  return standing('Babystnd34_Look_at_Kebbo', 17, {
    wears: 'homeToo',
    move,
    order: eyesInOrder(underEyes),
    with: {
      eyes: [
        ...eyesFor('ahead', { on: [0, 6], run: 0 }, move),
        ...eyesFor('kebbo', { on: [7, 16], run: 0, keys: [cut(7, { run: 7 }), cut(16, { run: 0 })] }, move),
      ],
    },
  })
}

/**
 * The clip of her standing with the net raised is written out here, as it needs a bob and no
 * bearings. The net is not a piece of her, so the bob does not move it; its own keys rise to frame
 * 11 and return to netUp at 23, in time with her.
 */
export const standingActions: Sheet[] = [
  reachesForButterfly(),
  standing('Babystnd_Normal', 24, {
    looks: 'up',
    lips: 1,
    order: netOrder,
    change: netArms,
    move: bob(11, 23, watchingNet),
    with: {
      net: part('Mc_Net', netUp, {
        keys: [
          key(11, { x: -24.9, y: -108.1, skewX: -27.2, skewY: 152.8 }),
          key(23, { x: -27.3, y: -105.6, skewX: -28.2, skewY: 151.8 }),
        ],
      }),
    },
  }),
  swingsNet(),
  putsNetAway(),
  strikesWithStick(),
  waters(),
  isStartled(),
  saysNo(),
  looksAtKebbo(),
]
