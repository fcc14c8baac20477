import { logger } from '@/core/logger'
import { type HostSocket, host } from '@/engine/host'

const CONNECTING = 0
const OPEN = 1

/** One connection at a time. Events of a connection that was replaced are not heard. */
export class WebSock {
  onConnected?: () => void
  onMessage?: (frame: string) => void
  onError?: (error: unknown) => void
  onClosed?: () => void
  private socket: HostSocket | null = null

  /** False while the last connection is still opening. */
  connect(url: string) {
    if (this.socket?.readyState === CONNECTING) {
      logger.debug('websocket connecting, wait for a moment...')
      return false
    }
    if (this.socket) {
      this.socket.onopen = this.socket.onmessage = this.socket.onerror = this.socket.onclose = null
    }
    let socket: HostSocket
    try {
      socket = host.openSocket(url)
    } catch (error) {
      // The browser refuses the address itself, such as an open socket on a secure page.
      this.socket = null
      host.setTimeout(() => this.onError?.(error), 0)
      return true
    }
    socket.onopen = () => this.onConnected?.()
    socket.onmessage = event => this.onMessage?.(event.data)
    socket.onerror = event => this.onError?.(event)
    socket.onclose = () => this.onClosed?.()
    this.socket = socket
    return true
  }

  /** Whether the frame went out. */
  send(frame: string) {
    if (this.socket?.readyState !== OPEN) return false
    this.socket.send(frame)
    return true
  }

  close(code?: number, reason?: string) {
    this.socket?.close(code, reason)
  }
}
