import { Asset } from './assets'
import { type Host, host } from './host'

/** In seconds. A loop turns back at `loopEnd` to `loopStart`; both lie inside the file. */
export interface ClipTimes {
  duration: number
  loopStart?: number
  loopEnd?: number
  /** Of each MP3 frame of a loop: its file can be cut there. */
  frameBytes?: number
}

/** One sound or piece of music. `data` is its encoded file, where something can play it. */
export class AudioClip extends Asset {
  constructor(
    name: string,
    readonly times: ClipTimes,
    readonly data?: ArrayBuffer,
  ) {
    super(name)
  }
}

export interface PlayOptions {
  loop: boolean
  /** From 0 to 1. */
  volume: number
}

/** One clip being played. */
export interface AudioHandle {
  volume: number
  pause(): void
  resume(): void
  stop(): void
  /** Called when the clip has come to its end by itself. */
  onended: (() => void) | null
}

export interface AudioDevice {
  /** Called before the first tap, as soon as nobody waits for anything else. */
  prepare?(): void
  play(clip: AudioClip, options: PlayOptions): AudioHandle
}

type Clock = Pick<Host, 'now' | 'setTimeout' | 'clearTimeout'>

/** Nothing is heard, but every sound takes its time. */
export class SilentAudio implements AudioDevice {
  constructor(private readonly clock: Clock) {}

  play({ times }: AudioClip, { loop, volume }: PlayOptions) {
    return new SilentPlay(this.clock, loop ? Number.POSITIVE_INFINITY : times.duration * 1000, volume)
  }
}

class SilentPlay implements AudioHandle {
  onended: (() => void) | null = null
  private timeout: number | null = null
  private since = 0

  constructor(
    private readonly clock: Clock,
    private left: number,
    public volume: number,
  ) {
    this.resume()
  }

  pause() {
    if (this.timeout === null) return
    this.clock.clearTimeout(this.timeout)
    this.timeout = null
    this.left -= this.clock.now() - this.since
  }

  resume() {
    if (this.timeout !== null || this.left <= 0 || this.left === Number.POSITIVE_INFINITY) return
    this.since = this.clock.now()
    this.timeout = this.clock.setTimeout(() => {
      this.stop()
      this.onended?.()
    }, this.left)
  }

  stop() {
    this.pause()
    this.left = 0
  }
}

/** What plays the sounds of this run. A page puts its own device here. */
export const audioDevice: { current: AudioDevice } = { current: new SilentAudio(host) }
