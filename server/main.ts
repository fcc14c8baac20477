import { readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { openTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { complain } from './game/complain'
import { GameServer } from './game/gameServer'
import { openSave } from './save'
import { readSettings } from './settings'
import { ownAccount } from './web/ownAccount'
import { builtPage } from './web/page'
import { serveSockets } from './web/socket'

/** One process and port for the page, the HTTP endpoints and the game's sockets. */
async function start() {
  const { port, host, saveDir, mode, cipherKey, avatarHosts } = readSettings(process.env)
  setTables(openTables(readFileSync('build/data/tables.txt')))
  const game = new GameServer({ store: await openSave(saveDir), mode, cipherKey, avatarHosts })

  const http = createServer()
  const page = builtPage({ settings: { cipherKey }, pictureHosts: avatarHosts })
  http.on('request', async (request, response) => {
    response.setHeader('X-Content-Type-Options', 'nosniff')
    try {
      const url = new URL(request.url ?? '/', `http://${request.headers.host}`)
      if (url.pathname === '/own-account') return ownAccount(request, response)
      const answer = game.http(url)
      if (answer === null) return await page(request, response, url)
      response.setHeader('Access-Control-Allow-Origin', '*')
      response.setHeader('Cache-Control', 'no-store')
      response.end(answer)
    } catch (error) {
      complain('a request failed:', request.method, request.url?.split('?')[0], String(error))
      if (!response.headersSent) response.writeHead(400)
      response.end()
    }
  })
  serveSockets(http, game)
  http.once('error', fail)
  http.listen(port, host, () => {
    const { address, port } = http.address() as AddressInfo
    console.log(`The game is at http://${address.includes(':') ? `[${address}]` : address}:${port}`)
  })

  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => {
      // Nobody may load half a page.
      http.close()
      game.close()
      // Time for the good-byes to leave.
      setTimeout(() => process.exit(), 200)
    })
  }
}

function fail(error: Error) {
  console.error(error.message)
  process.exit(1)
}

start().catch(fail)
