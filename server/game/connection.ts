import { type Message, MsgId_Heartbeat } from '@/net/messages'
import type { GameServer } from './gameServer'
import { Code, Refusal } from './refusal'
import { MEMORY, type Role } from './role'

/** The server's end of a socket. */
export interface ServerSocket {
  send(frame: string): void
  close(): void
}

type Greeting = (connection: Connection, request: never) => object
const greetings = new Map<number, Greeting>()

/** Answers a request that comes before there is a role. */
export const greet = (mi: number, greeting: Greeting) => {
  greetings.set(mi, greeting)
}

/** A client that was away sends again what it has no reply to, within this time. */
const REPEATS = 1000

/** One client on one socket, from its greeting until it goes. */
export class Connection {
  /** Account and server that it logged in to. */
  uid?: string
  sid?: number
  role?: Role
  /** Until when its frames may be repeated ones. */
  repeatsUntil = 0

  constructor(
    readonly server: GameServer,
    private readonly socket: ServerSocket,
  ) {}

  send(message: Message) {
    this.socket.send(this.server.protocol.serialize(message))
  }

  close() {
    if (this.role?.connection === this) this.role.connection = undefined
    this.role = undefined
    this.socket.close()
  }

  /** A frame came. */
  receive(frame: string) {
    const message = this.read(frame)
    if (!message) return
    if (this.role) this.role.record.seen = this.server.now
    if (message.mi === MsgId_Heartbeat) return this.send(message)
    this.server.turn(() => this.answer(frame, message))
  }

  /** The socket is gone. */
  closed() {
    const { role } = this
    if (role?.connection !== this) return
    role.connection = undefined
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
    record.answered = record.answered.filter(({ time }) => time > now - MEMORY)
    if (now < this.repeatsUntil) {
      const known = record.answered.findLastIndex(answered => answered.frame === frame)
      if (known >= 0) return this.send(record.answered.splice(known, 1)[0].reply as Message)
    }
    record.answered.push({ time: now, frame, reply: role.reply(message) })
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
