/*
 * Holds the registered handlers against the client's message classes, then feeds each handler odd
 * field values and looks for faults. Both tests read `requests`, which `on` fills as handlers
 * register, so a new handler is covered without a change here.
 */
import { expect, test } from 'vitest'
import { failOnFaults } from '../../testing/faults'
import { TestClient, testServer } from '../../testing/server'
import { requests } from './handlers'

/** The first one has no text and no number. */
const odd: unknown[] = [
  { toString: 1, valueOf: 1 },
  undefined,
  null,
  '',
  'constructor',
  -1,
  0.5,
  1e300,
  true,
  [[]],
]

/** These come before there is a role. */
const LOGIN = ['CS_Login', 'CS_CreateRole', 'CS_LoginRole']

test('every request of the client has a handler', () => {
  const files = import.meta.glob<object>('/src/**/*essages.ts', { eager: true })
  const answered = new Set(requests.map(({ mi }) => mi))
  // The number is read from an instance, so each class is built; the name is tested first because
  // other exports need not be constructors.
  const unanswered = Object.values(files)
    .flatMap(file => Object.entries(file))
    .filter(([name, Request]) => /^CS_/.test(name) && !answered.has(new Request().mi))
    .map(([name]) => name)
  expect(unanswered).toEqual(LOGIN)
})

test('whatever stands in the fields of a request, it is answered', () => {
  const { server, clock } = testServer()
  const faulty = requests.flatMap(request => {
    const ann = new TestClient(server)
    ann.login('ann')
    return odd.flatMap(value => {
      const fields = Object.keys(request).filter(field => field !== 'mi')
      clock.move(10_000)
      ann.ask({ ...request, ...Object.fromEntries(fields.map(field => [field, value])) })
      try {
        failOnFaults()
        return []
      } catch (error) {
        // `JSON.stringify`, since the first odd value would throw if the template turned it into
        // text.
        return [`${request.mi} ${JSON.stringify(value)}: ${String(error).slice(0, 160)}`]
      }
    })
  })
  expect(faulty).toEqual([])
})
