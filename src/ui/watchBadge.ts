import { app } from '@/core/app'
import { Component, type View } from '@/engine/component'
import type { Node } from '@/engine/node'

/**
 * Shows a badge while anything under its path counts, until the screen closes or `app.reddot.targetOff(view)` ends
 * it. Where the path never changes, the layout names it: `<Badge path={…} />`.
 */
export function watchBadge(view: View, badge: Node, path: string) {
  const show = () => {
    badge.active = app.reddot.getAllValue(path) > 0
  }
  app.reddot.on(path, show, view)
  show()
}

/** Makes its node a badge that watches its path by itself. */
export class BadgeWatch extends Component {
  path = ''

  override onEnable() {
    app.reddot.on(this.path, this.show, this)
    this.show()
  }

  // A hidden badge must still hear that something calls, so it listens on while disabled.
  override onDestroy() {
    app.reddot.targetOff(this)
  }

  private show() {
    this.node.active = app.reddot.getAllValue(this.path) > 0
  }
}
