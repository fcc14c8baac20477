/*
 * Turns short drafts into full buff rows and holds the buffs that several skills draw on. A draft
 * joins an action from `does` to a receiver from `receivers`; `help` or `harm` then passes it to
 * `row`, which fills in the defaults and the columns that depend on good or bad. Shares and rates
 * are in hundredths of a percent throughout, so 2500 means 25%, while anger is in plain points.
 * Amounts are written as positive numbers, and the choice of `help` or `harm` says which way they
 * work.
 */
import { BuffKind, BuffTime, BuffType, First, Side } from '@/battle/rules/codes'
import { PlayerState } from '@/battle/rules/terms'
import type { Row } from '@/config/schema'
import { attribute } from '../../attributes'
import { noText } from '../../rows'
import type { Words } from '../../wording'
import { effect } from './effects'
import { say } from './words'

type Buff = Row<'buff_stencil'>

/** Who receives a buff, and how many of them. */
const receivers = {
  targets: [Side.LAST_TARGETS, First.LEAST_HEALTH, 99],
  self: [Side.SELF, First.LEAST_HEALTH, 1],
  allies: [Side.ALLIES, First.LEAST_HEALTH, 99],
  weakestAlly: [Side.ALLIES, First.LEAST_HEALTH, 1],
  twoWeakest: [Side.ALLIES, First.LEAST_HEALTH, 2],
  frontRow: [Side.ALLIES, First.FRONT_ROW, 99],
  enemies: [Side.ENEMIES, First.LEAST_HEALTH, 99],
  attacker: [Side.LAST_TARGETS, First.LEAST_HEALTH, 1],
} as const
export type Receivers = keyof typeof receivers

/** What a buff does. */
export const does = {
  // `kind` is one of the values in `of` and `value` a share of it: `of.maxHp` with 2000 is a fifth
  // of full health. The same action heals in a `help` row, as in `secondWind`, and hurts in a
  // `harm` row, as in `prickly`.
  changeHp: (...params: [kind: number, value: number]) => ({
    actionType: BuffKind.HEALTH,
    actionTime: BuffTime.ONCE,
    params,
  }),
  // Differs from `changeHp` only in its time, so it needs `rounds` above 1 to act more than once.
  // `burn` has 2.
  changeHpEachRound: (...params: [kind: number, value: number]) => ({
    actionType: BuffKind.HEALTH,
    actionTime: BuffTime.EACH_ROUND_END,
    params,
  }),
  // Takes points and not a share, so nothing is multiplied by 100: 40 in `calmed` takes 40 anger.
  changeAnger: (amount: number) => ({
    actionType: BuffKind.ANGER,
    actionTime: BuffTime.ONCE,
    params: [amount],
  }),
  /** A share of the receiver's own attribute. */
  scale: (name: keyof typeof attribute, share: number) => ({
    actionType: BuffKind.ATTRIBUTE,
    actionTime: BuffTime.WHILE_IT_LASTS,
    params: [attribute[name], share, 0],
  }),
  /** For attributes that are rates themselves. */
  add: (name: keyof typeof attribute, value: number) => ({
    actionType: BuffKind.ATTRIBUTE,
    actionTime: BuffTime.WHILE_IT_LASTS,
    params: [attribute[name], value, 1],
  }),
  // Needs no amount; how long the state holds is up to the draft's `rounds`.
  state: (state: PlayerState) => ({
    actionType: BuffKind.STATE,
    actionTime: BuffTime.WHILE_IT_LASTS,
    params: [state],
  }),
  removeBad: { actionType: BuffKind.REMOVE_HARM, actionTime: BuffTime.ONCE, params: [0] },
  // Adds to the damage ratio, again in hundredths of a percent: the 1000 of `sharpened` is 10
  // percentage points, and five copies make 50.
  strengthen: (ratio: number) => ({
    actionType: BuffKind.DAMAGE_RATIO,
    actionTime: BuffTime.WHILE_IT_LASTS,
    params: [ratio],
  }),
  // `passive` is the id of the passive skill that answers to the marks. `glitter` names 4201090,
  // the id of `slipping`, as a bare number, so the two must be changed together.
  mark: (tag: number, passive: number) => ({
    actionType: BuffKind.MARK,
    actionTime: BuffTime.WHILE_IT_LASTS,
    params: [tag, passive],
  }),
  // Takes the same pair as `changeHp`, but it lasts, so whatever is left of it goes when `rounds`
  // are over.
  shield: (...params: [kind: number, value: number]) => ({
    actionType: BuffKind.SHIELD,
    actionTime: BuffTime.WHILE_IT_LASTS,
    params,
  }),
}

