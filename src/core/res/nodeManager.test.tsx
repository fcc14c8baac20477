/*
 * Exercises NodeManager and LoadNode against an in-memory bundle whose load() notes each path and
 * answers by name: "missing" throws, "large" carries twenty Holders, "broken" can't be made into
 * an instance, and other paths give an empty node. beforeEach builds fresh services, and frame()
 * moves the manager on by one tick, so loads, callbacks and living Holders can be counted after a
 * known number of frames.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { type Asset, assets, Prefab } from '@/engine/assets'
import { Component, View } from '@/engine/component'
import { director } from '@/engine/director'
import { EventTarget } from '@/engine/events'
import { host } from '@/engine/host'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { app } from '../app'
import { LoadNode } from './loadNode'
import { NodeManager } from './nodeManager'
import { ResLoader } from './resLoader'

let loads: string[] = []
/**
 * Not reset between tests: the slow phone test has to bring it back to 0 for the last test to read
 * 20.
 */
let holding = 0

/** Holds something from the moment that it is made. */
class Holder extends Component {
  override attached() {
    holding++
  }

  override detached() {
    holding--
  }
}

const large = (
  <node>
    {Array.from({ length: 20 }, () => (
      <Holder />
    ))}
  </node>
)

/** Between frames loads end; in the frame instances appear. */
async function frame() {
  // A timer runs after the settled promises of the bundle, so the prefab is there when tick()
  // looks for it.
  await new Promise(resolve => setTimeout(resolve))
  app.node.tick()
  director.step(0)
}

beforeEach(() => {
  loads = []
  vi.spyOn(console, 'error').mockReturnValue()
  screen.clear()
  assets.clear()
  assets.addBundle('res', () => ({
    list: () => [],
    async load(path) {
      loads.push(path)
      if (path === 'missing') throw new Error('missing')
      if (path === 'large') return new Prefab(path, large)
      return new Prefab(
        path,
        path === 'broken' ? (
          <View>
            <node bind="nothing" />
          </View>
        ) : (
          <node />
        ),
      )
    },
  }))
  app.gameEvent = new EventTarget()
  app.res = new ResLoader()
  app.node = new NodeManager()
})

const isLoaded = (path: string) => !!assets.get('res', path, Prefab as never as typeof Asset)

test('a prefab is loaded once and stays as long as an instance lives or a request waits', async () => {
  const made: Node[] = []
  const callback = (node: Node) => made.push(node)
  const first = app.node.CreateNode('a', { callback })
  const cancelled = app.node.CreateNode('a', { callback })
  app.node.CreateNode('a', { callback })
  // Only the record goes. The id stays in the queue, where serve() finds no record and calls
  // nothing back.
  app.node.DestoryId(cancelled)
  expect([made.length, app.node.Has(first)]).toEqual([0, false])
  await frame()
  expect(loads).toEqual(['a'])
  expect(made.map(node => node.name)).toEqual(['a', 'a'])
  expect([app.node.Has(first), app.node.Has(cancelled)]).toEqual([true, false])

  app.node.DestoryNode(made[0])
  // Destroying twice must count once: refCount falls from 2 to 1 and the prefab stays loaded.
  app.node.DestoryNode(made[0])
  await frame()
  expect(isLoaded('a')).toBe(true)
  // Destroyed without the manager, the instance is still counted off, by the detached() of its
  // NodeObject.
  made[1].destroy()
  await frame()
  await frame()
  expect(isLoaded('a')).toBe(false)
  app.node.CreateNode('a', { callback })
  await frame()
  expect(loads).toEqual(['a', 'a'])
})

test('a creation callback may ask for the same path and may throw', async () => {
  const made = vi.fn()
  app.node.CreateNode('a', {
    callback() {
      // tick() fixes the number of due requests before it serves them, so this one waits for the
      // next frame. pcall keeps the exception away from the request behind it.
      app.node.CreateNode('a', { callback: made })
      throw new Error('callback')
    },
  })
  app.node.CreateNode('a', { callback: made })
  await frame()
  expect(made).toHaveBeenCalledTimes(1)
  await frame()
  expect(made).toHaveBeenCalledTimes(2)
})

