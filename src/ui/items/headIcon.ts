/*
 * Draws a partner's portrait: frame, face, stars, level, name, trade and formation mark. A
 * partner's record and row are boiled down to plain values, which one detail method paints;
 * callers without a record can use that method directly. The same icon can also show a fragment or
 * an empty place, and the detail method brings back the parts that the empty state hides.
 */
import type { L10n, TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { Sprite } from '@/engine/pictures/sprite'
import type { PartnerData } from '@/partner/partnerData'
import { PLAIN_FRAME, PLUS } from '@/ui/kit/style'
import { GetSkinConfig } from '@/ui/utils/heads'
import { RaceImageURL } from '@/ui/utils/looks'
import { PartnerQualityColor, PartnerQualityImgURL, QualityFragImgURL } from '@/ui/utils/quality'
import { setSectionName } from '@/ui/utils/sectionName'
import { SetStarText } from '@/ui/utils/stars'

/**
 * Multiplied with the picture, this grey darkens the face of a partner who is in the formation.
 */
const IN_FORMATION_TINT = 0xcccccc

/** The portrait of a partner with what tells it from others. */
export class HeadIcon extends View {
  spQuality!: LoadSpriteAtlas
  spIcon!: LoadSpriteAtlas
  jobIcon: LoadSpriteAtlas | null = null
  starLabel!: Node
  labelLv!: Label
  /** Lies behind the level. */
  levelPlate!: Node
  labelName!: LocalizationLable
  /** Tells trade and level. */
  tag!: Node
  /** Lies behind the name. */
  namePlate!: Node
  inFormationNode!: Node
  reddot!: Node
  private informationVisible = true

  get jobNode() {
    return this.jobIcon?.node ?? null
  }

  /** False: the mark of the formation never shows. */
  get InformationVisible() {
    return this.informationVisible
  }

  set InformationVisible(visible: boolean) {
    this.informationVisible = visible
    this.inFormationNode.active = visible
  }

  SetInformation(isInFormation: boolean) {
    // Belonging to the formation isn't enough: a screen that switched the mark off keeps it off
    // through later repaints.
    this.inFormationNode.active = this.informationVisible && isInFormation
  }

  /** Frame and portrait come from the partner's row, the colour of the name from the record. */
  SetHeadIcon(
    pet: TableRecord<'pet'>,
    partner: PartnerData,
    isInFormation = (partner.i ?? -1) > -1,
    isSelected = false,
    hasRedDot?: boolean,
  ) {
    // A partner without a skin or model row gets an empty icon reference, and the rest is still
    // painted.
    const model = GetSkinConfig(partner)?.model
    this.SetHeadIconDetail(
      pet.quality,
      (model !== undefined && tables.model_stencil.get(model)?.icon) || '',
      partner.star,
      partner.lv,
      pet.name,
      isInFormation,
      partner.section,
      pet.job,
    )
    // Has to follow the detail call, which colours the name by the quality of the row; the
    // record's quality has the last word.
    this.paintName(partner.quality)
    const selected = this.node.getChildByName('selected')
    if (selected) selected.active = isSelected
    // Left out, the red dot stays as it is, so that whoever else drives it isn't overruled.
    if (hasRedDot !== undefined) this.reddot.active = hasRedDot
  }

  SetHeadIconDetail(
    quality: number,
    icon: string,
    stars: number,
    level: number | null | undefined,
    name: L10n | null,
    isInFormation: boolean,
    section: number,
    race: number,
  ) {
    this.spQuality.Url = PartnerQualityImgURL[quality]
    this.showPortrait(icon, isInFormation)
    SetStarText(this.starLabel, stars)
    // Level 0 is a level and is shown; only null and undefined hide the label together with its
    // plate.
    const hasLevel = level !== null && level !== undefined
    for (const node of [this.levelPlate, this.labelLv.node]) node.active = hasLevel
    if (hasLevel) this.labelLv.text = String(level)
    setSectionName(this.labelName, name, section)
    this.paintName(quality)
    // Undoes what an empty place hid, since the same icon may be filled afterwards.
    this.tag.active = true
    this.namePlate.opacity = 255
    if (this.jobIcon) this.jobIcon.Url = RaceImageURL[race]
    this.SetInformation(isInFormation)
  }

  /** The fragment from which the partner is made. */
  SetFragHeadIcon(pet: TableRecord<'pet'>) {
    // The first entry of the star-up cost is taken as the id of the fragment's row. Without such a
    // row the icon keeps its old look.
    const fragment = tables.prop_stencil.get(pet.petUpstarcost[0])
    if (fragment) this.SetFragHeadIconDetail(fragment.quality, fragment.icon)
  }

  SetFragHeadIconDetail(quality: number, icon: string) {
    this.spQuality.Url = QualityFragImgURL[quality]
    this.spIcon.Url = icon
  }

  /** A place that waits for somebody. */
  SetEmpty() {
    this.spQuality.Url = PLAIN_FRAME
    // Passing false also takes away the dark tint that a former occupant may have left.
    this.showPortrait(PLUS, false)
    SetStarText(this.starLabel, 0)
    this.labelLv.text = ''
    this.labelName.SetLangId('empty', '')
    this.inFormationNode.active = false
    this.tag.active = false
    this.namePlate.opacity = 0
  }

  private showPortrait(icon: string, isInFormation: boolean) {
    this.spIcon.Url = icon
    const sprite = this.spIcon.getComponent(Sprite)
    // White is the neutral tint and has to be set explicitly, or a reused icon would stay dark.
    if (sprite) sprite.color = isInFormation ? IN_FORMATION_TINT : 0xffffff
  }

  private paintName(quality: number) {
    const label = this.labelName.lable
    // A quality without a colour keeps the present one.
    if (label && PartnerQualityColor[quality]) label.fill = PartnerQualityColor[quality]
  }
}
