import { expect, test } from 'vitest'
import { newPlayer, type Player } from './player'

/** How many nodes there are, and how many listeners wait for frames, common events and messages. */
function load({ client, app }: Player) {
  const { director, screen } = client
  const listeners = [director, app.gameEvent, app.net.node].flatMap(source => {
    const { listeners } = source as unknown as { listeners: Map<string, unknown[]> }
    return [...listeners.values()].flat()
  })
  return [[...screen.scene.walk()].length, listeners.length]
}

test('minutes of battle leave nothing behind', async () => {
  const ann = await newPlayer({ as: 'veteran' })
  await ann.seconds(30)
  const before = load(ann)
  await ann.seconds(180)
  for (const [i, count] of load(ann).entries()) expect(count).toBeLessThan(before[i] * 1.5)
})
