/** What is kept by keys; an undefined text removes its key. */
export type Changes = Map<string, string | undefined>

/** Keeps texts by their keys. */
export interface Store {
  get(key: string): string | undefined
  /** All keys that begin so. */
  keys(prefix: string): string[]
  /** Keeps all of these or none. They are safe when it returns, or when its promise is kept. */
  write(changes: Changes): void | Promise<void>
  close(): void
}

export function memoryStore(): Store {
  const texts = new Map<string, string>()
  return {
    get: key => texts.get(key),
    keys: prefix => [...texts.keys()].filter(key => key.startsWith(prefix)),
    write(changes) {
      for (const [key, text] of changes) {
        if (text === undefined) texts.delete(key)
        else texts.set(key, text)
      }
    },
    close() {},
  }
}
