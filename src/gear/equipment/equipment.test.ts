/*
 * Plays two stories through the interface of a test player: taps nodes, waits for boxes, then
 * compares the data and the texts shown. The first takes gear from no materials through single and
 * joint upgrades to a full reset; the second takes a gem into a socket, upward and out again. Each
 * test makes its own player, but within a test the steps build on each other, so their order and
 * amounts matter.
 */
import { expect, test } from 'vitest'
import { CS_EquipPartner } from '@/partner/messages'
import { CS_DRONE_INFO } from '@/player/drone/messages'
import { newPlayer } from '../../../testing/player'

const WRENCH = 2001003
/**
 * Subtracted from the cids in the bag, so 0 stands for this gem and 1 for the next cid.
 */
const RUBY = 1700000
const NEWCOMER = 3520002

test('gear grows piece by piece and all at once as far as the drone, and comes back whole', async () => {
  const player = await newPlayer()
  const { app, client } = player
  const { UIID } = client
  await player.seconds(2)
  // Gathers tips from here on, so the comparison further down also proves that no other tip came
  // earlier.
  const tips: string[] = []
  app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  await player.tap('g_anniu005')
  await player.until('the shop', () => player.shown('piece1'))
  expect(player.shown('slot2')).toBe(false)
  await player.command('addItem', NEWCOMER, 1)
  await player.until('the newcomer on the shelf', () => player.shown('slot2'), 2)
  const [partner] = app.datamodel.Get('Partner').GetPartnersInFormation()
  // Functions, so that each call reads the present state instead of a copy from the start.
  const levels = () => partner.equi.map(({ lv }) => lv)
  const wrenches = () => app.datamodel.Get('Bag').GetGoodsNum(WRENCH)

  // Sets the level that gear can't pass later in this test: 8.
  await player.command('setProp', 'lv', 8)
  await player.ask(new CS_DRONE_INFO())
  // With no wrenches, both the single and the joint button lead to the box about their source,
  // which is closed before the next round.
  for (const button of ['piece1/BtnLvUp', 'enHangceBtn']) {
    await player.tap(button)
    await player.until('where to find wrenches', () => app.ui.IsOpen('FloatBox', UIID.GoodsComeFromView))
    app.ui.Close('FloatBox')
    await player.seconds(0.5)
  }
  // Needs onlyView false, or the button tapped next would be hidden.
  const box = { Partner: partner, Equip: partner.equi[0], onlyView: false }
  await player.open('EQUIP_INFO_BOX', 'FloatBox', box)
  await player.tap('enHangceBtn')
  await player.until('where to find wrenches', () => app.ui.IsOpen('FloatBox', UIID.GoodsComeFromView))
  await player.tap('close')
  await player.until('the piece again', () => app.ui.IsOpen('FloatBox', UIID.EQUIP_INFO_BOX), 2)
  app.ui.Close('FloatBox')
  await player.seconds(0.5)

  // Five wrenches offer one level; with 1005 the step reaches from level 1 to 8, hence +7.
  await player.command('addItem', WRENCH, 5)
  expect(player.text('piece1/BtnLvUp')).toBe('Upgrade +1')
  await player.command('addItem', WRENCH, 1000)
  expect([player.text('piece1/BtnLvUp'), player.shown('enHangceBtn/reddot')]).toEqual(['Upgrade +7', true])
  await player.open('EQUIP_INFO_BOX', 'FloatBox', box)
  // The text reads as owned/needed, so the part after the slash is the price. It must be read
  // before the upgrade changes it.
  const price = Number(player.text('costItems').split('/')[1])
  app.ui.Close('FloatBox')
  await player.seconds(0.5)
  await player.tap('piece1/BtnLvUp')
  expect([levels(), player.text('piece1/level')]).toEqual([[8, 1, 1, 1], 'Lv.8'])
  expect(wrenches()).toBe(1005 - price)
  await player.seconds(0.6)
  await player.tap('piece1/BtnLvUp')
  expect(tips).toEqual(["Gear can't outgrow the drone. Level it first!"])
  await player.tap('enHangceBtn')
  // The other three pieces catch up with the first at 8, and the dot goes out.
  expect([levels(), player.shown('enHangceBtn/reddot')]).toEqual([[8, 8, 8, 8], false])
  const spent = 1005 - wrenches()
  expect(spent).toBeGreaterThan(20)

  await player.tap('resetBtn')
  await player.until('what comes back', () => app.ui.IsOpen('RewardBox', UIID.REWARD_BOX))
  // All 1005 wrenches, 5 + 1000, are back.
  expect([levels(), wrenches()]).toEqual([[1, 1, 1, 1], 1005])

  // Nothing calls for those who rest, but their gear grows as well.
  app.ui.Close('RewardBox')
  await player.ask(new CS_EquipPartner(partner.id, -1))
  await player.open('PARTNER_GROW', 'Box', '{"index":0,"viewType":1,"goToTabIdx":1}', [partner])
  expect(player.shown('enhanceAll/reddot')).toBe(false)
  expect(player.find('enhanceAll').getComponent(client.Sprite)!.image).toMatch('btn-green')
})

test('a gem goes into an empty socket, grows there with others and comes out again', async () => {
  const player = await newPlayer()
  const { app } = player
  await player.seconds(2)
  // One of the four goes into the socket, leaving three; the upgrade takes one more, leaving two.
  await player.command('addItem', RUBY, 4)
  await player.open('PARTNER_GROW', 'Box', '{"index":0,"viewType":0}')
  const [partner] = app.datamodel.Get('Partner').GetPartnersInFormation()
  const bag = () =>
    app.datamodel
      .Get('Bag')
      .GetGemsByType(1, false)
      .map(({ cid }) => cid - RUBY)
  await player.tap('Gem')
  await player.tap('red')
  await player.until('the gems', () => player.shown('btnReplace'))
  await player.tap('btnReplace')
  expect([partner.gem_stone, bag()]).toEqual([[{ cid: RUBY, typ: 1 }], [0, 0, 0]])
  await player.seconds(0.5)
  await player.tap('gemOneKeyCompose')
  await player.until('what it brings', () => player.shown('upgrade'))
  await player.tap('upgrade')
  expect([partner.gem_stone, bag()]).toEqual([[{ cid: RUBY + 1, typ: 1 }], [0, 0]])
  expect(player.shown('gemOneKeyCompose/reddot')).toBe(true)
  await player.tap('gemEquip')
  await player.until('the gems', () => player.shown('btnRemove'))
  await player.tap('btnRemove')
  expect([partner.gem_stone, bag()]).toEqual([[], [0, 0, 1]])
})
