/*
 * Plays through guild life with a client on a test server: joining, founding, leading, learning,
 * buying and fighting. Most steps tap the real pages, while some send a request directly and then
 * look at what a page shows. Within a test each step builds on the state that the last one left,
 * so amounts and counts hold only in this order. until waits for something to appear, whereas
 * frames and seconds just let the client run on.
 */
import { expect, test } from 'vitest'
import { findGuild } from '../../../server/social/guild/guilds'
import { newPlayer } from '../../../testing/player'
import { TestClient } from '../../../testing/server'
import * as MSG_GUILD from './messages'
import { CS_Transfer, GuildPos } from './messages'

test('a newcomer asks to join a guild', async () => {
  const ann = await newPlayer()
  await ann.open('GuildJointView')
  await ann.until('guilds', () => ann.shown('ask'))
  await ann.tap('ask')
  // Its leader may be quick.
  await ann.until('an answer', () => ann.shown('asked') || ann.app.datamodel.Get('Guild').GetMyGuild())
})

test('a newcomer founds a guild and rings its bell', async () => {
  const ann = await newPlayer()
  await ann.command('setProp', 'tre', 1000)
  await ann.open('GuildJointView')
  await ann.tap('founding')
  await ann.type('nameBox', 'Lost Socks and Sandals')
  // Without blanks the name has 19 letters, which is too many, so the first 16 stay.
  expect(ann.text('nameCount')).toBe('16/16')
  // Toggles are named by their bind and index, so this picks index 3, the bg expected below.
  await ann.tap('cloths3')
  // The line break is dropped while typing, hence "Bringsocks" below.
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

test('the leader runs his guild', async () => {
  // This player comes with a guild, applicants and savings; the numbers below rest on them.
  const veteran = await newPlayer({ as: 'veteran' })
  const { app } = veteran
  const guild = app.datamodel.Get('Guild')
  const role = app.datamodel.Get('Player').playerData
  const back = async () => {
    await veteran.tap('back')
    await veteran.frames(3)
  }
  await veteran.open('GuildHallView')

  await veteran.tap('nameBar')
  await veteran.until('the information', () => veteran.shown('applicants'))
  await veteran.tap('applicants')
  await veteran.until('somebody', () => veteran.shown('accept'))
  // Taken before anybody is accepted, so the kick further down must lead back to it.
  const count = guild.GetMembers()!.length
  await veteran.tap('accept')
  await veteran.frames(3)
  await veteran.tap('ignore')
  await veteran.frames(3)
  // One applicant was accepted and one ignored. That 1 is left means three were waiting.
  expect([guild.GetMembers()!.length, guild.GetApplyers()!.length]).toEqual([count + 1, 1])
  await back()

  await veteran.tap('manage')
  await veteran.seconds(1)
  // There are two officers already.
  expect(guild.GetVicePrisidentNum()).toBe(2)
  await veteran.tap('post2')
  await veteran.frames(3)
  // With both officer posts taken, the tap doesn't even lead to the question.
  expect(veteran.shown('btnOK')).toBe(false)
  await veteran.tap('kick')
  await veteran.tap('btnOK')
  await veteran.frames(3)
  expect(guild.GetMembers()).toHaveLength(count)
  await back()

  await veteran.tap('settings')
  await veteran.until('the settings', () => veteran.shown('nameBox'))
  await veteran.type('nameBox', 'Pancake')
  await veteran.tap('save')
  await veteran.frames(5)
  // What is left of tre after the new name; the donation below starts from here.
  expect([guild.GetMyGuild()!.legion_name, role.tre]).toEqual(['Pancake', 96_000])
  await back()

  await veteran.tap('log')
  await veteran.until('the log', () => veteran.shown('lines'))
  expect(veteran.text('lines')).toMatch(/left the guild|ordinary member/)
  await back()

  const { server } = veteran.world
  const { lv } = guild.GetMyGuild()!
  // Leaves the guild one point of exp short of the next level, so that a single donation lifts it.
  server.turn(() => {
    findGuild(server, role.legion)!.exp = app.tables.legion_level.get(lv)!.exp - 1
  })
  await veteran.tap('donate')
  await veteran.until('the pig', () => veteran.shown('donateGold'))
  await veteran.tap('donateGold')
  await veteran.until('thanks', () => app.ui.getGroup('RewardBox')!.isSeen)
  // The donation took 50: 96,000 - 50 = 95,950.
  expect([guild.GoldDonateTime, role.tre]).toEqual([1, 95_950])
  await veteran.seconds(1)
  await veteran.tap('closeTips')
  await back()
  // lv was read before the donation, so lv + 1 is the level the guild has now, with that level's
  // room for members.
  const room = app.tables.legion_level.get(lv + 1)!.member
  expect(veteran.text('members')).toBe(`${guild.GetMembers()!.length}/${room}`)

  // Applicants call for officers only.
  const calls = () => app.reddot.getAllValue('Guild/Info/Apply')
  expect(calls()).toBe(1)
  const heir = guild.GetMembers()!.findLast(({ pos }) => pos === GuildPos.GP_VICE_PRESIDENT)!
  // Sent as a request, without a page. The old leader is no officer afterwards, so the one
  // applicant stops calling.
  await veteran.ask(new CS_Transfer(heir.pid))
  expect(calls()).toBe(0)
  await veteran.open('GuildMemberView')
  expect(veteran.text('post')).toBe('Leader')
})

test('members learn, buy and fight', async () => {
  const veteran = await newPlayer({ as: 'veteran' })
  const { app } = veteran
  const guild = app.datamodel.Get('Guild')
  const role = app.datamodel.Get('Player').playerData

  await veteran.open('GuildTech')
  await veteran.seconds(1)
  await veteran.tap('common1')
  await veteran.tap('learn')
  await veteran.tap('common0')
  await veteran.tap('learn')
  await veteran.frames(3)
  // Only one of the two lessons goes through: skill 1 rises, skill 2 stays at 0, and 20 of 20,000
  // donation are spent. The reset below gives these back.
  expect([guild.GetSkill(1)!.lv, guild.GetSkill(2)!.lv, role.donation]).toEqual([1, 0, 19_980])
  await veteran.tap('reset')
  await veteran.until('the question', () => veteran.shown('OkBtn'))
  await veteran.tap('OkBtn')
  await veteran.frames(5)
  expect([guild.GetSkill(1)!.lv, role.donation]).toEqual([0, 20_000])

  await veteran.open('GuildShop')
  await veteran.seconds(1)
  await veteran.drag('offers', 0, 200)
  await veteran.seconds(1)
  await veteran.tap('buy')
  await veteran.until('the goods', () => veteran.shown('closeTips'))
  expect(role.lgmny).toBeLessThan(20_000)
  await veteran.tap('closeTips')

  const freeFights = () => app.reddot.getAllValue('Guild/Boss')
  expect(freeFights()).toBe(1)
  await veteran.open('GuildBoss')
  await veteran.seconds(1)
  await veteran.tap('fight')
  await veteran.until('the battle', () => app.ui.hasGroupOpen('Battle'))
  // GuildBossView hides its node while the fight is played and shows it again afterwards.
  expect(veteran.shown('fight')).toBe(false)
  await veteran.skipFight()
  await veteran.until('the ring', () => veteran.shown('fight'))
  // One of four fights is used up. It was the free one, so the badge goes from 1 to 0.
  expect([guild.GetMyGuild()!.boss_time, veteran.text('times'), freeFights()]).toEqual([1, '1/4', 0])
})

test('pages follow what the others do, and whoever is sent away sees his fight first', async () => {
  const ann = await newPlayer()
  const { app, world, role } = ann
  const { server } = world
  // These three have no pages: they talk to the same server as ann, and their answers are there at
  // once, without await.
  const [leader, mia, carl] = ['leader', 'mia', 'carl'].map(name => {
    const client = new TestClient(server)
    client.login(name)
    return client
  })
  server.turn(() => Object.assign(server.role(leader.pid)!.info, { tre: 1000 }))
  const { id } = leader.ask<MSG_GUILD.GuildRecord>(new MSG_GUILD.CS_CREATE_GUILD(1, 2, 'Waffle', 'Hi'))
  // Makes sure that the server agreed, then gives ann's client a few frames to follow. Her pages
  // are looked at right after it.
  const leads = async (request: { mi: number }) => {
    expect(leader.ask(request).code).toBe(0)
    await ann.frames(3)
  }

  await ann.open('GuildJointView')
  await ann.type('searchBox', 'Waffle')
  await ann.tap('search')
  await ann.frames(3)
  await ann.ask(new MSG_GUILD.CS_APPLY_GUILD(id))
  // Looks the guild up again at each call, since stat changes: 1 once ann has asked, 0 when she is
  // turned down.
  const asked = () =>
    app.datamodel
      .Get('Guild')
      .GetRecommandGuilds()
      ?.find(guild => guild.id === id)?.stat
  expect(asked()).toBe(1)
  await leads(new MSG_GUILD.CS_REJECT_APPLY(role.pid))
  expect([asked(), ann.shown('asked')]).toEqual([0, false])
  await ann.ask(new MSG_GUILD.CS_APPLY_GUILD(id))
  await leads(new MSG_GUILD.CS_AGREE_APPLY(role.pid))

  const rows = (list: string) => ann.find(list).getComponent(ann.client.List)!.numItems
  await ann.open('GuildMemberView')
  expect(rows('members')).toBe(2)
  mia.ask(new MSG_GUILD.CS_APPLY_GUILD(id))
  await leads(new MSG_GUILD.CS_AGREE_APPLY(mia.pid))
  expect(rows('members')).toBe(3)
  await ann.open('GuildHallView')
  expect(ann.text('members')).toBe('3/15')
  await leads(new MSG_GUILD.CS_KICK_MEMBER(mia.pid))
  expect(ann.text('members')).toBe('2/15')

  // ann has to be an officer to see applicants; carl asks only after she has seen the empty page.
  await leads(new MSG_GUILD.CS_CHANGE_POS(role.pid, GuildPos.GP_VICE_PRESIDENT))
  await ann.open('GuildApplyersView')
  expect(ann.shown('nobody')).toBe(true)
  carl.ask(new MSG_GUILD.CS_APPLY_GUILD(id))
  await ann.frames(3)
  expect(ann.shown('accept')).toBe(true)

  await ann.open('GuildBoss')
  await ann.seconds(1)
  await ann.tap('fight')
  await ann.until('the battle', () => ann.shown('skip'))
  // ann is sent away in the middle of her fight. It still plays to its end, and only then must the
  // Box group be closed.
  await leads(new MSG_GUILD.CS_KICK_MEMBER(role.pid))
  await ann.skipFight()
  await ann.until('the road', () => !app.ui.hasGroupOpen('Box'))
})
