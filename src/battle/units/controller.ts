import { app, tables } from '@/core/app'
import { LocalizationParams, type TextObject } from '@/core/localization'
import { LoadNode } from '@/core/res/loadNode'
import { Component } from '@/engine/component'
import { director } from '@/engine/director'
import type { Easing } from '@/engine/easing'
import type { Point } from '@/engine/math'
import { Node, NodeEvent } from '@/engine/node'
import { Sprite } from '@/engine/pictures/sprite'
import { SKELETON_EVENT } from '@/engine/skeleton/skeleton'
import type { TrackEntry } from '@/engine/skeleton/trackEntry'
import { Tween, tween } from '@/engine/tween'
import { ACTION_STATE, skin as Skin } from '@/ui/figures/skin'
import { kit } from '@/ui/kit/style'
import { AsyncUtil } from '../asyncUtil'
import type { Battle } from '../battle'
import { EffectLayer, showEffect } from '../effects/effects'
import { RUNNING_SPEED } from '../field/backdrop'
import { SortRender } from '../field/sortRender'
import type { HeadBar } from '../hud/headBar'
import { getNumberString } from '../numberText'
import type { BuffRow } from '../rules/buff'
import { Constant } from '../rules/constant'
import { Fighter } from '../rules/fighter'
import { PlayerState, TEAM_TYPE, unitEvent } from '../rules/terms'
import type { CastSkill } from '../skills/castSkill'
import { CreateSkill } from '../skills/skillMgr'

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

/** Gives a unit its frames and timers. */
class Body extends Component {
  unit!: Controller

  override update() {
    this.unit.update()
  }
}

/** A unit on the screen: its figure, its ways and its actions. */
export abstract class Controller extends Fighter {
  declare readonly owner: Battle
  declare readonly waitSkill: CastSkill[]

  readonly asyncUtil: AsyncUtil
  skin: Skin | null = null
  headBar: HeadBar | null = null
  /** Its model is there, or will never come. */
  IsInited = false
  isMoving = false

  /** Takes the shakes of hits. */
  protected readonly figure = new Node('model')
  private readonly shadow = new Node('shadow')
  private readonly body: Body
  private readonly effects = new Set<number>()
  private readonly buffIcons = new Map<number, number>()
  private bornPoint: Point | null = null
  private weapon = 0
  private headHeight = 0

  constructor(
    owner: Battle,
    readonly node: Node,
    team: number,
    place: number,
  ) {
    super(owner, node, team)
    this.LogicIndex = place
    this.body = node.addComponent(Body)
    this.body.unit = this
    this.asyncUtil = new AsyncUtil(this.body)
    node.addComponent(SortRender)
    node.addChild(this.figure)
    node.once(NodeEvent.DESTROYED, this.onDestroy, this)
  }

  override get isValid() {
    return this.node.isValid
  }

  // ---- figure

  protected showModel(modelId: number) {
    const loader = this.figure.addComponent(LoadNode)
    loader.ignoreGTimeScale = false
    loader.onDone = () => {
      this.skin = loader.attachNode!.getComponent(Skin)
      this.skin!.flipX = this.isOf(TEAM_TYPE.RIGHT)
      this.modelDone()
    }
    // Without a figure the unit still fights: the battle must go on.
    loader.onError = () => this.modelDone()
    loader.Url = `model/${tables.model_stencil.get(modelId)?.model}`
  }

  protected showShadow(width: number, height = width / 4) {
    const { shadow } = this
    const sprite = shadow.addComponent(Sprite)
    sprite.sizeMode = 'fill'
    sprite.image = kit('shadow')
    shadow.setContentSize(width, height)
    this.node.insertChild(shadow, 0)
  }

