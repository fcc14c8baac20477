/*
 * Shows the garden and plays out what happens to the partners who stand in it. Dragging, entering
 * a place and answering a talk change no positions or events here: they send requests, and the
 * view redraws when the `petExploreMap` model emits after the reply. A visit goes from
 * `enterPoint` over the model to `onEnter`, then to `talk` or straight to `finish`; `goOn` takes
 * the next step while the same point still has an event. The soup pot runs apart from this, on a
 * timer that reads the `Profit` model.
 */
import type { BattleResult } from '@/battle/battleResult'
import { app, tables } from '@/core/app'
import { MUSIC } from '@/core/audio'
import { formatTime } from '@/core/dates'
import { logger } from '@/core/logger'
import type { LoadNode } from '@/core/res/loadNode'
import { format } from '@/core/text'
import { View } from '@/engine/component'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { Skeleton } from '@/engine/skeleton/skeleton'
import type { Touch } from '@/engine/touch'
import type { Drop } from '@/net/messages'
import { watchFight } from '@/ui/fights'
import { showFigure } from '@/ui/figures/showFigure'
import { TalkView } from '@/ui/guide/talkView'
import { showRewards } from '@/ui/reward/showRewards'
import { UIView } from '@/ui/uiView'
import { GetSkinConfig } from '@/ui/utils/heads'
import type { DragItem } from '@/ui/widgets/dragItem'
import { EventType } from '../eventType'
import {
  CS_ChangePetExplorePoint,
  CS_EnterPetExplorePoint,
  CS_FinishPetExplorePoint,
  CS_PetExploreInfo,
  type PetExplorePoint,
  TASK,
} from './messages'
import { PetExploreMapDataModel } from './petExploreMapDataModel'

/** Where a partner stands. */
export class GardenPlace extends View {
  model!: LoadNode
  tips!: Node

  show(point: PetExplorePoint | null) {
    const partner = point && app.datamodel.Get('Partner').GetPartnerByID(point.pet)
    // The mark depends on the point alone: it needs type `TASK` and a `curr_event` other than 0,
    // whether or not a partner is found.
    this.tips.active = point?.typ === TASK && !!point.event?.curr_event
    if (!partner) this.model.Url = null
    else {
      // The speed lies between 0.75 and just under 1.25; a random 0.5 gives exactly 1.
      showFigure(this.model, GetSkinConfig(partner)!, ({ skeleton }) => {
        // Nobody breathes in step.
        skeleton.timeScale = 0.75 + Math.random() / 2
      })
    }
  }
}

/** The garden behind the house: partners off duty, soup on the fire, and now and then a visitor. */
export class CityView extends UIView {
  /** By position from 1 on. */
  dragSlots: DragItem[] = []
  ProfitTime!: Label
  guo_eff!: LoadNode
  talkRoot!: Node
  private musicId = 0

  private get model() {
    return app.datamodel.Get('petExploreMap')
  }

  private get talkView() {
    return this.talkRoot.getComponentInChildren(TalkView)!
  }

  /** Who leaves before the answer still sees what he got. */
  override onInit() {
    super.onInit()
    this.model.on(PetExploreMapDataModel.event.TRIGGER_REWARD, (drop: Drop[]) => showRewards(drop), this)
  }

  override onOpen() {
    const { event } = PetExploreMapDataModel
    this.addTimer(0, 1000, () => this.showPot())
    this.model.on(event.REFRESH_PET_EXPLORE_INFO, this.showAll, this)
    this.model.on(event.REFRESH_PET_EXPLORE_POINT, this.showPlace, this)
    this.model.on(event.ENTER_PET_EXPLORE_POINT, this.onEnter, this)
    this.model.on(event.TRIGGER_NEXT, this.goOn, this)
    this.model.on(event.TRIGGER_BATTLE, (result: BattleResult) => watchFight(result, {}, {}, 'Box'), this)
    // The talk is placed in the `Box` group, outside this view's own node, so `onClose` has to
    // hide it by hand.
    app.ui.getGroup('Box')!.node.addChild(this.talkRoot)
    this.talkRoot.active = false
    // Asked last, when the listeners above are in place to hear the refresh that follows the
    // reply.
    app.net.ask(new CS_PetExploreInfo())
  }

