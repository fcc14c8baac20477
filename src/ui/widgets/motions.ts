import { isComing } from '@/engine/coming'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import { whenSeen } from '../sight/whenSeen'
import { stillCopy } from './stillCopy'

const POP_TAG = 10020
const BOUNCE_TAG = 10024
const GRAVITY = 2600
/** Units by which what comes in grows too large at most: lists would cut off the ends of wide rows. */
const MOST_EXCESS = 16

/** How rows and cells come in, once the player sees their page: they grow a little too large and fall back. */
export function popIn(node: Node, delay = 0) {
  const isUnseen = isComing(node)
  // A page is seen when its pictures are there, and nobody asks for those of what is transparent.
  endPopIn(node)
  if (isUnseen) return whenSeen(node, () => popIn(node, delay))
  Object.assign(node, { scale: 0.8, opacity: 0 })
  const largest = 1 + Math.min(0.1, MOST_EXCESS / node.width)
  tween(node)
    .tag(POP_TAG)
    .delay(delay)
    .to(0.1, { scale: largest })
    .to(0.05, { scale: 1 })
    .unTimeScale()
    .start()
  tween(node).tag(POP_TAG).delay(delay).to(0.1, { opacity: 255 }).unTimeScale().start()
}

/** It is there at once. */
export function endPopIn(node: Node) {
  Tween.stopAll(node, POP_TAG)
  Object.assign(node, { scale: 1, opacity: 255 })
}

/** A start at something that came in. */
export function bounce(node: Node) {
  Tween.stopAll(node, BOUNCE_TAG)
  tween(node)
    .tag(BOUNCE_TAG)
    .to(0.06, { scale: 1.4 })
    .to(0.2, { scale: 1 }, { easing: 'backOut' })
    .unTimeScale()
    .start()
}

/** Bends a straight flight to one side, left or right by chance: most in its middle, not at its ends. */
export function bend(arc: number) {
  const side = Math.random() < 0.5 ? -1 : 1
  return (node: Node, part: number) => {
    node.x += arc * Math.sin(Math.PI * part) * side
  }
}

/**
 * Throws something up out of a box whose opening is this high; it is gone before it lands. It flies to a side between
 * −1 and 1, left to chance when left out.
 */
export function throwOut(node: Node, height: number, side = 2 * Math.random() - 1) {
  const seconds = 0.8
  const start = { x: (side * height) / 2, y: height }
  const speed = { x: 550 * side, y: 800 + 600 * Math.random() }
  Tween.stopAll(node)
  node.active = true
  node.opacity = 255
  tween(node)
    .to(
      seconds,
      { angle: node.angle + 360 * Math.random() },
      {
        onUpdate(_, part) {
          const time = part * seconds
          node.setPosition(start.x + speed.x * time, start.y + (speed.y - (GRAVITY / 2) * time) * time)
        },
      },
    )
    .set({ opacity: 0 })
    .unTimeScale()
    .start()
}

/** What is torn off falls down before everything else in `above`; the piece itself stays as it is. */
export function tearOff(piece: Node, above: Node) {
  const copy = stillCopy(piece)
  above.addChild(copy)
  copy.worldPosition = piece.worldPosition
  const { x, y } = copy
  tween(copy)
    .to(0.12, { angle: -9, x: x + 14 }, { easing: 'quadOut' })
    .to(0.5, { angle: -38, x: x + 60, y: y - 420, opacity: 0 }, { easing: 'quadIn' })
    .call(() => copy.destroy())
    .unTimeScale()
    .start()
}
