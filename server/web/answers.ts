import type { IncomingMessage, RequestListener } from 'node:http'
import { complain } from '../game/complain'
import type { GameServer } from '../game/gameServer'
import { ownAccount } from './ownAccount'
import type { Page } from './page'

/** What a request asks for; nothing when its address can't be read. */
function addressOf({ url = '/', headers }: IncomingMessage) {
  try {
    const address = new URL(url, `http://${headers.host}`)
    decodeURI(address.pathname)
    return address
  } catch {
    return null
  }
}

/** Answers requests from the game, or with a file of the page. */
export function answers(game: GameServer, page: Page): RequestListener {
  return async (request, response) => {
    response.setHeader('X-Content-Type-Options', 'nosniff')
    // The port is closed, but lines on which nothing was asked yet live on. A page would begin anew and find nobody.
    if (game.isClosed) return void response.writeHead(503, { Connection: 'close' }).end()
    const url = addressOf(request)
    if (!url) return void response.writeHead(400).end()
    try {
      if (url.pathname === '/own-account') return ownAccount(request, response)
      const answer = game.http(url)
      if (answer === null) return await page(request, response, url)
      response.setHeader('Access-Control-Allow-Origin', '*')
      response.setHeader('Cache-Control', 'no-store')
      response.end(answer)
    } catch (error) {
      complain('a request failed:', request.method, url.pathname, String(error))
      if (!response.headersSent) response.writeHead(503)
      response.end()
    }
  }
}
