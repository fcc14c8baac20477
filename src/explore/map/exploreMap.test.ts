/*
 * Checks exploration from both ends. Some tests drive the game server by messages alone, with
 * `Wanderer` numbering and repeating them and `play` taking one point through its events; one only
 * compares config tables. The last two run a whole player, tap the page and read what it shows,
 * with the model as witness of what the server answered. `Wanderer` and `play` carry expectations
 * of their own, so a test that uses them can also fail inside them.
 */
import { expect, test } from 'vitest'
import { tables } from '@/core/app'
import { DAY, HOUR, MINUTE } from '@/core/dates'
import { CS_GM_COMMAND } from '@/net/gmMessages'
import type { SC_Base } from '@/net/messages'
import type { GameServer } from '../../../server/game/gameServer'
import { Code } from '../../../server/game/refusal'
import { newPlayer } from '../../../testing/player'
import { TestClient, testServer } from '../../../testing/server'
import * as MSG_EXPLORE from './messages'
import { mostRevivals } from './rules'

const { CS_ExploreMapInfo, CS_EnterExplorePoint, CS_FinishExplorePoint, CS_OpenCloud } = MSG_EXPLORE

/** On a bad line he loses it before every answer, and asks again on the next one. */
class Wanderer {
  isLineBad = true
  private client: TestClient
  private seq = 0

  constructor(server: GameServer) {
    this.client = new TestClient(server)
    this.login()
  }

  login() {
    this.client.login('veteran')
    // The count starts again with each login, so the first request after it has number 1.
    this.seq = 0
  }

  ask<Reply = SC_Base>(request: { mi: number }) {
    // The same number goes out twice: `lost` is the answer that never arrived, `reply` the one to
    // the repeat over a new connection. They must be equal, so a request that was carried out a
    // second time, say one that pays energy, would show here.
    const seq = ++this.seq
    const numbered = { ...request, seq, open: seq }
    const lost = this.client.ask<Reply>(numbered)
    if (!this.isLineBad) return lost
    this.client = this.client.reconnect().client
    const reply = this.client.ask<Reply>(numbered)
    expect(reply).toEqual(lost)
    return reply
  }
}

/** Plays one point to its end, answering as `choose` says. Gives false when its squad can't go on. */
function play(ann: Wanderer, pos: number, choose: () => number) {
  const ask = <Reply>(request: { mi: number }) => ann.ask<Reply & SC_Base>(request)
  const entered = ask<MSG_EXPLORE.SC_EnterExplorePoint>(new CS_EnterExplorePoint(pos))
  // A refused entry, for example when nobody can fight, ends the attempt; the caller tries the
  // point again in a later round.
  if (entered.code) return false
  // The limit turns a chain of events that runs in a circle into the error below.
  for (let step = 0; step < 20; step++) {
    const say = (answer: number) =>
      ask<MSG_EXPLORE.SC_FinishExplorePoint>(new CS_FinishExplorePoint(pos, answer))
    let reply = say(choose())
    // Some talks have only one answer.
    if (reply.code) reply = say(0)
    if (reply.code) return false
    // A fight and a reward must not share an answer: the model looks at `drop` first and would
    // then pass over the fight.
    if (reply.bd) expect(reply.drop).toBeUndefined()
    if (reply.bd?.rc) return false
    // With `stat` set a boss stands in the way. It has to enter the fight with the health
    // announced here, both current and full, since the page shows `hp/hp` from this update.
    if (reply.elite_update?.stat) {
      const { boss, hp } = reply.elite_update
      const fight = ask<MSG_EXPLORE.SC_EliteChallageBoss>(new MSG_EXPLORE.CS_EliteChallageBoss(pos))
      // Without a squad there is none.
      if (fight.bd) expect(fight.bd.bd.cs.find(({ cid }) => cid === boss)).toMatchObject({ ch: hp, hm: hp })
      return fight.bd?.rc === 0
    }
    // 0 means that no event is left at the point.
    if (reply.curr_event === 0) return true
  }
  throw new Error(`point ${pos} never ends`)
}

