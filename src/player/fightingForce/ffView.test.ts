/*
 * Checks what the label for a rise of the fighting force shows and how long it stays, using bare
 * events.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

test('rises of the fighting force count up and stay for a second', async () => {
  const player = await newPlayer()
  const rise = (offset: number, curFF: number) => player.app.gameEvent.emit('UpdateFF', { offset, curFF })
  const shown = () =>
    player.shown('curFFLabel') ? [player.text('curFFLabel'), player.text('offsetFFLabel')] : null

  rise(300, 1500)
  await player.seconds(0.6)
  expect(shown()).toEqual(['1500', '+300'])
  rise(20, 100_000_001)
  // 1.5 seconds after the first rise the label is still there, because the second one has started
  // its stay anew.
  await player.seconds(0.9)
  expect(shown()).toEqual(['100M', '+20'])
  await player.seconds(1)
  expect(shown()).toBe(null)

  // One that comes while the last is leaving keeps it there.
  rise(1, 1501)
  await player.seconds(1.4)
  rise(2, 1503)
  await player.seconds(0.6)
  expect(shown()).toEqual(['1503', '+2'])
})
