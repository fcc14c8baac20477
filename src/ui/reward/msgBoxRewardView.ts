/*
 * Shows a title, an optional text and a list of rewards, and runs the caller's callback when the
 * player agrees. `onOpen` keeps the data for the OK button, turns a drop id into goods where
 * needed, and closes again if the drop is unknown. The button has a plain face and one with a
 * cost, and `showButton` picks between them.
 */
import { ConfigUtil } from '@/config/config'
import { tables } from '@/core/app'
import { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { Node } from '@/engine/node'
import type { GoodsData } from '@/player/bag/goods'
import { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIView } from '@/ui/uiView'
import { SetSprite } from '@/ui/utils/content'
import type { List } from '@/ui/widgets/list'
import type { CostData, RewardMsgBoxData } from './rewardMsgBoxData'

/** Asks before something is done and lists what the player gets for it. */
export class MsgBoxRewardView extends UIView {
  msgTitle!: LocalizationLable
  msgContent!: LocalizationLable
  rewardList!: List
  OkBtn!: Node
  private data!: RewardMsgBoxData

  override onOpen(data: RewardMsgBoxData) {
    this.data = data
    this.msgTitle.SetLangId(data.title ?? 'Public.MsgTitle', ...(data.titleArgs ?? []))
    this.msgContent.node.active = !!data.content
    if (data.content) this.msgContent.SetLangId(data.content, ...(data.contentArgs ?? []))
    const goods = typeof data.reward === 'number' ? goodsOf(data.reward) : data.reward
    // An unknown drop id ends here. An empty list is not caught: the box opens with no rewards in
    // it.
    if (!goods) {
      logger.error('drop_c 表找不到：', data.reward)
      return this.Close()
    }
    this.showButton(data)
    this.rewardList.fill(GoodItem, goods, (cell, { cid, num, typ }) => {
      cell.setStyle(ITEM_STYLE.NAME | ITEM_STYLE.NUM)
      cell.setItem(cid, num, typ)
    })
    this.rewardList.scrollTo(0)
  }

  onOKBtnClicked() {
    // The callback runs while the box is still open; if it throws, the box stays.
    this.data.conformCallBack?.()
    this.Close()
  }

  private showButton({ cost, confirmButtonName }: RewardMsgBoxData) {
    const consume = this.OkBtn.getChildByName('consume')!
    const common = this.OkBtn.getChildByName('common')!
    consume.active = !!cost
    common.active = !cost
    // The two faces are built differently: the one with a cost has its text in a child, the plain
    // one on the node itself.
    const label = cost
      ? consume.getChildByPathComponent('Label', LocalizationLable)
      : common.getComponent(LocalizationLable)
    label?.SetLangId(confirmButtonName ?? 'public.Confirm')
    if (cost) showCost(consume, cost)
  }
}

function showCost(consume: Node, { isFree, costItemCid, costNum }: CostData) {
  const price = consume.getChildByName('cost')!
  consume.getChildByName('free')!.active = isFree
  // Free with a cost item shows both the free mark and the price; free without one shows the mark
  // alone.
  price.active = !isFree || !!costItemCid
  if (!costItemCid) return
  SetSprite(price.getChildByName('itemSprite'), ConfigUtil.get_icon(costItemCid))
  price.getChildByPathComponent('money', LocalizationCurrency)?.SetCurrencyNum(costNum)
}

/** All entries of a drop, whatever their chances. */
function goodsOf(dropId: number) {
  const drop = tables.drop_c.get(dropId)
  // The columns of a drop run in parallel: items [7, 8] with nums [5, 1] give five of 7 and one of
  // 8. `num` and `type` must be as long as `item`. An unknown id gives undefined, on which
  // `onOpen` closes.
  return drop?.item.map((cid, i): GoodsData => ({ cid, num: drop.num[i], typ: drop.type[i] }))
}
