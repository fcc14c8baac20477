import type { Period } from '@/activity/messages'
import { addDays, DAY, dayOf } from '@/core/dates'
import { daysBetween } from '@/player/rules'
import type { GameServer } from '../game/gameServer'
import type { Role } from '../game/role'

/** Activities that run together: from a day of the plan on, for so many days. */
interface Run {
  from: number
  days: number
  activities: number[]
}

const run = (from: number, days: number, ...activities: number[]): Run => ({ from, days, activities })
const ever = Number.POSITIVE_INFINITY

/** Every account has these, from its first day, which is 0. What a day brings can be finished some days later. */
const FIRST_WEEK = 10
const newcomer: Run[] = [
  run(0, FIRST_WEEK, 10000, 20000, 25005, 25006, 35000),
  ...[0, 1, 2, 3, 4, 5, 6].map(day => run(day, FIRST_WEEK - day, 10001 + day)),
  ...[0, 1, 2, 3, 4].map(day => run(day, FIRST_WEEK - day, 25000 + day)),
  run(0, ever, 36000, 36001),
]

const WEEK = 7
const MONTH = 4 * WEEK
/** Boss, supplies and exchange of the hero challenge, which has other ones each time. */
const heroChallenges = [
  [40000, 41000, 42000],
  [27000, 27100, 27200],
  [27001, 27101, 27201],
  [27002, 27102, 27202],
  [27003, 27103, 27203],
]

/** Everybody has these at the same time. Each week has its own theme, and after four weeks they begin anew. */
const months: Run[][] = heroChallenges.map(heroChallenge => [
  run(0, MONTH, 1100, 15001),

  run(0, WEEK, 1000, 1001, 1010, 1011),
  run(1, WEEK - 1, 15000),
  run(0, WEEK, ...heroChallenge, 43000, 44000, 45000),

  run(WEEK, WEEK, 1002, 1003, 1004, 1012, 1203),
  run(WEEK, WEEK, 18000, 18001, 18002, 18003),
  run(WEEK, WEEK, 13000),

  run(2 * WEEK, WEEK, 1020, 1021, 1030, 1031),
  run(2 * WEEK + 1, WEEK - 1, 15000),
  run(2 * WEEK, WEEK, 26100, 26200, 26300, 26400),

  run(3 * WEEK, WEEK, 1022, 1027, 1042, 1032, 1203),
  run(3 * WEEK, WEEK, 12000, 12001, 12002),
  ...[0, 1, 2, 3, 4, 5, 6].map(day => run(3 * WEEK + day, WEEK - day, 12010 + day, 12020 + day)),
  run(3 * WEEK, WEEK, 13000),
])

/** What runs on a day, which is the `day`th of the plan. */
const on = (plan: Run[], day: number, today: number) =>
  plan
    .filter(({ from, days }) => from <= day && day < from + days)
    .flatMap(({ from, days, activities }) => {
      const end = days === ever ? -1 : addDays(today, from + days - day)
      return activities.map((oaid): [number, Period] => [oaid, [addDays(today, from - day), end]])
    })

/** How many days ago something began: today, if the clock ran ahead then. */
export const daysSince = (start: number, today: number) => Math.max(0, daysBetween(start, today))

/** What runs for everybody on a day, by row of `operating_activities`. */
export function eventsOn(today: number, { world }: GameServer) {
  const day = daysSince(world.opened, today)
  return new Map(on(months[Math.floor(day / MONTH) % months.length], day % MONTH, today))
}

/** Do both belong to one run, by their starts? These move when the server gets another time zone. */
export const isSameRun = (start: number, other = 0) => Math.abs(start - other) < 2 * DAY

/** What runs for each player, as it was worked out last. */
const known = new WeakMap<Role, { when: string; activities: ReadonlyMap<number, Period> }>()

/** What runs for a player today. All begins and ends at midnight. */
export function activitiesOf(role: Role) {
  const { server, record, info } = role
  const today = dayOf(record.day)
  const when = [today, info.ct, server.world.opened].join()
  const last = known.get(role)
  if (last?.when === when) return last.activities
  const own = on(newcomer, daysSince(info.ct, today), today)
  const activities = new Map([...own, ...eventsOn(today, server)])
  known.set(role, { when, activities })
  return activities
}
