/*
 * Holds the floats of two screens as plain data, each row built by play. The group number ties a
 * float to its event, so none comes twice within a list. The big lottery is one object in both
 * lists, so a change to it shows on both screens.
 */
import type { PlayShow } from '@/ui/activities/play'

/**
 * Whatever follows sky in a call is gathered into props, in the order given.
 */
const play = (
  group: number,
  title: string,
  icon: string,
  who: string,
  sky: number,
  ...props: PlayShow['props']
): PlayShow => ({ group, title, icon, who, sky, props })

/** The lottery page of both screens. */
export const LOTTERY = 1000
export const WISH_DRAW = 9
export const SKIN_SHOP = 11

const bigOne = play(
  LOTTERY,
  'Activity.超级大奖',
  'lottery_ticket',
  'fitz',
  0x4aa8d8,
  'safe_gold',
  'dice',
  'star',
)

/**
 * Order matters and isn't that of the numbers: ActivityView addresses floats by index and, when
 * nothing was asked for and nothing waits, begins with the first that runs.
 */
export const centre: PlayShow[] = [
  play(1, 'Activity.招募', 'feature_recruit', 'jet', 0xf08a4a, 'recruit_ticket_gold', 'star', 'radio'),
  play(3, 'Activity.招募商店', 'recruit_ticket', 'olga', 0x5fb8a8, 'pack_orange', 'recruit_ticket', 'gold'),
  play(2, 'Activity.开箱活动', 'chest_gold', 'gus', 0x9a6ad8, 'chest_gold', 'chest_blue', 'chest_purple'),
  play(4, 'Activity.开箱商店', 'chest_wood', 'bonnie', 0x5a9ae0, 'pack_blue', 'chest_iron', 'gold'),
  play(5, 'Activity.黑市活动', 'cash_bag', 'vince', 0x5a5a98, 'toolbox', 'coupon', 'cash_bag'),
  play(8, 'Activity.许愿活动', 'star', 'poppy', 0x4a6ac8, 'firework', 'star', 'heart'),
  play(10, 'Activity.火柴商店', 'firework', 'hank', 0xc8604a, 'pack_red', 'firework', 'gold'),
  play(WISH_DRAW, 'Activity.许愿火柴', 'light_bulb', 'tilly', 0x33478a, 'cake', 'star', 'firework'),
  play(6, 'Activity.月度活动', 'feature_ranking', 'boris', 0xd8a03a, 'cup', 'recruit_ticket', 'medal'),
  play(7, 'Activity.单周活动', 'feature_battle', 'max', 0x6ab04a, 'flag_small', 'tyre', 'map'),
  bigOne,
  play(SKIN_SHOP, 'Activity.皮肤商店', 'feature_skins', 'yuki', 0xe07aa8, 'suitcase', 'thread', 'crown'),
]

/**
 * The last row is spread into a new object to add size, for which play has no parameter.
 */
export const lottery: PlayShow[] = [
  bigOne,
  play(
    1001,
    'LotteryActivity.任务达标',
    'feature_tasks',
    'rosa',
    0x5fae5a,
    'lottery_ticket',
    'map',
    'flag_small',
  ),
  play(
    1002,
    'LotteryActivity.签到奖励',
    'feature_sign_in',
    'pip',
    0xf0a04a,
    'lottery_ticket',
    'coffee',
    'cookie',
  ),
  {
    ...play(
      1003,
      'LotteryActivity.大奖商店',
      'feature_shop',
      'vendor',
      0x8a6ad0,
      'pack_gold',
      'lottery_ticket',
      'gold',
    ),
    size: 0.6,
  },
]
