import { logger } from '@/core/logger'
import { pcall } from '@/core/pcall'
import { type EventId, EventTarget } from '@/engine/events'
import { host } from '@/engine/host'

/** What goes over HTTP instead of the socket, as `app.http`. */
export class HttpClient extends EventTarget {
  static readonly event = {
    /** A GET began. */
    Request: 'request' as EventId<[url: string]>,
    /** A GET ended; `text` is null without an answer. */
    DONE: 'done' as EventId<[url: string, text: string | null]>,
  }

  /** GETs under way; the waiting overlay shows while there are any. */
  requestCount = 0

  /** Any answer goes to `ok`, also one with an error status. */
  get(url: string, ok?: ((text: string) => void) | null, fail?: (() => void) | null) {
    this.requestCount++
    const end = (text: string | null, tell: () => void) => {
      this.requestCount--
      pcall(tell)
      this.emit(HttpClient.event.DONE, url, text)
    }
    host
      .fetch(url)
      .then(answer => answer.text())
      .then(
        text => end(text, () => ok?.(text)),
        error => {
          logger.error('http fetch error ', error)
          end(null, () => fail?.())
        },
      )
    this.emit(HttpClient.event.Request, url)
  }

  /** Sends a form. An error status counts as a failure. */
  POST(url: string, fields: Record<string, string | number>, callback: (ok: boolean, text?: string) => void) {
    const body = Object.entries(fields).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    host
      .fetch(url, {
        method: 'POST',
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        body: body.join('&'),
      })
      .then(async answer => (answer.ok ? answer.text() : null))
      .catch(() => null)
      .then(text => pcall(() => (text === null ? callback(false) : callback(true, text))))
  }
}
