import { expect, test } from 'vitest'
import { HOUR, MINUTE } from '@/core/dates'
import { newPlayer, type Player } from '../../../testing/player'

/** The curtain has risen. */
async function atHome() {
  const player = await newPlayer()
  await player.seconds(2)
  return player
}
const cash = (player: Player) => player.app.datamodel.Get('Player').playerData.mny

test('idle loot is paid once and gathers no longer than its limit', async () => {
  const player = await atHome()
  const profit = player.app.datamodel.Get('Profit')
  const before = cash(player)
  profit.profitInfo!.t -= 9 * HOUR
  expect(profit.GetProfitTime()).toBe(4 * HOUR)

  await player.command('setOffline', '2')
  await player.open('PROFIT_BOX')
  const [waiting] = profit.profitInfo!.drop
  expect(player.shown('GoodItem')).toBe(true)
  await player.tap('claim')
  expect([cash(player), profit.profitInfo!.drop]).toEqual([before + waiting.val, []])
  // Closed while the loot still flies: it is shown all the same.
  player.app.ui.Close('Box')
  await player.seconds(0.5)
  expect(player.app.ui.IsOpen('RewardBox', player.client.UIID.REWARD_BOX)).toBe(true)
})

test('clips make the idle time longer, a limited number of times', async () => {
  const player = await atHome()
  const profit = player.app.datamodel.Get('Profit')
  await player.open('PROFIT_BOX')
  await player.tap('moreTime')
  expect([player.text('Before'), player.text('After')]).toEqual(['4h 0m', '4h 30m'])
  for (let i = 0; i < 5; i++) await player.tap('shareBtn')
  expect(profit.profitInfo!.max).toBe(4 * HOUR + 4 * 30 * MINUTE)
  expect([player.text('Before'), player.text('After')]).toEqual(['6h 0m', '6h 0m'])
})

test('the squad goes on while the player is away', async () => {
  const before = await newPlayer({ as: 'veteran' })
  await before.command('dup', '6100100')
  await before.command('setOffline', '1')
  const player = await newPlayer({ as: 'veteran', world: before.world })
  await player.until('what the squad did', () => player.shown('dupNumLable'))
  await player.seconds(2)
  const stages = player.text('endDupTitle').replace(/\D/g, '')
  expect([player.text('startDupTitle'), Number(stages)]).toEqual(['Stage 101', 101 + 40])
  expect(player.text('dupNumLable')).toContain('40')
})
