import { once } from 'node:events'
import { Worker } from 'node:worker_threads'
import { open } from 'lmdb'
import type { Store } from './store'

/** Follows every key that can stand in a text. */
const LAST = '\u{10ffff}'

/** A database in a folder that is there. A thread of its own waits for the disk, and nobody with it. */
export function diskStore(folder: string): Store {
  const options = { path: `${folder}/world`, encoding: 'string', overlappingSync: false } as const
  const texts = open<string, string>(options)
  const writer = new Worker(new URL('./diskWriter.mjs', import.meta.url), {
    workerData: options,
    execArgv: [],
  })
  // Without it nobody would ever get an answer again: the server ends and says why.
  writer.on('error', error => {
    throw error
  })
  writer.unref()
  return {
    get: key => texts.get(key),
    keys: prefix => [...texts.getKeys({ start: prefix, end: prefix + LAST })],
    async write(changes) {
      writer.ref()
      writer.postMessage(changes)
      const [fault] = await once(writer, 'message')
      writer.unref()
      if (fault) throw new Error(fault)
    },
    close: () => void writer.terminate().then(() => texts.close()),
  }
}
