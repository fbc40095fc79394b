/** Short waits that stand still while the game does. */
let waits: { ticks: number; then: () => void }[] = []

/** After so many running ticks. */
export function wait(ticks: number, then: () => void): void {
  waits.push({ ticks, then })
}

export function stepWaits(): void {
  if (!waits.length) return
  for (const one of waits) one.ticks--
  const due = waits.filter((one) => one.ticks <= 0)
  waits = waits.filter((one) => one.ticks > 0)
  for (const { then } of due) then()
}

export function forgetWaits(): void {
  waits = []
}
