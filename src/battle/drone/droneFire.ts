import { Feature } from '@/config/feature'
import { app, tables } from '@/core/app'
import { formatTime } from '@/core/dates'
import type { LoadNode } from '@/core/res/loadNode'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import type { Point } from '@/engine/math'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { Skeleton } from '@/engine/skeleton/skeleton'
import type { Touch } from '@/engine/touch'
import { Tween, tween } from '@/engine/tween'
import { Button } from '@/engine/widgets/button'
import type { ProgressBar } from '@/engine/widgets/progressBar'
import { DroneEvent } from '@/player/drone/dronesDataModel'
import { Figure } from '@/ui/figures/skin'
import { UIID } from '@/ui/uiid'
import { clickEffect } from '@/ui/utils/clickEffect'
import type { Battle } from '../battle'
import { EffectLayer, showEffect } from '../effects/effects'
import { flightOf, fly } from '../effects/projectile'
import { playEffect } from '../field/ground'
import { isBattlePaused } from '../pause'
import { DAMAGE_TYPE } from '../rules/damage'
import { below } from '../rules/random'
import { playFightSound } from '../sounds'
import { normalSpeed } from '../speed'
import { surroundings } from '../surroundings'
import { battery } from './battery'

const BULLET = 7301004
const BULLET_HIT = 7301504
const FLASH = 7302000
/** Milliseconds after a shot in which a finger on the drone only missed the field. */
const HASTE = 700
/** Shots a second in a burst. */
const BURST_RATE = 7

/** How far a tap turns it up. */
const KICK = 16
const KICK_TAG = 1002
/** How far it sways to both sides. */
const DRIFT = 9

/** Looks of the drone: with power, and tired without it. */
const powered = { attack: 'attack01', idle: 'idle01' }
const tired = { attack: 'attack02', idle: 'idle02' }

/** The player's part of the fight: his taps, the burst that ten of them start, and the battery. */
export class DroneFire extends View {
  drone!: LoadNode
  angerEffect!: LoadNode
  energyProgress!: ProgressBar
  energyMaxProgress!: ProgressBar
  downcountLable!: Label
  gamespeed!: LoadSpriteAtlas
  /** Shots since the last report. */
  clickCount = 0
  private lastTap = 0
  /** Taps count while a wave is being fought. */
  isReady = false

  private battle!: Battle
  private clickDmg = 0
  private elapseFireTime = 0
  private lastPosition: Point | null = null
  private readonly bulletPools: Node[] = []
  private timerId = 0

  private get mainLine() {
    return app.datamodel.Get('MainLine')
  }

  private get isBursting() {
    const { energyClickCount, maxEnergyTime } = this.mainLine
    return energyClickCount >= maxEnergyTime
  }

  Show(battle: Battle) {
    this.battle = battle
    const drone = app.datamodel.Get('Drone')
    drone.on(DroneEvent.LV_UP, this.refresh_drone, this)
    drone.on(DroneEvent.LV_BREAK, this.refresh_drone, this)
    drone.on(DroneEvent.BATTERY_TIME_UPDATE, this.on_battery_time_update, this)
    this.drone.onDone = () => {
      this.update_drone_energy()
      this.droneIdle()
    }
    // Before there are batteries, a tap on the drone is one on the field.
    this.drone.getComponent(Button)!.passThrough = !surroundings.isOpen(Feature.BATTERIES)
    this.angerEffect.Url = `effect/${tables.effect_stencil.get(FLASH)?.name}`
    this.refresh_drone()
    this.on_battery_time_update()
  }

  release() {
    app.datamodel.Get('Drone').targetOff(this)
  }

  override onDestroy() {
    if (this.battle) this.release()
  }

  refresh_drone() {
    const { ava, lv } = app.datamodel.Get('Drone').GetDrone()
    const look = tables.avatar_stencil.get(ava)
    this.drone.Url = `model/${look && tables.model_stencil.get(look.model)?.model}`
    this.clickDmg = tables.player_level.get(lv)?.clickDmg ?? 0
  }

  // ---- shots

  /** A tap, or without one a shot that the drone fires by itself. */
  onClick_Attack(touch?: Touch) {
    const { battle } = this
    battle.tapHint.rest()
    if (touch) this.lastTap = host.now()
    if (this.clickDmg <= 0 || !this.isReady || (touch && battery.running)) return
    if (touch) clickEffect.isclickEffect = false
    const figure = this.drone.attachNode?.getComponent(Figure)
    if (!figure) return
    const living = [...battle.team2.values()].filter(unit => !unit.isDeath)
    const target = living.length ? living[below(battle.random, living.length)] : null
    this.lastPosition = target?.figure.getCenterPoint() ?? this.lastPosition
    if (!this.lastPosition) return
    this.clickCount++
    if (touch) this.kick()
    if (touch && this.chargeBurst()) return
    const end = this.lastPosition
    this.withBullet(bullet => {
      bullet.active = true
      bullet.worldPosition = figure.getSocket('root/飞行').worldPosition
      this.play('attack')
      const flight = flightOf(tables.effect_stencil.get(BULLET)!.name)
      if (!flight) return
      fly(bullet, flight, end, () => {
        bullet.active = false
        this.bulletPools.push(bullet)
        if (target?.isValid && !target.isDeath) target.hurt(null, this.clickDmg, DAMAGE_TYPE.CLICK)
        playEffect(battle, end, BULLET_HIT)
      })
    })
  }

