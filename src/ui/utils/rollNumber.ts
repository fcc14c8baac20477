import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'

const ROLL_TAG = 10022

/** Counts in real time from one whole number to another. A new count on the same node ends the last. */
export function rollNumber(
  node: Node,
  from: number,
  to: number,
  show: (value: number) => void,
  seconds = 0.5,
) {
  Tween.stopAll(node, ROLL_TAG)
  show(from)
  if (from === to) return
  tween(node)
    .tag(ROLL_TAG)
    .to(seconds, {}, { onUpdate: (_, part) => show(Math.ceil(from + (to - from) * part)) })
    .unTimeScale()
    .start()
}
