/*
 * Plays made-up battles on the screen of a test player and checks how they end, also when they are
 * skipped, resized, restarted or lack a model or background. watch opens a battle and returns at
 * once with an array that gets the close type later, so tests read it after the taps that end the
 * battle. The tests share one player, and with it what its role keeps, such as the battle speed.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { newPlayer, type Player } from '../../../testing/player'
import type { BattleResult } from '../battleResult'
import type { BattleUI, CloseType, ReplayOptions } from './battleUI'

const TOWER = 3
const GUILD = 4
const TEST = 5

let player: Player
afterEach(() => player.app.ui.Close('Battle'))

type RecordOptions = Parameters<typeof import('../../../testing/battle/sampleRecord').sampleRecord>[0]

/** Opens a made-up battle and notes how its screen was closed. */
async function watch(
  record: RecordOptions = {},
  options: ReplayOptions = {},
  group: 'Battle' | 'Box' = 'Battle',
) {
  // Made by the first call and then kept; the clean-up after each test needs it too.
  player ??= await newPlayer({ as: 'veteran' })
  // Only now the tables are there.
  const { sampleRecord } = await import('../../../testing/battle/sampleRecord')
  const result: BattleResult = sampleRecord(record)
  const closed: CloseType[] = []
  await player.open('BATTLE', group, result, (type: CloseType) => closed.push(type), options)
  const screen = player.app.ui.getGroup(group)!.Current!.view as BattleUI
  return { result, closed, screen }
}

test('a battle is played to its end at both speeds, and the units end as the record says', async () => {
  const speed = () => player.client.director.timeScale
  const { result, closed, screen } = await watch({}, { battleType: TOWER })
  const before = 1.2
  expect(speed()).toBe(before)
  await player.seconds(1)
  await player.tap('speed')
  expect(speed()).toBe(2)
  await player.until('the result', () => player.shown('winBox'), 300)
  const { survivorsFirst } = await import('./survivors')
  const standing = survivorsFirst(result.bd, 1).filter(({ stands }) => stands)
  // Both lists hold only the living of side 1. Their orders may differ, so the pids are sorted;
  // sorting them as text is enough, as both sides get the same order.
  const actors = [...screen.actionNodes.values()].filter(({ side, isDeath }) => side === 1 && !isDeath)
  expect(actors.map(({ pid }) => pid).sort()).toEqual(standing.map(({ unit }) => unit.pid).sort())
  await player.seconds(1)
  await player.tap('statistic')
  await player.seconds(1)
  expect(player.text('selfName')).toBe('Scrapheart')
  await player.tap('closeStatistic')
  await player.tap('next')
  // The next button closes with 1, while confirm gives 0 in the tests below. The time scale is
  // back at 1.2 although the role has chosen 2.
  expect([closed, speed()]).toEqual([[1], before])
  // The role keeps its speed.
  await watch()
  expect(speed()).toBe(2)
  // Taps once more because the role keeps its speed and the later tests play with the same role.
  await player.tap('speed')
})

test('a skip shows the result once, also in the last action', async () => {
  const { screen, closed } = await watch({ rounds: 1, winner: 2 })
  await player.until('the last round', () => screen.roundTitle.text === '1/20')
  await player.seconds(1.5)
  await player.tap('skip')
  // Long enough for the skipped action to run out, so a second box from its normal end would be
  // counted below.
  await player.seconds(20)
  expect(screen.results.node.children).toHaveLength(1)
  await player.tap('confirm')
  expect(closed).toEqual([0])
})

test('only who hurt a boss is praised for it', async () => {
  const words = []
  for (const share of [1, 0]) {
    const { result } = await watch({ rounds: 1, winner: 2 }, { battleType: GUILD })
    // The box sums the damage when it is made, so this has to happen before the skip. With 100 for
    // each unit the sum is above zero and brings praise; with 0 it brings the other text.
    for (const unit of result.bd.statistics[0].data) unit.damage = 100 * share
    await player.until('the fight', () => player.shown('skip'))
    await player.tap('skip')
    await player.until('the result', () => player.shown('confirm'))
    words.push(player.text('cry'))
    await player.seconds(1)
    await player.tap('confirm')
  }
  expect(words).toEqual(['Good hit!', 'No dent!'])
})

test('a figure that never comes holds nobody up, and a practice battle gives way to what was there', async () => {
  const { node } = player.app
  // Bound before the spy takes the method's place, so the mock can pass other paths on without
  // calling itself.
  const create = node.CreateNode.bind(node)
  const load = vi.spyOn(node, 'CreateNode')
  // For the jet the options are dropped and nothing is loaded, so whoever waits for it hears
  // neither success nor failure.
  load.mockImplementation((path, options) => (path === 'model/jet' ? 0 : create(path, options)))
  await player.open('BAG')
  const { closed } = await watch({ rounds: 2 }, { battleType: TEST }, 'Box')
  await player.until('the end', () => closed.length, 120)
  load.mockRestore()
  await player.frames(2)
  expect([closed, player.app.ui.IsOpen('Box', player.client.UIID.BAG)]).toEqual([[0], true])
})

test('a place that is missing holds no fight up', async () => {
  // The mocked handler swallows the error and counts it: the missing picture must be reported
  // once, and the first round must still come within 3 seconds.
  const report = vi.spyOn(player.client.director, 'onError').mockReturnValue()
  const { screen } = await watch({}, { background: 'Battle/texture/nowhere' })
  await player.until('the first round', () => screen.roundTitle.text === '1/20', 3)
  expect(report).toHaveBeenCalledOnce()
  report.mockRestore()
})

test('everybody stands on his place again when the window gets another size', async () => {
  const { screen } = await watch()
  await player.until('the first round', () => screen.roundTitle.text === '1/20')
  const { screen: window } = player.client
  const { width, height } = window
  // Rounded, so that tiny fractions left by scaling there and back don't count as another place.
  const places = () =>
    [...screen.actionNodes.values()].map(({ BornPoint: { x, y } }) => [x, y].map(Math.round))
  const before = places()
  // The height must differ from the one at the start, or the places would not move and the next
  // check would fail.
  window.resize(width, 1700)
  expect(places()).not.toEqual(before)
  window.resize(width, height)
  expect(places()).toEqual(before)
})

test('a restart in the middle ends it quietly', async () => {
  await watch()
  await player.seconds(4)
  player.app.restart()
  await player.seconds(1)
  expect(player.hasRestarted).toBe(true)
})
