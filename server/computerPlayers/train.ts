import { tables } from '@/core/app'
import type { PartnerData } from '@/partner/partnerData'
import type { Role } from '../game/role'
import { drone, setLevel } from '../player/drone'

/** Breakthroughs that somebody of this level has done. */
const broken = (rows: { breakLevel: number; section: number }[], lv: number) => {
  const section = rows.findLast(({ breakLevel }) => breakLevel <= lv)?.section ?? 0
  return { section, _break: rows.some(({ breakLevel }) => breakLevel === lv) ? 1 : 0 }
}

/** Puts a partner and his gear to a level as if he had grown there. */
export function train(partner: PartnerData, lv: number, star: number) {
  const rows = tables.pet_break.getDataList().filter(({ quality }) => quality === partner.quality)
  Object.assign(partner, { lv, star }, broken(rows, lv))
  const { equipCid } = tables.equip_level.get(lv)!
  partner.equi.forEach((piece, slot) => {
    Object.assign(piece, { lv, cid: equipCid[slot] })
  })
}

export function trainDrone(role: Role, lv: number) {
  setLevel(role, lv)
  Object.assign(drone(role), broken(tables.player_level_break.getDataList(), lv))
}