test.each(['missing', 'broken'])(
  'a %s prefab fails for all who wait and is loaded again for the next',
  async path => {
    const errorCallBack = vi.fn()
    const callback = vi.fn()
    for (let i = 1; i <= 2; i++) {
      app.node.CreateNode(path, { callback, errorCallBack })
      app.node.CreateNode(path, { callback, errorCallBack })
      await frame()
      // Both requests of a round hear the error of a single load. The entry is then dropped and
      // the next round loads again, which makes two calls a round and two loads in all.
      expect(errorCallBack).toHaveBeenCalledTimes(2 * i)
    }
    expect(callback).not.toHaveBeenCalled()
    expect(loads).toEqual([path, path])
  },
)

// Each row holds a name, what is done to a loader that already shows "a", the nodes left
// afterwards, and the number of onDone calls with the first one included.
test.each<[string, (loader: LoadNode) => void, string[], number]>([
  [
    'the same again',
    loader => {
      loader.Url = 'a'
    },
    ['a'],
    2,
  ],
  [
    'another',
    loader => {
      loader.Url = 'b'
    },
    ['b'],
    2,
  ],
  [
    'two others in a row',
    loader => {
      loader.Url = 'b'
      // "b" is cancelled before a tick serves it, so only "c" is attached and reported.
      loader.Url = 'c'
    },
    ['c'],
    2,
  ],
  [
    'nothing',
    loader => {
      loader.Url = null
    },
    [],
    1,
  ],
  [
    'one that is missing',
    loader => {
      loader.Url = 'missing'
    },
    [],
    1,
  ],
  [
    'another when its node is gone',
    loader => {
      loader.Url = 'b'
      loader.node.destroy()
    },
    [],
    1,
  ],
])('a loader that shows a prefab and is given %s', async (_, act, shown, calls) => {
  const place = new Node()
  screen.scene.addChild(place)
  const loader = place.addComponent(LoadNode)
  loader.onDone = vi.fn()
  loader.Url = 'a'
  await frame()
  act(loader)
  await frame()
  expect([...screen.scene.walk()].filter(node => 'abc'.includes(node.name)).map(node => node.name)).toEqual(
    shown,
  )
  expect(place.children.map(child => child.name)).toEqual(shown)
  expect(loader.onDone).toHaveBeenCalledTimes(calls)
})

test('a slow phone makes a large layout over some frames; what nobody waits for any more holds nothing', async () => {
  let time = 0
  // The clock moves on by 1 at each reading, so work uses up time without any real waiting.
  vi.spyOn(host, 'now').mockImplementation(() => ++time)
  director.patience = 1
  const slowFrame = async () => {
    director.step(60)
    await frame()
  }
  const made: Node[] = []
  const callback = (node: Node) => made.push(node)
  app.node.CreateNode('large', { callback })
  await slowFrame()
  expect([holding > 0, holding < 20, made.length]).toEqual([true, true, 0])
  for (let i = 0; i < 20 && !made.length; i++) await slowFrame()
  expect([holding, made.length]).toEqual([20, 1])

  const unwanted = app.node.CreateNode('large', { callback })
  await slowFrame()
  expect(holding).toBeGreaterThan(20)
  // The instance in the making has lost its request. Once made[0] is gone too, tick() finishes it,
  // destroys it and lets the prefab go, which brings holding to 0.
  app.node.DestoryId(unwanted)
  made[0].destroy()
  for (let i = 0; i < 20; i++) await slowFrame()
  expect([holding, made.length, isLoaded('large')]).toEqual([0, 1, false])
  director.patience = Number.POSITIVE_INFINITY
  vi.mocked(host.now).mockRestore()
})

test('an instance that was made ahead is for the first who asks; one that failed is tried again', async () => {
  for (const path of ['large', 'broken']) app.node.prepare(path)
  for (let i = 0; i < 3; i++) await frame()
  expect([holding, loads]).toEqual([20, ['large', 'broken']])
  const callback = vi.fn()
  const errorCallBack = vi.fn()
  for (const path of ['large', 'broken']) app.node.CreateNode(path, { callback, errorCallBack })
  await frame()
  expect([callback, errorCallBack].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
  // "large" is served with the instance made ahead, so there are still 20 Holders and one load.
  // The failed entry of "broken" was dropped, so asking for it loads it a second time.
  expect([holding, loads]).toEqual([20, ['large', 'broken', 'broken']])
})
