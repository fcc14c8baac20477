/*
 * Lists guilds that the player can apply to, either recommended ones or the results of a search.
 * Both requests end in `draw`, which reads the same list from the data model, so a search replaces
 * the recommendations on screen.
 */
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Touch } from '@/engine/touch'
import type { EditBox } from '@/engine/widgets/editBox'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import type { GuildFlag } from './guildFlag'
import { CS_APPLY_GUILD, CS_RECOMMAND_GUILDS, CS_SEARCH_GUILD, type GuildData } from './messages'

/** A guild that the player may ask. */
export class GuildRow extends ListItem<GuildData> {
  flag!: GuildFlag
  guildName!: Label
  members!: LocalizationCurrency
  ask!: Node
  asked!: Node

  show(guild: GuildData) {
    this.flag.show(guild)
    this.guildName.text = guild.legion_name
    this.members.SetProgressNumber(guild.mem_size, guild.mem_max_size)
    // A `stat` of 0 offers the button and 1 shows that the request was made; with any other value
    // both stay hidden.
    this.ask.active = guild.stat === 0
    this.asked.active = guild.stat === 1
  }
}

/** Guilds with room, or those that the player looked for. */
export class GuildRecommand extends View {
  guilds!: List
  nothing!: Node
  searchBox!: EditBox

  private get guild() {
    return app.datamodel.Get('Guild')
  }

  override onEnable() {
    // A list already in the data model is drawn without a request. An empty array counts as one
    // too; `refresh` runs by itself only when there is none.
    if (this.guild.GetRecommandGuilds()) this.draw()
    else this.refresh()
  }

  draw() {
    // Replies may come when the view is no longer running.
    if (!this.isRunning) return
    const guilds = this.guild.GetRecommandGuilds() ?? []
    this.nothing.active = !guilds.length
    this.guilds.fill(GuildRow, guilds)
  }

  refresh() {
    app.net.ask(new CS_RECOMMAND_GUILDS(), () => {
      tip('Guild.RecommandRefresh')
      this.draw()
    })
  }

  search() {
    const text = this.searchBox.string.trim()
    if (!text) return tip('Guild.SummaryInvalid')
    const draw = () => this.draw()
    app.net.ask(new CS_SEARCH_GUILD(text), draw, draw)
  }

  apply(touch: Touch) {
    // The waiting time is checked first, so no request goes out while it lasts.
    if (!this.guild.CanJoinGuild()) return tip('Guild.JoinCD', this.guild.GetWaitCDString())
    app.net.ask(new CS_APPLY_GUILD(GuildRow.of(touch).data.id), () => this.draw())
  }
}
