import type { GameServer } from './gameServer'

type Endpoint = (server: GameServer, url: URL) => object | string
const endpoints = new Map<string, Endpoint>()

/** Answers an HTTP address of the client, with JSON or plain text. */
export const serve = (path: string, answer: Endpoint) => {
  endpoints.set(path, answer)
}

export function endpoint(server: GameServer, url: URL) {
  const known = endpoints.get(url.pathname)
  if (!known) return null
  const answer = server.turn(() => known(server, url))
  return typeof answer === 'string' ? answer : JSON.stringify(answer)
}
