/*
 * Shows a player's VIP level, a bar towards the next one and what is still missing. It draws once
 * when enabled and again at each change of level or experience, until it is disabled.
 */
import { app, tables } from '@/core/app'
import type { LocalizationLable } from '@/core/localizationLable'
import { View } from '@/engine/component'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { playerEvent } from '@/player/playerEvents'

/** How far the player is on the way to the next VIP level. */
export class VipProgress extends View {
  level!: LocalizationLable
  bar!: ProgressBar
  progress!: LocalizationLable
  /** What is still missing. */
  next!: LocalizationLable

  override onEnable() {
    const player = app.datamodel.Get('Player')
    player.on(playerEvent.VIP_EXP_UPDATE, this.show, this)
    player.on(playerEvent.VIP_LV_UPDATE, this.show, this)
    this.show()
  }

  override onDisable() {
    app.datamodel.Get('Player').targetOff(this)
  }

  private show() {
    const { vip, vexp } = app.datamodel.Get('Player').playerData
    const levels = tables.vip_stencil.getDataMap()
    const base = levels.get(vip)?.count ?? 0
    // `count` is a running total, so progress is measured between two rows. With 100 and 300 and
    // an experience of 150, the bar stands at 50 / 200 = 0.25 and 15 is shown as missing. Without
    // a next row the bar is full.
    const goal = levels.get(vip + 1)?.count
    this.level.SetParams(vip)
    this.next.node.active = goal !== undefined
    if (goal === undefined) {
      this.bar.progress = 1
      return this.progress.SetLangId('pView.MaxLv')
    }
    this.bar.progress = (vexp - base) / (goal - base)
    this.progress.SetLangId('Pubiic.Prog', vexp - base, goal - base)
    this.next.SetParams(vip + 1, Math.floor((goal - vexp) / 10))
  }
}
