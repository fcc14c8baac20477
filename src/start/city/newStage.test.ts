/*
 * Plays a new account up to a stage that brings features, then checks that their announcements
 * wait behind open screens and afterwards come one by one.
 */
import { expect, test } from 'vitest'
import { CS_KillMonster } from '@/player/mainLine/messages'
import { newPlayer } from '../../../testing/player'

const STAGE = 6100000

test('new features are announced one stage at a time, when the player looks at the battle and nothing else', async () => {
  const player = await newPlayer()
  const { app } = player
  player.frameTime = 50
  const stage = () => app.datamodel.Get('MainLine').dup_cid
  // Kills monsters until `dup_cid` is at least STAGE + last; with 7 the loop ends at 6100007.
  const clearUntil = async (last: number) => {
    while (stage() < STAGE + last) {
      await player.seconds(4)
      await player.ask(new CS_KillMonster(stage()))
    }
  }
  const announced = () => player.look('systemTips') && player.text('systemTips')
  await player.tap('g_anniu003')
  await clearUntil(7)
  await player.open('Mail')
  app.gameEvent.emit('NavigationBarUpdate', 1)
  await player.seconds(1)
  expect(announced()).toBe(null)
  await player.open('REWARD_BOX', 'RewardBox', [])
  // RewardBox is still open after this, and that alone must keep the announcement back.
  app.ui.Close('Box')
  await player.seconds(1)
  expect(announced()).toBe(null)
  app.ui.Close('RewardBox')
  for (const feature of ['Mail', 'Tasks']) {
    await player.until(feature, () => announced() === feature, 8)
  }
  await player.until('the battle', () => !app.ui.hasGroupOpen('FloatBox'), 8)
})
