import { Component } from '@/engine/component'
import { type Node, NodeEvent } from '@/engine/node'
import { ScrollView } from '@/engine/widgets/scrollView'

/** Makes a scroll view as high as what it holds, up to a limit. */
export class ScrollFit extends Component {
  static requires = [ScrollView]
  most = 0
  private content: Node | null = null

  override onEnable() {
    this.content = this.getComponent(ScrollView)!.content
    this.content?.on(NodeEvent.SIZE_CHANGED, this.fit, this)
    this.fit()
  }

  override onDisable() {
    this.content?.off(NodeEvent.SIZE_CHANGED, this.fit, this)
  }

  private fit() {
    this.node.height = Math.min(this.most, this.content?.height ?? 0)
    this.getComponent(ScrollView)!.scrollToTop()
  }
}
