/*
 * Tests that a world outlives its server, and that whatever can't be read or written is reported
 * instead of being passed over. Tests about files go through `openSave` on real folders, with its
 * claim, its check in another process and the takeover of old worlds. Those about the content of
 * records put JSON into a `memoryStore` and start a second server on it, as after a restart.
 */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { type Message, MsgId_Recheck } from '@/net/messages'
import { BagDataType } from '@/player/bag/goods'
import { CS_GetProfit } from '@/player/idle/messages'
import { Deed } from '@/player/task/deed'
import { TestClient, testServer } from '../testing/server'
import { memoryStore } from './game/store'
import type { AccountRecord, RoleRecord } from './game/world'
import { openSave } from './save'
import { friends } from './social/friend'

const { BT_PET } = BagDataType
/**
 * Long names here could break the tests: `claim` refuses folders whose path has more than 83
 * bytes.
 */
const saves = mkdtempSync(join(tmpdir(), 'saves-'))
/**
 * The slash at the end puts each new folder inside `saves`, so that one removal at the end clears
 * them all.
 */
const newFolder = () => mkdtempSync(`${saves}/`)
afterAll(() => rmSync(saves, { recursive: true }))

test('a world in a folder is found again, and belongs to one server', async () => {
  const folder = newFolder()
  const store = await openSave(folder)
  await store.write(
    new Map([
      ['role/1', 'ann'],
      ['role/2', 'bob'],
      ['guildName/𠮷野家', '3'],
    ]),
  )
  // A value of `undefined` removes its key, so only `role/1` is left of the two roles.
  await store.write(new Map([['role/2', undefined]]))
  expect([store.keys('role/'), store.get('role/1')]).toEqual([['role/1'], 'ann'])
  // The first character of this name takes two UTF-16 units and four bytes in UTF-8. The key has
  // to come back whole.
  expect(store.keys('guildName/')).toEqual(['guildName/𠮷野家'])
  // The first store was never closed and its socket still answers, so `claim` refuses before the
  // database is touched.
  await expect(openSave(folder)).rejects.toThrow('Another server')
})

test('what the disk refuses is not called saved, nor is what came with it, and the world goes on', async () => {
  const store = await openSave(newFolder())
  // This key is what the write fails on. `role/1` is a good key, but it comes in the same batch
  // and so must not be kept either.
  const tooLong = 'role/'.padEnd(3000, '2')
  const write = (...keys: string[]) => store.write(new Map(keys.map(key => [key, 'ann'])))
  await expect(write('role/1', tooLong)).rejects.toThrow()
  // A failed write must not block the store: the next one succeeds, and its key is the only one
  // found.
  await write('role/3')
  expect(store.keys('role/')).toEqual(['role/3'])
})

test('of several servers that begin at once one gets the world', async () => {
  const folder = newFolder()
  // All five run in one process and interleave at each `await`. Those who come too late fail
  // either because a socket answers or because the place is no longer empty when they rename their
  // own folder to it.
  const begun = await Promise.allSettled(Array.from({ length: 5 }, () => openSave(folder)))
  expect(begun.filter(({ status }) => status === 'fulfilled')).toHaveLength(1)
})

test('what an older save lacks begins as in a new one, and the rest stays', () => {
  const store = memoryStore()
  const { pid } = new TestClient(testServer({ store }).server).login('ann')
  // Parsing gives a copy, so nothing changes in the store until the altered record is written back
  // below.
  const old = JSON.parse(store.get(`role/${pid}`)!)
  old.info.mny = 7
  old.parts.tasks.done.ever[Deed.OpenChests] = 3
  // Replaces the whole part by one that has no `gifts`; the list must be there again after
  // loading.
  old.parts.friends = { friends: [7] }
  // Each of these objects has only some of the four fields. Deleting one that isn't there does
  // nothing, so one list serves for all.
  for (const fields of [old.info, old.parts.tasks, old.parts.tasks.done, old.bag[BT_PET][0]]) {
    for (const added of ['chocolate', 'claimed', 'week', 'star']) delete fields[added]
  }
  store.write(new Map([[`role/${pid}`, JSON.stringify(old)]]))

  const role = testServer({ store }).server.role(pid)!
  role.did(Deed.OpenChests)
  expect(role.info).toMatchObject({ mny: 7, chocolate: 0 })
  // `ever` was set to 3 and goes on to 4, while `week` was missing, begins empty and has just the
  // one deed done after loading.
  expect(role.record.parts.tasks).toMatchObject({
    claimed: [],
    done: { week: { [Deed.OpenChests]: 1 }, ever: { [Deed.OpenChests]: 4 } },
  })
  expect(role.bag.list(BT_PET)[0]).toMatchObject({ star: 0, lv: 1 })
  expect(friends(role)).toMatchObject({ friends: [7], gifts: [] })
})

