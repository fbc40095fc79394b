/** Functions that wait for something to happen, by its name. */
export class Listeners<Events extends object> {
  private waiting?: Map<keyof Events, readonly ((event: never) => void)[]>

  /** Calls the function each time; the result ends that. */
  listen<Name extends keyof Events>(name: Name, listener: (event: Events[Name]) => void): () => void {
    this.waiting ??= new Map()
    const { waiting } = this
    waiting.set(name, [...(waiting.get(name) ?? []), listener])
    return () => {
      waiting.set(
        name,
        (waiting.get(name) ?? []).filter((other) => other !== listener),
      )
    }
  }

  tell<Name extends keyof Events>(name: Name, event: Events[Name]): void {
    const listeners = this.waiting?.get(name)
    if (!listeners) return
    for (let index = 0; index < listeners.length; index++) (listeners[index] as (event: Events[Name]) => void)(event)
  }
}
