import type { BattleResult } from '@/battle/battleResult'
import type { Id, SC_Base } from '@/net/messages'

/** A boss and how the player stands with it. */
export interface BossInfo extends SC_Base {
  /** `world_boss` row. */
  cid: number
  /** The player's best damage. */
  dmg: number
  /** When the boss leaves. */
  t: number
  /** Fights today. */
  times: number
}
export interface BossFight extends SC_Base {
  bd: BattleResult
  /** Damage of this fight. */
  dmg: number
}

export const MsgId_WorldBossInfo = 128001 as Id<SC_WorldBossInfo>
export class CS_WorldBossInfo {
  mi = MsgId_WorldBossInfo
}
export interface SC_WorldBossInfo extends BossInfo {
  hp: number
  ff: number
}

export const MsgId_ChallageWorldBoss = 128003 as Id<SC_ChallageWorldBoss>
export class CS_ChallageWorldBoss {
  mi = MsgId_ChallageWorldBoss
}
export type SC_ChallageWorldBoss = BossFight

/** The boss of an activity. */
export const MsgId_ActivityHeroInfo = 128005 as Id<BossInfo>
export class CS_HeroChallengeInfo {
  mi = MsgId_ActivityHeroInfo
  constructor(public cid: number) {}
}

export const MsgId_ActivityChallengeHero = 128007 as Id<BossFight>
export class CS_ActivityChallengeHero {
  mi = MsgId_ActivityChallengeHero
  constructor(public cid: number) {}
}
