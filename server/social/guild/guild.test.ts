/*
 * Plays guild life through the requests that clients send, and checks the codes they get, the
 * pushes that others receive and the state left on the server. Helpers log players in and found a
 * guild for them. Where a test needs gold, medals or a weak boss, it sets them on the server
 * inside a turn, and it moves the clock to reach another day or the end of a waiting time.
 */
import { beforeEach, expect, test } from 'vitest'
import { DAY } from '@/core/dates'
import { CS_GetADReward } from '@/shop/ad/messages'
import * as MSG_GUILD from '@/social/guild/messages'
import { REJOIN_AFTER } from '@/social/guild/rules'
import type { TestClock } from '../../../testing/clock'
import { TestClient, testServer } from '../../../testing/server'
import type { GameServer } from '../../game/gameServer'
import { Code } from '../../game/refusal'
import { findGuild } from './guilds'

const { GP_LEADER, GP_VICE_PRESIDENT, GP_MEMBER } = MSG_GUILD.GuildPos

let server: GameServer
let clock: TestClock

// Each test has its own world, so names such as Waffle are free again and a shifted clock disturbs
// nobody else.
beforeEach(() => {
  const world = testServer()
  server = world.server
  clock = world.clock
})

function enter(name: string) {
  const client = new TestClient(server)
  client.login(name)
  return client
}
/**
 * The server's own record of the player, for checking what a request really changed.
 */
const roleOf = ({ pid }: TestClient) => server.role(pid)!
/**
 * Sets the gold rather than adding to it, so the tests can count on exact sums.
 */
const give = (client: TestClient, gold: number) => server.turn(() => (roleOf(client).info.tre = gold))
const create = (name: string, notice = 'Hello') => new MSG_GUILD.CS_CREATE_GUILD(1, 2, name, notice)
const infoOf = (client: TestClient) => client.ask<MSG_GUILD.GuildRecord>(new MSG_GUILD.CS_GUILD_INFO())

/** Ann leads a guild, the others are its members. */
function guildOf(...names: string[]) {
  // Founding costs 1000, so Ann has no gold left when the guild is ready.
  const [ann, ...others] = ['ann', ...names].map(enter)
  give(ann, 1000)
  const { id } = ann.ask<MSG_GUILD.GuildRecord>(create('Waffle'))
  for (const other of others) {
    // Joining takes two steps, an application and a yes. The codes aren't checked here; a failure
    // shows up in the test that uses the guild.
    other.ask(new MSG_GUILD.CS_APPLY_GUILD(id))
    ann.ask(new MSG_GUILD.CS_AGREE_APPLY(other.pid))
  }
  return { id, people: [ann, ...others] }
}

test('a name is unique, short and made of letters that everybody sees', () => {
  const { people } = guildOf()
  const bob = enter('bob')
  give(bob, 2000)
  const cases: [name: string, notice: string, code: number][] = [
    ['Waffle', 'Hi', Code.GuildNameTaken],
    ['Waf\u200bfle', 'Hi', Code.BadGuildName],
    ['Waffle\u3164', 'Hi', Code.BadGuildName],
    ['', 'Hi', Code.BadGuildName],
    ['华夫饼华夫饼华夫饼', 'Hi', Code.GuildNameTooLong],
    ['Pancake', 'x'.repeat(85), Code.NoticeTooLong],
    ['Pancake', '\u200b', Code.BadMessage],
    ['Pancake', 'Hi', 0],
  ]
  expect(cases.map(([name, notice]) => bob.ask(create(name, notice)).code)).toEqual(
    cases.map(([, , code]) => code),
  )
  // Of 2000 he paid 1000 once, so the refused attempts cost nothing.
  expect(roleOf(bob).info.tre).toBe(1000)
  // A new name costs 4000: one less is refused, and the exact sum leaves 0.
  give(people[0], 3999)
  const rename = new MSG_GUILD.CS_GUILD_SETTING({ legion_name: 'Scone' })
  expect(people[0].ask(rename).code).toBe(Code.NoGold)
  give(people[0], 4000)
  // The elements are evaluated from left to right, so the gold is read after the renaming.
  expect([people[0].ask(rename).code, roleOf(people[0]).info.tre]).toEqual([0, 0])
  // The old name is free again. A search takes its text literally, and finds the shortest name first.
  const found = (text: string) =>
    bob.ask<{ data: MSG_GUILD.GuildData[] }>(new MSG_GUILD.CS_SEARCH_GUILD(text)).data.map(g => g.legion_name)
  // 'scon' shows that case doesn't matter. 'Waffle' now finds only a guild that the world brings
  // along, and '.*' would find them all if it were taken as a pattern.
  expect([found('scon'), found('Waffle'), found('.*')]).toEqual([['Scone'], ['WastelandWaffle'], []])
  expect(found('e')[0]).toBe('Scone')
})