  override onClose() {
    this.clearTimer()
    this.talkRoot.active = false
  }

  // ---- who stands where

  private showAll() {
    this.dragSlots.forEach((drag, i) => {
      drag.targetNodes = this.dragSlots.map(({ node }) => node)
      // Indexes count from 0 and positions from 1: dragging slot 0 onto the node at index 9 asks
      // for a swap of 1 and 10.
      drag.onDropItem = (_, target) => this.swap(i + 1, drag.targetNodes.indexOf(target) + 1)
      this.showPlace(i + 1)
    })
  }

  private showPlace(pos: number) {
    const drag = this.dragSlots[pos - 1]
    if (!drag) return
    const point = this.model.getPosInfo(pos)
    // An empty place can't be picked up, but its node stays among the `targetNodes` of the others,
    // so a partner can still be dropped on it.
    drag.enabled = !!point
    drag.getComponent(GardenPlace)!.show(point)
  }

  private swap(from: number, to: number) {
    // Only the start must hold a figure; an empty goal is fine and makes the swap a plain move.
    // The figures change places when the model emits for both positions.
    if (!this.dragSlots[from - 1].getComponent(GardenPlace)!.model.Url) return
    app.net.ask(new CS_ChangePetExplorePoint(from, to))
  }

  // ---- what happens

  enterPoint(_: Touch, pos: number) {
    app.net.ask(new CS_EnterPetExplorePoint(pos))
  }

  /**
   * An unknown id is logged and gives undefined, so callers must cope with no row. `talk` may skip
   * that check because it is called only after the row was found to be a `TALK`.
   */
  private eventOf({ event }: PetExplorePoint) {
    const id = event!.curr_event
    const row = tables.dup_explorer_event.find(id)
    if (!row) logger.error(format('没有找到事件id: {0}', id))
    return row
  }

  private onEnter() {
    const point = this.model.enterMapPoint!
    const type = this.eventOf(point)?.eventType
    if (type === EventType.TALK) this.talk(point)
    // These two need no answer from the player, so they are finished at once with choice 0. Other
    // types do nothing on entering.
    if (type === EventType.BATTLE || type === EventType.FIND) this.finish(point)
  }

  /**
   * Runs when a step brought neither fight nor reward and the point has more to come. Another talk
   * reuses the open window; anything else hides it and is finished at once.
   */
  private goOn() {
    const point = this.model.enterMapPoint!
    const event = this.eventOf(point)
    if (!event) return
    if (event.eventType === EventType.TALK) return this.talk(point)
    this.talkRoot.active = false
    this.finish(point)
  }

  private talk(point: PetExplorePoint) {
    this.talkRoot.active = true
    // The callback holds this very point, so the answer goes to the place whose talk is on screen.
    // It is set before the talk is started.
    this.talkView.selecedCallback = choice => this.finish(point, choice)
    this.talkView.setTalkId(this.eventOf(point)!.eventData)
  }

  private finish({ pos }: PetExplorePoint, choice = 0) {
    app.net.ask(new CS_FinishPetExplorePoint(pos, choice))
  }

  // ---- soup and music

  private showPot() {
    const profit = app.datamodel.Get('Profit')
    const time = profit.GetProfitTime()
    this.ProfitTime.text = formatTime(time)
    const pot = this.guo_eff.attachNode?.getComponent(Skeleton)
    // Until the profit is known and the pot's skeleton is loaded only the clock is updated; a
    // later tick catches up.
    if (!profit.profitInfo || !pot) return
    // Fill level from 1 to 4. With a `max` of 100, a time of 30 gives ceil(1.2) = 2 and so `guo2`;
    // 0 is lifted to 1, and anything beyond `max` stays at 4.
    const quarter = Math.min(4, Math.max(1, Math.ceil((4 * time) / profit.profitInfo.max)))
    const animation = `guo${quarter}`
    // Without the comparison the loop would start over on every tick.
    if (pot.current?.name !== animation) pot.setAnimation(animation, true)
  }

  OnClickedLock() {
    const group = app.audio.GetGroup('background')!
    // `musicId` is 0 while nothing plays. The old id must be used here, before the next line
    // replaces it.
    if (this.musicId) group.Stop(this.musicId)
    this.musicId = this.musicId ? 0 : group.Play(MUSIC, true)
  }
}
