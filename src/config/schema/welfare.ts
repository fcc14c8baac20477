import { any, frame, id, idOrNone, l10n, num, nums, text, texts } from './types'

/** Fields of the welfare tables, in file order and under the names of the data files. */
export const welfare = {
  vip_stencil: {
    id: num, // VIP level 0 to 18
    count: num, // total VIP experience of the level
    exchangeGold: num, // gold-to-cash exchanges per day
    profitRaio: num, // idle-profit bonus shown
    attackRaio: num, // attack bonus shown
    damageAddRaio: num, // damage bonus shown
    hpRaio: num, // health bonus shown
    damageReduceRaio: num, // damage reduction shown
    friendsNum: num, // friend cap
    black_market: num, // black-market privilege shown
    extra_reward_drop: id('drop_c'), // VIP gift drop, 8150800 + level
    extra_reward_cost: nums, // [currency type code, full price, price charged]
  },

  vip_card: {
    id: num, // 1 monthly, 2 lifetime, 3 weekly, 4 daily
    name: l10n, // card name
    recharge_cid: idOrNone('charge_money'), // top-up row paid, 0 free
    buy_reward: id('drop_c'), // drop on purchase
    daily_reward: idOrNone('drop_c'), // drop of the daily claim, 0 none
    profit_add_time: num, // idle-profit time bonus, minutes
    profit_add_ratio: num, // idle-profit rate bonus, hundredths of a percent
    duration: num, // days, -1 lifetime
    freeDraw: num, // above 0: free-draw privilege
    freeAd: num, // above 0: rewards without advertisements
  },

  vip_explain: {
    type: num, // not read, 1 to 11
    key: text, // not read
    explain: texts, // not read
    unit: texts, // not read
  },

  sign_prize: {
    id: num, // day of the cycle
    drop_id: id('drop_c'), // reward drop
  },

  recharge_prize: {
    id: num, // not read
    tre: any, // not read
    box_show: any, // not read
    num: any, // not read
    effect: any, // not read
  },

  sign_progress_prize: {
    id: num, // not read
    times: any, // not read
    score: any, // not read
    drop_id: any, // not read
    box_show: any, // not read
    num: any, // not read
  },

  plv_prize: {
    id: num, // not read, 1 to 45
    plv: num, // not read, 20 to 430
    box_show: nums, // not read ([0])
    num: nums, // not read ([0])
  },

  recharge_rebate_prize: {
    id: num, // not read, 1 to 6
    tre: num, // not read, 60 to 6480
    box_show: nums, // not read ([2000000])
    num: nums, // not read; equal to tre
  },

  zhan_prize_cfg: {
    id: num, // level row id, in the claimed lists
    level: num, // pass level
    zhanId: id('zhan_cfg'), // pass kind 1 to 6
    exp: num, // experience of the level, or a stage id
    drop1: idOrNone('drop_c'), // free reward drop, 0 none
    drop2: idOrNone('drop_c'), // advanced reward drop
    showlv: l10n, // level label
  },

  zhan_cfg: {
    id: num, // pass kind 1 to 6
    activityId: idOrNone('operating_activities'), // activity that bounds the pass, 0 none
    resetDays: num, // 0 ends for good, else renews
    days: num, // not read
    mail: idOrNone('mail_stencil'), // brings what was left of a pass that is over, 0 for those that never end
    recharge: id('charge_money'), // top-up row of the advanced track
    chargeLevel: num, // level advertised to buyers
    costCounts: nums, // gold prices of buying levels
    title: l10n, // pass title
    desp1: l10n, // first description of the pop-up
    desp2: l10n, // second description
    back: frame, // background of the pop-up
    model: id('model_stencil'), // model_stencil id shown in the pop-up
    jump: id('jumpto_ui'), // jump row of the go button
  },
}
