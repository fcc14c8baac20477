import type { L10n } from '@/config/schema'

export enum SkillActiveType {
  /** Cast with the second weapon. */
  SAT_ACTIVE = 1,
  SAT_PASSIVE,
}

/** A skill as the screens of a partner show it. */
export interface SkillInfo {
  /** Row of `weapon` for an active skill, of `skill_stencil` for a passive one. */
  Cid: number
  Name: L10n
  Desc: L10n | null
  sType: SkillActiveType
  isActived: boolean
  /** What opens it, in the player's language. */
  unLockCondition: string
}
