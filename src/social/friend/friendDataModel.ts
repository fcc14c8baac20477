import { DataModel } from '@/core/dataModel'
import type { SC_FriendInfo } from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    Friend: FriendDataModel
  }
}

/** The friends of the player and those who want to be. */
export class FriendDataModel extends DataModel {
  /** Absent until the server tells it. */
  friend_info?: SC_FriendInfo

  checkFriend(pid: number) {
    return !!this.friend_info?.data.some(friend => friend.pid === pid)
  }

  /** Was this player asked, and has not answered? */
  checkFriendRequest(pid: number) {
    return !!this.friend_info?.request.includes(pid)
  }
}
