import { openTables, packTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { CS_CreateRole, CS_Login, CS_LoginRole, type SC_Login, type SC_LoginRole } from '@/net/loginMessages'
import { type Message, MsgId_Recheck, type SC_Base } from '@/net/messages'
import { rows } from '../content'
import { GameServer, type GameServerOptions } from '../server/game/gameServer'
import { TestClock } from './clock'
import { watchLog } from './faults'

const tables = openTables(packTables(rows))

/** A server of its own for a test, on a clock that only the test moves. */
export function testServer(options: GameServerOptions = {}, clock = new TestClock()) {
  setTables(tables)
  watchLog()
  const server = new GameServer({ clock, random: () => 0.5, ...options })
  return { server, clock }
}

/** Speaks the protocol by hand: every request is answered at once. */
export class TestClient {
  /** All that came and was not the answer to a request. */
  pushes: (SC_Base & Record<string, unknown>)[] = []
  isOpen = true
  key = ''
  pid = 0
  private readonly line: ReturnType<GameServer['connect']>
  private heard: Message[] = []

  constructor(readonly server: GameServer) {
    this.line = server.connect({
      send: frame => {
        this.heard.push(server.protocol.deserialize(frame))
      },
      close: () => {
        this.isOpen = false
      },
    })
  }

  ask<Answer = SC_Base>(request: Message) {
    this.take()
    this.line.receive(this.server.protocol.serialize(request))
    const at = this.heard.findLastIndex(({ mi }) => mi === request.mi)
    const [answer] = this.heard.splice(at, 1)
    this.take()
    return answer as Answer & SC_Base
  }

  /** Enters the game as `platform` knows the player; his first time makes a role, which a friend may have invited. */
  login(platform: string, inviter = 0) {
    const { dat } = JSON.parse(this.server.http(new URL(`http://game/login?uid=${platform}`))!)
    const { pvo } = this.ask<SC_Login>(new CS_Login(dat.id, dat.uid))
    const entry = pvo[0] ? new CS_LoginRole(pvo[0].pid) : new CS_CreateRole(0, dat.uid, 0, inviter)
    const role = this.ask<SC_LoginRole>(entry).pvo
    this.key = role.key
    this.pid = role.pid
    return role
  }

  leave() {
    this.line.closed()
  }

  /** Comes back on a new connection. */
  reconnect(key = this.key) {
    this.leave()
    const next = new TestClient(this.server)
    next.key = key
    next.pid = this.pid
    return { client: next, answer: next.ask({ mi: MsgId_Recheck, key } as Message) }
  }

  /** Pushes of one kind, which are then forgotten. */
  pushed<Push = SC_Base>(mi: number) {
    this.take()
    const found = this.pushes.filter(push => push.mi === mi)
    this.pushes = this.pushes.filter(push => push.mi !== mi)
    return found as (Push & SC_Base)[]
  }

  private take() {
    this.pushes.push(...(this.heard.splice(0) as typeof this.pushes))
  }
}
