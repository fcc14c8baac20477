import type { Row } from '@/config/schema'
import type { L10n } from '@/config/schema/types'

type Stage = Row<'duplication_stencil'>

/** Attribute factors of the two sides. */
const factors = [Array<number>(9).fill(1), Array<number>(9).fill(1)]

/** Places along the road. */
export const road = ['c_beijing001', 'c_beijing002', 'c_beijing003', 'c_beijing004']

/** A battle outside the main line: up to six guards of one level, 0 for an empty place. */
export const stage = (
  id: number,
  name: L10n,
  guards: number[],
  level: number,
  background: string,
  guardsdropIds: number[] = [],
): Stage => ({
  id,
  name,
  background,
  bgm: 7200100,
  guards,
  monster_level: guards.map(guard => (guard === 0 ? 0 : level)),
  monster_type: guards.map(() => 0),
  attr_times: factors,
  guardsdropIds,
})
