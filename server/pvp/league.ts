import type { TableRecord } from '@/config/schema'
import { DAY, HOUR } from '@/core/dates'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { isComputer, presence } from '../computerPlayers/presence'
import { isNear, newRival, SHARES } from '../computerPlayers/rivals'
import { roll } from '../game/drops'
import type { GameServer } from '../game/gameServer'
import { onEnter, whilePlayed } from '../game/moments'
import { kept, type Role } from '../game/role'
import { sendMail } from '../social/mail'
import { placesOf } from '../social/places'
import { season } from './season'

export interface League {
  /** Best first. */
  players: { pid: number; score: number }[]
}

/** What differs between leagues. */
interface Rules {
  /** Is a computer player at home in this league? */
  isMember: (role: Role) => boolean
  prizes: () => TableRecord<'local_arena_prize'>[]
  /** Templates of the mails that bring them. */
  mails: { day: number; season: number }
}

const WEEK = 7 * DAY
const START = 1000
/** With fewer a ranking looks lonely. */
const CROWD = 24
/** `timeType` of a prize. */
const DAILY = 1
const SEASONAL = 2
const leagues = kept<League>('league', () => ({ players: [] }))
const rulesOf = new Map<string, Rules>()

export const addLeague = (name: string, rules: Rules) => {
  rulesOf.set(name, rules)
}

function order(league: League) {
  league.players.sort((a, b) => b.score - a.score)
  return league
}

export const leagueOf = (server: GameServer, name: string) =>
  leagues.get(server, name, () =>
    order({ players: membersOf(server, name).map(pid => ({ pid, score: anyScore(server) })) }),
  )

/** Computer players who are at home in a league. */
const membersOf = (server: GameServer, name: string) =>
  placesOf(server, RANKING_TYPE.RT_FF)
    .map(({ id }) => server.role(id)!)
    .filter(role => isComputer(role) && rulesOf.get(name)!.isMember(role))
    .map(({ pid }) => pid)

/** Whoever fought here before has more than a beginner, mostly. */
const anyScore = (server: GameServer) => START - 60 + Math.round(500 * server.random())

export const rankIn = ({ players }: League, pid: number) =>
  players.findIndex(player => player.pid === pid) + 1

export const scoreIn = ({ players }: League, pid: number) =>
  players.find(player => player.pid === pid)?.score ?? START

/** Once there is a crowd, everybody begins at the foot. A full league makes room: its last computer player goes. */
export function join(server: GameServer, league: League, pid: number, most = Number.POSITIVE_INFINITY) {
  if (rankIn(league, pid)) return
  const isKnown = league.players.length < CROWD && isComputer(server.role(pid)!)
  league.players.push({ pid, score: isKnown ? anyScore(server) : START })
  order(league)
  if (league.players.length <= most) return
  const last = league.players.findLastIndex(player => isComputer(server.role(player.pid)!))
  if (last >= 0) league.players.splice(last, 1)
}

export function leave(league: League, pid: number) {
  league.players = league.players.filter(player => player.pid !== pid)
}

/** Is there room for one more who really plays? */
export const hasRoom = (server: GameServer, { players }: League, most: number) =>
  players.filter(({ pid }) => !isComputer(server.role(pid)!)).length < most

/** Moves the scores after a fight; the better the beaten one stood, the more it counts. Gives both changes. */
export function settleFight(league: League, attacker: number, defender: number, isWon: boolean) {
  // Whoever was offered may have had to leave a full league meanwhile.
  const [one, other] = [attacker, defender].map(
    pid => league.players.find(player => player.pid === pid) ?? { pid, score: START },
  )
  const lead = Math.max(-10, Math.min(10, Math.round((other.score - one.score) / 20)))
  const change = lead + (isWon ? 20 : -15)
  const before = [one.score, other.score]
  one.score = Math.max(0, one.score + change)
  other.score = Math.max(0, other.score - Math.round(change / 2))
  order(league)
  return [one.score - before[0], other.score - before[1]]
}

/** Opponents offered at once, one for each cabin. */
const OFFERED = 6

