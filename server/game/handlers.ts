import type { Message } from '@/net/messages'
import { Code, Refusal } from './refusal'
import type { Role } from './role'

/** A reply as a handler returns it; id and code are added on the way out. */
export type Reply<Record> = Omit<Record, 'mi' | 'code'>

type Handler = (role: Role, request: never) => unknown

const handlers = new Map<number, Handler>()

/**
 * Answers a request of a player:
 * `on(CS_GetProfit, (role): Reply<SC_GetProfit> => …)`. What the handler changes reaches the client before the reply.
 * The fields of a request may hold anything, whatever their type says: compare with `===` or check them first.
 */
export function on<Request extends Message>(
  Request: new (...args: never[]) => Request,
  handler: (role: Role, request: Request) => unknown,
) {
  const { mi } = new (Request as new () => Request)()
  if (handlers.has(mi)) throw new Error(`${mi} has a handler already`)
  handlers.set(mi, handler)
}

/** The reply to a request. What no feature answers yet gets an empty one, or the client would wait for ever. */
export function answer(role: Role, request: Message): Message & { code: number } {
  const { mi } = request
  try {
    return { mi, code: 0, ...(handlers.get(mi)?.(role, request as never) as object | undefined) }
  } catch (error) {
    if (error instanceof Refusal) return { mi, code: error.code }
    console.error(`${mi} failed`, error)
    return { mi, code: Code.Busy }
  }
}
