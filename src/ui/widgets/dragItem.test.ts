/*
 * Drives `DragItem` with simulated touches. While it is dragged, the middle of three slots hangs
 * under `layer`; however the drag ends, it must return to its old parent, index and place. Each
 * test starts from a fresh scene, and most share the same lift.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { EventTarget } from '@/engine/events'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { touchCancel, touchEnd, touchMove, touchStart } from '@/engine/touch'
import { DragItem } from './dragItem'

let drag: DragItem
let slots: Node[]
let layer: Node

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  // A fresh target keeps listeners of an earlier test out of this one.
  app.gameEvent = new EventTarget()
  screen.clear()
  const line = new Node('line')
  layer = new Node('layer')
  slots = [0, 1, 2].map(i => {
    const slot = new Node(`slot${i}`)
    slot.setContentSize(100, 100)
    slot.setPosition(i * 200, 0)
    line.addChild(slot)
    return slot
  })
  screen.scene.addChild(line)
  screen.scene.addChild(layer)
  drag = slots[1].addComponent(DragItem)
  drag.rootView = layer
  drag.targetNodes = slots
})

/**
 * The finger takes the slot at its centre, so the slot ends at x 390, 10 short of slot2 at 400.
 * With widths of 100 they overlap by 90, while slot0 is out of reach.
 */
const lift = () => {
  touchStart(1, { x: 200, y: 0 })
  touchMove(1, { x: 210, y: 10 })
  touchMove(1, { x: 390, y: 5 })
}
const place = () => [slots[1].parent?.name, slots[1].getSiblingIndex(), slots[1].worldPosition]
/**
 * Parent, index and world position are compared together, as a node can be back in place but in
 * the wrong order.
 */
const home = ['line', 1, { x: 200, y: 0 }]

test('a drag lifts the node, drops it on what it covers most and brings it home', () => {
  const dropped = vi.fn()
  drag.onDropItem = (_, target) => dropped(target.name)
  drag.onClickItem = () => dropped('click')
  lift()
  expect(slots[1].parent).toBe(layer)
  touchEnd(1, { x: 390, y: 5 })
  expect([dropped.mock.calls, place()]).toEqual([[['slot2']], home])
  // Moving by 7 still counts as a click, not a drag.
  touchStart(1, { x: 200, y: 0 })
  touchMove(1, { x: 207, y: 0 })
  touchEnd(1, { x: 207, y: 0 })
  expect(dropped).toHaveBeenLastCalledWith('click')
})

test('it comes home also when its home has moved, as with the size of the window', () => {
  const line = slots[1].parent!
  lift()
  // Home is a place within the line, so the slot must follow the line up to y 300 instead of
  // returning to its old world position.
  line.setPosition(0, 300)
  touchEnd(1, { x: 390, y: 5 })
  expect(slots[1].worldPosition).toEqual({ x: 200, y: 300 })
})

test('a second finger on it changes nothing', () => {
  lift()
  touchStart(2, { x: 390, y: 5 })
  touchMove(2, { x: 500, y: 90 })
  touchEnd(2, { x: 500, y: 90 })
  expect(slots[1].worldPosition).toEqual({ x: 390, y: 5 })
  touchEnd(1, { x: 390, y: 5 })
  expect(place()).toEqual(home)
})

test.each([
  ['a cancelled touch', () => touchCancel(1)],
  [
    'an owner that fails',
    () => {
      // The error must not escape `touchEnd` either, or the test would fail there.
      drag.onDropItem = () => {
        throw new Error('no room')
      }
      touchEnd(1, { x: 390, y: 5 })
    },
  ],
  [
    'a screen that closes',
    () => {
      // The lifted slot is a child of the layer and is disabled along with it.
      layer.active = false
      layer.active = true
    },
  ],
  [
    'a screen that closes without a place for what is dragged',
    () => {
      // The test has already lifted the slot, so that drag ends first; the second runs without a
      // `rootView`, and hiding the slot itself ends it.
      touchCancel(1)
      drag.rootView = null
      lift()
      slots[1].active = false
    },
  ],
])('%s brings it home too', (_, end) => {
  lift()
  end()
  expect(place()).toEqual(home)
})
