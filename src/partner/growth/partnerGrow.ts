/*
 * Drives the growth screen: a row of heads picks one partner, and toggles pick the tab that works
 * on him. onOpen takes the partners and the starting index and selects a head; ShowBaseInfo takes
 * an index, dresses room and stage and ends in openTab, which makes or reuses a tab and ends in
 * refresh. Events of the partner, player and bag models lead to refresh too, so a tab need not
 * redraw the screen after its own requests. listIndex, viewType and tab are shared by these steps
 * and have to be set before anything is drawn.
 */
import { Feature } from '@/config/feature'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { playSound } from '@/core/sounds'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { playerEvent } from '@/player/playerEvents'
import type { PartnerStage } from '@/ui/figures/partnerStage'
import { HeadIcon } from '@/ui/items/headIcon'
import { RedDotConfig } from '@/ui/redDotConfig'
import { systemOpen } from '@/ui/systemOpen'
import { UIView } from '@/ui/uiView'
import { GetSkinConfig } from '@/ui/utils/heads'
import { rollNumber } from '@/ui/utils/rollNumber'
import { namePartner } from '@/ui/utils/sectionName'
import { SetStarText } from '@/ui/utils/stars'
import { tip } from '@/ui/utils/tip'
import { watchBadge } from '@/ui/watchBadge'
import type { List } from '@/ui/widgets/list'
import { addCopy } from '@/ui/widgets/template'
import type { PartnerData } from '../partnerData'
import { partnerEvent } from '../partnerEvents'
import { isInFormation } from '../rules'
import { type PartnerGrowComeFrom, PartnerGrowViewType } from './comeFrom'
import { GrowthTab } from './growthTab'

/** In the order of the screen. */
const TABS = ['LvUp', 'Equip', 'UpStar', 'Gem', 'Gene', 'Skin'] as const
type TabName = (typeof TABS)[number]

const GOLD = 4
const ROOMS = 5

const { LevelUP, BreakLvUp, StarUP, EquipEnhanced, EquipBreakThough, EquipReset, AttUpgrade } = partnerEvent
const { MedicineActivation, MedicineLvUp, MedicineConvert, MedicineAttSave } = partnerEvent
const { HolyStarUp, HolyRemove, HolyWear, GemEquip, GemRemove, GemLvUp, SkinWear } = partnerEvent
const CHANGES = [
  ...[LevelUP, BreakLvUp, StarUP, EquipEnhanced, EquipBreakThough, EquipReset, AttUpgrade],
  ...[MedicineActivation, MedicineLvUp, MedicineConvert, MedicineAttSave],
  ...[HolyStarUp, HolyRemove, HolyWear, GemEquip, GemRemove, GemLvUp, SkinWear],
]
/** Tabs cheer for what they do themselves; these come from boxes. */
const TREATS = [GemEquip, GemLvUp, HolyWear]

/** Lets one partner at a time grow: levels, gear, stars, gems, genes and looks. */
export class PartnerGrow extends UIView {
  /** Everybody has a room of his own. */
  background!: Sprite
  heads!: List
  stage!: PartnerStage
  partnerName!: LocalizationLable
  starLabel!: Node
  starNum!: LocalizationLable
  force!: LocalizationCurrency
  inFormationMark!: Node
  goldMark!: Node
  previous!: Node
  next!: Node
  tabs!: ToggleGroup
  geneLock!: Node
  equipBadge!: Node
  starBadge!: Node
  gemBadge!: Node
  geneBadge!: Node
  sheet!: Node
  /** What lies on the sheet, by tab. Each is made when its tab is first opened. */
  panels!: Record<TabName, Layout>
  private made = new Map<TabName, GrowthTab>()
  private partners: PartnerData[] = []
  private listIndex = 0
  private viewType = PartnerGrowViewType.PGV_IN_FORMATION
  private tab: TabName = 'LvUp'
  /** To which a second tap on the looks goes back. */
  private lastTab: TabName = 'LvUp'
  /**
   * Id and force as last drawn. The number rolls on from here when the same partner has grown.
   */
  private shown?: Pick<PartnerData, 'id' | 'ff'>

  private get partner() {
    return this.partners[this.listIndex]
  }

