/*
 * Keeps the hub's cards in step with the player's data and opens the screens behind its buttons.
 * On opening it fills all cards and subscribes to changes: those of partners or the drone show
 * every card anew, while a change of red dots refreshes only the badges. It also hides itself
 * behind full screens and returns when they close.
 */
import { app } from '@/core/app'
import { DroneEvent } from '@/player/drone/dronesDataModel'
import { Jump } from '@/ui/jump'
import { RedDotConfig } from '@/ui/redDotConfig'
import { ScreenEvent } from '@/ui/uiGroup'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { partnerEvent } from '../partnerEvents'
import type { DroneCard } from './droneCard'
import type { PartnerCard } from './partnerCard'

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
  drone!: DroneCard
  partners: PartnerCard[] = []

  override onOpen() {
    const { datamodel, ui, reddot } = app
    for (const event of CHANGES) datamodel.Get('Partner').on(event, this.updatePartner, this)
    for (const event of [DroneEvent.LV_UP, DroneEvent.LV_BREAK]) {
      datamodel.Get('Drone').on(event, this.updatePartner, this)
    }
    ui.on(ScreenEvent.ON_OPEN, this.onScreenOpened, this)
    ui.on(ScreenEvent.ON_CLOSE, this.onScreenClosed, this)
    reddot.on(RedDotConfig.PartnerRoot(), this.showBadges, this)
    this.updatePartner()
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
      // With two partners the third card has index 2, which is not below 2, so it goes off and
      // `show` never gets a missing partner.
      card.node.active = index < formation.length
      if (card.node.active) card.show(formation[index], index)
    })
  }

  private showBadges() {
    // A card that is off may never have got a partner, and its `showBadges` would fail without
    // one.
    for (const card of [this.drone, ...this.partners]) if (card.node.active) card.showBadges()
  }

  /** Whatever stands in front of the whole hub hides it. */
  private onScreenOpened(group: string) {
    // Boxes that float, such as the purchase of cans, belong to another group and leave the hub in
    // sight.
    if (group === 'Box') this.node.active = false
  }

  private onScreenClosed(group: string) {
    if (group === 'Box') this.node.active = true
  }
}
