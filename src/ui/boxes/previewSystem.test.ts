/*
 * Plays the announcement of new features in a running game and checks its timing: the pop-in that
 * ignores taps, the countdown, the flight of the icons and the closing. The second test checks
 * that another box holds back until all this is over.
 */
import { expect, test } from 'vitest'
import { Feature } from '@/config/feature'
import { newPlayer } from '../../../testing/player'

test('new features fly to their places, by a tap or by themselves', async () => {
  const player = await newPlayer()
  const { app } = player
  const isOpen = () => app.ui.hasGroupOpen('FloatBox')
  const features = [Feature.FRIENDS, Feature.RECRUIT].map(id => app.tables.system_open_limit.get(id))
  await player.open('previewSystem', 'FloatBox', features)
  expect(player.text('systemTips')).toBe('Friends, Recruiting')
  // This tap falls into the half second of popping in, when leave() returns at once, so the sign
  // still stands afterwards.
  await player.tap('Shade')
  await player.seconds(0.5)
  expect(player.shown('sign')).toBe(true)
  await player.tap('Shade')
  expect(player.shown('sign')).toBe(false)
  // A flight takes four steps of 0.3 seconds, 1.2 in all: still open after 1, closed after 1.3.
  await player.seconds(1)
  expect(isOpen()).toBe(true)
  await player.seconds(0.3)
  expect(isOpen()).toBe(false)

  await player.open('previewSystem', 'FloatBox', features)
  // The count drops at 0.5, 1.5, 2.5 and 3.5 seconds, from 5 to 1; at 4.5 it reaches 0 and the
  // icons leave.
  await player.seconds(4.3)
  expect([player.shown('sign'), player.text('closeTips')]).toEqual([true, 'Closes in 1'])
  await player.seconds(0.3)
  expect(player.shown('sign')).toBe(false)
  // The main screen can be seen again, and takes taps.
  await player.tap('g_anniu003')
  await player.until('the bag', () => app.ui.hasGroupOpen('UI'), 0.5)
  await player.until('the end', () => !isOpen(), 2)
})

test('an offer waits until new features have landed', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app, client } = player
  client.pushBox.pushViewCount = 0
  await player.open('previewSystem', 'FloatBox', [app.tables.system_open_limit.get(Feature.FRIENDS)])
  await player.open('Mail')
  app.ui.Close('Box')
  await player.seconds(1)
  // The group is empty here, so whatever opens in it later came unasked.
  expect(app.ui.hasGroupOpen('Box')).toBe(false)
  await player.until('the offer', () => app.ui.hasGroupOpen('Box'), 6)
})
