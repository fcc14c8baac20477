import * as goods from '@/config/goods'
import { energyFor } from '@/pvp/camp/energy'
import * as MSG_CAMP from '@/pvp/camp/messages'
import { attackDrop } from '../../../content/tables/modes/camp'
import { battle } from '../../battle/battle'
import { squadOf } from '../../battle/sides'
import { isComputer, presence, whoIsAround } from '../../computerPlayers/presence'
import { newRival, oldRival } from '../../computerPlayers/rivals'
import type { Face } from '../../game/faces'
import type { GameServer } from '../../game/gameServer'
import { on } from '../../game/handlers'
import { everyDay } from '../../game/moments'
import { Code, refuse } from '../../game/refusal'
import { part, type Role } from '../../game/role'
import { formationOf } from '../../partner/partners'
import { note } from './log'

const SEATS = 6
/** An attack on a neighbour is about nothing but honour. */
const NO_SAFE = 0
/** Whom a player can hope to beat. */
const isNear = (ff: number, own: number) => ff > 0.5 * own && ff < 1.25 * own
/** How strong those become who are missing around a player. */
const SHARES = [0.65, 1, 0.8, 1.1, 0.9, 0.7]

const meadow = part('meadow', () => ({
  /** Who camps around the player today. */
  seats: [] as number[],
  /** Whom of them he has beaten. */
  beaten: [] as number[],
  /** Who moved in for him at some time. */
  made: [] as number[],
}))
everyDay(role => {
  if (hasCamped(role)) Object.assign(meadow(role), { seats: [], beaten: [] })
})

/** Has the player looked for neighbours yet? Before that he needs none. */
export const hasCamped = ({ record }: Role) => !!record.parts.meadow

/**
 * Real players come first. Where nobody else is about as strong as the player, somebody moves in: who did so before comes
 * again, for he stays in the world.
 */
export function seatsOf(role: Role) {
  const { server, info, pid, record } = role
  const mine = meadow(role)
  if (mine.seats.length) return mine.seats
  const isAround = whoIsAround(server)
  const near: number[] = []
  for (const isComputer of [false, true]) {
    const isMeant = (face: Face) =>
      isNear(face.ff, info.ff) && face.isComputer === isComputer && face.sid === record.sid && isAround(face)
    near.push(...server.faces.some(SEATS - near.length, face => face.pid !== pid && isMeant(face)))
  }
  const former = mine.made.filter(id => !near.includes(id))
  while (near.length < SEATS) {
    const share = SHARES[near.length]
    const other = oldRival(role, former, share) ?? newRival(role, record.sid, share)
    if (!mine.made.includes(other.pid)) mine.made.push(other.pid)
    near.push(other.pid)
  }
  mine.seats = near
  return mine.seats
}

export const tellMeadow = (role: Role) => {
  const seats = seatsOf(role)
  return {
    camp_node: seats.map((pid, pos) => tellPlayer(role.server, pid, pos)),
    camp_node_amount: seats.length,
    camp_node_win_amount: meadow(role).beaten.length,
  }
}

export function tellPlayer(server: GameServer, player: number, pos: number): MSG_CAMP.CampPlayer {
  const face = server.faces.of(player)!
  const { pid, name, ff, head_pic } = face
  return { pid, name, ff, head_pic, pos, ...presence(server, face) }
}

/** Whoever attacked somebody camps beside him for the rest of the day: he may want to pay it back. */
export function settleBeside(role: Role, attacker: Role) {
  if (isComputer(role)) return
  const seats = seatsOf(role)
  if (seats.includes(attacker.pid)) return
  const seat = seats.findLastIndex(pid => role.server.faces.of(pid)!.isComputer)
  if (seat < 0) return
  const { beaten } = meadow(role)
  const gone = beaten.indexOf(seats[seat])
  if (gone >= 0) beaten.splice(gone, 1)
  seats[seat] = attacker.pid
}

on(MSG_CAMP.CS_WatchCampPlayerInfo, ({ server }, { camp_pid }) => {
  const other = server.role(camp_pid) ?? refuse(Code.NoPlayer)
  const { pid, name, ff, head_pic } = other.info
  const pet = formationOf(other).map(({ cid, lv, star, i = 0, pet_skin }) => ({ cid, lv, star, i, pet_skin }))
  return { data: { pid, name, ff, head_pic, pet } }
})

on(MSG_CAMP.CS_CampOccup, (role, { camp_pid }) => {
  const { server } = role
  const other = (seatsOf(role).includes(camp_pid) && server.role(camp_pid)) || refuse(Code.BadChoice)
  const [squad, theirs] = [squadOf(role), squadOf(other)]
  role.bag.pay([goods.campEnergy, energyFor.attack])
  const fight = battle(squad, theirs, server.random)
  note(role, other, fight, NO_SAFE, server.now)
  settleBeside(other, role)
  const { beaten } = meadow(role)
  if (fight.isWon && !beaten.includes(camp_pid)) beaten.push(camp_pid)
  return {
    camp_pid,
    bd: fight.result,
    win: fight.isWon ? 1 : 0,
    drop: fight.isWon ? role.giveDrop(attackDrop) : undefined,
  }
})
