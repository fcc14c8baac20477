/*
 * Decides at which stage each feature opens and how its opening is announced. A single list feeds
 * two outputs: the system_open_limit rows, and the texts on locked buttons, which are written into
 * the texts object shared with the words module. That writing happens once, as a side effect of
 * loading this module, so the stage on a button can't drift from the stage in the table. The index
 * of this folder imports this module and re-exports the texts, so whoever imports the index gets
 * them filled in.
 */
import { ActivityGroup } from '@/activity/group'
import { Feature } from '@/config/feature'
import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { say, texts } from './words'

/**
 * Id of Stage 1. Stage n has the id 6100000 + n - 1, so adding a number of cleared stages gives
 * the stage that comes after them.
 */
const firstStage = 6100000

/** Where the icon of a new feature flies to on the main screen. */
const anchor = {
  sideBar: 'point1',
  partners: 'point2',
  cash: 'point3',
  explore: 'point4',
  profit: 'point5',
  chat: 'point6',
  welfare: 'point7',
  activities: 'point8',
  guild: 'point9',
  vehicle: 'point10',
  camp: 'point11',
  events: 'point12',
} as const

/**
 * One feature and its opening. In the list below, icon and at come together or not at all, since a
 * picture needs a point to fly to. The lock text is independent of both: recruiting has one
 * without any picture.
 */
interface Unlock {
  /**
   * Also forms the text key system.name.<id>, so it must be unique in the list.
   */
  id: Feature
  name: Words
  /** Stages to clear before it opens. */
  after: number
  /** Picture of the announcement; features with a tutorial or a box of their own go without. */
  icon?: string
  /**
   * A name from the anchor record, so the compiler catches a misspelt one. Several features may
   * share a point, as the Skyscraper and the arenas do with explore.
   */
  at?: keyof typeof anchor
  /** Key of the text that the feature's locked button shows. */
  lock?: string
  /** The activity that must be running. */
  group?: number
}

/**
 * Sorted by the number of stages, and the rows keep this order. Features that open at the same
 * stage stand next to each other, such as friends and chat at 22. Put a new feature at its place
 * in the sequence.
 */
