/*
 * Fills a box from one skill record as it opens: name, description, type icon, type label and, for
 * a skill not yet active, the condition that unlocks it.
 */
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Label } from '@/engine/pictures/label'
import { UIView } from '@/ui/uiView'
import { SkillTypeIcon } from '@/ui/utils/looks'
import { SkillActiveType, type SkillInfo } from './skillInfo'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.SKILL_INFO_BOX]: [skill: SkillInfo]
  }
}

const activeDesp = {
  [SkillActiveType.SAT_ACTIVE]: 'pView.aciveSkill',
  [SkillActiveType.SAT_PASSIVE]: 'pViwe.passiveSkill',
}

/** Tells what a skill does. */
export class SkillInfoView extends UIView {
  titleName!: LocalizationLable
  activeImg!: LoadSpriteAtlas
  activeName!: LocalizationLable
  desp!: LocalizationLable
  unLockDesp!: Label

  override onOpen({ Name, Desc, sType, isActived, unLockCondition }: SkillInfo) {
    this.titleName.Setl10Text(Name)
    // An empty description leaves the old text in the label, so the next line must hide the node;
    // a later skill with text shows it again.
    if (Desc) this.desp.Setl10Text(Desc)
    this.desp.node.active = !!Desc
    this.activeImg.Url = SkillTypeIcon[sType]
    this.activeName.SetLangId(activeDesp[sType])
    this.unLockDesp.node.active = !isActived
    if (!isActived) this.unLockDesp.text = unLockCondition
  }
}
