/*
 * Lays out the seven-day event page: a washing line of day toggles above, and below it either the
 * task sheet or the battle pass. A row of toggles is made from DAY_GROUPS, and a choice there goes
 * to chooseDay of the surrounding SevenDayMission. The two tabs at the bottom report to
 * onBottomToggleTabChecked, while the pass node starts inactive, so the page opens with the tasks
 * in sight. Nodes reach the view through their bind names, so a name changed here must change
 * there too.
 */
import { DAY_GROUPS, SevenDayMission } from '@/activity/sevenDays/sevenDayMission'
import { LoadNode } from '@/core/res/loadNode'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Button } from '@/engine/widgets/button'
import { Stretch } from '@/engine/widgets/stretch'
import { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { ActivityGroupComp } from '@/ui/activities/activityGroupComp'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { LangTitle } from '@/ui/kit/labels'
import { ActivityClock, OfferList } from '@/ui/kit/offers'
import { Bottom, Fill, Page, Top } from '@/ui/kit/pages'
import { PassPage } from '@/ui/kit/passes'
import { Part, Piece } from '@/ui/kit/pictures'
import { Tabs } from '@/ui/kit/tabs'
import { Title } from '@/ui/kit/text'
import { RedDotConfig } from '@/ui/redDotConfig'
import { ListFit } from '@/ui/widgets/listFit'
import { SwayAnim } from '@/ui/widgets/loops'
import { WAR_ORDER_TYPE } from '@/welfare/rules'

/**
 * Size of a toggle and of its lock button, so the lock covers the whole touch area of its day.
 * Toggles stand 89.4 apart, which leaves 3.4 between neighbours of width 86.
 */
const DAY = { w: 86, h: 92 }
/**
 * The strip with the rope starts at 204 and is 110 high, so it ends at 314; the task sheet begins
 * 2 below it. Move both together.
 */
const SHEET_TOP = 316

/** A pair of pants on the line for every day; the golden one is for the whole week. */
const Day = ({ day }: { day: number }) => {
  // Index 0 stands for the whole week and is falsy, so it takes Laundry:pants-7, while index 3
  // takes Laundry:pants-3.
  const pants = `Laundry:pants-${day || 7}`
  // Index 0 lands at x -313 and index 3 at -44.8. The swing lasts 1.5 for index 0 and 1.8 for
  // index 3, so neighbours drift out of step. The week toggle gets no lock, so nothing bound as
  // locks stands for index 0; the click passes the day itself.
  return (
    <Toggle name={`day${day}`} x={-313 + day * 89.4} y={0} {...DAY} checkMark="@on">
      <node name="on">
        <Piece piece="glow-gold" y={-8} w={170} h={170} />
      </node>
      <node use={<SwayAnim duration={1.5 + day * 0.1} swing={2} />}>
        <Part part={pants} w={DAY.w} h={DAY.h * 0.84} />
        {day ? (
          <Title text={String(day)} y={-10} w={72} h={40} size={34} />
        ) : (
          <LangTitle langId="Activity.整周" y={-10} w={72} h={30} size={23} />
        )}
      </node>
      <Badge path={RedDotConfig.ActivityGroup(DAY_GROUPS[day])} x={34} y={32} />
      {day ? (
        <Button bindNode="locks" {...DAY} onClick={['OnLockBtnClicked', day]}>
          <Piece piece="lock" y={-8} w={42} h={49} />
        </Button>
      ) : null}
    </Toggle>
  )
}

/**
 * The size of 1 by 1 is just a start, as Stretch fits the sheet to its parent with 14 free at the
 * left and right. BlockInput keeps touches on the linen from reaching the day toggles behind it.
 */
const SheetOfLinen = () => (
  <Part part="Laundry:linen" w={1} h={1} use={[<Stretch left={14} right={14} />, <BlockInput />]} />
)

/**
 * The pass comes after the rope and the tasks, so it is drawn over them: its area starts at 96,
 * above the rope at 204. Both sheets end 90 above the lower edge, which clears the 76 high tabs by
 * 14.
 */
export default (
  <SevenDayMission>
    <Page background="Activity/yard" stands="bottom" title="battleUI001.七日求生" onBack="Close">
      <Top top={80} h={150} bindNode="hosts">
        <node x={-120} y={-100} scale={1.5}>
          <LoadNode use={<Dweller who="washer" />} />
        </node>
        <node x={130} y={-100} scaleX={-1.5} scaleY={1.5}>
          <LoadNode use={<Dweller who="mabel" />} />
        </node>
      </Top>
      <Top top={204} h={110}>
        <Part part="Laundry:rope" y={40} w={720} h={40} />
        <ToggleGroup bind="days" onChoose="chooseDay">
          {DAY_GROUPS.map((_, day) => (
            <Day day={day} />
          ))}
        </ToggleGroup>
      </Top>
      <ActivityGroupComp bind="tasks" name="tasks" use={<Stretch />}>
        <Fill top={SHEET_TOP} bottom={90}>
          <Part part="Laundry:linen" w={692} h={1} use={[<ListFit margin={96} />, <BlockInput />]}>
            <Fill top={74} bottom={16} side={12}>
              <OfferList bind="renderList" w={668} />
            </Fill>
          </Part>
        </Fill>
        <Top h={80}>
          <ActivityClock bind="clock" x={220} units="^3" w={240} />
        </Top>
      </ActivityGroupComp>
      <node bind="pass" active={false} use={<Stretch />}>
        <Fill top={96} bottom={90}>
          <SheetOfLinen />
          <Fill top={66} bottom={8} side={22}>
            <PassPage name="warOrder" warOrderType={WAR_ORDER_TYPE.WOT_SEVENDAY} hasLevels sellsLevels />
          </Fill>
        </Fill>
      </node>
      <Bottom h={76}>
        <Tabs
          bind="bottomTabs"
          w={640}
          h={76}
          onChoose="onBottomToggleTabChecked"
          tabs={[
            { name: 'missions', langId: 'Activity.七日任务', badge: RedDotConfig.SevenDayMission() },
            { name: 'battlePass', langId: 'Activity.七日战令', badge: RedDotConfig.SevenDayWarOrder() },
          ]}
        />
      </Bottom>
    </Page>
  </SevenDayMission>
)
