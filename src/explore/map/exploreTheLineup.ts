/*
 * Lets the player choose which companions walk along by writing `pos` straight into the pets held
 * by the `ExploreMap` model, so there is no draft copy to discard. `Show` hands this object to the
 * board, which reads `places` and `roster` and reports taps and drops. Those handlers end in
 * `move`, which redraws, except when a full squad turns a companion away. Only `Hide` sends the
 * result.
 */
import { app, tables } from '@/core/app'
import { getSortValue } from '@/core/lists'
import { View } from '@/engine/component'
import { MAX_FORMATION_SLOT, type PartnerData, type PartnerRace } from '@/partner/partnerData'
import type { LineUp, Squad } from '@/ui/squad/lineUp'
import { tip } from '@/ui/utils/tip'
import { CS_LineUpPet, type ExplorePet } from './messages'

/** Companions are shown like partners, without stars. */
const asPartner = ({ petId, cid, lv, section, pos }: ExplorePet) => {
  // The row must exist for each `cid`. Whoever stays out keeps `i` at −1.
  const { quality, initSkin } = tables.pet.get(cid)!
  return { id: petId, cid, lv, section, quality, star: 0, pet_skin: initSkin, i: pos } as PartnerData
}

/** Chooses who of the companions walks along. The server hears of it when the panel closes. */
export class ExploreTheLineup extends View implements Squad {
  lineUp!: LineUp

  private get lineUpPets() {
    return app.datamodel.Get('ExploreMap').exploreMapInfo!.pet
  }

  Show() {
    this.node.active = true
    this.lineUp.open(this)
  }

  Hide() {
    // Only placed companions are listed; one taken out is reported by being absent.
    const pets = this.lineUpPets.filter(({ pos }) => pos >= 0)
    app.net.ask(new CS_LineUpPet(pets.map(({ petId, pos }) => ({ petId, pos }))))
    this.node.active = false
  }

  getThePetOnTheSlot(place: number) {
    return this.lineUpPets.find(({ pos }) => pos === place)
  }

  getEmptySlot() {
    // Gives the lowest free place, or −1 when the squad is full.
    return this.places().indexOf(null)
  }

  /** Those in the squad first, then the best. */
  getListOfPetRaces(filter: PartnerRace | null) {
    const rowOf = ({ cid }: ExplorePet) => tables.pet.get(cid)!
    // `filter` makes a new array, so sorting leaves the model's own order alone.
    return this.lineUpPets
      .filter(pet => !filter || rowOf(pet).job === filter)
      .sort((a, b) =>
        getSortValue([
          { a: a.pos, b: b.pos, p: 5000 },
          { a: rowOf(a).quality, b: rowOf(b).quality, p: 2000 },
          { a: a.ff, b: b.ff, p: 1000 },
          { a: a.cid, b: b.cid, p: 0 },
        ]),
      )
  }

  places() {
    return Array.from({ length: MAX_FORMATION_SLOT }, (_, place) => {
      const pet = this.getThePetOnTheSlot(place)
      return pet ? asPartner(pet) : null
    })
  }

  roster(race: PartnerRace | null) {
    return this.getListOfPetRaces(race).map(asPartner)
  }

  private move(pet: ExplorePet | undefined, pos: number) {
    if (pet) pet.pos = pos
    this.lineUp.draw()
  }

  onItemDropped(from: number, to: number) {
    // Both are looked up before either moves, since a lookup after the first write could find the
    // wrong one. Dropping 0 on 2 gives the pet from 2 place 0, then the other place 2; an empty
    // target just takes the pet.
    const [one, other] = [from, to].map(place => this.getThePetOnTheSlot(place))
    if (other) other.pos = from
    this.move(one, to)
  }

  OnInFormationSlotClicked(place: number) {
    this.move(this.getThePetOnTheSlot(place), -1)
  }

  onChosen({ id }: PartnerData) {
    const pet = this.lineUpPets.find(({ petId }) => petId === id)!
    if (pet.pos >= 0) return this.move(pet, -1)
    const place = this.getEmptySlot()
    if (place < 0) return tip('Formation.FullEquiped')
    this.move(pet, place)
  }
}
