import type { Battle } from '@/battle/battle'
import { BattleEvent } from '@/battle/battleEvent'
import type { Backdrop } from '@/battle/field/backdrop'
import { LOST } from '@/battle/rules/round'
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { View } from '@/engine/component'
import { BEFORE_UPDATE, director } from '@/engine/director'
import { instantiate, type Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import { ExploreMapDataModel } from '@/explore/map/exploreMapDataModel'
import { partnerEvent } from '@/partner/partnerEvents'
import { BATTLE_TAB } from '@/player/bars/navigationBarView'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { CASH_LESSON, GuideEvent } from '@/ui/guide/guideEvent'
import { isCovered } from '@/ui/sight/free'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { tip } from '@/ui/utils/tip'
import { vehicleEvent } from '@/vehicle/vehicleEvents'
import { push_battle_gift } from './firstChargeOffer'

const squadChanges = [partnerEvent.FormationUpdate, partnerEvent.SkinWear]
const assistChanges = [
  vehicleEvent.VE_SKILL_EQUIPED,
  vehicleEvent.VE_SKILL_REMOVE,
  vehicleEvent.VE_SKILL_LVUP,
]

/** The game's home: the squad fights on it by itself, and every feature is near. */
export class BattleView extends UIView {
  override isRecovery = false
  BattlePrefab!: Layout
  background!: Backdrop
  battle_point!: Node
  /** Leads to the part of the story that waits on the map. */
  guideExplore!: Node
  private battle: Battle | null = null
  private isHome = true

  override onOpen() {
    const { datamodel, gameEvent } = app
    datamodel.Get('MainLine').on(MainLineDataModel.event.REFRESH_MAIN_LINE_INFO, this.on_refresh_dup, this)
    datamodel.Get('ExploreMap').on(ExploreMapDataModel.event.FINISH_EVENT_POINT, this.showStory, this)
    gameEvent.on(GameEvent.NAVIGATION_BAR_SELECTED, this.onTab, this)
    for (const event of squadChanges) datamodel.Get('Partner').on(event, this.onSquadChanged, this)
    for (const event of assistChanges) datamodel.Get('BaseVehicle').on(event, this.onSquadChanged, this)
    // The opening alone fills a frame.
    director.once(BEFORE_UPDATE, this.on_refresh_dup, this)
  }

  override onClose() {
    director.targetOff(this)
    this.battle?.release()
  }

  onClick_guideExpore() {
    app.ui.Open('Box', UIID.EXPLORE_MAP, true)
  }

  private onTab(name: string) {
    this.isHome = name === BATTLE_TAB
    this.update()
  }

  /** The squad fights on behind the pages of other tabs. It stays in sight until such a page is there. */
  override update() {
    this.battle_point.isUnseen = !this.isHome && app.ui.getGroup('UI')!.isSeen
  }

  private showStory() {
    this.guideExplore.active = app.datamodel.Get('ExploreMap').check_open_guide() === 1
  }

  private on_refresh_dup() {
    const stage = tables.main_dup.find(app.datamodel.Get('MainLine').dup_cid)
    this.showStory()
    if (!stage) return
    this.background.Url = stage.background
    this.reloadBattle()
  }

  /** The server may confirm it only after the last screen closed, at which the battle looks by itself. */
  private onSquadChanged() {
    const hasBegun = !!this.battle?.team1.size
    if (hasBegun && !isCovered('Background')) this.battle!.checkLineup()
  }

  /** The stage begins anew. */
  private reloadBattle() {
    const isFirst = !this.battle
    this.battle?.release()
    this.march(false)
    const node = instantiate(this.BattlePrefab)
    this.battle_point.addChild(node)
    node.on(BattleEvent.RESULT, this.on_battle_result, this)
    node.on(BattleEvent.UPDATE_LINEUP, this.reloadBattle, this)
    node.on(BattleEvent.MARCH, this.march, this)
    this.battle = node.getComponent(View) as Battle
    // The first one is made while everything else is: its squad comes a frame later.
    if (isFirst) director.once(BEFORE_UPDATE, this.battle.Show, this.battle)
    else this.battle.Show()
  }

  /** A won stage is reported by the battle; the server's answer brings the next one. */
  private on_battle_result(result: number) {
    if (result !== LOST) return
    this.reloadBattle()
    if (!isCovered('Background')) tip('battleUI001.lost')
    app.gameEvent.emit(GuideEvent.LOST)
    app.gameEvent.emit(GuideEvent.TRIGGER, CASH_LESSON)
    push_battle_gift()
  }

  private march(isRunning: boolean) {
    this.background.isPassing = isRunning
  }
}
