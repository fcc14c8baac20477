/*
 * Joins the rules of a fighter to the figure that shows them. The hooks that the rules call on
 * damage, cure, buffs and anger are passed on to the figure, which holds no rules itself. In the
 * other direction `atk` walks through the waiting skills, lets each play out on the figure and
 * brings the unit home before the next. The figure is made in the constructor, but its model and
 * head bar come later, and until then what needs them shows nothing.
 */
import { director } from '@/engine/director'
import { type Node, NodeEvent } from '@/engine/node'
import { tween } from '@/engine/tween'
import type { Battle } from '../battle'
import { RUNNING_SPEED } from '../field/backdrop'
import { getNumberString } from '../numberText'
import type { BuffRow } from '../rules/buff'
import { Constant } from '../rules/constant'
import { Fighter } from '../rules/fighter'
import { PlayerState, TEAM_TYPE, unitEvent } from '../rules/terms'
import type { CastSkill } from '../skills/castSkill'
import { CreateSkill } from '../skills/skillMgr'
import { MOVE_TAG, UnitFigure } from './unitFigure'

/** A unit that fights on the screen by the rules. */
export abstract class Controller extends Fighter {
  declare readonly owner: Battle
  declare readonly waitSkill: CastSkill[]

  readonly figure: UnitFigure

  constructor(
    owner: Battle,
    readonly node: Node,
    team: number,
    place: number,
  ) {
    super(owner, node, team)
    this.LogicIndex = place
    this.figure = node.addComponent(UnitFigure)
    this.figure.ground = owner
    this.figure.side = this.isOf(TEAM_TYPE.LEFT) ? 1 : 2
    // `this.onDestroy` is looked up on the finished prototype chain, so the override of a subclass
    // is what gets called.
    node.once(NodeEvent.DESTROYED, this.onDestroy, this)
  }

  override get isValid() {
    return this.node.isValid
  }

  /** Takes the weapon of its next skill in the hand. */
  Ready() {
    this.nextSkill?.Ready()
  }

  /** Fallen, it lies still while the ground passes, and is soon out of sight. */
  stayBehind() {
    // The head bar hangs on the ground and not on this node, so it needs a fade of its own. Both
    // are gone after 0.25 + 0.3 = 0.55 seconds, before the slide of one second ends.
    const { node } = this
    const { headBar } = this.figure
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
    const { figure } = this
    // Skills that join meanwhile are cast too.
    for (const skill of this.waitSkill) {
      skill.Ready()
      this.events.emit(unitEvent.PLAYER_ATTACK)
      await skill.attack()
      // A target may strike back and kill, and `attack` then returns as usual. Throwing here skips
      // the way home and the remaining skills; the caller of `atk` doesn't log it for a fallen
      // unit.
      if (this.isDeath) throw new Error('death')
      // Within a distance of 1 `Move` doesn't start, `isMoving` stays false and there is nothing
      // to wait for.
      figure.Move(figure.BornPoint, { turn: false, run: false, seconds: 0.2 })
      await figure.asyncUtil.check(() => !figure.isMoving)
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
    // The delay shrinks as the game runs faster: 0.5 seconds at a time scale of 2 become 250
    // milliseconds. The scale is read once, when the timer is set.
    const delay = Math.floor(Math.floor(1000 * seconds) / director.timeScale)
    this.figure.addTimer(delay, 0, callback)
  }

  // ---- what it shows

  private showHealth() {
    this.figure.showHealth(this.hp, this.shieldVal, this.maxHP)
  }

  override onChangeHPValue() {
    this.showHealth()
  }

  override onChangeShieldValue() {
    this.showHealth()
  }

  override onChangeAngerValue() {
    this.figure.showAnger(this.anger, this.maxAnger)
  }

  override onDamage(_attacker: Fighter | null, amount: number, type: number) {
    this.figure.HurtEffect()
    this.figure.headBar?.damage_tips(getNumberString(amount), type)
    this.showHealth()
  }

  override onCure(_caster: Fighter, amount: number) {
    this.figure.headBar?.cure_tips(getNumberString(amount))
  }

  override onTiggerBuff(id: number, row: BuffRow, isTop: boolean) {
    // A silent buff still gets its icon; only its words are left out.
    this.figure.showBuff(id, row, { isSilent: isTop })
  }

  override onRemoveBuff(id: number) {
    this.figure.hideBuff(id)
  }

  override add_effect(effectId: number, loop: boolean) {
    return this.figure.add_effect(effectId, loop)
  }

  override del_effect(id: number) {
    this.figure.del_effect(id)
  }

  // ---- life

  /** The model is loaded, or failed to. */
  protected modelDone() {
    this.Ready()
  }

  protected createHeadBar() {
    // The bar must exist before the health is shown, or the values would go nowhere.
    this.figure.showHeadBar()
    this.showHealth()
    this.anger = Constant.DEFAULT_INIT_ANGER
  }

  override onDeath() {
    // Marks the figure as fallen first, so that no later move can start.
    this.figure.fall()
    super.onDeath()
    this.figure.asyncUtil.Clear('death')
  }

  protected onDestroy() {
    this.clearPSkills()
    this.clearBuffs()
  }
}
