/*
 * Plays against a whole server the way a client does: requests go in, and the tests compare
 * answers, pushed messages and the player's record. Before each test a new server and clock are
 * made and 'ann' logs in, so nothing carries over. Console commands put a player quickly into the
 * state that a test needs, and the clock is moved by hand, so hours and days pass at once. Some
 * tests go on with another player, client or server.
 */
import { beforeEach, expect, test } from 'vitest'
import * as goods from '@/config/goods'
import { DAY, HOUR } from '@/core/dates'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import * as MSG_LOGIN from '@/net/loginMessages'
import { type Message, MsgID_ZeroUpdate } from '@/net/messages'
import * as MSG_PARTER from '@/partner/messages'
import type { PartnerData } from '@/partner/partnerData'
import { BagDataType } from '@/player/bag/goods'
import * as MSG_BAG from '@/player/bag/messages'
import * as MSG_DRONE from '@/player/drone/messages'
import { CS_GetProfit, type SC_GetProfit } from '@/player/idle/messages'
import * as MSG_BATTLE from '@/player/mainLine/messages'
import { CS_FirstGift } from '@/player/messages'
import { CS_GiftCode } from '@/player/settings/messages'
import { CS_GET_REWARD, CS_TASK_INFO, type SC_TASK_INFO } from '@/player/task/messages'
import { CHARGE_GOODS_TYPE } from '@/shop/pay/messages'
import { GmDataModel } from '@/ui/gm/gmDataModel'
import { WAR_ORDER_TYPE } from '@/welfare/rules'
import type { TestClock } from '../../testing/clock'
import { TestClient, testServer } from '../../testing/server'
import type { GameServer } from '../game/gameServer'
import { Code } from '../game/refusal'

let server: GameServer
let clock: TestClock
let player: TestClient

beforeEach(() => {
  ;({ server, clock } = testServer())
  player = new TestClient(server)
  player.login('ann')
})

/**
 * Looked up at each call, because tests may replace both the server and the player.
 */
const role = () => server.role(player.pid)!
const command = (...gm: (string | number)[]) => player.ask(new CS_GM_COMMAND(gm.map(String)))
const partners = () => role().bag.list<PartnerData>(BagDataType.BT_PET)

test('chests open into the bag, and the client hears of it in order: state, show, reply', () => {
  command('addItem', goods.chests[0], 10)
  const order: number[] = []
  // The wrapper notes the number of each message and leaves the work to the real method, which
  // needs `bind` because it is called without its object.
  const heard = server.protocol.serialize.bind(server.protocol)
  server.protocol.serialize = message => {
    order.push(message.mi)
    return heard(message)
  }
  player.ask(new MSG_BAG.CS_BAG_USE_ITEM(goods.chests[0], 10))
  // Tasks, activities and the handbook have their say in between.
  const chest: number[] = [
    MSG_BAG.MsgId_BagUpdate,
    MSG_LOGIN.MsgId_UpdateRole,
    MSG_BAG.MsgId_OpenSupplieChest,
    MSG_BAG.MsgID_UseItem,
  ]
  // After the first message, each of the four must come exactly once and in this order.
  expect(order.slice(1).filter(mi => chest.includes(mi))).toEqual(chest)
  const up = player.pushed<MSG_BAG.SC_BAG_UPDATE>(MSG_BAG.MsgId_BagUpdate).flatMap(update => update.up)
  // An update tells what is left, not what was taken: ten chests came, ten were opened, and 0
  // remain.
  expect(up).toContainEqual({ typ: 1, goods: [{ key: goods.chests[0], val: 0 }] })
  const [{ drop }] = player.pushed<MSG_BAG.SC_OPEN_SUPPLY_CHEST>(MSG_BAG.MsgId_OpenSupplieChest)
  // As long as there is a partner to meet, `welcome` brings him and 10 - 1 = 9 things. Cans come
  // up three times among these and stay separate entries.
  expect(drop).toHaveLength(10)
  const claim = () =>
    player.ask<MSG_BAG.SC_GET_SUPPLY_SCORE_REWARD>(new MSG_BAG.CS_GET_SUPPLY_SCORE_REWARD(23))
  // Ten chests brought ten points, which don't pay for this reward.
  expect(claim().code).toBe(Code.NoPoints)
  command('setProp', 'box_score', 25)
  expect(claim()).toMatchObject({ code: 0, cid: 2 })
  // A claim takes its price and leaves the points beyond it.
  expect(role().info.box_score).toBe(5)
})

