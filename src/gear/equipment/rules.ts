import { ConfigUtil } from '@/config/config'
import { tables } from '@/core/app'
import type { Drop } from '@/net/messages'
import type { Equip, PartnerData } from '@/partner/partnerData'
import { maxEquipLevel } from '@/partner/rules'
import type { Attribute } from '@/player/attributes'
import { AMOUNT } from '../attributes'

type Piece = Pick<Equip, 'lv' | 'cid'>

// ---- levels

/** The column of a piece in the row of its level, -1 for a piece that doesn't belong there. */
export const columnOf = ({ lv, cid }: Piece) => tables.equip_level.get(lv)!.equipCid.indexOf(cid)

/** Is the next level a breakthrough? */
export const isBreakLevel = (level: number) => tables.equip_level.get(level)!.breaklevel === level

/** How far a piece gets in one go: a breakthrough is a step of its own. */
export const endOfStep = (level: number) =>
  Math.min(isBreakLevel(level) ? level + 1 : tables.equip_level.get(level)!.breaklevel, maxEquipLevel())

/** The price from a level to the next. */
export function levelCosts(level: number, column: number): Drop[] {
  const { costTypes, costItems, costCounts } = tables.equip_level.get(level)!
  return costItems[column].map((key, k) => ({ typ: costTypes[column][k], key, val: costCounts[column][k] }))
}

/** What the levels `from` … `to` of a piece cost together. */
export function pieceCosts(column: number, from: number, to: number) {
  const levels = Array.from({ length: to - from }, (_, i) => levelCosts(from + i, column))
  return ConfigUtil.pushItem([], levels.flat())
}

/** What all levels of these pieces have cost. */
export const spentOn = (pieces: Piece[]) =>
  ConfigUtil.pushItem(
    [],
    pieces.flatMap(piece => pieceCosts(columnOf(piece), 1, piece.lv)),
  )

/** The item that a piece is at a level: better ones take the place of those that are outgrown. */
export const itemAt = (column: number, level: number) => tables.equip_level.get(level)!.equipCid[column]

/** The next step of a piece. */
export interface EquipLvUpInfo {
  NextUpLevel: number
  /** What it takes of the first item that it costs. */
  CostNum: number
  IsCostEnough: boolean
}

/** Pieces grow by one of these many levels at once. */
const STEPS = [1, 5, 10, 50]

/**
 * The largest step that the player's goods cover, never past the drone or a breakthrough; if they cover none, one
 * level. A piece that is as far as the drone shows what would come next.
 */
export function planStep(piece: Piece, droneLevel: number, owned: (item: number) => number): EquipLvUpInfo {
  const limit = piece.lv < droneLevel ? droneLevel : Infinity
  const column = columnOf(piece)
  const end = Math.min(limit, endOfStep(piece.lv))
  const plans = STEPS.map(step => {
    const NextUpLevel = Math.min(piece.lv + step, end)
    const [{ key, val }] = pieceCosts(column, piece.lv, NextUpLevel)
    return { NextUpLevel, CostNum: val, IsCostEnough: owned(key) >= val }
  })
  return plans.findLast(({ IsCostEnough }) => IsCostEnough) ?? plans[0]
}

/** Whose turn it is when all pieces grow: the one that lags behind. */
export const laggingPiece = <P extends Piece>(pieces: P[]) =>
  pieces.reduce((least, piece) => ((piece.lv - least.lv || piece.cid - least.cid) < 0 ? piece : least))

// ---- suits

const suitOf = ({ cid }: Piece) => tables.equip_suit.find(tables.equipment.get(cid)!.suitId)

/** How many pieces of its suit the partner wears, and how many of the suit's bonuses that brings. */
export function suitAround(piece: Piece, { equi }: Pick<PartnerData, 'equi'>) {
  const suit = suitOf(piece)
  if (!suit) return null
  const worn = equi.filter(other => suitOf(other) === suit).length
  return { suit, worn, active: suit.num.filter(needed => worn >= needed).length }
}

/** What all pieces and their suits add. */
export function gearBonuses(partner: Pick<PartnerData, 'equi'>) {
  const pieces = partner.equi.flatMap(piece => {
    const { attTypes, attValues } = tables.equip_level.get(piece.lv)!
    const column = columnOf(piece)
    return attTypes[column].map((type, k) => ({ type, value: attValues[column][k] }))
  })
  const suits = suitsOf(partner).flatMap(({ suit, active }) =>
    suit.types.slice(0, active).map((type, k) => ({ type, value: suit.values[k] })),
  )
  const sums = new Map<Attribute, number>()
  for (const { type, value } of [...pieces, ...suits]) sums.set(type, (sums.get(type) ?? 0) + value)
  return [...sums].map(([attType, attValue]) => ({ attType, attValue, attValueType: AMOUNT }))
}

/** All suits of which the partner wears something. */
function suitsOf(partner: Pick<PartnerData, 'equi'>) {
  const all = partner.equi.flatMap(piece => suitAround(piece, partner) ?? [])
  return [...new Map(all.map(found => [found.suit.id, found])).values()]
}
