import type { L10n } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import { LoadNode } from '@/core/res/loadNode'
import { Component } from '@/engine/component'
import type { Easing } from '@/engine/easing'
import type { Point } from '@/engine/math'
import { Node } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { SKELETON_EVENT } from '@/engine/skeleton/skeleton'
import type { TrackEntry } from '@/engine/skeleton/trackEntry'
import { Tween, tween } from '@/engine/tween'
import { holdWeapon } from '@/ui/figures/showFigure'
import { ACTION_STATE, Figure } from '@/ui/figures/skin'
import { kit } from '@/ui/kit/style'
import { AsyncUtil } from '../asyncUtil'
import { Aura } from '../effects/aura'
import { EffectLayer, showEffect } from '../effects/effects'
import { addHeadBar, type Ground } from '../field/ground'
import { SortRender } from '../field/sortRender'
import type { HeadBar } from '../hud/headBar'
import type { BuffRow } from '../rules/buff'
import { playFightSound } from '../sounds'

/** Moves and fades that end with the unit's life. */
export const MOVE_TAG = 1001

/** Real milliseconds after which nobody waits for the hit of a cast any more. */
const LONGEST_CAST = 5000

/** Hair and hats stand above the head. */
const HAIR = 16

interface MoveOptions {
  /** Looks where it goes. */
  turn?: boolean
  run?: boolean
  seconds?: number
  easing?: Easing
}

/** How a unit looks and moves, whoever decides what it does. */
export class UnitFigure extends Component {
  static requires = [SortRender]

  ground!: Ground
  /** 1 stands on the left, 2 on the right. */
  side = 1
  skin: Figure | null = null
  headBar: HeadBar | null = null
  /** Its model is there, or will never come. */
  IsInited = false
  isMoving = false
  hasFallen = false
  aura: Aura | null = null
  readonly asyncUtil = new AsyncUtil(this)

  /** Takes the shakes of hits. */
  private readonly body = new Node('model')
  private readonly shadow = new Node('shadow')
  private readonly effects = new Set<number>()
  private readonly buffIcons = new Map<number, number>()
  private weapon = 0
  private headHeight = 0

  override attached() {
    this.node.addChild(this.body)
  }

  // ---- model

  /** `done` comes without a model, too: the battle must go on. */
  showModel(modelId: number, done: () => void) {
    const loader = this.body.addComponent(LoadNode)
    loader.ignoreGTimeScale = false
    const end = () => {
      this.IsInited = true
      done()
    }
    loader.onDone = () => {
      this.skin = loader.attachNode!.getComponent(Figure)
      this.faceEnemy()
      end()
    }
    loader.onError = end
    loader.Url = `model/${tables.model_stencil.get(modelId)?.model}`
  }

  showShadow(width: number, height = width / 4) {
    const { shadow } = this
    const sprite = shadow.addComponent(Sprite)
    sprite.sizeMode = 'fill'
    sprite.image = kit('shadow')
    shadow.setContentSize(width, height)
    this.node.insertChild(shadow, 0)
  }

  /** From now on the ground behind its feet glows at full anger. */
  addAura() {
    const node = new Node('anger')
    this.aura = node.addComponent(Aura)
    this.node.insertChild(node, this.body.getSiblingIndex())
  }

  setWeapon(weaponId: number) {
    if (!this.skin || this.weapon === weaponId) return
    this.weapon = weaponId
    holdWeapon(this.skin, weaponId)
  }

  private faceEnemy() {
    if (this.skin) this.skin.flipX = this.side !== 1
  }

  /** Stands, or runs on with the squad. */
  rest() {
    this.keep(this.ground.isMarching ? ACTION_STATE.RUN : ACTION_STATE.IDEL)
  }

  /** Goes on with what it does already, without a jump. */
  private keep(state: ACTION_STATE) {
    const { skin } = this
    if (skin && skin.skeleton.current?.name !== skin.findAnimation(state)) skin.play(state, true)
  }

  /** Waits for the moment that an animation marks with an event, and gives the seconds that it still takes. */
  async moment(play: TrackEntry) {
    let left = 0
    await this.asyncUtil.until(done => {
      const { node } = this.skin!
      const heard = (_: string, animation: string) => {
        if (animation !== play.name) return
        left = Math.max(0, play.duration - play.trackTime)
        done()
      }
      node.on(SKELETON_EVENT, heard)
      play.onComplete = done
      const limit = this.addTimer(LONGEST_CAST, 0, done)
      return () => {
        node.off(SKELETON_EVENT, heard)
        this.delTimer(limit)
      }
    })
    return left
  }

  // ---- places

  /** Where it stands between its actions. */
  BornPoint: Point = { x: 0, y: 0 }

  /** Where its shots start. */
  getFirePoint() {
    return this.socket('root/飞行')
  }

  getCenterPoint() {
    return this.socket('root/中心点')
  }

  private socket(path: string) {
    return (this.skin?.getSocket(path) ?? this.node).worldPosition
  }

  /** The figure's height is measured once, so that its bar doesn't nod with the head. */
  getHeadPoint() {
    const { x, y } = this.node.worldPosition
    if (this.skin) this.headHeight ||= this.measure(this.skin)
    return { x, y: y + this.headHeight }
  }

