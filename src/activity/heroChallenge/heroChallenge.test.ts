/*
 * Follows one player through the hero challenge: the boss page before and after its first answer,
 * a fight that leaves a record and coins, the exchange page, and the end of the event. The steps
 * build on each other, as the record and the coins come from the one fight.
 */
import { expect, test } from 'vitest'
import { DAY } from '@/core/dates'
import { CS_HeroChallengeInfo } from '@/explore/worldBoss/messages'
import { Code } from '../../../server/game/refusal'
import { newPlayer } from '../../../testing/player'

const HERO_COIN = 2001054
const BOSS = 40000

test('the hub of the hero challenge shows what runs; its boss pays for a record, and leaves with the event', async () => {
  const player = await newPlayer()
  const { role } = player
  const best = async () => {
    await player.open('ActivityHeroChallengeView')
    await player.tap('page3')
    await player.seconds(1)
    return player.text('MaxDamage')
  }
  // Holds the answers back until `come()` is called, so that the page can be seen while it still
  // knows nothing.
  const come = player.holdAnswers()
  await player.open('ActivityHeroChallengeView')
  await player.tap('page3')
  // Nobody knows yet what the boss can do.
  expect(player.shown('skills')).toBe(false)
  await come()
  expect(player.shown('skills')).toBe(true)
  expect(await best()).toContain('0')
  await player.tap('challenge')
  await player.until('the fight', () => player.shown('skip'))
  player.app.ui.Close('Battle')
  await player.seconds(1)
  const coins = role.bag.count(HERO_COIN)
  expect(coins).toBeGreaterThan(0)
  const record = player.text('MaxDamage')
  expect(record).not.toBe('Best damage: 0')
  await player.tap('page6')
  await player.seconds(0.5)
  expect(player.shown('exchangeCoin1')).toBe(true)
  expect(player.shown('challenge')).toBe(false)

  // A week later the server refuses the request and the open hub drops the tab by itself.
  player.world.clock.time += 7 * DAY
  await player.seconds(5)
  expect(await player.ask(new CS_HeroChallengeInfo(BOSS))).toBe(Code.EventOver)
  expect(player.shown('page3')).toBe(false)
})
