/*
 * Describes every place in the game that a button can lead to, and turns the list into two tables.
 * One record keyed by jump id holds the texts, the prefab and the navigation settings. The
 * jumpto_ui rows come straight from it, with defaults filled in for whatever an entry leaves out.
 * The getpath_stencil rows are a short selection that refers back to the same record by id, so an
 * entry has to exist before it can be selected there.
 */
import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

/**
 * One destination. Several entries may share a prefab and differ only in page, bar settings or
 * words: 21, 31 and 33 all open Welfare/WelfareView, on pages 3, 5 and 2.
 */
interface Jump {
  words: Words
  /** The row's own text, where players read another one. */
  shipped?: string
  /** Prefab below "ui/". */
  to: string
  /**
   * Copied unchanged to uigroup. The entries use Background, UI, Box and FloatBox, and nothing
   * here checks the spelling, as the type is a plain string.
   */
  group: string
  /**
   * Copied to openlimit. Entries that lead to the same prefab may still carry different numbers,
   * as 33 with 16 and 34 with 41 do.
   */
  system: number
  page?: number
  /** The side bar stays as it is. */
  keepBar?: true
  /**
   * Left out, it becomes -1 and not 0, so 0 would still count as a real value.
   */
  tab?: number
}

/**
 * The key is the jump id and also part of the text key, such as jump.name.5, so renumbering an
 * entry changes both. Gaps like the one between 26 and 30 are harmless, because rows are built
 * from the keys and not from positions.
 */
