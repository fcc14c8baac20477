/*
 * Plays the bag screen through a simulated player, from putting goods into the role's bag to the
 * rewards and red dots that follow. The helpers lead in order: openBag adds goods and opens the
 * page, useGift taps a pocket and waits for the use box, and the expectations then read the
 * client's own models. The player is made anew before each test, so no goods carry over.
 */
import { beforeEach, expect, test } from 'vitest'
import { newPlayer, type Player } from '../../../testing/player'

const SUPPLY_BOX = 2001026
const PARCEL = 2001027
const WRENCH = 2001003
const FRAGMENT = 2100300
const PARTNER = 3520200

let player: Player

beforeEach(async () => {
  player = await newPlayer()
  await player.seconds(2)
})

async function openBag(...goods: [cid: number, count: number][]) {
  const { role } = player
  for (const [cid, count] of goods) role.bag.add(cid, count)
  role.tell()
  await player.tap('g_anniu003')
  await player.until('the bag', () => player.shown('bagContainer'))
  await player.seconds(0.5)
}

async function useGift(index: number) {
  await player.tapRow('bagContainer', index)
  await player.until('the use box', () => player.shown('use'))
  await player.seconds(0.4)
}

/**
 * Asks the client's model, not the role, so a count is right only once the update has reached the
 * client.
 */
const owned = (cid: number) => player.app.datamodel.Get('Bag').GetGoodsNum(cid)
const looting = () => player.app.ui.hasGroupOpen('RewardBox')

test('a box of choice gives what was picked, as often as asked', async () => {
  await openBag([SUPPLY_BOX, 3])
  // Behind the parcel that every player starts with.
  await useGift(1)
  await player.tap('use')
  expect([player.shown('GoodsList'), owned(SUPPLY_BOX)]).toEqual([true, 3])
  // Nothing was chosen at the first tap on use, so the box stayed open and all three were kept.
  // From 1, ten more stop at the 3 held, and one less leaves 2 to open.
  await player.tapRow('GoodsList', 1)
  await player.tap('addTen')
  await player.tap('decOne')
  await player.tapRow('GoodsList', 1)
  await player.frames(2)
  expect(player.app.ui.IsOpen('UserInfo', player.client.UIID.ITEM_INFO_BOX)).toBe(true)
  player.app.ui.Close('UserInfo')
  await player.seconds(0.2)
  await player.tap('use')
  await player.until('the reward', looting)
  expect([owned(SUPPLY_BOX), owned(WRENCH)]).toEqual([1, 400])
})

test('gifts are new until the bag was closed, and are opened together', async () => {
  await openBag([PARCEL, 5])
  const isNew = () => player.app.reddot.getAllValue('Bag/libao') > 0
  expect(isNew()).toBe(true)
  await player.tap('g_anniu006')
  await player.frames(2)
  expect(isNew()).toBe(false)

  await openBag()
  await useGift(0)
  await player.tap('max')
  await player.tap('use')
  await player.until('the reward', looting)
  expect([owned(PARCEL), player.shown('noItem')]).toEqual([0, true])
})

test('enough fragments become their partner', async () => {
  // Ten of the twelve are spent on one partner, which leaves 2, too few for the mark to stay.
  await openBag([FRAGMENT, 12])
  await player.tap('suipian')
  await player.seconds(0.5)
  expect(player.shown('synthesis')).toBe(true)
  await player.tapRow('bagContainer', 0)
  await player.until('the partner', () => player.app.ui.hasGroupOpen('NewPartnerBox'))
  expect([owned(FRAGMENT), player.app.datamodel.Get('Partner').IsPartnerOwned(PARTNER)]).toEqual([2, true])
  expect(player.shown('synthesis')).toBe(false)
})

test('fragments stop calling when their partner comes whole', async () => {
  const { app, role } = player
  const [fragment, ultimate] = [2100405, 3520305]
  const calls = () => app.reddot.getAllValue(`Bag/chip/Chip${fragment}`)
  const find = async (cid: number, count: number) => {
    role.bag.add(cid, count)
    role.tell()
    await player.frames(2)
    return calls()
  }
  // The entries are awaited in order, so the partner arrives when the ten fragments are already
  // there.
  expect([await find(fragment, 10), await find(ultimate, 1)]).toEqual([1, 0])
})
