/*
 * Answers lookups that need more than one table, or a parsed form of one. An id is first matched
 * to its table by number range, then to its row, and icons may follow further links to a model.
 * Lists derived from whole tables are built on first request and kept in static fields, so tables
 * must be set before that, and callers share the kept result. Methods name the class instead of
 * using this, so they can be passed as bare callbacks.
 */
import { tables } from '@/core/app'
import { logger } from '@/core/logger'
import type { Drop } from '@/net/messages'
import { type ItemTable, itemTable, NESTED_DROP } from './itemTables'
import type { TableRecord } from './schema'

type ItemRecord = TableRecord<ItemTable>
/** What leads to a picture: its own icon, a model, or a partner's first look. */
type Pictured = { icon?: string | null; model?: number | string | null; initSkin?: number | null }

/**
 * Fractions are cut off, so "30.5" gives 30, and text that is no number gives NaN.
 */
const wholeNumbers = (parts: string[]) => parts.map(part => Number.parseInt(part, 10))
const constant = (id: number) => tables.discrete_data.get(id)?.data
const pairsOf = (id: number) =>
  constant(id)
    ?.split(';')
    .map(pair => pair.split(',')) ?? []

/** Answers questions that go across tables. */
export class ConfigUtil {
  private static guide_explore_data?: [stage: number, point: number][]
  private static story_confiog?: [title: string, body: string][]
  private static resouce_grab_group?: Map<number, TableRecord<'resource_grab'>[]>
  private static ready_effect?: Map<string, number>

  static hasPetConfig(id: number) {
    return itemTable(id) === 'pet'
  }

  static get_by_id_configs(id: number) {
    const table = itemTable(id)
    return table && tables[table]
  }

  /**
   * Undefined has two causes: an id outside every range, which is logged, and a missing row, which
   * is not logged here.
   */
  static get_by_id_data(id: number): ItemRecord | undefined {
    const table = ConfigUtil.get_by_id_configs(id)
    if (table) return table.get(id)
    logger.error(`未找到id: ${id}`)
  }

  static get_icon(item: number | Pictured) {
    const record = typeof item === 'number' ? (ConfigUtil.get_by_id_data(item) as Pictured | undefined) : item
    return record?.icon ?? ConfigUtil.get_model(record)?.icon ?? ''
  }

  /**
   * A model of its own goes before the first look: pet 3520001 has none, so skin 1600000 leads to
   * model 7000000. A model that is not a number finds nothing.
   */
  static get_model(record: Pictured | undefined) {
    const model = record?.model ?? (record?.initSkin && tables.pet_skin.get(record.initSkin)?.model)
    return typeof model === 'number' ? tables.model_stencil.get(model) : undefined
  }

  static get_pet_icon(skinId: number) {
    const skin = tables.pet_skin.get(skinId)
    return (skin && tables.model_stencil.get(skin.model)?.icon) ?? null
  }

  /** Adds entries to a list; merged, the counts of one item are added up. */
  static pushItem(list: Drop[], entries: Drop[], merge = true) {
    for (const entry of entries) {
      // Only the key is compared, so the first entry keeps its typ. The sum is written into the
      // object already in the list.
      const same = merge && list.find(({ key }) => key === entry.key)
      if (same) same.val += entry.val
      else list.push(entry)
    }
    return list
  }

  /** Everything that the drops can give, nested drops included. */
  static get_drop_items(dropIds: number[], merge = true) {
    const found: Drop[] = []
    const expand = (id: number, above: number[]) => {
      // Holds only the path down to here, not all drops seen: loops end, yet a drop reached by two
      // separate branches counts twice.
      if (above.includes(id)) return
      const drop = tables.drop_c.get(id)
      drop?.item.forEach((key, i) => {
        // The entry is a new object, so adding up counts leaves the table row untouched.
        if (drop.type[i] === NESTED_DROP) expand(key, [...above, id])
        else ConfigUtil.pushItem(found, [{ key, val: drop.num[i], typ: drop.type[i] }], merge)
      })
    }
    for (const id of dropIds) expand(id, [])
    return found
  }

  static get_discrete_data_to_numbers(id: number) {
    return wholeNumbers(ConfigUtil.get_discrete_data_to_strings(id))
  }

  static get_discrete_data_to_strings(id: number) {
    return constant(id)?.split(',') ?? []
  }

  /** Main-line stages that open a point of the exploration map, in rising order. */
  static get_guide_explore() {
    ConfigUtil.guide_explore_data ??= pairsOf(9000614)
      .map(pair => wholeNumbers(pair) as [number, number])
      .sort(([a], [b]) => a - b)
    return ConfigUtil.guide_explore_data
  }

  /** Text ids of the intro story's pages. */
  static get_story_config() {
    ConfigUtil.story_confiog ??= pairsOf(9000800).map(([title, body]) => [title, body])
    return ConfigUtil.story_confiog
  }

  static get_resouce_grab_by_group(groupId: number) {
    if (!ConfigUtil.resouce_grab_group) {
      const groups = new Map<number, TableRecord<'resource_grab'>[]>()
      for (const stage of tables.resource_grab.getDataList()) {
        groups.set(stage.groupId, [...(groups.get(stage.groupId) ?? []), stage])
      }
      ConfigUtil.resouce_grab_group = groups
    }
    return ConfigUtil.resouce_grab_group.get(groupId)
  }

  /** The effect that accompanies an animation, or null. */
  static get_ready_effect_config(action: string) {
    // If an action occurs in several rows, the last one wins.
    ConfigUtil.ready_effect ??= new Map(
      tables.readyEffect.getDataList().map(row => [row.action, row.readyEffect]),
    )
    return ConfigUtil.ready_effect.get(action) ?? null
  }
}
