import type { TableRecord } from '@/config/schema'
import { DAY } from '@/core/dates'
import type { ArenaPlayer } from '@/pvp/arena/arenaPlayer'
import { computerPlayers } from '../computerPlayers/neighbours'
import { isComputer, presence } from '../computerPlayers/presence'
import { newRival, oldRival } from '../computerPlayers/rivals'
import { eachUpToDate } from '../game/complete'
import { roll } from '../game/drops'
import type { GameServer } from '../game/gameServer'
import { toItsPlace } from '../game/ladder'
import { onEnter, whilePlayed } from '../game/moments'
import { kept, type Role } from '../game/role'
import { plain } from '../game/watched'
import { sendMail } from '../social/mail'
import { season } from './season'

/** A player as others see him in the list; whoever looks at it needs no record of anybody. */
interface Member extends Omit<ArenaPlayer, 'idx'> {
  isComputer: boolean
}

interface League {
  /** Best first. */
  players: Member[]
  /** Computer players who had to make room. They still fight whoever lacks opponents. */
  reserve: Member[]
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
const scoreOf = ({ score }: Member) => score
const leagues = kept<League>('league', () => ({ players: [], reserve: [] }))
const rulesOf = new Map<string, Rules>()

export const addLeague = (name: string, rules: Rules) => {
  rulesOf.set(name, rules)
}

const memberOf = (role: Role, score: number): Member => {
  const { lv, ff, name, head_pic } = role.info
  return { pid: role.pid, sid: role.record.sid, lv, ff, name, head_pic, score, isComputer: isComputer(role) }
}

function order(league: League) {
  league.players.sort((a, b) => b.score - a.score)
  return league
}

const seatOf = (league: League, pid: number) => plain(league.players).findIndex(player => player.pid === pid)

/** A league as it stands once every day and season that is over has ended. */
export function leagueOf(server: GameServer, name: string) {
  calendarOf(server)
  return standingsOf(server, name)
}

function standingsOf(server: GameServer, name: string) {
  const league = leagues.get(server, name, () =>
    order({
      players: computerPlayers(server)
        .filter(rulesOf.get(name)!.isMember)
        .map(role => memberOf(role, anyScore(server))),
      reserve: [],
    }),
  )
  for (const members of [league.players, league.reserve])
    eachUpToDate(members, ({ pid, score }) => memberOf(server.role(pid)!, score), 'league member')
  return league
}

/** Whoever fought here before has more than a beginner, mostly. */
const anyScore = (server: GameServer) => START - 60 + Math.round(500 * server.random())

/** The best of a league, as their arena shows them. */
export const ranked = ({ players }: League, most: number): ArenaPlayer[] =>
  plain(players)
    .slice(0, most)
    .map(({ isComputer: _, ...player }, i) => ({ idx: i + 1, ...player }))

/** How a player stands in a league, also before he has joined it. */
export function standing(league: League, role: Role): ArenaPlayer {
  const idx = seatOf(league, role.pid) + 1
  const { isComputer: _, ...player } = memberOf(role, league.players[idx - 1]?.score ?? START)
  return { idx, ...player }
}

/**
 * Whoever is there already is shown as he is now. Once there is a crowd, everybody begins at the foot. A full league makes
 * room: its last computer player goes.
 */
export function join(league: League, role: Role, most = Number.POSITIVE_INFINITY) {
  const known =
    league.players[seatOf(league, role.pid)] ?? league.reserve.find(player => player.pid === role.pid)
  if (known) return void Object.assign(known, memberOf(role, known.score))
  const isKnown = league.players.length < CROWD && isComputer(role)
  const seat = league.players.push(memberOf(role, isKnown ? anyScore(role.server) : START)) - 1
  toItsPlace(league.players, seat, scoreOf)
  if (league.players.length <= most) return
  const last = league.players.findLastIndex(player => player.isComputer)
  if (last >= 0) league.reserve.push(...league.players.splice(last, 1))
}

/** Gives a seat back to whoever had to make room first. */
export function leave({ players, reserve }: League, pid: number) {
  const seat = players.findIndex(player => player.pid === pid)
  if (seat < 0) return
  players.splice(seat, 1, ...reserve.splice(0, 1))
  if (players[seat]) toItsPlace(players, seat, scoreOf)
}

/** Is there room for somebody who really plays? His own place counts as free. */
export const hasRoom = ({ players }: League, most: number, pid: number) =>
  plain(players).filter(player => !player.isComputer && player.pid !== pid).length < most

/** Lists those who have trained as they are now, and wakes nobody. */
function remeasure({ powers }: GameServer, { players, reserve }: League) {
  for (const members of [players, reserve]) {
    for (const [i, { pid, ff }] of plain(members).entries()) {
      const power = powers.get(pid) ?? ff
      if (power !== ff) members[i].ff = power
    }
  }
}

/** Moves the scores after a fight; the better the beaten one stood, the more it counts. Gives both changes. */
export function settleFight(league: League, attacker: number, defender: number, isWon: boolean) {
  // Whoever was offered may have had to leave a full league meanwhile.
  const scores = [attacker, defender].map(pid => league.players[seatOf(league, pid)]?.score ?? START)
  const lead = Math.max(-10, Math.min(10, Math.round((scores[1] - scores[0]) / 20)))
  const change = lead + (isWon ? 20 : -15)
  const changes = [change, -Math.round(change / 2)].map((by, i) => Math.max(-scores[i], by))
  for (const [i, pid] of [attacker, defender].entries()) {
    const seat = seatOf(league, pid)
    if (seat < 0) continue
    league.players[seat].score += changes[i]
    toItsPlace(league.players, seat, scoreOf)
  }
  return changes
}

/** Opponents offered at once, one for each cabin. */
const OFFERED = 6
/** Each look wakes somebody, and everybody waits. After so many only computer players are asked, who seldom train. */
const LOOKED_AT = 2 * OFFERED

/** Fights are close only among equals: whoever has a tenth less power loses nine of ten. */
const isEqual = (ff: number, own: number) => ff > 0.95 * own && ff < 1.08 * own
/** How strong those become who are missing, next to the player. */
const SHARES = [0.97, 1, 1.03, 0.98, 1.06, 1.01]
/** He is no rival for a long while. */
const isOutgrown = (ff: number, own: number) => ff < 0.7 * own

/** Is a rival still one? Both may have grown since, and others train him too. */
export const isRival = (role: Role, pid: number) => isEqual(role.server.role(pid)?.info.ff ?? 0, role.info.ff)

/**
 * Others of his league who are about as strong: those whom he has already, and more. Where they are too few, those who were
 * once made for him and fell behind come back as rivals, and newcomers fill the gaps.
 */
export function opponents(
  role: Role,
  name: string,
  known: number[],
  made: number[],
  sid: () => number,
  most?: number,
) {
  const { server, pid, info } = role
  const league = leagueOf(server, name)
  remeasure(server, league)
  const isNear = (player: { pid: number; ff: number }) =>
    player.pid !== pid && !known.includes(player.pid) && isEqual(player.ff, info.ff)
  const near = plain(league.players).filter(isNear)
  const spare = [...near.filter(player => player.isComputer), ...plain(league.reserve).filter(isNear)]
  const former = plain(made)
  const outgrown = [...plain(league.players), ...plain(league.reserve)]
    .filter(player => former.includes(player.pid) && isOutgrown(player.ff, info.ff))
    .map(player => player.pid)
  const picked = known.map(rival => server.role(rival)!)
  /** One of these, unless he trained before the server began and the league never heard of it. */
  const draw = (players: typeof near) => {
    const [{ pid: id }] = players.splice(Math.floor(server.random() * players.length), 1)
    const other = server.role(id)
    if (!other || picked.includes(other)) return
    join(league, other, most)
    return isRival(role, id) ? other : undefined
  }
  const invent = (share: number) => {
    const rival = newRival(server, role, sid(), share)
    made.push(rival.pid)
    return rival
  }
  for (let looks = 0; picked.length < OFFERED; looks++) {
    const players = near.length && looks < LOOKED_AT ? near : spare
    const share = SHARES[picked.length]
    const found = players.length ? draw(players) : (oldRival(role, outgrown, share) ?? invent(share))
    if (found) picked.push(found)
  }
  for (const rival of picked) join(league, rival, most)
  while (league.players.length < CROWD) {
    join(league, newRival(server, role, sid(), 0.4 + 1.2 * server.random()))
  }
  return picked.map(rival => rival.pid)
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
      const standings = standingsOf(server, league)
      standings.players.forEach((player, i) => {
        if (player.isComputer) player.score += Math.round(30 * (server.random() - 0.5))
        else if (end < last) dates.unpaid.push({ league, pid: player.pid, rank: i + 1, isSeason, end })
        if (isSeason) player.score = START + Math.round((player.score - START) / 4)
      })
      order(standings)
    }
    // A server that got another time zone since ends none twice.
    if (isSeason) dates.end = season(end + WEEK / 2).t
    else dates.day = season(day + DAY / 2).today_reward_time
  }
  return dates
}

/** Pays a place. */
function pay(server: GameServer, { league: name, pid, rank, isSeason, end }: Place) {
  const role = server.role(pid)!
  const { t } = presence(role)
  // Whoever missed a whole season makes room, and wins nothing in the next.
  if (t <= end - 2 * WEEK) return
  if (isSeason && t <= end - WEEK) leave(leagueOf(server, name), pid)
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
  const own = dates.unpaid.filter(place => place.pid === pid)
  for (const place of own) pay(server, place)
  if (own.length) dates.unpaid = dates.unpaid.filter(place => place.pid !== pid)
})
