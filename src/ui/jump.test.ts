/*
 * Checks the gates in front of features and the jumps that depend on them. Each test starts from
 * the same small tables and a player who stands exactly at level 5 and stage 4, so that single
 * changes tip a gate. The user interface is a mock that records calls, and tips and jump events
 * are collected by one listener.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { ActivityDataModel } from '@/activity/activityDataModel'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { DronesDataModel } from '@/player/drone/dronesDataModel'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { PlayerDataModel } from '@/player/playerDataModel'
import { ServerTimeDataModel } from '@/player/serverTimeDataModel'
import { WelfareDataModel } from '@/welfare/welfareDataModel'
import { FakeServer, sampleRole } from '../../testing/fakeServer'
import { sampleTables } from '../../testing/sampleTables'
import { Jump } from './jump'
import { systemOpen } from './systemOpen'

const STAGE = 6100000
const TOWER = 1
const SHOP = 2
const CHESTS = 3
const BUY = 32

const name = (text: string) => ({ key: text, text })
/**
 * By default a feature asks for level 5 and a stage, and nothing of days or activities; `more`
 * adds the gate under test.
 */
const feature = (id: number, stage: number, more: object = {}) => ({
  id,
  name: name(`feature ${id}`),
  openlimit: [5, STAGE + stage],
  openday: 0,
  creator_role_day: 0,
  activity_group_id: -1,
  icon: 'atlas-Icons:x',
  ...more,
})
/**
 * The page is derived from the id, so the expected argument can be told from it: way 3 opens with
 * 30.
 */
const jump = (id: number, openlimit: number, uigroup: string) => ({
  id,
  openlimit,
  uigroup,
  targetui: `ui/${id}`,
  page: [id * 10],
  SideBar: 0,
  NavgationBar: 6,
})

const heard = vi.fn()

beforeEach(() => {
  new FakeServer(
    sampleTables({
      system_open_limit: [
        feature(3, 4, { openday: 3 }),
        feature(2, 9, { icon: '' }),
        feature(1, 2),
        feature(4, 4, { activity_group_id: 3500 }),
        feature(5, 4, { creator_role_day: 2 }),
      ],
      jumpto_ui: [
        jump(TOWER, 1, 'Box'),
        jump(SHOP, 2, 'Box'),
        jump(CHESTS, 1, 'UI'),
        jump(4, 3, 'Box'),
        jump(BUY, 1, 'FloatBox'),
      ],
      main_dup: [3, 8].map(n => ({ id: STAGE + n, name: name(`Level ${n + 1}`), drop: [], groupId: [] })),
      player_level: [{ id: 100 }],
      shop_goods: [{ id: 77, item_cid: 2000, shop_cid: 5 }],
    }),
  )
  const { datamodel } = app
  datamodel.Create(PlayerDataModel, 'Player')
  // Role and server both begin now, so each test starts on the first day even if an earlier one
  // has moved the clock.
  datamodel.Get('Player').initPlayerData(sampleRole({ ct: Date.now() }))
  datamodel.Create(ServerTimeDataModel, 'serverTime')
  datamodel.Create(DronesDataModel, 'Drone')
  datamodel.Create(MainLineDataModel, 'MainLine')
  datamodel.Create(WelfareDataModel, 'WelFare')
  datamodel.Create(ActivityDataModel, 'Activity')
  datamodel.Get('serverTime').server_open_time = Date.now()
  datamodel.Get('Drone').GetDrone().lv = 5
  // Stage 4 satisfies features that ask for 4 or less, while feature 2 asks for 9 and stays
  // locked.
  datamodel.Get('MainLine').dup_cid = STAGE + 4
  app.ui = { Open: vi.fn(), Close: vi.fn(), IsOpen: () => false, hasGroupOpen: () => true } as never
  heard.mockReset()
  for (const event of ['TIPS', 'JUMP_EVENT'] as const)
    app.gameEvent.on(GameEvent[event], (...args) => heard(event, ...args))
})

test('a feature opens with level, stage, days and activity', () => {
  const open = () => [1, 2, 3, 4, 5, 99].filter(systemOpen.Check)
  // Only feature 1 has no further gate: 2 lacks the stage, 3 and 5 the days, 4 its activity. Id 99
  // has no row and counts as open.
  expect(open()).toEqual([1, 99])
  expect([systemOpen.lockSystemIndex(2), systemOpen.hasSystemTips(2), systemOpen.hasSystemTips(4)]).toEqual([
    3,
    false,
    true,
  ])
  // Two days on it is the third day, which opens 3 and 5; feature 4 still waits for its activity.
  vi.setSystemTime(Date.now() + 2 * 86_400_000)
  expect(open()).toEqual([1, 3, 5, 99])
  // One level short closes everything that has a row.
  app.datamodel.Get('Drone').GetDrone().lv = 4
  expect(open()).toEqual([99])
  // Without any stage even the id that has no row is closed.
  app.datamodel.Get('MainLine').dup_cid = 0
  expect(open()).toEqual([])
  // The preview for stage 4 names the features that open right there; stage 9 belongs to feature
  // 2, yet nothing is expected.
  const previews = [4, 9].map(stage => systemOpen.getPreviewSystem(STAGE + stage).map(({ id }) => id))
  expect(previews).toEqual([[3, 4, 5], []])
})

test('a jump opens its screen, or tells what the player has to do first', () => {
  Jump.JumpTo(TOWER)
  Jump.JumpTo(CHESTS)
  // The purchase looks for the goods that sell item 2000 and opens with their id, 77, in place of
  // the page. Nothing sells item 1, so four jumps make only three openings.
  Jump.JumpTo(BUY, { id: 2000 })
  Jump.JumpTo(BUY, { id: 1 })
  expect(vi.mocked(app.ui.Open).mock.calls).toEqual([
    ['Box', 'ui/1', true, 10],
    ['UI', 'ui/3', true, 30],
    ['FloatBox', 'ui/32', true, 77],
  ])
  const closed = vi.mocked(app.ui.Close).mock.calls.flat().join(' ')
  expect(closed).toBe('UserInfo FloatBox MsgBox Battery Box UserInfo FloatBox MsgBox MsgBox MsgBox')
  expect(heard).toHaveBeenCalledWith('JUMP_EVENT', 'Box', 'ui/1')

  // Forgets the jump events so far, because the check below expects tips alone.
  heard.mockReset()
  Jump.JumpTo(SHOP)
  // The shop lacks only its stage. This way leads to feature 3, which lacks a stage no longer but
  // still its third day, hence another text.
  Jump.JumpTo(4)
  app.datamodel.Get('Drone').GetDrone().lv = 4
  Jump.JumpTo(TOWER)
  // The listener puts the event's name first, so the text of the tip is the second argument.
  expect(heard.mock.calls.map(([, text]) => text)).toEqual([
    'Public.limitDup',
    'Public.limitDupAndDay',
    'Public.limitLv',
  ])
  // The tower has a row but is locked by the level; 99 has no row at all.
  expect([TOWER, 99].map(Jump.HasJump)).toEqual([false, false])
})
