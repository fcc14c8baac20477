import { MINUTE } from '@/core/dates'
import { MsgId_LoginElsewhere } from '@/net/loginMessages'
import { type Id, type Message, MsgId_Heartbeat, type SC_Base } from '@/net/messages'
import { MsgId_GetServerTime } from '@/player/messages'
import { once } from './answers'
import { complain, report } from './complain'
import { passDays } from './days'
import type { GameServer } from './gameServer'
import { answer, type Fields } from './handlers'
import { onReturn } from './moments'
import { Code, Refusal } from './refusal'
import type { Role } from './role'

/** The server's end of a socket. */
export interface ServerSocket {
  /** What can wait may leave with the next frame that can't. */
  send(frame: string, canWait?: boolean): void
  close(): void
}

/** No save needs to know closer when a player was here. */
const minuteOf = (time: number) => Math.floor(time / MINUTE)

type Greeting = (connection: Connection, request: never) => object
const greetings = new Map<number, Greeting>()

/** Answers a request that comes before there is a role. */
export const greet = <Reply extends SC_Base, Request>(
  mi: Id<Reply>,
  greeting: (connection: Connection, request: Request) => Fields<Reply>,
) => {
  greetings.set(mi, greeting)
}

/** One client on one socket, from its greeting until it goes. */
export class Connection {
  /** Account and server that it logged in to. */
  uid?: string
  sid?: number
  role?: Role
  /** Of the login by which it plays: a newer one has another. */
  private key = ''

  constructor(
    readonly server: GameServer,
    private readonly socket: ServerSocket,
  ) {}

  /** The message leaves once the running turn is saved. */
  send(message: Message) {
    const frame = this.server.protocol.serialize(message)
    this.server.whenSaved(() => this.socket.send(frame))
  }

  /** Something that many hear, and nobody waits for. */
  hear(frame: string) {
    this.socket.send(frame, true)
  }

  /** Takes a role over once its login is saved: for one that never happened nobody has to go. */
  enter(role: Role) {
    const { key } = role.record
    role.introduce()
    this.server.whenSaved(() => {
      const other = role.connection
      if (other !== this) other?.dismiss(MsgId_LoginElsewhere)
      this.role?.leave(this)
      // It may be gone already.
      if (!this.uid) return
      Object.assign(this, { role, key })
      role.enter(this, !!other)
    })
  }

  /** Takes a role over from a connection that was lost. */
  resume(role: Role, unseen: number, guild: number) {
    const old = role.connection
    const { uid, sid, key } = role.record
    this.role?.leave(this)
    Object.assign(this, { uid, sid, role, key })
    role.resume(this, unseen, guild)
    if (old !== this) old?.close()
  }

  /** Says why, then closes. */
  dismiss(mi: number) {
    const push: SC_Base = { mi, code: 0 }
    this.send(push)
    this.close()
  }

  /** What still arrives after this comes from nobody. */
  close() {
    this.server.whenSaved(() => {
      this.closed()
      this.socket.close()
    })
  }

  /** A frame came. */
  receive(frame: string) {
    const message = this.read(frame)
    if (!message) return
    // These come by themselves, also while nobody looks at the game.
    if (message.mi === MsgId_Heartbeat) return this.send(message)
    if (this.role && message.mi === MsgId_GetServerTime) return this.send(answer(this.role, message))
    const refuse = () => this.send({ mi: message.mi, code: Code.Busy } as Message)
    try {
      this.server.turn(() => this.answer(message), refuse)
    } catch (error) {
      report(this.role, message.mi, 'failed:', error)
      refuse()
    }
  }

  /** The socket is gone. */
  closed() {
    this.role?.leave(this)
    this.role = this.uid = undefined
  }

  private read(frame: string) {
    try {
      return this.server.protocol.deserialize(frame)
    } catch (error) {
      complain('a frame that is no message:', String(error))
    }
  }

  private answer(message: Message) {
    const greeting = greetings.get(message.mi)
    if (greeting) return this.send({ mi: message.mi, ...greeted(this, greeting, message) } as Message)
    const { role } = this
    if (!role || role.record.key !== this.key)
      return this.send({ mi: message.mi, code: Code.NotLoggedIn } as Message)
    let isNew = false
    const messages = once(role, message, () => {
      isNew = true
      const { record, server } = role
      role.askedAt = server.now
      if (minuteOf(record.seen) !== minuteOf(server.now)) record.seen = server.now
      passDays(role)
      return role.reply(message)
    })
    if (isNew || !messages.length) return
    for (const said of messages) this.send(said)
    // On its return the client was told this as a part of the whole, and now it may have counted it twice.
    onReturn.run(role, 0)
  }
}

function greeted(connection: Connection, greeting: Greeting, message: Message) {
  try {
    return { code: 0, ...greeting(connection, message as never) }
  } catch (error) {
    if (error instanceof Refusal) return { code: error.code }
    throw error
  }
}
