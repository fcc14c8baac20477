/*
 * Edits the look, name and notice of the player's guild through a `Charter`, which holds the draft
 * until `save`. The draft is compared with the stored guild twice: to tell whether the price
 * applies, and to send nothing but the changed fields.
 */
import * as goods from '@/config/goods'
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { Node } from '@/engine/node'
import { Code } from '@/net/codes'
import { watchItem } from '@/ui/items/watchItem'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { tip } from '@/ui/utils/tip'
import type { Charter } from './charter'
import { CS_GUILD_SETTING, type GuildSettings } from './messages'
import { guildConstants } from './rules'

const FIELDS = ['bg', 'logo', 'legion_name', 'notice'] as const

/** Flag, name and notice of the own guild. Only a new name costs. */
export class GuildModifyView extends UIView {
  charter!: Charter
  free!: Node
  cost!: Node
  price!: LocalizationCurrency

  private get guild() {
    return app.datamodel.Get('Guild').GetMyGuild()!
  }

  private get gold() {
    return app.datamodel.Get('Player').playerData.tre
  }

  override onOpen() {
    this.charter.onNamed = () => this.showPrice()
    this.charter.show(this.guild)
    this.showPrice()
    watchItem(goods.gold, this.showPrice, this)
  }

  /**
   * Compares with the stored name, so typing the old name back makes saving free again.
   */
  private get isRenamed() {
    return this.charter.settings.legion_name !== this.guild.legion_name
  }

  private showPrice() {
    SetGoodNumber(this.price.node, this.gold, guildConstants().editNameCost, true)
    this.cost.active = this.isRenamed
    this.free.active = !this.isRenamed
  }

  save() {
    const { charter, guild } = this
    if (!charter.check()) return
    // Gold matters for a new name alone; a changed flag or notice passes without it.
    if (this.isRenamed && this.gold < guildConstants().editNameCost) return tip(String(Code.NoGold))
    const { settings } = charter
    // If just the notice differs, the request carries `notice` and nothing else. The values are
    // copied here, before `whenDecent`, so later typing does not get into the request.
    const changed = FIELDS.filter(field => settings[field] !== guild[field])
    if (!changed.length) return
    const changes: Partial<GuildSettings> = Object.fromEntries(changed.map(field => [field, settings[field]]))
    charter.whenDecent(() =>
      app.net.ask(new CS_GUILD_SETTING(changes), () => {
        tip('Guild.SaveTip')
        if (this.isRunning) this.Back()
      }),
    )
  }
}
