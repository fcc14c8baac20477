import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { Node } from '@/engine/node'
import type { Battle } from '../battle'
import type { Fighter } from '../rules/fighter'
import { TEAM_TYPE } from '../rules/terms'
import { Controller } from './controller'

const BOSS = 2

/** A monster of a wave. */
export class MonsterController extends Controller {
  readonly config

  constructor(
    owner: Battle,
    { monsterId, monsterLevel, attrTimes }: TableRecord<'monster_group'>,
    place: number,
  ) {
    const id = monsterId[place]
    super(owner, new Node(String(id)), TEAM_TYPE.RIGHT, place)
    this.config = tables.monster_stencil.get(id)!
    const { attribute, value } = tables.home_monster_level.get(monsterLevel[place])!
    attribute.forEach((key, k) => {
      this.setAttrValue(key, value[k] * attrTimes[k])
    })
    const [normal, angry] = this.config.initWeapons
    this.addWeapon(angry, () => this.hasMaxAnger)
    this.addWeapon(normal)
    for (const skill of this.config.passiveSkill) if (skill) this.SetPSkill(skill)
    this.hp = this.maxHP
    this.figure.showShadow(this.isBoss ? 170 : 90)
    this.figure.showModel(this.config.model, () => this.modelDone())
  }

  get isBoss() {
    return this.config.type === BOSS
  }

  protected override modelDone() {
    super.modelDone()
    this.createHeadBar()
    const angerBar = this.figure.headBar?.angerProgressBar
    if (angerBar) angerBar.node.active = this.isBoss
  }

  override onDamage(...hit: Parameters<Controller['onDamage']>) {
    super.onDamage(...hit)
    this.owner.refresh_enemy_hp()
  }

  override onCure(_caster: Fighter, amount: number) {
    this.figure.headBar?.cure_tips(String(amount))
  }

  override onDeath() {
    this.owner.drop(this.node.worldPosition)
    super.onDeath()
  }

  private addWeapon(weapon: number, condition?: () => boolean) {
    if (!weapon) return
    this.SetSkill(tables.weapon_star.getUnionKey(weapon, 0)!.skillID, weapon, condition)
  }
}
