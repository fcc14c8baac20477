/*
 * Puts the load of many simulated players on a game server and measures its answers. Each Visitor
 * logs in through greet, which waits for a reply, and then sends requests through ask, which only
 * notes the time. Its hear method matches replies to those times and adds the waits to one list
 * that all visitors share. The minutes begin once the last visitor is in, and what was collected
 * before then is dropped.
 */
import { WebSocket } from 'ws'
import { CS_Login, CS_LoginRole, type SC_Login } from '@/net/loginMessages'
import { type Message, MsgID_ZeroUpdate } from '@/net/messages'
import { DEFAULT_CIPHER_KEY } from '@/net/settings'
import { CS_DRONE_LVUP } from '@/player/drone/messages'
import { CS_GetProfit } from '@/player/idle/messages'
import {
  CS_ClickCount,
  CS_KillMonster,
  MsgId_KillMonster,
  type SC_KillMonster,
} from '@/player/mainLine/messages'
import { CS_UserInfo } from '@/player/profile/messages'
import { CS_TASK_INFO } from '@/player/task/messages'
import * as MSG_ARENA from '@/pvp/localArena/messages'
import { CS_SHOP_INFO, SHOP_TYPE } from '@/shop/messages'
import { CHAT_TYPE, CONTENT_TYPE, CS_CHAT_SEND } from '@/social/chat/messages'
import { CS_FriendInfo } from '@/social/friend/messages'
import { CS_GET_ALL_MAIL } from '@/social/mail/messages'
import { CS_RankingInfos, RANKING_TYPE } from '@/social/ranking/messages'
import { NativeProtocol } from '../../server/net/nativeProtocol'

// Plays many players in a process of their own, and tells after each minute how many milliseconds they waited for each
// answer: visitors.ts ADDRESS NAME FIRST PLAYERS PAUSE MINUTES

const PACE = 3000
/** No stage is won in less. */
const STAGE = 4000
/** What a page asks when a day begins, as it was recorded. */
const morning: Message[] = (await import('./morning.json')).default

/** How often of a hundred times players ask for what. */
const habits: [times: number, ask: (player: Visitor) => Message][] = [
  [30, () => new CS_ClickCount(5)],
  [22, player => player.fight()],
  [9, () => new CS_GetProfit()],
  [7, () => new CS_DRONE_LVUP(1)],
  [7, () => new CS_TASK_INFO()],
  [5, () => new CS_SHOP_INFO(SHOP_TYPE.ST_BLACK)],
  [4, () => new CS_GET_ALL_MAIL()],
  [4, () => new CS_FriendInfo()],
  [3, () => new CS_RankingInfos(RANKING_TYPE.RT_FF, 100)],
  [3, player => new CS_UserInfo(player.rival)],
  [2, () => new MSG_ARENA.CS_ARENA_INFO()],
  [2, () => new MSG_ARENA.CS_REFRESH_CHANLLENGE_LIST()],
  [1, player => new MSG_ARENA.CS_LOCAL_ARENA_BATTLE(player.rival)],
  [1, () => new CS_CHAT_SEND(CHAT_TYPE.CT_SERVER, CONTENT_TYPE.CT_TEXT, 'Anybody seen my left sock?')],
]
/**
 * The times add up to 100, so this list has 100 entries, and fight, which fills 22 of them, comes
 * up in about 22 of 100 draws.
 */
const ORDINARY = habits.flatMap(([times, ask]) => Array<typeof ask>(times).fill(ask))

const [, , address, name, ...numbers] = process.argv
const [first, players, pause, minutes] = numbers.map(Number)
const protocol = new NativeProtocol(DEFAULT_CIPHER_KEY)
let waits: number[] = []

class Visitor {
  stage = 0
  rival = 0
  private fightsUntil = 0
  private readonly socket = new WebSocket(`${address.replace('http', 'ws')}/ws`)
  private readonly asked = new Map<number, number[]>()
  private seq = 0
  private heard?: (message: Message) => void

  async enter(name: string) {
    const { dat } = (await (await fetch(`${address}/login?uid=${name}`)).json()) as {
      dat: { id: number; uid: string }
    }
    // The socket may have opened during the login request, and its open event would not come a
    // second time.
    if (this.socket.readyState !== WebSocket.OPEN) await new Promise(done => this.socket.once('open', done))
    this.socket.on('message', frame => this.hear(protocol.deserialize(String(frame))))
    const { pvo } = (await this.greet(new CS_Login(dat.id, dat.uid))) as SC_Login
    await this.greet(new CS_LoginRole(pvo[0].pid))
    // Until an arena list names somebody else, a player's rival is himself.
    this.rival = pvo[0].pid
    for (const request of morning) this.ask(request)
    // The random delay spreads the players over the 3 seconds, or each would keep asking in step
    // with others.
    setTimeout(() => setInterval(() => this.ask(this.something()), PACE), PACE * Math.random())
  }

  fight() {
    const now = performance.now()
    // A fight begun at 10,000 ms leaves only clicks until 14,000 ms, when the next one may start.
    if (now < this.fightsUntil) return new CS_ClickCount(5)
    this.fightsUntil = now + STAGE
    return new CS_KillMonster(this.stage)
  }

  private greet(message: Message) {
    this.socket.send(protocol.serialize(message))
    return new Promise<Message>(done => {
      this.heard = done
    })
  }

  private something() {
    return ORDINARY[Math.floor(ORDINARY.length * Math.random())](this)
  }

  private ask(request: Message) {
    const seq = ++this.seq
    // Several requests of one kind may be open at once, so their times queue up under the
    // message's number.
    const times = this.asked.get(request.mi) ?? []
    this.asked.set(request.mi, [...times, performance.now()])
    this.socket.send(protocol.serialize({ ...request, seq, open: seq } as Message))
  }

  private hear(message: Message) {
    // The next message settles greet, whatever its kind. The code that awaits it goes on only
    // after hear has returned, so clearing the field can't remove the callback of a following
    // greet.
    this.heard?.(message)
    this.heard = undefined
    // Replies of one kind are matched in the order of asking. Where no time is noted, as for the
    // login, no wait is counted.
    const begun = this.asked.get(message.mi)?.shift()
    if (begun !== undefined) waits.push(performance.now() - begun)
    const { cid } = message as SC_KillMonster
    if (message.mi === MsgId_KillMonster && cid) this.stage = cid
    const { data } = message as MSG_ARENA.SC_ARENA_INFO
    if (message.mi === MSG_ARENA.msgID_ArenaInfo && data?.[0]) this.rival = data[0].pid
    if (message.mi === MsgID_ZeroUpdate) for (const request of morning) this.ask(request)
  }
}

// They come one after the other.
for (let i = first; i < first + players; i++) {
  await new Promise(done => setTimeout(done, pause))
  await new Visitor().enter(name + i)
}

for (let minute = 0; minute < minutes; minute++) {
  waits = []
  await new Promise(done => setTimeout(done, 60_000))
  // Goes on only when the message has been handed over, or the exit below could cut off the last
  // one.
  await new Promise(done => process.send!(waits, done))
}
// Open sockets and timers would otherwise keep the process alive.
process.exit()
