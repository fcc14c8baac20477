/*
 * Draws the guild's hall and leads from it to the other guild views. What is shown comes from the
 * guild data model; boss news redraws the gate and member news redraws the flag, name, level, head
 * count and bell. The boss strikes on an endless timer, and events of his skeleton make the
 * barricade hop. Signing in is the one deed sent from here, and the bell swings on its reply.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { SKELETON_EVENT } from '@/engine/skeleton/skeleton'
import { Tween, tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { ACTION_STATE, type Figure } from '@/ui/figures/skin'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { GuildFlag } from './guildFlag'
import { CS_GUILD_INFO, CS_GUILD_SIGN, memberNews, msgID_BossList } from './messages'
import { healthText, showBoss } from './showBoss'

/** How the bell swings: seconds and angle. */
const SWING = [
  [0.12, 26],
  [0.2, -22],
  [0.2, 16],
  [0.2, -10],
  [0.2, 5],
  [0.18, 0],
]
/**
 * Seconds between one strike and the next.
 */
const PATIENCE_OF_BOSS = 6

/** The guild's home, an old fire station. What members can do are things in the room. */
export class GuildHallView extends UIView {
  flag!: GuildFlag
  guildName!: Label
  level!: LocalizationLable
  members!: LocalizationCurrency
  boss!: LoadNode
  bossPlate!: Node
  bossName!: LocalizationLable
  health!: ProgressBar
  healthText!: LocalizationCurrency
  barricade!: Node
  bell!: Node
  /** Rays behind the bell while it waits for today's sign-in. */
  shine!: Node
  signButton!: Button
  /** Where the barricade stands at rest. */
  private floor?: number

  private get guild() {
    return app.datamodel.Get('Guild')
  }

  override onOpen() {
    app.net.hear(msgID_BossList, this.drawBoss, this)
    for (const news of memberNews) app.net.hear(news, this.drawGuild, this)
    // Both parts are drawn at once from what is stored, since the messages may have come before
    // the hall opened.
    this.drawGuild()
    this.drawBoss()
  }

  private drawGuild() {
    const guild = this.guild.GetMyGuild()
    // The guild may be gone or not yet loaded; the view then stays as it is.
    if (!guild) return
    this.flag.show(guild)
    this.guildName.text = guild.legion_name
    this.level.SetParams(guild.lv)
    this.members.SetProgressNumber(guild.mem_size, guild.mem_max_size)
    this.showSigned(guild.sign === 1)
  }

  override onClose() {
    // The timer of the strikes repeats forever and would go on after closing.
    Tween.stopAll(this.boss.node)
  }

  // ---- the boss at the gate

  private drawBoss() {
    const boss = this.guild.GetGuildBoss()?.fighting
    // Without a boss list the plate is hidden and the rest is left alone.
    this.bossPlate.active = !!boss
    if (!boss) return
    showBoss(this.boss, boss.cid, figure => this.letKnock(figure))
    this.bossName.Setl10Text(tables.legion_boss.get(boss.cid)!.name)
    this.health.progress = boss.hp / boss.mhp
    this.healthText.SetLangId('empty', healthText(boss))
  }

  /** Now and then he strikes, and the furniture before the gate hops when it lands. */
  private letKnock(boss: Figure) {
    const strike = () => {
      boss.play(ACTION_STATE.ATTACK)
      // Queued behind the attack and looped, so he goes back to idling when the blow is done.
      boss.addAnimation(ACTION_STATE.IDEL, true, 0)
    }
    // drawBoss runs again with every boss list, perhaps on the same figure. Taking the listener
    // off first keeps one blow from causing two hops, and stopping the tween keeps a second timer
    // from running beside the first.
    boss.node.off(SKELETON_EVENT, this.hop, this)
    boss.node.on(SKELETON_EVENT, this.hop, this)
    Tween.stopAll(this.boss.node)
    tween(this.boss.node).delay(PATIENCE_OF_BOSS).call(strike).repeatForever().start()
  }

  private hop() {
    const { barricade } = this
    Tween.stopAll(barricade)
    // The resting height is read once only. If it is 100 and a new hop cuts off an old one at 112,
    // reading it again would make 112 the floor and the barricade would creep upwards.
    this.floor ??= barricade.y
    const y = this.floor
    tween(barricade)
      .to(0.08, { y: y + 18, angle: 2 }, { easing: 'quadOut' })
      .to(0.12, { y, angle: 0 }, { easing: 'quadIn' })
      .to(0.06, { y: y + 5 })
      .to(0.08, { y })
      .start()
  }

  // ---- the bell

  private showSigned(isSigned: boolean) {
    this.signButton.gray = isSigned
    this.shine.active = !isSigned
  }

  signIn() {
    // The server is not asked a second time on the same day; the grey button alone is not relied
    // on.
    if (this.guild.GetMyGuild()?.sign) return tip('Guild.AlreadySigned')
    app.net.ask(new CS_GUILD_SIGN(), () => {
      this.showSigned(true)
      const swing = tween(this.bell)
      // Each pass appends a step to the same tween, so the swings follow one another. They take
      // 1.1 seconds in all and end at angle 0.
      for (const [seconds, angle] of SWING) swing.to(seconds, { angle }, { easing: 'quadOut' })
      swing.unTimeScale().start()
    })
  }

  // ---- ways to the other rooms

  openInfo() {
    // The view opens only on the reply, so it does not open on old data.
    app.net.ask(new CS_GUILD_INFO(), () => app.ui.Open('Box', UIID.GuildInfoView, true))
  }

  openBoss() {
    // Nothing opens until the boss list has come.
    if (this.guild.GetGuildBoss()) app.ui.Open('Box', UIID.GuildBoss, true)
  }

  openMembers() {
    app.ui.Open('Box', UIID.GuildMemberView, true)
  }

  openShop() {
    app.ui.Open('Box', UIID.GuildShop, true)
  }

  openDonate() {
    app.ui.Open('Box', UIID.GuildDonate, true)
  }

  openTechnology() {
    app.ui.Open('Box', UIID.GuildTech, true)
  }

  openLog() {
    app.ui.Open('Box', UIID.GuildLog, true)
  }
}
