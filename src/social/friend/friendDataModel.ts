/*
 * Keeps the lists of friends, applications, new faces and gifts that the server tells, and changes
 * them as news comes in. A full answer replaces everything; each smaller message alters only its
 * part, and is ignored before the first full one. Changes end in the refresh event, which screens
 * listen to, either directly or through giftsChanged. Two red dots follow the lists, so code that
 * shortens or extends the applications also has to call countApplications.
 */
import { app } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { deleteItem, getSortValue } from '@/core/lists'
import type { EventId } from '@/engine/events'
import type { Id, SC_Base } from '@/net/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { tip } from '@/ui/utils/tip'
import * as MSG_FRIEND from './messages'

declare module '@/core/dataModel' {
  interface DataModels {
    Friend: FriendDataModel
  }
}

type FriendItem = MSG_FRIEND.FriendItem

/** What can be done about gifts between the player and a friend. */
export enum GIFT {
  SEND,
  /** One waits to be taken. */
  TAKE,
  DONE,
}

/** Removes a player from a list. The result is the entry that was there. */
function take(list: FriendItem[], pid: number) {
  // Searches by pid, as the caller seldom has the entry itself. The lists request, give_gold and
  // receive_gold hold bare pids and use deleteItem instead.
  const item = list.find(friend => friend.pid === pid)
  if (item) deleteItem(list, item)
  return item
}

/** The friends of the player and those who want to be. */
export class FriendDataModel extends DataModel {
  static readonly event = { REFRESH_FRIEND_INFO: 'refresh_friend_info' as EventId }

  /** Absent until the server tells it. */
  friend_info?: MSG_FRIEND.SC_FriendInfo

  override onInit() {
    this.hear(MSG_FRIEND.MsgId_FriendInfo, info => this.onInfo(info))
    this.whenKnown(MSG_FRIEND.MsgId_ApplyFriend, this.onApplied)
    this.whenKnown(MSG_FRIEND.MsgId_NotifyFriendApply, (info, { data }) => {
      // An applicant who is already listed is not added twice.
      this.add_friend_data(info.apply, data)
      this.countApplications()
      this.changed()
    })
    this.whenKnown(MSG_FRIEND.MsgId_AgreeToApply, this.onAgreed)
    // The other side said yes. He may stand in several lists, for instance when both had asked, so
    // he is taken out of all of them before he joins the friends.
    this.whenKnown(MSG_FRIEND.MsgId_NotifyAgreeApply, (info, { data }) => {
      deleteItem(info.request, data.pid)
      take(info.apply, data.pid)
      take(info.recommend, data.pid)
      this.countApplications()
      this.befriend(info, data)
    })
    this.whenKnown(MSG_FRIEND.MsgId_RejectToApply, (info, { friend_pid }) => {
      take(info.recommend, friend_pid)
      deleteItem(info.request, friend_pid)
      // If he was not among the applicants, it ends here without a refresh.
      if (!take(info.apply, friend_pid)) return
      this.countApplications()
      this.changed()
    })
    this.whenKnown(MSG_FRIEND.MsgId_NotifyGiveGift, (info, { friend_pid }) => {
      info.receive_gold.push(friend_pid)
      this.giftsChanged()
    })
    this.whenKnown(MSG_FRIEND.MsgId_Refresh, (info, { recommend, t }) => {
      Object.assign(info, { recommend, t })
      this.changed()
    })
    // Being left and leaving change the same lists; only the player's own deletion, further down,
    // shows a tip.
    this.whenKnown(MSG_FRIEND.MsgId_NotifyDeleteFriend, (info, { friend_pid }) => this.part(info, friend_pid))
    this.whenKnown(MSG_FRIEND.MsgId_GiveGift, (info, { friend_pid }) => {
      info.give_gold.push(friend_pid)
      this.giftsChanged()
    })
    this.whenKnown(MSG_FRIEND.MsgId_NotifyRejectFriend, (info, { friend_pid }) => {
      deleteItem(info.request, friend_pid)
      this.changed()
    })
    this.whenKnown(MSG_FRIEND.MsgId_ReceivingGift, (info, { friend_pid }) => {
      // Once it is taken, the state of this friend depends on give_gold alone: still to send, or
      // done.
      deleteItem(info.receive_gold, friend_pid)
      this.giftsChanged()
    })
    this.whenKnown(MSG_FRIEND.MsgId_OneGiveGift, (info, { give_gold, receive_gold }) => {
      // The server sends both lists as they are after the sweep, so they replace the old ones and
      // may still hold gifts that could not be taken.
      Object.assign(info, { give_gold, receive_gold })
      this.giftsChanged()
    })
    this.whenKnown(MSG_FRIEND.MsgId_DeleteFriend, (info, { friend_pid }) => {
      this.part(info, friend_pid)
      tip('FriendView.tips.delete')
    })
  }

