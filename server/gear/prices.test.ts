/*
 * Checks through client messages that growing gear, gems, medicine, relics and genes costs its
 * price once and survives a reconnect. `cases` is a table: each row gives a request, its price and
 * the partner before and after, and one shared test runs every row through cap, stranger, shortage
 * and success. Two further tests follow relics between bag and partners, and gear and gems back to
 * their materials. All players share one server, so each test logs in new ones.
 */
import { expect, test, vi } from 'vitest'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { pieceCosts } from '@/gear/equipment/rules'
import * as MSG_GEAR from '@/gear/messages'
import type { Message } from '@/net/messages'
import * as MSG_PARTER from '@/partner/messages'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataType } from '@/player/bag/goods'
import { CS_BAG_INFO, type SC_BAG_INFO } from '@/player/bag/messages'
import { Deed } from '@/player/task/deed'
import { TestClient, testServer } from '../../testing/server'
import { onDeed } from '../game/moments'
import { Code } from '../game/refusal'
import { drone } from '../player/drone'

const { server } = testServer()
let players = 0

function newClient() {
  const client = new TestClient(server)
  client.login(`player${players++}`)
  return client
}

/** No piece outgrows the drone. */
const DRONE = 300
/** A mythic partner with genes, and a relic of his own. */
const PEARL = 3520212
const TRIDENT = tables.holy.getDataList().find(({ petCid, star }) => petCid === PEARL && star === 1)!.id

interface Case {
  what: string
  /**
   * Built anew for each ask, so a request can read ids from the partner as he is at that moment.
   */
  request: (id: number, partner: PartnerData) => Message
  /** What the partner is like before. */
  from?: Partial<PartnerData>
  /**
   * Exactly this is put into an emptied bag, so the purse must end at zero.
   */
  price: [item: number, count: number][]
  /**
   * The least code expected when one of the last item is missing; without it any code from
   * `NoGold` on will do.
   */
  poor?: Code
  /** Who can't go on, and what he hears. */
  atCap: [Partial<PartnerData>, Code]
  to: Partial<PartnerData>
}

const medicine = (cid: number, group: number, transfer = -1) => ({ medicine: { cid, group, transfer } })
const { upgradeCosts, lockCost, changeCosts } = tables.medicine.get(11)!
const priceOf = (...costs: number[][]) => costs.map(([, item, count]): [number, number] => [item, count])
const [gene] = tables.pet_gene
  .getDataList()
  .filter(({ quality, job }) => quality === 3 && job === tables.pet.get(PEARL)!.job)
const [choice] = tables.pet_gene_skill
  .getDataList()
  .filter(({ quality, job }) => quality === 3 && job === tables.pet.get(PEARL)!.job)

/** Gear of a level, all four pieces. */
const gear = (lv: number) => ({
  equi: tables.equip_level.get(lv)!.equipCid.map((cid, k) => ({ id: 900 + k, lv, cid })),
})
/**
 * Asks for 5 levels of the first piece. From 96 it stops at 100, and only a request made at 100
 * goes on to 101.
 */
const upgrade = (id: number, { equi }: PartnerData) => new MSG_GEAR.CS_ENHANCEMENT_SINGLE(id, equi[0].id, 5)
const polish = (id: number, { gem_stone }: PartnerData) => new MSG_GEAR.CS_GEM_LV_UP(gem_stone![0].cid, 1, id)
const RUBY = 1700000
/**
 * Ids run on with the level: `ruby(3)` has cid RUBY + 2.
 */
const ruby = (level: number) => ({ gem_stone: [{ cid: RUBY + level - 1, typ: 1 }] })