test('every mission is played to its end, whatever one answers and however often the line breaks', () => {
  const { server, clock } = testServer({ random: Math.random })
  const ann = new Wanderer(server)
  const info = () => ann.ask<MSG_EXPLORE.SC_ExploreMapInfo>(new CS_ExploreMapInfo())
  const { mainEvents } = tables.dup_explorer.get(10002)!
  let wounds = 0
  const sleep = () => {
    clock.time += DAY
    ann.login()
  }
  // The first mission comes once more at the end, to check that the sequence starts over. The
  // index also picks the answers: 0 in even rounds, 1 in odd ones.
  for (const [i, mission] of [...mainEvents, mainEvents[0]].entries()) {
    expect(info()).toMatchObject({ main: mission, stat: 0, open: [100], cloud: [108, 109, 110], finish: 0 })
    ann.ask(new MSG_EXPLORE.CS_StartExplore())
    // A round tries the points it finds and then opens one cloud. `map` is read before the points
    // are played, so a finish reached during a round ends the loop only in the next one. A day
    // passes only when there was no cloud to open and no point was played to its end.
    for (let days = 0; ; ) {
      const map = info()
      const points = map.info.filter(({ pos }) => play(ann, pos, () => i % 2))
      wounds += info().pet.filter(({ hp, mhp }) => hp < mhp).length
      if (map.finish) break
      // Asked anew, because the points just played may have brought clouds.
      const [cloud] = info().cloud
      if (cloud !== undefined) expect(ann.ask(new CS_OpenCloud(cloud)).code).toBe(0)
      else if (!points.length) {
        sleep()
        if (++days > 30) throw new Error(`mission ${mission} never ends`)
      }
    }
    const { done, info: points } = info()
    // An event counts as met when it is done, or when its point lies on the map, even unplayed.
    const met = [...done, ...points.map(({ event }) => event.init_event)]
    const waiting = tables.dup_explorer_main.get(mission)!.searchEvents.map(([event]) => event)
    expect(waiting.filter(event => !met.includes(event))).toEqual([])
    expect(ann.ask(new MSG_EXPLORE.CS_FinishMainMission()).code).toBe(0)
    expect(ann.ask(new MSG_EXPLORE.CS_FinishMainMission()).code).not.toBe(0)
    expect(info()).toMatchObject({ main: mission, dup_reward: 1 })
    // The clock ran ahead until the first was paid.
    if (!i) clock.setBack(30 * DAY)
    sleep()
    // The line is bad in round 0, and !0 keeps it bad for round 1; !1 then mends it for the rest.
    // So both ways of answering are played over a bad line.
    ann.isLineBad = !i
  }
  // Makes sure that the rounds held real fights: somebody must have come out hurt.
  expect(wounds).toBeGreaterThan(0)
})

test('whoever is provoked is among those who fight', () => {
  const events = tables.dup_explorer_event
  // Turned round, from model to monster id, as a talk names its speaker only by the model.
  const monsters = new Map(tables.monster_stencil.getDataList().map(({ id, model }) => [model, id]))
  const absent = events.getDataList().flatMap(({ eventType, eventData, nextEvents }) => {
    const speaker = eventType === 2 && monsters.get(tables.talk_stencil.get(eventData)!.spine.model)
    const fights = nextEvents.flatMap(id => events.find(id) ?? []).filter(next => next.eventType === 1)
    // Where a talk shows no known monster, `speaker` is false or undefined and its fights are
    // passed over. The rest are collected, so a failure prints the rows at fault.
    return fights.filter(
      fight => speaker && !tables.duplication_stencil.get(fight.eventData)!.guards.includes(speaker),
    )
  })
  expect(absent).toEqual([])
})

test('a fight costs nothing while nobody can fight', () => {
  const ann = new Wanderer(testServer().server)
  ann.isLineBad = false
  const info = () => ann.ask<MSG_EXPLORE.SC_ExploreMapInfo>(new CS_ExploreMapInfo())
  ann.ask(new MSG_EXPLORE.CS_StartExplore())
  for (let map = info(); map.cloud.length; map = info()) ann.ask(new CS_OpenCloud(map.cloud[0]))
  const { info: points, total_energy } = info()
  const fight = points.find(({ event }) => tables.dup_explorer_event.get(event.curr_event)!.eventType === 1)!
  const enter = () => ann.ask(new CS_EnterExplorePoint(fight.pos))
  ann.ask(new MSG_EXPLORE.CS_LineUpPet([]))
  // The array is filled from left to right, so the energy is read after the refused entry.
  expect([enter().code !== 0, info().total_energy]).toEqual([true, total_energy])
})

test('each help for the fallen costs more than the last, until there is none', () => {
  const { server } = testServer()
  const ann = new TestClient(server)
  ann.login('veteran')
  const { pet } = ann.ask<MSG_EXPLORE.SC_StartExpolore>(new MSG_EXPLORE.CS_StartExplore())
  const help = () => {
    ann.ask(new CS_GM_COMMAND(['dupExploreHp', '0']))
    return ann.ask(new MSG_EXPLORE.CS_RebornPet(pet[0].petId)).code
  }
  const left = Array.from({ length: mostRevivals() }, () => {
    help()
    return server.role(ann.pid)!.info.tre
  })
  // `left` holds what remains after each revival. left[0] - left[1] is the price of the second one
  // and left[1] - left[2] that of the third, so this needs `mostRevivals` to be at least 3.
  expect(left[0] - left[1]).toBeLessThan(left[1] - left[2])
  expect(help()).toBe(Code.NoMoreTries)
})

