/*
 * Drives tweens through the shared director in fixed steps and checks the values they write and
 * how often their end call runs. The table covers the kinds of steps; the later tests cover
 * stopping, resting, exceptions and time scale.
 */
import { expect, test, vi } from 'vitest'
import { director } from './director'
import { Node } from './node'
import { screen } from './screen'
import { Tween, tween } from './tween'

/**
 * Eight frames of 125 ms make a second. A fraction rounds up to a whole frame, so 0.1 still gives
 * one.
 */
const seconds = (count: number) => {
  for (let i = 0; i < count * 8; i++) director.step(125)
}

// Columns: name, tween to build, seconds to run, values expected then, calls of `done`. In
// sequence, 2.5 s leave the last step half way: 10 + 5 = 15.
test.each<[string, (node: Node, done: () => void) => Tween<Node>, number, Partial<Node>, number]>([
  ['half way', (node, done) => tween(node).to(2, { x: 100 }).call(done), 1, { x: 50 }, 0],
  [
    'by more than a turn',
    (node, done) => tween(node).by(1, { angle: -1080 }).call(done),
    1,
    { angle: -1080 },
    1,
  ],
  ['without duration', (node, done) => tween(node).to(0, { x: 9 }).call(done), 0.1, { x: 9 }, 1],
  [
    'in sequence',
    (node, done) => tween(node).to(1, { x: 10 }).delay(1).by(1, { x: 10 }).call(done),
    2.5,
    { x: 15 },
    0,
  ],
  [
    'side by side',
    (node, done) =>
      tween(node)
        .parallel(tween(node).to(1, { x: 10 }), tween(node).to(2, { y: 10 }))
        .call(done),
    2,
    { x: 10, y: 10 },
    1,
  ],
  ['three times', (node, done) => tween(node).by(0.5, { x: 1 }).call(done).repeat(3), 5, { x: 3 }, 3],
  ['for ever without duration', (node, done) => tween(node).call(done).repeatForever(), 0.5, {}, 4],
  [
    'corrected after each step',
    (node, done) =>
      tween(node)
        .to(
          1,
          { x: 10 },
          {
            onUpdate: n => {
              n.y = n.x * 2
            },
          },
        )
        .call(done),
    0.5,
    { x: 5, y: 10 },
    0,
  ],
])('%s', (_, make, time, values, calls) => {
  const node = new Node()
  // An endless tween advances only while its node is active in the hierarchy.
  screen.scene.addChild(node)
  const done = vi.fn()
  make(node, done).start()
  seconds(time)
  for (const [key, value] of Object.entries(values))
    expect(node[key as keyof Node]).toBeCloseTo(value as number)
  expect(done).toHaveBeenCalledTimes(calls)
  // Some cases are still running here and would otherwise be stepped on in the next ones.
  Tween.stopAll(node)
})

test.each<[string, (node: Node) => void]>([
  ['stopped by its tag', node => Tween.stopAll(node, 7)],
  ['gone with its node', node => node.destroy()],
])('%s, a tween never reaches its end call', (_, end) => {
  const node = new Node()
  const done = vi.fn()
  tween(node)
    .tag(7)
    .to(1, { x: 10 })
    .call(() => end(node))
    .call(done)
    .start()
  tween(node).tag(7).to(2, { y: 10 }).call(done).start()
  // Longer than the second tween's 2 s, so its call would have come if the first hadn't ended it
  // after 1 s.
  seconds(3)
  // What stands on a marked node may still run in that frame.
  expect(done.mock.calls.length).toBeLessThanOrEqual(node.isGone ? 1 : 0)
})

test('a loop rests while nobody sees its node', () => {
  const node = new Node()
  screen.scene.addChild(node)
  tween(node).by(1, { x: 1 }).repeatForever().start()
  seconds(2)
  node.active = false
  seconds(2)
  expect(node.x).toBeCloseTo(2)
  node.active = true
  seconds(1)
  expect(node.x).toBeCloseTo(3)
})

test('one that throws stops alone', () => {
  const node = new Node()
  director.onError = vi.fn()
  const broken = () => {
    throw new Error('update')
  }
  // The exception ends this tween in its first frame, hence a single report in eight frames.
  tween(node).to(1, { y: 10 }, { onUpdate: broken }).start()
  tween(node).to(1, { x: 10 }).start()
  seconds(1)
  expect(node.x).toBe(10)
  expect(director.onError).toHaveBeenCalledOnce()
})

test('on a node that ignores the time scale everything takes real time', () => {
  const [slow, fast] = [new Node(), new Node()]
  director.timeScale = 2
  tween(slow).unTimeScale().to(2, { x: 10 }).start()
  tween(fast).to(2, { x: 10 }).start()
  seconds(1)
  // The director is shared, so the scale goes back before an expectation can fail.
  director.timeScale = 1
  expect([slow.x, fast.x].map(Math.round)).toEqual([5, 10])
})
