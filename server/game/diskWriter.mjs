import { parentPort, workerData } from 'node:worker_threads'
import { open } from 'lmdb'

// The thread that writes what `diskStore` gets. Plain JavaScript: a thread starts a file as it is.

const texts = open(workerData)

parentPort.on('message', changes => {
  try {
    texts.transactionSync(() => {
      for (const [key, text] of changes) {
        if (text === undefined) texts.removeSync(key)
        else texts.putSync(key, text)
      }
    })
    parentPort.postMessage('')
  } catch (error) {
    parentPort.postMessage(String(error))
  }
})
