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

/** Each fight writes the places of thousands: they hold no more than that takes. */
interface Member {
  pid: number
  score: number
  isComputer: boolean
}

interface League {
  /** Best first. */
  players: Member[]
  /** Computer players who had to make room. They still fight whoever lacks opponents. */
  reserve: Member[]
}

/** A player as others see him in the list; whoever looks at it needs no record of anybody. */
type Face = Omit<ArenaPlayer, 'idx' | 'score'>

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
const leagues = kept<League>('arena', () => ({ players: [], reserve: [] }))
/** Older saves hold places and faces together. */
type OldMember = Member & Face
const older = kept<Record<keyof League, OldMember[]>>('league')
/** By the ids of their players. Who has trained changes one of these records, not all. */
const faces = kept<Record<number, Face>>('faces', () => ({}))
const ALBUMS = 101
const albumOf = (server: GameServer, pid: number) => faces.get(server, pid % ALBUMS)
const rulesOf = new Map<string, Rules>()

export const addLeague = (name: string, rules: Rules) => {
  rulesOf.set(name, rules)
}

const faceOf = ({ pid, record, info }: Role): Face => {
  const { lv, ff, name, head_pic } = info
  return { pid, sid: record.sid, lv, ff, name, head_pic }
}

/** From now on others see him as he is. */
function show(role: Role) {
  const album = albumOf(role.server, role.pid)
  album[role.pid] = Object.assign(album[role.pid] ?? {}, faceOf(role))
}

function memberOf(role: Role, score: number): Member {
  show(role)
  return { pid: role.pid, score, isComputer: isComputer(role) }
}

/** How strong somebody is, as far as the league knows. Nobody is woken for it. */
function powerOf(server: GameServer) {
  const albums = Array.from({ length: ALBUMS }, (_, i) => plain(albumOf(server, i)))
  return (pid: number) => server.powers.get(pid) ?? albums[pid % ALBUMS][pid]?.ff ?? 0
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
  const league = leagues.get(
    server,
    name,
    () =>
      takeOver(server, name) ??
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

function takeOver(server: GameServer, name: string): League | undefined {
  const league = older.find(server, name)
  if (!league) return
  older.remove(server, name)
  const split = ({ sid, lv, ff, name, head_pic, ...member }: OldMember): Member => {
    const { pid } = member
    const album = albumOf(server, pid)
    // Another arena knows him, too, and either may be behind.
    if (album[pid]) show(server.role(pid)!)
    else album[pid] = { pid, sid, lv, ff, name, head_pic }
    return member
  }
  return { players: plain(league.players).map(split), reserve: plain(league.reserve ?? []).map(split) }
}

/** Whoever fought here before has more than a beginner, mostly. */
const anyScore = (server: GameServer) => START - 60 + Math.round(500 * server.random())

/** The best of a league, as their arena shows them. */
export const ranked = (server: GameServer, { players }: League, most: number): ArenaPlayer[] =>
  plain(players)
    .slice(0, most)
    .map(({ pid, score }, i) => {
      const face = plain(albumOf(server, pid))[pid]
      return { idx: i + 1, ...face, ff: server.powers.get(pid) ?? face.ff, score }
    })

/** How a player stands in a league, also before he has joined it. */
export function standing(league: League, role: Role): ArenaPlayer {
  const idx = seatOf(league, role.pid) + 1
  return { idx, ...faceOf(role), score: league.players[idx - 1]?.score ?? START }
}

/**
 * Whoever is there already is shown as he is now. Once there is a crowd, everybody begins at the foot. A full league makes
 * room: its last computer player goes.
 */
export function join(league: League, role: Role, most = Number.POSITIVE_INFINITY) {
  const isHere = (player: { pid: number }) => player.pid === role.pid
  if (plain(league.players).some(isHere) || plain(league.reserve).some(isHere)) return show(role)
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
  const power = powerOf(server)
  const isNear = (player: { pid: number }) =>
    player.pid !== pid && !known.includes(player.pid) && isEqual(power(player.pid), info.ff)
  const near = plain(league.players).filter(isNear)
  const spare = [...near.filter(player => player.isComputer), ...plain(league.reserve).filter(isNear)]
  const former = plain(made)
  const outgrown = [...plain(league.players), ...plain(league.reserve)]
    .filter(player => former.includes(player.pid) && isOutgrown(power(player.pid), info.ff))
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

/** When the next day and the next season are over. Older saves hold all unpaid places here. */
const calendar = kept<{ day: number; end: number; unpaid?: Place[] }>('arenaCalendar')
/** Places that are not paid yet, like the faces by the ids of their players: whoever comes in changes only a few. */
const unpaid = kept('arenaUnpaid', () => ({ places: [] as Place[] }))
const unpaidOf = (server: GameServer, pid: number) => unpaid.get(server, pid % ALBUMS)

/** Ends every day and season that is over, once, however long nobody was here. */
function calendarOf(server: GameServer) {
  const { now } = server
  const { today_reward_time: day, t: end } = season(now)
  const dates = calendar.get(server, 'all', () => ({ day, end }))
  for (const place of plain(dates.unpaid ?? [])) unpaidOf(server, place.pid).places.push({ ...place })
  delete dates.unpaid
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
        else if (end < last) {
          const { pid } = player
          unpaidOf(server, pid).places.push({ league, pid, rank: i + 1, isSeason, end })
        }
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
  calendarOf(server)
  for (let i = 0, left = AT_ONCE; i < ALBUMS && left > 0; i++) {
    const due = unpaidOf(server, i).places.splice(0, left)
    left -= due.length
    for (const place of due) pay(server, place)
  }
})

/** Whoever comes finds all that he won. */
onEnter(({ server, pid }) => {
  calendarOf(server)
  const due = unpaidOf(server, pid)
  const own = due.places.filter(place => place.pid === pid)
  for (const place of own) pay(server, place)
  if (own.length) due.places = due.places.filter(place => place.pid !== pid)
})
