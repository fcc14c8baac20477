/*
 * Checks which taps count while screens change under a finger. Many cases take the middle of a
 * button once and keep tapping there, whatever has come to lie in its place, then read the screens
 * shown, the requests sent or what the player owns. A tap too soon after a change must go nowhere,
 * but steady taps on a button that stays must all count. Several cases end with a tap after a rest
 * that does work: it shows that the earlier ones were refused and didn't merely miss.
 */
import { expect, test, vi } from 'vitest'
import * as goods from '@/config/goods'
import type { Point } from '@/engine/math'
import { CS_EQUIP_RESET } from '@/gear/messages'
import { MsgId_DroneLvUp } from '@/player/drone/messages'
import { Deed } from '@/player/task/deed'
import { MsgId_GetReward } from '@/player/task/messages'
import { WELFATE_TYPE } from '@/welfare/rules'
import { sendMail } from '../../../server/social/mail'
import { middle } from '../../../testing/look'
import { newPlayer, type Player } from '../../../testing/player'

/** A finger that doesn't wait. */
async function tapSoon(player: Player, point: Point) {
  // Down and up come with no frame between them; the frames afterwards give a screen time to open,
  // so that a tap that wrongly counted would show.
  player.client.touchStart(0, point)
  player.client.touchEnd(0, point)
  await player.frames(10)
}

/** A fast finger, three times a second; it may rest for more frames between its taps. */
async function tapOn(player: Player, point: Point, times: number, pause = 14) {
  // With the usual pause a tap takes 4 + 14 = 18 frames, 0.3 seconds at 60 frames a second. The
  // finger stays down for some frames so that an answer can arrive under it.
  for (let i = 0; i < times; i++) {
    player.client.touchStart(0, point)
    await player.frames(4)
    player.client.touchEnd(0, point)
    await player.frames(pause)
  }
}

test('the second half of a double tap does not reach the screen below', async () => {
  const ann = await newPlayer()
  await ann.open('PARTNER_LIST')
  // Taken before the list closes, since the later taps must hit this place when the button is
  // gone.
  const point = middle(ann.find('back'))
  const tapAgain = async () => {
    await tapSoon(ann, point)
    return ann.shown('UserInfoBox')
  }
  await ann.tap('back')
  // Nor does one back too many, before anybody can have seen where he is.
  for (let i = 0; i < 3; i++) expect(await tapAgain()).toBe(false)
  await ann.seconds(0.6)
  expect(await tapAgain()).toBe(true)
  ann.app.ui.Close('UserInfo')
  await ann.seconds(0.2)
  // Nor does one that comes while the next screen loads.
  ann.app.ui.Open('Box', ann.client.UIID.PARTNER_LIST, true)
  expect(await tapAgain()).toBe(false)
})

test.each([30, 250])('whoever levels up or claims fast loses no tap when answers take %i ms', async delay => {
  const ann = await newPlayer()
  const { line, world, app } = ann
  await ann.command('setProp', 'mny', 1500)
  world.server.turn(() => {
    // The values of a numeric enum include its names, so only the numbers are taken as deeds.
    for (const deed of Object.values(Deed)) if (typeof deed === 'number') ann.role.did(deed, 1000)
  })
  const { onmessage } = line
  // Set after the login, so only answers from here on are late. The old handler still gets each
  // message, with `line` as its `this`.
  line.onmessage = message => world.clock.setTimeout(() => onmessage!.call(line, message), delay)
  // The spy still lets the requests through. It counts over both screens, which is why the calls
  // are told apart by `mi`.
  const ask = vi.spyOn(app.net, 'ask')
  for (const [screen, button, request] of [
    ['DRONE_GROW', 'lvUpBtn', MsgId_DroneLvUp],
    ['TASK_UI', 'btnReward', MsgId_GetReward],
  ] as const) {
    await ann.open(screen)
    await ann.seconds(0.5)
    const point = middle(ann.find(button))
    await tapOn(ann, point, 4)
    expect(ask.mock.calls.filter(([{ mi }]) => mi === request)).toHaveLength(4)
  }
})

