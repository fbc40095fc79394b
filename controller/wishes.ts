import type { BalloonPlace, Level, Wish } from './level'
import { act, hand1Position, on, play, wake } from './scene'
import { game } from './state'

/** Zindle and her friend wish in the same way, each with her own balloon and her own patience. */
const zindle = {
  wish: 'nextActionH',
  owed: 'showBubble',
  ticks: 'bubbleCnt',
  calm: 'isWaitingH',
  waited: 'waitingTimeH',
  balloon: 'bubble',
} as const
const friend = {
  wish: 'nextActionF',
  owed: 'showBubbleF',
  ticks: 'bubbleCntF',
  calm: 'isWaitingF',
  waited: 'waitingTimeF',
  balloon: 'bubbleF',
} as const
type Who = typeof zindle | typeof friend

const beforeBalloon = 30

let level: Pick<Level, 'wishes' | 'friendWishes'> = { wishes: {} }

/** The wishes of the level that is played now. */
export function learnWishes(of: Pick<Level, 'wishes' | 'friendWishes'>): void {
  level = of
}

const wishOf = (who: Who): Wish | undefined => (who === zindle ? level.wishes : level.friendWishes)?.[game[who.wish]]

/** Zindle wishes for something: her balloon will show it. */
export const ask = (wish: string): void => askAs(zindle, wish)
export const friendAsks = (wish: string): void => askAs(friend, wish)

function askAs(who: Who, wish: string): void {
  game[who.wish] = wish
  game[who.owed] = true
  soothe(who)
  placeBalloon(who, wishOf(who)?.balloon)
}

/** The next thing to do is plain without a balloon. */
export function expect(wish: string): void {
  game.nextActionH = wish
}

function placeBalloon(who: Who, place?: BalloonPlace): void {
  const balloon = on(who.balloon)
  if (!place || !balloon) return
  const [x, y, scaleX = 1, scaleY = 1] = place
  balloon.place({ x, y, scaleX, scaleY })
}

function soothe(who: Who): void {
  game[who.calm] = true
  game[who.waited] = 0
}

/** Her patience isn't tried any longer. */
export const calm = (): void => soothe(zindle)

/** The wish is granted: balloon and hint hand go. */
export function granted(): void {
  close(zindle)
}

export function friendGranted(): void {
  close(friend)
}

function close(who: Who): void {
  soothe(who)
  act(who.balloon, 0)
  hand1Position('blank')
}

/** One tick towards the balloon that is owed. */
export const popBalloon = (): void => pop(zindle)
export const popFriendBalloon = (): void => pop(friend)

function pop(who: Who): void {
  const balloon = on(who.balloon)
  if (!game[who.owed] || game[who.wish] === '' || balloon?.frame !== 0) return
  game[who.ticks]++
  if (game[who.ticks] < beforeBalloon) return
  game[who.ticks] = 0
  game[who.owed] = false
  act(`${who.balloon}.hint`, game[who.wish])
  play(who.balloon, 1)
}

const grown = (who: Who): boolean => on(who.balloon)?.label === 'canAct'

/** The balloon has grown: now the wish can be granted, and patience begins to run out. */
export const actHintH = (): void => ready(zindle)
export const actHintF = (): void => ready(friend)

function ready(who: Who): void {
  const { press = [], hand, patient, then } = wishOf(who)?.ready ?? {}
  if (!patient) {
    game[who.calm] = false
    game[who.waited] = 0
  }
  wake(...[press].flat())
  if (hand) hand1Position(hand)
  then?.()
}

/** The wish that a press can serve now, hers before her friend's, if this part of it fits. */
export function servedBy<Part extends 'take' | 'press' | 'give'>(
  part: Part,
  fits: (part: NonNullable<Wish[Part]>) => boolean,
): { wish: NonNullable<Wish[Part]>; close: () => void } | undefined {
  for (const who of [zindle, friend]) {
    const served = wishOf(who)?.[part] as NonNullable<Wish[Part]> | undefined
    if (!served || !fits(served)) continue
    if (('anytime' in served && served.anytime) || grown(who)) return { wish: served, close: () => close(who) }
  }
  return undefined
}
