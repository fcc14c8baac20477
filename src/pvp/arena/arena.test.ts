/*
 * Plays one long day through the arena across servers and then the local one, tapping what a
 * player would tap. The steps build on each other: refreshes, tickets, the skip setting and the
 * clock carry over from one to the next, so moving a step changes what later ones find. Where an
 * answer takes time, the test waits for a model value or a node to change before it goes on.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

test('a day in both arenas', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app } = player
  const arena = app.datamodel.Get('Arena')
  await player.open('ArenaHallView')
  await player.until('the group', () => arena.HasGroup)
  await player.tap('chanllengBtn')
  await player.until('the challengers', () => player.shown('rival1'))
  await player.tap('refreshBtn')
  await player.frames(3)
  // One refresh has been spent, so the day began with three free ones.
  expect(arena.FreeTime).toBe(2)
  // Whoever taps on pays nothing before he has seen that it costs gold now.
  for (let i = 0; i < 3; i++) await player.tap('refreshBtn')
  // Two were left for three taps: the third must neither go below zero nor count as a paid one.
  expect(arena.FreeTime).toBe(0)
  expect(arena.ItemTime).toBe(0)
  // Whoever has outgrown them gets others when he tries.
  const rival = () => player.text('rival1/playerName')
  const weak = rival()
  await player.command('superMan')
  await player.tap('rival1/fight')
  // The list has to be shown before its name is compared, and a changed name proves that other
  // rivals came.
  await player.until('better ones', () => player.shown('rival1') && rival() !== weak)
  await player.tap('skipBattle')
  await player.tap('rival1/fight')
  await player.until('the result', () => player.shown('confirm'))
  await player.seconds(0.6)
  await player.tap('confirm')
  await player.until('the score', () => arena.FightFreeTime === 2)

  await player.tap('log')
  await player.until('the fight', () => player.shown('statistics'))
  await player.tap('statistics')
  await player.until('the numbers', () => player.shown('battleStatisticBox'))
  await player.seconds(0.5)
  await player.tap('closeStatistic')
  await player.seconds(0.5)
  await player.tap('close')

  // He leaves before the answer, and sees the fight all the same unless he skips them.
  const leave = async () => {
    await player.until('the challengers', () => player.shown('rival1'))
    // Holds the answer back until the box is closed, so the result arrives when the screen that
    // asked for it is gone.
    const answer = player.holdAnswers()
    await player.tap('rival1/fight')
    app.ui.Close('Box')
    await answer()
  }
  await player.tap('chanllengBtn')
  await leave()
  // Skipping was switched on above, so no battle opens.
  expect(app.ui.hasGroupOpen('Battle')).toBe(false)
  await player.open('ArenaHallView')
  await player.tap('chanllengBtn')
  // The second tap switches skipping off again, which is why the next fight opens and has to be
  // ended by skipFight.
  await player.tap('skipBattle')
  await leave()
  await player.skipFight()

  await player.open('ArenaLocalView')
  const local = app.datamodel.Get('ArenaLocal')
  await player.until('the neighbours', () => player.shown('rival6'))
  // How it ends is seen in the fight, not behind it.
  const score = player.text('myNode/score')
  await player.tap('rival1/fight')
  // The model already knows the result here, while the label must keep the old score until the
  // fight is over.
  await player.until('the news', () => local.FreeChanllengeTime === 0)
  expect(player.text('myNode/score')).toBe(score)
  await player.skipFight()
  expect(player.text('myNode/score')).not.toBe(score)

  const tips: string[] = []
  app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  const { Skeleton } = await import('@/engine/skeleton/skeleton')
  const movement = () => player.find('rival1/figure').getComponentInChildren(Skeleton)!.current
  const before = movement()
  await player.command('setProp', 'local_arena_times', 0)
  // toBe compares identity: a change in tickets must not start the figure's movement anew.
  expect(movement()).toBe(before)
  await player.tap('rival1/fight')
  // The button is grey without tickets but still takes the tap, to say what is lacking.
  expect(tips).toEqual(['Local Ticket: not enough'])
  const isGrey = (name: string) => player.find(name).getComponent(player.client.Sprite)!.gray
  expect([isGrey('rival1/fight'), isGrey('refreshBtn')]).toEqual([true, false])

  await player.tap('ranking')
  await player.until('the best', () => player.shown('top1'))
  app.ui.Close('Box')
  // The last fights of the day count until eleven in the evening.
  await player.command('setProp', 'local_arena_times', 1)
  // Ten seconds before eleven, so the wait below crosses the limit while the screen is open.
  player.world.clock.time = new Date(player.world.clock.time).setHours(22, 59, 50)
  await player.open('ArenaLocalView')
  expect([player.shown('top1'), isGrey('rival1/fight')]).toEqual([false, false])
  await player.seconds(10)
  // There is still a ticket, so it is the hour that greys the fight, and now the refresh as well.
  expect([isGrey('rival1/fight'), isGrey('refreshBtn')]).toEqual([true, true])
})
