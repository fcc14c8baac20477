/*
 * Switches a box between a known skill and an empty place, with the two nodes never active
 * together.
 */
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { EquipQualityBkImg } from '@/ui/utils/quality'
import type { FirmwareSkill } from '../vehicleData'

/** Room for a skill that a new chip shall know. */
export class KeptSkill extends View {
  quality!: LoadSpriteAtlas
  skillName!: LocalizationLable
  known!: Node
  empty!: Node

  show(skill?: FirmwareSkill) {
    // With no skill the frame falls back to quality 1, so a box that is emptied loses the colour
    // of its last skill.
    this.quality.Url = EquipQualityBkImg[skill?.quality ?? 1]
    this.empty.active = !skill
    this.known.active = !!skill
    if (skill) this.skillName.Setl10Text(tables.skill_stencil.get(skill.cid)!.name)
  }
}
