import { afterEach, vi } from 'vitest'

let faults: string[] = []

/** What only a programmer can cause: the game catches and logs it, and goes on. */
function faultsIn([first, second]: unknown[]) {
  const errors = [first, second].filter(arg => arg instanceof TypeError || arg instanceof ReferenceError)
  return [...errors.map(error => String(error.stack)), ...(first === NOBODY ? [`${first} ${second}`] : [])]
}

/** How the server logs a request without a handler. */
const NOBODY = 'nobody answers'

/** Keeps the log of game and server from the screen. A fault in it fails the test. */
export function watchLog() {
  vi.spyOn(console, 'log').mockReturnValue()
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.spyOn(console, 'error').mockImplementation((...args) => {
    faults.push(...faultsIn(args))
  })
}

export function failOnFaults() {
  const [fault] = faults
  faults = []
  if (fault) throw new Error(fault)
}

afterEach(failOnFaults)
