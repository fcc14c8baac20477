/*
 * Lets the player reroll one skill of a chip for a cost, or replace it with a skill of choice once
 * enough rolls are made. toggleIdx marks the skill that both actions apply to. Requests go to the
 * server, and events of the vehicle model bring the view up to date. The skill box also answers
 * through such an event, which leads to the request for the chosen skill.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { Touch } from '@/engine/touch'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { BagDataModel } from '@/player/bag/bagDataModel'
import type { Cost } from '@/ui/growth/cost'
import { jolt } from '@/ui/growth/showValue'
import { kit } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import { CS_FIRMWARE_SKILL_DEBUG, CS_FIRMWARE_SKILL_SELF_SELECT } from '../messages'
import { choicesOf, choosableSkills } from '../rules'
import type { FirmwareData, FirmwareSkill } from '../vehicleData'
import { vehicleEvent } from '../vehicleEvents'
import { FirmwareSkillBoxType } from './skillBoxType'
import { SkillLine } from './skillLine'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.FirmwareSkillDebug]: [chip: FirmwareData]
  }
}

/** Rolls a skill of a chip anew. Enough rolls earn a choice. */
export class FirmwareSkillDebugView extends UIView {
  skillList: SkillLine[] = []
  cost!: Cost
  debugBtn!: Node
  selectBtn!: Node
  selectTimes!: LocalizationLable
  remaining!: LocalizationLable
  progress!: ProgressBar
  private chip!: FirmwareData
  private toggleIdx = 0
  private canPay = false

  override onOpen(chip: FirmwareData) {
    this.chip = chip
    this.refresh()
    this.choose(0)
    const vehicle = app.datamodel.Get('BaseVehicle')
    vehicle.on(vehicleEvent.VE_FIRMWARE_SKILL_DEBUG, this.onLearned, this)
    vehicle.on(vehicleEvent.VE_UPDATA_SELF_SKILL_SELECT, this.onLearned, this)
    vehicle.on(vehicleEvent.VE_SELECT_SKILL, this.onPicked, this)
    // Any change in the bag may affect what can be paid, so the cost is checked again whatever
    // kind of item changed.
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.SetDebugCostInfo, this)
  }

  OnToggleChecked(touch: Touch) {
    this.choose(this.skillList.indexOf(SkillLine.of(touch)))
  }

  private choose(index: number) {
    this.toggleIdx = index
    this.skillList.forEach((line, i) => {
      line.selected = i === index
    })
  }

  private get skillID() {
    // The same index serves the lines and the chip's skills, so both must be in the same order.
    return this.chip.info[this.toggleIdx].cid
  }

  /**
   * Serves both a reroll and a free choice. The chip is read again from the object given at
   * opening, so the new skill shows only if the model has changed that very object.
   */
  private onLearned() {
    this.refresh()
    jolt(this.skillList[this.toggleIdx].quality.node, 1.3)
    playSound('ui_upstar')
  }

  private refresh() {
    showEach(this.skillList, this.chip.info)
    this.SetDebugCostInfo()
    this.SetDebugTimes()
  }

  private SetDebugCostInfo() {
    const { refineCostItems, refineCostCounts } = tables.firmware.get(this.chip.cid)!
    // Only the first cost item is looked at. The result is kept for the debug button, which
    // decides by it between request and tip.
    this.canPay = this.cost.show(refineCostItems[0], refineCostCounts[0])
    this.debugBtn.getComponent(Sprite)!.image = kit(this.canPay ? 'btn-green' : 'btn-grey')
  }

  private SetDebugTimes() {
    const { refineTimes } = tables.firmware.get(this.chip.cid)!
    // Rolls are counted for the kind of chip, not for the single chip.
    const times = app.datamodel.Get('BaseVehicle').GetFirmwareDebugTimes(this.chip.cid)
    const choices = choicesOf(this.chip.cid, times)
    // Rolls since the last full round. With refineTimes 10 and 23 rolls, done is 3, 7 remain and
    // the bar stands at 0.3; at 20 rolls the bar is back at 0 and 10 remain.
    const done = times % refineTimes
    this.selectTimes.SetParams(choices)
    this.selectBtn.getComponent(Sprite)!.image = kit(choices ? 'btn-yellow' : 'btn-grey')
    this.remaining.SetParams(refineTimes - done, times, refineTimes)
    this.progress.progress = done / refineTimes
  }

  OnDebugClicked() {
    if (this.canPay) return app.net.ask(new CS_FIRMWARE_SKILL_DEBUG(this.chip.id, this.skillID))
    const [item] = tables.firmware.get(this.chip.cid)!.refineCostItems
    tip('Public.NotEnoughItem', new LocalizationParams(tables.prop_stencil.get(item)!.name))
  }

  OnSkillSelectBtnClicked() {
    const { cid } = this.chip
    // Counted anew at the tap, because the button only changes its picture and can be tapped
    // without a choice left.
    const choices = choicesOf(cid, app.datamodel.Get('BaseVehicle').GetFirmwareDebugTimes(cid))
    if (!choices) return tip('Firmware.cantSelSelect')
    const { ST_SELECT } = FirmwareSkillBoxType
    // The limit of 1 matches the single choice, and the pick comes back through onPicked.
    app.ui.Open('MsgBox', UIID.FirmwareSkillBox, false, ST_SELECT, choosableSkills(this.chip), 1)
  }

  private onPicked([skill]: FirmwareSkill[]) {
    // The request names the new skill first and then the one it replaces, which is the line
    // selected at this moment.
    if (skill) app.net.ask(new CS_FIRMWARE_SKILL_SELF_SELECT(this.chip.id, skill.cid, this.skillID))
  }
}
