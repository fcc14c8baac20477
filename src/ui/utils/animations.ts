import { ANIMATION_FINISHED, type Animation } from '@/engine/clips'
import { host } from '@/engine/host'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { bend, popIn } from '@/ui/widgets/motions'

/** The first rows come in one after the other. Times are in milliseconds. */
export function PlayListAnimation(content: Node, count: number, delay = 100, step = 50) {
  for (const child of content.children) child.opacity = 0
  host.setTimeout(() => {
    if (!content.isValid) return
    for (const child of content.children) child.opacity = 255
    const list = content.getComponentInParent(List)
    // Whoever scrolls already wants to see the rows now.
    if (list?.scrollView.isScrolling) return
    const rows = content.children.filter(child => child.active)
    const idOf = (row: Node) => row.getComponent(ListItem)?.listId ?? 0
    if (list) rows.sort((a, b) => idOf(a) - idOf(b))
    rows.slice(0, count).forEach((row, i) => {
      popIn(row, (i * step) / 1000)
    })
  }, delay)
}

/** Shrinks or grows the node, sends it along an arc to its goal and hides it there. */
export function PlayFly(
  node: Node,
  from: Point,
  to: Point,
  startScale: number,
  endScale: number,
  seconds: number,
  arc: number,
  onDone?: () => void,
) {
  node.active = true
  node.worldPosition = from
  node.scale = startScale
  tween(node)
    .to(0.3, { scale: endScale })
    .to(seconds, { worldPosition: to }, { onUpdate: bend(arc) })
    .call(() => {
      node.active = false
      onDone?.()
    })
    .unTimeScale()
    .start()
}

/** Breathes between two sizes for ever. */
export function RepeatScale(node: Node, a: number, b: number) {
  tween(node).to(0.5, { scale: b }).to(0.5, { scale: a }).repeatForever().unTimeScale().start()
}

/** Plays a clip. Only the newest caller hears of its end. */
export function PlayAnimation(animation: Animation, clip: string, onFinished: () => void, target?: unknown) {
  animation.node.off(ANIMATION_FINISHED)
  animation.node.on(ANIMATION_FINISHED, onFinished, target)
  animation.play(clip)
}
