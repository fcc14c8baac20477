/*
 * Drives a UI group through openings, switches, closings and the way back, and checks which hooks
 * and events come in which order. The test screens and the handlers of the module's events write
 * into one shared `log`, which `news` empties after stepping four frames. The clock stands still
 * until a test replaces `host.now`. With `isWaiting`, `street` and `arrive` a test holds back the
 * moment when a screen is seen.
 */
import { Texture } from 'pixi.js'
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { DataModelManger } from '@/core/dataModel'
import { NodeManager } from '@/core/res/nodeManager'
import { ResLoader } from '@/core/res/resLoader'
import { assets, Prefab, SpriteFrame } from '@/engine/assets'
import { Component } from '@/engine/component'
import { director } from '@/engine/director'
import { EventTarget } from '@/engine/events'
import { host } from '@/engine/host'
import type { Layout } from '@/engine/layout'
import { FilePicture } from '@/engine/pictures/filePicture'
import { Sprite } from '@/engine/pictures/sprite'
import { screen } from '@/engine/screen'
import { reddotManager } from './reddotManager'
import { Cover } from './sight/cover'
import { UIModule } from './uiModule'
import { UIView } from './uiView'

let log: string[] = []
/** Does the server owe an answer? */
let isWaiting = false

/** Notes its hooks by the name of its node. */
class Noted extends UIView {
  /**
   * Joined by spaces: `open('A', true, 1)` leaves "A init 1", and a hook without arguments just "A
   * close".
   */
  protected note(hook: string, args: unknown[] = []) {
    log.push([this.node.name, hook, ...args].join(' '))
  }

  override onInit(...args: unknown[]) {
    this.note('init', args)
    // Registered while the group has `EventTarget.isLasting` set, so it outlives the closings of a
    // kept screen. The one for `call` is made in `onOpen` and goes at closing.
    app.gameEvent.on('always', () => this.note('hears'), this)
  }

  override onOpen(...args: unknown[]) {
    this.note('open', args)
    app.gameEvent.on('call', () => this.note('hears'), this)
  }

  override onClose() {
    this.note('close')
  }
}

class Throwaway extends Noted {
  /**
   * `recovery` then refuses to keep the node. It is destroyed at closing, and the next opening
   * runs `onInit` again.
   */
  override isRecovery = false
}

class BadInit extends Noted {
  override onInit() {
    throw new Error('init')
  }
}

class BadOpen extends Noted {
  override onOpen() {
    // Listens before it throws, so that a test can tell whether the group takes the listener away
    // after a failed opening.
    app.gameEvent.on('call', () => this.note('hears'), this)
    throw new Error('open')
  }
}

class Shy extends Noted {
  override onOpen() {
    // The group is already set as `groupName` and this screen is its `Current`, so `Close` works
    // from in here. Afterwards `Current` is null, which is why no `on_open` is sent.
    this.Close()
  }
}

class Jealous extends Noted {
  override onClose() {
    // Runs in the middle of the group's own switch or closing. `show` and `Close` look at
    // `Current` again after this hook and leave C alone.
    app.ui.Open('Box', 'C', false)
  }
}

let street: FilePicture
/** Ends the download of its picture. */
let arrive: (bitmap: ImageBitmap) => void

class Page extends UIView {
  override onOpen() {
    // Needs a Sprite on the same node, which both prefabs bring along. Without it the opening
    // would throw and the group end up empty.
    this.getComponent(Sprite)!.spriteFrame = new SpriteFrame('street', new Texture({ source: street }))
  }
}

class Loader extends Component {
  override update() {
    app.node.tick()
  }
}

/**
 * The key is the path that a test opens. `noView` has no UIView for the group to find, and
 * `missing` is left out on purpose so that its loading fails.
 */
