/*
 * Builds one monster from its place in a group and keeps the health display of the whole enemy
 * side up to date. Damage and cures go to its own figure first and then make the battle refresh
 * that display. Death leaves a drop before the common steps of falling.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { Node } from '@/engine/node'
import type { Battle } from '../battle'
import { MonsterType } from '../rules/codes'
import type { Fighter } from '../rules/fighter'
import { equip, monsterMakeup } from '../rules/makeup'
import { TEAM_TYPE } from '../rules/terms'
import { Controller } from './controller'

/** A monster of a wave. */
export class MonsterController extends Controller {
  readonly config

  constructor(
    owner: Battle,
    { monsterId, monsterLevel, attrTimes }: TableRecord<'monster_group'>,
    place: number,
  ) {
    // The place is the index into both the ids and the levels, so the two lists must stay in step.
    const id = monsterId[place]
    super(owner, new Node(String(id)), TEAM_TYPE.RIGHT, place)
    this.config = tables.monster_stencil.get(id)!
    equip(this, monsterMakeup(id, monsterLevel[place], attrTimes))
    this.figure.showShadow(this.isBoss ? 170 : 90)
    this.figure.showModel(this.config.model, () => this.modelDone())
  }

  get isBoss() {
    return this.config.type === MonsterType.BOSS
  }

  protected override modelDone() {
    super.modelDone()
    this.createHeadBar()
    const angerBar = this.figure.headBar?.angerProgressBar
    // The bar is made for every monster, but its anger part is shown for a boss only.
    if (angerBar) angerBar.node.active = this.isBoss
  }

  override onDamage(...hit: Parameters<Controller['onDamage']>) {
    super.onDamage(...hit)
    this.owner.refresh_enemy_hp()
  }

  override onCure(_caster: Fighter, amount: number) {
    // Replaces the inherited hook instead of extending it, so the tip appears once.
    this.figure.headBar?.cure_tips(String(amount))
    this.owner.refresh_enemy_hp()
  }

  override onDeath() {
    this.owner.drop(this.node.worldPosition)
    super.onDeath()
  }
}
