import type { Message } from '@/net/messages'
import type { Deed } from '@/player/task/deed'
import type { GameServer } from './gameServer'
import type { Role } from './role'

/** Something that happens to every role. Call it with what your feature does then. */
function moment<Args extends unknown[], Result = void>() {
  const parts: ((...args: Args) => Result)[] = []
  const join = (part: (...args: Args) => Result) => {
    parts.push(part)
  }
  join.run = (...args: Args) => parts.map(part => part(...args))
  return join
}

/** A new day for this role: daily counters begin anew. A role that is away lives through it when it is next needed. */
export const everyDay = moment<[role: Role, begins: { week: boolean; month: boolean }]>()

/** The player comes in, after `away` milliseconds. */
export const onEnter = moment<[role: Role, away: number]>()

/**
 * A client is back after a lost connection, and its player after `away` milliseconds; 0 when only the line broke, and when an
 * answer that was lost comes again.
 */
export const onReturn = moment<[role: Role, away: number]>()

/** A client asks for this only once, though others or time change it. Whoever comes back missed that, and gets it anew. */
export const askedOnce = (request: Message, concerns = (_role: Role) => true) =>
  onReturn(role => {
    if (concerns(role)) role.pushAnswer(request)
  })

/**
 * Time brings something to a role that plays. Runs about a second after the role changed, at midnight, and when it is
 * due: give back when that is, in ms, or 0 for never.
 */
export const whenDue = moment<[role: Role], number | number[] | undefined>()

/** About once a second while anybody plays, for what belongs to all. */
export const whilePlayed = moment<[server: GameServer]>()

/** The player has something that he may not have had before: an item, or a partner with another star. */
export const onFind = moment<[role: Role, cid: number]>()

/** The player watched a clip, a row of `advertise`, and got what it pays. */
export const onClip = moment<[role: Role, clip: number]>()

/** The player did something that counts; of what is "reached", `amount` is how far he is now. */
export const onDeed = moment<[role: Role, deed: Deed, amount: number]>()
