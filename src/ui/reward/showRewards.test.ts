/*
 * Lets a player win three things in a row and notes in `story` each box he leaves and each
 * callback that runs. One win comes from a direct call, two from parcels he opens, and all must
 * come up one at a time.
 */
import { expect, test } from 'vitest'
import { CS_BAG_USE_ITEM } from '@/player/bag/messages'
import { newPlayer } from '../../../testing/player'

const PARCEL = 2001027

test('rewards are shown one after the other, and nothing comes up in between', async () => {
  const player = await newPlayer()
  const { app } = player
  const { showRewards } = await import('./showRewards')
  const { whenFree } = await import('../sight/free')
  await player.seconds(2)
  await player.command('addItem', PARCEL, 2)
  const story: string[] = []
  const box = () => app.ui.getGroup('RewardBox')!
  const leave = async () => {
    await player.until('a box', () => box().isSeen)
    story.push('box')
    app.ui.Close('RewardBox')
    await player.frames(2)
  }
  showRewards([], () => story.push('nothing'))
  showRewards([{ key: PARCEL, val: 1, typ: 1 }], () => story.push('seen'))
  await player.ask(new CS_BAG_USE_ITEM(PARCEL, 1))
  await player.ask(new CS_BAG_USE_ITEM(PARCEL, 1))
  // Asked for while boxes still wait, it may run only once `hasRewards` is false and no box covers
  // the battle.
  whenFree(() => story.push('free'))
  await leave()
  await leave()
  await leave()
  await player.seconds(1)
  expect(story).toEqual(['nothing', 'box', 'seen', 'box', 'box', 'free'])
})
