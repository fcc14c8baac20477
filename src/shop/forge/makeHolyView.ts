/*
 * Runs the page where tickets become relics. A free common draw goes straight to recruitHoly();
 * otherwise choose() sends a player without tickets to the purchase box, uses a single ticket at
 * once, or asks how many. The answer goes to make(), which plays the furnace and then shows the
 * rewards. canClose blocks the close button from the press until the rewards were seen, while the
 * making buttons come back as soon as the furnace is done. Rewards still waiting in showRewards
 * are shown by onClose().
 */
import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { Tween, tween } from '@/engine/tween'
import { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { Drop } from '@/net/messages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType, type GoodsData, UseMode } from '@/player/bag/goods'
import { CS_GET_SUPPLY_SCORE_REWARD, RELIC_SCORE } from '@/player/bag/messages'
import { playerEvent } from '@/player/playerEvents'
import type { FreeCountdown } from '@/shop/recruit/freeCountdown'
import { CS_RECRUIT, MsgId_Recruit, RecruitType } from '@/shop/recruit/messages'
import type { ADButton } from '@/ui/ad/adButton'
import { itemConfig } from '@/ui/items/goodsRecord'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { tip } from '@/ui/utils/tip'
import type { Furnace } from './furnace'

const { RT_HOLY_COMMON, RT_HOLY_LUXURY } = RecruitType
/** Offers of the common shop that sell the two tickets. */
const [COMMON_TICKETS, LUXURY_TICKETS] = [1300405, 1300406]

type Recruiting = TableRecord<'recruit'>

/** Tickets turn into relics. */
export class MakeHolyView extends UIView {
  furnace!: Furnace
  makeCommonBtn!: Button
  makeLuxuryBtn!: Button
  clip!: ADButton
  onceCost!: LocalizationCurrency
  tenCost!: LocalizationCurrency
  freeCDTime!: FreeCountdown
  shouGetTime!: LocalizationLable
  rewardProg!: ProgressBar
  progLabel!: LocalizationCurrency
  scoreRewardBtn!: Button
  /** Not from a press until the rewards were seen. */
  private canClose = true
  /** Shows what was made; the player hasn't seen it yet. */
  private showRewards: (() => void) | null = null

  override onOpen() {
    // Starts from a known state, whatever an earlier visit left behind: the lock, disabled buttons
    // or a furnace at work.
    this.canClose = true
    this.setDrawing(false)
    this.furnace.rest()
    this.SetFreeCD()
    this.SetScoreProgress()
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_BAG, this.SetRecruitBtn, this)
    // The buttons also show the free draw and the count to the sure win, which a change in the bag
    // alone needn't cover.
    app.net.hear(MsgId_Recruit, this.SetRecruitBtn, this)
    app.datamodel.Get('Player').on(playerEvent.HOLY_RECRUIT_SCORE, this.SetScoreProgress, this)
  }

  override onClose() {
    this.showRewards?.()
  }

  onCloseClick() {
    if (this.canClose) this.Back()
  }

  // ---- what it shows

  private readonly common = () => tables.recruit.get(RT_HOLY_COMMON)!
  private readonly luxury = () => tables.recruit.get(RT_HOLY_LUXURY)!

  private get isFree() {
    return app.datamodel.Get('Recruit').GetFreeRecruitRemainTime(RT_HOLY_COMMON) <= 0
  }

  private SetFreeCD() {
    // The end of the countdown makes the common draw free, so the prices are drawn again then, as
    // well as right now.
    this.freeCDTime.watch(RT_HOLY_COMMON, () => this.SetRecruitBtn())
    this.SetRecruitBtn()
  }

  private SetRecruitBtn() {
    const owned = ({ costitem }: Recruiting) => app.datamodel.Get('Bag').GetGoodsNum(costitem)
    const [common, luxury] = [this.common(), this.luxury()]
    // While the draw is free, the cost itself is passed as the amount owned, so the price looks
    // covered even to a player without a ticket.
    SetGoodNumber(this.onceCost.node, this.isFree ? common.costnum : owned(common), common.costnum, true)
    SetGoodNumber(this.tenCost.node, owned(luxury), luxury.costnum, true)
    const left = app.datamodel.Get('Recruit').GetSureWinTime(RT_HOLY_LUXURY)
    this.shouGetTime.SetLangId(left ? 'MakeHoly.sure' : 'public.recruitMustWin', left)
  }

  // ---- making relics

  makeCommon() {
    if (this.isFree) this.recruitHoly(this.common(), 1)
    else this.choose(this.common(), COMMON_TICKETS)
  }

  makeLuxury() {
    this.choose(this.luxury(), LUXURY_TICKETS)
  }

  /** With several tickets the player says how many the furnace gets. */
  private choose(row: Recruiting, offer: number) {
    const data = app.datamodel
      .Get('Bag')
      .GetBagDataByDataType<GoodsData>(BagDataType.BT_GOODS)
      .find(({ cid }) => cid === row.costitem)
    // No entry in the bag means no ticket, so the player is offered some instead.
    if (!data) return this.buy(offer)
    if (data.num === 1) return this.recruitHoly(row, 1)
    const goods = { data, config: tables.prop_stencil.get(row.costitem)! }
    const make = (count: number) => this.recruitHoly(row, count)
    // The last argument limits the choice: with 15 tickets and a costnum10 of 10 it is 10, with 4
    // tickets it is 4.
    app.ui.Open('FloatBox', UIID.USE_ITEM, true, UseMode.USE, goods, make, Math.min(row.costnum10, data.num))
  }

  private recruitHoly({ id, costitem }: Recruiting, times: number) {
    // Locked before the request leaves, so that the page can't be left by its button, nor a second
    // draw begun, while the answer is under way.
    this.canClose = false
    this.setDrawing(true)
    const request = new CS_RECRUIT(id, times)
    app.net.ask(
      request,
      ({ drop }) => this.make(costitem, drop, request),
      () => {
        // Nothing was made, so no rewards will come whose closing could lift the lock; it has to
        // be lifted here.
        this.canClose = true
        this.setDrawing(false)
      },
    )
  }

  /** One at a time: the rewards of a second one would stay unseen behind those of the first. */
  private setDrawing(isDrawing: boolean) {
    for (const button of [this.makeCommonBtn, this.makeLuxuryBtn, this.clip.getComponent(Button)!]) {
      button.interactable = !isDrawing
    }
  }

  private make(ticket: number, drop: Drop[], request: CS_RECRUIT) {
    const seen = () => {
      this.canClose = true
      this.furnace.rest()
    }
    // Empties the field first, so that the furnace's callback and onClose() can't both show the
    // same rewards.
    this.showRewards = () => {
      this.showRewards = null
      showRewards(drop, seen, request)
    }
    // The page may have closed while the request ran. onClose() found nothing to show then, so the
    // rewards appear at once and the furnace's show is skipped.
    if (!this.isRunning) return this.showRewards()
    // A free draw may just have been used up, so the countdown is set anew along with the prices.
    this.SetFreeCD()
    const quality = ({ key }: Drop) => itemConfig(key)?.quality ?? 0
    // Sorts a copy, because the rewards box gets `drop` in its own order later. Among equals the
    // earlier one wins: qualities 3, 5 and 5 put the second item under glass. An item without a
    // config counts as 0.
    const [best] = [...drop].sort((a, b) => quality(b) - quality(a))
    this.furnace.make(ticket, best.key, request.times, () => {
      this.showRewards?.()
      // The buttons work again once the rewards are up, but leaving waits for seen().
      this.setDrawing(false)
    })
  }

  // ---- points

  private get reward() {
    return app.datamodel.Get('Recruit').GetNextHolyReward()
  }

  private SetScoreProgress() {
    const { reward } = this
    // With no further reward to reach, label and bar stay as they are.
    if (!reward) return
    const { holy_score } = app.datamodel.Get('Player').playerData
    this.progLabel.SetParams(holy_score, reward.score)
    // Points can change again within the 0.3 seconds, and two tweens would then pull at the same
    // bar.
    Tween.stopAll(this.rewardProg)
    // The bar ends at full while the label goes on: 23 of 20 points shows as 23/20 with a progress
    // of 1.
    tween(this.rewardProg)
      .to(0.3, { progress: Math.min(1, holy_score / reward.score) })
      .unTimeScale()
      .start()
  }

  claimScore() {
    const { reward } = this
    if (!reward) return
    if (app.datamodel.Get('Player').playerData.holy_score < reward.score) {
      // The hint names the first item of the reward's drop, even if there are several.
      const [prize] = ConfigUtil.get_drop_items([reward.dropId])
      return tip('Chest.CantScoreReward', new LocalizationParams(itemConfig(prize.key)?.name))
    }
    app.net.ask(new CS_GET_SUPPLY_SCORE_REWARD(RELIC_SCORE), ({ drop }) => {
      showRewards(drop)
      // The getter is read again here, so the bar turns to the next reward, which may ask for
      // another score.
      this.SetScoreProgress()
    })
  }

  // ---- tickets

  onClickAddCommonItem() {
    this.buy(COMMON_TICKETS)
  }

  onClickAddLuxuryItem() {
    this.buy(LUXURY_TICKETS)
  }

  /**
   * Buying doesn't go on to make a relic: no callback is passed, so the player has to press the
   * furnace's button again.
   */
  private buy(offer: number) {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, offer)
  }
}
