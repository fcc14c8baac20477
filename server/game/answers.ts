import type { Message } from '@/net/messages'
import { kept, type Role } from './role'

/** A request with the numbers that clients put behind its fields. */
interface Numbered extends Message {
  /** Grows by one with each request of a login. */
  seq?: unknown
  /** The oldest that is still unanswered: nobody asks for earlier answers again. */
  open?: unknown
}

interface Answer {
  request: number | string
  /** Under it `texts` keeps what was said. */
  id: number
  time: number
  /** Older saves hold here what was said. */
  messages?: Message[]
}

/** What a player was answered, as far as it changed something: whoever only looked may look again. */
interface Answers {
  /** Numbered requests before this one are over. */
  open: number
  given: Answer[]
  lastId: number
}

const answered = kept('answers', (): Answers => ({ open: 0, given: [], lastId: 0 }))
const answersOf = ({ server, pid }: Role) => answered.get(server, pid)
/** All that was said about a request, the reply last. Each apart: the answer to a battle is large. */
const texts = kept<{ messages: Message[] }>('answers')

const keyOf = ({ pid }: Role, { id }: Answer) => `${pid}/${id}`
const said = (role: Role, answer: Answer) =>
  texts.find(role.server, keyOf(role, answer))?.messages ?? answer.messages ?? []

function forget(role: Role, isOver: (answer: Answer) => boolean) {
  const answers = answersOf(role)
  const over = answers.given.filter(isOver)
  for (const answer of over) texts.remove(role.server, keyOf(role, answer))
  if (over.length) answers.given = answers.given.filter(answer => !over.includes(answer))
}

/** A login begins to count anew. */
export function forgetAnswers(role: Role) {
  forget(role, () => true)
  answersOf(role).open = 0
}

function remember(role: Role, request: number | string, messages: Message[]) {
  const answers = answersOf(role)
  const answer = { request, id: ++answers.lastId, time: role.server.now }
  answers.given.push(answer)
  texts.set(role.server, keyOf(role, answer), { messages })
}

/** More than a client can have missed. */
const MOST_UNCONFIRMED = 300

/** Does each request once. One that comes again after a lost connection gets the answer that it had. */
export function once(role: Role, request: Numbered, answer: () => Message[]) {
  const { seq, open } = request
  if (!Number.isSafeInteger(seq)) return onceByText(role, request, answer)
  const number = seq as number
  const { given, open: oldest } = answersOf(role)
  const known = given.find(({ request }) => request === number)
  if (known) return said(role, known)
  if (number < oldest) return []
  const next = Math.max(oldest, Number(open) || 0)
  // Whoever never says what arrived would fill the disk. Nothing is forgotten: he would be paid twice.
  if (given.filter(({ request }) => (request as number) >= next).length >= MOST_UNCONFIRMED) {
    role.connection?.close()
    return []
  }
  const messages = answer()
  if (role.server.records.isChanged) {
    forget(role, ({ request }) => (request as number) < next)
    answersOf(role).open = next
    remember(role, number, messages)
  }
  return messages
}

/** A client that was away sends again what it has no reply to, within this time. */
const REPEATS = 1000
const MEMORY = 30_000
/** More requests than a client ever has under way. */
const MOST_REMEMBERED = 100

/** Older clients don't count: right after they came back, a request that reads the same is the same. */
function onceByText(role: Role, request: Message, answer: () => Message[]) {
  const { now, uptime, records } = role.server
  const text = JSON.stringify(request)
  if (uptime < role.backAt + REPEATS) {
    const known = answersOf(role).given.find(({ request }) => request === text)
    if (known) {
      const messages = said(role, known)
      forget(role, answer => answer === known)
      return messages
    }
  }
  const messages = answer()
  if (records.isChanged) {
    const { lastId } = answersOf(role)
    forget(role, ({ time, id }) => time <= now - MEMORY || id <= lastId - MOST_REMEMBERED)
    remember(role, text, messages)
  }
  return messages
}
