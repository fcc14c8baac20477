/*
 * Plays the camp through test clients against an in-memory style of server whose clock and random
 * source the tests control. Most steps send a message as a player and then compare the answer, the
 * pushes or the stored records. The helpers below wrap the common messages, and time passes only
 * where a test moves the clock. Within a test the steps build on each other: who holds a safe,
 * which partners are busy and which log entries are read all carry over to the next line.
 */
import { expect, test } from 'vitest'
import { seeded } from '@/battle/rules/random'
import { DAY, HOUR } from '@/core/dates'
import * as MSG_CAMP from '@/pvp/camp/messages'
import { CS_GET_ALL_MAIL, type Mail, msgID_GetAllMail, msgID_NewMailReceived } from '@/social/mail/messages'
import { RANKING_TYPE } from '@/social/ranking/messages'
import { TestClient, testServer } from '../../../testing/server'
import type { GameServer } from '../../game/gameServer'
import { Code } from '../../game/refusal'
import { partnersOf } from '../../partner/partners'
import { clearBoard, rank } from '../../social/places'
import { lineup, safeOf } from './safes'

const [ORDINARY, , TOP] = [10001, 10002, 10003]

/**
 * Hands back both ends of a player: the client to send messages with, and the server's role to
 * look at or prepare state directly.
 */
const enter = (server: GameServer, name: string) => {
  const client = new TestClient(server)
  client.login(name)
  return { client, role: server.role(client.pid)! }
}
const info = (client: TestClient) => client.ask<MSG_CAMP.SC_CampInfo>(new MSG_CAMP.CS_CampInfo())
/**
 * The array pet has five places, and its order is the formation; 0 leaves a place empty.
 */
const take = (client: TestClient, pid: number, pet: number[]) =>
  client.ask<MSG_CAMP.SC_OccupAndArraying>(new MSG_CAMP.CS_OccupAndArraying(pid, pet))
/**
 * The last argument is the price the player agrees to, not the sum he is charged.
 */
const receive = (client: TestClient, pid: number, cid: number, num: number) =>
  client.ask<MSG_CAMP.SC_ReceiveBox>(new MSG_CAMP.CS_ReceiveBox(pid, cid, num))

test('each kind waits unguarded; a safe is held, paid for early or awaited, and emptied once', () => {
  const { server, clock } = testServer()
  const { client, role } = enter(server, 'veteran')
  const { rankInfo } = client.ask<MSG_CAMP.SC_ExploreCamp>(new MSG_CAMP.CS_ExploreCamp())
  // The search fails on a kind that has no safe without a holder, so these three lookups already
  // prove the first claim of the test.
  const free = [ORDINARY, 10002, TOP].map(
    cid => rankInfo.find(({ camp_box }) => camp_box.cid === cid && !camp_box.pid)!.pid,
  )
  const squad = lineup(role)
  const energy = role.info.energy
  expect(take(client, free[0], squad)).toMatchObject({ code: 0, pet: squad, data: { pid: client.pid } })
  expect(role.info.energy).toBe(energy - 10)
  // Neither do the same partners guard two safes, nor one partner two places.
  const other = partnersOf(role).find(({ id }) => !squad.includes(id))!.id
  // Three refusals follow: guards already busy at the first safe, one partner named twice, and the
  // player's own camp. The fourth try succeeds with a gap in the first place, which shows that
  // places needn't be filled from the front.
  expect(take(client, free[2], squad).code).not.toBe(0)
  expect(take(client, free[2], [other, other, 0, 0, 0]).code).not.toBe(0)
  expect(take(client, client.pid, [other, 0, 0, 0, 0]).code).not.toBe(0)
  expect(take(client, free[2], [0, other, 0, 0, 0]).code).toBe(0)

  // The clock ran ahead until now.
  clock.setBack(30 * DAY)
  info(client)
  const gold = role.info.tre
  clock.time += HOUR - 90_000
  // The price is 2 at this moment. Offers of 0 and 1 are too low, and NaN must fail too, although
  // it is neither above nor below a number.
  for (const num of [0, 1, Number.NaN]) expect(receive(client, free[0], ORDINARY, num).code).not.toBe(0)
  expect(receive(client, free[0], ORDINARY, 2)).toMatchObject({ code: 0, pet: [other] })
  expect(role.info.tre).toBe(gold - 2)
  // Emptying ends the hold, so a second request for the same safe finds nothing to claim.
  expect(receive(client, free[0], ORDINARY, 2).code).not.toBe(0)
  clock.time += 4 * HOUR
  const before = role.info.tre
  // By now the waiting time is over and an offer of 0 is enough. The gold therefore rises by the
  // full 10 of the drop.
  expect(receive(client, free[2], TOP, 0).drop).toContainEqual(expect.objectContaining({ val: 10 }))
  expect(role.info.tre).toBe(before + 10)
  // The counts follow the order of the kinds: one ordinary safe, none of the middle kind, one of
  // the top kind.
  expect(info(client).camp_daily_draw_box.map(({ count }) => count)).toEqual([1, 0, 1])
})

