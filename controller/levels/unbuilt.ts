import { showLevelUp } from '../flow'
import type { Level } from '../level'

/** A level whose scene is still to come: it opens and is over at once, so that the way through the game is whole. */
export const unbuilt = (scene: string): Level => ({
  scene,
  delay: 1,
  laugh: 60,
  cast: {},
  wishes: {},
  begin: showLevelUp,
})
