/*
 * Plays through the album with a new player: sticks in a partner, looks at the reward too early,
 * gets a relic and finally claims the first reward. The steps build on each other, as points and
 * red dots carry over from one to the next.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

test('stickers of new friends feed the worm until it gives up its chest', async () => {
  const player = await newPlayer()
  await player.seconds(2)
  const { app } = player
  const points = () => app.datamodel.Get('Player').playerData.handbook_score
  const calls = (path: string) => app.reddot.getAllValue(`Partner/Handbook/${path}`)
  expect([calls('Partner'), calls('Holy'), calls('ScoreReward')]).toEqual([2, 0, 0])

  await player.open('HANDBOOK_BOX')
  await player.tapRow('bookList', 0)
  await player.seconds(1)
  expect([points(), calls('Partner'), player.text('score')]).toEqual([1, 1, '1/20'])
  // Now it is a sticker like any other.
  await player.tapRow('bookList', 0)
  await player.until('the partner', () => player.shown('SkillRoot'))
  app.ui.Close('UserInfo')

  // One point of 20 is too few, so the button opens the preview instead of claiming.
  await player.tap('rewardBtn')
  expect([player.shown('rewardPreview'), player.text('Desp')]).toEqual([
    true,
    'The worm trades these for 20 apples',
  ])
  await player.tap('close')
  await player.command('addItem', 1520000, 1)
  await player.tap('volume2')
  // The relic counts as collected before it is stuck in.
  expect([calls('Holy'), player.text('collectedLabel')]).toEqual([1, 'Collected 1/29'])
  await player.tapRow('bookList', 0)
  await player.command('setProp', 'handbook_score', 25)
  await player.tap('rewardBtn')
  await player.until('the reward', () => player.shown('closeTips'))
  // Claiming takes the 20 points of the first reward from the 25 and leaves 5.
  expect([points(), app.datamodel.Get('HandBook').getScoreConfigCid()]).toEqual([5, 1])
})
