/*
 * Shows the card of the player whose id it is opened with: name, strength, guild, partners and
 * vehicle. Opening hides the content and asks the server; the reply is kept in `userInfo` and
 * fills the parts, starting on the partner page. Whether the card is the player's own decides
 * which buttons appear and where the head comes from. Events about heads and friends redraw their
 * part alone, without asking the server again. From here lead ways to renaming, another head, a
 * partner's page and a practice fight.
 */
import { BattleType } from '@/battle/battleResult'
import { app, tables } from '@/core/app'
import { MsgStyle } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { PartnerGrowComeFrom, PartnerGrowViewType } from '@/partner/growth/comeFrom'
import type { PartnerData } from '@/partner/partnerData'
import { playerEvent } from '@/player/playerEvents'
import { FriendDataModel } from '@/social/friend/friendDataModel'
import { CS_ApplyFriend, CS_DeleteFriend } from '@/social/friend/messages'
import { askFight, watchFight } from '@/ui/fights'
import { MessageBox } from '@/ui/overlays/messageBox'
import { RedDotConfig } from '@/ui/redDotConfig'
import type { SquadPlace } from '@/ui/squad/squadPlace'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { ClearClickEvent, RegClick } from '@/ui/utils/content'
import { GetHeadIcon } from '@/ui/utils/heads'
import { tip } from '@/ui/utils/tip'
import { watchBadge } from '@/ui/watchBadge'
import type { CarPage } from './carPage'
import { CS_PracticeBattle, CS_UserInfo, MsgId_UserInfo, type SC_UserInfo } from './messages'

declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.UserInfoBox]: [pid: number]
  }
}

/**
 * The values are positions in `pageTypeTog.toggles`, so their order must match that of the tabs.
 */
enum InfoPageType {
  PT_PARTER,
  PT_CAR,
}

/** Who a player is and who fights for him. The own card can be changed. */
export class UserInfoBoxView extends UIView {
  /** Hidden until the server has answered. */
  content!: Node
  playerName!: Label
  ff!: LocalizationCurrency
  maxDup!: LocalizationLable
  GuildName!: LocalizationLable
  playerId!: LocalizationLable
  serverName!: LocalizationLable
  headIcon!: LoadSpriteAtlas
  headReddot!: Node
  /** For the own card. */
  changeIcon!: Node
  renameBtn!: Node
  /** For those of others. */
  practiceNode!: Node
  deleteBtn!: Node
  applyBtn!: Node
  pageTypeTog!: ToggleGroup
  partnerRoot!: Node
  slots: SquadPlace[] = []
  carRoot!: CarPage
  /**
   * Set at opening. Replies and late callbacks are compared with it, since the card may show
   * somebody else by then.
   */
  private pid = 0
  /**
   * The last reply accepted. The vehicle page and the head of another player are drawn from it, so
   * neither may be shown before it has come.
   */
  private userInfo?: SC_UserInfo

  private get isSelf() {
    return this.pid === app.datamodel.Get('Player').playerData.pid
  }

  override onOpen(pid: number) {
    const { net, datamodel } = app
    this.pid = pid
    this.content.active = false
    this.headReddot.active = false
    if (this.isSelf) {
      watchBadge(this, this.headReddot, RedDotConfig.PlayerInfoUIHead())
      datamodel.Get('Player').on(playerEvent.HEAD_UPDATE, this.showHead, this)
    }
    // The other one may accept, decline or end it meanwhile.
    datamodel.Get('Friend').on(FriendDataModel.event.REFRESH_FRIEND_INFO, this.showFriendButtons, this)
    // The listener does the drawing, so it is in place before the question goes out; the request
    // itself gets no success callback. If the request fails there is nothing to show, and the card
    // closes.
    net.hear(MsgId_UserInfo, this.onUserInfo, this)
    net.ask(new CS_UserInfo(pid), undefined, () => this.Close())
  }

  OnPageTypeToggleChecked(_: unknown, index: number) {
    this.showPage(index)
  }

  onClick_ReName() {
    app.ui.Open(this.groupName, UIID.ReNameBox, true)
  }

  onChangeIconClicked() {
    if (!this.isSelf) return
    app.ui.Open('UserInfo', UIID.ChangeHeadIconView, true)
  }

  onClick_ApplyFriend() {
    // Hidden at once, so a second tap can't send another request. On failure the buttons are
    // worked out anew, which brings it back if there is still no request or friendship.
    this.applyBtn.active = false
    app.net.ask(new CS_ApplyFriend(this.pid), undefined, () => this.showFriendButtons())
  }