  /** The squad lives in the house, in this order; others have a room like one of theirs. */
  private get room() {
    const { partner } = this
    // Rooms count from 1, hence the 1 added to the remainder: cid 1012 leaves 2 and gets room3.
    // The sum binds tighter than `??`, so an index from the model is used as it is.
    return app.datamodel.Get('Partner').GetPartnerTabIdxInView(partner) ?? 1 + (partner.cid % ROOMS)
  }

  /**
   * True for the squad and for the player's other partners alike. Badges and the tabs UpStar and
   * Skin depend on it.
   */
  private get isOwn() {
    return this.viewType !== PartnerGrowViewType.PGV_IN_OTHER_PLAYER
  }

  override onOpen(comeFrom: string, partners: PartnerData[] = []) {
    const { index, viewType, goToTabIdx } = JSON.parse(comeFrom) as PartnerGrowComeFrom
    const inFormation = viewType === PartnerGrowViewType.PGV_IN_FORMATION
    // For the squad the list comes from the model and the argument is ignored; any other view
    // shows what the caller passed.
    this.partners = inFormation ? app.datamodel.Get('Partner').GetPartnersInFormation() : partners
    this.viewType = viewType
    this.listIndex = index
    this.lastTab = 'LvUp'
    // Needs partners, viewType and listIndex from above, since openTabs asks about the current
    // partner. The index counts only the tabs he has: for an own partner without genes, 4 means
    // Skin and not Gene. An index out of range gives LvUp.
    this.tab = this.openTabs()[goToTabIdx ?? 0] ?? 'LvUp'
    this.listen()
    this.showHeads()
    // Going through -1 makes the next assignment a change even if this index was still selected
    // from an earlier opening.
    this.heads.selectedId = -1
    this.heads.selectedId = index
    this.heads.scrollTo(index - 2)
  }

