import { any, costItems, firstId, id, ids, l10n, num, numLists, nums, text } from './types'

/** Fields of the guild tables, in file order and under the names of the data files. */
export const guild = {
  legion_const: {
    id: num, // 1
    create_cost: num, // gold to found a guild (1000)
    edit_name_cost: num, // gold to save a changed name (4000)
    exit_cd: num, // not read (12)
    donation_times: num, // gold donations per day (3)
    donation_cost: num, // gold per gold donation (50)
    donation_reward: id('drop_c'), // drop id, entries of types 17 and 18
    donation_exp: num, // guild experience of a gold donation (20)
    adv_times: num, // not read (1): `advertise` says how often its clip pays
    adv_reward: id('drop_c'), // drop id of an advert donation
    adv_exp: num, // guild experience of an advert donation (20)
    boss_cost: nums, // gold per boss challenge, [0, 20, 20, 20]
    shop_reset: num, // not read (300)
    skill_reset_cost: num, // gold per technology reset after the first (20)
  },

  legion_level: {
    level: num, // guild level 1 to 10
    exp: num, // experience to complete the level, 0 on top
    member: num, // member cap
  },

  legion_boss: {
    id: num, // boss id 1 to 200
    name: l10n, // boss name
    monsterID: id('monster_stencil'), // monster id, 3102000 onward, repeating every 50
    dupid: num, // stage with its guards and background
    drop_fight: id('drop_c'), // participation drop, 8170300 + id - 1
    rankDesc: numLists, // damage-rank ranges (list of [from, to])
    rankReward: ids('drop_c'), // drops 8174000 + 10 × (id - 1) + position
  },

  legion_skill: {
    id: num, // technology id, 1-32 common, 101-134 advanced
    name: l10n, // technology name
    type: num, // 1 common, 2 advanced
    job: num, // partner job served, 1 to 4
    pre_id: firstId('legion_skill'), // condition, [0, 0] none ([technology id, level])
    Icon: text, // not read
    maxLevel: num, // highest level, 30 to 60
  },

  legion_skill_level: {
    id: num, // row id, 7400000 upward, 100 per technology
    legionskillid: id('legion_skill'), // legion_skill id
    level: num, // level described
    att_type: nums, // attribute ids, one or two
    attValueTypes: nums, // not read
    att_val: nums, // whole amount at this level
    proptype: nums, // not read (18)
    cost_cid: costItems, // price item ids (2000004)
    cost_num: nums, // price counts
    attValueShow: nums, // 0 percentage, else plain number
  },

  legion_battle: {
    id: num, // not read
    name: l10n, // not read
    level: num, // not read, 1 to 4
    capacity: num, // not read
    time: num, // not read
    rewards: num, // not read
    addition: num, // not read
    Icon: text, // not read
  },

  legion_battle_player: {
    id: num, // not read
    rankname: any, // not read
    point: any, // not read
    box_show: any, // not read
    num: any, // not read
  },

  legion_battle_legion: {
    id: num, // not read
    rankname: text, // not read
    box_show: nums, // not read ([0])
    num: nums, // not read ([0])
  },

  pointrace_rank: {
    id: num, // not read
    begin: num, // not read
    start: num, // not read
    over: num, // not read
    box_show: nums, // not read
    num: nums, // not read
  },

  pointrace_group: {
    id: num, // not read
    begin: any, // not read
    group: any, // not read
    start: any, // not read
    box_show: any, // not read
    num: any, // not read
  },

  pointrace_const: {
    id: num, // not read
  },

  arena_prize: {
    id: num, // row id
    timeType: num, // 1 daily, 2 season
    sectionType: num, // arena group 1 to 5
    start: num, // first rank of the range
    over: num, // last rank, inclusive
    box_show: ids('drop_c'), // element 0: reward drop id
  },

  local_arena_prize: {
    id: num, // row id
    timeType: num, // 1 daily, 2 season
    start: num, // first rank of the range
    over: num, // last rank, inclusive
    box_show: ids('drop_c'), // element 0: reward drop id
  },

  mixfight_hero: {
    id: num, // not read
    level: num, // not read (240)
    skill: num, // not read (2)
  },

  mixfight_goddess: {
    id: num, // not read
    pet_id: num, // not read; partner id
    level: num, // not read
    star: num, // not read
    skill: num, // not read
  },

  mixfight_reward: {
    id: num, // not read
    rankname: text, // not read
    box_show: nums, // not read ([0])
    num: nums, // not read ([0])
  },
}
