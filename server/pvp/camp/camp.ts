/*
 * Answers the camp messages: showing the camp, scouting for others, and taking, emptying or giving
 * up a safe. A request names a camp by its player's pid, which is first turned into a role or
 * refused. The handlers check the rules and take payment, then leave the change itself to the
 * safes and raids modules. A safe is kept with the camp's owner, while its holder has his own list
 * of holds and daily counts. Answers that report busy partners read them after the change.
 */
import { CurrencyType } from '@/config/currencyType'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import { Attribute, attributeOf } from '@/player/attributes'
import { energyFor } from '@/pvp/camp/energy'
import * as MSG_CAMP from '@/pvp/camp/messages'
import { earlyPrice } from '@/pvp/camp/rules'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { on } from '../../game/handlers'
import { askedOnce } from '../../game/moments'
import { Code, refuse } from '../../game/refusal'
import type { Owner, Role } from '../../game/role'
import { partnerOf } from '../../partner/partners'
import { nextRefill } from '../../player/refills'
import { friends } from '../../social/friend'
import { placesOf } from '../../social/places'
import { hasCamped, seatsOf, tellMeadow, tellPlayer } from './neighbours'
import { raidTime, storm } from './raids'
import {
  abandon,
  camp,
  crack,
  fielded,
  heldBy,
  holderOf,
  holdsOf,
  keepSomeFree,
  kinds,
  partnersAt,
  safeOf,
  tellSafe,
} from './safes'

/**
 * A refill that is already due gives 0 rather than a negative wait.
 */
const untilEnergy = (role: Role) => Math.max(0, nextRefill(role, CurrencyType.CAMP_ENERGY) - role.server.now)

on(MSG_CAMP.CS_CampInfo, role => ({
  ...tellMeadow(role),
  energy: role.info.energy,
  next_recover_time: untilEnergy(role),
  camp_box: heldBy(role),
  data: tellSafe(role),
  pet: fielded(role),
  camp_daily_draw_box: kinds().map(({ id }) => ({ cid: id, count: camp(role).emptied[id] ?? 0 })),
}))

askedOnce(new MSG_CAMP.CS_CampInfo(), hasCamped)

// ---- scouting

/** The first on the ranking, and so many above and below the player. */
const FIRST = 3
const AROUND = 10

// Collects the top of the ranking, the player's surroundings on it and, for those not ranked, the
// seats around their camp, then describes each with his safe.
on(MSG_CAMP.CS_ExploreCamp, role => {
  const { server, pid } = role
  const places = placesOf(server, RANKING_TYPE.RT_FF)
  const own = places.findIndex(({ id }) => id === pid)
  // The index own counts from 0 and rank from 1, hence the extra 1. With own at 20, ranks 11 to 31
  // are near. Without the test for own >= 0, a player not on the ranking would have ranks 1 to 10
  // as his surroundings.
  const isNear = (rank: number) => own >= 0 && Math.abs(rank - 1 - own) <= AROUND
  const found = places
    .map(({ id }, i) => ({ id, rank: i + 1 }))
    .filter(({ id, rank }) => id !== pid && (rank <= FIRST || isNear(rank)))
  // The ranking knows only the strongest: others look around their own camp.
  const seats = own < 0 && hasCamped(role) ? seatsOf(role) : []
  // Somebody already found by rank isn't listed twice. Rank 0 marks those taken from a seat.
  const others = seats.filter(seat => !found.some(({ id }) => id === seat)).map(id => ({ id, rank: 0 }))
  const ranked = [...found, ...others].map(({ id, rank }) => ({ owner: { server, pid: id }, rank }))
  // Has to come before the safes are described, so that the answer shows them as this call leaves
  // them.
  keepSomeFree(ranked.map(({ owner }) => owner))
  const tell = (owner: Owner, pos: number) => ({
    ...tellPlayer(server, owner.pid, pos),
    camp_box: tellSafe(owner),
  })
  return {
    data: tellSafe(role),
    friend_info: friends(role).friends.map((friend, pos) => tell({ server, pid: friend }, pos)),
    rankInfo: ranked.map(({ owner, rank }, pos) => ({ ...tell(owner, pos), rank })),
  }
})

const campOf = (role: Role, pid: number) => role.server.role(pid) ?? refuse(Code.NoPlayer)

