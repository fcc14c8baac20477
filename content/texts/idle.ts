import type { Texts } from '../rows'

/** What the squad does while nobody looks. */
export const texts: Texts = {
  'RewardBox.title': ['挂机收益', 'Idle loot'],
  'RewardBox.tips': ['已累计 {0}', '{0}'],
  'RewardBox.empty': ['小队正在努力搜刮…', 'Still digging! Give them a minute.'],
  'Battle.Offline.Title': ['离线战报', 'While you were out'],
}
