/*
 * Checks which nodes hear a touch, which buttons are tapped and how far scroll views move when
 * fingers or a wheel act on small layouts. Tap handlers, ears and the button sound write to one
 * shared log, emptied before each test, so a single comparison shows who reacted and in what
 * order. Simple strokes go through a helper; tests that act in the middle of a touch or need two
 * fingers send the start, moves and end themselves.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { finger, show } from '../../testing/scene'
import { Component, View } from './component'
import { director } from './director'
import type { Layout } from './layout'
import type { Node } from './node'
import { Mask } from './pictures/mask'
import { screen } from './screen'
import {
  CAPTURE,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  touchEnd,
  touchMove,
  touchStart,
  turnWheel,
} from './touch'
import { BlockInput } from './widgets/blockInput'
import { Button } from './widgets/button'
import { ScrollView } from './widgets/scrollView'

let log: string[] = []

beforeEach(() => {
  log = []
  Button.touchEnded = ({ node }) => log.push(`sound ${node.name}`)
})

/** Notes the touches that its node hears of. */
class Ear extends Component {
  override onEnable() {
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) {
      // Without its first six characters the type is just "start", "move", "end" or "cancel". The
      // variable is read at each call, so lines reach the current array even after a test has
      // replaced it.
      this.node.on(type, () => log.push(`${this.node.name} ${type.slice(6)}`), this)
    }
  }
}

/** Still to come. */
class Unseen extends Component {
  override onLoad() {
    this.node.isUnseen = true
  }
}

/**
 * Holds the method that the keys name in onClick. The touch's target is the node of the tapped
 * button.
 */
class Screen extends View {
  tapped({ target }: Touch) {
    log.push(`tap ${target!.name}`)
  }
}

/**
 * Its middle lies at its position, so it reaches 50 up and down: a finger let go at 60 is outside
 * and taps nothing.
 */
const Key = (props: { name: string; y?: number; passThrough?: boolean; interactable?: boolean }) => (
  <Button w={200} h={100} onClick="tapped" {...props} />
)

// Each row has a title, a layout, the points that a finger passes and the log it must leave. Of
// two overlapping nodes the later one lies above and gets the touch first. A mask 20 high reaches
// 10 up and down, so at 30 the key inside can't be touched, though it is itself 100 high. An ear
// 50 wide still hears the finger at 90, far beyond its edge at 25.
test.each<[string, Layout, [number, number][], string]>([
  ['tap', <Key name="a" />, [[0, 0]], 'tap a, sound a'],
  [
    'release outside',
    <Key name="a" />,
    [
      [0, 0],
      [0, 60],
    ],
    '',
  ],
  [
    'a locked button takes the touch and sounds',
    <node>
      <Key name="a" />
      <Key name="b" interactable={false} />
    </node>,
    [[0, 0]],
    'sound b',
  ],
  [
    'a button that lets touches through',
    <node>
      <Key name="a" />
      <Key name="b" passThrough />
    </node>,
    [[0, 0]],
    'tap b, sound b, tap a, sound a',
  ],
  [
    'a box that has yet to pop up',
    <node>
      <Key name="a" />
      <node scale={0}>
        <BlockInput w={400} h={400} />
      </node>
    </node>,
    [[0, 0]],
    'tap a, sound a',
  ],
  [
    'a row is not tapped with its button',
    <Button w={400} h={400} onClick="tapped">
      <Key name="a" />
    </Button>,
    [[0, 0]],
    'tap a, sound a',
  ],
  [
    'nothing below a shade',
    <node>
      <Key name="a" />
      <BlockInput w={400} h={400} />
    </node>,
    [[0, 0]],
    '',
  ],
  [
    'nothing below a screen that is still to come',
    <node>
      <Key name="a" />
      <node w={400} h={400} use={<Unseen />} />
    </node>,
    [[0, 0]],
    '',
  ],
  [
    'what a mask hides',
    <node>
      <Key name="a" />
      <node w={100} h={20} use={<Mask />}>
        <Key name="b" />
      </node>
    </node>,
    [[0, 30]],
    'tap a, sound a',
  ],
  [
    'a hole in a mask',
    <node>
      <Key name="a" />
      <node w={100} h={20} use={<Mask inverted />}>
        <Key name="b" />
      </node>
    </node>,
    [[0, 0]],
    'tap a, sound a',
  ],
  [
    'of a moving finger',
    <Ear name="a" w={50} h={50} />,
    [
      [0, 0],
      [90, 0],
      [10, 0],
    ],
    'a start, a move, a move, a end',
  ],
])('%s', (_, layout, way, heard) => {
  show(<Screen>{layout}</Screen>)
  finger(...way)
  expect(log.join(', ')).toBe(heard)
})

