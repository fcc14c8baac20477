import { any, costItems, id, idOrNone, ids, item, items, l10n, num, numLists, nums, text } from './types'

/** Fields of the activities tables, in file order and under the names of the data files. */
export const activities = {
  lottery_ticket: {
    id: num, // 1
    rank: nums, // not read ([1, 2, 3])
    bonus_ratio: nums, // share of the pool for each drawn number, of 10000
    system_add_reward: num, // what each round adds to the pool
    lottery_draw_time: nums, // hour of the draw
    limit_times: num, // not read (5)
    card_num_interval: nums, // lowest and highest number
    charge_ratio: num, // part of each top-up that joins the pool, of 10000
    ad_reward: num, // not read (0)
  },

  richman_task: {
    id: num, // 1001 to 3006, not read
    type: num, // 2, 3 or 4, not read
    quest_id: num, // 5250000 to 5252005, not read
  },

  richman_node: {
    id: num, // 1 to 109, not read
    type: num, // 0 to 7, not read
    reward: num, // not read (0)
    reward_friend: num, // not read (0)
    reward_box: text, // empty or a box sprite name, not read
  },

  active_ranking_cfg: {
    id: num, // row id 1 to 3
    ranktype: num, // 1 recruit, 2 box, 3 invite friends
    rankname: nums, // not read (empty)
    orderID: num, // not read (15000 or 15001)
    params: nums, // not read ([0])
    rank: numLists, // brackets, [n] or [a, b]
    award: ids('drop_c'), // drop id per bracket
  },

  limit_time_cfg: {
    id: num, // goods id, sent as cid
    oaid: id('operating_activities'), // activity id the goods belong to
    exepend_type: nums, // not read; price type code
    expend_id: costItems, // element 0: item id paid
    expend_num: nums, // element 0: price
    reward_type: num, // goods type code
    reward_id: item, // item id received
    reward_num: num, // count received
    buy_time: num, // purchase limit
  },

  operating_activities: {
    id: num, // activity id, the oaid of other tables
    next_id: nums, // not read ([0])
    name: l10n, // activity name
    round: num, // rounds of the activity
    group: num, // activity group, decides page and badge branch
    refresh_type: num, // not read
    showTime: num, // not read
    jump_id: num, // not read
    order: num, // tab order of the hero-challenge hub
  },

  operating_activities_prize: {
    id: num, // entry id, sent as cid
    parent: num, // not read (0)
    order: num, // display order
    title: l10n, // title of the progress toast
    name: l10n, // caption of the entry
    oaid: id('operating_activities'), // activity id
    cost_type: nums, // not read
    cost_cid: costItems, // non-empty: purchase entry; empty: task
    cost_val: nums, // element 0: price, 0 free claim
    type: num, // code of the deed that counts
    para: num, // not read
    para2: num, // not read
    numb: num, // task target
    drop_id: id('drop_c'), // reward drop
    single_buy: num, // purchase limit, -1 on tasks
    jump_id: idOrNone('jumpto_ui'), // jump of the go button, 0 none
  },

  slot_score: {
    id: num, // not read
    score: any, // not read
    drop_c: any, // not read
  },

  slot_show: {
    id: num, // not read, 1 to 42
    line: num, // not read, 1 to 3
    item_id: num, // not read
  },

  calendar: {
    id: num, // not read
    day: any, // not read
    opentime: any, // not read
    closetime: any, // not read
    bg: any, // not read
    name: any, // not read
    showbox: any, // not read
    num: any, // not read
  },

  target_stencil: {
    id: num, // task id, sent as cid
    next: idOrNone('target_stencil'), // next task of a chain
    name: l10n, // not read
    intro: l10n, // task caption
    type: num, // code of the deed that counts
    rec: num, // not read (0)
    open_id: num, // not read (0)
    para: num, // not read
    para2: num, // not read
    numb: num, // target
    drop_id: idOrNone('drop_c'), // reward drop, 0 none
    group: num, // 2 weekly, 3 daily, 4 achievement, 7-11 others
    icon: text, // not read
    jump_id: idOrNone('jumpto_ui'), // jump of the go button, -1 grey
    score: num, // points of the task
  },

  target_activity_prize_stencil: {
    id: num, // row id, order within the group
    score: num, // group score needed
    drop_id: id('drop_c'), // reward drop
    group: num, // 3 daily, 2 weekly, 4 achievement
  },

  activity_buy: {
    id: num, // pack id
    name: l10n, // pack title
    type: num, // 1 daily deal, 2 activity pack, 3 optional pack
    orderID: idOrNone('operating_activities'), // activity id, 0 for type 1
    times: num, // purchase limit, -1 unlimited
    recharge_cid: idOrNone('charge_money'), // top-up row paid, 0 free
    drop_id: id('drop_c'), // content; type 3: one drop per pick slot
    reset_type: num, // daily-deal tab 1 to 3
    day: num, // not read
  },

  login_prize: {
    id: num, // login day 1 to 7
    box_show: items, // element 0: item id shown
    num: nums, // element 0: count shown
  },
}
