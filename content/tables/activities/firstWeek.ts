/*
 * Builds the tasks of seven days, five a day, as lists that tasks.ts files under activities 10001
 * to 10007. Goals and targets are written out, while the rewards are computed from the day and
 * joined to the goals by their place in the list.
 */
import * as goods from '@/config/goods'
import type { Entry } from '../../drops'
import { pack } from '../items/packs'
import type { GoalName } from './goals'
import type { Task } from './task'

/** The first week: five things to do a day, each day asking a little more. */
const days: [GoalName, number][][] = [
  [
    ['reachStage', 40],
    ['reachDroneLevel', 60],
    ['recruit', 5],
    ['openChests', 10],
    ['trainPartners', 100],
  ],
  [
    ['reachStage', 100],
    ['reachDroneLevel', 180],
    ['upgradeGear', 100],
    ['collectIdleCash', 3],
    ['fightInTower', 3],
  ],
  [
    ['reachStage', 140],
    ['reachDroneLevel', 220],
    ['recruit', 10],
    ['fightInArena', 1],
    ['raidDungeons', 4],
  ],
  [
    ['reachStage', 185],
    ['reachDroneLevel', 275],
    ['openChests', 30],
    ['drawRelics', 5],
    ['upgradeGear', 150],
  ],
  [
    ['reachStage', 230],
    ['reachDroneLevel', 305],
    ['recruit', 20],
    ['fightBoss', 2],
    ['trainPartners', 100],
  ],
  [
    ['reachStage', 265],
    ['reachDroneLevel', 330],
    ['fightInTower', 10],
    ['drawRelics', 10],
    ['sendGifts', 5],
  ],
  [
    ['reachStage', 290],
    ['reachDroneLevel', 360],
    ['recruit', 30],
    ['openChests', 60],
    ['raidDungeons', 10],
  ],
]
/**
 * The five rewards of a day, in the order of its goals. Day 4 gives 2 tickets, 80 cans, 60 gold, 1
 * chips pack and 120 wrenches; odd days have parcels instead of the pack, from 1 on day 1 to 4 on
 * day 7.
 */
const rewards = (day: number): Entry[] => [
  [goods.recruitTicket, day < 4 ? 1 : 2],
  [goods.can, 20 * day],
  [goods.gold, 20 + 10 * day],
  day % 2 ? [goods.parcel, Math.ceil(day / 2)] : [pack.chips, 1],
  [goods.wrench, 30 * day],
]

/**
 * A sixth goal in a day needs a sixth reward above, or its reward list would hold undefined.
 */
export const firstWeek: Task[][] = days.map((tasks, i) =>
  tasks.map(([goal, numb], place) => ({ goal, numb, reward: [rewards(i + 1)[place]] })),
)
