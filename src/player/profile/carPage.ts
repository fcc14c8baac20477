/*
 * Shows the car of a player from a user info record: the figure on top, and below it either the
 * chips or the assist skills, switched by a toggle group. `CarPage.show` is the way in; it fills
 * both pages at once and then opens the chips, so switching only changes what is visible.
 * Positions in the record count from 1, cells and places from 0.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { BagDataType } from '@/player/bag/goods'
import { showCar } from '@/ui/figures/car'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { PLUS } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { ClearClickEvent, RegClick } from '@/ui/utils/content'
import { EquipQualityBkImg } from '@/ui/utils/quality'
import type { CarInfo, FirmwareDetail, SC_UserInfo } from './messages'

/**
 * The values are indexes into `carTog.toggles`, so their order must match that of the toggles.
 */
enum CarPageType {
  CT_FIRMWARE,
  CT_SKILL,
}

/** A place for an assist skill. */
export class AssistPlace extends View {
  quality!: LoadSpriteAtlas
  icon!: LoadSpriteAtlas
  skillName!: LocalizationLable
  lv!: LocalizationLable
  empty!: Node
  locked!: Node

  /** `cid` is a row of `car_skill`. */
  show(isOpen: boolean, cid?: number) {
    // A place is locked, open but empty, or filled. A missing `cid`, a 0 or an unknown row makes
    // an open place empty.
    const row = isOpen && cid ? tables.car_skill.get(cid) : undefined
    this.locked.active = !isOpen
    this.empty.active = isOpen && !row
    // Locked and empty places take the background of quality 1.
    this.quality.Url = EquipQualityBkImg[row?.quality ?? 1]
    for (const part of [this.icon, this.skillName, this.lv]) part.node.active = !!row
    if (!row) return
    this.icon.Url = tables.skill_icon.get(row.skill)!.icon
    this.skillName.Setl10Text(tables.skill_stencil.get(row.skill)!.name)
    this.lv.SetParams(row.level)
  }
}

/** The car of a player with its chips and assist skills. */
export class CarPage extends View {
  carTog!: ToggleGroup
  carSpine!: LoadNode
  firmwareNode!: Node
  chips: GoodItem[] = []
  carSkillNode!: Node
  assists: AssistPlace[] = []

  show(info: SC_UserInfo) {
    // Not checked here: the caller must pass a record that has `carDetail`.
    const car = info.carDetail!
    showCar(this.carSpine, car.cid, car.firmwareDetailList)
    this.setFirmware(car)
    this.setCarSkills(info, car)
    this.setCarPage(CarPageType.CT_FIRMWARE)
  }

  OnCarToggleChecked(_: unknown, index: number) {
    this.setCarPage(index)
  }

  private setCarPage(page: CarPageType) {
    // Set silently, so that checking the toggle from code does not call back into
    // `OnCarToggleChecked`.
    this.carTog.toggles[page].setIsCheckedWithoutNotify(true)
    this.firmwareNode.active = page === CarPageType.CT_FIRMWARE
    this.carSkillNode.active = page === CarPageType.CT_SKILL
  }

  private setFirmware({ cid, firmwareDetailList }: CarInfo) {
    const { holeSize } = tables.car.get(cid)!
    this.chips.forEach((cell, slot) => {
      // With a `holeSize` of 4, slots 0 to 3 show and the rest hide; slot 0 takes the chip at
      // `pos` 1.
      cell.node.active = slot < holeSize
      showChip(
        cell,
        firmwareDetailList.find(({ pos }) => pos === slot + 1),
      )
    })
  }

  private setCarSkills({ level, maxDupCid = 0 }: SC_UserInfo, { carSkillDetailList }: CarInfo) {
    this.assists.forEach((place, i) => {
      const [droneLevel, stage] = tables.car_skill_hole.get(i + 1)!.openlimit
      const skill = carSkillDetailList.find(({ pos }) => pos === i + 1)
      // Both limits must be met. With limits of 30 and 5, level 30 at stage 4 stays locked; a
      // missing `maxDupCid` counts as 0.
      place.show(level >= droneLevel && maxDupCid >= stage, skill?.cid)
    })
  }
}

function showChip(cell: GoodItem, chip?: FirmwareDetail) {
  cell.setStyle(ITEM_STYLE.DEFAULT)
  if (chip) {
    cell.setItem(chip.cid, 1, BagDataType.BT_FIRMWARE)
    RegClick(cell.node, () => app.ui.Open('FloatBox', UIID.FirmwareInfoView, false, chip))
  } else {
    cell.ItemQuality(1)
    cell.ItemIcon = PLUS
    // Cells are reused, so a click left from an earlier chip would open that chip's details on an
    // empty slot.
    ClearClickEvent(cell.node)
  }
}
