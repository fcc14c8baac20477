import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

/** Keeps one text from run to run. */
export interface Store {
  read(): string | null
  write(text: string): void
  /** The text can't be understood: keep it out of the way. */
  setAside(): void
}

export function memoryStore(text: string | null = null): Store {
  return {
    read: () => text,
    write: next => {
      text = next
    },
    setAside() {},
  }
}

/** A file that is either the old one or the new one, whatever happens while it is written. */
export function fileStore(dir: string): Store {
  const file = join(dir, 'world.json')
  return {
    read: () => (existsSync(file) ? readFileSync(file, 'utf8') : null),
    write(text) {
      mkdirSync(dir, { recursive: true })
      writeFileSync(`${file}.new`, text, { flush: true, mode: 0o600 })
      renameSync(`${file}.new`, file)
    },
    setAside() {
      const aside = `${file}.broken-${Date.now()}`
      renameSync(file, aside)
      console.error(`The saved game can't be read. It is kept as ${aside}; a new one begins.`)
    },
  }
}
