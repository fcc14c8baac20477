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
      return { close: () => log.push('freed') } as never
    },
  })
  expect([picture.width, picture.pixelHeight, log]).toEqual([10, 40, []])
  for (let drawn = 1; drawn <= 2; drawn++) {
    expect(picture.take()).toBe(null)
    const waiting = shown(picture)
    await new Promise(resolve => setTimeout(resolve))
    expect(log.length).toBe(drawn)
    expect(FilePicture.arrived.shift()).toBe(picture)
    expect(picture.take()).not.toBe(null)
    await waiting
    picture.unload()
  }
  const late = shown(picture)
  await new Promise(resolve => setTimeout(resolve))
  picture.destroy()
  await late
  expect(log.at(-1)).toBe('freed')
})
