import { once } from 'node:events'
import { readFileSync } from 'node:fs'
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { resolve } from 'node:path'
import { openTables } from '@/config/pack'
import { setTables } from '@/core/app'
import { complain } from './game/complain'
import { GameServer } from './game/gameServer'
import type { Store } from './game/store'
import { openSave } from './save'
import { readSettings, type Settings } from './settings'
import { answers } from './web/answers'
import { buildStamp, builtPage } from './web/page'
import { serveSockets } from './web/socket'

/**
 * One process and port for the page, the HTTP endpoints and the game's sockets. Folder and port are its own before it
 * builds what it serves. Whoever comes meanwhile waits.
 */
export async function start(build = async () => {}) {
  try {
    const settings = readSettings(process.env)
    const store = await openSave(settings.saveDir)
    const isNew = store.get('world') === undefined
    const http = createServer()
    http.listen(settings.port, settings.host)
    await once(http, 'listening')
    const answer = build().then(() => open(http, store, settings))
    http.on('request', async (request, response) => (await answer)(request, response))
    http.on('error', error => complain('the port fails:', error.message))
    await answer
    const { address, port } = http.address() as AddressInfo
    const place = `http://${address.includes(':') ? `[${address}]` : address}:${port}`
    // What a forgotten variable would change shows at once.
    const world = `${isNew ? 'It begins a new world' : 'It goes on with the world'} in ${resolve(settings.saveDir)}`
    console.log(`The game is at ${place}\n${world}, in ${settings.mode} mode`)
  } catch (error) {
    const { message } = error as Error
    console.error(error instanceof TypeError ? error : message)
    process.exit(1)
  }
}

function open(http: Server, store: Store, { mode, cipherKey, avatarHosts }: Settings) {
  setTables(openTables(readFileSync('build/data/tables.txt')))
  const game = new GameServer({ store, mode, cipherKey, avatarHosts })
  const build = buildStamp()
  serveSockets(http, game, build)
  const end = () => {
    // A terminal tells both npm and the server, and npm hands it on.
    if (!http.listening) return
    // Nobody may load half a page.
    http.close()
    game.close()
    // Time for the good-byes to leave.
    setTimeout(() => process.exit(), 200)
  }
  process.on('SIGINT', end)
  process.on('SIGTERM', end)
  return answers(game, builtPage({ settings: { cipherKey, build }, pictureHosts: avatarHosts }))
}
