import type { Message, ReplyTo } from '@/net/messages'
import { report } from './complain'
import { Refusal } from './refusal'
import type { Role } from './role'

/** A message as handlers write it; id and code are added on the way out. */
export type Fields<Message> = Omit<Message, 'mi' | 'code'>

/** What a handler returns; nothing when the reply is only a yes. */
// biome-ignore lint: `{}` tells whether any field must be there, and a handler may return nothing
type Answer<Message> = {} extends Fields<Message> ? Fields<Message> | void : Fields<Message>

type Handler = (role: Role, request: never) => unknown

const handlers = new Map<number, Handler>()
/** Every request that is answered, with nothing in its fields. */
export const requests: Message[] = []

/**
 * Answers a request of a player:
 * `on(CS_GetProfit, role => …)`. What the handler changes reaches the client before the reply.
 * The fields of a request may hold anything, whatever their type says: compare with `===` or check them first.
 */
export function on<Request extends Message>(
  Request: new (...args: never[]) => Request,
  handler: (role: Role, request: Request) => Answer<ReplyTo<Request>>,
) {
  const empty = new (Request as new () => Request)()
  const { mi } = empty
  if (handlers.has(mi)) throw new Error(`${mi} has a handler already`)
  requests.push(empty)
  handlers.set(mi, handler)
}

/** The reply to a request. One that nobody knows gets an empty one, or the client would wait for ever. */
export function answer(role: Role, request: Message): Message & { code: number } {
  const { mi } = request
  const handler = handlers.get(mi)
  if (!handler) report(role, 'nobody answers', mi)
  try {
    return { mi, code: 0, ...(handler?.(role, request as never) as object | undefined) }
  } catch (error) {
    if (error instanceof Refusal) return { mi, code: error.code }
    throw error
  }
}
