import { tables } from '@/core/app'
import type { GameServer } from '../game/gameServer'
import { everyDay } from '../game/moments'
import { isTaken, takeName } from '../game/names'
import { part, type Role } from '../game/role'
import { newRecord } from '../net/newRole'
import { place } from '../partner/formation'
import { partnersOf } from '../partner/partners'
import { strengthen, strengthensBy } from '../partner/strength'
import { drone } from '../player/drone'
import { farthestStage } from '../player/idle/offline'
import { mainLine } from '../player/mainLine'
import { isComputer } from './presence'
import { train, trainDrone } from './train'

const FIRST =
  `Rusty Sleepy Captain Lucky Doctor Tiny Salty Uncle Aunt Neon Dusty Mister Lady Turbo Grumpy Velvet
Cosmic Soggy Brave Crispy`.split(/\s+/)
const LAST =
  `Pigeon Noodle Wrench Biscuit Cactus Badger Teapot Pickle Otter Waffle Moth Bucket Radish Comet Sock
Gecko Muffin Spanner Walrus Toaster`.split(/\s+/)

/** What months of play gave somebody whom the server plays, in ten-thousandths: gear, relics, looks. */
const extras = part('extras', () => ({ share: 0 }))
const RAISED = [1, 2, 3]
strengthensBy((sum, _, role) => {
  const { share } = role.record.parts.extras ? extras(role) : { share: 0 }
  if (share) sum.percent(RAISED, Array(RAISED.length).fill(share))
})

/** Computer players get on too, a little each day. */
const DAILY_GROWTH = 100
everyDay(role => {
  if (!isComputer(role) || !role.record.parts.extras) return
  extras(role).share += DAILY_GROWTH
  strengthen(role)
})

/** Whom a player can hope to beat. */
export const isNear = (ff: number, own: number) => ff > 0.5 * own && ff < 1.25 * own
/** How strong those become who are missing around a player. */
export const SHARES = [0.65, 1, 0.8, 1.1, 0.9, 0.7, 1.15, 0.75]

function newName(role: Role) {
  const any = (list: string[]) => list[Math.floor(role.server.random() * list.length)]
  const name = any(FIRST) + any(LAST)
  for (let number = 0; ; number++) {
    const full = number ? `${name}${number}` : name
    if (!isTaken(role, full)) return full
  }
}

/** Somebody about as strong as `role`: `share` 1 is an equal. */
export function newRival(server: GameServer, role: Role, sid: number, share: number) {
  const rival = newRecord(server, '', sid)
  const squad = partnersOf(role).filter(({ i = -1 }) => i >= 0)
  const level = Math.max(1, Math.min(...squad.map(({ lv }) => lv)))
  trainDrone(rival, drone(role).lv)
  const met = tables.pet.getDataList().filter(({ quality }) => squad.some(one => one.quality === quality))
  const groups = new Set<number>()
  for (let slot = 0; slot < squad.length; ) {
    const [found] = met.splice(Math.floor(server.random() * met.length), 1)
    if (!found) break
    if (found.battlegroup && groups.has(found.battlegroup)) continue
    groups.add(found.battlegroup)
    rival.bag.add(found.id, 1)
    const partner = partnersOf(rival).at(-1)!
    train(partner, level, squad[slot].star)
    place(rival, partner.id, slot++)
  }
  strengthen(rival)
  extras(rival).share = Math.max(0, Math.round(10_000 * ((share * role.info.ff) / rival.info.ff - 1)))
  strengthen(rival)
  mainLine(rival).dup = farthestStage(rival)
  takeName(rival, newName(rival))
  rival.info.head_pic = String(partnersOf(rival)[0].cid)
  return rival
}
