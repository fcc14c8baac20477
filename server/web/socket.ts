import type { Server } from 'node:http'
import { type WebSocket, WebSocketServer } from 'ws'
import type { GameServer } from '../game/gameServer'

const LARGEST_FRAME = 64 * 1024
/** Clients speak every few seconds; one that was silent for so long is gone, whatever its network says. */
const SILENCE = 30_000

/** Lets the game's sockets in at `/ws`. */
export function serveSockets(http: Server, game: GameServer) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_FRAME })
  http.on('upgrade', (request, stream, head) => {
    if (request.url?.split('?')[0] !== '/ws') {
      // The live page has a socket of its own.
      if (http.listenerCount('upgrade') === 1) stream.destroy()
      return
    }
    sockets.handleUpgrade(request, stream, head, socket => join(socket, game))
  })
}

function join(socket: WebSocket, game: GameServer) {
  const line = game.connect({
    send: frame => socket.send(frame),
    close: () => socket.close(),
  })
  const silence = setTimeout(() => socket.terminate(), SILENCE)
  socket.on('message', (data, isBinary) => {
    silence.refresh()
    if (!isBinary) line.receive(String(data))
  })
  socket.on('error', error => console.warn('a socket failed:', error.message))
  socket.on('close', () => {
    clearTimeout(silence)
    line.closed()
  })
}
