import type { TableRecord } from '@/config/schema'
import { DAY } from '@/core/dates'
import type { ArenaPlayer } from '@/pvp/arena/arenaPlayer'
import { computerPlayers } from '../computerPlayers/neighbours'
import { roll } from '../game/drops'
import type { GameServer } from '../game/gameServer'
import { toItsPlace } from '../game/ladder'
import { onEnter, whilePlayed } from '../game/moments'
import { kept, type Role } from '../game/role'
import { plain } from '../game/watched'
import { sendMail } from '../social/mail'
import { season } from './season'

interface Member {
  pid: number
  score: number
}

interface League {
  /** Best first. Each fight writes thousands of them. */
  players: Member[]
  /** Computer players who had to make room. They still fight whoever lacks opponents. */
  reserve: Member[]
}

/** What differs between leagues. */
interface Rules {
  /** Is a computer player at home in this league? */
  isMember: (role: Role) => boolean
  prizes: () => TableRecord<'local_arena_prize'>[]
  /** Templates of the mails that bring the prizes. */
  mails: { day: number; season: number }
}

const WEEK = 7 * DAY
const START = 1000
/** With fewer a ranking looks lonely. */
export const CROWD = 24
/** `timeType` of a prize. */
const DAILY = 1
const SEASONAL = 2
const scoreOf = ({ score }: Member) => score
const leagues = kept<League>('league', () => ({ players: [], reserve: [] }))
const rulesOf = new Map<string, Rules>()

export const addLeague = (name: string, rules: Rules) => {
  rulesOf.set(name, rules)
}

const inOrder = (players: Member[]) => players.sort((a, b) => b.score - a.score)

const seatOf = (members: Member[], pid: number) => plain(members).findIndex(member => member.pid === pid)

/** Is he in this league, if only to fight whoever lacks opponents? */
export const belongs = ({ players, reserve }: League, pid: number) =>
  [players, reserve].some(members => seatOf(members, pid) >= 0)

/** A league as it stands once every day and season that is over has ended. */
export function leagueOf(server: GameServer, name: string) {
  endDays(server)
  return standingsOf(server, name)
}

const standingsOf = (server: GameServer, name: string) =>
  leagues.get(server, name, () => {
    const players = computerPlayers(server).filter(rulesOf.get(name)!.isMember)
    return { players: inOrder(players.map(({ pid }) => ({ pid, score: anyScore(server) }))), reserve: [] }
  })

/** Whoever fought here before has more than a beginner, mostly. */
const anyScore = (server: GameServer) => START - 60 + Math.round(500 * server.random())

/** A member as his arena shows him. */
function show(server: GameServer, idx: number, { pid, score }: Member): ArenaPlayer {
  const { sid, lv, ff, name, head_pic } = server.faces.of(pid)!
  return { idx, pid, sid, lv, ff, name, head_pic, score }
}

/** The best of a league. */
export const ranked = (server: GameServer, { players }: League, most: number) =>
  plain(players)
    .slice(0, most)
    .map((member, i) => show(server, i + 1, member))

/** How a player stands in a league, also before he has joined it. */
export function standing(server: GameServer, { players }: League, pid: number) {
  const at = seatOf(players, pid)
  return show(server, at + 1, plain(players)[at] ?? { pid, score: START })
}

/** Once there is a crowd, everybody begins at the foot. A full league makes room: its last computer player goes. */
export function join(server: GameServer, league: League, pid: number, most = Number.POSITIVE_INFINITY) {
  if (belongs(league, pid)) return
  const { players, reserve } = league
  const isComputer = (player: number) => server.faces.of(player)!.isComputer
  const isKnown = players.length < CROWD && isComputer(pid)
  const seat = players.push({ pid, score: isKnown ? anyScore(server) : START }) - 1
  toItsPlace(players, seat, scoreOf)
  if (players.length <= most) return
  const last = plain(players).findLastIndex(player => isComputer(player.pid))
  if (last >= 0) reserve.push(...players.splice(last, 1))
}

/** Gives a seat back to whoever had to make room first. */
export function leave({ players, reserve }: League, pid: number) {
  const seat = seatOf(players, pid)
  if (seat < 0) return
  players.splice(seat, 1, ...reserve.splice(0, 1))
  if (players[seat]) toItsPlace(players, seat, scoreOf)
}

/** Is there room for somebody who really plays? His own place counts as free. */
export const hasRoom = (server: GameServer, { players }: League, most: number, pid: number) =>
  plain(players).filter(player => player.pid !== pid && !server.faces.of(player.pid)!.isComputer).length <
  most

