import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import { HttpClient } from '@/net/httpClient'
import { NetNode } from '@/net/netNode'
import { UIView } from '@/ui/uiView'

/** Most answers are faster, and a flash of the overlay would only disturb. */
const PATIENCE = 300

/** Blocks the screen while the player waits for the game server. */
export class Waiting extends UIView {
  background!: Node
  private timerId = 0

  override onOpen() {
    const { net, http } = app
    for (const event of [NetNode.event.REQUEST, NetNode.event.RECEIVE])
      net.node.on(event, this.on_check, this)
    for (const event of [HttpClient.event.Request, HttpClient.event.DONE]) http.on(event, this.on_check, this)
  }

  override onClose() {
    app.http.targetOff(this)
    this.timerId = 0
  }

  private on_check() {
    if (app.net.checkWait() || app.http.requestCount > 0) {
      if (!this.timerId) this.timerId = this.addTimer(PATIENCE, 0, () => this.show())
      return
    }
    this.delTimer(this.timerId)
    this.timerId = 0
    this.background.active = false
  }

  /** HTTP calls run in the background: they alone never block. */
  private show() {
    this.timerId = 0
    this.background.active = app.net.checkWait()
  }
}
