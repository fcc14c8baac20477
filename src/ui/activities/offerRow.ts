import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { kit } from '@/ui/kit/style'
import { ListItem } from '@/ui/widgets/listItem'
import { type Offer, type OfferButton, type OfferShow, showOffer } from './offers'
import type { SlotCell } from './slotCell'

/** In the order of the layout. */
const BUTTONS: OfferButton[] = ['claim', 'buy', 'go', 'wait']

/** One row or pack of an activity: what it asks, what it gives, and the button that fits. */
export class OfferRow extends ListItem<Offer> {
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
  private press?: () => void

  show(offer: Offer) {
    const shown = showOffer(offer)
    const { title, progress, limit, button, badge, cost, press } = shown
    this.press = press
    this.heading.Setl10Text(title)
    this.bar.node.active = !!progress
    if (progress) {
      this.bar.progress = progress[0] / progress[1]
      this.progress.SetParams(...progress)
    }
    this.limit.node.active = !!limit
    if (limit) this.limit.SetLangId(...limit)
    BUTTONS.forEach((name, i) => {
      this.buttons[i].node.active = name === button
      this.captions[i].SetLangId(...shown.caption)
    })
    this.coin.node.active = !!cost
    if (cost) this.coin.Url = ConfigUtil.get_icon(cost)
    this.done.active = !button
    this.badge.active = app.reddot.getAllValue(badge) > 0
    this.getComponent(Sprite)!.image = kit(this.badge.active ? 'row-on' : 'row')
    this.showContents(shown)
  }

  onPress() {
    this.press?.()
  }

  private showContents({ dropId, slots }: OfferShow) {
    const count = tables.drop_c.get(dropId)!.item.length
    this.cells.forEach((cell, i) => {
      cell.node.active = i < count
      if (slots?.[i]) cell.showSlot(slots[i])
      else if (i < count) cell.showDrop(dropId, i)
    })
  }
}
