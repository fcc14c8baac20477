/*
 * Plays through the formation screen and the question who takes over, with a simulated player who
 * taps and drags nodes by name. Each test starts a player of its own, brings the line-up into a
 * known state by commands or requests, works the screens, and then compares the partner model with
 * what is shown. The waits between the steps matter, since screens open and answers arrive over
 * time. The last test also holds back or loses answers, to check what the screens do in the
 * meantime.
 */
import { expect, test } from 'vitest'
import { newPlayer } from '../../../testing/player'
import { CS_EquipPartner } from '../messages'

/**
 * These are the cids of partners, which addItem and GetPartnerByCID take. Requests such as
 * CS_EquipPartner need the id of the partner a player owns instead.
 */
const [DOT, GUS, ROSA, NINA] = [3520001, 3520002, 3520003, 3520009]

test('who stands in the line-up fights next', async () => {
  const player = await newPlayer()
  await player.seconds(2)
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  // Maps cid to slot, counted from 0, and reads the model afresh at each call. The nodes count
  // from 1, so slot4 on the screen is place 3 here.
  const places = () =>
    Object.fromEntries(
      player.app.datamodel
        .Get('Partner')
        .GetPartnersInFormation()
        .map(({ cid, i }) => [cid, i]),
    )
  await player.open('FORMATION')
  await player.seconds(1)

  await player.drag('slot1', 122, 260)
  expect(places()).toEqual({ [DOT]: 3, [NINA]: 1 })
  // Dot stands in place 3 by now. Tapping inherit with nobody picked gives the first tip, and
  // leave then sends him out. Nina is the last one left, so both the tap on her slot and the one
  // on her row in the list are refused with the same tip.
  await player.tap('slot4')
  await player.until('the question who takes over', () => player.shown('leave'))
  await player.tap('inherit')
  await player.tap('leave')
  await player.tap('slot2')
  await player.tapRow('heroList', 0)
  expect([places(), tips, player.shown('heroList/selected')]).toEqual([
    { [NINA]: 1 },
    ['Pick somebody to swap in first', 'Somebody has to fight', 'Somebody has to fight'],
    false,
  ])

  // A new partner goes straight into a free place, here 0, without a request to equip him.
  await player.command('addItem', GUS, 1)
  expect(places()).toEqual({ [GUS]: 0, [NINA]: 1 })
  await player.tap('slot1')
  await player.until('the question who takes over', () => player.shown('inherit'))
  await player.seconds(1)
  // The tap on a head picks the successor, so it has to come before inherit. Dot then gets place 0
  // from Gus, who stays in the squad at place 2.
  await player.tap('HeadIcon')
  expect(player.text('inheritDetails')).toBe('Dot Mopper takes the place of Gus Bolt')
  await player.tap('inherit')
  await player.frames(3)
  await player.tap('HeadIcon')
  expect(places()).toEqual({ [DOT]: 0, [NINA]: 1, [GUS]: 2 })

  await player.tap('back')
  await player.seconds(1)
  // Figures are nodes named by cid. Filtering for the absent ones makes a failure name who is
  // missing.
  expect([DOT, NINA, GUS].filter(cid => !player.shown(String(cid)))).toEqual([])
})

test('a fresh start returns what a partner has cost', async () => {
  const player = await newPlayer({ as: 'veteran' })
  await player.seconds(2)
  const { app } = player
  const partner = app.datamodel.Get('Partner').GetEquipedPartnerBySlot(2)!
  const cash = () => app.datamodel.Get('Player').playerData.mny
  // Taken as a number before the rebirth, so that the refund shows as a rise.
  const before = cash()
  await player.open('PARTNER_INHERITE', 'FloatBox', partner.id)
  await player.seconds(1)
  await player.tap('leave')
  await player.until('the offer', () => player.shown('reborn'))
  await player.seconds(1)
  await player.tap('reborn')
  await player.seconds(1)
  const reborn = app.datamodel.Get('Partner').GetPartnerByID(partner.id)
  // Level and section start again and the partner leaves the line-up, which is i -1, but his stars
  // stay.
  expect(reborn).toMatchObject({ i: -1, lv: 1, section: 0, star: partner.star })
  expect(reborn?.equi.map(({ lv }) => lv)).toEqual([1, 1, 1, 1])
  expect([cash() > before, app.ui.IsOpen('RewardBox', player.client.UIID.REWARD_BOX)]).toEqual([true, true])
})

test('whoever fights alone keeps his place and his level', async () => {
  const player = await newPlayer({ as: 'veteran' })
  await player.seconds(2)
  const partners = player.app.datamodel.Get('Partner')
  const [{ id, lv }, ...others] = partners.GetPartnersInFormation()
  // Place -1 takes a partner out. Each request is awaited, so that one partner is left before the
  // screen opens.
  for (const other of others) await player.ask(new CS_EquipPartner(other.id, -1))
  await player.open('PARTNER_INHERITE', 'FloatBox', id)
  await player.seconds(1)
  await player.tap('leave')
  await player.seconds(1)
  expect([player.shown('reborn'), partners.GetPartnersInFormation()]).toMatchObject([false, [{ id, lv }]])
})

test('on a slow line two quick taps bring two partners, and whoever was swapped in fights', async () => {
  const player = await newPlayer()
  await player.command('addItem', GUS, 1)
  await player.command('addItem', ROSA, 1)
  const partners = player.app.datamodel.Get('Partner')
  // Both joined the line-up when they were added. Sending them out again leaves two free places
  // and puts them in the roster.
  for (const cid of [GUS, ROSA]) {
    await player.ask(new CS_EquipPartner(partners.GetPartnerByCID(cid)!.id, -1))
  }
  const squad = () => partners.GetPartnersInFormation().map(({ cid }) => cid)
  await player.open('FORMATION')
  await player.seconds(1)
  // Answers wait until bringTwo is called, so at the second tap the model does not know yet that
  // the first partner joined. Both must still get a place of their own.
  const bringTwo = player.holdAnswers()
  await player.tapRow('heroList', 2)
  await player.tapRow('heroList', 3)
  await bringTwo()
  expect(squad().sort()).toEqual([DOT, GUS, ROSA, NINA])

  await player.ask(new CS_EquipPartner(partners.GetPartnerByCID(GUS)!.id, -1))
  await player.tap('slot1')
  await player.until('the question who takes over', () => player.shown('inherit'))
  await player.seconds(1)
  await player.tap('HeadIcon')
  const swap = player.holdAnswers()
  await player.tap('inherit')
  await player.tap('back')
  await player.seconds(0.1)
  // The swap has no answer yet, so Gus must not stand on the field, although the screen was left
  // already.
  expect(player.shown(String(GUS))).toBe(false)
  await swap()
  await player.seconds(0.5)
  expect(player.shown(String(GUS))).toBe(true)

  // Whoever comes back is told where they stand, and then again that they moved.
  const places = () => [0, 3].map(slot => partners.GetEquipedPartnerBySlot(slot)?.cid)
  const [first, fourth] = places()
  await player.open('FORMATION')
  await player.seconds(1)
  // The answer to the move is lost, yet the first and fourth places must end up exchanged.
  await player.loseAnswer(() => player.drag('slot1', 122, 260))
  expect(places()).toEqual([fourth, first])
})
