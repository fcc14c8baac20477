/*
 * Runs `match`, `verify` and `filter` over the same texts.
 */
import { expect, test } from 'vitest'
import { SensitiveWordTool } from './sensitiveWord'

/**
 * The digit 7 is noise and is dropped on adding, so the last entry is stored as `坏人`.
 */
const tool = new SensitiveWordTool({ wordList: ['Ab', 'abcd', '坏人7'], useDefaultWords: false })

test.each([
  ['', [], ''],
  ['aB', ['aB'], '**'],
  ['a-b!c', ['ab'], '*-*!c'],
  ['xabcdx', ['ab', 'abcd'], 'x****x'],
  ['is it a', [], 'is it a'],
  ['坏 人', ['坏人'], '* *'],
])('"%s" holds %j and is shown as "%s"', (text, words, masked) => {
  expect(tool.match(text)).toEqual(words)
  expect(tool.verify(text)).toBe(words.length > 0)
  expect(tool.filter(text)).toBe(masked)
})