/** Shares of what an HP change or a shield is reckoned from. */
export const of = { maxHp: 1, casterAttack: 2, damageDealt: 3 } as const

/**
 * A length that also serves as a sign: `row` compares `rounds` with it to decide whether to leave
 * out the arrows.
 */
const wholeWave = 99

/**
 * The part of a buff worth writing by hand. Whether it helps or harms is missing on purpose of the
 * type: that comes from calling `help` or `harm`.
 */
export interface BuffDraft {
  act: Pick<Buff, 'actionType' | 'actionTime' | 'params'>
  to: Receivers
  /**
   * One round if left out.
   */
  rounds?: number
  /**
   * Name without its beginning: 'stun' becomes `atlas-Icons:buff_stun`. Left out, the row holds
   * '0'.
   */
  icon?: string
  /**
   * Replaces the usual arrows, and unlike them it also shows on a buff for the whole wave, as the
   * shield of `thickSkin` does.
   */
  effect?: keyof typeof effect
  tip?: Words
  /** Copies that one unit may carry. */
  copies?: number
}

/**
 * For `cheered` this gives an up arrow, 2 rounds, one copy and up to 99 allies, with colour 0. The
 * id goes into the key of the tip as well, so two buffs with one id would clash in the texts as
 * well as in the table.
 */
const row = (id: number, good: boolean, draft: BuffDraft): Buff => {
  // The three parts land in `selectTargetType`, `selectorType` and `selectCount`. `allies`,
  // `twoWeakest` and `weakestAlly` share side and order and differ only in the count: 99, 2 and 1.
  const [side, selector, count] = receivers[draft.to]
  // An effect loops as long as its buff lasts; arrows for a whole wave would only be noise.
  const arrows = draft.rounds === wholeWave ? 0 : effect[good ? 'buffUp' : 'buffDown']
  return {
    id,
    buff_effect: draft.effect ? effect[draft.effect] : arrows,
    buff_icon: draft.icon ? `atlas-Icons:buff_${draft.icon}` : '0',
    talk: draft.tip ? say(`buff.talk.${id}`, draft.tip) : noText,
    buff_type: good ? BuffType.HELP : BuffType.HARM,
    round: draft.rounds ?? 1,
    ...draft.act,
    selectTargetType: side,
    selectorType: selector,
    selectCount: count,
    layer: draft.copies ?? 1,
    colorid: good ? 0 : 1,
  }
}

/**
 * The two ways into `row`. They settle the buff's type, its colour and which arrow it gets by
 * default.
 */
export const help = (id: number, draft: BuffDraft) => row(id, true, draft)
export const harm = (id: number, draft: BuffDraft) => row(id, false, draft)

