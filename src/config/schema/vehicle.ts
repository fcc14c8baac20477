import {
  cost,
  costItems,
  firstIds,
  frame,
  frameLists,
  id,
  idOrNone,
  l10n,
  limit,
  num,
  nums,
  textLists,
  texts,
} from './types'

/** Fields of the vehicle tables, in file order and under the names of the data files. */
export const vehicle = {
  car: {
    id: num, // vehicle item id, 3600001 to 3600003
    name: l10n, // vehicle name
    holeSize: num, // firmware slots, 2 to 4
    quality: num, // item grade 4 to 6
    jumpId: id('jumpto_ui'), // jump behind the go button (34)
    skillAnger: num, // not read (1)
    contion: l10n, // unlock condition text
    intro: l10n, // description in the item box
    model: id('model_stencil'), // model_stencil id of the vehicle
    actionlist: texts, // animation names: idle, attack
    skinicon: frameLists, // per slot, six icons for skin grades 2-7
    skinsite: textLists, // per slot, seven skeleton slot names, grades 1-7
  },

  car_level: {
    id: num, // 1
    attribute: nums, // attribute ids at level 1
    value: nums, // flat amounts at level 1
    upattribute: nums, // attribute ids raised per level
    upattValues: nums, // flat amount per level, may be fractional
  },

  car_level_cost: {
    id: num, // current vehicle level L, contiguous
    upgradeCosts: cost, // price from L to L + 1, [1, 2001050, n]
  },

  car_skill: {
    id: num, // row id 1 to 35
    group: num, // assist-skill group 1 to 7
    upgradeCosts: cost, // price of reaching this level, item 2300099 + group
    level: num, // skill level 1 to 5
    skill: id('skill_stencil'), // skill_stencil id, one of 4379000 to 4379124
    quality: num, // grade 4 to 7, frame of the entry
  },

  car_skill_hole: {
    id: num, // slot number 1 to 4
    openlimit: limit, // what opens the slot ([drone level, stage id])
  },

  firmware: {
    id: num, // chip id, 1600000 to 1600005
    name: l10n, // chip name
    desc: l10n, // description
    quality: num, // chip grade 2 to 7
    nextCid: idOrNone('firmware'), // composed chip, 0 at the highest grade
    attTypes: nums, // [1, 3, 2, 1, 3, 2]
    attValues: nums, // amounts
    attValueTypes: nums, // [1, 1, 1, 0, 0, 0]
    combineCostCount: num, // chips per composition (5)
    skillSize: num, // chip-skill slots 0, 2 or 3
    skillPackages: firstIds('firmware_skill'), // pools of the skill draw, [[0]] none (list of [pool id, weight])
    refineCostTypes: nums, // not read
    refineCostItems: costItems, // re-roll material (2001051)
    refineCostCounts: nums, // count per re-roll, 20 to 600
    refineTimes: num, // re-rolls per self-select
    icon: frame, // sprite reference
  },

  firmware_skill: {
    id: num, // pool id 1 to 5
    quality: num, // grade of its skills, 3 to 7
    randomSkills: firstIds('skill_stencil'), // skills 4374000 + 100 × (id - 1) onward (list of [skill id, weight])
  },
}
