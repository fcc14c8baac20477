/*
 * Counts what players do and pays them for it. A deed is added to the counts of the day, the week
 * and all time, and a task's progress is read from the one that belongs to its group. Claiming a
 * task raises the score of its group, and that score in turn opens the activity prizes. The daily
 * change clears counts, claims and scores of the groups that ended.
 */
import type { TableRecord } from '@/config/schema'
import { tables } from '@/core/app'
import { Deed } from '@/player/task/deed'
import * as MSG_TASK from '@/player/task/messages'
import { on } from '../game/handlers'
import { askedOnce, everyDay, onDeed, onEnter, onReturn, whenDue } from '../game/moments'
import { Code, refuse } from '../game/refusal'
import { part, type Role } from '../game/role'

type Task = TableRecord<'target_stencil'>

const { TG_WEEKLY, TG_DAILY, TG_ACHIEVEMENT } = MSG_TASK.TASK_GROUP
const scored = [TG_DAILY, TG_WEEKLY, TG_ACHIEVEMENT]
const shown = [...scored, ...MSG_TASK.INVITATION_GROUPS]

/** Stages and levels tell how far the player is, all else adds up. */
export function countDeed(done: Partial<Record<Deed, number>>, deed: Deed, amount: number) {
  // Reaching stage 5 and then 3 leaves 5, while any other deed with 5 and then 3 makes 8.
  const isReached = deed === Deed.ReachStage || deed === Deed.ReachDroneLevel
  const before = done[deed] ?? 0
  done[deed] = isReached ? Math.max(before, amount) : before + amount
}

type Count = 'day' | 'week' | 'ever'
/**
 * A group that is missing here, such as achievements, is measured by the count of all time.
 */
const countOf: Record<number, Count> = { [TG_DAILY]: 'day', [TG_WEEKLY]: 'week' }

/**
 * The numbers in data are positions of prizes already paid, not their ids.
 */
const newScore = (group: number) => ({ group, score: 0, data: [] as number[] })

/** What the player did, by code, and what he claimed for it. */
const tasks = part('tasks', () => ({
  done: { day: {}, week: {}, ever: {} } as Record<Count, Record<number, number>>,
  claimed: [] as number[],
  scores: scored.map(newScore),
  /** Day whose login counted. */
  day: 0,
}))

const groupOf = (id: number) => tables.target_stencil.get(id)?.group

/** How far the player is with a task. */
export const progress = (role: Role, { group, type }: Task) =>
  tasks(role).done[countOf[group] ?? 'ever'][type] ?? 0

export const reachedSoFar = (role: Role, deed: Deed) => tasks(role).done.ever[deed] ?? 0

const questOf = (role: Role, task: Task): MSG_TASK.QuestData => ({
  cid: task.id,
  tgt: Math.min(progress(role, task), task.numb),
  rwd: tasks(role).claimed.includes(task.id) ? 1 : 0,
})

/** The tasks that the player sees; of a chain only the one that is due. */
function current(role: Role) {
  const rows = tables.target_stencil.getDataList().filter(({ group }) => shown.includes(group))
  const claimed = new Set(tasks(role).claimed)
  // In a chain 1, 2, 3 with 1 claimed, the unclaimed 2 and 3 name their followers, so 3 is held
  // back; 1 is hidden because it is claimed and has a follower. That leaves 2. Once 3 is claimed
  // it stays visible, having no follower.
  const later = new Set(rows.filter(({ id }) => !claimed.has(id)).map(({ next }) => next))
  return rows.filter(({ id, next }) => !later.has(id) && !(next && claimed.has(id)))
}

onDeed((role, deed, amount) => {
  // Counting comes before the pushes, so that the quests sent below carry the new numbers.
  for (const done of Object.values(tasks(role).done)) countDeed(done, deed, amount)
  const { claimed } = tasks(role)
  for (const task of current(role)) {
    if (task.type !== deed || claimed.includes(task.id)) continue
    role.push(MSG_TASK.MsgId_TaskUpdate, { quest: questOf(role, task) })
  }
})

const countLogin = (role: Role) => {
  const record = tasks(role)
  if (record.day === role.record.day) return
  // Set before the deed is reported. Entering, returning and the timer all lead here, and the day
  // makes just the first of them count.
  record.day = role.record.day
  role.info.day++
  role.did(Deed.LogIn)
}
onEnter(countLogin)
onReturn(countLogin)
whenDue(role => {
  countLogin(role)
})

everyDay((role, { week }) => {
  const record = tasks(role)
  const ended = week ? [TG_DAILY, TG_WEEKLY] : [TG_DAILY]
  record.done.day = {}
  if (week) record.done.week = {}
  // An id that is no longer in the table has no group, so its claim is kept.
  record.claimed = record.claimed.filter(id => !ended.includes(groupOf(id)!))
  record.scores = record.scores.map(score => (ended.includes(score.group) ? newScore(score.group) : score))
})

on(MSG_TASK.CS_TASK_INFO, role => ({
  rwd: tasks(role).scores,
  quest: current(role).map(task => questOf(role, task)),
}))

// What a player's guests do while he is away counts for his tasks.
askedOnce(new MSG_TASK.CS_TASK_INFO())

on(MSG_TASK.CS_GET_REWARD, (role, { cid }) => {
  // Looking among the current tasks keeps a player from skipping ahead in a chain.
  const task = current(role).find(({ id }) => id === cid) ?? refuse(Code.NoTask)
  const { claimed, scores } = tasks(role)
  if (claimed.includes(cid)) refuse(Code.TaskPaid)
  if (progress(role, task) < task.numb) refuse(Code.TaskUnfinished)
  claimed.push(cid)
  const points = scores.find(({ group }) => group === task.group)
  // Groups without a score entry still pay their drop and answer with score 0.
  if (points) points.score += task.score
  const next = task.next ? tables.target_stencil.get(task.next) : undefined
  role.did(Deed.FinishTasks)
  return {
    cid,
    group: task.group,
    score: points?.score ?? 0,
    drop: task.dropId ? role.giveDrop(task.dropId) : [],
    quest: next && questOf(role, next),
  }
})

on(MSG_TASK.CS_GET_ACTIVE_REWARD, (role, { group }) => {
  const points = tasks(role).scores.find(score => score.group === group) ?? refuse(Code.NoTask)
  const prizes = tables.target_activity_prize_stencil
    .getDataList()
    .filter(prize => prize.group === group)
    .sort((a, b) => a.id - b.id)
  // Prizes are paid one at a time in order of id: with positions 0 and 1 paid, this finds 2. The
  // score is compared but not spent.
  const position = prizes.findIndex((_, i) => !points.data.includes(i))
  if (position === -1 || prizes[position].score > points.score) refuse(Code.NoActivityPoints)
  points.data.push(position)
  return { group, data: points.data, drop: role.giveDrop(prizes[position].dropId) }
})

// Sharing pays nothing: no table has a reward for it.
on(MSG_TASK.CS_GET_SHARE_REWARD, () => {})
