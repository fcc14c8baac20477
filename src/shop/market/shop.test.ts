/*
 * Plays the market and the cash machine through a test client and compares the screen with the
 * role that the server keeps. The tests share a player who starts with 1000 tre, and the sums they
 * expect are counted from there. Waiting for a state comes before the taps that depend on it.
 */
import { expect, test } from 'vitest'
import { FIRST_STAGE } from '../../../server/player/mainLine'
import { newPlayer } from '../../../testing/player'

async function rich() {
  const player = await newPlayer()
  const { role } = player
  role.info.tre = 1000
  role.tell()
  return { player, role }
}

test('a trader sells what is on his shelves once, and new goods are free once a day', async () => {
  const { player, role } = await rich()
  await player.open('SHOP')
  await player.drag('shelves', 0, 500)
  await player.seconds(1)
  await player.tap('buy')
  await player.until('what was bought', () => player.shown('closeTips'))
  const paid = role.info.tre
  expect(paid).toBeLessThan(1000)
  player.app.ui.Close('RewardBox')
  await player.tap('restock')
  await player.until('what new goods cost next', () => player.shown('cost'))
  // The cost is already shown, but the shutter is still moving and the restock button is locked.
  // This tap must therefore change nothing, and the balance below is still what was paid.
  await player.tap('restock')
  await player.seconds(1)
  expect([role.info.tre, player.text('cost')]).toEqual([paid, `${paid}/100`])
  // Two taps in a row cost 100 once, because the first one locks the button.
  await player.tap('restock')
  await player.tap('restock')
  await player.seconds(1)
  expect(role.info.tre).toBe(paid - 100)
})

test('at noon the shutter stays down until the new goods can be seen', async () => {
  const { player, role } = await rich()
  const { clock } = player.world
  await player.open('SHOP')
  await player.drag('shelves', 0, 500)
  // Half a second before noon, so the countdown runs out while the test watches.
  clock.time = new Date(clock.time).setHours(11, 59, 59, 500)
  await player.frames()
  // With the answers held back the new goods cannot arrive, so the shutter has to stay down and
  // the tap on buy must not cost anything.
  const deliver = player.holdAnswers()
  await player.until('the shutter', () => player.find('shutter').y === -player.find('hold').height)
  await player.tap('buy')
  await deliver()
  await player.seconds(1)
  expect([player.find('shutter').y, role.info.tre]).toEqual([0, 1000])
  await player.tap('buy')
  await player.until('a purchase', () => role.info.tre < 1000)
})

test('the cash machine is free three times a day, works once at a time and then takes gold', async () => {
  const { player, role } = await rich()
  await player.command('dup', FIRST_STAGE + 36)
  await player.open('BuyGoldView', 'FloatBox')
  expect(player.text('exchangeNum')).toBe('At least 3.031K')
  const seen = async () => {
    await player.until('the cash', () => player.shown('closeTips'))
    player.app.ui.Close('RewardBox')
    await player.seconds(0.5)
  }
  for (let i = 0; i < 3; i++) {
    const before = role.info.mny
    await player.tap('free')
    expect(player.shown('infoBox')).toBe(false)
    await seen()
    expect(role.info.mny).toBe(before + 3031)
  }
  expect(player.text('ten')).toBe('Exchange 7')
  await player.tap('ten')
  await seen()
  // The machine took 1000 - 790 = 210 for the 7 exchanges that followed the 3 free ones. The grey
  // button then takes nothing more.
  expect([role.info.tre, player.find('once').getComponent(player.client.Sprite)!.gray]).toEqual([790, true])
  await player.tap('once')
  expect(role.info.tre).toBe(790)
})
