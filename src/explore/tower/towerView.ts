/*
 * Shows the floor the player stands on, with its neighbours, and runs its fights and its chest.
 * Opening asks the server for the tower's state, and each refresh event redraws storeys, sheet and
 * lift from the shared `tower_info`. A fight or a chest goes out as a request and comes back as an
 * event of the model, which leads to the replay or the rewards. The drawing helpers read `floor`,
 * which needs `tower_info`, so they run after the check in `on_refresh_tower_info`.
 */
import { type BattleResult, BattleType } from '@/battle/battleResult'
import { ConfigUtil } from '@/config/config'
import { app, tables } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import type { Drop } from '@/net/messages'
import { ReviveType } from '@/player/playerDataModel'
import { playerEvent } from '@/player/playerEvents'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { askFight, watchFight } from '@/ui/fights'
import { GoodItem } from '@/ui/items/goodItem'
import { OpenRank } from '@/ui/openRank'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { RepeatScale } from '@/ui/utils/animations'
import type { Countdown } from '@/ui/widgets/countdown'
import type { List } from '@/ui/widgets/list'
import { CS_GetRewardBox, CS_TowerChallage, CS_TowerInfo } from './messages'
import { TowerDataModel } from './towerDataModel'
import type { TowerFloor } from './towerFloor'

const KEYS_FOR_SALE = 1300404
/** Floors of a block, each with its button in the lift; the chest has one more. */
const BLOCK = 10
const FLOOR_HEIGHT = 372
/** How far the sheet sinks while a chest waits. */
const SUNK = 136
/** How a replay was left that goes on at once. */
const NEXT = 1

/** The skyscraper: floor by floor, with a chest behind every tenth one. */
export class TowerView extends UIView {
  /** From the one below the player on. */
  floors: TowerFloor[] = []
  storeys!: Node
  /** On which the house stands. */
  pavement!: Node
  buttons: Node[] = []
  rewardList!: List
  timesLable!: LocalizationLable
  restore_time!: Countdown
  ff_lable!: LocalizationCurrency
  clouds: Node[] = []
  sheet!: Node
  prizes!: Node
  power!: Node
  fight!: Node
  /** What stands on the sheet when no floor is left. */
  top!: Node
  /** The floor that was shown last. */
  private shown = 0
  /** One tap is enough until the house is shown anew. */
  private isChestTapped = false

  private get tower() {
    return app.datamodel.Get('Tower')
  }

  private get player() {
    return app.datamodel.Get('Player')
  }

  private get floor() {
    // Holds as long as `tower_info` is there. Callers that may run earlier, such as
    // `on_refresh_ff`, test it first.
    return tables.endless_duplication_stencil.get(this.tower.tower_info!.cid)!
  }

  /** Who leaves before the answer still sees what he gets. */
  override onInit() {
    super.onInit()
    this.tower.on(TowerDataModel.event.CHALLAGE_TOWER, this.watch, this)
    this.tower.on(TowerDataModel.event.REWARD_BOX, this.showReward, this)
    for (const cloud of this.clouds) {
      // Both moves are relative and cancel out, so a cloud sways by 26 and never drifts away.
      tween(cloud).by(9, { x: 26 }).by(9, { x: -26 }).repeatForever().start()
    }
  }

  override onOpen() {
    const { event } = TowerDataModel
    // Zero means nothing was shown yet, so the first refresh after opening draws the floor without
    // a ride.
    this.shown = 0
    this.tower.on(event.REFRESH_TOWER_INFO, this.on_refresh_tower_info, this)
    this.tower.on(event.REFRESH_FF, this.on_refresh_ff, this)
    this.player.on(playerEvent.ENDLESS_TIMES, this.showTimes, this)
    this.player.on(playerEvent.RECEIVE_TIME_UPDATE, this.on_refresh_tower_restore_time, this)
    this.showTimes()
    this.on_refresh_tower_restore_time()
    app.net.ask(new CS_TowerInfo())
  }

  // ---- what it shows

  private on_refresh_tower_info() {
    const { tower_info } = this.tower
    if (!tower_info) return
    const { floor } = this
    const { pass, draw } = tower_info
    this.isChestTapped = false
    const rows = tables.endless_duplication_stencil.getDataList()
    // The row is found by identity. With `at` = 4 the storeys show rows 3, 4, 5 and so on, and the
    // second one gets the player's progress. On the first floor storey 0 asks for row -1 and gets
    // undefined, and the pavement shows instead.
    const at = rows.indexOf(floor)
    this.floors.forEach((storey, i) => {
      storey.show(rows[at + i - 1], i === 1 ? { pass, draw } : undefined)
    })
    this.pavement.active = at === 0
    // Rides only when the floor went up since the last drawing: from 12 to 13 it does, while a
    // second refresh on 13 leaves the storeys where they are. `shown` must be updated after this
    // test.
    if (this.shown && this.shown < floor.floorCount) this.rise()
    this.shown = floor.floorCount
    this.showSheet(pass === 1, draw === 1)
    this.refresh_floor(pass === 1)
    this.on_refresh_ff()
    this.on_refresh_tower_restore_time()
  }

