import { logger } from '@/core/logger'
import { checkMSG } from './checkMSG'
import { type Message, MsgId_Recheck, type SC_Recheck } from './messages'
import { type CallbackObject, NetNode } from './netNode'
import { StringProtocol } from './stringProtocol'
import { WebSock } from './webSock'

/** The way to the game server, as `app.net`. */
export class NetHelper {
  readonly Protocol = new StringProtocol()
  readonly node = new NetNode(new WebSock(), this.Protocol)
  readonly checkMSG = checkMSG
  private checked?: () => void

  constructor() {
    this.node._connectedCallback = checked => this.recheck(checked)
    this.node.addResponeHandler(MsgId_Recheck, this.onRecheck, this)
  }

  /** Sends a request. Its reply has the same id; `handler` hears it after all other handlers. */
  send(msgId: number, message: Message, handler: CallbackObject | null = null) {
    this.node.request(message, msgId, handler)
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
    const frame = this.Protocol.checked()
    if (!frame) return checked()
    this.checked = checked
    this.node.send(frame, true)
  }

  private onRecheck(_: 0, { code }: SC_Recheck) {
    logger.warn('重连验证: ', code)
    if (code === 0) this.checked?.()
  }
}
