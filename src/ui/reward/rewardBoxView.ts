import { ConfigUtil } from '@/config/config'
import { app } from '@/core/app'
import { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import { host } from '@/engine/host'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { addTouchDispatcher, removeTouchDispatcher, TOUCH_START, type TouchDispatcher } from '@/engine/touch'
import { Tween, tween } from '@/engine/tween'
import type { Arrange } from '@/engine/widgets/arrange'
import type { ScrollView } from '@/engine/widgets/scrollView'
import type { Drop } from '@/net/messages'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataType } from '@/player/bag/goods'
import { guide } from '@/ui/guide/guideState'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import type { adaptContent } from '@/ui/widgets/adaptContent'
import { type Again, openChestsAgain, recruitAgain, timesAgain } from './again'
import { fanfare } from './fanfare'
import { dropOf, RewardCells, type RewardEntry } from './rewardCells'

const ROW_ITEM_NUM = 4
const MULTI_WIDTH = 680
/** Seconds that a cell takes to pop up, and what an impatient player makes of it. */
const POP = 0.18
const SPEED = 0.7
/** How long a few things stay, in ms, and where they are out of the way: lists begin at the top. */
const BRIEF = 1600
const ASIDE = -300

/** Reveals what the player has won, one thing after the other, and offers to do it again. */
export class RewardBoxView extends UIView {
  singleLine!: Node
  singleContent!: Arrange
  mutiLine!: ScrollView
  mutiContent!: Arrange
  adpapt!: adaptContent
  /** What one reward looks like. */
  item: Layout | null = null
  confirmBtn!: Node
  recruitAgain!: Node
  closeTips!: Node
  column!: Node
  paper!: Node
  ribbon!: Node
  /** Behind a single row. */
  plate!: Node
  /** The dark, the light and the buttons around a haul. A few things come without. */
  around: Node[] = []
  /** New partners are introduced in full. */
  showPartern = true

  /** A few things never stand in the way: a tap beside them closes them and still does what it was meant for. */
  private readonly beside: TouchDispatcher = {
    priority: 0,
    dispatchEvent: ({ type, point }) => {
      const isOnIt = [this.ribbon, this.plate].some(part => part.contains(point))
      if (type === TOUCH_START && !isOnIt) this.Back()
      return true
    },
  }
  private cells?: RewardCells
  private drops: RewardEntry[] = []
  private againData: Again
  private listIndex = 0
  private showRow = 0
  private speed = SPEED
  private bPlayed = false
  private popping: Node | null = null
  /** Counts the reveals, so that a step of an old one ends there. */
  private reveal = 0

  /** `hasMore` where the player claims one thing after the other. */
  override onOpen(drops: RewardEntry[], again?: Again, hasMore = false) {
    this.drops = drops ?? []
    this.againData = again
    this.listIndex = 0
    this.showRow = 0
    this.speed = SPEED
    if (!this.item) return logger.error('item: ', this.node.getChildByPath('GoodsItem'))
    fanfare('box')
    this.cells ??= new RewardCells(this.item)
    this.cells.takeBack()
    this.bPlayed = true
    this.offerAgain(0)
    const isLong = this.drops.length > ROW_ITEM_NUM
    this.singleLine.active = !isLong
    this.mutiLine.node.active = isLong
    this.adpapt.node.active = isLong
    const isPlain = !isLong && !this.drops.some(entry => this.newPartner(entry))
    this.showBriefly(hasMore && isPlain && !guide.isRunning)
    this.next(++this.reveal)
    if (isLong) this.fitRows()
    else this.fitRow()
  }

  override onClose() {
    this.reveal++
    this.cells?.takeBack()
    if (this.popping) Tween.stopAll(this.popping)
    removeTouchDispatcher(this.beside)
  }

  override onDestroy() {
    this.cells?.destroy()
  }

  /** The dark around the rewards: first it hurries, then it closes. A few things go at once. */
  onCloseClick() {
    if (this.bPlayed && !this.paper.active) this.speed = 0
    else if (!this.recruitAgain.active) this.Back()
  }

