import { BossPlace } from '@/explore/worldBoss/layout'
import { WorldBossView } from '@/explore/worldBoss/worldBossView'
import { Entry } from '@/ui/kit/entries'

export default (
  <WorldBossView>
    <BossPlace bind="page">
      <Entry
        name="ranking"
        icon="atlas-Icons:feature_ranking"
        langId="worldboss.排行榜"
        x={310}
        y={-20}
        onClick="onClick_Ranking"
      />
    </BossPlace>
  </WorldBossView>
)
