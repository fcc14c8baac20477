import * as goods from '@/config/goods'
import { type Pack, pack } from './pack'

/** The daily deals of the welfare centre; the three tabs restock each day, week and month. */
export const dailyDeals: Pack[][] = [
  [
    pack(9320000, 0, 1, ['每日免费礼包', 'On the House'], [goods.gold, 10], [goods.can, 10]),
    pack(9320001, 39, 1, ['零钱礼包', 'Pocket Change'], [goods.gold, 30], [goods.lazyHours, 1]),
    pack(9320002, 23, 2, ['招募小礼包', 'Two Loud Calls'], [goods.recruitTicket, 2], [goods.gold, 60]),
    pack(9320003, 23, 2, ['罐头小礼包', 'Lunch Box'], [goods.can, 120], [goods.gold, 60]),
    pack(9320004, 23, 2, ['扳手小礼包', 'Handyman Special'], [goods.wrench, 240], [goods.gold, 60]),
    pack(9320005, 24, 2, ['招募礼包', 'The Megaphone Set'], [goods.recruitTicket, 8], [goods.gold, 300]),
    pack(9320006, 24, 2, ['蘑菇礼包', 'Mushroom Basket'], [goods.mushroom, 150], [goods.gold, 300]),
    pack(9320007, 25, 2, ['碎片礼包', 'Puzzle Night'], [goods.orangeShards, 20], [goods.gold, 680]),
    pack(9320008, 26, 2, ['圣物礼包', 'Antique Crate'], [goods.luxuryRelicTicket, 12], [goods.gold, 1280]),
  ],
  [
    pack(9320010, 23, 1, ['每周小礼包', 'Monday Helper'], [goods.recruitTicket, 3], [goods.gold, 60]),
    pack(9320011, 33, 2, ['每周罐头', 'A Week of Lunches'], [goods.can, 300], [goods.gold, 120]),
    pack(9320012, 24, 2, ['每周招募', 'Open Casting'], [goods.recruitTicket, 12], [goods.gold, 300]),
    pack(9320013, 24, 2, ['每周蘑菇', 'Forest Haul'], [goods.mushroom, 250], [goods.gold, 300]),
    pack(9320014, 25, 2, ['每周零件', 'Boot Full of Parts'], [goods.vehiclePart, 400], [goods.gold, 680]),
    pack(9320015, 25, 2, ['每周芯片', 'Chip Party'], [goods.chipDust, 400], [goods.gold, 680]),
    pack(9320016, 26, 3, ['每周碎片', 'Big Puzzle'], [goods.orangeShards, 60], [goods.gold, 1280]),
    pack(9320017, 27, 3, ['每周圣物', 'Museum Heist'], [goods.luxuryRelicTicket, 25], [goods.gold, 1980]),
    pack(9320018, 28, 3, ['每周红色碎片', 'Red Alert'], [goods.redShards, 50], [goods.gold, 3280]),
  ],
  [
    pack(9320020, 24, 1, ['每月补给', 'Monthly Groceries'], [goods.can, 800], [goods.gold, 300]),
    pack(9320021, 25, 2, ['每月招募', 'Talent Festival'], [goods.recruitTicket, 30], [goods.gold, 680]),
    pack(9320022, 26, 2, ['每月零件', 'Spare Parts Bonanza'], [goods.vehiclePart, 1000], [goods.gold, 1280]),
    pack(9320023, 27, 2, ['每月基因', 'Mad Science Kit'], [goods.cell, 600], [goods.virus, 200]),
    pack(9320024, 28, 3, ['每月碎片', 'Ten Thousand Pieces'], [goods.redShards, 60], [goods.gold, 3280]),
    pack(
      9320025,
      28,
      3,
      ['每月圣物', 'Private Collection'],
      [goods.luxuryRelicTicket, 50],
      [goods.gold, 3280],
    ),
    pack(9320026, 29, 5, ['每月大礼', 'The Whole Shelf'], [goods.redShards, 130], [goods.gold, 6480]),
  ],
]
