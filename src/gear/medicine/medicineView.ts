/*
 * Raises a partner's medicine by a level or swaps its flavour, on two tabs that share two cards
 * and a list of prices. `refresh` redraws them after a change of tab, lock, medicine or goods, and
 * leaves `shortages` behind, on which the order buttons rely. An order just sends a request; its
 * result comes back as a partner event, which `drink` or `mix` answers with a refresh and an
 * animation.
 */
import * as goods from '@/config/goods'
import { itemTable } from '@/config/itemTables'
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadNode } from '@/core/res/loadNode'
import { playSound } from '@/core/sounds'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { bonuses } from '@/gear/attributes'
import { CS_MedicineAttSave, CS_MedicineConvert, CS_MedicineLvUp } from '@/gear/messages'
import type { Medicine, PartnerData } from '@/partner/partnerData'
import { partnerEvent } from '@/partner/partnerEvents'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { playerEvent } from '@/player/playerEvents'
import type { Dweller } from '@/ui/figures/dweller'
import { showFigure } from '@/ui/figures/showFigure'
import { ACTION_STATE, Figure } from '@/ui/figures/skin'
import { Cost } from '@/ui/growth/cost'
import { jolt } from '@/ui/growth/showValue'
import { itemConfig } from '@/ui/items/goodsRecord'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { colorButton } from '@/ui/utils/content'
import { GetSkinConfig } from '@/ui/utils/heads'
import { tip } from '@/ui/utils/tip'
import type { MedicineCard } from './medicineCard'
import { grownGroup } from './rules'

/**
 * Merges the arguments of both screens into the shared interface; the tuples have to match what
 * their `onOpen` takes.
 */
declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.MEDICINE_BOX]: [partner: PartnerData]
    [UIID.MEDICINE_INFO_BOX]: [medicine: Medicine]
  }
}

/**
 * The values double as toggle indexes, since `onToggleCheck` passes its index straight to
 * `turnTo`.
 */
export enum MedicineTabType {
  MT_LVUP,
  MT_CONVERT,
}

const { MT_LVUP, MT_CONVERT } = MedicineTabType
/** No other flavour waits. */
const NONE = -1
/** Where prices stand while there is a lock to tick. */
const BESIDE_LOCK = 112
const MUSHROOMS_FOR_SALE = 1300402

const contents = (group: number) => {
  const { attTypes, attValues, attVluesShow } = tables.medicine_attr_group.get(group)!
  return bonuses(attTypes, attValues, attVluesShow)
}

/** A bar where partners get stronger medicine, or another flavour. */
export class MedicineView extends UIView {
  titleLabel!: LocalizationLable
  despLabel!: LocalizationLable
  toggles!: ToggleGroup
  patient!: LoadNode
  barkeeper!: Dweller
  before!: MedicineCard
  after!: MedicineCard
  unkownedAtt!: Node
  LvUpLock!: Toggle
  prices!: Node
  costs: Cost[] = []
  lvUpBtn!: Node
  convertBtn!: Node
  saveBtn!: Node
  private partner!: PartnerData
  private tab = MT_LVUP
  /** What the player is short of, with the whole price. */
  private shortages: [item: number, needed: number][] = []

  /**
   * Read from the partner on each use, so an event that replaces the medicine leaves no old one
   * here. The window expects a partner who has one.
   */
  private get medicine() {
    return this.partner.medicine!
  }

