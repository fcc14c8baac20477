/*
 * Describes the currencies and turns them into table rows. A currency's position in the list
 * decides its id and the keys of its two texts, and for the first two also the drop effect.
 * Everything else comes from the entry itself, with empty values filled in for what it leaves out.
 * Inserting or moving an entry therefore renumbers all those behind it, so new ones belong at the
 * end.
 */
import { CurrencyType } from '@/config/currencyType'
import { Shortcut } from '@/config/shortcut'
import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

/**
 * One currency as it is written by hand; the id is missing here because it follows from the
 * position.
 */
interface Currency {
  /**
   * Goes into the row beside the id and is not compared with it, so a wrong type in an entry would
   * pass unnoticed here.
   */
  type: CurrencyType
  name: Words
  /** The row's own text, where players read another one. */
  shipped?: string
  /**
   * Chinese first, then English, like the name. It has no shipped variant.
   */
  intro: Words
  /**
   * Bare image name; the row adds `atlas-Icons:`. It need not match the type: SEVEN_DAY_EXP uses
   * season_exp and LOCAL_ARENA_TICKET uses athletic_ticket.
   */
  icon: string
  quality: number
  /**
   * One more than the position in the list, or 0 for the two energies and the challenge ticket.
   * Their numbers are left out rather than reused, so 10 is followed by 13. It is typed in by hand
   * and does not follow when entries move.
   */
  list: number
  /**
   * Copied to jump_id in the order given here. Without it the row gets an empty list.
   */
  jumps?: Shortcut[]
}

