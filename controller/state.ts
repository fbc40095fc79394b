import type { Clip } from '../platform/clip'
import type { SoundHandle } from '../platform/sounds'

type Sound = SoundHandle | null

/** What every level and every welcome screen begin with. */
const start = () => ({
  canShow: false,
  orderWait: 0,
  setting_open: false,

  /** The carried picture that follows the pointer. */
  dragObject: null as Clip | null,
  /** Presses reach the things of the scene. */
  canPick: false,
  /** The big hand follows the pointer on desktops. */
  showHand: true,

  /** What Zindle wishes for; '' for nothing. */
  nextActionH: '',
  /** Her balloon is owed; ticks that it has waited. */
  showBubble: false,
  bubbleCnt: 0,
  /** Her patience isn't tried; ticks that it has been. */
  isWaitingH: true,
  waitingTimeH: 0,
  currentZindle: null as Clip | null,
  /** The same for her friend. */
  nextActionF: '',
  showBubbleF: false,
  bubbleCntF: 0,
  isWaitingF: true,
  waitingTimeF: 0,
  currentFriend: null as Clip | null,

  isHappy: false,
  happyCnt: 0,

  // Passes of looping clips, counted by the clips themselves.
  loopCntH: 0,
  loopCntB: 0,
  loopCnt: 0,
  loopCntF: 0,
  clapCnt: 0,
  shmpCount: 0,

  // The garden.
  flowerCnt: 0,
  isGlow: false,
  isStickAnim: false,
  isFlyOut: false,
  flowerArray: [] as string[],

  // The bathroom.
  actBrush: false,
  isCan: false,
  isCan1: false,
  isCan2: false,
  isAlpha: false,
  alphaCnt: 0,
  isAlpha1: false,
  alphaCnt1: 0,
  zindleLaugh: false,
  glowArray: ['tw1', 'tw2', 'tw3', 'tw4'],
  bowlCnt: 0,
  isFoamApply: false,
  cond1: 0,
  cond2: 0,
  cond3: 0,

  // Home, shop and dog house.
  isZoomHome: false,
  isGoOnCheer: false,
  isBarkFrame: false,
  isLast: false,
  isFirstDrill: false,
  isFirstActivity: false,
})

const sounds = () => ({
  laughSND: null as Sound,
  clapSND: null as Sound,
  natureSND: null as Sound,
  HighLightSND: null as Sound,
  WatchSND: null as Sound,
  tensedSND: null as Sound,
  sobbingSND: null as Sound,
  ftenseSND: null as Sound,
  fsobbingSND: null as Sound,
  tapSND: null as Sound,
  showerSND: null as Sound,
  swingloopsSND: null as Sound,
  boneSND: null as Sound,
  talkSND: null as Sound,
  goodSND: null as Sound,
  goodworkSND: null as Sound,
  niceSND: null as Sound,
  superbSND: null as Sound,
  BCaughtSND: null as Sound,
  waterflowSND: null as Sound,
  HairDryerSND: null as Sound,
  shakeSND: null as Sound,
  NkebboSND: null as Sound,
  levelupSND: null as Sound,
})

export type SoundSlot = keyof ReturnType<typeof sounds>

/** The state of the game, shared by the play and by what clips do at their frames. */
export const game = {
  ...start(),
  ...sounds(),
  /** The clip on which screens and scenes stand. */
  root: null as Clip | null,
  currentLevel: 1,
  /** The scene of the running level. */
  currentStep: null as Clip | null,
  /** The level-up panel is up. */
  levelupDone: false,
  mouseDown: 0,
  oldX: null as number | null,
  oldY: null as number | null,
}

export type Counter = 'loopCntH' | 'loopCntB' | 'loopCnt' | 'loopCntF' | 'clapCnt' | 'shmpCount'

/** Back to the start values; the level's number, the screens and the sounds stay. */
export function resetGame(): void {
  Object.assign(game, start())
}

export const soundSlots = Object.keys(sounds()) as SoundSlot[]