test('fragments make a partner once; who comes again is worth fragments', () => {
  const partner = 3520200
  const fragment = 2100300
  command('addItem', fragment, 20)
  const compose = new MSG_BAG.CS_BAG_USE_ITEM(fragment, 1)
  expect(player.ask(compose).code).toBe(0)
  expect(player.pushed(MSG_PARTER.MsgId_SynthesisPartner)).toMatchObject([{ cid: partner }])
  // The fragments are spent by now, but ownership is checked first, so this is the refusal that
  // the player sees.
  expect(player.ask(compose).code).toBe(Code.AlreadyOwned)
  command('addItem', partner, 1)
  // The partner who was added again didn't become a second one: fragments came back in his place.
  expect([role().bag.count(partner), role().bag.count(fragment)]).toEqual([1, 20])
})

test('drone and partners grow for cash, up to the next breakthrough', () => {
  const levelUp = (lv: number) => player.ask<MSG_DRONE.SC_DRONE_LVUP>(new MSG_DRONE.CS_DRONE_LVUP(lv))
  const [partner] = partners()
  const train = (lv: number) =>
    player.ask<MSG_PARTER.SC_UpdateLevel>(new MSG_PARTER.CS_UpdateLevel(partner.id, lv))
  const force = role().info.ff
  // Drone and partner both stand at level 1, and a partner may not pass the drone.
  expect(train(1).code).toBe(Code.AboveDrone)
  expect(levelUp(5).lv).toBe(6)
  expect(role().info).toMatchObject({ lv: 6, mny: 100 })
  expect(role().info.ff).toBeGreaterThan(force)
  expect(train(3)).toMatchObject({ code: 0, lv: 4 })
  // The levels are paid together. Too little cash for all of them buys none, and the drone stays
  // at 6.
  expect(levelUp(50).code).toBe(Code.NoCash)

  command('setProp', 'mny', 1_000_000)
  // 6 + 500 is cut to 100, where the first breakthrough is due. Asking again from there is refused
  // until it is done.
  expect(levelUp(500).lv).toBe(100)
  expect(levelUp(1).code).toBe(Code.BreakFirst)
  expect(player.ask(new MSG_DRONE.CS_DRONE_BREAKUP()).code).toBe(Code.NotEnough)
  expect(train(500).lv).toBe(100)
  const breakUp = new MSG_PARTER.CS_BREAK_LEVEL(partner.id)
  command('addItem', goods.can, 100)
  // The cans are there now, but the partner has to wait until the drone has broken through.
  expect(player.ask(breakUp).code).toBe(Code.AboveDrone)
  expect(player.ask(new MSG_DRONE.CS_DRONE_BREAKUP())).toMatchObject({ code: 0, section: 1 })
  // `_break` is 1 now, so nothing is due until the drone gains a level.
  expect(player.ask(new MSG_DRONE.CS_DRONE_BREAKUP()).code).toBe(Code.NoBreakDue)
  expect(player.ask(breakUp)).toMatchObject({ code: 0, section: 1 })
  expect(levelUp(1).lv).toBe(101)
})

