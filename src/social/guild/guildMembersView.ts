/*
 * Shows the guild's members in a list and at a table, and lets a post be changed or a member be
 * dismissed. Both changes pass through `ask`, which puts a yes/no question before the request.
 * Every outcome leads back to `draw`, which reads the data model anew.
 */
import { app } from '@/core/app'
import { MsgStyle } from '@/core/gameEvent'
import type { Touch } from '@/engine/touch'
import type { Toggle } from '@/engine/widgets/toggle'
import type { Id, SC_Base } from '@/net/messages'
import { MessageBox } from '@/ui/overlays/messageBox'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import type { Company } from './company'
import { ManagedRow } from './memberRow'
import {
  CS_CHANGE_POS,
  CS_KICK_MEMBER,
  CS_Transfer,
  type GuildMember,
  GuildPos,
  memberNews,
} from './messages'
import { MAX_VICE_NUM } from './rules'

const { GP_LEADER, GP_VICE_PRESIDENT } = GuildPos

const questions = ['Guild.Transfer', 'Guild.SetVice', 'Guild.SetMember']

/** Officers give posts and send members away here; the others see who is there. */
export class GuildMembersView extends UIView {
  members!: List
  table!: Company

  private get guild() {
    return app.datamodel.Get('Guild')
  }

  override onOpen() {
    for (const news of memberNews) app.net.hear(news, this.draw, this)
    this.draw()
  }

  private draw() {
    // Replies and answers to the message box can arrive after the view has closed.
    if (!this.isRunning) return
    const members = this.guild.GetMembers() ?? []
    this.members.fill(ManagedRow, members)
    this.table.show(members)
  }

  choosePost({ node }: Toggle, index: number) {
    const { data } = node.getComponentInParent(ManagedRow)!
    // Posts count from 1, toggles and `questions` from 0: toggle 1 means post 2 and asks
    // `questions[1]`.
    const pos = (index + 1) as GuildPos
    if (pos === data.pos) return
    if (pos === GP_VICE_PRESIDENT && this.guild.GetVicePrisidentNum() >= MAX_VICE_NUM) {
      tip('Guild.ViceMaxTip')
      // The tapped toggle has already moved, so drawing again puts it back on the post held.
      return this.draw()
    }
    const request = pos === GP_LEADER ? new CS_Transfer(data.pid) : new CS_CHANGE_POS(data.pid, pos)
    this.ask(questions[pos - 1], data, request)
  }

  kickOut(touch: Touch) {
    const { data } = ManagedRow.of(touch)
    this.ask('Guild.KickMember', data, new CS_KICK_MEMBER(data.pid))
  }

  /** A "no" gives the post back that the tap seemed to change. */
  private ask(question: string, { mem_name }: GuildMember, request: { mi: Id<SC_Base> }) {
    const draw = () => this.draw()
    // Both callbacks draw, so the toggles follow the data model whichever one is called.
    const yesCB = () => app.net.ask(request, draw, draw)
    MessageBox({ style: MsgStyle.YES_NO, yesCB, noCB: draw }, question, mem_name)
  }
}
