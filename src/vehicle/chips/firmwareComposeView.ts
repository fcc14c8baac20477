/*
 * Collects MATERIAL further chips for a source chip and asks the server to make a better one of
 * them, keeping the skills the player picked. Ticks in the list and the fill button replace
 * selectedFirmwares, from which slots, lamps and the combine button are drawn. Skills are picked
 * in a separate box that answers with an event on the vehicle model. No chip is changed locally.
 */
import { app, tables } from '@/core/app'
import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import { Toggle } from '@/engine/widgets/toggle'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { PLUS } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { ClearClickEvent, RegClick } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { CS_COMPOSE_FIRMWARE } from '../messages'
import { GetNextComposeCid, MAX_COMPOSE_SIZE } from '../rules'
import { GetAllCanComposeFirmwares, GetAutoComposeFirmwares } from '../spareChips'
import type { FirmwareData, FirmwareSkill } from '../vehicleData'
import { vehicleEvent } from '../vehicleEvents'
import { FirmViewType } from './firmViewType'
import type { KeptSkill } from './keptSkill'
import { FirmwareSkillBoxType } from './skillBoxType'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.FirmwareComposeView]: [cid: number, id: number]
  }
}

/** Chips that go along with the first. */
const MATERIAL = MAX_COMPOSE_SIZE - 1

/** Five chips go into the toaster, a better one pops out. */
export class FirmwareComposeView extends UIView {
  target!: GoodItem
  toaster!: Node
  slots: GoodItem[] = []
  /** Shows which slot is filled next. */
  lamps: Node[] = []
  skillStay!: Node
  keptSkills: KeptSkill[] = []
  firmwareList!: List
  noMaterial!: Node
  fill!: Button
  combine!: Button
  combineAll!: Button
  oneKeyComposeReddot!: Node
  private source!: FirmwareData
  private costfirmwares: FirmwareData[] = []
  private selectedFirmwares: FirmwareData[] = []
  private retainSkills: FirmwareSkill[] = []
  private isBusy = false

