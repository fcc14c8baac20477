import { cost, frame, id, ids, l10n, num, nums, text } from './types'

/** Fields of the items tables, in file order and under the names of the data files. */
export const items = {
  drop_c: {
    id: num, // drop id, 8000000 upward
    rateType: num, // 1 chances, 2 weights, 3 player's choice
    type: nums, // type code per entry, 19 a nested drop
    item: nums, // item id per entry, or drop id
    num: nums, // count per entry
    rate: nums, // chance or weight; empty in mode 3
  },

  prop_stencil: {
    id: num, // goods id, 2001000 upward
    name: l10n, // goods name
    intro: l10n, // description
    icon: frame, // sprite reference
    drop_effect: text, // not read ("")
    duplication: num, // not read (0)
    quality: num, // item grade 2 to 7
    value: num, // by use type: drop, partner, minutes or battery id
    value2: num, // fragments to compose the partner (10), else 0
    type: num, // what using it does: PropType, 0 nothing
    min: num, // not read (0)
    max: num, // not read (0)
    num_limit: num, // most per use; -1 no limit
    sell: num, // not read (0 or 100)
    jump_id: ids('jumpto_ui'), // jumps of the goods-source box, [0] none
    list_id: num, // not read (38 or 46)
    show: num, // bag tab 1 gifts, 2 materials, 3 fragments
  },

  currency: {
    id: num, // currency id, 2000000 to 2000018
    name: l10n, // currency name, key "currency.name." + id
    type: num, // currency type code, unique
    intro: l10n, // description, key "currency.intro." + id
    icon: frame, // sprite reference
    drop_effect: text, // not read
    quality: num, // item grade
    jump_id: ids('jumpto_ui'), // jumps of the goods-source box
    list_id: num, // not read
  },

  reward_score: {
    id: num, // step id
    next: id('reward_score'), // step that follows
    score: num, // score to claim this step
    dropId: id('drop_c'), // reward drop; entry 0 is a goods id
    type: num, // track: 23 supply chest, 26 relic draw
  },

  player_level: {
    id: num, // drone level L
    upgradeCosts: cost, // price from L to L + 1, [10, 2000001, n]
    attribute: nums, // [1, 3, 2]
    value: nums, // totals at level L
    clickDmg: num, // damage of one tap
  },

  player_level_break: {
    id: num, // stage number, equal to section
    breakLevel: num, // drone level at which it is due
    section: num, // stage held afterwards
    attribute: nums, // [1, 3, 2]
    value: nums, // total bonus, hundredths of a percent
    upgradeCosts: cost, // [1, 2001001, n]
  },
}
