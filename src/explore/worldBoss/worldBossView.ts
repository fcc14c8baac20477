import { app } from '@/core/app'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { OpenRank } from '@/ui/items/openRank'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIView } from '@/ui/uiView'
import type { BossPage } from './bossPage'
import { CS_ChallageWorldBoss, CS_WorldBossInfo } from './messages'

/** The boss of the day, for everybody. */
export class WorldBossView extends UIView {
  page!: BossPage

  override onOpen() {
    this.page.Show({
      askInfo: () => new CS_WorldBossInfo(),
      askFight: () => new CS_ChallageWorldBoss(),
      // Nobody has tried yet today.
      onInfo: ({ times }) => app.reddot.setValue(RedDotConfig.WorldBoss(), Number(times === 0)),
    })
  }

  onClick_Ranking() {
    OpenRank(RANKING_TYPE.RT_WORLD_BOSS)
  }
}
