/*
 * Shows the two ways to donate, gold and an advertisement, with what each brings, and sends the
 * gold donation. The numbers come from the guild constants, the count of today's gold donations
 * from the guild data model and the player's gold from his player data. Each half has its own draw
 * method, which runs on opening and again when its own source reports a change.
 */
import { CurrencyType } from '@/config/currencyType'
import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Sprite } from '@/engine/pictures/sprite'
import type { Button } from '@/engine/widgets/button'
import { Code } from '@/net/codes'
import { ADDataModel } from '@/shop/ad/adDataModel'
import type { ADButton } from '@/ui/ad/adButton'
import { watchItem } from '@/ui/items/watchItem'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { tip } from '@/ui/utils/tip'
import { CS_GUILD_GOLD_DONATE } from './messages'
import { guildConstants } from './rules'

/** What a kind of donation brings the guild and the donor. */
export class Donation extends View {
  paper!: Sprite
  experience!: LocalizationLable
  coins!: LocalizationCurrency
  medals!: LocalizationCurrency

  show(experience: number, reward: number, isDone: boolean) {
    // type and num are parallel arrays: with GUILD_COIN at place 1 of type, its amount is num[1].
    // The row named by reward must exist and hold both currencies.
    const { type, num } = tables.drop_c.get(reward)!
    this.experience.SetParams(experience)
    this.coins.SetAttVal(num[type.indexOf(CurrencyType.GUILD_COIN)])
    this.medals.SetAttVal(num[type.indexOf(CurrencyType.MEDAL)])
    this.paper.gray = isDone
  }
}

/** The pig of the guild takes gold, and a clip once a day. */
export class GuildDonateView extends UIView {
  gold!: Donation
  clip!: Donation
  price!: LocalizationCurrency
  goldCount!: LocalizationLable
  goldButton!: Button
  adButton!: ADButton

  override onOpen() {
    this.drawGold()
    watchItem(goods.gold, this.drawGold, this)
    this.drawClip()
    app.datamodel.Get('AD').on(ADDataModel.event.REFRESH_AD_COUNT, this.drawClip, this)
  }

  private get times() {
    return app.datamodel.Get('Guild').GoldDonateTime
  }

  private get owned() {
    return app.datamodel.Get('Player').playerData.tre
  }

  private drawGold() {
    const { donationCost, donationExp, donationReward, donationTimes } = guildConstants()
    SetGoodNumber(this.price.node, this.owned, donationCost, true)
    this.goldCount.SetParams(this.times, donationTimes)
    // With a limit of 3, the third donation turns card and button grey. This is only the look; the
    // click handler tests the limit itself.
    const isDone = this.times >= donationTimes
    this.gold.show(donationExp, donationReward, isDone)
    this.goldButton.gray = isDone
  }

  private drawClip() {
    const { advExp, advReward } = guildConstants()
    this.clip.show(advExp, advReward, this.adButton.hasMax())
  }

  onGoldDonateClicked() {
    const { donationCost, donationTimes } = guildConstants()
    // Gold is tested before the count, so a player who lacks both is told about the gold.
    if (this.owned < donationCost) return tip(String(Code.NoGold))
    if (this.times >= donationTimes) return tip('Guild.LuxuryNoTime')
    app.net.ask(new CS_GUILD_GOLD_DONATE(), () => {
      // The reply may come after the view has closed, when there is nothing left to draw on.
      if (this.isRunning) this.drawGold()
    })
  }
}