  override onOpen(cid: number, id: number) {
    const next = GetNextComposeCid(cid)
    const source = app.datamodel.Get('BaseVehicle').GetFirmware(id)
    // A kind with nothing above it, or an id that is not found, closes the screen before any state
    // is set or any listener is added.
    if (!next || !source) {
      logger.error('已是最高品质的固件')
      return this.Close()
    }
    // This comes first because the skill places, the stock and the slots are all worked out from
    // the source.
    this.source = source
    // Composing leaves this flag set, so it has to be cleared here for the next opening.
    this.isBusy = false
    this.selectedFirmwares = []
    this.target.setStyle(ITEM_STYLE.DEFAULT)
    this.target.SetGoodInfo(
      { config: tables.firmware.get(next)!, data: { cid: next, num: 1, typ: BagDataType.BT_FIRMWARE } },
      true,
      'MsgBox',
    )
    this.SetSKillStay([])
    this.takeStock()
    this.SetCostSlotShow()
    const vehicle = app.datamodel.Get('BaseVehicle')
    vehicle.on(vehicleEvent.VE_SELECT_SKILL, this.SetSKillStay, this)
    // The one key composition is confirmed in another box; this screen steps back when the model
    // reports it.
    vehicle.on(vehicleEvent.VE_ONE_KEY_COMPOSE_FIRMWARE, this.Back, this)
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.onItems, this)
  }

  // ---- skills to keep

  private SetSKillStay(skills: FirmwareSkill[]) {
    this.retainSkills = skills
    // There are as many places as the source has skills. With three places and one skill picked,
    // the first place shows it and the other two are given undefined.
    const places = this.source.info.length
    this.skillStay.active = places > 0
    this.keptSkills.forEach((place, i) => {
      place.node.active = i < places
      place.show(skills[i])
    })
  }

  /** What any of the chips knows, each skill once. */
  private knownSkills() {
    const vehicle = app.datamodel.Get('BaseVehicle')
    const known = new Map<number, FirmwareSkill>()
    // The first chip that knows a skill supplies the entry, so the source's own entry counts only
    // where no chosen chip has the same cid.
    for (const chip of [...this.selectedFirmwares, this.source]) {
      for (const skill of vehicle.GetFirmwareSkills(chip)!) {
        if (!known.has(skill.cid)) known.set(skill.cid, skill)
      }
    }
    return known
  }

  pickSkill() {
    const { ST_RETAIN } = FirmwareSkillBoxType
    // No more skills can be kept than the source chip has itself.
    const most = this.source.info.length
    app.ui.Open('MsgBox', UIID.FirmwareSkillBox, false, ST_RETAIN, [...this.knownSkills().values()], most)
  }

  // ---- chips

  private SetCostSlotShow() {
    const chips = [this.source, ...this.selectedFirmwares]
    const { cid } = this.source
    // Slot 0 is the source and the chosen chips follow in order. Empty slots also get the source's
    // kind, as it is what belongs there, and then a plus in place of the icon.
    this.slots.forEach((cell, i) => {
      const chip = chips[i]
      cell.setStyle(ITEM_STYLE.DEFAULT)
      cell.setItem(cid, 1, BagDataType.BT_FIRMWARE)
      if (chip) {
        const { id } = chip
        RegClick(cell.node, () =>
          app.ui.Open('MsgBox', UIID.FirmwareInfoView, false, cid, id, FirmViewType.FT_VIEW),
        )
      } else {
        cell.ItemIcon = PLUS
        // A chip taken out may have left its tap handler on this slot, which would still open the
        // details of that chip.
        ClearClickEvent(cell.node)
      }
    })
    // Lamps count from the first slot after the source. With two chips chosen, slots 0 to 2 are
    // filled and lamp 2 lights up for slot 3.
    this.lamps.forEach((lamp, i) => {
      lamp.active = i === this.selectedFirmwares.length
    })
    this.combine.gray = this.selectedFirmwares.length < MATERIAL
  }

  /**
   * Changes to other kinds of goods cannot alter the stock of chips.
   */
  private onItems(kind: BagDataType) {
    if (kind === BagDataType.BT_FIRMWARE) this.takeStock()
  }

  private takeStock() {
    const { cid, id } = this.source
    this.costfirmwares = GetAllCanComposeFirmwares(cid, id)
    this.noMaterial.active = !this.costfirmwares.length
    this.fill.gray = this.costfirmwares.length < MATERIAL
    // This is worked out apart from the stock above, so combining all can be possible while the
    // fill button is gray, and the other way round.
    const canCombineAll = GetAutoComposeFirmwares(cid).length > 0
    this.combineAll.gray = !canCombineAll
    this.oneKeyComposeReddot.active = canCombineAll
    this.showMaterial()
  }

  private showMaterial() {
    this.firmwareList.fill(GoodItem, this.costfirmwares, (cell, chip) => {
      cell.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.TOGGLE)
      cell.setItem(chip.cid, 1, BagDataType.BT_FIRMWARE)
      const check = cell.toggleNode!.getComponent(Toggle)!
      // Restores the tick without a signal, which would otherwise act like a tap of the player.
      // Chips are compared as objects, not by id.
      check.setIsCheckedWithoutNotify(this.selectedFirmwares.includes(chip))
      check.onToggle.set(() => this.choose(chip, check))
    })
  }

  /**
   * Runs after the toggle has changed, so an unticked box means the chip is to be taken out. A
   * tick beyond MATERIAL is undone, any other adds the chip at the end. The known skills are
   * gathered only afterwards, because they depend on the new choice.
   */
  private choose(chip: FirmwareData, toggle: Toggle) {
    const { selectedFirmwares: chosen } = this
    if (!toggle.isChecked) this.selectedFirmwares = chosen.filter(other => other !== chip)
    else if (chosen.length === MATERIAL) toggle.setIsCheckedWithoutNotify(false)
    else this.selectedFirmwares = [...chosen, chip]
    // A chip that is taken out takes its skills along.
    const known = this.knownSkills()
    this.SetSKillStay(this.retainSkills.filter(({ cid }) => known.has(cid)))
    this.SetCostSlotShow()
  }

  onOneKeyPutOnClicked() {
    if (this.costfirmwares.length < MATERIAL) return tip('Firmware.composeNotEnough')
    const others = this.costfirmwares.filter(chip => !this.selectedFirmwares.includes(chip))
    // Chips already chosen stay in front and only the gaps are filled: if four are needed and two
    // are chosen, the first two others join. No chip is dropped, so the skills to keep remain
    // valid.
    this.selectedFirmwares = [...this.selectedFirmwares, ...others].slice(0, MATERIAL)
    this.showMaterial()
    this.SetCostSlotShow()
  }

  // ---- composing

  /** The toaster rattles first. */
  onComposeClicked() {
    if (this.selectedFirmwares.length < MATERIAL) return tip('Firmware.composeNotEnough')
    // Further taps while the toaster rattles would send the request more than once.
    if (this.isBusy) return
    this.isBusy = true
    const { toaster } = this
    // Six swings of 0.1 seconds take 0.6 seconds. The second tween waits 0.62, so the rattling is
    // over when it straightens the toaster and composes.
    tween(toaster).to(0.05, { angle: 1.6 }).to(0.05, { angle: -1.6 }).repeat(6).start()
    tween(toaster)
      .delay(0.62)
      .set({ angle: 0 })
      .call(() => this.compose())
      .start()
  }

  private compose() {
    // The screen may have gone away during the delay, and then nothing is sent.
    if (!this.isRunning) return
    // The source leads the list of ids, followed by the chips in the order they were chosen.
    const cost = [this.source, ...this.selectedFirmwares].map(({ id }) => id)
    app.net.ask(
      new CS_COMPOSE_FIRMWARE(
        cost,
        this.retainSkills.map(({ cid }) => cid),
      ),
    )
    this.Close()
  }

  onOneKeyComposeClicked() {
    const { cid, id } = this.source
    if (GetAutoComposeFirmwares(cid).length) app.ui.Open('FloatBox', UIID.FirmwareMsgBox, false, cid, id)
    else tip('Firmware.composeNotEnough')
  }
}
