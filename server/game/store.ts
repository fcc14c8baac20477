import { open } from 'lmdb'

/** Keeps texts by their keys. */
export interface Store {
  get(key: string): string | undefined
  /** All keys that begin so. */
  keys(prefix: string): string[]
  /** Keeps all of these or none, and returns when they are safe. An undefined text removes its key. */
  write(changes: Map<string, string | undefined>): void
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

/** Follows every key that can stand in a text. */
const LAST = '\uffff'

/** A database in a folder that is there. */
export function diskStore(folder: string): Store {
  const texts = open<string, string>({ path: `${folder}/world`, encoding: 'string', overlappingSync: false })
  return {
    get: key => texts.get(key),
    keys: prefix => [...texts.getKeys({ start: prefix, end: prefix + LAST })],
    write(changes) {
      texts.transactionSync(() => {
        for (const [key, text] of changes) {
          if (text === undefined) texts.removeSync(key)
          else texts.putSync(key, text)
        }
      })
    },
    close: () => void texts.close(),
  }
}
