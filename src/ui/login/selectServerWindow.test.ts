/*
 * Plays the server window through a test client: a successful move, a refusal and an unreadable
 * answer.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

/**
 * Waits for the list and half a second more before handing over. `isOpen` is a function, so that
 * it tells the state after a later tap.
 */
async function openServers() {
  const player = await newPlayer()
  await player.open('SelectServerBoxView', 'UserInfo')
  await player.until('the list', () => player.shown('HeadIconItem'))
  await player.seconds(0.5)
  const login = player.app.datamodel.Get('login')
  const isOpen = () => player.app.ui.hasGroupOpen('UserInfo')
  return { player, login, isOpen }
}

// A second player in the same world shows what the move left behind.
test('an account moves to another server and begins there anew', async () => {
  const { player } = await openServers()
  const role = (of: typeof player) => of.app.datamodel.Get('Player').playerData.pid
  // The last row: a server without a role.
  await player.tap('state_icon')
  await player.until('the restart', () => player.hasRestarted)
  const again = await newPlayer({ world: player.world })
  expect(again.app.datamodel.Get('login').login_user_data.id).toBe(2)
  expect(role(again)).not.toBe(role(player))
})

test.each([
  ['a refusal leaves everything as it is', '{"dat":{"stat":1}}', true],
  ['an answer that makes no sense closes the window', '<html>', false],
])('%s', async (_, answer, stays) => {
  // The list is already loaded here, so the replaced `fetch` answers only what follows, such as
  // the request to move.
  const { player, login, isOpen } = await openServers()
  player.client.host.fetch = async () => new Response(answer)
  await player.tap('state_icon')
  await player.seconds(0.5)
  expect([isOpen(), login.login_user_data.id, player.hasRestarted]).toEqual([stays, 1, false])
})
