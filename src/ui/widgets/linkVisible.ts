import { Component } from '@/engine/component'
import type { Node } from '@/engine/node'

export interface NodeVisible {
  /** A sibling may be given by its name. */
  node: Node | string
  /** Shown or hidden while this component's node is shown. */
  visible?: boolean
}

/** Shows and hides other nodes together with its own. */
export class LinkVisible extends Component {
  LinkNodes: NodeVisible[] = []

  override onEnable() {
    for (const { node, visible = true } of this.LinkNodes) this.show(node, visible)
  }

  override onDisable() {
    for (const { node } of this.LinkNodes) this.show(node, false)
  }

  private show(which: Node | string, visible: boolean) {
    const node = typeof which === 'string' ? this.node.parent?.getChildByName(which) : which
    if (node?.isValid) node.active = visible
  }
}
