/*
 * Drives the garden with a test player's drags and taps and checks both the model and the nodes on
 * screen. The steps build on each other: the partner from place 1 moves to 10, then trades with
 * the one in place 2, where the visitor is met.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

test('partners stand about in the garden, change places and have visitors', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app } = player
  const model = app.datamodel.Get('petExploreMap')
  await player.open('CITY')
  await player.until('the partners', () => model.petExploreMapInfo)
  const { pet } = model.getPosInfo(1)!

  // Over an empty place, over a taken one, over none.
  const dragTo = async (from: number, to: number) => {
    const [a, b] = [from, to].map(pos => player.find(`place${pos}`).worldPosition)
    // The drag is given as a distance, so the difference of the two world positions is passed.
    await player.drag(`place${from}`, b.x - a.x, b.y - a.y)
    await player.frames(3)
  }
  await dragTo(1, 10)
  expect(model.getPosInfo(10)).toMatchObject({ pet })
  expect(model.getPosInfo(1)).toBeNull()
  expect(player.shown('place1/tips')).toBe(false)
  const other = model.getPosInfo(2)!.pet
  await dragTo(10, 2)
  expect([model.getPosInfo(2)!.pet, model.getPosInfo(10)!.pet]).toEqual([pet, other])

  // The visitor's first answer leads to a present, then he is gone.
  await player.tap('enter2')
  await player.until('the visitor', () => player.shown('dialogueNode'))
  // The model drops `enterMapPoint` when the visit is over. The limit of 20 taps makes an endless
  // talk fail the checks below instead of hanging.
  for (let i = 0; i < 20 && model.enterMapPoint; i++) {
    if (player.shown('answer1')) await player.tap('answer1')
    else await player.tap('talk')
    await player.frames(3)
  }
  expect(model.getPosInfo(2)!.event!.curr_event).toBe(0)
  expect(player.shown('place2/tips')).toBe(false)
})
