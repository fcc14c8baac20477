import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { EquipQualityBkImg } from '@/ui/utils/quality'
import type { DragItem } from '@/ui/widgets/dragItem'
import { IsArrangeSlotUnlock } from '../assists'
import { assistSkill } from '../rules'
import { PopLockTips, slotLock } from './lockTips'

/** A launch key: the skill on it goes off when its turn comes. */
export class AssistSlot extends View {
  /** The skill, which can be dragged to another slot. */
  icons!: Node
  drag!: DragItem
  quality!: LoadSpriteAtlas
  icon!: LoadSpriteAtlas
  /** While the slot is locked it says what opens it. */
  skillName!: LocalizationLable
  locked!: Node
  private slot = 1

  show(slot: number) {
    this.slot = slot
    const skill = app.datamodel.Get('BaseVehicle').GetActiveSkillBySlot(slot)
    const isOpen = IsArrangeSlotUnlock(slot)
    const row = isOpen && skill && assistSkill(skill.group, skill.lv)
    this.locked.active = !isOpen
    this.skillName.node.active = !!row || !isOpen
    if (!isOpen) this.skillName.SetLangId(...slotLock(slot))
    this.quality.node.active = this.icon.node.active = !!row
    this.drag.enabled = !!row
    if (!row) return
    this.quality.Url = EquipQualityBkImg[row.quality]
    this.icon.Url = tables.skill_icon.get(row.skill)!.icon
    this.skillName.Setl10Text(tables.skill_stencil.get(row.skill)!.name)
  }

  tellLock() {
    if (this.locked.active) PopLockTips(this.slot)
  }
}
