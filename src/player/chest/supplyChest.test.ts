/*
 * Plays the chest screen as a player would, by taps and shown texts, against a role whose bag and
 * score the tests can change directly. The cases cover a full opening, a refused one and a claim
 * for points. Each starts from toChests(), with ten chests of the first kind and three iron ones.
 */
import { expect, test } from 'vitest'
import { newPlayer, type Player } from '../../../testing/player'

const CHEST = 2200000
const IRON = 2200001
const PARTNERS = 5

const partners = ({ app }: Player) => app.datamodel.Get('Bag').GetBagDataByDataType(PARTNERS).length

async function toChests() {
  const player = await newPlayer()
  await player.command('addItem', CHEST, 10)
  await player.command('addItem', IRON, 3)
  await player.seconds(2)
  await player.tap('g_anniu002')
  await player.until('the chests', () => player.shown('sheet'))
  await player.seconds(0.5)
  return player
}

test('the first chests hold a new friend, who joins the squad, and earn points', async () => {
  const player = await toChests()
  expect(player.text('open')).toBe('Open 10')
  await player.tap('open')
  await player.seconds(0.5)
  await player.tap('g_anniu003')
  // The navigation is locked while chests open, so this tap must not lead to the bag.
  expect(player.shown('bagContainer')).toBe(false)
  await player.until('the new friend', () => player.shown('confirm'))
  await player.seconds(1.5)
  await player.tap('confirm')
  await player.until('the end of the rewards', () => player.shown('closeTips'))
  await player.tap('closeTips')
  await player.seconds(2.5)
  expect([partners(player), player.text('open'), player.text('progress')]).toEqual([
    3,
    'No chests left',
    '10/20',
  ])
  expect(player.app.datamodel.Get('Partner').GetPartnersInFormation()).toHaveLength(3)
  await player.tap('g_anniu003')
  await player.until('the bag', () => player.shown('bagContainer'))
})

test('a refused opening lets the player go on', async () => {
  const player = await toChests()
  const { role } = player
  // Takes the chests from the role without a tell(), so the screen still offers ten and the
  // request is refused.
  role.bag.pay([CHEST, 10])
  await player.tap('open')
  await player.seconds(1)
  await player.tap('g_anniu003')
  await player.until('the bag', () => player.shown('bagContainer'))
})

test('enough points are one chest, once', async () => {
  const player = await toChests()
  const { role } = player
  role.info.box_score = 25
  role.tell()
  // The screen doesn't listen for score changes; leaving and coming back makes it read the 25.
  await player.tap('g_anniu006')
  await player.tap('g_anniu002')
  await player.seconds(1)
  expect([player.text('claim'), player.text('distance')]).toEqual(['Claim', 'The Iron Chest is yours!'])
  await player.tap('claim')
  await player.tap('claim')
  await player.seconds(1)
  // The second tap claims nothing: 3 iron chests become 4, and 25 points less 20 leave 5 towards
  // 30.
  expect([player.text('chest2'), player.text('progress'), player.text('claim')]).toEqual([
    'x4',
    '5/30',
    'Not yet',
  ])
})
