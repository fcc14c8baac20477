/*
 * Checks which text a key gives in each language, and how large numbers and past times are
 * shortened. Before each test `app.localization` is made anew with the unit texts that the number
 * formats need; the table test makes its own object over sample tables.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { sampleTables } from '../../testing/sampleTables'
import { app, setTables } from './app'
import { Localization, LocalizationParams } from './localization'
import { GetScienceNum, get_how_long_ago } from './numberFormats'

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReset()
  app.localization = new Localization()
  for (const [id, text] of [
    ['public.kNum', '{0}K'],
    ['public.mNum', '{0}M'],
    ['public.bNum', '{0}B'],
    ['silence', ''],
  ]) {
    app.localization.setLanguageData('en', id, text)
  }
  app.localization.setLanguageData('zh', 'public.wNum', '{0}万')
  app.localization.setLanguageData('zh', 'public.yNum', '{0}亿')
})

test('texts fall back to their own words, then to their id', () => {
  const { localization } = app
  expect([localization.get_text('empty', 5), localization.get_text('empty')]).toEqual(['5', '{0}'])
  // An empty text that was set counts as a text. An unknown key serves as the pattern itself, and
  // a field without an argument stays.
  expect([localization.get_text('silence'), localization.get_text('no {0} {1}', 1)]).toEqual(['', 'no 1 {1}'])
  expect(String(new LocalizationParams({ key: 'none', text: 'Hi {0}' }, 'you'))).toBe('Hi you')
  expect(String(new LocalizationParams({ key: 'none', text: '' }))).toBe('none')
  expect(localization.get_text('empty', new LocalizationParams('public.kNum', 2))).toBe('2K')
})

test('the table gives its texts in English and in the language it was written in', () => {
  setTables(sampleTables({ language_ui: [{ key: 'greeting', origin_text: '你好', en_text: 'Hello' }] }))
  const texts = new Localization('zh')
  const greeting = (language: string) => {
    texts.setlanguage(language)
    return texts.get_text('greeting')
  }
  expect(['en', 'zh', 'ru'].map(greeting)).toEqual(['Hello', '你好', 'greeting'])
  // A text set by hand goes before that of the table.
  texts.setLanguageData('en', 'greeting', 'Hi')
  expect(greeting('en')).toBe('Hi')
})

// At most four digits stay and the rest is cut, not rounded: 999,999 reads 999.9K, not 1000K.
// Chinese shortens from 100,000 on.
test.each([
  ['en', 999, '999'],
  ['en', 1000, '1K'],
  ['en', 12345, '12.34K'],
  ['en', 999_999, '999.9K'],
  ['en', 1_001_000, '1.001M'],
  ['en', 5e12, '5000B'],
  ['zh', 99_999, '99999'],
  ['zh', 100_000, '10万'],
  ['zh', 123_456_789, '1.234亿'],
])('in %s the number %i reads %s', (language, n, text) => {
  app.localization.setlanguage(language)
  expect(String(GetScienceNum(n))).toBe(text)
})

// Counts are rounded down but start at one minute: 59 min 59 s gives 59. The cap "24:h" holds
// three days at 24 hours.
test.each([
  [0, '24:h', 'public.minute', 1],
  [3_599_000, '24:h', 'public.minute', 59],
  [3 * 3_600_000, '24:h', 'public.hour', 3],
  [3 * 86_400_000, '24:h', 'public.hour', 24],
  [3 * 86_400_000, '7:D', 'public.day', 3],
  [800 * 86_400_000, '', 'public.year', 2],
])('%i ms ago, capped at "%s", is %s %i', (ms, cap, langId, count) => {
  expect(get_how_long_ago(ms, cap)).toMatchObject({ langId, args: [count] })
})
