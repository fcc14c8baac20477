/*
 * Checks both arenas from a client's side: who is offered as a rival, how fights move scores and
 * ranks, and which prizes come by mail. Apart from the test that calls settleFight alone, the
 * tests start a server, log clients in and compare the answers to their messages. States that are
 * hard to reach by playing are written into roles, leagues or records within server.turn. Time
 * drives much of it: a test changes the clock and then logs in or asks again. Two tests hand one
 * store to a second server to see what outlives the first.
 */
import { expect, test } from 'vitest'
import { seeded } from '@/battle/rules/random'
import { tables } from '@/core/app'
import { DAY, HOUR } from '@/core/dates'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import { CS_EquipPartner } from '@/partner/messages'
import type { ArenaLog, ArenaPlayers } from '@/pvp/arena/arenaPlayer'
import * as MSG_ARENA from '@/pvp/arena/messages'
import * as MSG_LOCAL_ARENA from '@/pvp/localArena/messages'
import { CS_GET_ALL_MAIL, type SC_GET_ALL_MAIL } from '@/social/mail/messages'
import { TestClient, testServer } from '../../testing/server'
import { battle } from '../battle/battle'
import { squadOf } from '../battle/sides'
import { train } from '../computerPlayers/train'
import { roll } from '../game/drops'
import { Code } from '../game/refusal'
import { memoryStore } from '../game/store'
import { partnersOf } from '../partner/partners'
import { fightersOf, strengthen } from '../partner/strength'
import { leagueOf, ranked, settleFight } from './league'
import { season } from './season'

test('opponents are near, and fights move the scores', () => {
  const { server } = testServer({ random: Math.random })
  const ann = new TestClient(server)
  ann.login('veteran')
  const role = server.role(ann.pid)!
  const info = ann.ask<MSG_ARENA.SC_ARENA_INFO>(new MSG_ARENA.CS_ARENA_INFO())
  expect(info).toMatchObject({ stat: 1, free: 3, fight_free: 0 })
  const { data } = ann.ask<{ data: typeof info.data; code: number }>(new MSG_ARENA.CS_CHANLLENGE_LIST())
  expect(data).toHaveLength(6)
  expect(data.some(({ pid }) => pid === ann.pid)).toBe(false)
  let won = 0
  let { score, idx } = info.me
  const tickets = role.info.arena_times
  for (let i = 0; i < 20; i++) {
    // A new list for each fight, since only those on offer can be fought. The index walks through
    // its places, so that near and far opponents both get their turn.
    const list = ann.ask<typeof info>(new MSG_ARENA.CS_CHANLLENGE_LIST()).data
    const fight = ann.ask<MSG_ARENA.SC_BATTLE>(new MSG_ARENA.CS_BATTLE(list[i % list.length].pid))
    if (fight.bd.rc === 0) won++
    // A drop comes with a victory and never with a defeat; rc 0 means that the asking player won.
    expect(fight.drop.length > 0).toBe(fight.bd.rc === 0)
    // The changes are added up here and compared with the score that the arena shows after the
    // last fight.
    score += fight.board_info[0].score
    // Newcomers begin behind whoever has won something.
    const { me } = ann.ask<typeof info>(new MSG_ARENA.CS_ARENA_INFO())
    if (fight.bd.rc === 0 && me.score >= 1000) expect(me.idx).toBeLessThanOrEqual(idx)
    idx = me.idx
  }
  expect(ann.ask<typeof info>(new MSG_ARENA.CS_ARENA_INFO()).me.score).toBe(score)
  // Some are beaten, some aren't.
  expect([0, 20]).not.toContain(won)
  // Twenty fights less the three free ones that the first answer promised cost 17 tickets.
  expect(role.info.arena_times).toBe(tickets - 17)
  // Only those who were offered, never oneself.
  expect(ann.ask(new MSG_ARENA.CS_BATTLE(ann.pid)).code).not.toBe(0)
  const log = ann.ask<{ data: { rec_id: number }[]; code: number }>(new MSG_ARENA.CS_BATTLE_Log()).data
  expect(log).toHaveLength(20)
  const statistics = ann.ask<{ statistics: unknown[]; code: number }>(
    new MSG_ARENA.CS_BATTLE_STATISTICS(log[0].rec_id),
  )
  expect(statistics.statistics).toHaveLength(2)
  // Others to choose from are free three times a day.
  const goldAfterOthers = () => {
    ann.ask(new MSG_ARENA.CS_REFRESH_CHANLLENGE_LIST())
    return role.info.tre
  }
  const { tre } = role.info
  // The three free refreshes leave the gold as it was, and the fourth is the first to cost some.
  expect([1, 2, 3].map(goldAfterOthers)).toEqual([tre, tre, tre])
  expect(goldAfterOthers()).toBeLessThan(tre)
})

