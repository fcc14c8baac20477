/*
 * Asks for a new name, shows whether it is free or what it costs, and sends it once it has passed
 * the checks. Length, odd signs and gold are checked here, then the SDK looks at the words, and
 * the server is asked last. The box closes when the server has agreed; after a refusal it stays
 * open with the text in place.
 */
import * as goods from '@/config/goods'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { gblen } from '@/core/text'
import type { Node } from '@/engine/node'
import type { EditBox } from '@/engine/widgets/editBox'
import { CS_ReName } from '@/net/loginMessages'
import { sdk } from '@/net/sdk'
import { watchItem } from '@/ui/items/watchItem'
import { UIView } from '@/ui/uiView'
import { SetGoodNumber } from '@/ui/utils/amounts'
import { containsEmoji, containsSpecialCharacters, containsWhitespaceOrNewline } from '@/ui/utils/names'
import { tip } from '@/ui/utils/tip'
import { NARROWEST_NAME, namePrice } from './rules'

const isOdd = (name: string) =>
  containsEmoji(name) || containsWhitespaceOrNewline(name) || containsSpecialCharacters(name)

/** Gives the player another name. */
export class ReNameView extends UIView {
  editName!: EditBox
  goldCostLabel!: LocalizationCurrency
  free!: Node
  buy!: Node

  private get role() {
    return app.datamodel.Get('Player').playerData
  }

  override onOpen() {
    this.editName.string = ''
    this.showPrice()
    // The gold may change while the box is open, and the price has to be drawn against the new
    // amount.
    watchItem(goods.gold, this.showPrice, this)
  }

  private showPrice() {
    const cost = this.GetChangeNameCostGoldNum()
    // A free change goes before any price: with `change_name_free` at 1 the price is not asked,
    // whatever `namePrice` gives.
    const isFree = this.role.change_name_free === 1 || cost === 0
    this.free.active = isFree
    this.buy.active = !isFree
    SetGoodNumber(this.goldCostLabel.node, this.role.tre, cost, true)
  }

  onClick_ReName() {
    const name = this.editName.string.trim()
    if (gblen(name) < NARROWEST_NAME) return tip('Change.name.length')
    if (isOdd(name)) return tip('Change.name.Invalid')
    // `buy` is active just when the change is not free, so a free one passes without gold.
    if (this.buy.active && this.role.tre < this.GetChangeNameCostGoldNum()) {
      return tip('Public.NotEnoughItem', new LocalizationParams(tables.currency.get(goods.gold)!.name))
    }
    sdk.MsgCheck(
      name,
      () => this.send(name),
      () => tip('Public.SensitiveWord'),
    )
  }

  private GetChangeNameCostGoldNum() {
    return namePrice(this.role.change_name_times)
  }

  private send(name: string) {
    app.net.ask(new CS_ReName(name), () => {
      // The answer may come after the player has closed the box; going back then would be one step
      // too many.
      if (this.isRunning) this.Back()
    })
  }
}
