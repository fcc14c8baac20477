/*
 * Plays through the hub as a player would, with taps and commands, and reads the results from the
 * labels on the screen. The first test follows cash, advice and the change of screens in one long
 * run, where each step builds on the levels and money left by the one before. The other two check
 * that cards are up to date after a growth screen closes.
 */
import { expect, test } from 'vitest'
import { AFTER_UPDATE } from '@/engine/director'
import { middle } from '../../../testing/look'
import { newPlayer, type Player } from '../../../testing/player'

const GUS = 3520002

/** Fingers that touch at once, so that no answer arrives between them. */
async function tapTogether(player: Player, ...names: string[]) {
  const { touchStart, touchEnd } = player.client
  const points = names.map(name => middle(player.find(name)))
  // All fingers go down before a frame passes, and all go up again before the next one.
  for (const [finger, point] of points.entries()) touchStart(finger, point)
  await player.frames()
  for (const [finger, point] of points.entries()) touchEnd(finger, point)
  await player.seconds(1)
}

test('cash goes into the drone first, then into the partners', async () => {
  const player = await newPlayer()
  await player.seconds(2)
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  await player.command('setProp', 'mny', 400)
  await player.tap('g_anniu004')
  await player.until('the hub', () => player.shown('droneCard'))
  const levels = () =>
    ['droneCard', 'partnerCard1', 'partnerCard2'].map(card => player.text(`${card}/card/LabelLv`))
  // What a lesson would point at.
  const { GuideItem } = await import('@/ui/guide/guideItem')
  // The advice picks a card anew at each reading, so it can be asked again after every step.
  const advice = GuideItem.Items.get('level_up_next_01')!
  const isAdvised = (card: string) => advice.hasValid && advice.shown.node === player.find(`${card}/BtnUpLv`)

  // All are at level 1, but the partners may not pass the drone, so only its button is worth
  // showing.
  expect(isAdvised('droneCard')).toBe(true)
  await player.tap('partnerCard1/BtnUpLv')
  expect([levels(), tips]).toEqual([['Lv.1', 'Lv.1', 'Lv.1'], ['Nobody outgrows the drone. Level it first!']])
  await player.tap('droneCard/BtnUpLv')
  await player.seconds(1)
  expect(isAdvised('partnerCard1')).toBe(true)
  await tapTogether(player, 'partnerCard1/BtnUpLv', 'partnerCard2/BtnUpLv')
  // Of the two taps only the first one raised a partner; the second partner still has level 1.
  expect(levels()).toEqual(['Lv.11', 'Lv.11', 'Lv.1'])
  await player.command('setProp', 'mny', 0)
  // Advice considers only cards with a lit dot, and without cash none is lit.
  expect(advice.hasValid).toBe(false)
  await player.command('setProp', 'mny', 400)
  // Among the lit cards the lowest level wins: 1 comes before 11.
  expect(isAdvised('partnerCard2')).toBe(true)

  expect(player.shown('partnerCard3')).toBe(false)
  await player.command('addItem', GUS, 1)
  await player.tap('partnerCard3/card')
  await player.until('the growth screen', () => player.shown('partnerName'))
  // The hub stays until its pictures are there, or the fight would flash up.
  const isDrawn = () => player.app.ui.getGroup('UI')!.node.view.renderable
  const isBare = () => !isDrawn() && !player.app.ui.getGroup('Box')!.isSeen
  // In each of these frames either the hub is drawn or the box is seen, so no gap between them
  // goes unnoticed.
  for (let frame = 0; frame < 20; frame++) {
    expect(isBare()).toBe(false)
    await player.frames()
  }
  expect([player.text('partnerName'), isDrawn()]).toEqual(['Gus Bolt', false])
  // A tap may come between the updates and the drawing of a frame.
  player.client.director.once(AFTER_UPDATE, () => player.app.ui.Back('Box'))
  await player.frames()
  // One frame has to be enough to bring the hub back.
  expect(isDrawn()).toBe(true)
})

test('whoever comes back from better gear finds the new power on the card', async () => {
  const player = await newPlayer({ as: 'veteran' })
  await player.seconds(2)
  await player.tap('g_anniu004')
  await player.tap('partnerCard1/card')
  await player.tap('Equip')
  await player.tap('enhanceAll')
  await player.seconds(1)
  const force = player.text('force')
  player.app.ui.Back('Box')
  // The number on the card rolls to its new value, so it needs time before it can be compared.
  await player.seconds(1)
  expect(player.text('partnerCard1/LabelFF')).toBe(force)
})

test('a drone that has grown on its own page asks for its breakthrough on the card, too', async () => {
  const player = await newPlayer()
  await player.seconds(2)
  await player.command('setProp', 'mny', 100_000)
  await player.tap('g_anniu004')
  await player.tap('droneCard/card')
  // Two steps bring a new drone to its breakthrough, where the words on the button change.
  for (let step = 0; step < 2; step++) {
    await player.tap('lvUpBtn')
    await player.seconds(1)
  }
  player.app.ui.Back('Box')
  await player.frames(2)
  expect(player.text('droneCard/BtnUpLv/labelLvUp')).toBe('Break through')
})
