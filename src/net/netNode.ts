import { MINUTE } from '@/core/dates'
import { deleteItem } from '@/core/lists'
import { logger } from '@/core/logger'
import { type EventId, EventTarget, type Handler } from '@/engine/events'
import { host } from '@/engine/host'
import { type Message, MsgId_Heartbeat } from './messages'
import type { StringProtocol } from './stringProtocol'
import type { WebSock } from './webSock'

export enum NetNodeState {
  Closed,
  Connecting,
  /** Open, but the server has not taken over the login yet. */
  Checking,
  Working,
}

interface ConnectOptions {
  url: string
  /** How often a lost connection is tried again; negative for ever. */
  autoReconnect: number
}

/** What to call with a reply: `callback` gets 0 and the message. */
interface CallbackObject {
  target?: unknown
  callback: Handler
}

interface Request {
  /** Made anew each time that it goes out: what is still open changes. */
  frame: () => string
  /** Its number within the login; 0 before it. */
  seq: number
  /** Id of the reply that completes it; 0 for a frame without a reply. */
  rspCmd: number
  rspObject: CallbackObject | null
}

/** Silence after which a heartbeat goes out. */
const HEART_TIME = 5000
/** Silence after which the connection counts as lost. */
const RECEIVE_TIME = 10000
const RECONNECT_DELAY = 1000
/** So long the connection waits for a player who looks elsewhere. */
const ABSENCE = 5 * MINUTE
/** In less the squad clears no stage by itself, so nobody has to hear of it. */
const GLANCE = 1.5 * MINUTE
/** How often it is tried again when he is back: a phone that wakes up needs a while to find its network. */
const WAKING = 15

/** Handlers by message id. One that throws does not keep the next from hearing. */
class Listeners extends EventTarget {
  protected override call(handler: Handler, target: unknown, args: unknown[]) {
    execute({ target, callback: handler }, args[0])
  }
}

function execute({ target, callback }: CallbackObject, message: unknown) {
  try {
    callback.call(target, 0, message)
  } catch (error) {
    logger.error(error)
  }
}

/** The connection to the game server: requests that wait for replies, heartbeat, reconnection. */
export class NetNode extends EventTarget {
  static readonly event = {
    /** A request waits: id of its reply. */
    REQUEST: 1 as EventId<[id: number]>,
    RECEIVE: 2 as EventId<[id: number]>,
    /** Lost for good. */
    CLOSED: 3 as EventId,
    CONNECT_ERROR: 4 as EventId,
  }

  /** Replies that nobody is kept waiting for. */
  blockWaiting: number[] = [MsgId_Heartbeat]
  /** Milliseconds in which nobody looked, until the server has heard of them. */
  unseen = 0
  /** Runs when the socket opens; the node works once it calls the function it gets. */
  _connectedCallback?: (checked: () => void) => void

  private _state = NetNodeState.Closed
  /** The connection that is wanted: when it is lost, it is tried again. */
  private _connectOptions: ConnectOptions | null = null
  /** Reconnections left. */
  private _autoReconnect = 0
  private _requests: Request[] = []
  private _lastSeq = 0
  private _listener = new Listeners()
  private _keepAliveTimer = 0
  private _receiveMsgTimer = 0
  private _reconnectTimer = 0
  private _absenceTimer = 0
  /** Since when nobody looks; 0 while somebody does. */
  private _unseenSince = 0

  constructor(
    private _socket: WebSock,
    private _protocolHelper: StringProtocol,
  ) {
    super()
    _socket.onConnected = () => this.onConnected()
    _socket.onMessage = frame => this.onMessage(frame)
    _socket.onError = error => this.onError(error)
    _socket.onClosed = () => this.onClosed()
  }

  get state() {
    return this._state
  }

  connect(options: ConnectOptions) {
    if (this._state !== NetNodeState.Closed) return false
    this._state = NetNodeState.Connecting
    logger.message('connect options: ', JSON.stringify(options))
    if (!this._socket.connect(options.url)) return false
    if (!this._connectOptions) this._autoReconnect = options.autoReconnect
    this._connectOptions = options
    return true
  }

  /** Sends a finished frame, also before the node works when forced to. */
  send(frame: string, force = false) {
    if (this._state === NetNodeState.Working || force) {
      logger.message('socket send ...')
      this._socket.send(frame)
    } else if (this._state === NetNodeState.Closed) {
      logger.error('NetNode request error! current state is ', this._state)
    } else {
      logger.message('NetNode socket is busy, push to send buffer, current state is ', this._state)
      this._requests.push({ frame: () => frame, seq: 0, rspCmd: 0, rspObject: null })
    }
  }

  /**
   * Sends a message and keeps it until its reply is there: a reconnection sends it again. The server knows it by its
   * number, and by the oldest open one what it may forget.
   */
  request(message: Message, rspCmd: number, rspObject: CallbackObject | null) {
    const seq = this._protocolHelper.key ? ++this._lastSeq : 0
    const text = JSON.stringify(message)
    const frame = () => {
      const open = this._requests.find(request => request.seq)?.seq
      return this._protocolHelper.serialize({ ...JSON.parse(text), ...(seq && { seq, open }) })
    }
    // Queued first: a server in the same process may answer at once.
    this._requests.push({ frame, seq, rspCmd, rspObject })
    logger.message('NetNode request with timeout for ', rspCmd)
    if (this._state === NetNodeState.Working) this._socket.send(frame())
    this.emit(NetNode.event.REQUEST, rspCmd)
  }

