import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { clamp } from '@/engine/math'
import type { EditBox } from '@/engine/widgets/editBox'
import { BagDataType } from '@/player/bag/goods'
import { CS_BAG_SELECT_ITEM, MsgId_SelectItem, type SC_BAG_SELECT_ITEM } from '@/player/bag/messages'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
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
  count!: EditBox
  pack!: GoodItem
  chips!: GoodItem
  private chip = 0
  private held = 0
  private curUseNum = 1

  private get MaxNum() {
    return Math.max(1, this.held)
  }

  override onOpen({ cid, needNum }: ChipData) {
    const pack = packWith(cid)
    if (!pack) throw new Error(`No pack has the fragments ${cid}`)
    this.chip = cid
    this.held = app.datamodel.Get('Bag').GetGoodsNum(pack.cid)
    const [packName, chipName] = [pack.cid, cid].map(nameOf)
    this.desp.SetLangId('Chip.Desp', packName, this.held, needNum, chipName)
    for (const cell of [this.pack, this.chips]) cell.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
    this.pack.setItem(pack.cid, this.held, BagDataType.BT_GOODS)
    this.setCount(needNum)
  }

  onStep(_: unknown, step: number) {
    this.setCount(this.curUseNum + step)
  }

  onMaxClick() {
    this.setCount(this.MaxNum)
  }

  onEditBoxBegin() {
    this.count.string = String(this.curUseNum)
  }

  onEditBoxEnd() {
    this.setCount(Math.floor(Number(this.count.string)) || 1)
  }

  exchange() {
    const pack = packWith(this.chip)!
    if (this.curUseNum > this.held) {
      const text = app.localization.get_text('Public.NotEnoughItem', nameOf(pack.cid))
      app.gameEvent.emit(GameEvent.TIPS, text)
      return
    }
    app.net.send(MsgId_SelectItem, new CS_BAG_SELECT_ITEM(pack.cid, pack.idx, this.curUseNum), {
      callback: (_: 0, { code, drop }: SC_BAG_SELECT_ITEM) => {
        if (code === 0 && drop) app.ui.Open('RewardBox', UIID.REWARD_BOX, false, drop)
      },
    })
    this.Close()
  }

  private setCount(count: number) {
    this.curUseNum = clamp(count, 1, this.MaxNum)
    this.count.string = String(this.curUseNum)
    this.chips.setItem(this.chip, this.curUseNum, BagDataType.BT_GOODS)
  }
}

const nameOf = (item: number) => new LocalizationParams(tables.prop_stencil.get(item)!.name)
