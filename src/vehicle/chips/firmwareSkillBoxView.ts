/*
 * Presents a list of skills in which the player picks one, or several up to a limit, and emits the
 * picks on the vehicle model when confirmed. The list keeps its own selection, and selectSkills
 * follows it through the selection handler.
 */
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { UIView } from '@/ui/uiView'
import { type List, SelectedMode } from '@/ui/widgets/list'
import type { FirmwareSkill } from '../vehicleData'
import { vehicleEvent } from '../vehicleEvents'
import { FirmwareSkillBoxType } from './skillBoxType'
import { SkillLine } from './skillLine'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.FirmwareSkillBox]: [type: FirmwareSkillBoxType, skills: FirmwareSkill[], most: number]
  }
}

/** Lets the player pick among skills of chips, and tells the screen below it through the vehicle model. */
export class FirmwareSkilBoxView extends UIView {
  title!: LocalizationLable
  skillList!: List
  private skills: FirmwareSkill[] = []
  private selectSize = 1
  /** In the order in which they were picked. */
  private selectSkills: FirmwareSkill[] = []

  override onOpen(type: FirmwareSkillBoxType, skills: FirmwareSkill[], most: number) {
    const isSingle = type === FirmwareSkillBoxType.ST_SELECT
    this.title.SetLangId(isSingle ? 'Firmware.skillSelect' : 'Firmware.skillRetain')
    this.skills = skills
    this.selectSize = most
    // A new array is needed here, because the previous one was handed out with the event and a
    // listener may still hold it.
    this.selectSkills = []
    // The selection handler reads this mode, so it is set before the first entry gets selected.
    this.skillList.selectedMode = isSingle ? SelectedMode.SINGLE : SelectedMode.MULT
    this.skillList.fill(SkillLine, skills)
    this.skillList.scrollTo(0)
    if (skills.length) this.skillList.selectedId = 0
  }

  /**
   * With several allowed, an index missing from selectedIds has just been deselected. A pick
   * beyond the limit is undone in the list: with a limit of 2 and two skills picked, a third is
   * unticked and not recorded.
   */
  onSkillItemSelected(_: Node | null, index: number) {
    const { skillList, skills, selectSkills, selectSize } = this
    const skill = skills[index]
    if (skillList.selectedMode === SelectedMode.SINGLE) this.selectSkills = [skill]
    else if (!skillList.selectedIds.includes(index)) {
      this.selectSkills = selectSkills.filter(other => other !== skill)
    } else if (selectSkills.length === selectSize) skillList.setMultSelected(index, false)
    else selectSkills.push(skill)
  }

  onConfirmClicked() {
    this.Back()
    // Without a pick no event goes out, so the screen below keeps what it had.
    if (this.selectSkills.length) {
      app.datamodel.Get('BaseVehicle').emit(vehicleEvent.VE_SELECT_SKILL, this.selectSkills)
    }
  }
}