test('partners take slots, change places, and forms of one hero never meet', () => {
  command('addItem', 3520205, 1)
  command('addItem', 3520305, 1)
  // The first two came with the account and hold slots 0 and 1. The two that were added follow
  // them and have no slot yet.
  const [dot, nina, max, overdrive] = partners().map(({ id }) => id)
  const place = (id: number, slot: number) =>
    player.ask<MSG_PARTER.SC_EquipPartner>(new MSG_PARTER.CS_EquipPartner(id, slot))
  const slots = () => partners().map(({ i }) => i)
  const force = role().info.ff
  // The answer lists both partners whose slot changed: the one who comes in and the one who had to
  // leave.
  expect(place(max, 0).info.map(({ id, i }) => [id, i])).toEqual([
    [max, 0],
    [dot, -1],
  ])
  expect(role().info.ff).toBeGreaterThan(force)
  // Max stands in slot 0, so another form of him can't join in slot 2. Taking slot 0 itself is
  // fine, because then he leaves.
  expect(place(overdrive, 2).code).toBe(Code.SameHero)
  expect(place(overdrive, 0).code).toBe(0)
  expect(player.ask(new MSG_PARTER.CS_ChangePos(0, 4)).code).toBe(0)
  // Max gave up slot 0 to overdrive, who then moved on to the empty slot 4.
  expect(slots()).toEqual([-1, 1, -1, 4])
  expect(place(nina, -1).code).toBe(0)
  // With nina gone, overdrive is the only one left in a slot, and a squad can't be empty.
  expect(place(overdrive, -1).code).toBe(Code.LastPartner)
})

/**
 * `advance` never goes beyond this stage, so clearing it leads back to it.
 */
const LAST_STAGE = 6105999

test('a stage pays when it is cleared, once', () => {
  const clear = (cid: number) => player.ask<MSG_BATTLE.SC_KillMonster>(new MSG_BATTLE.CS_KillMonster(cid))
  expect(clear(6100001).code).toBe(Code.StageAhead)
  // The refusal comes with the stage on which the server sees the player, so that the client can
  // go back there.
  expect(player.pushed(MSG_BATTLE.MsgId_MainLineInfo)).toMatchObject([{ dup: 6100000 }])
  // The right stage, but no time has passed, and `isCredible` believes no victory in less than
  // 3600 ms.
  expect(clear(6100000).code).toBe(Code.StageAhead)
  clock.move(10_000)
  expect(clear(6100000)).toMatchObject({ cid: 6100001, drop: [{ key: goods.cash }] })
  const cash = role().info.mny
  // A stage already behind the player gets a friendly answer with the present stage and no drop,
  // so a report that is sent twice does no harm.
  expect(clear(6100000)).toMatchObject({ code: 0, cid: 6100001, drop: [] })
  expect(role().info.mny).toBe(cash)

  command('dup', LAST_STAGE)
  // Two minutes are more than the shortest time for a stage, so here the refusal comes from the
  // squad's weakness.
  clock.move(120_000)
  // Nobody as weak has won there so soon.
  expect(clear(LAST_STAGE).code).toBe(Code.StageAhead)
  command('superMan')
  // It is fought again and again.
  expect(clear(LAST_STAGE)).toMatchObject({ cid: LAST_STAGE, drop: [{ key: goods.cash }] })
})

test('after the clock ran ahead and was put right, stages and days go on, and gift codes count', () => {
  const play = (cid: number) =>
    [new CS_GetProfit(), new MSG_BATTLE.CS_KillMonster(cid)].map(request => player.ask(request).code)
  const guess = () => player.ask(new CS_GiftCode('PLEASE')).code
  // Only the time of day jumps here. The 30 days count as time on the stage and as time for
  // profit.
  clock.time += 30 * DAY
  expect(play(6100000)).toEqual([0, 0])
  // The guessing itself is the work of this loop: it ends when the server takes no more wrong
  // codes.
  while (guess() !== Code.CodeGuesses);
  clock.move(10_000)
  // The world began later than now.
  clock.setBack(32 * DAY)
  // By the clock the last victory lies in the future. The stage still counts, because
  // `timeOnStage` also knows the 10 s that the server ran since then.
  expect(play(6100001)).toEqual([Code.NotClaimable, 0])
  // No time at all has passed since the victory just before, by either measure.
  expect(play(6100002)).toEqual([Code.NotClaimable, Code.StageAhead])
  // The limit on guesses doesn't last until the date that the wrong clock showed.
  expect(guess()).toBe(Code.CodeUnknown)
  player.pushes = []
  clock.time += DAY
  expect(play(6100002)).toEqual([0, 0])
  // However far the clock went back and forth, one new day is announced once.
  expect(player.pushed(MsgID_ZeroUpdate)).toHaveLength(1)
})

