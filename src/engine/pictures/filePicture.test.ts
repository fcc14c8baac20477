import { expect, test } from 'vitest'
import { FilePicture, shown } from './filePicture'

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
    const waiting = shown(picture)
    await new Promise(resolve => setTimeout(resolve))
    expect(FilePicture.arrived.shift()).toBe(picture)
    picture.lines = 20
    // Lost half-way, it begins anew.
    expect(picture.finish()).toBe(false)
    expect(picture.lines).toBe(0)
    picture.lines = 40
    expect(picture.finish()).toBe(true)
    await waiting
    expect(log).toEqual(Array(drawn).fill(['fetched', 'freed']).flat())
    picture.unload()
  }
  const late = shown(picture)
  await new Promise(resolve => setTimeout(resolve))
  picture.destroy()
  await late
  expect(log.at(-1)).toBe('freed')
})
