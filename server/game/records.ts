import type { Store } from './store'

interface Entry {
  value?: object
  /** As it is kept. */
  text?: string
}

/** Begins the keys of what players were answered. */
export const ANSWERS = 'answers/'

/** All that the server keeps: plain objects by key, changed in place. Whatever a turn has used is looked through at its end. */
export class Records {
  private readonly entries = new Map<string, Entry>()
  private readonly used = new Set<string>()
  private recent = new Set<string>()

  constructor(private readonly store: Store) {}

  /** Don't hold the object beyond this turn: only what is asked for anew is saved. */
  find<T extends object>(key: string) {
    return this.use(key).value as T | undefined
  }

  /** Makes it when there is none. */
  get<T extends object>(key: string, make: () => T) {
    const entry = this.use(key)
    entry.value ??= make()
    return entry.value as T
  }

  /** Nothing removes it. */
  set(key: string, value?: object) {
    this.use(key).value = value
  }

  /** Of all that is kept under keys that begin so, the rest of the key. */
  names(prefix: string) {
    const kept = new Set(this.store.keys(prefix))
    for (const key of this.used) {
      if (!key.startsWith(prefix)) continue
      if (this.entries.get(key)!.value) kept.add(key)
      else kept.delete(key)
    }
    return [...kept].map(key => key.slice(prefix.length))
  }

  /** The keys that this turn has asked for. */
  get inUse() {
    return [...this.used]
  }

  /** Since the last rest. */
  isRecent(key: string) {
    return this.recent.has(key)
  }

  /** Saves what the turn has changed, all or nothing. Gives its keys. */
  commit() {
    const changes = new Map<string, string | undefined>()
    for (const key of this.used) {
      const { value, text } = this.entries.get(key)!
      const now = value && JSON.stringify(value)
      if (now !== text) changes.set(key, now)
    }
    // Whoever only looked may look again: what he was told waits for the next change.
    if (![...changes.keys()].some(key => !key.startsWith(ANSWERS))) changes.clear()
    if (changes.size) this.store.write(changes)
    for (const [key, text] of changes) this.entries.get(key)!.text = text
    this.used.clear()
    return [...changes.keys()]
  }

  /** Everything is as before the turn. */
  undo() {
    for (const key of this.used) this.entries.delete(key)
    this.used.clear()
  }

  /** Forgets what nobody has used since the last call; it is read again when it is needed. */
  rest() {
    for (const key of this.entries.keys()) if (!this.recent.has(key)) this.entries.delete(key)
    this.recent = new Set()
  }

  private use(key: string) {
    this.used.add(key)
    this.recent.add(key)
    const known = this.entries.get(key)
    if (known) return known
    const text = this.store.get(key)
    const entry: Entry = { text, value: text === undefined ? undefined : JSON.parse(text) }
    this.entries.set(key, entry)
    return entry
  }
}
