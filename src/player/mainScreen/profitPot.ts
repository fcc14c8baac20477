/*
 * Shows how long idle profit has gathered, as a picture in five steps, a time and a mark when
 * full. It looks at the profit data once a second while enabled; a tap opens the box for it.
 */
import { app } from '@/core/app'
import { formatTime, MINUTE } from '@/core/dates'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { Sprite } from '@/engine/pictures/sprite'
import { UIID } from '@/ui/uiid'

/** Fills with idle profit until the player empties it. */
export class ProfitPot extends View {
  ProfitIcon!: Sprite
  ProfitTime!: Label
  ProfitMax!: Node
  ProfitEffect!: Node

  override onEnable() {
    this.addTimer(0, 1000, () => this.refresh())
  }

  override onDisable() {
    this.clearTimer()
  }

  TimeBar_onClick() {
    app.ui.Open('Box', UIID.PROFIT_BOX, true)
  }

  private refresh() {
    const profit = app.datamodel.Get('Profit')
    // Until the data has arrived, the pot keeps its last look.
    if (!profit.profitInfo) return
    const time = profit.GetProfitTime()
    const { max } = profit.profitInfo
    // The letter completes the name of the image, so each result needs a picture of that name.
    const fill = fillOf(time, max)
    this.ProfitIcon.image = `res/ui/atlas/atlas-MainLine:g_diban_guajijiangli001${fill}`
    this.ProfitEffect.active = fill !== 'A'
    this.ProfitMax.active = time >= max
    this.ProfitTime.text = formatTime(time)
  }
}

/** The first minute shows an empty pot, however small it is. */
function fillOf(time: number, max: number) {
  // Comes first, so it wins over the shares below. With a maximum of 8 hours, B lasts until 4
  // hours, C until 6, D until 8, then E.
  if (time < MINUTE) return 'A'
  if (time < max / 2) return 'B'
  if (time < (max * 3) / 4) return 'C'
  return time < max ? 'D' : 'E'
}
