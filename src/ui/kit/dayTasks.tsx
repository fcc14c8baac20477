/*
 * Builds the page of an event whose tasks are spread over days: tabs for the days, a row with the
 * overall reward and its progress, and the list of tasks. `ActivityConditionComp` gets the groups
 * and, through the `bind` names, the parts. The three bands follow each other from the top: tabs
 * from 14 to 76, the reward from 82 to 194, the list from 202 down.
 */
import { Stretch } from '@/engine/widgets/stretch'
import { ActivityConditionComp } from '@/ui/activities/activityConditionComp'
import { RedDotConfig } from '@/ui/redDotConfig'
import { Bar } from './bars'
import { Halo, ItemCell } from './cells'
import { LangText } from './labels'
import { ActivityClock, OfferList } from './offers'
import { Fill, Top } from './pages'
import { Piece } from './pictures'
import { Tabs } from './tabs'

/**
 * The order of `groups` is the order of the days: the second becomes tab `day2`, shows the badge
 * of its own group and passes 2, not the index 1, to `onLocked`.
 */
interface DayTasksProps {
  /** Activity groups of each day's tasks, and of the reward for doing them all. */
  groups: number[]
  /**
   * Handed on as it is; the number of tabs depends on `groups` alone.
   */
  conditionGroups: number[]
}

/** Tasks of several days, in all the room of their parent. */
export const DayTasks = ({ groups, conditionGroups }: DayTasksProps) => (
  <ActivityConditionComp groups={groups} conditionGroups={conditionGroups} use={<Stretch />}>
    <Top top={14} h={62}>
      <Tabs
        bind="days"
        w={656}
        onChoose="Toggle_Selectd_Callback"
        tabs={groups.map((group, i) => ({
          name: `day${i + 1}`,
          text: `${i + 1}`,
          badge: RedDotConfig.ActivityGroup(group),
          bindLock: 'locks',
          onLock: ['onLocked', i + 1],
        }))}
      />
    </Top>
    <Top top={82} h={112}>
      <Piece piece="row-on" w={656} h={112} />
      <Halo bindNode="canReward" x={-266} size={84} />
      <ItemCell bind="conditionItem" x={-266} size={84} />
      <Piece piece="check" bindNode="alreadyRewarded" x={-238} y={24} w={56} h={48} />
      <LangText bind="conditionTitle" align="left" x={-204} y={24} w={270} h={34} size={25} />
      <ActivityClock bind="clock" units="^3" x={200} y={24} w={230} />
      <Bar
        bind="conditionProg"
        bindText="conditionCount"
        langId="Pubiic.Prog"
        x={52}
        y={-24}
        w={512}
        h={32}
      />
    </Top>
    <Fill top={202} bottom={12} side={14}>
      <OfferList bind="renderList" w={660} />
    </Fill>
  </ActivityConditionComp>
)
