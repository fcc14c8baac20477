import type { Role } from './role'
import { nameKey } from './world'

export const isTaken = ({ server: { records } }: Role, name: string) => !!records.find(nameKey(name))

/** No two players have the same name. */
export function takeName({ info, pid, server: { records } }: Role, name: string) {
  records.set(nameKey(info.name))
  records.set(nameKey(name), { pid })
  info.name = name
}
