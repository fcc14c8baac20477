/*
 * Taps through the console's real layout against a fake server and checks which requests leave the
 * client. Commands are picked by their visible name, and the view itself turns the selection into
 * parameters and a request.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { MsgId_GmCommand } from '@/net/gmMessages'
import { MsgId_Recruit } from '@/shop/recruit/messages'
import layout from '../../../assets/res/ui/GM/prefab/GmView'
import { FakeServer } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { ScreenTest } from '../../../testing/screenTest'
import { GmDataModel } from './gmDataModel'
import type { GmView } from './gmView'

let server: FakeServer
let screen: ScreenTest<GmView>

beforeEach(() => {
  server = new FakeServer(sampleTables({}))
  // The view reads this model while it is being constructed, so it must exist before the screen
  // does.
  app.datamodel.Create(GmDataModel, 'gm')
  screen = new ScreenTest<GmView>(layout)
  screen.open()
  screen.pass(0.5)
})

function run(commandName: string) {
  const { gmConfig } = app.datamodel.Get('gm')
  screen.view.commandList.selectedId = gmConfig.findIndex(command => command.commandName === commandName)
  screen.tap('excuteBtn')
}

test('a command goes to the server with the parameters that stand there', () => {
  expect([screen.text('edit1'), screen.text('edit2')]).toEqual(['box_score', '10000'])
  run('金币')
  server.tell(MsgId_GmCommand)
  // Typing changes only the box: the same row stays selected, so the second request keeps `mny`
  // and sends 5.
  screen.view.edit2.string = '5'
  screen.tap('excuteBtn')
  expect(server.asked(MsgId_GmCommand)).toMatchObject([
    { gm: ['setProp', 'mny', '1000000000'] },
    { gm: ['setProp', 'mny', '5'] },
  ])
})

test('badges and recruiting need no developer command', () => {
  const print = vi.spyOn(app.reddot, 'PrintAllNode')
  run('打印红点数据')
  expect(print).toHaveBeenCalled()
  run('招募十次')
  expect(server.asked(MsgId_Recruit)).toMatchObject([{ id: 1, times: 10 }])
  // A refused recruitment must open no reward screen; the later one with a drop opens exactly one.
  server.tell(MsgId_Recruit, { code: 1203 })
  expect(app.ui.Open).not.toHaveBeenCalled()
  run('招募一次')
  server.tell(MsgId_Recruit, { drop: [{ key: 1, val: 1, typ: 1 }] })
  expect(app.ui.Open).toHaveBeenCalledTimes(1)
  expect(server.asked(MsgId_GmCommand)).toEqual([])
})