/** Moves the scores after a fight; the better the beaten one stood, the more it counts. Gives both changes. */
export function settleFight({ players }: League, attacker: number, defender: number, isWon: boolean) {
  // Whoever was offered may have had to leave a full league meanwhile.
  const scores = [attacker, defender].map(pid => players[seatOf(players, pid)]?.score ?? START)
  const lead = Math.max(-10, Math.min(10, Math.round((scores[1] - scores[0]) / 20)))
  const change = lead + (isWon ? 20 : -15)
  const changes = [change, -Math.round(change / 2)].map((by, i) => Math.max(-scores[i], by))
  for (const [i, pid] of [attacker, defender].entries()) {
    const seat = seatOf(players, pid)
    if (seat < 0) continue
    players[seat].score += changes[i]
    toItsPlace(players, seat, scoreOf)
  }
  return changes
}

/** How a league stood when a day or a season was over. */
interface Result {
  league: string
  isSeason: boolean
  /** When that season ends. */
  end: number
  /** The place of the first one in `pids`. */
  rank: number
  /** Who is still to be paid, best first; 0 for those who aren't. */
  pids: number[]
}

/** Older saves hold each unpaid place by itself. */
type OldPlace = Omit<Result, 'pids'> & { pid: number }

/** When the next day and the next season are over. */
const calendar = kept<{ day: number; end: number; unpaid?: OldPlace[] }>('arenaCalendar')
const results = kept('arenaResults', () => ({ unpaid: [] as Result[] }))
const unpaidOf = (server: GameServer) => results.get(server, 'all').unpaid

/** Ends a day or a season of a league. */
function settle(server: GameServer, league: string, isSeason: boolean, end: number) {
  const standings = standingsOf(server, league)
  const places = plain(standings.players).map(member => ({ ...member, ...server.faces.of(member.pid)! }))
  // Whoever missed a whole season makes room, and wins nothing in the next.
  const pids = places.map(({ pid, isComputer, seen }) => (isComputer || seen <= end - 2 * WEEK ? 0 : pid))
  if (pids.some(pid => pid)) unpaidOf(server).push({ league, isSeason, end, rank: 1, pids })
  const staying = places.filter(({ isComputer, seen }) => !isSeason || isComputer || seen > end - WEEK)
  const players = staying.map(({ pid, score, isComputer }) => {
    const now = isComputer ? score + Math.round(30 * (server.random() - 0.5)) : score
    return { pid, score: isSeason ? START + Math.round((now - START) / 4) : now }
  })
  standings.players = inOrder([...players, ...standings.reserve.splice(0, places.length - players.length)])
}

/** Ends every day and season that is over, once, however long nobody was here. */
function endDays(server: GameServer) {
  const { now } = server
  const { today_reward_time: day, t: end } = season(now)
  const dates = calendar.get(server, 'all', () => ({ day, end }))
  for (const { pid, ...place } of plain(dates.unpaid ?? [])) unpaidOf(server).push({ ...place, pids: [pid] })
  delete dates.unpaid
  // The clock ran ahead and was put right.
  if (dates.day > now + 2 * DAY) Object.assign(dates, { day, end })
  while (dates.day <= now || dates.end <= now) {
    const { day, end } = dates
    const isSeason = end <= day
    for (const league of rulesOf.keys()) settle(server, league, isSeason, end)
    // A server that got another time zone since ends none twice.
    if (isSeason) dates.end = season(end + WEEK / 2).t
    else dates.day = season(day + DAY / 2).today_reward_time
  }
}

/** Pays such players, at most so many. */
function pay(server: GameServer, most: number, isMeant: (pid: number) => boolean) {
  const record = results.get(server, 'all')
  let paid = 0
  for (const result of record.unpaid) {
    plain(result.pids).forEach((pid, i) => {
      if (!pid || paid === most || !isMeant(pid)) return
      award(server, result, result.rank + i, pid)
      result.pids[i] = 0
      paid++
    })
  }
  if (paid) record.unpaid = record.unpaid.filter(({ pids }) => plain(pids).some(pid => pid))
}

function award(server: GameServer, { league, isSeason }: Result, rank: number, pid: number) {
  const { prizes, mails } = rulesOf.get(league)!
  const prize = prizes().find(
    ({ timeType, start, over }) =>
      timeType === (isSeason ? SEASONAL : DAILY) && rank >= start && rank <= over,
  )
  if (!prize) return
  const drop = roll(prize.boxShow[0], server.random)
  sendMail(server, pid, isSeason ? mails.season : mails.day, { para: [rank], drop })
}

/** Each prize goes into a mailbox of its own: more at once would keep everybody waiting. */
const AT_ONCE = 50

whilePlayed(server => {
  endDays(server)
  pay(server, AT_ONCE, () => true)
})

/** Whoever comes finds all that he won. */
onEnter(({ server, pid }) => {
  endDays(server)
  pay(server, Number.POSITIVE_INFINITY, id => id === pid)
})
