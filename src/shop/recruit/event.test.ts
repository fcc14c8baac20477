/*
 * Plays the event pages against a simulated server, whose clock, bag and gold the tests set
 * directly. The first test guards the order of wish, draw and rewards, the second the change
 * between gold, tickets and free draws, the third the shop's handling of a costume already owned.
 */
import { expect, test } from 'vitest'
import { DAY } from '@/core/dates'
import { middle } from '../../../testing/look'
import { newPlayer } from '../../../testing/player'
import { CS_RECRUIT, CS_WISHING_PARTNER, RecruitType } from './messages'

const TICKET = 2001052
const WITCH = 1690009

test('at the event nobody is drawn without a wish; then the mouth takes one ticket at a time', async () => {
  const player = await newPlayer()
  const { role } = player
  player.world.clock.time += 15 * DAY
  await player.seconds(5)
  // Twenty tickets pay for two draws of ten, so a count of 10 at the end proves that the second
  // did not happen for want of a touch lock and not for want of tickets.
  role.bag.add(TICKET, 20)
  role.tell()
  await player.open('HalloweenView')
  await player.tap('choose')
  await player.seconds(0.5)
  // Nobody is selected yet, so confirming only warns and the picker stays; the button `choose`
  // remains hidden.
  await player.tap('confirm')
  expect(player.shown('choose')).toBe(false)
  await player.tapRow('heroList', 1)
  await player.tap('confirm')
  await player.seconds(0.5)
  expect(player.app.datamodel.Get('Recruit').GetWishCid(1000)).toBe(1001)
  // The place is noted before the tap, as the button is hidden during the draw and the touches
  // below must land where it was.
  const { x, y } = middle(player.find('tenButton'))
  await player.tap('tenButton')
  await player.seconds(0.5)
  expect(player.shown('tenButton')).toBe(false)
  await player.until('who came', () => player.shown('closeTips') || player.shown('confirm'))
  expect(role.bag.count(TICKET)).toBe(10)

  // Where the loot is tapped away, ten more would be drawn.
  await player.tap('confirm')
  await player.until('the loot', () => player.shown('recruitAgain'))
  await player.seconds(1)
  // Two quick touches, the first of which may close the loot while the second falls on whatever
  // lies beneath.
  for (let i = 0; i < 2; i++) {
    player.client.touchStart(0, { x, y: y + 30 })
    player.client.touchEnd(0, { x, y: y + 30 })
    await player.seconds(0.35)
  }
  await player.seconds(3)
  expect([player.shown('tenButton'), role.bag.count(TICKET)]).toEqual([true, 10])
})

test('gold pays again where it paid before, and a price goes when its draw becomes free', async () => {
  const player = await newPlayer()
  const { role, world } = player
  const { RT_HERO_CHALLENGE } = RecruitType
  await player.ask(new CS_WISHING_PARTNER(RT_HERO_CHALLENGE, 2000))
  await player.ask(new CS_RECRUIT(RT_HERO_CHALLENGE, 1))
  // The draw above used up the free one. The clock stops ten seconds before a day has passed; 5
  // seconds later the price still stands, and 8 more make the draw free.
  world.clock.time += DAY - 10_000
  await player.seconds(5)
  role.info.tre = 7000
  role.tell()
  await player.open('ActivityHeroChallengeView')
  expect(player.text('recruitOnceCost')).toBe('350')
  await player.seconds(8)
  expect(player.shown('recruitOnceCost')).toBe(false)

  await player.tap('skipToggle')
  await player.tap('tenButton')
  // Ten draws cost 3000 gold here: 7000 becomes 4000, then 1000. The last tap on `recruitAgain`
  // cannot be paid, so 1000 remains.
  for (const gold of [4000, 1000]) {
    await player.until('what was drawn', () => player.shown('recruitAgain') || player.shown('closeTips'))
    expect(role.info.tre).toBe(gold)
    await player.tap('recruitAgain')
  }
  await player.seconds(1)
  expect(role.info.tre).toBe(1000)
})

test('nobody pays for a costume that he has', async () => {
  const player = await newPlayer()
  player.world.clock.time += 15 * DAY
  await player.seconds(5)
  player.role.bag.add(WITCH, 1)
  player.role.tell()
  await player.open('HalloweenView')
  await player.tap('page3')
  expect(player.text('purchaseBtn')).toBe('Owned')
  await player.tap('purchaseBtn')
  await player.seconds(0.5)
  expect(player.role.bag.count(WITCH)).toBe(1)
})
