import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { Node } from '@/engine/node'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { HeadIcon } from '@/ui/items/headIcon'
import type { FormationSlot } from '@/ui/squad/formationSlot'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { raceOf } from '@/ui/utils/raceFilter'
import { rollNumber } from '@/ui/utils/rollNumber'
import { tip } from '@/ui/utils/tip'
import type { dragItem } from '@/ui/widgets/dragItem'
import type { List } from '@/ui/widgets/list'
import { CS_ChangePos, CS_EquipPartner } from '../messages'
import { MAX_FORMATION_SLOT, type PartnerData, type PartnerRace } from '../partnerData'
import { partnerEvent } from '../partnerEvents'

/** Chooses who fights, and where. */
export class FormationView extends UIView {
  /** By place. */
  slots: FormationSlot[] = []
  dragSlots: dragItem[] = []
  /** Whoever is dragged hangs here, in front of everything. */
  dragLayer!: Node
  heroList!: List
  nobody!: Node
  ffPoint!: LocalizationCurrency
  raceContainer!: ToggleGroup
  private raceFliter: PartnerRace | null = null
  private partnerDataList: PartnerData[] = []
  private isFormationChange = false
  private force = 0

  private get partners() {
    return app.datamodel.Get('Partner')
  }

  override onInit() {
    const targetNodes = this.slots.map(({ node }) => node)
    this.dragSlots.forEach((drag, index) => {
      const showInfo = () => this.slots[index].showInfo()
      Object.assign(drag, {
        targetNodes,
        rootView: this.dragLayer,
        onClickItem: () => this.OnInFormationSlotClicked(index),
        onDragStart: () => this.slots[index].hideInfo(),
        onDropItem: (_: Node, target: Node) => this.onItemDropped(index, targetNodes.indexOf(target)),
        onDragEnd: showInfo,
        onDragCancel: showInfo,
      } satisfies Partial<dragItem>)
    })
  }

  override onOpen() {
    this.isFormationChange = false
    this.force = app.datamodel.Get('Player').playerData.ff
    this.raceFliter = null
    this.raceContainer.toggles[0].setIsCheckedWithoutNotify(true)
    this.partners.on(partnerEvent.FormationUpdate, this.onFormationUpdated, this)
    this.setFormation()
  }

  override onClose() {
    if (this.isFormationChange) this.partners.emit(partnerEvent.FormationDone)
  }

  onHeroListRender(cell: Node, index: number) {
    const partner = this.partnerDataList[index]
    cell.getComponent(HeadIcon)!.SetHeadIcon(tables.pet.get(partner.cid)!, partner)
  }

  /** Somebody from the roster joins, or leaves if he fights already. */
  onHeroListItemClick(_: Node | null, index: number) {
    const partner = this.partnerDataList[index]
    if (this.partners.IsInFormation(partner)) return this.QuitFormation(partner.id)
    const slot = this.partners.GetEmptySlotPos()
    if (slot === null) return tip('Formation.FullEquiped')
    if (!this.partners.CanEquipPartner(partner.cid, slot)) return tip('Formation.SameHero')
    app.net.ask(new CS_EquipPartner(partner.id, slot))
  }

  onRaceToggleChecked({ node }: Toggle) {
    this.raceFliter = raceOf(node.name)
    this.showRoster()
  }

  onRecommandFormationClicked() {
    app.ui.Open('FloatBox', UIID.RecommendFormationView, true)
  }

  private onItemDropped(from: number, to: number) {
    app.net.ask(new CS_ChangePos(from, to))
  }

  private OnInFormationSlotClicked(slot: number) {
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
    this.setFormation()
  }

  private setFormation() {
    this.showRoster()
    for (let slot = 0; slot < MAX_FORMATION_SLOT; slot++) {
      this.slots[slot].show(this.partners.GetEquipedPartnerBySlot(slot))
    }
    const { ff } = app.datamodel.Get('Player').playerData
    rollNumber(this.ffPoint.node, this.force, ff, force => this.ffPoint.SetCurrencyNum(force))
    this.force = ff
  }

  private showRoster() {
    this.partnerDataList = this.partners.GetPartnerListFliterByRace(this.raceFliter)
    this.heroList.numItems = this.partnerDataList.length
    this.nobody.active = !this.partnerDataList.length
  }
}
