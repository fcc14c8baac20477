import type { AnimationState } from 'pixi-dragonbones-runtime'

/** One play of an animation. Replaced before its end, it never completes. */
export class TrackEntry {
  onComplete: ((entry: TrackEntry) => void) | null = null
  /** It has played to its end at least once. */
  isDone = false

  constructor(
    readonly name: string,
    private readonly state: AnimationState,
  ) {}

  get duration() {
    return this.state.totalTime
  }

  /** Seconds since its beginning. */
  get trackTime() {
    return this.state.currentTime
  }

  set trackTime(seconds: number) {
    this.state.currentTime = seconds
  }

  isOf(state: AnimationState | null) {
    return state === this.state
  }
}
