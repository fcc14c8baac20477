/*
 * Presents one partner, passed in when the view opens. Texts, tint and attribute values are set at
 * once, while the figure is loaded separately and starts its entrance from the callback of
 * `showFigure`. The entrance is a single tween that drops the figure, calls `landed` on impact for
 * sound and light, then squashes and settles it.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { LoadNode } from '@/core/res/loadNode'
import { format } from '@/core/text'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import { Tween, tween } from '@/engine/tween'
import { Attribute, type PartnerData } from '@/partner/partnerData'
import { playEffect } from '@/ui/figures/playEffect'
import { showFigure } from '@/ui/figures/showFigure'
import { fanfare } from '@/ui/reward/fanfare'
import { seeAnew } from '@/ui/sight/taps'
import { UIView } from '@/ui/uiView'
import { SetRaceIcon } from '@/ui/utils/frames'
import { GetSkinConfig } from '@/ui/utils/heads'
import { PartnerQualityColor, partnerTint, QualityText } from '@/ui/utils/quality'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.NewParterView]: [partner: PartnerData]
  }
}

/**
 * The order must match the labels in `values`, which are filled by index; a key without a label
 * there would throw.
 */
const ATTRIBUTES = [Attribute.ATTACK, Attribute.ARMOR, Attribute.HP, Attribute.SPEED]
/** Partners have the upper grades of items. */
const FIRST_GRADE = 3
/**
 * Height above the resting place, y 0, from which the figure falls.
 */
const FALL = 900

/** Introduces a partner who has just joined. */
export class NewPartnerView extends UIView {
  roleLoad!: LoadNode
  /** Light that flashes where the partner lands. */
  landing!: LoadNode
  partnerName!: LocalizationLable
  grade!: LocalizationLable
  jobIcon!: Node
  /** Values in the order of `ATTRIBUTES`. */
  values: LocalizationCurrency[] = []
  /** White parts that take the colour of the partner's grade. */
  tinted: Sprite[] = []

  override onOpen(partner: PartnerData) {
    seeAnew(true)
    const { cid, pet_skin, quality } = partner
    const look = GetSkinConfig(partner)
    const pet = tables.pet.get(cid)!
    logger.info(format('new partner cid is {0} pet skin is {1}', cid, pet_skin))
    for (const sprite of this.tinted) sprite.color = partnerTint(quality)
    this.partnerName.lable!.fill = PartnerQualityColor[quality]
    // Shifts a partner's quality onto the item scale: quality 1 reads entry 1 + 3 = 4. Colours
    // above take the quality unshifted.
    this.grade.SetLangId(QualityText[quality + FIRST_GRADE])
    this.partnerName.Setl10Text(pet.name)
    SetRaceIcon(this.jobIcon, pet.job)
    const model = app.datamodel.Get('Partner')
    ATTRIBUTES.forEach((key, i) => {
      this.values[i].SetAttVal(model.GetAttValue(partner, key))
    })
    // A missing look or one without a model is only logged, and the view stays open with its texts
    // but no figure.
    if (look?.model) showFigure(this.roleLoad, look, () => this.jumpIn())
    else logger.error(format('model is null! pet cid is {0}', cid))
  }

  /** Drops from the sky and is glad to be here. */
  private jumpIn() {
    const { node } = this.roleLoad
    seeAnew(true)
    // An earlier tween on this node would fight the new one over position and scale, so it ends
    // before the start pose is set.
    Tween.stopAll(node)
    node.setPosition(0, FALL)
    // Narrow and tall while falling; the tween turns this into wide and flat on impact, then
    // overshoots slightly before scale 1.
    node.scaleX = 0.9
    node.scaleY = 1.15
    // Impact comes at 0.12 + 0.3 = 0.42, where `landed` runs; the bounce adds 0.07 + 0.12 + 0.1
    // and ends at 0.71.
    tween(node)
      .delay(0.12)
      .to(0.3, { y: 0 }, { easing: 'quadIn' })
      .call(() => this.landed())
      .to(0.07, { scaleX: 1.3, scaleY: 0.7 })
      .to(0.12, { scaleX: 0.92, scaleY: 1.1 })
      .to(0.1, { scaleX: 1, scaleY: 1 })
      .unTimeScale()
      .start()
  }

  private landed() {
    fanfare('find')
    playEffect(this.landing, 'effect/reward', '01')
  }
}
