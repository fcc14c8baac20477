import { readFileSync } from 'node:fs'
import { relative } from 'node:path'
import { setTimeout as pause } from 'node:timers/promises'
import { sourcesOf } from '../art/changes'
import { readSettings } from '../server/settings'
import { livePage } from './livePage'
import { prepare } from './prepare'
import { serve } from './serve'

// Serves the game from its sources. What is written meanwhile is there at once, and open pages go on.

const settings = readSettings(process.env)
const listFiles = () => readFileSync('build/files.json', 'utf8')

await prepare()
let files = listFiles()
let game = await serve({ saves: settings.saveDir })
const page = await livePage(game.address, settings)
page.printUrls()

const changed = new Set<string>()
let work = Promise.resolve()
page.watcher.on('all', (_, path) => {
  const file = relative('.', path)
  if (!/^(art|content|server|src)\//.test(file)) return
  if (!changed.size) work = work.then(renew).catch(error => console.error(error.message))
  changed.add(file)
})

async function renew() {
  // Some changes bring many files.
  await pause(100)
  const sources = [...changed]
  changed.clear()
  if (sources.some(file => /^(art|content|src\/config)\//.test(file))) await prepare()
  const now = listFiles()
  const ofServer = sourcesOf('server/main.ts')
  if (now !== files || sources.some(file => ofServer.has(file))) {
    // Killed, it says no good-bye: open pages wait for the next one.
    await game.stop('SIGKILL')
    game = await serve(game)
  }
  if (now !== files) page.ws.send({ type: 'full-reload' })
  files = now
}
