import { tables } from '@/core/app'

/** The row of an assist skill at a level. */
export const assistSkill = (group: number, level: number) =>
  tables.car_skill.getDataList().find(row => row.group === group && row.level === level)
