import type { TableRecord } from '@/config/schema'
import { genOnlyId } from '@/core/ids'
import { logger } from '@/core/logger'
import { buffKinds, TagBuff } from './buffKinds'
import { BuffTime } from './codes'
import type { Fighter } from './fighter'
import { BATTLE_ROUND_END } from './terms'

export type BuffRow = TableRecord<'buff_stencil'>

/** When buffs act. */
const times: Partial<Record<number, { atOnce?: boolean; eachRoundEnd?: boolean }>> = {
  [BuffTime.ONCE]: { atOnce: true },
  [BuffTime.EACH_ROUND_END]: { eachRoundEnd: true },
  [BuffTime.AT_ONCE_AND_EACH_ROUND_END]: { atOnce: true, eachRoundEnd: true },
  [BuffTime.WHILE_IT_LASTS]: { atOnce: true },
} satisfies Record<BuffTime, object>

/** Something that a unit carries for some rounds. What it does stands with its kind. */
export class Buff {
  readonly id = genOnlyId()
  /** The unit has more of the same row below it. */
  isTop = false
  /** What the applying cast dealt in all. */
  totalDamage = 0
  /** Marks since its skill last went off. */
  marks = 0
  isOver = false
  /** How to take back what it did to the unit. */
  undo: (() => void)[] = []
  private durationRound = 0
  private effect = 0

  constructor(
    readonly config: BuffRow,
    readonly owner: Fighter,
    readonly caster: Fighter,
  ) {
    owner.buffs.push(this)
    owner.owner.events.on(BATTLE_ROUND_END, this.onRoundEnd, this)
  }

  /** Applied, or applied again. The unit carries `layer` copies at most, and only the newest glows. */
  Trigger(totalDamage: number) {
    const { layer, actionTime } = this.config
    const others = this.owner.buffs.filter(buff => buff !== this && buff.config === this.config)
    this.isTop = others.length > 0
    for (const old of others.splice(0, others.length + 1 - layer)) old.end()
    for (const other of others) other.delEffect()
    this.totalDamage = totalDamage
    if (times[actionTime]?.atOnce) this.act()
    if (actionTime === BuffTime.ONCE) this.end()
  }

  takeBack() {
    for (const undo of this.undo.splice(0)) undo()
  }

  end() {
    if (this.isOver) return
    this.isOver = true
    const { buffs, owner: arena } = this.owner
    buffs.splice(buffs.indexOf(this), 1)
    arena.events.off(BATTLE_ROUND_END, this.onRoundEnd, this)
    this.owner.onRemoveBuff(this.id)
    this.delEffect()
    this.takeBack()
  }

  private act() {
    if (this.owner.isDeath) return
    this.playEffect()
    this.owner.onTiggerBuff(this.id, this.config, this.isTop)
    buffKinds[this.config.actionType]?.(this)
  }

  private onRoundEnd() {
    const { actionTime, round } = this.config
    if (times[actionTime]?.eachRoundEnd) this.act()
    if (++this.durationRound >= round) this.end()
  }

  private playEffect() {
    const { buffEffect, actionTime } = this.config
    const newest = this.owner.buffs.findLast(({ config }) => config === this.config)
    if (!buffEffect || this.effect || newest !== this) return
    const loops = actionTime !== BuffTime.ONCE
    const id = this.owner.add_effect(buffEffect, loops)
    if (loops) this.effect = id
  }

  private delEffect() {
    if (this.effect) this.owner.del_effect(this.effect)
    this.effect = 0
  }
}

/** Gives a unit a buff. One that gathers marks is there once and gains a mark instead. */
export function applyBuff(row: BuffRow, unit: Fighter, caster: Fighter, totalDamage: number) {
  const kind = buffKinds[row.actionType]
  if (!kind) {
    logger.error(`buff异常: ${row.actionType}   ${row.id}`)
    return null
  }
  if (unit.shakesOff(row)) return null
  const held = kind === TagBuff && unit.buffs.find(({ config }) => config === row)
  const buff = held || new Buff(row, unit, caster)
  buff.Trigger(totalDamage)
  return held ? null : buff
}
