import { tables } from '@/core/app'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import type { PartnerData, PartnerRace } from '@/partner/partnerData'
import { HeadIcon } from '@/ui/items/headIcon'
import { raceOf } from '@/ui/utils/raceFilter'
import type { DragItem } from '@/ui/widgets/dragItem'
import type { List } from '@/ui/widgets/list'
import type { FormationSlot } from './formationSlot'

/** Who fights, who could, and what a tap does about it. After a change the owner calls `draw`. */
export interface Squad {
  /** By place, null for nobody. */
  places(): (PartnerData | null)[]
  roster(race: PartnerRace | null): PartnerData[]
  onChosen(partner: PartnerData): void
  OnInFormationSlotClicked(place: number): void
  onItemDropped(from: number, to: number): void
  /** Marks somebody of the roster; otherwise those of the formation are marked. */
  showHead?(cell: HeadIcon, partner: PartnerData): void
}

/** A squad on its places, and the roster from which it is chosen. */
export class LineUp extends View {
  /** By place. */
  slots: FormationSlot[] = []
  dragSlots: DragItem[] = []
  /** Whoever is dragged hangs here, in front of everything. */
  dragLayer!: Node
  raceContainer!: ToggleGroup
  heroList!: List
  nobody!: Node
  private squad!: Squad
  private raceFliter: PartnerRace | null = null
  private listed: PartnerData[] = []

  override onLoad() {
    const targetNodes = this.slots.map(({ node }) => node)
    this.dragSlots.forEach((drag, place) => {
      const showInfo = () => this.slots[place].showInfo()
      Object.assign(drag, {
        targetNodes,
        rootView: this.dragLayer,
        onClickItem: () => this.squad.OnInFormationSlotClicked(place),
        onDragStart: () => this.slots[place].hideInfo(),
        onDropItem: (_: Node, target: Node) => this.squad.onItemDropped(place, targetNodes.indexOf(target)),
        onDragEnd: showInfo,
        onDragCancel: showInfo,
      } satisfies Partial<DragItem>)
    })
  }

  /** Begins with the roster of all trades. */
  open(squad: Squad) {
    this.squad = squad
    this.raceFliter = null
    this.raceContainer.toggles[0].setIsCheckedWithoutNotify(true)
    this.draw()
    this.heroList.scrollTo(0)
  }

  draw() {
    this.squad.places().forEach((partner, place) => {
      this.slots[place].show(partner)
    })
    this.listed = this.squad.roster(this.raceFliter)
    this.heroList.fill(HeadIcon, this.listed, (head, partner) => {
      if (this.squad.showHead) this.squad.showHead(head, partner)
      else head.SetHeadIcon(tables.pet.get(partner.cid)!, partner)
    })
    this.nobody.active = !this.listed.length
  }

  onRaceToggleChecked({ node }: Toggle) {
    this.raceFliter = raceOf(node.name)
    this.draw()
    this.heroList.scrollTo(0)
  }

  onHeroListItemClick(_: Node | null, index: number) {
    this.squad.onChosen(this.listed[index])
    // The list marks whoever was tapped; who is chosen only the squad knows.
    this.draw()
  }
}
