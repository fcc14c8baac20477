import { effect, frame, id, idOrNone, ids, l10n, num, numLists, nums, text, texts } from './types'

/** Fields of the battle tables, in file order and under the names of the data files. Codes: `src/battle/rules/codes.ts`. */
export const battle = {
  buff_stencil: {
    id: num, // buff id, 4110000 upward
    buff_effect: idOrNone('effect_stencil'), // effect shown on the unit, 0 none
    buff_icon: frame, // head-bar sprite reference, "0" or "" none
    talk: l10n, // tip shown when the buff acts
    buff_type: num, // 1 beneficial, 2 harmful
    round: num, // round ends survived; 99 lasts the wave
    actionType: num, // what it does: BuffKind
    actionTime: num, // when it acts: BuffTime
    selectTargetType: num, // side of the receivers: Side
    selectorType: num, // which receivers come first: First
    selectCount: num, // number of receivers, 99 all
    params: nums, // parameters by actionType
    layer: num, // most copies on one unit
    colorid: num, // buff-tip style in replays, 0 to 2
  },

  readyEffect: {
    action: text, // animation name
    readyEffect: id('effect_stencil'), // effect id shown while it plays
  },

  passive_skill_stencil: {
    id: id('skill_stencil'), // skill id, same as in skill_stencil
    rate: num, // chance, 100 in every row
    stype: num, // what sets it off: Trigger
    params: nums, // parameters of the trigger kind
    times: num, // firings before the count resets, 1 or 100
    etype: num, // end kind -1, 1 or 2
    eparams: num, // not read
    timesType: num, // 1 resets per wave, 2 also per round
  },

  skill_stencil: {
    id: num, // skill id, 4000000 to 4999999
    group: num, // 1 ordinary, 2 costly, 3 passive, 4 attribute bonus
    interval_damage: texts, // damage spread, "seconds:share", ["0"] at once
    attack_range: num, // 0 stays; else distance walked to target
    cast_action_state: num, // not read
    skill_type: num, // 1 projectile, 2 instant
    effect_num: num, // 0 one effect per target, else one
    sing_eff: num, // not read
    ready_state: num, // action state played before an instant skill
    action_state: num, // action state of the cast
    deley_cast_time: num, // not read
    cast_effect: idOrNone('effect_stencil'), // effect at the caster
    attack_effect: idOrNone('effect_stencil'), // flying effect of a projectile skill
    target_effect: idOrNone('effect_stencil'), // effect at each target
    hurt_effect: idOrNone('effect_stencil'), // effect on damaged units, replay only
    end_time: num, // not read
    buff_id_1: ids('buff_stencil'), // buffs fired at the end, 0 none
    buff_ratio_1: nums, // chance in percent per buff
    actionType: num, // side of the targets: Side
    selectorType: num, // which targets come first: First
    count: num, // number of targets, 99 all
    attackType: num, // damage rule 1 to 9
    hurtRatio: num, // damage ratio in ten-thousandths
    params: numLists, // group 4: [attribute id, value, unread]
    speak: l10n, // line said when casting
    desc: l10n, // skill description
    name: l10n, // skill name
    hurtRatioSwitch: num, // 1 adds the caster's DAMAGE_RATIO
    show: num, // 1 passive listed among a partner's skills
  },

  skill_icon: {
    id: id('skill_stencil'), // skill id, 4379000 to 4379124
    icon: frame, // sprite reference
  },

  effect_stencil: {
    id: num, // effect id
    name: effect, // skeleton prefab under "effect/"
    srcattach: text, // not read
    dstattach: text, // not read ("")
    scale: num, // not read (1)
    sound: num, // not read (0)
    is_attach: num, // not read (0)
    speed: num, // not read
    top: num, // layer 0 unit, 1 top, 2 cast point
  },
}