  onRecruitAgain() {
    const { againData, reveal } = this
    const show = (drop: Drop[], again: Again) => {
      // The player may have closed the box before the answer came, and look at other rewards.
      if (reveal === this.reveal) this.onOpen(drop, again)
      else showRewards(drop, null, again)
    }
    if (typeof againData === 'number') openChestsAgain(againData, drop => show(drop, againData))
    else if (againData) recruitAgain(againData, ({ drop }, request) => show(drop, request))
  }

  private showBriefly(isBrief: boolean) {
    this.opensComplete = !isBrief
    for (const node of this.around) node.active = !isBrief
    this.column.y = isBrief ? ASIDE : 0
    this.paper.active = isBrief
    if (isBrief) addTouchDispatcher(this.beside)
  }

  // ---- the reveal

  /** Room for all, so that those who are there don't move when others come. */
  private fitRow() {
    const { spacingX, node } = this.singleContent
    const step = (node.children[0]?.width ?? 0) + spacingX
    node.width = step * this.drops.length - spacingX
    this.plate.width = Math.max(this.ribbon.width, node.width + 2 * spacingX)
  }

  private fitRows() {
    const rows = Math.ceil(this.drops.length / ROW_ITEM_NUM)
    const { paddingTop, spacingY, node } = this.mutiContent
    const cellHeight = node.children[0]?.height ?? 0
    this.adpapt.setSize(MULTI_WIDTH, paddingTop + (spacingY + cellHeight) * rows)
    this.mutiLine.node.height = this.adpapt.node.height
    this.mutiLine.scrollToTop()
  }

  private next(reveal: number) {
    if (reveal !== this.reveal || !this.isValid || !this.node.activeInHierarchy) return
    const entry = this.drops[this.listIndex]
    this.bPlayed = !!entry
    if (!entry && this.paper.active) this.addTimer(BRIEF, 0, () => this.Back())
    if (!entry) return this.offerAgain(this.againData ? timesAgain(this.againData) : 0)
    const isLong = this.drops.length > ROW_ITEM_NUM
    const cell = this.cells!.add(entry, (isLong ? this.mutiContent : this.singleContent).node)
    this.scroll()
    const done = () => this.shown(entry, reveal)
    if (this.speed === 0) {
      cell.scale = 1
      host.setTimeout(done, 1)
      return
    }
    this.popping = cell
    cell.scale = 0.6
    tween(cell)
      .to(POP * this.speed, { scale: 1 })
      .call(done)
      .unTimeScale()
      .start()
  }

  /** From the fourth row on, the newest cell is kept in sight. */
  private scroll() {
    const row = (this.listIndex + 1) / ROW_ITEM_NUM
    if (row <= 3 || row === this.showRow) return
    this.showRow = row
    this.mutiLine.scrollToBottom(0.1)
  }

  private shown(entry: RewardEntry, reveal: number) {
    if (reveal !== this.reveal) return
    this.listIndex++
    const partner = this.newPartner(entry)
    if (!partner) return this.next(reveal)
    app.ui.Open('NewPartnerBox', UIID.NewParterView, false, partner).then(() => this.next(reveal))
  }

  private newPartner(entry: RewardEntry) {
    const { key } = dropOf(entry)
    if (!this.showPartern || !ConfigUtil.hasPetConfig(key)) return null
    return app.datamodel.Get('Bag').GetGoodDataByCid<PartnerData>(key, BagDataType.BT_PET)
  }

  private offerAgain(times: number) {
    this.recruitAgain.active = times > 0
    this.confirmBtn.active = times > 0
    this.closeTips.active = !times && !this.bPlayed
    if (!times) return
    if (this.againData && typeof this.againData === 'object') this.againData.times = times
    this.recruitAgain.getChildByPathComponent('Label', LocalizationLable)?.SetParams(times)
  }
}