const cases: Case[] = [
  {
    what: 'five levels of a piece, up to a breakthrough',
    request: upgrade,
    from: gear(96),
    price: pieceCosts(0, 96, 100).map(({ key, val }) => [key, val]),
    atCap: [gear(DRONE), Code.AboveDrone],
    to: { equi: [gear(100).equi[0], ...gear(96).equi.slice(1)] },
  },
  {
    what: 'a breakthrough of a piece, which becomes a better one',
    request: upgrade,
    from: gear(100),
    price: [[goods.mushroom, 60]],
    atCap: [gear(DRONE), Code.AboveDrone],
    to: { equi: [gear(101).equi[0], ...gear(100).equi.slice(1)] },
  },
  {
    what: 'a level of a gem, with smaller ones merged for it',
    request: polish,
    from: ruby(3),
    price: [
      [RUBY + 1, 1],
      [RUBY, 2],
    ],
    atCap: [ruby(15), Code.TopLevel],
    to: ruby(4),
  },
  {
    what: 'medicine that keeps its slot and that of what waits',
    request: id => new MSG_GEAR.CS_MedicineLvUp(id, 1),
    from: medicine(11, 400, 300),
    price: priceOf(...upgradeCosts, lockCost),
    atCap: [medicine(60, 60), Code.TopMedicine],
    to: medicine(12, 401, 301),
  },
  {
    what: 'another flavour',
    request: id => new MSG_GEAR.CS_MedicineConvert(id),
    from: medicine(11, 400),
    price: priceOf(...changeCosts),
    atCap: [{ medicine: null }, Code.NoMedicine],
    to: medicine(11, 400, 600),
  },
  {
    what: 'a star of a worn relic',
    // The relic is worn, so only the 3 copies are paid and not the relic itself.
    request: id => new MSG_GEAR.CS_HOLY_STAR_UP(id, TRIDENT),
    from: { holy: TRIDENT },
    price: [[TRIDENT, 3]],
    poor: Code.NoRelicCopies,
    atCap: [{ holy: 0 }, Code.NoSuchItem],
    to: { holy: TRIDENT + 1 },
  },
  {
    what: 'a gene',
    request: id => new MSG_PARTER.CS_GENE_LVUP(id),
    price: [[goods.cell, gene.costCounts[0]]],
    atCap: [{ gene_level: 100 }, Code.TopLevel],
    to: { gene_level: 1 },
  },
  {
    what: 'a choice of genes',
    request: id => new MSG_PARTER.CS_GENE_SKILL_UP(id, choice.id, 1),
    from: { gene_level: choice.geneLevel },
    price: [[goods.virus, choice.costCounts[0]]],
    atCap: [{ gene_level: choice.geneLevel - 1 }, Code.BadChoice],
    to: { gene_skill: [{ cid: choice.id, idx: 1 }] },
  },
]

test.each(cases)('$what is paid once, by its owner', ({ request, from, price, poor, atCap, to }) => {
  const ann = newClient()
  const ben = newClient()
  const role = server.role(ann.pid)!
  server.turn(() => role.bag.add(PEARL, 1))
  const pearl = role.bag.list<PartnerData>(BagDataType.BT_PET).at(-1)!
  pearl.lv = 1300
  drone(role).lv = DRONE
  const purse = () => price.map(([item]) => role.bag.count(item))
  // What a new player starts with would blur the count, so each priced item is emptied first.
  for (const [item] of price) if (role.bag.count(item)) role.bag.pay([item, role.bag.count(item)])
  const ask = (client = ann) => client.ask(request(pearl.id, pearl)).code

  // The full price is in the bag for this ask, so the cap must be the reason for the refusal, and
  // the goods stay for the next steps.
  Object.assign(pearl, atCap[0])
  for (const [item, count] of price) role.bag.add(item, count)
  expect(ask()).toBe(atCap[1])
  // The capped state is overwritten; `gene_level` is reset by hand because most cases leave it out
  // of `from`.
  Object.assign(pearl, from, { gene_level: from?.gene_level ?? 0 })
  // Another player who names the same partner id doesn't find him among his own.
  expect(ask(ben)).toBe(Code.NoPartner)

  const [last] = price.slice(-1)
  // With one of the last item missing the request must be refused and the partner stay as he was.
  role.bag.pay([last[0], 1])
  const before = JSON.stringify(pearl)
  expect(ask()).toBeGreaterThanOrEqual(poor ?? Code.NoGold)
  expect(JSON.stringify(pearl)).toBe(before)
  role.bag.add(last[0], 1)
  // The first ask uses up the price, so a second one must fail.
  expect([ask(), ask() > 0]).toEqual([0, true])

  // The list is asked for after a reconnect, so the result is checked as the client gets it.
  const { client } = ann.reconnect()
  const list = client.ask<SC_BAG_INFO>(new CS_BAG_INFO(BagDataType.BT_PET)).goods as PartnerData[]
  expect(list.find(({ id }) => id === pearl.id)).toMatchObject(to)
  expect(purse()).toEqual(price.map(() => 0))
})

