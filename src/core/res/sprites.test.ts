/*
 * Checks the atlas and texture loaders on a bundle and a clock held in memory: which frame a
 * sprite ends up with, what is fetched, and when assets are freed. `beforeEach` sets up the
 * bundle, `add` puts a loader into the scene, and `frame` lets pending loads settle before the
 * atlas cache and the director run. The tests assign a `Url` or a frame, step on, then compare the
 * sprite, `loads` and the freed state. The list, the clock and the engine's singletons are shared,
 * so each test starts by resetting them.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { assets, SpriteAtlas, SpriteFrame } from '@/engine/assets'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import { Node } from '@/engine/node'
import { Label } from '@/engine/pictures/label'
import { Sprite } from '@/engine/pictures/sprite'
import { loadRemote, remote } from '@/engine/remotePicture'
import { screen } from '@/engine/screen'
import { app } from '../app'
import { atlasCache } from './atlasCache'
import { LoadSpriteAtlas } from './loadSpriteAtlas'
import { LoadTexture } from './loadTexture'
import { ResLoader } from './resLoader'

/**
 * What was fetched since the test began, in order. A path that is missing here was served without
 * a second fetch.
 */
let loads: string[] = []
/**
 * Milliseconds, read by `host.date`; moving it by hand lets a minute pass at once.
 */
let time = 0

// Without a page every picture is empty.
const { texture } = await loadRemote('https://host')
const frameOf = (name: string) => new SpriteFrame(name, texture)

/**
 * The zero timeout lets promise callbacks that are already queued run first, so finished loads
 * have been reported before the cache ticks and the director steps.
 */
async function frame() {
  await new Promise(resolve => setTimeout(resolve))
  atlasCache.runTick()
  director.step(0)
}

beforeEach(() => {
  loads = []
  time = 1000
  host.date = () => time
  // Errors are muted because one case makes a load fail on purpose.
  vi.spyOn(console, 'error').mockReturnValue()
  screen.clear()
  atlasCache.clear()
  assets.clear()
  app.res = new ResLoader()
  assets.addBundle('res', () => ({
    list: () => [],
    async load(path, type) {
      loads.push(path)
      if (path.includes('missing')) throw new Error('missing')
      const name = path.split('/').at(-1)!
      // A frame is named by its full path, an atlas by the last part of it, and each atlas holds
      // just `one` and `two`.
      return type === SpriteFrame
        ? frameOf(path)
        : new SpriteAtlas(
            name,
            new Map([
              ['one', frameOf('one')],
              ['two', frameOf('two')],
            ]),
          )
    },
  }))
  remote.load = async url => {
    loads.push(url)
    return texture
  }
})

/**
 * Relies on the loader bringing a `Sprite` to its node, as none is added here.
 */
function add<T extends LoadSpriteAtlas | LoadTexture>(type: new () => T) {
  const node = new Node()
  screen.scene.addChild(node)
  const loader = node.addComponent(type)
  return { node, loader, sprite: node.getComponent(Sprite)! }
}

const ICONS = 'ui/atlas/atlas-Icons'

// Each row holds the new reference, the name of the frame then shown, and the fetches beyond the
// first atlas. A frame or atlas that cannot be found clears the sprite, while in the last three
// rows `one` is shown without another fetch.
test.each<[string | null, string | undefined, string[]]>([
  ['atlas-Icons:two', 'two', []],
  ['atlas-Icons:lost', undefined, []],
  ['atlas-Gem:one', 'one', ['ui/atlas/atlas-Gem']],
  ['atlas-missing:one', undefined, ['ui/atlas/atlas-missing']],
  ['https://host/me', 'https://host/me?head.jpg', ['https://host/me?head.jpg']],
  ['atlas-Icons', 'one', []],
  ['atlas-Icons:one:two', 'one', []],
  [null, 'one', []],
])('a sprite of an atlas that is given %s shows %s', async (reference, shown, loaded) => {
  const { loader, sprite } = add(LoadSpriteAtlas)
  loader.Url = 'atlas-Icons:one'
  await frame()
  expect(sprite.spriteFrame?.name).toBe('one')
  loader.Url = reference
  await frame()
  expect(sprite.spriteFrame?.name).toBe(shown)
  expect(loads).toEqual([ICONS, ...loaded])
})

