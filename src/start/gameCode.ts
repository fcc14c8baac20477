import { app } from '@/core/app'
import { patiently } from '@/engine/patiently'

/** So often in a row the server answers and still a part of the code doesn't come. */
const HOPELESS = 3

/** All browsers say it so when a script doesn't come. Other errors are mistakes in it, which no new page mends. */
const MISSING = /module/i

export async function isServerThere() {
  try {
    return (await fetch(location.href, { method: 'HEAD', cache: 'no-store' })).ok
  } catch {
    return false
  }
}

/**
 * Loads a part of the game's code. Sometimes only a new page gets it: Firefox never asks again for a script that
 * broke off, and an update takes the old ones away.
 */
export function loadCode<T>(load: () => Promise<T>) {
  let failures = 0
  return patiently(async () => {
    try {
      return await load()
    } catch (error) {
      if (!MISSING.test(String(error))) throw new Error(String(error), { cause: error })
      failures = (await isServerThere()) ? failures + 1 : 0
      if (failures === HOPELESS) app.restart()
      throw error
    }
  })
}