on(MSG_CAMP.CS_OccupiedInfo, (role, { camp_pid }) => {
  const owner = campOf(role, camp_pid)
  const { cid, open, guards } = safeOf(owner)
  const holder = holderOf(owner)
  if (!holder) return { cid, camp_box_open: open, camp_pid, hp: 0 }
  const { pid, name, head_pic } = holder.info
  // The place i is noted before empty places drop out: guards [0, 7, 0, 0, 0] yield one partner
  // with i = 1, not 0.
  const squad = partnersAt(holder, guards).flatMap((partner, i) => (partner ? { ...partner, i } : []))
  return {
    cid,
    camp_box_open: open,
    camp_pid,
    hp: squad.reduce((sum, { att }) => sum + attributeOf(att, Attribute.HP), 0),
    pvo: {
      pid,
      name,
      head_pic,
      ff: squad.reduce((sum, { ff }) => sum + ff, 0),
      pet: squad.map(({ cid, lv, star, i, pet_skin }) => ({ cid, lv, star, i, pet_skin })),
    },
  }
})

// ---- safes

/** Five of the player's partners by place, 0 for nobody; none of them guards anything yet. */
function checkGuards(role: Role, ids: unknown): number[] {
  if (!Array.isArray(ids) || ids.length !== MAX_FORMATION_SLOT) refuse(Code.BadChoice)
  // Zeros are set aside for the checks only. The full array is returned, because the position in
  // it is the partner's place.
  const chosen = ids.filter(id => id !== 0)
  if (!chosen.length) refuse(Code.LastPartner)
  const busy = fielded(role)
  for (const id of chosen) {
    partnerOf(role, id)
    // An id that stands twice has different first and last positions: [7, 7, 0, 0, 0] gives 0 and
    // 1.
    if (busy.includes(id) || ids.indexOf(id) !== ids.lastIndexOf(id)) refuse(Code.BadChoice)
  }
  return ids
}

on(MSG_CAMP.CS_OccupAndArraying, (role, { camp_pid, pet }) => {
  const owner = campOf(role, camp_pid)
  const { cid, holder, open, next } = safeOf(owner)
  const { now } = role.server
  if (owner === role || holder === role.pid) refuse(Code.BadChoice)
  // A held safe can be fought for until it opens; from then on it is refused to others.
  if (next || (holder && open <= now)) refuse(Code.AlreadyClaimed)
  // A player holds at most one safe of a kind at a time. The next check limits how many of that
  // kind he may empty in a day.
  if (heldBy(role).some(held => held.cid === cid)) refuse(Code.BadChoice)
  if ((camp(role).emptied[cid] ?? 0) >= tables.camp_box.get(cid)!.dailyDrawLimit) refuse(Code.TooMany)
  const guards = checkGuards(role, pet)
  // Payment follows the checks above, so a refused request costs no energy.
  role.bag.pay([goods.campEnergy, energyFor.occupy])
  // Without guards to beat there is no fight, and bd is then undefined in the answer.
  const fight = storm(role, owner, guards, raidTime(role, cid))
  return {
    bd: fight?.result,
    data: tellSafe(owner),
    pet: fielded(role),
    next_recover_time: untilEnergy(role),
  }
})

/** The camp whose safe this player holds. */
function heldCamp(role: Role, pid: number) {
  const owner = campOf(role, pid)
  // Goes by the player's own list of holds, so emptying and giving up are refused for a camp he
  // holds nothing in.
  if (!holdsOf(role).some(hold => hold.owner === pid)) refuse(Code.NotClaimable)
  return owner
}

on(MSG_CAMP.CS_ReceiveBox, (role, { camp_pid, cid, num }) => {
  const owner = heldCamp(role, camp_pid)
  const safe = safeOf(owner)
  // The drop is chosen by the cid from the request, so it must match the kind of the safe.
  if (safe.cid !== cid) refuse(Code.BadChoice)
  // The price depends on the time left. A num above it is accepted, but just the price is charged:
  // with 5 offered and 2 due, he pays 2. The negated comparison also turns away NaN, which num <
  // price would let through.
  const price = earlyPrice(safe.open - role.server.now)
  // Nobody pays more than his button showed.
  if (!(num >= price)) refuse(Code.NotClaimable)
  if (price) role.bag.pay([goods.gold, price])
  // The safe is emptied before the drop is given and before fielded is read, so the answer no
  // longer lists its guards as busy.
  crack(owner, role)
  return { camp_pid, cid, drop: role.giveDrop(tables.camp_box.get(cid)!.dropId), pet: fielded(role) }
})

on(MSG_CAMP.CS_GiveUpBox, (role, { camp_pid }) => {
  // The hold ends first; the list of busy partners below is then up to date.
  abandon(heldCamp(role, camp_pid), role)
  return { camp_pid, pet: fielded(role) }
})
