import {
  cost,
  costItemLists,
  costItems,
  costs,
  frame,
  id,
  idOrNone,
  ids,
  l10n,
  num,
  numLists,
  nums,
  text,
} from './types'

/** Fields of the gear tables, in file order and under the names of the data files. */
export const gear = {
  artifact: {
    id: num, // not read, 1110000 to 1110055
    race: num, // not read
    icon: text, // not read
    drop_effect: text, // not read
    effect: text, // not read
    quality: num, // not read
    part: num, // not read
    att1: nums, // not read
    att2: nums, // not read
    jump_id: nums, // not read
    name: text, // not read
    artifact_cost: nums, // not read
  },

  artifact_enchants: {
    id: num, // not read, 2600000 upward
    element: num, // not read
    cost: numLists, // not read (list of [item, count])
    random_att: nums, // not read
    att_values: numLists, // not read (list of [low, high])
    name: text, // not read
    icon: text, // not read
  },

  artifact_set: {
    id: num, // not read, 1 to 12
    elements: nums, // not read
    buffs: numLists, // not read (list of [attribute id, amount])
  },

  medicine: {
    id: num, // medicine id 1 to 60
    name: l10n, // name of the grade
    quality: num, // item grade 2 to 7
    level: num, // level 1 to 10 in the grade
    nextId: idOrNone('medicine'), // next level, 0 at id 60
    attrGroup: ids('medicine_attr_group'), // medicine_attr_group ids by position
    attrRates: nums, // weights of the draw
    upgradeCosts: costs, // price of the level-up, 2001002
    changeCosts: costs, // price of a re-roll, cash and 2001002
    lockCost: cost, // extra gold to keep the position
    icon: frame, // sprite reference
  },

  medicine_attr_group: {
    id: num, // group id
    attTypes: nums, // attribute ids, one to three
    attValues: nums, // amounts
    mark: nums, // display type in slot and info box
    attVluesShow: nums, // display type on the medicine screen
  },

  equip_level: {
    id: num, // equipment level L
    equipCid: ids('equipment'), // equipment id per slot at L (list of 4 numbers)
    attTypes: numLists, // attribute ids per slot
    attValues: numLists, // flat amounts per slot
    costTypes: numLists, // type codes of the price per slot
    costItems: costItemLists, // items of the price per slot
    costCounts: numLists, // counts of the price per slot
    breaklevel: num, // breakthrough level of L's band
  },

  equipment: {
    id: num, // piece id, 1000000 to 1000053
    icon: frame, // sprite reference
    quality: num, // item grade 1 to 5
    suitId: idOrNone('equip_suit'), // equip_suit id, 0 none
    part: num, // slot part 1 to 4
    name: l10n, // piece name
  },

  equip_suit: {
    id: num, // suit id
    num: nums, // piece counts of the tiers, [2, 4]
    types: nums, // attribute id per tier
    values: nums, // flat amount per tier
    name: l10n, // suit name
  },

  holy: {
    id: num, // relic id at this star
    name: l10n, // relic name
    quality: num, // item grade 4, 5 or 6
    star: num, // star 1 to 5
    nextCid: idOrNone('holy'), // next star's row, 0 at star 5
    attTypes: nums, // attribute ids
    attValues: nums, // amounts
    attValueTypes: nums, // value types, 1 flat
    attValueTypesShow: nums, // display types
    costTypes: nums, // [3], relics
    costItems: costItems, // the chain's star-1 id
    costCounts: nums, // copies consumed by grade and star
    petCid: idOrNone('pet'), // partner it is exclusive to, 0 none
    extraAttTypes: nums, // attribute ids of the exclusive bonus
    extraAttValues: nums, // amounts of the exclusive bonus
    extraAttValueTypes: nums, // value types of the exclusive bonus, 1 flat
    extraAttValueTypesShow: nums, // display types of the exclusive bonus
    extraPassiveSkill: num, // not read (0)
    icon: frame, // sprite reference
    score: num, // handbook score, grade - 3
    rootId: id('holy'), // id of the chain's star-1 row
  },

  gem_stone: {
    id: num, // gem id, 1700000 upward, 50 per type
    type: num, // 1 ruby, 2 sapphire, 3 topaz, 4 emerald
    quality: num, // item grade 2 to 7 by level
    gemLevel: num, // level 1 to 15
    nextCid: idOrNone('gem_stone'), // next level, 0 at level 15
    attTypes: nums, // two, three or four attribute ids by level
    attValues: nums, // amounts at this level
    attValueTypes: nums, // 1 for the first two, 0 for others
    costType: num, // not read
    costItem: idOrNone('gem_stone'), // the gem's own id, 0 at level 15
    costCount: num, // 1 in every row
    name: l10n, // gem name
    desc: l10n, // not read
    icon: frame, // sprite reference
  },
}
