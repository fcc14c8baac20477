import { logger } from '@/core/logger'
import { host } from '@/engine/host'
import { Button } from '@/engine/widgets/button'
import { checkMSG } from './checkMSG'
import { type Id, MsgId_Recheck, type SC_Base, type SC_Recheck } from './messages'
import { NetNode } from './netNode'
import { StringProtocol } from './stringProtocol'
import { WebSock } from './webSock'

/** The way to the game server, as `app.net`. */
export class NetHelper {
  readonly Protocol = new StringProtocol()
  readonly node = new NetNode(new WebSock(), this.Protocol)
  private checked?: () => void

  constructor() {
    host.onSight(isSeen => this.node.see(isSeen))
    this.node._connectedCallback = checked => this.recheck(checked)
    this.node.addResponeHandler(MsgId_Recheck, this.onRecheck, this)
  }

  /**
   * Asks the server. `done` gets the answer after the data models have heard it. A refusal shows its tip by itself;
   * `refused` is for what else it takes. The button that was tapped does nothing more until the answer is there.
   */
  ask<Reply extends SC_Base>(
    request: { mi: Id<Reply> },
    done?: (reply: Reply) => void,
    refused?: (code: number) => void,
  ) {
    const free = Button.pressed?.wait()
    const callback = (_: 0, reply: Reply) => {
      free?.()
      if (checkMSG(reply)) done?.(reply)
      else refused?.(reply.code)
    }
    this.node.request(request, request.mi, { callback })
  }

  /** Replies and pushes of this id, whoever asked. Refusals are not heard. */
  hear<Reply extends SC_Base>(id: Id<Reply>, handler: (reply: Reply) => void, target?: unknown) {
    const listener = (_: 0, reply: Reply) => {
      if (!reply.code) handler.call(target, reply)
    }
    this.node.addResponeHandler(id, listener, target)
  }

  connect(url: string) {
    return this.node.connect({ url, autoReconnect: 5 })
  }

  checkWait() {
    return this.node.checkWaiting()
  }

  close() {
    this.node.close()
  }

  /** A connection after the login first has to prove whose it is. */
  private recheck(checked: () => void) {
    const frame = this.Protocol.checked(this.node.unseen)
    if (!frame) return checked()
    this.checked = checked
    this.node.send(frame, true)
  }

  private onRecheck(_: 0, reply: SC_Recheck) {
    logger.warn('重连验证: ', reply.code)
    if (checkMSG(reply)) this.checked?.()
  }
}
