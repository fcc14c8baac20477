/*
 * Lets the player fill a pack by choosing one thing for each slot. Opening copies the choices made
 * so far into selectItems, and taps change only that copy while refresh redraws slots, choices and
 * details from it. Confirming sends the copy to the server, one request for each slot, and goes
 * back. Leaving in another way sends nothing.
 */
import type { SelectItem } from '@/activity/messages'
import { CS_SetOptionalGift } from '@/activity/messages'
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { Drop } from '@/net/messages'
import { slotsOf } from '@/ui/activities/offers'
import type { SlotCell } from '@/ui/activities/slotCell'
import type { GoodItem } from '@/ui/items/goodItem'
import { goodsRecord } from '@/ui/items/goodsRecord'
import { ITEM_STYLE } from '@/ui/items/itemStyle'
import { UIView } from '@/ui/uiView'
import { RegClick } from '@/ui/utils/content'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'

const HINT = 'Activity.逐格选取'

interface Choice {
  drop: Drop
  isChosen: boolean
  choose: () => void
}

/** Something that fits into the slot. */
export class ChoiceCell extends ListItem<Choice> {
  item!: GoodItem

  show({ drop, isChosen, choose }: Choice) {
    this.item.setStyle(ITEM_STYLE.NUM | ITEM_STYLE.NAME)
    this.item.SetDropItems([drop], 0, false)
    this.item.selectedNode!.active = isChosen
    RegClick(this.item.node, choose)
  }
}

/** The player fills a pack: one thing for every slot. */
export class ChoiceGiftBox extends UIView {
  title!: LocalizationLable
  slots: SlotCell[] = []
  /** Round the slot that is being filled. */
  frames: Node[] = []
  pluses: Node[] = []
  choices!: List
  itemName!: LocalizationLable
  itemText!: LocalizationLable
  confirm!: Button

  private cid = 0
  private selectItems: SelectItem[] = []
  private current = 0

  /**
   * The pack must have slots and a drop row, and slot must be one of its indexes, as refresh reads
   * the drop there without a check.
   */
  override onOpen(cid: number, slot = 0) {
    this.cid = cid
    this.current = slot
    const pack = tables.activity_buy.get(cid)!
    // Each choice is copied, since choose writes into these objects and the stored ones must stay
    // as they are until the player confirms. Slots without a choice leave no entry.
    this.selectItems = slotsOf(pack)!.flatMap(({ choice }) => (choice ? [{ ...choice }] : []))
    this.title.Setl10Text(pack.name)
    this.refresh()
  }

  /** Choices are kept by the server, one by one. */
  onClick_OK() {
    if (!this.isFull) return tip(HINT)
    for (const { opt_cid, opt_drop_cid } of this.selectItems) {
      app.net.ask(new CS_SetOptionalGift(this.cid, opt_cid, opt_drop_cid))
    }
    this.Back()
  }

  /** What each slot offers. */
  private get drops() {
    return tables.drop_c.get(tables.activity_buy.get(this.cid)!.dropId)!.item
  }

  /**
   * Comparing lengths is enough because choose changes an existing entry instead of adding another
   * for the same slot.
   */
  private get isFull() {
    return this.selectItems.length >= this.drops.length
  }

  private refresh() {
    const { drops, current } = this
    this.slots.forEach((slot, i) => {
      slot.node.active = i < drops.length
      if (i >= drops.length) return
      // Tapping a slot makes it the current one, so a choice made earlier can be replaced.
      const choose = () => {
        this.current = i
        this.refresh()
      }
      slot.showSlot({ drop: drops[i], choice: this.choiceFor(drops[i]), choose })
      this.frames[i].active = i === current
    })
    this.pluses.forEach((plus, i) => {
      // A plus stands between two slots, so there is one fewer: three slots show pluses 0 and 1.
      plus.active = i + 1 < drops.length
    })
    const slot = drops[current]
    const offered = ConfigUtil.get_drop_items([slot])
    // Undefined while the slot is empty; then no cell is marked and the hint takes the place of
    // the details.
    const chosen = this.choiceFor(slot)?.opt_drop_cid
    this.choices.fill(
      ChoiceCell,
      offered.map(drop => ({ drop, isChosen: drop.key === chosen, choose: () => this.choose(drop) })),
    )
    this.showDetail(offered.find(({ key }) => key === chosen))
    // Only the look changes here; onClick_OK checks again and answers with the hint while a slot
    // is empty.
    this.confirm.gray = !this.isFull
  }

  /** Goes on to the next slot, and tells what went into this one. */
  private choose(drop: Drop) {
    const { drops, current } = this
    const opt_drop_cid = drop.key
    const choice = this.choiceFor(drops[current])
    if (choice) choice.opt_drop_cid = opt_drop_cid
    else this.selectItems.push({ opt_cid: drops[current], opt_drop_cid })
    // Wraps round after the last slot: of three, slot 2 leads back to slot 0, whether or not that
    // is filled already.
    this.current = (current + 1) % drops.length
    this.refresh()
    // Has to follow refresh, which has just put the details of the next slot here.
    this.showDetail(drop)
  }

  /**
   * A slot is known by its drop id, not by its index, so the order of selectItems doesn't matter.
   */
  private choiceFor(drop: number) {
    return this.selectItems.find(({ opt_cid }) => opt_cid === drop)
  }

  private showDetail(drop?: Drop) {
    const config = drop && goodsRecord(drop)?.config
    this.itemText.node.active = !!config
    if (!config) return this.itemName.SetLangId(HINT)
    this.itemName.Setl10Text(config.name)
    // Not every goods table has these columns, hence the cast; intro wins over desc.
    const { intro, desc } = config as { intro?: typeof config.name; desc?: typeof config.name }
    this.itemText.Setl10Text(intro ?? desc ?? null)
  }
}
