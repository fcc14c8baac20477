import { Worker } from 'node:worker_threads'
import { expect } from 'vitest'

// In an endless loop a test never hears that its time is up. Another thread ends it, or the whole run would stand still.
const watchman = new Worker(new URL('./watchman.mjs', import.meta.url), {
  workerData: expect.getState().testPath,
})
watchman.unref()
setInterval(() => watchman.postMessage('all is well'), 1000).unref()
