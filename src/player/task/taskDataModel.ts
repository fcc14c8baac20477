/*
 * Holds the player's tasks by cid and the activity points by group, and answers the questions of
 * the task pages and red dots from them. What the server sends enters through the handlers that
 * onInit registers before it asks for the first list. Prize dots are computed from the stored
 * points, so a handler has to change the points before it calls updatePrizeBadges. A prize has no
 * id in the messages: its position among the configs sorted by id must match the positions in
 * scoreReward.data.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { DataModel } from '@/core/dataModel'
import { renew } from '@/core/lists'
import { logger } from '@/core/logger'
import { MsgID_ZeroUpdate } from '@/net/messages'
import { RedDotConfig } from '@/ui/redDotConfig'
import * as MSG_TASK from './messages'
import { isClaimable, removeTaskBadge, updateTaskBadge } from './taskBadges'

declare module '@/core/dataModel' {
  interface DataModels {
    Task: TaskDataModel
  }
}

const { TG_DAILY, TG_WEEKLY, TG_ACHIEVEMENT } = MSG_TASK.TASK_GROUP

export interface TaskInfo {
  config: TableRecord<'target_stencil'>
  taskData: MSG_TASK.QuestData
}

/** Activity points of a group and what they earn. A prize is known by its place in the list. */
export interface ScoreInfo {
  configs: TableRecord<'target_activity_prize_stencil'>[]
  scoreReward: MSG_TASK.QuestScoreReward
}

/** The tasks and how far the player is with each. */
export class TaskDataModel extends DataModel {
  private taskData = new Map<number, MSG_TASK.QuestData>()
  /** By group; invitations earn no points. */
  private scoreData = new Map<number, ScoreInfo>()

  override onInit() {
    this.hear(MSG_TASK.MsgId_TaskInfo, this.onTaskInfo)
    this.hear(MSG_TASK.MsgId_TaskUpdate, ({ quest }: MSG_TASK.SC_TASK_UPDATE) => this.store(quest))
    this.hear(MSG_TASK.MsgId_GetReward, this.onReward)
    this.hear(MSG_TASK.MsgId_GetActiveReward, this.onActiveReward)
    // A new day asks for the whole list again; the old tasks stay until the answer replaces them.
    this.hear(MsgID_ZeroUpdate, this.askTasks)
    this.askTasks()
  }

  // ---- tasks

  GetTaskByCid(cid: number) {
    return this.taskData.get(cid)
  }

  /** Those that can be claimed come first, those that were claimed last. */
  GetTasksByGroup(group: number): TaskInfo[] {
    const tasks: TaskInfo[] = []
    for (const taskData of this.taskData.values()) {
      const config = tables.target_stencil.get(taskData.cid)
      if (!config) {
        logger.error('target_stenicl can not find: ', taskData.cid)
        return []
      }
      if (config.group === group) tasks.push({ config, taskData })
    }
    // Equal ranks fall back to the config id, so the order doesn't depend on when a task entered
    // the map.
    return tasks.sort((a, b) => rank(a) - rank(b) || a.config.id - b.config.id)
  }

  // ---- activity points

  GetScoreInfoByGroup(group: number) {
    return this.scoreData.get(group) ?? null
  }

  GetScoreByGroup(group: number) {
    return this.scoreData.get(group)?.scoreReward.score ?? 0
  }

  IsReceivedReward(group: number, position: number) {
    const info = this.scoreData.get(group)
    if (!info) logger.error('no reward data in group: ', group)
    return !!info?.scoreReward.data.includes(position)
  }

  isAllRewardAlreadyGet(group: number) {
    // A group without prizes or data gives an empty list, for which every() is true.
    const prizes = this.scoreData.get(group)?.configs ?? []
    return prizes.every((_, position) => this.IsReceivedReward(group, position))
  }

  /** Is there a prize to claim now? */
  canGetActiveReward(group: number) {
    const prizes = this.scoreData.get(group)?.configs ?? []
    const score = this.GetScoreByGroup(group)
    return prizes.some((prize, i) => prize.score <= score && !this.IsReceivedReward(group, i))
  }