test('time away brings profit and stages, each once', () => {
  command('dup', 6100060)
  command('superMan')
  player.pushes = []
  // Two hours hold 80 stages of 90 s, which leads from 6100060 to 6100140.
  clock.move(2 * HOUR)
  const back = new TestClient(server)
  back.login('ann')
  const away = () => back.ask<MSG_BATTLE.SC_OfflineDup>(new MSG_BATTLE.CS_OfflineDup())
  expect(away()).toMatchObject({ dup_from: 6100060, dup_to: 6100140, num: 80 })
  // The first request used up the time away, so asking again finds nothing to walk on.
  expect(away()).toMatchObject({ dup_from: 6100140, dup_to: 6100140, num: 0, drop: [] })
  const claim = () => back.ask<SC_GetProfit>(new CS_GetProfit())
  expect(claim().drop.map(({ key }) => key)).toEqual([goods.cash, goods.wrench, goods.mushroom, goods.can])
  expect(claim().code).toBe(Code.NotClaimable)
  // A clock that goes back a second must not fill the pot again.
  clock.time -= 1000
  expect(claim().code).toBe(Code.NotClaimable)
})

test('also a squad whose fights are even goes on while its player sleeps, until it has to grow', () => {
  player.login('veteran')
  const night = () => {
    // Eight hours would be enough for 320 stages, but one request brings 100 at most and doesn't
    // save the rest for later.
    clock.time += 8 * HOUR
    player.login('veteran')
    return player.ask<MSG_BATTLE.SC_OfflineDup>(new MSG_BATTLE.CS_OfflineDup()).num
  }
  const nights = Array.from({ length: 15 }, night)
  expect(nights[0]).toBeGreaterThan(20)
  // Soon a lucky fight brings no more than a few.
  expect(nights[2]).toBeLessThan(50)
  // The fights at night take their chance from the number of the stage. A squad that doesn't grow
  // loses the same fight each night, so in the end it stands still.
  expect(nights.at(-1)).toBe(0)
})

test('nobody sleeps through his lessons, however strong he is', () => {
  command('dup', 6100022)
  command('superMan')
  clock.time += 8 * HOUR
  player.login('ann')
  // Stage 6100022 lies before `TAUGHT`, which is 6100030. There the squad doesn't move without its
  // player, whatever its strength.
  expect(player.ask<MSG_BATTLE.SC_OfflineDup>(new MSG_BATTLE.CS_OfflineDup()).num).toBe(0)
})

test('who only lost his line was there all the time', () => {
  command('dup', 6100060)
  command('superMan')
  // Two times 59 s are 118 s, more than the 90 s of a stage. If a login in the middle of play
  // counted them as time away, the second round would bring a stage.
  for (let i = 0; i < 2; i++) {
    clock.move(59_000)
    expect(player.ask(new MSG_BATTLE.CS_OfflineDup())).toMatchObject({ num: 0 })
    clock.move(59_000)
    player.login('ann')
  }
  const stages = (seq: number) =>
    player
      .reconnect()
      .client.ask<MSG_BATTLE.SC_OfflineDup>({ ...new MSG_BATTLE.CS_OfflineDup(), seq } as Message).num
  clock.move(HOUR)
  // The hour passed while the player was still connected, so a new line alone brings nothing.
  expect(stages(1)).toBe(0)
  // Now the line ends before the hour begins. It counts as time away: 3600 s / 90 s = 40 stages.
  role().connection!.closed()
  clock.move(HOUR)
  expect(stages(2)).toBe(40)
})

