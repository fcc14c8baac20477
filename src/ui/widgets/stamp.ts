/*
 * Shrinks a mark from scale 2.4 to 1 while it fades in, replacing tweens already running on it.
 */
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'

/** A mark comes down hard. */
export function stamp(mark: Node) {
  Tween.stopAll(mark)
  mark.scale = 2.4
  mark.opacity = 0
  tween(mark).to(0.2, { scale: 1, opacity: 255 }, { easing: 'quadIn' }).unTimeScale().start()
}
