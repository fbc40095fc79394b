type Answer = (text: string) => void

/** The kids' ad network, as the phone's plugin offers it. Every request is answered through one of the two callbacks. */
export interface AdPlugin {
  initialise(message: string, answer: Answer, error: Answer): void
  load(type: string, answer: Answer, error: Answer): void
  show(type: string, answer: Answer, error: Answer): void
}

/**
 * What the app around the page puts into it as `window.phone`, before the page has loaded. It also sends the events
 * below to the document. In a plain browser there is none.
 */
export interface Phone {
  /** Tells about the phone; there once the bridge is fully ready. */
  device?: unknown
  connection?: { type?: unknown }
  ads?: AdPlugin
}

export type PhoneEvent = 'deviceready' | 'pause' | 'resume' | 'online' | 'offline'

export const phone = (): Phone | undefined =>
  typeof window === 'undefined' ? undefined : (window as { phone?: Phone }).phone

export function listenToPhone(event: PhoneEvent, then: () => void): () => void {
  if (typeof document === 'undefined') return () => {}
  document.addEventListener(event, then)
  return () => document.removeEventListener(event, then)
}
