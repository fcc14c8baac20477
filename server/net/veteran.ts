import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { DAY, HOUR } from '@/core/dates'
import { GetGeneSkill } from '@/partner/geneRules'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataType, BagTabType } from '@/player/bag/goods'
import { MAX_ARRANGE_SKILL_COUNT, type VehicleData } from '@/vehicle/vehicleData'
import { leadGuild } from '../computerPlayers/guilds'
import { computerPlayers } from '../computerPlayers/neighbours'
import { train, trainDrone } from '../computerPlayers/train'
import { dropOf } from '../game/drops'
import { takeName } from '../game/names'
import type { Role } from '../game/role'
import { book } from '../gear/handBook'
import { place } from '../partner/formation'
import { partnersOf } from '../partner/partners'
import { strengthen } from '../partner/strength'
import { farthestStage } from '../player/idle/offline'
import { profit } from '../player/idle/profit'
import { advance, FIRST_STAGE } from '../player/mainLine'
import { offers } from '../shop/pushGift'
import { apply, befriend, friends, give } from '../social/friend'
import { sendMail } from '../social/mail'
import { cars } from '../vehicle/cars'
import { chipsOf, fit } from '../vehicle/firmware'

const LEVEL = 1340
/** Since the first login. */
const DAYS = 200
/** Skills and the drone carry a squad this much further than its bare strength. There the fights are even. */
const FAR = 1.2
const SQUAD = [3520201, 3520200, 3520205, 3520206, 3520216]
const CAR = 3600003
/** Chips of the car by slot. */
const CHIPS = [1600005, 1600003, 1600004, 1600002]
/** Owned assist skills; the first four have their slots. */
const ASSISTS = [
  { group: 1, lv: 5 },
  { group: 2, lv: 4 },
  { group: 4, lv: 4 },
  { group: 5, lv: 3 },
  { group: 3, lv: 2 },
]

/** By slot of the squad. Luna looks for one. */
const RELICS = [1520901, 1510402, 1520502, 0, 1520001]
const GENES = 7
/** Opens a choice between two skills. */
const GENE_WITH_SKILLS = 5

/** What partners wear, drink and wake when they have grown that far. */
function spoil(partner: PartnerData, slot: number) {
  const { quality, cid } = partner
  const { id, attrGroup } = tables.medicine.get(24 + slot)!
  const choice = GetGeneSkill(quality, tables.pet.get(cid)!.job, GENE_WITH_SKILLS)!
  partner.holy = RELICS[slot]
  partner.medicine = { cid: id, group: attrGroup[9 + slot], transfer: slot ? -1 : attrGroup[10] }
  partner.gene_level = GENES
  partner.gene_skill = slot ? [{ cid: choice.id, idx: slot % 2 }] : []
}

/** Nearly all that he has stands in his handbook; of every seventh partner and relic only some stars do. */
function fillHandbook(role: Role) {
  const pages = book(role)
  const most = (star: number, i: number) => (i % 7 ? star : star - 2)
  partnersOf(role).forEach(({ cid, star }, i) => {
    if (i % 13) pages.partners[cid] = most(star + 1, i)
  })
  Object.entries(pages.reached).forEach(([root, star], i) => {
    if (i % 5) pages.relics[+root] = star
  })
  const looks = role.bag.list(BagDataType.BT_SKIN).map(({ cid }) => cid)
  // Everybody's own clothes are no entries.
  pages.looks.push(...looks.filter(cid => tables.pet_skin_bag.get(cid)!.score > 0).slice(0, -1))
  pages.reward = 12
  role.info.handbook_score = 42
}

/** Tabs of the bag with gifts and with fragments. */
const WRAPPED = [BagTabType.BT_GIFT, BagTabType.BT_FRAGMENT]

const stock: [item: number, count: number][] = [
  [goods.gold, 100_000],
  [goods.cash, 50_000_000],
  [goods.guildCoin, 20_000],
  [goods.medal, 20_000],
  [goods.chocolate, 5_000],
  [goods.lotteryTicket, 50],
  [goods.arenaTicket, 20],
  [goods.localArenaTicket, 20],
  [goods.dart, 50],
  [goods.recruitTicket, 200],
  [goods.can, 50_000],
  [goods.mushroom, 20_000],
  [goods.wrench, 100_000],
  [goods.purpleShards, 200],
  [goods.orangeShards, 200],
  [goods.redShards, 100],
  [goods.relicTicket, 50],
  [goods.luxuryRelicTicket, 50],
  [goods.cell, 2_000],
  [goods.virus, 2_000],
  [goods.vehiclePart, 50_000],
  [goods.chipDust, 5_000],
  [goods.eventTicket, 50],
  ...goods.chests.map((chest): [number, number] => [chest, 50]),
  ...goods.batteries.map((battery): [number, number] => [battery, 10]),
]

