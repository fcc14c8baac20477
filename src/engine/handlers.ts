import type { Handler } from './events'

interface HandlerEntry {
  handler: Handler
  target?: unknown
  /** Handed over after the event's own arguments. */
  data?: unknown
}

/** The listeners of one widget event. Layouts fill it by naming a method of their view. */
export class Handlers {
  list: HandlerEntry[] = []

  add(handler: Handler, target?: unknown, data?: unknown) {
    this.list = [...this.list, { handler, target, data }]
  }

  insertFirst(handler: Handler, target?: unknown, data?: unknown) {
    this.list = [{ handler, target, data }, ...this.list]
  }

  /** Makes this the only listener. */
  set(handler: Handler, target?: unknown, data?: unknown) {
    this.list = [{ handler, target, data }]
  }

  clear() {
    this.list = []
  }

  emit(...args: unknown[]) {
    for (const { handler, target, data } of this.list) {
      handler.apply(target, data === undefined ? args : [...args, data])
    }
  }
}
