/*
 * Lists the activities and turns them into the rows of operating_activities and a map of their
 * names. The id is the link to the other modules: tasks.ts, packs.ts and exchange.ts attach tasks,
 * packs and offers to an activity by writing its id, and tasks.ts takes the titles of its rows
 * from the map. An id used there for tasks must therefore be listed here, or its title is
 * undefined.
 */
import { ActivityGroup } from '@/activity/group'
import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

interface Activity {
  /**
   * Has to be unique: the names are kept in a map by id, where a second entry would replace the
   * first.
   */
  id: number
  /** The group decides which page shows the activity. One activity of a group runs at a time. */
  group: number
  name: Words
  /**
   * Set to 5 for recruiting and unboxing, whose repeats keep it; the table gets 0 for the others.
   */
  rounds?: number
  /** Place among the tabs of the hero challenge. */
  order?: number
}

/**
 * The extra fields are spread last, so they add rounds or order but would also override the group
 * or name given before them.
 */
const activity = (id: number, group: number, zh: string, en: string, more?: Partial<Activity>): Activity => ({
  id,
  group,
  name: [zh, en],
  ...more,
})

/** The same activities once more, in another week, under other ids. */
const again = (list: Activity[], ids: number[]) => list.map((one, i) => ({ ...one, id: ids[i] }))

/**
 * The order matters: these eight are paired, place by place, with the second set of ids below, so
 * 1003 returns as 1027 and 1004 as 1042. A ninth entry needs a ninth id there, or its copy gets
 * undefined. The copies keep group, name and rounds.
 */
const centre = [
  activity(1000, ActivityGroup.RECRUITING, '招募达人', 'Talent Scout', { rounds: 5 }),
  activity(1001, ActivityGroup.UNBOXING, '开箱狂欢', 'Lid Off!', { rounds: 5 }),
  activity(1002, ActivityGroup.BLACK_MARKET, '黑市特供', 'Back Alley Deals'),
  activity(1003, ActivityGroup.WISH_DRAW, '许愿火柴', 'Strike a Match'),
  activity(1004, ActivityGroup.WISHING, '许愿达人', 'Wishful Thinking'),
  activity(1010, ActivityGroup.RECRUIT_SHOP, '招募商店', 'Megaphone Market'),
  activity(1011, ActivityGroup.CHEST_SHOP, '开箱商店', 'Crate Corner'),
  activity(1012, ActivityGroup.WISH_SHOP, '火柴商店', 'The Match Shop'),
]

/**
 * Starts at 1 because the numbers appear in the names; groups that begin with their own first day
 * take 1 off again.
 */
const daysOfWeek = [1, 2, 3, 4, 5, 6, 7]

/**
 * Where an event has an activity for each day, id and group count up together, which needs
 * consecutive numbers in ActivityGroup. Day 3 of the seven days is 10003 in SEVEN_DAYS + 3, as
 * SEVEN_DAYS itself belongs to 10000; day 3 of the wheel tasks is 12012 in WHEEL_TASKS + 2. The
 * hero challenge, its packs and its shop come four more times, from 27000, 27100 and 27200 on,
 * with the groups and tab places of 40000, 41000 and 42000.
 */
