import type { IncomingMessage, ServerResponse } from 'node:http'

const COOKIE = 'own-account'
const YEAR = 365 * 24 * 60 * 60
/** An id as the page encodes it. */
const ID = /^[\w.~!*'()%-]{0,600}$/

/**
 * Keeps the id of a browser's own account in a cookie and answers with it: Safari forgets what a page stored after a
 * week without a visit. The header is ours, so neither a link nor another site can ask, or plant an account.
 */
export function ownAccount({ headers }: IncomingMessage, response: ServerResponse) {
  const told = headers['x-own-account']
  if (typeof told !== 'string' || !ID.test(told)) return void response.writeHead(403).end()
  const kept = headers.cookie?.split('; ').find(cookie => cookie.startsWith(`${COOKIE}=`))
  const id = told || (kept?.slice(COOKIE.length + 1) ?? '')
  const isSecure = headers.origin?.startsWith('https:')
  const rules = `Path=/own-account; Max-Age=${YEAR}; HttpOnly; SameSite=Lax${isSecure ? '; Secure' : ''}`
  if (id) response.setHeader('Set-Cookie', `${COOKIE}=${id}; ${rules}`)
  response.setHeader('Cache-Control', 'no-store')
  response.end(id)
}
