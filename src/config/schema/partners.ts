import { cost, costItems, frame, id, idOrNone, ids, l10n, num, nums, text, texts } from './types'

/** Fields of the partners tables, in file order and under the names of the data files. */
export const partners = {
  pet_level: {
    id: num, // partner quality 1 to 4
    quality: num, // not read
    attribute: nums, // attribute types at level 1
    value: nums, // their values
    upattribute: nums, // attribute ids raised by each level
    upattValues: nums, // amount per level, may be fractional
  },

  pet_level_cost: {
    id: num, // partner level L
    upgradeCosts: cost, // price from L to L + 1; element 0 must be 10
  },

  pet_upstar: {
    id: num, // row id, 41 per quality
    quality: num, // partner quality 1 to 4
    star: num, // star count of the row
    nextStarCid: idOrNone('pet_upstar'), // row of the next star, 0 on star 40
    levellimit: num, // not read (1)
    starlimit: num, // partner level cap at this star (10000)
    cardNum: nums, // element 0: fragments to the next star
    attribute: nums, // attribute ids of the bonus, [1, 3, 2]
    value: nums, // bonus on reaching the star, hundredths of a percent
    score: num, // handbook score earned, equal to the quality
  },

  pet_break: {
    id: num, // row id, consecutive within a quality
    quality: num, // partner quality
    section: num, // stage held after this breakthrough
    breakLevel: num, // partner level at which it is due
    attribute: nums, // attribute ids raised
    value: nums, // raise in hundredths of a percent of current amount
    upgradeCosts: cost, // material of the breakthrough, item 2001001
  },

  pet: {
    id: num, // partner id, also its bag cid
    chip: id('prop_stencil'), // fragment goods id that he is made of
    pet_upstarcost: ids('prop_stencil'), // element 0: fragment goods id used by star-ups
    name: l10n, // partner name
    initSkin: id('pet_skin'), // default look, a pet_skin id
    initEquips: nums, // not read ([1000000, 1000001, 1000002, 1000003])
    passiveSkill: ids('skill_stencil'), // passive skill ids, 0 none
    passiveSkillUnlockSe: nums, // stage that unlocks the skill at same position
    growlevel: nums, // not read (seven factors)
    growstar: nums, // not read ([1, 1, 1])
    quality: num, // partner quality 1 to 4
    job: num, // 1 defend, 2 fight, 3 shoot, 4 survive
    group: nums, // not read ([0])
    fetter: nums, // not read ([0])
    eff: num, // not read (0)
    alert_dis: num, // not read (7)
    show: num, // not read (1)
    star: num, // not read (5)
    attack_effect: num, // not read (7330023)
    hurt_effect: num, // not read (7307117)
    pet_bg: text, // not read ("public_3000:bg_3")
    pet_bgeffect_id: text, // not read ("7300277")
    showlimit: nums, // when the handbook lists the partner ([days, stage id])
    battlegroup: num, // exclusion group in the formation, 0 none
    handbookShow: nums, // card figures: attack, HP, armour, speed, fighting force (list of 5 numbers)
    recommend_tips: l10n, // line in the recommended-formation detail
  },

  pet_gene: {
    id: num, // row id, 1700000 upward
    petLevel: num, // partner level required, 1000 upward
    quality: num, // partner quality of the chain
    job: num, // job of the chain
    level: num, // gene level 1 to 100
    attTypes: nums, // attribute ids gained
    attValues: nums, // amounts in hundredths of a percent
    attValueTypes: nums, // not read
    costTypes: nums, // type codes ([1])
    costItems: costItems, // items ([2001020])
    costCounts: nums, // counts, 10 at level 1
    title: l10n, // name of the gene level
    attVluesShow: nums, // not read ([0])
  },

  pet_gene_skill: {
    id: num, // row id 1 to 80, cid of gene_skill
    quality: num, // partner quality 3 or 4
    job: num, // job 1 to 4
    geneLevel: num, // 5, 10, 15, 25, 35, 45, 55, 70, 85 or 100
    skillSelection: ids('skill_stencil'), // the two skill ids of the choice (list of 2 numbers)
    costTypes: nums, // type codes ([1])
    costItems: costItems, // items ([2001021])
    costCounts: nums, // counts by gene level, 100 upward
  },

  weapon: {
    id: num, // weapon id, 1200000 to 1210015
    model: idOrNone('model_stencil'), // model_stencil id of the held weapon
    name: l10n, // name of the skill it casts
    type: num, // not read
    actionlist: texts, // animation names: idle, attack, more states
    attach_point: text, // skeleton slot that holds the weapon
    icon: frame, // sprite reference of the skill icon
  },

  weapon_star: {
    id: num, // row id
    weaponID: id('weapon'), // weapon id
    section: num, // breakthrough stage, 0 for monsters
    skillID: id('skill_stencil'), // skill cast at that stage
    desc: l10n, // description in the skill box
  },
}
