/*
 * Runs the audio module against a fake device, a fake bundle and a clock that the tests move by
 * hand. A test plays sounds through a group, moves `time` on and calls `frame`, then looks at what
 * reached the device, how often clips were loaded and which nodes and assets are left. Module,
 * scene and assets are made anew before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { assets } from '@/engine/assets'
import { AudioClip, type AudioHandle, audioDevice, type PlayOptions } from '@/engine/audio'
import { director } from '@/engine/director'
import { host } from '@/engine/host'
import { screen } from '@/engine/screen'
import { app } from './app'
import { type AudioGroup, AudioModule } from './audio'
import { ResLoader } from './res/resLoader'
import { playSound } from './sounds'

/** What sounded, in order. */
let plays: (PlayOptions & AudioHandle)[] = []
let loads = 0
/**
 * Runs on from test to test, since the pools compare only differences of it.
 */
let time = 0
let effects: AudioGroup

/**
 * The timeout lets a load settle first. The tick then drops old sources before the step begins the
 * plays that wait for the end of the frame.
 */
async function frame() {
  await new Promise(resolve => setTimeout(resolve))
  app.audio.tick()
  director.step(0)
}

beforeEach(() => {
  plays = []
  loads = 0
  host.date = host.now = () => time
  vi.spyOn(console, 'error').mockReturnValue()
  screen.clear()
  assets.clear()
  assets.addBundle('res', () => ({
    list: () => [],
    async load(path) {
      loads++
      if (path === 'missing') throw new Error('missing')
      return new AudioClip(path, { duration: 1 })
    },
  }))
  audioDevice.current = {
    play(_, options) {
      // The handle doubles as the record: a later change of volume shows in it.
      const play = { ...options, pause() {}, resume() {}, stop: vi.fn(), onended: null }
      plays.push(play)
      return play
    },
  }
  app.res = new ResLoader()
  app.audio = new AudioModule()
  app.audio.AddGroup('effect')
  effects = app.audio.GetGroup('effect')!
  effects.volume = 0.5
})

test('a new clip is loaded once; each play has its own loop and its share of the group volume', async () => {
  effects.Play('horn', true)
  effects.Play('horn', false, 0.5)
  await frame()
  expect(loads).toBe(1)
  expect(plays).toMatchObject([
    { loop: true, volume: 0.5 },
    { loop: false, volume: 0.25 },
  ])
  effects.volume = 0
  expect(plays.map(play => play.volume)).toEqual([0, 0])
})

// After exactly 15000 ms a source still rests in the pool, so three plays share one node and one
// load. At 15001 ms it goes, and the next play has to load again.
test('a source that ended is used again for 15 seconds, then it goes with its clip', async () => {
  const nodes = () => [...screen.scene.walk()].filter(node => node.name === 'horn').length
  effects.Play('horn')
  await frame()
  for (const wait of [15000, 15000]) {
    plays.at(-1)!.onended!()
    time += wait
    await frame()
    effects.Play('horn')
    await frame()
  }
  expect([plays.length, nodes(), loads]).toEqual([3, 1, 1])
  plays[2].onended!()
  time += 15001
  await frame()
  expect([nodes(), assets.size]).toEqual([0, 0])
  effects.Play('horn')
  await frame()
  expect(loads).toBe(2)
})

// The second play takes its own source at once. The tick that drops the first source, 15001 ms
// later, therefore leaves the clip loaded.
test('a play keeps its clip while a hidden page rests', async () => {
  effects.Play('horn')
  await frame()
  effects.Play('horn')
  plays[0].onended!()
  for (const play of [1, 2]) {
    time += 15001
    await frame()
    plays[play]?.onended?.()
  }
  expect([plays.length, assets.size]).toEqual([2, 0])
})

test.each<[string, boolean]>([
  ['while its clip loads', false],
  ['in the frame of its beginning', true],
])('a play stopped %s never sounds', async (_, isKnown) => {
  // One play loads the clip beforehand, so that the stopped one below waits for the frame and not
  // for the load.
  if (isKnown) {
    effects.Stop(effects.Play('horn', true))
    effects.Play('horn', true)
    await frame()
  }
  const before = plays.length
  effects.Stop(effects.Play('horn'))
  await frame()
  expect(plays.length).toBe(before)
})

// A failed load leaves no entry behind, hence two loads for two plays.
test('nothing sounds without a clip or a group, and the next play tries again', async () => {
  effects.Play('missing')
  await frame()
  effects.Play('missing')
  await frame()
  expect([plays.length, loads]).toEqual([0, 2])
  expect(app.audio.Play('nowhere', 'horn')).toBeUndefined()
})

test('what the player does is silent until the sound is there; then it stays, and is heard once at a time', async () => {
  for (const heard of [0, 1, 2]) {
    for (let tap = 0; tap < 10; tap++) {
      playSound('shot')
      time += 100
    }
    await frame()
    expect(plays.length).toBe(heard)
    plays.at(-1)?.onended?.()
    time += 15001
    await frame()
  }
  expect(loads).toBe(1)
})
