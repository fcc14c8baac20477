/*
 * Lets partners wear relics and raises their stars. A relic is either in the bag or worn as
 * `holy`, with 0 for none, and the handlers move it between places or replace it by the next star.
 * Changes to what is worn end with `strengthen`, since the worn relic counts for strength.
 */
import { tables } from '@/core/app'
import { bonuses } from '@/gear/attributes'
import * as MSG_HOLY from '@/gear/messages'
import { BagDataType } from '@/player/bag/goods'
import { on } from '../game/handlers'
import { onFind } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { partnerOf } from '../partner/partners'
import { strengthen, strengthensBy } from '../partner/strength'

strengthensBy((sum, { cid, holy }) => {
  if (!holy) return
  const relic = tables.holy.get(holy)!
  sum.add(bonuses(relic.attTypes, relic.attValues, relic.attValueTypes))
  // The extra attributes count only when the relic's own partner wears it.
  if (relic.petCid === cid) {
    sum.add(bonuses(relic.extraAttTypes, relic.extraAttValues, relic.extraAttValueTypes))
  }
})

const isInBag = (role: Role, relic: number) =>
  tables.holy.getDataMap().has(relic) && role.bag.count(relic) > 0

/** Pays for another star. A relic from the bag goes along, so that it is never one of its own copies. */
function addStar(role: Role, relic: number, fromBag: boolean) {
  const { nextCid, costItems, costCounts } = tables.holy.get(relic)!
  if (!nextCid) refuse(Code.RelicFull)
  const [copy] = costItems
  // When the copies have the same id as the relic, the bag's count includes it. For a price of
  // three, 3 < 3 + 1 refuses, so four are needed.
  const itself = Number(fromBag && copy === relic)
  if (role.bag.count(copy) < costCounts[0] + itself) refuse(Code.NoRelicCopies)
  role.bag.pay([copy, costCounts[0]], ...(fromBag ? [[relic, 1] as [number, number]] : []))
  return nextCid
}

on(MSG_HOLY.CS_HOLY_STAR_UP, (role, { petId, holy }) => {
  if (petId === undefined) {
    if (!isInBag(role, holy)) refuse(Code.NoSuchItem)
    const next = addStar(role, holy, true)
    const drop = role.give([{ key: next, val: 1, typ: BagDataType.BT_HOLY }])
    return { holy: next, drop }
  }
  const partner = partnerOf(role, petId)
  if (!partner.holy || partner.holy !== holy) refuse(Code.NoSuchItem)
  partner.holy = addStar(role, holy, false)
  // The next star replaces the worn one without entering the bag, so the finders, such as the
  // handbook, are told here.
  onFind.run(role, partner.holy)
  strengthen(role)
  return { petId, holy: partner.holy }
})

on(MSG_HOLY.CS_HOLY_REMOVE, (role, { petId }) => {
  const partner = partnerOf(role, petId)
  if (!partner.holy) refuse(Code.NoSuchItem)
  const drop = role.give([{ key: partner.holy, val: 1, typ: BagDataType.BT_HOLY }])
  partner.holy = 0
  strengthen(role)
  return { petId, drop }
})

on(MSG_HOLY.CS_HOLY_WEAR, (role, { petId, pet, holy }) => {
  const partner = partnerOf(role, petId)
  // What he wears would be lost.
  if (partner.holy) refuse(Code.NotNow)
  if (pet === undefined) {
    if (!isInBag(role, holy)) refuse(Code.NoSuchItem)
    role.bag.pay([holy, 1])
  } else {
    const wearer = partnerOf(role, pet)
    // The giver must really wear this relic. Naming the same partner twice fails here too, as his
    // `holy` is known to be empty by now.
    if (!wearer.holy || wearer.holy !== holy) refuse(Code.NoSuchItem)
    wearer.holy = 0
  }
  partner.holy = holy
  strengthen(role)
  return { petId, pet, holy }
})
