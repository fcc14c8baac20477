import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { Node } from '@/engine/node'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { DroneEvent } from '@/player/drone/dronesDataModel'
import { playerEvent } from '@/player/playerEvents'
import { Jump } from '@/ui/jump'
import { RedDotConfig } from '@/ui/redDotConfig'
import { ScreenEvent } from '@/ui/uiGroup'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { partnerEvent } from '../partnerEvents'
import type { DroneCard } from './droneCard'
import type { PartnerCard } from './partnerCard'

const CAN = 2001001
const CANS_FOR_SALE = 1300401
const CASH_MACHINE = 9

const { LevelUP, BreakLvUp, StarUP, FormationUpdate, SkinWear } = partnerEvent
const { GeneLvUp, GeneSkillAcitve, GemLvUp, GemEquip, GemRemove } = partnerEvent
const CHANGES = [
  ...[LevelUP, BreakLvUp, StarUP, FormationUpdate, SkinWear],
  ...[GeneLvUp, GeneSkillAcitve, GemLvUp, GemEquip, GemRemove],
]

/** The squad with its drone: where everybody gains levels, and the way to all that makes partners stronger. */
export class PartnerView extends UIView {
  /** Amounts of cans and cash. */
  can!: LocalizationCurrency
  monney!: LocalizationCurrency
  drone!: DroneCard
  partners: PartnerCard[] = []
  surviverRedDot!: Node
  handBookRedDot!: Node

  override onOpen() {
    const { datamodel, ui, reddot } = app
    for (const event of CHANGES) datamodel.Get('Partner').on(event, this.updatePartner, this)
    for (const event of [DroneEvent.LV_UP, DroneEvent.LV_BREAK]) {
      datamodel.Get('Drone').on(event, this.updatePartner, this)
    }
    datamodel.Get('Player').on(playerEvent.FOOD_UPDATE, this.onMoneyUpdate, this)
    datamodel.Get('Bag').on(BagDataModel.event.REFRESH_ITEM, this.onBagItemUpdate, this)
    ui.on(ScreenEvent.ON_OPEN, this.onScreenOpened, this)
    ui.on(ScreenEvent.ON_CLOSE, this.onScreenClosed, this)
    reddot.on(RedDotConfig.PartnerRoot(), this.showBadges, this)
    this.onMoneyUpdate()
    this.showCans()
    this.updatePartner()
    this.showBadges()
  }

  override onClose() {
    const { datamodel, ui, reddot } = app
    for (const model of ['Partner', 'Drone', 'Player', 'Bag'] as const) datamodel.Get(model).targetOff(this)
    ui.targetOff(this)
    reddot.targetOff(this)
  }

  onSurvivalClicked() {
    app.ui.Open('Box', UIID.PARTNER_LIST, true)
  }

  onFormationClicked() {
    app.ui.Open('Box', UIID.FORMATION, true)
  }

  onHandBookClicked() {
    app.ui.Open('Box', UIID.HANDBOOK_BOX, true)
  }

  onAddCanBtnClicked() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, CANS_FOR_SALE)
  }

  onAddMoneyBtnClicked() {
    Jump.JumpTo(CASH_MACHINE)
  }

  /** Partners fill the cards from the first on, whatever slots they stand in. */
  private updatePartner() {
    const formation = app.datamodel.Get('Partner').GetPartnersInFormation()
    this.drone.show()
    this.partners.forEach((card, index) => {
      card.node.active = index < formation.length
      if (card.node.active) card.show(formation[index], index)
    })
  }

  private showBadges() {
    const { reddot } = app
    this.surviverRedDot.active = reddot.getAllValue(RedDotConfig.SurviverPage()) > 0
    this.handBookRedDot.active = reddot.getAllValue(RedDotConfig.HandBook()) > 0
    for (const card of [this.drone, ...this.partners]) if (card.node.active) card.showBadges()
  }

  private onMoneyUpdate() {
    this.monney.SetCurrencyNum(app.datamodel.Get('Player').playerData.mny)
  }

  private onBagItemUpdate(_kind: number, changed: Set<number>) {
    if (changed.has(CAN)) this.showCans()
  }

  private showCans() {
    this.can.SetCurrencyNum(app.datamodel.Get('Bag').GetGoodsNum(CAN))
  }

  /** Whatever stands in front of the whole hub hides it. */
  private onScreenOpened(group: string) {
    if (group === 'Box') this.node.active = false
  }

  private onScreenClosed(group: string) {
    if (group === 'Box') this.node.active = true
  }
}