test('each rank may do what belongs to it', () => {
  const { people } = guildOf('vic', 'mia', 'max')
  const [ann, vic, mia, max] = people
  const ask = (client: TestClient, request: { mi: number }) => client.ask(request).code
  expect(ask(ann, new MSG_GUILD.CS_CHANGE_POS(vic.pid, GP_VICE_PRESIDENT))).toBe(0)
  // The others hear of the new rank, but not Ann, who gave it.
  expect(mia.pushed(MSG_GUILD.msgID_BeenChangePos)).toMatchObject([{ data: [{ pid: vic.pid, pos: 2 }] }])
  expect(ann.pushed(MSG_GUILD.msgID_BeenChangePos)).toEqual([])

  // Each row holds a request and the codes that the vice president and a plain member get for it.
  // Only the list of applications is granted, and it changes nothing, so the rows don't influence
  // each other.
  const rights: [request: { mi: number }, vice: number, member: number][] = [
    [new MSG_GUILD.CS_APPLY_LIST(), 0, Code.RankTooLow],
    [new MSG_GUILD.CS_GUILD_SETTING({ bg: 5 }), Code.RankTooLow, Code.RankTooLow],
    [new MSG_GUILD.CS_CHANGE_POS(max.pid, GP_VICE_PRESIDENT), Code.RankTooLow, Code.RankTooLow],
    [new MSG_GUILD.CS_Transfer(max.pid), Code.RankTooLow, Code.RankTooLow],
    [new MSG_GUILD.CS_DISBAND(), Code.RankTooLow, Code.RankTooLow],
    [new MSG_GUILD.CS_KICK_MEMBER(ann.pid), Code.OnlyMembersGo, Code.RankTooLow],
  ]
  expect(rights.map(([request]) => [ask(vic, request), ask(mia, request)])).toEqual(
    rights.map(([, ...codes]) => codes),
  )

  expect(ask(vic, new MSG_GUILD.CS_KICK_MEMBER(max.pid))).toBe(0)
  // Whoever was sent away may join another guild at once, whereas Ann has to wait below after
  // leaving by herself.
  expect(roleOf(max).info).toMatchObject({ legion: 0, lgcd: 0 })
  expect(ask(ann, new MSG_GUILD.CS_Transfer(mia.pid))).toBe(0)
  // A transfer changes two ranks, and one push tells of both.
  expect(vic.pushed(MSG_GUILD.msgID_BeenChangePos).at(-1)).toMatchObject({
    data: [
      { pid: ann.pid, pos: GP_MEMBER },
      { pid: mia.pid, pos: GP_LEADER },
    ],
  })

  // Everybody leaves; the leader stays until he is alone.
  expect(ask(mia, new MSG_GUILD.CS_QUIT_GUILD())).toBe(Code.LeaderStays)
  expect(ask(mia, new MSG_GUILD.CS_DISBAND())).toBe(Code.NotAlone)
  for (const client of [ann, vic]) expect(ask(client, new MSG_GUILD.CS_QUIT_GUILD())).toBe(0)
  // Being sent away and leaving bring the same push, in the order in which they happened.
  const gone = mia.pushed<{ data: number }>(MSG_GUILD.msgID_MemberExit)
  expect(gone.map(({ data }) => data)).toEqual([max.pid, ann.pid, vic.pid])
  expect(ask(mia, new MSG_GUILD.CS_DISBAND())).toBe(0)
  expect(ask(mia, new MSG_GUILD.CS_GUILD_INFO())).toBe(Code.NoGuild)
  expect(ask(ann, create('Waffle'))).toBe(Code.JustLeftGuild)
  // One past the waiting time, the first moment that is surely free. The name Waffle is free as
  // well, because Mia disbanded the guild.
  clock.time += REJOIN_AFTER + 1
  give(ann, 1000)
  expect(ask(ann, create('Waffle'))).toBe(0)
  // The clock ran ahead when he left.
  clock.setBack(30 * DAY)
  // Vic's leaving now lies far in the future. He must not have to wait until the clock gets there
  // again.
  give(vic, 1000)
  expect(ask(vic, create('Toast'))).toBe(0)
})

