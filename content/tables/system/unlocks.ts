import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { say, texts } from './words'

const firstStage = 6100000

/** Where the icon of a new feature flies to on the main screen. */
const anchor = {
  sideBar: 'point1',
  partners: 'point2',
  chests: 'point3',
  explore: 'point4',
  profit: 'point5',
  drone: 'point6',
  welfare: 'point7',
  activities: 'point8',
  guild: 'point9',
  vehicle: 'point10',
  camp: 'point11',
} as const

interface Feature {
  id: number
  name: Words
  /** Stages to clear before it opens. */
  after: number
  /** Picture of the announcement; features with a tutorial or a box of their own go without. */
  icon?: string
  at?: keyof typeof anchor
  /** Key of the text that the feature's locked button shows. */
  lock?: string
  /** The activity that must be running. */
  group?: number
}

const features: Feature[] = [
  { id: 1, name: ['战斗', 'The road'], after: 0 },
  { id: 2, name: ['同伴', 'Partners'], after: 0 },
  { id: 12, name: ['邮件', 'Mail'], after: 3, lock: 'mail' },
  { id: 9, name: ['招募', 'Recruiting'], after: 5, lock: 'recruit' },
  { id: 18, name: ['挂机收益', 'Idle loot'], after: 6, icon: 'cash_bag', at: 'profit' },
  { id: 13, name: ['任务', 'Tasks'], after: 7, icon: 'feature_tasks', at: 'sideBar', lock: 'mission' },
  { id: 10, name: ['首充', 'First top-up'], after: 8 },
  { id: 16, name: ['福利', 'Goodies'], after: 9, icon: 'feature_welfare', at: 'welfare' },
  { id: 11, name: ['电池', 'Drone batteries'], after: 10 },
  { id: 5, name: ['兑换现金', 'The cash machine'], after: 11, icon: 'feature_exchange' },
  { id: 23, name: ['商店', 'The shop'], after: 12, icon: 'feature_shop', at: 'sideBar', lock: 'blackmarket' },
  { id: 28, name: ['七日求生', 'Seven days to survive'], after: 13 },
  { id: 3, name: ['摩天楼', 'The Skyscraper'], after: 14, icon: 'feature_tower', at: 'explore' },
  { id: 34, name: ['基地车', 'The garage'], after: 15, icon: 'feature_vehicle', at: 'vehicle' },
  { id: 19, name: ['好友', 'Friends'], after: 16, icon: 'feature_friends', at: 'sideBar', lock: 'friend' },
  { id: 36, name: ['聊天', 'Radio chat'], after: 16, icon: 'feature_chat' },
  { id: 17, name: ['活动', 'Events'], after: 17, icon: 'feature_activity', at: 'activities' },
  { id: 27, name: ['免费招募', 'A free hero'], after: 18 },
  { id: 30, name: ['关卡战令', 'Level Pass'], after: 19 },
  { id: 35, name: ['探索', 'Exploring'], after: 20 },
  { id: 44, name: ['14日充值', 'Fourteen days of top-ups'], after: 21 },
  {
    id: 24,
    name: ['圣物工坊', 'The relic forge'],
    after: 22,
    icon: 'feature_relics',
    at: 'sideBar',
    lock: 'makeholy',
  },
  { id: 22, name: ['限时礼包', 'Limited packs'], after: 23 },
  { id: 45, name: ['排行榜', 'Rankings'], after: 24, icon: 'feature_ranking', at: 'sideBar', lock: 'rank' },
  { id: 8, name: ['本服竞技场', 'Local Arena'], after: 25, icon: 'feature_arena', at: 'explore' },
  { id: 25, name: ['公会', 'Guilds'], after: 27, icon: 'feature_guild', at: 'guild' },
  { id: 46, name: ['公会商店', 'The guild shop'], after: 27, lock: 'guildshop' },
  { id: 41, name: ['摩天楼战令', 'Skyscraper Pass'], after: 28 },
  { id: 31, name: ['资源争夺', 'Supply raids'], after: 31, icon: 'feature_dungeon', at: 'explore' },
  { id: 20, name: ['营地', 'The camp'], after: 33, icon: 'feature_camp', at: 'camp' },
  { id: 7, name: ['世界首领', 'World boss'], after: 35, icon: 'feature_boss', at: 'explore' },
  { id: 32, name: ['跨服竞技场', 'Cross-server Arena'], after: 40, icon: 'feature_pass', at: 'explore' },
  { id: 38, name: ['宝石', 'Gems'], after: 45, icon: 'feature_gems', at: 'partners' },
  { id: 39, name: ['基因', 'Genes'], after: 50, icon: 'feature_genes', at: 'partners' },
  // Assist skills open together with their first slot.
  { id: 42, name: ['支援技', 'Assist skills'], after: 500, icon: 'feature_chips', at: 'vehicle' },
  // Buttons that come and go with an event. They stand late: while locked they hide what would open next.
  { id: 47, name: ['万圣节', 'Halloween'], after: 50, group: 3500 },
  { id: 48, name: ['英雄挑战', 'Hero challenge'], after: 50, group: 4400 },
]

for (const { lock, after } of features) {
  if (lock) texts[`SystemOpen.${lock}`] = [`通关第${after}关`, `Clear Level ${after}`]
}

export const tables: Tables = {
  system_open_limit: features.map(({ id, name, after, icon, at, group }) => ({
    id,
    name: say(`system.name.${id}`, name),
    openlimit: [1, firstStage + after],
    openday: 0,
    creator_role_day: 0,
    activity_group_id: group ?? -1,
    icon: icon ? `atlas-Icons:${icon}` : '',
    gotoPoint: at ? anchor[at] : '',
  })),
}
