/*
 * Checks how the bag counts, updates and reports what the player owns, with a fake server that
 * tells it messages. openBag builds small tables, a role and a bag that has received its first
 * goods, pets and gems. Each test starts from that state, sends more messages and compares the
 * events heard, the records held and the badges shown.
 */
import { expect, test } from 'vitest'
import { app } from '@/core/app'
import { FakeServer, listen, sampleRole } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { PlayerDataModel } from '../playerDataModel'
import { BagDataModel } from './bagDataModel'
import { BagDataType, BagTabType } from './goods'
import { MsgId_BagInfo, MsgId_BagUpdate } from './messages'

const { BT_GOODS, BT_PET, BT_GEM } = BagDataType
const CHEST = 2200000
const CAN = 2001001

/**
 * The role is set before any goods come, since currencies are counted from it. These first BagInfo
 * messages mark their kinds as arrived, so a later one is compared with them and its differences
 * are told.
 */
function openBag() {
  const server = new FakeServer(
    sampleTables({
      prop_stencil: [
        { id: CHEST, type: 6, show: 1 },
        { id: CAN, type: 0, show: 2 },
      ],
      gem_stone: [{ id: 1700000, type: 2 }],
    }),
  )
  app.datamodel.Create(PlayerDataModel, 'Player')
  app.datamodel.Get('Player').playerData = sampleRole({ mny: 90 })
  app.datamodel.Create(BagDataModel, 'Bag')
  const bag = app.datamodel.Get('Bag')
  const goods = [
    { cid: CHEST, num: 2 },
    { cid: CAN, num: 7 },
  ]
  server.tell(MsgId_BagInfo, { typ: BT_GOODS, goods })
  server.tell(MsgId_BagInfo, { typ: BT_PET, goods: [{ id: 41, cid: 3520001 }] })
  server.tell(MsgId_BagInfo, { typ: BT_GEM, goods: [{ cid: 1700000, num: 3 }] })
  return { server, bag }
}

test('amounts come from the role, from stacks or from the number of things', () => {
  const { bag } = openBag()
  // In turn: a currency read from the role whatever the kind, a stack by its num, a pet by its
  // records, gems as one record although its num is 3, and an unknown id as 0.
  const amounts = [
    bag.GetGoodsNum(2000001, BT_PET),
    bag.GetGoodsNum(CAN),
    bag.GetGoodsNum(3520001, BT_PET),
    bag.GetGoodsNum(1700000, BT_GEM),
    bag.GetGoodsNum(1),
  ]
  expect(amounts).toEqual([90, 7, 1, 1, 0])
  // Merged gives the one stack, unmerged a record for each of its three gems.
  expect([true, false].map(merged => bag.GetGemsByType(2, merged).length)).toEqual([1, 3])
  // The chest has show 1 and the can show 2, so only the can belongs on this tab.
  expect(bag.GetBagDatasByTab(BagTabType.BT_MATERIAL)?.map(({ data }) => data.cid)).toEqual([CAN])
})

test('an update is applied whole before its changes are told', () => {
  const { server, bag } = openBag()
  expect(app.reddot.getValue(`Bag/libao/canUse${CHEST}`)).toBe(1)
  // Listening starts after the bag is filled, so the first arrivals aren't among the events.
  const heard = listen(bag, BagDataModel.event)
  const [rosa, max] = [
    { id: 42, cid: 3520002 },
    { id: 43, cid: 3520003 },
  ]
  // Covers the odd cases too: key 5 matches no record and is skipped, a val of 0 removes the
  // record, and a number for pet 42, added in the same message, is refused and leaves her as she
  // was.
  server.tell(MsgId_BagUpdate, {
    add: [{ typ: BT_PET, goods: [rosa, max] }],
    up: [
      {
        typ: BT_GOODS,
        goods: [
          { key: CHEST, val: 0 },
          { key: CAN, val: 9 },
          { key: 5, val: 1 },
        ],
      },
      {
        typ: BT_PET,
        goods: [
          { key: 41, val: 0 },
          { key: 42, val: 3 },
        ],
      },
    ],
  })
  // Pets come before goods because the added kinds are handled first. Neither the unknown key 5
  // nor the refused change adds an id to the sets.
  expect(heard).toEqual([
    ['NEW_PARTNER', [rosa, max]],
    ['REFRESH_ITEM', BT_PET, new Set([3520002, 3520003, 3520001])],
    ['REFRESH_ITEM', BT_GOODS, new Set([CHEST, CAN])],
    ['REFRESH_BAG', BT_PET],
    ['REFRESH_BAG', BT_GOODS],
  ])
  expect(bag.GetBagDataByDataType(BT_GOODS)).toEqual([{ cid: CAN, num: 9 }])
  expect(bag.GetBagDataByDataType(BT_PET)).toEqual([rosa, max])
  expect(app.reddot.getValue(`Bag/libao/canUse${CHEST}`)).toBe(0)
})

test('what changed while the line was lost is told as an update tells it, in the records that pages hold', () => {
  const { server, bag } = openBag()
  // Kept to prove below that the record is renewed in place, not replaced by another object.
  const cans = bag.GetGoodDataByCid(CAN, BT_GOODS)
  const badge = `Bag/libao/canUse${CHEST}`
  // Takes the badge away as a look at the bag would, to see that an unchanged chest doesn't get it
  // back.
  app.reddot.removeNode(badge)
  const heard = listen(bag, BagDataModel.event)
  const tell = (can: number) =>
    server.tell(MsgId_BagInfo, {
      typ: BT_GOODS,
      goods: [
        { cid: CHEST, num: 2 },
        { cid: CAN, num: can },
      ],
    })
  // The same amounts as before: the list is announced, but no item counts as changed.
  tell(7)
  expect(heard.splice(0)).toEqual([['INIT_BAG', BT_GOODS]])
  // Only the can differs, 7 against 5, so the chest stays out of the set and its badge stays off.
  tell(5)
  expect(heard.splice(0)).toEqual([
    ['INIT_BAG', BT_GOODS],
    ['REFRESH_ITEM', BT_GOODS, new Set([CAN])],
    ['REFRESH_BAG', BT_GOODS],
  ])
  expect([app.reddot.getValue(badge), cans?.num]).toEqual([0, 5])
  const rosa = { id: 42, cid: 3520002 }
  server.tell(MsgId_BagInfo, { typ: BT_PET, goods: [{ id: 41, cid: 3520001 }, rosa] })
  // Pet 41 was known before, so only 42 is new. INIT_BAG comes first, which puts this event at
  // index 1.
  expect(heard[1]).toEqual(['NEW_PARTNER', [rosa]])
})

test('goods that the tables lack are named and nothing is listed', () => {
  const { server, bag } = openBag()
  const boxes = listen(app.gameEvent, { box: 'MessageBox' })
  server.tell(MsgId_BagUpdate, { add: [{ typ: BT_GOODS, goods: [{ cid: 5, num: 1 }] }], up: [] })
  // The chest would fit this tab, yet one unknown id makes the whole answer null instead of a
  // shorter list.
  expect(bag.GetBagDatasByTab(BagTabType.BT_GIFT)).toBeNull()
  expect(boxes).toEqual([['box', { style: 0 }, expect.any(String), 5]])
})
