/*
 * Draws a partner at its peak from table data alone, so the player need not own it. Level, stars
 * and section come from the limits in the partner rules, the last two by quality. The attributes
 * aren't calculated here but read ready-made from `handbookShow`.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import { maxPartnerLevel, maxSection, maxStar } from '@/partner/rules'
import { GetPartnerSkills } from '@/partner/skills'
import type { SkillButton } from '@/ui/growth/skillButton'
import { UIView } from '@/ui/uiView'
import { showEach } from '@/ui/utils/content'
import { GetSkinConfig } from '@/ui/utils/heads'
import { RaceImageURL, RaceText } from '@/ui/utils/looks'
import type { Poster } from './poster'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    /** In a certain look: a row of `model_stencil`. */
    [UIID.HandBookPartnerView]: [pet: TableRecord<'pet'>, model?: number]
  }
}

const GOLD = 4

/** Shows what becomes of a partner with all levels, stars and breakthroughs, but without gear. */
export class HandBookPartnerView extends UIView {
  poster!: Poster
  goldMark!: Node
  RaceIcon!: LoadSpriteAtlas
  SpecializationNode!: LocalizationLable
  LvNode!: LocalizationLable
  FFNode!: LocalizationCurrency
  attakNode!: LocalizationCurrency
  hpNode!: LocalizationCurrency
  defendNode!: LocalizationCurrency
  speedNode!: LocalizationCurrency
  SkillRoot: SkillButton[] = []

  override onOpen(pet: TableRecord<'pet'>, model?: number) {
    const { id, name, quality, job, initSkin, handbookShow } = pet
    const look = GetSkinConfig(id)!
    // Only the model is swapped; the rest of the look stays the partner's own. A model that is
    // left out, 0 or without a row in `model_stencil` falls back to the usual look.
    this.poster.show(
      model && tables.model_stencil.get(model) ? { ...look, model } : look,
      name,
      quality,
      maxStar(quality),
    )
    this.goldMark.active = quality === GOLD
    this.RaceIcon.Url = RaceImageURL[job]
    this.SpecializationNode.SetLangId(RaceText[job])
    this.LvNode.SetParams(maxPartnerLevel())

    // The meaning lies in the position alone: force stands last in the column though it is shown
    // first.
    const [attack, hp, defence, speed, force] = handbookShow
    this.FFNode.SetFF(force)
    this.attakNode.SetAttVal(attack)
    this.hpNode.SetAttVal(hp)
    this.defendNode.SetAttVal(defence)
    this.speedNode.SetAttVal(speed)
    // The skills go by the initial skin, even when the poster shows another model.
    showEach(this.SkillRoot, GetPartnerSkills({ cid: id, section: maxSection(quality), pet_skin: initSkin }))
  }
}