const unlocks: Unlock[] = [
  { id: Feature.ROAD, name: ['战斗', 'The road'], after: 0 },
  { id: Feature.PARTNERS, name: ['同伴', 'Partners'], after: 0 },
  { id: Feature.IDLE_LOOT, name: ['挂机收益', 'Idle loot'], after: 0 },
  { id: Feature.GEMS, name: ['宝石', 'Gems'], after: 0 },
  {
    id: Feature.MAIL,
    name: ['邮件', 'Mail'],
    after: 3,
    icon: 'feature_mail',
    at: 'sideBar',
    lock: 'mail',
  },
  { id: Feature.RECRUIT, name: ['招募', 'Recruiting'], after: 5, lock: 'recruit' },
  {
    id: Feature.TASKS,
    name: ['任务', 'Tasks'],
    after: 7,
    icon: 'feature_tasks',
    at: 'sideBar',
    lock: 'mission',
  },
  { id: Feature.FIRST_CHARGE, name: ['首充', 'First top-up'], after: 8 },
  { id: Feature.WELFARE, name: ['福利', 'Goodies'], after: 9, icon: 'feature_welfare', at: 'welfare' },
  { id: Feature.BATTERIES, name: ['电池', 'Drone batteries'], after: 10 },
  {
    id: Feature.SHOP,
    name: ['商店', 'The shop'],
    after: 12,
    icon: 'feature_shop',
    at: 'sideBar',
    lock: 'blackmarket',
  },
  { id: Feature.TOWER, name: ['摩天楼', 'The Skyscraper'], after: 14, icon: 'feature_tower', at: 'explore' },
  { id: Feature.VEHICLE, name: ['基地车', 'The garage'], after: 16, icon: 'feature_vehicle', at: 'vehicle' },
  {
    id: Feature.SEVEN_DAYS,
    name: ['七日求生', 'Seven days to survive'],
    after: 18,
    icon: 'medal',
    at: 'events',
  },
  {
    id: Feature.EXPLORE,
    name: ['搜寻物资', 'Search for supplies'],
    after: 20,
    icon: 'feature_explore',
    at: 'explore',
  },
  {
    id: Feature.FRIENDS,
    name: ['好友', 'Friends'],
    after: 22,
    icon: 'feature_friends',
    at: 'sideBar',
    lock: 'friend',
  },
  // Listening is free from the start.
  {
    id: Feature.CHAT,
    name: ['话筒', 'Microphone'],
    after: 22,
    icon: 'feature_chat',
    at: 'chat',
  },
  { id: Feature.ACTIVITIES, name: ['活动', 'Events'], after: 24, icon: 'feature_activity', at: 'activities' },
  {
    id: Feature.RELIC_FORGE,
    name: ['圣物工坊', 'The relic forge'],
    after: 26,
    icon: 'feature_relics',
    at: 'sideBar',
    lock: 'makeholy',
  },
  {
    id: Feature.EXCHANGE,
    name: ['兑换现金', 'The cash machine'],
    after: 28,
    icon: 'feature_exchange',
    at: 'cash',
  },
  { id: Feature.LEVEL_PASS, name: ['关卡战令', 'Stage Pass'], after: 29 },
  {
    id: Feature.FREE_RECRUIT,
    name: ['免费招募', 'A free hero'],
    after: 30,
    icon: 'recruit_ticket_gold',
    at: 'events',
  },
  {
    id: Feature.RESOURCE_GRAB,
    name: ['资源争夺', 'Supply raids'],
    after: 32,
    icon: 'feature_dungeon',
    at: 'explore',
  },
  { id: Feature.RECHARGE_14_DAYS, name: ['14日充值', 'Fourteen days of top-ups'], after: 33 },
  { id: Feature.GUILD, name: ['公会', 'Guilds'], after: 34, icon: 'feature_guild', at: 'guild' },
  { id: Feature.GUILD_SHOP, name: ['公会商店', 'The guild shop'], after: 34, lock: 'guildshop' },
  { id: Feature.LIMITED_PACKS, name: ['限时礼包', 'Limited packs'], after: 35 },
  {
    id: Feature.LOCAL_ARENA,
    name: ['本服竞技场', 'Local Arena'],
    after: 37,
    icon: 'feature_arena',
    at: 'explore',
  },
  { id: Feature.TOWER_PASS, name: ['摩天楼战令', 'Skyscraper Pass'], after: 38 },
  {
    id: Feature.WORLD_BOSS,
    name: ['世界首领', 'World boss'],
    after: 40,
    icon: 'feature_boss',
    at: 'explore',
  },
  { id: Feature.CAMP, name: ['营地', 'The camp'], after: 43, icon: 'feature_camp', at: 'camp' },
  {
    id: Feature.RANKINGS,
    name: ['排行榜', 'Rankings'],
    after: 46,
    icon: 'feature_ranking',
    at: 'sideBar',
    lock: 'rank',
  },
  {
    id: Feature.ARENA,
    name: ['跨服竞技场', 'Cross-server Arena'],
    after: 55,
    icon: 'feature_pass',
    at: 'explore',
  },
  // Buttons that come and go with an event. They stand late: while locked they hide what would open next.
  { id: Feature.HALLOWEEN, name: ['万圣节', 'Halloween'], after: 56, group: ActivityGroup.HALLOWEEN_PACKS },
  {
    id: Feature.HERO_CHALLENGE,
    name: ['英雄挑战', 'Hero challenge'],
    after: 56,
    group: ActivityGroup.HERO_CHALLENGE,
  },
  // Assist skills open together with their first slot.
  {
    id: Feature.ASSIST_SKILLS,
    name: ['支援技', 'Assist skills'],
    after: 500,
    icon: 'feature_chips',
    at: 'vehicle',
  },
  { id: Feature.GENES, name: ['基因', 'Genes'], after: 1000, icon: 'feature_genes', at: 'partners' },
]

// Has to run while the module loads, before anybody reads the finished texts.
for (const { lock, after } of unlocks) {
  // Mail, with lock "mail" and after 3, yields SystemOpen.mail with "Clear Stage 3". Two features
  // with the same lock key would overwrite each other, and the later one would win.
  if (lock) texts[`SystemOpen.${lock}`] = [`通关第${after}关`, `Clear Stage ${after}`]
}

/**
 * Mail becomes openlimit [1, 6100003], the fourth stage, reached once three are cleared; after 0
 * gives the first stage itself. Its icon is "atlas-Icons:feature_mail" and its gotoPoint "point1".
 * Features without a picture get empty strings for both, and those not tied to an activity get
 * group -1.
 */
export const tables: Tables = {
  system_open_limit: unlocks.map(({ id, name, after, icon, at, group }) => ({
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
