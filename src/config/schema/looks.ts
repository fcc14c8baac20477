import { frame, id, idOrNone, ids, l10n, num, numLists, nums, text } from './types'

/** Fields of the looks tables, in file order and under the names of the data files. */
export const looks = {
  pet_score_reward: {
    id: num, // step number, contiguous from 1
    score: num, // handbook score that claims the step: 20, 30, then 50
    dropId: id('drop_c'), // reward drop, 8130000 + id - 1
  },

  recommend_pet: {
    id: num, // formation number, contiguous from 1
    pet_id: ids('pet'), // up to five partner ids
    title: l10n, // name of the formation
  },

  pet_skin: {
    id: num, // look id
    petId: id('pet'), // partner id
    attTypes: nums, // attribute ids granted, [1, 2]
    attValues: nums, // amounts, 0, 100 or 150
    attValueTypes: nums, // value types (0)
    skinName: l10n, // name of the look
    weaponId: ids('weapon'), // normal-attack and anger-skill weapon ids (list of 2 numbers)
    model: id('model_stencil'), // model_stencil id
    getDesc: l10n, // how to obtain the look
    skinBag: id('pet_skin_bag'), // pet_skin_bag id that unlocks it
    show: num, // 1 listed in the skin tab
  },

  pet_skin_bag: {
    id: num, // skin-set goods id, 1690000 to 1690009
    name: l10n, // name of the set
    icon: frame, // sprite reference, "0" on early sets
    quality: num, // item grade 1 or 6
    score: num, // handbook score, 0 or 3
    model: id('model_stencil'), // model_stencil id on the handbook card
    shop_show: idOrNone('pet_skin'), // pet_skin id shown in shops, 0 none
  },

  avatar_intimacy: {
    id: num, // not read, 1 to 4
    part: num, // not read, 1 to 4
  },

  avatar_stencil: {
    id: num, // drone look id, 9310000 upward
    name: l10n, // the drone's name, "Drone"
    intro: text, // not read
    icon: text, // not read
    quality: num, // card colour, partner-quality colours
    order_id: num, // not read
    liveshow: num, // not read
    model: id('model_stencil'), // model_stencil id of the drone
    attTypes: nums, // not read
    attValues: nums, // not read
    attPercent: nums, // not read
    type2: nums, // not read
    value2: nums, // not read
    rank: num, // not read
  },

  talent: {
    id: num, // not read, 1 to 64
    group: num, // not read
    pre_id: nums, // not read
    att_type: num, // not read
    att_val: nums, // not read
    cost_cid: numLists, // not read
    cost_num: numLists, // not read
    Icon: text, // not read
  },
}