/** So many of each kind lie about in his garage, the weakest first. */
const SPARE_CHIPS = [12, 9, 8, 7, 5, 1]
const ASSIST_PARTS = 320

function growCar(role: Role) {
  const car = role.bag.list<VehicleData>(BagDataType.BT_VEHICLE).find(({ cid }) => cid === CAR)!
  CHIPS.forEach((chip, i) => {
    role.bag.add(chip, 1)
    fit(role, car, chipsOf(role).at(-1)!, i + 1)
  })
  tables.firmware.getDataList().forEach(({ id }, i) => {
    role.bag.add(id, SPARE_CHIPS[i])
  })
  for (const { level, upgradeCosts } of tables.car_skill.getDataList())
    if (level === 1) role.bag.add(upgradeCosts[1], ASSIST_PARTS)
  const placed = ASSISTS.slice(0, MAX_ARRANGE_SKILL_COUNT).map(({ group }, i) => ({ group, pos: i + 1 }))
  Object.assign(cars(role), { lv: 200, use: car.id, skills: structuredClone(ASSISTS), placed })
}

const post: [template: number, para: (string | number)[], ...prize: [item: number, count: number][]][] = [
  [9430700, ['Your kettle is still on. Kind regards, the neighbours.']],
  [9430102, [12], [goods.gold, 60], [goods.localArenaTicket, 2]],
  [9430100, [7], [goods.gold, 200], [goods.cash, 50_000], [goods.can, 120]],
]

function writeTo({ server, pid }: Role) {
  for (const [template, para, ...prize] of post) {
    const drop = prize.map(([item, count]) => dropOf(item, count))
    sendMail(server, pid, template, { para, drop })
  }
}

/** Some are friends already, some sent a gift, some would like to know him. */
function meet(role: Role) {
  const others = computerPlayers(role.server).filter((_, i) => i % 3 === 1)
  for (const friend of others.splice(0, 11)) befriend(role, friend)
  for (const pid of friends(role).friends.slice(0, 4)) give(role.server.role(pid)!, role)
  for (const stranger of others) apply(stranger, role)
}

/** Somebody who has played for months, to try what newcomers don't see. */
export function makeVeteran(role: Role) {
  const { bag } = role
  for (const [item, count] of stock) bag.add(item, count)
  for (const { id, quality } of tables.pet.getDataList()) {
    if (quality < 4 && !bag.count(id)) bag.add(id, 1)
  }
  for (const { id, show } of tables.prop_stencil.getDataList()) if (WRAPPED.includes(show)) bag.add(id, 12)
  for (const { id } of tables.car.getDataList()) if (!bag.count(id)) bag.add(id, 1)
  for (const { id, star, quality } of tables.holy.getDataList())
    if (star < 3) bag.add(id, 6 - quality + 3 * (3 - star))
  for (const { id } of tables.gem_stone.getDataList()) bag.add(id, 5)
  for (const { id } of tables.pet_skin_bag.getDataList()) if (!bag.count(id)) bag.add(id, 1)

  trainDrone(role, LEVEL)
  growCar(role)
  for (const partner of partnersOf(role)) {
    train(partner, LEVEL - 40, 20)
    partner.i = -1
  }
  SQUAD.forEach((cid, slot) => {
    const partner = partnersOf(role).find(each => each.cid === cid)!
    place(role, partner.id, slot)
    spoil(partner, slot)
  })
  fillHandbook(role)
  writeTo(role)
  meet(role)
  strengthen(role)
  leadGuild(role, computerPlayers(role.server))
  advance(role, Math.round(FAR * (farthestStage(role) - FIRST_STAGE)))
  // What was offered for earlier stages ended long ago.
  for (const offer of offers(role).made.slice(0, -1)) offer.t -= DAYS * DAY
  profit(role).t -= 3 * HOUR
  takeName(role, 'Veteran')
  const loginprize = tables.login_prize.getDataList().map(({ id }) => id)
  Object.assign(role.info, { vip: 8, vexp: 9000, ct: role.info.ct - DAYS * DAY, day: DAYS, loginprize })
}
