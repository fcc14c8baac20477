/*
 * Replays a recorded battle and then shows its results. Opening sets the speed and starts load,
 * which places an actor for each unit, waits for models and background and lets the units run in.
 * EnterBattle plays the rounds in order, while the actors change themselves and tell the screen,
 * by events on its node, to refresh its bars. The regular end and a skip both lead to result.
 * Closing ends the waits, restores the earlier speed and calls the opener back.
 */
import { Feature } from '@/config/feature'
import type { L10n } from '@/config/schema'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import type { LocalizationLable } from '@/core/localizationLable'
import { logger } from '@/core/logger'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { director } from '@/engine/director'
import type { Layout } from '@/engine/layout'
import { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { RESIZE, screen } from '@/engine/screen'
import { tween } from '@/engine/tween'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import type { Cover } from '@/ui/sight/cover'
import { UIView } from '@/ui/uiView'
import { AsyncUtil, FOREVER } from '../asyncUtil'
import { type BattleResult, BattleType, type Character, type RoundData } from '../battleResult'
import type { Backdrop } from '../field/backdrop'
import type { Ground } from '../field/ground'
import { Constant } from '../rules/constant'
import { waitOf } from '../rules/makeup'
import { normalSpeed } from '../speed'
import { surroundings } from '../surroundings'
import { ActorNode } from './actorNode'
import { playAction } from './playAction'
import { ReplayEvent } from './replayEvent'
import type { DamageInfo, Results } from './results'
import { fillBar, type SideBar, slide } from './sideBar'
import { iconOf, isVehicle } from './units'

/** What the opener says about the place of the battle. */
export interface ReplayOptions {
  battleType?: BattleType
  /** "Battle/texture/" and the name of the place. */
  background?: string
  title?: string | L10n
  title02?: string | L10n
}

/**
 * 1 when the player leaves by onClick_next, 0 when the screen closes in another way.
 */
export type CloseType = 0 | 1
type FinishCallback = (closeType: CloseType) => void

/**
 * Has to match the parameters of onOpen in order and type.
 */
declare module '@/ui/uiid' {
  interface ScreenArguments {
    [UIID.BATTLE]: [
      result: BattleResult,
      callback?: FinishCallback | null,
      options?: ReplayOptions,
      damageInfo?: DamageInfo,
    ]
  }
}

/** Where a battle takes place of which nobody says more: among the shops, at night. */
const STREET = 'Battle/texture/closingTime'
const FAST = 2
/** Where the role's speed is kept. */
const SPEED_KEY = 'timeScale'
/** Milliseconds before each round. */
const BREATH = 1000
/** Seconds in which the units run in, and from how far. */
const ENTRY = { seconds: 0.7, distance: 460 }
/** Milliseconds in which the winners are glad. */
const CHEER = 900

/** Plays the record of a battle, and tells how it ended. */
export class BattleUI extends UIView implements Ground {
  override isRecovery = false

  // What the layout gives.
  dynamic_draw!: Node
  effect_draw!: Node
  HP!: Node
  floating!: Node
  self!: Node
  enemy!: Node
  selfMCV!: Node
  enemyMCV!: Node
  /** Room for the boss of the world, and for that of a guild. Their scales are the bosses' own. */
  giant!: Node
  champion!: Node
  attack_point_01!: Node
  attack_point_02!: Node
  castPoint01!: Node
  castPoint02!: Node
  headBarPrefab!: Layout
  scene!: Node
  cover!: Cover
  background!: Backdrop
  top!: Node
  left!: SideBar
  right!: SideBar
  /** In place of the ordinary top for a world boss. */
  top2!: Node
  bossTitle!: LocalizationLable
  boss_icon!: LoadSpriteAtlas
  bossHp!: ProgressBar
  bossHpLabel!: Label
  bossAnger!: ProgressBar
  title!: LocalizationLable
  title02!: LocalizationLable
  roundTitle!: Label
  roundTitle2!: Label
  X2_ff!: LocalizationLable
  speedIcon!: LoadSpriteAtlas
  results!: Results

  readonly isMarching = false
  battleData!: BattleResult
  battleType = BattleType.DEFAULT
  /** By the units' ids. */
  readonly actionNodes = new Map<number, ActorNode>()
  private readonly asyncUtil = new AsyncUtil(this)
  private finshCallback?: FinishCallback | null
  private damageInfo: DamageInfo = {}
  private close_type: CloseType = 0
  private lastTimeScale = 1
  /** After a skip nobody begins anything more. */
  private pause = false
  /**
   * Keeps the results from being prepared twice, since both cheer and result ask for them.
   */
  private hasResult = false

  override onOpen(
    result: BattleResult,
    callback?: FinishCallback | null,
    options: ReplayOptions = {},
    damageInfo: DamageInfo = {},
  ) {
    this.battleData = result
    this.finshCallback = callback
    this.damageInfo = damageInfo
    this.battleType = options.battleType ?? BattleType.DEFAULT
    // The actors emit on this node, as it is their ground's, so the screen listens before load
    // creates them.
    this.node.on(ReplayEvent.REFRESH_HP, this.on_refresh_HP, this)
    this.node.on(ReplayEvent.REFRESH_ANGER, this.on_refresh_anger, this)
    // Read before the next line overwrites it, so that onClose can put it back.
    this.lastTimeScale = director.timeScale
    director.timeScale = app.user_storage.getNumber(SPEED_KEY, normalSpeed())
    this.update_x_state()
    app.gameEvent.on(GameEvent.JUMP_EVENT, this.Close, this)
    screen.on(RESIZE, this.regroup, this)
    this.background.Url = options.background ?? STREET
    this.cover.scene = this.background
    // Both tops get the same title, because just one of them is shown, depending on the type of
    // battle.
    for (const label of [this.title, this.bossTitle]) label.SetLangId(options.title ?? 'empty', '')
    this.title.node.parent!.active = !!options.title
    this.title02.SetLangId(options.title02 ?? 'empty', '')
    this.top2.active = this.isBossBattle
    this.top.active = !this.isBossBattle
    // Opening doesn't wait for the replay, so whatever fails in any later round ends up in this
    // catch.
    this.load().catch(error => this.stopped(error))
  }

  override onClose() {
    screen.off(RESIZE, this.regroup, this)
    this.asyncUtil.Clear()
    director.timeScale = this.lastTimeScale
    this.finshCallback?.(this.close_type)
  }

  /** Among the boxes a list may wait behind it. */
  override Close() {
    if (this.groupName === 'Box') this.Back()
    else super.Close()
  }

  private get isBossBattle() {
    return this.battleType === BattleType.WORLD_BOSS
  }

  // ---- the course of the battle

  private async load() {
    const { cs } = this.battleData.bd
    // Every tid other than 1 counts as side 2, as in ActorNode.
    const sideOf = (side: number) => cs.filter(({ tid }) => (tid === 1 ? 1 : 2) === side)
    // Has to come before the actors are added: they copy position and scale from their places.
    this.makeRoom(sideOf(2))
    for (const unit of cs) this.addActor(unit)
    this.left.showSide(sideOf(1))
    this.right.showSide(sideOf(2))
    const boss = sideOf(2).find(unit => !isVehicle(unit))
    if (boss) this.boss_icon.Url = iconOf(boss)
    // The actors report changes only, so the bars get their first values by hand. The anger of
    // side 1 is left out, as on_refresh_anger ignores that side.
    this.on_refresh_HP(1)
    this.on_refresh_HP(2)
    this.on_refresh_anger(2)
    this.update_car_skill(1)
    const actors = [...this.actionNodes.values()]
    // Who is late still fights, and is seen once he is there.
    await this.asyncUtil.check(() => this.background.isSettled && actors.every(actor => actor.IsInited))
    for (const actor of actors) {
      actor.Move(actor.BornPoint, { seconds: ENTRY.seconds, easing: 'quadOut' })
    }
    await this.EnterBattle()
  }

  private addActor(unit: Character) {
    const isLeft = unit.tid === 1
    const node = new Node(isVehicle(unit) ? 'MCV' : String(unit.cid))
    const actor = node.addComponent(ActorNode)
    actor.ground = this
    const place = this.placeOf(unit)
    if (isVehicle(unit)) {
      // A vehicle hangs in its place and is there from the start, though its actor keeps it
      // transparent until it appears.
      place.addChild(node)
      actor.BornPoint = node.worldPosition = place.worldPosition
    } else {
      this.dynamic_draw.addChild(node)
      const { x, y } = place.worldPosition
      node.scale = place.scale
      // The scale that makeRoom copied from the giant's room marks a giant; there is no other flag
      // for it.
      actor.isGiant = place.scale === this.giant.scale
      // It runs in from outside.
      node.worldPosition = { x: isLeft ? x - ENTRY.distance : x + ENTRY.distance, y }
      actor.BornPoint = { x, y }
    }
    // Comes last, because the actor reads isGiant and its ground once the model has loaded.
    actor.initialization(unit)
    this.actionNodes.set(unit.pid, actor)
  }

  private placeOf(unit: Character) {
    const isLeft = unit.tid === 1
    if (isVehicle(unit)) return isLeft ? this.selfMCV : this.enemyMCV
    // The pos of a unit is the index of its place among the children, counted from 0.
    return (isLeft ? this.self : this.enemy).children[unit.pos]
  }

  /** Another screen size moves the places. */
  private regroup() {
    for (const actor of this.actionNodes.values()) {
      actor.BornPoint = this.placeOf(actor.character).worldPosition
      // A unit on its way isn't moved by hand; it just gets its new BornPoint.
      if (!actor.isMoving) actor.node.worldPosition = actor.BornPoint
    }
  }

  /** A boss who fights alone is larger than life, and stands where there is room for that. */
  private makeRoom(enemies: Character[]) {
    // Vehicles don't count as company: a boss with nothing but a vehicle beside him still fights
    // alone.
    const [boss, ...others] = enemies.filter(unit => !isVehicle(unit))
    const rooms: { [type in BattleType]?: Node } = {
      [BattleType.WORLD_BOSS]: this.giant,
      [BattleType.GUILD]: this.champion,
    }
    const room = rooms[this.battleType]
    if (!room || !boss || others.length) return
    const place = this.enemy.children[boss.pos]
    place.worldPosition = room.worldPosition
    place.scale = room.scale
  }

  private async EnterBattle() {
    const { rs } = this.battleData.bd
    logger.debug('战斗总回合数: ', rs.length)
    for (const [i, text] of rs.entries()) {
      // Each round is a JSON string of its own and is parsed when its turn comes, so a broken one
      // stops the replay there and not at the start.
      const round: RoundData = JSON.parse(text)
      this.showRound(i + 1)
      await this.asyncUtil.deleyTime(BREATH)
      this.update_car_skill(i + 1)
      await this.PlayRound(round)
    }
    await this.cheer()
    this.result()
  }

  /**
   * The actions of a round run strictly one after another. Those in eds follow together at its
   * end, without a wait between them.
   */
  private async PlayRound({ ads, eds = [] }: RoundData) {
    for (const action of ads) {
      // After a skip this wait holds until the screen closes, as nothing sets pause back. An
      // action already under way still runs to its end.
      await this.asyncUtil.check(() => !this.pause, FOREVER)
      await playAction(this.actionNodes, action)
    }
    // No skill id is passed, so a loss here floats as one BUFF amount and isn't split into parts.
    for (const action of eds) this.actionNodes.get(action.pid)!.exec_action(action)
  }

  /** Closing the screen ends all waits; anything else is a fault in the record. */
  private stopped(error: unknown) {
    if (this.isValid) logger.error('PlayRound Error', error)
  }

  /** Meanwhile the photo of it gets ready. */
  private async cheer() {
    const winner = this.battleData.rc === 0 ? 1 : 2
    // A record without rounds has no cheering and goes straight on to result, which then prepares
    // the results itself.
    if (!this.battleData.bd.rs.length) return
    for (const actor of this.actorsOf(winner)) {
      // The delay grows with the place, so the winners don't move as one: pos 0 gets 0 and pos 3
      // gets 0.09.
      if (!actor.isDeath) actor.cheer(0.03 * actor.character.pos)
    }
    this.prepareResult()
    await this.asyncUtil.deleyTime(CHEER)
  }

  /** Shows how it ended. */
  result() {
    if (this.battleType === BattleType.TEST) return this.Close()
    // Does nothing after a regular end, where cheer has done it already; after a skip it does the
    // work.
    this.prepareResult()
    this.results.show()
  }

  private prepareResult() {
    if (this.hasResult || this.battleType === BattleType.TEST) return
    this.hasResult = true
    this.results.last = this.scene
    this.results.prepare(this.battleData, this.battleType, this.damageInfo, this.background.Url)
  }

  // ---- buttons

  onClick_X2() {
    // Any speed but the normal one goes back to normal, so a stored value that is neither of the
    // two is gone after one press.
    director.timeScale = director.timeScale === normalSpeed() ? FAST : normalSpeed()
    app.user_storage.set(SPEED_KEY, director.timeScale)
    this.update_x_state()
  }

  onClick_Skip() {
    this.pause = true
    this.result()
  }

  onClick_next() {
    // Set before closing, because onClose hands it to the callback.
    this.close_type = 1
    this.Close()
  }

  private update_x_state() {
    const isFast = director.timeScale !== normalSpeed()
    this.speedIcon.Url = isFast ? 'atlas-Battle:g_X2' : 'atlas-Battle:g_tiaoguo1'
    this.X2_ff.SetParams(isFast ? 2 : 1)
  }

  // ---- what the top tells

  private showRound(round: number) {
    for (const label of [this.roundTitle, this.roundTitle2]) {
      label.text = `${round}/${Constant.MAX_ROUND}`
      tween(label.node).to(0.1, { scale: 1.5 }).to(0.2, { scale: 1 }, { easing: 'quadOut' }).start()
    }
  }

  private actorsOf(side: number) {
    return [...this.actionNodes.values()].filter(actor => actor.side === side)
  }

  private on_refresh_HP(side: number) {
    const actors = this.actorsOf(side)
    ;(side === 1 ? this.left : this.right).showHealth(actors)
    if (side !== 1 && this.isBossBattle) fillBar(this.bossHp, this.bossHpLabel, actors)
  }

  private on_refresh_anger(side: number) {
    if (side === 1) return
    const actors = this.actorsOf(side)
    const sum = actors.reduce((all, { anger }) => all + anger, 0)
    // The bar shows the side's average, with a vehicle counted too: one actor at full anger and
    // one at none make 0.5.
    slide(this.bossAnger, sum / (actors.length * Constant.ANGER_FULL))
  }

  private update_car_skill(round: number) {
    for (const { character, side } of this.actionNodes.values()) {
      if (!isVehicle(character)) continue
      const { ass = [], pid } = character
      const { assists } = side === 1 ? this.left : this.right
      const isOwn = pid === app.datamodel.Get('Player').playerData.pid
      // The player's own slots depend on the feature being open, even when empty; those of others
      // show only if there are skills in them.
      assists.node.active = isOwn ? surroundings.isOpen(Feature.ASSIST_SKILLS) : ass.length > 0
      // Slots count from 1 for waitOf, so the skill at index 0 is asked for as slot 1.
      assists.showSlots(ass.map((skill, i) => ({ skill, rounds: waitOf(i + 1, round) })))
    }
  }
}
