/*
 * Describes what the first top-ups pay out, both as drops and as the rows that tie them to a
 * purchase. Each of the packs gives a row with one drop, while the three-day offer is a single row
 * with a drop for each day. Rows hold just the drop ids; the contents travel in a separate list,
 * which the shop index joins to its other drops.
 */
import * as goods from '@/config/goods'
import type { Row } from '@/config/schema'
import { all } from '../../drops'
import type { Tables } from '../../rows'
import type { Words } from '../../wording'
import { say } from './words'

/** Six packs, one after the other, with the top-up that pays each. */
const packs: { topUp: number; intro: Words; drop: Row<'drop_c'> }[] = [
  {
    topUp: 12,
    intro: ['新同伴在箱子里，透气孔已打好', 'A new partner by parcel. We did poke air holes.'],
    drop: all(8440101, [3520200, 1], [goods.recruitTicket, 5], [goods.cash, 10000]),
  },
  {
    topUp: 13,
    intro: ['罐头管饱，碎片管够', 'Cans for the belly, shards for the glory'],
    drop: all(8440102, [goods.orangeShards, 20], [goods.can, 300], [goods.gold, 300]),
  },
  {
    topUp: 14,
    intro: ['新同伴，新套路', 'A new friend and ten calls for more'],
    drop: all(8440103, [3520212, 1], [goods.recruitTicket, 10], [goods.mushroom, 200]),
  },
  {
    topUp: 17,
    intro: ['圣物在手，怪物快走', 'Shiny old things that make monsters nervous'],
    drop: all(8440104, [goods.redShards, 20], [goods.luxuryRelicTicket, 5], [goods.gold, 1280]),
  },
  {
    topUp: 18,
    intro: ['这一包，整个营地都听见了', 'The whole camp heard this one land'],
    drop: all(8440105, [3520216, 1], [goods.luxuryRelicTicket, 15], [goods.gold, 3280]),
  },
  {
    topUp: 19,
    intro: ['把仓库都搬来了', "We emptied the warehouse. You're welcome."],
    drop: all(8440106, [goods.redShards, 80], [goods.recruitTicket, 100], [goods.gold, 6480]),
  },
]

/** The smallest top-up pays three days in a row; its first day brings a partner. */
const threeDays = [
  all(8440111, [3520209, 1], [goods.cash, 5000], [goods.can, 50]),
  all(8440112, [goods.recruitTicket, 5], [goods.wrench, 100], [goods.batteries[0], 3]),
  all(8440113, [goods.orangeShards, 10], [goods.relicTicket, 5], [goods.gold, 100]),
]

/**
 * Each drop that a row below names by id must be in this list too. A pack added above gets in by
 * itself.
 */
export const drops = [...packs.map(pack => pack.drop), ...threeDays]

/**
 * Position decides row id and text key: the third pack becomes row 3 with `topUp.first.3`. The
 * three-day offer takes the id after the last pack, 7 with six packs, and lists its drops in the
 * order of the days.
 */
export const tables: Tables = {
  first_recharge: [
    ...packs.map(({ topUp, intro, drop }, i) => ({
      id: i + 1,
      type: 1,
      drop_id: [drop.id],
      intro: say(`topUp.first.${i + 1}`, intro),
      recharge_cid: topUp,
    })),
    {
      id: packs.length + 1,
      type: 2,
      drop_id: threeDays.map(drop => drop.id),
      intro: say('topUp.threeDays', ['一次购买，连领三天', 'Pay once, unwrap three days in a row']),
      recharge_cid: 15,
    },
  ],
}
