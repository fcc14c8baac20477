import { ConfigUtil } from '@/config/config'
import { getOneFloatNumber } from '@/core/numberFormats'
import { LoadNode } from '@/core/res/loadNode'
import type { Layout } from '@/engine/layout'
import { Node } from '@/engine/node'
import { Arrange } from '@/engine/widgets/arrange'
import type { Drop } from '@/net/messages'
import type { ExchangeDrop } from '@/shop/recruit/messages'
import { playEffect } from '@/ui/figures/playEffect'
import { GoodItem } from '@/ui/items/goodItem'
import { goodsRecord, isFragment } from '@/ui/items/goodsRecord'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { OpenItemInfoBox } from '@/ui/items/openItemInfo'
import { RegClick } from '@/ui/utils/content'
import { addCopy } from '@/ui/widgets/template'

/** One thing that the reward box shows. */
export type RewardEntry = Drop | ExchangeDrop

const isExchange = (entry: RewardEntry): entry is ExchangeDrop => 'data' in entry

/** What the player sees of an entry. */
export const dropOf = (entry: RewardEntry) => (isExchange(entry) ? entry.data[0] : entry)

const MOST_IDLE = 40

/**
 * The cells of a reward box; those at rest are used again. Each stands in a node that keeps its place while the
 * cell pops up.
 */
export class RewardCells {
  private idle: Node[] = []
  private used: Node[] = []

  constructor(private template: Layout) {}

  /** Gives the cell. */
  add(entry: RewardEntry, parent: Node) {
    const place = this.idle.shift() ?? new Node('place')
    parent.addChild(place)
    // A row doesn't move the heights that a grid left.
    place.setPosition(0, 0)
    this.used.push(place)
    const cell = place.children[0] ?? addCopy(this.template, place)
    place.setContentSize(cell.width, cell.height)
    parent.getComponent(Arrange)?.updateLayout()
    fill(cell, entry)
    return cell
  }

  takeBack() {
    for (const place of this.used) {
      place.removeFromParent()
      if (this.idle.length < MOST_IDLE) this.idle.push(place)
      else place.destroy()
    }
    this.used = []
  }

  destroy() {
    for (const place of [...this.idle, ...this.used]) place.destroy()
  }
}

function fill(node: Node, entry: RewardEntry) {
  const drop = dropOf(entry)
  const goods = drop && goodsRecord(drop)
  const cell = node.getComponent(GoodItem)
  if (!goods || !cell) return
  const { config } = goods
  const bPartner = ConfigUtil.hasPetConfig(drop.key)
  const percent = isExchange(entry) ? entry.times : 100
  const { NAME, NUM, TIMES, STAR } = ITEM_STYLE
  const hasStars = config.star !== undefined && !bPartner
  cell.setStyle(NAME | NUM | (percent > 100 ? TIMES : 0) | (hasStars ? STAR : 0))
  cell.setData({
    name: config.name,
    num: drop.val,
    icon: ConfigUtil.get_icon(config),
    quality: config.quality,
    bPartner,
    times: getOneFloatNumber(percent / 100),
    cid: drop.key,
    star: hasStars ? config.star : undefined,
    isChip: isFragment(config, drop.typ),
  })
  RegClick(node, () => OpenItemInfoBox(goods, 'NewPartnerBox'))
  burst(node)
}

/** Light breaks out behind the cell. */
function burst(node: Node) {
  const loader = node.getChildByName('effect_ui_boom')?.getComponent(LoadNode)
  if (loader) playEffect(loader, 'effect/reward', '01')
}
