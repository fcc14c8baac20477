/*
 * Paints the sign of each mode and keeps it current while the view is open. Opening gives the
 * items their rows, subscribes, and then asks the server for ranks. A ranking event, a badge
 * change or a new stage sends every item through its painter in modes, while a closed view or
 * MsgID_ZeroUpdate just asks for the ranks again.
 */
import { app, tables } from '@/core/app'
import type { Touch } from '@/engine/touch'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { CS_UpdateMyRank, RANKING_TYPE } from '@/social/ranking/messages'
import { RankingDataModel } from '@/social/ranking/rankingDataModel'
import { Jump } from '@/ui/jump'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIModule } from '@/ui/uiModule'
import { UIView } from '@/ui/uiView'
import { popIn } from '@/ui/widgets/motions'
import { ExploreItem } from './exploreItem'
import { modes } from './modes'

const { REFRESH_MAIN_LINE_INFO } = MainLineDataModel.event

/** The land of all modes: each place tells how the player stands there, and a tap leads to it. */
export class ExploreListView extends UIView {
  exploreList: ExploreItem[] = []

  override onOpen() {
    const ranking = app.datamodel.Get('Ranking')
    // Must come before the listeners: they read jumpId, which needs the row set here.
    this.showSigns()
    this.exploreList.forEach((item, i) => {
      popIn(item.node, 0.05 * i)
    })
    app.datamodel.Get('MainLine').on(REFRESH_MAIN_LINE_INFO, this.onStage, this)
    ranking.on(RankingDataModel.event.REFRESH_MYRANK, this.on_refresh_myrank, this)
    for (const path of [RedDotConfig.ExploreTower(), RedDotConfig.ArenaLocal(), RedDotConfig.WorldBoss()]) {
      app.reddot.on(path, this.on_refresh_myrank, this)
    }
    // Who comes back from a mode stands elsewhere.
    app.ui.on(UIModule.event.ON_CLOSE, this.askForRanks, this)
    app.net.hear(MsgID_ZeroUpdate, this.askForRanks, this)
    this.askForRanks()
  }

  private showSigns() {
    this.exploreList.forEach((item, i) => {
      // Table ids start at 1, so item 0 shows row 1, and the order of exploreList has to match the
      // table.
      item.show(tables.duplication_root_cfg.get(i + 1)!)
    })
  }

  /** The squad fights on meanwhile, and may open a mode. */
  private onStage() {
    this.showSigns()
    // Showing a row switches its badge and glow off, so the painters have to run afterwards to
    // bring them back.
    this.on_refresh_myrank()
  }

  private askForRanks() {
    const { RT_TOWER, RT_WORLD_BOSS } = RANKING_TYPE
    app.net.ask(new CS_UpdateMyRank([RT_TOWER, RT_WORLD_BOSS]))
  }

  private on_refresh_myrank() {
    for (const item of this.exploreList) modes[item.jumpId]?.(item)
  }

  onExploreItemSelected({ target }: Touch) {
    Jump.JumpTo(target!.getComponentInParent(ExploreItem)!.jumpId)
  }
}
