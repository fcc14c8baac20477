import { MsgId_UpdateRole } from '@/net/loginMessages'
import type { Drop, Message } from '@/net/messages'
import type { BagDataType } from '@/player/bag/goods'
import { MsgId_BagInfo } from '@/player/bag/messages'
import { Bag, receive } from './bag'
import type { Connection } from './connection'
import { roll } from './drops'
import type { GameServer } from './gameServer'
import { answer } from './handlers'
import { type Deed, onDeed } from './moments'
import type { RoleInfo, RoleRecord } from './world'

/** How long what was said lately is remembered, in case it never arrived. */
export const MEMORY = 30_000

/**
 * A player in the game. Handlers change `info`, `bag` and their own part; the client hears of it by itself,
 * before the reply.
 */
export class Role {
  readonly info: RoleInfo
  readonly bag: Bag
  connection?: Connection
  /** The role fields as the client knows them. */
  private told = new Map<string, string>()
  private outbox: Message[] = []
  private afterwards: (() => void)[] = []
  /** When role fields and kinds of goods were told last. */
  private lately = { fields: new Map<string, number>(), kinds: new Map<BagDataType, number>() }

  constructor(
    readonly server: GameServer,
    readonly pid: number,
    readonly record: RoleRecord,
  ) {
    this.info = record.info
    this.bag = new Bag(this, record.bag)
  }

  /** Sends a push after the state that it may speak of. Who is away misses it. */
  push(message: Message & Record<string, unknown>) {
    if (this.isNear()) this.outbox.push({ code: 0, ...message } as Message)
  }

  /** Sends what a request would have been answered, unasked. */
  pushAnswer(request: Message) {
    this.push(answer(this, request) as Message & Record<string, unknown>)
  }

  /** Puts rewards into the bag. The result is what the player got, as replies tell it. */
  give(drops: Drop[]) {
    return receive(this.bag, drops)
  }

  /** Rolls a drop and gives it. */
  giveDrop(dropId: number) {
    return this.give(roll(dropId, this.server.random))
  }

  did(deed: Deed, amount = 1) {
    onDeed.run(this, deed, amount)
  }

  /** For changes that the client must hear of after the reply. */
  afterReply(change: () => void) {
    this.afterwards.push(change)
  }

  // ---- talking to the client

  /** A connection takes the role over; the client knows everything that its login reply holds. */
  enter(connection: Connection) {
    this.connection = connection
    this.outbox = []
    this.bag.takeChanges()
    this.told = new Map(Object.entries(this.info).map(([field, value]) => [field, JSON.stringify(value)]))
    this.lately.fields.clear()
    this.lately.kinds.clear()
  }

  /** A lost client is back: what it was told last may not have reached it. */
  resume(connection: Connection) {
    this.connection = connection
    const since = this.server.now - MEMORY
    for (const [field, time] of this.lately.fields) if (time >= since) this.told.delete(field)
    for (const [typ, time] of this.lately.kinds) {
      if (time >= since) connection.send(answer(this, { mi: MsgId_BagInfo, typ } as Message))
    }
  }

  /** Tells the client all that changed, then what was pushed. Was there anything? */
  tell() {
    const { connection } = this
    if (!connection) return false
    const bag = this.bag.takeChanges()
    if (bag) {
      for (const { typ } of [...bag.add, ...bag.up]) this.lately.kinds.set(typ, this.server.now)
      connection.send(bag)
    }
    const pvo = this.changedFields()
    if (pvo) connection.send({ mi: MsgId_UpdateRole, code: 0, pvo } as Message)
    const pushes = this.outbox.splice(0)
    for (const push of pushes) connection.send(push)
    return !!(bag || pvo || pushes.length)
  }

  /** Answers a request. */
  reply(request: Message) {
    const reply = answer(this, request)
    this.tell()
    this.connection?.send(reply)
    for (const change of this.afterwards.splice(0)) change()
    return reply
  }

  /** Plays now, or lost its connection a moment ago and may come back. */
  private isNear() {
    return !!this.connection || this.server.now - this.record.seen < MEMORY
  }

  private changedFields() {
    const changed: Record<string, unknown> = {}
    for (const [field, value] of Object.entries(this.info)) {
      const text = JSON.stringify(value)
      if (this.told.get(field) === text) continue
      this.told.set(field, text)
      this.lately.fields.set(field, this.server.now)
      changed[field] = value
    }
    return Object.keys(changed).length ? changed : null
  }
}

/** What a feature keeps for each role, made when it is first needed: `const drone = part('drone', () => ({ lv: 1 }))`. */
export const part =
  <T extends object>(name: string, make: (role: Role) => T) =>
  (role: Role) => {
    const { parts } = role.record
    parts[name] ??= make(role)
    return parts[name] as T
  }
