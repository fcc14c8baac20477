/*
 * Lists the bag items other than partner fragments, written through small helpers that fix the
 * fields of one kind of item each. They all end in `goods`, which lays those fields over shared
 * defaults. Packs and chests carry in `value` the id of a drop from packs.ts, which holds their
 * contents. The assist parts go by position: part i gets id 2300100 + i and takes its words from
 * `assists[i]`, so both lists must keep the same order. The toolbox drop offers ids 2300100 to
 * 2300106, one for each of the seven parts.
 */
import * as id from '@/config/goods'
import type { Row } from '@/config/schema'
import { Shortcut } from '@/config/shortcut'
import { BagTabType, PropType } from '@/player/bag/goods'
import type { Words } from '../../wording'
import { assists } from '../battle/assists'
import { drop, pack } from './packs'
import { say } from './words'

type Goods = Row<'prop_stencil'>

/**
 * Defaults for the columns that few items care about. They describe an item that opens nothing and
 * sits on the material tab. A helper that leaves a column out gets the value from here, so a
 * change reaches materials, packs, chests and batteries alike, except where they set their own.
 */
const plain = {
  drop_effect: '',
  duplication: 0,
  value: 0,
  value2: 0,
  type: 0,
  min: 0,
  max: 0,
  num_limit: 0,
  sell: 0,
  list_id: 38,
  show: BagTabType.BT_MATERIAL as number,
}

/**
 * The icon is a bare name, and `goods` puts the atlas in front of it. The quality of the rows
 * below runs from 2 for the plainest chest to 7 for the ultimate shards.
 */
type Look = [icon: string, quality: number]

/**
 * The order of the spreads matters: `plain` comes first so that the named fields fill it in, and
 * `more` comes last so that a helper can override anything, even `jump_id`, which is [0] when
 * nobody sets it. The parameter `id` hides the imported module of the same name, so no goods
 * constant can be read in here. Text keys derive from the item id, which therefore has to be
 * unique among the rows.
 */
const goods = (
  id: number,
  name: Words,
  intro: Words,
  [icon, quality]: Look,
  more: Partial<Goods>,
): Goods => ({
  ...plain,
  id,
  name: say(`prop.name.${id}`, name),
  intro: say(`prop.intro.${id}`, intro),
  icon: `atlas-Icons:${icon}`,
  quality,
  jump_id: [0],
  ...more,
})

/** `jumps` lead to where the player finds more. */
const material = (id: number, name: Words, intro: Words, look: Look, ...jumps: Shortcut[]) =>
  goods(id, name, intro, look, { jump_id: jumps.length > 0 ? jumps : [0] })

/**
 * For packs whose contents are not up to the player. `value` is the id of the drop: the parcel
 * carries 8000127. The rows that use this helper name drops made with `oneOf` or `anyOf` in
 * packs.ts, so changing how such a drop is built means looking at the item's type as well.
 */
const randomPack = (id: number, name: Words, intro: Words, look: Look, value: number) =>
  goods(id, name, intro, look, { type: PropType.PACK, value, num_limit: 1000, show: BagTabType.BT_GIFT })

/**
 * Differs from `randomPack` in `type` alone and goes with drops made with `choice`. For shards the
 * index into `drop.shards` is the partner's quality, while the quality in the look is three
 * higher, as with the fragments themselves: `drop.shards[1]` goes with 4 and `drop.shards[4]` with
 * 7.
 */
const choicePack = (id: number, name: Words, intro: Words, look: Look, value: number) =>
  goods(id, name, intro, look, { type: PropType.CHOICE, value, num_limit: 1000, show: BagTabType.BT_GIFT })

/**
 * `kind` runs from 0 to 4 and picks both the item id and the drop, so the two lists must stay in
 * the same order: kind 3, the purple chest, opens drop 8000113. Reordering one of them alone would
 * hand a chest the contents of another. `show: 0` replaces the default material tab. The wooden
 * chest passes its own shortcut, the others take the default.
 */
const chest = (kind: number, name: Words, intro: Words, look: Look, jump = Shortcut.CHESTS) =>
  goods(id.chests[kind], name, intro, look, {
    type: PropType.SUPPLY_CHEST,
    value: drop.chests[kind],
    jump_id: [jump],
    num_limit: 10,
    show: 0,
  })

/**
 * `kind` counts from 0 but `value` from 1, so the small, medium and large battery carry 1, 2 and
 * 3. The running times are told in the intros alone; no column here holds them. Tab and `jump_id`
 * stay at their defaults.
 */
const battery = (kind: number, name: Words, intro: Words, look: Look) =>
  goods(id.batteries[kind], name, intro, look, { type: PropType.BATTERY, value: kind + 1, num_limit: -1 })

/** In the order of the assist skills that they raise. */
const assistParts: [name: Words, icon: string][] = [
  [['烟花筒', 'Firework Tube'], 'assist_rocket'],
  [['气囊补丁', 'Airbag Patch'], 'assist_shield'],
  [['急救包', 'First-aid Pouch'], 'medkit'],
  [['铜电线', 'Copper Wire'], 'assist_shock'],
  [['自行车喇叭', 'Bike Horn'], 'assist_horn'],
  [['黑乎乎的滤芯', 'Sooty Filter'], 'assist_smoke'],
  [['玩具天线锅', 'Toy Satellite Dish'], 'assist_radar'],
]

