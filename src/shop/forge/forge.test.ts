/*
 * Plays the forge page the way a player does, with taps and waits. The first test makes relics
 * from a known stock of tickets and claims a reward for points; the second taps three spots and
 * looks whether the page is still there.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

const LUXURY = 2001013

test('the furnace takes as many tickets as the player chooses, one meal at a time, and points are worth a ticket', async () => {
  const player = await newPlayer()
  const { role } = player
  // Takes out the tickets a new player may have, so that there are exactly 15 after the next line.
  role.bag.pay([LUXURY, role.bag.count(LUXURY)])
  role.bag.add(LUXURY, 15)
  role.info.holy_score = 13
  role.tell()
  await player.open('MakeHoly')
  expect(player.text('rewardProg')).toBe('13/20')
  await player.tap('makeLuxuryBtn')
  await player.until('the question how many', () => player.shown('useBox'))
  await player.seconds(0.5)
  await player.tap('use')
  await player.seconds(0.5)
  // Tapped while the furnace works, these must do nothing. The 5 tickets left of 15 show that one
  // batch of 10 was paid and no more.
  for (const button of ['makeLuxuryBtn', 'makeCommonBtn', 'closeBtn']) await player.tap(button)
  expect(role.bag.count(LUXURY)).toBe(5)
  await player.until('the relics', () => player.shown('closeTips'))
  await player.seconds(1)
  player.app.ui.Close('RewardBox')
  await player.seconds(0.5)
  expect(player.text('rewardProg')).toBe('23/20')
  await player.tap('scoreRewardBtn')
  await player.seconds(1)
  // The reward costs 20 of the 23 points, which leaves 3, and its prize raises the tickets from 5
  // to 6.
  expect([role.bag.count(LUXURY), role.info.holy_score]).toEqual([6, 3])
})

test('a tap on the furnace or the museum keeps the forge open, one on the bare wall leaves it', async () => {
  const player = await newPlayer()
  await player.open('MakeHoly')
  const tapAt = async (x: number, y: number) => {
    player.client.touchStart(0, { x, y })
    player.client.touchEnd(0, { x, y })
    await player.seconds(0.3)
    return player.shown('furnace')
  }
  // The bare wall has to be last, since that tap closes the page the other two need.
  const [mouth, relic, bricks] = [await tapAt(360, 420), await tapAt(360, 1100), await tapAt(30, 800)]
  expect([mouth, relic, bricks]).toEqual([true, true, false])
})