test('a button is locked for a time or until it is released; the last call decides', () => {
  vi.useFakeTimers()
  const button = show(
    <Screen>
      <Key name="a" />
    </Screen>,
  ).getComponentInChildren(Button)!
  const isLocked = () => {
    // Emptied for each try, or the tap of an earlier one would count. Only the tap is looked for,
    // since a button that can't be used may still sound.
    log = []
    finger([0, 0])
    return !log.includes('tap a')
  }
  button.disableClick(500)
  expect(isLocked()).toBe(true)
  vi.advanceTimersByTime(500)
  expect(isLocked()).toBe(false)
  button.disableClick(500)
  // Without a time the lock lasts until it is released, so the 500 of the call before must no
  // longer open it.
  button.disableClick()
  vi.advanceTimersByTime(500)
  expect(isLocked()).toBe(true)
  button.enableClick()
  expect(isLocked()).toBe(false)
  vi.useRealTimers()
})

test('a listener on the way down lets the next node have the touch too, and both tell their parent once', () => {
  const root = show(
    <Ear name="parent">
      <Ear name="below" w={50} h={50} />
      <Ear name="above" w={50} h={50} />
    </Ear>,
  )
  // The capture listener runs before the touch is given out, so its flag can keep "above" from
  // taking the touch for itself. The parent stands above both in the tree but is noted once for
  // each kind of touch.
  root.getChildByName('above')!.on(TOUCH_START + CAPTURE, (touch: Touch) => {
    touch.preventSwallow = true
  })
  finger([0, 0])
  expect(log).toEqual(['above start', 'parent start', 'below start', 'above end', 'parent end', 'below end'])
})

test.each<[string, (node: Node) => void, string]>([
  [
    'hidden',
    node => {
      node.active = false
    },
    'a start, a cancel',
  ],
  [
    'destroyed',
    node => {
      node.destroy()
      director.step(0)
    },
    'a start',
  ],
])('a node that is %s under the finger', (_, act, heard) => {
  const root = show(
    <node>
      <Ear name="a" w={50} h={50} />
    </node>,
  )
  const { center } = screen
  touchStart(0, center)
  act(root.children[0])
  touchMove(0, center)
  touchEnd(0, center)
  // Moves are left out, so the test compares only how the touch begins and ends: a hidden node is
  // told of a cancel, a destroyed one hears nothing more.
  expect(log.filter(line => line !== 'a move').join(', ')).toBe(heard)
})

// ---- scroll views

const Rows = ({ name, h = 400 }: { name: string; h?: number }) => (
  <ScrollView name={name} w={400} h={300} content={`@${name} rows`} use={<Mask />}>
    <node name={`${name} rows`} w={400} h={h} ay={1} y={150}>
      <Key name={`${name} row`} y={-150} />
    </node>
  </ScrollView>
)

/**
 * The pages' upper left corner lies in that of the view, and 900 in a view of 400 by 300 leaves
 * 500 to scroll across or 600 down. The inner rows are 400 high by default, which leaves them 100.
 */
const Pages = ({ vertical = false, h }: { vertical?: boolean; h?: number }) => (
  <ScrollView name="outer" w={400} h={300} content="@pages" horizontal={!vertical} vertical={vertical}>
    <node name="pages" w={900} h={900} ax={0} ay={1} x={-200} y={150}>
      <node x={200} y={-150}>
        <Rows name="inner" h={h} />
      </node>
    </node>
  </ScrollView>
)

