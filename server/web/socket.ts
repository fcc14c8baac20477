import type { Server } from 'node:http'
import type { Duplex } from 'node:stream'
import { WebSocket, WebSocketServer } from 'ws'
import { MsgId_NotifyServerClose } from '@/net/loginMessages'
import type { SC_Base } from '@/net/messages'
import { complain } from '../game/complain'
import type { GameServer } from '../game/gameServer'
import { Budgets } from './budget'
import { asBytes, hold } from './lines'

const LARGEST_FRAME = 64 * 1024
/** Clients speak every few seconds; one that was silent for so long is gone, whatever its network says. */
const SILENCE = 30_000
/** Whoever lets more requests wait doesn't play, but floods. */
const MOST_WAITING = 300
/** Bytes that wait for a client. One that reads never comes near. */
const MOST_UNSENT = 4 * 2 ** 20

/** A page from before an update plays by old rules: it begins anew when it hears this. */
function sendAway(socket: WebSocket, { protocol }: GameServer) {
  socket.send(protocol.serialize({ mi: MsgId_NotifyServerClose, code: 0 } as SC_Base))
  socket.close()
}

/** Lets the game's sockets in at `/ws`. They name the build of their page, if they know it. */
export function serveSockets(http: Server, game: GameServer, build: string) {
  // One message a turn of the event loop: whoever sends many lets others in between.
  const sockets = new WebSocketServer({
    noServer: true,
    maxPayload: LARGEST_FRAME,
    allowSynchronousEvents: false,
  })
  const budgets: Budgets<unknown> = new Budgets()
  http.on('upgrade', (request, stream, head) => {
    const [path, query] = request.url!.split('?')
    if (path !== '/ws') return void stream.destroy()
    const theirs = new URLSearchParams(query).get('build') ?? build
    sockets.handleUpgrade(request, stream, head, socket => {
      socket.on('error', error => complain('a socket failed:', error.message))
      if (theirs === build) join(socket, stream, game, budgets)
      else sendAway(socket, game)
    })
  })
}

function join(socket: WebSocket, stream: Duplex, game: GameServer, budgets: Budgets<unknown>) {
  const line = game.connect({
    send(frame, canWait) {
      if (socket.readyState !== WebSocket.OPEN) return
      hold(stream, canWait)
      socket.send(canWait ? asBytes(frame) : frame, { binary: false })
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
  socket.on('close', () => {
    clearTimeout(silence)
    clearTimeout(turn)
    line.closed()
  })
}
