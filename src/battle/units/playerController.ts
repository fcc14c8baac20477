import { app, tables } from '@/core/app'
import { Node } from '@/engine/node'
import type { PartnerData } from '@/partner/partnerData'
import type { Attribute } from '@/player/attributes'
import type { Battle } from '../battle'
import { battery } from '../drone/battery'
import { Constant } from '../rules/constant'
import { TEAM_TYPE } from '../rules/terms'
import { Controller } from './controller'

/** A partner of the formation. */
export class PlayerController extends Controller {
  readonly skinConfig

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
    this.figure.showShadow(90)
    this.figure.addAura()
    this.figure.showModel(this.skinConfig.model, () => this.modelDone())
  }

  /** A running battery makes the whole squad stronger. */
  override getAttibuteValue(attribute: Attribute, withTemp = true) {
    return super.getAttibuteValue(attribute, withTemp) + battery.bonus(attribute)
  }

  /** Each is glad a little after his neighbour. */
  cheer() {
    if (!this.isDeath) this.figure.cheer(0.03 * this.LogicIndex)
  }

  /** After a won wave the living catch their breath; health does not come back. */
  on_battle_group_restule() {
    if (this.isDeath) return
    this.anger = Constant.DEFAULT_INIT_ANGER
    this.figure.aura?.end()
    this.resetPSkills()
    this.clearBuffs()
    this.Ready()
  }

  protected override modelDone() {
    super.modelDone()
    this.createHeadBar()
  }

  private addWeapon(weapon: number, condition?: () => boolean) {
    const { skillID } = tables.weapon_star.getUnionKey(weapon, this.pData.section)!
    this.SetSkill(skillID, weapon, condition)
  }
}
