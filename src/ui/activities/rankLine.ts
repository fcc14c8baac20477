/*
 * Fills the lines of an activity's ranking and of its list of prizes. For a player, the ranking
 * type finds the row of tiers, the place finds the tier, and the tier's award is a drop whose
 * goods go to the cells. `TierLine` is handed its award directly, and both lines end in
 * `SetGoodList`.
 */
import { ActivityRankType } from '@/activity/activityDataModel'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { RankingInfo } from '@/social/ranking/messages'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { kit } from '@/ui/kit/style'
import { UIID } from '@/ui/uiid'
import { GetHeadIcon } from '@/ui/utils/heads'
import { ListItem } from '@/ui/widgets/listItem'

/**
 * `rank` and `award` run in parallel: the index found in one is used in the other. With ranks [1],
 * [2] and [3, 10], place 5 gives index 2, and so the third award.
 */
export type Tiers = TableRecord<'active_ranking_cfg'>

/** The tier of a place, -1 for none. */
export const GetRewardIndex = (place: number, { rank }: Tiers) =>
  rank.findIndex(([from, to = from]) => from <= place && place <= to)

/** Shows what a tier pays; no tier shows nothing. */
export function SetGoodList(dropId: number, cells: GoodItem[]) {
  // A drop without a row counts as 0 goods, which hides all the cells.
  const count = tables.drop_c.find(dropId)?.item.length ?? 0
  cells.forEach((cell, i) => {
    cell.node.active = i < count
    if (i >= count) return
    cell.setStyle(ITEM_STYLE.NUM)
    cell.setDropID(dropId, i)
    cell.setClick(dropId, 'FloatBox', i)
  })
}

/** Somebody's place; -1 for who has none. */
export interface Ranked {
  type: ActivityRankType
  place: number
  score: number
  player: Pick<RankingInfo, 'pid' | 'name' | 'head_pic'>
}

/**
 * A type that gets a ranking needs an entry here and a row in `active_ranking_cfg`, since `show`
 * reads both without a fallback.
 */
const scores: Partial<Record<ActivityRankType, string>> = {
  [ActivityRankType.ART_RECRUIT]: 'Activity.Recruit',
  [ActivityRankType.ART_BOX]: 'Activity.OpenBox',
  [ActivityRankType.ART_INVITE_FRIEND]: 'inviteF.邀请',
}

/** A player in an activity's ranking, with the prize of his place. */
export class RankLine extends ListItem<Ranked> {
  rank!: LocalizationLable
  unranked!: Node
  head!: LoadSpriteAtlas
  player!: LocalizationLable
  score!: LocalizationLable
  prizes: GoodItem[] = []
  /**
   * Whom `openPlayer` shows; set anew by each `show`.
   */
  private pid = 0

  show({ type, place, score, player }: Ranked) {
    const isRanked = place !== -1
    const own = app.datamodel.Get('Player').playerData
    const isOwn = player.pid === own.pid
    this.pid = player.pid
    this.rank.node.active = isRanked
    this.rank.SetLangId('empty', place)
    this.unranked.active = !isRanked
    // The player's own picture comes from his own data, so it is right even where the ranking's
    // entry differs.
    this.head.Url = GetHeadIcon(isOwn ? own.head_pic : player.head_pic)
    this.player.SetLangId('empty', player.name)
    // A score of 0 reads as '--', except for invited friends, where 0 is shown.
    this.score.SetLangId(scores[type]!, score || (type === ActivityRankType.ART_INVITE_FRIEND ? 0 : '--'))
    const tiers = tables.active_ranking_cfg.getDataList().find(({ ranktype }) => ranktype === type)!
    // Place -1 normally matches no tier, so the index is -1, `award[-1]` is undefined and drop 0
    // is asked for.
    SetGoodList(tiers.award[GetRewardIndex(place, tiers)] ?? 0, this.prizes)
    this.getComponent(Sprite)!.image = kit(isOwn ? 'row-on' : 'row')
  }

  openPlayer() {
    app.ui.Open('UserInfo', UIID.UserInfoBox, true, this.pid)
  }
}

/** The places that share a prize. */
export class TierLine extends ListItem<[from: number, to: number | undefined, award: number]> {
  places!: LocalizationLable
  prizes: GoodItem[] = []

  show([from, to, award]: [number, number | undefined, number]) {
    // A tier of one place has no `to` and shows a single number; 4 and 10 go into the text for a
    // range.
    if (to === undefined) this.places.SetLangId('empty', from)
    else this.places.SetLangId('Arena.rankRange', from, to)
    SetGoodList(award, this.prizes)
  }
}
