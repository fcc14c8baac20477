import { MsgId_UpdateRole } from '@/net/loginMessages'
import type { Drop, Id, Message, SC_Base } from '@/net/messages'
import type { BagDataType } from '@/player/bag/goods'
import { CS_BAG_INFO } from '@/player/bag/messages'
import { Bag, receive } from './bag'
import type { Connection } from './connection'
import { roll } from './drops'
import type { GameServer } from './gameServer'
import { guard } from './guard'
import { answer, type Fields } from './handlers'
import { type Deed, onDeed } from './moments'
import type { RoleInfo, RoleRecord } from './world'

/** How long what was said lately is remembered, in case it never arrived. */
export const MEMORY = 30_000

type Field = keyof RoleInfo
/** Lists to which the client adds by itself when it hears of a purchase. */
const announced: Field[] = ['first_recharge', 'enhanced_first_recharge', 'fund', 'vgift']

/**
 * A player in the game. Handlers change `info`, `bag` and their own part; the client hears of it by itself,
 * before the reply.
 */
export class Role {
  readonly info: RoleInfo
  readonly bag: Bag
  connection?: Connection
  /** The role fields as the client knows them. */
  private told = new Map<Field, string>()
  private outbox: Message[] = []
  private leftAt = 0
  private afterwards: (() => void)[] = []
  /** When role fields and kinds of goods were told last. */
  private lately = { fields: new Map<Field, number>(), kinds: new Map<BagDataType, number>() }

  constructor(
    readonly server: GameServer,
    readonly pid: number,
    readonly record: RoleRecord,
  ) {
    this.info = record.info
    this.bag = new Bag(this, record.bag)
  }

  /** Sends a push after the state that it may speak of. Who is away misses it. */
  push<Push extends SC_Base>(mi: Id<Push>, fields: Fields<Push>) {
    this.queue({ mi, code: 0, ...fields } as SC_Base)
  }

  /** Sends what a request would have been answered, unasked. */
  pushAnswer(request: Message) {
    this.queue(answer(this, request))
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
    this.told.clear()
    this.changedFields()
    this.lately.fields.clear()
    this.lately.kinds.clear()
  }

  leave(connection: Connection) {
    if (this.connection !== connection) return
    this.connection = undefined
    this.leftAt = this.server.now
  }

  /** A lost client is back: what it was told last may not have reached it, so it hears of that as a whole. */
  resume(connection: Connection) {
    this.connection = connection
    const isRestarted = !this.told.size
    this.changedGoods()
    this.changedFields()
    const since = this.server.now - MEMORY
    const recent = <K>(times: Map<K, number>) =>
      [...times].flatMap(([key, time]) => (time < since ? [] : [key]))
    const kinds = isRestarted ? Object.keys(this.record.bag).map(Number) : recent(this.lately.kinds)
    for (const typ of kinds) connection.send(answer(this, new CS_BAG_INFO(typ)))
    // Without a guild the client would leave its screens.
    this.tellFields(recent(this.lately.fields).filter(field => field !== 'legion' || !isRestarted))
  }

  /** Tells the client all that changed, then what was pushed. Was there anything? */
  tell() {
    const { connection } = this
    if (!connection) return false
    const bag = this.changedGoods()
    if (bag) connection.send(bag)
    const changed = this.changedFields()
    this.tellFields(changed.filter(field => !announced.includes(field)))
    const pushes = this.outbox.splice(0)
    for (const push of pushes) connection.send(push)
    return !!(bag || changed.length || pushes.length)
  }

  /** Answers a request. */
  reply(request: Message) {
    const reply = answer(this, request)
    this.tell()
    this.connection?.send(reply)
    for (const change of this.afterwards.splice(0)) guard(change)
    return reply
  }

  private queue(message: Message) {
    if (this.isNear()) this.outbox.push(message)
  }

  /** Plays now, or lost its connection a moment ago and may come back. */
  private isNear() {
    return !!this.connection || this.server.now - this.leftAt < MEMORY
  }

  private tellFields(fields: Field[]) {
    if (!fields.length) return
    const pvo = Object.fromEntries(fields.map(field => [field, this.info[field]]))
    this.connection?.send({ mi: MsgId_UpdateRole, code: 0, pvo } as Message)
  }

  private changedGoods() {
    const bag = this.bag.takeChanges()
    for (const { typ } of bag ? [...bag.add, ...bag.up] : []) this.lately.kinds.set(typ, this.server.now)
    return bag
  }

  private changedFields() {
    return (Object.keys(this.info) as Field[]).filter(field => {
      const text = JSON.stringify(this.info[field])
      if (this.told.get(field) === text) return false
      this.told.set(field, text)
      this.lately.fields.set(field, this.server.now)
      return true
    })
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
