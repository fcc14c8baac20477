import { app, tables } from '@/core/app'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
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
  /** The table with the cake. */
  cake!: Node
  /** Of its candles. */
  flames: Node[] = []
  glow!: Node
  /** Keeps touches away while a wish goes up. */
  mask!: Node

  /** Shows what a wish brought; the player hasn't seen it yet. */
  private showRewards: (() => void) | null = null

  override onEnable() {
    this.mask.active = false
    this.cake.scale = 1
    for (const light of [this.glow, ...this.flames]) {
      Tween.stopAll(light)
      light.opacity = 0
    }
    this.skip.isChecked = app.storage.getNumber(SKIPS) === 1
  }

  override onDisable() {
    this.showRewards?.()
  }

  onSkip({ isChecked }: Toggle) {
    app.storage.set(SKIPS, isChecked ? 1 : 0)
  }

  /** One wish at a time: the rewards of a second one would stay unseen behind those of the first. */
  wish(_: unknown, times: number) {
    const oaid = app.datamodel.Get('Activity').getGroupByOaid(WISH_DRAW)
    const recruit = tables.recruit.getDataList().find(row => row.oaid === oaid)
    if (!recruit) return
    this.mask.active = true
    app.net.ask(
      new CS_RECRUIT(recruit.id, times),
      ({ drop }) => this.granted(drop),
      () => {
        this.mask.active = false
      },
    )
  }

  private granted(drop: Drop[]) {
    this.showRewards = () => {
      this.showRewards = null
      this.mask.active = false
      app.ui.Open('RewardBox', UIID.REWARD_BOX, false, drop)
    }
    if (this.skip.isChecked || !this.isRunning) this.showRewards()
    else this.lightCandles()
  }

  /** One candle after the other burns; then all are blown out at once. */
  private lightCandles() {
    this.flames.forEach((flame, i) => {
      flame.scale = 0.3
      tween(flame)
        .delay(0.14 * i)
        .to(0.16, { opacity: 255, scale: 1 }, { easing: 'backOut' })
        .delay(1 - 0.14 * i)
        .to(0.12, { opacity: 0, scaleY: 0.4 })
        .unTimeScale()
        .start()
    })
    tween(this.cake)
      .delay(0.45)
      .to(0.3, { scale: 1.04 }, { easing: 'quadOut' })
      .to(0.5, { scale: 1 }, { easing: 'quadIn' })
      .unTimeScale()
      .start()
    this.glow.scale = 1
    tween(this.glow)
      .to(1.1, { opacity: 255, scale: 1.3 }, { easing: 'quadOut' })
      .to(0.3, { opacity: 0 })
      .call(() => this.showRewards?.())
      .unTimeScale()
      .start()
  }
}
