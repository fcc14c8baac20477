import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import { Button } from '@/engine/widgets/button'
import type { Drop } from '@/net/messages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import type { ADButton } from '@/ui/ad/adButton'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import type { FreeCountdown } from './freeCountdown'
import { CS_RECRUIT, RecruitType } from './messages'
import type { Premiere } from './premiere'
import { bestPartner } from './rules'

const { RT_PARTNER } = RecruitType
/** Offer of the common shop that sells tickets. */
const TICKETS = 1300400
/** Until whoever steps out of the truck has landed, in ms. */
const REVEAL = 1500

/** Tickets turn into partners, who arrive by truck. */
export class RecruitView extends UIView {
  premiere!: Premiere
  recruitOnceSP!: Button
  recruitTenSP!: Button
  clip!: ADButton
  onceCostLabel!: LocalizationCurrency
  tenCostLabel!: LocalizationCurrency
  freeCD!: FreeCountdown
  /** Bars above and buttons below, which make room for the reveal. */
  bars: Node[] = []
  private isInRecuiting = false
  /** Shows what was drawn; the player hasn't seen it yet. */
  private showRewards: (() => void) | null = null

  override onOpen() {
    this.setDrawing(false)
    this.premiere.rest()
    this.premiere.arrive()
    this.SetFreeCD()
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.onItems, this)
  }

  override onClose() {
    this.showRewards?.()
  }

  // ---- what it shows

  private get recuitCfg() {
    return tables.recruit.get(RT_PARTNER)!
  }

  private get tickets() {
    return app.datamodel.Get('Bag').GetGoodsNum(this.recuitCfg.costitem)
  }

  private get isFree() {
    return app.datamodel.Get('Recruit').GetFreeRecruitRemainTime(RT_PARTNER) === 0
  }

  private SetFreeCD() {
    this.freeCD.watch(RT_PARTNER, () => this.UpdateRecuitBtnShow())
    this.UpdateRecuitBtnShow()
  }

  private UpdateRecuitBtnShow() {
    const { costnum, costnum10 } = this.recuitCfg
    const { tickets } = this
    SetGoodNumber(this.onceCostLabel.node, this.isFree ? costnum : tickets, costnum, true)
    SetGoodNumber(this.tenCostLabel.node, tickets, costnum10, true)
  }

  private onItems(kind: BagDataType, cids: Set<number>) {
    if (kind === BagDataType.BT_GOODS && cids.has(this.recuitCfg.costitem)) this.UpdateRecuitBtnShow()
  }

  // ---- recruiting

  recruitOnce() {
    this.recruitParter(this.recuitCfg.costnum)
  }

  recruitTen() {
    this.recruitParter(this.recuitCfg.costnum10)
  }

  /** True when the server was asked; without enough tickets it offers them. */
  recruitParter(times: number) {
    const missing = times - this.tickets
    if (missing > 0 && !(times === this.recuitCfg.costnum && this.isFree)) {
      app.ui.Open('FloatBox', UIID.PurchaseBox, false, TICKETS, missing)
      return false
    }
    this.setDrawing(true)
    const request = new CS_RECRUIT(RT_PARTNER, times)
    app.net.ask(
      request,
      ({ drop }) => this.reveal(drop, request),
      () => this.setDrawing(false),
    )
    return true
  }

  /** One draw at a time: the rewards of a second one would stay unseen behind those of the first. */
  private setDrawing(isDrawing: boolean) {
    this.isInRecuiting = isDrawing
    for (const button of [this.recruitOnceSP, this.recruitTenSP, this.clip.getComponent(Button)!]) {
      button.interactable = !isDrawing
    }
    if (!isDrawing) this.moveBars(0)
  }

  private reveal(drop: Drop[], request: CS_RECRUIT) {
    this.showRewards = () => {
      this.showRewards = null
      showRewards(drop, null, request)
    }
    const star = bestPartner(drop)
    if (!star || !this.isRunning) return this.showRewards()
    this.moveBars(1)
    this.premiere.reveal(star)
    this.addTimer(REVEAL, 0, () => this.revealed())
  }

  private revealed() {
    this.showRewards?.()
    this.SetFreeCD()
    this.premiere.rest()
    this.setDrawing(false)
  }

  /** Away for 1, back for 0. */
  private moveBars(away: number) {
    this.bars.forEach((bar, i) => {
      Tween.stopAll(bar)
      tween(bar)
        .to(0.22, { y: away * (i ? -300 : 160) }, { easing: 'quadIn' })
        .unTimeScale()
        .start()
    })
  }

  // ---- other ways

  onBackCilcked() {
    if (!this.isInRecuiting) this.Back()
  }

  onAddBanShou() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, TICKETS)
  }

  onAddGold() {
    app.ui.Open('Box', UIID.ChargeMoneyView, true)
  }
}
