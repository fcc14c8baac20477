import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { ANIMATION_FINISHED, type Animation } from '@/engine/clips'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Button } from '@/engine/widgets/button'
import { playerEvent } from '@/player/playerEvents'
import { RANKING_TYPE } from '@/social/ranking/messages'
import type { GroupName } from '@/ui/groups'
import type { GuideItem } from '@/ui/guide/guideItem'
import { OpenRank } from '@/ui/openRank'
import { UIID } from '@/ui/uiid'
import { UIModule } from '@/ui/uiModule'
import { UIView } from '@/ui/uiView'
import { GetHeadIcon } from '@/ui/utils/heads'
import { BATTLE_TAB } from './navigationBarView'
import { pullSideBar, SideBarEvent, SideBarIsShow } from './sideBarState'

/** Their screens cover the battle, and the bar with it. */
const check_groups: GroupName[] = [
  'Battery',
  'Camp',
  'Box',
  'UserInfo',
  'Battle',
  'FloatBox',
  'RewardBox',
  'NewPartnerBox',
]

/** A drawer at the edge of the main screen, with the ways into quieter features. */
export class SideBar extends UIView {
  static readonly event = SideBarEvent

  switchAnim!: Animation
  flagBtn!: Button
  flagBtn_GuideItem!: GuideItem
  /** All of the drawer but its handle. */
  inside!: Node
  /** Everything outside the open drawer. */
  backBtn!: Button
  nameLabel!: Label
  pidLabel!: LocalizationLable
  headIcon!: LoadSpriteAtlas
  /** The battle tab is in front. */
  private is_show_bar = true

  override onOpen() {
    const { ui, gameEvent, datamodel } = app
    const player = datamodel.Get('Player')
    pullSideBar(false)
    this.listenForTaps()
    this.switchAnim.node.on(ANIMATION_FINISHED, this.listenForTaps, this)
    ui.on(UIModule.event.ON_SEEN, this.onScreenSeen, this)
    ui.on(UIModule.event.ON_CLOSE, this.onScreenClosed, this)
    gameEvent.on(GameEvent.CLOSE_SIDEBAR, this.onHideClicked, this)
    gameEvent.on(GameEvent.NAVIGATION_BAR_SELECTED, this.onTab, this)
    player.on(playerEvent.NAME_UPDATE, this.showName, this)
    player.on(playerEvent.HEAD_UPDATE, this.showHead, this)
    this.showName()
    this.showHead()
    this.pidLabel.SetParams(player.playerData.pid)
  }

  override onClose() {
    this.switchAnim.node.targetOff(this)
  }

  // ---- the drawer

  private onShowClicked() {
    pullSideBar(true)
    this.slide('moveRight')
    app.gameEvent.emit(SideBar.event.SHOW)
  }

  private onHideClicked() {
    if (!SideBarIsShow()) return
    pullSideBar(false)
    this.slide('moveLeft')
    app.gameEvent.emit(SideBar.event.HIDE)
  }

  /** Nobody taps a drawer that moves. */
  private slide(clip: 'moveRight' | 'moveLeft') {
    this.flagBtn.onClick.clear()
    this.backBtn.onClick.clear()
    this.backBtn.node.active = SideBarIsShow()
    this.flagBtn_GuideItem.hasValid = !SideBarIsShow()
    this.inside.active = true
    this.switchAnim.play(clip)
  }

  private listenForTaps() {
    this.flagBtn.onClick.set(SideBarIsShow() ? this.onHideClicked : this.onShowClicked, this)
    this.backBtn.onClick.set(this.onHideClicked, this)
    // Nobody sees what lies in a closed drawer, but drawing it takes time in every frame.
    this.inside.active = SideBarIsShow()
  }

  // ---- when the bar is there

  private onTab(name: string) {
    this.is_show_bar = name === BATTLE_TAB
    this.node.active = this.is_show_bar
  }

  /** It stays for new features that fly into it. */
  private onScreenSeen(group: GroupName, screen: string) {
    if (check_groups.includes(group) && screen !== UIID.previewSystem) this.node.active = false
  }

  /** What is still to come hides it when it is seen, and may never come. */
  private onScreenClosed() {
    const isCovered = check_groups.some(group => app.ui.hasGroupOpen(group))
    if (this.is_show_bar && !isCovered) this.node.active = true
  }

  // ---- what it shows

  private showName() {
    this.nameLabel.text = app.datamodel.Get('Player').playerData.name
  }

  private showHead() {
    this.headIcon.Url = GetHeadIcon(app.datamodel.Get('Player').playerData.head_pic)
  }

  // ---- the ways out of it

  onRecruitClicked() {
    app.ui.Open('Box', UIID.Recruit, false)
  }

  onMailClicked() {
    app.ui.Open('Box', UIID.Mail, false)
  }

  onTaskClicked() {
    app.ui.Open('Box', UIID.TASK_UI, false)
  }

  onRankLiskClicked() {
    OpenRank(RANKING_TYPE.RT_FF)
  }

  onHolyFactoryClicked() {
    app.ui.Open('Box', UIID.MakeHoly, false)
  }

  onFriendClicked() {
    app.ui.Open('Box', UIID.Friend, true)
  }

  onShopClicked() {
    app.ui.Open('Box', UIID.SHOP, false)
  }

  onSettingClicked() {
    app.ui.Open('UserInfo', UIID.SettingView, false)
  }

  onHeadIconClicked() {
    app.ui.Open('Box', UIID.UserInfoBox, true, app.datamodel.Get('Player').playerData.pid)
  }
}