test('a finger that was down when growth turned into a breakthrough pays none', async () => {
  const ann = await newPlayer({ as: 'veteran' })
  const { line, world, app } = ann
  const [partner] = app.datamodel.Get('Partner').GetPartnersInFormation()
  await ann.ask(new CS_EQUIP_RESET(partner.id))
  await ann.seconds(0.5)
  app.ui.Close('RewardBox')
  await ann.open('EQUIPMENT')
  await ann.seconds(0.5)
  const { onmessage } = line
  // At 60 frames a second a finger lifts after about 67 ms, so its answer comes at about 317 ms.
  // The next finger went down at 300 ms and lifts at 367 ms: the button changes its meaning in
  // between.
  line.onmessage = message => world.clock.setTimeout(() => onmessage!.call(line, message), 250)
  const point = middle(ann.find('piece1/BtnLvUp'))
  for (let breakthrough = 0; breakthrough < 2; breakthrough++) {
    // The answer to the second one comes while the third is down.
    await tapOn(ann, point, 3)
    await ann.seconds(0.7)
    // Had the third tap paid for the breakthrough, this step would be over already. The single tap
    // below makes it on purpose, so that the second round begins with growth again.
    expect(ann.text('piece1/BtnLvUp/step')).toBe('Break through')
    await tapOn(ann, point, 1)
    await ann.seconds(0.7)
  }
})

test('whoever taps on after his last claim stays with the tasks', async () => {
  const ann = await newPlayer()
  await ann.open('TASK_UI')
  await ann.seconds(0.5)
  await tapOn(ann, middle(ann.find('btnReward')), 5)
  expect(ann.shown('TaskList')).toBe(true)
})

test('whoever taps his loot away buys nothing that took the place of what he got', async () => {
  const ann = await newPlayer()
  await ann.command('setProp', 'depo', 6, 0, 6)
  await ann.open('WelfareView', 'Box', WELFATE_TYPE.WT_VIP)
  await ann.seconds(0.5)
  const point = middle(ann.find('buy'))
  // The first tap claims a gift, the next ones want to be rid of what it held.
  await tapOn(ann, point, 4, 22)
  // Of four taps the first claims gift 0 and the others may only close the box. A second entry in
  // `vgift` would mean that one of them fell through to the next offer.
  expect([ann.app.ui.hasGroupOpen('RewardBox'), ann.role.info.vgift]).toEqual([false, [0]])
  await ann.seconds(0.6)
  await tapOn(ann, point, 1)
  expect(ann.role.info.vgift).toEqual([0, 1])
})

test('whoever is done with a letter claims the next one with a single tap', async () => {
  const ann = await newPlayer()
  const { role, world } = ann
  const drop = [{ key: goods.gold, val: 70, typ: 11 }]
  world.server.turn(() => {
    // Both letters carry a drop, so the second one has something to claim too.
    for (let i = 0; i < 2; i++) sendMail(world.server, role.pid, 9430100, { para: [3], drop })
  })
  await ann.open('Mail')
  for (const name of ['MailRow', 'btnReward']) await ann.tap(name)
  await ann.seconds(1)
  ann.app.ui.Close('RewardBox')
  await ann.seconds(1)
  await ann.tap('btnDelete')
  await ann.until('the other letters', () => !ann.shown('btnDelete'))
  await ann.tap('MailRow')
  // The letter slides to its place.
  await ann.seconds(0.2)
  await ann.tap('btnReward')
  await ann.frames(3)
  expect(ann.shown('btnReward')).toBe(false)
})

test('a finger that stops a running list buys nothing', async () => {
  const ann = await newPlayer({ as: 'veteran' })
  await ann.open('GuildShop')
  await ann.seconds(0.5)
  const coins = () => ann.app.datamodel.Get('Player').playerData.lgmny
  const before = coins()
  // So quick a drag leaves the list running when the finger lifts. The first tap on `buy` only
  // stops it; the second finds it at rest and must pay.
  await ann.drag('offers', 0, 70, 0.07)
  await ann.tap('buy')
  await ann.frames(3)
  expect(coins()).toBe(before)
  await ann.tap('buy')
  await ann.frames(3)
  expect(coins()).toBeLessThan(before)
})

