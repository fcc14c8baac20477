/*
 * Shows one safe and offers what suits its holder: occupying, attacking, claiming or giving up.
 * Show asks the server and draws the answer, which stays in occupiedInfo for the buttons and the
 * price. While the panel is open it listens to the camp model and asks again when the player's own
 * safe is gone from there. Answers and callbacks that may come late compare camp_pid first, so
 * that they don't touch a safe opened in the meantime.
 */
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import { MsgStyle } from '@/core/gameEvent'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import { GoodItem } from '@/ui/items/goodItem'
import { MessageBox } from '@/ui/overlays/messageBox'
import { GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { Countdown } from '@/ui/widgets/countdown'
import type { List } from '@/ui/widgets/list'
import { CampDataModel } from './campDataModel'
import { CampPanel } from './campPanel'
import type { Guards } from './guards'
import { CS_GiveUpBox, CS_OccupiedInfo, type SC_OccupiedInfo } from './messages'
import { receive } from './receive'

const MINE = '#4e8a3c'
const THEIRS = '#b8402f'

/** The safe of a camp: what may be in it, who guards it, and what the player can do about it. */
export class CampBoxChallageComponent extends CampPanel {
  boxName!: LocalizationLable
  safe!: LoadSpriteAtlas
  rewardList!: List
  guards!: Guards
  TimeBar!: Node
  time!: Countdown
  unguarded!: Node
  // What can be done about a safe of nobody, of the player, and of somebody else.
  free!: Node
  own!: Node
  taken!: Node
  early!: Node
  claim!: Node
  price!: LocalizationCurrency
  /**
   * Whose camp is shown. Set before the answer arrives, so it also serves to recognise late
   * callbacks.
   */
  private camp_pid = 0
  private isBack = true
  private occupiedInfo?: SC_OccupiedInfo
  /**
   * The price last drawn, which update compares with the current one.
   */
  private shownPrice = 0

  /** With `isBack` the way back leads to the scouting list. */
  Show(camp_pid: number, isBack = true) {
    Object.assign(this, { camp_pid, isBack })
    app.net.ask(new CS_OccupiedInfo(camp_pid), info => {
      // The screen may have closed while the answer was on its way.
      if (!this.screen.isRunning) return
      this.node.active = true
      this.draw(info)
      // Show may run again without Hide, and a second listener would ask twice for each change.
      this.camp.targetOff(this)
      this.camp.on(CampDataModel.event.REFRESH_CAMP_INFO, this.checkHolder, this)
    })
  }

  override Hide() {
    this.camp.targetOff(this)
    this.time.stop()
    super.Hide()
  }

  /** Somebody may have taken the player's safe while he looks at it. */
  private checkHolder() {
    // The buttons still say that the safe is the player's, but the model no longer lists it.
    const isLost = this.own.active && !this.camp.holds(this.camp_pid)
    if (!isLost) return
    const { camp_pid } = this
    app.net.ask(new CS_OccupiedInfo(camp_pid), info => {
      if (this.node.active && camp_pid === this.camp_pid) this.draw(info)
    })
  }

  Back() {
    this.Hide()
    if (this.isBack) this.screen.campFriend.Show()
  }

  private draw(info: SC_OccupiedInfo) {
    const { cid, pvo, camp_box_open } = info
    const { name, icon, dropId } = tables.camp_box.get(cid)!
    // Without a guard the left side is undefined, so a free safe never counts as the player's own.
    const isOwn = pvo?.pid === app.datamodel.Get('Player').playerData.pid
    this.occupiedInfo = info
    this.boxName.SetLangId(name)
    this.safe.Url = icon
    this.rewardList.fill(GoodItem, ConfigUtil.get_drop_items([dropId]))
    this.unguarded.active = this.free.active = !pvo
    this.guards.node.active = this.TimeBar.active = !!pvo
    this.own.active = isOwn
    this.taken.active = !!pvo && !isOwn
    // Must come before the early return, or the countdown of a safe shown earlier would run on
    // over a free one.
    this.time.stop()
    if (!pvo) return
    this.guards.show(pvo)
    this.time.getComponent(LocalizationLable)!.lable!.fill = isOwn ? MINE : THEIRS
    // At the end the bar goes, and the price is worked out anew so that claiming replaces paying.
    this.time.until(camp_box_open, () => {
      this.TimeBar.active = false
      this.showPrice()
    })
    this.showPrice()
  }

  override update() {
    // The price depends on the clock and falls without any message. Comparing it first avoids
    // setting the same label again and again.
    if (this.own.active && this.priceNow !== this.shownPrice) this.showPrice()
  }

  private get priceNow() {
    return this.camp.get_occupied_money(this.occupiedInfo!.camp_box_open)
  }

  /**
   * Exactly one of the two buttons is visible: at a price of 20 the early one, at 0 the claim.
   */
  private showPrice() {
    const price = this.priceNow
    this.shownPrice = price
    this.early.active = price > 0
    this.claim.active = price <= 0
    this.price.SetGoodNumber(price)
  }

  onClick_occupy() {
    const info = this.occupiedInfo
    if (!info) return
    // A guarded safe whose time has passed can't be taken any more. Next comes the rule of one box
    // per kind, and only then does the line-up open, on top of this panel.
    if (info.pvo && info.camp_box_open <= GetServerTime()) tip('该宝箱已被占领')
    else if (this.camp.check_box(info.cid)) tip('当前已占领过同类型的箱子')
    else this.screen.campLineComponent.Show(info)
  }

  onClick_receive() {
    const { camp_pid } = this
    // The camp is remembered now, since the player may have moved on when the reward arrives.
    receive(camp_pid, this.occupiedInfo!.cid, this.priceNow, () => this.leave(camp_pid))
  }

  onClick_giveup() {
    const { camp_pid } = this
    const leave = () => this.leave(camp_pid)
    // The same callback is given twice, so the panel is left whichever of them is called.
    const yesCB = () => app.net.ask(new CS_GiveUpBox(camp_pid), leave, leave)
    MessageBox({ style: MsgStyle.YES_NO, yesCB }, 'CampView.MsgBox.确认放弃该奖励')
  }

  /** The safe is done with, unless the player looks at something else by now. */
  private leave(camp_pid: number) {
    if (this.node.active && camp_pid === this.camp_pid) this.Back()
  }
}
