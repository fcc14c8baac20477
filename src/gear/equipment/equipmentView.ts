/*
 * Runs the gear screen of the squad around one piece of shared state, the chosen slot. The partner
 * is looked up from that slot whenever needed, and refresh hands him to the stage, the piece
 * boxes, the medicine and the relic. Formation and skin events go through showSquad, which settles
 * the slot before it refreshes; changes to gear, medicine, relic or materials refresh directly,
 * and red dots redraw just the badges and buttons. Opening the screen and choosing a slot both end
 * with the boxes popping in.
 */
import * as goods from '@/config/goods'
import { app } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import { partnerEvent } from '@/partner/partnerEvents'
import { BagDataModel } from '@/player/bag/bagDataModel'
import type { PartnerStage } from '@/ui/figures/partnerStage'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { colorButton } from '@/ui/utils/content'
import { GetSkinConfig } from '@/ui/utils/heads'
import { namePartner } from '@/ui/utils/sectionName'
import { popIn } from '@/ui/widgets/motions'
import { canEnhance, enhanceAll, isTopLevel, resetGear } from './enhance'
import type { MedicineBox, RelicBox } from './extraBoxes'
import type { PieceBox } from './pieceBox'
import type { ToyBox } from './toyBox'

const WRENCHES_FOR_SALE = 1300403
const MUSHROOMS_FOR_SALE = 1300402
const MATERIALS = [goods.wrench, goods.mushroom]

const { EquipEnhanced, EquipReset, FormationUpdate, SkinWear } = partnerEvent
const { MedicineActivation, MedicineLvUp, MedicineConvert, MedicineAttSave } = partnerEvent
const { HolyStarUp, HolyRemove, HolyWear } = partnerEvent
/**
 * Events after which the chosen partner is drawn anew. EquipEnhanced also has a second listener,
 * for the sound.
 */
const CHANGES = [
  ...[EquipEnhanced, EquipReset],
  ...[MedicineActivation, MedicineLvUp, MedicineConvert, MedicineAttSave],
  ...[HolyStarUp, HolyRemove, HolyWear],
]

/** Gear of the squad: whoever is chosen hangs in the shop, packed with all that belongs to him. */
export class EquipmentView extends UIView {
  /** By formation slot. */
  boxes: ToyBox[] = []
  /** All that needs somebody in the formation. */
  package!: Node
  stage!: PartnerStage
  partnerName!: LocalizationLable
  pieces: PieceBox[] = []
  medicine!: MedicineBox
  relic!: RelicBox
  scissors!: Node
  enHangceBtn!: Node
  onKeyEnhanceLabel!: LocalizationLable
  enhanceDot!: Node
  /**
   * May point to an empty slot after the formation changes, until showSquad moves it.
   */
  private curSelectSlotIdx = 0

  /**
   * Gives nothing for an empty slot, so callers check before they use it.
   */
  private get selectPartner() {
    return app.datamodel.Get('Partner').GetEquipedPartnerBySlot(this.curSelectSlotIdx)
  }

  override onOpen() {
    const { datamodel, reddot } = app
    for (const event of [FormationUpdate, SkinWear]) datamodel.Get('Partner').on(event, this.showSquad, this)
    for (const event of CHANGES) datamodel.Get('Partner').on(event, this.refresh, this)
    datamodel.Get('Partner').on(EquipEnhanced, this.praise, this)
    datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.price, this)
    reddot.on(RedDotConfig.EquipRoot(), this.showBadges, this)
    this.showSquad()
    this.comeIn()
  }

  /**
   * The refresh comes first, so the stage already has the new partner's skin when it is told to
   * attack.
   */
  onPartnerToggleCheck(_: unknown, index: number) {
    this.curSelectSlotIdx = index
    this.refresh()
    this.stage.attack()
    this.comeIn()
  }

  /**
   * Remembers the slot at the press. If slot 0 was pressed and slot 2 is chosen by the time the
   * callback runs, nobody cheers.
   */
  onEnhanceAll() {
    const { selectPartner: partner, curSelectSlotIdx: slot } = this
    if (partner) enhanceAll(partner, () => slot === this.curSelectSlotIdx && this.stage.cheer())
  }

  onClickEquipReset() {
    if (!this.selectPartner) return
    resetGear(this.selectPartner)
    // Starts at once, without waiting for the outcome of the reset; one swing there and back takes
    // 0.14 seconds.
    tween(this.scissors).to(0.07, { angle: 16 }).to(0.07, { angle: -20 }).repeat(2).unTimeScale().start()
  }

  onAddBanShouBtnClicked() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, WRENCHES_FOR_SALE)
  }

  onAddMoguBtnClicked() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, MUSHROOMS_FOR_SALE)
  }

  private showSquad() {
    const partners = app.datamodel.Get('Partner')
    const [first] = partners.GetPartnersInFormation()
    // Keeps the choice while its slot is filled; otherwise moves to the first partner's slot, or
    // to 0 in an empty formation. It has to precede the loop, which marks the chosen box by this
    // index.
    if (!this.selectPartner) this.curSelectSlotIdx = first?.i ?? 0
    this.package.active = !!first
    this.boxes.forEach((box, slot) => {
      box.show(partners.GetEquipedPartnerBySlot(slot), slot === this.curSelectSlotIdx)
    })
    this.refresh()
  }

  private praise() {
    playSound('ui_upstar')
  }

  /**
   * Draws nothing without a partner. Box k gets piece k, so the order of the boxes must follow
   * that of equi.
   */
  private refresh() {
    const { selectPartner: partner } = this
    if (!partner) return
    this.stage.show(GetSkinConfig(partner)!)
    namePartner(this.partnerName, partner)
    this.pieces.forEach((box, k) => {
      box.show(partner, partner.equi[k])
    })
    this.medicine.show(partner)
    this.relic.show(partner)
    this.showBadges()
  }

  /** What can be paid changes with the materials. */
  private price(_kind: number, changed: Set<number>) {
    // Redraws if at least one of the two materials is among the changed goods; other items have no
    // effect here.
    if (MATERIALS.some(item => changed.has(item))) this.refresh()
  }

  private showBadges() {
    const slot = this.curSelectSlotIdx
    // A badge shows as soon as its count is above zero.
    const calls = (badge: string) => app.reddot.getAllValue(badge) > 0
    this.boxes.forEach((box, place) => {
      box.redDot.active = calls(RedDotConfig.EquipSlot(place))
    })
    this.medicine.badge.active = calls(RedDotConfig.EquipMedicine(slot))
    this.relic.badge.active = calls(RedDotConfig.EquipHoly(slot))
    this.enhanceDot.active = calls(RedDotConfig.EquipEquip(slot))
    const { selectPartner: partner } = this
    // Top means that all pieces are at their highest level. Without a partner this is undefined,
    // which gives the usual caption and a grey button.
    const isTop = partner?.equi.every(isTopLevel)
    this.onKeyEnhanceLabel.SetLangId(isTop ? 'pView.MaxLv' : 'Equip.EnhanceAll')
    colorButton(this.enHangceBtn, partner && canEnhance(partner) ? 'green' : 'grey')
  }

  private comeIn() {
    const boxes = [...this.pieces, this.medicine, this.relic]
    boxes.forEach(({ node }, i) => {
      // The number grows by 0.05 per box: 0.1, 0.15, 0.2 and so on, with the pieces first and the
      // relic last.
      popIn(node, 0.1 + 0.05 * i)
    })
  }
}
