import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'

const ROLL_TAG = 10022
/** Where the counts that run are going. */
const goals = new WeakMap<Node, number>()

/** Counts in real time from one whole number to another. A new count on the same node ends the last. */
export function rollNumber(
  node: Node,
  from: number,
  to: number,
  show: (value: number) => void,
  seconds = 0.5,
) {
  // A screen that draws itself again doesn't cut short a count to the same number.
  if (from === to && goals.get(node) === to) return
  Tween.stopAll(node, ROLL_TAG)
  goals.delete(node)
  show(from)
  if (from === to) return
  goals.set(node, to)
  tween(node)
    .tag(ROLL_TAG)
    .to(seconds, {}, { onUpdate: (_, part) => show(Math.ceil(from + (to - from) * part)) })
    .call(() => goals.delete(node))
    .unTimeScale()
    .start()
}
