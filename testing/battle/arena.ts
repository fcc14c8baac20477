import { Fighter } from '@/battle/rules/fighter'
import { type Arena, BATTLE_ROUND_END, BATTLE_ROUND_START, TEAM_TYPE } from '@/battle/rules/terms'
import type { Row } from '@/config/schema'
import { EventTarget } from '@/engine/events'
import { Attribute } from '@/player/attributes'

type Attributes = Partial<Record<keyof typeof Attribute, number>>

/** Two teams without a screen, for tests of the rules. */
export class TestArena implements Arena {
  readonly events = new EventTarget()
  readonly team1 = new Map<number, Fighter>()
  readonly team2 = new Map<number, Fighter>()
  /** What chance says next; without any it never favours anybody. */
  chances: number[] = []
  random = () => this.chances.shift() ?? 0.999

  /** A unit with 1000 health and 100 attack, unless it says otherwise. */
  add(side: 1 | 2, place: number, attributes: Attributes = {}) {
    const unit = new Fighter(this, new EventTarget(), side === 1 ? TEAM_TYPE.LEFT : TEAM_TYPE.RIGHT)
    unit.LogicIndex = place
    for (const [name, value] of Object.entries({ HP: 1000, ATTACK: 100, ...attributes })) {
      unit.setAttrValue(Attribute[name as keyof typeof Attribute], value)
    }
    unit.hp = unit.maxHP
    this[side === 1 ? 'team1' : 'team2'].set(place, unit)
    return unit
  }

  round(number: number, play = () => {}) {
    this.events.emit(BATTLE_ROUND_START, number)
    play()
    this.events.emit(BATTLE_ROUND_END, number)
  }
}

/** An ordinary skill for the nearest enemy. */
export const sampleSkill = (id: number, fields: Partial<Row<'skill_stencil'>> = {}) => ({
  id,
  group: 1,
  skill_type: 2,
  interval_damage: ['0'],
  buff_id_1: [0],
  buff_ratio_1: [0],
  actionType: 1,
  selectorType: 11,
  count: 1,
  attackType: 2,
  hurtRatio: 10000,
  ...fields,
})

/** A buff for the targets of its skill that acts once and lasts a round. */
export const sampleBuff = (id: number, fields: Partial<Row<'buff_stencil'>> = {}) => ({
  id,
  buff_type: 1,
  round: 1,
  actionTime: 4,
  selectTargetType: 5,
  layer: 1,
  ...fields,
})
