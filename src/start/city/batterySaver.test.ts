import { expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { SettingDataModel } from '@/core/settingDataModel'
import { EventTarget } from '@/engine/events'
import { touchEnd, touchStart } from '@/engine/touch'
import { UIID } from '@/ui/uiid'
import { FakeServer } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { BatterySaver } from './batterySaver'

test('the battery saver opens after a time without touches', () => {
  new FakeServer(sampleTables({}))
  app.datamodel.Create(SettingDataModel, 'Setting')
  // A real event target, because the saver listens for closed screens on it; `Open` is a mock.
  app.ui = Object.assign(new EventTarget(), { Open: vi.fn() }) as never
  // Takes the recorded calls out, so each check sees only what was opened since the last one.
  const opened = () =>
    vi
      .mocked(app.ui.Open)
      .mock.calls.splice(0)
      .map(([, screen]) => screen)
  const saver = new BatterySaver()
  saver.start()
  // Set after `start`, so the change itself must start the countdown.
  app.datamodel.Get('Setting').BatteryCD = 30
  vi.advanceTimersByTime(29_000)
  touchStart(0, { x: 1, y: 1 })
  touchEnd(0, { x: 1, y: 1 })
  // 58 seconds have passed, but the touch in between leaves only 29 without one.
  vi.advanceTimersByTime(29_000)
  expect(opened()).toEqual([])
  // Three times the limit still opens the saver once.
  vi.advanceTimersByTime(90_000)
  expect(opened()).toEqual([UIID.ECOView])
  app.ui.emit('on_close', 'ECO', UIID.ECOView)
  vi.advanceTimersByTime(30_000)
  expect(opened()).toEqual([UIID.ECOView])
  app.datamodel.Get('Setting').BatteryCD = 0
  app.ui.emit('on_close', 'ECO', UIID.ECOView)
  vi.advanceTimersByTime(90_000)
  expect(opened()).toEqual([])
  saver.stop()
})
