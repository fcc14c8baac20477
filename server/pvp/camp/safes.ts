import { tables } from '@/core/app'
import { DAY, HOUR } from '@/core/dates'
import { deleteItem } from '@/core/lists'
import { MAX_FORMATION_SLOT } from '@/partner/partnerData'
import type { CampBoxInfo } from '@/pvp/camp/messages'
import * as MSG_CAMP from '@/pvp/camp/messages'
import { isComputer } from '../../computerPlayers/presence'
import { everyDay } from '../../game/moments'
import { apart, type Owner, type Role } from '../../game/role'
import { formationOf, partnersOf } from '../../partner/partners'
import { sendDrops } from '../../social/mail'

/** What stands in every camp, for others to take. */
interface Safe {
  /** Row of `camp_box`. */
  cid: number
  holder?: number
  /** The holder's partners by place, 0 for nobody. */
  guards: number[]
  /** When it may be emptied. */
  open: number
  /** Once it was emptied: when the next one stands there. */
  next?: number
}

/** A safe that a player holds in somebody's camp. */
interface Hold {
  owner: number
  /** When somebody will come for it, 0 for never. */
  raid: number
}

/** An open safe waits so long for its holder; then its owner gets rid of it, and a letter brings what was inside. */
const PATIENCE = DAY
const LEFT_BEHIND = 9430300

/** How long each kind takes to crack, from the ordinary safe to the top one. */
const HOURS = [1, 2, 4]

export const kinds = () => tables.camp_box.getDataList()
export const timeOf = (cid: number) => HOUR * HOURS[kinds().findIndex(({ id }) => id === cid)]

export const camp = apart('camp', () => ({
  safe: null as Safe | null,
  holds: [] as Hold[],
  /** Emptied today, by kind. */
  emptied: {} as Record<number, number>,
}))
everyDay(role => {
  camp(role).emptied = {}
})

/** Whose safes a computer player can hold. */
const isMatch = (ff: number, own: number) => ff > 0.8 * own && ff < 1.25 * own

/** About half of the computer players' safes are guarded by somebody of about their strength. */
function newSafe({ server, pid }: Owner, cid?: number): Safe {
  const owner = server.faces.of(pid)!
  const all = kinds()
  const safe: Safe = { cid: cid ?? all[Math.floor(server.random() * all.length)].id, guards: [], open: 0 }
  if (cid || !owner.isComputer || server.random() < 0.5) return safe
  const [found] = server.faces.some(
    1,
    ({ pid, ff, isComputer }) => isComputer && pid !== owner.pid && isMatch(ff, owner.ff),
  )
  const guest = server.role(found)
  if (!guest) return safe
  const open = server.now + Math.ceil(server.random() * timeOf(safe.cid))
  return { ...safe, holder: guest.pid, guards: lineup(guest), open }
}

/** The formation's partners by place. */
export function lineup(role: Role) {
  const ids = Array<number>(MAX_FORMATION_SLOT).fill(0)
  for (const { i, id } of formationOf(role)) ids[i!] = id
  return ids
}

export const partnersAt = (role: Role, ids: number[]) =>
  ids.map(id => partnersOf(role).find(partner => partner.id === id))

export const holderOf = (owner: Owner) => {
  const { holder } = safeOf(owner)
  return holder ? owner.server.role(holder) : undefined
}

/** The safe of a camp as it is now: computer players empty theirs in time, the others at last, and a new one comes. */
export function safeOf(owner: Owner) {
  const mine = camp(owner)
  const { server } = owner
  mine.safe ??= newSafe(owner)
  mine.safe.open = server.noted(mine.safe.open, timeOf(mine.safe.cid))
  if (mine.safe.next) mine.safe.next = server.noted(mine.safe.next, HOUR)
  const { holder, open, next } = mine.safe
  if (holder && !next && open <= server.now) {
    if (server.faces.of(holder)!.isComputer) empty(owner, mine.safe, open)
    else if (open + PATIENCE <= server.now) clear(owner, mine.safe, { server, pid: holder })
  }
  if (mine.safe.next && mine.safe.next <= server.now) mine.safe = newSafe(owner)
  return mine.safe
}

