import { ProgressBar } from '@/engine/widgets/progressBar'

/** Seconds of game time that a loss stays to be seen. */
const HOLD = 0.3
/** Full lengths a second at which it then runs out. */
const SPEED = 1.1

/** A bar that shows for a moment what it just lost. */
export class TrailingBar extends ProgressBar {
  trail: ProgressBar | null = null
  private held = 0

  override update(dt: number) {
    const { trail, progress } = this
    if (!trail || trail.progress === progress) return
    if (trail.progress < progress) {
      trail.progress = progress
      this.held = 0
      return
    }
    this.held += dt
    if (this.held < HOLD) return
    trail.progress = Math.max(progress, trail.progress - SPEED * dt)
    if (trail.progress === progress) this.held = 0
  }
}
