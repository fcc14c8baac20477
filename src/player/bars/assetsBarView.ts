import { Shortcut } from '@/config/shortcut'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { tween } from '@/engine/tween'
import { DroneEvent } from '@/player/drone/dronesDataModel'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { playerEvent } from '@/player/playerEvents'
import type { ItemAssetBarComp } from '@/ui/items/itemAssetBar'
import { Jump } from '@/ui/jump'
import { UIID } from '@/ui/uiid'
import { UIModule } from '@/ui/uiModule'
import { UIView } from '@/ui/uiView'
import { GetHeadIcon } from '@/ui/utils/heads'
import { bounce } from '@/ui/widgets/motions'
import { BATTLE_TAB } from './navigationBarView'

/** Pages leave the card less room than the battle does. */
const SMALL_CARD = 0.78

/** Who the player is and what he can spend, above the screens of the city. */
export class AssetsBarView extends UIView {
  /** Lies behind the bar while a page is open below it. */
  band!: Node
  /** Portrait, name and level. */
  card!: Node
  name_lable!: Label
  headIcon!: LoadSpriteAtlas
  level!: LocalizationLable
  /** The amount of cash. */
  jitui!: ItemAssetBarComp
  /** Coins that fell on the current stage. */
  coinTips!: Node
  coinCount!: LocalizationCurrency

  override onOpen() {
    const { datamodel, ui, gameEvent } = app
    const player = datamodel.Get('Player')
    const drone = datamodel.Get('Drone')
    player.on(playerEvent.NAME_UPDATE, this.showName, this)
    player.on(playerEvent.HEAD_UPDATE, this.showHead, this)
    for (const event of [DroneEvent.INIT, DroneEvent.LV_UP]) drone.on(event, this.showLevel, this)
    datamodel.Get('MainLine').on(MainLineDataModel.event.REFRESH_DROP, this.on_refresh_drop, this)
    gameEvent.on(GameEvent.NAVIGATION_BAR_SELECTED, this.onTab, this)
    gameEvent.on(GameEvent.COIN_LANDED, this.onCoinLanded, this)
    ui.on(UIModule.event.ON_SEEN, this.onScreenSeen, this)
    ui.on(UIModule.event.ON_CLOSE, this.onScreenClosed, this)
    this.showName()
    this.showHead()
    this.showLevel()
    this.on_refresh_drop()
  }

  // ---- taps

  addCash() {
    Jump.JumpTo(Shortcut.CASH_MACHINE)
  }

  /** Opens nothing where the platform takes no payments. */
  addGold() {
    app.ui.Open('Box', UIID.ChargeMoneyView, false)
  }

  onHeadClicked() {
    app.ui.Open('UserInfo', UIID.UserInfoBox, true, this.role.pid)
  }

  // ---- what it shows

  private get role() {
    return app.datamodel.Get('Player').playerData
  }

  private showName() {
    this.name_lable.text = this.role.name
  }

  private showHead() {
    this.headIcon.Url = GetHeadIcon(this.role.head_pic)
  }

  private showLevel() {
    this.level.SetParams(app.datamodel.Get('Drone').GetDroneLv())
  }

  private on_refresh_drop() {
    const coins = app.datamodel.Get('MainLine').drop_coin_num
    // Pages begin where it hangs.
    this.coinTips.active = coins > 0 && !this.band.active
    this.coinCount.SetAttVal(coins)
  }

  /** The purse takes it with a start, where the coin is seen. */
  private onCoinLanded() {
    if (this.band.active) return
    bounce(this.jitui.icon!.node)
  }

  private onTab(name: string) {
    const isPage = name !== BATTLE_TAB
    this.band.active = isPage
    this.on_refresh_drop()
    tween(this.card)
      .to(0.12, { scale: isPage ? SMALL_CARD : 1 })
      .unTimeScale()
      .start()
  }

  /** The map has a bar of its own. */
  private onScreenSeen(_group: string, path: string) {
    if (path === UIID.EXPLORE_MAP) this.node.active = false
  }

  private onScreenClosed(_group: string, path: string) {
    if (path === UIID.EXPLORE_MAP) this.node.active = true
  }
}
