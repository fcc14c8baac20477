/*
 * Gives partners medicine, a row of the table with one group of attributes picked by chance.
 * `group` is what counts for strength; a convert only parks another group in `transfer`, and a
 * save moves it over. Activation has to come first, as `medicineOf` refuses the other requests
 * without it.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { bonuses } from '@/gear/attributes'
import { firstMedicine, grownGroup } from '@/gear/medicine/rules'
import * as MSG_MEDICINE from '@/gear/messages'
import type { PartnerData } from '@/partner/partnerData'
import { pick } from '../game/drops'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { partnerOf } from '../partner/partners'
import { strengthen, strengthensBy } from '../partner/strength'

type Row = TableRecord<'medicine'>

/** `transfer` while no other attributes wait for the player's choice. */
const NONE = -1

strengthensBy((sum, { medicine }) => {
  if (!medicine) return
  const { attTypes, attValues, mark } = tables.medicine_attr_group.get(medicine.group)!
  sum.add(bonuses(attTypes, attValues, mark))
})

/** Attributes by chance; those of the slot `except` don't come. */
const roll = ({ attrGroup, attrRates }: Row, role: Role, except = -1) =>
  attrGroup[
    pick(
      attrRates.map((rate, slot) => (slot === except ? 0 : rate)),
      role.server.random,
    )
  ]

function medicineOf(partner: PartnerData) {
  const medicine = partner.medicine ?? refuse(Code.NoMedicine)
  return { medicine, row: tables.medicine.get(medicine.cid)! }
}

/**
 * A cost is a triple, and the bag is paid with its last two numbers, item and count.
 */
const prices = (costs: number[][]) => costs.map(([, item, count]): [number, number] => [item, count])

on(MSG_MEDICINE.CS_MedicineActivation, (role, { petId }) => {
  const partner = partnerOf(role, petId)
  const { level, row } = firstMedicine()
  if (partner.medicine) refuse(Code.NotNow)
  if (partner.lv < level) refuse(Code.PartnerTooYoung)
  const medicine = { cid: row.id, group: roll(row, role), transfer: NONE }
  partner.medicine = medicine
  strengthen(role)
  return { petId, medicine }
})

on(MSG_MEDICINE.CS_MedicineLvUp, (role, { petId, lock }) => {
  const { medicine, row } = medicineOf(partnerOf(role, petId))
  const next = tables.medicine.find(row.nextId) ?? refuse(Code.TopMedicine)
  const keeps = lock === 1
  role.bag.pay(...prices(keeps ? [...row.upgradeCosts, row.lockCost] : row.upgradeCosts))
  medicine.cid = next.id
  // With the lock the group keeps its slot in the next row, as 400 becomes 401 from medicine 11 to
  // 12; without it chance decides anew.
  medicine.group = keeps ? grownGroup(medicine.group, row, next) : roll(next, role)
  // The waiting group has to move to the next row too, locked or not, or saving would bring back
  // one of the old level.
  if (medicine.transfer !== NONE) medicine.transfer = grownGroup(medicine.transfer, row, next)
  strengthen(role)
  return { petId, medicine }
})

on(MSG_MEDICINE.CS_MedicineConvert, (role, { petId }) => {
  const { medicine, row } = medicineOf(partnerOf(role, petId))
  role.bag.pay(...prices(row.changeCosts))
  // The slot in use gets rate 0, so it can't come again. An earlier offer that was not saved is
  // overwritten.
  medicine.transfer = roll(row, role, row.attrGroup.indexOf(medicine.group))
  return { petId, medicine }
})

on(MSG_MEDICINE.CS_MedicineAttSave, (role, { petId }) => {
  const { medicine } = medicineOf(partnerOf(role, petId))
  if (medicine.transfer === NONE) refuse(Code.NotNow)
  medicine.group = medicine.transfer
  medicine.transfer = NONE
  strengthen(role)
  return { petId, medicine }
})
