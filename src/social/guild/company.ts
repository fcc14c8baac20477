import { tables } from '@/core/app'
import { View } from '@/engine/component'
import type { Dweller } from '@/ui/figures/dweller'
import type { GuildMember } from './messages'

/** How high a drone hovers at somebody's place. */
const HOVERS = 150

/** People of the guild in person: each looks like the partner whose head he wears. The others send their drone. */
export class Company extends View {
  /** From the back to the front, where the first of them stands. */
  places: Dweller[] = []

  show(people: GuildMember[]) {
    const { length } = this.places
    this.places.forEach((place, i) => {
      const somebody = people[length - 1 - i]
      place.node.parent!.active = !!somebody
      if (!somebody) return
      const partner = partnerOf(somebody.head_pic)
      place.action = partner ? 'idel03' : 'idle01'
      place.node.y = partner ? 0 : HOVERS
      place.who = partner ?? 'drone'
    })
  }
}

/** The model of the partner whose portrait this is. Heads may also be the drone's, or a picture from the web. */
function partnerOf(head: string) {
  const id = Number(head)
  const partner = id ? tables.pet.get(id) : undefined
  const skin = partner && tables.pet_skin.get(partner.initSkin)
  return skin && tables.model_stencil.get(skin.model)?.model
}
