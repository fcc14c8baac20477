import { tables } from '@/core/app'
import { PROJECTILE } from '../rules/skill'
import type { Controller } from '../units/controller'
import type { CastSkill } from './castSkill'
import { FlySkill } from './flySkill'
import { TargetSkill } from './targetSkill'

/** Makes a skill in the way in which its row performs it. */
export const CreateSkill = (unit: Controller, skillId: number, weaponId: number): CastSkill =>
  tables.skill_stencil.get(skillId)?.skillType === PROJECTILE
    ? new FlySkill(unit, skillId, weaponId)
    : new TargetSkill(unit, skillId, weaponId)
