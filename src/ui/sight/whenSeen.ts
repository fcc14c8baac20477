import { isComing } from '@/engine/coming'
import type { Component } from '@/engine/component'
import { BEFORE_DRAW, director } from '@/engine/director'
import { Node } from '@/engine/node'

/** What begins as soon as the player sees its part of a screen. */
const beginnings = new Map<Component | Node, () => void>()

/** Each part waits for one at a time. If it goes before it was seen, that never begins. */
export function whenSeen(part: Component | Node, begin: () => void) {
  beginnings.set(part, begin)
}

director.on(BEFORE_DRAW, () => {
  for (const [part, begin] of beginnings) {
    const [node, isShown] =
      part instanceof Node ? [part, part.activeInHierarchy] : [part.node, part.isRunning]
    if (isShown && isComing(node)) continue
    beginnings.delete(part)
    if (isShown) begin()
  }
})
