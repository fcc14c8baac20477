import { RANKING_TYPE } from '@/social/ranking/messages'
import { isNear, newRival, SHARES } from '../computerPlayers/rivals'
import { roll } from '../game/drops'
import type { GameServer } from '../game/gameServer'
import { everySecond, onEnter } from '../game/moments'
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
    const league: League = { players: [], day: today_reward_time, end: t }
    const { isMember } = prizes.get(name)!
    for (const { id } of placesOf(server, RANKING_TYPE.RT_FF)) {
      const role = server.role(id)!
      if (!role.record.uid && isMember(role)) league.players.push({ pid: id, score: anyScore(server) })
    }
    order(league)
    return league
  })
}

/** Whoever fought here before has more than a beginner, mostly. */
const anyScore = (server: GameServer) => START - 60 + Math.round(500 * server.random())

export const rankIn = ({ players }: League, pid: number) =>
  players.findIndex(player => player.pid === pid) + 1

export const scoreIn = ({ players }: League, pid: number) =>
  players.find(player => player.pid === pid)?.score ?? START

/** A full league makes room: its last computer player goes. */
export function join(server: GameServer, league: League, pid: number, most = Number.POSITIVE_INFINITY) {
  if (rankIn(league, pid)) return
  league.players.push({ pid, score: START })
  order(league)
  if (league.players.length <= most) return
  const last = league.players.findLastIndex(player => !server.role(player.pid)?.record.uid)
  if (last >= 0) league.players.splice(last, 1)
}

/** Moves the scores after a fight; the better the beaten one stood, the more it counts. Gives both changes. */
export function settleFight(league: League, attacker: number, defender: number, isWon: boolean) {
  const [one, other] = [attacker, defender].map(pid => league.players.find(player => player.pid === pid)!)
  const lead = Math.max(-10, Math.min(10, Math.round((other.score - one.score) / 20)))
  const change = isWon ? STAKE + lead : lead - STAKE / 2 - 5
  const before = [one.score, other.score]
  one.score = Math.max(0, one.score + change)
  other.score = Math.max(0, other.score - Math.round(change / 2))
  order(league)
  return [one.score - before[0], other.score - before[1]]
}

/** Opponents offered at once. */
const OFFERED = 5

/** Others of a league whom a player can hope to beat; newcomers fill the gaps. */
export function opponents(role: Role, name: string, sid: () => number, most?: number) {
  const { server, pid, info } = role
  const league = leagueOf(server, name)
  const near = league.players
    .map(player => player.pid)
    .filter(id => id !== pid && isNear(server.role(id)?.info.ff ?? 0, info.ff))
  while (near.length < SHARES.length) {
    const { pid: rival } = newRival(server, role, sid(), SHARES[near.length])
    join(server, league, rival, most)
    league.players.find(player => player.pid === rival)!.score = anyScore(server)
    near.push(rival)
  }
  const picked: number[] = []
  while (picked.length < OFFERED) {
    picked.push(...near.splice(Math.floor(server.random() * near.length), 1))
  }
  order(league)
  return picked
}

function pay(server: GameServer, name: string, { players }: League, isSeason: boolean) {
  const { dropOf, mails } = prizes.get(name)!
  players.forEach(({ pid }, i) => {
    const role = server.role(pid)
    const drop = role?.record.uid ? dropOf(i + 1, isSeason) : undefined
    if (!drop) return
    sendMail(server, pid, isSeason ? mails.season : mails.day, {
      para: [i + 1],
      drop: roll(drop, server.random),
    })
  })
}

/** While nobody looks, places change a little. */
function drift(server: GameServer, league: League) {
  for (const player of league.players) {
    if (!server.role(player.pid)?.record.uid) player.score += Math.round(30 * (server.random() - 0.5))
  }
  order(league)
}

/** Settles every day and season that is over, once, however long nobody was here. */
function settle(server: GameServer) {
  const { now } = server
  for (const name of prizes.keys()) {
    const league = leagueOf(server, name)
    while (league.day <= now || league.end <= now) {
      const isSeason = league.end <= league.day
      pay(server, name, league, isSeason)
      drift(server, league)
      if (isSeason) {
        for (const player of league.players) player.score = START + Math.round((player.score - START) / 4)
        league.end = season(league.end + 1).t
      } else league.day = season(league.day + 2 * 3_600_000).today_reward_time
    }
  }
}
onEnter(({ server }) => settle(server))
everySecond(({ server }) => settle(server))
