/*
 * Checks id routing, icon lookup, drop expansion and constant parsing against one small set of
 * tables. The tables are installed once before the tests, since the lookups read them when called
 * and some results are then kept for good.
 */
import { beforeAll, expect, test, vi } from 'vitest'
import { setTables } from '@/core/app'
import { sampleTables } from '../../testing/sampleTables'
import { ConfigUtil } from './config'
import { itemTable } from './itemTables'

beforeAll(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  setTables(
    sampleTables({
      pet: [{ id: 3520001, initSkin: 1600000 }],
      pet_skin: [{ id: 1600000, model: 7000000 }],
      model_stencil: [{ id: 7000000, icon: 'atlas-HeadIcon:rosa' }],
      currency: [{ id: 2000000, icon: '' }],
      skill_stencil: [{ id: 4200000 }],
      drop_c: [
        { id: 1, type: [11, 19], item: [2000000, 2], num: [10, 1] },
        { id: 2, type: [11, 1, 19], item: [2000000, 2001000, 1], num: [5, 1, 1] },
      ],
      discrete_data: [
        { id: 9000610, data: '10,30.5' },
        { id: 9000614, data: '5,2;1,9' },
      ],
    }),
  )
})

// Both ends of a range belong to it, so these ids sit on the edges: 1799998 is still a gem_stone,
// 1799999 falls into a gap.
test.each([
  [2000099, 'currency'],
  [2000100, 'prop_stencil'],
  [2599999, 'prop_stencil'],
  [2600000, undefined],
  [1609999, 'firmware'],
  [1799998, 'gem_stone'],
  [1799999, undefined],
  [3600999, 'car'],
  [3601000, undefined],
  [3199999, undefined],
  [7999999, undefined],
  [1691008, 'pet_skin_bag'],
  [1691009, undefined],
])('item %i belongs to %s', (id, table) => {
  expect(itemTable(id)).toBe(table)
})

test('icons come from the item, its model or its first look', () => {
  expect(ConfigUtil.get_icon(3520001)).toBe('atlas-HeadIcon:rosa')
  expect(ConfigUtil.get_icon({ model: 7000000 })).toBe('atlas-HeadIcon:rosa')
  // An empty icon counts as an icon, so the model is not consulted.
  expect(ConfigUtil.get_icon({ icon: '', model: 7000000 })).toBe('')
  // In turn: a row with neither icon nor model, a missing row in a known range, and an id outside
  // every range.
  expect([4200000, 3520009, 9].map(ConfigUtil.get_icon)).toEqual(['', '', ''])
  expect(ConfigUtil.get_pet_icon(1600000)).toBe('atlas-HeadIcon:rosa')
  expect(ConfigUtil.get_pet_icon(1600001)).toBeNull()
})

test('drops are expanded, also when they lead back to themselves', () => {
  // Drop 1 gives 10 and its nested drop 2 gives 5 more, hence 15. Drop 2 points back to 1, which
  // is cut off there, and 77 has no row.
  expect(ConfigUtil.get_drop_items([1, 77])).toEqual([
    { key: 2000000, val: 15, typ: 11 },
    { key: 2001000, val: 1, typ: 1 },
  ])
  expect(ConfigUtil.get_drop_items([1], false)).toHaveLength(3)
})

test('constants are read as lists', () => {
  expect(ConfigUtil.get_discrete_data_to_numbers(9000610)).toEqual([10, 30])
  expect(ConfigUtil.get_discrete_data_to_strings(9000611)).toEqual([])
  // Pairs come sorted by their first number, not as written.
  expect(ConfigUtil.get_guide_explore()).toEqual([
    [1, 9],
    [5, 2],
  ])
})
