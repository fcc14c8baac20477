/*
 * Plays the main screen through a simulated client and server: tabs, drawer, timed entries,
 * battles on a slow line and offers after a defeat. Tests tap nodes by name and let simulated time
 * pass, then compare what is shown or which windows were asked for. Where a page must never
 * arrive, `CreateNode` is replaced. The spies are mostly left in place, so each test needs its own
 * player from `atHome`.
 */
import { expect, test, vi } from 'vitest'
import { DAY } from '@/core/dates'
import { CAPTURE, TOUCH_START, type Touch } from '@/engine/touch'
import { advance } from '../../../server/player/mainLine'
import { newPlayer, type Player } from '../../../testing/player'

const BATTLE = 'g_anniu006'
const GEAR = 'g_anniu005'
const CHESTS = 'g_anniu002'
const PARTNERS = 'g_anniu004'

/** A player whose game has begun: nothing keeps him from tapping. */
async function atHome(as?: string) {
  const player = await newPlayer({ as })
  // Gives the screen two seconds to settle before the first tap.
  await player.seconds(2)
  return player
}

/**
 * Looked up at each call, because a new battle brings a new node; the last child is the current
 * one.
 */
const battleOf = (player: Player) => player.find('battle_point').children.at(-1)!

/** Names of the entries around the battle, from those asked for. */
const shown = (player: Player, ...names: string[]) => names.filter(name => player.shown(name))

test('tabs lead away from the battle and back, and the drawer belongs to it', async () => {
  const player = await atHome()
  const { app } = player
  expect(shown(player, 'dupTitle', 'flagBtn', 'welfare', 'guild')).toEqual(['dupTitle', 'flagBtn'])
  const field = player.find('battle_point')

  // A count of 120 is not written out: the badge shows three dots.
  app.reddot.setValue('Chest/2200000', 120)
  expect(player.text('boxRD')).toBe('···')
  const tabs: string[] = []
  app.gameEvent.on('navigation_bar_selected', (name: string) => tabs.push(name))
  await player.tap(GEAR)
  expect(player.shown('flagBtn')).toBe(false)
  // The tab is chosen at once, but the battle stays drawn until the page covers it. The next tap
  // falls into this moment.
  await player.until('the page that hides the squad', () => field.isUnseen)
  // Whoever taps twice because the page took a moment stays on it.
  await player.tap(GEAR)
  expect(player.shown('flagBtn')).toBe(false)
  // After this pause a further tap on the chosen tab no longer counts as a double tap and leads
  // back to the battle.
  await player.seconds(0.6)
  await player.tap(GEAR)
  expect([player.shown('flagBtn'), field.isUnseen]).toEqual([true, false])
  const isDrawn = () => app.ui.getGroup('Background')!.node.view.renderable
  // Two updates in a row lead to a single change of tab, which is the third name in the list
  // below.
  app.gameEvent.emit('NavigationBarUpdate', 5)
  app.gameEvent.emit('NavigationBarUpdate', -1)
  await player.until('the bag', () => !isDrawn())
  app.gameEvent.emit('navigation_bar_enable', false)
  await player.tap(BATTLE)
  app.gameEvent.emit('navigation_bar_enable', true)
  await player.tap(BATTLE)
  // Four names for six taps and updates: the quick second tap on the gear adds none, and neither
  // does the tap while the bar is disabled.
  expect([tabs, isDrawn()]).toEqual([[GEAR, BATTLE, 'g_anniu003', BATTLE], true])
  // Whoever waits long for a page may choose another one, and whoever doesn't wait is back where he was.
  const create = vi.spyOn(app.node, 'CreateNode').mockReturnValue(0)
  // No page can be created now. Each wait is long enough for the screen to offer a way out, and
  // the second tap on the partners doesn't lead back, since their page has not come.
  for (const tab of [CHESTS, PARTNERS, PARTNERS]) {
    await player.tap(tab)
    await player.seconds(1.2)
  }
  // A tap on the main screen must not reach the pot of profit while a page is awaited, so no box
  // opens.
  await player.tap('profit')
  expect([app.ui.getGroup('UI')!.Current?.resName, app.ui.hasGroupOpen('Box')]).toEqual([
    player.client.UIID.PARTNER,
    false,
  ])
  // Nodes can be created again before the player gives up, so what follows runs as usual.
  create.mockRestore()
  await player.tap('giveUp')
  await player.seconds(0.5)
  expect([tabs.at(-1), player.shown('flagBtn')]).toEqual([BATTLE, true])

  await player.tap('flagBtn')
  await player.seconds(0.5)
  // The drawer slides: its position tells open from closed, right of 0 when open and left of it
  // when closed.
  expect(player.find('drawer').worldPosition.x).toBeGreaterThan(0)
  await player.tap('setting')
  await player.seconds(0.5)
  expect(player.shown('drawer')).toBe(false)
  app.ui.Close('UserInfo')
  await player.frames(2)
  app.gameEvent.emit('CloseSideBar')
  await player.seconds(0.5)
  expect(player.find('drawer').worldPosition.x).toBeLessThan(0)

  // One page makes way for another before it is seen, and that one never comes.
  const { UIID } = player.client
  app.ui.Open('Box', UIID.Mail, false)
  await player.until('the mail', () => app.ui.IsOpen('Box', UIID.Mail))
  // Set only after the mail is open, so that the second page is the one that never comes. Giving
  // up must uncover the battle although the mail was there before.
  vi.spyOn(app.node, 'CreateNode').mockReturnValue(0)
  app.ui.Open('Box', UIID.Friend, false)
  await player.seconds(1.2)
  await player.tap('giveUp')
  await player.frames(2)
  expect(player.shown('flagBtn')).toBe(true)
})

