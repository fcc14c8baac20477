import { vi } from 'vitest'
import type { Tables } from '@/config/tables'
import { app, setTables } from '@/core/app'
import { DataModelManger } from '@/core/dataModel'
import { Localization } from '@/core/localization'
import { StorageManager } from '@/core/storage'
import { EventTarget } from '@/engine/events'
import { type HostSocket, host } from '@/engine/host'
import { timer } from '@/engine/timer'
import type { PlayerInfo } from '@/net/loginMessages'
import type { Message } from '@/net/messages'
import { NetHelper } from '@/net/netHelper'
import { StringProtocol } from '@/net/stringProtocol'
import { reddotManager } from '@/ui/reddotManager'
import { watchLog } from './faults'

const protocol = new StringProtocol()

/** The server's end of the socket, for tests of data models: it says what the test says. */
export class FakeServer implements HostSocket {
  readyState = 1
  onopen: HostSocket['onopen'] = null
  onmessage: HostSocket['onmessage'] = null
  onerror: HostSocket['onerror'] = null
  onclose: HostSocket['onclose'] = null
  /** What the client sent. */
  readonly requests: Message[] = []

  /** Begins a run with the services that data models use, and connects it. */
  constructor(tables: Tables) {
    vi.useFakeTimers({ now: new Date(2026, 2, 2, 10) })
    watchLog()
    setTables(tables)
    app.gameEvent = new EventTarget()
    app.datamodel = new DataModelManger()
    app.storage = new StorageManager()
    app.user_storage = new StorageManager()
    app.localization = new Localization()
    app.timer = new timer()
    app.net = new NetHelper()
    app.ui = { Open: vi.fn(() => new Promise(() => {})), on: vi.fn() } as never
    app.reddot = new reddotManager()
    host.openSocket = () => this
    app.net.connect('')
    this.onopen!({} as Event)
  }

  send(frame: string) {
    this.requests.push(protocol.deserialize(frame))
  }

  close() {}

  /** Sends a reply or push; it agrees unless `fields` hold another code. */
  tell(mi: number, fields: Record<string, unknown> = {}) {
    this.onmessage!({ data: protocol.serialize({ mi, code: 0, ...fields } as Message) } as MessageEvent)
  }

  asked(mi: number) {
    return this.requests.filter(request => request.mi === mi)
  }
}

/** A role that holds only what a test names. */
export const sampleRole = (fields: Partial<PlayerInfo> = {}) =>
  ({
    pid: 7,
    key: 'key',
    head_pic: '3520001',
    mny: 0,
    tre: 0,
    day: 1,
    dup_reward: 0,
    ...fields,
  }) as PlayerInfo

/** Notes every one of these events with its arguments. */
export function listen(source: EventTarget, events: Record<string, string | number>) {
  const heard: unknown[][] = []
  for (const [name, event] of Object.entries(events)) {
    source.on(event, (...args: unknown[]) => heard.push([name, ...args]))
  }
  return heard
}
