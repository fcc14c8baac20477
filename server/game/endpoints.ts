import type { GameServer } from './gameServer'

type Endpoint = (server: GameServer, url: URL) => object | string
const endpoints = new Map<string, Endpoint>()

/** Answers an HTTP address of the client, with JSON or plain text. */
export const serve = (path: string, answer: Endpoint) => {
  endpoints.set(path, answer)
}

export function endpoint(server: GameServer, url: URL) {
  const answer = endpoints.get(url.pathname)?.(server, url)
  if (answer === undefined) return null
  return typeof answer === 'string' ? answer : JSON.stringify(answer)
}
