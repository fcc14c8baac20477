import { Stretch } from '@/engine/widgets/stretch'
import { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import { Entry } from '@/ui/kit/entries'
import { BAR } from '@/ui/kit/hubs'
import { OfferList } from '@/ui/kit/offers'
import { OVER_PAGE } from '@/ui/kit/pages'
import { Window } from '@/ui/kit/windows'
import { RedDotConfig } from '@/ui/redDotConfig'
import { ActivityWorldBossComp } from './activityWorldBossComp'
import { BossPlace } from './layout'

/** The boss as a page of an event's hub. */
export const ActivityBoss = ({ groupID }: { groupID: number }) => (
  <ActivityWorldBossComp groupID={groupID} use={<Stretch />}>
    <BossPlace bind="page" bottom={BAR}>
      <Entry
        name="tasks"
        icon="atlas-Icons:feature_tasks"
        langId="Activity.ChallengeTasks"
        badge={RedDotConfig.HeroChallengeDmgTask()}
        x={310}
        y={-20}
        onClick="onClickChallengeTask"
      />
    </BossPlace>
    <node bind="challengeTask" active={false} use={OVER_PAGE}>
      <Window title="Activity.ChallengeTasks" h={900} onClose="onClickCloseChallengeTask">
        <ActivityGroupComp group={groupID} y={-6} w={628} h={800}>
          <OfferList bind="renderList" w={620} />
        </ActivityGroupComp>
      </Window>
    </node>
  </ActivityWorldBossComp>
)
