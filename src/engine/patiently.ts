import { host } from './host'

/** How the browsers say that the network failed, for files and for code. */
const NETWORK =
  /^(Failed to fetch|Load failed|NetworkError|network error|error loading dynamically|Importing a module script failed)/

/** Of a minute: a tunnel is longer than a few seconds. */
const TRIES = 60
const PAUSE = 1000

/** Tries a download again while the network fails, for as long as a lost connection may take to come back. */
export async function patiently<T>(load: () => Promise<T>, tries = TRIES): Promise<T> {
  try {
    return await load()
  } catch (error) {
    if (tries <= 1 || !NETWORK.test((error as Error).message)) throw error
  }
  await new Promise<void>(resolve => {
    host.setTimeout(resolve, PAUSE)
  })
  return patiently(load, tries - 1)
}
