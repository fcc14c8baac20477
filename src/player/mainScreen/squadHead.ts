/*
 * Draws one squad place from the partner in its slot, or as empty. It listens to nothing itself:
 * whoever owns it must call `show` again after a change.
 */
import { app, tables } from '@/core/app'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { RedDotConfig } from '@/ui/redDotConfig'
import { GetSkinConfig } from '@/ui/utils/heads'
import { PartnerQualityImgURL } from '@/ui/utils/quality'

/** One place of the squad. */
export class SquadHead extends View {
  frame!: LoadSpriteAtlas
  portrait!: LoadSpriteAtlas
  level!: Label
  /** What an empty place lacks. */
  filled!: Node
  empty!: Node
  redDot!: Node

  show(slot: number) {
    const partner = app.datamodel.Get('Partner').GetEquipedPartnerBySlot(slot)
    // Set before the early return, so an empty place can carry a badge too.
    this.redDot.active = app.reddot.getAllValue(RedDotConfig.PartnerIndex(slot)) > 0
    this.filled.active = !!partner
    this.empty.active = !partner
    if (!partner) return
    const skin = GetSkinConfig(partner)
    this.frame.Url = PartnerQualityImgURL[partner.quality]
    // Null when there is no skin or no row for its model, so no earlier portrait address stays.
    this.portrait.Url = (skin && tables.model_stencil.get(skin.model)?.icon) ?? null
    this.level.text = String(partner.lv)
  }
}
