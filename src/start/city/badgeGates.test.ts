/*
 * Checks with a whole player that badges held back by locked features appear once progress opens
 * those features.
 */
import { expect, test } from 'vitest'
import { CS_MainLineInfo } from '@/player/mainLine/messages'
import { advance } from '../../../server/player/mainLine'
import { newPlayer } from '../../../testing/player'

test('what waits behind a gate calls for the player as soon as it opens', async () => {
  const player = await newPlayer()
  const { app, role, world } = player
  const calls = () =>
    ['ExchangeMoney', 'WelFare/WarOrderArena', 'WelFare/WarOrderBoss'].map(path =>
      app.reddot.getAllValue(path),
    )
  expect(calls()).toEqual([0, 0, 0])
  // The stage changes on the server only; the question that follows brings it to the client, whose
  // refresh runs the reminders.
  world.server.turn(() => advance(role, 45))
  await player.ask(new CS_MainLineInfo())
  expect(calls()).toEqual([1, 1, 1])
})
