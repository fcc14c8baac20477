/*
 * Lists the cards a player can hold and the drops they pay out. Rows refer to drops by plain
 * number, so an id changed in one place must be changed in the other. The index of this folder
 * collects the drops into drop_c.
 */
import * as goods from '@/config/goods'
import { all } from '../../drops'
import type { Tables } from '../../rows'
import { say } from './words'

/** What a card gives when it is bought, then what it gives each day. */
export const drops = [
  all(8142000, [goods.gold, 300], [goods.recruitTicket, 5]),
  all(8142001, [goods.gold, 1280], [goods.orangeShards, 10]),
  all(8142002, [goods.gold, 60], [goods.recruitTicket, 1]),
  all(8142010, [goods.gold, 60], [goods.lazyHours, 1], [goods.recruitTicket, 1]),
  all(8142011, [goods.gold, 80], [goods.lazyHours, 1]),
  all(8142012, [goods.gold, 30], [goods.lazyHours, 1]),
  all(8142013, [goods.gold, 10], [goods.can, 10]),
]

/**
 * Rewards on purchase count from 8142000 and daily ones from 8142010. The free card breaks the
 * pattern: it has no recharge_cid and no daily reward, and gives 8142013 as its buy_reward with a
 * duration of 1. A duration of -1 stands for the card that never runs out.
 */
export const tables: Tables = {
  vip_card: [
    {
      id: 1,
      name: say('card.name.1', ['月卡', 'Monthly Card']),
      recharge_cid: 7,
      buy_reward: 8142000,
      daily_reward: 8142010,
      profit_add_time: 120,
      profit_add_ratio: 1500,
      duration: 30,
      freeDraw: 1,
      freeAd: 1,
    },
    {
      id: 2,
      name: say('card.name.2', ['终身卡', 'Lifetime Card']),
      recharge_cid: 8,
      buy_reward: 8142001,
      daily_reward: 8142011,
      profit_add_time: 120,
      profit_add_ratio: 1000,
      duration: -1,
      freeDraw: 0,
      freeAd: 0,
    },
    {
      id: 3,
      name: say('card.name.3', ['周卡', 'Weekly Card']),
      recharge_cid: 16,
      buy_reward: 8142002,
      daily_reward: 8142012,
      profit_add_time: 60,
      profit_add_ratio: 1000,
      duration: 7,
      freeDraw: 0,
      freeAd: 0,
    },
    {
      id: 4,
      name: say('card.name.4', ['每日免费卡', 'Daily Treat']),
      recharge_cid: 0,
      buy_reward: 8142013,
      daily_reward: 0,
      profit_add_time: 0,
      profit_add_ratio: 0,
      duration: 1,
      freeDraw: 0,
      freeAd: 0,
    },
  ],
}
