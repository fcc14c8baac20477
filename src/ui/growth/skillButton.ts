import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { Sprite } from '@/engine/pictures/sprite'
import type { SkillInfo } from '@/partner/info/skillInfo'
import type { GroupName } from '@/ui/groups'
import { UIID } from '@/ui/uiid'
import { SkillTypeIcon } from '@/ui/utils/looks'

/** A skill of a partner, grey until it is open. A tap tells what it does. */
export class SkillButton extends View {
  icon!: LoadSpriteAtlas
  skillName!: LocalizationLable
  /** Where that opens. */
  group: GroupName = 'FloatBox'
  private skill!: SkillInfo

  show(skill: SkillInfo) {
    this.skill = skill
    this.icon.Url = SkillTypeIcon[skill.sType]
    this.skillName.Setl10Text(skill.Name)
    for (const sprite of this.node.getComponentsInChildren(Sprite)) sprite.gray = !skill.isActived
  }

  press() {
    app.ui.Open(this.group, UIID.SKILL_INFO_BOX, this.group === 'SkillBox', this.skill)
  }
}
