import type { Clip } from '../platform/clip'
import type { SoundHandle } from '../platform/sounds'
import type { Stage } from '../platform/stage'

/** What page, shell and play share. */
export const page = {
  /** The player's sound switch. */
  isSound: true,
  /** A level waits behind the pause patch. */
  Paused: false,
  /** The game is in the foreground. */
  active: true,
  gameStarted: false,
  isAdPlaying: false,
  isMobile: false,
  detectDevice: 'windows' as 'Android' | 'IOS' | 'windows',
  /** Set while the page is upright and the game hidden. */
  lockGame: null as 1 | null,
  gameMode: null as 'portrait' | 'landscape' | null,
  stage: null as Stage | null,
  currentScreen: null as Clip | null,
  /** The music that plays while the first screen comes up. */
  welcomeMSC: null as SoundHandle | null,

  // Which link buttons a build shows; in the packaged one only the wordmark is seen.
  isAPK: true,
  showLink: true,
  fb_Link: true,
  youtube_Link: true,
  vusklogo_Link: true,
  circlelogo_Link: true,
}

/** The page's element of this id, where there is a page. */
export const element = (id: string): HTMLElement | null =>
  typeof document === 'undefined' ? null : document.getElementById(id)
