import { midnight } from '@/core/dates'
import { MsgId_UpdateRole } from '@/net/loginMessages'
import { type Drop, type Id, type Message, MsgID_ZeroUpdate, type SC_Base } from '@/net/messages'
import { CS_BAG_INFO, MsgId_BagUpdate } from '@/player/bag/messages'
import type { Deed } from '@/player/task/deed'
import { Bag, receive } from './bag'
import type { Connection } from './connection'
import { roll } from './drops'
import type { GameServer } from './gameServer'
import { guard } from './guard'
import { answer, type Fields } from './handlers'
import { onDeed, onReturn } from './moments'
import { newInfo } from './newInfo'
import { asNew, upToDate } from './upToDate'
import { type RoleInfo, type RoleRecord, roleKey } from './world'

/** How long pushes wait for a client that lost its connection. */
const PATIENCE = 30_000

type Field = keyof RoleInfo

/**
 * A player in the game. Handlers change `info`, `bag` and their own part; the client hears of it by itself,
 * before the reply.
 */
export class Role {
  readonly bag = new Bag(this)
  connection?: Connection
  /** When its client came back from a lost connection, in time of this run. */
  backAt = 0
  /** When its client last asked for something; its record knows no more than the minute. */
  askedAt = 0
  /** When time brings it something; 0 after it changed, for nobody knows. */
  dueAt = 0
  /** The role fields as the client knows them. */
  private told = new Map<Field, unknown>()
  /** What the client was told last may not have reached it. */
  private isUnsure = false
  private outbox: Message[] = []
  /** In time of this run, too. */
  private leftAt = Number.NEGATIVE_INFINITY
  private afterwards: (() => void)[] = []

  constructor(
    readonly server: GameServer,
    readonly pid: number,
  ) {}

  get record() {
    return this.server.records.find<RoleRecord>(roleKey(this.pid))!
  }

  get info() {
    return upToDate(this.record.info, () => newInfo(this.pid, this.server.now))
  }

  /** Sends a push after the state that it may speak of. Who is away misses it. */
  push<Push extends SC_Base>(mi: Id<Push>, fields: Fields<Push>) {
    this.queue({ mi, code: 0, ...fields } as SC_Base)
  }

  /** Tells what the bag has gained and lost so far, in its turn among the pushes. */
  pushGoods() {
    const update = this.bag.takeChanges()
    if (update) this.queue(update)
  }

