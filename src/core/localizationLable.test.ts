/*
 * Checks what labels show after they are bound, filled and switched between languages. The tests
 * share one Localization, given a few texts at load, and one scene to which add() hangs a node
 * with a Label and the component under test. The first test switches to zh and back, and the
 * second counts on en being current.
 */
import { expect, test } from 'vitest'
import type { ComponentClass } from '@/engine/component'
import { setRoot } from '@/engine/lifecycle'
import { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { app } from './app'
import { Localization } from './localization'
import { LocalizationCurrency } from './localizationCurrency'
import { LocalizationDiscount } from './localizationDiscount'
import { LocalizationLable } from './localizationLable'

app.localization = new Localization()
for (const [language, id, text] of [
  ['en', 'greeting', 'Hi {0}'],
  ['zh', 'greeting', '你好{0}'],
  ['en', 'Public.FF', 'Force {0}'],
  ['zh', 'Public.FF', '战力{0}'],
  ['en', 'public.kNum', '{0}K'],
  ['zh', 'public.wNum', '{0}万'],
  ['en', 'Shop.Discount', '{0}% off'],
  ['zh', 'Shop.Discount', '{0}折'],
]) {
  app.localization.setLanguageData(language, id, text)
}
const scene = new Node()
setRoot(scene)

function add<T extends LocalizationLable>(type: ComponentClass<T>) {
  const node = new Node()
  scene.addChild(node)
  node.addComponent(Label)
  return node.addComponent(type)
}

test('labels follow the language in its own form of numbers', () => {
  const plain = add(LocalizationLable)
  const force = add(LocalizationCurrency)
  const price = add(LocalizationDiscount)
  const badge = add(LocalizationCurrency)
  plain.SetLangId('greeting', 'Ada')
  force.SetFF(123_456)
  // Eight tenths are still to pay: en shows 100 - 10 * 8 = 20, zh the 8 itself.
  price.SetDiscount(8)
  badge.SetDotNum(100)
  const texts = () => [plain, force, price, badge].map(label => label.lable?.text)
  expect(texts()).toEqual(['Hi Ada', 'Force 123.4K', '20% off', '···'])
  app.localization.setlanguage('zh')
  expect(texts()).toEqual(['你好Ada', '战力12.34万', '8折', '···'])
  // An inactive label has left the language event in onDisable, so it keeps its old text until
  // onEnable refreshes it.
  plain.node.active = false
  app.localization.setlanguage('en')
  expect(texts()[0]).toBe('你好Ada')
  plain.node.active = true
  expect(texts()[0]).toBe('Hi Ada')
})

test('what a layout binds shows no gaps while it waits for its numbers', () => {
  const label = add(LocalizationLable)
  label.langId = 'greeting'
  // refresh() blanks a text that has a gap and no arguments yet.
  label.refresh()
  expect(label.lable?.text).toBe('')
  label.SetParams('Ada')
  expect(label.lable?.text).toBe('Hi Ada')
})

test('words to fall back on go with their text', () => {
  const label = add(LocalizationLable)
  label.SetLangId({ key: 'unwritten', text: 'Sword of {0}' }, 'dawn')
  label.SetParams('dusk')
  expect(label.lable?.text).toBe('Sword of dusk')
  label.SetLangId(null)
  expect(label.lable?.text).toBe('Sword of dusk')
  // A new id gets new params without the fallback words, so the id itself is shown.
  label.SetLangId('unknown')
  expect(label.lable?.text).toBe('unknown')
})
