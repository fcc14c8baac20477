/*
 * Shows a partner's level, the way to his next breakthrough, four attributes with what the next
 * step adds, and his skills. `show` may run again whenever he changes: it compares him with what
 * it showed last and passes old and new numbers on, so that they can count up. Raising the level
 * is left to the level button, which reports back through `levelledUp`.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { Handlers } from '@/engine/handlers'
import type { Node } from '@/engine/node'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { Attribute, type AttributeData, attributeOf } from '@/player/attributes'
import { jolt, nameValue, showValue } from '@/ui/growth/showValue'
import type { SkillButton } from '@/ui/growth/skillButton'
import { UIID } from '@/ui/uiid'
import { showEach } from '@/ui/utils/content'
import { SetRaceIcon, SetRaceText } from '@/ui/utils/frames'
import { SetProgressAndPlayAnimation } from '@/ui/utils/progress'
import { rollNumber } from '@/ui/utils/rollNumber'
import { breakBand, dueBreak, GetNextSectionAttribute } from '../growthRules'
import { AttributeViewMode } from '../info/attributeViewMode'
import type { PartnerLevelButton } from '../levelButton'
import type { PartnerData } from '../partnerData'
import { GetPartnerSkills } from '../skills'
import { GrowthTab } from './growthTab'

/**
 * The order assigns the cards: attack goes to `atts[0]`, speed to `atts[3]`.
 */
const SHOWN = [Attribute.ATTACK, Attribute.HP, Attribute.ARMOR, Attribute.SPEED]

/** Raises the partner's level and breaks through. */
export class LevelTab extends GrowthTab {
  levelLabel!: LocalizationLable
  /** The way to the next breakthrough. */
  progress!: ProgressBar
  toBreak!: LocalizationLable
  jobIcon!: Node
  jobText!: LocalizationLable
  /** A `ValueCard` for each attribute. */
  atts: Node[] = []
  skills: SkillButton[] = []
  levelButton!: PartnerLevelButton
  /** The partner gained levels. */
  readonly onLevelUp = new Handlers()
  private partner!: PartnerData
  /** What the numbers say, or will when they have counted up. */
  private shown?: Pick<PartnerData, 'id' | 'lv' | 'att'>

  show(partner: PartnerData, isOwn: boolean) {
    const { id, cid, lv, att } = partner
    // Numbers count up only for the same partner. If he went from 51 to 100, the level rolls from
    // 51; after a switch to another partner, start and end are equal.
    const last = this.shown?.id === id ? this.shown : partner
    this.partner = partner
    // Takes the level out instead of keeping the partner: if that object is updated in place, the
    // old level would be lost.
    this.shown = { id, lv, att }
    rollNumber(this.levelLabel.node, last.lv, lv, level => this.levelLabel.SetParams(level))
    const { job } = tables.pet.get(cid)!
    SetRaceIcon(this.jobIcon, job)
    SetRaceText(this.jobText, job)
    this.showAttributes(last.att, isOwn)
    this.showWay()
    showEach(this.skills, GetPartnerSkills(this.partner))
    this.levelButton.node.active = isOwn
    if (isOwn) this.levelButton.setPartner(partner)
  }

  levelledUp() {
    jolt(this.levelLabel.node, 1.35)
    this.onLevelUp.emit()
  }

  onAttributeIconClick() {
    app.ui.Open('FloatBox', UIID.AttributeView, true, this.partner, AttributeViewMode.AT_PARTNER)
  }

  private showAttributes(last: AttributeData[], isOwn: boolean) {
    const { att } = this.partner
    SHOWN.forEach((key, i) => {
      const is = attributeOf(att, key)
      nameValue(this.atts[i], key)
      // For somebody else's partner the last two values are equal, so no gain is promised.
      showValue(this.atts[i], attributeOf(last, key), is, isOwn ? is + this.gainOf(key) : is)
    })
  }

  /** What the next step adds. */
  private gainOf(key: Attribute) {
    const { partner } = this
    const { lv, att, levelGain } = partner
    const plan = app.datamodel.Get('Partner').GetNextCanLevelUp(partner)
    // From level 51 to 100 with 2.5 a level, 49 * 2.5 = 122.5 is shown as 122. Without a next
    // level the difference, and so the gain, is 0.
    if (!plan.isNeedBreakLv) return Math.floor(((plan.NextUpLevel ?? lv) - lv) * attributeOf(levelGain, key))
    // A breakthrough lists new totals and not gains, so the present value is taken off: 560
    // against 500 gives 60. An attribute that is not listed gains nothing.
    const raised = GetNextSectionAttribute(partner).find(attribute => attribute.key === key)
    return raised ? raised.val - attributeOf(att, key) : 0
  }

  private showWay() {
    const { lv } = this.partner
    const { from, to } = breakBand(this.partner)
    // Both numbers count from the start of the band: at level 130 in a band from 100 to 200, the
    // bar stands at 30 of 100.
    SetProgressAndPlayAnimation(this.progress, lv - from, to - from)
    // Asked first, because a partner who stands at `to` would otherwise be told that he has
    // reached the highest level.
    if (dueBreak(this.partner)) this.toBreak.SetLangId('Drone.breakDue')
    else if (to > lv) this.toBreak.SetLangId('Drone.toBreak', to - lv)
    else this.toBreak.SetLangId('pView.MaxLv')
  }
}