test('an applicant is let in once, while there is room', () => {
  const { id, people } = guildOf('vic')
  const [ann, vic] = people
  ann.ask(new MSG_GUILD.CS_CHANGE_POS(vic.pid, GP_VICE_PRESIDENT))
  const [bob, zoe] = ['bob', 'zoe'].map(enter)
  for (const client of [bob, zoe]) expect(client.ask(new MSG_GUILD.CS_APPLY_GUILD(id)).code).toBe(0)
  expect(bob.ask(new MSG_GUILD.CS_APPLY_GUILD(id)).code).toBe(Code.AlreadyApplied)
  // One push for each application that was taken; Bob's second try brought none.
  expect(vic.pushed(MSG_GUILD.msgID_ApplyList)).toHaveLength(2)

  expect(ann.ask(new MSG_GUILD.CS_REJECT_APPLY(bob.pid)).code).toBe(0)
  expect(vic.pushed(MSG_GUILD.msgID_ApplierDelete)).toMatchObject([{ data: bob.pid }])
  // Ann has dealt with Bob already, so the other officer can't let him in afterwards.
  expect(vic.ask(new MSG_GUILD.CS_AGREE_APPLY(bob.pid)).code).toBe(Code.ApplicationHandled)

  give(zoe, 1000)
  expect(zoe.ask(create('Pancake')).code).toBe(0)
  // Zoe's application ended when she founded her own guild, and the officer is told that reason
  // rather than that it was handled.
  expect(vic.ask(new MSG_GUILD.CS_AGREE_APPLY(zoe.pid)).code).toBe(Code.InAnotherGuild)

  const crowd = Array.from({ length: 14 }, (_, i) => enter(`guest${i}`))
  for (const guest of crowd) guest.ask(new MSG_GUILD.CS_APPLY_GUILD(id))
  const codes = crowd.map(({ pid }) => ann.ask(new MSG_GUILD.CS_AGREE_APPLY(pid)).code)
  // Ann and Vic are in already, so 13 guests fill the 15 places. The last one applied while there
  // was room and is still refused.
  expect(codes).toEqual([...Array(13).fill(0), Code.GuildFull])
  expect(enter('late').ask(new MSG_GUILD.CS_APPLY_GUILD(id)).code).toBe(Code.GuildFull)
})

