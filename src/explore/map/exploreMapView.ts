/*
 * Draws the exploration map and carries the player's taps to the server. A tap only sends a
 * request; the answer goes through the model, whose events call the methods here to add, remove or
 * change tiles. `mapNodes` holds the cloud or point on a tile and `seas` the filler clouds, and a
 * tile leaves `seas` when it enters `mapNodes`. Entering a point can start a chain, in which the
 * answer to one event leads to the next until none is left. Results that would give away how a
 * fight ends wait until it was watched.
 */
import type { BattleResult } from '@/battle/battleResult'
import { app, tables } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import { format } from '@/core/text'
import type { Layout } from '@/engine/layout'
import type { Node } from '@/engine/node'
import type { Sprite } from '@/engine/pictures/sprite'
import type { Touch } from '@/engine/touch'
import { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { MsgId_Recheck } from '@/net/messages'
import { afterFight, askFight, isFighting, watchFight } from '@/ui/fights'
import { TalkView } from '@/ui/guide/talkView'
import { Jump } from '@/ui/jump'
import { showRewards } from '@/ui/reward/showRewards'
import { UIID } from '@/ui/uiid'
import { UIView } from '@/ui/uiView'
import { GetServerTime } from '@/ui/utils/time'
import { addCopy } from '@/ui/widgets/template'
import { EventType } from '../eventType'
import type { EliteExploreView } from './eliteExploreView'
import { ExploreMapDataModel, STORY } from './exploreMapDataModel'
import type { ExploreTheLineup } from './exploreTheLineup'
import { MapCloud, MapPoint, MapSea } from './mapTiles'
import {
  CS_EnterExplorePoint,
  CS_ExploreMapInfo,
  CS_FinishExplorePoint,
  CS_FinishMainMission,
  CS_OpenCloud,
  CS_StartExplore,
  ELITE,
  type ExploreNode,
  type SC_FinishExplorePoint,
} from './messages'
import type { PetBar } from './petBar'
import type { RevivePanel } from './revivePanel'
import { WIDTH } from './rules'

/** What a talk gives that ends without an answer. */
const END = -1

const TILE = { width: 80, height: 54 }
/**
 * The layout has to supply this many `rows`, as the tiles from 0 to ROWS * WIDTH - 1 are laid out
 * in them.
 */
const ROWS = 18
/** How often an open map asks what strength has come back, in ms. */
const REST = 60_000
/** The finger showed a new point today. */
const SHOWN_AT = 'explore_guide_time'
/** The tap lock of a cloud or point, in ms, and of a point that came while the player looked on. */
const LOCK = 2000
const SHORT_LOCK = 200

/** A map that the player uncovers cloud by cloud. */
export class ExploreMapView extends UIView {
  override isRecovery = false

  // What the layout gives.
  seaTile!: Layout
  cloudTile!: Layout
  pointTile!: Layout
  home!: Node
  ground!: Sprite
  /** One for each row of tiles, from the farthest on. */
  rows: Node[] = []
  energyLable!: LocalizationLable
  explorationProgress!: LocalizationLable
  progress!: ProgressBar
  /** Hidden on story maps. */
  ordinary: Node[] = []
  mainMissionDesc!: LocalizationLable
  mainMissionState!: LocalizationLable
  todo!: Node
  done!: Node
  talkRoot!: Node
  eliteExploreView!: EliteExploreView
  exploreTheLineup!: ExploreTheLineup
  petBar!: PetBar
  revive!: RevivePanel
  finger!: Node
  /** What stands on each tile. */
  private readonly mapNodes = new Map<number, Node>()
  /**
   * Kept apart from `mapNodes`, so that `clearGone` doesn't sweep the filler clouds away.
   */
  private readonly seas = new Map<number, Node>()
  /**
   * Holds its members weakly, so a destroyed tile needn't be taken out.
   */
  private readonly newcomers = new WeakSet<MapPoint>()
  /** The mission that the page shows; another day may bring the next one. */
  private mission = 0

  private get model() {
    return app.datamodel.Get('ExploreMap')
  }

  private get map() {
    return this.model.exploreMapInfo!
  }

  private get row() {
    return tables.dup_explorer.get(this.map.dup)!
  }

  private get startEvent() {
    return tables.dup_explorer_event.get(tables.dup_explorer_main.get(this.map.main)!.startEvent)!
  }

  private get talkView() {
    return this.talkRoot.getComponentInChildren(TalkView)!
  }

  override onOpen() {
    const { event } = ExploreMapDataModel
    this.model.on(event.REFRESH_EXPLORE_MAP_INFO, this.build, this)
    this.model.on(event.DELETE_CLOUD_POINT, this.wakeCloud, this)
    this.model.on(event.ADD_CLOUD_POINT, this.addClouds, this)
    this.model.on(event.ADD_EVENT_POINT, this.addPoints, this)
    // Delayed past a running fight. `clearGone` compares with the lists as they are by then, so it
    // needs no `pos`.
    this.model.on(event.DELETE_EVENT_POINT, () => afterFight(this.clearGone, this), this)
    this.model.on(event.REFRESH_ELITE_POINT, this.refreshElite, this)
    this.model.on(event.ENTER_POINT, this.onEnter, this)
    this.model.on(event.TRIGGER_NEXT, this.on_trigger_next, this)
    this.model.on(event.TRIGGER_BATTLE, this.watch, this)
    this.model.on(event.TRIGGER_REWARD, this.hideTalk, this)
    this.model.on(event.PET_REFRESH_IN_BATTLE, () => afterFight(this.showPets, this), this)
    this.model.on(event.REFRESH_EXPLORATION_PROGRESS, this.showProgress, this)
    this.model.on(event.REFRESH_MAINMISSION_STATE, this.showMission, this)
    this.model.on(event.ENERGY_UPDATE, this.showEnergy, this)
    this.model.on(event.FINISH_EVENT_POINT, this.onEventDone, this)
    this.model.on(event.START_EXPLORE, this.showFirstCloud, this)
    app.net.hear(MsgId_Recheck, this.refresh, this)
    this.addTimer(REST, REST, () => this.refresh())
    this.hideTalk()
    this.finger.active = false
    // Sent once everything listens; the answer builds the page.
    app.net.ask(new CS_ExploreMapInfo())
  }

  /** The player rests, here or elsewhere. What he is in the middle of goes on. */
  private refresh() {
    const panels = [this.talkRoot, this.eliteExploreView.node, this.exploreTheLineup.node]
    // A new map answer would change tiles and points underneath a running fight, a talk or an open
    // panel.
    if (!isFighting() && !panels.some(({ active }) => active)) app.net.ask(new CS_ExploreMapInfo())
  }

  /** Who comes back from a map that began with a talk is shown again how to fight. */
  override onClose() {
    // `startEvent` is looked up by the map's mission, so without an answer from the server there
    // is nothing to look up.
    if (!this.model.exploreMapInfo || this.startEvent.eventType !== EventType.TALK) return
    app.timer.addTimer(0, 0, () => app.gameEvent.emit(GameEvent.CILCK_GUIDE))
  }

  // ---- the map

  private build() {
    const { cloud, info, main } = this.map
    // `mission` starts at 0, so the first answer counts as new. The answers that come each minute
    // only bring the tiles up to date; they neither lay the ground nor open a talk again.
    const isNew = main !== this.mission
    this.mission = main
    if (isNew) this.layGround()
    this.clearGone()
    this.addClouds(cloud)
    for (const point of info) this.addPoint(point)
    if (isNew) this.check_enter_point()
  }

  private layGround() {
    const { map, homePos, type } = this.row
    for (const node of this.ordinary) node.active = type !== STORY
    this.ground.image = `res/map/${map}/ground`
    // This also serves a change of mission on an open page: tiles that have their sea keep it, and
    // tiles that are covered again get a new one.
    for (let tile = 0; tile < ROWS * WIDTH; tile++) this.coverWithSea(tile)
    this.stand(this.home, homePos)
  }

  private stand(node: Node, tile: number) {
    // With a WIDTH of 9, tile 100 lies in row 11, column 1, and its x is (1 + 0.5 - 4.5) * 80 =
    // -240; column 4 would stand at 0. The height is the same for each tile because the row node
    // itself carries the distance.
    const [row, column] = [Math.floor(tile / WIDTH), tile % WIDTH]
    this.rows[row].addChild(node)
    node.setPosition((column + 0.5 - WIDTH / 2) * TILE.width, -TILE.height)
  }

  /** Quiet clouds lie wherever nobody has been and nobody can tap. */
  private coverWithSea(tile: number) {
    if (this.seas.has(tile) || this.map.open.includes(tile) || this.map.cloud.includes(tile)) return
    const sea = addCopy(this.seaTile, this.rows[Math.floor(tile / WIDTH)])
    sea.getComponent(MapSea)!.show(tile)
    this.stand(sea, tile)
    this.seas.set(tile, sea)
  }

  private uncover(tile: number) {
    this.seas.get(tile)?.destroy()
    this.seas.delete(tile)
  }

  private place(template: Layout, tile: number) {
    // A tile carries one thing at a time: the old cloud or point and the sea both go before the
    // new node comes.
    this.clear(tile)
    this.uncover(tile)
    const node = addCopy(template, this.rows[Math.floor(tile / WIDTH)])
    this.stand(node, tile)
    this.mapNodes.set(tile, node)
    return node
  }

  /** Nothing stands on the tile any more. */
  private clear(tile: number) {
    this.mapNodes.get(tile)?.destroy()
    this.mapNodes.delete(tile)
  }

  private clearGone() {
    const { cloud, info } = this.map
    const taken = new Set([...cloud, ...info.map(({ pos }) => pos)])
    // A Map allows the current key to be deleted while its keys are walked through, and skips none
    // by it.
    for (const tile of this.mapNodes.keys()) if (!taken.has(tile)) this.clear(tile)
  }

  private addClouds(tiles: number[]) {
    for (const tile of tiles) {
      // The list may hold tiles that show their cloud already, and these are left alone. A point
      // on the tile gives way, as `place` clears it.
      if (!this.mapNodes.get(tile)?.getComponent(MapCloud)) {
        this.place(this.cloudTile, tile).getComponent(MapCloud)!.show(tile)
      }
    }
  }

  private wakeCloud(tile: number) {
    const cloud = this.mapNodes.get(tile)?.getComponent(MapCloud)
    if (!cloud) return logger.error('没有找到云: ', tile)
    // Taken out of `mapNodes` first, so a point can be placed on the tile without `clear`
    // destroying the cloud while it vanishes.
    this.mapNodes.delete(tile)
    cloud.vanish()
  }

  private addPoint(point: ExploreNode) {
    // The icon follows the event the point began with, while what happens there follows
    // `curr_event`.
    const event = tables.dup_explorer_event.find(point.event.init_event)
    if (!event) return logger.error(format('找不到事件ID: {0}', point.event.init_event))
    // A point shown already is updated where it stands, so a repeated answer doesn't set it down
    // anew. A cloud there has no MapPoint and is replaced.
    const known = this.mapNodes.get(point.pos)?.getComponent(MapPoint)
    const shown = known ?? this.place(this.pointTile, point.pos).getComponent(MapPoint)!
    shown.show(point, event.icon)
    return shown
  }

  private addPoints(points: ExploreNode[], guides = false) {
    this.addTimer(250, 0, () => {
      for (const point of points) {
        const shown = this.addPoint(point)
        // The event is missing from the tables, so no tile was made; the error is logged already.
        if (!shown) continue
        this.newcomers.add(shown)
        // Before it drops in: the finger shows where it will stand.
        if (guides && this.isFirstToday()) this.set_guide_explore(shown.node)
        shown.land()
      }
    })
  }

  private refreshElite(point: ExploreNode) {
    this.mapNodes.get(point.pos)?.getComponent(MapPoint)?.showExplored(point)
  }

  openCloud({ target }: Touch) {
    this.lock(target!)
    app.net.ask(new CS_OpenCloud(target!.getComponentInParent(MapCloud)!.tile))
  }

  enterPoint({ target }: Touch) {
    if (isFighting()) return
    const shown = target!.getComponentInParent(MapPoint)!
    this.lock(target!, this.newcomers.has(shown) ? SHORT_LOCK : LOCK)
    app.net.ask(new CS_EnterExplorePoint(shown.point.pos))
  }

  private lock(node: Node, time = LOCK) {
    this.finger.active = false
    const button = node.getComponent(Button)!
    button.interactable = false
    this.addTimer(time, 0, () => {
      // The tile may have been destroyed while the lock ran.
      if (button.isValid) button.interactable = true
    })
  }

  // ---- the finger

  private isFirstToday() {
    // Asking uses up the day: a true answer stores the time, so the next call gives false. Without
    // a stored time `last` is -1 and counts as never. Days are calendar days in the device's time
    // zone, so 23:50 and 0:10 are different ones though only 20 minutes lie between.
    const now = GetServerTime()
    const last = app.user_storage.getNumber(SHOWN_AT, -1)
    if (last >= 0 && new Date(last).toDateString() === new Date(now).toDateString()) return false
    app.user_storage.set(SHOWN_AT, String(now))
    return true
  }

  private set_guide_explore(node: Node) {
    this.finger.active = true
    this.finger.worldPosition = node.worldPosition
  }

  private showFirstCloud() {
    // A Map keeps the order of insertion, so this is the cloud that was laid first.
    const cloud = [...this.mapNodes.values()].find(node => node.getComponent(MapCloud))
    if (cloud) this.set_guide_explore(cloud)
  }

  // ---- points

  /** An unstarted map begins with a talk; one that was left goes on. */
  private check_enter_point() {
    if (this.map.stat === 0) {
      const { eventType, eventData, nextEvents } = this.startEvent
      // On a story map this waits until the story page has opened; elsewhere it runs at once.
      const begin = () => eventType === EventType.TALK && this.showTalk(eventData, nextEvents)
      if (this.row.type === STORY) app.ui.Open('FloatBox', UIID.StoryView, true).then(begin)
      else begin()
      return
    }
    const { enterMapPoint } = this.model
    // Entering again brings the same answer as a tap would, and `onEnter` then opens the talk.
    // Only a talk is taken up again in this way.
    if (enterMapPoint && this.eventOf(enterMapPoint).eventType === EventType.TALK) {
      app.net.ask(new CS_EnterExplorePoint(enterMapPoint.pos))
    }
  }

  /** The opening talk: its end starts the exploration. */
  private showTalk(talkId: number, nextEvents: number[]) {
    this.talk(talkId, choice => {
      // A choice is an index into `nextEvents`: choice 1 takes the second event, and if that is a
      // talk too, it follows with a list of its own. END is no index, so it skips the lookup and
      // sends the request below.
      const next = choice === END ? undefined : tables.dup_explorer_event.find(nextEvents[choice])
      if (next?.eventType === EventType.TALK) return this.showTalk(next.eventData, next.nextEvents)
      this.hideTalk()
      if (choice === END) app.net.ask(new CS_StartExplore())
    })
  }

  /** Shows a talk; whoever began it hides it. */
  talk(talkId: number, onChoice: (choice: number) => void) {
    this.talkRoot.active = true
    // The opening talk, the points and the elite view share one talk view, so each talk replaces
    // the callback of the one before.
    this.talkView.selecedCallback = onChoice
    this.talkView.setTalkId(talkId)
  }

  hideTalk() {
    this.talkRoot.active = false
  }

  eventOf({ event }: ExploreNode) {
    return tables.dup_explorer_event.get(event.curr_event)!
  }

  finish(point: ExploreNode, answer = 0) {
    const request = new CS_FinishExplorePoint(point.pos, answer)
    const done = ({ curr_event }: SC_FinishExplorePoint) => {
      // Neither 0 nor a missing number brings another event, so the talk closes. With a next event
      // it stays open, and a second talk can follow without a gap.
      if (!curr_event) this.hideTalk()
    }
    if (this.eventOf(point).eventType === EventType.BATTLE) askFight(request, done)
    else app.net.ask(request, done)
  }

  private onEnter() {
    const point = this.model.enterMapPoint!
    this.mapNodes.get(point.pos)?.getComponent(MapPoint)?.showCost()
    if (point.typ === ELITE) return this.eliteExploreView.show(this)
    // Fights and finds need no decision and are finished at once, while a talk has to give its
    // answer first. For other types nothing is sent here.
    const { eventType } = this.eventOf(point)
    if (eventType === EventType.BATTLE || eventType === EventType.FIND) this.finish(point)
    if (eventType === EventType.TALK) this.askAt(point)
  }

  private askAt(point: ExploreNode) {
    this.talk(this.eventOf(point).eventData, choice => {
      if (choice === END) this.hideTalk()
      // END is -1 and is sent as answer 0; a real choice, say 2, goes out unchanged.
      this.finish(point, Math.max(0, choice))
    })
  }

  private on_trigger_next() {
    const point = this.model.enterMapPoint
    // `watch` calls this too, and the point may have ended with the fight.
    if (!point) return this.hideTalk()
    if (this.eventOf(point).eventType === EventType.TALK) return this.askAt(point)
    this.hideTalk()
    // There is nothing to choose here, so the chain goes on by itself: the answer to this request
    // may lead back to this method.
    this.finish(point)
  }

  private async watch(result: BattleResult) {
    this.hideTalk()
    await watchFight(result)
    // The elite view goes by the `flag` of its point. Elsewhere only a result of 0, a fight won,
    // leads on to the next event; after another result no request follows.
    if (this.eliteExploreView.node.active) this.eliteExploreView.check_event_point()
    else if (result.rc === 0) this.on_trigger_next()
  }

  private onEventDone(id: number) {
    const jumpId = tables.dup_explorer_event.get(id)?.jumpId
    // Without a `jumpId` the page stays open.
    if (!jumpId) return
    Jump.JumpTo(jumpId)
    this.Close()
  }

  // ---- what the player has

  private showPets() {
    this.petBar.show(this.map.pet)
  }

  /** Whoever fell can be helped; any other place opens the line-up. */
  onPet(_: Touch, place: number) {
    const pet = this.map.pet.find(({ pos }) => pos === place)
    if (pet && pet.hp <= 0) this.revive.showRevive(pet, this.map.reborn)
    else this.exploreTheLineup.Show()
  }

  private showProgress() {
    const { open, count } = this.map
    // The start tile is open from the beginning and doesn't count. With 4 tiles open and a `count`
    // of 12 the share is 3 / 12 = 0.25, shown as 25. Rounding down keeps 100 for a map that is
    // fully open, and a `count` of 0 gives 0 instead of a division by zero.
    const share = count ? (open.length - 1) / count : 0
    this.explorationProgress.SetLangId('Explore.explorationProgress', Math.floor(100 * share))
    this.progress.progress = share
  }

  private showEnergy() {
    this.energyLable.SetLangId('empty', this.map.total_energy)
  }

  private showMission() {
    const { main, finish, dup_reward } = this.map
    const isReady = finish === 1 && !dup_reward
    this.mainMissionDesc.Setl10Text(tables.dup_explorer_main.get(main)!.eventDesc)
    this.todo.active = !isReady
    this.done.active = isReady
    this.mainMissionState.SetLangId(dup_reward ? 'Explore.已领取' : 'Explore.未完成')
  }

  onClick_MainMission_Finish() {
    const { finish, dup_reward } = this.map
    // The same condition that shows `done`, so a tap in another state sends nothing.
    if (finish !== 1 || dup_reward) return
    // The model marks the reward as taken in its own handler; the callback only shows what it was.
    app.net.ask(new CS_FinishMainMission(), ({ drop }) => showRewards(drop))
  }
}
