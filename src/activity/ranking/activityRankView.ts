import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { CS_ActivityRankInfo } from '@/social/ranking/messages'
import type { Play, PlayShow } from '@/ui/activities/play'
import { GetRewardIndex, RankLine, SetGoodList, TierLine, type Tiers } from '@/ui/activities/rankLine'
import type { GoodItem } from '@/ui/items/goodItem'
import { Jump } from '@/ui/jump'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { ActivityRankType } from '../activityDataModel'

const { ART_RECRUIT, ART_BOX } = ActivityRankType
/** The activity that is ranked. */
const RANKING = 15000

interface Contest {
  type: ActivityRankType
  play: PlayShow
  /** Jumps to where it is done, and to what is sold for it. */
  go: number
  shop: number
  title: string
}

const contest = (
  type: ActivityRankType,
  title: string,
  go: number,
  shop: number,
  play: Omit<PlayShow, 'group'>,
) => ({
  type,
  title,
  go,
  shop,
  play: { group: 20, ...play },
})

export const contests: Contest[] = [
  contest(ART_RECRUIT, 'Activity.RecuitAct', 3, 40, {
    title: 'battleUI001.活动排行榜',
    icon: 'feature_recruit',
    who: 'sven',
    props: ['cup', 'recruit_ticket', 'medal'],
    sky: 0xe8a03a,
  }),
  contest(ART_BOX, 'Activity.OpenBoxAct', 6, 41, {
    title: 'battleUI001.活动排行榜',
    icon: 'chest_gold',
    who: 'bella',
    props: ['cup', 'chest_gold', 'medal'],
    sky: 0x5a9ae0,
  }),
]

/** Who recruits most, who opens most chests, and what that earns. */
export class ActivityRankView extends UIView {
  tickets!: ToggleGroup
  stage!: Play
  ranks!: List
  own!: RankLine
  goLabel!: LocalizationLable
  preview!: Node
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
    if (!this.activity.hasActivityOpenTime(tables.operating_activities.get(RANKING)!.group))
      return this.Close()
    this.stage.clock.ended = () => this.Close()
    this.tickets.toggles[0].setIsCheckedWithoutNotify(true)
    this.show(contests[0])
  }

  onChoose({ node }: Toggle) {
    const next = contests[node.getSiblingIndex()]
    if (next !== this.shown) this.show(next)
  }

  OnJumpClicked() {
    Jump.JumpTo(this.shown.go)
    if (this.shown.type === ART_BOX) this.Close()
  }

  onJumpToBuyGift() {
    Jump.JumpTo(this.shown.shop)
  }

  SetRankRewardShow() {
    const { tiers } = this
    const { rank, award } = this.config
    this.preview.active = true
    this.previewTitle.SetLangId(this.shown.title)
    tiers.fill(
      TierLine,
      rank.map(([from, to], i): [number, number | undefined, number] => [from, to, award[i]]),
    )
    const place = this.activity.GetMyActivityRank(this.shown.type)?.num ?? -1
    const tier = GetRewardIndex(place, this.config)
    if (tier === -1) this.ownPlace.SetLangId('Activity.NoRank')
    else this.ownPlace.SetLangId('empty', place)
    SetGoodList(award[tier] ?? 0, this.ownPrizes)
  }

  onHideRewardShow() {
    this.preview.active = false
  }

  private get config(): Tiers {
    return tables.active_ranking_cfg.getDataList().find(({ ranktype }) => ranktype === this.shown.type)!
  }

  private show(contest: Contest) {
    this.shown = contest
    this.stage.show(contest.play)
    this.goLabel.SetLangId(contest.title)
    app.net.ask(new CS_ActivityRankInfo(contest.type), () => this.showRanks(contest))
  }

  private showRanks({ type }: Contest) {
    if (type !== this.shown.type) return
    const ranks = this.activity.GetActivityRankList(type) ?? []
    this.ranks.fill(
      RankLine,
      ranks.map(({ rankValue, rankBaseInfo }, i) => ({
        type,
        place: i + 1,
        score: rankValue,
        player: rankBaseInfo,
      })),
    )
    const { num, val } = this.activity.GetMyActivityRank(type)!
    this.own.show({ type, place: num, score: val, player: app.datamodel.Get('Player').playerData })
  }
}
