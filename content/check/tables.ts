/*
 * Holds rules that compare whole tables or rows with their neighbours. Each takes all rows and
 * returns a list of messages mixed with falsy values for what is in order. Where rows must exist,
 * a rule builds the wanted keys as text and lets difference find the missing ones. Several rules
 * read the last row of a table as its highest, so the order of rows matters.
 */
import { NESTED_DROP } from '@/config/itemTables'
import type { Rows } from '@/config/pack'

/**
 * Works one way: extras in there are ignored, and a missing value is named once however often it
 * is wanted. Sets compare objects by identity, so callers join pairs into strings.
 */
const difference = (wanted: Iterable<unknown>, there: Iterable<unknown>) => {
  const found = new Set(there)
  return [...new Set(wanted)].filter(one => !found.has(one))
}

/** Drops that lead back to themselves. */
const dropCircles = ({ drop_c }: Rows) => {
  const nested = new Map(
    drop_c.map(drop => [drop.id, drop.item.filter((_, i) => drop.type[i] === NESTED_DROP)]),
  )
  // The path is copied for each branch, so two entries may share a nested drop without forming a
  // circle. A drop that merely leads into a circle counts too: with 1 to 2, 2 to 3 and 3 to 2, all
  // three are reported.
  const leadsTo = (from: number, above: number[]): boolean =>
    above.includes(from) || (nested.get(from) ?? []).some(id => leadsTo(id, [...above, from]))
  return drop_c.filter(({ id }) => leadsTo(id, [])).map(({ id }) => `drop_c[${id}]: leads back to itself`)
}

/** Partners break through at the levels of the drone, in every quality. */
const breakthroughs = ({ pet_break, player_level, player_level_break }: Rows) => {
  // Levels beyond the last player_level cannot be reached and are not asked for. An empty
  // player_level would throw here.
  const due = player_level_break.filter(({ breakLevel }) => breakLevel <= player_level.at(-1)!.id)
  const wanted = due.map(({ breakLevel, section }) => `level ${breakLevel}, section ${section}`)
  return [1, 2, 3, 4].flatMap(quality => {
    // Ids must rise by one from the first row of the quality. In 101, 102, 104 the third should be
    // 103, so 104 is reported.
    const rows = pet_break.filter(row => row.quality === quality)
    return [
      ...difference(
        wanted,
        rows.map(({ breakLevel, section }) => `level ${breakLevel}, section ${section}`),
      ).map(missing => `pet_break: quality ${quality} has no ${missing}`),
      ...rows
        .filter(({ id }, i) => id !== rows[0].id + i)
        .map(({ id }) => `pet_break[${id}]: id does not follow the one before`),
    ]
  })
}

/** A weapon casts a skill at every stage that its bearer can reach. */
const weaponSkills = ({ monster_stencil, pet_break, pet_skin, weapon_star }: Rows) => {
  const last = Math.max(...pet_break.map(({ section }) => section))
  // Section 0 counts as a stage, hence the extra one: a highest section of 5 gives six stages, 0
  // to 5.
  const stages = Array.from({ length: last + 1 }, (_, section) => section)
  // Weapons of partners need a row for every stage, those of monsters only for stage 0. Zeros in
  // initWeapons are skipped.
  const wanted = [
    ...pet_skin
      .flatMap(({ weaponId }) => weaponId)
      .flatMap(weapon => stages.map(stage => `${weapon}, ${stage}`)),
    ...monster_stencil
      .flatMap(({ initWeapons }) => initWeapons.filter(Boolean))
      .map(weapon => `${weapon}, 0`),
  ]
  return difference(
    wanted,
    weapon_star.map(({ weaponID, section }) => `${weaponID}, ${section}`),
  ).map(missing => `weapon_star: no row ${missing}`)
}

/**
 * All three tables must end at the same id, so raising the cap means extending each of them.
 */
const levelCaps = ({ equip_level, pet_level_cost, player_level }: Rows) => {
  const cap = player_level.at(-1)?.id
  return [
    pet_level_cost.at(-1)?.id !== cap &&
      `pet_level_cost: ends at ${pet_level_cost.at(-1)?.id}, the drone at ${cap}`,
    equip_level.at(-1)?.id !== cap && `equip_level: ends at ${equip_level.at(-1)?.id}, the drone at ${cap}`,
  ]
}

/** The first top-up: ordinary packs, and one that pays on three days. */
const firstTopUp = ({ first_recharge }: Rows) => {
  // Holds the number of drops of each type 2 pack. Joined, a single pack with three gives '3', two
  // such packs '3,3' and none an empty string, so one comparison checks both counts.
  const days = first_recharge.filter(({ type }) => type === 2).map(({ drop_id }) => drop_id.length)
  return [
    !first_recharge.some(({ type }) => type === 1) && 'first_recharge: no pack of type 1',
    days.join() !== '3' && 'first_recharge: wants one pack of type 2 with three drops',
  ]
}

/** Latest stage at which a feature opens, as the tutorials need it. */
const openBy = { 9: 6100005, 11: 6100010, 35: 6100020 }
const unlocks = ({ system_open_limit }: Rows) =>
  Object.entries(openBy).map(([id, stage]) => {
    // Object.entries turns the ids into strings, hence Number. A feature without a row passes, and
    // so does one that opens exactly at the stage.
    const row = system_open_limit.find(row => row.id === Number(id))
    return row && row.openlimit[1] > stage && `system_open_limit[${id}]: opens after ${stage}`
  })

/** Boxes that sell one item look it up in these shops. */
const soldItems = ({ shop_goods }: Rows) => {
  const sold = (shop: number) => shop_goods.filter(row => row.shop_cid === shop).map(row => row.item_cid)
  return difference([2300000, 2300001, 2300002], sold(4)).map(
    item => `shop_goods: shop 4 does not sell ${item}`,
  )
}

/**
 * The rules are not exported by themselves, so a new one takes effect only through this list.
 */
export const tableRules: ((rows: Rows) => (string | false | undefined)[])[] = [
  dropCircles,
  breakthroughs,
  weaponSkills,
  levelCaps,
  firstTopUp,
  unlocks,
  soldItems,
]
