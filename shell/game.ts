/** What the shell asks of the play, which puts its functions here when it begins. */
export const game = {
  callPause: (): void => {},
  callUnpause: (): void => {},
  levelupLockUnlock: (): void => {},
}