  private listen() {
    // The events in TREATS are in CHANGES as well, so those both redraw the screen and cheer.
    for (const event of CHANGES) app.datamodel.Get('Partner').on(event, this.refresh, this)
    for (const event of TREATS) app.datamodel.Get('Partner').on(event, this.celebrate, this)
    app.datamodel.Get('Player').on(playerEvent.FOOD_UPDATE, this.priceLevels, this)
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_BAG, this.refresh, this)
  }

  /** Only levels cost cash, and cash comes in all the time. */
  private priceLevels() {
    if (this.tab === 'LvUp') this.refresh()
  }

  // ---- who

  private showHeads() {
    this.heads.fill(HeadIcon, this.partners, (head, partner) => {
      const { i = -1 } = partner
      // Only partners with an index `i` of their own have a red dot path; the rest fall back to -1
      // and show no badge.
      const hasBadge = this.isOwn && i >= 0 && app.reddot.getAllValue(RedDotConfig.PartnerIndex(i)) > 0
      head.SetHeadIcon(tables.pet.get(partner.cid)!, partner, false, partner === this.partner, hasBadge)
    })
  }

  ToPreviousPartner() {
    // No bounds are checked here or in ToNextPartner. ShowBaseInfo keeps the range by hiding
    // `previous` at index 0 and `next` at the last one.
    this.heads.selectedId = this.listIndex - 1
    this.heads.scrollTo(this.listIndex - 2, 0.2)
  }

  ToNextPartner() {
    this.heads.selectedId = this.listIndex + 1
    this.heads.scrollTo(this.listIndex - 2, 0.2)
  }

  ShowBaseInfo(_: Node | null, index: number) {
    // Comes first because `partner` and `room` are read through listIndex; set later, the look,
    // the room and the badges would be those of the partner just left.
    this.listIndex = index
    this.previous.active = index > 0
    this.next.active = index < this.partners.length - 1
    this.background.image = `res/ui/Partner/texture/room${this.room}`
    this.showLook(GetSkinConfig(this.partner)!)
    this.watchBadges()
    this.openTab(this.tab)
  }

  /**
   * Changes the stage only, never the partner's pet_skin, so a look that was tried on is undone by
   * showing GetSkinConfig of the partner again.
   */
  showLook(look: TableRecord<'pet_skin'>) {
    this.stage.show(look)
  }

  celebrate() {
    playSound('ui_upstar')
    this.stage.cheer()
  }

  private watchBadges() {
    // Takes off the watches set for the partner before, or his red dots would go on switching
    // these same four badges.
    app.reddot.targetOff(this)
    const { i = -1 } = this.partner
    const badges: [Node, string][] = [
      [this.equipBadge, RedDotConfig.EquipSlot(i)],
      [this.starBadge, RedDotConfig.PartnerIdxStarUp(i)],
      [this.gemBadge, RedDotConfig.GemRoot(i)],
      [this.geneBadge, RedDotConfig.GeneRoot(i)],
    ]
    for (const [badge, path] of badges) {
      // Put out first, because a partner without an index, or one of another player, gets no watch
      // that would do it.
      badge.active = false
      if (this.isOwn && i >= 0) watchBadge(this, badge, path)
    }
  }

  // ---- tabs

  /** Those that this partner has. */
  private openTabs() {
    const { cid, quality } = this.partner
    const { job } = tables.pet.get(cid)!
    // Genes exist per pair of quality and job; without a row for both, the Gene tab is left out.
    const hasGenes = tables.pet_gene.getDataList().some(row => row.quality === quality && row.job === job)
    const hidden = [...(hasGenes ? [] : ['Gene']), ...(this.isOwn ? [] : ['UpStar', 'Skin'])]
    return TABS.filter(tab => !hidden.includes(tab))
  }

  onSubUIToggleChecked({ node }: Toggle) {
    const tab = node.name as TabName
    // Tapping Skin while it is open leads back: after Gem, Skin, Skin the Gem tab is open again.
    this.openTab(tab === 'Skin' && this.tab === 'Skin' ? this.lastTab : tab)
  }

  onGeneLockBtnClicked() {
    tip('pView.GeneLock')
  }

  private toggleOf(tab: TabName) {
    return this.tabs.toggles.find(({ node }) => node.name === tab)!
  }

  /** Not everybody has all of them. */
  private openTab(wanted: TabName) {
    // A tab stays open while one moves from partner to partner, so the new one may lack it. Going
    // from somebody with genes to somebody without turns Gene into LvUp, and LvUp is then also
    // what the next partner starts with.
    const open: TabName[] = this.openTabs()
    const tab = open.includes(wanted) ? wanted : 'LvUp'
    // What was only tried on comes off.
    if (this.tab === 'Skin' && tab !== 'Skin') this.showLook(GetSkinConfig(this.partner)!)
    // Must follow the check above, which still needs the tab that is being left.
    this.tab = tab
    if (tab !== 'Skin') this.lastTab = tab
    for (const toggle of this.tabs.toggles) toggle.node.active = open.includes(toggle.node.name as TabName)
    // Checked without notice so that it does not count as a tap: with `tab` already at Skin,
    // onSubUIToggleChecked would take it as the wish to go back.
    this.toggleOf(tab).setIsCheckedWithoutNotify(true)
    this.geneLock.active = !systemOpen.Check(Feature.GENES)
    if (!this.made.has(tab)) {
      this.made.set(tab, addCopy(this.panels[tab], this.sheet).getComponent(GrowthTab)!)
    }
    // Made tabs are kept and merely switched, one active at a time. This happens before refresh,
    // so a tab's onEnable has its say before its show; SkinTab relies on that to forget an old
    // choice.
    for (const [name, panel] of this.made) panel.node.active = name === tab
    this.refresh()
  }

  /**
   * Redraws everything that depends on the partner's data. The current tab has to be in `made`
   * already, which openTab sees to.
   */
  private refresh() {
    const { partner, tab } = this
    const { id, quality, star, ff } = partner
    namePartner(this.partnerName, partner)
    SetStarText(this.starLabel, star, true)
    this.starNum.node.active = star > 0
    this.starNum.SetParams(star)
    // For the same partner the force rolls from the old number, say 1200 to 1500. After a change
    // of partner both ends are his own force, so nothing is counted up between two people.
    const last = this.shown?.id === id ? this.shown.ff : ff
    this.shown = { id, ff }
    rollNumber(this.force.node, last, ff, force => this.force.SetCurrencyNum(force))
    this.inFormationMark.active = isInFormation(partner)
    this.goldMark.active = quality === GOLD && tab !== 'Gene' && tab !== 'Skin'
    this.showHeads()
    this.made.get(tab)!.show(partner, this.isOwn, this.viewType === PartnerGrowViewType.PGV_IN_FORMATION)
  }
}
