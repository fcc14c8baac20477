import { randomInt } from 'node:crypto'
import { addDays, MINUTE, midnight } from '@/core/dates'
import { type Host, host } from '@/engine/host'
import '../features'
import { MsgId_NotifyServerClose } from '@/net/loginMessages'
import { DEFAULT_CIPHER_KEY } from '@/net/settings'
import { populate } from '../computerPlayers/populate'
import { NativeProtocol } from '../net/nativeProtocol'
import { complain } from './complain'
import { Connection, type ServerSocket } from './connection'
import { goodMorning, isNewDay, passDays } from './days'
import { endpoint } from './endpoints'
import { Faces } from './faces'
import { guard } from './guard'
import { whenDue, whilePlayed } from './moments'
import { Records } from './records'
import { Role } from './role'
import { memoryStore, type Store } from './store'
import { type AccountRecord, roleKey, type World } from './world'

export type Clock = Pick<Host, 'now' | 'date' | 'setTimeout' | 'clearTimeout'>

export interface GameServerOptions {
  /** Where the world is kept. */
  store?: Store
  /** A test moves it. */
  clock?: Clock
  /** Chance, from 0 to below 1. */
  random?: () => number
  /** Development lets players cheat: commands, purchases, test accounts. */
  mode?: 'development' | 'production'
  cipherKey?: string
  /** Where players' own pictures may come from, such as "https://pictures.example". */
  avatarHosts?: string[]
}

/** Clients ask for a lot when they hear of a new day: so many ms pass from one to the next. A thousand take five minutes. */
const MORNING = 300

/** Players must not foresee what they draw. */
const chance = () => randomInt(2 ** 47) / 2 ** 47

/**
 * The game without the network around it: HTTP requests and sockets are handed in.
 * It reads the rules from the published tables.
 */
export class GameServer {
  readonly records: Records
  readonly random: () => number
  readonly isDevelopment: boolean
  readonly avatarHosts: string[]
  readonly protocol: NativeProtocol
  /** Accounts that have no role yet, by their ids. */
  readonly newcomers = new Map<string, AccountRecord>()
  /** Everybody who plays now. */
  readonly present = new Set<Role>()
  readonly faces: Faces
  private readonly store: Store
  private readonly clock: Clock
  private readonly connections = new Set<Connection>()
  /** Those in memory, by the key of their record. */
  private readonly roles = new Map<string, Role>()
  /** What the running turn says; none between turns. */
  private unsaid: (() => void)[] | null = null
  /** Those who hear something at the end of the running turn. */
  private readonly addressed = new Set<Role>()
  /** Who will hear that a new day has begun. */
  private readonly morningQueue = new Set<Role>()
  private morningTimer = 0
  private secondTimer = 0
  /** The game's time when the last second began. */
  private lastSecond = 0
  private restedAt: number
  /** The good-byes are said: whoever comes now waits for the next server. */
  isClosed = false

  constructor({
    store = memoryStore(),
    clock = host,
    random = chance,
    mode = 'development',
    cipherKey = DEFAULT_CIPHER_KEY,
    avatarHosts = [],
  }: GameServerOptions = {}) {
    this.store = store
    this.clock = clock
    this.random = random
    this.avatarHosts = avatarHosts
    this.isDevelopment = mode === 'development'
    this.protocol = new NativeProtocol(cipherKey)
    this.records = new Records(store, (key, text) => this.faces.follow(key, text))
    this.faces = new Faces(this, store)
    this.restedAt = this.uptime
    this.turn(() => populate(this))
    this.everySecond()
  }

  get world() {
    return this.records.get<World>('world', () => ({
      opened: this.now,
      // Browsers keep by a player's id what he was taught: in another world he is somebody else.
      lastId: 100_000 + Math.floor(100_000 * this.random()),
    }))
  }

  /** The game's time in ms. */
  get now() {
    return this.clock.date()
  }

  /**
   * A time that was noted, as it counts now: at most `ahead` ms from now. The clock may have run ahead then, and who waits for
   * such a time would wait until it comes again.
   */
  noted(time: number, ahead = 0) {
    return Math.min(time, this.now + ahead)
  }

  /** Time of this run in ms, which nobody sets back: for what must not seem shorter than it was. */
  get uptime() {
    return this.clock.now()
  }

  /** A number that names one thing in this world. */
  newId() {
    const ids = this.records.get('ids', () => ({ last: this.world.lastId }))
    return ++ids.last
  }

  // ---- the network

  /** Answers an HTTP request of the client; null for an address that is none of the game's. */
  http(url: URL) {
    return endpoint(this, url)
  }

  connect(socket: ServerSocket) {
    const connection = new Connection(this, socket)
    this.connections.add(connection)
    return {
      /** Who logged in on it. */
      get account() {
        return connection.uid
      },
      receive: (frame: string) => guard(() => connection.receive(frame)),
      closed: () => {
        this.connections.delete(connection)
        connection.closed()
      },
    }
  }

  // ---- players

  role(pid: number) {
    // Clients name players too, and not always by a number.
    if (!Number.isSafeInteger(pid)) return
    const role = this.roles.get(roleKey(pid)) ?? this.wake(pid)
    if (role) passDays(role)
    return role
  }

