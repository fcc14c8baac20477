type Fields = Record<PropertyKey, unknown>

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null

/** Under it a stand-in gives the object that it stands for. */
const ORIGINAL = Symbol('original')

type Plain<T> = T extends object ? { readonly [K in keyof T]: Plain<T[K]> } : T

/** The same, only to be read: several times quicker where a list has a thousand members. */
export const plain = <T extends object>(value: T) => ((value as Fields)[ORIGINAL] ?? value) as Plain<T>

/**
 * Hands out an object that reads and changes as the given one does, and tells before anything in it changes, however
 * deep. What is put into it stays the very object that it was until `settle`.
 */
export class Watched<T extends object> {
  readonly value: T
  private readonly standIns = new WeakMap<object, object>()
  /** New objects in it, and all places that they came to. They can't tell of changes. */
  private readonly added = new Set<unknown>()
  private places: [target: Fields, key: PropertyKey][] = []
  private readonly handler: ProxyHandler<Fields>

  constructor(root: T, onChange: () => void) {
    this.handler = {
      get: (target, key) => {
        const value = target[key]
        if (isObject(value)) return this.added.has(value) ? value : this.standInOf(value)
        if (key === ORIGINAL) return target
        // Written as text it is as quick as any other.
        if (key === 'toJSON') return () => target
        return value
      },
      set: (target, key, value) => {
        const next = this.ownOriginal(value)
        if (target[key] === next) return true
        onChange()
        if (isObject(next) && next === value) {
          this.added.add(next)
          this.places.push([target, key])
        }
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

  /** The new objects become its own: copies that nobody else can change. */
  settle() {
    for (const [target, key] of this.places) {
      if (this.added.has(target[key])) target[key] = JSON.parse(JSON.stringify(target[key]))
    }
    this.added.clear()
    this.places = []
  }

  private standInOf(value: object) {
    let standIn = this.standIns.get(value)
    if (!standIn) {
      standIn = new Proxy(value as Fields, this.handler)
      this.standIns.set(value, standIn)
    }
    return standIn
  }

  private ownOriginal(value: unknown) {
    const original = isObject(value) && (value as Fields)[ORIGINAL]
    return original && this.standIns.get(original) === value ? original : value
  }
}
