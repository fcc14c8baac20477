import * as MSG_FORMATION from '@/partner/messages'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import { canStandIn } from '@/partner/rules'
import { on } from '../game/handlers'
import { onReturn } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { formationOf, partnerOf } from './partners'
import { strengthen } from './strength'

const isSlot = (slot: number) => Number.isInteger(slot) && slot >= 0 && slot < MAX_FORMATION_SLOT

/** Puts a partner into a slot, -1 for none; who stood there takes his old place. Gives everybody who moved. */
export function place(role: Role, id: number, slot: number) {
  if (slot !== -1 && !isSlot(slot)) refuse(Code.BadChoice)
  const partner = partnerOf(role, id)
  const others = formationOf(role).filter(other => other !== partner)
  if (slot === -1 && !others.length) refuse(Code.LastPartner)
  const replaced = others.find(({ i }) => i === slot)
  if (!canStandIn(slot, partner.cid, others)) refuse(Code.SameHero)
  if (replaced) replaced.i = partner.i ?? -1
  partner.i = slot
  return replaced ? [partner, replaced] : [partner]
}

on(MSG_FORMATION.CS_EquipPartner, (role, { id, i }) => {
  const info = place(role, id, i)
  strengthen(role)
  return { info }
})

/** An answer that comes again swaps two places once more at the client, which knew of it already. */
onReturn(role => role.push(MSG_FORMATION.MsgId_EquipParter, { info: formationOf(role) }))

on(MSG_FORMATION.CS_ChangePos, (role, { idx1, idx2 }) => {
  if (!isSlot(idx1) || !isSlot(idx2)) refuse(Code.BadChoice)
  const formation = formationOf(role)
  const [one, two] = [idx1, idx2].map(slot => formation.find(({ i }) => i === slot))
  if (one) one.i = idx2
  if (two) two.i = idx1
  return { idx1, idx2 }
})
