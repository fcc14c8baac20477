import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** A folder that goes with the script. */
function emptySaves() {
  const folder = mkdtempSync(join(tmpdir(), 'saves-'))
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }))
  return folder
}

/** As in `npm start`: with more room for what is new, the garbage collector stops a full server a quarter as often. */
const MEMORY = '--max-semi-space-size=64'

/**
 * A game server of its own for a script or test, by default on a free port and with empty saves. Its clock may go `ahead`
 * by milliseconds. Says where it is.
 */
export async function serve({ port = '0', saves = emptySaves(), ahead = 0 } = {}) {
  const clock = ahead ? ['--import', './scripts/measure/ahead.ts'] : []
  const args = [MEMORY, '--import', 'tsx', ...clock, 'server/main.ts']
  const server = spawn(process.execPath, args, {
    env: { ...process.env, HOST: '127.0.0.1', PORT: port, SAVE_DIR: saves, AHEAD: String(ahead) },
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  const ended = once(server, 'exit')
  // A script that fails leaves no server behind.
  const end = () => server.kill()
  process.once('exit', end)
  server.once('exit', () => process.off('exit', end))
  const address = await new Promise<string>((resolve, reject) => {
    server.stdout.on('data', text => {
      const found = /http:\S+/.exec(String(text))
      if (found) resolve(found[0])
      else process.stdout.write(text)
    })
    ended.then(([code]) => reject(new Error(`The server ended at once (${code})`)))
  })
  const stop = (signal: NodeJS.Signals = 'SIGTERM') => {
    server.kill(signal)
    return ended
  }
  return { address, port: new URL(address).port, pid: server.pid!, saves, stop }
}
