/*
 * Lets the player swap packs for the fragments that a partner's next star needs. Opening finds the
 * pack, counts how many are held and sets up the picker. The chosen count then drives the preview
 * and the look of the button, and exchange opens that many packs and closes the screen.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Button } from '@/engine/widgets/button'
import { BagDataType, mostAtOnce } from '@/player/bag/goods'
import { takeFromBox } from '@/player/bag/takeFromBox'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { CountPicker } from '@/ui/widgets/countPicker'
import { packWith } from '../growthRules'

export interface ChipData {
  /** The partner's fragments. */
  cid: number
  /** How many the next star still takes, at least 1. */
  needNum: number
}

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.ExchangeChip]: [data: ChipData]
  }
}

/** Turns packs of fragments into those of one partner. */
export class ExchangeChips extends UIView {
  desp!: LocalizationLable
  count!: CountPicker
  pack!: GoodItem
  chips!: GoodItem
  swap!: Button
  private chip = 0
  private held = 0

  override onOpen({ cid, needNum }: ChipData) {
    const pack = packWith(cid)
    // Stopping here lets exchange rely on finding the pack for the same fragments later.
    if (!pack) throw new Error(`No pack has the fragments ${cid}`)
    this.chip = cid
    // Counted once on opening; the later checks compare with this number.
    this.held = app.datamodel.Get('Bag').GetGoodsNum(pack.cid)
    const [packName, chipName] = [pack.cid, cid].map(nameOf)
    this.desp.SetLangId('Chip.Desp', packName, this.held, needNum, chipName)
    for (const cell of [this.pack, this.chips]) cell.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
    this.pack.setItem(pack.cid, this.held, BagDataType.BT_GOODS)
    // The limit is at least 1 even with no packs. Holding 0, the player sees a count of 1 with a
    // grey button.
    this.count.max = Math.max(1, mostAtOnce(tables.prop_stencil.get(pack.cid)!, this.held))
    this.count.pick(needNum)
  }

  onMaxClick() {
    this.count.pick(this.count.max)
  }

  showChips() {
    // Packs and fragments go one for one, so the same count is shown here and spent in exchange.
    this.chips.setItem(this.chip, this.count.value, BagDataType.BT_GOODS)
    this.swap.gray = this.count.value > this.held
  }

  exchange() {
    const pack = packWith(this.chip)!
    // Checked again on the tap, so a count above the packs held ends in a tip and not in a
    // request.
    if (this.count.value > this.held) return tip('Public.NotEnoughItem', nameOf(pack.cid))
    takeFromBox(pack.cid, pack.idx, this.count.value)
    this.Close()
  }
}

const nameOf = (item: number) => new LocalizationParams(tables.prop_stencil.get(item)!.name)
