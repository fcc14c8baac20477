/*
 * Shows the invitation page: tabs over one task list, where a tab without a task group shows a
 * ranking instead. updateTaskList is the one switch between the two, and it keeps the chosen tab
 * and its tasks in fields, so that the message listeners and claim can redraw the same page. Tasks
 * come straight from the data model, while the ranking is asked for first and drawn when the
 * answer is there. The prize preview opens over all this and is filled anew at each click.
 */
import { ActivityRankType } from '@/activity/activityDataModel'
import { ActivityGroup } from '@/activity/group'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { sdk } from '@/net/sdk'
import { CS_GET_REWARD, INVITATION_GROUPS, MsgId_TaskInfo, MsgId_TaskUpdate } from '@/player/task/messages'
import type { TaskInfo } from '@/player/task/taskDataModel'
import { CS_ActivityRankInfo } from '@/social/ranking/messages'
import type { GroupClock } from '@/ui/activities/groupClock'
import { GetRewardIndex, RankLine, SetGoodList, TierLine } from '@/ui/activities/rankLine'
import type { GoodItem } from '@/ui/items/goodItem'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { InviteRow } from './inviteRow'
import { CS_InviteFriendInfo } from './messages'

const { ART_INVITE_FRIEND } = ActivityRankType

/** More neighbours: what the player gets for those who come by his link. */
export class InviteFriendView extends UIView {
  /** Activity group of the ranking. */
  inviteGroupID = ActivityGroup.INVITE_RANKING
  toggleContainer!: ToggleGroup
  number!: LocalizationLable
  taskList!: List
  /** All that belongs to the ranking. */
  board!: Node
  prizes!: Node
  ranks!: List
  nobody!: Node
  own!: RankLine
  clock!: GroupClock
  preview!: Node
  prizeClock!: GroupClock
  previewTitle!: LocalizationLable
  tiers!: List
  ownPlace!: LocalizationLable
  ownPrizes: GoodItem[] = []
  private tab = 0
  private tasks: TaskInfo[] = []

  private get activity() {
    return app.datamodel.Get('Activity')
  }

  override onOpen() {
    const isRanked = this.activity.hasActivityOpenTime(this.inviteGroupID)
    const [first, ...others] = this.toggleContainer.toggles
    // The ranking sits on the last toggle, so that one is hidden while the activity has no open
    // time.
    others.at(-1)!.node.active = isRanked
    this.preview.active = false
    this.clock.ended = () => this.Close()
    this.clock.group = isRanked ? this.inviteGroupID : 0
    // Without notice, because the toggle's callback would call updateTaskList, which the next line
    // does anyway.
    first.setIsCheckedWithoutNotify(true)
    this.updateTaskList(0)
    app.net.hear(MsgId_TaskInfo, () => this.updateTaskList(this.tab), this)
    // Redraws the TaskInfo objects already at hand; unlike the listener above, it doesn't fetch
    // the list anew.
    app.net.hear(MsgId_TaskUpdate, () => this.taskList.fill(InviteRow, this.tasks), this)
    app.net.ask(new CS_InviteFriendInfo(), ({ num }) => this.number.SetParams(num))
  }

  override onClose() {
    this.clock.group = 0
  }

  Toggle_Selectd_Callback(_: unknown, index: number) {
    this.updateTaskList(index)
  }

  /** The last tab has no tasks, it shows who brought most. */
  private updateTaskList(tab: number) {
    this.tab = tab
    // A tab without an entry here gives undefined, and that alone makes it the ranking tab.
    const group = INVITATION_GROUPS[tab]
    this.taskList.node.active = !!group
    this.board.active = this.prizes.active = !group
    this.tasks = group ? app.datamodel.Get('Task').GetTasksByGroup(group) : []
    this.taskList.fill(InviteRow, this.tasks)
    // showRanks doesn't touch board.active, so an answer that comes after a change of tab won't
    // bring the board back.
    if (!group) app.net.ask(new CS_ActivityRankInfo(ART_INVITE_FRIEND), () => this.showRanks())
  }

  private showRanks() {
    const ranks = this.activity.GetActivityRankList(ART_INVITE_FRIEND) ?? []
    this.nobody.active = !ranks.length
    this.ranks.fill(
      RankLine,
      ranks.map(({ rankValue, rankBaseInfo }, i) => ({
        type: ART_INVITE_FRIEND,
        place: i + 1,
        score: rankValue,
        player: rankBaseInfo,
      })),
    )
    // Counts on the answer to CS_ActivityRankInfo having come; the reward button makes no such
    // demand and falls back to -1.
    const { num, val } = this.activity.GetMyActivityRank(ART_INVITE_FRIEND)!
    const player = app.datamodel.Get('Player').playerData
    this.own.show({ type: ART_INVITE_FRIEND, place: num, score: val, player })
  }

  share() {
    sdk.Share()
  }

  claim(touch: Touch) {
    const { config, taskData } = InviteRow.of(touch).data
    // A claimed row keeps its button, only gray, so a tap on it ends here without a request.
    if (taskData.rwd === 1) return tip('已领取奖励')
    app.net.ask(new CS_GET_REWARD(config.id), ({ drop }) => {
      showRewards(drop)
      this.updateTaskList(this.tab)
    })
  }

  // ---- what the places pay

  onClickedRankRewardButton() {
    const config = tables.active_ranking_cfg
      .getDataList()
      .find(({ ranktype }) => ranktype === ART_INVITE_FRIEND)!
    const { rank, award } = config
    const place = this.activity.GetMyActivityRank(ART_INVITE_FRIEND)?.num ?? -1
    const tier = GetRewardIndex(place, config)
    this.preview.active = true
    this.prizeClock.group = this.inviteGroupID
    this.previewTitle.Setl10Text(
      tables.operating_activities.get(this.activity.getGroupByOaid(this.inviteGroupID))!.name,
    )
    // rank and award run in parallel: rank[1] = [2, 3] with award[1] = 50 becomes the line [2, 3,
    // 50].
    this.tiers.fill(
      TierLine,
      rank.map(([from, to], i): [number, number | undefined, number] => [from, to, award[i]]),
    )
    if (tier === -1) this.ownPlace.SetLangId('Activity.NoRank')
    else this.ownPlace.SetLangId('empty', place)
    // Without a tier this reads award[-1], which is undefined, so the own prizes are filled from
    // drop 0.
    SetGoodList(award[tier] ?? 0, this.ownPrizes)
  }

  onClickCloseRewardBox() {
    this.preview.active = false
  }
}