  /** The lift goes up by a floor. */
  private rise() {
    // The storeys already hold the new floors, so they start one floor height off and slide home
    // to 0. An older ride is stopped first, or two tweens would pull at the same `y`.
    Tween.stopAll(this.storeys)
    this.storeys.y = FLOOR_HEIGHT
    tween(this.storeys).to(0.6, { y: 0 }, { easing: 'sineInOut' }).unTimeScale().start()
  }

  /**
   * A beaten floor hides the fight button and lets the sheet sink. An opened chest swaps prizes
   * and power for `top`.
   */
  private showSheet(isBeaten: boolean, isOpen: boolean) {
    const { guardsdropIds } = tables.duplication_stencil.get(this.floor.dupcid)!
    this.rewardList.fill(GoodItem, ConfigUtil.get_drop_items(guardsdropIds))
    for (const part of [this.prizes, this.power]) part.active = !isOpen
    this.top.active = isOpen
    this.fight.active = !isBeaten
    tween(this.sheet)
      .to(0.3, { y: isBeaten ? -SUNK : 0 }, { easing: 'quadOut' })
      .start()
  }

  /** The lift's buttons: the floor where it stops pulses. */
  private refresh_floor(isBeaten: boolean) {
    const { floor } = this.floor
    // The button after the tenth is the chest: floor 10 unbeaten lights button 10, floor 10 beaten
    // lights button 11, and floor 7 lights button 7 either way.
    const now = floor === BLOCK && isBeaten ? BLOCK + 1 : floor
    this.buttons.forEach((button, i) => {
      const isNow = i + 1 === now
      button.getChildByName('on')!.active = isNow
      // A pulse that is stopped halfway leaves its scale behind, so the scale is set back before
      // the current button starts anew.
      Tween.stopAll(button)
      button.scale = 1
      if (isNow) RepeatScale(button, 1, 1.14)
    })
  }

  private on_refresh_ff() {
    // `tower_info` is tested before `floor` is read. Without an entry for this floor the label
    // keeps what it showed.
    const ff = this.tower.tower_info && this.tower.ff_data.get(this.floor.dupcid)
    if (ff) this.ff_lable.SetFF(ff)
  }

  private showTimes() {
    this.timesLable.SetLangId('empty', this.player.playerData.endless_times)
  }

  /**
   * Also listens to an event that names the kind of revival; kinds other than these two leave the
   * clock alone. Direct calls pass nothing and count as `INIT`.
   */
  private on_refresh_tower_restore_time(kind = ReviveType.INIT) {
    if (kind !== ReviveType.INIT && kind !== ReviveType.ENDLESS_TIMES) return
    const { player, restore_time } = this
    const isComing = player.get_receive_time_countdown(ReviveType.ENDLESS_TIMES) > 0
    restore_time.node.active = isComing
    if (!isComing) return restore_time.stop()
    // When the time is up, this runs again, which hides the clock or starts the next wait, and the
    // tower is asked for anew.
    restore_time.until(player.get_receive_time(ReviveType.ENDLESS_TIMES), () => {
      this.on_refresh_tower_restore_time()
      app.net.ask(new CS_TowerInfo())
    })
  }

  // ---- what the player does

  onClick_Challage() {
    if (this.player.playerData.endless_times > 0) askFight(new CS_TowerChallage())
    else this.onClick_Buy_endless_times()
  }

  onClick_Buy_endless_times() {
    app.ui.Open('FloatBox', UIID.PurchaseBox, false, KEYS_FOR_SALE)
  }

  onTowerRankClicked() {
    OpenRank(RANKING_TYPE.RT_TOWER)
  }

  onClick_Chest() {
    // `draw` tells that the chest is already open, and the flag bridges the time until the next
    // refresh, so a quick second tap sends no second request.
    if (this.isChestTapped || this.tower.tower_info?.draw) return
    this.isChestTapped = true
    app.net.ask(new CS_GetRewardBox())
  }

  /**
   * The floor comes with the event, so background and title belong to the fight that was fought.
   * `chestWaits` is worked out before the await and stays the same however long the replay runs.
   */
  private async watch(floorId: number, result: BattleResult) {
    const { dupcid } = tables.endless_duplication_stencil.get(floorId)!
    const { background, name } = tables.duplication_stencil.get(dupcid)!
    const { pass, draw } = this.tower.tower_info!
    const chestWaits = pass === 1 && draw === 0
    const way = await watchFight(result, {
      background: `Battle/texture/${background}`,
      title: name ?? undefined,
      battleType: chestWaits ? BattleType.DEFAULT : BattleType.TOWER,
    })
    this.on_refresh_tower_info()
    // The next fight returns here through the same event, so fights follow one another until a
    // replay is left in another way or a chest waits.
    if (way === NEXT && !chestWaits) askFight(new CS_TowerChallage())
  }

  private showReward(drop: Drop[]) {
    showRewards(drop)
  }
}