test('events come and go with their time, offers fold away', async () => {
  const player = await atHome('veteran')
  const { app, world } = player
  const events = ['wheelActivityBtn', 'skinShopActivityBtn', 'rankBtn']
  expect(shown(player, 'welfare', 'guild', 'camp', ...events)).toEqual(['welfare', 'guild', 'camp'])

  const activity = app.datamodel.Get('Activity')
  // One group ends in 2 days, 1 hour, 1 minute and 40 seconds, the other has an open end. Groups
  // that are not listed count as closed, which keeps the ranking hidden.
  const ends: Record<number, number> = { 5000: world.clock.time + 2 * DAY + 3_700_000, 11: -1 }
  vi.spyOn(activity, 'hasActivityOpenTime').mockImplementation(group => group in ends)
  vi.spyOn(activity, 'getActivityOpenTime').mockImplementation(group => [0, ends[group]])
  activity.emit('activity.refresh_activity_info')
  await player.seconds(1)
  expect(shown(player, ...events)).toEqual(['wheelActivityBtn', 'skinShopActivityBtn'])
  expect(player.text('wheelActivityBtn/cd')).toBe('2d 1h')

  // The summary badge speaks for entries that are folded away, so it must go out when the bar
  // unfolds, although the badge below it stays.
  const summary = () => player.shown('activityBarReddot')
  app.reddot.setValue('Activity/1', 1)
  await player.frames(2)
  expect(summary()).toBe(true)
  await player.tap('g_datubiao001')
  await player.seconds(0.5)
  expect(summary()).toBe(false)
  const open = vi.spyOn(app.ui, 'Open')
  await player.tap('LimitTimeActivity')
  expect(open).toHaveBeenCalledWith('Box', 'ui/Activity/Activity', true)
})

test('whoever fights on a slow line sees no sign of waiting', async () => {
  const player = await atHome()
  await player.command('superMan')
  const { line, world, app } = player
  const { onmessage } = line
  // Delays each message from the server by 700 ms of simulated time. The original handler is
  // called with the line as `this`.
  line.onmessage = message => world.clock.setTimeout(() => onmessage!.call(line, message), 700)
  player.frameTime = 50
  const stage = () => app.datamodel.Get('MainLine').dup_cid
  // The goal is fixed at the start, two stages on. The sign of waiting is looked for after every
  // tap, not just at the end.
  for (const goal = stage() + 2; stage() < goal; ) {
    await player.tap('drone/click')
    await player.seconds(0.3)
    expect(player.shown('Waiting/background')).toBe(false)
  }
})

test('a lost stage begins anew and makes one offer a day', async () => {
  const player = await atHome()
  const open = vi.spyOn(player.app.ui, 'Open')
  // `splice(0)` empties the record of calls, so each count covers only what was opened since the
  // last one.
  const offers = () =>
    open.mock.calls.splice(0).filter(([, screen]) => screen === 'ui/Activity/FirstCharge').length
  const lose = async () => {
    const battle = battleOf(player)
    battle.emit('result', 1)
    await player.frames(2)
    // A different node proves that the stage was really started anew.
    expect(battleOf(player).uuid).not.toBe(battle.uuid)
    const made = offers()
    player.app.ui.Close('Box')
    return made
  }
  expect(await lose()).toBe(1)
  expect(await lose()).toBe(0)
  // The first defeat stores its time, the second falls on the same day and offers nothing. A whole
  // day later the date has surely changed.
  player.world.clock.time += DAY
  expect(await lose()).toBe(1)
})

test('whoever taps on while an offer comes up buys nothing', async () => {
  const veteran = await atHome('veteran')
  const { app, world, client } = veteran
  const { touchStart, touchCancel, screen } = client
  // Brings a pack for a stage.
  world.server.turn(() => advance(veteran.role, 1))
  // Lets the gift from the server reach the client before it is read.
  await veteran.seconds(1)
  const [gift] = app.datamodel.Get('Activity').getTypePushGifts(1)
  const offers = [
    ['PushGift', 'buy', gift],
    ['PushBattlePass', 'go', 1],
    ['FirstCharge', 'buy'],
  ] as const
  const shots: string[] = []
  // Listens in the capture phase on the scene, so it learns who would take a touch before they get
  // it. A node named `click` among them means that the touch would go to the battle's own target.
  screen.scene.on(TOUCH_START + CAPTURE, ({ takers }: Touch) => {
    if (takers.some(({ node }) => node.name === 'click')) shots.push(`${offer} at ${screen.height}`)
  })
  // Read by the listener above, which first runs with the touches below, when this has its value.
  let offer = ''
  // The layout depends on the height, so the buttons are measured anew on each screen.
  for (const height of [1280, 1560, 1760]) {
    screen.resize(720, height)
    for (const [name, button, ...args] of offers) {
      offer = name
      await veteran.open(name, 'Box', ...args)
      await veteran.seconds(1)
      // Taken while the offer is open; the touches follow after it has closed, when the main
      // screen lies there.
      const { width, height: tall, worldPosition } = veteran.find(button)
      app.ui.Close('Box')
      await veteran.seconds(1)
      // The four corners of the button, counted from its middle: 200 wide around x = 360 gives 260
      // and 460.
      for (const x of [-0.5, 0.5]) {
        for (const y of [-0.5, 0.5]) {
          touchStart(0, { x: worldPosition.x + x * width, y: worldPosition.y + y * tall })
          // Cancelled, so that no tap is completed and one probe can't change the screen for the
          // next.
          touchCancel(0)
        }
      }
    }
  }
  expect(shots).toEqual([])
})
