/*
 * Tries the settings as a player would: the battery saver with its timing and the swipe that ends
 * it, gift codes, and the agreements. What is shown is compared with volumes, frame rate and
 * storage, and a second client on the same storage shows that choices outlive a session.
 */
import { expect, test } from 'vitest'
import { newPlayer, type Player } from '../../../testing/player'

/**
 * Music first, then effects: [0, 1] is music off with sounds on.
 */
const volumes = ({ app }: Player) => ['background', 'effect'].map(name => app.audio.GetGroup(name)!.volume)

test('the phone naps when nobody plays, and a swipe wakes it', async () => {
  const player = await newPlayer()
  const { app, client, world } = player
  await player.seconds(2)
  await player.open('SettingView', 'UserInfo')
  await player.tap('music')
  await player.tap('choice1')
  expect([player.text('musicTitle'), volumes(player)]).toEqual(['Music: off', [0, 1]])
  app.ui.Close('UserInfo')
  await player.frames(2)

  const { frameRate } = client.director
  const visible = () => app.ui.groups.filter(group => group.visible).map(({ name }) => name)
  const isNapping = () => app.ui.IsOpen('ECO', client.UIID.ECOView)
  // The first choice is 300 seconds. At 299 the saver must still be closed, and the two seconds
  // that follow carry it past the limit.
  world.clock.move(299_000)
  await player.frames(2)
  expect(isNapping()).toBe(false)
  await player.seconds(2)
  expect([isNapping(), volumes(player), client.director.frameRate]).toEqual([true, [0, 0], 30])
  expect(visible()).toEqual(['ECO', 'Mask'])

  // Neither 24 sideways nor a long way up or down wakes the phone; 25 to the left does.
  await player.drag('mask', 24, 300)
  expect(isNapping()).toBe(true)
  await player.drag('mask', -25, 0)
  // Music was off before the nap and must stay off after it, while effects return to 1.
  expect([isNapping(), volumes(player), client.director.frameRate]).toEqual([false, [0, 1], frameRate])
  expect(visible()).toEqual(app.ui.getGroupNames())

  const again = await newPlayer({ storage: client.host.storage, world })
  await again.open('SettingView', 'UserInfo')
  expect([again.text('musicTitle'), volumes(again)]).toEqual(['Music: off', [0, 1]])
  expect(again.shown('choice1/on')).toBe(true)
})

test('a gift code pays once; a wrong one stays to be mended', async () => {
  const player = await newPlayer()
  await player.seconds(2)
  await player.open('SettingView', 'UserInfo')
  await player.tap('giftCode')
  await player.tap('use')
  // An empty code sends nothing and puts the cursor in the field.
  expect(player.find('tips').getComponentInParent(player.client.EditBox)?.isFocused).toBe(true)
  await player.type('tips', 'HELO')
  await player.tap('use')
  await player.frames(2)
  expect([player.shown('CDKEY'), player.text('tips')]).toEqual([true, 'HELO'])
  await player.type('tips', 'HELLO')
  await player.tap('use')
  await player.frames(2)
  expect([player.shown('CDKEY'), player.app.ui.hasGroupOpen('RewardBox')]).toEqual([false, true])
})

test('agreements and credits show their own lines only', async () => {
  const player = await newPlayer()
  await player.seconds(2)
  await player.open('SettingView', 'UserInfo')
  const lines = async (name: string) => {
    await player.tap(name)
    await player.frames(2)
    return player.find('Layout').children.length
  }
  expect(await lines('agreement')).toBe(31)
  await player.tap('buttonRed')
  expect(player.app.storage.get('user_protocol_1')).toBe('false')
  expect(await lines('policy')).toBe(13)
  await player.tap('buttonGreen')
  // Fewer lines than the policy had, so those must have been cleared away before the credits were
  // added.
  expect(await lines('credits')).toBeLessThan(13)
  expect(player.shown('buttonGreen')).toBe(false)
  // Closed with the credits still open; the next opening must start without them.
  player.app.ui.Close('UserInfo')
  await player.open('SettingView', 'UserInfo')
  expect(player.shown('NoticeBox')).toBe(false)
})
