/*
 * Compares what tasks, prizes and passes demand with what the tables can give at most. The limits
 * for stages and levels decide which tasks are doable, and these in turn decide how many points a
 * group can yield.
 */
import type { Rows } from '@/config/pack'
import { Deed } from '@/player/task/deed'

const sum = (list: number[]) => list.reduce((total, n) => total + n, 0)

/** The last achievement of the drone waits for the day when it grows beyond today's highest level. */
const LATER = 5100113

/** Tasks, points and passes that ask for more than anybody can do. */
export const unreachable = (rows: Rows) => {
  // The number of rows serves as the highest stage or level. Goals without an entry here have no
  // limit, as `isTooFar` puts infinity in their place.
  const most: { [goal: number]: number | undefined } = {
    [Deed.ReachStage]: rows.main_dup.length,
    [Deed.ReachDroneLevel]: rows.player_level.length,
  }
  const isTooFar = ({ type, numb }: { type: number; numb: number }) =>
    numb > (most[type] ?? Number.POSITIVE_INFINITY)

  const doable = rows.target_stencil.filter(task => !isTooFar(task))
  // Tasks out of reach add nothing. If a group has tasks of 10, 20 and 30 points and the last
  // cannot be done, a prize at 30 is still fine and one at 31 is a fault.
  const points = (group: number) => sum(doable.filter(task => task.group === group).map(({ score }) => score))

  // Goes pet by pet, so the stars of one quality count again for each pet that has it.
  const stars = rows.pet.flatMap(({ quality }) => rows.pet_upstar.filter(star => star.quality === quality))
  const places = new Set([...rows.main_dup, ...rows.endless_duplication_stencil].map(({ id }) => id))
  // `exp` holds either a plain amount or the id of a stage or floor. From the id of the first
  // stage upwards it is taken for an id.
  const isPlace = (exp: number) => exp >= rows.main_dup[0].id

  const tell = (table: string, fault: string, faulty: { id: number }[]) =>
    faulty.map(({ id }) => `${table}[${id}]: ${fault}`)
  // The last entry is `false` when the points suffice, so the caller must keep just the texts, as
  // `check` does.
  return [
    ...tell(
      'target_stencil',
      'nobody comes so far',
      rows.target_stencil.filter(task => isTooFar(task) && task.id !== LATER),
    ),
    ...tell(
      'operating_activities_prize',
      'nobody comes so far',
      rows.operating_activities_prize.filter(isTooFar),
    ),
    ...tell(
      'target_activity_prize_stencil',
      'its tasks give fewer points',
      rows.target_activity_prize_stencil.filter(({ group, score }) => score > points(group)),
    ),
    ...tell(
      'zhan_prize_cfg',
      'there is no such stage or floor',
      rows.zhan_prize_cfg.filter(({ exp }) => isPlace(exp) && !places.has(exp)),
    ),
    sum(rows.pet_score_reward.map(({ score }) => score)) > sum(stars.map(({ score }) => score)) &&
      'pet_score_reward: the handbook gives fewer points',
  ]
}
