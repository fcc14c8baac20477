import { ConfigUtil } from '@/config/config'
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'

const FIRST_MEDICINE = 9000601

/** From which level on partners take medicine, and which one is the first. */
export function firstMedicine() {
  const [level, cid] = ConfigUtil.get_discrete_data_to_numbers(FIRST_MEDICINE)
  return { level, row: tables.medicine.get(cid)! }
}

export const canStartMedicine = ({ medicine, lv }: PartnerData) => !medicine && lv >= firstMedicine().level

type Row = TableRecord<'medicine'>

/** What a slot of attributes holds one level further. */
export const grownGroup = (group: number, from: Row, to: Row) =>
  to.attrGroup[Math.max(0, from.attrGroup.indexOf(group))]
