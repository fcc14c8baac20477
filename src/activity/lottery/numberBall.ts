import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { ListItem } from '@/ui/widgets/listItem'
import type { LotteryBuyInfo } from '../messages'

/** By how many tickets hold a number; none is grey. */
const COLORS = [0x999191, 0x93cc70, 0x1073df, 0x9837e6, 0xff7416, 0xdf4a4a]

/** A number from 0 to 999, or a place that is still free. */
export class NumberBall extends ListItem<LotteryBuyInfo | null> {
  egg!: Node
  num!: LocalizationLable
  ball!: Sprite

  show(number: LotteryBuyInfo | null) {
    this.egg.active = !!number
    if (!number) return
    const { num, count } = number
    this.num.SetLangId('empty', num)
    this.ball.color = COLORS[Math.min(count, COLORS.length - 1)]
  }
}
