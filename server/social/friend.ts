/*
 * Keeps friendships, applications and gifts as lists of player ids, one set of lists for each
 * player, and answers the requests that change them. What two players share stands on both sides:
 * an application is in one's `asked` and the other's `applied`, a friendship in both `friends`,
 * and a gift is noted in the giver's `given` and the receiver's `gifts`. A change therefore has to
 * touch both sets, as befriend, turnDown and give do. A new day clears `given` and `opened`, while
 * gifts that wait stay.
 */
import * as goods from '@/config/goods'
import { deleteItem } from '@/core/lists'
import type { Drop } from '@/net/messages'
import { Deed } from '@/player/task/deed'
import * as MSG_FRIEND from '@/social/friend/messages'
import { friendLimit, newFacesPrice } from '@/social/friend/rules'
import { friendGift } from '../../content/tables/system/mails'
import { presence, whoIsAround } from '../computerPlayers/presence'
import { merge, roll } from '../game/drops'
import type { Face } from '../game/faces'
import { on } from '../game/handlers'
import { askedOnce, everyDay } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { apart, type Owner, type Role } from '../game/role'

/** Lists of players by their ids. */
export const friends = apart('friends', () => ({
  friends: [] as number[],
  /** They would like to be friends. */
  applied: [] as number[],
  /** The player asked them. */
  asked: [] as number[],
  /** Friends who got today's gift. */
  given: [] as number[],
  /** Friends whose gift waits. */
  gifts: [] as number[],
  /** Gifts that he opened today. */
  opened: 0,
  recommended: [] as number[],
  /** When new faces are free again. */
  t: 0,
}))

const NEW_FACES = 8
const FREE_AGAIN = 600_000
/** Nobody reads more applications. */
const MOST_APPLICATIONS = 50

/**
 * The role only lends its server; the row is about `friend`. That is why apply passes the role's
 * own pid to show him to a stranger.
 */
function itemOf({ server }: Role, friend: number): MSG_FRIEND.FriendItem {
  const face = server.faces.of(friend)!
  const { pid, lv, ff, name, head_pic } = face
  return { pid, lv, ff, name, head_pic, ...presence(server, face) }
}
const itemsOf = (role: Role, pids: number[]) => pids.map(pid => itemOf(role, pid))

/**
 * Counts with the player's own VIP level, unlike isOpen. A list that is longer than the limit is
 * full too.
 */
export const isFull = (role: Role) => friends(role).friends.length >= friendLimit(role.info.vip)

/**
 * Refuses the player's own pid before the lookup, so no request that comes through here can put
 * somebody on his own lists.
 */
const other = (role: Role, pid: number) => {
  if (pid === role.pid) refuse(Code.OneselfAsFriend)
  return role.server.role(pid) ?? refuse(Code.NoPlayer)
}
/**
 * Looks up no Role: server and pid are enough to reach the lists and the listener of a friend.
 */
const friend = (role: Role, pid: number): Owner => {
  if (!friends(role).friends.includes(pid)) refuse(Code.NoFriend)
  return { server: role.server, pid }
}

// ---- getting to know each other

/** Whoever's list is full, or his letter box, can't say yes. VIPs have room for a few more than that. */
function isOpen(owner: Owner) {
  // Somebody without lists has nothing that could be full, so he counts as open. An Owner carries
  // no VIP level, hence the limit for level 0.
  const theirs = friends.known(owner)
  return !theirs || (theirs.friends.length < friendLimit(0) && theirs.applied.length < MOST_APPLICATIONS)
}

/** Those whom the player doesn't know, of about his strength. Where there are too few, others do. */
function newFaces(role: Role) {
  const { server, pid, info } = role
  const lists = friends(role)
  const isAround = whoIsAround(server)
  const found: number[] = []
  for (const times of [2, 10, Number.POSITIVE_INFINITY]) {
    // Made anew in each round, because a wider range contains the narrower one and would find the
    // same faces again.
    const known = new Set([pid, ...lists.friends, ...lists.applied, ...lists.asked, ...found])
    // With a strength of 1000, the first round takes faces from 501 to 1999 and the second from
    // 101 to 9999. The last one has no bounds for positive strengths.
    const isNear = ({ ff }: Face) => ff < times * info.ff && times * ff > info.ff
    const isMeant = (face: Face) => isNear(face) && isAround(face) && !known.has(face.pid)
    // It looks into a few lists only, however many are full.
    const some = server.faces.some(2 * (NEW_FACES - found.length), isMeant)
    // Twice as many candidates are asked for as are lacking, since isOpen drops some: with 3
    // found, up to 10 come and at most 5 stay. With 8 found, the slice ends at 0 and later rounds
    // add nobody.
    found.push(...some.filter(pid => isOpen({ server, pid })).slice(0, NEW_FACES - found.length))
  }
  return found
}

