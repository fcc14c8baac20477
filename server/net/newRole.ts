/*
 * Builds the role of a new player. newRecord stores a bare record and gets the role for it;
 * createRole then fills the bag, puts the first partners into the formation and chooses the car.
 * The strength is worked out at the end, when all of that is in place. Entering the pid in the
 * account is left to the caller.
 */
import * as goods from '@/config/goods'
import { midnight } from '@/core/dates'
import { BagDataType } from '@/player/bag/goods'
import type { GameServer } from '../game/gameServer'
import { takeName } from '../game/names'
import { newInfo } from '../game/newInfo'
import { type RoleRecord, roleKey } from '../game/world'
import { place } from '../partner/formation'
import { partnersOf } from '../partner/partners'
import { strengthen } from '../partner/strength'
import { cars } from '../vehicle/cars'
import { accountOf } from './accounts'
import { makeVeteran } from './veteran'

const firstCar = 3600001
/** The two who speak first in the tutorial. */
const firstPartners = [3520001, 3520009]

/** A role with nothing yet. */
export function newRecord(server: GameServer, uid: string, sid: number) {
  const pid = server.newId()
  const { now } = server
  const record: RoleRecord = {
    uid,
    sid,
    info: newInfo(pid, now),
    bag: {},
    parts: {},
    day: midnight(now),
    seen: now,
    key: '',
  }
  // Stored before the next line asks for the role by the same pid and counts on getting one.
  server.records.set(roleKey(pid), record)
  const role = server.role(pid)!
  takeName(role, record.info.name)
  return role
}

const startingGoods: [item: number, count: number][] = [
  [goods.cash, 200],
  [goods.parcel, 1],
  [goods.towerKey, 10],
  [goods.campEnergy, 100],
]

/** A new player. What his lessons are about comes with the stages. */
export function createRole(server: GameServer, uid: string, sid: number) {
  const role = newRecord(server, uid, sid)
  const { bag } = role
  for (const [item, count] of startingGoods) bag.add(item, count)
  for (const partner of firstPartners) bag.add(partner, 1)
  // The index serves as the slot: the two partners arrive with -1 and go to slots 0 and 1.
  partnersOf(role).forEach(({ id }, slot) => {
    place(role, id, slot)
  })
  bag.add(firstCar, 1)
  // What is in use is noted by the id of this one car, not by its item number.
  cars(role).use = bag.list(BagDataType.BT_VEHICLE)[0].id!
  if (server.isDevelopment && accountOf(server, uid)?.platform === 'veteran') makeVeteran(role)
  // place changes slots without measuring anything, so the role's force and its rank wait for this
  // call.
  strengthen(role)
  return role
}
