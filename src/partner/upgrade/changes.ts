import { tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { Attribute, attributeList, attributeOf } from '@/player/attributes'

/** A line of the upgrade box: its name, and the value before and after. */
export type Change = [langId: string, before: unknown, after: unknown]

const BONUSES: [langId: string, attribute: Attribute][] = [
  ['att.Attack', Attribute.ATTACK],
  ['att.Hp', Attribute.HP],
  ['att.Defend', Attribute.ARMOR],
]

const bonusOf = (section: number, attribute: Attribute) => {
  const row = section ? tables.player_level_break.get(section) : undefined
  return new LocalizationParams(
    'Public.AddPercent',
    row ? attributeOf(attributeList(row.attribute, row.value), attribute) / 100 : 0,
  )
}

/** What a breakthrough of the drone changes, the one that leads to `section`. */
export const droneChanges = (section: number): Change[] => [
  ['att.Section', section - 1, section],
  ...BONUSES.map(
    ([langId, attribute]): Change => [langId, bonusOf(section - 1, attribute), bonusOf(section, attribute)],
  ),
]

/** The level at which the drone has to break through again. */
export const droneLimit = (section: number) => {
  const rows = tables.player_level_break.getDataList()
  return (rows.find(({ id }) => id === section + 1) ?? rows.at(-1)!).breakLevel
}
