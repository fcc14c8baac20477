import type { Role } from './role'
import { nameKey } from './world'

/** Letters of any script, none of them invisible, and no accents without one. */
export const isName = (text: unknown): text is string =>
  typeof text === 'string' &&
  /^(?!\p{M})[\p{L}\p{M}\p{N}`~]+$/u.test(text) &&
  !/\p{Default_Ignorable_Code_Point}/u.test(text)

/** What stands beside the words of others takes no more than its line. */
export const isOneLine = (text: string) => !/[\p{Cc}\p{Zl}\p{Zp}]/u.test(text)

/** Until a player chooses a name. */
export const firstName = (pid: number) => `Survivor${pid}`

/** Nobody takes the name that another player begins with. */
export const isTaken = ({ server: { records } }: Role, name: string) =>
  /^Survivor\d+$/.test(name) || !!records.find(nameKey(name))

/** No two players have the same name. */
export function takeName({ info, pid, server: { records } }: Role, name: string) {
  records.set(nameKey(info.name))
  records.set(nameKey(name), { pid })
  info.name = name
}
