/*
 * Plays through the profile card with a simulated player: changing the name, choosing a head,
 * looking at another player's squad, and a friendship that changes while the card is open. Each
 * test starts from `atHome`, taps nodes by their names and compares what is shown with the
 * player's data, so a renamed node breaks a test too. Taps are followed by some frames or seconds,
 * as windows and answers need time to come.
 */
import { expect, test } from 'vitest'
import { DAY, midnight } from '@/core/dates'
import { CS_AgreeToApply, CS_DeleteFriend, CS_RejectToApply } from '@/social/friend/messages'
import { nameKey } from '../../../server/game/world'
import { newPlayer, type Player } from '../../../testing/player'
import { TestClient } from '../../../testing/server'
import type { AssetsBarView } from '../bars/assetsBarView'

const DOT = 3520001
const role = ({ app }: Player) => app.datamodel.Get('Player').playerData

/**
 * The listener is attached after two seconds of play, so tips from the start stay out and a test
 * can compare the whole list.
 */
const atHome = async (as = 'ann') => {
  const player = await newPlayer({ as })
  await player.seconds(2)
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  return { player, tips }
}

test('the first new name is free, the next one costs gold', async () => {
  const { player, tips } = await atHome()
  // Needs the rename box open. A refused name leaves it open, so several can be tried in a row.
  const rename = async (name: string) => {
    await player.type('editName', name)
    await player.tap('btnCheck')
    await player.seconds(0.5)
  }
  await player.open('UserInfoBox', 'UserInfo', role(player).pid)
  await player.tap('rename')
  await player.frames(3)
  // "Jo" counts 2 where 6 is the least. "Jo Jones" counts 8 and passes that check, but its blank
  // is refused.
  await rename('Jo')
  await rename('Jo Jones')
  expect(tips).toEqual(['That name is a bit short', 'No blanks, smileys or odd signs, please'])
  await rename('JoJones')
  expect([role(player).name, player.text('playerName')]).toEqual(['JoJones', 'JoJones'])

  await player.tap('rename')
  await player.frames(3)
  expect([player.shown('free'), player.text('goldCost')]).toEqual([false, '200'])
  await rename('Joanna')
  expect([tips.at(-1), role(player).name]).toEqual(['Gold: not enough', 'JoJones'])
  // Exactly the price, so the 0 left at the end proves that the change was paid for once.
  await player.command('setProp', 'tre', 200)
  await rename('Joanna')
  expect([role(player).name, role(player).tre]).toEqual(['Joanna', 0])
})

test('a player wears the face of a partner he has', async () => {
  const { player, tips } = await atHome()
  const { app, client } = player
  await player.open('UserInfoBox', 'UserInfo', role(player).pid)
  await player.tap('changeIcon')
  await player.frames(3)
  const list = player.find('headList').getComponent(client.List)!
  const choose = (id: number) => {
    list.selectedId = id
  }
  // The last head belongs to a partner who is not recruited yet; the refusal must leave `head_pic`
  // at '0'.
  choose(list.numItems - 1)
  await player.tap('confirm')
  expect([tips.at(-1), role(player).head_pic]).toEqual([expect.stringContaining('Recruit'), '0'])
  choose(app.datamodel.Get('Partner').GetPartnerList().length)
  await player.tap('confirm')
  await player.seconds(0.5)
  expect([tips.at(-1), role(player).head_pic]).toEqual(['Looking good!', String(DOT)])
  expect(player.shown('changeIcon')).toBe(true)
  // The assets bar is another view, which has to follow the new head while it stays open.
  const bar = app.ui.getGroup('AssetsBar')!.Current!.view as AssetsBarView
  expect(bar.headIcon.Url).not.toContain('head_test')
})

test('others are shown with their squad, and nothing of theirs can be changed', async () => {
  const { player, tips } = await atHome('veteran')
  const { server } = player.world
  const { pid } = server.records.find<{ pid: number }>(nameKey('KebabKnight'))!
  await player.open('UserInfoBox', 'UserInfo', pid)
  expect([player.text('playerName'), player.shown('rename'), player.shown('pageTypeTog')]).toEqual([
    'KebabKnight',
    false,
    false,
  ])
  await player.tap('practice')
  await player.until('the fight', () => player.shown('skip'))
  await player.tap('skip')
  await player.until('who won', () => tips.length)
  // The card is hidden during the fight, so seeing the practice button again shows that it came
  // back.
  expect([tips, player.shown('practice')]).toEqual([['You won! Handshakes all round.'], true])
  await player.tap('slot1')
  await player.until('the partner', () => player.shown('PartnerGrow'))

  player.app.ui.Close('UserInfo')
  await player.open('UserInfoBox', 'UserInfo', role(player).pid)
  await player.tap('pageTypeTog/tab2')
  await player.tap('carTog/tab2')
  expect([player.shown('practice'), player.text('skill1/name'), player.shown('skill4/locked')]).toEqual([
    false,
    'Rooftop Rocket',
    false,
  ])
})

test('an open profile follows the friendship, and midnight ends no fight in it', async () => {
  const { player } = await atHome()
  const { server, clock } = player.world
  // A second client on the same server: what he answers reaches the open card without a tap by the
  // player.
  const bob = new TestClient(server)
  bob.login('bob')
  const { pid } = player.role
  await player.open('UserInfoBox', 'UserInfo', bob.pid)
  const buttons = () => ['applyBtn', 'deleteBtn'].filter(name => player.shown(name))
  const after = async (answer: { mi: number }) => {
    bob.ask(answer)
    await player.frames(2)
    return buttons()
  }
  await player.tap('applyBtn')
  await player.frames(2)
  // While the request is pending there is nothing to apply for and no friend to delete, so neither
  // button shows.
  expect(buttons()).toEqual([])
  expect(await after(new CS_RejectToApply(pid))).toEqual(['applyBtn'])
  await player.tap('applyBtn')
  await player.frames(2)
  expect(await after(new CS_AgreeToApply(pid))).toEqual(['deleteBtn'])
  expect(await after(new CS_DeleteFriend(pid))).toEqual(['applyBtn'])

  await player.tap('practice')
  await player.until('the fight', () => player.shown('skip'))
  // Jumps to the next midnight in the middle of the fight; four seconds later the skip button must
  // still be there.
  clock.time = midnight(clock.time) + DAY
  await player.seconds(4)
  expect(player.shown('skip')).toBe(true)
})
