/*
 * Shows one partner, or nobody, on a place of a line-up. `show` may be called on every redraw: it
 * switches the parts on or off, then `fill` writes the labels and replaces the figure only when
 * its look has changed. `look` carries that memory from call to call, and subclasses read it to
 * learn whether the place is taken.
 */
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Sprite } from '@/engine/pictures/sprite'
import type { PartnerData } from '@/partner/partnerData'
import { showFigure } from '@/ui/figures/showFigure'
import { SetRaceIcon } from '@/ui/utils/frames'
import { GetSkinConfig } from '@/ui/utils/heads'
import { partnerTint } from '@/ui/utils/quality'
import { setSectionName } from '@/ui/utils/sectionName'
import { SetStarText } from '@/ui/utils/stars'
import { popIn } from '@/ui/widgets/motions'

/** What can be seen of a partner. */
export type Standing = Pick<PartnerData, 'cid' | 'lv' | 'star' | 'section' | 'quality' | 'pet_skin'>

/** A place of a line-up with whoever stands there. */
export class SquadPlace extends View {
  /** What an empty place lacks. */
  slotInfo!: Node
  /** Shown while nobody stands there. */
  empty!: Node
  model!: LoadNode
  level!: Label
  job!: Node
  star!: Node
  partnerName!: LocalizationLable
  quality!: Sprite
  /** Of the partner who is shown, 0 for nobody. */
  protected look = 0

  /**
   * Emptying a place resets `look` to 0, so the same partner is loaded and pops in again when he
   * returns.
   */
  show(partner: Standing | null) {
    for (const node of [this.slotInfo, this.quality.node, this.model.node]) node.active = !!partner
    this.empty.active = !partner
    if (partner) this.fill(partner)
    else this.look = 0
  }

  private fill(partner: Standing) {
    const { cid, lv, star, section, quality } = partner
    const { name, job } = tables.pet.get(cid)!
    this.level.text = String(lv)
    SetRaceIcon(this.job, job)
    SetStarText(this.star, star)
    setSectionName(this.partnerName, name, section)
    this.quality.color = partnerTint(quality)
    const look = GetSkinConfig(partner)!
    // Labels and tint are already up to date here. A partner who rises from level 10 to 11 in the
    // same skin gets the new number, but his figure neither reloads nor pops in again.
    if (look.id === this.look) return
    this.look = look.id
    showFigure(this.model, look)
    popIn(this.model.node)
  }
}
