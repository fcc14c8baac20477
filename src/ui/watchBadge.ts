import { app } from '@/core/app'
import type { View } from '@/engine/component'
import type { Node } from '@/engine/node'

/**
 * Shows a badge while anything under its path counts. For `onOpen`; `onClose` ends it with
 * `app.reddot.targetOff(this)`.
 */
export function watchBadge(view: View, badge: Node, path: string) {
  const show = () => {
    badge.active = app.reddot.getAllValue(path) > 0
  }
  app.reddot.on(path, show, view)
  show()
}