  /** Shows a weapon in the hand, and the ways in which it is held and used. */
  setWeapon(weaponId: number) {
    const weapon = tables.weapon.get(weaponId)
    if (!weapon || !this.skin || this.weapon === weaponId) return
    this.weapon = weaponId
    weapon.actionlist.forEach((animation, state) => {
      this.skin!.setAtionState(state, animation)
    })
    const held = weapon.model && tables.model_stencil.get(weapon.model)
    if (held) this.skin.setClothes(weapon.attachPoint, held.model)
  }

  /** Takes the weapon of its next skill in the hand. */
  Ready() {
    this.nextSkill?.Ready()
  }

  /** Stands, or runs on with the squad. */
  rest() {
    this.keep(this.owner.isMarching ? ACTION_STATE.RUN : ACTION_STATE.IDEL)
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
      const limit = this.body.addTimer(LONGEST_CAST, 0, done)
      return () => {
        node.off(SKELETON_EVENT, heard)
        this.body.delTimer(limit)
      }
    })
    return left
  }

  // ---- places

  /** Where it stands between its actions. The first one also puts it there. */
  get BornPoint() {
    return this.bornPoint ?? this.node.worldPosition
  }

  set BornPoint(point: Point) {
    if (!this.bornPoint) this.node.worldPosition = point
    this.bornPoint = point
  }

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
    if (this.skin) this.headHeight ||= this.socket('root/血条').y - this.skin.node.worldPosition.y + HAIR
    return { x, y: y + this.headHeight }
  }

  /** A point so far in front of it. */
  getRightPos(distance: number) {
    const { x, y } = this.node.worldPosition
    return { x: this.isOf(TEAM_TYPE.RIGHT) ? x - distance : x + distance, y }
  }

  /** Every move takes the same time, however far it is. */
  Move(target: Point, { turn = true, run = true, seconds = 0.15, easing }: MoveOptions = {}) {
    const { node, skin } = this
    const { x, y } = node.worldPosition
    if (this.isDeath || Math.hypot(target.x - x, target.y - y) <= 1) return
    Tween.stopAll(node, MOVE_TAG)
    this.isMoving = true
    if (run) this.keep(ACTION_STATE.RUN)
    if (turn && skin) skin.flipX = target.x < x
    tween(node)
      .tag(MOVE_TAG)
      .to(seconds, { worldPosition: target }, { easing })
      .call(() => {
        this.isMoving = false
        if (skin) skin.flipX = this.isOf(TEAM_TYPE.RIGHT)
        if (run) this.rest()
      })
      .start()
  }

  /** Fallen, it lies still while the ground passes, and is soon out of sight. */
  stayBehind() {
    const { node, headBar } = this
    tween(node).tag(MOVE_TAG).by(1, { x: -RUNNING_SPEED }).start()
    for (const shown of headBar ? [node, headBar.node] : [node]) {
      tween(shown).tag(MOVE_TAG).delay(0.25).to(0.3, { opacity: 0 }).start()
    }
  }

  // ---- actions

  /** Casts what its anger allows. Fails with "death" when it falls meanwhile. */
  async atk() {
    if (!this.isValid) throw new Error('已经销毁')
    if (this.HasState(PlayerState.VERTIGO)) return
    this.updateWaitSkills()
    // Skills that join meanwhile are cast too.
    for (const skill of this.waitSkill) {
      skill.Ready()
      this.events.emit(unitEvent.PLAYER_ATTACK)
      await skill.attack()
      if (this.isDeath) throw new Error('death')
      this.Move(this.BornPoint, { turn: false, run: false, seconds: 0.2 })
      await this.asyncUtil.check(() => !this.isMoving)
    }
    this.Ready()
  }

  override CreateSkill(skillId: number, weaponId: number): CastSkill {
    return CreateSkill(this, skillId, weaponId)
  }

  override get nextSkill() {
    return super.nextSkill as CastSkill | null
  }

  protected override later(seconds: number, callback: () => void) {
    const delay = Math.floor(Math.floor(1000 * seconds) / director.timeScale)
    this.body.addTimer(delay, 0, callback)
  }

  // ---- what it shows

  tlak(text: TextObject) {
    this.headBar?.tlak(text)
  }

  /** The shield shows as what lies beyond the health. */
  refresh_hp_and_shield() {
    const { hp, shieldVal, headBar } = this
    const total = Math.max(this.maxHP, hp + shieldVal)
    headBar?.setShieldProgress(shieldVal > 0 ? hp + shieldVal : 0, total)
    headBar?.setProgress(hp, total)
  }

  override onChangeHPValue() {
    this.refresh_hp_and_shield()
  }

  override onChangeShieldValue() {
    this.refresh_hp_and_shield()
  }

  override onChangeAngerValue() {
    this.headBar?.setAngerProgress(this.anger, this.maxAnger)
  }

  override onDamage(_attacker: Fighter | null, amount: number, type: number) {
    this.HurtEffect()
    this.headBar?.damage_tips(getNumberString(amount), type)
    this.refresh_hp_and_shield()
  }

  override onCure(_caster: Fighter, amount: number) {
    this.headBar?.cure_tips(getNumberString(amount))
  }

  override onTiggerBuff(id: number, { talk, buffIcon }: BuffRow, isTop: boolean) {
    const { headBar } = this
    if (!headBar) return
    if (talk?.key && talk.key !== '0' && !isTop) headBar.buff_tips(new LocalizationParams(talk).text, 0)
    if (buffIcon && buffIcon !== '0' && !this.buffIcons.has(id)) {
      this.buffIcons.set(id, headBar.add_buff_icon(buffIcon))
    }
  }

  override onRemoveBuff(id: number) {
    const icon = this.buffIcons.get(id)
    if (icon === undefined) return
    this.buffIcons.delete(id)
    this.headBar?.del_buff_icon(icon)
  }

  override add_effect(effectId: number, loop: boolean) {
    const id = showEffect(effectId, loop, (node, { top }) => {
      if (!this.isValid) return false
      if (top !== EffectLayer.TOP) {
        this.node.addChild(node)
        node.setPosition(0, 0)
        return true
      }
      this.owner.effect_draw.addChild(node)
      node.worldPosition = this.node.worldPosition
      if (this.skin?.flipX) node.scaleX *= -1
      return true
    })
    if (loop) this.effects.add(id)
    return id
  }

  override del_effect(id: number) {
    this.effects.delete(id)
    app.node.DestoryId(id)
  }

  /** A blow pushes the figure back and swells it for a moment. */
  private HurtEffect() {
    const { figure } = this
    Tween.stopAll(figure)
    const back = this.skin?.flipX ? 15 : -15
    tween(figure)
      .to(0.07, { x: back, y: -10, scale: 1.2 }, { easing: 'quadOut' })
      .to(0.07, { x: 0, y: 0, scale: 1 })
      .start()
  }

  // ---- life

  /** Each frame: the bar follows the head. */
  update() {
    this.headBar?.moveTo(this.getHeadPoint())
  }

  /** The model is loaded, or failed to. */
  protected modelDone() {
    this.IsInited = true
    this.Ready()
  }

  protected createHeadBar() {
    this.headBar = this.owner.createHeadBar()
    this.headBar.setType(this.isOf(TEAM_TYPE.LEFT) ? 1 : 2)
    this.refresh_hp_and_shield()
    this.anger = Constant.DEFAULT_INIT_ANGER
  }

  override onDeath() {
    this.skin?.play(ACTION_STATE.DEATH)
    this.shadow.active = false
    this.headBar?.hush()
    Tween.stopAll(this.node, MOVE_TAG)
    this.isMoving = false
    super.onDeath()
    this.endEffects()
    this.asyncUtil.Clear('death')
  }

  protected onDestroy() {
    this.asyncUtil.Clear()
    this.clearPSkills()
    this.clearBuffs()
    this.endEffects()
    this.headBar?.node.destroy()
  }

  private endEffects() {
    for (const id of this.effects) this.del_effect(id)
  }
}