test('an atlas is shared, comes after the update and goes a minute after its last sprite', async () => {
  const first = add(LoadSpriteAtlas)
  const second = add(LoadSpriteAtlas)
  first.loader.Url = 'atlas-Icons:one'
  await frame()
  second.loader.Url = 'atlas-Icons:two'
  // The atlas is loaded already, yet the frame still waits for the next `frame()`.
  expect(second.sprite.spriteFrame).toBe(null)
  await frame()
  const icons = second.sprite.spriteAtlas!
  first.node.destroy()
  second.node.destroy()
  await frame()
  // From 1000 to 61000 is exactly a minute, which is not yet enough to free the atlas, so the
  // third sprite gets it without a fetch.
  time += 60000
  await frame()
  const third = add(LoadSpriteAtlas)
  third.loader.Url = 'atlas-Icons:one'
  await frame()
  third.node.destroy()
  await frame()
  expect([loads, icons.isFreed]).toEqual([[ICONS], false])
  // The wait starts anew when the third sprite goes: 61000 to 121001 is one millisecond more than
  // a minute.
  time += 60001
  await frame()
  expect([atlasCache.size, icons.isFreed]).toEqual([0, true])
})

test('an atlas stays as long as any sprite shows a frame of it', async () => {
  const { loader, node, sprite } = add(LoadSpriteAtlas)
  loader.Url = 'atlas-Icons:one'
  await frame()
  // It has no loader and is not in the scene; holding the frame is enough to keep the atlas.
  const copy = new Node().addComponent(Sprite)
  copy.spriteFrame = sprite.spriteFrame
  const icons = sprite.spriteAtlas!
  node.destroy()
  await frame()
  time += 60001
  await frame()
  expect(icons.isFreed).toBe(false)
  // The minute is over by now, so the atlas goes in the very next frame.
  copy.node.destroy()
  await frame()
  expect(icons.isFreed).toBe(true)
})

test('of several pictures asked for in a row only the last is shown and kept', async () => {
  const { loader, node, sprite } = add(LoadTexture)
  // The last path equals the first, and the single asset left shows that `b` was dropped.
  for (const path of ['a', 'b', 'a']) loader.Url = path
  await frame()
  expect(sprite.spriteFrame).toMatchObject({ name: 'ui/a/spriteFrame', isFreed: false })
  expect(assets.size).toBe(1)
  node.destroy()
  await frame()
  expect(assets.size).toBe(0)
})

test('a picture is freed only when there was time to draw the next one', () => {
  const { sprite } = add(LoadTexture)
  const first = frameOf('first')
  sprite.spriteFrame = first
  director.step(0)
  sprite.spriteFrame = frameOf('second')
  director.patience = 0
  director.step(0)
  expect(first.isFreed).toBe(false)
  director.patience = Number.POSITIVE_INFINITY
  director.step(0)
  director.step(0)
  expect(first.isFreed).toBe(true)
})

test('what stays in sight until there is time for the next picture is gone when it was hidden meanwhile', () => {
  const { node, sprite } = add(LoadTexture)
  const label = node.addComponent(Label)
  const isDrawn = () => node.view.children.some(({ visible }) => visible)
  const fill = (name: string) => {
    sprite.spriteFrame = frameOf(name)
    label.text = name
  }
  fill('cash')
  director.step(0)
  fill('gold')
  // The step for `gold` has not run yet, so the earlier picture still stands in.
  expect(isDrawn()).toBe(true)
  // Leaving the scene ends that: after the return nothing is visible until a step draws the new
  // content.
  node.removeFromParent()
  screen.scene.addChild(node)
  fill('wrench')
  expect(isDrawn()).toBe(false)
  director.step(0)
  expect(isDrawn()).toBe(true)
})