  /** Sends what a request would have been answered, unasked. Answers wake others, so nobody who is away gets one. */
  pushAnswer(request: Message) {
    if (!this.isNear()) return
    guard(() => {
      const message = answer(this, request)
      // Written as it is now: what the rest of the turn changes in its lists is told by itself, and would come twice.
      this.server.protocol.serialize(message)
      this.queue(message)
    }, this)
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

  /** A login reply tells the fields as they are now. */
  introduce() {
    this.changedFields()
  }

  /** A connection takes the role over and asks for all that its login reply didn't hold. */
  enter(connection: Connection, isUnsure: boolean) {
    this.outbox = []
    this.bag.takeChanges()
    this.isUnsure = isUnsure
    this.join(connection)
  }

  leave(connection: Connection) {
    if (this.connection !== connection) return
    this.connection = undefined
    this.leftAt = this.server.uptime
    this.server.present.delete(this)
  }

  private join(connection: Connection) {
    const knowsDay = this.outbox.some(({ mi }) => mi === MsgID_ZeroUpdate)
    this.connection = connection
    this.server.present.add(this)
    // Who hears of a new day asks at once what it brings: without that he slept, and his line only seemed to be there.
    if (this.record.seen < midnight(this.server.now) && !knowsDay) this.push(MsgID_ZeroUpdate, {})
  }

  /**
   * A lost client is back, and hears of everything as a whole. `unseen` is for how many ms nobody looked at it, `guild` the
   * one that it still shows.
   */
  resume(connection: Connection, unseen: number, guild: number) {
    const away = this.standstill(unseen)
    this.knowsGuild(guild)
    this.join(connection)
    this.backAt = this.server.uptime
    this.isUnsure = true
    this.server.address(this)
    onReturn.run(this, away)
    if (away) this.record.seen = this.server.now
  }

  /** Who was asleep doesn't know how long. Where only the line broke, the squad went on. */
  private standstill(unseen: number) {
    if (unseen > 0) return Math.min(unseen, this.timeAway)
    return this.isNear() ? 0 : this.timeAway
  }

  /** Milliseconds since its player was here; the clock may have run ahead. */
  get timeAway() {
    return Math.max(0, this.server.now - Math.max(this.record.seen, this.askedAt))
  }

  /** Is there something to do or to tell? */
  get isDue() {
    return this.dueAt <= this.server.now || this.outbox.length > 0
  }

  /** What happened in this turn did not: nobody may hear of it. */
  forget() {
    this.dueAt = 0
    this.isUnsure = true
    this.outbox = []
    this.afterwards = []
    this.bag.takeChanges()
    if (this.record) this.knowsGuild(this.info.legion)
  }

  /** A guild that is told again would make the client leave its screens. */
  private knowsGuild(guild: number) {
    this.told.set('legion', guild)
  }

  /** Tells the client all that changed, then what was pushed. Gives the pushes, but for those about goods. */
  tell(): Message[] {
    const { connection, isUnsure } = this
    if (!connection) return []
    this.isUnsure = false
    const goods = this.bag.takeChanges()
    if (isUnsure) this.tellWhole(connection)
    else {
      if (goods) connection.send(goods)
      if (this.server.records.hasChanged(roleKey(this.pid))) this.tellFields(this.changedFields())
    }
    const pushes = this.outbox.splice(0)
    // A client that was told the whole bag knows the goods already.
    for (const push of pushes) if (!isUnsure || push.mi !== MsgId_BagUpdate) connection.send(push)
    return pushes.filter(({ mi }) => mi !== MsgId_BagUpdate)
  }

  /** All that it owns, and all its fields; its guild only when that is another one. */
  private tellWhole(connection: Connection) {
    for (const typ of Object.keys(this.record.bag)) {
      connection.send(answer(this, new CS_BAG_INFO(Number(typ))))
    }
    const hasNewGuild = this.changedFields().includes('legion')
    this.tellFields((Object.keys(this.info) as Field[]).filter(field => field !== 'legion' || hasNewGuild))
  }

  /** Answers a request. The result is all that was said besides the state of the role. */
  reply(request: Message) {
    const reply = answer(this, request)
    const pushes = this.tell()
    this.connection?.send(reply)
    for (const change of this.afterwards.splice(0)) guard(change, this)
    return [...pushes, reply]
  }

  private queue(message: Message) {
    if (!this.isNear()) return
    this.outbox.push(message)
    this.server.address(this)
  }

  /** Plays now, or lost its connection a moment ago and may come back. */
  isNear() {
    return !!this.connection || this.server.uptime - this.leftAt < PATIENCE
  }

  private tellFields(fields: Field[]) {
    if (!fields.length) return
    const pvo = Object.fromEntries(fields.map(field => [field, this.info[field]]))
    this.connection?.send({ mi: MsgId_UpdateRole, code: 0, pvo } as Message)
  }

  private changedFields() {
    const { info } = this
    return (Object.keys(info) as Field[]).filter(field => {
      const value = info[field]
      const known = typeof value === 'object' ? JSON.stringify(value) : value
      if (this.told.get(field) === known) return false
      this.told.set(field, known)
      return true
    })
  }
}

/** The same push to many who are here: it is written once, and can wait until each of them is told something else. */
export function pushAll<Push extends SC_Base>(
  server: GameServer,
  roles: Role[],
  mi: Id<Push>,
  fields: Fields<Push>,
) {
  const frame = server.protocol.serialize({ mi, code: 0, ...fields } as SC_Base)
  server.whenSaved(() => {
    for (const role of roles) role.connection?.hear(frame)
  })
}

/** Two features under one name would spoil each other's saves. */
const partNames = new Set<string>()

/**
 * What a feature keeps for each role, made when it is first needed: `const drone = part('drone', () => ({ lv: 1 }))`.
 * Fields that are added later come to older saves by themselves.
 */
export const part = <T extends object>(name: string, make: (role: Role) => T) => {
  if (partNames.has(name)) throw new Error(`There is a part "${name}" already`)
  partNames.add(name)
  return (role: Role) => {
    const { parts } = role.record
    if (parts[name]) return upToDate(parts[name] as T, () => make(role), name)
    parts[name] = asNew(make(role), name)
    return parts[name] as T
  }
}

/** One of many in a part, such as the state of one shop among all, made when it is first needed. */
export function entry<T extends object>(all: Record<string, T>, key: string | number, make: () => T) {
  all[key] ??= make()
  return upToDate(all[key], make)
}

/**
 * What a feature keeps for nobody or for many, each under an id: `const guild = kept('guild', newGuild)`, then
 * `guild.find(server, id)`. Use what it gives in this turn only.
 */
export const kept = <T extends object>(kind: string, make?: () => T) => {
  const key = (id: number | string) => `${kind}/${id}`
  const whole = (value: T) => (make ? upToDate(value, make) : value)
  return {
    find({ records }: GameServer, id: number | string) {
      const value = records.find<T>(key(id))
      return value && whole(value)
    },
    get: ({ records }: GameServer, id: number | string, begin = make!) => whole(records.get(key(id), begin)),
    set: ({ records }: GameServer, id: number | string, value: T) => records.set(key(id), value),
    remove: ({ records }: GameServer, id: number | string) => records.set(key(id)),
    ids: ({ records }: GameServer) => records.names(`${kind}/`),
  }
}

/** Enough to find what is kept apart from a role. */
export type Owner = Pick<Role, 'server' | 'pid'>

/**
 * A part that others use while its player is away. It is kept apart from the role, which is large: nobody is woken for it.
 * `known` looks only: it gives nothing where there is none yet.
 */
export function apart<T extends object>(name: string, make: () => T) {
  const all = kept(name, make)
  // Older saves have it in the role.
  const former = ({ server, pid }: Owner) =>
    server.records.find<RoleRecord>(roleKey(pid))!.parts[name] as T | undefined
  const of = (owner: Owner) => all.get(owner.server, owner.pid, () => former(owner) ?? make())
  return Object.assign(of, { known: ({ server, pid }: Owner) => all.find(server, pid) })
}
