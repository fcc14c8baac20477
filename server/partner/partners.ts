/*
 * Makes partners and finds them again. A new one comes with level 1 gear and stands outside the
 * formation, which a slot of -1 means; the lookups read the role's bag, where partners live among
 * the other goods.
 */
import { tables } from '@/core/app'
import { MAX_EQUIP_NUM, type PartnerData } from '@/partner/partnerData'
import { BagDataType } from '@/player/bag/goods'
import { makes } from '../game/bag'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { fightersOf, measure } from './strength'

const { BT_PET } = BagDataType

/** A partner as he arrives. */
function newPartner(role: Role, cid: number): PartnerData {
  const { quality, initSkin } = tables.pet.get(cid)!
  const { equipCid } = tables.equip_level.get(1)!
  const partner: PartnerData = {
    id: role.server.newId(),
    cid,
    i: -1,
    lv: 1,
    quality,
    star: 0,
    section: 0,
    _break: 0,
    ff: 0,
    att: [],
    levelGain: [],
    equi: equipCid.slice(0, MAX_EQUIP_NUM).map(piece => ({ id: role.server.newId(), lv: 1, cid: piece })),
    holy: 0,
    pet_skin: initSkin,
    gene_level: 0,
    gene_skill: [],
    gem_stone: [],
  }
  // Fills att, levelGain and ff, which are placeholders until here. It comes last because the
  // sources of strength read the finished partner, such as his skin and genes.
  measure(role, partner)
  return partner
}

// Tells the bag how to make this kind, so that adding a partner's item number yields a full
// partner.
makes(BT_PET, newPartner)

export const partnersOf = (role: Role) => role.bag.list<PartnerData>(BT_PET)

/** A partner of this role; refuses any other id. */
export const partnerOf = (role: Role, id: number) =>
  partnersOf(role).find(partner => partner.id === id) ?? refuse(Code.NoPartner)

/** Those who fight, by slot. */
export const formationOf = (role: Role) => fightersOf(role).sort((a, b) => a.i! - b.i!)
