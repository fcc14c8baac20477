/*
 * Lets a player open boxes for free and keep the content of one, for a row of picks one after
 * another. Opened boxes are stored with the role until one is taken; then the boxes are emptied
 * and the next pick begins. `stateOf` tells all handlers which pick runs and whether the last is
 * over.
 */
import * as MSG_ACTIVITY from '@/activity/messages'
import { tables } from '@/core/app'
import type { Drop } from '@/net/messages'
import { PRIVILEGE_CARD } from '@/welfare/rules'
import { FREE_PICK } from '../../content/tables/shops/recruiting'
import { roll } from '../game/drops'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { mainLine } from '../player/mainLine'
import { cardsOf } from '../welfare/cards'

/**
 * Boxes are numbered from 0, so `idx` may be 0, 1 or 2.
 */
const BOXES = 3

/** The running pick, by its place in `free_choice_cfg`, and its opened boxes. */
const picks = part('freePick', () => ({ index: 0, boxes: [] as MSG_ACTIVITY.FreeRecruitSlot[] }))

/** After the last pick the state names it still. */
function stateOf(role: Role) {
  const rows = tables.free_choice_cfg.getDataList()
  const { index, boxes } = picks(role)
  // With four rows, `index` 4 means that all are done; the row named is then still the one at 3.
  const isOver = index >= rows.length
  return { row: rows[Math.min(index, rows.length - 1)], isOver, boxes }
}

on(MSG_ACTIVITY.CS_FreeRecruit_info, role => {
  const { row, isOver, boxes } = stateOf(role)
  return { cid: row.id, stat: isOver ? 1 : 0, data: boxes }
})

/** Each box of a pick holds somebody else. */
function fill(role: Role, others: Drop[]): Drop[] {
  const { random } = role.server
  const [partner] = roll(FREE_PICK, random)
  // Rolls again until the partner is in none of the opened boxes. For the third box two are
  // excluded, so the table needs at least three different partners, or this would never end.
  if (others.some(({ key }) => key === partner.key)) return fill(role, others)
  return [partner, ...roll(FREE_PICK + 1, random)]
}

on(MSG_ACTIVITY.CS_OpenFreeRecruit, (role, { idx }) => {
  const { isOver, boxes } = stateOf(role)
  if (isOver || !Number.isInteger(idx) || idx < 0 || idx >= BOXES) refuse(Code.BadChoice)
  const known = boxes.find(box => box.idx === idx)
  // An opened box shows the same content again, so asking twice is no second roll.
  if (known) return { data: known }
  const data = {
    idx,
    drop: fill(
      role,
      boxes.flatMap(({ drop }) => drop),
    ),
  }
  // `boxes` is the stored array itself, so this push is what keeps the box.
  boxes.push(data)
  return { data }
})

on(MSG_ACTIVITY.CS_GetFreeRecruit, (role, { idx }) => {
  const { row, isOver, boxes } = stateOf(role)
  const box = boxes.find(other => other.idx === idx)
  if (isOver || !box) return refuse(Code.BadChoice)
  // Only taking needs the stage of the row; boxes may be opened before it is reached.
  if (mainLine(role).dup < row.dup) refuse(Code.StageAhead)
  const isDouble = cardsOf(role).some(({ id }) => id === PRIVILEGE_CARD.P_MOON_CARD)
  // Doubles copies: an item with `val` 10 is given as 20, while the stored box keeps 10.
  const drop = role.give(box.drop.map(item => (isDouble ? { ...item, val: 2 * item.val } : item)))
  const pick = picks(role)
  pick.index++
  pick.boxes = []
  // `stateOf` runs after the step forward, so `cid` names the next pick, or the last one again
  // when all are over.
  return { idx, cid: stateOf(role).row.id, drop }
})
