import { tables } from '@/core/app'
import { View } from '@/engine/component'
import type { Dweller } from '@/ui/figures/dweller'
import type { GuildMember } from './messages'

/** Who has no partner's head. */
const SOMEBODY = 'dot'

/** People of the guild in person: each looks like the partner whose head he wears. */
export class Company extends View {
  /** From the back to the front, where the first of them stands. */
  places: Dweller[] = []

  show(people: GuildMember[]) {
    const { length } = this.places
    this.places.forEach((place, i) => {
      const somebody = people[length - 1 - i]
      place.node.parent!.active = !!somebody
      if (somebody) place.who = figureOf(somebody.head_pic)
    })
  }
}

function figureOf(head: string) {
  const partner = tables.pet.get(Number(head))
  const skin = partner && tables.pet_skin.get(partner.initSkin)
  return (skin && tables.model_stencil.get(skin.model)?.model) || SOMEBODY
}
