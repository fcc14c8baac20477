/*
 * Looks up a medicine's row and its attribute group and hands both to a card, without offering any
 * change.
 */
import { tables } from '@/core/app'
import { bonuses } from '@/gear/attributes'
import type { Medicine } from '@/partner/partnerData'
import { UIView } from '@/ui/uiView'
import type { MedicineCard } from './medicineCard'

/** Tells what somebody else takes. */
export class MedicineInfoView extends UIView {
  medicine!: MedicineCard

  override onOpen({ cid, group }: Medicine) {
    // Takes `mark` as third value, where `MedicineView` takes `attVluesShow`.
    const { attTypes, attValues, mark } = tables.medicine_attr_group.get(group)!
    this.medicine.show(tables.medicine.get(cid)!, bonuses(attTypes, attValues, mark))
  }
}