test('a day in the guild: signing in, donations, the boss', () => {
  const { people } = guildOf('bob')
  const [ann, bob] = people
  give(ann, 1000)
  const codes = (client: TestClient, times: number, request: { mi: number }) =>
    Array.from({ length: times }, () => client.ask(request).code)
  expect(codes(ann, 2, new MSG_GUILD.CS_GUILD_SIGN())).toEqual([0, Code.SignedInGuild])
  expect(codes(ann, 4, new MSG_GUILD.CS_GUILD_GOLD_DONATE())).toEqual([0, 0, 0, Code.DonatedToday])
  // A clip with this number counts as a donation, and it comes on top of the three paid with gold.
  ann.ask(new CS_GetADReward(6))
  expect(ann.pushed(MSG_GUILD.msgID_AdvDonate)).toMatchObject([{ lv: 1, exp: 80 }])
  expect(codes(ann, 5, new MSG_GUILD.CS_CHALLENGE_BOSS())).toEqual([0, 0, 0, 0, Code.NoBossFights])
  expect(infoOf(ann)).toMatchObject({ stat: 1, donation_tre: 3, donation_adv: 1, boss_times: 4, exp: 80 })
  // Three donations cost 150 and the four fights 60 together, which leaves 790.
  expect(roleOf(ann).info.tre).toBe(1000 - 3 * 50 - 3 * 20)

  bob.ask(new MSG_GUILD.CS_CHALLENGE_BOSS())
  const boss = () => bob.ask<MSG_GUILD.SC_GET_BOSS_LIST>(new MSG_GUILD.CS_GET_BOSS_LIST())
  const { info } = boss()
  expect(info.rank).toHaveLength(2)
  // Every wound is in somebody's damage and none heals between fights.
  expect(info.hp).toBe(info.mhp - info.rank.reduce((sum, { dmg }) => sum + dmg, 0))

  // The last blow pays everybody and brings the next boss.
  server.turn(() => {
    // With one point left, Bob's next blow is sure to bring him down.
    findGuild(server, roleOf(ann).info.legion)!.boss.hp = 1
  })
  // The fight falls on a new day, so at the end Ann's counts must be back at 0.
  clock.time += 86_400_000
  clock.move(1000)
  expect(codes(bob, 1, new MSG_GUILD.CS_CHALLENGE_BOSS())).toEqual([0])
  expect(boss()).toMatchObject({ data: [1], info: { cid: 2, rank: [] } })
  const NEW_MAIL = 107004
  // Ann didn't strike on the last day, but her earlier damage earns her a share too.
  expect([ann, bob].map(client => client.pushed(NEW_MAIL).length)).toEqual([1, 1])
  expect(infoOf(ann)).toMatchObject({ stat: 0, donation_tre: 0, donation_adv: 0, boss_times: 0 })
})

test('what was learned makes partners stronger, and a reset gives all medals back', () => {
  const [ann] = guildOf().people
  const { info } = roleOf(ann)
  server.turn(() => Object.assign(roleOf(ann).info, { donation: 5000, tre: 0 }))
  const learn = (cid: number) => ann.ask(new MSG_GUILD.CS_GUILD_UPGRADE_SKILL(cid)).code
  // A number copied now, since `info` is the live record and its `ff` changes with what she
  // learns.
  const before = info.ff
  // The first technology can be raised twice; the others ask for something that she hasn't learned
  // yet.
  expect([learn(1), learn(1), learn(2), learn(101), learn(7)]).toEqual([
    0,
    0,
    Code.TechnologyFirst,
    Code.BasicsFirst,
    Code.TechnologyFirst,
  ])
  for (const first of [9, 17, 25]) learn(first)
  expect(info.ff).toBeGreaterThan(before)
  const left = info.donation
  expect(ann.ask(new MSG_GUILD.CS_GUILD_SKILL_RESET(1)).code).toBe(0)
  // She gets the 50 medals for the two levels back, but not those for 9, 17 and 25, which this
  // reset leaves alone. It succeeds without gold, so the first one is free.
  expect(info.donation).toBe(left + 20 + 30)
  expect(ann.ask(new MSG_GUILD.CS_GUILD_SKILL_RESET(1)).code).toBe(Code.NothingLearned)
  // The next reset has its price, and she has no gold.
  expect(ann.ask(new MSG_GUILD.CS_GUILD_SKILL_RESET(2)).code).toBe(Code.NoGold)
})

test('computer leaders let the player in within a minute', () => {
  const ann = enter('ann')
  clock.move(1000)
  const { data } = ann.ask<{ data: MSG_GUILD.GuildData[] }>(new MSG_GUILD.CS_RECOMMAND_GUILDS())
  // Nobody in this test founded a guild, so these belong to computer players.
  expect(data.length).toBeGreaterThan(3)
  ann.ask(new MSG_GUILD.CS_APPLY_GUILD(data[0].id))
  clock.move(61_000)
  expect(infoOf(ann)).toMatchObject({ id: data[0].id })
})
