/*
 * Tests HttpClient against a faked `host.fetch` that knows two addresses and rejects the rest, and
 * then how fillUrl puts values into an address.
 */
import { expect, test, vi } from 'vitest'
import { host } from '@/engine/host'
import { HttpClient } from './httpClient'
import { fillUrl } from './urlConfig'

const answers: Record<string, () => Response> = {
  '/ok': () => new Response('fine'),
  '/missing': () => new Response('not here', { status: 404 }),
}
host.fetch = vi.fn(async url => {
  const answer = answers[url]
  if (!answer) throw new Error('no connection')
  return answer()
})

// A 404 is an answer for a GET, so its text goes to `ok`, but a failure for a form. The callback
// is heard before DONE.
test.each([
  ['/ok', ['fine', '/ok: fine'], [true, 'fine']],
  ['/missing', ['not here', '/missing: not here'], [false]],
  ['/away', ['failed', '/away: null'], [false]],
])('%s ends once for a GET and for a form', async (url, got, posted) => {
  const http = new HttpClient()
  const heard: string[] = []
  const done = new Promise(resolve =>
    http.on(HttpClient.event.DONE, (from, text) => {
      heard.push(`${from}: ${text}`)
      resolve(null)
    }),
  )
  http.get(
    url,
    text => heard.push(text),
    () => heard.push('failed'),
  )
  // The count rises at once, before the answer, and must be back at 0 when DONE is told.
  expect(http.requestCount).toBe(1)
  await done
  expect([heard, http.requestCount]).toEqual([got, 0])
  const answer = await new Promise(resolve => http.POST(url, {}, (...result) => resolve(result)))
  expect(answer).toEqual(posted)
})

test('values stay inside their field', () => {
  new HttpClient().POST('/ok', { a: 'x&y=ü', b: 2 }, () => {})
  expect(vi.mocked(host.fetch)).toHaveBeenLastCalledWith(
    '/ok',
    expect.objectContaining({ body: 'a=x%26y%3D%C3%BC&b=2' }),
  )
  // In the query an & or = is encoded, or the value would start a field of its own.
  expect(fillUrl('/login?uid={0}&v={1}', 'a&v=9', 1)).toBe('/login?uid=a%26v%3D9&v=1')
  expect(fillUrl('ws://{0}:{1}/ws?ip={0}', '[::1]', 80)).toBe('ws://[::1]:80/ws?ip=[::1]')
  // A value in the host's place must be a mere host, so a slash makes it throw.
  expect(() => fillUrl('ws://{0}/ws', 'evil.example/x?')).toThrow('no host')
})