test('a relic in the bag needs its copies and itself, and nobody loses one by wearing another', () => {
  const ann = newClient()
  const { bag } = server.role(ann.pid)!
  const [one, two] = bag.list<PartnerData>(BagDataType.BT_PET)
  const starUp = () => ann.ask<MSG_GEAR.SC_HOLY_STAR_UP>(new MSG_GEAR.CS_HOLY_STAR_UP(undefined, TRIDENT))
  // Three copies are the price, but the relic to raise comes from the bag too, so 3 are too few.
  // With 5, four go and one stays.
  bag.add(TRIDENT, 3)
  expect(starUp().code).toBe(Code.NoRelicCopies)
  bag.add(TRIDENT, 2)
  expect(starUp()).toMatchObject({ code: 0, drop: [{ key: TRIDENT + 1, val: 1 }] })
  expect(bag.count(TRIDENT)).toBe(1)

  const wear = (partner: PartnerData, relic: number, from?: PartnerData) =>
    ann.ask(new MSG_GEAR.CS_HOLY_WEAR(partner.id, from?.id, relic)).code
  // `one` already wears a relic, so his second try is refused and the better one stays in the bag
  // for `two`.
  expect([wear(one, TRIDENT), wear(one, TRIDENT + 1), wear(two, TRIDENT + 1)]).toEqual([0, Code.NotNow, 0])
  expect(wear(one, TRIDENT + 1, two)).toBe(Code.NotNow)
  expect(ann.ask(new MSG_GEAR.CS_HOLY_REMOVE(one.id)).code).toBe(0)
  // Now his place is free, and the relic passes straight from `two` without touching the bag.
  expect(wear(one, TRIDENT + 1, two)).toBe(0)
  expect([one.holy, two.holy, bag.count(TRIDENT), bag.count(TRIDENT + 1)]).toEqual([TRIDENT + 1, 0, 1, 0])
})

test('gear that is taken apart and gems that are taken out come back whole, and tasks count no level twice', () => {
  const ann = newClient()
  const role = server.role(ann.pid)!
  const [partner] = role.bag.list<PartnerData>(BagDataType.BT_PET)
  const upgrades = vi.fn()
  onDeed((_, deed, levels) => {
    if (deed === Deed.UpgradeGear) upgrades(levels)
  })
  drone(role).lv = DRONE
  const materials = [goods.wrench, goods.mushroom]
  const purse = () => [...materials, RUBY, RUBY + 4].map(item => role.bag.count(item))
  for (const item of materials) role.bag.add(item, 100_000)
  role.bag.add(RUBY, 1)
  role.bag.add(RUBY + 4, 1)
  const full = purse()
  const levels = () => partner.equi.map(({ lv }) => lv)
  const growAll = () => ann.ask(new MSG_GEAR.CS_ENHANCEMENT_ALL(partner.id)).code

  expect([growAll(), levels(), growAll()]).toEqual([0, [DRONE, DRONE, DRONE, DRONE], Code.AboveDrone])
  const counted = upgrades.mock.calls.flat().reduce((sum, count) => sum + count, 0)
  const strong = partner.ff
  // Both have `typ` 1, so the second sends the first back to the bag.
  for (const gem of [RUBY, RUBY + 4]) ann.ask(new MSG_GEAR.CS_GEM_EQUIP(partner.id, gem))
  expect(partner.gem_stone).toEqual([{ cid: RUBY + 4, typ: 1 }])
  expect(partner.ff).toBeGreaterThan(strong)
  ann.ask(new MSG_GEAR.CS_GEM_REMOVE(partner.id, RUBY + 4))
  ann.ask(new MSG_GEAR.CS_EQUIP_RESET(partner.id))
  expect([purse(), levels()]).toEqual([full, [1, 1, 1, 1]])

  growAll()
  ann.ask(new MSG_PARTER.CS_PARTNER_REBORN(partner.id))
  growAll()
  // Four pieces from level 1 to 300 make 4 × 299 = 1196 levels, and growing them again after a
  // reset or a rebirth adds none.
  expect([counted, upgrades.mock.calls.flat().reduce((sum, count) => sum + count, 0)]).toEqual([
    4 * (DRONE - 1),
    counted,
  ])
})