/**
 * Clears whatever was pending between the two, in either direction, and can run twice without
 * listing a friend twice. It doesn't look at limits; apply and accept do that before they call it.
 */
export function befriend(role: Role, friend: Role) {
  for (const [one, another] of [
    [role, friend],
    [friend, role],
  ]) {
    const lists = friends(one)
    for (const list of [lists.applied, lists.asked, lists.recommended]) deleteItem(list, another.pid)
    if (!lists.friends.includes(another.pid)) lists.friends.push(another.pid)
  }
}

/** Asks somebody to be friends. */
export function apply(role: Role, stranger: Role) {
  const mine = friends(role)
  const theirs = friends(stranger)
  // The refusals come before the lists change, so a refused application leaves no trace on either
  // side.
  if (mine.friends.includes(stranger.pid)) refuse(Code.AlreadyFriends)
  if (isFull(role)) refuse(Code.FriendsFull)
  if (isFull(stranger)) refuse(Code.FriendIsFull)
  if (mine.applied.includes(stranger.pid)) {
    // Both want it.
    befriend(role, stranger)
    stranger.push(MSG_FRIEND.MsgId_NotifyAgreeApply, { data: itemOf(role, role.pid) })
    // The row is made at once, but his own notice waits until the reply to his request has gone
    // out.
    const data = itemOf(role, stranger.pid)
    role.afterReply(() => role.push(MSG_FRIEND.MsgId_NotifyAgreeApply, { data }))
    return
  }
  // Asking again is no error, but brings no second push. This comes before the limit, so somebody
  // already in a full letter box isn't told that it is full.
  if (theirs.applied.includes(role.pid)) return
  if (theirs.applied.length >= MOST_APPLICATIONS) refuse(Code.TooManyApplications)
  deleteItem(mine.recommended, stranger.pid)
  if (!mine.asked.includes(stranger.pid)) mine.asked.push(stranger.pid)
  theirs.applied.push(role.pid)
  stranger.push(MSG_FRIEND.MsgId_NotifyFriendApply, { data: itemOf(role, role.pid) })
}

/** Says yes to somebody who applied. Were both still free? */
export function accept(role: Role, applicant: Role) {
  // The applicant's list may have filled up since he asked. The player's own list isn't checked
  // here but in CS_AgreeToApply.
  const isFree = !isFull(applicant)
  if (isFree) {
    befriend(role, applicant)
    applicant.push(MSG_FRIEND.MsgId_NotifyAgreeApply, { data: itemOf(role, role.pid) })
  } else turnDown(role, applicant)
  return isFree
}

/**
 * Undoes both halves of what apply noted. If one stayed, the applicant would still see his request
 * as open, or the player the application.
 */
function turnDown(role: Role, applicant: Role) {
  deleteItem(friends(role).applied, applicant.pid)
  deleteItem(friends(applicant).asked, role.pid)
  applicant.push(MSG_FRIEND.MsgId_NotifyRejectFriend, { friend_pid: role.pid })
}

on(MSG_FRIEND.CS_FriendInfo, role => {
  const lists = friends(role)
  lists.t = role.server.noted(lists.t, FREE_AGAIN)
  // New faces are looked for only when none are left, so the same ones show until a refresh or
  // until the player has asked them all.
  if (!lists.recommended.length) lists.recommended = newFaces(role)
  return {
    data: itemsOf(role, lists.friends),
    apply: itemsOf(role, lists.applied),
    recommend: itemsOf(role, lists.recommended),
    give_gold: lists.given,
    receive_gold: lists.gifts,
    request: lists.asked,
    t: lists.t,
  }
})

askedOnce(new MSG_FRIEND.CS_FriendInfo())

on(MSG_FRIEND.CS_Refresh, role => {
  const lists = friends(role)
  const { now } = role.server
  // A paid refresh leaves `t` alone, so the free one comes no later for it. After a free one at
  // 1_000_000, another at 1_300_000 costs gold, and from 1_600_000 on it is free again.
  if (now < lists.t) role.bag.pay([goods.gold, newFacesPrice()])
  else lists.t = now + FREE_AGAIN
  lists.recommended = newFaces(role)
  return { recommend: itemsOf(role, lists.recommended), t: lists.t }
})

