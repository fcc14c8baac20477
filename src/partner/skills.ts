/*
 * Builds the skill entries of a partner from the tables, the weapon's skill first. The passive
 * ones follow in table order, and those still closed carry the text that tells when they open.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { SkillActiveType, type SkillInfo } from './info/skillInfo'
import type { PartnerData } from './partnerData'

/** The skills of a partner as he is now: the one of his weapon, then the passive ones, open or not. */
export function GetPartnerSkills({
  cid,
  section,
  pet_skin,
}: Pick<PartnerData, 'cid' | 'section' | 'pet_skin'>) {
  const weapon = tables.weapon.get(tables.pet_skin.get(pet_skin)!.weaponId[1])!
  const active: SkillInfo = {
    Cid: weapon.id,
    Name: weapon.name!,
    Desc: tables.weapon_star.getUnionKey(weapon.id, section)?.desc ?? null,
    sType: SkillActiveType.SAT_ACTIVE,
    isActived: true,
    unLockCondition: '',
  }
  return [active, ...passivesOf(cid, section)]
}

/**
 * Works from ids alone, so locked skills are listed too. An id of 0, a skill without a row and one
 * whose show isn't 1 are left out.
 */
function passivesOf(petId: number, section: number) {
  const { name, passiveSkill, passiveSkillUnlockSe } = tables.pet.get(petId)!
  return passiveSkill.flatMap((id, k): SkillInfo[] => {
    const skill = id ? tables.skill_stencil.get(id) : undefined
    if (skill?.show !== 1) return []
    // The two lists run side by side, so k must be the index in the unfiltered passiveSkill. With
    // a value of 3 here, section 2 is still closed and section 3 is open.
    const opensAt = passiveSkillUnlockSe[k]
    return [
      {
        Cid: id,
        Name: skill.name!,
        Desc: skill.desc,
        sType: SkillActiveType.SAT_PASSIVE,
        isActived: section >= opensAt,
        unLockCondition: app.localization.get_text(
          'pView.skillUnlockDesp',
          new LocalizationParams(name),
          opensAt,
        ),
      },
    ]
  })
}
