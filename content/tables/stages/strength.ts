import type { Row } from '@/config/schema'
import { attribute } from '../../attributes'
import { range } from '../../rows'

const { attack, armor, hp, speed, hit, dodge, crit, critFactor, anger } = attribute

/** The last of the free picks waits for this stage. */
export const stageCount = 6000
const topLevel = 2049

/** Up to here monsters gain a level with every stage, then more slowly. */
const even = 150
const stagesPerLevel = (stageCount - even) / (topLevel - 1 - even)

export const levelAt = (stage: number) =>
  1 + Math.floor(stage <= even ? stage : even + (stage - even) / stagesPerLevel)
const stageOf = (level: number) =>
  level - 1 <= even ? level - 1 : even + (level - 1 - even) * stagesPerLevel

/** How strong monsters are on some stages, the first being 1. In between, strength grows by the same share each stage. */
const milestones: [stage: number, strength: number][] = [
  [1, 1],
  [5, 2],
  [10, 4],
  [15, 6],
  [20, 7.5],
  [25, 10],
  [30, 11.5],
  [40, 14.5],
  [50, 15.5],
  [60, 18],
  [80, 39],
  [100, 53],
  [170, 145],
  [250, 215],
  [350, 370],
  [550, 960],
  [1000, 5000],
  [1800, 21500],
  [2500, 56000],
  [4000, 259000],
  [stageCount, 20000000],
]

const strengthAt = (stage: number) => {
  const next = Math.max(
    1,
    milestones.findIndex(([mark]) => mark >= stage),
  )
  const [from, low] = milestones[next - 1]
  const [to, high] = milestones[next]
  return low * (high / low) ** ((stage - from) / (to - from))
}

const attackOfFirst = 110
const healthOfFirst = 185

/** Level 1 is for practice; the first stage starts at level 2. */
const attackAndHealth = (level: number) => {
  const strength = strengthAt(stageOf(level))
  return level === 1 ? [50, 5] : [Math.round(attackOfFirst * strength), Math.round(healthOfFirst * strength)]
}

export const monsterLevels: Row<'home_monster_level'>[] = range(1, topLevel, id => {
  const [power, health] = attackAndHealth(id)
  return {
    id,
    attribute: [attack, armor, hp, speed, hit, dodge, crit, critFactor, anger],
    value: [power, 0, health, 20, 10000, 0, 0, 0, 30],
  }
})

/** The level of monsters that are so many times as strong as those of a stage. */
export const levelLike = (stage: number, times: number) => {
  const { value } = monsterLevels[levelAt(stage) - 1]
  return monsterLevels.findLastIndex(level => level.value[0] <= times * value[0]) + 1
}