  /** Somebody who plays, or lost his line a moment ago: others hear nothing, and are not woken for it. */
  listener(pid: number) {
    return this.roles.get(roleKey(pid))?.isNear() ? this.role(pid) : undefined
  }

  /** Tells somebody of his new day, at once unless another has just heard of his. */
  queueMorning(role: Role) {
    if (!role.isNear()) return
    this.morningQueue.add(role)
    if (!this.morningTimer) this.nextMorning()
  }

  private nextMorning() {
    const [role] = this.morningQueue
    this.morningTimer = 0
    if (!role) return
    this.morningTimer = this.clock.setTimeout(() => guard(() => this.nextMorning()), MORNING)
    const begin = () => {
      this.attend(role)
      goodMorning(role)
    }
    try {
      this.turn(begin, () => this.queueMorning(role))
    } finally {
      this.morningQueue.delete(role)
    }
  }

  private wake(pid: number) {
    if (!this.records.find(roleKey(pid))) return
    const role = new Role(this, pid)
    this.roles.set(roleKey(pid), role)
    return role
  }

  // ---- turns

  /**
   * Whatever changes the game happens in a turn. At its end it is saved, and then everybody hears what concerns
   * him. A turn that fails has changed nothing; when only the disk refuses it, `lost` hears so later.
   */
  turn<T>(action: () => T, lost = () => {}) {
    if (this.unsaid) return action()
    const said: (() => void)[] = []
    let isSafe = false
    this.unsaid = said
    try {
      const result = action()
      for (const role of this.involved) {
        role.tell()
        this.faces.keep(role.pid)
      }
      isSafe = this.save(said, lost)
      return result
    } catch (error) {
      const { involved } = this
      this.records.undo()
      this.takeBack(involved)
      throw error
    } finally {
      this.addressed.clear()
      this.unsaid = null
      if (isSafe) for (const say of said) guard(say)
    }
  }

  /** False when the disk takes its time: then all is said when it is done. */
  private save(said: (() => void)[], lost: () => void) {
    const { involved } = this
    const { isSafe, keys } = this.records.commit({
      saved() {
        for (const say of said) guard(say)
      },
      lost: error => {
        complain('the disk refuses what players do:', error)
        this.takeBack(involved)
        lost()
      },
    })
    for (const key of keys) {
      const changed = this.roles.get(key)
      if (changed) changed.dueAt = 0
    }
    return isSafe
  }

  /** What a turn did with these has not happened. */
  private takeBack(roles: Iterable<Role>) {
    for (const role of roles) {
      role.forget()
      if (!role.record) this.roles.delete(roleKey(role.pid))
    }
  }

  /** For all that leaves this machine: a server that dies must not know less than its players. */
  whenSaved(say: () => void) {
    if (this.unsaid) this.unsaid.push(say)
    else say()
  }

  /** Says good-bye to the players. */
  close() {
    this.isClosed = true
    for (const connection of this.connections) connection.dismiss(MsgId_NotifyServerClose)
    for (const timer of [this.secondTimer, this.morningTimer]) this.clock.clearTimeout(timer)
    this.store.close()
  }

  /** The role will have something to say at the end of the turn. */
  address(role: Role) {
    this.addressed.add(role)
  }

  /** The roles that this turn has changed or has something to tell. */
  private get involved() {
    const changed = [...this.records.changes].flatMap(key => this.roles.get(key) ?? [])
    return new Set([...changed, ...this.addressed])
  }

  private everySecond() {
    this.secondTimer = this.clock.setTimeout(() => {
      const present = [...this.present]
      // What was due in a while would come later when the clock is set back.
      if (this.now < this.lastSecond) for (const role of present) role.dueAt = 0
      this.lastSecond = this.now
      if (present.length) guard(() => this.turn(() => whilePlayed.run(this)))
      if (this.uptime - this.restedAt >= MINUTE) this.rest()
      this.attendAll(present.filter(role => role.isDue).values())
    }, 1000)
  }

  /** Whoever asks for something meanwhile doesn't wait for all of them. */
  private attendAll(roles: Iterator<Role>) {
    const { value: role } = roles.next()
    if (!role) return this.everySecond()
    guard(() => this.turn(() => (isNewDay(role) ? this.beginDay(role) : this.attend(role))), role)
    this.secondTimer = this.clock.setTimeout(() => this.attendAll(roles), 0)
  }

  /** His day begins when he hears of it. */
  private beginDay(role: Role) {
    role.dueAt = Number.POSITIVE_INFINITY
    this.queueMorning(role)
  }

  /** What time brings to a role. When it changes something, it is looked at again a second later. */
  private attend(role: Role) {
    passDays(role)
    const times = whenDue.run(role).flat()
    const tomorrow = addDays(midnight(this.now), 1)
    role.dueAt = Math.min(tomorrow, ...times.map(time => time || tomorrow))
  }

  /** Memory holds only those who play, and whom others look at. */
  private rest() {
    this.restedAt = this.uptime
    for (const [key, role] of this.roles) {
      if (!role.connection && !this.records.isRecent(key)) this.roles.delete(key)
    }
    this.records.rest()
  }
}
