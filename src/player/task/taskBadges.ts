/*
 * Decides when a task can be claimed and keeps its red dot in step with that. Setting and removing
 * a dot share one lookup from cid to path, so they hit the same node; a cid without a known group
 * is logged and changes no dot.
 */
import { app, tables } from '@/core/app'
import { logger } from '@/core/logger'
import { RedDotConfig } from '@/ui/redDotConfig'
import { INVITATION_GROUPS, type QuestData, TASK_GROUP } from './messages'

const { TG_DAILY, TG_WEEKLY, TG_ACHIEVEMENT } = TASK_GROUP

/** A task that waits to be claimed. */
export function isClaimable({ cid, tgt, rwd }: QuestData) {
  // A cid that the table lacks gets Infinity as its goal, so it doesn't count as claimable.
  return !rwd && tgt >= (tables.target_stencil.get(cid)?.numb ?? Infinity)
}

export function updateTaskBadge(quest: QuestData) {
  const path = pathOf(quest.cid)
  if (path) app.reddot.setValue(path, Number(isClaimable(quest)))
}

export function removeTaskBadge(cid: number) {
  const path = pathOf(cid)
  if (path) app.reddot.removeNode(path)
}

function pathOf(cid: number) {
  const group = tables.target_stencil.get(cid)?.group
  if (group === TG_DAILY) return RedDotConfig.EveryDayTaskCid(cid)
  if (group === TG_WEEKLY) return RedDotConfig.WeeklyTaskCid(cid)
  if (group === TG_ACHIEVEMENT) return RedDotConfig.AchievementCid(cid)
  if (group && INVITATION_GROUPS.includes(group)) return RedDotConfig.InviteFriendItem(group, cid)
  logger.error('GetTaskReddotPath error!! 错误的任务类型！！！', cid)
}