const jumps: Record<number, Jump> = {
  1: { words: ['摩天楼', 'Skyscraper'], to: 'Tower/TowerView', group: 'Box', system: 3, tab: 6 },
  2: {
    words: ['主线', 'Main road'],
    shipped: 'Main-Line',
    to: 'Battle/BattleUI-001',
    group: 'Background',
    system: 1,
    tab: 1,
  },
  3: { words: ['招募', 'Recruit'], to: 'Recruit/Recruit', group: 'Box', system: 9, keepBar: true },
  4: {
    words: ['挂机收益', 'Idle loot'],
    shipped: 'AFK Reward',
    to: 'RewardBox/prefab/ProfitBox',
    group: 'Box',
    system: 18,
    tab: 1,
  },
  5: { words: ['跨服竞技场', 'Cross-server Arena'], to: 'Arena/ArenaHall', group: 'Box', system: 32, tab: 6 },
  6: {
    words: ['宝箱', 'Chests'],
    shipped: 'Chest',
    to: 'SupplyChest/SupplyChest',
    group: 'UI',
    system: 1,
    tab: 4,
  },
  7: { words: ['保险箱', 'Safes'], shipped: 'Safe', to: 'Camp/CampView', group: 'Box', system: 20 },
  8: { words: ['好友', 'Friends'], to: 'Friend/FriendView', group: 'Box', system: 19, keepBar: true },
  9: {
    words: ['提款机', 'Cash machine'],
    shipped: 'ATM',
    to: 'public/prefab/CashExchange',
    group: 'FloatBox',
    system: 5,
  },
  10: {
    words: ['商店', 'Shop'],
    shipped: 'Market',
    to: 'Shop/Shop',
    group: 'Box',
    system: 23,
    keepBar: true,
  },
  11: {
    words: ['无人机升级', 'Level the drone'],
    shipped: 'DroneUp',
    to: 'Drone/DroneGrow',
    group: 'Box',
    system: 1,
    tab: 1,
  },
  12: {
    words: ['同伴升级', 'Level up'],
    shipped: 'Lv up',
    to: 'Partner/prefab/PartnerView',
    group: 'UI',
    system: 1,
    tab: 2,
  },
  13: {
    words: ['同伴升星', 'Star up'],
    shipped: 'UP Star',
    to: 'Partner/prefab/PartnerView',
    group: 'UI',
    system: 1,
    tab: 2,
  },
  14: {
    words: ['装备', 'Gear'],
    shipped: 'Equip',
    to: 'Equipment/EquipView',
    group: 'UI',
    system: 1,
    tab: 3,
  },
  15: { words: ['分享', 'Share'], to: 'Battle/BattleUI-001', group: 'Background', system: 1, keepBar: true },
  16: {
    words: ['充值', 'Top up'],
    shipped: 'Charge',
    to: 'Battle/BattleUI-001',
    group: 'Background',
    system: 1,
  },
  17: {
    words: ['每日试炼', 'World boss'],
    shipped: 'Daily Test',
    to: 'WorldBoss/WorldBoss',
    group: 'Box',
    system: 7,
    tab: 6,
  },
  18: {
    words: ['搜寻物资', 'Search for supplies'],
    shipped: 'Search for Supplies',
    to: 'ExploreMap/prefab/ExploreMap',
    group: 'Box',
    system: 35,
    tab: 6,
  },
  19: {
    words: ['限时礼包', 'Limited pack'],
    shipped: 'Limited Pack',
    to: 'Activity/GiftCharge',
    group: 'Box',
    system: 22,
    tab: 1,
  },
  20: {
    words: ['首充', 'First top-up'],
    shipped: 'Frist Charge',
    to: 'Activity/FirstCharge',
    group: 'Box',
    system: 10,
    tab: 1,
  },
  21: {
    words: ['福利', 'Goodies'],
    shipped: 'Welfare',
    to: 'Welfare/WelfareView',
    group: 'Box',
    system: 16,
    page: 3,
  },
  22: { words: ['营地', 'Camp'], to: 'Camp/CampView', group: 'Box', system: 20, keepBar: true },
  23: {
    words: ['公会首领', 'Guild boss'],
    shipped: 'Guild BOSS',
    to: 'Guild/GuildBoss',
    group: 'Box',
    system: 25,
    keepBar: true,
  },
  24: { words: ['公会', 'Guild'], to: 'Guild/AddGuildView', group: 'Box', system: 25, keepBar: true },
  25: { words: ['本服竞技场', 'Local Arena'], to: 'Arena/ArenaHallLocal', group: 'Box', system: 8, tab: 6 },
  26: {
    words: ['资源争夺', 'Supply raids'],
    shipped: 'Arena of Braves',
    to: 'SurvivorChallenge/SurvivorChallenge',
    group: 'Box',
    system: 31,
    tab: 6,
  },
  30: {
    words: ['好友', 'Friends'],
    to: 'Friend/FriendView',
    group: 'Box',
    system: 19,
    page: 1,
    keepBar: true,
  },
  31: { words: ['基金', 'Funds'], to: 'Welfare/WelfareView', group: 'Box', system: 16, page: 5 },
  32: {
    words: ['购买', 'Buy some'],
    shipped: 'Recharge',
    to: 'public/prefab/PurchaseBox',
    group: 'FloatBox',
    system: 1,
  },
  33: { words: ['VIP', 'VIP'], to: 'Welfare/WelfareView', group: 'Box', system: 16, page: 2 },
  34: {
    words: ['摩天楼战令', 'Skyscraper Pass'],
    to: 'Welfare/WelfareView',
    group: 'Box',
    system: 41,
    page: 8,
  },
  35: { words: ['竞技战令', 'Arena Pass'], to: 'Welfare/WelfareView', group: 'Box', system: 8, page: 6 },
  36: { words: ['关卡战令', 'Stage Pass'], to: 'Welfare/WelfareView', group: 'Box', system: 30, page: 7 },
  37: {
    words: ['七日战令', '7-Day Pass'],
    shipped: '7-Days Pass',
    to: 'Activity/SevendayMission',
    group: 'Box',
    system: 28,
    page: 1,
  },
  38: { words: ['首领战令', 'Boss Pass'], to: 'Welfare/WelfareView', group: 'Box', system: 7, page: 9 },
  39: { words: ['圣物工坊', 'Forge'], to: 'MakeHoly/MakeHoly', group: 'Box', system: 24 },
  40: {
    words: ['招募商店', 'Megaphone Market'],
    shipped: 'Recruit Shop',
    to: 'Activity/Activity',
    group: 'Box',
    system: 17,
    page: 3,
    tab: 1,
  },
  41: {
    words: ['开箱商店', 'Crate Corner'],
    shipped: 'Chest Shop',
    to: 'Activity/Activity',
    group: 'Box',
    system: 17,
    page: 4,
    tab: 1,
  },
}

/**
 * Object.entries gives the keys as strings, hence +id. Jump 21 becomes id 21, targetui
 * "ui/Welfare/WelfareView", openlimit 16, page [3], SideBar 0 and NavgationBar -1. In
 * getpath_stencil the id is the position in the list, starting at 1: jump 20 gets id 1 and jump 13
 * gets id 4, so inserting a number in the middle shifts every id behind it, while appending keeps
 * them. These names are the plain Chinese words and don't go through say. A number without an
 * entry in the record would throw while the module loads.
 */
export const tables: Tables = {
  jumpto_ui: Object.entries(jumps).map(([id, { words, shipped, to, group, system, page, keepBar, tab }]) => ({
    id: +id,
    name: say(`jump.name.${id}`, words, shipped),
    targetui: `ui/${to}`,
    openlimit: system,
    uigroup: group,
    page: [page ?? 0],
    SideBar: keepBar ? 1 : 0,
    NavgationBar: tab ?? -1,
  })),

  getpath_stencil: [20, 21, 22, 13, 24, 25, 26, 9, 11, 41].map((jump, i) => ({
    id: i + 1,
    name: jumps[jump].words[0],
    desc: '',
    btnname: '',
    limitcid: 0,
    jumpto: jump,
  })),
}
