/*
 * Drives a file picture by hand through fetch, upload, loss and destruction, then checks how a
 * sprite swaps pictures. The tests play the graphics card themselves: they set `lines` and call
 * `finish`, which either completes the upload or starts it over. Timers between the steps let
 * pending promises advance.
 */
import { Texture } from 'pixi.js'
import { expect, test, vi } from 'vitest'
import { assets, SpriteFrame } from '../assets'
import { director } from '../director'
import { Node } from '../node'
import { screen } from '../screen'
import { FilePicture, whenShown } from './filePicture'
import { Sprite } from './sprite'

test('a picture is fetched when it is drawn, kept by the graphics card alone, and fetched again when lost there', async () => {
  const log: string[] = []
  const picture = new FilePicture({
    width: 10,
    height: 20,
    resolution: 2,
    async fetch() {
      log.push('fetched')
      return { height: 40, close: () => log.push('freed') } as never
    },
  })
  expect([picture.width, picture.pixelHeight, log]).toEqual([10, 40, []])
  for (let drawn = 1; drawn <= 2; drawn++) {
    expect(picture.finish()).toBe(false)
    const waiting = whenShown(picture)
    // Lets `load` get past its fetch and push the picture into `arrived`.
    await new Promise(resolve => setTimeout(resolve))
    expect(FilePicture.arrived.shift()).toBe(picture)
    picture.lines = 20
    // Lost half-way, it begins anew.
    expect(picture.finish()).toBe(false)
    // The bitmap and the pending arrival are kept, so this restart needs no second fetch.
    expect(picture.lines).toBe(0)
    picture.lines = 40
    expect(picture.finish()).toBe(true)
    await waiting
    // One fetch and one close per round: `unload` clears `isShown`, so the second round begins at
    // the file again.
    expect(log).toEqual(Array(drawn).fill(['fetched', 'freed']).flat())
    picture.unload()
  }
  const late = whenShown(picture)
  await new Promise(resolve => setTimeout(resolve))
  // Closes the bitmap and settles the pending arrival; without that `late` would hang.
  picture.destroy()
  await late
  expect(log.at(-1)).toBe('freed')
})

test('what is in sight stays until the next picture can be seen, also when its atlas is there', async () => {
  const fetch = async () => ({ height: 1, close() {} }) as never
  const source = new FilePicture({ width: 1, height: 1, resolution: 1, fetch })
  const next = new SpriteFrame('next', new Texture({ source }))
  vi.spyOn(assets, 'picture')
    .mockReturnValueOnce(new SpriteFrame('first', Texture.EMPTY))
    .mockReturnValueOnce(next)
  const sprite = new Node().addComponent(Sprite)
  screen.scene.addChild(sprite.node)
  const nameAfter = async (work: () => void) => {
    work()
    director.step(0)
    await new Promise(resolve => setTimeout(resolve))
    director.step(0)
    return sprite.spriteFrame?.name
  }
  const show = (image: string) => nameAfter(() => Object.assign(sprite, { image }))
  expect(await show('first')).toBe('first')
  // Whoever else showed it has just gone.
  next.freeIfUnused()
  // The source has its bitmap by now but no uploaded lines, so it doesn't count as shown.
  expect(await show('next')).toBe('first')
  // One line equals the bitmap's height of 1, so `finish` marks the source shown and resolves its
  // arrival.
  const arrives = () => Object.assign(source, { lines: 1 }).finish()
  expect(await nameAfter(arrives)).toBe('next')
})
