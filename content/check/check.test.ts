/*
 * Runs the checks on the real tables, which must yield no fault, and then on tables broken on
 * purpose, to see that the faults are found and worded as expected.
 */
import { expect, test } from 'vitest'
import type { TableName } from '@/config/schema'
import { rows } from '..'
import { check } from '.'
import { readArt } from './art'
import { missingTexts } from './speech'

test('the data is sound', () => {
  expect(check(rows, readArt())).toEqual([])
})

test('the game has words for all it says', () => {
  expect(missingTexts(rows)).toEqual([])
})

test('faults are told with table, row and member', () => {
  // Changes the first row of a table and keeps the others, without touching the shared `rows`. The
  // result has the table's name as its key, so spreading it after `...rows` replaces that table.
  const broken = <T extends TableName>(table: T, changes: object) => ({
    [table]: [{ ...rows[table][0], ...changes }, ...rows[table].slice(1)],
  })
  // One change can break several rules. The emptied `passiveSkill` no longer matches its partner
  // list, the first `sign_prize` takes the id of another row, and the drop contains its own id
  // 8000000.
  const faults = check({
    ...rows,
    ...broken('pet', { id: 3520001, initSkin: 5, name: { key: 'nowhere', text: '' }, passiveSkill: [] }),
    ...broken('currency', { icon: undefined }),
    ...broken('sign_prize', { id: 2 }),
    ...broken('gem_stone', { gemLevel: 3 }),
    prop_stencil: [...rows.prop_stencil, { ...rows.prop_stencil[0], id: 2009999, jump_id: [3] }],
    ...broken('drop_c', { id: 8000000, rateType: 1, type: [19], item: [8000000], num: [1], rate: [100] }),
  })
  // The broken rows may cause further faults, so just these have to be among them.
  expect(faults).toEqual(
    expect.arrayContaining([
      'pet[3520001].name: no text nowhere',
      'pet[3520001].initSkin: no pet_skin 5',
      'pet[3520001]: passiveSkill, passiveSkillUnlockSe differ in length',
      'currency[2000000].icon: is missing',
      'sign_prize[2]: stands there twice',
      'gem_stone[1700000].gemLevel: the one before is missing',
      'drop_c[8000000]: leads back to itself',
      'prop_stencil[2009999]: nobody gets it by playing',
      'prop_stencil[2009999]: nobody has a use for it',
      'prop_stencil[2009999].jump_id: 3 leads to nobody who has it',
    ]),
  )
})