  /** Place of the achievement prize that the player is on the way to. */
  getCurrentArchiveConfigIdx() {
    const info = this.scoreData.get(TG_ACHIEVEMENT)
    // Without this check Math.max() of no positions would give -Infinity.
    if (!info?.scoreReward.data.length) return 0
    // Counts on from the highest claimed position: with three prizes, [1, 0] gives 2, and [0, 1,
    // 2] stays at 2 instead of running past the end.
    return Math.min(Math.max(...info.scoreReward.data) + 1, info.configs.length - 1)
  }

  // ---- what the server says

  private askTasks() {
    app.net.ask(new MSG_TASK.CS_TASK_INFO())
  }

  /** Rows that show the task hold on to it. */
  private store(quest: MSG_TASK.QuestData) {
    const known = this.taskData.get(quest.cid)
    // Writes into the known object instead of replacing it, so a TaskInfo handed out earlier shows
    // the new progress without another GetTasksByGroup.
    this.taskData.set(quest.cid, known ? Object.assign(known, quest) : quest)
    updateTaskBadge(quest)
  }

  private onTaskInfo({ quest, rwd }: MSG_TASK.SC_TASK_INFO) {
    // Must come before the map is cleared, or a task that is absent from the new list would keep
    // its dot.
    for (const cid of this.taskData.keys()) removeTaskBadge(cid)
    const tasks = renew([...this.taskData.values()], quest, ({ cid }) => cid)
    this.taskData.clear()
    for (const task of tasks) this.store(task)
    for (const group of [TG_DAILY, TG_WEEKLY, TG_ACHIEVEMENT]) {
      // filter makes a new array, so the sort below leaves the table's own list in its order.
      const configs = tables.target_activity_prize_stencil.getDataList().filter(row => row.group === group)
      this.scoreData.set(group, {
        configs: configs.sort((a, b) => a.id - b.id),
        scoreReward: rwd.find(score => score.group === group) ?? { group, score: 0, data: [] },
      })
      this.updatePrizeBadges(group)
    }
  }

  private onReward({ cid, group, score, quest }: MSG_TASK.SC_GET_REWARD) {
    const claimed = this.taskData.get(cid)
    // Marks the stored object itself, which a page may already be showing.
    if (claimed) claimed.rwd = 1
    const info = this.scoreData.get(group)
    if (info) info.scoreReward.score = score
    this.updatePrizeBadges(group)
    removeTaskBadge(cid)
    // Without a follower the claimed task stays in the map and is listed last.
    if (!quest) return
    // The follower has a cid of its own, so storing it wouldn't overwrite the claimed one.
    this.taskData.delete(cid)
    this.store(quest)
  }

  private onActiveReward({ group, data }: MSG_TASK.SC_GET_ACTIVE_REWARD) {
    const info = this.scoreData.get(group)
    if (info) info.scoreReward.data = data
    this.updatePrizeBadges(group)
  }

  /** Achievements have one badge for all their prizes. */
  private updatePrizeBadges(group: number) {
    if (group === TG_ACHIEVEMENT) {
      app.reddot.setValue(RedDotConfig.AchivementScore(), Number(this.canGetActiveReward(group)))
      return
    }
    const badge = group === TG_DAILY ? RedDotConfig.EveryDayScoreReward : RedDotConfig.WeeklyScoreReward
    const score = this.GetScoreByGroup(group)
    this.scoreData.get(group)?.configs.forEach((prize, position) => {
      // The same test as in canGetActiveReward, but kept apart by position because each daily or
      // weekly prize has its own dot.
      const isReady = prize.score <= score && !this.IsReceivedReward(group, position)
      app.reddot.setValue(badge(position), Number(isReady))
    })
  }
}

/**
 * Lower ranks come first: 0 can be claimed, 1 is under way, 2 has been claimed.
 */
const rank = ({ taskData }: TaskInfo) => (taskData.rwd ? 2 : isClaimable(taskData) ? 0 : 1)
