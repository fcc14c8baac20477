/*
 * Shows friends, new faces or applicants under three tabs and turns taps into questions to the
 * server. It does not change the lists itself: the data model does so when the answer comes, and
 * its refresh event has everything drawn again by on_refresh_friend_info. That method also stops
 * the old countdown before a new one may start.
 */
import { app } from '@/core/app'
import { formatTime } from '@/core/dates'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import type { Button } from '@/engine/widgets/button'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { FriendDataModel, GIFT } from './friendDataModel'
import { FriendRow } from './friendRow'
import * as MSG_FRIEND from './messages'
import { friendLimit, newFacesPrice } from './rules'

/**
 * The same order as the lists in on_refresh_friend_info and the actions of a FriendRow.
 */
const TABS = ['tag01', 'tag02', 'tag03']

/** Washing day: a line runs from each neighbour's window to the terrace. */
export class FriendView extends UIView {
  toggleContainer!: ToggleGroup
  friendList!: List
  nobody!: Node
  one_give_gift_btn!: Button
  free_refresh_btn!: Button
  refresh_btn!: Button
  price!: LocalizationLable
  countdown!: LocalizationLable
  count!: Node
  num_max_lable!: LocalizationCurrency
  private timer = 0

  private get friends() {
    return app.datamodel.Get('Friend')
  }

  private get limit() {
    return friendLimit(app.datamodel.Get('Player').playerData.vip)
  }

  /**
   * Gives -1 when no toggle is active; the list is then empty.
   */
  private get tab() {
    return TABS.indexOf(this.toggleContainer.activeToggle?.node.name ?? '')
  }

  override onOpen() {
    this.friends.on(FriendDataModel.event.REFRESH_FRIEND_INFO, this.on_refresh_friend_info, this)
    // What is known already is drawn at once, and again when the fresh answer is in.
    this.on_refresh_friend_info()
    // Others came and went since.
    app.net.ask(new MSG_FRIEND.CS_FriendInfo())
  }

  override onClose() {
    this.delTimer(this.timer)
  }

  /**
   * Only a change of tab goes back to the top; a refresh does not ask for it, so that news does
   * not interrupt scrolling.
   */
  chooseTab() {
    this.on_refresh_friend_info()
    this.friendList.scrollTo(0)
  }

  on_refresh_friend_info() {
    const info = this.friends.friend_info
    if (!info) return
    const { tab } = this
    const lists = [info.data, info.recommend, info.apply]
    const shown = lists[tab] ?? []
    // Each refresh may start a countdown, so the last one is stopped here and no two run together.
    this.delTimer(this.timer)
    this.friendList.fill(FriendRow, shown, (row, friend) => row.showOn(tab, friend))
    this.nobody.active = !shown.length
    this.count.active = this.one_give_gift_btn.node.active = tab === 0
    this.num_max_lable.SetProgressNumber(info.data.length, this.limit)
    this.one_give_gift_btn.gray = !this.friends.checkOneGive()
    this.showRefresh(tab === 1)
  }

  /** New faces are free now, or the button tells when. */
  private showRefresh(isThere: boolean) {
    // On the tab of new faces exactly one of the two buttons is visible. On the others both are
    // hidden and no countdown is started.
    const isFree = this.friends.get_free_time() <= 0
    this.free_refresh_btn.node.active = isThere && isFree
    this.refresh_btn.node.active = isThere && !isFree
    if (!isThere || isFree) return
    this.price.SetParams(newFacesPrice())
    this.timer = this.addTimer(0, 1000, () => {
      const left = this.friends.get_free_time()
      // When the time is up, the whole screen is drawn again, which stops this timer and swaps the
      // buttons. With 65 seconds left the text is 00:01:05.
      if (left <= 0) this.on_refresh_friend_info()
      else this.countdown.SetLangId('empty', formatTime(left, '{hh}:{mm}:{ss}'))
    })
  }

  // ---- what can be done

  openProfile(touch: Touch) {
    app.ui.Open('UserInfo', UIID.UserInfoBox, true, FriendRow.of(touch).data.pid)
  }

  onClick_free_refresh() {
    app.net.ask(new MSG_FRIEND.CS_Refresh())
  }

  onClick_one_give_gift() {
    // Asks only if some friend has a gift to send or take; otherwise a tip is enough.
    if (!this.friends.checkOneGive()) return tip('FriendView.tips.swapped')
    app.net.ask(new MSG_FRIEND.CS_OneGiveGift(), ({ drop }) => {
      tip('一键领取赠送成功')
      showRewards(drop)
    })
  }

  onGift(touch: Touch) {
    const { pid } = FriendRow.of(touch).data
    const thank = () => tip('FriendView.tips.gift')
    // The state is read at the tap, so the same button sends, takes or merely explains, as the
    // gift stands now.
    switch (this.friends.get_friend_gift_stat(pid)) {
      case GIFT.SEND:
        return app.net.ask(new MSG_FRIEND.CS_GiveGift(pid), thank)
      case GIFT.TAKE:
        // The answer may come without a reward; the player is then thanked with a tip.
        return app.net.ask(new MSG_FRIEND.CS_ReceivingGift(pid), ({ drop }) =>
          drop ? showRewards(drop) : thank(),
        )
      default:
        return tip('FriendView.tips.given')
    }
  }

  add(touch: Touch) {
    // Checked before asking: with 50 friends and a limit of 50 nothing is sent. The lists must be
    // known here, which holds for a tap on a row, as rows are filled from them.
    if (this.friends.friend_info!.data.length >= this.limit) return tip('好友数上限')
    app.net.ask(new MSG_FRIEND.CS_ApplyFriend(FriendRow.of(touch).data.pid))
  }

  /**
   * The row stays until the answer arrives, because only the data model moves the applicant to the
   * friends.
   */
  agree(touch: Touch) {
    app.net.ask(new MSG_FRIEND.CS_AgreeToApply(FriendRow.of(touch).data.pid))
  }

  reject(touch: Touch) {
    app.net.ask(new MSG_FRIEND.CS_RejectToApply(FriendRow.of(touch).data.pid))
  }
}
