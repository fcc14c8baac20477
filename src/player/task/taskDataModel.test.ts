/*
 * Drives TaskDataModel through a fake server and checks the lists, levels and red dots that follow
 * from each message. Every test starts with a fresh server and model, and the small tables built
 * in beforeEach give the ids and goals that the expected numbers rest on. The model has to be
 * created after the server, because it asks for its tasks as soon as it starts.
 */
import { beforeEach, expect, test } from 'vitest'
import { app } from '@/core/app'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import { FakeServer } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import * as MSG_TASK from './messages'
import { TaskDataModel } from './taskDataModel'

const { TG_WEEKLY, TG_DAILY, TG_ACHIEVEMENT } = MSG_TASK.TASK_GROUP
const DAILY = 10
const ACHIEVEMENT = 40
let server: FakeServer
let model: TaskDataModel

beforeEach(() => {
  // Daily tasks get the ids 10 to 13 and achievements 40 to 43, each with a goal of 5.
  const tasks = [TG_DAILY, TG_ACHIEVEMENT].flatMap(group =>
    [0, 1, 2, 3].map(i => ({ id: 10 * (group === TG_DAILY ? 1 : 4) + i, group, numb: 5 })),
  )
  // The rows come as 150, 50, 100 while their ids rise with the score (3050, 3100, 3150 for the
  // daily group), so position 0 is the prize for 50 points only if the model sorts by id.
  const prizes = [TG_DAILY, TG_ACHIEVEMENT].flatMap(group =>
    [150, 50, 100].map(score => ({ id: 1000 * group + score, group, score })),
  )
  server = new FakeServer(sampleTables({ target_stencil: tasks, target_activity_prize_stencil: prizes }))
  app.datamodel.Create(TaskDataModel, 'Task')
  model = app.datamodel.Get('Task')
})

const quest = (cid: number, tgt = 0, rwd = 0) => ({ cid, tgt, rwd })
const badge = (path: string) => app.reddot.getAllValue(path)
const listed = (group: number) => model.GetTasksByGroup(group).map(({ config }) => config.id)

// In the second case 120 points reach the prizes for 50 and 100; position 0 is claimed, so
// position 1 alone is ready and the level is 0 + 1. In the last case 2 + 1 would run past the list
// and is capped at 2.
test.each([
  { score: 49, data: [], badges: [0, 0, 0], claimable: false, level: 0 },
  { score: 120, data: [0], badges: [0, 1, 0], claimable: true, level: 1 },
  { score: 120, data: [1, 0], badges: [0, 0, 0], claimable: false, level: 2 },
  { score: 150, data: [0, 1, 2], badges: [0, 0, 0], claimable: false, level: 2 },
])('$score points with the prizes $data claimed', ({ score, data, badges, claimable, level }) => {
  const rwd = [TG_DAILY, TG_ACHIEVEMENT].map(group => ({ group, score, data }))
  server.tell(MSG_TASK.MsgId_TaskInfo, { quest: [], rwd })
  expect([0, 1, 2].map(i => badge(RedDotConfig.EveryDayScoreReward(i)))).toEqual(badges)
  expect(badge(RedDotConfig.AchivementScore())).toBe(Number(claimable))
  expect(model.canGetActiveReward(TG_ACHIEVEMENT)).toBe(claimable)
  expect(model.getCurrentArchiveConfigIdx()).toBe(level)
  expect(model.isAllRewardAlreadyGet(TG_ACHIEVEMENT)).toBe(data.length === 3)
  // The tables hold no weekly prizes: with an empty list all count as claimed and none can be
  // claimed.
  expect([model.isAllRewardAlreadyGet(TG_WEEKLY), model.canGetActiveReward(TG_WEEKLY)]).toEqual([true, false])
})

test('what can be claimed is listed first, what was claimed last, and a new day begins anew', () => {
  const tasks = [quest(DAILY, 5, 1), quest(DAILY + 1), quest(DAILY + 3, 9), quest(DAILY + 2, 5)]
  server.tell(MSG_TASK.MsgId_TaskInfo, { quest: tasks, rwd: [] })
  expect(listed(TG_DAILY)).toEqual([12, 13, 11, 10])
  server.tell(MSG_TASK.MsgId_TaskUpdate, { quest: quest(DAILY + 1, 5) })
  expect([listed(TG_DAILY), badge(RedDotConfig.EveryDayTask())]).toEqual([[11, 12, 13, 10], 3])

  server.tell(MsgID_ZeroUpdate, { code: undefined })
  // The first request came from the model's start, the second from the change of day.
  expect(server.asked(MSG_TASK.MsgId_TaskInfo)).toHaveLength(2)
  server.tell(MSG_TASK.MsgId_TaskInfo, { quest: [quest(DAILY)], rwd: [] })
  expect([listed(TG_DAILY), badge(RedDotConfig.Task())]).toEqual([[10], 0])
})

test('a claimed achievement makes room for the next one; the last stays', () => {
  server.tell(MSG_TASK.MsgId_TaskInfo, { quest: [quest(ACHIEVEMENT, 7)], rwd: [] })
  const claim = (cid: number, next?: object) =>
    server.tell(MSG_TASK.MsgId_GetReward, { cid, group: TG_ACHIEVEMENT, score: 50, quest: next, drop: [] })
  claim(ACHIEVEMENT, quest(ACHIEVEMENT + 1, 7))
  expect(listed(TG_ACHIEVEMENT)).toEqual([41])
  expect(badge(RedDotConfig.AchievementCid(ACHIEVEMENT + 1))).toBe(1)
  claim(ACHIEVEMENT + 1)
  expect(model.GetTasksByGroup(TG_ACHIEVEMENT)[0].taskData.rwd).toBe(1)
  // Both task dots are gone by now, so the 1 under Achievement() comes from the prize that the 50
  // points have reached.
  expect([badge(RedDotConfig.Achievement()), badge(RedDotConfig.AchivementScore())]).toEqual([1, 1])
})
