/*
 * Checks units and rounding of floating amounts, first in a new Localization's starting language,
 * then in Chinese, where the first unit begins at 10000.
 */
import { expect, test } from 'vitest'
import { app } from '@/core/app'
import { Localization } from '@/core/localization'
import { getNumberString } from './numberText'

test('amounts stay short', () => {
  app.localization = new Localization()
  const texts = (...amounts: number[]) => amounts.map(getNumberString)
  expect(texts(-5, 999, 1000, 1250, 999999, 2e9)).toEqual(['-5', '999', '1.0K', '1.3K', '1000.0K', '2.0B'])
  app.localization.setlanguage('zh')
  expect(texts(9999, 99999, 123456789)).toEqual(['9999', '10.0万', '1.2亿'])
})
