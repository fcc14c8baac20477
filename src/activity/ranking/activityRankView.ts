/*
 * Shows two ranking contests as tabs of one view, with a preview of the prizes for each. `shown`
 * holds the contest in view, and the jumps, the preview and the requests all go by it. Choosing a
 * tab first draws the ranks that the data model already has, then asks the server and draws again
 * on the answer. The view closes at once if the activity is not open, and later when its clock
 * runs out.
 */
import { ActivityGroup } from '@/activity/group'
import { Shortcut } from '@/config/shortcut'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { MsgId_Recheck } from '@/net/messages'
import { CS_ActivityRankInfo } from '@/social/ranking/messages'
import type { GroupClock } from '@/ui/activities/groupClock'
import type { FloatShow, ParadeFloat } from '@/ui/activities/paradeFloat'
import { GetRewardIndex, RankLine, SetGoodList, TierLine, type Tiers } from '@/ui/activities/rankLine'
import type { GoodItem } from '@/ui/items/goodItem'
import { Jump } from '@/ui/jump'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ActivityRankType } from '../activityDataModel'

const { ART_RECRUIT, ART_BOX } = ActivityRankType
/** The activity that is ranked. */
const RANKING = 15000

interface Contest {
  type: ActivityRankType
  float: FloatShow
  /** To where it is done, and to what is sold for it. */
  go: Shortcut
  shop: Shortcut
}

/**
 * Fills in the ranking's activity group, which both contests share.
 */
const contest = (
  type: ActivityRankType,
  go: Shortcut,
  shop: Shortcut,
  float: Omit<FloatShow, 'group'>,
): Contest => ({
  type,
  go,
  shop,
  float: { group: ActivityGroup.RANKING, ...float },
})

/**
 * The order is that of the tabs: `onChoose` takes its index straight from here, and the first one
 * is shown on opening.
 */
export const contests = [
  contest(ART_RECRUIT, Shortcut.RECRUIT, Shortcut.RECRUIT_SHOP, {
    title: 'Activity.RecuitAct',
    icon: 'feature_partners',
    color: 0xf6b83a,
    who: 'sven',
    load: ['cup', 'recruit_ticket', 'medal'],
    wheels: 'wheel',
  }),
  contest(ART_BOX, Shortcut.CHESTS, Shortcut.CHEST_SHOP, {
    title: 'Activity.OpenBoxAct',
    icon: 'chest_open',
    color: 0x5aa4f4,
    who: 'bella',
    load: ['cup', 'chest_gold', 'medal'],
    wheels: 'doughnut',
  }),
]

/** Who recruits most, who opens most chests, and what that earns. */
export class ActivityRankView extends UIView {
  tabs!: ToggleGroup
  parade!: ParadeFloat
  panel!: Sprite
  ranks!: List
  own!: RankLine
  goLabel!: LocalizationLable
  preview!: Node
  prizeClock!: GroupClock
  previewTitle!: LocalizationLable
  tiers!: List
  ownPlace!: LocalizationLable
  ownPrizes: GoodItem[] = []
  private shown = contests[0]

  private get activity() {
    return app.datamodel.Get('Activity')
  }

  override onOpen() {
    this.preview.active = false
    // Comes before the rest, so that a closed activity neither starts the clock nor sends a
    // request.
    if (!this.activity.hasActivityOpenTime(tables.operating_activities.get(RANKING)!.group)) {
      tip('Activity.未开放')
      return this.Close()
    }
    this.parade.clock.ended = () => this.Close()
    // Set without notice, because `onChoose` would skip a contest that is already in `shown`; the
    // next line shows it in any case.
    this.tabs.toggles[0].setIsCheckedWithoutNotify(true)
    this.show(contests[0])
    app.net.hear(MsgId_Recheck, this.ask, this)
  }

  /** When the page wakes up next, its time may be over. */
  override onClose() {
    this.parade.clock.group = 0
  }

  onChoose(_: unknown, index: number) {
    const next = contests[index]
    // Tapping the tab in view neither resets the list nor asks again.
    if (next !== this.shown) this.show(next)
  }

  OnJumpClicked() {
    Jump.JumpTo(this.shown.go)
  }

  onJumpToBuyGift() {
    Jump.JumpTo(this.shown.shop)
  }

  SetRankRewardShow() {
    const { tiers } = this
    const { rank, award } = this.config
    this.preview.active = true
    this.prizeClock.group = this.shown.float.group
    this.previewTitle.SetLangId(this.shown.float.title)
    // `rank` and `award` belong together by index: the range at place i earns the award at place
    // i.
    tiers.fill(
      TierLine,
      rank.map(([from, to], i): [number, number | undefined, number] => [from, to, award[i]]),
    )
    // Without a known rank the place is −1.
    const place = this.activity.GetMyActivityRank(this.shown.type)?.num ?? -1
    const tier = GetRewardIndex(place, this.config)
    if (tier === -1) this.ownPlace.SetLangId('Activity.NoRank')
    else this.ownPlace.SetLangId('empty', place)
    // Outside all tiers the index is −1, `award[-1]` is undefined, and 0 is passed on as the
    // award.
    SetGoodList(award[tier] ?? 0, this.ownPrizes)
  }

  onHideRewardShow() {
    this.preview.active = false
  }

  /**
   * Looked up anew on each use, so it follows `shown`. Each contest's type needs a row in the
   * table, or the callers fail on undefined.
   */
  private get config(): Tiers {
    return tables.active_ranking_cfg.getDataList().find(({ ranktype }) => ranktype === this.shown.type)!
  }

  private show(contest: Contest) {
    // Has to come first, as `showRanks` drops any contest whose type is not the one in `shown`.
    this.shown = contest
    this.panel.color = contest.float.color
    this.parade.show(contest.float, false)
    this.goLabel.SetLangId(contest.float.title)
    this.ranks.openAnew()
    this.showRanks(contest)
    this.ask()
  }

  private ask() {
    const { shown } = this
    // The contest is remembered from when the question was sent. If the player changes from
    // recruits to chests before the answer comes, `showRanks` sees the other type and leaves the
    // page alone.
    app.net.ask(new CS_ActivityRankInfo(shown.type), () => this.showRanks(shown))
  }

  private showRanks({ type }: Contest) {
    if (type !== this.shown.type) return
    const mine = this.activity.GetMyActivityRank(type)
    // Before the first answer nobody can tell who is ranked.
    for (const { node } of [this.ranks, this.own]) node.active = !!mine
    if (!mine) return
    const ranks = this.activity.GetActivityRankList(type) ?? []
    // Places are counted from the order of the list, so the first entry is place 1.
    this.ranks.fill(
      RankLine,
      ranks.map(({ rankValue, rankBaseInfo }, i) => ({
        type,
        place: i + 1,
        score: rankValue,
        player: rankBaseInfo,
      })),
    )
    // The player's own line takes its place from his own record and not from the list, so it does
    // not depend on his being listed.
    this.own.show({ type, place: mine.num, score: mine.val, player: app.datamodel.Get('Player').playerData })
  }
}
