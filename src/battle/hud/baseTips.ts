import { Component } from '@/engine/component'
import { instantiate, type Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { PictureText } from '@/engine/pictures/pictureText'
import { type Tween, tween } from '@/engine/tween'

const RISE = 80
const RISE_TIME = 0.8
/** Texts that follow each other drift to different sides, so that all can be read. */
const DRIFTS = [14, -22, 34, -8, 24, -34]

interface Item {
  node: Node
  label: PictureText | Label
  play: Tween<Node>
}

/** Floats texts of one style up from its node, one after the other. */
export class BaseTips extends Component {
  /** One text: a node with a label below it. */
  tipsItem: Layout | null = null
  /** Kinds of hit that it shows, as combinations of `DAMAGE_TYPE`. */
  types: number[] = []
  /** Seconds between two texts. */
  interval = 0.2
  /** How a text appears: sizes with the seconds until each. */
  growth: [scale: number, seconds: number][] = []

  readonly queue: string[] = []
  /** Those at rest. */
  readonly items: Item[] = []
  private elapse = 0

  /** It shows this text, or will. */
  has(text: string) {
    const { queue, node } = this
    return queue.includes(text) || node.children.some(item => item.active && labelOf(item).text === text)
  }

  emit(text: string) {
    this.queue.push(text)
  }

  override update(dt: number) {
    this.elapse += dt
    if (!this.queue.length || this.elapse < this.interval) return
    this.elapse = 0
    const item = this.items.pop() ?? this.addItem()
    const { node, label, play } = item
    label.text = this.queue.shift()!
    node.scale = 0
    node.opacity = 255
    node.setPosition(0, 0)
    // The newest lies on top.
    node.setSiblingIndex(this.node.childrenCount)
    node.active = true
    play.start()
  }

  private addItem(): Item {
    const node = instantiate(this.tipsItem!)
    const label = labelOf(node)
    const play = tween(node)
    const item = { node, label, play }
    this.growth.forEach(([scale, seconds], i) => {
      // Only a moment at the largest size, which would hide the fight.
      play.to(seconds, { scale }, { easing: i ? 'quadOut' : 'quadIn' })
    })
    const x = DRIFTS[this.node.childrenCount % DRIFTS.length]
    play.to(RISE_TIME, { x, y: RISE }, { easing: 'quadOut', onUpdate: fade }).call(() => {
      node.active = false
      this.items.push(item)
    })
    this.node.addChild(node)
    return item
  }
}

const labelOf = (node: Node) =>
  node.getComponentInChildren(PictureText) ?? node.getComponentInChildren(Label)!

/** Readable for most of its way, then gone quickly. */
function fade(node: Node, ratio: number) {
  node.opacity = 255 * Math.min(1, 3 * (1 - ratio))
}
