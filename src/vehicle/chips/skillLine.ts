/*
 * Fills one row either with a real skill, looked up in the skill table by its `cid`, or with a
 * forecast made of a grade and a count; both ways write the same three fields, so the later call
 * wins.
 */
import { tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { EquipQualityBkImg, EquipQualityText } from '@/ui/utils/quality'
import { ListItem } from '@/ui/widgets/listItem'
import type { FirmwareSkill } from '../vehicleData'

/** A skill of a chip. */
export class SkillLine extends ListItem<FirmwareSkill> {
  quality!: LoadSpriteAtlas
  skillName!: LocalizationLable
  desp!: LocalizationLable

  show({ cid, quality }: FirmwareSkill) {
    // If the table has no row for the `cid`, this fails before any field has changed.
    const { name, desc } = tables.skill_stencil.get(cid)!
    this.quality.Url = EquipQualityBkImg[quality]
    this.skillName.Setl10Text(name)
    this.desp.Setl10Text(desc)
  }

  /** Tells what a new chip may know. */
  showChance(quality: number, count: number) {
    const grade = new LocalizationParams(EquipQualityText[quality])
    this.quality.Url = EquipQualityBkImg[quality]
    this.skillName.SetLangId('Firmware.skillquality1', grade, count)
    this.desp.SetLangId('Firmware.skillquality2', grade, count)
  }
}