on(MSG_FRIEND.CS_ApplyFriend, (role, { friend_pid }) => {
  apply(role, other(role, friend_pid))
  return { friend_pid }
})

on(MSG_FRIEND.CS_AgreeToApply, (role, { friend_pid }) => {
  if (!friends(role).applied.includes(friend_pid)) refuse(Code.NoApplication)
  // When the player himself has no room, the application goes on waiting. When the applicant has
  // none, accept turns it down and `stat` is 0.
  if (isFull(role)) refuse(Code.FriendsFull)
  return { friend_pid, stat: accept(role, other(role, friend_pid)) ? 1 : 0 }
})

on(MSG_FRIEND.CS_RejectToApply, (role, { friend_pid }) => {
  // A second no to the same applicant gets the same answer, without another push to him.
  if (friends(role).applied.includes(friend_pid)) turnDown(role, other(role, friend_pid))
  return { friend_pid }
})

on(MSG_FRIEND.CS_DeleteFriend, (role, { friend_pid }) => {
  const left = friend(role, friend_pid)
  for (const [one, another] of [
    [role, left],
    [left, role],
  ]) {
    // Who makes up again on the same day has given already.
    const lists = friends(one)
    // Gifts that the two had waiting from each other are lost with the friendship.
    for (const list of [lists.friends, lists.gifts]) deleteItem(list, another.pid)
  }
  role.server.listener(left.pid)?.push(MSG_FRIEND.MsgId_NotifyDeleteFriend, { friend_pid: role.pid })
  return { friend_pid }
})

// ---- gifts

everyDay(role => {
  Object.assign(friends(role), { given: [], opened: 0 })
})

/** One a day for each friend. */
export function give(role: Role, friend: Owner) {
  // Tells whether this is today's first gift to him. Friendship isn't checked here, so callers
  // must pass a friend.
  const { given } = friends(role)
  const { gifts } = friends(friend)
  if (given.includes(friend.pid)) return false
  given.push(friend.pid)
  role.did(Deed.SendGifts)
  // Yesterday's gift may still wait unopened. Today's then counts as given and as a deed, but the
  // friend keeps one entry for each giver.
  if (gifts.includes(role.pid)) return true
  gifts.push(role.pid)
  role.server.listener(friend.pid)?.push(MSG_FRIEND.MsgId_NotifyGiveGift, { friend_pid: role.pid })
  return true
}

/** Opens all that wait, or that of one friend. No day allows more than yesterday's and today's of a full list. */
function open(role: Role, wanted = friends(role).gifts): Drop[] | undefined {
  const lists = friends(role)
  // With a limit of 30 and 58 opened, two more may be opened. The maximum matters when the limit
  // has shrunk: a negative end would make slice count from the back and let gifts through.
  const from = wanted.slice(0, Math.max(0, 2 * friendLimit(role.info.vip) - lists.opened))
  lists.opened += from.length
  lists.gifts = lists.gifts.filter(pid => !from.includes(pid))
  const found = from.flatMap(() => roll(friendGift.id, role.server.random))
  // Nothing found gives undefined, which CS_ReceivingGift turns into a refusal and CS_OneGiveGift
  // sends as it is.
  return found.length ? merge(role.give(merge(found))) : undefined
}

on(MSG_FRIEND.CS_GiveGift, (role, { friend_pid }) => {
  if (!give(role, friend(role, friend_pid))) refuse(Code.GiftSent)
  return { friend_pid }
})

on(MSG_FRIEND.CS_ReceivingGift, (role, { friend_pid }) => {
  // open doesn't compare `wanted` with the gifts that wait. Without this check any pid would yield
  // a drop.
  if (!friends(role).gifts.includes(friend_pid)) refuse(Code.NoGift)
  return { friend_pid, drop: open(role, [friend_pid]) ?? refuse(Code.NotNow) }
})

on(MSG_FRIEND.CS_OneGiveGift, role => {
  const lists = friends(role)
  // Friends who got theirs today are skipped by give itself, so its result doesn't matter here.
  for (const pid of lists.friends) give(role, { server: role.server, pid })
  const drop = open(role)
  // Read after open has replaced the list, so `receive_gold` holds only what the day's limit left
  // over.
  return { give_gold: lists.given, receive_gold: lists.gifts, drop }
})