// A move of 8 still counts as a tap, while 40 scrolls and taps nothing. The larger direction picks
// the view: -40 across and 20 up moves the pages alone. Rows only 100 high have nothing to scroll
// in a view of 300, so the outer list takes the move.
test.each<[string, Layout, [number, number], string]>([
  ['a little', <Rows name="inner" />, [0, 8], 'tap inner row, sound inner row'],
  ['up a list', <Rows name="inner" />, [0, 40], 'inner 0 40'],
  ['up a list in pages', <Pages />, [0, 40], 'inner 0 40'],
  ['across a list in pages', <Pages />, [-40, 0], 'outer 40 0'],
  ['across a list in pages, and a little up', <Pages />, [-40, 20], 'outer 40 0'],
  ['up a list in a longer one', <Pages vertical />, [0, 40], 'inner 0 40'],
  ['up a short list in a longer one', <Pages vertical h={100} />, [0, 40], 'outer 0 40'],
])('a finger moves %s', (_, layout, [x, y], effect) => {
  const root = show(<Screen>{layout}</Screen>)
  finger([0, 0], [x, y])
  for (const view of root.getComponentsInChildren(ScrollView)) {
    const offset = view.getScrollOffset()
    // Views that stayed at their beginning are not noted, so the expected text also proves that
    // the other one didn't move.
    if (offset.x || offset.y) log.push(`${view.node.name} ${offset.x} ${offset.y}`)
  }
  expect(log.join(', ')).toBe(effect)
})

test('two fingers scroll a list no faster than one, tap nothing, and either goes on when the other one leaves', () => {
  const list = show(
    <Screen>
      <Rows name="list" h={1000} />
    </Screen>,
  ).getComponentInChildren(ScrollView)!
  const at = (y: number) => ({ x: screen.center.x, y: screen.center.y + y })
  const scroll = (id: number, y: number) => {
    touchMove(id, at(y))
    return list.getScrollOffset().y
  }
  touchStart(1, at(0))
  touchStart(2, at(0))
  const together = [scroll(1, 30), scroll(2, 30), scroll(1, 50), scroll(2, 50)]
  touchEnd(2, at(50))
  // Once the second finger has left, the first goes from 50 to 80 and the list follows by just
  // these 30, from 80 to 110, without a jump.
  expect([...together, scroll(1, 80)]).toEqual([30, 60, 60, 80, 110])
  touchEnd(1, at(0))
  expect(log).toEqual([])
})

test('a wheel scrolls the list under the mouse, and at its end the one around it', () => {
  const root = show(
    <Screen>
      <Pages vertical />
    </Screen>,
  )
  const offsets = () => {
    turnWheel(screen.center, { x: 0, y: 150 })
    for (let i = 0; i < 20; i++) director.step(20)
    // The outer view comes first in each pair. The first turn of 150 takes the inner list to its
    // end at 100, and the outer one gets nothing of the rest; the second turn moves the outer one
    // by its full 150.
    return root.getComponentsInChildren(ScrollView).map(view => Math.round(view.getScrollOffset().y))
  }
  expect([offsets(), offsets()]).toEqual([
    [0, 100],
    [150, 100],
  ])
})

test('a list runs on after a swipe, springs back from its end and goes where code sends it', () => {
  const list = show(
    <Screen>
      <Rows name="list" h={1000} />
    </Screen>,
  ).getComponentInChildren(ScrollView)!
  const run = (frames: number) => {
    for (let i = 0; i < frames; i++) director.step(20)
    return Math.round(list.getScrollOffset().y)
  }
  run(1)
  finger([0, 0], [0, 40])
  // The finger itself moved the list by 40 at most, so more than 60 shows that it ran on after the
  // release.
  expect(run(50)).toBeGreaterThan(60)
  finger([0, 0], [0, -900])
  // Pulled far down, the list goes beyond its beginning, where the offset is negative, and then
  // needs frames to return to 0.
  expect(list.getScrollOffset().y).toBeLessThan(-100)
  expect(run(200)).toBeCloseTo(0)
  expect(list.isScrolling).toBe(false)
  list.scrollToBottom(0.2)
  expect(list.isScrolling).toBe(true)
  // The end is the content's 1000 less the view's 300.
  expect(run(20)).toBe(700)
  expect(list.isScrolling).toBe(false)
})
