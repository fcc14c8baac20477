/*
 * Raises the genes of partners and lets them choose skills on the way. Each request finds the
 * partner, checks the step against the tables, changes the partner and calls strengthen, which
 * measures him anew with the gene bonuses registered here. A level and a first choice of skill are
 * paid for; changing a choice already made costs nothing.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { GetGeneAttsByPartner } from '@/gear/attributes'
import { nextGene } from '@/partner/geneRules'
import * as MSG_PARTER from '@/partner/messages'
import type { PartnerData } from '@/partner/partnerData'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { partnerOf } from './partners'
import { strengthen, strengthensBy } from './strength'

strengthensBy((sum, partner) => sum.add(GetGeneAttsByPartner(partner)))

/**
 * The two lists belong together by index, and all pairs go into one payment.
 */
const pay = (role: Role, { costItems, costCounts }: TableRecord<'pet_gene' | 'pet_gene_skill'>) =>
  role.bag.pay(...costItems.map((item, k): [number, number] => [item, costCounts[k]]))

/** One of the two skills of a choice that the partner has reached. */
function choiceOf(partner: PartnerData, cid: number, idx: number) {
  const choice = tables.pet_gene_skill.find(cid)
  const { job } = tables.pet.get(partner.cid)!
  // An unknown cid fails at the first comparison, before choice.job is read. A choice of geneLevel
  // 5 is refused at gene level 4 and open from 5 on.
  if (choice?.quality !== partner.quality || choice.job !== job || choice.geneLevel > partner.gene_level) {
    return refuse(Code.BadChoice)
  }
  if (!Number.isInteger(idx) || !choice.skillSelection[idx]) refuse(Code.BadChoice)
  return { choice, taken: partner.gene_skill?.find(skill => skill.cid === cid) }
}

on(MSG_PARTER.CS_GENE_LVUP, (role, { petId }) => {
  const partner = partnerOf(role, petId)
  const next = nextGene(partner) ?? refuse(Code.TopLevel)
  if (partner.lv < next.petLevel) refuse(Code.PartnerTooYoung)
  // Paid before the level is written, so a payment that throws leaves the partner as he was.
  pay(role, next)
  partner.gene_level = next.level
  strengthen(role)
  return { petId, gene_level: next.level }
})

on(MSG_PARTER.CS_GENE_SKILL_UP, (role, { petId, cid, idx }) => {
  const partner = partnerOf(role, petId)
  const { choice, taken } = choiceOf(partner, cid, idx)
  if (taken) refuse(Code.NotNow)
  pay(role, choice)
  partner.gene_skill = [...(partner.gene_skill ?? []), { cid, idx }]
  strengthen(role)
  return { petId, cid, idx }
})

on(MSG_PARTER.CS_GENE_SKILL_CHANGE, (role, { petId, cid, idx }) => {
  const { taken } = choiceOf(partnerOf(role, petId), cid, idx)
  if (!taken) return refuse(Code.BadChoice)
  // taken is the very entry in the partner's gene_skill, so writing to it is enough.
  taken.idx = idx
  strengthen(role)
  return { petId, cid, idx }
})