function empty(owner: Owner, safe: Safe, time = owner.server.now) {
  safe.guards = []
  safe.next = time + Math.ceil(owner.server.random() * HOUR)
}

/** Takes an open safe from a holder who doesn't come for it. */
function clear(owner: Owner, safe: Safe, holder: Owner) {
  forget(holder, owner)
  empty(owner, safe, safe.open + PATIENCE)
  sendDrops(holder, LEFT_BEHIND, [tables.camp_box.get(safe.cid)!.dropId])
  holder.server.listener(holder.pid)?.pushAnswer(new MSG_CAMP.CS_CampInfo())
}

export function tellSafe(owner: Owner): CampBoxInfo {
  const { cid, open, next, holder } = safeOf(owner)
  return { cid, camp_box_open: open, camp_pid: owner.pid, stat: next ? 1 : 0, pid: holder }
}

const tellOwner = (owner: Role) => owner.push(MSG_CAMP.MsgId_NotifyMyBoxOcciup, { data: tellSafe(owner) })

// ---- what a player holds

/** Without those that he let stand for too long. */
export function holdsOf(role: Role) {
  for (const { owner: pid } of [...camp(role).holds]) safeOf({ server: role.server, pid })
  return camp(role).holds
}

export const heldBy = (role: Role) =>
  holdsOf(role).map(({ owner: pid }) => tellSafe({ server: role.server, pid }))

/** Partners who guard something, and can do nothing else. */
export const fielded = (role: Role) =>
  holdsOf(role).flatMap(({ owner: pid }) => safeOf({ server: role.server, pid }).guards.filter(id => id))

/** Partners sit down on a safe. Whoever held it hears that he is rid of it. */
export function occupy(owner: Role, role: Role, guards: number[], raid = 0) {
  const safe = safeOf(owner)
  const loser = holderOf(owner)
  const open = role.server.now + timeOf(safe.cid)
  Object.assign(safe, { holder: role.pid, guards, open })
  if (!isComputer(role)) camp(role).holds.push({ owner: owner.pid, raid })
  if (loser && !isComputer(loser)) {
    forget(loser, owner)
    loser.push(MSG_CAMP.MsgId_NotifyOcciup, { camp_pid: owner.pid, rob_pid: role.pid, camp_box_open: open })
    // The push doesn't say which partners are free again.
    loser.pushAnswer(new MSG_CAMP.CS_CampInfo())
  }
  tellOwner(owner)
}

function forget(role: Owner, owner: Owner) {
  const { holds } = camp(role)
  deleteItem(holds, holds.find(hold => hold.owner === owner.pid)!)
}

/** The holder took what was inside. */
export function crack(owner: Role, role: Role) {
  const { emptied } = camp(role)
  const safe = safeOf(owner)
  emptied[safe.cid] = (emptied[safe.cid] ?? 0) + 1
  forget(role, owner)
  empty(owner, safe)
  tellOwner(owner)
}

/** The holder goes and leaves the safe to others. */
export function abandon(owner: Role, role: Role) {
  forget(role, owner)
  Object.assign(safeOf(owner), { holder: undefined, guards: [], open: 0 })
  tellOwner(owner)
}

/** Nobody scouts in vain: of each kind, one of these camps has a safe without guards. */
export function keepSomeFree(owners: Owner[]) {
  const isFree = (owner: Owner) => !safeOf(owner).holder
  const freeOf = (cid: number) => owners.filter(owner => isFree(owner) && safeOf(owner).cid === cid)
  const isSpare = (owner: Owner) => {
    const { cid, holder } = safeOf(owner)
    const { faces } = owner.server
    return faces.of(owner.pid)!.isComputer && (holder ? faces.of(holder)!.isComputer : freeOf(cid).length > 1)
  }
  for (const { id } of kinds()) {
    if (freeOf(id).length) continue
    const spare = owners.find(isSpare)
    if (spare) camp(spare).safe = newSafe(spare, id)
  }
}
