import { app } from './app'
import { GameEvent } from './gameEvent'
import { logger } from './logger'

/** Logs an exception that must not stop the frame and shows it to developers. */
export function reportError(error: unknown) {
  logger.error(error)
  const stack = error instanceof Error ? error.stack : ''
  app.gameEvent.emit(GameEvent.DEBUG_ERROR, `pcall: ${error} ${stack}`)
}

/** Calls `fn` so that an exception abandons only its own work. False when it threw. */
export function pcall<A extends unknown[]>(fn: (...args: A) => unknown, thisArg?: unknown, ...args: A) {
  try {
    fn.apply(thisArg, args)
    return true
  } catch (error) {
    reportError(error)
    return false
  }
}