test('who waited for an answer when an older server ended still gets it', () => {
  const store = memoryStore()
  const ann = new TestClient(testServer({ store }).server)
  ann.login('ann')
  const reply = { mi: new CS_GetProfit().mi, code: 0, drop: [] }
  // One answer already given, for request 7, in the form in which it lies in the store.
  const answers = { open: 0, given: [{ request: 7, messages: [reply], time: 0 }] }
  store.write(new Map([[`answers/${ann.pid}`, JSON.stringify(answers)]]))

  const again = new TestClient(testServer({ store }).server)
  again.ask({ mi: MsgId_Recheck, key: ann.key } as Message)
  // `seq` 7 is the request that was answered before. The kept reply with its empty `drop` must
  // come back, not a newly reckoned profit.
  expect(again.ask({ ...new CS_GetProfit(), seq: 7, open: 7 } as Message)).toEqual(reply)
})

test('a damaged save is named, not opened', async () => {
  const folder = newFolder()
  const store = await openSave(folder)
  const play = async (word: string) => {
    // Both rounds write the same 100 keys, so the second replaces the values of the first and the
    // count stays 100. The values have 2502 characters each, which makes the file large enough to
    // be cut in its middle.
    for (let i = 0; i < 100; i++) {
      await store.write(new Map([[`mail/${i}`, JSON.stringify(word.repeat(500))]]))
    }
    return readFileSync(join(folder, 'world/data.mdb'))
  }
  // Opens the bytes in a folder of their own, since the first one is still claimed by `store`.
  const open = (file: Buffer) => {
    const copy = newFolder()
    mkdirSync(join(copy, 'world'))
    writeFileSync(join(copy, 'world/data.mdb'), file)
    return openSave(copy)
  }
  const before = await play('beans')
  const after = await play('socks')
  expect((await open(after)).keys('mail/')).toHaveLength(100)
  await expect(open(after.subarray(0, after.length / 2))).rejects.toThrow('damaged')
  // An empty file counts as damaged, not as a new world: `check` goes by whether `data.mdb`
  // exists, not by its size.
  await expect(open(Buffer.alloc(0))).rejects.toThrow('damaged')
  // A copy that was made meanwhile.
  const middle = before.length / 2
  await expect(open(Buffer.concat([before.subarray(0, middle), after.subarray(middle)]))).rejects.toThrow(
    'damaged',
  )
})

test('a world of the first version goes on; a damaged one is left alone', async () => {
  const { server } = testServer()
  const { pid } = new TestClient(server).login('ann')
  const { records, world } = server
  // Only ann has logged in, so there is exactly one account.
  const [uid] = records.names('account/')
  const { platform, sid } = records.find<AccountRecord>(`account/${uid}`)!
  const role = { ...records.find<RoleRecord>(`role/${pid}`)!, answered: [] }
  // Accounts of the first version had no `roles`: `takeOver` gathers them from the roles by `uid`.
  // It also strips `answered` and leaves out `shared`, as it takes the fields it knows by name.
  const old = { ...world, accounts: { [uid]: { platform, sid } }, roles: { [pid]: role }, shared: {} }
  const folder = newFolder()
  const file = join(folder, 'world.json')
  writeFileSync(file, JSON.stringify(old))
  const again = testServer({ store: await openSave(folder) }).server
  expect(again.role(pid)!.record.uid).toBe(uid)
  // The file is renamed once its content is written, so it is gone from this path.
  expect(existsSync(file)).toBe(false)

  const broken = newFolder()
  writeFileSync(join(broken, 'world.json'), '{"roles":')
  await expect(openSave(broken)).rejects.toThrow('damaged')
  // Parsing fails before anything is written or renamed, so the file stays where its owner can
  // mend it and start again.
  expect(existsSync(join(broken, 'world.json'))).toBe(true)
})