const running: Activity[] = [
  ...centre,
  ...again(centre, [1020, 1021, 1022, 1027, 1042, 1030, 1031, 1032]),
  activity(1100, ActivityGroup.MONTH, '月度招募', 'Recruiter of the Month'),
  activity(1203, ActivityGroup.WEEK, '单周冲关', 'One Big Week'),
  activity(13000, ActivityGroup.SKIN_SHOP, '皮肤商店', 'The Wardrobe'),

  activity(15000, ActivityGroup.RANKING, '活动排行榜', 'Hall of Show-Offs'),
  activity(15001, ActivityGroup.INVITE_RANKING, '邀请排行榜', 'Most Popular Survivor'),

  activity(18000, ActivityGroup.LOTTERY, '超级大奖', 'The Big One'),
  activity(18001, ActivityGroup.LOTTERY_TASKS, '任务达标', 'Ticket Hunt'),
  activity(18002, ActivityGroup.LOTTERY_SIGN_IN, '签到奖励', 'A Ticket a Day'),
  activity(18003, ActivityGroup.LOTTERY_SHOP, '大奖商店', 'Ticket Booth'),

  activity(10000, ActivityGroup.SEVEN_DAYS, '七日求生', 'Seven Days Alive'),
  ...daysOfWeek.map(day => activity(10000 + day, ActivityGroup.SEVEN_DAYS + day, `第${day}天`, `Day ${day}`)),
  activity(20000, ActivityGroup.SEVEN_DAY_PASS, '七日战令', '7-Day Pass'),

  ...[0, 1, 2, 3, 4].map(i =>
    activity(25000 + i, ActivityGroup.FIRST_WEEK_SALE + i, '超值特卖', 'Everything Must Go'),
  ),
  activity(25005, ActivityGroup.FIRST_WEEK_TOP_UPS, '累计充值', 'Piggy Bank'),
  activity(25006, ActivityGroup.FIRST_WEEK_STAGES, '关卡任务', 'Road Trip'),
  activity(35000, ActivityGroup.FIRST_WEEK_CHOICE, '自选礼包', 'Pack It Yourself'),

  activity(12000, ActivityGroup.WHEEL, '幸运转轮', 'Wheel of Junk'),
  activity(12001, ActivityGroup.WHEEL_PACKS, '转轮礼包', 'Darts and More'),
  activity(12002, ActivityGroup.WHEEL_SIGN_IN, '转轮签到', 'A Dart a Day'),
  ...daysOfWeek.map(day =>
    activity(
      12009 + day,
      ActivityGroup.WHEEL_TASKS + day - 1,
      `转轮任务 第${day}天`,
      `Wheel tasks, day ${day}`,
    ),
  ),
  ...daysOfWeek.map(day =>
    activity(12019 + day, ActivityGroup.WHEEL_ALL_DONE + day - 1, `第${day}天全勤`, `Day ${day} all done`),
  ),

  activity(36000, ActivityGroup.TOP_UPS, '十四日充值', 'Fourteen Good Days'),
  activity(36001, ActivityGroup.GOLDEN_FRIEND, '金色同伴兑换', 'A Golden Friend'),

  activity(26100, ActivityGroup.HALLOWEEN_PACKS, '万圣节礼包', 'Trick or Treat'),
  activity(26200, ActivityGroup.HALLOWEEN_SHOP, '万圣节商店', 'Pumpkin Exchange'),
  activity(26300, ActivityGroup.HALLOWEEN_RECRUITING, '万圣节招募', 'Ghost Recruiting'),
  activity(26400, ActivityGroup.HALLOWEEN_SKINS, '万圣节皮肤', 'Dress to Distress'),

  activity(43000, ActivityGroup.HERO_RECRUITING, '英雄招募', 'Hero Call', { order: 1 }),
  activity(41000, ActivityGroup.HERO_PACKS, '英雄礼包', 'Hero Supplies', { order: 2 }),
  activity(40000, ActivityGroup.HERO_CHALLENGE, '英雄挑战', 'Hero Challenge', { order: 3 }),
  activity(44000, ActivityGroup.HERO_LOGINS, '登录奖励', 'Just Turn Up', { order: 4 }),
  activity(45000, ActivityGroup.HERO_TASKS, '活跃任务', 'Busy Hands', { order: 5 }),
  activity(42000, ActivityGroup.HERO_SHOP, '英雄商店', 'Hero Exchange', { order: 6 }),
  ...[0, 1, 2, 3].flatMap(i => [
    activity(27000 + i, ActivityGroup.HERO_CHALLENGE, '英雄挑战', 'Hero Challenge', { order: 3 }),
    activity(27100 + i, ActivityGroup.HERO_PACKS, '英雄礼包', 'Hero Supplies', { order: 2 }),
    activity(27200 + i, ActivityGroup.HERO_SHOP, '英雄商店', 'Hero Exchange', { order: 6 }),
  ]),
]

/** Names of the activities, which the toasts of their tasks carry as title. */
export const activityNames = new Map(
  running.map(({ id, name }) => [id, say(`activity.name.${id}`, name)] as const),
)

/**
 * The name is certain to be found, because the map is built from the same list.
 */
export const tables: Tables = {
  operating_activities: running.map(({ id, group, rounds = 0, order = 0 }) => ({
    id,
    next_id: [0],
    name: activityNames.get(id)!,
    round: rounds,
    group,
    refresh_type: 0,
    showTime: 0,
    jump_id: 0,
    order,
  })),
}
