import { battle } from '../../battle/battle'
import { squadOf } from '../../battle/sides'
import { onEnter, onReturn, whenDue } from '../../game/moments'
import type { Role } from '../../game/role'
import { note } from './log'
import { seatsOf, settleBeside } from './neighbours'
import { camp, holderOf, holdsOf, lineup, occupy, partnersAt, safeOf, timeOf } from './safes'

/** How many of the safes that players hold a neighbour comes for. */
const RAIDED = 0.35

/** When a neighbour will come for a safe that is taken now, 0 for never. */
export function raidTime({ server }: Role, cid: number) {
  if (server.random() >= RAIDED) return 0
  return server.now + Math.ceil((0.1 + 0.8 * server.random()) * timeOf(cid))
}

/** Sends partners to a safe. Whoever holds it has to be beaten; the result is that fight. */
export function storm(role: Role, owner: Role, guards: number[], raid = 0, time = role.server.now) {
  const holder = holderOf(owner)
  if (!holder) {
    occupy(owner, role, guards, raid)
    return
  }
  const { cid, guards: theirs } = safeOf(owner)
  const squads = [squadOf(role, partnersAt(role, guards)), squadOf(holder, partnersAt(holder, theirs))]
  const fight = battle(squads[0], squads[1], role.server.random)
  note(role, holder, fight, cid, time)
  settleBeside(holder, role)
  if (fight.isWon) occupy(owner, role, guards, raid)
  return fight
}

/** Neighbours come when their time is there, also while the player sleeps. */
function raid(role: Role) {
  const { server } = role
  for (const hold of [...holdsOf(role)]) {
    if (!hold.raid || hold.raid > server.now) continue
    const time = hold.raid
    hold.raid = 0
    const raiders = seatsOf(role).filter(pid => server.faces.of(pid)!.isComputer && pid !== hold.owner)
    const raider = server.role(raiders[Math.floor(server.random() * raiders.length)])
    if (raider) storm(raider, server.role(hold.owner)!, lineup(raider), 0, time)
  }
  return camp(role).holds.map(hold => hold.raid)
}
whenDue(raid)
onEnter(raid)
onReturn(raid)