test('whoever is too weak for the ranking scouts around his own camp, where the same ones come again', () => {
  const { server, clock } = testServer()
  const { client, role } = enter(server, 'ann')
  info(client)
  // Takes the player off the ranking, so that scouting falls back on the seats around his camp.
  rank(server, RANKING_TYPE.RT_FF, role.pid, 0)
  const { rankInfo } = client.ask<MSG_CAMP.SC_ExploreCamp>(new MSG_CAMP.CS_ExploreCamp())
  const equals = rankInfo.filter(({ ff }) => ff < 2 * role.info.ff)
  // Three come from the top of the ranking and six from the seats. The six are also those with
  // less than twice his strength.
  expect([rankInfo.length, equals.length]).toEqual([9, 6])
  // Empties the ranking, lets a day pass and returns how many roles are stored after the camp was
  // shown again.
  const playersNextDay = () => {
    clearBoard(server, RANKING_TYPE.RT_FF)
    clock.time += DAY
    info(client)
    return server.records.names('role/').length
  }
  // The left call runs first, so two days in a row are compared. A rise would mean that new
  // computer players were made instead of the old ones returning.
  expect(playersNextDay()).toBe(playersNextDay())
})

test('a fight with a neighbour takes strength', () => {
  const { server } = testServer()
  const { client, role } = enter(server, 'ann')
  const neighbour = info(client).camp_node.find(({ pid }) => pid !== role.pid)!
  const { energy } = role.info
  // The amount isn't pinned here, only that the fight costs some energy.
  expect(client.ask(new MSG_CAMP.CS_CampOccup(neighbour.pid)).code).toBe(0)
  expect(role.info.energy).toBeLessThan(energy)
})

test('a few computer players fill the gaps for all, until enough real ones are about as strong', () => {
  const { server } = testServer({ random: seeded(1) })
  const neighbours = Array.from({ length: 12 }, (_, i) => {
    const { client, role } = enter(server, `guest${i}`)
    // Counted after the login, so that the difference below holds just the roles that showing the
    // camp has added.
    const made = server.records.names('role/').length
    const pids = info(client).camp_node.map(({ pid }) => pid)
    expect(new Set(pids).size).toBe(6)
    const moved = server.records.names('role/').length - made
    const { rankInfo } = client.ask<MSG_CAMP.SC_ExploreCamp>(new MSG_CAMP.CS_ExploreCamp())
    // Nobody's partners guard a safe to which he hasn't sent them.
    expect(rankInfo.filter(({ camp_box }) => server.role(camp_box.pid ?? 0)?.record.uid)).toEqual([])
    // A role with a uid counts as a real player here; the guest himself is left out.
    return { moved, real: pids.filter(pid => server.role(pid)!.record.uid && pid !== role.pid).length }
  })
  // Guest 0 finds nobody real, guest 3 finds the three before him, and from guest 6 on all six
  // seats go to real players.
  expect(neighbours.map(({ real }) => real)).toEqual([0, 1, 2, 3, 4, 5, 6, 6, 6, 6, 6, 6])
  // Twelve guests together cause at most six new roles, which works only if computer players are
  // shared between camps.
  expect(neighbours.reduce((sum, { moved }) => sum + moved, 0)).toBeLessThanOrEqual(6)
})

