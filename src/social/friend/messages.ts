import type { Id, SC_Base } from '@/net/messages'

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

/** Friends and those who may become some. */
export interface SC_FriendInfo extends SC_Base {
  data: FriendItem[]
  /** Players who were asked and have not answered. */
  request: number[]
}

export const MsgId_ApplyFriend = 114003 as Id<SC_Base>
export class CS_ApplyFriend {
  mi = MsgId_ApplyFriend
  constructor(public friend_pid: number) {}
}

export const MsgId_DeleteFriend = 114017 as Id<SC_Base>
export class CS_DeleteFriend {
  mi = MsgId_DeleteFriend
  constructor(public friend_pid: number) {}
}
