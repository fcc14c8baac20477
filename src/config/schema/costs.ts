import { num, nums } from './types'

/** Fields of the costs tables, in file order and under the names of the data files. */
export const costs = {
  elite_buy_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
    limit: num, // not read (0)
  },

  seal_buy_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
  },

  lucky_flop_buy_time_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
  },

  buy_arena_times_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], shown on the arena refresh
    limit: num, // not read (0)
  },

  pet_explore_quickcost: {
    id: num, // row id
    time: num, // not read, 0 to 480
    cost: num, // not read, 10 to 70
  },

  melee_award_buy_time_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // not read
  },

  endless_tower_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
  },

  online_box_capacity_cost: {
    id: num, // row id
    times: num, // id - 1, not read
    cost: nums, // [11, amount], not read
    size: num, // 0 to 80, not read
  },

  black_market_refresh_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // not read
  },

  debris_challenge_buy_time_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
    limit: num, // not read (0)
  },

  pointrace_buy_time_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
  },

  dup_quick_end_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // not read
  },

  legion_skill_buy_time_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // not read
  },

  debris_refresh_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
    limit: num, // not read (0)
  },

  legion_boss_buy_time_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
  },

  bag_capacity_cost: {
    id: num, // row id, three series of 31
    times: num, // ordinal in the series, not read
    type: num, // 2, 5 or 7, not read
    cost: nums, // not read; [11] alone at times 0
    size: num, // not read
  },

  world_boss_inspire_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
  },

  buy_pet_explore_time: {
    id: num, // ordinal of the purchase
    cost: nums, // [11, amount], not read
  },

  legion_explore_buy_time_cost: {
    id: num, // ordinal of the purchase
    cost: nums, // not read
  },
}
