import type { Drop } from '@/net/messages'

/** A battle that the server fought. */
export interface BattleResult {
  bd: BattleData
  /** 0 when side 1, the attacker, has won. */
  rc: number
  mode?: number
  ri?: number
  drop?: Drop[]
}

/** The record of a battle. */
export interface BattleData {
  /** Every unit of both sides. */
  cs: Character[]
  /** Each round as the JSON text of a `RoundData`. */
  rs: string[]
  bb?: unknown
  /** Of the attacker and of the defender. */
  statistics: BattleUnitStatistics[]
}

/** `t` of a vehicle; all other units are fighters. */
export const VEHICLE = 10

/** One unit as it enters the battle. */
export interface Character {
  /** Unique in the record. A vehicle has the id of its owner. */
  pid: number
  /** Row of a partner, monster or car. */
  cid: number
  /** Place on its side, from 0. */
  pos: number
  /** Most health. */
  hm: number
  am: number
  /** Health and anger at the start. */
  ch: number
  ca: number
  /** Side: 1 attacks and stands on the left, 2 defends. */
  tid: number
  /** Weapons below and at full anger. */
  pw: number
  sw: number
  /** Fighting force. */
  ff: number
  lv: number
  star: number
  /** `pet_skin` row of a partner. */
  skin: number
  /** `VEHICLE` or a fighter. */
  t: number
  /** A vehicle's assist skills by slot, 0 for an empty one. */
  ass?: number[]
  /** A vehicle's chips that can be seen: slots and qualities from 1. */
  firmware?: { pos: number; quality: number }[]
}

export interface RoundData {
  r: number
  ads: UnitActionData[]
  /** What happens at the end of the round. */
  eds?: ActionData[]
}

/** What one unit does when it is its turn. */
export interface UnitActionData {
  pid: number
  /** `skill_stencil` row. */
  sid: number
  selectTargets: number[]
  /** Its anger from the cast on, and after the action. */
  a: number
  aa: number
  /** Those on targets land with the hit, the others at the start. */
  actions: ActionData[]
  /** Taken in the hand for this action; 0 keeps the current one. */
  weapon: number
}

/** Kinds of `ActionData`. */
export enum ActionType {
  HP = 1,
  ANGER = 2,
  STATE = 3,
  BUFF = 4,
  BUFF_EFFECT = 5,
  SHIELD = 6,
}

/** What happens to the unit `pid`. */
export type ActionData =
  | ActionHpData
  | ActionAngerData
  | ActionStateData
  | ActionBuffAddOrRemoveData
  | ActionBuffEffect
  | ActionShieldData

export interface ActionHpData {
  at: ActionType.HP
  pid: number
  /** Health lost. */
  nhp: number
  /** Taken by shields. It only shows: shields change through their own actions. */
  shp: number
  /** 2 for a critical hit; 3 when `ta` doesn't count. */
  e: number
  /** Anger after the hit. */
  ta?: number
  /** 2 when armour did not count. */
  typ: number
  d?: number
}

export interface ActionAngerData {
  at: ActionType.ANGER
  pid: number
  anger: number
}

export interface ActionStateData {
  at: ActionType.STATE
  pid: number
  s: number
}

export interface ActionBuffAddOrRemoveData {
  at: ActionType.BUFF
  pid: number
  /** 1 adds `bi`, 2 removes `bis`. */
  t: number
  /** `buff_stencil` row and the id of this one instance. */
  bi?: { cid: number; sid: number }
  /** Ids of instances. */
  bis?: number[]
}

export interface ActionBuffEffect {
  at: ActionType.BUFF_EFFECT
  pid: number
  /** `e` 1 changes the health by `v`, 2 sets the anger to `v`; with `d` 1 the unit dies after it. */
  ed: { e: number; v: number; d: number }
}

export interface ActionShieldData {
  at: ActionType.SHIELD
  pid: number
  /** 1 adds a shield of `max_hp`, 2 removes it, 3 sets it to `shp`. */
  typ: number
  shield_id: number
  shp: number
  max_hp: number
}

/** What the units of one side did in all. */
export interface BattleUnitStatistics {
  /** Without a name or picture the first unit stands for its side. */
  name?: string
  head_pic?: string
  data: BattleUnitStatisticsInfo[]
}

export interface BattleUnitStatisticsInfo {
  pid: number
  damage: number
  treatment: number
  take_damage: number
}

/** Where a recorded battle belongs. Its replay ends accordingly. */
export enum BattleType {
  DEFAULT,
  WORLD_BOSS,
  ARENA,
  TOWER,
  GUILD,
  /** Ends without a result box. */
  TEST,
}
