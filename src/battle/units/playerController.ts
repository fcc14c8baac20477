import { tables } from '@/core/app'
import { Node } from '@/engine/node'
import type { PartnerData } from '@/partner/partnerData'
import type { Attribute } from '@/player/attributes'
import type { Battle } from '../battle'
import { battery } from '../drone/battery'
import { Constant } from '../rules/constant'
import { equip, partnerMakeup } from '../rules/makeup'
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
    this.skinConfig = tables.pet_skin.get(pData.pet_skin)!
    equip(this, partnerMakeup(pData))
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
}
