/*
 * Plays the growth screen with a test player: levels and breakthroughs, stars, gems, looks and a
 * lost connection. Each test starts with a new player from `growing`, prepares what he owns and
 * then opens the screen. The checks compare what the screen shows with the partner's data, which
 * the client updates in place, so a partner fetched once can be read again later.
 */
import { expect, test } from 'vitest'
import { CS_GEM_EQUIP } from '@/gear/messages'
import { Attribute, attributeOf } from '@/player/attributes'
import { CS_DRONE_BREAKUP, CS_DRONE_INFO } from '@/player/drone/messages'
import { newPlayer } from '../../../testing/player'
import { CS_EquipPartner } from '../messages'
import { PartnerGrowComeFrom, PartnerGrowViewType } from './comeFrom'

const CAN = 2001001
/** A partner with several looks. */
const WITH_SUITS = 3520210

/** The growth screen of the first in the formation. */
async function growing() {
  const player = await newPlayer()
  await player.seconds(2)
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  // Handed to the test instead of being called here, so that levels and goods can be given before
  // the screen opens.
  const open = async () => {
    const comeFrom = new PartnerGrowComeFrom(0, PartnerGrowViewType.PGV_IN_FORMATION)
    await player.open('PARTNER_GROW', 'Box', JSON.stringify(comeFrom))
    return player.app.datamodel.Get('Partner').GetPartnersInFormation()[0]
  }
  return { player, tips, open }
}

test('a partner grows as far as the drone and breaks through on the way', async () => {
  const { player, tips, open } = await growing()
  await player.command('setProp', 'lv', 100)
  await player.command('addItem', CAN, 50)
  await player.ask(new CS_DRONE_BREAKUP())
  // This is the ceiling that the partner meets at the end of the test.
  await player.command('setProp', 'lv', 105)
  await player.command('setProp', 'mny', 1_000_000)
  await player.ask(new CS_DRONE_INFO())
  const partner = await open()

  // One tap raises several levels at once: the first goes to 51, the second to 100, where a
  // breakthrough is due.
  for (const lv of [51, 100]) {
    await player.tap('lvUpBtn')
    // The level on the screen counts up, so its text is read only after a pause.
    await player.seconds(1)
    expect([partner.lv, player.text('level')]).toEqual([lv, `Lv.${lv}`])
  }
  expect(player.text('labelLvUp')).toBe('Break through')
  await player.tap('lvUpBtn')
  const { app, client } = player
  // The cans do not suffice for the breakthrough, so the tap opens this box instead.
  await player.until('where to find cans', () => app.ui.IsOpen('FloatBox', client.UIID.GoodsComeFromView))
  app.ui.Close('FloatBox')
  await player.command('addItem', CAN, 40)
  await player.seconds(0.6)
  await player.tap('lvUpBtn')
  await player.until('what it brings', () => player.shown('breakBtn'))
  await player.tap('breakBtn')
  await player.until('the result', () => player.shown('confirm'))
  await player.tap('confirm')
  expect(player.text('partnerName')).toBe('Dot Mopper +1')

  const armour = () => attributeOf(partner.att, Attribute.ARMOR)
  // Read before the tap, because afterwards the label speaks of the step that follows.
  const promised = armour() + Number(player.text('Gain'))
  await player.tap('lvUpBtn')
  // The promised gain is rounded down, so the sum may miss the real value slightly.
  expect(Math.abs(armour() - promised)).toBeLessThan(2)
  await player.seconds(0.6)
  await player.tap('lvUpBtn')
  // The first of the two taps reaches 105; the second is refused with the tip and changes nothing.
  expect([partner.lv, partner.section, tips]).toEqual([
    105,
    1,
    ['Nobody outgrows the drone. Level it first!'],
  ])
})

test('a star is paid once', async () => {
  const { player, tips, open } = await growing()
  const partner = await open()
  await player.tap('UpStar')
  expect(player.shown('upStarBtn/reddot')).toBe(false)
  await player.tap('upStarBtn')
  expect(tips).toEqual(['Dot Mopper Shard: not enough'])

  const fragment = player.app.tables.pet.get(partner.cid)!.petUpstarcost[0]
  const fragments = () => player.app.datamodel.Get('Bag').GetGoodsNum(fragment)
  await player.command('addItem', fragment, 25)
  // The badge has to appear while the screen stays open, just because the shards arrived.
  expect(player.shown('upStarBtn/reddot')).toBe(true)
  const attack = partner.att[0].val
  await player.tap('upStarBtn')
  await player.tap('upStarBtn')
  // Two quick taps yield one star and take its price once: 25 - 10 = 15 shards are left.
  expect([partner.star, fragments(), player.shown('confirm')]).toEqual([1, 15, true])
  expect(partner.att[0].val).toBeGreaterThan(attack)
})