/** Everything in the bag but the partners' fragments. */
export const rows: Goods[] = [
  // Growth
  material(
    id.recruitTicket,
    ['X卡', 'X-Card'],
    ['大声念出来，就会有新同伴出现。', 'Read it out loud and somebody new turns up.'],
    ['recruit_ticket', 5],
    Shortcut.SHOP,
    Shortcut.BUY,
    Shortcut.RECRUIT_SHOP,
  ),
  material(
    id.can,
    ['豆子罐头', 'Canned Beans'],
    ['吃饱了才能突破。保质期？别看。', 'Nobody breaks through on an empty stomach. Ignore the date.'],
    ['canned_food', 4],
    Shortcut.CHESTS,
    Shortcut.BUY,
  ),
  material(
    id.mushroom,
    ['夜光蘑菇', 'Lit Mushroom'],
    [
      '装备突破和熬制药剂的秘方。会发光，应该没事。',
      'For gear breakthroughs and medicine. It glows, which is fine.',
    ],
    ['mushroom', 5],
    Shortcut.CHESTS,
    Shortcut.BUY,
  ),
  material(
    id.wrench,
    ['扳手', 'Wrench'],
    ['强化装备的好帮手。', 'Makes any piece of gear a bit better. Lefty loosey!'],
    ['wrench', 3],
    Shortcut.CHESTS,
    Shortcut.BUY,
  ),
  material(
    id.relicTicket,
    ['旧门票', 'Museum Ticket'],
    ['在圣物工坊进行一次普通炼制。', 'One go at the relic forge. Still valid, we asked.'],
    ['relic_ticket', 4],
    Shortcut.SAFES,
    Shortcut.BUY,
  ),
  material(
    id.luxuryRelicTicket,
    ['金色门票', 'Golden Ticket'],
    ['在圣物工坊炼制一件稀有圣物。', 'One go at the good side of the relic forge.'],
    ['coupon', 6],
    Shortcut.RELIC_FORGE,
    Shortcut.BUY,
  ),
  material(
    id.cell,
    ['基因细胞', 'Gene Cell'],
    ['提升同伴的基因等级。请勿摇晃。', 'Raises the genes of a partner. Do not shake.'],
    ['gene', 6],
    Shortcut.RESOURCE_GRAB,
    Shortcut.BUY,
  ),
  material(
    id.virus,
    ['友善病毒', 'Friendly Virus'],
    ['唤醒沉睡的基因技能，最多打个喷嚏。', 'Wakes a sleeping gene skill. May cause one sneeze.'],
    ['gene_skill', 6],
    Shortcut.RESOURCE_GRAB,
    Shortcut.BUY,
  ),
  material(
    id.wishMatch,
    ['许愿火柴', 'Wishing Match'],
    ['划亮它，许个愿。', 'Strike it and make a wish. Quick, before it burns down!'],
    ['matches', 5],
  ),
  material(
    id.vehiclePart,
    ['汽车零件', 'Vehicle Parts'],
    ['让基地车跑得更久。装完总会多出几个。', 'Levels up your vehicle. There are always a few left over.'],
    ['vehicle_part', 4],
    Shortcut.RESOURCE_GRAB,
    Shortcut.SHOP,
  ),
  material(
    id.chipDust,
    ['芯片粉末', 'Chip Dust'],
    ['洗练芯片技能。不是薯片。', 'Re-rolls the skills of a chip. Not that kind of chip.'],
    ['chip_dust', 5],
    Shortcut.RESOURCE_GRAB,
    Shortcut.SHOP,
  ),
  material(
    id.eventTicket,
    ['派对邀请函', 'Party Invitation'],
    ['邀请一位活动限定的同伴。', 'Invites somebody special while an event is on.'],
    ['invitation', 6],
  ),
  material(
    id.heroCoin,
    ['英雄币', 'Hero Coin'],
    ['英雄挑战商店的货币。', 'Spend it in the shop of the hero challenge.'],
    ['hero_coin', 5],
  ),
  material(
    id.championCoin,
    ['冠军币', 'Champion Coin'],
    ['英雄挑战商店也收它，还会拿出好东西。', 'For the special shelf in the shop of the hero challenge.'],
    ['champion_coin', 5],
  ),
  material(
    id.pumpkinCoin,
    ['南瓜币', 'Pumpkin Coin'],
    ['万圣节商店的货币，还有点南瓜味。', 'Good at the Halloween shop. Smells of pie.'],
    ['pumpkin_coin', 5],
  ),

  // Packs
  choicePack(
    id.purpleShards,
    ['史诗同伴碎片', 'Epic Shards'],
    ['任选一位史诗同伴的碎片。', 'Pick a shard of any epic partner.'],
    ['fragment_pack_purple', 4],
    drop.shards[1],
  ),
  choicePack(
    id.orangeShards,
    ['传说同伴碎片', 'Legendary Shards'],
    ['任选一位传说同伴的碎片。', 'Pick a shard of any legendary partner.'],
    ['fragment_pack_orange', 5],
    drop.shards[2],
  ),
  choicePack(
    id.redShards,
    ['神话同伴碎片', 'Mythic Shards'],
    ['任选一位神话同伴的碎片。', 'Pick a shard of any mythic partner.'],
    ['fragment_pack_red', 6],
    drop.shards[3],
  ),
  choicePack(
    pack.goldShards,
    ['至尊同伴碎片', 'Ultimate Shards'],
    ['任选一位至尊同伴的碎片。', 'Pick a shard of any ultimate partner.'],
    ['choice_gold', 7],
    drop.shards[4],
  ),
  choicePack(
    pack.newFriend,
    ['新朋友礼盒', 'New Friend Box'],
    ['打开它，选一位传说同伴回家。', 'Open it and take one legendary partner home.'],
    ['choice_orange', 5],
    drop.newFriend,
  ),
  choicePack(
    pack.supplies,
    ['材料补给箱', 'Supply Box'],
    ['缺什么，拿什么。', 'Whatever you need most right now. You know best.'],
    ['choice_purple', 4],
    drop.supplies,
  ),
  choicePack(
    pack.toolbox,
    ['工具箱', 'Toolbox'],
    [
      '挑一种支援技的零件，其他的会弹回去。',
      'Parts for one assist skill of your choice. The others snap shut.',
    ],
    ['toolbox', 5],
    drop.toolbox,
  ),
  choicePack(
    pack.relic,
    ['失物招领箱', 'Lost Property Box'],
    ['任选一件神话圣物。没人来认领。', 'Take one mythic relic of your choice. Nobody came to claim it.'],
    ['choice_red', 6],
    drop.relic,
  ),
  randomPack(
    pack.parcel,
    ['神秘包裹', 'Mystery Parcel'],
    ['摇一摇会响，不摇也响。', "It rattles when you shake it. It also rattles when you don't."],
    ['pack_purple', 4],
    drop.parcel,
  ),
  randomPack(
    pack.gems,
    ['宝石袋', 'Bag of Gems'],
    ['里面有一颗随机宝石。', 'Holds a gem. Which one? Yes.'],
    ['gem_bag', 4],
    drop.gems,
  ),
  randomPack(
    pack.chips,
    ['芯片盒', 'Box of Chips'],
    ['里面有一块随机芯片。', 'Holds a chip for your vehicle. Do not eat.'],
    ['pack_orange', 5],
    drop.chips,
  ),
  goods(
    pack.lazyHours,
    ['4小时收益', 'Four Lazy Hours'],
    ['立即获得4小时的挂机现金。', 'All the cash of four idle hours, at once.'],
    ['cash_hours', 4],
    { type: PropType.IDLE_CASH, value: 240, num_limit: -1, show: BagTabType.BT_GIFT },
  ),

  // Supply chests
  chest(
    0,
    ['木箱', 'Wooden Chest'],
    ['路边常见的箱子，装着过日子的东西。', 'Found by the road. Full of things to get by.'],
    ['chest_wood', 2],
    Shortcut.ROAD,
  ),
  chest(
    1,
    ['铁箱', 'Iron Chest'],
    ['有人给它上了锁，一定有好东西。', 'Somebody bothered to lock it. Promising!'],
    ['chest_iron', 3],
  ),
  chest(
    2,
    ['蓝色宝箱', 'Blue Chest'],
    ['装满了材料和碎片。', 'Packed with supplies and shards.'],
    ['chest_blue', 4],
  ),
  chest(
    3,
    ['紫色宝箱', 'Purple Chest'],
    ['里面可能坐着一位同伴。', 'Somebody may be sitting inside.'],
    ['chest_purple', 5],
  ),
  chest(
    4,
    ['黄金宝箱', 'Golden Chest'],
    ['好得让人不敢打开。', 'Almost too pretty to open. Almost.'],
    ['chest_gold', 6],
  ),

  // Drone batteries
  battery(
    0,
    ['小电池', 'Small Battery'],
    ['让无人机自动开火10分钟。', 'The drone shoots by itself for ten minutes.'],
    ['battery_small', 2],
  ),
  battery(
    1,
    ['中电池', 'Medium Battery'],
    ['让无人机自动开火20分钟，更快更猛。', 'Twenty minutes of a faster, meaner drone.'],
    ['battery_medium', 3],
  ),
  battery(
    2,
    ['大电池', 'Large Battery'],
    ['让无人机自动开火30分钟，火力全开。', 'Thirty minutes of drone at full blast. Duck!'],
    ['battery_large', 5],
  ),

  // One for each assist skill of the vehicle
  ...assistParts.map(([name, icon], i) =>
    material(
      2300100 + i,
      name,
      [
        `制作并升级基地车的支援技“${assists[i].name[0]}”。`,
        `Builds and levels the assist skill "${assists[i].name[1]}" of your vehicle.`,
      ],
      [icon, 5],
      Shortcut.RESOURCE_GRAB,
      Shortcut.CHESTS,
    ),
  ),
]
