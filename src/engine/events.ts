// biome-ignore lint/suspicious/noExplicitAny: of events that don't tell what they carry
type Any = any[]
export type Handler = (...args: Any) => unknown
type EventName = string | number

/** The name of an event, which knows what handlers get with it: `LEVEL_UP: 1 as EventId<[level: number]>`. */
export type EventId<Args extends unknown[] = []> = EventName & { readonly tells?: Args }
export type AnyEvent = EventId<Any>

type ArgsOf<Event> = Event extends { readonly tells?: infer Args } ? (Args extends Any ? Args : Any) : Any

interface Listener {
  handler: Handler
  target: unknown
  once: boolean
  lasting: boolean
}

/** What is left out stands for any. */
const isMeant = (listener: Listener, handler?: Handler, target?: unknown) =>
  (handler === undefined || listener.handler === handler) &&
  (target === undefined || listener.target === target)

/** Calls handlers by event name, at once and in order of registration. */
export class EventTarget {
  /** What is added while this is set stays when its target rests. */
  static isLasting = false
  private listeners = new Map<EventName, Listener[]>()

  /** The same event, handler and target are kept once. */
  on<Event extends EventName>(event: Event, handler: (...args: ArgsOf<Event>) => unknown, target?: unknown) {
    this.add(event, { handler, target, once: false, lasting: EventTarget.isLasting })
  }

  once<Event extends EventName>(
    event: Event,
    handler: (...args: ArgsOf<Event>) => unknown,
    target?: unknown,
  ) {
    this.add(event, { handler, target, once: true, lasting: EventTarget.isLasting })
  }

  /** Without a target the handler goes for every target. */
  off(event: EventName, handler?: Handler, target?: unknown) {
    this.keep(event, l => !isMeant(l, handler, target))
  }

  /** Drops all that the target hears, or only what it hears while it is awake. */
  targetOff(target: unknown, rests = false) {
    for (const event of [...this.listeners.keys()]) {
      this.keep(event, l => l.target !== target || (rests && l.lasting))
    }
  }

  hasEventListener(event: EventName, handler?: Handler, target?: unknown) {
    return !!this.listeners.get(event)?.some(l => isMeant(l, handler, target))
  }

  /** Listeners added meanwhile wait for the next call, removed ones are skipped. */
  emit<Event extends EventName>(event: Event, ...args: ArgsOf<Event>) {
    const list = this.listeners.get(event)
    if (!list) return
    for (const listener of list) {
      if (this.listeners.get(event) !== list && !this.listeners.get(event)?.includes(listener)) continue
      if (listener.once) this.keep(event, l => l !== listener)
      this.call(listener.handler, listener.target, args)
    }
  }

  removeAllListeners() {
    this.listeners.clear()
  }

  protected call(handler: Handler, target: unknown, args: unknown[]) {
    handler.apply(target, args)
  }

  // Lists are replaced, never changed, so a running emit goes on with the one it began.
  private add(event: EventName, listener: Listener) {
    const list = this.listeners.get(event) ?? []
    if (list.some(l => l.handler === listener.handler && l.target === listener.target)) return
    this.listeners.set(event, [...list, listener])
  }

  private keep(event: EventName, wanted: (listener: Listener) => boolean) {
    const list = this.listeners.get(event)
    if (!list) return
    const left = list.filter(wanted)
    if (left.length) this.listeners.set(event, left)
    else this.listeners.delete(event)
  }
}
