/*
 * Puts gems into partners, takes them out and raises their level, with the bag as the other side
 * of each exchange. A partner wears at most one gem of a `typ`, in `gem_stone`. The sum registered
 * first makes worn gems count, and each handler calls `strengthen` after its change.
 */
import { tables } from '@/core/app'
import { GetGemsAttsByPartner } from '@/gear/attributes'
import { gemsForLevel } from '@/gear/gems/rules'
import * as MSG_EQUIP from '@/gear/messages'
import type { PartnerData } from '@/partner/partnerData'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import { partnerOf } from '../partner/partners'
import { strengthen, strengthensBy } from '../partner/strength'

strengthensBy((sum, partner) => sum.add(GetGemsAttsByPartner(partner)))

const wornGem = ({ gem_stone = [] }: PartnerData, cid: number) =>
  gem_stone.find(gem => gem.cid === cid) ?? refuse(Code.NoSuchItem)

on(MSG_EQUIP.CS_GEM_EQUIP, (role, { petId, cid }) => {
  const partner = partnerOf(role, petId)
  const typ = tables.gem_stone.find(cid)?.type ?? refuse(Code.BadChoice)
  // Paying first leaves the worn gem alone when the bag lacks the new one.
  role.bag.pay([cid, 1])
  partner.gem_stone ??= []
  const worn = partner.gem_stone.find(gem => gem.typ === typ)
  // A gem of the same `typ` is swapped in place and goes back to the bag.
  if (worn) {
    role.bag.add(worn.cid, 1)
    worn.cid = cid
  } else partner.gem_stone.push({ cid, typ })
  strengthen(role)
  return { petId, typ, cid }
})

on(MSG_EQUIP.CS_GEM_REMOVE, (role, { petId, cid }) => {
  const partner = partnerOf(role, petId)
  const worn = wornGem(partner, cid)
  partner.gem_stone = partner.gem_stone!.filter(gem => gem !== worn)
  role.bag.add(cid, 1)
  strengthen(role)
  return { petId, cid }
})

/** Always one level. */
on(MSG_EQUIP.CS_GEM_LV_UP, (role, { petId, cid }) => {
  const worn = wornGem(partnerOf(role, petId), cid)
  const { nextCid } = tables.gem_stone.get(cid)!
  if (!nextCid) refuse(Code.TopLevel)
  // A worn level 3 gem, say, rises to level 4 for one of level 2 and two of level 1.
  role.bag.pay(...(gemsForLevel(cid, gem => role.bag.count(gem)) ?? refuse(Code.NotEnough)))
  worn.cid = nextCid
  strengthen(role)
  return { petId, cid, new_cid: nextCid }
})
