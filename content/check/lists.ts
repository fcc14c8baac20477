/*
 * Holds the rules about lists, keys and levels that `content/check/index.ts` applies to the
 * tables. Each rule is keyed by table name, and a table without an entry is exempt from it. In
 * `parallel` a member may stand in several groups, which ties them together: in `equip_level` the
 * lists of costs must match `costTypes`, and that must match `equipCid`. The order of rows matters
 * for both `contiguous` and `ladders`: `firmware` must begin with 1600000 and go on with 1600001,
 * and the levels of a thing must rise by one from row to row.
 */
import type { Row, TableName } from '@/config/schema'

/** Lists whose elements at one position belong together, so they are equally long. */
export const parallel: { [T in TableName]?: (keyof Row<T>)[][] } = {
  active_ranking_cfg: [['rank', 'award']],
  car_level: [
    ['attribute', 'value'],
    ['upattribute', 'upattValues'],
  ],
  drop_c: [['type', 'item', 'num']],
  duplication_stencil: [['guards', 'monster_level']],
  equip_level: [
    ['equipCid', 'attTypes', 'costTypes'],
    ['attTypes', 'attValues'],
    ['costTypes', 'costItems', 'costCounts'],
  ],
  equip_suit: [['num', 'types', 'values']],
  firmware: [
    ['attTypes', 'attValues', 'attValueTypes'],
    ['refineCostTypes', 'refineCostItems', 'refineCostCounts'],
  ],
  gem_stone: [['attTypes', 'attValues', 'attValueTypes']],
  holy: [
    ['attTypes', 'attValues', 'attValueTypes', 'attValueTypesShow'],
    ['costTypes', 'costItems', 'costCounts'],
    ['extraAttTypes', 'extraAttValues', 'extraAttValueTypesShow'],
  ],
  home_monster_level: [['attribute', 'value']],
  legion_boss: [['rankDesc', 'rankReward']],
  legion_skill_level: [
    ['att_type', 'att_val', 'attValueShow'],
    ['cost_cid', 'cost_num'],
  ],
  limit_time_cfg: [['expend_id', 'expend_num']],
  login_prize: [['box_show', 'num']],
  medicine: [['attrGroup', 'attrRates']],
  medicine_attr_group: [['attTypes', 'attValues', 'mark', 'attVluesShow']],
  operating_activities_prize: [['cost_cid', 'cost_val']],
  pet: [['passiveSkill', 'passiveSkillUnlockSe']],
  pet_break: [['attribute', 'value']],
  pet_gene: [
    ['attTypes', 'attValues'],
    ['costTypes', 'costItems', 'costCounts'],
  ],
  pet_gene_skill: [['costTypes', 'costItems', 'costCounts']],
  pet_level: [['upattribute', 'upattValues']],
  pet_skin: [['attTypes', 'attValues', 'attValueTypes']],
  pet_upstar: [['attribute', 'value']],
  player_battery: [['attribute', 'value']],
  player_level: [['attribute', 'value']],
  player_level_break: [['attribute', 'value']],
  skill_stencil: [['buff_id_1', 'buff_ratio_1']],
  world_boss: [['damages', 'rewards']],
}

/**
 * Compares the lengths of two lists and, where both have a list at the same position, the lengths
 * of these inner lists. `[[1, 2], [3]]` goes with `[[10, 20], [30]]`, but not with `[[10], [30]]`,
 * where two elements meet one at position 0. A plain value beside a list passes, so one number may
 * belong to a whole inner list. Two empty lists match. Both arguments must be lists already, which
 * `rowFaults` ensures by stopping early at members that are missing or have the wrong form.
 */
export const sameLengths = (a: unknown[], b: unknown[]) =>
  a.length === b.length &&
  a.every((inner, i) => {
    // There is an element at `i` in both lists, because `every` runs only after their lengths have
    // turned out equal. Lists nested deeper than this are not compared.
    const other = b[i]
    return !Array.isArray(inner) || !Array.isArray(other) || inner.length === other.length
  })

/** Tables whose keys run on without a gap, and the key they start with. */
export const contiguous: { [T in TableName]?: number } = {
  bag_capacity_cost: 1,
  black_words: 1,
  buy_arena_times_cost: 1,
  buy_pet_explore_time: 1,
  car_level: 1,
  car_level_cost: 1,
  car_skill_hole: 1,
  debris_challenge_buy_time_cost: 1,
  debris_refresh_cost: 1,
  duplication_root_cfg: 1,
  elite_buy_cost: 1,
  endless_tower_cost: 1,
  equip_level: 1,
  firmware: 1600000,
  gold_exchange: 1,
  home_monster_level: 1,
  legion_boss: 1,
  legion_boss_buy_time_cost: 1,
  legion_level: 1,
  login_prize: 1,
  lucky_flop_buy_time_cost: 1,
  main_dup: 6100000,
  monster_group: 1,
  online_box_capacity_cost: 1,
  pet_explore_quickcost: 1,
  pet_level: 1,
  pet_level_cost: 1,
  pet_score_reward: 1,
  player_level: 1,
  player_level_break: 1,
  pointrace_buy_time_cost: 1,
  recommend_pet: 1,
  seal_buy_cost: 1,
  shop_stencil: 1,
  sign_prize: 1,
  vip_stencil: 0,
  world_boss_inspire_cost: 1,
  zhan_cfg: 1,
}

/** Tables in which things climb level by level: the level, and what tells the things apart. */
export const ladders: { [T in TableName]?: [level: keyof Row<T>, ...thing: (keyof Row<T>)[]] } = {
  car_skill: ['level', 'group'],
  gem_stone: ['gemLevel', 'type'],
  holy: ['star', 'rootId'],
  legion_skill_level: ['level', 'legionskillid'],
  medicine: ['level', 'quality'],
  pet_gene: ['level', 'quality', 'job'],
  pet_upstar: ['star', 'quality'],
  zhan_prize_cfg: ['level', 'zhanId'],
}

/** Rows that the code asks for by their id. */
export const named: { [T in TableName]?: number[] } = {
  active_ranking_cfg: [1, 2, 3],
  avatar_stencil: [9310000],
  discrete_data: [
    9000004, 9000510, 9000543, 9000544, 9000601, 9000610, 9000613, 9000614, 9000700, 9000730, 9000740,
    9000741, 9000800, 9000900, 9000920,
  ],
  effect_stencil: [7301004, 7301504, 7302000],
  legion_const: [1],
  operating_activities: [10000, 15000, 20000],
  prop_stencil: [
    2001001, 2001002, 2001003, 2001007, 2001008, 2001009, 2001020, 2001021, 2001050, 2200000, 2200001,
    2200002, 2200003, 2200004, 2300000, 2300001, 2300002,
  ],
  recruit: [1, 2, 3, 1000, 2000],
  shop_goods: [
    1300400, 1300401, 1300402, 1300403, 1300404, 1300405, 1300406, 1300407, 1300408, 1300409, 1300410,
    1300411, 1300505, 1300506,
  ],
  system_open_limit: [
    1, 2, 3, 5, 7, 8, 9, 10, 11, 12, 13, 16, 17, 18, 19, 20, 22, 23, 24, 25, 27, 28, 30, 31, 32, 34, 35, 36,
    38, 39, 41, 42, 44,
  ],
  vip_card: [1, 2, 3, 4],
}
