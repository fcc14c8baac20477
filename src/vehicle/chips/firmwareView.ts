/*
 * Shows a chip's kind, attributes and skills, and for a chip of the player's own also the buttons
 * to lock, compose, reroll, replace or remove it. onOpen settles which chip is meant and stores it
 * in own, on which the button handlers rely. They open other screens or send requests. The lock is
 * redrawn when the vehicle model reports a change.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import type { Node } from '@/engine/node'
import type { Toggle } from '@/engine/widgets/toggle'
import { BagDataType } from '@/player/bag/goods'
import type { FirmwareDetail } from '@/player/profile/messages'
import type { AttributeLine } from '@/ui/growth/attributeLine'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { EquipQualityColor, EquipQualityText } from '@/ui/utils/quality'
import { chipBonuses } from '../attributes'
import { CS_LOCK_SWITCH, CS_REMOVE_FIRMWARE } from '../messages'
import { GetNextComposeCid } from '../rules'
import type { FirmwareData } from '../vehicleData'
import { vehicleEvent } from '../vehicleEvents'
import { FirmViewType } from './firmViewType'
import type { SkillLine } from './skillLine'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    /** A kind of chip, one of the player's chips by its id, or a chip of somebody else. */
    [UIID.FirmwareInfoView]: [chip: number | FirmwareDetail, id?: number, mode?: FirmViewType]
  }
}

/** All about a chip. In a car it can also be changed from here. */
export class FirmwareView extends UIView {
  chip!: GoodItem
  firmName!: LocalizationLable
  firmQuality!: LocalizationLable
  desp!: LocalizationLable
  attList: AttributeLine[] = []
  skillTitle!: Node
  skillList: SkillLine[] = []
  lockToggle!: Toggle
  opBtns!: Node
  composeBtn!: Node
  debugBtn!: Node
  composeReddot!: Node
  replaceReddot!: Node
  /** The player's own chip. */
  private own: FirmwareData | null = null

  override onOpen(chip: number | FirmwareDetail, id?: number, mode = FirmViewType.FT_VIEW) {
    const cid = typeof chip === 'number' ? chip : chip.cid
    // Only an id leads to a chip of the player's own. A bare kind or somebody else's chip leaves
    // own null, which keeps the buttons hidden.
    this.own = id === undefined ? null : app.datamodel.Get('BaseVehicle').GetFirmware(id)
    // An id that was given but not found closes the screen instead of showing the bare kind.
    if (id !== undefined && !this.own) {
      logger.error(format('背包里没有此固件 id: {0}', id))
      return this.Close()
    }
    this.showKind(cid)
    // Own skills come first, then those sent along with somebody else's chip. A bare kind has none
    // and passes null, which is not the same as an empty list.
    this.showSkills(cid, this.own?.info ?? (typeof chip === 'number' ? null : chip.skillDetailList))
    this.showButtons(cid, mode)
  }

  private showKind(cid: number) {
    const { name, quality, desc } = tables.firmware.get(cid)!
    this.chip.setStyle(ITEM_STYLE.DEFAULT)
    this.chip.setItem(cid, 1, BagDataType.BT_FIRMWARE)
    this.firmName.Setl10Text(name)
    this.firmQuality.SetLangId(EquipQualityText[quality])
    this.firmQuality.lable!.fill = EquipQualityColor[quality]
    this.desp.Setl10Text(desc)
    showEach(this.attList, chipBonuses(cid))
  }

  private showSkills(cid: number, skills: FirmwareData['info'] | null) {
    const { skillSize, quality } = tables.firmware.get(cid)!
    this.skillTitle.active = skillSize > 0
    if (skills) return showEach(this.skillList, skills)
    this.skillList.forEach((line, i) => {
      line.node.active = i === 0 && skillSize > 0
      line.showChance(quality, skillSize)
    })
  }

  private showButtons(cid: number, mode: FirmViewType) {
    const { own } = this
    // Asking for FT_OPERATE is not enough; without an own chip there is nothing to operate on.
    const canOperate = mode === FirmViewType.FT_OPERATE && !!own
    this.opBtns.active = this.lockToggle.node.active = canOperate
    // Leaving here also keeps the lock listener away from views without an own chip, where
    // showLock would fail.
    if (!canOperate) return
    const vehicle = app.datamodel.Get('BaseVehicle')
    vehicle.on(vehicleEvent.VE_LOCK_CHANGE, this.showLock, this)
    this.showLock()
    this.composeBtn.active = GetNextComposeCid(cid) > 0
    // A chip without skills has nothing to reroll.
    this.debugBtn.active = own.info.length > 0
    const car = vehicle.GetCar(own.car_id)
    const slot = car && vehicle.GetFirmWareByID(car, own.id)
    // The red dots are looked up by slot position and count only for the car in use. A chip in
    // another car, or in none, shows no dot.
    const calls = (path: (pos: number) => string) =>
      !!slot && car.id === vehicle.usingID && app.reddot.getValue(path(slot.pos)) > 0
    this.composeReddot.active = calls(RedDotConfig.FirmwareSlotCompose)
    this.replaceReddot.active = calls(RedDotConfig.FirmwareSlotReplace)
  }

  private showLock() {
    this.lockToggle.setIsCheckedWithoutNotify(this.own!.lock === 1)
  }

  /** The lock is as the server says. */
  onLockToggleChecked() {
    // The tap has already flipped the toggle, so it is set back to the known state. It changes for
    // good only when VE_LOCK_CHANGE arrives.
    this.showLock()
    app.net.ask(new CS_LOCK_SWITCH(this.own!.id))
  }

  onComposeClicked() {
    const { cid, id } = this.own!
    app.ui.Open('FloatBox', UIID.FirmwareComposeView, false, cid, id)
  }

  onDebugClicked() {
    app.ui.Open('FloatBox', UIID.FirmwareSkillDebug, true, this.own!)
  }

  onChangeClicked() {
    const vehicle = app.datamodel.Get('BaseVehicle')
    const car = vehicle.GetCar(this.own!.car_id)
    // Slot and car are looked up at the tap, and a chip that sits in no slot opens nothing.
    const slot = car && vehicle.GetFirmWareByID(car, this.own!.id)
    if (slot) app.ui.Open('FloatBox', UIID.FirmwareBagView, true, slot.pos, car)
  }

  onRemoveClicked() {
    app.net.ask(new CS_REMOVE_FIRMWARE(this.own!.id))
    // The screen goes back at once, without waiting for the reply.
    this.Back()
  }
}
