/*
 * Plays through the life of one relic by tapping the real screens: too few copies, a star-up,
 * wearing it, handing it to a second partner, and the red dots in the bag. The steps build on each
 * other, so changing an amount early on shifts the counts expected later.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'
import { HolyPageType } from './pageType'

const TEDDY = 1510000
/** Copies that another star of the teddy takes besides itself. */
const PRICE = 6

test('a relic of the bag gains a star once, then it is worn by one partner at a time', async () => {
  const player = await newPlayer()
  await player.seconds(2)
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  const [one, two] = player.app.datamodel.Get('Partner').GetPartnersInFormation()
  const count = (relic: number) => player.app.datamodel.Get('Bag').GetGoodsNum(relic, 3)
  await player.command('addItem', TEDDY, PRICE)
  await player.open('Holy', 'Box', HolyPageType.PT_WEAR_STARUP, null, TEDDY)
  await player.tap('btnStarUp')
  // Six copies fall short because a relic of the bag is used up as well, which makes the price 6 +
  // 1 = 7.
  expect(tips).toEqual(['One-eyed Teddy: not enough'])

  await player.command('addItem', TEDDY, 1)
  await player.tap('btnStarUp')
  await player.until('the price', () => player.shown('upStarBtn'))
  await player.tap('upStarBtn')
  await player.seconds(1)
  // All seven copies are gone and one relic of the next star has come.
  expect([count(TEDDY), count(TEDDY + 1), player.shown('closeTips')]).toEqual([0, 1, true])
  await player.tap('close')
  expect(player.text('StarUpCost')).toBe('0/10')

  player.app.ui.Close('Box')
  await player.open('Holy', 'Box', HolyPageType.PT_BAG, one)
  await player.tapRow('holyList', 0)
  // Partner one doesn't wear this relic yet, so no star-up is offered.
  expect(player.shown('btnStarUp')).toBe(false)
  await player.tap('btnSwearRemove')
  // Wearing takes the relic out of the bag, so its count drops to 0.
  expect([one.holy, count(TEDDY + 1), player.shown('btnSwearRemove')]).toEqual([TEDDY + 1, 0, false])
  await player.open('Holy', 'Box', HolyPageType.PT_BAG, two)
  await player.tapRow('holyList', 0)
  await player.tap('btnSwearRemove')
  expect([one.holy, two.holy]).toEqual([0, TEDDY + 1])

  // Copies of the first star count for the others in the bag too.
  const calls = () => [0, 1].map(star => player.app.reddot.getValue(`Bag/Holy/Holy${TEDDY + star}`))
  await player.command('addItem', TEDDY + 1, 1)
  // One relic of the second star can't pay for itself, as its price is ten copies of the first
  // star.
  expect(calls()).toEqual([0, 0])
  await player.command('addItem', TEDDY, 11)
  // Eleven copies cover either price, 7 or 10. Each relic is judged by itself, so both call
  // although 17 would be needed together.
  expect(calls()).toEqual([1, 1])
})
