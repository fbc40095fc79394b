import { element } from './flags'
import { game } from './game'
import { playSound } from './sound'

/** The patch that covers a waiting level: 1 takes it away, everything else brings it. */
export function showBlackPatch(value: number): void {
  element('blackpatch')?.classList.toggle('shown', value !== 1)
}

/** A tap anywhere on the patch plays on. */
export function onTap(): void {
  if (!element('blackpatch')?.classList.contains('shown')) return
  showBlackPatch(1)
  game.callUnpause()
  playSound('ClickSound')
}