const prefabs: Record<string, Layout> = {
  A: <Noted />,
  B: <Noted />,
  C: <Noted />,
  throwaway: <Throwaway />,
  badInit: <BadInit />,
  badOpen: <BadOpen />,
  noView: <node />,
  shy: <Shy />,
  jealous: <Jealous />,
  page: <Page use={[<Sprite />, <Cover />]} />,
  strip: <Page use={<Sprite />} />,
}

beforeEach(() => {
  // A group that waits for long shows what it has: here only frames pass.
  host.now = () => 0
  log = []
  isWaiting = false
  const fetch = () => new Promise<ImageBitmap>(done => (arrive = done))
  street = new FilePicture({ width: 720, height: 200, resolution: 1, fetch })
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {})
  assets.clear()
  assets.addBundle('res', () => ({
    list: () => [],
    async load(path) {
      if (prefabs[path]) return new Prefab(path, prefabs[path])
      throw new Error(`no ${path}`)
    },
  }))
  // Must come before `new UIModule()`, which hangs its two roots into this scene.
  screen.clear()
  screen.scene.addComponent(Loader)
  app.gameEvent = new EventTarget()
  app.reddot = new reddotManager()
  app.datamodel = new DataModelManger()
  // `dropListeners` calls `targetOff` on this node too, so it has to be an EventTarget.
  // `checkWaiting` reads the flag at the time of the call, so a test can change it halfway.
  app.net = { node: Object.assign(new EventTarget(), { checkWaiting: () => isWaiting }) } as never
  app.res = new ResLoader()
  app.node = new NodeManager()
  app.ui = new UIModule()
  app.ui.AddGroup('Box')
  app.ui.AddGroup('FloatBox')
  // The group queues its events until the updates of the frame are done, so "A opened" comes after
  // "A open".
  app.ui.on('on_open', (_, path) => log.push(`${path} opened`))
  app.ui.on('on_close', (_, path) => log.push(`${path} closed`))
})

/** Enough frames for whatever was asked for, and what happened in them. */
async function news() {
  for (let i = 0; i < 4; i++) {
    // Gives pending promises, such as that of a loading prefab, a turn before the next frame.
    await new Promise(resolve => setImmediate(resolve))
    director.step(16)
  }
  return log.splice(0)
}

/** Frames for so many milliseconds. */
async function wait(time: number) {
  // The clock moves on by 200 ms a round and stands still during the four frames of `news`: 1200
  // ms are 6 rounds, or 24 frames.
  for (const end = host.now() + time; host.now() < end; ) {
    const now = host.now() + 200
    host.now = () => now
    await news()
  }
}

const open = (path: string, push: boolean, ...args: unknown[]) => app.ui.Open('Box', path, push, ...args)
const shown = () =>
  app.ui
    .getGroup('Box')!
    .node.getActiveChildren()
    .map(({ name }) => name)

test('a switch closes the old screen first, and a kept screen is only opened again', async () => {
  open('A', true, 1)
  expect(await news()).toEqual(['A init 1', 'A open 1', 'A opened'])
  // A is shown already, so it stays as it is and the argument 2 reaches no hook.
  open('A', true, 2)
  expect(await news()).toEqual([])
  open('B', false)
  // `onClose` runs within the call of `Open`; what follows needs frames. The line stays in the log
  // and so turns up again in the next `news`.
  expect(log).toEqual(['A close'])
  expect(await news()).toEqual(['A close', 'B init', 'B open', 'A closed', 'B opened'])
  open('A', false, 3)
  expect(await news()).toEqual(['B close', 'B closed', 'A open 3', 'A opened'])
  expect(shown()).toEqual(['A'])
  open('throwaway', false)
  await news()
  open('A', false)
  await news()
  open('throwaway', false)
  expect(await news()).toContain('throwaway init')
})

