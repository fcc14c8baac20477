/*
 * Shows the boss shared by all players: it hands the page its requests, keeps the red dot in step
 * with today's fights, and leads to the battle pass and the ranking.
 */
import { Shortcut } from '@/config/shortcut'
import { app } from '@/core/app'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { sdk } from '@/net/sdk'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { Jump } from '@/ui/jump'
import { OpenRank } from '@/ui/openRank'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIView } from '@/ui/uiView'
import { WAR_ORDER_TYPE } from '@/welfare/rules'
import type { BossPage } from './bossPage'
import { CS_ChallageWorldBoss, CS_WorldBossInfo } from './messages'

/** The boss of the day, for everybody. */
export class WorldBossView extends UIView {
  page!: BossPage

  override onOpen() {
    const isOver = app.datamodel.Get('WelFare').IsWarOrderExpired(WAR_ORDER_TYPE.WOT_BOSS)
    // The pass is offered only while it still runs and payment is available.
    this.page.warOrderButton!.active = !isOver && sdk.isPay()
    this.page.Show({
      askInfo: () => new CS_WorldBossInfo(),
      askFight: () => new CS_ChallageWorldBoss(),
      // Nobody has tried yet today.
      onInfo: ({ times }) => app.reddot.setValue(RedDotConfig.WorldBoss(), Number(times === 0)),
    })
    // The daily reset changes boss and fights, so an open page asks again.
    app.net.hear(MsgID_ZeroUpdate, () => this.page.refresh(), this)
  }

  onClick_ShowBattlePass() {
    Jump.JumpTo(Shortcut.BOSS_PASS)
  }

  onClick_Ranking() {
    OpenRank(RANKING_TYPE.RT_WORLD_BOSS)
  }
}
