import { type Id, type Message, MsgId_Heartbeat, type SC_Base } from '@/net/messages'
import { MsgId_GetServerTime } from '@/player/messages'
import type { GameServer } from './gameServer'
import { answer, type Fields } from './handlers'
import { Code, Refusal } from './refusal'
import { MEMORY, type Role } from './role'
import type { AnsweredFrame } from './world'

/** The server's end of a socket. */
export interface ServerSocket {
  send(frame: string): void
  close(): void
}

type Greeting = (connection: Connection, request: never) => object
const greetings = new Map<number, Greeting>()

/** Answers a request that comes before there is a role. */
export const greet = <Reply extends SC_Base, Request>(
  mi: Id<Reply>,
  greeting: (connection: Connection, request: Request) => Fields<Reply>,
) => {
  greetings.set(mi, greeting)
}

/** A client that was away sends again what it has no reply to, within this time. */
const REPEATS = 1000
/** More requests than a client ever has under way. */
const MOST_REMEMBERED = 100

/** One client on one socket, from its greeting until it goes. */
export class Connection {
  /** Account and server that it logged in to. */
  uid?: string
  sid?: number
  role?: Role
  /** Until when its frames may be repeated ones, and the replies that were given once more. */
  private repeatsUntil = 0
  private readonly repeated = new Set<AnsweredFrame>()

  constructor(
    readonly server: GameServer,
    private readonly socket: ServerSocket,
  ) {}

  send(message: Message) {
    this.socket.send(this.server.protocol.serialize(message))
  }

  /** Takes a role over from a connection that was lost. */
  resume(role: Role) {
    const old = role.connection
    const { uid, sid } = role.record
    this.role?.leave(this)
    Object.assign(this, { uid, sid, role })
    this.repeatsUntil = this.server.now + REPEATS
    role.resume(this)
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
    this.role?.leave(this)
    this.role = this.uid = undefined
    this.socket.close()
  }

  /** A frame came. */
  receive(frame: string) {
    const message = this.read(frame)
    if (!message) return
    // These come by themselves, also while nobody looks at the game.
    if (message.mi === MsgId_Heartbeat) return this.send(message)
    if (this.role && message.mi === MsgId_GetServerTime) return this.send(answer(this.role, message))
    if (this.role) this.role.record.seen = this.server.now
    this.server.turn(() => this.answer(frame, message))
  }

  /** The socket is gone. */
  closed() {
    this.role?.leave(this)
    this.server.save()
  }

  private read(frame: string) {
    try {
      return this.server.protocol.deserialize(frame)
    } catch (error) {
      console.warn('a frame that is no message:', String(error))
    }
  }

  private answer(frame: string, message: Message) {
    const greeting = greetings.get(message.mi)
    if (greeting) return this.send({ mi: message.mi, ...this.greeted(greeting, message) } as Message)
    const { role } = this
    if (!role) return this.send({ mi: message.mi, code: Code.NotLoggedIn } as Message)
    const { record } = role
    const { now } = this.server
    record.answered = record.answered.filter(({ time }) => time > now - MEMORY).slice(-MOST_REMEMBERED)
    const known = now < this.repeatsUntil && this.knownAnswer(record.answered, frame)
    if (known) return this.send(known.reply as Message)
    record.answered.push({ time: now, frame, reply: role.reply(message) })
  }

  /** The reply to a frame that ran before its client was lost. Each is for one frame. */
  private knownAnswer(answered: AnsweredFrame[], frame: string) {
    const known = answered.findLast(answer => answer.frame === frame && !this.repeated.has(answer))
    if (known) this.repeated.add(known)
    return known
  }

  private greeted(greeting: Greeting, message: Message) {
    try {
      return { code: 0, ...greeting(this, message as never) }
    } catch (error) {
      if (error instanceof Refusal) return { code: error.code }
      console.error(`${message.mi} failed`, error)
      return { code: Code.Busy }
    }
  }
}
