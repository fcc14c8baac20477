import { spawn } from 'node:child_process'
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** A game server of its own for a script or test: free port, empty saves. Says where it is. */
export async function serve({ dev = false } = {}) {
  const server = spawn('npx', ['tsx', 'server/main.ts', ...(dev ? ['--dev', '--still'] : [])], {
    // A build in this process leaves its own NODE_ENV behind.
    env: {
      ...process.env,
      NODE_ENV: dev ? 'development' : 'production',
      PORT: '0',
      SAVE_DIR: mkdtempSync(join(tmpdir(), 'saves-')),
    },
    stdio: ['ignore', 'pipe', 'inherit'],
    detached: true,
  })
  const address = await new Promise<string>((resolve, reject) => {
    server.stdout.on('data', text => {
      const found = /http:\S+/.exec(String(text))
      if (found) resolve(found[0])
    })
    server.once('exit', code => reject(new Error(`The server ended at once (${code})`)))
  })
  return { address, stop: () => process.kill(-server.pid!, 'SIGTERM') }
}
