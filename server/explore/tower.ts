/*
 * Runs a climb through floors linked by `next`. A challenge costs a key, and a victory pays
 * rewards, updates the ranking and marks the floor as beaten. A floor without a chest is then left
 * at once, while one with a chest holds the player until he opens it.
 */
import { CurrencyType } from '@/config/currencyType'
import { tables } from '@/core/app'
import * as MSG_TOWER from '@/explore/tower/messages'
import { Deed } from '@/player/task/deed'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { WAR_ORDER_TYPE } from '@/welfare/rules'
import { battle } from '../battle/battle'
import { guardsOf, squadOf } from '../battle/sides'
import { rollTimes } from '../game/drops'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { command } from '../net/commands'
import { nextRefill } from '../player/refills'
import { counts, rank } from '../social/places'
import { reachPassLevel } from '../welfare/passes'

const FIRST_FLOOR = 6400000

/** Floor that the player stands on, and whether he has beaten it and opened its chest. */
const tower = part('tower', () => ({ floor: FIRST_FLOOR, isBeaten: false, isOpen: false }))

const floorOf = (role: Role) => tables.endless_duplication_stencil.get(tower(role).floor)!
const fights = (role: Role) => ({
  times: role.info.endless_times,
  t: nextRefill(role, CurrencyType.TOWER_KEY),
})

// Counts floors beaten, not the floor stood on: on floor 5 that is 4 before the victory and 5
// after it.
counts(RANKING_TYPE.RT_TOWER, role => floorOf(role).floorCount - (tower(role).isBeaten ? 0 : 1))

/** On the last floor the player stays. */
function moveUp(role: Role) {
  const { next } = floorOf(role)
  // All three fields change together, since both flags belong to the current floor. Without a next
  // floor they stay set, so the last one can't be fought or claimed again.
  if (next) Object.assign(tower(role), { floor: next, isBeaten: false, isOpen: false })
}

on(MSG_TOWER.CS_TowerInfo, role => {
  const { floor, isBeaten, isOpen } = tower(role)
  return { cid: floor, pass: Number(isBeaten), draw: Number(isOpen), ...fights(role) }
})

on(MSG_TOWER.CS_TowerChallage, role => {
  const floor = floorOf(role)
  if (tower(role).isBeaten) refuse(Code.NotNow)
  if (role.info.endless_times < 1) refuse(Code.NoTowerKeys)
  // The key is gone whether the battle is won or lost.
  role.info.endless_times--
  role.did(Deed.FightInTower)
  const { random } = role.server
  const { result, isWon } = battle(squadOf(role), guardsOf(floor.dupcid), random)
  const rewards = isWon ? tables.duplication_stencil.get(floor.dupcid)!.guardsdropIds : []
  const drop = role.give(rewards.flatMap(id => rollTimes(id, 1, random)))
  if (isWon) {
    rank(role.server, RANKING_TYPE.RT_TOWER, role.pid, floor.floorCount)
    reachPassLevel(role, WAR_ORDER_TYPE.WOT_TOWER, floor.id)
    tower(role).isBeaten = true
    // Moving up here would skip a chest, so with a `dropId` the step is left to the claim.
    if (!floor.dropId) moveUp(role)
  }
  return { drop, bd: { ...result, drop }, ...fights(role) }
})

on(MSG_TOWER.CS_GetRewardBox, role => {
  const { dropId } = floorOf(role)
  const { isBeaten, isOpen } = tower(role)
  if (!dropId || !isBeaten || isOpen) refuse(Code.NotClaimable)
  // Set before `moveUp`, which clears it on a new floor. On the last floor it remains and refuses
  // a second claim.
  tower(role).isOpen = true
  const drop = role.giveDrop(dropId)
  moveUp(role)
  return { drop }
})

command('endless', (role, floorCount) => {
  // The argument is the floor's count, not its table id. If no row matches, nothing changes.
  const floor = tables.endless_duplication_stencil
    .getDataList()
    .find(row => row.floorCount === Number(floorCount))
  if (floor) Object.assign(tower(role), { floor: floor.id, isBeaten: false, isOpen: false })
})
