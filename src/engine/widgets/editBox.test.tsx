/*
 * Checks the cut to a display width, then plays taps and typing on small scenes. A finger focuses
 * the box at its place, typed acts as the keyboard, and handlers record what was told and when.
 */
import { expect, test, vi } from 'vitest'
import { finger, show } from '../../../testing/scene'
import { View } from '../component'
import { cutToWidth } from '../textWidth'
import { Button } from './button'
import { EditBox } from './editBox'

// Five wide letters fill a width of 10, so the a after them goes. An emoji with a skin tone is
// dropped whole, and a negative width cuts nothing.
test.each<[string, number, string]>([
  ['你好你好你a', 10, '你好你好你'],
  ['abcdefghij', 10, 'abcdefghij'],
  ['a^b', 2, 'a'],
  ['ab👍🏽', 9, 'ab'],
  ['anything', -1, 'anything'],
])('"%s" within %i is "%s"', (text, width, cut) => {
  expect(cutToWidth(text, width)).toBe(cut)
})

test('a tap on a button first ends the typing', () => {
  const heard: string[] = []
  class Form extends View {
    ended = (box: EditBox) => heard.push(`ended ${box.string}`)
    send = () => heard.push('sent')
  }
  const root = show(
    <Form>
      <EditBox x={-100} w={50} h={50} onEnd="ended" />
      <Button x={100} w={50} h={50} onClick="send" />
    </Form>,
  )
  finger([-100, 0])
  root.getComponentInChildren(EditBox)!.typed('50')
  finger([100, 0])
  expect(heard).toEqual(['ended 50', 'sent'])
})

test('one box at a time is edited, and a change handler may write the text again', () => {
  const root = show(
    <node>
      <EditBox x={-100} w={50} h={50} digitsOnly maxLength={3} />
      <EditBox x={100} w={50} h={50} />
    </node>,
  )
  const [number, name] = root.getComponentsInChildren(EditBox)
  const ended = vi.fn()
  number.onEnd.add(ended)
  number.onChange.add((text: string) => {
    if (Number(text) > 500) number.string = '500'
  })
  finger([-100, 0])
  // Letters go before the cut: a12345 becomes 12345, then 123.
  number.typed('a12345')
  expect(number.string).toBe('123')
  // Only typed emits onChange, so the handler's write of 500 doesn't call it again.
  number.typed('999')
  expect([number.string, number.isFocused]).toEqual(['500', true])
  finger([100, 0])
  expect([number.isFocused, name.isFocused]).toEqual([false, true])
  expect(ended).toHaveBeenCalledOnce()
})
