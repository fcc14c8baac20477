import { ActivityGroup } from '@/activity/group'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { Tween, tween } from '@/engine/tween'
import type { Toggle } from '@/engine/widgets/toggle'
import type { Drop } from '@/net/messages'
import { CS_RECRUIT } from '@/shop/recruit/messages'
import { itemConfig } from '@/ui/items/goodsRecord'
import { showRewards } from '@/ui/reward/showRewards'
import { tip } from '@/ui/utils/tip'

/** The device remembers whether the player wants to see the candle go out. */
const SKIPS = 'makeHopeSkipAnim'

/** A birthday cake: who lights its candle may wish for something. */
export class WishPage extends View {
  skip!: Toggle
  /** The table with the cake. */
  cake!: Node
  /** Of its candles. */
  flames!: LoadNode
  /** Keeps touches away while a wish goes up. */
  mask!: Node

  /** Shows what a wish brought; the player hasn't seen it yet. */
  private showRewards: (() => void) | null = null

  override onEnable() {
    this.mask.active = false
    Tween.stopAll(this.cake)
    this.cake.scale = 1
    this.flames.Url = null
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
    const oaid = app.datamodel.Get('Activity').getGroupByOaid(ActivityGroup.WISH_DRAW)
    const recruit = tables.recruit.getDataList().find(row => row.oaid === oaid)
    if (!recruit) return
    const { costitem, costnum, costnum10 } = recruit
    if (app.datamodel.Get('Bag').GetGoodsNum(costitem) < (times === 1 ? costnum : costnum10))
      return tip('Public.NotEnoughItem', new LocalizationParams(itemConfig(costitem)?.name))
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
      showRewards(drop)
    }
    if (this.skip.isChecked || !this.isRunning) this.showRewards()
    else this.lightCandles()
  }

  /** One after the other burns; then all are blown out at once, and the wish goes up. */
  private lightCandles() {
    const { flames } = this
    flames.onDone = ({ attachNode }) => {
      const show = attachNode!.getComponent(Skeleton)!.setAnimation('002')!
      show.onComplete = () => this.showRewards?.()
    }
    flames.onError = () => this.showRewards?.()
    flames.Url = 'effect/wish'
    tween(this.cake)
      .delay(0.45)
      .to(0.3, { scale: 1.04 }, { easing: 'quadOut' })
      .to(0.4, { scale: 1 }, { easing: 'quadIn' })
      .unTimeScale()
      .start()
  }
}
