/*
 * Plays taps against a running game to check that they are ignored just after a screen changes and
 * count again once the player could have seen it.
 */
import { expect, test } from 'vitest'
import { middle } from '../../testing/look'
import { newPlayer } from '../../testing/player'

test('the second half of a double tap does not reach the screen below', async () => {
  const ann = await newPlayer()
  await ann.open('PARTNER_LIST')
  // Taken while the button is still there, since the tap that follows closes its screen.
  const point = middle(ann.find('back'))
  const tapAgain = async () => {
    ann.client.touchStart(0, point)
    ann.client.touchEnd(0, point)
    await ann.frames(10)
    return ann.shown('UserInfoBox')
  }
  await ann.tap('back')
  expect(await tapAgain()).toBe(false)
  await ann.seconds(0.2)
  expect(await tapAgain()).toBe(true)
})

test('an offer that opens by itself takes no tap that was on its way', async () => {
  const ann = await newPlayer()
  await ann.seconds(1)
  const { surprise } = await import('./strayTaps')
  surprise('Box', ann.client.UIID.ChargeMoneyView, true)
  await ann.until('the offer', () => ann.shown('close'))
  await ann.tap('close')
  expect(ann.shown('close')).toBe(true)
  // Longer than the 600 ms for which a surprise ignores taps; the ignored tap does not extend
  // them.
  await ann.seconds(0.7)
  await ann.tap('close')
  await ann.frames(2)
  expect(ann.shown('close')).toBe(false)
})
