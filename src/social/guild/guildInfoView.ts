/*
 * Shows the player's guild with its members and offers the buttons his post allows. Everything is
 * drawn from the guild data model, on opening and again at each of the member news, so a change of
 * post changes the buttons as well. Quitting and disbanding ask for confirmation first, then the
 * server, and its reply takes the player out of the guild views.
 */
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import { MsgStyle } from '@/core/gameEvent'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { Sprite } from '@/engine/pictures/sprite'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { Jump } from '@/ui/jump'
import { kit } from '@/ui/kit/style'
import { MessageBox } from '@/ui/overlays/messageBox'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import type { GuildFlag } from './guildFlag'
import { MemberRow } from './memberRow'
import { CS_DISBAND, CS_QUIT_GUILD, GuildPos, memberNews } from './messages'

const { GP_LEADER, GP_VICE_PRESIDENT, GP_MEMBER } = GuildPos

/** Who may do what, by the names of the buttons. */
const RIGHTS = {
  settings: [GP_LEADER],
  applicants: [GP_LEADER, GP_VICE_PRESIDENT],
  manage: [GP_LEADER, GP_VICE_PRESIDENT],
  quit: [GP_VICE_PRESIDENT, GP_MEMBER],
  disband: [GP_LEADER],
}

/** All about the guild and who belongs to it. */
export class GuildInfoView extends UIView {
  flag!: GuildFlag
  guildName!: Label
  notice!: Label
  level!: LocalizationLable
  experience!: ProgressBar
  experienceText!: LocalizationCurrency
  count!: LocalizationCurrency
  members!: List
  settings!: Node
  applicants!: Node
  manage!: Node
  quit!: Node
  disband!: Node

  private get guild() {
    return app.datamodel.Get('Guild')
  }

  /** Only then the leader can close the guild. */
  private get isAlone() {
    // A list that has not come counts as empty and so also gives true.
    return (this.guild.GetMembers()?.length ?? 0) <= 1
  }

  override onOpen() {
    for (const news of memberNews) app.net.hear(news, this.draw, this)
    this.draw()
  }

  private draw() {
    const guild = this.guild.GetMyGuild()
    // News may still arrive after the guild has been left.
    if (!guild) return
    // This exp is what the level requires, while guild.exp is what has been gathered within it: 30
    // of 120 fills a quarter of the bar.
    const { exp } = tables.legion_level.get(guild.lv)!
    this.flag.show(guild)
    this.guildName.text = guild.legion_name
    this.notice.text = guild.notice
    this.level.SetParams(guild.lv)
    // The last level needs nothing more.
    this.experience.progress = exp ? guild.exp / exp : 1
    if (exp) this.experienceText.SetProgressNumber(guild.exp, exp)
    else this.experienceText.SetLangId('pView.MaxLv')
    // Relies on the player being in the member list, which FillMyGuild sets together with the
    // guild.
    const { pos } = this.guild.GetMySelf()!
    // The keys of RIGHTS are also the names of node fields in this class. A new entry therefore
    // needs a field of the same name, or there is nothing to switch on or off.
    for (const [button, posts] of Object.entries(RIGHTS)) {
      this[button as keyof typeof RIGHTS].active = posts.includes(pos)
    }
    this.showMembers()
  }

  private showMembers() {
    const { mem_size, mem_max_size } = this.guild.GetMyGuild()!
    this.count.SetProgressNumber(mem_size, mem_max_size)
    this.members.fill(MemberRow, this.guild.GetMembers() ?? [])
    // The colour only hints that disbanding is barred; the button can still be pressed, and
    // close() then gives the reason.
    this.disband.getComponent(Sprite)!.image = kit(this.isAlone ? 'btn-red' : 'btn-grey')
  }

  openSettings() {
    app.ui.Open('Box', UIID.GuildModifyView, true)
  }

  openApplicants() {
    app.ui.Open('Box', UIID.GuildApplyersView, true)
  }

  openManagement() {
    app.ui.Open('Box', UIID.GuildMemberView, true)
  }

  leave() {
    // Nothing is closed until the server has replied, so the view stays open if the player
    // declines.
    const yesCB = () => app.net.ask(new CS_QUIT_GUILD(), goHome)
    MessageBox({ style: MsgStyle.YES_NO, yesCB }, 'Guild.QuitInfo')
  }

  close() {
    // Tested at the click and not taken from the last drawing, so the current member list counts.
    if (!this.isAlone) return tip('Guild.DisbandLimit')
    const yesCB = () => app.net.ask(new CS_DISBAND(), goHome)
    MessageBox({ style: MsgStyle.YES_NO, yesCB }, 'Guild.DisbandInfo')
  }
}

/**
 * Shared by quitting and disbanding. The views in the box belong to the guild just left, so they
 * are closed before the jump.
 */
function goHome() {
  app.ui.Close('Box')
  Jump.JumpTo(Shortcut.ROAD)
}
