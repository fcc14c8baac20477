import { host } from './host'

/** Of a minute: a tunnel is longer than a few seconds. */
const TRIES = 60
const PAUSE = 1000

/** What the page began to fetch before this script was there, each for the first who asks: whole or nothing. */
const { early = {} } = globalThis as { early?: Record<string, Promise<Response | null> | undefined> }

/** Asks an address. A proxy says with a status from 500 on that the server is away: that is a lost line too. */
export async function reach(url: string, options?: RequestInit) {
  const begun = early[url]
  delete early[url]
  const answer = (await begun) ?? (await host.fetch(url, options))
  if (answer.status >= 500) throw new TypeError(`${url}: ${answer.status}`)
  return answer
}

/** Tries a download again while the network fails, for as long as a lost connection may take to come back. */
export async function patiently<T>(load: () => Promise<T>, tries = TRIES): Promise<T> {
  try {
    return await load()
  } catch (error) {
    // Of this kind is a failure of the network in every browser, for files and for code.
    if (tries <= 1 || !(error instanceof TypeError)) throw error
  }
  await new Promise<void>(resolve => {
    host.setTimeout(resolve, PAUSE)
  })
  return patiently(load, tries - 1)
}
