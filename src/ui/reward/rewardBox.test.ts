/*
 * Runs the reward box on a fake server with time moved by hand, from the reveal of the rewards to
 * doing it again. The helpers set what the bag holds and build drops, and `cells` counts what is
 * on screen. A test opens the box, passes enough seconds for the reveal, taps, lets the server
 * answer and looks at the cells or at the calls to `app.ui`.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { app } from '@/core/app'
import type { Drop } from '@/net/messages'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import * as MSG_BAG from '@/player/bag/messages'
import { SupplyChestDataModel } from '@/player/chest/supplyChestDataModel'
import { PlayerDataModel } from '@/player/playerDataModel'
import { CS_RECRUIT, MsgId_Recruit, RecruitType } from '@/shop/recruit/messages'
import { GoodItem } from '@/ui/items/goodItem'
import { UIID } from '@/ui/uiid'
import rewardBox from '../../../assets/res/ui/RewardBox/prefab/RewardBox'
import { FakeServer, sampleRole } from '../../../testing/fakeServer'
import { sampleTables } from '../../../testing/sampleTables'
import { ScreenTest } from '../../../testing/screenTest'
import type { RewardBoxView } from './rewardBoxView'

const { BT_GOODS, BT_PET } = BagDataType
const TICKET = 2001000
const CHEST = 2200000
const ROSA = 3520000
const name = { key: 'x', text: 'thing' }

let server: FakeServer
let box: ScreenTest<RewardBoxView>

beforeEach(() => {
  // The recruit row names the ticket as the cost. Without it `costOf` would give 0, and the number
  // of tickets would not decide whether a recruiting can be paid.
  server = new FakeServer(
    sampleTables({
      prop_stencil: [TICKET, CHEST].map(id => ({
        id,
        name,
        icon: 'atlas-Icons:x',
        quality: 3,
        type: 4,
        jump_id: [],
      })),
      pet: [{ id: ROSA, name, quality: 2, initSkin: 0, pet_upstarcost: [] }],
      recruit: [{ id: RecruitType.RT_PARTNER, costitem: TICKET }],
    }),
  )
  app.datamodel.Create(PlayerDataModel, 'Player')
  app.datamodel.Get('Player').initPlayerData(sampleRole())
  app.datamodel.Create(BagDataModel, 'Bag')
  app.datamodel.Create(SupplyChestDataModel, 'Chest')
  box = new ScreenTest<RewardBoxView>(rewardBox)
})

const own = (cid: number, num: number) =>
  server.tell(MSG_BAG.MsgId_BagInfo, { typ: BT_GOODS, goods: [{ cid, num, typ: BT_GOODS }] })
/**
 * The values count up from 1, so lists of different lengths can be told apart by their content.
 */
const tickets = (count: number): Drop[] =>
  Array.from({ length: count }, (_, i) => ({ key: TICKET, val: i + 1, typ: BT_GOODS }))
const cells = () => box.node.getComponentsInChildren(GoodItem).filter(cell => cell.node.activeInHierarchy)

test('chests are revealed, opened again by their own message, and the box closes once', () => {
  own(CHEST, 12)
  box.open(tickets(13), CHEST)
  // A cell takes 0.18 × 0.7 = 0.126 s to pop up, so 13 need about 1.6 s: half a second shows a
  // part of them, and two more seconds the rest.
  box.pass(0.5)
  expect([cells().length < 13, box.find('confirmBtn')]).toEqual([true, null])
  box.pass(2)
  expect([cells().length, box.text('recruitAgain')]).toEqual([13, 'Public.RecruitOnceAgain'])
  box.tap('recruitAgain')
  // Twelve chests are there, but at most ten are opened at once.
  expect(server.asked(MSG_BAG.MsgID_UseItem)).toMatchObject([{ cid: CHEST, num: 10 }])
  // The bag is emptied before the answer comes, so the new reveal ends with nothing left to open
  // and no offer to do it again.
  own(CHEST, 0)
  server.tell(MSG_BAG.MsgId_OpenSupplieChest, { drop: tickets(2) })
  box.pass(1)
  expect([cells().length, box.find('recruitAgain')]).toEqual([2, null])
  box.view.onCloseClick()
  expect(app.ui.Back).toHaveBeenCalled()
})

test('what was opened or recruited again is shown also to whoever closed the box before the answer', () => {
  own(CHEST, 12)
  box.open(tickets(1), CHEST)
  box.pass(1)
  box.tap('recruitAgain')
  // Closing raises the reveal counter. The answer then no longer matches the reveal it was asked
  // from and goes through `showRewards`, which opens a new box.
  box.view.onClose()
  server.tell(MSG_BAG.MsgId_OpenSupplieChest, { drop: tickets(2) })
  own(TICKET, 20)
  box.open(tickets(1), new CS_RECRUIT(RecruitType.RT_PARTNER, 10))
  box.pass(1)
  box.tap('recruitAgain')
  box.view.onClose()
  server.tell(MsgId_Recruit, { drop: tickets(3) })
  // Keeps the screen and the drop of each call, its second and fourth arguments.
  const shown = vi.mocked(app.ui.Open).mock.calls.map(([, screen, , drop]) => [screen, drop])
  expect(shown).toEqual([2, 3].map(count => [UIID.REWARD_BOX, tickets(count)]))
})

test('a new partner is introduced before the next reward; one who is not in the bag is not', async () => {
  const drops = [{ key: ROSA, val: 1, typ: BT_PET }, ...tickets(2)]
  box.open(drops)
  // During the reveal this closes nothing; it sets the speed to 0, so the cells that follow appear
  // without popping up.
  box.view.onCloseClick()
  box.pass(1)
  expect([cells().length, vi.mocked(app.ui.Open).mock.calls.length]).toEqual([3, 0])
  const rosa = { id: 1, cid: ROSA }
  server.tell(MSG_BAG.MsgId_BagInfo, { typ: BT_PET, goods: [rosa] })
  let seen = () => {}
  // The introduction stays open until `seen` is called, which lets the test look at the box while
  // the reveal waits for it.
  vi.mocked(app.ui.Open).mockReturnValue(
    new Promise(resolve => {
      seen = resolve
    }),
  )
  box.open(drops)
  box.pass(1)
  expect(cells()).toHaveLength(1)
  expect(vi.mocked(app.ui.Open).mock.lastCall).toEqual(['NewPartnerBox', UIID.NewParterView, false, rosa])
  seen()
  // Lets the continuation behind the introduction run first; it starts the next cell, which the
  // passing time then completes.
  await Promise.resolve()
  box.pass(1)
  expect(cells()).toHaveLength(3)
})

test('recruiting again pays, or offers what is missing', () => {
  // Three of ten tickets leave seven to buy. The button is there all the same, because the times
  // for this kind of recruiting don't depend on the tickets owned.
  own(TICKET, 3)
  box.open(tickets(1), new CS_RECRUIT(RecruitType.RT_PARTNER, 10))
  box.pass(1)
  box.tap('recruitAgain')
  expect(app.ui.Open).toHaveBeenCalledWith('NewPartnerBox', UIID.PurchaseBox, false, 1300400, 7)
  own(TICKET, 20)
  box.pass(0.6)
  // Two taps with no time between them must lead to a single request.
  box.tap('recruitAgain')
  box.tap('recruitAgain')
  expect(server.asked(MsgId_Recruit)).toMatchObject([{ id: 1, times: 10 }])
  server.tell(MsgId_Recruit, { drop: tickets(4) })
  box.pass(1)
  // The box was not closed in the meantime, so the answer is revealed in it and its four cells
  // replace the old one.
  expect(cells()).toHaveLength(4)
})
