/*
 * Draws the camp screen from the camp and player models and passes touches on to its panels.
 * onOpen subscribes first, then asks for fresh camp data and paints whatever the models already
 * hold; later events repaint the parts they concern. Safes are paired with rows of camp_box by
 * index, neighbours with seats by pos. A touch handler climbs from the touched node to its
 * SafeSlot or CampSeat and reads there whom or what to open.
 */
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Touch } from '@/engine/touch'
import { ReviveType } from '@/player/playerDataModel'
import { playerEvent } from '@/player/playerEvents'
import { afterFight } from '@/ui/fights'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { GetHeadIcon } from '@/ui/utils/heads'
import { tip } from '@/ui/utils/tip'
import type { Countdown } from '@/ui/widgets/countdown'
import type { CampBoxChallageComponent } from './campBoxPanel'
import type { CampChallageComponent } from './campChallengePanel'
import { CampDataModel } from './campDataModel'
import type { CampFriendComponent } from './campFriendPanel'
import type { CampLineComponent } from './campLinePanel'
import type { CampLogComponent, CampLogInfoBoxComponent } from './campLogPanels'
import { CampSeat } from './campSeat'
import { receive } from './receive'
import { SafeSlot } from './safeSlot'

const ENERGY_GOODS = 1300408

/** The player's fire with the safes that he holds, and who camps around him. */
export class CampView extends UIView {
  energy!: LocalizationCurrency
  restoreBar!: Node
  restore_time!: Countdown
  playerName!: LocalizationLable
  playerHead!: LoadSpriteAtlas
  ff!: LocalizationCurrency
  /** One for each kind. */
  boxRoot: SafeSlot[] = []
  seats: CampSeat[] = []
  tips!: Node
  /** Neighbours beaten, and one for each kind: whether the player holds one. */
  Boxlist: LocalizationCurrency[] = []
  campFriend!: CampFriendComponent
  campBoxChallageComponent!: CampBoxChallageComponent
  campLineComponent!: CampLineComponent
  campChallageComponent!: CampChallageComponent
  campLogComponent!: CampLogComponent
  campLogInfoBoxComponent!: CampLogInfoBoxComponent

  private get camp() {
    return app.datamodel.Get('camp')
  }

  private get player() {
    return app.datamodel.Get('Player')
  }

  override onOpen() {
    const { name, head_pic, ff } = this.player.playerData
    const refresh = () => afterFight(this.on_refresh_camp_info, this)
    this.camp.on(CampDataModel.event.REFRESH_CAMP_INFO, refresh, this)
    this.player.on(playerEvent.ENERGY_UPDATE, this.on_energy_update, this)
    this.player.on(playerEvent.RECEIVE_TIME_UPDATE, this.on_refresh_restore_time, this)
    app.reddot.on(RedDotConfig.CampRoot(), this.showBadges, this)
    // Comes after the subscriptions, so that an event raised during this call is not missed.
    this.camp.RefreshCampInfo()
    this.playerName.SetLangId('empty', name)
    this.playerHead.Url = GetHeadIcon(head_pic)
    this.ff.SetFF(ff)
    this.on_energy_update()
    this.on_refresh_restore_time(ReviveType.INIT)
    // campInfo may still be undefined here. Then the seats are hidden, the safes get no box and
    // the counter reads 0 of 0 until a refresh event repaints them.
    this.on_refresh_camp_info()
  }

  private showBadges() {
    for (const slot of this.boxRoot) slot.showBadge()
  }

  private on_energy_update() {
    this.energy.SetCurrencyNum(this.player.playerData.energy)
  }

  private on_refresh_restore_time(kind: ReviveType) {
    if (kind !== ReviveType.INIT && kind !== ReviveType.ENERGY) return
    const left = this.player.get_receive_time_countdown(ReviveType.ENERGY)
    // Stops the earlier countdown before the return below; otherwise it would run on, with its
    // callback, when nothing is left to wait for.
    this.restore_time.stop()
    this.restoreBar.active = left > 0
    if (left <= 0) return
    this.restore_time.until(this.player.get_receive_time(ReviveType.ENERGY), () => {
      this.restoreBar.active = false
      // The next one is on its way.
      this.player.get_receive_time_countdown(ReviveType.ENERGY)
    })
  }

  private on_refresh_camp_info() {
    const { campInfo } = this.camp
    const held = campInfo?.camp_box ?? []
    // Row order decides the place, so boxRoot needs a slot for each row and Boxlist one more, its
    // entry 0 being the neighbours' counter. Row 2 fills boxRoot[2] and Boxlist[3], with 1 of 1 if
    // a held box has its id and 0 of 1 if not.
    tables.camp_box.getDataList().forEach((kind, i) => {
      const box = held.find(({ cid }) => cid === kind.id)
      this.boxRoot[i].show(kind, box)
      this.Boxlist[i + 1].SetProgressNumber(box ? 1 : 0, 1)
    })
    this.seats.forEach((seat, i) => {
      // Looks for pos, not for the order in camp_node: with nobody at pos 3, seat 3 is hidden and
      // seat 4 keeps its own neighbour.
      seat.show(campInfo?.camp_node.find(({ pos }) => pos === i))
    })
    // held is also empty while campInfo is undefined, so the first test keeps the hint from
    // showing before the data is there.
    this.tips.active = !!campInfo && !held.length
    this.Boxlist[0].SetProgressNumber(campInfo?.camp_node_win_amount ?? 0, campInfo?.camp_node_amount ?? 0)
  }

  onSafe({ target }: Touch) {
    const { held, isOpen } = target!.getComponentInParent(SafeSlot)!
    if (!held) tip('CampView.NoBox.Tips')
    else if (isOpen) receive(held.camp_pid, held.cid)
    else this.campBoxChallageComponent.Show(held.camp_pid, false)
  }

  onSeat({ target }: Touch) {
    // player is set here because CampSeat.show deactivates the node of a seat without one, which
    // leaves nothing to touch.
    this.campChallageComponent.Show(target!.getComponentInParent(CampSeat)!.player!.pid)
  }

  onClick_Explore() {
    app.reddot.setValue(RedDotConfig.CampBoxExplore(), 0)
    this.campFriend.Show()
  }

  onClick_Log() {
    this.campLogComponent.Show()
  }

  onClick_MakeHoly() {
    app.ui.Open('Box', UIID.MakeHoly, true)
  }

  onClick_Buy() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, ENERGY_GOODS)
  }
}
