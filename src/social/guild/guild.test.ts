import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'

test('a newcomer founds a guild and rings its bell', async () => {
  const ann = await newPlayer()
  await ann.command('setProp', 'tre', 1000)
  await ann.open('GuildJointView')
  await ann.until('guilds', () => ann.shown('ask'))
  await ann.tap('ask')
  await ann.frames(3)
  expect(ann.shown('asked')).toBe(true)
  await ann.tap('founding')
  await ann.type('nameBox', 'Lost Socks and Sandals')
  expect(ann.text('nameCount')).toBe('16/16')
  await ann.tap('cloths3')
  await ann.type('noticeBox', 'Bring\nsocks')
  await ann.tap('found')
  await ann.until('the hall', () => ann.shown('guildName'))
  expect(ann.text('guildName')).toBe('LostSocksandSand')
  expect(ann.app.datamodel.Get('Guild').GetMyGuild()).toMatchObject({
    bg: 3,
    notice: 'Bringsocks',
    mem_size: 1,
  })
  await ann.seconds(1)
  await ann.tap('sign')
  await ann.until('the gift', () => ann.shown('closeTips'))
})
