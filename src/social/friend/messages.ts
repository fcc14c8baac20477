import type { Drop, Id, SC_Base } from '@/net/messages'

export interface FriendItem {
  pid: number
  lv: number
  ff: number
  name: string
  /** 1 while online. */
  stat: number
  /** When the player was seen last. */
  t: number
  head_pic: string
}

/** What is said about one player. */
interface AboutFriend extends SC_Base {
  friend_pid: number
}

interface FriendNews extends SC_Base {
  data: FriendItem
}

export const MsgId_FriendInfo = 114001 as Id<SC_FriendInfo>
export class CS_FriendInfo {
  mi = MsgId_FriendInfo
}
/** Friends and those who may become some. */
export interface SC_FriendInfo extends SC_Base {
  data: FriendItem[]
  /** They would like to be friends. */
  apply: FriendItem[]
  recommend: FriendItem[]
  /** Friends who got a gift, and friends whose gift waits. */
  give_gold: number[]
  receive_gold: number[]
  /** Players who were asked and have not answered. */
  request: number[]
  /** From then on new faces are free. */
  t: number
}

export const MsgId_ApplyFriend = 114003 as Id<AboutFriend>
export class CS_ApplyFriend {
  mi = MsgId_ApplyFriend
  constructor(public friend_pid: number) {}
}
/** Somebody would like to be friends. */
export const MsgId_NotifyFriendApply = 114004 as Id<FriendNews>

export const MsgId_AgreeToApply = 114005 as Id<SC_AgreeToApply>
export class CS_AgreeToApply {
  mi = MsgId_AgreeToApply
  constructor(public friend_pid: number) {}
}
export interface SC_AgreeToApply extends AboutFriend {
  /** 1 when they are friends now; the other's list may be full. */
  stat: number
}
/** Somebody said yes. */
export const MsgId_NotifyAgreeApply = 114006 as Id<FriendNews>

export const MsgId_RejectToApply = 114007 as Id<AboutFriend>
export class CS_RejectToApply {
  mi = MsgId_RejectToApply
  constructor(public friend_pid: number) {}
}
export const MsgId_NotifyGiveGift = 114008 as Id<AboutFriend>

export const MsgId_Refresh = 114009 as Id<SC_Refresh>
export class CS_Refresh {
  mi = MsgId_Refresh
}
export interface SC_Refresh extends SC_Base {
  recommend: FriendItem[]
  t: number
}
/** A friend left. */
export const MsgId_NotifyDeleteFriend = 114010 as Id<AboutFriend>

export const MsgId_GiveGift = 114011 as Id<AboutFriend>
export class CS_GiveGift {
  mi = MsgId_GiveGift
  constructor(public friend_pid: number) {}
}
/** Somebody said no. */
export const MsgId_NotifyRejectFriend = 114012 as Id<AboutFriend>

export const MsgId_ReceivingGift = 114013 as Id<SC_ReceivingGift>
export class CS_ReceivingGift {
  mi = MsgId_ReceivingGift
  constructor(public friend_pid: number) {}
}
export interface SC_ReceivingGift extends AboutFriend {
  drop?: Drop[]
}

/** Sends every gift that can be sent and takes all that wait. */
export const MsgId_OneGiveGift = 114015 as Id<SC_OneGiveGift>
export class CS_OneGiveGift {
  mi = MsgId_OneGiveGift
}
export interface SC_OneGiveGift extends SC_Base {
  give_gold: number[]
  receive_gold: number[]
  drop?: Drop[]
}

export const MsgId_DeleteFriend = 114017 as Id<AboutFriend>
export class CS_DeleteFriend {
  mi = MsgId_DeleteFriend
  constructor(public friend_pid: number) {}
}

export const MsgId_InviteFriendInfo = 101053 as Id<SC_InviteFriendInfo>
export class CS_InviteFriendInfo {
  mi = MsgId_InviteFriendInfo
}
export interface SC_InviteFriendInfo extends SC_Base {
  /** Players who came by the player's link. */
  num: number
}
