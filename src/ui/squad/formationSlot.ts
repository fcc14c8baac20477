import { DragItem } from '@/ui/widgets/dragItem'
import { SquadPlace, type Standing } from './squadPlace'

/** A place from which partners are dragged to others. */
export class FormationSlot extends SquadPlace {
  override show(partner: Standing | null) {
    this.getComponent(DragItem)!.enabled = !!partner
    super.show(partner)
  }

  /** While the partner is dragged. */
  hideInfo() {
    this.slotInfo.active = false
  }

  showInfo() {
    this.slotInfo.active = this.look > 0
  }
}
