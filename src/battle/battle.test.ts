/*
 * Plays battles on a test screen and checks what comes out of them: results, messages, the stage
 * reached and what is left over. Each test opens its screen through `begin` and lets the shared
 * run pass frames until something has happened; the hook after each test closes that screen. A
 * battle may be replaced while its screen stays, so tests that compare battles take hold of the
 * old one first.
 */
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { app, tables } from '@/core/app'
import { director } from '@/engine/director'
import type { EventTarget } from '@/engine/events'
import { screen } from '@/engine/screen'
import { Attribute } from '@/player/attributes'
import {
  type CS_ClickCount,
  CS_KillMonster,
  MsgId_ClickCount,
  MsgId_KillMonster,
} from '@/player/mainLine/messages'
import { ScreenEvent } from '@/ui/uiGroup'
import { UIID } from '@/ui/uiid'
import { TestRun } from '../../testing/battle/run'
import { samplePartner, TestScreen } from '../../testing/battle/screen'
import { set_battle_pause } from './pause'
import { seeded } from './rules/random'
import { LOST, WON } from './rules/round'
import { BATTLE_ROUND_START, unitEvent } from './rules/terms'

const FIRST_STAGE = 6100000
const squad = (level: number, size = 5) =>
  [3520001, 3520009, 3520102, 3520205, 3520310].slice(0, size).map((cid, i) => samplePartner(cid, i, level))

let run: TestRun
let home: TestScreen
beforeAll(() => {
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
  run = new TestRun()
})
afterEach(async () => {
  // The run is shared by all tests, so the closed screen gets two more frames before the next test
  // begins.
  home.close()
  await run.frames(2)
})

const begin = (options: ConstructorParameters<typeof TestScreen>[0]) => {
  // The options come after the seed, so a test could bring its own source of random numbers.
  home = new TestScreen({ random: seeded(1), ...options })
  return home
}
/**
 * Counts the listeners of a source over all its events. It reads a field that the type does not
 * offer, so the cast must follow if that field changes its name or shape.
 */
const heard = (source: EventTarget) => {
  const { listeners } = source as unknown as { listeners: Map<string, unknown[]> }
  return [...listeners.values()].reduce((sum, list) => sum + list.length, 0)
}
const sent = (mi: number) => home.sent.filter(message => message.mi === mi)

test('without partners the drone wins, and every wave tells of its shots', async () => {
  begin({ droneLevel: 100 })
  const rounds = vi.fn()
  home.battle!.node.on(BATTLE_ROUND_START, rounds)
  home.tap()
  let aimed = 0
  await run.until(() => {
    const { drone, team2 } = home.battle!
    // Counted before the tap, since a shot can change both conditions.
    if ([...team2.values()].some(monster => !monster.isDeath) && drone.isReady) aimed++
    home.tap()
    return home.results.length
  })
  const { groupId } = tables.main_dup.get(FIRST_STAGE)!
  const reports = sent(MsgId_ClickCount) as CS_ClickCount[]
  const told = reports.reduce((sum, { num }) => sum + num, 0)
  // One report for each wave, as `groupId` has an entry per wave.
  expect(reports).toHaveLength(groupId.length)
  // Not an exact match: in a burst the drone also shoots without taps, so more shots may be told
  // than were counted here.
  expect(told).toBeGreaterThanOrEqual(aimed)
  expect([home.results, sent(MsgId_KillMonster)]).toEqual([[WON], [new CS_KillMonster(FIRST_STAGE)]])
  // The drone fights outside the rounds, so without partners none begins.
  expect(rounds).not.toHaveBeenCalled()
})

