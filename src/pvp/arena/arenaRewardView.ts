/*
 * Shows the prizes for one period and one group, together with what the player's own rank earns.
 * `Show` picks the starting tabs, and the tab handlers change `period` or `group`; all of them end
 * in `SetRewardShow`, which redraws the whole panel from these two fields. The countdown follows
 * the period and is stopped on hiding.
 */
import { ConfigUtil } from '@/config/config'
import { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import type { Drop } from '@/net/messages'
import { GoodItem } from '@/ui/items/goodItem'
import type { Countdown } from '@/ui/widgets/countdown'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { ARENA_GROUP } from './arenaDataModel'
import { type ArenaKind, ArenaPeriod } from './kind'

interface Prize {
  start: number
  over: number
  drops: Drop[]
}

/** What a range of ranks gets. */
export class PrizeRow extends ListItem<Prize> {
  rankingNum!: LocalizationLable
  rangeLabel!: LocalizationLable
  RewardLayout!: List

  show({ start, over, drops }: Prize) {
    // A single rank and a range have separate labels. Both get their text, but just one is
    // visible: 1 to 1 uses `rankingNum`, 4 to 10 uses `rangeLabel`.
    const isSingle = start === over
    this.rankingNum.node.active = isSingle
    this.rangeLabel.node.active = !isSingle
    this.rankingNum.SetLangId('empty', start)
    this.rangeLabel.SetParams(start, over)
    this.RewardLayout.fill(GoodItem, drops)
  }
}

/** The prizes of a day and of a season, for each group. */
export class ArenaRewardView extends View {
  rewardTypeTogContainer!: ToggleGroup
  groupTogContainer!: ToggleGroup
  /** Marks the player's group among the tabs. */
  marks: Node[] = []
  RewardList!: List
  /** The player's own prize. */
  myReward!: Node
  rewardDesp!: LocalizationLable
  RewardFather!: List
  rankingNum!: LocalizationLable
  TimeLabel!: Countdown
  private kind!: ArenaKind
  private period = ArenaPeriod.ART_DAILY
  private group = 0

  Show(kind: ArenaKind) {
    this.kind = kind
    this.node.active = true
    const own = kind.group()
    this.period = ArenaPeriod.ART_DAILY
    // Without a group of his own the player sees this one first. The marks below compare with
    // `own`, so 0 marks no tab.
    this.group = own || ARENA_GROUP.AG_FOOL_BIRD
    // The toggles are set without notice, so the tab handlers stay quiet and the panel is drawn
    // once, at the end. The group tabs may be absent, hence the optional access.
    this.rewardTypeTogContainer.toggles[0].setIsCheckedWithoutNotify(true)
    this.groupTogContainer.toggles[this.group - 1]?.setIsCheckedWithoutNotify(true)
    this.marks.forEach((mark, i) => {
      mark.active = i + 1 === own
    })
    this.SetRewardShow()
  }

  Hide() {
    this.TimeLabel.stop()
    this.node.active = false
  }

  onSectionTabSelected(_: unknown, index: number) {
    // Tabs count from 0 and periods from 1: tab 0 is `ART_DAILY`, tab 1 is `ART_SEASON`. The order
    // of the tabs must follow the enum.
    this.period = index + 1
    this.SetRewardShow()
  }

  onGroupTabSelected(_: unknown, index: number) {
    this.group = index + 1
    this.SetRewardShow()
  }

  private SetRewardShow() {
    const { kind, period, group } = this
    const prizes = kind.prizes(period, group).map(({ start, over, boxShow }) => ({
      start,
      over,
      drops: ConfigUtil.get_drop_items(boxShow),
    }))
    this.RewardList.fill(PrizeRow, prizes)
    // Compares with the real group, not the one chosen at opening, so somebody without a group
    // gets no prize of his own shown.
    const isOwn = kind.group() === group
    this.myReward.active = isOwn
    if (isOwn) this.showOwn(prizes)
    this.countDown()
  }

  private showOwn(prizes: Prize[]) {
    const idx = this.kind.me()?.idx ?? 0
    // Both ends of a range belong to it. With ranges 1 to 1 and 2 to 5, rank 4 finds the second,
    // while rank 9 finds none and gets the text for no reward with an empty list.
    const prize = prizes.find(({ start, over }) => idx >= start && idx <= over)
    const isDaily = this.period === ArenaPeriod.ART_DAILY
    const heading = isDaily ? 'Arena.selfRewardDaily' : 'Arena.selfRewardSeason'
    this.rewardDesp.SetLangId(idx > 0 && !prize ? 'Arena.noReward' : heading)
    if (idx > 0) this.rankingNum.SetLangId('public.RankNum', idx)
    else this.rankingNum.SetLangId('Arena.noRank')
    this.RewardFather.fill(GoodItem, prize?.drops ?? [])
  }

  private countDown() {
    const { kind, TimeLabel } = this
    const isDaily = this.period === ArenaPeriod.ART_DAILY
    const label = TimeLabel.getComponent(LocalizationLable)!
    label.SetLangId('Arena.RewardCD', '')
    // The callback keeps the `isDaily` of this call, so the closing text fits the period whose end
    // was awaited.
    TimeLabel.until(isDaily ? kind.dayEnd() : kind.seasonEnd(), () =>
      label.SetLangId(isDaily ? 'Arena.todayCompleted' : 'Arena.seaonCompleted'),
    )
  }
}
