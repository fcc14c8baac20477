import type { Entry } from '../../drops'
import type { GoalName } from './goals'

export interface Task {
  goal: GoalName
  numb: number
  reward: Entry[]
}

/** Steps of one goal; each reward grows with its place, from 1. */
export const steps = (goal: GoalName, numbers: number[], reward: (place: number) => Entry[]): Task[] =>
  numbers.map((numb, i) => ({ goal, numb, reward: reward(i + 1) }))