  /** A tap is felt. */
  private kick() {
    const { node } = this.drone
    Tween.stopAll(node, KICK_TAG)
    tween(node).tag(KICK_TAG).to(0.05, { angle: KICK }).to(0.25, { angle: 0 }, { easing: 'backOut' }).start()
    playFightSound('shot', node)
  }

  /** A tap on the drone itself asks for batteries, or belongs to the shots before it. */
  onClickDrone(touch: Touch) {
    if (host.now() - this.lastTap < HASTE) this.onClick_Attack(touch)
    else if (surroundings.isOpen(Feature.BATTERIES)) app.ui.Open('Battery', UIID.BATTERY_BOX, false)
  }

  /** A tap brings the burst nearer. While one runs it only makes it last: then this was all the tap did. */
  private chargeBurst() {
    const { mainLine, isBursting } = this
    if (isBursting) mainLine.energyElapseTime = Math.max(0, mainLine.energyElapseTime - 1)
    else mainLine.energyClickCount++
    this.update_drone_energy()
    return isBursting
  }

  private withBullet(fire: (bullet: Node) => void) {
    const rested = this.bulletPools.pop()
    if (rested) {
      fire(rested)
      return
    }
    showEffect(BULLET, true, (bullet, { top }) => {
      if (!this.isValid) return false
      const { effect_draw, dynamic_draw } = this.battle
      ;(top === EffectLayer.TOP ? effect_draw : dynamic_draw).addChild(bullet)
      fire(bullet)
      return true
    })
  }

  override update() {
    if (!this.battle) return
    // The steady clock carries its way from one battle into the next.
    this.drone.node.x = DRIFT * Math.sin(host.now() / 600)
    this.fireByItself()
  }

  /** Burst and automatic fire keep real time, however fast the game runs. */
  private fireByItself() {
    const { isBursting, mainLine } = this
    const cell = battery.running
    if (!isBursting && !cell) return
    const isGuiding = surroundings.get_guide_state()
    if (isBursting && !isGuiding) {
      mainLine.energyElapseTime += director.realDeltaTime
      this.update_drone_energy()
    }
    this.elapseFireTime += director.realDeltaTime
    const interval = 1 / (cell ? cell.frequency[0] : BURST_RATE)
    if (this.elapseFireTime < interval || isGuiding || isBattlePaused) return
    this.elapseFireTime = 0
    this.onClick_Attack()
    // A battery fires for hours.
    if (!cell) playFightSound('shot', this.drone.node, 0.6)
  }

  /** Ends a burst that is over and shows how near the next one is. A battery hides both bars. */
  update_drone_energy() {
    const { mainLine, energyProgress, energyMaxProgress } = this
    const { maxEnergyTime } = mainLine
    const hasBattery = !!battery.running
    if (!hasBattery && mainLine.energyElapseTime >= maxEnergyTime) {
      mainLine.energyClickCount = 0
      mainLine.energyElapseTime = 0
    }
    const { isBursting } = this
    if (isBursting && !hasBattery && !energyMaxProgress.node.active) this.flash()
    energyProgress.node.active = !hasBattery && !isBursting
    energyProgress.progress = mainLine.energyClickCount / maxEnergyTime
    energyMaxProgress.node.active = !hasBattery && isBursting
    energyMaxProgress.progress = 1 - mainLine.energyElapseTime / maxEnergyTime
  }

  private flash() {
    const { node, attachNode } = this.angerEffect
    playFightSound('burst', this.drone.node)
    node.active = true
    const play = attachNode?.getComponent(Skeleton)?.setAnimation('run03')
    if (!play) node.active = false
    else play.onComplete = () => (node.active = false)
  }

  // ---- battery

  /** Counts the battery down, once a second, and ends what it brought. */
  on_battery_time_update() {
    this.delTimer(this.timerId)
    this.update_game_time_scale()
    this.droneIdle()
    this.countDown()
    if (battery.running) this.timerId = this.addTimer(1000, 1000, () => this.countDown())
  }

  private countDown() {
    const left = app.datamodel.Get('Drone').GetBatteryRemainTime()
    this.downcountLable.text = left > 0 ? formatTime(left, '{hh}:{mm}:{ss}') : ''
    this.update_drone_energy()
    if (left > 0) return undefined
    this.update_game_time_scale()
    this.droneIdle()
    return true
  }

  /** The replay screen has a speed of its own. */
  update_game_time_scale() {
    if (this.battle.look_time_scale) return
    const cell = battery.running
    this.gamespeed.node.active = !!cell
    if (cell) this.gamespeed.Url = cell.speedIcon
    director.timeScale = normalSpeed() * (cell?.multiple[0] ?? 1)
  }

  // ---- figure

  droneIdle() {
    this.play('idle')
  }

  private play(action: keyof typeof powered) {
    const skeleton = this.drone.attachNode?.getComponent(Skeleton)
    const looks = battery.running || !surroundings.isOpen(Feature.BATTERIES) ? powered : tired
    if (action === 'attack') skeleton?.setAnimation(looks.attack)
    skeleton?.addAnimation(looks.idle, true)
  }
}
