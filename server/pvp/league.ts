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

/** Who fights each other for places, best first. */
export interface League {
  players: { pid: number; score: number }[]
  /** When its day and its season are settled next. */
  day: number
  end: number
}

/** Who belongs to a league and what it pays; `isSeason` when a whole season ends. */
export interface Prizes {
  /** Is a computer player at home in this league? */
  isMember: (role: Role) => boolean
  /** Gives the drop of a rank, none beyond the last one. */
  dropOf: (rank: number, isSeason: boolean) => number | undefined
  mails: { day: number; season: number }
}

const WEEK = 7 * 86_400_000
const START = 1000
/** A won fight between equals. */
const STAKE = 20
const leagues = kept<League>('league')
const prizes = new Map<string, Prizes>()

export const prizesOf = (name: string, of: Prizes) => {
  prizes.set(name, of)
}

const order = (league: League) => league.players.sort((a, b) => b.score - a.score)

export function leagueOf(server: GameServer, name: string) {
  const { today_reward_time, t } = season(server.now)
  return leagues.get(server, name, () => {
    const players = membersOf(server, name).map(pid => ({ pid, score: anyScore(server) }))
    const league: League = { players, day: today_reward_time, end: t }
    order(league)
    return league
  })
}

/** Computer players who are at home in a league. */
const membersOf = (server: GameServer, name: string) =>
  placesOf(server, RANKING_TYPE.RT_FF)
    .map(({ id }) => server.role(id)!)
    .filter(role => isComputer(role) && prizes.get(name)!.isMember(role))
    .map(({ pid }) => pid)

/** Whoever fought here before has more than a beginner, mostly. */
const anyScore = (server: GameServer) => START - 60 + Math.round(500 * server.random())

export const rankIn = ({ players }: League, pid: number) =>
  players.findIndex(player => player.pid === pid) + 1

export const scoreIn = ({ players }: League, pid: number) =>
  players.find(player => player.pid === pid)?.score ?? START

/** A full league makes room: its last computer player goes. */
export function join(server: GameServer, league: League, pid: number, most = Number.POSITIVE_INFINITY) {
  if (rankIn(league, pid)) return
  league.players.push({ pid, score: isComputer(server.role(pid)!) ? anyScore(server) : START })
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
  const change = isWon ? STAKE + lead : lead - STAKE / 2 - 5
  const before = [one.score, other.score]
  one.score = Math.max(0, one.score + change)
  other.score = Math.max(0, other.score - Math.round(change / 2))
  order(league)
  return [one.score - before[0], other.score - before[1]]
}

/** With fewer a ranking looks lonely. */
const CROWD = 24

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

/** How a league stood when a day or a season was over. */
interface Result {
  name: string
  isSeason: boolean
  /** When its season ends. */
  end: number
  /** Best first; 0 for somebody who came for his prize. */
  pids: number[]
  /** Places that are settled. */
  settled: number
}

/** When the next day or season is over, for all leagues at once, and what is not settled yet. */
const outcomes = kept<{ next: number; results: Result[] }>('outcomes')

/** Ends every day and season that is over, once, however long nobody was here. */
function resultsOf(server: GameServer) {
  const { now } = server
  const all = outcomes.get(server, 'arena', () => ({ next: 0, results: [] }))
  if (now < all.next) return all.results
  for (const name of prizes.keys()) {
    const league = leagueOf(server, name)
    while (league.day <= now || league.end <= now) {
      const { players, end } = league
      const isSeason = end <= league.day
      all.results.push({ name, isSeason, end, pids: players.map(({ pid }) => pid), settled: 0 })
      if (isSeason) {
        for (const player of players) player.score = START + Math.round((player.score - START) / 4)
        league.end = season(end + 1).t
      } else league.day = season(league.day + 2 * 3_600_000).today_reward_time
    }
    all.next = Math.min(league.day, league.end)
  }
  return all.results
}

/** Pays a place. Those of computer players change a little, while nobody looks. */
function settle(server: GameServer, { name, isSeason, end }: Result, pid: number, place: number) {
  const role = server.role(pid)!
  const { t } = presence(role)
  // Whoever missed a whole season makes room, and wins nothing in the next.
  if (t <= end - 2 * WEEK) return
  if (isSeason && t <= end - WEEK) leave(leagueOf(server, name), pid)
  if (isComputer(role)) return drift(server, leagueOf(server, name), pid)
  const { dropOf, mails } = prizes.get(name)!
  const drop = dropOf(place, isSeason)
  if (!drop) return
  sendMail(server, pid, isSeason ? mails.season : mails.day, {
    para: [place],
    drop: roll(drop, server.random),
  })
}

function drift(server: GameServer, league: League, pid: number) {
  const player = league.players.find(player => player.pid === pid)
  if (player) player.score += Math.round(30 * (server.random() - 0.5))
  order(league)
}

/** Each place needs the records of its player: more at once would keep everybody waiting. */
const AT_ONCE = 50

whilePlayed(server => {
  const results = resultsOf(server)
  for (let i = 0; i < AT_ONCE && results.length; i++) {
    const [result] = results
    const pid = result.pids[result.settled++]
    if (pid) settle(server, result, pid, result.settled)
    if (result.settled >= result.pids.length) results.shift()
  }
})

/** Whoever comes finds all that he won. */
onEnter(({ server, pid }) => {
  for (const result of resultsOf(server)) {
    const i = result.pids.indexOf(pid, result.settled)
    if (i < 0) continue
    result.pids[i] = 0
    settle(server, result, pid, i + 1)
  }
})
