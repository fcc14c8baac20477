import {
  any,
  cost,
  costCurrency,
  costItem,
  firstIds,
  frame,
  id,
  idOrNone,
  ids,
  item,
  l10n,
  num,
  numLists,
  nums,
  stage,
  text,
  textId,
} from './types'

/** Fields of the shops tables, in file order and under the names of the data files. */
export const shops = {
  advertise: {
    id: num, // advertisement id 1 to 8
    type: num, // kind of reward
    param: num, // row of the offline box: minutes added
    times: num, // views per day
    refresh: num, // not 0: its count begins anew each day
    ad_id: text, // advertising-unit id, a deployment setting
  },

  wheel_award_cfg: {
    id: num, // wheel id 1
    oaid: num, // activity id
    cost: cost, // [35, 2000015, 1] per draw
    probability: nums, // weights of the inner and the outer ring
    reward_inner: firstIds('drop_c'), // six inner slots, element 0 drop id
    reward_outer: firstIds('drop_c'), // fifteen outer prizes, element 0 drop id
    reward_qualify: firstIds('drop_c'), // three draw milestones (list of [drop id, draws])
  },

  shop_stencil: {
    id: num, // shop id 1 to 7
    refresh_time: nums, // hours at which other goods come, -1 never
    refresh_cost_type: num, // currency type code of a manual refresh (11)
    refresh_cost_cid: num, // not read (0)
    refresh_cost_value: nums, // price by refreshes used
    refresh_times: num, // manual refreshes allowed
    size: num, // not read
    function_open: num, // not read (0)
    buy_time: num, // not read (-1)
  },

  shop_goods: {
    id: num, // goods id, the server's gcid
    main_level: num, // not read
    shop_cid: id('shop_stencil'), // shop id
    item_type: num, // type code of the item
    item_cid: item, // item id sold
    item_num: num, // count per purchase
    times_period: num, // purchase limit
    buy_limit: num, // not read
    price_type: costCurrency, // element 0: currency type code
    exchange_cid: num, // not read
    price_value: numLists, // element [0][0]: unit price
    rate: num, // weight within its group
    group: num, // one of a group is on the shelf, 0 for always
  },

  recruit: {
    id: num, // recruit kind, id of every draw request
    caption_lang: num, // not read
    oaid: idOrNone('operating_activities'), // owning activity, 0 permanent
    costitem: costItem, // draw ticket item id
    costnum: num, // tickets for one draw
    costnum10: num, // tickets for ten draws
    goldPerCost: num, // gold for one event draw
    goldTenCost: num, // gold for ten event draws
    goldLimitTime: num, // draws for gold each day
    probable_id: id('drop_c'), // drop of a common draw
    normalRate: num, // chance of a common draw, of 10000
    dropId20: idOrNone('drop_c'), // drop of a lucky draw
    time: num, // one of so many draws is lucky at least, 0 for no promise
    propPool: idOrNone('drop_c'), // drop whose first four items are previewed
    img: text, // not read ("")
  },

  recruit_activity: {
    id: num, // candidate id of the wish
    recruit_id: id('recruit'), // recruit row 1000 or 2000
    petCid: id('pet'), // partner id offered
    times: num, // draws without luck until this one is sure
  },

  first_recharge: {
    id: num, // pack id
    type: num, // 1 ordinary, 2 enhanced (one row)
    drop_id: ids('drop_c'), // type 1 pack drops; type 2 one per day
    intro: l10n, // description
    recharge_cid: id('charge_money'), // top-up row paid
  },

  charge_money: {
    id: num, // top-up row id
    type: num, // 1 listed on the top-up screen
    rmb: num, // price in US cents
    diamond: num, // cash credited, shown on the tile
    give_diamond: nums, // bonus by earlier purchases
    give_num: num, // not read (-1)
    ticket: num, // free-ticket label
    label_tag: num, // not read
    name: l10n, // product name, key "chargemoney." + id
    product_id: textId('product_stencil'), // store product id, "qbrm.product." + (1000 + id)
    icon: frame, // sprite reference of the tile
  },

  avatar_shop: {
    id: num, // not read, 9300000 to 9300008
    avatar_cid: num, // not read, 7003000 to 7003008
    recharge_cid: num, // not read, 11 to 19
  },

  home_scene_shop: {
    id: num, // not read, 9310000 and 9310001
    home_scene_cid: num, // not read, 7120000 and 7120010
    recharge_cid: num, // not read, 1 and 2
  },

  rebate_buy: {
    id: num, // not read
    orderID: any, // not read
    times: any, // not read
    recharge_cid: any, // not read
    recharge_drop: any, // not read
    drop_id: any, // not read
  },

  push_gift: {
    id: num, // gift id, the server's cid
    name: l10n, // not read
    type: num, // kind that the client is told
    para: stage, // stage id whose name is shown
    time: num, // minutes that the offer stands
    recharge_cid: id('charge_money'), // top-up row paid, 23-28, 33 or 39
    drop_id: id('drop_c'), // drop id of the gift
    jump_id: id('jumpto_ui'), // 19 queues the pop-up, else jumps
  },

  free_choice_cfg: {
    id: num, // pick id, the server's cid
    dup: stage, // stage that the pick needs
  },

  gold_exchange: {
    id: num, // ordinal of the exchange in the day
    cost_num: num, // gold paid, 0 free
    price_num: num, // not read (3600)
  },

  product_stencil: {
    product_id: text, // store product id
    productPrice: text, // price in US dollars, "0.99"
    productName: text, // product name
    productDesc: text, // not read
    channel_product_id: text, // channel's product id, by position 1 to 44
    virtualAmount: text, // not read
  },
}
