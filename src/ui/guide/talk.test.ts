/*
 * Drives the game through a test player: opens talks and the story, taps nodes by name, lets
 * frames pass and compares what is on screen. Talks opened by listen collect their choices in an
 * array, so a test sees when an answer is reported as well as which one. Each test makes its own
 * player.
 */
import type { Text } from 'pixi.js'
import { expect, test } from 'vitest'
import { newPlayer, type Player } from '../../../testing/player'
import type { RichTextEffect } from './richTextEffect'
import type { TalkView } from './talkView'

const NINA_AND_YOU = 2200
const PARKING = 1000120
const SECOND = 60

const typed = (player: Player) => player.text('dialogue')

/** Opens a talk and notes what is chosen. */
async function listen(player: Player, talk: number) {
  const choices: number[] = []
  const open = player.app.ui.Open as (...all: unknown[]) => void
  open.call(player.app.ui, 'Box', 'ui/Guide/Talk', true, talk, (choice: number) => choices.push(choice))
  await player.until('the talk', () => player.shown('dialogueNode'))
  return choices
}

test('a line is typed, a tap finishes it, the next goes on; answers wait for the last letter', async () => {
  const player = await newPlayer()
  const choices = await listen(player, NINA_AND_YOU)
  await player.frames(10)
  expect('A reliable source says there are supplies nearby.').toContain(typed(player))
  await player.tap('dialogue')
  expect([typed(player), player.text('g_diban_daojuzi')]).toEqual([
    'A reliable source says there are supplies nearby.',
    'Nina Lens',
  ])
  // Two taps for each line: the first opens it, the second finishes its typing. The line before
  // was already finished above.
  for (let i = 0; i < 2; i++) await player.tap('dialogue')
  expect(player.text('g_diban_daojuzi')).toBe(player.app.datamodel.Get('Player').playerData.name)
  for (let i = 0; i < 2; i++) await player.tap('dialogue')
  expect(choices).toEqual([])
  await player.tap('dialogue')
  expect(choices).toEqual([-1])

  const { TalkView } = await import('./talkView')
  const view: TalkView = player.find('dialogueNode').getComponentInParent(TalkView)!
  // The callback from listen stays in place, so this talk adds to the same choices.
  view.setTalkId(PARKING)
  await player.frames(5)
  expect(player.shown('answer1')).toBe(false)
  await player.frames(4 * SECOND)
  expect([player.text('answer2'), player.shown('answer3')]).toEqual(['Roll up the sleeves', false])
  // With answers on offer a tap on the line reports nothing, or another -1 would stand before the
  // 1.
  await player.tap('dialogue')
  await player.tap('answer2')
  expect(choices).toEqual([-1, 1])
})

test('tags stay whole while their text is typed, and words in their line', async () => {
  const player = await newPlayer()
  await listen(player, PARKING)
  const { RichTextEffect } = await import('./richTextEffect')
  const { RichText } = await import('@/engine/pictures/richText')
  const effect: RichTextEffect = player.find('dialogue').getComponentInChildren(RichTextEffect)!
  const label = effect.getComponent(RichText)!
  let done = 0
  const seen = new Set<string>()
  effect.play('<b>AB</b>C', () => done++)
  while (effect.playing()) {
    seen.add(label.text)
    await player.frames()
  }
  // The place starts at 0 and the text is drawn again only when a new whole number is reached: 1
  // brings the first two letters together, 2 adds the C.
  expect([...seen, label.text]).toEqual(['', '<b>AB</b>', '<b>AB</b>C'])
  effect.play('<b>A</b>', () => done++)
  // One letter needs no typing: play shows it and calls back before it returns, so no frame has to
  // pass.
  expect([label.text, done]).toEqual(['<b>A</b>', 2])

  const lines = () => (label.node.view.children[0].children as Text[]).map(({ text }) => text).join('|')
  const typed: string[] = []
  const line = 'Some <b>words</b> find no room in the first line, and some find none in the second.'
  effect.play(line)
  while (effect.playing()) {
    await player.frames()
    typed.push(lines())
  }
  // A word that began on one line and then moved to the next would leave an earlier picture that
  // isn't the beginning of the finished one.
  expect(typed.filter(part => !lines().startsWith(part))).toEqual([])

  // Whoever looks elsewhere for a moment waits no longer for the last letter.
  effect.play(line)
  await player.frames(typed.length - 20)
  effect.node.active = false
  effect.node.active = true
  // 20 frames were left of a full run, and one is to spare. Typing that began anew would still be
  // going on.
  await player.frames(21)
  expect(effect.playing()).toBe(false)
})

test('the story has three pages', async () => {
  const player = await newPlayer()
  await player.open('StoryView')
  // These taps finish, turn, finish, turn and finish; the sixth closes the story.
  for (let i = 0; i < 5; i++) await player.tap('DIANNAN')
  expect(player.text('RichText')).toBe('Hit the road')
  await player.tap('DIANNAN')
  expect(player.shown('DIANNAN')).toBe(false)
})

test('a page stays until the next one is there, or the player waits no longer', async () => {
  const player = await newPlayer()
  const { FilePicture } = await import('@/engine/pictures/filePicture')
  await player.open('StoryView')
  const title = () => player.text('RichText')
  const first = title()
  // Keeps the next page from being complete: the first tap below ends the typing, the second has
  // to wait.
  FilePicture.coming++
  for (let i = 0; i < 2; i++) await player.tap('DIANNAN')
  await player.seconds(0.6)
  expect(title()).toBe(first)
  await player.tap('giveUp')
  await player.frames(2)
  expect([title() === first, player.shown('giveUp')]).toEqual([false, false])

  // Nobody waits for a page of a story that is gone.
  for (let i = 0; i < 2; i++) await player.tap('DIANNAN')
  await player.seconds(0.6)
  expect(player.shown('giveUp')).toBe(true)
  player.app.ui.Close('Box')
  await player.frames(2)
  expect(player.shown('giveUp')).toBe(false)
})
