/*
 * Swaps a partner of the formation for another, or sends him to rest. Opening takes the id of the
 * one who leaves and clears the former choice and filter. A tap in the list names the successor,
 * and the inherit button asks the server to put him into the same slot. Leaving sends the same
 * message with OUT as the slot, after the reborn box when growth goods can be returned. Taps
 * arrive as indexes into partnerDataList, so the array and the drawn list are renewed together.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Button } from '@/engine/widgets/button'
import type { Toggle, ToggleGroup } from '@/engine/widgets/toggle'
import { HeadIcon } from '@/ui/items/headIcon'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { raceOf } from '@/ui/utils/raceFilter'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { GetRebornCostGoods } from '../growthRules'
import { CS_EquipPartner } from '../messages'
import type { PartnerData, PartnerRace } from '../partnerData'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    /** Somebody who stands in the formation. */
    [UIID.PARTNER_INHERITE]: [partnerId: number]
  }
}

/**
 * Sent in place of a slot. Slots count from 0, and isInFormation takes a negative one as standing
 * outside.
 */
const OUT = -1

const petOf = ({ cid }: PartnerData) => tables.pet.get(cid)!

/** Sends somebody of the formation to rest, or another one into his place. */
export class PartnerInherit extends UIView {
  PartnerList!: List
  nobody!: Node
  toggles!: ToggleGroup
  srcHead!: HeadIcon
  dstHead!: HeadIcon
  inheritDetails!: LocalizationLable
  inherit!: Button
  private raceFliter: PartnerRace | null = null
  private srcPartner!: PartnerData
  private dstPartner: PartnerData | null = null
  private partnerDataList: PartnerData[] = []

  override onOpen(partnerId: number) {
    this.srcPartner = app.datamodel.Get('Partner').GetPartnerByID(partnerId)!
    this.dstPartner = null
    this.srcHead.SetHeadIcon(petOf(this.srcPartner), this.srcPartner, false)
    this.dstHead.SetEmpty()
    this.inheritDetails.node.active = false
    this.inherit.gray = true
    this.raceFliter = null
    // Checking the toggle silently keeps onProfessionToggleCheck from running, so raceFliter is
    // reset by hand above and the list is filled just once below.
    this.toggles.toggles[0].setIsCheckedWithoutNotify(true)
    this.RefreshPartnerList()
    this.PartnerList.scrollTo(0)
  }

  onPartnerItemSelected(_: Node | null, index: number) {
    const partner = this.partnerDataList[index]
    this.dstPartner = partner
    this.dstHead.SetHeadIcon(petOf(partner), partner)
    const names = [this.srcPartner, partner].map(who => new LocalizationParams(petOf(who).name))
    this.inheritDetails.SetParams(...names)
    this.inheritDetails.node.active = true
    this.inherit.gray = false
    // The mark of the chosen head is set while the list is filled, so dstPartner has to be
    // assigned before this call.
    this.RefreshPartnerList()
  }

  onProfessionToggleCheck({ node }: Toggle) {
    // Only the filter changes here. A partner chosen earlier stays chosen even when the new list
    // doesn't show him.
    this.raceFliter = raceOf(node.name)
    this.RefreshPartnerList()
    this.PartnerList.scrollTo(0)
  }

  onInheritBtnClick() {
    const { srcPartner, dstPartner } = this
    if (!dstPartner) return tip('请选择一个继承伙伴！')
    // Slot 0 is a valid place, so this number must not be tested for truth.
    const slot = srcPartner.i!
    // The check goes by cid, the key of the pet table, while the message below names the partner's
    // own record by id.
    if (!app.datamodel.Get('Partner').CanEquipPartner(dstPartner.cid, slot)) return tip('Formation.SameHero')
    app.net.ask(new CS_EquipPartner(dstPartner.id, slot))
    this.Close()
  }

  /** Whoever has grown may start anew on the way out. Nobody leaves who fights alone. */
  onLeftFormationClick() {
    const { id } = this.srcPartner
    const isAlone = app.datamodel.Get('Partner').GetPartnersInFormation().length === 1
    const goods = isAlone ? [] : GetRebornCostGoods(this.srcPartner)
    // Handed to the reborn box as a callback, which runs it after closing itself, whether or not
    // the fresh start was taken.
    const leave = () => {
      app.net.ask(new CS_EquipPartner(id, OUT))
      this.Close()
    }
    if (goods.length) app.ui.Open('MsgBox', UIID.PartnerReborn, false, id, goods, leave)
    else leave()
  }

  private RefreshPartnerList() {
    this.partnerDataList = app.datamodel.Get('Partner').GetPartnerListFliterByRace(this.raceFliter, false)
    this.PartnerList.fill(HeadIcon, this.partnerDataList, (head, partner) =>
      head.SetHeadIcon(petOf(partner), partner, false, partner === this.dstPartner),
    )
    this.nobody.active = !this.partnerDataList.length
  }
}
