/*
 * Pushes progress messages to a veteran player and watches the toasts: none without a matching
 * row, one per task, and the oldest leaving when a third comes.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../testing/player'
import { MsgId_NotifyPushActivity } from './messages'

test('progress of activities is told in passing, two toasts at a time', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app, role } = player
  // Rows that need more than one step, so that a progress of 1 is not yet done, and that have no
  // price.
  const [first, second, third] = app.tables.operating_activities_prize
    .getDataList()
    .filter(({ numb, costCid }) => numb > 1 && !costCid.length)
  const tasks = [first, second, third].map(({ id }) => ({ cid: id, tgt: 1, rwd: 0, single_buy: 0 }))
  const report = async (cid: number) => {
    role.push(MsgId_NotifyPushActivity, { cid })
    role.tell()
    await player.seconds(0.1)
  }
  const toasts = () => player.find('root').children.filter(({ opacity }) => opacity > 0)

  // The login counts too.
  await player.seconds(4)
  const activity = app.datamodel.Get('Activity')
  const info = activity.activityInfo!
  activity.activityInfo = undefined
  await report(first.id)
  expect(toasts()).toHaveLength(0)
  activity.activityInfo = { ...info, act: tasks }
  await report(-1)
  expect(toasts()).toHaveLength(0)

  await report(first.id)
  expect([player.text('progress'), player.shown('done')]).toEqual([`1/${first.numb}`, false])
  // Progress beyond the goal is shown as the goal, and the same toast is used again.
  tasks[0].tgt = first.numb + 5
  await report(first.id)
  expect(toasts()).toHaveLength(1)
  expect([player.text('progress'), player.shown('done')]).toEqual([`${first.numb}/${first.numb}`, true])

  await report(second.id)
  await report(third.id)
  // The first toast is pushed out but still fading, so three can be seen for a moment.
  expect(toasts()).toHaveLength(3)
  await player.seconds(0.5)
  expect(toasts()).toHaveLength(2)
  // Long enough for 2.5 seconds of stay and 0.5 of fading; then the emptied root is cleared.
  await player.seconds(3)
  expect(player.find('root').childrenCount).toBe(0)
})