  onClick_DeleteFriend() {
    // Kept apart from the field, because the question and the answer take time: the one deleted is
    // the one shown when the button was tapped, and a card that has moved on to another player is
    // not closed.
    const { pid } = this
    const deleted = () => {
      if (this.isRunning && pid === this.pid) this.Close()
    }
    const yesCB = () => app.net.ask(new CS_DeleteFriend(pid), deleted)
    MessageBox({ style: MsgStyle.YES_NO, yesCB }, 'UserInfoBox.DeleteFriend.Tips')
  }

  /** The card makes room for the fight. */
  OnPracticeClicked() {
    askFight(new CS_PracticeBattle(this.pid), async ({ result }) => {
      this.node.active = false
      await watchFight(result, { title: '切磋', battleType: BattleType.TEST }, {}, 'Box')
      // An `rc` of 0 is a win, anything else a loss. The result is known before the fight is
      // watched, but told after it.
      tip(result.rc === 0 ? 'UserInfoBox.BattleWin' : 'UserInfoBox.BattleLose')
      // Among the boxes it was put aside, and comes back by itself.
      if (app.ui.IsOpen(this.groupName, UIID.UserInfoBox)) this.node.active = true
    })
  }

  // ---- what it shows

  private onUserInfo(reply: SC_UserInfo) {
    // A reply for another id can arrive after the card was opened for someone else, and must not
    // overwrite this one.
    if (reply.pid !== this.pid) return
    this.userInfo = reply
    this.content.active = true
    this.showPlayer(reply)
    this.showFormation(reply)
    this.showHead()
    this.showFriendButtons()
    // Without a vehicle the tabs vanish, which leaves the partner page as the one that can be
    // seen.
    this.pageTypeTog.node.active = !!reply.carDetail
    this.showPage(InfoPageType.PT_PARTER)
  }

  private showPlayer({ name, fightForce, maxDupCid, legionName, pid, serverId }: SC_UserInfo) {
    this.playerName.text = name
    this.ff.SetFF(fightForce)
    this.playerId.SetParams(pid)
    this.serverName.SetParams(serverId)
    // Guild and stage may be absent, and then their whole line is hidden. The stage's name is
    // looked up just when there is an id, as there would be no row to read it from.
    this.GuildName.node.active = !!legionName
    this.GuildName.SetParams(legionName)
    this.maxDup.node.active = !!maxDupCid
    if (maxDupCid) this.maxDup.SetParams(new LocalizationParams(tables.main_dup.get(maxDupCid)!.name))
  }

  private showHead() {
    const { isSelf } = this
    // The own head is read from the player's data, as the reply is out of date once another head
    // is chosen. That also lets HEAD_UPDATE, heard for the own card alone, come before the reply.
    const head = isSelf ? app.datamodel.Get('Player').playerData.head_pic : this.userInfo!.headPic
    this.headIcon.Url = GetHeadIcon(head)
    this.changeIcon.active = isSelf
    this.renameBtn.active = isSelf
  }

  private showFriendButtons() {
    const { isSelf, pid } = this
    const friends = app.datamodel.Get('Friend')
    const isFriend = friends.checkFriend(pid)
    this.practiceNode.active = !isSelf
    this.deleteBtn.active = isFriend
    // A pending request hides this button as friendship does. Between strangers `deleteBtn` is off
    // and this one on; with a request sent both are off.
    this.applyBtn.active = !isFriend && !friends.checkFriendRequest(pid)
  }

  private showFormation({ petDetailList }: SC_UserInfo) {
    this.slots.forEach((place, slot) => {
      // Partners are matched by their place `i`, not by their order in the list. With partners at
      // places 0 and 2, slot 2 finds index 1, and slot 1 finds -1, is shown empty and loses the
      // click of an earlier player.
      const index = petDetailList.findIndex(({ i }) => i === slot)
      place.show(petDetailList[index] ?? null)
      if (index >= 0) RegClick(place.node, () => this.showPartner(index, petDetailList))
      else ClearClickEvent(place.node)
    })
  }

  /**
   * `index` counts within `partners`, not within the slots, so both must be handed on together.
   */
  private showPartner(index: number, partners: PartnerData[]) {
    const { PGV_IN_FORMATION, PGV_IN_OTHER_PLAYER } = PartnerGrowViewType
    const comeFrom = new PartnerGrowComeFrom(index, this.isSelf ? PGV_IN_FORMATION : PGV_IN_OTHER_PLAYER)
    app.ui.Open('UserInfo', UIID.PARTNER_GROW, true, JSON.stringify(comeFrom), partners)
  }

  private showPage(page: InfoPageType) {
    // Set without notifying, or the toggle would call back into this method through
    // `OnPageTypeToggleChecked`.
    this.pageTypeTog.toggles[page].setIsCheckedWithoutNotify(true)
    this.partnerRoot.active = page === InfoPageType.PT_PARTER
    this.carRoot.node.active = page === InfoPageType.PT_CAR
    if (page === InfoPageType.PT_CAR) this.carRoot.show(this.userInfo!)
  }
}
