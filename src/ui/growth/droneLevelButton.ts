/*
 * Fits the shared growth button to the player's drone. Plan, level and attribute gains are read
 * from the Drone data model. The base class chooses on a tap between asking the server for levels,
 * opening the breakthrough box and showing what is lacking.
 */
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { LocalizationParams } from '@/core/localization'
import { UpgradeType } from '@/partner/upgrade/upgradeType'
import type { AttributeData } from '@/player/attributes'
import { DroneEvent, DronesDataModel } from '@/player/drone/dronesDataModel'
import { CS_DRONE_LVUP } from '@/player/drone/messages'
import type { ItemConfig } from '@/ui/items/goodsRecord'
import { UIID } from '@/ui/uiid'
import { LevelButton } from './levelButton'

/** Makes the drone stronger. */
export class DroneLevelButton extends LevelButton {
  private get drones() {
    return app.datamodel.Get('Drone')
  }

  get level() {
    return this.drones.GetDroneLv()
  }

  protected get topLevel() {
    return DronesDataModel.MAX_DRONE_LV
  }

  override onEnable() {
    // Both events redraw the button, since a breakthrough changes the next step too.
    for (const event of [DroneEvent.LV_UP, DroneEvent.LV_BREAK]) this.drones.on(event, this.refresh, this)
    super.onEnable()
  }

  override onDisable() {
    super.onDisable()
    this.drones.targetOff(this)
  }

  protected plan() {
    return this.drones.GetNextCanLevelUp()
  }

  protected breakThrough() {
    const { section } = this.drones.GetDrone()
    app.ui.Open('RewardBox', UIID.ATT_UPGRADE_BOX, false, { section, upType: UpgradeType.UT_DRONE_BREAKUP })
  }

  protected levelUp(levels: number, done: (gains: AttributeData[] | null) => void) {
    // Worked out before asking, because `this.level` may have moved on when the answer comes.
    // Going from 4 to 6 gives the values at 6 compared with those at 4.
    const before = this.drones.GetPlayerLvAttributeData(this.level)
    app.net.ask(
      new CS_DRONE_LVUP(levels),
      ({ lv }) => done(this.drones.GetAttributeDiff(before, this.drones.GetPlayerLvAttributeData(lv))),
      () => done(null),
    )
  }

  protected lacks({ name }: ItemConfig) {
    const text = app.localization.get_text('Public.NotEnoughItem', new LocalizationParams(name))
    app.gameEvent.emit(GameEvent.TIPS, text)
  }
}
