/*
 * Lists what can go into one socket: the gem that sits there, then those of the bag, best first.
 * Each row carries the worn gem too, because `GemRow` picks its buttons and label by comparing the
 * two. A tap sends the gem of its row to the server and closes the window.
 */
import { app } from '@/core/app'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import type { GemType, PartnerData } from '@/partner/partnerData'
import { UIView } from '@/ui/uiView'
import type { List } from '@/ui/widgets/list'
import { CS_GEM_EQUIP, CS_GEM_REMOVE } from '../messages'
import { GetGemByPartner, gemsToChoose } from './choice'
import { type GemChoice, GemRow } from './gemRow'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.GemBag]: [partner: PartnerData, color: GemType]
  }
}

/** The gems of a colour, to put one into the socket of a partner. */
export class GemSelectView extends UIView {
  gemList!: List
  noGems!: Node
  private partner!: PartnerData

  override onOpen(partner: PartnerData, color: GemType) {
    this.partner = partner
    // Undefined for an empty socket; then the list holds the bag's gems alone.
    const worn = GetGemByPartner(partner, color)?.cid
    const inBag = gemsToChoose(color).map(({ cid }): GemChoice => ({ cid, worn, isWorn: false }))
    const gems = worn ? [{ cid: worn, worn, isWorn: true }, ...inBag] : inBag
    this.noGems.active = !gems.length
    this.gemList.fill(GemRow, gems)
    this.gemList.scrollTo(0)
  }

  onReplace(touch: Touch) {
    app.net.ask(new CS_GEM_EQUIP(this.partner.id, GemRow.of(touch).data.cid))
    this.Close()
  }

  onRemove(touch: Touch) {
    // `GemRow` shows its remove button just for the worn gem, so this cid is the one in the
    // socket.
    app.net.ask(new CS_GEM_REMOVE(this.partner.id, GemRow.of(touch).data.cid))
    this.Close()
  }
}
