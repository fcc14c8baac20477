/*
 * Checks table lookup, record building and data errors by packing small row sets and reading them
 * back through the same path as real data. Tables open first, and a record is built only when a
 * lookup or list asks for it, so some bad data fails on opening and some only on reading. The
 * tests share one silenced console.error spy, which records failed lookups.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { sampleTables } from '../../testing/sampleTables'
import { openTables, packTables, type Rows } from './pack'
import { loadOrder, type TableName } from './schema'

const errors = vi.spyOn(console, 'error').mockImplementation(() => {})
// Clears the recorded calls but keeps the silencing, so a test that compares the whole call list
// sees only its own misses.
beforeEach(() => errors.mockClear())

/** Tables without rows, but for these. */
const build = (samples: { [T in TableName]?: object[] }) =>
  openTables(packTables(Object.fromEntries(loadOrder.map(table => [table, samples[table] ?? []])) as Rows))

test('rows are found by their key, whose type counts', () => {
  const tables = sampleTables({
    msg_lang: [{ key: '1', en_text: 'lost' }],
    legion_level: [
      { level: 2, exp: 10 },
      { level: 2, exp: 20 },
    ],
    pet_break: [{ id: 9, quality: 3, breakLevel: 2 }],
  })
  expect(tables.msg_lang.get('1')?.enText).toBe('lost')
  expect(tables.msg_lang.get(1 as never)).toBeUndefined()
  // Both rows have level 2. The key map is filled in file order, so the later row replaces the
  // earlier one, while the list keeps both.
  expect(tables.legion_level.get(2)?.exp).toBe(20)
  expect(tables.legion_level.getDataList().map(row => row.exp)).toEqual([10, 20])
  expect(tables.pet_break.getUnionKey(3, 2)?.id).toBe(9)
  // In a table keyed by a pair, get takes a position in the list, not an id: 0 gives the row whose
  // id is 9.
  expect(tables.pet_break.get(0)?.id).toBe(9)
  expect(tables.pet_break.getUnionKey(3, 4)).toBeUndefined()
  expect(errors.mock.calls).toEqual([['msg_lang not find: 1'], ['pet_break not find: union_3_4']])
})

test('members that hold more than a value are built and linked', () => {
  const answer = { text: { key: 'yes', text: 'Yes' } }
  const tables = sampleTables({
    talk_stencil: [
      { id: 1, spine: { model: 7000000, anim: 0, weapon_id: 5 }, next_talk_opt: [answer] },
      { id: 2, spine: { model: 0, anim: 0, weapon_id: 0 } },
    ],
    model_stencil: [
      {
        id: 7000000,
        home_audio: [
          [1, 5],
          [1, 6],
        ],
      },
    ],
  })
  const [speaker, nobody] = tables.talk_stencil.getDataList()
  const rosa = tables.model_stencil.get(7000000)
  expect(speaker.spine).toEqual({ model: 7000000, model_Ref: rosa, anim: 0, weaponId: 5 })
  expect(speaker.nextTalkOpt).toEqual([answer])
  // Model 0 has no row, so the link step leaves the reference undefined and logs a miss instead of
  // throwing.
  expect(nobody.spine.model_Ref).toBeUndefined()
  expect(rosa?.homeAudio).toEqual(new Map([[1, 6]]))
})

test('a record tells of which table it is', () => {
  const tables = build({ readyEffect: [{ action: 'idle14', readyEffect: null, more: 1 }] })
  const record = tables.readyEffect.get('idle14')
  // The member "more" is not in the schema, so it never reaches the record.
  expect(record).toEqual({ action: 'idle14', readyEffect: null })
  expect(record?.constructor.name).toBe('readyEffect_attr')
  expect([tables.readyEffect.owns(record), tables.pet.owns(record)]).toEqual([true, false])
})

const talk = {
  id: 1,
  name: null,
  text: null,
  background: '',
  text_background: '',
  next_talk: 0,
  next_talk_opt: [],
}

test('broken data is refused with its place', () => {
  for (const file of ['', 'cfg_buff_stencil [1,{"id', '<!doctype html>\n']) {
    expect(() => openTables(new TextEncoder().encode(file))).toThrow(
      'The data bundle has no cfg_buff_stencil',
    )
  }
  expect(() => build({ sign_prize: [{ id: 1, drop_id: 0 }, { id: 2 }] })).toThrow(
    'sign_prize[1] has no member drop_id',
  )
  // Opening succeeds because members inside a figure are checked only when its record is built,
  // which get(1) triggers for row 0.
  const tables = build({ talk_stencil: [{ ...talk, spine: { model: 0, anim: 0 } }] })
  expect(() => tables.talk_stencil.get(1)).toThrow('talk_stencil[0].spine has no member weapon_id')
})

// Steps are running differences: 0, 1e300, 1 would give back 0 for the third value, as 1 - 1e300
// rounds to -1e300. Lists that grow don't fit either, since the first row fixes the number of
// places. Such columns must still come back exact.
test.each([
  { what: 'numbers that repeat', values: [8131000, 8131001, 8131000, 8131000, 8131000] },
  { what: 'numbers that rise', values: [1, 2, 3, 4, 5] },
  { what: 'fractions', values: [0.1, 0.3, 0.6, 1, 1.5] },
  { what: 'numbers that no step reaches exactly', values: [0, 1e300, 1, 2, 3] },
  {
    what: 'lists that rise',
    values: [
      [[1], [5, -3]],
      [[2], [5, -2]],
      [[3], [5, -1]],
      [[4], [5, 0]],
    ],
  },
  { what: 'lists that grow', values: [[[1]], [[2], [7]], [[3], [8]], [[4], [9], []]] },
  { what: 'lists among other things', values: [null, [1], [2], '3', { a: 4 }] },
])('$what come back as they were', ({ values }) => {
  const { sign_prize } = build({ sign_prize: values.map((drop_id, id) => ({ id, drop_id })) })
  expect(sign_prize.getDataList().map(row => row.dropId)).toEqual(values)
})
