/*
 * Sells the player a new guild for gold. While the view is enabled it shows the cost beside the
 * gold in hand, and the charter holds what the player enters. When the player founds, the local
 * checks run first, then the charter's own wording check, and only then is the server asked; its
 * reply opens the guild hall.
 */
import * as goods from '@/config/goods'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { View } from '@/engine/component'
import { Code } from '@/net/codes'
import { watchItem } from '@/ui/items/watchItem'
import { UIID } from '@/ui/uiid'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { tip } from '@/ui/utils/tip'
import type { Charter } from './charter'
import { CS_CREATE_GUILD } from './messages'
import { guildConstants } from './rules'

const FIRST = { logo: 0, bg: 0 }

/** Founds a guild. */
export class GuildCreate extends View {
  charter!: Charter
  price!: LocalizationCurrency

  private get gold() {
    return app.datamodel.Get('Player').playerData.tre
  }

  override onEnable() {
    this.showPrice()
    watchItem(goods.gold, this.showPrice, this)
    this.charter.showFlag(FIRST)
    this.charter.count()
  }

  override onDisable() {
    app.datamodel.targetOff(this)
  }

  private showPrice() {
    SetGoodNumber(this.price.node, this.gold, guildConstants().createCost, true)
  }

  /**
   * The order decides which message the player sees: the charter's, then lack of gold, then the
   * waiting time. Gold equal to the cost is enough.
   */
  found() {
    const guild = app.datamodel.Get('Guild')
    if (!this.charter.check()) return
    if (this.gold < guildConstants().createCost) return tip(String(Code.NoGold))
    if (!guild.CanJoinGuild()) return tip('Guild.CreateCD', guild.GetWaitCDString())
    this.charter.whenDecent(() => {
      const { logo, bg, legion_name, notice } = this.charter.settings
      app.net.ask(new CS_CREATE_GUILD(logo, bg, legion_name, notice), () =>
        app.ui.Open('Box', UIID.GuildHallView, false),
      )
    })
  }
}
