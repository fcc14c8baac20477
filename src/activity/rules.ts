import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { Active } from './messages'

export type Prize = TableRecord<'operating_activities_prize'>
export type Pack = TableRecord<'activity_buy'>

/** How often a pack without a limit can be bought. */
export const UNLIMITED = -1

/** The group of an activity, by which the whole client names it. */
export const groupOf = (activity: number) => tables.operating_activities.find(activity)?.group

export const isSoldOut = ({ times }: Pack, bought: number) => times !== UNLIMITED && bought >= times

/** Is it reached and not yet claimed? */
export const isClaimable = ({ tgt, rwd }: Active, { numb }: Prize) => rwd === 0 && tgt >= numb

/** Rows for which something waits come first, those that were claimed last. */
export function compareRows(a: Active, b: Active) {
  const [first, second] = [a, b].map(row => {
    const prize = tables.operating_activities_prize.get(row.cid)!
    return { place: row.rwd ? 2 : isClaimable(row, prize) ? 0 : 1, order: prize.order }
  })
  return first.place - second.place || first.order - second.order
}

/**
 * The next reward for draws of the wheel, as the number of draws that earns it. It stands after each of the steps,
 * which repeat for ever.
 */
export function dueMilestone(steps: number[], claimed: number, draws: number) {
  const cycle = steps.reduce((sum, step) => sum + step, 0)
  if (!cycle) return
  let milestone = Math.floor(claimed / cycle) * cycle
  for (const step of steps) {
    milestone += step
    if (milestone > claimed) return milestone <= draws ? milestone : undefined
  }
}
