/*
 * Places the back button and two entries, ranking and battle pass, on the world boss page.
 */
import { BossPlace } from '@/explore/worldBoss/layout'
import { WorldBossView } from '@/explore/worldBoss/worldBossView'
import { PieceButton } from '@/ui/kit/buttons'
import { Entry } from '@/ui/kit/entries'
import { RedDotConfig } from '@/ui/redDotConfig'

/**
 * The battle pass entry is bound so the view can reach it, and its badge comes from the red dot
 * settings; the entries share x 310 and stand 116 apart.
 */
export default (
  <WorldBossView>
    <BossPlace bind="page">
      <PieceButton name="back" piece="back" x={-316} y={88} w={60} h={60} onClick="Back" />
      <Entry
        name="ranking"
        icon="atlas-Icons:feature_ranking"
        langId="worldboss.排行榜"
        x={310}
        y={-20}
        onClick="onClick_Ranking"
      />
      <Entry
        name="battlePass"
        bindNode="warOrderButton"
        icon="atlas-Icons:feature_pass"
        langId="worldboss.挑战密令"
        badge={RedDotConfig.WorldBossBattlePass()}
        x={310}
        y={-136}
        onClick="onClick_ShowBattlePass"
      />
    </BossPlace>
  </WorldBossView>
)