test('the squad alone stops before a stage that opens something', () => {
  command('dup', 6100480)
  command('superMan')
  command('setOffline', 1)
  // Stage 6100500 opens a feature, so the squad waits right before it and leaves that step to its
  // player.
  expect(player.ask(new MSG_BATTLE.CS_OfflineDup())).toMatchObject({ dup_to: 6100499 })
})

test('whoever empties the pot all the time finds as much as the others', () => {
  const patient = new TestClient(server)
  patient.login('bob')
  // Their bonus is less than one more of what a claim finds.
  for (const { pid } of [player, patient]) server.role(pid)!.info.vip = 1
  // A claim that finds an empty pot is refused and has no drop, which counts as nothing found.
  const claim = (client: TestClient) => client.ask<SC_GetProfit>(new CS_GetProfit()).drop ?? []
  const found = new Map<number, number>()
  // 180 claims every 40 s make two hours, the same time that the patient player waits. What is
  // left over at a claim has to be kept, or slow finds would never come up.
  for (let i = 0; i < 180; i++) {
    clock.move(40_000)
    for (const { key, val } of claim(player)) found.set(key, (found.get(key) ?? 0) + val)
  }
  // Bob claims only once, here, and must get the sum of all the small claims.
  expect(found).toEqual(new Map(claim(patient).map(({ key, val }) => [key, val])))
})

test('a new day resets what is daily and counts the login', () => {
  const login = 5000000
  const quest = () => player.ask<SC_TASK_INFO>(new CS_TASK_INFO()).quest.find(({ cid }) => cid === login)
  expect(player.ask(new CS_GET_REWARD(login)).code).toBe(0)
  expect(player.ask(new CS_GET_REWARD(login)).code).toBe(Code.TaskPaid)
  expect(quest()).toEqual({ cid: login, tgt: 1, rwd: 1 })
  player.pushes = []
  const [friends, guild] = [114001, 121009]
  role().info.legion = 7
  clock.move(15 * HOUR)
  expect([MsgID_ZeroUpdate, friends, guild].map(mi => player.pushed(mi).length)).toEqual([1, 1, 1])
  // The reward can be claimed again, and the login counts for the new day although the player
  // never left.
  expect(quest()).toEqual({ cid: login, tgt: 1, rwd: 0 })
  expect(role().info.day).toBe(2)
})

test('weekly tasks go on until Sunday and begin anew on Monday', () => {
  const days = () =>
    player.ask<SC_TASK_INFO>(new CS_TASK_INFO()).quest.find(({ cid }) => cid === 5050000)!.tgt
  const counts = [days()]
  while (counts.length < 8) {
    clock.time += DAY
    player.login('ann')
    counts.push(days())
  }
  // The first day is a Monday. Five logins fill the task, Saturday and Sunday add nothing, and the
  // eighth day begins at 1 again.
  expect(counts).toEqual([1, 2, 3, 4, 5, 5, 5, 1])
})

test('who comes back after midnight finds the new day begun', () => {
  expect(role().info.day).toBe(1)
  // Nobody plays meanwhile.
  clock.time += 24 * HOUR
  // The new day must already be in the answer to the login, since no timer ran in between.
  expect(new TestClient(server).login('ann').day).toBe(2)
})

