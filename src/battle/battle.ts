import { app, tables } from '@/core/app'
import { View } from '@/engine/component'
import { director } from '@/engine/director'
import type { Layout } from '@/engine/layout'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import { RESIZE, screen } from '@/engine/screen'
import type { GroupName } from '@/ui/groups'
import { ScreenEvent } from '@/ui/uiGroup'
import { UIID } from '@/ui/uiid'
import { AsyncUtil } from './asyncUtil'
import { BattleEvent } from './battleEvent'
import type { DroneFire } from './drone/droneFire'
import type { TapHint } from './drone/tapHint'
import type { Ground } from './field/ground'
import type { StageBoard } from './field/stageBoard'
import type { VehicleCells } from './field/vehicleCells'
import type { Coin_fly_to_wallet } from './hud/coinFlight'
import { isOtherLineup } from './lineup'
import { below, type Random } from './rules/random'
import { type Arena, BATTLE_ROUND_START, TEAM_TYPE } from './rules/terms'
import { playStage } from './stage'
import type { Controller } from './units/controller'
import { MCVController } from './units/mcvController'
import type { MonsterController } from './units/monsterController'
import { PlayerController } from './units/playerController'

/** Where a replay may be open. */
const REPLAY_GROUPS: GroupName[] = ['Battle', 'Box']

/** How far outside their places units come on. */
const COMING_FROM = { squad: -460, monsters: 700 }

/** Who won the last battle and runs on, by the names of their nodes: the next battle finds them there. */
const runningOn = new Set<string>()

/** One attempt at a stage of the main line, which the squad fights by itself. */
export class Battle extends View implements Arena, Ground {
  /** Sent on the battle's node. */
  static readonly event = BattleEvent

  // What the layout gives.
  dynamic_draw!: Node
  effect_draw!: Node
  HP!: Node
  floating!: Node
  self!: Node
  enemy!: Node
  selfMCV!: Node
  attack_point_01!: Node
  attack_point_02!: Node
  castPoint01!: Node
  castPoint02!: Node
  headBarPrefab!: Layout
  coinToPos!: Node
  board!: StageBoard
  drone!: DroneFire
  tapHint!: TapHint
  vehicleCells!: VehicleCells
  coin_fly_to_wallet!: Coin_fly_to_wallet

  readonly team1 = new Map<number, PlayerController>()
  readonly team2 = new Map<number, MonsterController>()
  mcvController: MCVController | null = null
  readonly asyncUtil = new AsyncUtil(this)
  random: Random = Math.random
  /** The replay screen is open and rules the speed of the game. */
  look_time_scale = false
  isMarching = false

  get events() {
    return this.node
  }

  /** Brings on the squad and begins the current stage. */
  Show() {
    const { ui } = app
    ui.on(ScreenEvent.ON_OPEN, this.onScreenOpened, this)
    ui.on(ScreenEvent.ON_CLOSE, this.onScreenClosed, this)
    this.look_time_scale = REPLAY_GROUPS.some(group => ui.IsOpen(group, UIID.BATTLE))
    for (const partner of app.datamodel.Get('Partner').GetPartnersInFormation()) {
      const unit = new PlayerController(this, partner)
      this.dynamic_draw.addChild(unit.node)
      this.bringOn(unit)
      this.team1.set(unit.LogicIndex, unit)
    }
    const vehicle = app.datamodel.Get('BaseVehicle').GetEquipCar()
    if (vehicle) {
      const unit = new MCVController(this, vehicle)
      this.selfMCV.addChild(unit.node)
      this.bringOn(unit)
      this.mcvController = unit
    }
    this.events.on(BATTLE_ROUND_START, this.onRound, this)
    screen.on(RESIZE, this.regroup, this)
    this.vehicleCells.update_car_skill(this.mcvController)
    this.board.Show()
    this.drone.Show(this)
    this.tapHint.Show(this)
    if (runningOn.size) this.march(true)
    runningOn.clear()
    const stage = tables.main_dup.find(app.datamodel.Get('MainLine').dup_cid)
    if (stage) playStage(this, stage)
  }

  /** Ends the battle, wherever it stands. */
  release() {
    this.leave()
    this.coin_fly_to_wallet.outlive(this.node)
    this.node.destroy()
  }

  override onDestroy() {
    this.leave()
  }

  private leave() {
    director.targetOff(this)
    this.asyncUtil.Clear()
    app.ui.targetOff(this)
    screen.off(RESIZE, this.regroup, this)
    this.board.release()
    this.drone.release()
    this.tapHint.release()
  }

  // ---- places

  /** Partners, vehicle and monsters. */
  get units(): Controller[] {
    const { team1, team2, mcvController } = this
    return [...team1.values(), ...(mcvController ? [mcvController] : []), ...team2.values()]
  }

  /** Where a unit stands in the fight. */
  placeOf(unit: Controller) {
    if (unit.isOf(TEAM_TYPE.MCV)) return this.selfMCV.worldPosition
    const team = unit.isOf(TEAM_TYPE.LEFT) ? this.self : this.enemy
    return team.children[unit.LogicIndex].worldPosition
  }

  /** From where a unit comes on. */
  entryOf(unit: Controller) {
    const { x, y } = this.placeOf(unit)
    return { x: x + (unit.isOf(TEAM_TYPE.LEFT) ? COMING_FROM.squad : COMING_FROM.monsters), y }
  }

  private bringOn(unit: Controller) {
    unit.node.worldPosition = runningOn.has(unit.node.name) ? this.placeOf(unit) : this.entryOf(unit)
  }

  /** Another screen size moves the places. */
  private regroup() {
    for (const unit of this.units) {
      const { figure, node, isDeath } = unit
      const place = this.placeOf(unit)
      figure.BornPoint = place
      if (!figure.isMoving && !isDeath) node.worldPosition = place
    }
  }

  /** The living run on; the fallen stay behind with the ground. */
  march(isRunning: boolean) {
    if (this.isMarching === isRunning) return
    this.isMarching = isRunning
    this.node.emit(Battle.event.MARCH, isRunning)
    for (const unit of this.units) {
      if (!unit.isDeath) unit.figure.rest()
      else if (isRunning) unit.stayBehind()
    }
  }

  /** All waves are won: the next battle finds the living on their way. */
  keepSquad() {
    for (const { node, isDeath } of this.units) if (!isDeath) runningOn.add(node.name)
  }

  // ---- what units and skills use

  /** A monster leaves coins. */
  drop(worldPosition: Point) {
    const count = 3 + below(this.random, 5)
    this.coin_fly_to_wallet.playCoinFlyAnim(count, worldPosition, this.coinToPos.worldPosition)
    app.datamodel.Get('MainLine').drop()
  }

  refresh_enemy_hp() {
    this.board.showEnemies(this.team2.values())
  }

  // ---- what it hears

  private onRound() {
    this.vehicleCells.update_car_skill(this.mcvController)
  }

  private onScreenOpened(_: string, screen: string) {
    if (screen === UIID.BATTLE) this.look_time_scale = true
  }

  private onScreenClosed(_: string, screen: string) {
    if (screen === UIID.BATTLE) {
      this.look_time_scale = false
      this.drone.update_game_time_scale()
    }
    this.checkLineup()
  }

  /** Whoever fights is replaced when the player has chosen others. */
  checkLineup() {
    if (isOtherLineup(this)) this.node.emit(Battle.event.UPDATE_LINEUP)
  }
}
