/*
 * Joins a client and a `GameServer` in one process behind the interface of a WebSocket. Data in
 * both directions travels in microtasks, so no frame arrives inside the call that sends it.
 */
import type { HostSocket } from '@/engine/host'
import type { GameServer } from './game/gameServer'

/** A socket to a server in the same process: `host.openSocket = () => memorySocket(server)`. */
export function memorySocket(server: GameServer): HostSocket {
  let state: 0 | 1 | 3 = 0
  let line: ReturnType<GameServer['connect']>

  const socket: HostSocket = {
    get readyState() {
      return state
    },
    onopen: null,
    onmessage: null,
    onerror: null,
    onclose: null,
    send(frame) {
      if (state === 1) queueMicrotask(() => line.receive(frame))
    },
    /** What is on its way is lost. */
    close: end,
  }

  function end() {
    if (state === 3) return
    state = 3
    line?.closed()
    queueMicrotask(() => socket.onclose?.({} as CloseEvent))
  }

  // Opening waits a microtask so that the caller can set `onopen` first; a socket closed before
  // that never connects.
  queueMicrotask(() => {
    if (state === 3) return
    state = 1
    line = server.connect({
      send: data => {
        queueMicrotask(() => {
          if (state === 1) socket.onmessage?.({ data } as MessageEvent)
        })
      },
      close: () => queueMicrotask(end),
    })
    socket.onopen?.({} as Event)
  })
  return socket
}
