import { randomInt } from 'node:crypto'
import * as MSG_ACTIVITY from '@/activity/messages'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { DAY, midnight } from '@/core/dates'
import { Deed } from '@/player/task/deed'
import { dropOf } from '../game/drops'
import type { GameServer } from '../game/gameServer'
import { on } from '../game/handlers'
import { askedOnce, onDeed, onEnter, whilePlayed } from '../game/moments'
import { Code, checkCount, refuse } from '../game/refusal'
import { kept, type Role } from '../game/role'
import { sendMail } from '../social/mail'
import { eventsOn } from './calendar'

const LOTTERY = 18000
const PRIZE_MAIL = 9430501
const HUNDRED_PERCENT = 10_000
/** A draw of more tickets at once would keep the server busy. */
const MOST_TICKETS = 100_000

interface Lottery {
  issue: number
  /** Gold to win. What nobody wins stays for the next draw. */
  pool: number
  /** Of the next draw, in ms. */
  t: number
  /** How many tickets hold a number, by player and number. */
  tickets: Record<number, Record<number, number>>
}

const lotteries = kept<Lottery>('lottery', () => ({ issue: 0, pool: 0, t: 0, tickets: {} }))
const lotteryOf = (server: GameServer) => lotteries.get(server, 1)
const rules = () => tables.lottery_ticket.getDataList()[0]

/** Once a day, while the lottery runs. */
function nextDraw(server: GameServer) {
  const { now } = server
  const [hour] = rules().lotteryDrawTime
  const today = new Date(now).setHours(hour, 0, 0, 0)
  const day = today > now ? today : new Date(today).setDate(new Date(today).getDate() + 1)
  const isOn = (time: number) => eventsOn(midnight(time), server).has(LOTTERY)
  return isOn(now) && isOn(day) ? day : undefined
}

/** Draws a number for each prize; who holds it shares the prize with everybody else who does. */
function draw(server: GameServer, lottery: Lottery) {
  const { bonusRatio, cardNumInterval } = rules()
  const numbers = new Set<number>()
  while (numbers.size < bonusRatio.length) numbers.add(randomInt(cardNumInterval[0], cardNumInterval[1] + 1))
  const pool = lottery.pool
  ;[...numbers].forEach((num, i) => {
    const holders = Object.entries(lottery.tickets).filter(([, held]) => held[num])
    const count = holders.reduce((sum, [, held]) => sum + held[num], 0)
    for (const [pid, held] of holders) {
      const prize = Math.floor((pool * bonusRatio[i] * held[num]) / (HUNDRED_PERCENT * count))
      lottery.pool -= prize
      sendMail(server, Number(pid), PRIZE_MAIL, { para: [num], drop: [dropOf(goods.gold, prize)] })
    }
  })
  lottery.tickets = {}
}

/**
 * The draw that tickets are for now. One that was due is made up for first, also after a night without a server. Then
 * everybody hears of the next one, or that there is none: the client doesn't ask again.
 */
function current(server: GameServer) {
  const lottery = lotteryOf(server)
  // Draws are daily: this one was planned by a clock that ran ahead.
  if (lottery.t > server.now + 2 * DAY) lottery.t = nextDraw(server) ?? lottery.t
  if (lottery.t > server.now) return lottery
  const before = lottery.t
  if (before) draw(server, lottery)
  lottery.t = nextDraw(server) ?? 0
  if (lottery.t) {
    lottery.issue++
    lottery.pool += rules().systemAddReward
  }
  if (lottery.t !== before)
    for (const role of server.present) role.pushAnswer(new MSG_ACTIVITY.CS_LotteryInfo())
  return lottery.t ? lottery : undefined
}

onEnter(({ server }) => current(server))
askedOnce(new MSG_ACTIVITY.CS_LotteryInfo())
whilePlayed(current)

/** A part of every top-up goes into the pool. */
onDeed((role, deed, amount) => {
  const lottery = deed === Deed.TopUp && current(role.server)
  if (lottery) lottery.pool += Math.floor((amount * rules().chargeRatio) / HUNDRED_PERCENT)
})

const heldBy = ({ pid }: Role, { tickets }: Lottery) => Object.entries(tickets[pid] ?? {})

/** The chance that one of the drawn numbers is held, in hundredths of a percent. */
function chance(held: number) {
  const { bonusRatio, cardNumInterval } = rules()
  const all = cardNumInterval[1] - cardNumInterval[0] + 1
  const miss = bonusRatio.reduce((odds, _, i) => odds * Math.max(0, (all - held - i) / (all - i)), 1)
  return Math.round((1 - miss) * HUNDRED_PERCENT)
}

/** After its last draw the lottery is there until its event is over. */
on(MSG_ACTIVITY.CS_LotteryInfo, role => {
  const { server } = role
  current(server)
  const lottery = lotteryOf(server)
  const held = heldBy(role, lottery)
  return {
    issue: lottery.issue,
    pri: lottery.pool,
    t: lottery.t,
    rate: chance(held.length),
    data: held.map(([num, count]) => ({ num: Number(num), count })),
    stat: eventsOn(midnight(server.now), server).has(LOTTERY) ? 1 : 0,
  }
})

on(MSG_ACTIVITY.CS_BuyLottery, (role, { num }) => {
  const lottery = current(role.server) ?? refuse(Code.EventOver)
  const count = checkCount(num, MOST_TICKETS)
  role.bag.pay([goods.lotteryTicket, count])
  const [from, to] = rules().cardNumInterval
  const drawn = Array.from({ length: count }, () => randomInt(from, to + 1))
  lottery.tickets[role.pid] ??= {}
  const held = lottery.tickets[role.pid]
  for (const number of drawn) held[number] = (held[number] ?? 0) + 1
  return { lottery_ticket: drawn, rate: chance(heldBy(role, lottery).length) }
})
