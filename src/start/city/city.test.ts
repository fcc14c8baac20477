import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { GameEvent } from '@/core/gameEvent'
import { SettingDataModel } from '@/core/settingDataModel'
import { EventTarget } from '@/engine/events'
import { touchEnd, touchStart } from '@/engine/touch'
import { DronesDataModel } from '@/player/drone/dronesDataModel'
import { MainLineDataModel } from '@/player/mainLine/mainLineDataModel'
import { MsgId_KillMonster } from '@/player/mainLine/messages'
import { PlayerDataModel } from '@/player/playerDataModel'
import { ServerTimeDataModel } from '@/player/serverTimeDataModel'
import { UIID } from '@/ui/uiid'
import { FakeServer, sampleRole } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { BatterySaver } from './batterySaver'
import { NewStage } from './newStage'

/**
 * Added to small numbers to form stage ids, so stage 2 is 6100002.
 */
const STAGE = 6100000
let server: FakeServer
/** Groups that show a screen. */
let busy: string[]

/**
 * Feature n opens with stage n: `feature(2)` has the limit [1, 6100002].
 */
const feature = (id: number) => ({
  id,
  name: { key: 'x', text: 'x' },
  openlimit: [1, STAGE + id],
  activity_group_id: -1,
  icon: 'atlas-Icons:x',
})

// Every test gets a new server, new models and an empty `busy`, so nothing carries over.
beforeEach(() => {
  server = new FakeServer(
    sampleTables({ system_open_limit: [1, 2, 3].map(feature), player_level: [{ id: 100 }] }),
  )
  const { datamodel } = app
  datamodel.Create(SettingDataModel, 'Setting')
  datamodel.Create(PlayerDataModel, 'Player')
  datamodel.Get('Player').initPlayerData(sampleRole())
  datamodel.Create(ServerTimeDataModel, 'serverTime')
  datamodel.Create(DronesDataModel, 'Drone')
  datamodel.Create(MainLineDataModel, 'MainLine')
  busy = []
  const ui = {
    Open: vi.fn(),
    // Reads `busy` at the time of the call, so a test can simply assign a new list.
    IsOpen: (group: string) => busy.includes(group),
    hasGroupOpen: (group: string) => busy.includes(group),
  }
  app.ui = Object.assign(new EventTarget(), ui) as never
})

/**
 * Gives each call as the screen followed by the ids of its features, and takes the calls out so
 * the next check starts empty.
 */
const opened = () =>
  vi
    .mocked(app.ui.Open)
    .mock.calls.splice(0)
    .map(([, screen, , features]) => [screen, ...((features ?? []) as { id: number }[]).map(({ id }) => id)])

test('new features are announced one stage at a time while the battle is in front', () => {
  const newStage = new NewStage()
  newStage.start()
  // Reports a stage as cleared, the way the server does.
  const clear = (stage: number) => server.tell(MsgId_KillMonster, { cid: STAGE + stage, drop: [] })
  clear(1)
  expect(opened()).toEqual([[UIID.previewSystem, 1]])
  // Another tab is selected, so stage 2 is cleared out of sight of the battle and has to wait.
  app.gameEvent.emit(GameEvent.NAVIGATION_BAR_SELECTED, 'g_anniu003')
  clear(2)
  // Stage 3 is cleared while the `Battle` group shows a screen, which must hold it back too.
  busy = ['Battle']
  clear(3)
  busy = []
  // Closing a screen is not enough while the other tab is still selected.
  app.ui.emit('on_close', 'Box', UIID.Mail)
  expect(opened()).toEqual([])
  // Back on this tab two stages are waiting, but only the first of them is announced.
  app.gameEvent.emit(GameEvent.NAVIGATION_BAR_SELECTED, 'g_anniu006')
  expect(opened()).toEqual([[UIID.previewSystem, 2]])
  // The close event comes twice, yet feature 3 is the only one left and must be announced just
  // once.
  app.ui.emit('on_close', 'FloatBox', UIID.previewSystem)
  app.ui.emit('on_close', 'FloatBox', UIID.previewSystem)
  expect(opened()).toEqual([[UIID.previewSystem, 3]])
  newStage.stop()
})

test('the battery saver opens after a time without touches', () => {
  const saver = new BatterySaver()
  saver.start()
  // Changed after `start`, so the saver has to pick up the new limit by itself.
  app.datamodel.Get('Setting').BatteryCD = 30
  vi.advanceTimersByTime(29_000)
  touchStart(0, { x: 1, y: 1 })
  touchEnd(0, { x: 1, y: 1 })
  // 58 seconds in all, but only 29 since the touch, which is under the limit of 30.
  vi.advanceTimersByTime(29_000)
  expect(opened()).toEqual([])
  // The limit passes three times over, and still there is one opening.
  vi.advanceTimersByTime(90_000)
  expect(opened()).toEqual([[UIID.ECOView]])
  // Closing the saver starts a new countdown, which ends exactly 30 seconds later.
  app.ui.emit('on_close', 'ECO', UIID.ECOView)
  vi.advanceTimersByTime(30_000)
  expect(opened()).toEqual([[UIID.ECOView]])
  // With 0 the saver is off, and closing its screen must not start it again.
  app.datamodel.Get('Setting').BatteryCD = 0
  app.ui.emit('on_close', 'ECO', UIID.ECOView)
  vi.advanceTimersByTime(90_000)
  expect(opened()).toEqual([])
  saver.stop()
})
