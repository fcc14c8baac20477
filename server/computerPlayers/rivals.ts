import { tables } from '@/core/app'
import { Attribute, type AttributeData, attributeOf } from '@/player/attributes'
import { BagDataType } from '@/player/bag/goods'
import type { VehicleData } from '@/vehicle/vehicleData'
import { everyDay } from '../game/moments'
import { isTaken, takeName } from '../game/names'
import { part, type Role } from '../game/role'
import { newRecord } from '../net/newRole'
import { place } from '../partner/formation'
import { partnersOf } from '../partner/partners'
import { fightersOf, strengthen, strengthensBy } from '../partner/strength'
import { drone } from '../player/drone'
import { farthestStage } from '../player/idle/offline'
import { mainLine } from '../player/mainLine'
import { carOf, cars } from '../vehicle/cars'
import { isComputer } from './presence'
import { train, trainDrone } from './train'

const FIRST =
  `Rusty Sleepy Captain Lucky Doctor Tiny Salty Cousin Aunt Neon Dusty Soapy Lady Turbo Grumpy Velvet
Cosmic Soggy Brave Crispy`.split(/\s+/)
const LAST =
  `Pigeon Noodle Wrench Biscuit Cactus Badger Teapot Pickle Otter Waffle Moth Bucket Radish Turnip Sock
Gecko Muffin Spanner Walrus Toaster`.split(/\s+/)

/**
 * What months of play gave somebody whom the server plays, or have still to give him: a share of attack, health and armour
 * in ten-thousandths, and special attributes as they are.
 */
const extras = part('extras', () => ({ share: 0, special: [] as AttributeData[] }))
const RAISED = [Attribute.ATTACK, Attribute.HP, Attribute.ARMOR]
strengthensBy((sum, _, role) => {
  if (!role.record.parts.extras) return
  const { share, special } = extras(role)
  sum.percent(RAISED, Array(RAISED.length).fill(share))
  sum.percent(
    special.map(({ key }) => key),
    special.map(({ val }) => val),
  )
})

const isSpecial = (key: Attribute) => key > Attribute.SPEED

/** Nobody puts his things together as well as a player does: in hundredths of a percent of each special attribute. */
const CLUMSY = 200

/** What the rival lacks of each special attribute to be like the player's squad, on average. */
function missing(rival: Role, role: Role): AttributeData[] {
  const mean = (one: Role, key: Attribute) =>
    fightersOf(one).reduce((sum, { att }) => sum + attributeOf(att, key), 0) / fightersOf(one).length
  const keys = new Set(fightersOf(role).flatMap(({ att }) => att.map(({ key }) => key).filter(isSpecial)))
  return [...keys].map(key => {
    // Anger is no percentage: whoever lacked so much would never use his special skill.
    const lack = key === Attribute.ANGER ? 0 : CLUMSY
    return { key, val: Math.round(mean(role, key) - mean(rival, key)) - lack }
  })
}

/** A car with the player's assist skills. */
function lendCar(rival: Role, role: Role) {
  const car = carOf(role)
  if (!car) return
  if (!carOf(rival)) rival.bag.add(car.cid, 1)
  const { placed, skills } = cars(role)
  const [{ id: use }] = rival.bag.list<VehicleData>(BagDataType.BT_VEHICLE)
  const copy = <T extends object>(list: T[]) => list.map(one => ({ ...one }))
  Object.assign(cars(rival), { use, placed: copy(placed), skills: copy(skills) })
}

/** Makes somebody so strong that his power is this share of the player's. */
function match(rival: Role, role: Role, share: number) {
  lendCar(rival, role)
  const mine = extras(rival)
  mine.special = []
  strengthen(rival)
  mine.special = missing(rival, role)
  const powerWith = (more: number) => {
    mine.share = more
    strengthen(rival)
    return rival.info.ff
  }
  const [plain, doubled] = [powerWith(0), powerWith(10_000)]
  powerWith(Math.round((10_000 * (share * role.info.ff - plain)) / (doubled - plain)))
}

/** Computer players get on too, a little each day. */
const DAILY_GROWTH = 100
everyDay(role => {
  if (!isComputer(role) || !role.record.parts.extras) return
  extras(role).share += DAILY_GROWTH
  strengthen(role)
})

function newName(role: Role) {
  const any = (list: string[]) => list[Math.floor(role.server.random() * list.length)]
  const name = any(FIRST) + any(LAST)
  for (let number = 0; ; number++) {
    const full = number ? `${name}${number}` : name
    if (!isTaken(role, full)) return full
  }
}

/** Somebody whose power is this share of the player's. */
export function newRival(role: Role, sid: number, share: number) {
  const { server } = role
  const rival = newRecord(server, '', sid)
  const squad = fightersOf(role)
  const met = tables.pet.getDataList().filter(({ quality }) => squad.some(one => one.quality === quality))
  const groups = new Set<number>()
  for (let slot = 0; slot < squad.length; ) {
    const [found] = met.splice(Math.floor(server.random() * met.length), 1)
    if (!found) break
    if (found.battlegroup && groups.has(found.battlegroup)) continue
    groups.add(found.battlegroup)
    rival.bag.add(found.id, 1)
    place(rival, partnersOf(rival).at(-1)!.id, slot++)
  }
  growLike(role, rival, share)
  takeName(rival, newName(rival))
  rival.info.head_pic = String(partnersOf(rival)[0].cid)
  return rival
}

/** The first of these who once was made as a rival trains until he is one again. He and those before him leave the list. */
export function oldRival(role: Role, pids: number[], share: number) {
  while (pids.length) {
    const rival = role.server.role(pids.shift()!)
    if (!rival?.record.parts.extras || fightersOf(rival).length < fightersOf(role).length) continue
    growLike(role, rival, share)
    return rival
  }
}

function growLike(role: Role, rival: Role, share: number) {
  const squad = fightersOf(role)
  const level = Math.max(1, Math.min(...squad.map(({ lv }) => lv)))
  trainDrone(rival, drone(role).lv)
  fightersOf(rival).forEach((partner, i) => {
    train(partner, level, (squad[i] ?? squad[0]).star)
  })
  match(rival, role, share)
  mainLine(rival).dup = farthestStage(rival)
}