/** By the last two digits of their ids. */
export const currencies: Currency[] = [
  {
    type: CurrencyType.GOLD,
    name: ['金条', 'Gold'],
    intro: ['末世硬通货，闪闪发光，还能砸核桃。', 'Shiny, heavy and accepted everywhere. Also cracks nuts.'],
    icon: 'gold',
    quality: 5,
    list: 1,
  },
  {
    type: CurrencyType.CASH,
    name: ['现金', 'Cash'],
    intro: ['升级同伴和无人机都要用到。', 'Pays for every level of your partners and your drone.'],
    icon: 'cash',
    quality: 2,
    list: 2,
    jumps: [Shortcut.CASH_MACHINE, Shortcut.IDLE_LOOT, Shortcut.NEW_FRIENDS, Shortcut.SAFES],
  },
  {
    type: CurrencyType.CITY_EXP,
    name: ['城市经验', 'City EXP'],
    intro: ['为战令积累经验。', 'Fills up your city pass.'],
    icon: 'city_exp',
    quality: 5,
    list: 3,
    jumps: [Shortcut.ARENA_PASS, Shortcut.STAGE_PASS, Shortcut.SEVEN_DAY_PASS, Shortcut.CHEST_SHOP],
  },
  {
    type: CurrencyType.GUILD_COIN,
    name: ['公会币', 'Guild Coin'],
    intro: ['公会商店的专用货币。', 'The guild shop takes nothing else.'],
    icon: 'guild_coin',
    quality: 2,
    list: 4,
  },
  {
    type: CurrencyType.MEDAL,
    name: ['勋章', 'Medal'],
    intro: ['用来研究公会科技。', 'Buys lessons in guild technology.'],
    icon: 'medal',
    quality: 3,
    list: 5,
  },
  {
    type: CurrencyType.TOWER_KEY,
    name: ['钥匙', 'Key'],
    shipped: 'KEY',
    intro: ['打开摩天楼的一层门。', 'Opens one door in the Skyscraper.'],
    icon: 'key',
    quality: 6,
    list: 6,
  },
  {
    type: CurrencyType.CHOCOLATE,
    name: ['巧克力', 'Chocolate'],
    intro: ['神秘商人只收巧克力，别问为什么。', 'The only thing the mystery trader accepts. We understand.'],
    icon: 'chocolate',
    quality: 6,
    list: 7,
  },
  {
    type: CurrencyType.ARENA_EXP,
    name: ['竞技经验', 'Arena EXP'],
    intro: ['提升竞技战令等级。', 'Fills up your Arena Pass.'],
    icon: 'arena_exp',
    quality: 5,
    list: 8,
  },
  {
    type: CurrencyType.LOTTERY_TICKET,
    name: ['抽奖券', 'Lottery Ticket'],
    shipped: 'Lottery Tickets',
    intro: ['抽一个幸运号码。', 'Draws you a lucky number.'],
    icon: 'lottery_ticket',
    quality: 5,
    list: 9,
  },
  {
    type: CurrencyType.ARENA_TICKET,
    name: ['跨服竞技门票', 'C.Arena Ticket'],
    shipped: 'C.Arena Tickets',
    intro: ['可在跨服竞技场多打一场。', 'One more fight in the cross-server arena.'],
    icon: 'arena_ticket',
    quality: 3,
    list: 10,
  },
  {
    type: CurrencyType.CAMP_ENERGY,
    name: ['营地体力', 'Camp Energy'],
    intro: ['在营地抢夺保险箱时消耗。', 'Cracking safes at the camp makes you tired.'],
    icon: 'camp_energy',
    quality: 6,
    list: 0,
  },
  {
    type: CurrencyType.EXPLORE_ENERGY,
    name: ['探索体力', 'Explorer Energy'],
    shipped: 'Explore Energy',
    intro: ['在地图上探路时消耗。', 'Every step off the road costs a little.'],
    icon: 'explore_energy',
    quality: 6,
    list: 0,
  },
  {
    type: CurrencyType.SEVEN_DAY_EXP,
    name: ['七日经验', 'Seven-day EXP'],
    shipped: 'S.EXP',
    intro: ['提升七日战令等级。', 'Fills up your 7-Day Pass.'],
    icon: 'season_exp',
    quality: 5,
    list: 13,
  },
  {
    type: CurrencyType.LOCAL_ARENA_TICKET,
    name: ['本服竞技门票', 'Local Ticket'],
    shipped: 'Athletic Tickets',
    intro: ['可在本服竞技场多打一场。', 'One more fight in the local arena.'],
    icon: 'athletic_ticket',
    quality: 3,
    list: 14,
  },
  {
    type: CurrencyType.BOSS_EXP,
    name: ['首领经验', 'Boss EXP'],
    shipped: 'BOSS EXP',
    intro: ['提升首领战令等级。', 'Fills up your Boss Pass.'],
    icon: 'boss_exp',
    quality: 5,
    list: 15,
  },
  {
    type: CurrencyType.DART,
    name: ['飞镖', 'Darts'],
    intro: ['瞄准转盘，手别抖。', 'Aim for the wheel. Not for the neighbours.'],
    icon: 'dart',
    quality: 5,
    list: 16,
  },
  {
    type: CurrencyType.WHEEL_EXP,
    name: ['转盘经验', 'Wheel EXP'],
    intro: ['提升转盘战令等级。', 'Fills up your Wheel Pass.'],
    icon: 'wheel_exp',
    quality: 5,
    list: 17,
  },
  {
    type: CurrencyType.CUP,
    name: ['奖杯', 'Cup'],
    shipped: '奖杯',
    intro: ['胜利的证明，喝汤也不错。', 'Proof that you won. Holds soup, too.'],
    icon: 'cup',
    quality: 3,
    list: 18,
  },
  {
    type: CurrencyType.CHALLENGE_TICKET,
    name: ['挑战卷', 'Challenge Ticket'],
    shipped: '挑战卷',
    intro: ['向英雄发起一次挑战。', 'One more round against the hero.'],
    icon: 'challenge_ticket',
    quality: 5,
    list: 0,
  },
]

/**
 * By position in `currencies`: gold takes the image ending in 2 and cash the one ending in 1.
 * Later currencies find no entry here and get an empty text.
 */
const dropEffects = ['drop_effect_icon_2', 'drop_effect_icon_1']

/**
 * Darts stand at index 15, so their row has id 2000015, the text keys currency.name.2000015 and
 * currency.intro.2000015, and list_id 16. The id is calculated in three places below, which have
 * to agree for the texts to belong to their row.
 */
export const tables: Tables = {
  currency: currencies.map(({ type, name, shipped, intro, icon, quality, list, jumps }, i) => ({
    id: 2000000 + i,
    name: say(`currency.name.${2000000 + i}`, name, shipped),
    type,
    intro: say(`currency.intro.${2000000 + i}`, intro),
    icon: `atlas-Icons:${icon}`,
    drop_effect: dropEffects[i] ?? '',
    quality,
    jump_id: jumps ?? [],
    list_id: list,
  })),
}
