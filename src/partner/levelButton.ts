/*
 * Ties the shared level button to one partner, handed over by `setPartner`. The partner model
 * plans the next step; this class names the limit that blocks it and sends the request or opens
 * the breakthrough box. While enabled it refreshes on breakthroughs of partners and on level gains
 * of the drone, since both can move the limit.
 */
import type { TableRecord } from '@/config/schema'
import { app } from '@/core/app'
import type { AttributeData } from '@/player/attributes'
import { DroneEvent } from '@/player/drone/dronesDataModel'
import type { UpLevelInfo } from '@/player/levelPlan'
import { LevelButton } from '@/ui/growth/levelButton'
import type { ItemConfig } from '@/ui/items/goodsRecord'
import { UIID } from '@/ui/uiid'
import { GetLvUpAttChange, GetStarConfig } from './growthRules'
import { CS_UpdateLevel } from './messages'
import type { PartnerData } from './partnerData'
import { PartnerDataModel } from './partnerDataModel'
import { partnerEvent } from './partnerEvents'
import { UpgradeType } from './upgrade/upgradeType'

/** Makes a partner stronger. Nobody may outgrow the drone, nor the level that his stars allow. */
export class PartnerLevelButton extends LevelButton {
  private partner: PartnerData | null = null

  setPartner(partner: PartnerData) {
    this.partner = partner
    this.refresh()
  }

  get level() {
    return this.partner!.lv
  }

  protected get topLevel() {
    return PartnerDataModel.MAX_PARTNER_LV
  }

  override onEnable() {
    app.datamodel.Get('Partner').on(partnerEvent.BreakLvUp, this.refresh, this)
    app.datamodel.Get('Drone').on(DroneEvent.LV_UP, this.refresh, this)
    super.onEnable()
  }

  override onDisable() {
    super.onDisable()
    app.datamodel.Get('Partner').targetOff(this)
    app.datamodel.Get('Drone').targetOff(this)
  }

  /**
   * Events can arrive before `setPartner`, and the getters below dereference the partner, so
   * nothing is drawn until there is one.
   */
  override refresh() {
    if (this.partner) super.refresh()
  }

  protected plan() {
    return app.datamodel.Get('Partner').GetNextCanLevelUp(this.partner!)
  }

  /**
   * At equal levels the section decides: a partner at level 20, section 2 is level with a drone at
   * 20, section 2, but at section 1 he may still break through.
   */
  protected get isAsFarAsDrone() {
    const { lv, section } = this.partner!
    const drone = app.datamodel.Get('Drone').GetDrone()
    return lv === drone.lv && section >= drone.section
  }

  /**
   * A due breakthrough lifts the star limit only; the drone's limit still holds. Null means that
   * nothing blocks the step.
   */
  protected override limitOf({ isNeedBreakLv }: UpLevelInfo) {
    if (this.level === GetStarConfig(this.partner!)?.starlimit && !isNeedBreakLv) return 'pView.StarLimit'
    return this.isAsFarAsDrone ? 'pView.DroneLvLimit' : null
  }

  protected breakThrough() {
    const { id } = this.partner!
    app.ui.Open('RewardBox', UIID.ATT_UPGRADE_BOX, false, {
      partnerID: id,
      upType: UpgradeType.UT_BREAKTHOUGH,
    })
  }

  protected levelUp(levels: number, done: (gains: AttributeData[] | null) => void) {
    const { id, quality } = this.partner!
    app.net.ask(
      new CS_UpdateLevel(id, levels),
      () => done(this.partner?.id === id ? GetLvUpAttChange(quality, levels) : null),
      () => done(null),
    )
  }

  protected lacks(item: ItemConfig) {
    app.ui.Open('FloatBox', UIID.GoodsComeFromView, false, item as TableRecord<'currency'>)
  }
}