  addResponeHandler(id: number, callback: Handler, target?: unknown) {
    this._listener.on(id, callback, target)
  }

  removeResponeHandler(id: number, callback: Handler, target?: unknown) {
    this._listener.off(id, callback, target)
  }

  /** Drops the target's response handlers too. */
  override targetOff(target: unknown, rests = false) {
    super.targetOff(target, rests)
    this._listener.targetOff(target, rests)
  }

  /** Does the player wait for the server? */
  checkWaiting() {
    if (this._state !== NetNodeState.Working) return this._state !== NetNodeState.Closed
    return this._requests.some(({ rspCmd }) => !this.blockWaiting.includes(rspCmd))
  }

  /**
   * Does somebody look at the game? Nothing moves in a page that is out of sight. The server makes up for it when the page
   * connects anew. What is asked meanwhile waits.
   */
  see(isSeen: boolean) {
    host.clearTimeout(this._absenceTimer)
    if (!isSeen) {
      this._unseenSince = host.date()
      this._absenceTimer = host.setTimeout(() => this.rest(), ABSENCE)
      return
    }
    const unseen = this._unseenSince && host.date() - this._unseenSince
    if (unseen >= GLANCE) this.rest()
    this._unseenSince = 0
    if (!this._connectOptions || this._state !== NetNodeState.Closed) return
    this.unseen += unseen
    this._autoReconnect = WAKING
    this.connect(this._connectOptions)
  }

  /** Ends the connection for good; handlers and waiting requests go with it. */
  close(code?: number, reason?: string) {
    this.clearTimers()
    this._listener.removeAllListeners()
    this._requests = []
    this._connectOptions = null
    this._state = NetNodeState.Closed
    this._socket.close(code, reason)
  }

  /** Drops the connection as if it were lost. */
  closeSocket(code?: number, reason?: string) {
    this._socket.close(code, reason)
  }

  private onConnected() {
    host.clearTimeout(this._reconnectTimer)
    this.listenForSilence()
    if (this._connectedCallback) {
      this._state = NetNodeState.Checking
      this._connectedCallback(() => this.onChecked())
    } else {
      this.onChecked()
    }
    logger.message('NetNode onConnected! state =', this._state)
  }

  private onChecked() {
    this._state = NetNodeState.Working
    this.unseen = 0
    this._autoReconnect = this._connectOptions!.autoReconnect
    logger.message('NetNode flush ', this._requests.length, ' request')
    for (const request of [...this._requests]) {
      const isSent = this._socket.send(request.frame())
      if (isSent && (!request.rspObject || request.rspCmd <= 0)) deleteItem(this._requests, request)
    }
  }

  private onMessage(frame: string) {
    this.listenForSilence()
    let message: Message
    try {
      message = this._protocolHelper.deserialize(frame)
    } catch (error) {
      logger.error('NetNode checkHead Error', error)
      return
    }
    const id = message.mi
    logger.message('NetNode execute listener cmd ', id)
    this._listener.emit(id, message)
    const request = this._requests.find(({ rspCmd }) => rspCmd === id)
    if (request) {
      logger.message('NetNode execute request rspcmd ', id)
      deleteItem(this._requests, request)
      if (request.rspObject) execute(request.rspObject, message)
      logger.message('NetNode still has ', this._requests.length, ' request watting')
    }
    this.emit(NetNode.event.RECEIVE, id)
  }

  private listenForSilence() {
    host.clearTimeout(this._receiveMsgTimer)
    this._receiveMsgTimer = host.setTimeout(() => {
      logger.warn('NetNode recvieMsgTimer close socket!')
      this.closeSocket()
      // The browser tells of the end only when the network does, a minute later.
      this.onClosed()
    }, RECEIVE_TIME)
    host.clearTimeout(this._keepAliveTimer)
    this._keepAliveTimer = host.setTimeout(() => {
      logger.message('NetNode keepAliveTimer send Hearbeat')
      this.send(this._protocolHelper.getHearbeat())
    }, HEART_TIME)
  }

  private onError(error: unknown) {
    this.emit(NetNode.event.CONNECT_ERROR)
    this.onClosed()
    logger.error(JSON.stringify(error))
  }

  private onClosed() {
    this.clearTimers()
    if (!this._connectOptions) return
    if (this._unseenSince) return this.rest()
    if (this._autoReconnect) {
      logger.warn('reconnections left: ', this._autoReconnect)
      this._reconnectTimer = host.setTimeout(() => this.reconnect(), RECONNECT_DELAY)
      return
    }
    const wasClosed = this._state === NetNodeState.Closed
    this._state = NetNodeState.Closed
    // Whoever connects again asks anew.
    this._requests = []
    if (!wasClosed) this.emit(NetNode.event.CLOSED)
    logger.warn('**** NetNode Closed')
  }

  private rest() {
    this.clearTimers()
    this._state = NetNodeState.Closed
    this._socket.close()
  }

  private reconnect() {
    this.closeSocket()
    this._state = NetNodeState.Closed
    this.connect(this._connectOptions!)
    // Whoever plays is still at his page when his network comes back.
    const isCutOff = !!this._protocolHelper.key && host.isCutOff()
    if (this._autoReconnect > 0 && !isCutOff) this._autoReconnect--
  }

  private clearTimers() {
    const { _keepAliveTimer, _receiveMsgTimer, _reconnectTimer, _absenceTimer } = this
    for (const timeout of [_keepAliveTimer, _receiveMsgTimer, _reconnectTimer, _absenceTimer]) {
      host.clearTimeout(timeout)
    }
  }
}
