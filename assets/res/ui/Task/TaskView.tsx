/*
 * Lays out the task screen as a fridge: score and milestones on the freezer, tabs below it, and
 * the task lists on the door. Three pages, daily, weekly and achievements, lie stretched over the
 * same area and share the bind pages; the first two come from one helper and differ only in their
 * props. The heights of bar, board and tabs are constants that both the scenery and the pages use,
 * so what a page shows stays on the part of the fridge meant for it.
 */
import { LoadNode } from '@/core/res/loadNode'
import type { Children } from '@/engine/jsx-runtime'
import type { Layout } from '@/engine/layout'
import { BlockInput } from '@/engine/widgets/blockInput'
import { Stretch } from '@/engine/widgets/stretch'
import { AchievementPage } from '@/player/task/achievementPage'
import { ActivityPage, ScorePrize } from '@/player/task/activityPage'
import { TASK_GROUP } from '@/player/task/messages'
import { Achievement, ActivityTask } from '@/player/task/taskLayout'
import { TaskAchievementView } from '@/player/task/taskView'
import { Dweller } from '@/ui/figures/dweller'
import { Badge } from '@/ui/kit/badges'
import { Bar } from '@/ui/kit/bars'
import { GreyButton, PieceButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { Input } from '@/ui/kit/inputs'
import { LangText, LangTitle } from '@/ui/kit/labels'
import { List } from '@/ui/kit/lists'
import { MilestoneBar } from '@/ui/kit/milestones'
import { Fill, Page, Top } from '@/ui/kit/pages'
import { Panel } from '@/ui/kit/panels'
import { Part, Picture, Piece } from '@/ui/kit/pictures'
import { QUIET } from '@/ui/kit/style'
import { Tabs } from '@/ui/kit/tabs'
import { Title } from '@/ui/kit/text'
import { Window } from '@/ui/kit/windows'
import { RedDotConfig } from '@/ui/redDotConfig'
import { RotateAnim } from '@/ui/widgets/loops'

/**
 * The three heights stack from the top: bar 0 to 80, board 80 to 328, tabs 328 to 390.
 */
const BAR = 80
const BOARD = 248
const TABS = 62
/**
 * Upper edge of the door, 80 + 248 + 62 = 390. It follows from the other three, so a change to one
 * of them moves the lists and the door along.
 */
const SHEET = BAR + BOARD + TABS

/**
 * Begins 16 below the tabs, at 406, to leave a margin on the door. The pages differ only in the
 * item template they pass in.
 */
const Tasks = ({ item }: { item: Layout }) => (
  <Fill top={SHEET + 16} bottom={30} side={30}>
    <List bind="TaskList" fill item={item} padding={6} stretch={1.35} />
  </Fill>
)

/**
 * One template for both activity pages; each MilestoneBar there asks for five. Rays, item and
 * check mark share the centre at y = 66, and the first and last of them start inactive, so a prize
 * looks neither ready nor taken until its state is set.
 */
const prize = (
  <ScorePrize name="prize" bind="prizes">
    <Piece
      piece="rays"
      bindNode="canReward"
      y={66}
      w={140}
      h={140}
      active={false}
      use={<RotateAnim duration={9} />}
    />
    <ItemCell bind="goods" y={66} size={82} />
    <Piece piece="check" bindNode="rewardGet" y={66} w={54} h={46} active={false} />
    <Title bind="score" y={-34} w={70} h={26} size={21} />
  </ScorePrize>
)

/** Wobbles keeps the score cool. */
const Freezer = () => (
  <node name="freezer">
    <Part part="Fridge:freezer" />
    <node x={-262} y={-36} scale={1.3}>
      <Piece piece="shadow" w={76} h={18} />
      <LoadNode use={<Dweller who="jelly" />} />
    </node>
  </node>
)

/**
 * What differs between the daily and the weekly page. Only icon, title and children are used in
 * the layout; the other fields pass straight through to ActivityPage.
 */
interface ActivityProps {
  name: string
  group: TASK_GROUP
  badge: string
  /**
   * A language key, like tooEarly below it, not the finished text. The achievement page sets this
   * one but has no tooEarly.
   */
  earned: string
  tooEarly: string
  /**
   * Picture name without its atlas. The board adds atlas-Task: in front, while ActivityTask gets
   * the bare name.
   */
  icon: string
  title: string
  /** What stands in the upper bar. */
  children?: Children
}

/**
 * Taking icon, title and children out first keeps them from reaching ActivityPage with the rest.
 * The children go into the bar at the top instead, above the board, and that bar stays empty if
 * there are none.
 */
const Activity = ({ icon, title, children, ...props }: ActivityProps) => (
  <ActivityPage bind="pages" {...props} use={<Stretch />}>
    <Tasks item={<ActivityTask icon={icon} />} />
    <Top top={BAR} h={BOARD}>
      <Picture icon={`atlas-Task:${icon}`} x={-262} y={-40} w={88} h={88} />
      <LangTitle name="points" bind="score" langId="empty" x={-262} y={-42} w={84} h={48} size={36} />
      <LangTitle langId={title} x={-262} y={-92} w={140} h={28} size={20} />
      <LangTitle langId="Task.DailyDesp2" x={70} y={90} w={440} h={28} size={21} />
      <MilestoneBar bind="progress" count={5} prize={prize} x={78} y={-46} w={484} />
    </Top>
    <Top h={BAR}>{children}</Top>
  </ActivityPage>
)

/**
 * Starts inactive. The three cells share the bind rewards, from left to right at -150, 0 and 150,
 * so there is room for three rewards at most; a fourth needs another cell and a narrower step in
 * the panel of 512.
 */
const NextReward = () => (
  <node bind="nextArchLvReward" active={false}>
    <Window title="Task.NextArcLvReward" bindTitle="Desp" w={560} h={310} onClose="onClickCloseRewardPreview">
      <Panel y={4} w={512} h={170}>
        {[-1, 0, 1].map(place => (
          <ItemCell bind="rewards" x={150 * place} size={104} />
        ))}
      </Panel>
      <LangText langId="Public.EmptyClickClose" y={-112} size={19} fill={QUIET} />
    </Window>
  </node>
)

/**
 * Builds on the same BAR, BOARD and Tasks as the activity pages, so its list begins at the same
 * height, but it has a single progress bar and a reward button in place of the milestones. The
 * progress label lies on the bar, at y = -13 against -14, and must be moved with it. The reward
 * preview is inside this page and is therefore hidden along with it.
 */
const Achievements = () => (
  <AchievementPage
    name="anchievementNode"
    bind="pages"
    group={TASK_GROUP.TG_ACHIEVEMENT}
    badge={RedDotConfig.Achievement()}
    earned="Task.AchieveScoreTip"
    use={<Stretch />}
  >
    <Tasks item={<Achievement />} />
    <Top top={BAR} h={BOARD}>
      <Picture icon="atlas-Icons:medal" x={-262} y={-58} w={100} h={100} />
      <Title bind="archiveLv" x={-262} y={-72} w={70} h={42} size={32} />
      <LangTitle
        bind="arDistanceLabel"
        langId="Task.AchievementDistance"
        x={-6}
        y={34}
        w={340}
        h={32}
        size={23}
      />
      <Bar bind="arProgress" color="yellow" x={-6} y={-14} w={340} h={40} />
      <LangTitle
        bind="arScoreLabel"
        langId="Task.AchievementScoreProg"
        x={-6}
        y={-13}
        w={300}
        h={30}
        size={24}
      />
      <PieceButton
        piece="btn-yellow"
        bind="arcRewardBtn"
        x={252}
        w={140}
        h={140}
        onClick="onClickedAchievementActiveReward"
      >
        <Picture icon="atlas-Icons:gift" y={6} w={96} h={96} />
        <Badge bindNode="reddot" x={60} y={60} />
      </PieceButton>
    </Top>
    <NextReward />
  </AchievementPage>
)

/**
 * The freezer runs from 76 to 406 and the door starts at 386, so they overlap by 20 and the
 * background cannot show between them. The door is given a size of 1 by 1 because Stretch sets the
 * real one, and its BlockInput stops touches from going through it. The tabs and the pages stand
 * in the same order, daily, weekly, achievements; keep it so when adding one. The badge calls run
 * as soon as the module loads, so RedDotConfig must be usable by then.
 */
export default (
  <TaskAchievementView>
    <Page background="Task/kitchen" title="SideBar.task" onBack="Close">
      <Top top={BAR - 4} h={330}>
        <Freezer />
      </Top>
      <Fill top={SHEET - 4} bottom={10}>
        <Part part="Fridge:fridge-door" w={1} h={1} use={[<Stretch left={6} right={6} />, <BlockInput />]} />
        <Part part="Fridge:fridge-handle" x={340} y={120} w={24} h={230} />
      </Fill>
      <Top top={BAR + BOARD} h={TABS}>
        <Tabs
          bind="togContainer"
          w={650}
          onChoose="onToggleTabSelected"
          tabs={[
            { langId: 'Task.DailyTask', badge: RedDotConfig.EveryDayTask() },
            { langId: 'Task.WeeklyTask', badge: RedDotConfig.WeeklyTask() },
            { langId: 'Task.Achievement', badge: RedDotConfig.Achievement() },
          ]}
        />
      </Top>
      <Activity
        name="dailyNode"
        group={TASK_GROUP.TG_DAILY}
        badge={RedDotConfig.EveryDayTask()}
        earned="Task.DailyActiveTip"
        tooEarly="Task.dailyScoreNotEnough"
        icon="g_xiaotubiao06_renwub"
        title="Task.DailyDesp1"
      >
        <Piece piece="clock" x={-22} w={40} h={40} />
        <LangTitle langId="Task.DailyDesp3" align="left" x={6} w={166} h={30} size={21} />
        <GreyButton name="videoBox" x={266} w={162} h={62} onClick="onVideoBoxClicked">
          <Piece piece="video" x={-52} y={4} w={42} h={42} />
          <LangTitle langId="Task.DailyVideo" x={22} y={4} w={98} h={34} size={22} />
        </GreyButton>
      </Activity>
      <Activity
        name="weeklyNode"
        group={TASK_GROUP.TG_WEEKLY}
        badge={RedDotConfig.WeeklyTask()}
        earned="Task.WeeklyActiveTip"
        tooEarly="Task.weekScoreNotEnough"
        icon="g_xiaotubiao06_renwu"
        title="Task.WeeklyDesp1"
      >
        <Input name="scoreEdit" x={230} w={200} digitsOnly active={false} onEnd="onEditEnd" />
      </Activity>
      <Achievements />
    </Page>
  </TaskAchievementView>
)
