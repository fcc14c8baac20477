import type { GameServer } from './gameServer'
import type { Store } from './store'
import { type RoleRecord, roleKey } from './world'

/** How a player looks to others. */
export interface Face {
  pid: number
  /** Server that he plays on. */
  sid: number
  name: string
  head_pic: string
  lv: number
  ff: number
  /** When he was last here. */
  seen: number
  isComputer: boolean
}

const KIND = 'face/'

const faceOf = ({ uid, sid, seen, info }: RoleRecord): Face => {
  const { pid, name, head_pic, lv, ff } = info
  return { pid, sid, name, head_pic, lv, ff, seen, isComputer: !uid }
}

/** Gives a world from before there were faces those of its players. */
export async function addFaces(store: Store) {
  const missing = store
    .keys('role/')
    .map(role => ({ role, face: role.replace('role/', KIND) }))
    .filter(({ face }) => store.get(face) === undefined)
    .map(({ role, face }): [string, string] => [face, JSON.stringify(faceOf(JSON.parse(store.get(role)!)))])
  if (missing.length) await store.write(new Map(missing))
}

/**
 * Everybody's face, always in memory. Whoever is only shown in a list, or looked for by his strength, is not woken: the
 * records of players are large.
 */
export class Faces {
  /** Each with the key of its player's record, which takes longer to make than to look up. */
  private readonly kept = new Map<number, { face: Face; role: string }>()

  constructor(
    private readonly server: GameServer,
    store: Store,
  ) {
    for (const key of store.keys(KIND)) this.set(JSON.parse(store.get(key)!))
  }

  /** As it is now, also in the turn that changes it. */
  of(pid: number) {
    const { records } = this.server
    const known = this.kept.get(pid)
    if (!records.hasChanged(known?.role ?? roleKey(pid))) return known?.face
    const record = records.find<RoleRecord>(roleKey(pid))
    return record && faceOf(record)
  }

  /** At most so many of those who are meant, by chance. */
  some(most: number, isMeant: (face: Face) => boolean) {
    const found: number[] = []
    for (const { face } of this.kept.values()) if (isMeant(face)) found.push(face.pid)
    return Array.from(
      { length: Math.min(most, found.length) },
      () => found.splice(Math.floor(this.server.random() * found.length), 1)[0],
    )
  }

  /** Keeps what a turn has changed. */
  keep(pid: number) {
    const known = this.kept.get(pid)?.face
    const face = this.of(pid)!
    if (face === known || JSON.stringify(face) === JSON.stringify(known)) return
    this.server.records.set(KIND + pid, face)
    this.set(face)
  }

  /** What a turn has changed has not happened. */
  takeBack(pid: number) {
    const face = this.server.records.find<Face>(KIND + pid)
    if (face) this.set({ ...face })
    else this.kept.delete(pid)
  }

  private set(face: Face) {
    this.kept.set(face.pid, { face, role: roleKey(face.pid) })
  }
}
