import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { GoodItem } from '@/ui/items/goodItem'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { OpenItemInfoBox } from '@/ui/items/openItemInfo'
import { ListItem } from '@/ui/widgets/listItem'
import type { Beckon } from '@/ui/widgets/loops'
import { stamp } from '@/ui/widgets/stamp'

/** A day of a calendar and its gift. */
export interface DayGift {
  day: number
  dropId: number
  state: 'taken' | 'waiting' | 'locked'
  /** Absent where a tap tells about the gift. */
  claim?: () => void
}

const papers = { taken: 'past', waiting: 'now', locked: 'next' }

/** A leaf of a calendar. The one that waits swells: tap me. */
export class GiftLeaf extends ListItem<DayGift> {
  paper!: Sprite
  day!: LocalizationLable
  item!: GoodItem
  check!: Node
  lock!: Node
  reddot!: Node
  beckon!: Beckon
  /** So many rows fill the list, however tall it is. */
  rows = 5
  private shown?: DayGift

  override onEnable() {
    this.grow()
  }

  override update() {
    this.grow()
  }

  show({ day, dropId, state }: DayGift) {
    this.paper.image = `res/ui/atlas/atlas-Television:leaf-${papers[state]}`
    this.day.SetParams(day)
    this.item.setStyle(ITEM_STYLE.NUM)
    this.item.setDropID(dropId)
    this.item.setGray(state === 'taken')
    this.check.active = state === 'taken'
    this.lock.active = state === 'locked'
    this.reddot.active = state === 'waiting'
    this.beckon.enabled = state === 'waiting'
    const isNew = this.shown?.day === day && this.shown.state === 'waiting' && state === 'taken'
    this.shown = this.data
    if (isNew) stamp(this.check)
  }

  tap() {
    const { claim, dropId } = this.data
    if (claim) claim()
    else OpenItemInfoBox(dropId)
  }

  private grow() {
    if (!this.list) return
    const { node, spacing, padding } = this.list
    this.node.height = (node.height - 2 * padding + spacing) / this.rows - spacing
  }
}
