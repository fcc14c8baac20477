/*
 * Checks how badge values add up along the tree, whom a change reaches, and how a condition holds
 * a branch back. A listener on "Side" records the path of each change together with the sum at
 * that moment, so the expected lists fix both the order of events and the state seen during them.
 * The last test covers the path helpers of `RedDotConfig`.
 */
import { beforeEach, expect, test } from 'vitest'
import { RedDotConfig } from './redDotConfig'
import { reddotManager } from './reddotManager'

let badges: reddotManager
/** What a listener of "Side" heard, with the sum it saw then. */
let heard: [path: string, sum: number][]

beforeEach(() => {
  badges = new reddotManager()
  heard = []
  badges.on('Side', (path: string) => heard.push([path, badges.getAllValue('Side')]))
})

test('a node counts everything below it and tells those above', () => {
  badges.setValue('Side/Mail/ID7', 2)
  // The same value again is no change, so `heard` gets one entry for the two calls.
  badges.setValue('Side/Mail/ID7', 2)
  badges.setValue('Side/Task', 3)
  expect([badges.getAllValue('Side'), badges.getValue('Side'), badges.getActiveCount('Side/*')]).toEqual([
    5, 0, 2,
  ])
  badges.setValue('Side/Task', 0)
  expect([badges.getAllValue('Side'), badges.getActiveCount('Side/*')]).toEqual([2, 1])
  expect([badges.hasNode('Side/Task'), badges.hasNode('Side/Mail')]).toEqual([false, true])
  // Children leave before their parent, so ID7 is heard before Mail, both with a sum of 0. The
  // second call finds no node and tells nobody.
  badges.removeNode('Side/Mail')
  badges.removeNode('Side/Mail')
  badges.setValue('Side/Mail/ID7', 1)
  expect(heard).toEqual([
    ['Side/Mail/ID7', 2],
    ['Side/Task', 5],
    ['Side/Task', 2],
    ['Side/Mail/ID7', 0],
    ['Side/Mail', 0],
    ['Side/Mail/ID7', 1],
  ])
})

test('a locked node holds back itself and everything below it', () => {
  let isOpen = false
  badges.addCondition('Side/Mail', (value: number) => isOpen && value === 12, null, 12)
  badges.setValue('Side/Mail/ID7', 1)
  // The failing condition makes the sum of Mail 0 although its own value is 1, so the node leaves
  // and takes ID7 with it.
  badges.setValue('Side/Mail', 1)
  expect([badges.getAllValue('Side'), badges.hasNode('Side/Mail')]).toEqual([0, false])
  // This builds Mail anew. The condition is kept by path, not by node, so it still holds the new
  // one back.
  badges.setValue('Side/Mail/ID8', 4)
  isOpen = true
  badges.updateCoudition()
  // 4 and not 6: the two values of 1 went with the old nodes.
  expect(heard.at(-1)).toEqual(['Side/Mail', 4])
})

test('paths of activities and what lies under a badge', () => {
  const groups = [2003, 2008, 3499, 3500, 3502, 5017, 5026]
  expect(groups.map(RedDotConfig.ActivityGroup)).toEqual([
    'SevenDayMissionRoot/Mission/2003',
    'Activity/2008',
    'SevenDayRoot/3499',
    'HalloweenRoot/Gift/3500',
    'Activity/3502',
    'Activity/5017',
    'LuckWheelRoot/Task/5026',
  ])
  const { HasPath, Task, EveryDayTask, EveryDayTaskCid, PartnerIdxLvUp } = RedDotConfig
  // A `*` stands for one name, and the first path must lie at or above the second, which is why
  // the swapped pair fails.
  expect([
    HasPath(Task(), EveryDayTaskCid(12)),
    HasPath('Partner/*/LvUp', PartnerIdxLvUp(3)),
    HasPath(EveryDayTask(), Task()),
    HasPath('Partner/*/StarUp', PartnerIdxLvUp(3)),
  ]).toEqual([true, true, false, false])
})
