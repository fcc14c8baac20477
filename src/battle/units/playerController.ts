import { app, tables } from '@/core/app'
import { LoadNode } from '@/core/res/loadNode'
import { Node } from '@/engine/node'
import { Skeleton } from '@/engine/skeleton/skeleton'
import { Tween, tween } from '@/engine/tween'
import type { PartnerData } from '@/partner/partnerData'
import type { Attribute } from '@/player/attributes'
import type { Battle } from '../battle'
import { battery } from '../drone/battery'
import { Constant } from '../rules/constant'
import { TEAM_TYPE } from '../rules/terms'
import { Controller, MOVE_TAG } from './controller'

/** `effect_stencil` row of the aura of full anger. */
export const ANGER_EFFECT = 7302000

/** A partner of the formation. */
export class PlayerController extends Controller {
  readonly skinConfig
  private readonly aura = new Node('anger')
  private isGlowing = false

  constructor(
    owner: Battle,
    readonly pData: PartnerData,
  ) {
    super(owner, new Node(String(pData.cid)), TEAM_TYPE.LEFT, pData.i!)
    for (const { key, val } of pData.att) this.setAttrValue(key, val)
    this.skinConfig = tables.pet_skin.get(pData.pet_skin)!
    const [normal, angry] = this.skinConfig.weaponId
    this.addWeapon(angry, () => this.hasMaxAnger)
    this.addWeapon(normal)
    for (const skill of app.datamodel.Get('Partner').getPskill(pData.id)) this.SetPSkill(skill)
    this.hp = this.maxHP
    this.showShadow(90)
    this.addAura()
    this.showModel(this.skinConfig.model)
  }

  /** A running battery makes the whole squad stronger. */
  override getAttibuteValue(attribute: Attribute, withTemp = true) {
    return super.getAttibuteValue(attribute, withTemp) + battery.bonus(attribute)
  }

  /** Hops for joy, each a little after his neighbour. */
  cheer() {
    const { figure, isDeath, LogicIndex } = this
    if (isDeath) return
    Tween.stopAll(figure)
    tween(figure)
      .delay(0.03 * LogicIndex)
      .to(0.1, { x: 0, y: 30, scale: 1 }, { easing: 'quadOut' })
      .to(0.1, { y: 0 }, { easing: 'quadIn' })
      .to(0.08, { y: 14 }, { easing: 'quadOut' })
      .to(0.08, { y: 0 }, { easing: 'quadIn' })
      .start()
  }

  /** After a won wave the living catch their breath; health does not come back. */
  on_battle_group_restule() {
    if (this.isDeath) return
    this.anger = Constant.DEFAULT_INIT_ANGER
    this.aura.active = false
    this.resetPSkills()
    this.clearBuffs()
    this.Ready()
  }

  protected override modelDone() {
    super.modelDone()
    this.createHeadBar()
  }

  override onChangeAngerValue() {
    super.onChangeAngerValue()
    const { aura, hasMaxAnger } = this
    if (this.isGlowing === hasMaxAnger) return
    this.isGlowing = hasMaxAnger
    const skeleton = aura.getComponentInChildren(Skeleton)
    if (hasMaxAnger) {
      aura.active = true
      skeleton?.setAnimation('run00')
      skeleton?.addAnimation('run01', true)
      return
    }
    const end = skeleton?.setAnimation('run02')
    if (!end) aura.active = false
    else end.onComplete = () => (aura.active = false)
  }

  override onDeath() {
    this.aura.active = false
    if (this.headBar) tween(this.headBar.node).tag(MOVE_TAG).delay(1.5).to(0.2, { opacity: 0 }).start()
    super.onDeath()
  }

  private addWeapon(weapon: number, condition?: () => boolean) {
    const { skillID } = tables.weapon_star.getUnionKey(weapon, this.pData.section)!
    this.SetSkill(skillID, weapon, condition)
  }

  private addAura() {
    const loader = this.aura.addComponent(LoadNode)
    loader.ignoreGTimeScale = false
    loader.Url = `effect/${tables.effect_stencil.get(ANGER_EFFECT)?.name}`
    this.aura.active = false
    this.node.addChild(this.aura)
  }
}