/** The buffs that hand-written skills share. */
export const buffs = {
  stun: harm(4110000, {
    act: does.state(PlayerState.VERTIGO),
    to: 'targets',
    icon: 'stun',
    effect: 'stun',
    tip: ['眼冒金星', 'Seeing stars'],
  }),
  /** For units that strike late in the round: their victim has acted already. */
  daze: harm(4110001, {
    act: does.state(PlayerState.VERTIGO),
    to: 'targets',
    rounds: 2,
    icon: 'stun',
    effect: 'stun',
    tip: ['晕头转向', 'Dazed'],
  }),
  burn: harm(4110002, {
    act: does.changeHpEachRound(of.casterAttack, 3500),
    to: 'targets',
    rounds: 2,
    icon: 'burn',
    effect: 'burn',
    tip: ['着火啦', 'On fire'],
    copies: 3,
  }),
  weak: harm(4110004, {
    act: does.scale('attack', 2500),
    to: 'targets',
    rounds: 2,
    icon: 'attack_down',
    tip: ['没力气了', 'Feeling weak'],
  }),
  exposed: harm(4110005, {
    act: does.add('injuryReduction', 2000),
    to: 'targets',
    rounds: 2,
    icon: 'armor_down',
    tip: ['破绽百出', 'Wide open'],
  }),
  calmed: harm(4110006, {
    act: does.changeAnger(40),
    to: 'targets',
    tip: ['消消气', 'Calmed down'],
  }),
  unhealable: harm(4110007, {
    act: does.state(PlayerState.PROHIBIT_CURE),
    to: 'targets',
    rounds: 2,
    icon: 'no_heal',
    tip: ['不许补血', 'No healing'],
  }),
  /** The third load on one enemy makes it slip. */
  glitter: harm(4110008, {
    act: does.mark(1, 4201090),
    to: 'targets',
    rounds: wholeWave,
    icon: 'taunted',
    tip: ['沾上亮片了', 'Glittery'],
  }),
  slipped: harm(4110009, {
    act: does.state(PlayerState.VERTIGO),
    to: 'self',
    rounds: 2,
    icon: 'stun',
    effect: 'stun',
    tip: ['滑倒了', 'Whoops!'],
  }),

  cleansed: help(4110100, { act: does.removeBad, to: 'allies', tip: ['焕然一新', 'Good as new'] }),
  patch: help(4110108, { act: does.changeHp(of.casterAttack, 3000), to: 'weakestAlly', effect: 'heal' }),
  drain: help(4110101, { act: does.changeHp(of.damageDealt, 1500), to: 'self', effect: 'heal' }),
  pumped: help(4110102, {
    act: does.scale('attack', 1500),
    to: 'self',
    rounds: 3,
    icon: 'attack_up',
    tip: ['越打越猛', 'Warming up'],
    copies: 5,
  }),
  cheered: help(4110103, {
    act: does.scale('attack', 2500),
    to: 'allies',
    rounds: 2,
    icon: 'attack_up',
    tip: ['士气高涨', 'Fired up'],
  }),
  encouraged: help(4110104, { act: does.changeAnger(20), to: 'allies', tip: ['火气上来了', 'Anger up'] }),
  slippery: help(4110105, {
    act: does.add('injuryReduction', 3000),
    to: 'self',
    rounds: 2,
    icon: 'dodge_up',
    tip: ['抓不住我', 'Too slippery'],
  }),
  allSlippery: help(4110106, {
    act: does.add('injuryReduction', 2000),
    to: 'allies',
    rounds: 2,
    icon: 'dodge_up',
    tip: ['抓不住我们', 'Hard to catch'],
  }),
  untouchable: help(4110107, {
    act: does.state(PlayerState.PROHIBIT_WOUND),
    to: 'self',
    icon: 'immune',
    tip: ['碰都碰不到', 'Untouchable'],
  }),

  thickSkin: help(4110200, {
    act: does.shield(of.maxHp, 1000),
    to: 'self',
    rounds: wholeWave,
    icon: 'shield',
    effect: 'shield',
  }),
  grudge: help(4110201, {
    act: does.scale('attack', 1000),
    to: 'self',
    rounds: 3,
    icon: 'attack_up',
    tip: ['记仇了', 'Remembers that'],
    copies: 3,
  }),
  braced: help(4110202, {
    act: does.add('injuryReduction', 2500),
    to: 'self',
    rounds: wholeWave,
    icon: 'armor_up',
    tip: ['咬牙顶住', 'Braced'],
  }),
  secondWind: help(4110203, {
    act: does.changeHp(of.maxHp, 2000),
    to: 'self',
    effect: 'heal',
    tip: ['又活过来了', 'Second wind'],
  }),
  steadyAim: help(4110204, {
    act: does.add('crit', 1500),
    to: 'self',
    rounds: wholeWave,
    icon: 'crit_up',
  }),
  luckyRound: help(4110205, {
    act: does.add('crit', 5000),
    to: 'self',
    icon: 'crit_up',
    tip: ['幸运弹', 'Lucky round'],
  }),
  fineForm: help(4110206, {
    act: does.scale('attack', 1500),
    to: 'self',
    rounds: wholeWave,
    icon: 'attack_up',
  }),
  lunch: help(4110207, { act: does.changeHp(of.maxHp, 400), to: 'weakestAlly', effect: 'heal' }),
  headStart: help(4110208, { act: does.changeAnger(20), to: 'self', tip: ['等不及了', "Can't wait"] }),
  partingGift: help(4110209, {
    act: does.changeAnger(50),
    to: 'allies',
    tip: ['为了队友！', 'For our friend!'],
  }),
  prickly: harm(4110210, {
    act: does.changeHp(of.casterAttack, 3000),
    to: 'attacker',
    tip: ['扎手', 'Prickly'],
  }),
  tantrum: help(4110211, {
    act: does.scale('attack', 3000),
    to: 'self',
    rounds: wholeWave,
    icon: 'anger_up',
    tip: ['发脾气了', 'Tantrum!'],
  }),
  thickHide: help(4110212, {
    act: does.shield(of.maxHp, 1500),
    to: 'self',
    rounds: wholeWave,
    icon: 'shield',
    effect: 'shield',
  }),
  sharpened: help(4110213, { act: does.strengthen(1000), to: 'self', rounds: wholeWave, copies: 5 }),
}
