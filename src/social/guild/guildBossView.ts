/*
 * Shows the boss that a guild fights together, with his health, the members' damage and the price
 * of the next fight. Opening asks for the boss, and draw runs when the list message arrives; a
 * change of gold renews only the price part. A challenge goes to the server, and its answer brings
 * the battle, which is played while this page is hidden. Limits and prices come from the guild
 * constants, and the number of fights done from the guild itself.
 */
import { BattleType } from '@/battle/battleResult'
import * as goods from '@/config/goods'
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { Code } from '@/net/codes'
import { askFight, watchFight } from '@/ui/fights'
import { watchItem } from '@/ui/items/watchItem'
import { Jump } from '@/ui/jump'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { GetHeadIcon } from '@/ui/utils/heads'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import type { BossDmgRank } from './messages'
import { CS_CHALLENGE_BOSS, CS_GET_BOSS_LIST, msgID_BossList } from './messages'
import type { PlaceMark } from './placeMark'
import { fightPrice, guildConstants } from './rules'
import { healthText, showBoss } from './showBoss'

/** What a member has done to the boss. */
export class FighterRow extends ListItem<BossDmgRank> {
  place!: PlaceMark
  head!: LoadSpriteAtlas
  fighter!: Label
  damage!: LocalizationCurrency

  show({ head_pic, mem_name, dmg }: BossDmgRank, i: number) {
    // The list is taken in the order of the ranking, so the row's index gives the place.
    this.place.show(i + 1)
    this.head.Url = GetHeadIcon(head_pic)
    this.fighter.text = mem_name
    this.damage.SetCurrencyNum(dmg)
  }
}

/** The ring behind the station, where all members fight the same boss. */
export class GuildBossView extends UIView {
  boss!: LoadNode
  bossName!: LocalizationLable
  health!: ProgressBar
  healthText!: LocalizationCurrency
  ranking!: List
  nobody!: Node
  myPlace!: LocalizationLable
  myDamage!: LocalizationCurrency
  times!: LocalizationCurrency
  free!: Node
  cost!: Node
  price!: LocalizationCurrency
  fightButton!: Button

  private get guild() {
    return app.datamodel.Get('Guild')
  }

  private get player() {
    return app.datamodel.Get('Player')
  }

  override onOpen() {
    // Comes before the listeners and the request, as these are of no use without a guild.
    if (!this.player.HasGuild()) {
      this.Close()
      return Jump.JumpTo(Shortcut.GUILD)
    }
    // The request below has no callback; this listener is what gets the page drawn.
    app.net.hear(msgID_BossList, this.draw, this)
    watchItem(goods.gold, this.showPrice, this)
    app.net.ask(new CS_GET_BOSS_LIST())
  }

  private draw() {
    const boss = this.guild.GetGuildBoss()?.fighting
    // Without a current boss the page keeps what it showed before.
    if (!boss) return
    showBoss(this.boss, boss.cid)
    this.bossName.Setl10Text(tables.legion_boss.get(boss.cid)!.name)
    this.health.progress = boss.hp / boss.mhp
    this.healthText.SetLangId('empty', healthText(boss))
    this.ranking.fill(FighterRow, boss.rank)
    this.nobody.active = !boss.rank.length
    const place = boss.rank.findIndex(({ pid }) => pid === this.player.playerData.pid)
    if (place < 0) this.myPlace.SetLangId('public.NotInRank')
    else this.myPlace.SetLangId('Guild.MyRankNum', place + 1)
    // Whoever isn't ranked has place -1, where the array holds nothing, so his damage shows as 0.
    this.myDamage.SetCurrencyNum(boss.rank[place]?.dmg ?? 0)
    this.showPrice()
  }

  // ---- fighting

  /** Fights of today. */
  private get fights() {
    // Also 0 when there is no guild, which can happen while the page is still open.
    return this.guild.GetMyGuild()?.boss_time ?? 0
  }

  private get most() {
    // bossCost has one entry for each fight allowed, so its length is the limit: four entries make
    // "1/4" after the first fight.
    return guildConstants().bossCost.length
  }

  private showPrice() {
    // The price of the next fight, as the number of fights done is what it's looked up by. A price
    // of 0 swaps the cost for the free sign.
    const price = fightPrice(this.fights)
    this.free.active = price === 0
    this.cost.active = price > 0
    SetGoodNumber(this.price.node, this.player.playerData.tre, price, true)
    this.times.SetProgressNumber(this.fights, this.most)
    this.fightButton.gray = this.fights >= this.most
  }

  onChanllengeBtnClicked() {
    const hasTimes = this.fights < this.most
    // Gold matters only while fights are left, so whoever has used them all hears of that and not
    // of his purse. It also means no price is looked up here beyond the last fight.
    if (hasTimes && this.player.playerData.tre < fightPrice(this.fights)) return tip(String(Code.NoGold))
    if (!hasTimes) return tip('Guild.BossNoTime')
    // The way to the scenery: the boss row names a dupid, and that row in duplication_stencil
    // names the background.
    const { dupid } = tables.legion_boss.get(this.guild.GetGuildBoss()!.fighting.cid)!
    const { background } = tables.duplication_stencil.get(dupid)!
    askFight(new CS_CHALLENGE_BOSS(), async ({ bd }) => {
      // Hidden and not closed, so that the ring can come back once watchFight is through.
      this.node.active = false
      await watchFight(bd, {
        title: 'Guild.Boss',
        battleType: BattleType.GUILD,
        background: `Battle/texture/${background}`,
      })
      // Something else may stand here by now.
      if (app.ui.IsOpen(this.groupName, UIID.GuildBoss)) this.node.active = true
    })
  }

  onBossRewardClicked() {
    app.ui.Open('Box', UIID.GuildBossReward, true)
  }

  onBossHandBookClicked() {
    app.ui.Open('Box', UIID.GuildHandBook, true)
  }
}
