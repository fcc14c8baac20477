/*
 * Draws one offer as a row and passes a press on to it. `show` asks `showOffer` for the offer's
 * present look and keeps that answer, so `onPress` acts on what was last drawn and needs `show` to
 * have run before. `show` then hands over to `showContents`, which fills the cells from the
 * offer's slots or its drop, and to `arrange`, which places everything by the number of goods.
 * Nothing here follows changes of the data: the row has to be shown again.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { kit } from '@/ui/kit/style'
import { ListItem } from '@/ui/widgets/listItem'
import { tearOff } from '@/ui/widgets/motions'
import { type Offer, type OfferButton, type OfferShow, showOffer } from './offers'
import type { SlotCell } from './slotCell'

/** In the order of the layout. */
const BUTTONS: OfferButton[] = ['claim', 'buy', 'go', 'wait']

const MARGIN = 14
/** What a heading beside the goods needs. */
const WORDS = 170

/** One row or pack of an activity: what it asks, what it gives, and the button that fits. */
export class OfferRow extends ListItem<Offer> {
  /** Width of the part that is torn off. */
  stub = 0
  paper!: Sprite
  ticket!: Sprite
  actions!: Node
  heading!: LocalizationLable
  bar!: ProgressBar
  progress!: LocalizationLable
  limit!: LocalizationLable
  cells: SlotCell[] = []
  buttons: Button[] = []
  captions: LocalizationLable[] = []
  coin!: LoadSpriteAtlas
  badge!: Node
  done!: Node
  private shown!: OfferShow

  show(offer: Offer) {
    const shown = showOffer(offer)
    this.shown = shown
    const { title, progress, limit, button, badge, cost } = shown
    this.heading.Setl10Text(title)
    this.bar.node.active = !!progress
    if (progress) {
      // `showRow` caps the first number at the goal, so 7 done of 5 arrives as 5 of 5 and fills
      // the bar to 1.
      this.bar.progress = progress[0] / progress[1]
      this.progress.SetParams(...progress)
    }
    this.limit.node.active = !!limit
    if (limit) this.limit.SetLangId(...limit)
    // The index ties the three lists together: `buttons[i]` and `captions[i]` must stand in the
    // order of `BUTTONS`. Every caption gets the same words, but one button at most is visible.
    BUTTONS.forEach((name, i) => {
      this.buttons[i].node.active = name === button
      // Gifts may be claimed one after the other, but nobody buys the next offer in passing.
      if (name === 'buy') this.buttons[i].deed = badge
      this.captions[i].SetLangId(...shown.caption)
    })
    this.coin.node.active = !!cost
    if (cost) this.coin.Url = ConfigUtil.get_icon(cost)
    this.ticket.node.active = !!button
    this.done.active = !button
    this.badge.active = app.reddot.getAllValue(badge) > 0
    this.paper.image = kit(this.badge.active ? 'coupon-on' : 'coupon')
    this.ticket.image = kit(this.badge.active ? 'stub-on' : 'stub')
    this.showContents(shown)
  }

  /**
   * The stub tears and the sound plays at once, without waiting for the server's answer. An offer
   * on `wait` has no `press`, so nothing happens.
   */
  onPress() {
    const { isGift, press } = this.shown
    if (isGift) {
      tearOff(this.ticket.node, this.list!.node.parent!)
      playSound('hit')
    }
    press?.()
  }

  private showContents({ dropId, slots }: OfferShow) {
    const count = tables.drop_c.get(dropId)!.item.length
    // Slots go before plain goods. Cells past the count are only hidden and keep their old
    // contents.
    this.cells.forEach((cell, i) => {
      cell.node.active = i < count
      if (slots?.[i]) cell.showSlot(slots[i])
      else if (i < count) cell.showDrop(dropId, i)
    })
    // Goods beyond the number of cells are not drawn, so they must not take up room either.
    this.arrange(Math.min(count, this.cells.length))
  }

  /** Few goods leave room for the words beside them; else these stand above. */
  private arrange(count: number) {
    const { node, heading, bar, limit, cells, actions, done } = this
    const left = MARGIN - node.width / 2
    const paper = node.width - this.stub
    const step = cells[0].node.width + 8
    // With a paper of 440 and cells of 72, a step is 80. Two goods leave 440 - 28 - 160 - 8 = 244,
    // enough for words beside them; three leave 164, less than `WORDS`, so the heading moves
    // above.
    const room = paper - 2 * MARGIN - count * step - 8
    const isBeside = room >= WORDS
    const words = isBeside ? left + count * step + 8 : left + 4
    cells.forEach((cell, i) => {
      cell.node.setPosition(left + (i + 0.5) * step - 2, isBeside ? 2 : -16)
      cell.node.scale = isBeside ? 1 : 0.92
    })
    heading.node.setContentSize(isBeside ? room : paper - 30, isBeside ? 58 : 30)
    heading.node.setPosition(words, isBeside ? 24 : 44)
    // When the words stand above, bar and limit move over the stub: `left + paper + 2` lies 16
    // units past the paper's right edge.
    const [x, y] = isBeside ? [words, -30] : [left + paper + 2, 44]
    bar.node.setPosition(x + bar.node.width / 2, isBeside ? y : y - 2)
    bar.node.scale = isBeside ? 1 : 0.9
    limit.node.setPosition(x, y)
    actions.y = isBeside ? 2 : -14
    done.y = isBeside ? 0 : -16
    done.scale = isBeside ? 1 : 0.85
  }
}