test('a newcomer to the map talks, wakes clouds and lines his companions up', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app } = player
  const model = app.datamodel.Get('ExploreMap')
  await player.open('EXPLORE_MAP')
  await player.until('the talk', () => player.shown('dialogueNode'))
  const skipTalk = async () => {
    await player.frames(3)
    await player.tap('talk')
    await player.frames(3)
    await player.tap('talk')
  }
  await skipTalk()
  await player.until('companions', () => model.exploreMapInfo!.pet.length === 3)
  for (let i = 0; i < 4; i++) {
    const [cloud] = model.exploreMapInfo!.cloud
    await player.tap(`cloud${cloud}/cloud`)
    await player.until('the tile', () => model.exploreMapInfo!.open.includes(cloud))
    // New points are placed 250 ms after the answer; the pause gives them time to come before the
    // next tap.
    await player.seconds(0.7)
  }
  const [point] = model.exploreMapInfo!.info
  expect(player.find('finger').worldPosition).toEqual(player.find(`point${point.pos}`).worldPosition)
  await player.tap('pet4')
  await player.tapRow('heroList', 0)
  await player.tap('leave')
  await player.until(
    'the line-up',
    () => model.exploreMapInfo!.pet.filter(({ pos }) => pos >= 0).length === 2,
  )
  // The price on a point goes once it is paid.
  const price = `point${point.pos}/energy`
  expect(player.text(price)).toBe('-5')
  await player.tap(`point${point.pos}/picture`)
  await player.until('somebody to talk to', () => player.shown('dialogueNode'))
  expect([player.shown(price), model.exploreMapInfo!.total_energy]).toEqual([false, 95])

  // The talk waits for him on this map, and on no other.
  await player.ask(new CS_ExploreMapInfo())
  expect(model.enterMapPoint?.pos).toBe(point.pos)
  const { server, clock } = player.world
  // The server drops its points, so the next answer no longer lists the one he entered.
  server.turn(() => Object.assign(player.role.record.parts.journey, { points: [] }))
  await player.ask(new CS_ExploreMapInfo())
  expect(model.enterMapPoint).toBeNull()

  // What he finds is shown to him wherever he is by then.
  const { info, cloud } = model.exploreMapInfo!
  // `info` and `cloud` are the model's own lists and change in place with each answer, so the loop
  // sees the new point and the next cloud.
  while (!info.length) await player.ask(new CS_OpenCloud(cloud[0]))
  app.ui.Close('Box')
  const [{ pos }] = info
  await player.ask(new CS_EnterExplorePoint(pos))
  for (let step = 0; step < 3; step++) await player.ask(new CS_FinishExplorePoint(pos, 0))
  expect(app.ui.hasGroupOpen('RewardBox')).toBe(true)

  // The map tells how he rests, whether or not he looks on.
  app.ui.Close('RewardBox')
  await player.open('EXPLORE_MAP')
  const strength = () => Number(player.text('energyLable'))
  const before = strength()
  // Five minutes bring back 1 strength, but the page learns of it only by the question it sends
  // once a minute.
  clock.time += 5 * MINUTE
  await player.until('a little strength', () => strength() === before + 1, 3)
  await player.lookAway(HOUR)
  await player.until('more', () => strength() > before + 1, 3)

  // The next mission begins with its talk, also on an open page.
  server.turn(() => Object.assign(player.role.record.parts.journey, { isPaid: true }))
  // The answer names another mission, which makes the open page lay its ground and begin the talk.
  await player.ask(new CS_ExploreMapInfo())
  await player.until('the next talk', () => player.shown('dialogueNode'), 3)
  await skipTalk()
  await player.tap(`cloud${model.exploreMapInfo!.cloud[0]}/cloud`)
  // The start tile and the one just opened.
  await player.until('a tile of the next map', () => model.exploreMapInfo!.open.length === 2, 3)
})

test.each(['at once', 'when he comes back'])(
  'whoever goes to the midnight kitchen while the line breaks still fights there, %s',
  async when => {
    const player = await newPlayer({ as: 'veteran' })
    const { app } = player
    const model = app.datamodel.Get('ExploreMap')
    await player.ask(new CS_ExploreMapInfo())
    await player.ask(new MSG_EXPLORE.CS_StartExplore())
    const kitchen = () => model.exploreMapInfo!.info.find(({ typ }) => typ === MSG_EXPLORE.ELITE)
    while (!kitchen()) await player.ask(new CS_OpenCloud(model.exploreMapInfo!.cloud[0]))
    const { pos } = kitchen()!
    const talk = () => player.ask(new CS_FinishExplorePoint(pos, 0))
    // In the second case the point is entered and its talk played before the page opens; in the
    // first both happen after the line is cut.
    if (when !== 'at once') {
      await player.ask(new CS_EnterExplorePoint(pos))
      await talk()
    }
    await player.open('EXPLORE_MAP')
    // Cut just before the tap, so the request to enter has to outlast the broken connection.
    app.net.node.closeSocket()
    await player.tap(`point${pos}/picture`)
    await player.until('its doors', () => player.shown('exploreLable'))
    await player.seconds(1)
    await (when === 'at once' ? talk() : player.tap('gotoBtn'))
    // The kitchen doesn't tell how its fight ends before that was seen.
    await player.until('the fight', () => player.shown('skip'))
    // The model may hold 50% by now; the page keeps the old figure until the fight is skipped.
    expect(player.text('exploreLable')).toBe('25%')
    await player.tap('skip')
    await player.until('what it brought', () => player.text('exploreLable') === '50%')
  },
)
