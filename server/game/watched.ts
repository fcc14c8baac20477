type Fields = Record<PropertyKey, unknown>

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null
const copy = (value: object): object => JSON.parse(JSON.stringify(value))

/** What each stand-in stands for. */
const originals = new WeakMap<object, object>()
/** Who keeps an object that was put into something watched. */
const keepers = new WeakMap<object, Watched<object>>()

/**
 * Hands out an object that reads and changes as the given one does, and tells before anything in it changes, however
 * deep. What is put into it stays the very object that it was until `settle`, after which it is watched too.
 */
export class Watched<T extends object> {
  readonly value: T
  private readonly standIns = new WeakMap<object, object>()
  private readonly added = new Set<object>()
  private readonly handler: ProxyHandler<Fields>

  constructor(root: T, onChange: () => void) {
    this.handler = {
      get: (target, key) => {
        // Written as text it is as quick as any other.
        if (key === 'toJSON') return () => target
        const value = target[key]
        return isObject(value) && !this.added.has(value) ? this.standInOf(value) : value
      },
      set: (target, key, value) => {
        const next = this.owned(value)
        if (target[key] === next) return true
        onChange()
        if (isObject(next) && next === value) this.added.add(next)
        target[key] = next
        return true
      },
      deleteProperty: (target, key) => {
        if (key in target) onChange()
        return delete target[key]
      },
    }
    this.value = this.standInOf(root) as T
  }

  /** Until then the new objects in it can't tell of their changes. */
  settle() {
    for (const value of this.added) this.adopt(value as Fields)
    this.added.clear()
  }

  private standInOf(value: object) {
    const known = this.standIns.get(value)
    if (known) return known
    const standIn = new Proxy(value as Fields, this.handler)
    this.standIns.set(value, standIn)
    originals.set(standIn, value)
    return standIn
  }

  /** No object is in two records, where a change would reach only one. */
  private owned(value: unknown) {
    if (!isObject(value)) return value
    const original = originals.get(value)
    if (original) return this.standIns.get(original) === value ? original : copy(value)
    const keeper = keepers.get(value)
    if (keeper && keeper !== this) return copy(value)
    keepers.set(value, this)
    return value
  }

  private adopt(value: Fields) {
    for (const [key, inner] of Object.entries(value)) {
      if (!isObject(inner)) continue
      const next = this.owned(inner)
      if (next !== inner) value[key] = next
      else this.adopt(inner as Fields)
    }
  }
}
