import { expect, test } from 'vitest'
import { DAY } from '@/core/dates'
import { newPlayer } from '../../../testing/player'

const TICKET = 2001052
const WITCH = 1690009

test('at the event nobody is drawn without a wish; then the mouth takes one ticket at a time', async () => {
  const player = await newPlayer()
  const { role } = player
  player.world.clock.time += 15 * DAY
  await player.seconds(5)
  role.bag.add(TICKET, 20)
  role.tell()
  await player.open('HalloweenView')
  await player.tap('choose')
  await player.seconds(0.5)
  await player.tap('confirm')
  expect(player.shown('choose')).toBe(false)
  await player.tapRow('heroList', 1)
  await player.tap('confirm')
  await player.seconds(0.5)
  expect(player.app.datamodel.Get('Recruit').GetWishCid(1000)).toBe(1001)
  await player.tap('tenButton')
  await player.seconds(0.5)
  expect(player.shown('tenButton')).toBe(false)
  await player.until('who came', () => player.shown('closeTips') || player.shown('confirm'))
  expect(role.bag.count(TICKET)).toBe(10)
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