test('each day of the first purchase pays once, however it is written', () => {
  command('setProp', 'depo', 15, CHARGE_GOODS_TYPE.CGT_FIRST_RECHARGE_2, 7)
  const claim = (day: unknown) => player.ask(new CS_FirstGift(7, day as number)).code
  // The second 1 is already paid. A text, a list and `true` are no numbers, though JavaScript
  // would turn each into 1, and day 2 has not come yet.
  expect([1, 1, '1', [1], true, 2].map(claim)).toEqual([
    0,
    Code.NotClaimable,
    ...Array(3).fill(Code.BadCount),
    Code.NotClaimable,
  ])
  // Where the sun rises first it is tomorrow already.
  clock.move(9 * HOUR)
  // The next day opens its own reward, but not the one after it.
  expect([2, 3].map(claim)).toEqual([0, Code.NotClaimable])
})

test('counts fill up by themselves, and the next time is never past', () => {
  const times = () => player.ask<MSG_LOGIN.SC_ReceiveTime>(new MSG_LOGIN.CS_RecoverTime()).data
  // A count that is full waits for nothing and shows 0 as its time.
  expect(times()).toEqual([
    { typ: 13, t: 0 },
    { typ: 21, t: 0 },
  ])
  command('setProp', 'endless_times', 8)
  clock.move(1000)
  // One is missing first, so the client hears when the next comes: half an hour from now.
  expect(player.pushed(MSG_LOGIN.MsgId_NotifyReceiveTime)).toMatchObject([
    { typ: 13, t: clock.time + HOUR / 2 },
  ])
  // Whoever only looks on doesn't wait longer when the clock is set back.
  clock.move(5000)
  clock.setBack(HOUR)
  clock.move(1000)
  clock.move(HOUR / 2)
  // The hour that the clock lost is not added to the wait: half an hour of running time brings the
  // ninth.
  expect(role().info.endless_times).toBe(9)
  expect(times()[0].t).toBeGreaterThan(clock.time)
  clock.move(HOUR)
  expect(role().info.endless_times).toBe(10)
  // At ten the count is full, and the time goes back to 0.
  expect(times()[0].t).toBe(0)
  // What was told into a broken line is told again.
  command('setProp', 'endless_times', 8)
  clock.move(1000)
  // The new connection gets the times without asking for them.
  const [{ data }] = player.reconnect().client.pushed<MSG_LOGIN.SC_ReceiveTime>(MSG_LOGIN.MsgId_RecoverTime)
  expect(data[0].t).toBe(clock.time + HOUR / 2)
})

const choice = (idx: unknown) => new MSG_BAG.CS_BAG_SELECT_ITEM(goods.purpleShards, idx as number, 1)
/**
 * The requests are functions because some need the partners of the player, who logs in only when a
 * test begins.
 */
const wrong: [what: string, request: () => Message, code: Code][] = [
  ['half a chest', () => new MSG_BAG.CS_BAG_USE_ITEM(goods.chests[0], 0.5), Code.BadCount],
  ['fewer than none', () => new MSG_BAG.CS_BAG_USE_ITEM(goods.chests[0], -1), Code.BadCount],
  ['more than at once', () => new MSG_BAG.CS_BAG_USE_ITEM(goods.chests[0], 11), Code.TooMany],
  ['more than there are', () => new MSG_BAG.CS_BAG_USE_ITEM(goods.chests[1], 10), Code.NotEnough],
  ['a ticket', () => new MSG_BAG.CS_BAG_USE_ITEM(goods.recruitTicket, 1), Code.NotUsable],
  ['a choice that is none', () => choice(99), Code.BadChoice],
  ['a choice by a word', () => choice('length'), Code.BadChoice],
  ['a kind of goods by a word', () => new MSG_BAG.CS_BAG_INFO('constructor' as never), Code.NoSuchItem],
  ['levels below zero', () => new MSG_DRONE.CS_DRONE_LVUP(-5), Code.BadCount],
  ['a slot that is none', () => new MSG_PARTER.CS_EquipPartner(partners()[0].id, 5), Code.BadChoice],
  ["another player's partner", () => new MSG_PARTER.CS_EquipPartner(1, 2), Code.NoPartner],
  ['a short name', () => new MSG_LOGIN.CS_ReName('Bo'), Code.NameLength],
  ['a name with a blank', () => new MSG_LOGIN.CS_ReName('Bo Beans'), Code.BadName],
  ['a name of accents', () => new MSG_LOGIN.CS_ReName('\u0301'.repeat(8)), Code.BadName],
  ['a name that is taken', () => new MSG_LOGIN.CS_ReName('MopQueen'), Code.NameTaken],
  ['the name of a newcomer to come', () => new MSG_LOGIN.CS_ReName('Survivor999999'), Code.NameTaken],
  ['a face of a stranger', () => new MSG_LOGIN.CS_ChangeHead('3520200'), Code.BadHead],
  ['a picture from anywhere', () => new MSG_LOGIN.CS_ChangeHead('https://pics.example/a.png'), Code.BadHead],
  ['a code that is none', () => new CS_GiftCode('PLEASE'), Code.CodeUnknown],
  [
    'goods at the price of others',
    () => new CS_GM_COMMAND(['setProp', 'depo', '1', '0', '6']),
    Code.UnknownPurchase,
  ],
]
test.each(wrong)('%s is refused and changes nothing', (_, request, code) => {
  const { info, bag } = role().record
  // Written out as text, because the record itself changes in place and would otherwise be
  // compared with itself.
  const before = JSON.stringify([info, bag])
  expect(player.ask(request()).code).toBe(code)
  // Anything that a handler takes or gives before it refuses would show up here.
  expect(JSON.stringify([info, bag])).toBe(before)
})

