/*
 * Stays hidden from opening until an error message arrives, then shows its text. A newer message
 * overwrites the older one, and closing merely deactivates the node, so the last text remains in
 * the label.
 */
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { logger } from '@/core/logger'
import { host } from '@/engine/host'
import type { Label } from '@/engine/pictures/label'
import { UIView } from '@/ui/uiView'

/** Shows developers the last exception that the game caught. */
export class DebugView extends UIView {
  message!: Label

  override onOpen() {
    app.gameEvent.on(GameEvent.DEBUG_ERROR, this.onMessage, this)
    this.node.active = false
  }

  onMessage(text: string) {
    this.message.text = text
    this.node.active = true
  }

  copyText() {
    logger.info(host.clipboard.write(this.message.text) ? '复制成功' : '复制失败')
  }

  close_Click() {
    this.node.active = false
  }
}
