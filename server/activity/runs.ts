import type { SelectItem } from '@/activity/messages'
import { tables } from '@/core/app'
import { Deed } from '@/player/task/deed'
import { everyDay } from '../game/moments'
import { entry, part, type Role } from '../game/role'
import { countDeed, reachedSoFar } from '../player/task'
import { activitiesOf, isSameRun } from './calendar'
import { owe } from './leftovers'
import { takeRest } from './rows'

/** What a player has in an activity, from its beginning to its end. */
export interface ActivityRun {
  start: number
  /** Counts from 0. */
  round: number
  /** What he did, by deed. */
  done: Partial<Record<Deed, number>>
  /** Rows of the current round whose reward he took. */
  claimed: number[]
  /** How often he bought each row, pack or good. */
  bought: Record<number, number>
  /** His choices for packs that he fills himself, by pack. */
  choices: Record<number, SelectItem[]>
}

const runs = part('activities', () => ({}) as Record<number, ActivityRun>)

/** What counts for packs. */
export type Sales = Pick<ActivityRun, 'bought' | 'choices'>
/** Of activities that are over, for payments that are still on their way. */
export const lastSales = part('lastSales', () => ({}) as Record<number, Sales>)

/** Tasks of the wheel, one list a day, and the reward for doing all of that day. */
export const wheelDays = new Map([0, 1, 2, 3, 4, 5, 6].map(day => [12010 + day, 12020 + day]))

/** Nothing when the activity is over. When it runs again, all counts begin anew. */
export function runOf(
  role: Role,
  oaid: number,
  period = activitiesOf(role).get(oaid),
): ActivityRun | undefined {
  const all = runs(role)
  if (all[oaid] && !isSameRun(all[oaid].start, period?.[0])) endRun(role, oaid)
  if (!period) return
  const [start] = period
  return entry(all, oaid, () => {
    const done = {
      [Deed.ReachStage]: reachedSoFar(role, Deed.ReachStage),
      [Deed.ReachDroneLevel]: reachedSoFar(role, Deed.ReachDroneLevel),
    }
    return { start, round: 0, done, claimed: [], bought: {}, choices: {} }
  })
}

/** What the player earned and did not take is still his. */
function endRun(role: Role, oaid: number) {
  const all = runs(role)
  const rest = takeRest(all[oaid], oaid)
  owe(role, rest)
  // The reward for the whole day ends after its tasks.
  const whole = all[wheelDays.get(oaid)!]
  if (whole) countDeed(whole.done, Deed.FinishTasks, rest.length)
  const { bought, choices } = all[oaid]
  const sold = tables.activity_buy.getDataList().some(({ orderID }) => orderID === oaid)
  if (sold) lastSales(role)[oaid] = { bought, choices }
  delete all[oaid]
}

everyDay(role => {
  for (const oaid of Object.keys(runs(role))) runOf(role, Number(oaid))
})
