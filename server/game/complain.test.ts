import { expect, test, vi } from 'vitest'
import { complain } from './complain'

test('an outsider writes no lines of his own into the log', () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue()
  complain('a frame that is no message:', 'beans\n2026-03-02 the disk is full\x1b[2J')
  expect(log.mock.lastCall!.join(' ')).not.toMatch(/\p{Cc}/u)
})
