import { ConfigUtil } from '@/config/config'
import type { L10n } from '@/config/schema'
import { tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { type BattleUnitStatistics, type Character, VEHICLE } from '../battleResult'
import { MonsterType } from '../rules/codes'

/** What the rows of partners, monsters and cars tell about a unit of a record. */
interface UnitRow {
  name?: L10n | null
  quality: number
  model?: number
  icon?: string
  /** Only monsters have one. */
  type?: MonsterType
}

export const isVehicle = ({ t }: Character) => t === VEHICLE

export const rowOf = ({ cid }: Character) => ConfigUtil.get_by_id_data(cid) as UnitRow | undefined

/** Bosses and doubles are larger than everybody else. */
export function isLarge(unit: Character) {
  const type = rowOf(unit)?.type
  return type === MonsterType.BOSS || type === MonsterType.DOUBLE
}

/** Partners look as their skin does. */
export const modelOf = (unit: Character) => rowOf(unit)?.model ?? tables.pet_skin.get(unit.skin)?.model ?? 0

export const iconOf = (unit: Character) =>
  rowOf(unit)?.icon ?? tables.model_stencil.get(modelOf(unit))?.icon ?? ''

/** Shows a unit's portrait, with level and stars when asked. */
export function showUnit(cell: GoodItem, unit: Character, withGrowth = false) {
  cell.setStyle(withGrowth ? ITEM_STYLE.LEVEL | ITEM_STYLE.STAR : ITEM_STYLE.DEFAULT)
  const { lv: level, star } = unit
  const quality = rowOf(unit)?.quality ?? 1
  cell.setData({ icon: iconOf(unit), quality, bPartner: true, ...(withGrowth ? { level, star } : {}) })
}

/** A side without a name is called like its first unit. */
export function nameOf({ name, data }: BattleUnitStatistics, units: Map<number, Character>) {
  if (name) return name
  const first = units.get(data[0]?.pid)
  const text = first && rowOf(first)?.name
  return text ? new LocalizationParams(text).text : ''
}
