/*
 * Lets the player watch an advertisement and claims its reward. `press` either tells that none is
 * left, claims at once for those who may skip, or starts the clip; the SDK's event then leads
 * through `watched` to the same `claim`. `ad_cid` must name a row before the button is enabled,
 * because `onEnable` already draws the count.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import { Picture } from '@/engine/pictures/picture'
import { SDK, sdk } from '@/net/sdk'
import { ADDataModel } from '@/shop/ad/adDataModel'
import { CS_GetADReward } from '@/shop/ad/messages'
import { showRewards } from '@/ui/reward/showRewards'
import { tip } from '@/ui/utils/tip'

/** Shows a clip and gives what its advertisement promises, some times a day. */
export class ADButton extends View {
  /** Row of `advertise`. */
  ad_cid = 0
  countText!: LocalizationLable

  private get row() {
    return tables.advertise.get(this.ad_cid)!
  }

  private get count() {
    return app.datamodel.Get('AD').getADCount(this.ad_cid)
  }

  /** Nothing more can be watched, today, ever or on this platform. */
  hasMax() {
    return !sdk.isAD() || this.count >= this.row.times
  }

  override onEnable() {
    if (!sdk.isAD()) {
      this.node.active = false
      return
    }
    sdk.on(SDK.event.AD, this.watched, this)
    app.datamodel.Get('AD').on(ADDataModel.event.REFRESH_AD_COUNT, this.showCount, this)
    this.showCount(this.ad_cid)
  }

  /**
   * Events missed while disabled do no harm to the count, as `onEnable` reads it afresh.
   */
  override onDisable() {
    sdk.targetOff(this)
    app.datamodel.Get('AD').targetOff(this)
  }

  press() {
    if (this.hasMax()) tip(this.row.refresh ? 'public.ADMaxTips' : 'public.ADAllSeen')
    else if (app.datamodel.Get('WelFare').IsSkipAD()) this.claim()
    else sdk.AD(this.row.adId, String(this.ad_cid))
  }

  /**
   * Each enabled button hears this event, so the id that `press` sent along, as a string, tells
   * whose clip it was.
   */
  private watched(ext: string) {
    if (ext === String(this.ad_cid)) this.claim()
  }

  private claim() {
    // The count is not touched here; the label follows when the data model reports a new one.
    app.net.ask(new CS_GetADReward(this.ad_cid), ({ drop }) => {
      showRewards(drop)
    })
  }

  private showCount(cid: number) {
    if (cid !== this.ad_cid) return
    this.countText.SetParams(this.count, this.row.times)
    for (const picture of this.node.getComponentsInChildren(Picture)) picture.gray = this.hasMax()
  }
}