test('the way back leads over what was pushed, with the arguments of then', async () => {
  open('A', true, 1)
  await news()
  open('B', true, 2)
  // B still loads when C replaces it, so none of its hooks run. Yet it was pushed, and the way
  // back is now A, B.
  open('C', true, 3)
  expect(await news()).toEqual(['A close', 'C init 3', 'C open 3', 'A closed', 'C opened'])
  app.ui.Back('Box')
  expect(await news()).toEqual(['C close', 'B init 2', 'B open 2', 'C closed', 'B opened'])
  // A screen stands on the way back once at most: pushing B makes it A, B, and opening A takes A
  // out. The first `Back` then asks for B, the second finds nothing left and closes.
  open('A', true, 4)
  await news()
  app.ui.Back('Box')
  app.ui.Back('Box')
  expect(await news()).toEqual(['A close', 'A closed'])
  expect(app.ui.hasGroupOpen('Box')).toBe(false)

  open('A', true)
  open('B', true)
  await news()
  app.ui.Close('Box')
  app.ui.Back('Box')
  expect(await news()).toEqual(['B close', 'B closed'])
})

test('a kept screen that is closed before it opens hears nothing and stays for the next time', async () => {
  open('A', false)
  await news()
  app.ui.Close('Box')
  await news()
  open('A', false)
  // The kept A was to open at the end of the frame. Closing takes that callback off, and the node
  // remains in the pool.
  app.ui.Close('Box')
  expect(await news()).toEqual([])
  open('A', false)
  expect(await news()).toEqual(['A open', 'A opened'])
})

test.each(['badInit', 'badOpen', 'noView', 'missing'])('%s leaves the group empty and usable', async path => {
  open('A', true)
  await news()
  open(path, true)
  const heard = await news()
  // `badOpen` may still note its `init`, which succeeds. No line may say that a failed screen
  // opened or closed.
  expect(heard.filter(line => line.startsWith(path) && !line.endsWith('init'))).toEqual([])
  expect([app.ui.hasGroupOpen('Box'), shown()]).toEqual([false, []])
  open('B', true)
  await news()
  expect(app.ui.IsOpen('Box', 'B')).toBe(true)
})

test('a screen that closes itself as it opens is not said to be open', async () => {
  open('shy', true)
  expect(await news()).toEqual(['shy init', 'shy close', 'shy closed'])
})

test('a screen that opens another one as it closes has its way', async () => {
  const group = app.ui.getGroup('Box')!
  // Both ways out run `onClose` of `jealous`: a switch to A, which must give way to C, and a plain
  // closing.
  for (const leave of [() => open('A', false), () => group.Close()]) {
    open('jealous', false)
    await news()
    leave()
    await news()
    expect([shown(), group.isSeen, group.node.opacity]).toEqual([['C'], true, 255])
  }
})

test('only open screens hear what they listen to since their opening', async () => {
  for (const path of ['A', 'badOpen', 'B']) {
    open(path, false)
    await news()
  }
  app.gameEvent.emit('call')
  // A is closed but kept, so it hears `always` and not `call`. `badOpen` hears neither, since a
  // failed screen loses its lasting listeners as well.
  expect(log).toEqual(['B hears'])
  log = []
  app.gameEvent.emit('always')
  expect(log).toEqual(['A hears', 'B hears'])
})

test('a hidden group keeps its screen and its place', async () => {
  const group = app.ui.getGroup('Box')!
  open('A', false)
  await news()
  group.visible = false
  expect([group.visible, app.ui.IsOpen('Box', 'A')]).toEqual([false, true])
  group.visible = true
  await news()
  // Showing the group adds its node again after FloatBox, but its priority of 1 against 2 puts it
  // back in front.
  expect(app.ui.root.children.map(({ name }) => name)).toEqual(['Box', 'FloatBox'])
})

test('a new page is seen with the answers to what it asked, a known one at once', async () => {
  const group = app.ui.getGroup('Box')!
  const onSeen = vi.fn()
  app.ui.on('on_seen', onSeen)
  isWaiting = true
  open('A', false)
  await news()
  expect([group.isSeen, onSeen.mock.calls]).toEqual([false, []])
  isWaiting = false
  await news()
  expect([group.isSeen, onSeen.mock.calls]).toEqual([true, [['Box', 'A']]])
  open('B', false)
  await news()
  isWaiting = true
  open('A', false)
  await news()
  expect(group.isSeen).toBe(true)
})

