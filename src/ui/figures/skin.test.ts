/*
 * Drives a real `Figure` on loaded models and checks what can be seen from outside: slot pictures,
 * the current animation, events, sockets and node scale. Each test gets a fresh figure, while one
 * `TestRun` advances the frames for them all. Loading and playing go on only while that run is
 * awaited, so the amount of time passed decides what each expectation finds.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import { LoadNode } from '@/core/res/loadNode'
import { assets } from '@/engine/assets'
import { director } from '@/engine/director'
import { Node } from '@/engine/node'
import { screen } from '@/engine/screen'
import { SkeletonAsset } from '@/engine/skeleton/data'
import { SKELETON_COMPLETE, SKELETON_EVENT, Skeleton } from '@/engine/skeleton/skeleton'
import { TestRun } from '../../../testing/battle/run'
import { ACTION_STATE, Figure, SKIN_TYPE } from './skin'

const run = new TestRun()
let figure: Figure

async function load(url: string) {
  const place = new Node('place')
  screen.scene.addChild(place)
  const loader = place.addComponent(LoadNode)
  // The model has to follow `director.timeScale`, which the attack test doubles.
  loader.ignoreGTimeScale = false
  loader.Url = url
  await run.until(() => loader.has())
  return loader.attachNode!.getComponent(Figure)!
}

/**
 * Names the picture in a slot's first display frame; undefined means that the slot has none.
 */
const pictureIn = (slot: string) =>
  figure.skeleton.armature!.getSlot(slot)!.getDisplayFrameAt(0)?.rawDisplayData?.name

beforeEach(async () => {
  // The mocks go first: a replaced `app.res.load` left over from another test would keep this
  // model from arriving.
  vi.restoreAllMocks()
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
  director.timeScale = 1
  figure = await load('model/rosa')
})

test('head and clothes come from skins of the own file, and empty what they lack', () => {
  figure.setSkin(SKIN_TYPE.CLOTHES, 'yifu_brick')
  figure.setSkin(SKIN_TYPE.HEAD, 'pifu_nobody')
  expect([pictureIn('yifu躯体'), pictureIn('pifu头')]).toEqual(['brick/yifu躯体', 'rosa/pifu头'])
  // A clothes skin has no picture for the head slot, so wearing it as a head empties that slot.
  figure.setSkin(SKIN_TYPE.HEAD, 'yifu_brick')
  expect(pictureIn('pifu头')).toBeUndefined()
})

test('a slot wears what was asked for last, whichever file arrives first', async () => {
  const arms = await assets.load('res', 'model/arms', SkeletonAsset)
  const arrivals: ((error: unknown, arms: SkeletonAsset) => void)[] = []
  // Holds back the callback of every request, so that the test decides when and in which order
  // files arrive.
  vi.spyOn(app.res, 'load').mockImplementation((...request) => void arrivals.push(request[3] as never))
  for (const weapon of ['blaster', 'bat']) figure.setClothes('武器枪', `arms:${weapon}`)
  // The bat, asked for last, arrives first. The blaster then comes with request number 1 while the
  // slot is already at 2, and is dropped.
  for (const arrive of arrivals.reverse()) arrive(null, arms)
  expect(pictureIn('武器枪')).toBe('bat/bat')
  figure.setClothes('no slot', 'arms:bat')
  figure.setClothes('武器枪', 'arms:no weapon')
  // The first two callbacks have been used; the remaining two belong to the unknown slot and the
  // unknown weapon.
  for (const arrive of arrivals.slice(2)) arrive(null, arms)
  expect(vi.mocked(console.error).mock.calls.map(call => call.slice(1, -1).join(''))).toEqual([
    '没找到slot: no slot',
    '没有找到slot: 武器枪',
  ])
})

test('an attack tells its hit and its end, once, in game time', async () => {
  const told: [what: string, seconds: number][] = []
  let seconds = 0
  figure.node.on(SKELETON_EVENT, () => told.push(['hit', seconds]))
  figure.node.on(SKELETON_COMPLETE, () => told.push(['end', seconds]))
  figure.setAtionState(ACTION_STATE.ATTACK, 'attack02')
  const { duration } = figure.play(ACTION_STATE.ATTACK)!
  director.timeScale = 2
  // Each step is a frame of 20 ms, counted as 0.02 s. At double speed an animation of 1 s would
  // end at about 0.5 s on this count, hence `duration / 2` below.
  for (; seconds < duration; seconds += 0.02) await run.frames(1, 20)
  const [[first, hit], [last, end]] = told
  expect([told.length, first, last]).toEqual([2, 'hit', 'end'])
  expect(end).toBeCloseTo(duration / 2, 1)
  expect(end - hit).toBeGreaterThan(0.15)
})

test('an animation that was replaced does not end, nor does it end its successor', async () => {
  const ended: string[] = []
  const play = (state: ACTION_STATE, isLooping = false) => {
    const entry = figure.play(state, isLooping)!
    entry.onComplete = () => ended.push(entry.name)
    return entry
  }
  play(ACTION_STATE.IDEL)
  await run.frames(1)
  // Asks for a loop on purpose: `play` refuses it for DEATH, so three durations later there is
  // still just one end.
  const death = play(ACTION_STATE.DEATH, true)
  await run.frames(1)
  expect(ended).toEqual([])
  await run.seconds(3 * death.duration)
  expect([ended, death.isCompleted]).toEqual([['die'], true])
  // The wait of 0.5 s is checked from both sides: at 0.4 s the figure still lies dead, at 0.6 s it
  // runs.
  figure.addAnimation(ACTION_STATE.RUN, true, 0.5)
  await run.seconds(0.4)
  expect(figure.skeleton.current?.name).toBe('die')
  await run.seconds(0.2)
  expect(figure.skeleton.current?.name).toBe('run01')
  figure.setLookAnim(true)
  expect([figure.play(ACTION_STATE.DEATH), figure.skeleton.current?.name]).toEqual([null, 'run01'])
})

test('a socket follows its bone, mirrored with the figure', async () => {
  const socket = figure.getSocket('root/head')
  expect(figure.getSocket('root/head')).toBe(socket)
  const standing = socket.worldPosition
  expect(standing.y).toBeGreaterThan(50)
  figure.play(ACTION_STATE.DEATH)
  await run.seconds(1)
  expect(socket.worldPosition.y).toBeLessThan(standing.y)
  const { x } = figure.getSocket('root/飞行').worldPosition
  figure.flipX = true
  // The figure stands at x 0, so mirroring just changes the sign of the socket's x. `scaleY` keeps
  // its sign, which is why it still equals `scale`.
  expect([figure.getSocket('root/飞行').worldPosition.x, figure.scale]).toEqual([-x, figure.node.scaleY])
})

test('an effect announces what is about to happen, until something else does', async () => {
  figure.setAtionState(2, 'idle14')
  figure.play(2)
  // The place exists as soon as `play` returns, but its effect has yet to load.
  const place = figure.node.getChildByName('_readyEffect_')!
  await run.until(() => place.getComponent(LoadNode)!.has())
  const effect = place.getComponent(LoadNode)!.attachNode!.getComponent(Skeleton)!
  expect([place.active, effect.current?.name]).toEqual([true, 'run01'])
  figure.play(ACTION_STATE.IDEL, true)
  expect(place.active).toBe(false)
})
