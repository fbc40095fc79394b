/** The Chromium that `CHROMIUM` names, or an installed one. */
export function findChromium(): string | undefined
export function needChromium(): string
export const quietly: string[]
