import type { Server } from 'node:http'
import type { Duplex } from 'node:stream'
import { type WebSocket, WebSocketServer } from 'ws'
import { complain } from '../game/complain'
import type { GameServer } from '../game/gameServer'
import { Budgets } from './budget'

const LARGEST_FRAME = 64 * 1024
/** Clients speak every few seconds; one that was silent for so long is gone, whatever its network says. */
const SILENCE = 30_000
/** Whoever lets more requests wait doesn't play, but floods. */
const MOST_WAITING = 300
/** Bytes that wait for a client. One that reads never comes near. */
const MOST_UNSENT = 4 * 2 ** 20

/** Lines that have something to say. What each says at once leaves in one piece. */
const held: Duplex[] = []
/** So many speak before the next requests are read: nobody waits until a thousand have heard a chat line. */
const AT_ONCE = 50

function hold(line: Duplex) {
  if (line.writableCorked) return
  line.cork()
  if (held.push(line) === 1) process.nextTick(() => release(held.splice(0)))
}

function release(lines: Duplex[]) {
  for (const line of lines.splice(0, AT_ONCE)) line.uncork()
  if (lines.length) setImmediate(release, lines)
}

/** Lets the game's sockets in at `/ws`. */
export function serveSockets(http: Server, game: GameServer) {
  // One message a turn of the event loop: whoever sends many lets others in between.
  const sockets = new WebSocketServer({
    noServer: true,
    maxPayload: LARGEST_FRAME,
    allowSynchronousEvents: false,
  })
  const budgets: Budgets<unknown> = new Budgets()
  http.on('upgrade', (request, stream, head) => {
    if (request.url?.split('?')[0] !== '/ws') return void stream.destroy()
    sockets.handleUpgrade(request, stream, head, socket => join(socket, stream, game, budgets))
  })
}

function join(socket: WebSocket, stream: Duplex, game: GameServer, budgets: Budgets<unknown>) {
  const line = game.connect({
    send(frame) {
      hold(stream)
      socket.send(frame)
      if (socket.bufferedAmount > MOST_UNSENT) socket.terminate()
    },
    close: () => socket.close(),
  })
  const waiting: string[] = []
  let turn: NodeJS.Timeout | undefined
  const work = () => {
    turn = undefined
    while (waiting.length) {
      const wait = budgets.wait(line.account ?? socket)
      if (wait) {
        turn = setTimeout(work, wait)
        return
      }
      line.receive(waiting.shift()!)
      // A greeting counts for the account that it names.
      budgets.spend(line.account ?? socket)
    }
  }

  budgets.tidy()
  const silence = setTimeout(() => socket.terminate(), SILENCE)
  socket.on('message', (data, isBinary) => {
    silence.refresh()
    if (isBinary) return
    waiting.push(String(data))
    if (waiting.length > MOST_WAITING) socket.terminate()
    else if (!turn) work()
  })
  socket.on('error', error => complain('a socket failed:', error.message))
  socket.on('close', () => {
    clearTimeout(silence)
    clearTimeout(turn)
    line.closed()
  })
}
