/*
 * Runs the screen of the wheel: it checks that the activity is open, sends the draw, lets the tyre
 * act out the reply and then shows the rewards. The server has decided the prizes before anything
 * turns, so the animation is mere show. Until the wheel stops, the rewards wait in a callback,
 * which closing the screen calls at once. Counts of spins and prizes are read from the Activity
 * model after each reveal or claim.
 */
import { ActivityGroup } from '@/activity/group'
import { CS_WheelDraw, CS_WheelGetTimeReward, type SC_WheelDraw } from '@/activity/messages'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { Button } from '@/engine/widgets/button'
import type { Toggle } from '@/engine/widgets/toggle'
import { EventHub } from '@/ui/activities/eventHub'
import type { Dweller } from '@/ui/figures/dweller'
import { showRewards } from '@/ui/reward/showRewards'
import { GetArrivalTimeCDString, GetServerTime } from '@/ui/utils/time'
import { tip } from '@/ui/utils/tip'
import type { Milestones } from './milestones'
import type { Tyre } from './tyre'

const PACKS = 1
const SKIP_ANIMATION = 'LuckWheelSkipAnim'
/** From where the wheel stops to the rewards, in ms. */
const REVEAL = 300
/**
 * The `idx` of a draw that won on the inner ring.
 */
const INNER = 0

/** Darts turn the wheel; the other pages have more of them. */
export class LuckWheel extends EventHub {
  tyre!: Tyre
  milestones!: Milestones
  host!: Dweller
  completeCDLoc!: LocalizationLable
  skipTog!: Toggle
  drawOncebtn!: Button
  drawTenbtn!: Button
  private timerId = 0
  /** Shows what was won; the player hasn't seen it yet. */
  private showRewards: (() => void) | null = null

  private get activity() {
    return app.datamodel.Get('Activity')
  }

  /**
   * May be missing; onOpen closes the screen then, which is why the methods after it use `!`.
   */
  private get weelcfg() {
    return tables.wheel_award_cfg.get(this.activity.GetLuckWheelCid())
  }

  override onOpen() {
    const weelcfg = this.activity.hasActivityOpenTime(ActivityGroup.WHEEL) && this.weelcfg
    if (!weelcfg) {
      tip('Activity.未开放')
      return this.Close()
    }
    // A screen closed in the middle of a spin has left its buttons off.
    this.setDrawing(false)
    this.tyre.show(weelcfg)
    this.milestones.onClaim = () => this.claim()
    this.milestones.SetProgressItem(weelcfg)
    this.skipTog.setIsCheckedWithoutNotify(app.storage.get(SKIP_ANIMATION) === '1')
    // The toggle was set without notice, so its handler didn't pass this on.
    this.tyre.skips = this.skipTog.isChecked
    this.updateCountDown()
    super.onOpen()
  }

  override onClose() {
    super.onClose()
    // Stops the turning first, so that its end can't start a reveal on a closed screen. Rewards
    // still waiting are then shown.
    this.tyre.stop()
    this.showRewards?.()
  }

  private updateCountDown() {
    this.delTimer(this.timerId)
    const pattern = `^3${app.localization.get_text('Public.DayHour')}`
    this.timerId = this.addTimer(0, 1000, () => {
      if (!this.activity.hasActivityOpenTime(ActivityGroup.WHEEL)) return true
      const [, end] = this.activity.getActivityOpenTime(ActivityGroup.WHEEL)!
      // Once the end has passed, the present time takes its place, so the rest never falls below
      // zero.
      this.completeCDLoc.SetParams(GetArrivalTimeCDString(Math.max(end, GetServerTime()), pattern))
    })
  }

  onSkipToggleChecked({ isChecked }: Toggle) {
    this.tyre.skips = isChecked
    app.storage.set(SKIP_ANIMATION, isChecked ? '1' : '0')
  }

  onClickedShopBtn() {
    this.choose(PACKS)
  }

  private claim() {
    app.net.ask(new CS_WheelGetTimeReward(), ({ drop }) => {
      showRewards(drop)
      // The reply may come after the screen was closed; the reward is shown all the same.
      if (this.isRunning) this.milestones.SetProgressItem(this.weelcfg!)
    })
  }

  // ---- spinning

  onClickDrawOne() {
    this.LuckDraw(1)
  }

  onClickDrawTen() {
    this.LuckDraw(10)
  }

  private LuckDraw(times: number) {
    if (app.datamodel.Get('Player').playerData.wheel_times < times) {
      const dart = tables.currency.get(this.weelcfg!.cost[1])
      return tip('Public.NotEnoughItem', new LocalizationParams(dart?.name))
    }
    // Off before the request leaves, so that a second tap can't slip in while the reply is on its
    // way.
    this.setDrawing(true)
    app.net.ask(
      new CS_WheelDraw(times),
      reply => this.spin(reply),
      () => this.setDrawing(false),
    )
  }

  /** One spin at a time: the rewards of a second one would stay unseen behind those of the first. */
  private setDrawing(isDrawing: boolean) {
    for (const button of [this.drawOncebtn, this.drawTenbtn]) {
      button.interactable = !isDrawing
      button.gray = isDrawing
    }
  }

  /** The wheel shows the last of what was won. */
  private spin({ data, drop }: SC_WheelDraw) {
    // Clears itself before it shows anything, so reveal and onClose can both call it and the
    // rewards still come once.
    this.showRewards = () => {
      this.showRewards = null
      showRewards(drop)
    }
    const last = data.at(-1)
    if (!last || !this.isRunning) return this.showRewards()
    const { idx, i } = last
    logger.info('幸运转轮中奖索引', i)
    const reveal = () => this.addTimer(REVEAL, 0, () => this.reveal())
    // Place 0 is the way in, so outer prize 4 is place 5 and turns 5 * 22.5 = 112.5 degrees past
    // the full turns. An inner prize needs two runs: the tyre stops at the way in, then the light
    // goes round the nuts.
    if (idx !== INNER) this.tyre.PlayOutterAnimation(i + 1, reveal)
    else this.tyre.PlayOutterAnimation(0, () => this.tyre.PlayInnerAnimation(i, reveal))
  }

  /**
   * Counts and milestones change here and not when the reply comes, or they would tell the result
   * while the wheel still turns.
   */
  private reveal() {
    this.host.play('win')
    this.showRewards?.()
    this.setDrawing(false)
    this.tyre.showHits()
    this.milestones.SetProgressItem(this.weelcfg!)
  }
}
