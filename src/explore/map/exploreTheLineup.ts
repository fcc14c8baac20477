import { app, tables } from '@/core/app'
import { getSortValue } from '@/core/lists'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import type { PartnerData, PartnerRace } from '@/partner/partnerData'
import { HeadIcon } from '@/ui/items/headIcon'
import type { FormationSlot } from '@/ui/squad/formationSlot'
import { raceOf } from '@/ui/utils/raceFilter'
import { tip } from '@/ui/utils/tip'
import type { dragItem } from '@/ui/widgets/dragItem'
import type { List } from '@/ui/widgets/list'
import { CS_LineUpPet, type ExplorePet } from './messages'

/** Companions are shown like partners, without stars. */
const asPartner = ({ cid, lv, section, pos }: ExplorePet) => {
  const { quality, initSkin } = tables.pet.get(cid)!
  return { cid, lv, section, quality, star: 0, pet_skin: initSkin, i: pos } as PartnerData
}

/** Chooses who of the companions walks along. The server hears of it when the panel closes. */
export class ExploreTheLineup extends View {
  slots: FormationSlot[] = []
  dragSlots: dragItem[] = []
  dragLayer!: Node
  heroList!: List
  raceContainer!: ToggleGroup
  private raceFliter: PartnerRace | null = null
  private listed: ExplorePet[] = []

  private get lineUpPets() {
    return app.datamodel.Get('ExploreMap').exploreMapInfo!.pet
  }

  override onLoad() {
    const targetNodes = this.slots.map(({ node }) => node)
    this.dragSlots.forEach((drag, place) => {
      const showInfo = () => this.slots[place].showInfo()
      Object.assign(drag, {
        targetNodes,
        rootView: this.dragLayer,
        onClickItem: () => this.move(this.getThePetOnTheSlot(place), -1),
        onDragStart: () => this.slots[place].hideInfo(),
        onDropItem: (_: Node, target: Node) => this.onItemDropped(place, targetNodes.indexOf(target)),
        onDragEnd: showInfo,
        onDragCancel: showInfo,
      } satisfies Partial<dragItem>)
    })
  }

  Show() {
    this.node.active = true
    this.raceFliter = null
    this.raceContainer.toggles[0].setIsCheckedWithoutNotify(true)
    this.refresh()
  }

  Hide() {
    const pets = this.lineUpPets.filter(({ pos }) => pos >= 0)
    app.net.ask(new CS_LineUpPet(pets.map(({ petId, pos }) => ({ petId, pos }))))
    this.node.active = false
  }

  getThePetOnTheSlot(place: number) {
    return this.lineUpPets.find(({ pos }) => pos === place)
  }

  getEmptySlot() {
    return this.slots.findIndex((_, place) => !this.getThePetOnTheSlot(place))
  }

  /** Those in the squad first, then the best. */
  getListOfPetRaces(filter: PartnerRace | null) {
    const rowOf = ({ cid }: ExplorePet) => tables.pet.get(cid)!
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

  private refresh() {
    this.slots.forEach((slot, place) => {
      const pet = this.getThePetOnTheSlot(place)
      slot.show(pet ? asPartner(pet) : null)
    })
    this.listed = this.getListOfPetRaces(this.raceFliter)
    this.heroList.numItems = this.listed.length
  }

  private move(pet: ExplorePet | undefined, pos: number) {
    if (pet) pet.pos = pos
    this.refresh()
  }

  private onItemDropped(from: number, to: number) {
    const [one, other] = [from, to].map(place => this.getThePetOnTheSlot(place))
    if (other) other.pos = from
    this.move(one, to)
  }

  onHeroListRender(cell: Node, index: number) {
    const pet = this.listed[index]
    cell.getComponent(HeadIcon)!.SetHeadIcon(tables.pet.get(pet.cid)!, asPartner(pet))
  }

  onHeroListItemClick(_: Node | null, index: number) {
    const pet = this.listed[index]
    if (pet.pos >= 0) return this.move(pet, -1)
    const place = this.getEmptySlot()
    if (place < 0) return tip('Formation.FullEquiped')
    this.move(pet, place)
  }

  onRaceToggleChecked({ node }: Toggle) {
    this.raceFliter = raceOf(node.name)
    this.refresh()
  }
}
