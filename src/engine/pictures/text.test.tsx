/*
 * Checks sizes, line breaks, row layout and link taps of the text components against exact
 * numbers. Each test shows a small scene, then reads a size, calls for a layout or steps the
 * director, so that waiting builds are done before anything is compared. Expected values can be
 * worked out by hand: at size 20 a letter is 11 wide, so "four" takes 44.
 */
import { CanvasTextMetrics, type Text, type TextStyle } from 'pixi.js'
import { expect, test, vi } from 'vitest'
import { finger, show } from '../../../testing/scene'
import { director } from '../director'
import { host } from '../host'
import type { Layout } from '../layout'
import { Arrange } from '../widgets/arrange'
import { Label } from './label'
import { RichText } from './richText'

// Without a screen a letter is 0.55, a wide one 1 and a line 1 times its size.

test.each<[string, Layout, [width: number, height: number]]>([
  ['grows', <Label size={20} text="four" />, [44, 20]],
  ['has no width without text', <Label size={20} text="" />, [0, 20]],
  ['wraps at its width', <Label w={60} size={20} text="four four" overflow="wrap" />, [60, 40]],
  ['keeps its box', <Label w={60} h={30} size={20} text="four four" overflow="shrink" />, [60, 30]],
  [
    'has room for a line more',
    <Label w={60} h={60} size={20} text="four four" overflow="shrink" />,
    [60, 60],
  ],
  [
    'breaks lines between words',
    <RichText size={20} lineHeight={30} maxWidth={110} text="four <b>four</b> four" />,
    [110, 60],
  ],
  [
    'keeps a line as high as its largest text',
    <RichText size={20} text="a<br/><size=40>a</size>b" />,
    [33, 78],
  ],
  [
    'breaks Chinese anywhere',
    <RichText size={20} lineHeight={30} maxWidth={50} text="你好你好你" />,
    [50, 90],
  ],
  ['keeps a stop with its word', <Label w={50} size={20} text="你好，你好。" overflow="wrap" />, [50, 80]],
  ['keeps a number whole', <Label w={50} size={20} text="共1.5万人" overflow="wrap" />, [50, 60]],
  [
    'breaks what has too many digits',
    <Label w={50} size={20} text={'好'.padEnd(15, '1.')} overflow="wrap" />,
    [50, 80],
  ],
  [
    'with colours keeps a stop with its word',
    <RichText size={20} lineHeight={30} maxWidth={50} text="你好，你好。" />,
    [50, 120],
  ],
  [
    'breaks a word that no line can hold',
    <RichText size={20} lineHeight={30} maxWidth={50} text="a long.example" />,
    [50, 120],
  ],
  [
    'leaves a word whole that fills its line',
    <RichText size={20} lineHeight={30} maxWidth={44} text="a four a" />,
    [44, 90],
  ],
])('a text %s', (_, layout, [width, height]) => {
  // Rounded because widths are sums of fractions. For the line with larger text, the heights are
  // 20 * 1.3 = 26 and 40 * 1.3 = 52, together 78, and the width is 22 + 11 = 33.
  const node = show(layout)
  expect([Math.round(node.width), Math.round(node.height)]).toEqual([width, height])
})

test('a row laid out now is as long as its texts', () => {
  const row = show(
    <Arrange spacingX={10} paddingLeft={5}>
      <Label size={20} text="four" />
      <Label size={20} text="hidden" active={false} />
      <Label size={20} text="four" />
    </Arrange>,
  )
  // 5 + 44 + 10 + 44: the inactive label takes neither width nor spacing.
  expect(row.width).toBe(103)
  const [first, , last] = row.getComponentsInChildren(Label)
  first.text = 'a'
  // No step comes between, so the layout itself has to see the new width of the text: 5 + 11 + 10
  // + 44 = 70.
  row.getComponent(Arrange)!.updateLayout()
  expect(row.width).toBe(70)
  last.node.setSiblingIndex(0)
  director.step(0)
  expect(last.node.x).toBeLessThan(first.node.x)
})

test('a long frame first lays out rows, then texts', () => {
  let now = 0
  // Each look at the clock moves it on by one, so the patience of 8 runs out after a few looks,
  // whatever the real speed.
  const clock = vi.spyOn(host, 'now').mockImplementation(() => now++)
  director.patience = 8
  const scene = show(
    <node active={false}>
      {Array.from({ length: 20 }, () => (
        <Label size={20} text="four" />
      ))}
      <Arrange>
        <node w={30} />
        <node w={30} />
      </Arrange>
    </node>,
  )
  scene.active = true
  director.step(0)
  const [first, last] = scene.children.at(-1)!.children
  expect(last.x - first.x).toBe(30)
  // The director is shared by the tests of this file, so the short patience must not outlast this
  // one.
  director.patience = Number.POSITIVE_INFINITY
  clock.mockRestore()
})

test('a tap on a link gives its name and parameter', () => {
  const onLink = vi.fn()
  const text = 'ab <on click="open" param="7">cd</on>'
  show(<RichText size={40} text={text} />)
    .getComponent(RichText)!
    .onLink.add(onLink)
  // Only a build fills the pieces and listens for taps. Five signs of 22 are 110 wide, so around
  // the centre the link reaches from 11 to 55: -40 misses it and 40 hits.
  director.step(0)
  finger([-40, 0])
  expect(onLink).not.toHaveBeenCalled()
  finger([40, 0])
  expect(onLink).toHaveBeenCalledExactlyOnceWith('open', '7')
})

test('no word is left alone in the last of centred lines', () => {
  const node = show(<Label w={110} size={20} text="four four a" overflow="wrap" />)
  director.step(0)
  const { text, style } = node.view.children[0] as Text
  // Plain wrapping would give "four four" and "a". The narrower widths tried grow by a tenth each
  // time, and 66.55 is the first that holds "four a", which is 66 wide, without a third line.
  expect(CanvasTextMetrics.measureText(text, style as TextStyle).lines).toEqual(['four', 'four a'])
})

test('a word far too long for its box is broken rather than tiny', () => {
  const node = show(<Label w={110} h={60} size={20} text={'four'.repeat(7)} overflow="shrink" />)
  director.step(0)
  const { text, style } = node.view.children[0] as Text
  const { width, height } = CanvasTextMetrics.measureText(text, style as TextStyle)
  // In one line the 28 letters are 308 wide and would need a scale of 0.36, below the smallest
  // allowed. Broken at full size, ten letters fill 110, which makes three lines of 20.
  expect([width <= 110, height]).toEqual([true, 60])
})
