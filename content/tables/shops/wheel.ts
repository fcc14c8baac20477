import * as goods from '@/config/goods'
import { all, type Entry } from '../../drops'
import type { Tables } from '../../rows'

/** The inner ring: reward, hits it can take, chance in hundredths of a percent. */
const inner: [Entry, hits: number, chance: number][] = [
  [[1690008, 1], 1, 500],
  [[3520216, 1], 1, 1000],
  [[goods.redShards, 30], 2, 1500],
  [[goods.gold, 2000], 2, 2000],
  [[goods.luxuryRelicTicket, 10], 3, 2500],
  [[goods.recruitTicket, 20], 3, 2500],
]

/** The outer ring: reward and weight. */
const outer: [Entry, weight: number][] = [
  [[goods.lazyHours, 1], 900],
  [[goods.can, 50], 900],
  [[goods.gold, 100], 500],
  [[goods.wrench, 100], 900],
  [[goods.purpleShards, 5], 700],
  [[goods.chests[1], 5], 800],
  [[goods.recruitTicket, 2], 600],
  [[goods.mushroom, 30], 900],
  [[goods.orangeShards, 5], 400],
  [[goods.batteries[0], 2], 800],
  [[goods.relicTicket, 2], 600],
  [[goods.vehiclePart, 50], 800],
  [[goods.redShards, 2], 200],
  [[goods.chests[3], 1], 500],
  [[goods.dart, 1], 500],
]

/** Rewards for the 10th, 30th and 50th draw of each round of fifty. */
const milestones: [Entry, draws: number][] = [
  [[goods.recruitTicket, 10], 10],
  [[goods.orangeShards, 20], 20],
  [[goods.redShards, 20], 20],
]

const rewards = [...inner, ...outer, ...milestones].map(([reward], i) => all(8205000 + i, reward))

export const drops = rewards

export const tables: Tables = {
  wheel_award_cfg: [
    {
      id: 1,
      oaid: 12000,
      cost: [35, goods.dart, 1],
      probability: [200, 9800],
      reward_inner: inner.map(([, hits, chance], i) => [8205000 + i, hits, chance]),
      reward_outer: outer.map(([, weight], i) => [8205006 + i, weight]),
      reward_qualify: milestones.map(([, draws], i) => [8205021 + i, draws]),
    },
  ],
}