/** Others whom a player can hope to beat, from his league or at home in it; newcomers fill the gaps. */
export function opponents(role: Role, name: string, sid: () => number, most?: number) {
  const { server, pid, info } = role
  const league = leagueOf(server, name)
  const known = new Set([...league.players.map(player => player.pid), ...membersOf(server, name)])
  known.delete(pid)
  const others = [...known]
  const draw = (pids: number[]) => pids.splice(Math.floor(server.random() * pids.length), 1)
  const near: number[] = []
  // A large league isn't read whole.
  while (others.length && near.length < SHARES.length) {
    near.push(...draw(others).filter(id => isNear(server.role(id)!.info.ff, info.ff)))
  }
  while (near.length < SHARES.length) near.push(newRival(server, role, sid(), SHARES[near.length]).pid)
  const picked: number[] = []
  while (picked.length < OFFERED) picked.push(...draw(near))
  for (const rival of picked) join(server, league, rival, most)
  while (league.players.length < CROWD) {
    join(server, league, newRival(server, role, sid(), 0.4 + 1.2 * server.random()).pid)
  }
  return picked
}

/** Where somebody stood when a day or a season was over. */
interface Place {
  league: string
  pid: number
  rank: number
  isSeason: boolean
  /** When that season ends. */
  end: number
}

/** When the next day and the next season are over, and the places that are not paid yet. */
const calendar = kept<{ day: number; end: number; unpaid: Place[] }>('arenaCalendar')

/** Ends every day and season that is over, once, however long nobody was here. */
function calendarOf(server: GameServer) {
  const { now } = server
  const { today_reward_time: day, t: end } = season(now)
  const dates = calendar.get(server, 'all', () => ({ day, end, unpaid: [] }))
  // The clock ran ahead and was put right.
  if (dates.day > now + 2 * DAY) Object.assign(dates, { day, end })
  // Whoever missed a whole season wins nothing, and nobody was here after this day.
  const last = dates.day + 2 * WEEK
  while (dates.day <= now || dates.end <= now) {
    const { day, end } = dates
    const isSeason = end <= day
    for (const league of rulesOf.keys()) {
      leagueOf(server, league).players.forEach((player, i) => {
        if (end < last) dates.unpaid.push({ league, pid: player.pid, rank: i + 1, isSeason, end })
        if (isSeason) player.score = START + Math.round((player.score - START) / 4)
      })
    }
    if (isSeason) dates.end = season(end + 1).t
    else dates.day = season(day + 2 * HOUR).today_reward_time
  }
  return dates
}

/** Pays a place. Computer players get a slightly other score instead. */
function pay(server: GameServer, { league: name, pid, rank, isSeason, end }: Place) {
  const role = server.role(pid)!
  const league = leagueOf(server, name)
  const { t } = presence(role)
  // Whoever missed a whole season makes room, and wins nothing in the next.
  if (t <= end - 2 * WEEK) return
  if (isSeason && t <= end - WEEK) leave(league, pid)
  if (isComputer(role)) {
    const player = league.players.find(player => player.pid === pid)
    if (player) player.score += Math.round(30 * (server.random() - 0.5))
    order(league)
    return
  }
  const { prizes, mails } = rulesOf.get(name)!
  const prize = prizes().find(
    ({ timeType, start, over }) =>
      timeType === (isSeason ? SEASONAL : DAILY) && rank >= start && rank <= over,
  )
  if (!prize) return
  const drop = roll(prize.boxShow[0], server.random)
  sendMail(server, pid, isSeason ? mails.season : mails.day, { para: [rank], drop })
}

/** Each place needs the records of its player: more at once would keep everybody waiting. */
const AT_ONCE = 50

whilePlayed(server => {
  for (const place of calendarOf(server).unpaid.splice(0, AT_ONCE)) pay(server, place)
})

/** Whoever comes finds all that he won. */
onEnter(({ server, pid }) => {
  const dates = calendarOf(server)
  for (const place of dates.unpaid.filter(place => place.pid === pid)) pay(server, place)
  dates.unpaid = dates.unpaid.filter(place => place.pid !== pid)
})
