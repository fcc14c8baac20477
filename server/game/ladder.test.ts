/*
 * Checks that `toItsPlace` moves one member of a best-first list and leaves the others in order.
 */
import { expect, test } from 'vitest'
import { toItsPlace } from './ladder'

// In the third row a drops from 8 to 6, passes b6 and c6, and stops before d4.
test.each([
  ['up', 3, 9, ['a8', 'b6', 'c6', 'd4'], ['d9', 'a8', 'b6', 'c6']],
  ['up, behind an equal one', 3, 6, ['a8', 'b6', 'c6', 'd4'], ['a8', 'b6', 'c6', 'd6']],
  ['down, behind an equal one', 0, 6, ['a8', 'b6', 'c6', 'd4'], ['b6', 'c6', 'a6', 'd4']],
  ['down to the end', 1, 1, ['a8', 'b6', 'c6', 'd4'], ['a8', 'c6', 'd4', 'b1']],
  ['nowhere', 1, 7, ['a8', 'b6', 'c6', 'd4'], ['a8', 'b7', 'c6', 'd4']],
])('a member whose worth changed moves %s', (_, at, value, before, after) => {
  // Destructuring splits "a8" into characters, so a worth in the table has one digit.
  const members = before.map(([name, worth]) => ({ name, worth: Number(worth) }))
  members[at].worth = value
  toItsPlace(members, at, ({ worth }) => worth)
  expect(members.map(({ name, worth }) => name + worth)).toEqual(after)
})
