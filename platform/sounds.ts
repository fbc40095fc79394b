/** One play of a sound: it can be stopped and has a volume of its own, beneath the master volume. */
export interface SoundHandle {
  volume: number
  stop(): void
}

/** At most so many plays of one sound at a time; a further one cuts off the play that has come least far. */
const channels = 16
/** Looped files begin and end with a little more of the loop, so that no encoder's silence is ever heard. */
const runIn = 0.1

interface Play extends SoundHandle {
  id: string
  /** In seconds of the machine's clock, which also runs while the browser keeps quiet. */
  started: number
  ends: number
  /** Begins to sound, as soon as the browser allows it. */
  sound?: () => void
}

const now = (): number => performance.now() / 1000

/** Plays sounds by their ids. Without a page, or for an unknown id, a play is silent and otherwise the same. */
export class SoundPlayer {
  private context?: AudioContext
  private master?: GainNode
  private readonly buffers = new Map<string, AudioBuffer>()
  private plays: Play[] = []
  private loudness = 1

  /** `loops` tells the exact length of a round, in seconds. */
  constructor(private readonly loops: Record<string, number> = {}) {}

  get volume(): number {
    return this.loudness
  }

  set volume(value: number) {
    this.loudness = value
    if (this.master) this.master.gain.value = value
  }

  /** Ids of what is playing now. */
  get playing(): string[] {
    return this.plays.map((play) => play.id)
  }

  async register(id: string, file: ArrayBuffer): Promise<void> {
    const context = this.open()
    if (context && !this.buffers.has(id)) this.buffers.set(id, await context.decodeAudioData(file))
  }

  play(id: string, looped = false): SoundHandle {
    const rivals = this.plays.filter((play) => play.id === id)
    if (rivals.length >= channels) rivals.reduce((one, other) => (other.started > one.started ? other : one)).stop()
    const play = this.prepare(id, looped)
    this.plays.push(play)
    if (this.context?.state === 'running') play.sound?.()
    return play
  }

  /** Browsers keep quiet until the first press, and some again after a call or a locked screen. */
  private readonly wake = (): void => {
    if (this.context?.state !== 'running') this.context?.resume().catch(() => {})
  }

  /** What was to be heard in the meantime begins now, unless it would be over already. */
  private readonly awake = (): void => {
    if (this.context?.state !== 'running') return
    for (const play of this.plays) {
      if (!play.sound) continue
      if (play.ends > now()) play.sound()
      else play.stop()
    }
  }

  private prepare(id: string, looped: boolean): Play {
    const { context, master } = this
    const buffer = this.buffers.get(id)
    const gain = context?.createGain()
    const started = now()
    let volume = 1
    let source: AudioBufferSourceNode | undefined
    const end = () => {
      this.plays = this.plays.filter((other) => other !== play)
    }
    const play: Play = {
      id,
      started,
      ends: looped ? Number.POSITIVE_INFINITY : started + (buffer?.duration ?? 0),
      get volume() {
        return volume
      },
      set volume(value) {
        volume = value
        if (gain) gain.gain.value = value
      },
      stop() {
        end()
        play.sound = undefined
        source?.stop()
        source = undefined
      },
    }
    if (!context || !master || !gain || !buffer) {
      if (!looped) queueMicrotask(end)
      return play
    }
    gain.connect(master)
    play.sound = () => {
      play.sound = undefined
      source = context.createBufferSource()
      source.buffer = buffer
      source.onended = end
      source.connect(looped ? this.softly(context, gain) : gain)
      const round = this.loops[id]
      if (looped) this.round(source, round ?? buffer.duration, round === undefined ? 0 : runIn)
      source.start(0, round === undefined ? 0 : runIn, looped ? undefined : round)
    }
    return play
  }

  /** A round begins in the middle of its sound: it fades in so quickly that only a click would be heard. */
  private softly(context: AudioContext, to: GainNode): GainNode {
    const fade = context.createGain()
    fade.gain.setValueAtTime(0, context.currentTime)
    fade.gain.linearRampToValueAtTime(1, context.currentTime + 0.01)
    fade.connect(to)
    return fade
  }

  private round(source: AudioBufferSourceNode, length: number, from: number): void {
    source.loop = true
    source.loopStart = from
    source.loopEnd = from + length
  }

  private open(): AudioContext | undefined {
    if (this.context || typeof AudioContext === 'undefined') return this.context
    try {
      this.context = new AudioContext()
      this.master = this.context.createGain()
      this.master.gain.value = this.loudness
      this.master.connect(this.context.destination)
      this.context.onstatechange = this.awake
      for (const event of ['pointerdown', 'pointerup', 'touchend', 'keydown'])
        window.addEventListener(event, this.wake, true)
    } catch {
      this.context = undefined
    }
    return this.context
  }
}
