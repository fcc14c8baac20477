import { afterEach, vi } from 'vitest'

let faults: string[] = []

/** What only a programmer can cause: the game catches and logs it, and goes on. A request that no handler knows, too. */
const FAULT = /\b(Type|Reference)Error: |\bnobody answers/

/** Keeps the log of game and server from the screen. A fault in it fails the test. */
export function watchLog() {
  vi.spyOn(console, 'log').mockReturnValue()
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.spyOn(console, 'error').mockImplementation((...args) => {
    const said = args.map(arg => (arg instanceof Error ? arg.stack : String(arg))).join(' ')
    if (FAULT.test(said)) faults.push(said)
  })
}

export function failOnFaults() {
  const [fault] = faults
  faults = []
  if (fault) throw new Error(fault)
}

afterEach(failOnFaults)