test('a stronger player takes a safe away; both read of it, and each stands on his own side', () => {
  const { server } = testServer()
  const ann = enter(server, 'ann')
  const vet = enter(server, 'veteran')
  const owner = enter(server, 'bob')
  // Sets the kind directly, so the test doesn't depend on which one the camp drew.
  safeOf(owner.role).cid = TOP
  const [guard] = partnersOf(ann.role)
  // Nobody guards the safe yet, so it is taken without a fight and bd stays empty.
  expect(take(ann.client, owner.client.pid, [guard.id, 0, 0, 0, 0]).bd).toBeUndefined()
  // Drops what was pushed so far; the checks below then see just what the raid causes.
  ann.client.pushes = []
  const { bd } = take(vet.client, owner.client.pid, lineup(vet.role))
  // An rc of 0 means that the side shown as the attacker has won.
  expect(bd!.rc).toBe(0)
  expect(ann.client.pushed<MSG_CAMP.SC_NotifyOcciup>(153010)).toMatchObject([{ rob_pid: vet.client.pid }])
  expect(ann.client.pushed<MSG_CAMP.SC_CampInfo>(153001)).toMatchObject([{ pet: [], camp_box: [] }])
  // The loser's entry arrives unread, with stat 0, and names the raider.
  const [{ data }] = ann.client.pushed<MSG_CAMP.SC_NotifyAddLog>(153014)
  expect(data).toMatchObject({ win: 0, stat: 0, camp_box: TOP, name: vet.role.info.name })
  const records = () => server.records.names('campFight/').length

  const replay = (client: TestClient) =>
    client.ask<MSG_CAMP.SC_CampLogRec>(new MSG_CAMP.CS_CampLogRec(data.rec_id)).bd
  const mine = (client: TestClient) => replay(client).bd.cs.filter(({ tid }) => tid === 1).length
  // Both ask for the same record. Ann defended, so her copy is mirrored and the raider's win reads
  // as her defeat.
  expect([replay(ann.client).rc, replay(vet.client).rc]).toEqual([1, 0])
  // Units with tid 1 stand on the reader's own side: Ann sees her 2 there, the raider his 6.
  expect([mine(ann.client), mine(vet.client)]).toEqual([2, 6])
  // Five of the raider's six units are listed, since the vehicle is left out. Asking for this also
  // marks Ann's entry as read, which the deletion below needs.
  const { pet } = ann.client.ask<MSG_CAMP.SC_CampLogDesc>(new MSG_CAMP.CS_CampLogDesc(data.rec_id)).data
  expect(pet).toHaveLength(5)
  // He camps beside her now, so that she can pay it back.
  expect(info(ann.client).camp_node.map(({ pid }) => pid)).toContain(vet.client.pid)

  // One stored fight serves two readers. Ann's deletion leaves it for the raider, and it goes when
  // he deletes his entry as well.
  expect(records()).toBe(1)
  ann.client.ask(new MSG_CAMP.CS_CampLogOneDel())
  expect(records()).toBe(1)
  vet.client.ask(new MSG_CAMP.CS_CampLogDel(data.rec_id))
  expect(records()).toBe(0)
  expect(ann.client.ask(new MSG_CAMP.CS_CampLogRec(data.rec_id)).code).not.toBe(0)
})

test('a neighbour comes for a safe while its holder sleeps', () => {
  // A fixed random value makes the neighbour's visit repeatable.
  const { server, clock } = testServer({ random: () => 0.3 })
  const { client, role } = enter(server, 'ann')
  const owner = enter(server, 'bob')
  take(client, owner.client.pid, lineup(role))
  client.leave()
  clock.time += 5 * HOUR
  const again = enter(server, 'ann')
  const { data } = again.client.ask<MSG_CAMP.SC_CampLogInfo>(new MSG_CAMP.CS_CampLogInfo())
  expect(data).toHaveLength(1)
  // The entry bears the time at which the raid fell in her absence, not the time of her return.
  expect(server.now - data[0].t).toBeGreaterThan(HOUR)
})

test('a safe whose holder stays away is free after a day, and what was in it comes by letter', () => {
  const { server, clock } = testServer()
  const ann = enter(server, 'ann')
  const vet = enter(server, 'veteran')
  const owner = enter(server, 'bob')
  safeOf(owner.role).cid = ORDINARY
  take(ann.client, owner.client.pid, lineup(ann.role))
  ann.client.leave()
  const raid = () => take(vet.client, owner.client.pid, lineup(vet.role)).code
  // One tick short of an hour and a day the safe is still hers, though it could have been emptied
  // long before.
  clock.time += HOUR + DAY - 1
  expect(raid()).toBe(Code.AlreadyClaimed)
  clock.time += HOUR + 1
  expect(raid()).toBe(0)
  const again = enter(server, 'ann')
  expect(info(again.client)).toMatchObject({ camp_box: [], pet: [] })
  // Counts just the letters of this kind that bring something along.
  const letters = (mails: Mail[]) => mails.filter(({ cid, drop }) => cid === 9430300 && drop?.length)
  const { mail } = again.client.ask<{ mail: Mail[] }>(new CS_GET_ALL_MAIL())
  expect(letters(mail)).toHaveLength(1)
  // His page may have been open all the time.
  take(again.client, vet.client.pid, lineup(ann.role))
  clock.time += HOUR * 4 + DAY
  // This time she comes back by reconnecting instead of a login. The letter may be in the full
  // list or be pushed on its own, so both are searched; two are the earlier one and the new one.
  const { client } = again.client.reconnect()
  const [{ mail: known }] = client.pushed<{ mail: Mail[] }>(msgID_GetAllMail)
  const news = client.pushed<{ mail: Mail }>(msgID_NewMailReceived).map(({ mail }) => mail)
  expect(letters([...known, ...news])).toHaveLength(2)
})
