import type { GameServer } from './gameServer'
import { some } from './some'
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
  /** As they were when the last turn ended, each at its own place. */
  private readonly all: Face[] = []
  private readonly places = new Map<number, number>()

  constructor(
    private readonly server: GameServer,
    store: Store,
  ) {
    for (const key of store.keys(KIND)) this.follow(key, store.get(key))
  }

  /** Something else is kept under this key. */
  follow(key: string, text?: string) {
    if (!key.startsWith(KIND)) return
    if (text) this.set(JSON.parse(text))
    else this.forget(Number(key.slice(KIND.length)))
  }

  /** As it is now, also in the turn that changes it. */
  of(pid: number) {
    const { records } = this.server
    const key = roleKey(pid)
    if (!records.hasChanged(key)) return this.known(pid)
    const record = records.find<RoleRecord>(key)
    return record && faceOf(record)
  }

  /** At most so many of those who are meant, by chance. */
  some(most: number, isMeant: (face: Face) => boolean) {
    return some(this.all, most, this.server.random, isMeant).map(({ pid }) => pid)
  }

  /** Saves with the running turn what that has changed. */
  keep(pid: number) {
    const known = this.known(pid)
    const face = this.of(pid)!
    if (face !== known && JSON.stringify(face) !== JSON.stringify(known))
      this.server.records.set(KIND + pid, face)
  }

  private known(pid: number): Face | undefined {
    return this.all[this.places.get(pid)!]
  }

  private set(face: Face) {
    const place = this.places.get(face.pid) ?? this.all.length
    this.all[place] = face
    this.places.set(face.pid, place)
  }

  /** The last one takes the free place. */
  private forget(pid: number) {
    const place = this.places.get(pid)
    if (place === undefined) return
    const last = this.all.pop()!
    this.places.delete(pid)
    if (last.pid === pid) return
    this.all[place] = last
    this.places.set(last.pid, place)
  }
}