test('whoever taps the handle of the drawer twice only opens it', async () => {
  const ann = await newPlayer({ as: 'veteran' })
  const { x, y } = middle(ann.find('flagBtn'))
  // The second tap lands 18 frames after the first, when the drawer may have brought something
  // else to this point. `TaskList` would show if that had taken it.
  await tapOn(ann, { x: x + 24, y }, 2)
  await ann.seconds(0.5)
  expect([ann.shown('drawer'), ann.shown('TaskList')]).toEqual([true, false])
})

test('what lets touches through takes them as soon as what lies below', async () => {
  const ann = await newPlayer()
  const { Node } = await import('@/engine/node')
  const { Button } = await import('@/engine/widgets/button')
  const { scene } = ann.client.screen
  const taps: string[] = []
  // Both lie in the same place, and `light`, added last, is on top. A tap that counts therefore
  // reaches it first and then goes on to `below`.
  for (const name of ['below', 'light']) {
    const node = new Node(name)
    Object.assign(node, { width: 200, height: 200 })
    const button = node.addComponent(Button)
    button.passThrough = name === 'light'
    button.onClick.add(() => taps.push(name))
    scene.addChild(node)
  }
  const point = middle(ann.find('below'))
  await tapSoon(ann, point)
  expect(taps).toEqual([])
  await ann.seconds(0.2)
  await tapSoon(ann, point)
  expect(taps).toEqual(['light', 'below'])
})

test('whoever is about to get an offer plays on until all of it is there, and no tap of his buys it', async () => {
  const ann = await newPlayer()
  await ann.seconds(1)
  const { surprise, whenFree } = await import('./free')
  const { FilePicture } = await import('@/engine/pictures/filePicture')
  const { ui } = ann.app
  const { FirstCharge } = ann.client.UIID
  const isComing = () => ui.getGroup('Box')!.Current?.resName === FirstCharge
  const isOffered = () => ui.IsOpen('Box', FirstCharge)
  // Each call makes a new function, so `whenFree` takes a second offer for another one and not for
  // the first asked again.
  const offer = () => whenFree(() => surprise('Box', FirstCharge, true, 1))
  // Stands for a picture that doesn't arrive, so the offer can't become complete until the count
  // goes down again.
  FilePicture.coming++
  offer()
  await ann.seconds(0.5)
  expect([isComing(), isOffered()]).toEqual([true, false])
  // What he opens himself comes first, and at once.
  await tapSoon(ann, middle(ann.find('chat')))
  await ann.until('the chat', () => ui.getGroup('Box')!.isSeen, 2)
  expect(isComing()).toBe(false)
  await ann.seconds(1)
  ui.Close('Box')
  await ann.seconds(0.5)
  // The chat took the group from the offer, so `follow` put it back at the head of those that
  // wait. With the chat closed it gets ready anew, still unseen.
  expect([isComing(), isOffered()]).toEqual([true, false])
  FilePicture.coming--
  await ann.until('the offer', isOffered, 1)
  await tapSoon(ann, middle(ann.find('close')))
  // The offer has only just come into sight, so a tap meant for the battle must not even close it.
  expect(isOffered()).toBe(true)
  await ann.seconds(0.7)
  // The next one comes in the frame that learns of the end of this one.
  offer()
  await ann.tap('close')
  await ann.until('the next offer', isOffered)
  await ann.seconds(0.1)
  await ann.tap('close')
  expect(isOffered()).toBe(true)
})

test('who skips a fight in a hurry still sees how it ended', async () => {
  const ann = await newPlayer({ as: 'veteran' })
  await ann.open('Tower')
  await ann.tap('challageBtn')
  await ann.until('the fight', () => ann.shown('skip'))
  const point = middle(ann.find('skip'))
  await ann.tap('skip')
  await tapSoon(ann, point)
  // The result came up under the finger that skipped. Had the second tap counted there, `next`
  // could be gone before he saw it.
  expect(ann.shown('next')).toBe(true)
  await ann.seconds(0.6)
  await ann.tap('next')
  await ann.frames(10)
  expect(ann.shown('next')).toBe(false)
})