test('ten taps start a burst of ten real seconds; more taps only make it last', async () => {
  begin({ droneLevel: 1, stage: FIRST_STAGE + 100 })
  const { drone } = home.battle!
  await run.until(() => drone.isReady)
  for (let i = 0; i < 10; i++) home.tap()
  expect([drone.clickCount, drone.energyMaxProgress.node.active]).toEqual([10, true])
  await run.seconds(4)
  expect(home.mainLine.energyElapseTime).toBeCloseTo(4, 1)
  // A tap during the burst takes one second off the time elapsed: 4 - 1 = 3, which leaves seven of
  // the ten seconds.
  home.tap()
  expect(home.mainLine.energyElapseTime).toBeCloseTo(3, 1)
  const shots = drone.clickCount
  await run.until(() => home.mainLine.energyClickCount === 0)
  // Seven shots a second for seven seconds, as near as frames allow.
  expect(Math.abs(drone.clickCount - shots - 49)).toBeLessThan(7)
  expect(drone.energyMaxProgress.node.active).toBe(false)
})

test('the squad clears stage after stage, loses one and begins it anew', async () => {
  begin({ partners: squad(60) })
  await run.until(() => home.results.length === 2)
  // The result is heard before the stage moves on. After two wins the stage is therefore only one
  // further, and the next wait is needed to see the second step.
  expect([home.results, home.mainLine.dup_cid]).toEqual([[WON, WON], FIRST_STAGE + 1])
  await run.until(() => home.mainLine.dup_cid === FIRST_STAGE + 2)
  const { battle } = home
  // With one health and no attack the partners soon fall, while the taps below keep the drone
  // shooting right up to the defeat.
  for (const partner of battle!.team1.values()) {
    partner.setAttrValue(Attribute.HP, 1)
    partner.setAttrValue(Attribute.ATTACK, 0)
  }
  await run.until(() => {
    home.tap()
    return home.results.length === 3
  })
  // Shots after the defeat are told, too.
  expect(battle!.drone.clickCount).toBe(0)
  // A defeat leaves the stage where it was and sends no third kill message.
  expect([home.results[2], home.mainLine.dup_cid, sent(MsgId_KillMonster).length]).toEqual([
    LOST,
    FIRST_STAGE + 2,
    2,
  ])
  expect([battle!.isValid, home.battle!.isValid]).toEqual([false, true])

  // A battle that is released tells nothing more.
  home.battle!.release()
  const messages = home.sent.length
  await run.seconds(60)
  expect([home.sent.length, home.results.length]).toEqual([messages, 3])
})

test('what fails to load holds nobody up', async () => {
  const models = tables.model_stencil.getDataMap()
  const effects = tables.effect_stencil.getDataMap()
  // Each entry keeps the row, the field and its old value, because the tables are shared with the
  // other tests and have to be restored.
  const broken = [models.get(7000001)!, models.get(7001000)!].map(row => [row, 'model', row.model] as const)
  const lost = [...effects.values()].slice(0, 4).map(row => [row, 'name', row.name] as const)
  for (const [row, field] of [...broken, ...lost]) Object.assign(row, { [field]: 'nobody' })
  begin({ partners: squad(60) })
  await run.until(() => home.results.length)
  // Restored before the expectation, which would skip this step if it threw.
  for (const [row, field, value] of [...broken, ...lost]) Object.assign(row, { [field]: value })
  expect(home.results).toEqual([WON])
})

test('a round in which nobody can act passes, and the guide and the pause hold the fight', async () => {
  begin({ partners: squad(60, 2) })
  const { battle } = home
  const rounds = vi.fn()
  battle!.node.on(BATTLE_ROUND_START, rounds)
  await run.until(() => battle!.drone.isReady)
  set_battle_pause(true)
  await run.seconds(5)
  expect(rounds.mock.calls).toEqual([[1]])
  // Team 1 is spread first, so the one who falls is a partner; the other partner and the monsters
  // remain in `units`.
  const [fallen, ...units] = [...battle!.team1.values(), ...battle!.team2.values()]
  // The order still counts him.
  fallen.hurt(null, 1e9, 0)
  // The values returned are needed later to take exactly these changes off again.
  const speeds = units.map(unit => unit.setTempAttibuteValue(Attribute.SPEED, -1000))
  set_battle_pause(false)
  // Whose turn it was in the first round still acts.
  await run.until(() => rounds.mock.calls.length === 2)
  // Listening starts with round 2, when the last turns of round 1 are over. The sixth call means
  // that rounds 2 to 5 have passed without an attack.
  const acted = vi.fn()
  for (const unit of units) unit.events.on(unitEvent.PLAYER_ATTACK, acted)
  await run.until(() => rounds.mock.calls.length === 6)
  expect(acted).not.toHaveBeenCalled()
  units.forEach((unit, i) => {
    unit.delTempAttibuteValue(speeds[i])
  })
  await run.until(() => home.results.length)
  expect(home.results).toEqual([WON])
})

