/*
 * Switches between the list of guilds to apply to and the founding of a new one, and closes once
 * the player has entered a guild. `onOpen` subscribes first and then chooses the first tab.
 */
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { playerEvent } from '@/player/playerEvents'
import { UIView } from '@/ui/uiView'
import type { GuildRecommand } from './guildRecommand'
import { msgID_ApplierDelete } from './messages'

/** A guild for those who have none: asked for, or founded. */
export class GuildJoinView extends UIView {
  heading!: LocalizationLable
  tabs!: ToggleGroup
  recommand!: GuildRecommand
  create!: Node

  override onOpen() {
    app.datamodel.Get('Player').on(playerEvent.GUILD_ENTER, this.Close, this)
    // `draw` itself checks whether the list is running, so the message needs no test here.
    app.net.hear(msgID_ApplierDelete, () => this.recommand.draw(), this)
    this.tabs.choose(this.tabs.toggles[0], true)
  }

  choose(_: unknown, index: number) {
    const isJoining = index === 0
    // Switching the list on leads to its `onEnable`, which draws or requests the guilds.
    this.recommand.node.active = isJoining
    this.create.active = !isJoining
    this.heading.SetLangId(isJoining ? 'Guild.Join' : 'Guild.CreateTitle')
  }
}
