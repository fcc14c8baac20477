import { app, tables } from '@/core/app'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { tween } from '@/engine/tween'
import type { Toggle } from '@/engine/widgets/toggle'
import type { Drop } from '@/net/messages'
import { CS_RECRUIT } from '@/shop/recruit/messages'
import { UIID } from '@/ui/uiid'
import { WISH_DRAW } from './plays'

/** The device remembers whether the player wants to see the candle go out. */
const SKIPS = 'makeHopeSkipAnim'

/** A birthday cake: who lights its candle may wish for something. */
export class WishPage extends View {
  skip!: Toggle
  cake!: Node
  flame!: Node
  glow!: Node
  /** Keeps touches away while a wish goes up. */
  mask!: Node

  override onEnable() {
    this.mask.active = false
    this.flame.opacity = 0
    this.glow.opacity = 0
    this.skip.isChecked = app.storage.getNumber(SKIPS) === 1
  }

  onSkip({ isChecked }: Toggle) {
    app.storage.set(SKIPS, isChecked ? 1 : 0)
  }

  wish(_: unknown, times: number) {
    const oaid = app.datamodel.Get('Activity').getGroupByOaid(WISH_DRAW)
    const recruit = tables.recruit.getDataList().find(row => row.oaid === oaid)
    if (!recruit) return
    app.net.ask(new CS_RECRUIT(recruit.id, times), ({ drop }) => {
      if (this.skip.isChecked) this.showReward(drop)
      else this.lightCandle(() => this.showReward(drop))
    })
  }

  private showReward(drop: Drop[]) {
    app.ui.Open('RewardBox', UIID.REWARD_BOX, false, drop)
  }

  /** It burns, shines over the whole room, and goes out. */
  private lightCandle(done: () => void) {
    this.mask.active = true
    tween(this.cake)
      .to(0.15, { scale: 0.94 })
      .to(0.3, { scale: 1.06 }, { easing: 'backOut' })
      .to(0.5, { scale: 1 })
      .start()
    tween(this.flame).to(0.2, { opacity: 255 }).delay(0.9).to(0.15, { opacity: 0 }).start()
    tween(this.glow)
      .to(0.9, { opacity: 255, scale: 1.5 }, { easing: 'quadOut' })
      .to(0.35, { opacity: 0, scale: 1 })
      .call(() => {
        this.mask.active = false
        done()
      })
      .start()
  }
}
