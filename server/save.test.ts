import { existsSync, mkdtempSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { TestClient, testServer } from '../testing/server'
import type { AccountRecord, RoleRecord } from './game/world'
import { openSave } from './save'

const newFolder = () => mkdtempSync(join(tmpdir(), 'save-'))

test('a world in a folder is found again, and belongs to one server', async () => {
  const folder = newFolder()
  const store = await openSave(folder)
  const { pid } = new TestClient(testServer({ store }).server).login('ann')
  const { info } = JSON.parse(store.get(`role/${pid}`)!) as RoleRecord
  expect(info.pid).toBe(pid)
  await expect(openSave(folder)).rejects.toThrow('Another server')
})

test('a world of the first version goes on; a damaged one is left alone', async () => {
  const { server } = testServer()
  const { pid } = new TestClient(server).login('ann')
  const { records, world } = server
  const [uid] = records.names('account/')
  const { platform, sid } = records.find<AccountRecord>(`account/${uid}`)!
  const role = { ...records.find<RoleRecord>(`role/${pid}`)!, answered: [] }
  const old = { ...world, accounts: { [uid]: { platform, sid } }, roles: { [pid]: role }, shared: {} }
  const folder = newFolder()
  const file = join(folder, 'world.json')
  writeFileSync(file, JSON.stringify(old))
  const again = testServer({ store: await openSave(folder) }).server
  expect(new TestClient(again).login('ann').pid).toBe(pid)
  expect(existsSync(file)).toBe(false)

  const broken = newFolder()
  writeFileSync(join(broken, 'world.json'), '{"roles":')
  await expect(openSave(broken)).rejects.toThrow('damaged')
  expect(existsSync(join(broken, 'world.json'))).toBe(true)
})
