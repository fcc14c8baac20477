/*
 * Keeps a board of numbered places where the role's partners stand, the first three of them with
 * an event to play through. A request names a place, and it is refused unless an event is still
 * pending there. Finishing an event puts the next one of its table row on the same point, so a
 * chain advances request by request. Swapping places changes only the positions, so an event
 * travels with its partner.
 */
import { tables } from '@/core/app'
import { EventType } from '@/explore/eventType'
import * as MSG_PET_EXPLORE from '@/explore/petMap/messages'
import { battle } from '../battle/battle'
import { ambush, powerOf, squadOf } from '../battle/sides'
import { on } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'
import { formationOf } from '../partner/partners'

const PLACES = 11
/** First events of what happens to the first partners. */
const VISITORS = [7200110, 7200120, 7200150]
/** How strong those are whom one has to fight, next to the squad. */
const SHARE = 0.6

const places = part('garden', role => ({
  points: formationOf(role).map(({ id }, i): MSG_PET_EXPLORE.PetExplorePoint => {
    // Positions count from 1 while the formation index counts from 0: the partner at index 0
    // stands on place 1.
    const point = { typ: 1, pos: i + 1, pet: id }
    const curr_event = VISITORS[i]
    return curr_event ? { ...point, typ: MSG_PET_EXPLORE.TASK, energy: 0, event: { curr_event } } : point
  }),
}))

/** A point on which something is left to do. */
function taskAt(role: Role, pos: number) {
  // Searched by `pos`, not by index, because swaps change positions and leave the order of the
  // list alone.
  const point = places(role).points.find(one => one.pos === pos)
  if (!point?.event?.curr_event) refuse(Code.BadChoice)
  return point as MSG_PET_EXPLORE.PetExploreTaskNode
}

on(MSG_PET_EXPLORE.CS_PetExploreInfo, role => ({ data: places(role).points }))

on(MSG_PET_EXPLORE.CS_EnterPetExplorePoint, (role, { pos }) => {
  const { typ, event } = taskAt(role, pos)
  return { pos, typ, curr_event: event.curr_event }
})

on(MSG_PET_EXPLORE.CS_FinishPetExplorePoint, (role, { pos, idx }) => {
  const { typ, event } = taskAt(role, pos)
  const { eventType, eventData, nextEvents } = tables.dup_explorer_event.get(event.curr_event)!
  // Only a talk lets the player choose: an `idx` of -1 becomes 0, and with two next events an
  // `idx` of 2 is refused. Other types take the first.
  const answer = eventType === EventType.TALK ? Math.max(0, idx) : 0
  if (!(answer in nextEvents)) refuse(Code.BadChoice)
  if (eventType === EventType.BATTLE) {
    const squad = squadOf(role)
    // A squad with a power of 1000 is matched against 600. After a defeat the event stays, so the
    // player can try again.
    const { result, isWon } = battle(squad, ambush(eventData, SHARE * powerOf(squad)), role.server.random)
    if (isWon) event.curr_event = nextEvents[0]
    return { pos, typ, curr_event: event.curr_event, bd: result }
  }
  event.curr_event = nextEvents[answer]
  const drop = eventType === EventType.FIND ? role.giveDrop(eventData) : undefined
  return { pos, typ, curr_event: event.curr_event, ...(drop && { drop }) }
})

on(MSG_PET_EXPLORE.CS_ChangePetExplorePoint, (role, { idx1, idx2 }) => {
  const isPlace = (pos: number) => Number.isInteger(pos) && pos >= 1 && pos <= PLACES
  if (!isPlace(idx1) || !isPlace(idx2)) refuse(Code.BadChoice)
  // Both points are looked up before either moves. Swapping 2 and 5 one by one, the second search
  // could find the point just put on 5. An empty place gives undefined, and then it is a plain
  // move.
  const [one, two] = [idx1, idx2].map(pos => places(role).points.find(point => point.pos === pos))
  if (one) one.pos = idx2
  if (two) two.pos = idx1
  return { idx1, idx2 }
})
