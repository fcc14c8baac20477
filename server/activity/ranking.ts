import type { Period } from '@/activity/messages'
import { tables } from '@/core/app'
import { DAY, HOUR, MINUTE, midnight } from '@/core/dates'
import { Deed } from '@/player/task/deed'
import { computerPlayers } from '../computerPlayers/neighbours'
import { roll } from '../game/drops'
import type { GameServer } from '../game/gameServer'
import { onDeed, onEnter, onReturn, whilePlayed } from '../game/moments'
import { kept } from '../game/role'
import { countDeed } from '../player/task'
import { sendMail } from '../social/mail'
import { clearBoard, counts, placesOf, rank } from '../social/places'
import { eventsOn, isSameRun } from './calendar'
import { runOf } from './runs'

/** What each ranking counts, and how much of it the busiest computer player does in a day. */
const rankings = [
  { type: 1, activity: 15000, deed: Deed.Recruit, pace: 40 },
  { type: 2, activity: 15000, deed: Deed.OpenChests, pace: 20 },
  { type: 3, activity: 15001, deed: Deed.Invite, pace: 0.3 },
]
type Ranking = (typeof rankings)[number]

for (const { type, activity, deed } of rankings) {
  counts(`activity${type}`, role => runOf(role, activity)?.done[deed] ?? 0)
}

const PRIZE_MAIL = 9430500
/** Computer players are seen to get on this often. */
const PAUSE = 10 * MINUTE

interface Contest {
  start: number
  end: number
  /** When their places were last brought up to date. */
  seen: number
}

/** The running contest of each ranking. */
const contests = kept<Contest>('contest', () => ({ start: 0, end: 0, seen: 0 }))

onDeed((role, deed, amount) => {
  for (const { type, activity } of rankings.filter(ranking => ranking.deed === deed)) {
    const run = runOf(role, activity)
    if (!run) continue
    countDeed(run.done, deed, amount)
    settleRankings(role.server)
    rank(role.server, `activity${type}`, role.pid, run.done[deed]!)
  }
})

/** Everybody with a place gets its prize, also who is away. */
function award(server: GameServer, { type }: Ranking) {
  const row = tables.active_ranking_cfg.getDataList().find(({ ranktype }) => ranktype === type)!
  placesOf(server, `activity${type}`).forEach(({ id }, i) => {
    const place = i + 1
    const tier = row.rank.findIndex(([from, to = from]) => from <= place && place <= to)
    if (tier !== -1)
      sendMail(server, id, PRIZE_MAIL, { para: [place], drop: roll(row.award[tier], server.random) })
  })
}

/** Nobody can look before this has caught up, so nothing needs to happen while no one plays. */
function settleRankings(server: GameServer) {
  for (const ranking of rankings) {
    const period = eventsOn(midnight(server.now), server).get(ranking.activity)
    endIfOver(server, ranking, period)
    if (period) holdContest(server, ranking, period)
  }
}

function endIfOver(server: GameServer, ranking: Ranking, period?: Period) {
  const { now } = server
  const contest = contests.find(server, ranking.type)
  if (!contest) return
  // It lasts as long as its activity, also when that moves with the server's time zone.
  if (period && isSameRun(contest.start, period[0])) [contest.start, contest.end] = period
  const isOver = now >= contest.end
  if (isOver) award(server, ranking)
  // One that is still to come began while the clock ran ahead. At midnight it may only stumble.
  if (isOver || now < contest.start - HOUR) contests.remove(server, ranking.type)
}

function holdContest(server: GameServer, { type, pace }: Ranking, [start, end]: Period) {
  const { now } = server
  if (!contests.find(server, type)) clearBoard(server, `activity${type}`)
  const contest = contests.get(server, type, () => ({ start, end, seen: 0 }))
  if (Math.abs(now - contest.seen) < PAUSE) return
  contest.seen = now
  // The lazy ones come first.
  computerPlayers(server).forEach(({ pid }, i, { length }) => {
    const share = (i + 1) / length
    rank(server, `activity${type}`, pid, Math.floor((pace * share * (now - start)) / DAY))
  })
}

onEnter(({ server }) => settleRankings(server))
onReturn(({ server }) => settleRankings(server))
whilePlayed(settleRankings)
