/*
 * Runs the web answers over real HTTP on the local machine, and the reading of a folder without
 * it. The tests cover failures and the end of the server, files that outlive their folder, and the
 * better compression for later requests. The content is a small object with its own read, so a
 * test decides when reading fails.
 */
import { once } from 'node:events'
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { testServer } from '../../testing/server'
import { answers } from './answers'
import { filesIn, Sender } from './files'

test('a file that could not be read once is there for the next who asks, until the server ends', async () => {
  let isFull = true
  const sender = new Sender()
  const read = async () => {
    if (isFull) throw new Error('too many open files')
    return Buffer.from('the game')
  }
  const script = { name: 'game.js', tag: '1', isForGood: true, read }
  const { server } = testServer()
  const http = createServer(answers(server, (request, response) => sender.send(request, response, script)))
  // Port 0 lets the system choose a free one, which ask then reads from the address.
  await once(http.listen(0, '127.0.0.1'), 'listening')
  const ask = async (path: string) => {
    const answer = await fetch(`http://127.0.0.1:${(http.address() as AddressInfo).port}${path}`)
    return [answer.status, answer.headers.get('cache-control')?.includes('immutable'), await answer.text()]
  }
  // No Cache-Control may come with the failure, or a browser could keep it for good. Sender sets
  // its headers only after reading.
  expect(await ask('/game.js')).toEqual([503, undefined, ''])
  isFull = false
  // The failed entry was dropped from the Sender's map, so this request reads again instead of
  // getting the old failure.
  expect(await ask('/game.js')).toEqual([200, true, 'the game'])
  // The escape sequence is cut short, so decodeURI throws and the address counts as unreadable.
  expect(await ask('/%E0%A4%A')).toEqual([400, undefined, ''])
  // A page that was told of the end asks whether it can begin anew already.
  server.close()
  // The HTTP server still listens and the file is compressed already, yet the closed game is
  // checked first.
  expect(await ask('/game.js')).toEqual([503, undefined, ''])
  http.close()
})

test('a server has its files for as long as it runs, whoever builds anew meanwhile', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'page-'))
  writeFileSync(join(folder, 'game.js'), 'the game')
  const files = filesIn(folder)
  // The folder goes before the first read, so the bytes must have been taken by filesIn itself.
  rmSync(folder, { recursive: true })
  expect(String(await files.get('/game.js')!.read())).toBe('the game')
})

test('whoever comes later gets the same in fewer bytes', async () => {
  const sender = new Sender()
  const words = readFileSync('ARCHITECTURE.md')
  const page = { name: 'page.txt', tag: '1', isForGood: true, read: async () => words }
  const http = createServer((request, response) => sender.send(request, response, page))
  await once(http.listen(0, '127.0.0.1'), 'listening')
  const ask = async () => {
    const headers = { 'accept-encoding': 'br' }
    const answer = await fetch(`http://127.0.0.1:${(http.address() as AddressInfo).port}`, { headers })
    // The length is that of the compressed bytes, while fetch unpacks the text.
    return { size: Number(answer.headers.get('content-length')), text: await answer.text() }
  }
  const first = await ask()
  // The first answer has the quick compression. The stronger one replaces it in the background, so
  // the test asks again until the size drops.
  await vi.waitFor(async () => expect((await ask()).size).toBeLessThan(first.size), 30_000)
  expect([first.text, (await ask()).text]).toEqual([String(words), String(words)])
  http.close()
})
