import { Feature } from '@/config/feature'
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { BATTLE_TAB } from '@/player/bars/navigationBarView'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { surprise } from '@/ui/strayTaps'
import { systemOpen } from '@/ui/systemOpen'
import { UIID } from '@/ui/uiid'
import { UIModule } from '@/ui/uiModule'
import { askForCamp } from './requests'

/** Announces what a newly reached stage opens, as soon as the player looks at the battle. */
export class NewStage {
  /** Stages whose features are still to be announced. */
  private waitCheckSystems: number[] = []
  private tab = BATTLE_TAB

  start() {
    app.datamodel.Get('MainLine').on(MainLineDataModel.event.NEXT_MAIN_LINE, this.on_next_main_line, this)
    app.ui.on(UIModule.event.ON_CLOSE, this.on_close_ui, this)
    app.gameEvent.on(GameEvent.NAVIGATION_BAR_SELECTED, this.on_navigation_bar, this)
  }

  stop() {
    app.datamodel.Get('MainLine').targetOff(this)
    app.ui.targetOff(this)
    app.gameEvent.targetOff(this)
  }

  private get isBattleInFront() {
    return this.tab === BATTLE_TAB && !app.ui.hasGroupOpen('Box')
  }

  private on_next_main_line() {
    const stage = app.datamodel.Get('MainLine').dup_cid
    const isReplaying = app.ui.IsOpen('Battle', UIID.BATTLE)
    if (isReplaying || !this.isBattleInFront) this.waitCheckSystems.push(stage)
    else this.preview(stage)
    if (isReplaying) return
    askForCamp()
    this.offerFirstCharge(stage)
  }

  private on_navigation_bar(tab: string) {
    this.tab = tab
    if (tab === BATTLE_TAB) this.preview(this.waitCheckSystems.shift())
  }

  private on_close_ui() {
    if (this.isBattleInFront) this.preview(this.waitCheckSystems.shift())
  }

  private preview(stage?: number) {
    if (!stage) return
    const features = systemOpen.getPreviewSystem(stage)
    if (features.length) surprise('FloatBox', UIID.previewSystem, true, features)
  }

  private offerFirstCharge(stage: number) {
    const player = app.datamodel.Get('Player')
    const row = tables.system_open_limit.get(Feature.FIRST_CHARGE)
    if (row?.openlimit[1] !== stage || !player.checkFirstOpen()) return
    surprise('Box', UIID.FirstCharge, true, player.getFirstChargeId())
  }
}
