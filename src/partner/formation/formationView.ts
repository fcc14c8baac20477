/*
 * Turns taps and drops on the line-up into requests to the server or into further screens, and
 * never changes the squad itself. The partner model reports a change with FormationUpdate, and
 * only then are the line-up and the force drawn again. A partner who joins has his place reserved
 * until the request ends, while one who leaves goes through the screen that asks for a successor.
 * Closing passes on FormationDone if an update was heard since opening.
 */
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LineUp, Squad } from '@/ui/squad/lineUp'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { rollNumber } from '@/ui/utils/rollNumber'
import { tip } from '@/ui/utils/tip'
import { CS_ChangePos, CS_EquipPartner } from '../messages'
import { MAX_FORMATION_SLOT, type PartnerData, type PartnerRace } from '../partnerData'
import { partnerEvent } from '../partnerEvents'

/** Chooses who fights, and where. */
export class FormationView extends UIView implements Squad {
  lineUp!: LineUp
  ffPoint!: LocalizationCurrency
  private isFormationChange = false
  private force = 0
  /** Places to which somebody is on his way. */
  private readonly taken = new Set<number>()

  private get partners() {
    return app.datamodel.Get('Partner')
  }

  override onOpen() {
    this.isFormationChange = false
    // Starting from the present force keeps the number still on opening, as it then rolls from a
    // value to itself.
    this.force = app.datamodel.Get('Player').playerData.ff
    this.partners.on(partnerEvent.FormationUpdate, this.onFormationUpdated, this)
    this.lineUp.open(this)
    this.showForce()
  }

  override onClose() {
    if (this.isFormationChange) this.partners.emit(partnerEvent.FormationDone)
  }

  places() {
    // One entry per slot, empty ones included, so that the index is the slot.
    return Array.from({ length: MAX_FORMATION_SLOT }, (_, slot) =>
      this.partners.GetEquipedPartnerBySlot(slot),
    )
  }

  roster(race: PartnerRace | null) {
    return this.partners.GetPartnerListFliterByRace(race)
  }

  /** Somebody from the roster joins, or leaves if he fights already. */
  onChosen(partner: PartnerData) {
    if (this.partners.IsInFormation(partner)) return this.QuitFormation(partner.id)
    // The model lists a slot as empty until the answer comes. With 2 and 3 empty, a first tap
    // reserves 2 and a quick second one gets 3.
    const slot = this.partners.GetAllEmptySlotPos().find(place => !this.taken.has(place))
    // Compared with undefined because slot 0 is a valid place.
    if (slot === undefined) return tip('Formation.FullEquiped')
    if (!this.partners.CanEquipPartner(partner.cid, slot)) return tip('Formation.SameHero')
    const arrived = () => this.taken.delete(slot)
    this.taken.add(slot)
    // The same function serves as both callbacks, so whichever runs frees the reservation.
    // Otherwise the slot would stay barred while this view lives.
    app.net.ask(new CS_EquipPartner(partner.id, slot), arrived, arrived)
  }

  onRecommandFormationClicked() {
    app.ui.Open('FloatBox', UIID.RecommendFormationView, true)
  }

  onItemDropped(from: number, to: number) {
    app.net.ask(new CS_ChangePos(from, to))
  }

  OnInFormationSlotClicked(slot: number) {
    const partner = this.partners.GetEquipedPartnerBySlot(slot)
    if (partner) this.QuitFormation(partner.id)
  }

  /** Asks who takes his place. Somebody always stays. */
  private QuitFormation(id: number) {
    if (this.partners.GetPartnersInFormation().length > 1) {
      app.ui.Open('FloatBox', UIID.PARTNER_INHERITE, false, id)
    } else {
      tip('Formation.LeastOne')
    }
  }

  private onFormationUpdated() {
    this.isFormationChange = true
    this.lineUp.draw()
    this.showForce()
  }

  private showForce() {
    const { ff } = app.datamodel.Get('Player').playerData
    // Rolls from the force shown last: after 1000 to 1200, a drop to 1150 starts at 1200. The
    // field may change right after, since its old value was already passed.
    rollNumber(this.ffPoint.node, this.force, ff, force => this.ffPoint.SetCurrencyNum(force))
    this.force = ff
  }
}
