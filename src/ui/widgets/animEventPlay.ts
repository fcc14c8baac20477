import { ANIMATION_FINISHED, Animation } from '@/engine/clips'
import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'
import { stillCopy } from './stillCopy'

export enum TriggerEventType {
  SHOW = 1,
  HIDE,
}

export interface AnimEvent {
  type: TriggerEventType
  /** Name of a clip of the node's animation. */
  cilp: string
}

/** Plays one clip when the node is shown and another, on a copy that stands in for it, when it is hidden. */
export class AnimEventPlay extends Component {
  static requires = [Animation]

  animEvents: AnimEvent[] = []
  private copy: Node | null = null

  override onLoad() {
    this.node.on(ANIMATION_FINISHED, this.dropCopy, this)
  }

  override onEnable() {
    this.play(this.node, TriggerEventType.SHOW)
  }

  override onDisable() {
    const { node } = this
    if (!node.parent?.activeInHierarchy || !this.clipOf(TriggerEventType.HIDE)) return
    this.dropCopy()
    this.copy = stillCopy(node)
    this.copy.active = true
    node.parent.addChild(this.copy)
    this.play(this.copy, TriggerEventType.HIDE)
  }

  override onDestroy() {
    this.dropCopy()
  }

  private clipOf(type: TriggerEventType) {
    return this.animEvents.find(event => event.type === type && event.cilp)?.cilp
  }

  private play(node: Node, type: TriggerEventType) {
    const clip = this.clipOf(type)
    const animation = node.getComponent(Animation)
    if (!clip || !animation) return
    animation.defaultClip = clip
    animation.play()
  }

  private dropCopy() {
    this.copy?.destroy()
    this.copy = null
  }
}
