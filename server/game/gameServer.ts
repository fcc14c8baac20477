import { type Host, host } from '@/engine/host'
import '../features'
import { MsgId_NotifyServerClose } from '@/net/loginMessages'
import { DEFAULT_CIPHER_KEY } from '@/net/settings'
import { StringProtocol } from '@/net/stringProtocol'
import { populate } from '../computerPlayers/populate'
import { Connection, type ServerSocket } from './connection'
import { passDays } from './days'
import { endpoint } from './endpoints'
import { guard } from './guard'
import { everySecond } from './moments'
import { Role } from './role'
import { memoryStore, type Store } from './store'
import { newWorld, type World } from './world'

export type Clock = Pick<Host, 'date' | 'setTimeout' | 'clearTimeout'>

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

/** Changes of this long are written together. Players wait for it. */
const SAVE_DELAY = 10

/**
 * The game without the network around it: HTTP requests and sockets are handed in.
 * It reads the rules from the published tables.
 */
export class GameServer {
  readonly world: World
  readonly random: () => number
  readonly isDevelopment: boolean
  readonly avatarHosts: string[]
  readonly protocol: StringProtocol
  private readonly store: Store
  private readonly clock: Clock
  private readonly connections = new Set<Connection>()
  private readonly roles = new Map<number, Role>()
  private saveTimer = 0
  private unsaid: (() => void)[] = []
  private secondTimer = 0

  constructor({
    store = memoryStore(),
    clock = host,
    random = Math.random,
    mode = 'development',
    cipherKey = DEFAULT_CIPHER_KEY,
    avatarHosts = [],
  }: GameServerOptions = {}) {
    this.store = store
    this.clock = clock
    this.random = random
    this.avatarHosts = avatarHosts
    this.isDevelopment = mode === 'development'
    this.protocol = new StringProtocol(cipherKey)
    const saved = this.load()
    this.world = saved ?? newWorld(clock.date())
    if (!saved) populate(this)
    this.everySecond()
  }

  /** The game's time in ms, the only one that features use. */
  get now() {
    return this.clock.date()
  }

  /** A number that names one thing in this world. */
  newId() {
    return ++this.world.lastId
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
      receive: (frame: string) => guard(() => connection.receive(frame)),
      closed: () => {
        this.connections.delete(connection)
        connection.closed()
      },
    }
  }

  // ---- players

  role(pid: number) {
    const role = this.roles.get(pid) ?? this.wake(pid)
    if (role) passDays(role)
    return role
  }

  /** Everybody who plays now. */
  get present() {
    return [...this.roles.values()].filter(role => role.connection)
  }

  private wake(pid: number) {
    const record = this.world.roles[pid]
    // Clients name players too, and not always by a number.
    if (!record || record.info?.pid !== pid) return
    const role = new Role(this, pid, record)
    this.roles.set(pid, role)
    return role
  }

  // ---- time and memory

  /** Whatever changes the game happens in a turn: it is saved, and at its end everybody hears what concerns him. */
  turn<T>(action: () => T) {
    this.save()
    const result = action()
    for (const role of this.present) role.tell()
    return result
  }

  /** For all that leaves this machine: a server that dies must not know less than its players. */
  whenSaved(say: () => void) {
    if (this.saveTimer) this.unsaid.push(say)
    else say()
  }

  save() {
    this.saveTimer ||= this.clock.setTimeout(() => this.write(), SAVE_DELAY)
  }

  /** Says good-bye to the players and writes what is left to write. */
  close() {
    for (const connection of this.connections) connection.dismiss(MsgId_NotifyServerClose)
    this.clock.clearTimeout(this.secondTimer)
    this.write()
  }

  private write() {
    this.clock.clearTimeout(this.saveTimer)
    this.saveTimer = 0
    try {
      this.store.write(JSON.stringify(this.world))
    } catch (error) {
      console.error('The game could not be saved; the next change tries again.', error)
    }
    for (const say of this.unsaid.splice(0)) say()
  }

  private load(): World | undefined {
    const text = this.store.read()
    if (text === null) return
    try {
      const world = JSON.parse(text)
      if (world?.roles && world.accounts) return world
    } catch {}
    this.store.setAside()
  }

  private everySecond() {
    this.secondTimer = this.clock.setTimeout(() => {
      let isNews = false
      for (const role of this.present) {
        guard(() => {
          passDays(role)
          everySecond.run(role)
          isNews = role.tell() || isNews
        })
      }
      if (isNews) this.save()
      this.everySecond()
    }, 1000)
  }
}
