import type { AnimationState } from 'pixi-dragonbones-runtime'

/** One play of an animation. Replaced before its end, it never completes. */
export class TrackEntry {
  onComplete: ((entry: TrackEntry) => void) | null = null
  readonly name: string
  readonly duration: number
  /** Gone when another animation plays: the runtime uses it again. */
  private state: AnimationState | null
  private lastTime = 0

  constructor(state: AnimationState) {
    this.name = state.name
    this.duration = state.totalTime
    this.state = state
  }

  /** Seconds since its beginning, or since that of its last round. */
  get trackTime() {
    return this.state?.currentTime ?? this.lastTime
  }

  set trackTime(seconds: number) {
    if (this.state) this.state.currentTime = seconds
  }

  /** It has played to its end and stands there. */
  get isCompleted() {
    return !!this.state?.isCompleted
  }

  isOf(state: AnimationState | null) {
    return !!state && state === this.state
  }

  replace() {
    this.lastTime = this.trackTime
    this.state = null
  }
}
