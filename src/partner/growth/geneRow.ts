/*
 * Draws one gene of the ladder with its attribute, the line to its neighbours and the skills it
 * offers. `show` derives the whole look from the step that the tab hands over, and the row sends
 * no requests itself. The tab's tap handlers read the step and the `choice` back from the row that
 * was touched.
 */
import { tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { Attribute } from '@/player/attributes'
import { AttributeIcon } from '@/ui/utils/looks'
import { ListItem } from '@/ui/widgets/listItem'
import {
  type GeneData,
  GetGeneSkill,
  IsGeneCanLvUp,
  IsGeneSkillCanActive,
  IsPartnerGeneSKillActive,
} from '../geneRules'
import type { PartnerData } from '../partnerData'

const { ATTACK, ARMOR, HP, SPEED } = Attribute
/**
 * Names the picture for an attribute; those not listed here get 'resist' in `show`.
 */
const CREATURES: Partial<Record<Attribute, string>> = {
  [ATTACK]: 'attack',
  [ARMOR]: 'armor',
  [HP]: 'hp',
  [SPEED]: 'speed',
}

export interface GeneStep extends GeneData {
  partner: PartnerData
  isFirst: boolean
  isLast: boolean
  /** Badges are for those who fight. */
  hasBadges: boolean
}

/** A gene on its ladder, and the two skills that it may offer. */
export class GeneRow extends ListItem<GeneStep> {
  creature!: Sprite
  sign!: LoadSpriteAtlas
  Num!: LocalizationCurrency
  reddot!: Node
  lv!: LocalizationLable
  top!: Sprite
  bottom!: Sprite
  left!: Sprite
  right!: Sprite
  /** Each with the children "Name" and "reddot". */
  skills: Node[] = []
  names: LocalizationLable[] = []
  skillBadges: Node[] = []

  /**
   * Falsy for a gene that offers no skills, which hides the side lines and both skill buttons.
   */
  get choice() {
    const { quality, job, level } = this.data.geneCfg
    return GetGeneSkill(quality, job, level)
  }

  show({ geneCfg, lvShow, partner, isFirst, isLast, hasBadges }: GeneStep) {
    const { level, petLevel, attTypes, attValues } = geneCfg
    // Genes wake in order, so one number tells the state of the whole ladder: at `gene_level` 5,
    // the genes of levels 1 to 5 are awake.
    const isAwake = partner.gene_level >= level
    const kind = CREATURES[attTypes[0] as Attribute] ?? 'resist'
    this.creature.image = `res/ui/atlas/atlas-Genes:${kind}-${isAwake ? 'awake' : 'asleep'}`
    this.sign.Url = AttributeIcon[attTypes[0]]
    // The stored value is divided by 100 first, so 250 is shown as 2.5 percent.
    this.Num.SetPercent(attValues[0] / 100)
    this.lv.node.parent!.active = lvShow
    this.lv.SetParams(petLevel)
    this.reddot.active = hasBadges && IsGeneCanLvUp(partner, geneCfg)
    this.top.node.active = !isFirst
    this.bottom.node.active = !isLast
    // The upper half leads to the next gene and gets its colour one level later than the rest. At
    // `gene_level` 5, row 5 has a grey upper and a coloured lower half, while row 4 has both
    // coloured.
    this.top.gray = partner.gene_level <= level
    const { choice } = this
    for (const line of [this.left, this.right]) line.node.active = !!choice
    for (const sprite of [
      this.creature,
      this.sign.getComponent(Sprite)!,
      this.bottom,
      this.left,
      this.right,
    ]) {
      sprite.gray = !isAwake
    }
    this.skills.forEach((node, k) => {
      node.active = !!choice
      if (!choice) return
      const skill = choice.skillSelection[k]
      this.names[k].Setl10Text(tables.skill_stencil.get(skill)!.name)
      node.getComponent(Sprite)!.gray = !IsPartnerGeneSKillActive(partner, choice, skill)
      // Asks about the choice and not about one skill, so both badges light together.
      this.skillBadges[k].active = hasBadges && IsGeneSkillCanActive(partner, choice)
    })
  }
}
