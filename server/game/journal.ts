import { guard } from './guard'
import type { Changes, Store } from './store'

/** What a turn does once its changes are safe. */
export interface Turn {
  saved(): void
  /** They are lost, with those of all turns that came after them. */
  lost(error: unknown): void
}

/** Brings what turns have changed to the store, one heap after the other; the game goes on meanwhile. */
export class Journal {
  private changes: Changes = new Map()
  private turns: Turn[] = []
  /** What the store is busy with. */
  private writing: Changes | null = null

  /** `forget` hears whose texts are lost. */
  constructor(
    private readonly store: Store,
    private readonly forget: (keys: Iterable<string>) => void,
  ) {}

  /** Is there something under this key that the store doesn't have yet? */
  holds(key: string) {
    return this.changes.has(key) || !!this.writing?.has(key)
  }

  /** True when the changes are safe at once; else the turn hears of it in its turn. Throws what the store throws. */
  add(changes: Changes, turn: Turn) {
    if (!this.writing) return !changes.size || this.write(changes, [turn])
    for (const [key, text] of changes) this.changes.set(key, text)
    this.turns.push(turn)
    return false
  }

  private write(changes: Changes, turns: Turn[]) {
    const safe = this.store.write(changes)
    if (!safe) return true
    this.writing = changes
    safe.then(
      () => {
        for (const turn of turns) guard(turn.saved)
        this.goOn()
      },
      error => {
        this.forget([...changes.keys(), ...this.changes.keys()])
        const lost = [...turns, ...this.turns]
        this.changes = new Map()
        this.turns = []
        this.writing = null
        for (const turn of lost) guard(() => turn.lost(error))
      },
    )
    return false
  }

  private goOn() {
    const { changes, turns } = this
    this.changes = new Map()
    this.turns = []
    this.writing = null
    if (changes.size) this.write(changes, turns)
    else for (const turn of turns) guard(turn.saved)
  }
}
