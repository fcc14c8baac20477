import type { Message } from '@/net/messages'
import { ANSWERS } from './records'
import type { Role } from './role'

/** A request with the numbers that clients put behind its fields. */
interface Numbered extends Message {
  /** Grows by one with each request of a login. */
  seq?: unknown
  /** The oldest that is still unanswered: nobody asks for earlier answers again. */
  open?: unknown
}

interface Answer {
  request: number | string
  /** What was said about it, the reply last. */
  messages: Message[]
  time: number
}

/** Kept apart from the role: the answer to a battle is large. */
interface Answers {
  /** Numbered requests before this one are over; of the others, those that were done are given. */
  open: number
  given: Answer[]
}

const answersOf = ({ server, pid }: Role) =>
  server.records.get<Answers>(ANSWERS + pid, () => ({ open: 0, given: [] }))

/** A login begins to count anew. */
export function forgetAnswers(role: Role) {
  Object.assign(answersOf(role), { open: 0, given: [] })
}

/** Does each request once. One that comes again after a lost connection gets the answer that it had. */
export function once(role: Role, request: Numbered, answer: () => Message[]) {
  const { seq, open } = request
  if (!Number.isSafeInteger(seq)) return onceByText(role, request, answer)
  const answers = answersOf(role)
  // Changes nothing, so that a full disk can't turn what was done into a refusal.
  const known = answers.given.find(({ request }) => request === seq)
  if (known) return known.messages
  if ((seq as number) < answers.open) return []
  answers.open = Math.max(answers.open, Number(open) || 0)
  answers.given = answers.given.filter(given => (given.request as number) >= answers.open)
  const messages = answer()
  answers.given.push({ request: seq as number, messages, time: role.server.now })
  return messages
}

/** A client that was away sends again what it has no reply to, within this time. */
const REPEATS = 1000
const MEMORY = 30_000
/** More requests than a client ever has under way. */
const MOST_REMEMBERED = 100

/** Older clients don't count: right after they came back, a request that reads the same is the same. */
function onceByText(role: Role, request: Message, answer: () => Message[]) {
  const { now } = role.server
  const answers = answersOf(role)
  const text = JSON.stringify(request)
  answers.given = answers.given.filter(({ time }) => time > now - MEMORY).slice(-MOST_REMEMBERED)
  const known = now < role.backAt + REPEATS && answers.given.find(given => given.request === text)
  if (known) {
    answers.given = answers.given.filter(given => given !== known)
    return known.messages
  }
  const messages = answer()
  answers.given.push({ request: text, messages, time: now })
  return messages
}
