/*
 * Shows how far the player's box score is on its way to the next chest, flies points to the
 * counter and claims the chest once it is earned. UpdateChestProgress is the centre: it reads the
 * reward and the score afresh and sets isReady, from which the claim button, the chest's pose and
 * the light follow. collect() calls it as points land, claim() when the request is refused; after
 * a granted claim the receiver of onClaimed has to call it, or the button stays disabled.
 */
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import { LoadNode } from '@/core/res/loadNode'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import { Tween, tween } from '@/engine/tween'
import type { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { Drop } from '@/net/messages'
import { CHEST_SCORE, CS_GET_SUPPLY_SCORE_REWARD } from '@/player/bag/messages'
import type { ChestFigure } from '@/ui/figures/chestFigure'
import { playEffect } from '@/ui/figures/playEffect'
import { itemConfig } from '@/ui/items/goodsRecord'
import { PlayFly } from '@/ui/utils/animations'
import { FULL } from '@/ui/utils/progress'
import { tip } from '@/ui/utils/tip'

const MOST_POINTS = 10

/** The points that opened chests give, and the chest that they earn. */
export class ChestScore extends View {
  progress!: ProgressBar
  points!: LocalizationCurrency
  distance!: LocalizationLable
  /** Light round a full bar. */
  animback!: Node
  /** The counter to which points fly; each child is the sparkle of one. */
  scoreBtn!: Node
  flyers: Node[] = []
  claimBtn!: Button
  claimLabel!: LocalizationLable
  chest!: ChestFigure
  /** Gets what was claimed. */
  onClaimed: (drop: Drop[]) => void = () => {}
  private isReady = false
  /**
   * True while the endless loop of a full bar runs.
   */
  private isFull = false

  /**
   * Id of the first item in the next reward's drop, or 0 when there is none.
   */
  get reward() {
    const dropId = app.datamodel.Get('Chest').GetNextReward()?.dropId
    return dropId ? tables.drop_c.get(dropId)!.item[0] : 0
  }

  UpdateChestProgress() {
    const next = app.datamodel.Get('Chest').GetNextReward()
    if (!next) return
    const { box_score } = app.datamodel.Get('Player').playerData
    // With 25 points for a chest at 20 this is 0, not -5, so the chest counts as reached; with 10
    // points it is 10 and the bar goes to half.
    const missing = Math.max(0, next.score - box_score)
    this.isReady = !missing
    if (missing) this.distance.SetLangId('Chest.ScoreDistance', missing, this.rewardName)
    else this.distance.SetLangId('Chest.ScoreReached', this.rewardName)
    this.points.SetParams(box_score, next.score)
    this.fill(box_score / next.score)
    this.showReward()
  }

  private get rewardName() {
    return new LocalizationParams(itemConfig(this.reward)?.name)
  }

  private showReward() {
    const { isReady } = this
    this.animback.active = isReady
    this.chest.skin = app.datamodel.Get('Chest').GetChestIdxByCid(this.reward) + 1
    this.chest.isGray = !isReady
    this.chest.play(isReady ? 'idle2' : 'idle1')
    this.claimBtn.gray = !isReady
    this.claimBtn.enableClick()
    this.claimLabel.SetLangId(isReady ? 'Chest.GetReward' : 'Chest.CantReward')
  }

  override onDisable() {
    Tween.stopAll(this.progress)
    // Forgets the stopped loop; otherwise fill() would take it as still running and leave a full
    // bar motionless.
    this.isFull = false
  }

  /** A point for each opened chest flies to the counter. */
  collect(count: number, from: Node) {
    // A count of 12 sends ten flyers, 100 ms apart; flyer i lights child i, so the counter needs
    // as many children as flyers.
    this.flyers.slice(0, Math.min(count, MOST_POINTS)).forEach((flyer, i) => {
      this.addTimer(100 * i, 0, () => {
        PlayFly(flyer, from.worldPosition, this.scoreBtn.worldPosition, 0, 0.6, 0.3, 50, () => {
          playEffect(this.scoreBtn.children[i].getComponent(LoadNode)!, 'effect/score', 'animation2')
          this.UpdateChestProgress()
        })
      })
    })
  }

  /** A full bar fills again and again, as an invitation. */
  private fill(share: number) {
    const isFull = share >= 1
    // Each landing point comes through here again; a restart would throw the loop back to 0.
    if (isFull && this.isFull) return
    this.isFull = isFull
    Tween.stopAll(this.progress)
    const motion = tween(this.progress)
    if (isFull) motion.set({ progress: 0 }).to(1, { progress: 1 }).delay(FULL).repeatForever()
    else motion.to(0.2, { progress: share })
    motion.unTimeScale().start()
  }

  /** One tap claims once: the next refresh frees the button. */
  claim() {
    // The button is gray but still takes taps, so an early one gets this tip.
    if (!this.isReady) return tip('Chest.CantScoreReward', this.rewardName)
    this.claimBtn.disableClick()
    app.net.ask(
      new CS_GET_SUPPLY_SCORE_REWARD(CHEST_SCORE),
      ({ drop }) => this.onClaimed(drop),
      () => this.UpdateChestProgress(),
    )
  }
}
