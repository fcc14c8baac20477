/*
 * Raises one piece of a partner's gear or all of them together, and resets gear to level 1 for a
 * refund. The two requests that raise work out the target and its costs first, pay from the bag,
 * and only then change the pieces in place. Every request calls strengthen last, when the new
 * levels are set.
 */
import {
  columnOf,
  endOfStep,
  gearBonuses,
  itemAt,
  laggingPiece,
  levelCosts,
  pieceCosts,
  spentOn,
} from '@/gear/equipment/rules'
import * as MSG_EQUIP from '@/gear/messages'
import type { Drop } from '@/net/messages'
import type { Equip, PartnerData } from '@/partner/partnerData'
import { maxEquipLevel } from '@/partner/rules'
import { Deed } from '@/player/task/deed'
import { on } from '../game/handlers'
import { Code, checkCount, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { newLevels, noteGrowth } from '../partner/grownTo'
import { partnerOf } from '../partner/partners'
import { strengthen, strengthensBy } from '../partner/strength'
import { drone } from '../player/drone'

strengthensBy((sum, partner) => sum.add(gearBonuses(partner)))

/** Puts a piece to a level; its item changes with it. */
export function setPieceLevel(piece: Equip, lv: number) {
  const column = columnOf(piece)
  Object.assign(piece, { lv, cid: itemAt(column, lv) })
}

function grow(role: Role, piece: Equip, lv: number) {
  // Asked before the piece changes, so that its old level can still be compared with the new one.
  const levels = newLevels(role, piece, lv)
  if (levels) role.did(Deed.UpgradeGear, levels)
  setPieceLevel(piece, lv)
}

/** Gear begins anew. Gives what its levels had cost. */
function takeApart(role: Role, { equi }: PartnerData) {
  // The refund is worked out from the levels, so it has to come before they are reset.
  const drop = role.give(spentOn(equi))
  for (const piece of equi) {
    noteGrowth(role, piece)
    setPieceLevel(piece, 1)
  }
  return drop
}

on(MSG_EQUIP.CS_ENHANCEMENT_SINGLE, (role, { petId, equi, lv }) => {
  const piece = partnerOf(role, petId).equi.find(({ id }) => id === equi) ?? refuse(Code.NoSuchItem)
  if (piece.lv >= maxEquipLevel()) refuse(Code.TopLevel)
  // The lowest of three limits: a piece at 7 asked for 10 more, with the drone at 12 and a step
  // that ends at 10, goes to 10.
  const target = Math.min(piece.lv + checkCount(lv), drone(role).lv, endOfStep(piece.lv))
  if (target <= piece.lv) refuse(Code.AboveDrone)
  const costs = pieceCosts(columnOf(piece), piece.lv, target)
  role.bag.pay(...costs.map(({ key, val }): [number, number] => [key, val]))
  grow(role, piece, target)
  strengthen(role)
  return { petId, info: piece }
})

/** Always the piece that lags behind grows, as long as any of them can be paid. */
function growAll(pieces: Equip[], limit: number, owned: (item: number) => number) {
  const spent = new Map<number, number>()
  // The bag is untouched until the end, so what is spent so far counts as gone: of 100 owned with
  // 70 spent, a cost of 40 fails.
  const canPay = ({ key, val }: Drop) => owned(key) - (spent.get(key) ?? 0) >= val
  let growing = pieces
  while (growing.length) {
    const next = laggingPiece(growing)
    const costs = levelCosts(next.lv, columnOf(next))
    if (next.lv < limit && costs.every(canPay)) {
      for (const { key, val } of costs) spent.set(key, (spent.get(key) ?? 0) + val)
      setPieceLevel(next, next.lv + 1)
    } else growing = growing.filter(piece => piece !== next)
  }
  return spent
}

on(MSG_EQUIP.CS_ENHANCEMENT_ALL, (role, { petId }) => {
  const { equi } = partnerOf(role, petId)
  const limit = Math.min(drone(role).lv, maxEquipLevel())
  // Copies grow on trial, so a refusal below leaves the real pieces as they were.
  const grown = equi.map(piece => ({ ...piece }))
  const spent = growAll(grown, limit, item => role.bag.count(item))
  const info = grown.filter((piece, i) => piece.lv > equi[i].lv)
  if (!info.length) refuse(equi.every(({ lv }) => lv >= limit) ? Code.AboveDrone : Code.NotEnough)
  role.bag.pay(...spent)
  grown.forEach((piece, i) => {
    // Each piece goes to its final level in one step, so its new levels count as one deed.
    grow(role, equi[i], piece.lv)
  })
  strengthen(role)
  return { petId, info }
})

on(MSG_EQUIP.CS_EQUIP_RESET, (role, { petId }) => {
  const partner = partnerOf(role, petId)
  const drop = takeApart(role, partner)
  strengthen(role)
  return { petId, info: partner.equi, ...(drop.length ? { drop } : {}) }
})