test('the better the beaten one stood, the more a victory counts', () => {
  const gain = (rival: number) => {
    // Built anew for each call, so that the first fight can't change the scores that the second
    // starts from. Player 1 with 1000 points beats either the one with 1400 or the one with 600.
    const players = [1400, 1000, 600].map((score, pid) => ({ pid, score }))
    return settleFight({ players, reserve: [] }, 1, rival, true)[0]
  }
  expect(gain(0)).toBeGreaterThan(gain(2))
})

test('rivals are equals in every way, and the same ones grow along with a player, but not those of others', () => {
  // A fixed seed repeats the same course in each run, which the limits on shares and victories
  // below need.
  const { server } = testServer({ random: seeded(4) })
  const [bob, ann] = ['bob', 'veteran'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  server.turn(() => {
    // Bob gets partners of his own, each put in a place by its index, and strengthen follows once
    // they stand there. His rivals are noted now and compared at the very end.
    const beginner = server.role(bob.pid)!
    for (const cid of [3520102, 3520205, 3520206]) beginner.bag.add(cid, 1)
    partnersOf(beginner).forEach((partner, i) => {
      partner.i = i
    })
    strengthen(beginner)
  })
  const { data: rivalsOfBob } = bob.ask<MSG_LOCAL_ARENA.SC_ARENA_INFO>(new MSG_LOCAL_ARENA.CS_ARENA_INFO())
  const role = server.role(ann.pid)!
  const rivals = () =>
    ann
      .ask<{ data: { pid: number; ff: number }[]; code: number }>(
        new MSG_LOCAL_ARENA.CS_REFRESH_CHANLLENGE_LIST(),
      )
      .data.map(({ pid, ff }) => ({ side: squadOf(server.role(pid)!), share: ff / role.info.ff }))
  const check = () => {
    // Two refreshed lists, with ten fights against each rival on them. The share is taken against
    // the player's strength at the time of asking, so the second check measures against the new
    // one.
    const all = [...rivals(), ...rivals()]
    for (const { share } of all) expect(Math.abs(share - 1)).toBeLessThan(0.1)
    const fights = all.flatMap(({ side }) =>
      Array.from({ length: 10 }, () => battle(squadOf(role), side, server.random).isWon),
    )
    const won = fights.filter(Boolean).length / fights.length
    // Equals should win about as often as they lose; the upper limit leaves the player a fair
    // advantage.
    expect(won).toBeGreaterThan(0.4)
    expect(won).toBeLessThan(0.9)
  }
  check()
  // Taken after the first check, whose refreshes may still add roles. If stronger rivals were made
  // instead of the old ones growing, the number of records would rise after the command.
  const { length } = server.records.names('role/')
  ann.ask(new CS_GM_COMMAND(['superMan']))
  check()
  expect(server.records.names('role/')).toHaveLength(length)
  // Bob's rivals must have the strength that he was shown, though those of the other player have
  // grown.
  expect(rivalsOfBob.map(({ pid }) => server.role(pid)!.info.ff)).toEqual(rivalsOfBob.map(({ ff }) => ff))
})

test('whoever sends his best partner away while rivals are chosen, or sees one train meanwhile, fights his equals', () => {
  const { server } = testServer({ random: seeded(4) })
  const ann = new TestClient(server)
  ann.login('veteran')
  const { info } = server.role(ann.pid)!
  const rivals = () => ann.ask<MSG_LOCAL_ARENA.SC_ARENA_INFO>(new MSG_LOCAL_ARENA.CS_ARENA_INFO()).data
  // The id and place of the strongest fighter are kept, because he is sent away next and must
  // return to the same place.
  const [best] = fightersOf(server.role(ann.pid)!).sort((a, b) => b.ff - a.ff)
  const { id, i } = best
  ann.ask(new CS_EquipPartner(id, -1))
  // A rival who no longer matches is refused, and the next list has six different ones, each
  // within a tenth of the player's strength. With 100,000 that means between 90,000 and 110,000.
  const expectRefusal = (pid: number) => {
    expect(ann.ask(new MSG_LOCAL_ARENA.CS_LOCAL_ARENA_BATTLE(pid)).code).toBe(Code.NoRival)
    const others = rivals()
    expect(new Set(others.map(({ pid }) => pid)).size).toBe(6)
    for (const { ff } of others) expect(Math.abs(ff / info.ff - 1)).toBeLessThan(0.1)
  }
  const [{ pid }] = rivals()
  // The rivals were chosen while the best partner was missing, so his return makes the player too
  // strong for them.
  ann.ask(new CS_EquipPartner(id, i!))
  expectRefusal(pid)
  const [other] = rivals()
  // Now it is the rival who changes: four times his strength lies far outside the tenth.
  server.turn(() => {
    server.role(other.pid)!.info.ff *= 4
  })
  expectRefusal(other.pid)
})

test('rivals come for a fighter while he is away, and he reads of it', () => {
  const { server, clock } = testServer({ random: Math.random })
  const ann = new TestClient(server)
  ann.login('ann')
  const info = () => ann.ask<MSG_ARENA.SC_ARENA_INFO>(new MSG_ARENA.CS_ARENA_INFO())
  // Entries of typ 2 are the fights that others began; the player's own fight below must not be
  // among them.
  const visits = () => ann.ask<ArenaLog>(new MSG_ARENA.CS_BATTLE_Log()).data.filter(({ typ }) => typ === 2)
  const { data } = ann.ask<MSG_ARENA.SC_ARENA_INFO>(new MSG_ARENA.CS_CHANLLENGE_LIST())
  ann.ask(new MSG_ARENA.CS_BATTLE(data[0].pid))
  ann.login('ann')
  expect(visits()).toEqual([])
  // Read before the clock moves, so that the difference later is due to the visits alone.
  const { score } = info().me
  clock.time += 10 * HOUR
  ann.login('ann')
  const first = visits()
  expect(first.length).toBeGreaterThan(0)
  expect(info().me.score - score).toBe(first.reduce((sum, visit) => sum + visit.score, 0))
  expect(ann.ask(new MSG_ARENA.CS_BATTLE_STATISTICS(first[0].rec_id)).code).toBe(0)
  // However long he stays away, it doesn't ruin him.
  clock.time += 2 * DAY
  ann.login('ann')
  // Two days bring exactly three more visits, which shows that the number for one absence is
  // limited.
  expect(visits()).toHaveLength(first.length + 3)
  // The clock ran ahead until now.
  clock.setBack(30 * DAY)
  // This login comes at a time earlier than what is on record. Ten hours later visits must come
  // again, instead of waiting until the clock has caught up with the old time.
  ann.login('ann')
  clock.time += 10 * HOUR
  ann.login('ann')
  expect(visits().length).toBeGreaterThan(first.length + 3)
})

test('a player who trained and never came to his arena again is shown as strong as he is, also by a new server', () => {
  const store = memoryStore()
  const options = { random: Math.random, store }
  const { server, clock } = testServer(options)
  const ann = new TestClient(server)
  ann.login('ann')
  ann.ask(new MSG_LOCAL_ARENA.CS_ARENA_INFO())
  ann.ask(new CS_GM_COMMAND(['superMan']))
  // A plain number, taken before the server closes, to compare with what the next one reads from
  // the same store.
  const { ff } = server.role(ann.pid)!.info
  server.close()
  const bob = new TestClient(testServer(options, clock).server)
  // Bob asks for the ranking and Ann never logs in again, so her strength has to come from what
  // was stored.
  bob.login('bob')
  const { data } = bob.ask<MSG_LOCAL_ARENA.SC_RANKING>(new MSG_LOCAL_ARENA.CS_RANKING())
  expect(data.find(({ pid }) => pid === ann.pid)?.ff).toBe(ff)
})

test('each day and season pays once, also those who were away while the server was off', () => {
  const store = memoryStore()
  const { server, clock } = testServer({ random: Math.random, store })
  const ann = new TestClient(server)
  ann.login('ann')
  ann.ask(new MSG_ARENA.CS_ARENA_INFO())
  ann.ask(new MSG_LOCAL_ARENA.CS_ARENA_INFO())
  // Ids of the prize mails alone, sorted, because the order of arrival doesn't matter here.
  // 9430100 and 9430102 come daily, 9430101 and 9430103 at the end of a season.
  const prizesOf = (client: TestClient) =>
    client
      .ask<SC_GET_ALL_MAIL>(new CS_GET_ALL_MAIL())
      .mail.map(({ cid }) => cid)
      .filter(cid => [9430100, 9430101, 9430102, 9430103].includes(cid!))
      .sort()
  expect(prizesOf(ann)).toEqual([])
  server.close()

  // It was Monday, and now it is Thursday.
  clock.time += 3 * DAY
  const again = new TestClient(testServer({ random: Math.random, store }, clock).server)
  again.login('ann')
  const days = [9430100, 9430100, 9430100]
  // Three days were missed while no server ran, and both arenas pay for each of them: six mails,
  // and none for a season yet.
  expect(prizesOf(again)).toEqual([...days, 9430102, 9430102, 9430102])
  clock.time += 4 * DAY
  again.login('ann')
  // The second login must not pay again. Three and four days make a whole week, so each arena has
  // paid one season.
  again.login('ann')
  expect(prizesOf(again).filter(cid => cid === 9430101 || cid === 9430103)).toEqual([9430101, 9430103])

  // The list is fetched before the clock goes to half past eleven, so that the refusal is due to
  // the hour and not to a rival who wasn't offered.
  const { data } = again.ask<MSG_ARENA.SC_ARENA_INFO>(new MSG_ARENA.CS_CHANLLENGE_LIST())
  clock.time = new Date(clock.time).setHours(23, 30)
  expect(again.ask(new MSG_ARENA.CS_BATTLE(data[0].pid)).code).toBe(Code.NotNow)

  // Who plays on gets his prizes too.
  const { length } = prizesOf(again)
  // There is no login between the two counts, so the two new mails come from the clock alone; the
  // login afterwards adds none.
  clock.move(60_000)
  expect(prizesOf(again)).toHaveLength(length + 2)
  again.login('ann')
  expect(prizesOf(again)).toHaveLength(length + 2)
})

test('the league of an older save goes on, keeps its order, and pays what it owed', () => {
  const { server, clock } = testServer({ random: Math.random })
  const ann = new TestClient(server)
  ann.login('ann')
  ann.ask(new MSG_LOCAL_ARENA.CS_ARENA_INFO())
  const players = () => server.turn(() => ranked(server, leagueOf(server, 'local1'), 100))
  const before = players()
  server.turn(() => {
    // Some knew their members by their ids only, others held their faces, and one record all that wasn't paid.
    const members = before.map(({ idx, ...member }) => (idx % 2 ? { ...member, isComputer: true } : member))
    server.records.set('league/local1', { players: members })
    // The saved calendar ends with the current season, and its unpaid entry owes this player a
    // daily prize for rank 3.
    const [{ t: end }, league] = [season(clock.time), 'local1']
    const unpaid = [{ league, pid: ann.pid, rank: 3, isSeason: false, end }]
    server.records.set('arenaCalendar/all', { day: clock.time + DAY, end, unpaid })
  })
  expect(players()).toEqual(before)
  // The mail names rank 3 from the old record, whatever place she holds in the league by now.
  clock.move(2000)
  const { mail } = ann.ask<SC_GET_ALL_MAIL>(new CS_GET_ALL_MAIL())
  expect(mail.find(({ cid }) => cid === 9430102)?.para).toEqual([3])
  clock.time += DAY
  new TestClient(server).login('ann')
  const scores = players().map(({ score }) => score)
  expect(scores).not.toEqual(before.map(({ score }) => score))
  // Sorting a copy matters: sort works in place, and a list compared with itself would pass in any
  // order.
  expect(scores).toEqual([...scores].sort((a, b) => b - a))
})

test('the best of a league wins its first prize', () => {
  const { server, clock } = testServer({ random: Math.random })
  const ann = new TestClient(server)
  ann.login('ann')
  ann.ask(new MSG_LOCAL_ARENA.CS_ARENA_INFO())
  server.turn(() => {
    const league = leagueOf(server, 'local1')
    // Victories are settled directly, without battles, so no luck can keep her from the first
    // place that the prize mail must name.
    for (let i = 0; i < 100; i++) settleFight(league, ann.pid, league.players[0].pid, true)
  })
  clock.time += DAY
  ann.login('ann')
  const { mail } = ann.ask<SC_GET_ALL_MAIL>(new CS_GET_ALL_MAIL())
  expect(mail.find(({ cid }) => cid === 9430102)?.para).toEqual([1])
})

test('who outgrows his group is paid for the one that he fought in, however early he looks', () => {
  const { server, clock } = testServer({ random: Math.random })
  const ann = new TestClient(server)
  ann.login('ann')
  const groupNow = () => ann.ask<MSG_ARENA.SC_ARENA_INFO>(new MSG_ARENA.CS_ARENA_INFO()).section
  const before = groupNow()
  server.turn(() => {
    server.role(ann.pid)!.info.ff = 200_000
  })
  // Hours past 23 run over into later days: 7 times 24 is the midnight a week after today's, and
  // 100 ms more lie just behind it.
  clock.time = new Date(clock.time).setHours(7 * 24, 0, 0, 100)
  // She looks at her arena before the prizes are paid and is already in group 2. The payment
  // afterwards must still go by group 1.
  expect([before, groupNow()]).toEqual([1, 2])
  clock.move(2000)
  const { mail } = ann.ask<SC_GET_ALL_MAIL>(new CS_GET_ALL_MAIL())
  const { para, drop } = mail.find(({ cid }) => cid === 9430101)!
  const prizes = tables.arena_prize
    .getDataList()
    .filter(prize => prize.sectionType === 1 && prize.timeType === 2)
  const rank = Number(para![0])
  const { boxShow } = prizes.find(({ start, over }) => start <= rank && rank <= over)!
  // Both sides are rolled separately, so this holds as long as the box leaves nothing to chance.
  expect(drop).toEqual(roll(boxShow[0], Math.random))
})

test('whoever rises into the next group leaves his old rivals where they are', () => {
  const { server, clock } = testServer({ random: Math.random })
  const ann = new TestClient(server)
  ann.login('ann')
  const membersOf = (section: number) =>
    server.turn(() => {
      const { players, reserve } = leagueOf(server, `cross${section}`)
      return [...players, ...reserve].map(({ pid }) => pid)
    })
  // First all of them are still a match for him, then he has outgrown them.
  const sections = [99_000, 101_000, 2_000_000].map(ff => {
    // A week passes before each change of strength, so each is judged in a season of its own.
    clock.time += 7 * DAY
    server.turn(() => {
      server.role(ann.pid)!.info.ff = ff
    })
    const { section } = ann.ask<MSG_ARENA.SC_ARENA_INFO>(new MSG_ARENA.CS_ARENA_INFO())
    const { data } = ann.ask<ArenaPlayers>(new MSG_ARENA.CS_CHANLLENGE_LIST())
    // Nobody on the list may lack a rank, as an opponent who isn't in the league would.
    expect(data.filter(({ idx }) => !idx)).toEqual([])
    return section
  })
  expect(sections).toEqual([1, 2, 3])
  const members = sections.flatMap(membersOf)
  // Players and reserve of the three groups together: a pid that stood in two of them would make
  // the set smaller than the list.
  expect(new Set(members).size).toBe(members.length)
})

test('whoever stays away wins until he has missed a whole season, and makes room', () => {
  const { server, clock } = testServer({ random: Math.random })
  const ann = new TestClient(server)
  ann.login('ann')
  ann.ask(new MSG_LOCAL_ARENA.CS_ARENA_INFO())
  clock.time += 22 * DAY
  // The league is read before she logs in again, since coming back could give her a place anew.
  const players = server.turn(() => leagueOf(server, 'local1').players.map(({ pid }) => pid))
  expect(players).not.toContain(ann.pid)
  ann.login('ann')
  const { mail } = ann.ask<SC_GET_ALL_MAIL>(new CS_GET_ALL_MAIL())
  const won = (template: number) => mail.filter(({ cid }) => cid === template).length
  // Of the 22 days two whole weeks are paid, the one she began in and the one she missed: 14 daily
  // prizes and 2 for seasons. The third week pays nothing, as her place is gone.
  expect([won(9430102), won(9430103)]).toEqual([14, 2])
})

test('a crowd of beginners finds opponents, and no group outgrows its prizes', () => {
  const { server, clock } = testServer({ random: Math.random })
  const sizes = new Map<number, number>()
  for (let i = 0; i < 55; i++) {
    const client = new TestClient(server)
    client.login(`guest${i}`)
    const { section, data } = client.ask<MSG_ARENA.SC_ARENA_INFO>(new MSG_ARENA.CS_ARENA_INFO())
    // Each guest overwrites what the one before him saw, so the last one of a group leaves its
    // final size.
    sizes.set(section, data.length)
    const [rival] = client.ask<{ data: typeof data; code: number }>(new MSG_ARENA.CS_CHANLLENGE_LIST()).data
    expect(client.ask(new MSG_ARENA.CS_BATTLE(rival.pid)).code).toBe(0)
  }
  expect([...sizes.keys()]).toEqual([1, 2])
  // With 55 guests, those who find the first group full at 50 must open the second.
  expect(sizes.get(1)).toBe(50)

  // All others become too strong for him.
  const first = new TestClient(server)
  first.login('guest0')
  server.turn(() => {
    const others = leagueOf(server, 'cross1').players.filter(({ pid }) => pid !== first.pid)
    for (const other of others.map(({ pid }) => server.role(pid)!)) {
      for (const partner of fightersOf(other)) train(partner, 200, 5)
      strengthen(other)
    }
  })
  const playersAfterRefresh = () => {
    expect(first.ask(new MSG_ARENA.CS_REFRESH_CHANLLENGE_LIST()).code).toBe(0)
    return server.records.names('role/').length
  }
  // The first refresh may add opponents for a player whom the others have outgrown. The second
  // must find enough of them and add no more, or the records would grow with each request.
  expect(playersAfterRefresh()).toBe(playersAfterRefresh())
  // The next season begins.
  clock.time += 7 * DAY
  // He himself hasn't become stronger, so the new season leaves him in the first group.
  expect(first.ask<MSG_ARENA.SC_ARENA_INFO>(new MSG_ARENA.CS_ARENA_INFO()).section).toBe(1)
})
