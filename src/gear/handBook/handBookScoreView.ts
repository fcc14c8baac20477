import { tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { GoodItem } from '@/ui/items/goodItem'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'
import { nextReward } from './rules'
import { showDrop } from './showDrop'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    /** The last reward that was claimed, and the points since. */
    [UIID.HandBookScoreView]: [claimed: number, points: number]
  }
}

interface Rung {
  /** Points from the very first on. */
  showScore: number
  dropId: number
  isClaimed: boolean
  /** How far up the worm has come here, from 0 to 1. */
  climbed: number
  /** All points so far, where its head is. */
  total?: number
}

/** Where the worm's head fits between two marks. */
const LOWEST = 52
const HIGHEST = 96

/** A reward beside the piece of the ruler that leads to it. */
export class ScoreRung extends ListItem<Rung> {
  trunk!: Node
  cursor!: Node
  total!: LocalizationCurrency
  mark!: LocalizationCurrency
  state!: LocalizationLable
  bkimgDark!: Node
  rewards: GoodItem[] = []

  show({ showScore, dropId, isClaimed, climbed, total }: Rung) {
    const { height } = this.node
    const hasHead = total !== undefined
    const neck = hasHead ? Math.max(LOWEST, Math.min(HIGHEST, height * climbed)) : height * climbed
    this.trunk.height = neck
    this.cursor.active = hasHead
    this.cursor.y = neck - height / 2
    this.total.SetCurrencyNum(total ?? 0)
    this.mark.SetCurrencyNum(showScore)
    this.state.SetLangId(isClaimed ? 'public.Awarded' : 'public.NotRewarded')
    this.bkimgDark.active = !isClaimed
    showDrop(this.rewards, dropId)
  }
}

/** The whole ruler that the bookworm climbs, with a reward at each mark. */
export class HandBookScoreView extends UIView {
  scoreList!: List

  override onOpen(claimed: number, points: number) {
    const rows = tables.pet_score_reward.getDataList()
    const next = Math.min(claimed + 1, rows.length)
    let showScore = 0
    const rungs = rows.map(({ id, score, dropId }): Rung => {
      const before = showScore
      showScore += score
      return {
        showScore,
        dropId,
        isClaimed: id <= claimed,
        climbed: id < next ? 1 : id === next ? Math.min(1, points / nextReward(claimed).score) : 0,
        total: id === next ? points + (id <= claimed ? showScore : before) : undefined,
      }
    })
    this.scoreList.fill(ScoreRung, rungs.reverse())
    this.scoreList.scrollView.scrollToPercentVertical(Math.max(0, claimed - 1) / rows.length, 0.2)
  }
}
