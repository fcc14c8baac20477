/*
 * Plays the login by hand through a simulated player. The shared opening swaps the loading screen
 * for the login, closes the news and returns a way to enter the battle. The tests then cover the
 * plain path, a game server that can't be reached at first, and a server that closes while the
 * start window is showing.
 */
import { expect, test } from 'vitest'
import { groupNames } from '@/ui/groups'
import { openGame } from '../../../testing/player'

/** The login by hand in place of the loading screen, with the news read. */
async function openLogin() {
  const player = await openGame()
  const { app } = player
  player.find('Loading').destroy()
  // The main procedure usually adds these layers. It doesn't run here, and the login needs them to
  // open.
  for (const name of groupNames) app.ui.AddGroup(name)
  const tips: string[] = []
  app.gameEvent.on('Tips', tip => tips.push(tip))
  await player.open('LOGIN', 'UI')
  await player.until('the news', () => app.ui.IsOpen('FloatBox', 'ui/public/prefab/NoticeBox'))
  app.ui.Close('FloatBox')
  await player.until('the account box', () => player.shown('account'))
  const enter = async () => {
    await player.tap('enter')
    await player.until('the battle', () => player.shown('dupTitle'))
    return app.datamodel.Get('login').login_user_data
  }
  return { player, tips, enter }
}

test('a player names an account, agrees, picks a server and enters it', async () => {
  const { player, tips, enter } = await openLogin()
  // Nothing is stored yet, so the box holds a fresh GUID: 32 digits and 4 hyphens.
  expect(player.text('account')).toHaveLength(36)
  await player.type('account', 'bo b')
  await player.tap('tourist')
  await player.until('the server', () => player.text('currentServerName') === 'Sunny Side')
  // The space typed in the middle is removed before the name is sent and stored.
  expect(player.app.storage.get('login_user_input')).toBe('bob')
  await player.tap('servers')
  await player.until('the list', () => player.shown('state_icon'))
  await player.seconds(0.5)
  // The last row.
  await player.tap('state_icon')
  expect(player.text('currentServerName')).toBe('Upper Crust')
  await player.tap('enter')
  expect(tips).toEqual(['Tick the terms first, please'])
  await player.tap('Toggle')
  expect((await enter()).id).toBe(2)
  expect(player.shown('LoginView')).toBe(false)
})

test('whoever finds the game server away tries again', async () => {
  const { player, tips, enter } = await openLogin()
  const { host } = player.client
  const { openSocket } = host
  await player.tap('tourist')
  await player.until('the server', () => player.shown('currentServerName'))
  await player.tap('Toggle')
  // Only the socket fails. Requests over fetch still get their answers.
  host.openSocket = () => {
    throw new Error('away')
  }
  await player.tap('enter')
  await player.seconds(10)
  host.openSocket = openSocket
  // The second tap gets through only if the failure has released the lock on entering.
  await enter()
  expect(tips).toEqual([])
})

test('a server that closes meanwhile lets nobody in', async () => {
  const { player, tips } = await openLogin()
  const { host } = player.client
  await player.tap('tourist')
  await player.until('the server', () => player.shown('currentServerName'))
  const details = [{ server: { id: 1, name: 'Sunny Side', stat: 4 }, loginPlayerLevel: null }]
  host.fetch = async () => new Response(JSON.stringify({ dat: [{ tag: 'All', details }] }))
  // Longer than the 5 seconds between two looks, so the closed state has been fetched before the
  // tap.
  await player.seconds(6)
  await player.tap('enter')
  expect(tips).toEqual(['The server is in the workshop. Back soon!'])
})
