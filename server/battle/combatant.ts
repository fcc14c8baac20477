import { ActionType, type BattleUnitStatisticsInfo } from '@/battle/battleResult'
import type { BuffRow } from '@/battle/rules/buff'
import { BuffKind } from '@/battle/rules/codes'
import { Constant } from '@/battle/rules/constant'
import { DAMAGE_TYPE } from '@/battle/rules/damage'
import { Fighter } from '@/battle/rules/fighter'
import { type Arena, PlayerState, TEAM_TYPE } from '@/battle/rules/terms'
import { EventTarget } from '@/engine/events'
import { Attribute } from '@/player/attributes'
import type { Chronicle } from './chronicle'
import { Strike } from './strike'

/** `e` and `typ` of a recorded hit. */
const PLAIN = 1
const CRITICAL = 2
const THROUGH_ARMOUR = 2

/** What a recorded buff effect changes. */
const HEALTH = 1

/** `typ` of a recorded shield. */
const Shield = { ADD: 1, REMOVE: 2, SET: 3 } as const

/** Nobody shakes off more of what stuns him: some skills do nothing else. */
const MOST_SHAKEN_OFF = 8000

/** A unit whose battle is written down. Its health and all hits are whole numbers, as the record has them. */
export class Combatant extends Fighter {
  /** Writes from the beginning of the fight on. */
  chronicle: Chronicle | null = null
  readonly totals: BattleUnitStatisticsInfo
  private full = 0
  /** The hit that is about to cost health. */
  private hit: { type: number; absorbed: number } | null = null
  /** Numbers of its buffs and shields in the record. */
  private readonly ids = new Map<string, number>()

  constructor(
    arena: Arena,
    side: 1 | 2,
    place: number,
    readonly pid: number,
    /** Resistances tell attackers apart by it. */
    readonly job: number,
  ) {
    super(arena, new EventTarget(), side === 1 ? TEAM_TYPE.LEFT : TEAM_TYPE.RIGHT)
    this.LogicIndex = place
    this.totals = { pid, damage: 0, treatment: 0, take_damage: 0 }
  }

  /** Nothing raises it during a fight: the record tells it once. */
  override get maxHP() {
    this.full ||= Math.max(1, Math.floor(super.maxHP))
    return this.full
  }

  override CreateSkill(skillId: number, weaponId: number) {
    return new Strike(this, skillId, weaponId)
  }

  override shakesOff({ actionType, params }: BuffRow) {
    if (actionType !== BuffKind.STATE || params[0] !== PlayerState.VERTIGO) return false
    const chance = Math.min(this.getAttibuteValue(Attribute.AVOID_CONTROL_RATE), MOST_SHAKEN_OFF)
    return chance > 0 && this.owner.random() * Constant.GAME_BASE < chance
  }

  /** The replay splits the hit, the record holds it whole. */
  protected override land(attacker: Fighter | null, damage: number, type: number) {
    this.hit = { type, absorbed: 0 }
    this.takePart(attacker, Math.max(1, Math.floor(damage)), type)
  }

  // What a blow or a cure has too much of counts for nobody.

  protected override takePart(attacker: Fighter | null, damage: number, type: number) {
    super.takePart(attacker, Math.min(damage, this.shieldVal + this.hp), type)
  }

  protected override takeWhole(attacker: Fighter | null, damage: number, type: number) {
    super.takeWhole(attacker, Math.min(damage, this.hp), type)
  }

  override cure(caster: Fighter, amount: number) {
    super.cure(caster, Math.min(amount, this.maxHP - this.hp))
  }

  /** A hit without any loss reads as a miss. */
  onMissed() {
    this.chronicle?.note({ at: ActionType.HP, pid: this.pid, nhp: 0, shp: 0, e: PLAIN, typ: PLAIN })
  }

  override offsetShield(damage: number) {
    const left = super.offsetShield(damage)
    if (this.hit) this.hit.absorbed = damage - left
    if (!left) this.noteLoss(0)
    return left
  }

  override onChangeHPValue(last: number) {
    this.noteLoss(last - this.hp)
  }

  private noteLoss(lost: number) {
    const { pid, hit, isDeath, chronicle } = this
    this.hit = null
    // Whoever falls in his own action ends it first.
    const later = isDeath && !!chronicle?.isActing(pid)
    if (!hit) {
      const ed = { e: HEALTH, v: -lost, d: isDeath ? 1 : 0 }
      chronicle?.note({ at: ActionType.BUFF_EFFECT, pid, ed }, later)
      return
    }
    const e = hit.type & DAMAGE_TYPE.CIRE ? CRITICAL : PLAIN
    const typ = hit.type & DAMAGE_TYPE.TRUE_DAMAGE ? THROUGH_ARMOUR : PLAIN
    chronicle?.note({ at: ActionType.HP, pid, nhp: lost, shp: hit.absorbed, e, typ }, later)
  }

  /** The anger of whoever acts stands with his action. */
  override onChangeAngerValue() {
    const { pid, anger, isDeath, chronicle } = this
    if (!isDeath && !chronicle?.isActing(pid)) chronicle?.note({ at: ActionType.ANGER, pid, anger })
  }

  override onChangeShieldValue(id: number, left: number | null) {
    const { pid, isDeath, chronicle } = this
    if (!chronicle || isDeath) return
    const [shield_id, isNew] = this.idOf(`shield ${id}`)
    const typ = left === null ? Shield.REMOVE : isNew ? Shield.ADD : Shield.SET
    chronicle.note({ at: ActionType.SHIELD, pid, typ, shield_id, shp: left ?? 0, max_hp: left ?? 0 })
  }

  override onTiggerBuff(id: number, row: BuffRow) {
    const { pid, chronicle } = this
    if (!chronicle) return
    const [sid, isNew] = this.idOf(`buff ${id}`)
    if (isNew) chronicle.note({ at: ActionType.BUFF, pid, t: 1, bi: { cid: row.id, sid } })
  }

  override onRemoveBuff(id: number) {
    const { pid, isDeath, chronicle } = this
    const sid = this.ids.get(`buff ${id}`)
    if (sid && !isDeath) chronicle?.note({ at: ActionType.BUFF, pid, t: 2, bis: [sid] })
  }

  override onDamage(attacker: Fighter | null, amount: number) {
    this.totals.take_damage += amount
    if (attacker instanceof Combatant) attacker.totals.damage += amount
  }

  override onCure(caster: Fighter, amount: number) {
    if (caster instanceof Combatant) caster.totals.treatment += amount
  }

  private idOf(name: string): [id: number, isNew: boolean] {
    const known = this.ids.get(name)
    const id = known ?? this.chronicle!.newId()
    this.ids.set(name, id)
    return [id, !known]
  }
}