test.each(['page', 'strip'])('whoever waits long or looks elsewhere sees no %s with a hole', async path => {
  const group = app.ui.getGroup('Box')!
  open(path, false)
  street.show()
  await news()
  host.now = () => 60_000
  await news()
  expect(group.isSeen).toBe(false)
  arrive({ height: 0, close() {} } as ImageBitmap)
  await news()
  street.finish()
  // This counter is static and shared by all tests, so it has to be lowered again at the end.
  FilePicture.coming++
  await wait(1200)
  expect(group.isSeen).toBe(true)
  FilePicture.coming--
})

test('a picture that never comes keeps nobody out for good', async () => {
  open('page', false)
  street.show()
  await wait(11_000)
  expect(app.ui.getGroup('Box')!.isSeen).toBe(true)
  arrive({ height: 0, close() {} } as ImageBitmap)
  await news()
  street.finish()
})

test('the picture of the last screen stays until the next one is seen, or none comes', async () => {
  const hasStill = () => app.ui.root.children.some(({ name }) => name === 'still')
  const group = app.ui.getGroup('Box')!
  open('A', false)
  await news()
  expect([group.isSeen, hasStill()]).toEqual([true, false])
  isWaiting = true
  open('B', false)
  await news()
  expect([group.isSeen, hasStill()]).toEqual([false, true])
  isWaiting = false
  await news()
  expect([group.isSeen, hasStill()]).toEqual([true, false])
  open('C', false)
  // However slow the line is.
  host.now = () => 60_000
  // Nothing is awaited since `open`, so no promise could settle and C can't be loaded yet.
  director.step(16)
  expect(hasStill()).toBe(true)
  group.Close()
  await news()
  expect(hasStill()).toBe(false)
})

test('whoever waits no longer is back where he was, with the same way back', async () => {
  const group = app.ui.getGroup('Box')!
  for (const path of ['A', 'B']) {
    open(path, true, path)
    await news()
  }
  isWaiting = true
  open('C', false)
  // The change still remembers B, which was there before C, and the way back of that time. So
  // `giveUp` leads to B, and `Back` from there to A, with no trace of C.
  open('throwaway', true)
  await news()
  group.giveUp()
  isWaiting = false
  expect(await news()).toContain('B open B')
  app.ui.Back('Box')
  expect(await news()).toContain('A open A')
  app.ui.Close('Box')
  open('badOpen', false)
  // Nothing was open before this one, so giving up just closes the group.
  group.giveUp()
  await news()
  expect([group.hasOpen(), shown()]).toEqual([false, []])
})

test('whoever opened a screen hears once when it is gone for good, however it went', async () => {
  const watch = (path: string, push: boolean) => {
    open(path, push).then(() => log.push(`${path} gone`))
  }
  const gone = async () => {
    const lines = await news()
    return lines.filter(line => line.endsWith('gone'))
  }
  watch('A', false)
  watch('A', false)
  // The second opening changes nothing, so its own promise ends at once. The first goes on as long
  // as A is shown or on the way back.
  expect(await gone()).toEqual(['A gone'])
  watch('B', true)
  expect(await gone()).toEqual([])
  app.ui.Back('Box')
  expect(await gone()).toEqual(['B gone'])
  // One that still loads gives way.
  watch('throwaway', false)
  watch('badOpen', false)
  // The openers are told in the order in which they asked: A was replaced, `throwaway` gave way
  // while loading, and `badOpen` failed.
  expect(await gone()).toEqual(['A gone', 'throwaway gone', 'badOpen gone'])
  watch('A', true)
  watch('B', true)
  app.ui.Close('Box')
  expect(await gone()).toEqual(['A gone', 'B gone'])
})
