/*
 * Shows a partner's genes as a ladder and sends the requests that wake genes and choose skills. A
 * tap fills the bubble and gives it a callback; when its button is pressed, that callback either
 * explains a refusal in a tip or goes on to `ask`. A successful reply closes the bubble, draws the
 * tab again with the arguments stored by `show`, and then emits `onWake`. So `show` has to run
 * before a gene or skill is tapped.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { Handlers } from '@/engine/handlers'
import type { Touch } from '@/engine/touch'
import type { Id, SC_Base } from '@/net/messages'
import { UIID } from '@/ui/uiid'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import {
  type GeneData,
  GetGeneSkill,
  genesOf,
  IsGeneSkillCanActive,
  IsPartnerGeneCanLvUp,
  IsPartnerGeneSKillActive,
} from '../geneRules'
import { AttributeViewMode } from '../info/attributeViewMode'
import { CS_GENE_LVUP, CS_GENE_SKILL_CHANGE, CS_GENE_SKILL_UP } from '../messages'
import type { PartnerData } from '../partnerData'
import type { GeneBox } from './geneBox'
import { GeneRow, type GeneStep } from './geneRow'
import { GrowthTab } from './growthTab'

/** Goods of the purchase box. */
const CELLS = 1300409
const VIRUSES = 1300410

/** Finds genes that let him choose a skill now. */
const hasSkillFor =
  (partner: PartnerData) =>
  ({ geneCfg: { quality, job, level } }: GeneData) => {
    const choice = GetGeneSkill(quality, job, level)
    return !!choice && IsGeneSkillCanActive(partner, choice)
  }

/** The genes of a partner, which he wakes one after another. */
export class GeneTab extends GrowthTab {
  geneList!: List
  geneActiveBox!: GeneBox
  /**
   * Emitted for a chosen or changed skill as well as for a woken gene, since all of them go
   * through `ask`.
   */
  readonly onWake = new Handlers()
  private partner!: PartnerData
  private isOwn = false
  private ofSquad = false
  /** What the list was scrolled to. */
  private place = ''

  show(partner: PartnerData, isOwn: boolean, ofSquad: boolean) {
    this.partner = partner
    this.isOwn = isOwn
    this.ofSquad = ofSquad
    const genes = genesOf(partner)
    const steps = genes.map(
      (gene, i): GeneStep => ({
        ...gene,
        partner,
        isFirst: i === 0,
        isLast: i === genes.length - 1,
        hasBadges: ofSquad,
      }),
    )
    // Filled even when the place stays the same, so that colours and badges follow each change.
    this.geneList.fill(GeneRow, steps)
    // A refresh that alters neither the partner nor his gene level, such as goods arriving, leaves
    // the scroll position and an open bubble alone.
    const place = `${partner.id} ${partner.gene_level}`
    if (place === this.place) return
    this.place = place
    this.geneActiveBox.onHideGeneActiveBox()
    const waiting = ofSquad && !IsPartnerGeneCanLvUp(partner) ? genes.findIndex(hasSkillFor(partner)) : -1
    // The ladder starts with the highest gene. With 100 genes and `gene_level` 40, the index is
    // 100 - 40 - 1 = 59, the row of level 41, which wakes next. At level 100 the sum would be -1
    // and is held at 0.
    this.geneList.scrollTo(waiting < 0 ? Math.max(0, genes.length - partner.gene_level - 1) : waiting)
  }

  /** Whoever comes back finds the next gene, or a skill that waits while no gene can wake. */
  override onEnable() {
    this.place = ''
  }

  // ---- genes

  openGene(touch: Touch) {
    const { geneCfg } = GeneRow.of(touch).data
    const { partner, isOwn } = this
    const isAwake = partner.gene_level >= geneCfg.level
    this.geneActiveBox.show(
      {
        title: geneCfg.title,
        attribute: [geneCfg.attTypes[0], geneCfg.attValues[0]],
        price: isAwake ? null : geneCfg,
        text: isAwake ? 'pView.GeneActived' : undefined,
        isGray: isAwake,
        // Runs when the button is pressed, so `wake` checks the partner as he is then and not as
        // he was when the bubble opened.
        onActivate: isPayable => this.wake(geneCfg, isPayable),
      },
      isOwn,
    )
    this.geneActiveBox.pointAt(touch.target!)
  }

  /**
   * The first obstacle decides the tip. At `gene_level` 5, gene 5 is already awake and gene 7 asks
   * for gene 6 first; gene 6 goes on to the partner's level and, last, to the price.
   */
  private wake(gene: GeneStep['geneCfg'], isPayable: boolean) {
    const { id, lv, gene_level } = this.partner
    if (gene_level >= gene.level) tip('pView.GeneActived')
    else if (gene.level > gene_level + 1) tip('pView.NeedGeneLv', gene.level - 1)
    else if (lv < gene.petLevel) tip('pView.NeedPartnerLv', gene.petLevel)
    else if (isPayable) this.ask(new CS_GENE_LVUP(id))
    else {
      // Names the first cost item, the same one that the button shows.
      const { name } = tables.prop_stencil.get(gene.costItems[0])!
      tip('Public.NotEnoughItem', new LocalizationParams(name))
    }
  }

  // ---- skills

  openChoice(touch: Touch, idx: number) {
    const choice = GeneRow.of(touch).choice!
    const { partner, isOwn } = this
    // One flag for each offered skill, in the order of `skillSelection`. A single true flag turns
    // a tap on the other skill into a change, for which the bubble shows no price.
    const chosen = choice.skillSelection.map(skill => IsPartnerGeneSKillActive(partner, choice, skill))
    const { name, desc } = tables.skill_stencil.get(choice.skillSelection[idx])!
    const isChosen = chosen.includes(true)
    this.geneActiveBox.show(
      {
        title: name,
        desc,
        price: isChosen ? null : choice,
        isGray: partner.gene_level < choice.geneLevel,
        // With skill 0 chosen, pressing for 0 gives a tip, and pressing for 1 sends the change.
        // With none chosen, either sends a first choice.
        onActivate: () => {
          const { id, gene_level } = this.partner
          if (gene_level < choice.geneLevel) tip('pView.NeedGeneLv', choice.geneLevel)
          else if (chosen[idx]) tip('pView.GeneActived')
          else if (isChosen) this.ask(new CS_GENE_SKILL_CHANGE(id, choice.id, idx))
          else this.ask(new CS_GENE_SKILL_UP(id, choice.id, idx))
        },
      },
      isOwn,
    )
    this.geneActiveBox.pointAt(touch.target!)
  }

  /**
   * Both outcomes close the bubble, but only success draws again and tells the listeners.
   */
  private ask<Reply extends SC_Base>(request: { mi: Id<Reply> }) {
    const close = () => this.geneActiveBox.onHideGeneActiveBox()
    app.net.ask(
      request,
      () => {
        // The reply may come after the tab has stopped running; then there is nothing left to
        // draw.
        if (!this.isRunning) return
        // `show` alone would not close it after a changed skill, because the gene level and
        // therefore the place stay as they were.
        close()
        this.show(this.partner, this.isOwn, this.ofSquad)
        this.onWake.emit()
      },
      close,
    )
  }

  // ---- beside the ladder

  onAddVirus() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, VIRUSES)
  }

  onAddCell() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, CELLS)
  }

  onOpenGeneAttView() {
    app.ui.Open('FloatBox', UIID.GeneAttView, false, this.partner, AttributeViewMode.AT_GENE)
  }
}