/** What a developer types where the console leaves a gap. */
const typed: Record<string, number> = {
  addItem: goods.can,
  endless: 3,
  activityComplete: 1000,
  dupExploreHp: 50,
}
/** The client does these by itself. */
const own = ['PrintReddot', 'recruitOnce', 'recruitTen']

test("the server answers the developers' console", () => {
  player.login('veteran')
  const lines = new GmDataModel().gmConfig.filter(({ comment }) => !own.includes(comment))
  // Keeps the commands that end with a code other than 0. An empty first field is filled from
  // `typed`, or left empty if nothing is listed there.
  const refused = lines.filter(
    ({ comment, para1, para2 }) => command(comment, para1 || (typed[comment] ?? ''), para2).code,
  )
  // Compared by name, so that a failure shows which commands were refused.
  expect(refused.map(({ commandName }) => commandName)).toEqual([])
  expect(role().info).toMatchObject({ awo_exp: 50, day: 1 })
})

test('purchases arrive, and in production nobody cheats', () => {
  command('setProp', 'depo', 1, 0, 1)
  expect(player.pushed(MSG_LOGIN.MsgID_OnChargeSuccess)).toMatchObject([{ code: 0, cid: 1 }])
  // A purchase brings premium goods and VIP points together, and these points alone already lift a
  // newcomer to VIP 1.
  expect(role().info).toMatchObject({ tre: 60 + 72, vexp: 60, vip: 1 })
  expect(player.ask<MSG_LOGIN.SC_ChargeTimes>(new MSG_LOGIN.CS_ChargeTimes()).info).toEqual([
    { cid: 1, times: 1 },
  ])
  // A pass for $9.99 raises the VIP level like a top-up for $9.99.
  command('setProp', 'depo', 37, CHARGE_GOODS_TYPE.CGT_WAR_ORDER, WAR_ORDER_TYPE.WOT_TOWER)
  // The 680 points of the pass are added to the 60 from before, which is enough for VIP 3.
  expect(role().info).toMatchObject({ vexp: 60 + 680, vip: 3 })

  // Both variables are replaced, so that `role` and `command` speak to the new server from here
  // on.
  server = testServer({ mode: 'production' }).server
  player = new TestClient(server)
  player.login('veteran')
  // In production the name 'veteran' gives no head start: he begins at level 1 like everybody
  // else.
  expect(role().info.lv).toBe(1)
  expect(command('setProp', 'tre', 1000).code).toBe(Code.NotNow)
})
