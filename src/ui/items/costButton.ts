/*
 * Turns a button into a plain labelled one or one with a price. A price is judged against the bag,
 * and the verdict picks the background and is kept in a flag for the screen to read. While a price
 * is on show the button listens for changes of that item and judges anew. Changing the mode or
 * disabling the button drops the listener.
 */
import { ConfigUtil } from '@/config/config'
import type { L10n } from '@/config/schema'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { BagDataType } from '@/player/bag/goods'
import { watchItem } from './watchItem'

const CAN_PAY = 'atlas-Equipment:g_xingxiangmu_beijingdiban004'
const CAN_NOT_PAY = 'atlas-Equipment:g_xingxiangmu_beijingdiban005'

/** A button that may show what it costs. Whether a tap is allowed is for its screen to decide. */
export class CostButtonComp extends View {
  btnLabel!: LocalizationLable
  background!: LoadSpriteAtlas
  icon!: LoadSpriteAtlas
  costNum!: LocalizationCurrency
  costNode!: Node
  /** Has the player enough for the last price? */
  IsItemEnough = false

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  SetCommonShow(text: string | L10n) {
    app.datamodel.targetOff(this)
    this.SetText(text)
    this.costNode.active = false
  }

  SetCostShow(cid: number, needed: number, kind: BagDataType, text?: string | L10n) {
    this.SetText(text)
    this.costNode.active = true
    this.icon.Url = ConfigUtil.get_icon(cid)
    this.costNum.SetGoodNumber(needed)
    const judge = () => {
      this.IsItemEnough = app.datamodel.Get('Bag').GetGoodsNum(cid, kind) >= needed
      this.background.Url = this.IsItemEnough ? CAN_PAY : CAN_NOT_PAY
    }
    // Without this, a second price would leave the old judge listening, and it would repaint the
    // button by the wrong item.
    app.datamodel.targetOff(this)
    watchItem(cid, judge, this)
    // The watcher reports only changes, so the first verdict has to be asked for here.
    judge()
  }

  SetButtonGray(gray: boolean) {
    const sprite = this.background.getComponent(Sprite)
    if (sprite) sprite.gray = gray
  }

  SetText(text?: string | L10n) {
    if (text) this.btnLabel.SetLangId(text)
  }
}