test('a screen that closes starts the stage anew only for another line-up', async () => {
  begin({ partners: squad(10) })
  const { battle } = home
  const close = () => app.ui.emit(ScreenEvent.ON_CLOSE, 'Box', UIID.PARTNER)
  // A higher level alone does not make another line-up, so the same battle goes on; one partner
  // fewer does.
  home.partners[0].lv++
  close()
  expect(home.battle).toBe(battle)
  home.partners.pop()
  close()
  expect(home.battle).not.toBe(battle)
})

test('the vehicle helps in the rounds of its slots, anew in each wave', async () => {
  const [airbags, horn] = [2, 5].map(group => ({ group, lv: 1 }))
  const partners = squad(60, 2)
  // They hit so softly that the fight goes on.
  for (const { att } of partners) att.find(({ key }) => key === Attribute.ATTACK)!.val = 1
  begin({ partners, car: { id: 1, cid: 3600001 }, assists: [airbags, null, horn] })
  const { node, mcvController: bus, team1, team2 } = home.battle!
  // Round numbers and skill ids go into one list, so that its order shows in which round each
  // skill was used.
  const told: unknown[] = []
  node.on(BATTLE_ROUND_START, (round: number) => told.push(round))
  bus!.events.on(unitEvent.PLAYER_ATTACK, () => told.push(bus!.nextSkill!.config.id))
  await run.until(() => told.includes(2))
  // At the start of round 2 slot 2 is due, slots 3 and 4 follow after one and two rounds, and slot
  // 1, used in round 1, has three to wait, until round 5.
  expect([1, 2, 3, 4].map(slot => bus!.waitOf(slot))).toEqual([3, 0, 1, 2])
  expect([...team1.values()].every(unit => unit.shieldVal > 0)).toBe(true)
  await run.until(() => told.includes(6))
  const [shield, cheer] = [4379020, 4379080]
  // The four slots take turns: slot 1 in rounds 1 and 5, slot 3 in round 3, while the empty ones
  // add nothing. `splice(0)` also empties the list, so the next wave is recorded by itself.
  expect(told.splice(0)).toEqual([1, shield, 2, 3, cheer, 4, 5, shield, 6])
  // Killing all monsters brings on the next wave, in which both the rounds and the slots start
  // from 1 again.
  for (const monster of team2.values()) monster.hurt(null, 1e9, 0)
  await run.until(() => told.includes(2))
  expect(told).toEqual([1, shield, 2])

  const { battle } = home
  // The same skill in another slot counts as a change, so closing the vehicle's screen replaces
  // the battle.
  home.vehicle.arrangeSkills[0].pos = 2
  app.ui.emit(ScreenEvent.ON_CLOSE, 'Box', UIID.BaseVehicleView)
  expect(home.battle).not.toBe(battle)
})

test('hours of battle leave nothing behind', async () => {
  begin({ partners: squad(40), droneLevel: 20 })
  // Releases the battle, lets three seconds pass, then counts the nodes in the scene and the
  // listeners on what outlives a battle. Anything left behind raises one of these numbers.
  const census = async () => {
    home.battle!.release()
    await run.seconds(3)
    const sources = [director, app.gameEvent, app.ui, home.drone, home.mainLine]
    return [[...screen.scene.walk()].length, ...sources.map(heard)]
  }
  const before = await census()
  // The first census has released the battle, so a new one must begin; the second census releases
  // that in turn, and both count in the same state.
  home.reload()
  // 3000 frames with a tap in 1000 of them, so shots are covered as well as the squad's own
  // fighting.
  for (let i = 0; i < 5 * 60 * 10; i++) {
    await run.frames(1, 100)
    if (i % 3 === 0) home.tap()
  }
  expect(await census()).toEqual(before)
})