  // ---- questions

  /** Time until new faces are free again. */
  get_free_time() {
    // Zero or less means free now, and so does the time before the lists are known.
    return this.friend_info ? this.friend_info.t - app.serverData.GetTime() : 0
  }

  checkFriend(pid: number) {
    return !!this.friend_info?.data.some(friend => friend.pid === pid)
  }

  /** Was this player asked, and has not answered? */
  checkFriendRequest(pid: number) {
    return !!this.friend_info?.request.includes(pid)
  }

  /** Is there a gift to send or to take? */
  checkOneGive() {
    // True as soon as one friend is not done, whether his gift is to be sent or taken. Without
    // friends it is false.
    return !!this.friend_info?.data.some(({ pid }) => this.get_friend_gift_stat(pid) !== GIFT.DONE)
  }

  get_friend_gift_stat(pid: number) {
    // A waiting gift goes first, since a friend can be in both lists: if the player has given and
    // the friend has too, it is TAKE until that gift is taken, then DONE.
    if (this.friend_info?.receive_gold.includes(pid)) return GIFT.TAKE
    return this.friend_info?.give_gold.includes(pid) ? GIFT.DONE : GIFT.SEND
  }

  /** Who is online first, then who was seen last. */
  sort(friends: FriendItem[]) {
    friends.sort((a, b) =>
      getSortValue([
        { a: a.stat, b: b.stat, p: 5000 },
        { a: a.t, b: b.t, p: 1000 },
      ]),
    )
  }

  add_friend_data(list: FriendItem[], friend?: FriendItem) {
    // No friend at all is accepted and does nothing. For a known pid the old entry stays.
    if (friend && !list.some(({ pid }) => pid === friend.pid)) list.push(friend)
  }

  // ---- news

  /** Before the lists are there, nothing can change in them. */
  private whenKnown<Reply extends SC_Base>(
    id: Id<Reply>,
    handler: (info: MSG_FRIEND.SC_FriendInfo, reply: Reply) => void,
  ) {
    // The lists are looked up when the message arrives, because onInfo replaces the object. The
    // call with this lets methods be passed without binding.
    this.hear(id, reply => this.friend_info && handler.call(this, this.friend_info, reply))
  }

  private onInfo(info: MSG_FRIEND.SC_FriendInfo) {
    // Stored first, since both counts below read it. The refresh event comes from giftsChanged.
    this.friend_info = info
    this.countApplications()
    this.sort(info.data)
    this.giftsChanged()
  }

  private onApplied(info: MSG_FRIEND.SC_FriendInfo, { friend_pid }: { friend_pid: number }) {
    tip('FriendView.tips.Apply')
    info.request.push(friend_pid)
    take(info.recommend, friend_pid)
    this.changed()
  }

  /**
   * The applicant leaves the list whatever the result. Only stat 1 makes him a friend; otherwise
   * the tip says that his own list is full.
   */
  private onAgreed(info: MSG_FRIEND.SC_FriendInfo, { friend_pid, stat }: MSG_FRIEND.SC_AgreeToApply) {
    take(info.recommend, friend_pid)
    const friend = take(info.apply, friend_pid)
    if (!friend) return
    this.countApplications()
    if (stat === 1) return this.befriend(info, friend)
    tip('对方好友列表已满')
    this.changed()
  }

  private befriend(info: MSG_FRIEND.SC_FriendInfo, friend: FriendItem) {
    this.add_friend_data(info.data, friend)
    this.sort(info.data)
    // A new friend can usually be sent a gift, so the red dot has to be worked out again.
    this.giftsChanged()
  }

  /**
   * The gifts go with the friend. A pid left in these lists would give him an old state if he
   * became a friend again.
   */
  private part(info: MSG_FRIEND.SC_FriendInfo, pid: number) {
    take(info.data, pid)
    deleteItem(info.give_gold, pid)
    deleteItem(info.receive_gold, pid)
    this.giftsChanged()
  }

  private countApplications() {
    // Relies on the lists being there: callers run after onInfo has stored them.
    app.reddot.setValue(RedDotConfig.FriendApply(), this.friend_info!.apply.length)
  }

  private giftsChanged() {
    // The dot is on or off, not a count, and it is on also when there is only something to send.
    app.reddot.setValue(RedDotConfig.FriendListReceivingGift(), this.checkOneGive() ? 1 : 0)
    this.changed()
  }

  private changed() {
    this.emit(FriendDataModel.event.REFRESH_FRIEND_INFO)
  }
}
