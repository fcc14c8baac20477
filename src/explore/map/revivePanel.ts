/*
 * Offers to revive one fallen companion. `showRevive` has to come first, as it stores the pet and
 * the count that `revive` works with; the box closes without waiting for the reply.
 */
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Button } from '@/engine/widgets/button'
import { CS_RebornPet, type ExplorePet } from './messages'
import type { PetHead } from './petBar'
import { mostRevivals, revivalPrice } from './rules'

/** Somebody fell, and soup might help. */
export class RevivePanel extends View {
  HeadIcon!: PetHead
  free!: Button
  paid!: Button
  price!: LocalizationCurrency
  uses!: LocalizationLable
  private pet!: ExplorePet
  private used = 0

  showRevive(pet: ExplorePet, used: number) {
    const most = mostRevivals()
    // Keeps the index inside the price list: with three prices and three revivals used, it reads
    // index 2 and shows the last price beside gray buttons.
    const price = revivalPrice(Math.min(used, most - 1))!
    this.pet = pet
    this.used = used
    this.node.active = true
    this.HeadIcon.show(pet)
    this.free.node.active = price <= 0
    this.paid.node.active = price > 0
    this.price.SetCurrencyNum(price)
    this.uses.SetLangId('Explore.次数', used, most)
    for (const button of [this.free, this.paid]) button.gray = used >= most
  }

  hideRevive() {
    this.node.active = false
  }

  revive() {
    // Checked apart from the buttons' look, so no request leaves once the limit is reached.
    if (this.used >= mostRevivals()) return
    app.net.ask(new CS_RebornPet(this.pet.petId))
    this.hideRevive()
  }
}
