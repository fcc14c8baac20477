/*
 * Shows one assist skill as a row of a list and sends the player's requests for it. `show`
 * combines the table row, the vehicle data and the chosen tab into texts, a cost and at most one
 * active button; the tap handlers then read `this.data`, the entry the row holds at that moment.
 * Raising and activating go through `isShort` first, which leads to the source of the goods
 * instead of asking the server. A fresh activation and the equip button end in the same `equip`
 * function, which picks the slot.
 */
import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { BAD, GOOD } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { SetProgGoodNumber } from '@/ui/utils/amounts'
import { colorButton } from '@/ui/utils/content'
import { EquipQualityBkImg } from '@/ui/utils/quality'
import { tip } from '@/ui/utils/tip'
import { ListItem } from '@/ui/widgets/listItem'
import {
  IsArrangeSlotUnlock,
  IsCarSkillCanActive,
  IsCarSkillCanLvUp,
  IsSkillCanEquip,
  nextAssistLevel,
} from '../assists'
import {
  CS_VEHICLE_SKILL_ACTIVE,
  CS_VEHICLE_SKILL_EQUIP,
  CS_VEHICLE_SKILL_LV_UP,
  CS_VEHICLE_SKILL_REMOVE,
} from '../messages'
import { PopLockTips } from './lockTips'

/** All skills with what they cost, or those for the slots. */
export type AssistTab = 'bag' | 'selection'

interface Entry {
  /**
   * The skill at the level the player has, or at level 1 if he does not own it.
   */
  row: TableRecord<'car_skill'>
  tab: AssistTab
}

/** An assist skill and the one thing that can be done with it here. */
export class AssistRow extends ListItem<Entry> {
  quality!: LoadSpriteAtlas
  picture!: LoadSpriteAtlas
  skillName!: LocalizationLable
  desp!: LocalizationLable
  lv!: LocalizationLable
  costIcon!: LoadSpriteAtlas
  costLabel!: LocalizationLable
  reddot!: Node
  lvupBtn!: Node
  activeBtn!: Node
  removeBtn!: Node
  equipBtn!: Node

  show({ row, tab }: Entry) {
    const { group, quality, skill } = row
    const vehicle = app.datamodel.Get('BaseVehicle')
    const owned = vehicle.GetActiveSkillInBag(group)
    const placed = vehicle.GetArrangeSkillByGroup(group)
    const words = tables.skill_stencil.get(skill)!
    this.skillName.Setl10Text(words.name)
    this.desp.Setl10Text(words.desc)
    this.quality.Url = EquipQualityBkImg[quality]
    this.picture.Url = tables.skill_icon.get(skill)!.icon
    // Set on each call in both directions, so a row that turns to an owned skill loses its grey.
    for (const { node } of [this.quality, this.picture]) node.getComponent(Sprite)!.gray = !owned
    this.lv.node.active = !!owned
    if (owned) this.lv.SetParams(owned.lv)

    const isBag = tab === 'bag'
    this.showCost(group)
    // Two cases leave no button at all: an owned skill without a next level in the bag tab, and a
    // skill not owned in the selection tab.
    this.lvupBtn.active = isBag && !!owned && !!nextAssistLevel(group)
    this.activeBtn.active = isBag && !owned
    this.removeBtn.active = !isBag && !!placed
    this.equipBtn.active = !isBag && !!owned && !placed
    // The same pair of checks decides in `isShort`, so a grey button still takes taps but leads to
    // where the goods come from.
    const isPayable = IsCarSkillCanActive(group) || IsCarSkillCanLvUp(group)
    colorButton(this.lvupBtn, isPayable ? 'yellow' : 'grey')
    colorButton(this.activeBtn, isPayable ? 'green' : 'grey')
    this.reddot.active = isBag ? isPayable : IsSkillCanEquip(group)
  }

  private showCost(group: number) {
    const next = nextAssistLevel(group)
    this.costIcon.node.active = !!next
    if (!next) {
      this.costLabel.SetLangId('pView.MaxLv')
      this.costLabel.lable!.fill = GOOD
      return
    }
    const [kind, item, count] = next.upgradeCosts
    const owned = app.datamodel.Get('Bag').GetGoodsNum(item, kind)
    this.costIcon.Url = ConfigUtil.get_icon(item)
    this.costLabel.SetLangId('Pubiic.Prog')
    SetProgGoodNumber(this.costLabel.node, owned, count, true)
    // Exactly enough will do: 30 of 30 gives `GOOD`, 29 of 30 gives `BAD`.
    this.costLabel.lable!.fill = owned >= count ? GOOD : BAD
  }

  /** Shows where to get what the next level takes, if that is missing. */
  private isShort() {
    const { group } = this.data.row
    if (IsCarSkillCanActive(group) || IsCarSkillCanLvUp(group)) return false
    // Without a next level this would fail; `show` hides the level-up button in that case.
    const [, item] = nextAssistLevel(group)!.upgradeCosts
    app.ui.Open('FloatBox', UIID.GoodsComeFromView, true, tables.prop_stencil.get(item))
    return true
  }

  onLvUp() {
    if (this.isShort()) return
    app.net.ask(new CS_VEHICLE_SKILL_LV_UP(this.data.row.group), () => {
      tip('BaseCar.SkillLvUpTips')
      playSound('ui_upstar')
    })
  }

  /** A new skill takes a free slot at once. */
  onActive() {
    if (this.isShort()) return
    // Must be read before the request. By the time the answer comes the row may show another
    // skill, and `this.data` would put that one in the slot.
    const { group } = this.data.row
    app.net.ask(new CS_VEHICLE_SKILL_ACTIVE(group), () => {
      tip('BaseCar.SkillActiveTips')
      playSound('ui_upstar')
      if (IsSkillCanEquip(group)) equip(group)
    })
  }

  onRemove() {
    app.net.ask(new CS_VEHICLE_SKILL_REMOVE(this.data.row.group))
  }

  onEquip() {
    equip(this.data.row.group)
  }
}

function equip(group: number) {
  const slot = app.datamodel.Get('BaseVehicle').GetActiveSkillCanEquipSlotPos()
  // -1 means that no slot is empty. A slot that is empty but still locked brings up its lock tip,
  // and nothing is sent.
  if (slot === -1) tip('BaseCar.NoEmptySkillSlot')
  else if (IsArrangeSlotUnlock(slot)) app.net.ask(new CS_VEHICLE_SKILL_EQUIP(group, slot))
  else PopLockTips(slot)
}
