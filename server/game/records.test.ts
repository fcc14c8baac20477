/*
 * Changes guilds in place through the records, then compares the keys that a commit returns, and
 * the JSON text in the store, with what was changed. Each test starts with two equal guilds
 * already saved, so that its first commit holds only its own changes. One commit ends one turn.
 */
import { expect, test } from 'vitest'
import { Records } from './records'
import { memoryStore } from './store'

interface Guild {
  name: string
  members: { pid: number; gifts?: number[] }[]
}

const newRecords = () => {
  const store = memoryStore()
  const records = new Records(store)
  // Finds the guild anew each time, because an object found before an undo throws when it is
  // changed.
  const guild = (key = 'guild') => records.find<Guild>(key)!
  for (const key of ['guild', 'other']) {
    records.set(key, { name: 'Mops', members: [{ pid: 3 }, { pid: 1 }, { pid: 2 }] })
  }
  /** Ends a turn; gives the keys of what it changed. */
  const commit = () => [...records.commit({ saved() {}, lost() {} }).keys]
  // Without this, both keys would turn up in the first commit of each test.
  commit()
  return { store, records, guild, commit }
}

test.each<[string, (guild: Guild) => void]>([
  ['a field', guild => Object.assign(guild, { name: 'Pans' })],
  ['a field deep inside', guild => guild.members[1].pid++],
  ['a field that goes', guild => delete (guild.members[0] as Partial<Guild['members'][0]>).pid],
  ['an order', guild => guild.members.sort((a, b) => a.pid - b.pid)],
  ['a list', guild => guild.members.splice(1, 1)],
  [
    'something new, also after it was put there',
    guild => {
      const member: Guild['members'][0] = { pid: 4 }
      guild.members.push(member)
      expect(guild.members.includes(member)).toBe(true)
      // Set on the plain object, this tells nobody. It is saved because the push has marked the
      // key, and the text is written only at the commit.
      member.gifts = [1]
    },
  ],
])('%s is saved by whoever changes it, and nothing by whoever looks', (_, change) => {
  const { store, records, guild, commit } = newRecords()
  JSON.stringify(guild().members.map(member => ({ ...member })))
  expect(commit()).toEqual([])
  const expected: Guild = JSON.parse(store.get('guild')!)
  change(expected)
  change(guild())
  expect(commit()).toEqual(['guild'])
  expect(JSON.parse(store.get('guild')!)).toEqual(expected)
  change(guild())
  records.undo()
  expect(guild()).toEqual(expected)
})

test('what two records were given is changed in each alone, also in a later turn', () => {
  const { store, guild, commit } = newRecords()
  const member = { pid: 9, gifts: [1] }
  guild().members.push(member)
  guild('other').members.push(member, guild().members[0])
  commit()
  guild().members[3].gifts!.push(2)
  guild().members[0].pid = 0
  expect(commit()).toEqual(['guild'])
  const kept = ['guild', 'other'].map(key => (JSON.parse(store.get(key)!) as Guild).members.slice(3))
  expect(kept).toEqual([[{ pid: 9, gifts: [1, 2] }], [{ pid: 9, gifts: [1] }, { pid: 3 }]])
})

test('what takes the place of a record is saved too when it changes later', () => {
  const { store, records, guild, commit } = newRecords()
  guild().name = 'Old'
  records.set('guild')
  records.get<Guild>('guild', () => ({ name: 'New', members: [] }))
  commit()
  // The commit dropped the object that was made, so this one is read from the text and tells of
  // its change.
  guild().members.push({ pid: 1 })
  expect(commit()).toEqual(['guild'])
  expect(JSON.parse(store.get('guild')!)).toEqual({ name: 'New', members: [{ pid: 1 }] })
})
