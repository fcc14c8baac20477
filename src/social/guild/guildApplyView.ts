/*
 * Lists the players who ask to join the guild and lets an officer accept or ignore them. The
 * guild's data model owns the list; the page keeps no copy, and draw reads it again after each
 * message or answer. The rows and the company of figures are filled from that same list, so they
 * can't differ.
 */
import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { Code } from '@/net/codes'
import { playerEvent } from '@/player/playerEvents'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import type { Company } from './company'
import { ApplicantRow } from './memberRow'
import {
  CS_AGREE_APPLY,
  CS_APPLY_LIST,
  CS_REJECT_APPLY,
  msgID_ApplierDelete,
  msgID_ApplyList,
  msgID_BeenChangePos,
} from './messages'

/** Those who would like to join. */
export class GuildApplyView extends UIView {
  applicants!: List
  queue!: Company
  nobody!: Node

  private get guild() {
    return app.datamodel.Get('Guild')
  }

  override onOpen() {
    app.datamodel.Get('Player').on(playerEvent.GUILD_ENTER, this.Close, this)
    app.net.hear(msgID_ApplyList, this.draw, this)
    app.net.hear(msgID_ApplierDelete, this.draw, this)
    // Whoever is no officer any more sees nobody.
    app.net.hear(msgID_BeenChangePos, this.draw, this)
    // Shows what is known already. The request below has no callback, so its news reaches the page
    // through the listeners above.
    this.draw()
    app.net.ask(new CS_APPLY_LIST())
  }

  /**
   * An arrow function, so it keeps its this when handed bare to ask. Answers may come after the
   * page is gone, hence the check of isRunning.
   */
  private draw = () => {
    if (!this.isRunning) return
    const applicants = this.guild.GetApplyers() ?? []
    this.nobody.active = !applicants.length
    this.applicants.fill(ApplicantRow, applicants)
    this.queue.show(applicants)
  }

  accept(touch: Touch) {
    const { mem_size, mem_max_size } = this.guild.GetMyGuild()!
    // A full guild is told at once, without a request.
    if (mem_size === mem_max_size) return tip('Guild.MaxMemberLimit')
    const { pid } = ApplicantRow.of(touch).data
    app.net.ask(new CS_AGREE_APPLY(pid), this.draw, code => {
      // Only this code is handled here: the player has joined elsewhere, so the entry is taken out
      // of the local list before drawing.
      if (code !== Code.InAnotherGuild) return
      this.guild.removeApplicant(pid)
      this.draw()
    })
  }

  ignore(touch: Touch) {
    app.net.ask(new CS_REJECT_APPLY(ApplicantRow.of(touch).data.pid), this.draw)
  }
}
