/*
 * Runs row and hide animations against faked timers. The setup sends the host's timeouts to the
 * same fake clock, and `pass` moves that clock and the director on together, so each check looks
 * at a known moment.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { Animation, type Clip } from '@/engine/clips'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import { PlayListAnimation } from '@/ui/utils/animations'
import { show } from '../../../testing/scene'
import { AnimEventPlay, TriggerEventType } from './animEventPlay'

beforeEach(() => {
  vi.useFakeTimers()
  // `setTimeout` is looked up when the mock is called, so it is the faked one; `Number` makes a
  // numeric id of what it returns.
  vi.spyOn(host, 'setTimeout').mockImplementation((work, ms) => Number(setTimeout(work, ms)))
})

const pass = (ms: number) => {
  // Whole steps of 50 ms only: `pass(130)` would run three of them, 150 ms.
  for (let i = 0; i < ms; i += 50) {
    vi.advanceTimersByTime(50)
    director.step(50)
  }
}

test('all rows can be seen after the first ones came in', () => {
  const rows = show(
    <node>
      <node name="a" />
      <node name="b" />
      <node name="c" />
    </node>,
  )
  PlayListAnimation(rows, 2)
  const shades = () => rows.children.map(({ opacity }) => opacity)
  expect(shades()).toEqual([0, 0, 0])
  pass(600)
  expect(shades()).toEqual([255, 255, 255])
})

test('a node that hides again and again leaves one copy to say good-bye', () => {
  const fade: Clip = { seconds: 0.2, tracks: [{ key: 'opacity', frames: [[0, 255]] }] }
  const animEvents = [
    { type: TriggerEventType.SHOW, cilp: 'fade' },
    { type: TriggerEventType.HIDE, cilp: 'fade' },
  ]
  const root = show(
    <node>
      <AnimEventPlay name="door" animEvents={animEvents} use={<Animation clips={{ fade }} />} />
    </node>,
  )
  const [door] = root.children
  // Hides, shows and hides again with no step in between; the two children counted below are the
  // door and a single copy.
  for (const active of [false, true, false]) door.active = active
  pass(50)
  expect(root.childrenCount).toBe(2)
  door.active = true
  // Longer than the 0.2 s of the clip, so the copy has had time to go.
  pass(400)
  expect(root.childrenCount).toBe(1)
})