test('goods that arrive leave the chosen gem and the tried look as they are', async () => {
  const { player, open } = await growing()
  const gems = player.app.tables.gem_stone.getDataList()
  await player.command('addItem', WITH_SUITS, 1)
  await open()
  const partners = player.app.datamodel.Get('Partner').GetPartnersInFormation()
  const partner = partners.find(({ cid }) => cid === WITH_SUITS)!
  await player.tapRow('heads', partners.indexOf(partner))
  // Two gems are needed here: if the choice of blue were lost, the tab would fall back to the
  // first socket with a gem, and red would be checked instead.
  partner.gem_stone = [1, 2].map(typ => ({ typ, cid: gems.find(({ type }) => type === typ)!.id }))
  await player.tap('Gem')
  await player.tap('blue')
  await player.tap('Skin')
  await player.tapRow('skinList', 1)
  // Goods that have nothing to do with gems or looks, yet their arrival may refresh the open tab.
  await player.command('addItem', CAN, 1)
  // The button still offers the look that is being tried on, so the refresh did not reset it.
  expect(player.text('wear')).toBe('Wear')
  await player.tap('Gem')
  expect([player.shown('red/on'), player.shown('blue/on')]).toEqual([false, true])
  await player.tap('Skin')
  // Leaving the tab, unlike a refresh, drops the tried look and returns to the one he wears.
  expect(player.text('wear')).toBe('Wearing it')
})

test('new clothes show on the portrait above the room too, and on nobody else', async () => {
  const { player, open } = await growing()
  const looks = player.app.tables.pet_skin.getDataList().filter(({ petId }) => petId === WITH_SUITS)
  await player.command('addItem', WITH_SUITS, 1)
  await player.command('addItem', looks[1].skinBag, 1)
  await open()
  const index = player.app.datamodel
    .Get('Partner')
    .GetPartnersInFormation()
    .findIndex(({ cid }) => cid === WITH_SUITS)
  await player.tapRow('heads', index)
  const { List, HeadIcon } = player.client
  // Finds the row anew at each call, so that `before` can be compared with what the list shows
  // later.
  const portrait = (place = index) =>
    player.find('heads').getComponent(List)!.getItemByListId(place)!.getComponent(HeadIcon)!.spIcon.Url
  const before = portrait()
  await player.tap('Skin')
  await player.tapRow('skinList', 1)
  await player.tap('wear')
  await player.until('the new portrait', () => portrait() !== before, 3)

  const own = player.app.datamodel.Get('Partner').GetPartnerByCID(WITH_SUITS)!
  player.app.ui.Close('Box')
  const visit = new PartnerGrowComeFrom(0, PartnerGrowViewType.PGV_IN_OTHER_PLAYER)
  // A visited player's partner with the same `cid` but the first look. His portrait must match the
  // one from before the change, although the player's own partner now wears something else.
  await player.open('PARTNER_GROW', 'Box', JSON.stringify(visit), [{ ...own, pet_skin: looks[0].id }])
  expect(portrait(0)).toBe(before)
})

test('a screen that was open when the connection broke shows what changes afterwards', async () => {
  const { player, open } = await growing()
  const ruby = player.app.tables.gem_stone.getDataList()[0].id
  await player.command('addItem', ruby, 1)
  const partner = await open()
  await player.tap('Gem')
  // Cuts the connection under the open screen; the pause gives the client time to connect again.
  player.app.net.node.closeSocket()
  await player.seconds(3)
  // The line-up tells him anew, too.
  await player.ask(new CS_EquipPartner(partner.id, partner.i!))
  await player.ask(new CS_GEM_EQUIP(partner.id, ruby))
  // The gem was equipped by a request and not by a tap, so the socket fills only if the open
  // screen still hears of changes.
  expect(player.shown('red/empty')).toBe(false)
})
