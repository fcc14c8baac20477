import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Toggle } from '@/engine/widgets/toggle'
import type { PartnerData } from '@/partner/partnerData'
import type { PartnerStage } from '@/ui/figures/partnerStage'
import { GetSkinConfig } from '@/ui/utils/heads'
import { namePartner } from '@/ui/utils/sectionName'

/** A partner of the formation in a small package on the shelf. */
export class ToyBox extends View {
  stage!: PartnerStage
  label!: LocalizationLable
  redDot!: Node

  /** An empty slot leaves a gap on the shelf. */
  show(partner: PartnerData | null, isChosen: boolean) {
    this.node.active = !!partner
    if (!partner) return
    this.getComponent(Toggle)!.setIsCheckedWithoutNotify(isChosen)
    this.stage.show(GetSkinConfig(partner)!)
    namePartner(this.label, partner)
  }
}