  /** A blow may swell the figure just now. */
  private measure({ node }: Figure) {
    return (this.socket('root/血条').y - node.worldPosition.y) / this.body.scaleY + HAIR * this.node.scale
  }

  /** A point so far in front of it. */
  getRightPos(distance: number) {
    const { node, side } = this
    return node.parent!.toWorld({ x: side === 1 ? node.x + distance : node.x - distance, y: node.y })
  }

  /** Every move takes the same time, however far it is. */
  Move(target: Point, { turn = true, run = true, seconds = 0.15, easing }: MoveOptions = {}) {
    const { node, skin } = this
    const { x, y } = node.worldPosition
    if (this.hasFallen || Math.hypot(target.x - x, target.y - y) <= 1) return
    Tween.stopAll(node, MOVE_TAG)
    this.isMoving = true
    if (run) this.keep(ACTION_STATE.RUN)
    if (turn && skin) skin.flipX = target.x < x
    tween(node)
      .tag(MOVE_TAG)
      .to(seconds, { worldPosition: target }, { easing })
      .call(() => {
        this.isMoving = false
        this.faceEnemy()
        if (run) this.rest()
      })
      .start()
  }

  // ---- what it shows

  tlak(text: L10n) {
    this.headBar?.tlak(text)
  }

  showHeadBar() {
    this.headBar = addHeadBar(this.ground)
    this.headBar.setType(this.side)
  }

  /** The shield shows as what lies beyond the health. */
  showHealth(hp: number, shield: number, maximum: number) {
    const total = Math.max(maximum, hp + shield)
    this.headBar?.setShieldProgress(shield > 0 ? hp + shield : 0, total)
    this.headBar?.setProgress(hp, total)
  }

  showAnger(anger: number, maximum: number) {
    this.headBar?.setAngerProgress(anger, maximum)
    if (!this.hasFallen) this.aura?.glow(anger >= maximum)
  }

  /** What a buff says and the icon that tells of it. */
  showBuff(id: number, { talk, buffIcon }: BuffRow, { isSilent = false, colour = 0 } = {}) {
    const { headBar, buffIcons } = this
    if (!headBar) return
    if (talk?.key && talk.key !== '0' && !isSilent) {
      headBar.buff_tips(new LocalizationParams(talk).text, colour)
    }
    if (buffIcon && buffIcon !== '0' && !buffIcons.has(id)) {
      buffIcons.set(id, headBar.add_buff_icon(buffIcon))
    }
  }

  hideBuff(id: number) {
    const icon = this.buffIcons.get(id)
    if (icon === undefined) return
    this.buffIcons.delete(id)
    this.headBar?.del_buff_icon(icon)
  }

  hideBuffs() {
    for (const id of [...this.buffIcons.keys()]) this.hideBuff(id)
  }

  add_effect(effectId: number, loop: boolean) {
    const id = showEffect(effectId, loop, (node, { top }) => {
      if (!this.isValid) return false
      if (top !== EffectLayer.TOP) {
        this.node.addChild(node)
        node.setPosition(0, 0)
        return true
      }
      this.ground.effect_draw.addChild(node)
      node.worldPosition = this.node.worldPosition
      if (this.skin?.flipX) node.scaleX *= -1
      return true
    })
    if (loop) this.effects.add(id)
    return id
  }

  del_effect(id: number) {
    this.effects.delete(id)
    app.node.DestoryId(id)
  }

  /** A blow pushes the figure back and swells it for a moment. */
  HurtEffect() {
    const { body } = this
    playFightSound('hit', body, 0.6)
    Tween.stopAll(body)
    const back = this.skin?.flipX ? 15 : -15
    tween(body)
      .to(0.07, { x: back, y: -10, scale: 1.2 }, { easing: 'quadOut' })
      .to(0.07, { x: 0, y: 0, scale: 1 })
      .start()
  }

  /** Hops for joy after so many seconds. */
  cheer(delay: number) {
    const { body } = this
    Tween.stopAll(body)
    tween(body)
      .delay(delay)
      .to(0.1, { x: 0, y: 30, scale: 1 }, { easing: 'quadOut' })
      .to(0.1, { y: 0 }, { easing: 'quadIn' })
      .to(0.08, { y: 14 }, { easing: 'quadOut' })
      .to(0.08, { y: 0 }, { easing: 'quadIn' })
      .start()
  }

  // ---- life

  /** Each frame: the bar follows the head. */
  override update() {
    this.headBar?.moveTo(this.getHeadPoint())
  }

  /** Falls where it stands. */
  fall() {
    this.hasFallen = true
    this.skin?.play(ACTION_STATE.DEATH)
    this.shadow.active = false
    this.aura?.end()
    this.headBar?.hush()
    Tween.stopAll(this.node, MOVE_TAG)
    this.isMoving = false
    this.endEffects()
    // An empty bar would only lie over those who still stand.
    if (this.headBar) tween(this.headBar.node).tag(MOVE_TAG).delay(0.5).to(0.2, { opacity: 0 }).start()
  }

  override detached() {
    this.asyncUtil.Clear()
    this.endEffects()
    this.headBar?.node.destroy()
  }

  private endEffects() {
    for (const id of this.effects) this.del_effect(id)
  }
}
