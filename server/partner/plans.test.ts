/*
 * Holds the plans that the client shows against what the server then does. The first two tests
 * share one player, whose role and partner are the server's own objects: each round sets them up
 * directly, works out the plan, sends the request and compares levels and costs. The last test
 * checks the plan for merging gems by itself, without a server.
 */
import { beforeAll, expect, test } from 'vitest'
import * as goods from '@/config/goods'
import { tables } from '@/core/app'
import { itemAt, planStep } from '@/gear/equipment/rules'
import { gemsForLevel } from '@/gear/gems/rules'
import { CS_ENHANCEMENT_SINGLE } from '@/gear/messages'
import { GetNextLvBreakConfig, GetNextSectionAttribute, partnerLevelCost } from '@/partner/growthRules'
import { CS_BREAK_LEVEL, CS_UpdateLevel } from '@/partner/messages'
import type { PartnerData } from '@/partner/partnerData'
import { maxSection } from '@/partner/rules'
import { attributeOf } from '@/player/attributes'
import { maxDroneLevel } from '@/player/drone/rules'
import { planLevels } from '@/player/levelPlan'
import { TestClient, testServer } from '../../testing/server'
import { train } from '../computerPlayers/train'
import type { Role } from '../game/role'
import { drone } from '../player/drone'
import { partnersOf } from './partners'
import { strengthen } from './strength'

// What buttons promise before the server is asked.

const { server } = testServer()
const player = new TestClient(server)
let role: Role
let partner: PartnerData

beforeAll(() => {
  player.login('ann')
  role = server.role(player.pid)!
  ;[partner] = partnersOf(role)
  // The highest section for the drone, so that it never stands in the way of a breakthrough below.
  drone(role).section = maxSection(partner.quality)
})

/** The same numbers in every run, spread over the range. */
const spread = (seed: number, most: number) => Math.floor(((seed * 0.618034) % 1) * most) + 1

/**
 * Leaves exactly this count in the bag, whatever earlier rounds left there.
 */
function own(item: number, count: number) {
  const has = role.bag.count(item)
  if (has) role.bag.pay([item, has])
  role.bag.add(item, count)
}

test('a piece takes the step that its button offers, for that price', () => {
  const kinds = new Set<string>()
  for (let round = 1; round <= 400; round++) {
    // spread gives 1 up to its second argument, so limits run from 61 to 1260.
    const limit = 60 + spread(round, 1200)
    // Every fifth round starts from a full hundred, at most 600, unless the limit is lower. Round
    // 5 has limit 169 and spread(5, 12) = 2, which gives level 100.
    const lv = round % 5 ? spread(round * 3, limit) : Math.min(limit, 100 * Math.ceil(spread(round, 12) / 2))
    const slot = round % 4
    drone(role).lv = limit
    // The item of a piece depends on its level, so both are set together.
    Object.assign(partner.equi[slot], { lv, cid: itemAt(slot, lv) })
    own(goods.wrench, spread(round * 7, 6000))
    own(goods.mushroom, spread(round * 11, 400))
    const piece = partner.equi[slot]
    // Both materials in one sum, so the price can be compared without asking which of them the
    // slot uses.
    const purse = () => role.bag.count(goods.wrench) + role.bag.count(goods.mushroom)
    const before = purse()
    const { NextUpLevel, CostNum, IsCostEnough } = planStep(piece, limit, item => role.bag.count(item))
    const { code } = player.ask(new CS_ENHANCEMENT_SINGLE(partner.id, piece.id, NextUpLevel - lv))
    const moves = lv < limit && IsCostEnough
    kinds.add(lv === limit ? 'at the drone' : IsCostEnough ? `+${NextUpLevel - lv}` : 'too dear')
    // A refused step must leave both the level and the materials untouched.
    expect([code === 0, piece.lv, before - purse()]).toEqual([
      moves,
      moves ? NextUpLevel : lv,
      moves ? CostNum : 0,
    ])
  }
  // Makes sure that the rounds really reached these cases; otherwise the loop could pass without
  // trying a big step.
  expect([...kinds]).toEqual(expect.arrayContaining(['too dear', '+1', '+5', '+10', '+50']))
})

test('partners gain the levels that are planned, and breakthroughs bring what their box promises', () => {
  const breaks = tables.pet_break.getDataList().filter(({ quality }) => quality === partner.quality)
  for (let round = 1; round <= 60; round++) {
    const { breakLevel, upgradeCosts } = breaks[round % breaks.length]
    // Leaves room above the breakthrough, as far as the drone can go, so that levels can follow
    // it.
    drone(role).lv = Math.min(maxDroneLevel(), breakLevel + spread(round, 80))
    train(partner, breakLevel, spread(round, 20))
    // One section back and with the mark cleared, the breakthrough is due again.
    Object.assign(partner, { _break: 0, section: partner.section - 1 })
    // Until this call the attributes still count the section just taken away.
    strengthen(role)
    const promised = GetNextSectionAttribute(partner)
    own(upgradeCosts[1], upgradeCosts[2])
    expect(player.ask(new CS_BREAK_LEVEL(partner.id)).code).toBe(0)
    expect(promised.map(({ key }) => ({ key, val: attributeOf(partner.att, key) }))).toEqual(promised)

    role.info.mny = spread(round * 5, 40_000_000)
    const cash = role.info.mny
    const plan = planLevels(
      partnerLevelCost,
      partner.lv,
      drone(role).lv,
      GetNextLvBreakConfig(partner.lv, partner.quality),
      cash,
    )
    // Without the cash for a step there is no plan to compare.
    if (!plan.IsMoneyEnough) continue
    player.ask(new CS_UpdateLevel(partner.id, plan.NextUpLevel! - partner.lv))
    expect([partner.lv, cash - role.info.mny]).toEqual([plan.NextUpLevel, plan.CostCoinNum])
  }
})

// Each row has a name, the wanted level, the gems in the bag by level and those used up, null if
// it can't be done. Two gems make one of the next level: level 3 takes four of level 1, or one of
// level 2 and two of level 1.
test.each([
  ['one of its kind', 3, { 3: 1 }, { 3: 1 }],
  ['four of level 1, merged twice', 3, { 1: 4 }, { 1: 4 }],
  ['smaller ones only as far as they are needed', 3, { 1: 9, 2: 1 }, { 2: 1, 1: 2 }],
  ['three of level 1 are too few', 3, { 1: 3 }, null],
  ['better gems never help', 2, { 5: 9 }, null],
  ['nothing is above level 15', 15, { 15: 9 }, null],
])('a gem grows by others of its colour: %s', (_, level, inBag, used) => {
  // Gems of one colour have consecutive numbers by level: level 1 is 1700000, level 3 is 1700002.
  const ruby = (gemLevel: number) => 1700000 + gemLevel - 1
  const owned = new Map(Object.entries(inBag).map(([lv, count]) => [ruby(+lv), count]))
  const taken = gemsForLevel(ruby(level), gem => owned.get(gem) ?? 0)
  expect(taken && Object.fromEntries(taken)).toEqual(
    used && Object.fromEntries(Object.entries(used).map(([lv, count]) => [ruby(+lv), count])),
  )
})