  override onOpen(partner: PartnerData) {
    this.partner = partner
    this.toggles.toggles[0].setIsCheckedWithoutNotify(true)
    showFigure(this.patient, GetSkinConfig(partner)!)
    this.turnTo(MT_LVUP)
    const partners = app.datamodel.Get('Partner')
    // Both events change what the partner takes, so both end in `drink`. A conversion changes just
    // the waiting flavour and goes to `mix`.
    for (const event of [partnerEvent.MedicineLvUp, partnerEvent.MedicineAttSave]) {
      partners.on(event, this.drink, this)
    }
    partners.on(partnerEvent.MedicineConvert, this.mix, this)
    // Goods decide shortages and button colours, so a change in them needs a redraw even if the
    // medicine stays as it was.
    for (const event of [playerEvent.MONEY_UPDATE, playerEvent.FOOD_UPDATE]) {
      app.datamodel.Get('Player').on(event, this.refresh, this)
    }
    app.datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.refresh, this)
  }

  onToggleCheck(_: unknown, index: number) {
    this.turnTo(index)
  }

  private turnTo(tab: MedicineTabType) {
    const isLevelUp = tab === MT_LVUP
    this.tab = tab
    this.titleLabel.SetLangId(isLevelUp ? 'Medicine.LvUp1' : 'Medicine.AttConvert1')
    this.despLabel.SetLangId(isLevelUp ? 'Medicine.LvUpAttPreview' : 'Medicine.ConvertAttPreview')
    this.LvUpLock.node.active = isLevelUp
    this.prices.x = isLevelUp ? BESIDE_LOCK : 0
    this.lvUpBtn.active = isLevelUp
    this.convertBtn.active = this.saveBtn.active = !isLevelUp
    this.refresh()
  }

  private refresh() {
    const { cid, group } = this.medicine
    const row = tables.medicine.get(cid)!
    this.before.show(row, contents(group))
    if (this.tab === MT_CONVERT) this.showConversion(row)
    else this.showLevelUp(row)
  }

  onAttLockChecked() {
    this.refresh()
  }

  private showLevelUp(row: TableRecord<'medicine'>) {
    // Null at the top level: the second card and the prices vanish and the button turns grey.
    const next = row.nextId ? tables.medicine.get(row.nextId)! : null
    const keeps = this.LvUpLock.isChecked
    this.after.node.active = !!next
    this.unkownedAtt.active = !!next && !keeps
    // With the lock the flavour stays, so its grown group can be shown. Without it the card gets
    // no attributes and `unkownedAtt` appears instead.
    if (next) this.after.show(next, keeps ? contents(grownGroup(this.medicine.group, row, next)) : [])
    // The lock has a price of its own, added after the usual ones: two costs become three.
    this.showCosts(!next ? [] : keeps ? [...row.upgradeCosts, row.lockCost] : row.upgradeCosts)
    // Has to follow `showCosts`, which renews `shortages`; before it, the colour would belong to
    // the former prices.
    colorButton(this.lvUpBtn, next && !this.shortages.length ? 'green' : 'grey')
  }

  /**
   * A conversion keeps the level, so both cards show the same row. A flavour that already waits
   * doesn't prevent another conversion.
   */
  private showConversion(row: TableRecord<'medicine'>) {
    const { transfer } = this.medicine
    const waits = transfer !== NONE
    this.after.node.active = true
    this.unkownedAtt.active = !waits
    this.after.show(row, waits ? contents(transfer) : [])
    this.showCosts(row.changeCosts)
    colorButton(this.convertBtn, this.shortages.length ? 'grey' : 'yellow')
    colorButton(this.saveBtn, waits ? 'green' : 'grey')
  }

  private showCosts(prices: number[][]) {
    // The first value of a price is dropped: [1, 500, 20] becomes 20 of item 500.
    const costs = prices.map(([, item, count]): [number, number] => [item, count])
    const bag = app.datamodel.Get('Bag')
    Cost.fill(this.costs, costs)
    // Having exactly the price is enough. An entry keeps the whole price: with 5 of 20 it says 20,
    // not 15.
    this.shortages = costs.filter(([item, count]) => bag.GetGoodsNum(item) < count)
  }

  // ---- what can be ordered

  levelUp() {
    const { partner, medicine, shortages, LvUpLock } = this
    // Asked first, because at the top level there are no prices and so no shortages, and a request
    // would go out.
    if (!tables.medicine.get(medicine.cid)!.nextId) tip('Medicine.MaxLv')
    else if (shortages.length) this.OnItemNotEnoughJump()
    else app.net.ask(new CS_MedicineLvUp(partner.id, Number(LvUpLock.isChecked)))
  }

  convert() {
    if (this.shortages.length) this.OnItemNotEnoughJump()
    else app.net.ask(new CS_MedicineConvert(this.partner.id))
  }

  save() {
    // With no flavour waiting, a tap does nothing.
    if (this.medicine.transfer !== NONE) app.net.ask(new CS_MedicineAttSave(this.partner.id))
  }

  private OnItemNotEnoughJump() {
    // Expects at least one shortage, as both callers check. If several goods are short, the player
    // is led to the first of them.
    const [[item]] = this.shortages
    const record = itemConfig(item)!
    // Goods from these two tables open a window about their sources; others just get a message
    // with their name.
    if (['prop_stencil', 'currency'].includes(itemTable(item)!)) {
      app.ui.Open('FloatBox', UIID.GoodsComeFromView, false, record)
    } else tip('Public.NotEnoughItem', new LocalizationParams(record.name))
  }

  private mix() {
    this.refresh()
    this.barkeeper.play('win')
    jolt(this.after.node, 1.08)
  }

  private drink() {
    this.refresh()
    playSound('ui_upstar')
    // The figure may not be loaded yet; then it stays still while sound and jolt go on.
    const figure = this.patient.attachNode?.getComponent(Figure)
    figure?.skeleton.setAnimation('win')
    figure?.addAnimation(ACTION_STATE.IDEL, true, 0)
    jolt(this.before.node, 1.08)
  }

  // ---- what the player has

  onAddMoguBtnClicked() {
    // Offers the whole price of mushrooms if they are short, such as 30 for a price of 30, and
    // otherwise 1.
    const mushrooms = this.shortages.find(([item]) => item === goods.mushroom)
    app.ui.Open('FloatBox', UIID.PurchaseBox, true, MUSHROOMS_FOR_SALE, mushrooms?.[1] ?? 1)
  }

  onAddCashBtnClicked() {
    app.ui.Open('FloatBox', UIID.BuyGoldView, true)
  }

  onAddGoldBtnCliced() {
    app.ui.Open('FloatBox', UIID.ChargeMoneyView, true)
  }
}
