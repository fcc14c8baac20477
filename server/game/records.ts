import { Journal, type Turn } from './journal'
import type { Changes, Store } from './store'
import { Watched } from './watched'

/** With a save that can't be read. */
export const WHAT_TO_DO = 'bring a copy back, or start with another SAVE_DIR'

interface Entry {
  /** As it is kept. */
  text?: string
  /** Read from the text when somebody asks. */
  watched?: Watched<object>
  /** What was set in this turn; undefined when it was removed. */
  fresh?: object
}

function read(key: string, text: string): object {
  try {
    return JSON.parse(text)
  } catch {
    throw new Error(`The save holds "${key}" in a damaged form: ${WHAT_TO_DO}`)
  }
}

/**
 * All that the server keeps: plain objects by key, changed in place. Who only looks pays nothing: each object tells by
 * itself that it was changed.
 */
export class Records {
  private readonly entries = new Map<string, Entry>()
  /** What the running turn has changed, or at least set anew. */
  private readonly changed = new Set<string>()
  private recent = new Set<string>()
  private readonly journal: Journal
  /** The running turn has seen what the store doesn't have yet. */
  private isAhead = false

  /** `follow` hears what is kept under a key from now on: what a turn saves, or what was there if the disk refuses it. */
  constructor(
    private readonly store: Store,
    private readonly follow: (key: string, text?: string) => void = () => {},
  ) {
    this.journal = new Journal(store, keys => {
      for (const key of keys) {
        this.entries.delete(key)
        follow(key, store.get(key))
      }
    })
  }

  /** Don't hold the object beyond this turn: only what is asked for anew is sure to be saved. */
  find<T extends object>(key: string) {
    const entry = this.entryOf(key)
    if ('fresh' in entry) return entry.fresh as T | undefined
    if (!entry.watched && entry.text !== undefined) {
      const watched = new Watched(read(key, entry.text), () => {
        if (this.entries.get(key)?.watched !== watched) throw new Error(`${key} was read anew meanwhile`)
        this.changed.add(key)
      })
      entry.watched = watched
    }
    return entry.watched?.value as T | undefined
  }

  /** Makes it when there is none. */
  get<T extends object>(key: string, make: () => T) {
    const known = this.find<T>(key)
    if (known) return known
    const value = make()
    this.set(key, value)
    return value
  }

  /** Without a value, what is kept under the key is removed. */
  set(key: string, value?: object) {
    this.entryOf(key).fresh = value
    this.changed.add(key)
  }

  /** Of all that is kept under keys that begin so, the rest of the key. */
  names(prefix: string) {
    const kept = new Set(this.store.keys(prefix))
    // What is new may still be on its way to the store.
    for (const [key, entry] of this.entries) {
      if (!key.startsWith(prefix)) continue
      if ('fresh' in entry ? entry.fresh : entry.text !== undefined) kept.add(key)
      else kept.delete(key)
    }
    return [...kept].map(key => key.slice(prefix.length))
  }

  /** The keys of what this turn has changed. */
  get changes(): Iterable<string> {
    return this.changed
  }

  hasChanged(key: string) {
    return this.changed.has(key)
  }

  get isChanged() {
    return this.changed.size > 0
  }

  /** Has anybody used it since the last `rest`? */
  isRecent(key: string) {
    return this.recent.has(key)
  }

  /**
   * Saves what the turn has changed, all or nothing, and gives its keys. `isSafe` is false when the disk takes its time:
   * then the turn hears of it, for whoever is told now must not know more than a server that comes back.
   */
  commit(turn: Turn) {
    const texts: Changes = new Map()
    for (const key of this.changed) {
      const value = this.find(key)
      const text = value && JSON.stringify(value)
      if (text !== this.entries.get(key)!.text) texts.set(key, text)
    }
    const isSafe = (!texts.size && !this.isAhead) || this.journal.add(texts, turn)
    for (const [key, text] of texts) {
      this.entries.get(key)!.text = text
      this.follow(key, text)
    }
    for (const key of this.changed) {
      const entry = this.entries.get(key)!
      if ('fresh' in entry) this.entries.set(key, { text: entry.text })
      else entry.watched?.settle()
    }
    this.changed.clear()
    this.isAhead = false
    return { isSafe, keys: texts.keys() }
  }

  /** Everything is as before the turn. */
  undo() {
    for (const key of this.changed) this.entries.set(key, { text: this.entries.get(key)!.text })
    this.changed.clear()
    this.isAhead = false
  }

  /** Forgets what nobody has used since the last call; it is read again when it is needed. */
  rest() {
    for (const key of this.entries.keys()) {
      if (!this.recent.has(key) && !this.journal.holds(key)) this.entries.delete(key)
    }
    this.recent = new Set()
  }

  private entryOf(key: string) {
    this.recent.add(key)
    this.isAhead ||= this.journal.holds(key)
    const known = this.entries.get(key)
    if (known) return known
    const entry: Entry = { text: this.store.get(key) }
    this.entries.set(key, entry)
    return entry
  }
}
