/*
 * Starts WebKit's driver on a free port and drives a page through it by HTTP. A session is opened
 * first, and its id is part of every later path.
 */
import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { vi } from 'vitest'
import type { DrivenPage } from './driven'
import { start } from './programs'

/**
 * Port 0 makes the system pick a port; it is let go at once so that the driver can take it.
 */
async function freePort() {
  const server = createServer().listen(0)
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  server.close()
  return port
}

/** WebKit, the engine of Safari, in the small browser that comes with its driver. */
export async function startWebKit(env: object): Promise<DrivenPage> {
  const port = await freePort()
  const address = `http://127.0.0.1:${port}/session`
  await start('WebKitWebDriver', [`--port=${port}`], env)
  const post = async (path: string, body: object) => {
    const answer = await fetch(address + path, { method: 'POST', body: JSON.stringify(body) })
    const { value } = await answer.json()
    if (!answer.ok) throw new Error(`${path}: ${value.message}`)
    return value
  }
  // `start` was given no form to wait for, so it resolves before the driver listens. Until then
  // `post` fails and is tried again.
  const { sessionId } = await vi.waitFor(() => post('', { capabilities: {} }), 120_000)
  await post(`/${sessionId}/window/rect`, { width: 450, height: 900 })
  return {
    open: url => post(`/${sessionId}/url`, { url }),
    // The driver runs the script as the body of a function: without `return` no value comes back.
    evaluate: code => post(`/${sessionId}/execute/sync`, { script: `return ${code}`, args: [] }),
    perform: actions => post(`/${sessionId}/actions`, { actions }),
  }
}
