/*
 * Draws a partner's gear, medicine and relic into slots, without any handling of taps. Each slot
 * goes through fill, which chooses between the picture of what is worn and the picture of an empty
 * place.
 */
import { tables } from '@/core/app'
import { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { SetChildSprite, SetSprite } from '@/ui/utils/content'
import { EquipQualityBkImg, ItemQualityBKImg } from '@/ui/utils/quality'
import type { PartnerData } from '../partnerData'

/** What a partner wears, beside his figure. */
export class GearSlots extends View {
  /** By part; slots have the children "frame", "icon" and "level". */
  pieces: Node[] = []
  medicine!: Node
  relic!: Node

  show({ equi, medicine, holy }: PartnerData) {
    for (const { cid, lv } of equi) {
      // Parts count from 1, so part 1 goes into pieces[0].
      const { part, icon, quality } = tables.equipment.get(cid)!
      fill(this.pieces[part - 1], EquipQualityBkImg[quality], icon)
      this.pieces[part - 1].getChildByPathComponent('level', LocalizationLable)!.SetParams(lv)
    }
    const pill = medicine ? tables.medicine.get(medicine.cid) : undefined
    // Without medicine the frame is that of quality 1 and the icon is undefined, which makes fill
    // show the empty slot.
    fill(this.medicine, ItemQualityBKImg[pill?.quality ?? 1], pill?.icon)
    const relic = holy ? tables.holy.get(holy) : undefined
    fill(this.relic, ItemQualityBKImg[relic?.quality ?? 1], relic?.icon)
  }
}

/** An empty slot shows what belongs there, see-through. */
function fill(slot: Node, frame: string, icon?: string) {
  SetSprite(slot.getChildByName('frame'), frame)
  if (icon) SetChildSprite(slot, 'icon', icon)
  // The old picture may remain in the node, so it is hidden. Exactly one of "icon" and "empty" is
  // active afterwards.
  slot.getChildByName('icon')!.active = !!icon
  slot.getChildByName('empty')!.active = !icon
}
