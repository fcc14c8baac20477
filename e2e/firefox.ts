/*
 * Starts Firefox and drives its first tab over one WebSocket. Commands go out as numbered JSON
 * messages, and the methods of the returned page are thin wrappers around `send`.
 */
import { on, once } from 'node:events'
import { WebSocket } from 'ws'
import type { DrivenPage } from './driven'
import { start } from './programs'

/** Firefox listens to WebDriver BiDi by itself. */
export async function startFirefox(env: object): Promise<DrivenPage> {
  const args = ['--remote-debugging-port=0', '--no-remote', '--width', '450', '--height', '900']
  // Port 0 lets Firefox choose a free one, so the address is read from what it prints.
  const address = await start('firefox-esr', args, env, /ws:\S+/)
  const socket = new WebSocket(`${address}/session`)
  await once(socket, 'open')

  let id = 0
  async function send(method: string, params: object) {
    // Listens before it sends, or a quick answer could be missed.
    const answers = on(socket, 'message')
    socket.send(JSON.stringify({ id: ++id, method, params }))
    for await (const [text] of answers) {
      const { id: of, type, message, result } = JSON.parse(String(text))
      if (type === 'error') throw new Error(`${method}: ${message}`)
      // Events and other messages are passed over. `id` is the latest number given out, so each
      // command has to wait for the one before.
      if (of === id) return result
    }
  }

  await send('session.new', { capabilities: {} })
  const { contexts } = await send('browsingContext.getTree', {})
  const { context } = contexts[0]
  return {
    open: url => send('browsingContext.navigate', { context, url }),
    async evaluate(expression) {
      const { result } = await send('script.evaluate', {
        expression,
        target: { context },
        awaitPromise: false,
      })
      return result.value
    },
    perform: actions => send('input.performActions', { context, actions }),
  }
}
