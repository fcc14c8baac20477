/*
 * Plays the tutorial's lessons with a simulated player and checks which controls it points at, and
 * in which order. `call` raises the events that ask for lessons, and `obey` then does what the
 * guide shows and returns the tags of the lit controls. Tests that come back to the game pass the
 * same world and storage to `newPlayer`, so progress on the server and what the client remembers
 * can be kept or dropped separately.
 */
import { expect, test, vi } from 'vitest'
import type { Layout } from '@/engine/layout'
import { CS_EquipPartner } from '@/partner/messages'
import { CS_BAG_USE_ITEM } from '@/player/bag/messages'
import { CS_DRONE_LVUP } from '@/player/drone/messages'
import { CS_KillMonster } from '@/player/mainLine/messages'
import { profit } from '../../../server/player/idle/profit'
import { newPlayer, openGame, type Player } from '../../../testing/player'
import { testServer } from '../../../testing/server'

const SECOND = 1000
const WOODEN_CHEST = 2200000
const CHEST_CHAIN = 9700040
const CHEST_STAGE = 6100003
const DRONE_CHAIN = 9700010
const BURST_CHAIN = 9700020
/** Stages whose lesson waits for a later wave. */
const LATE_LESSONS = [6100000, 6100001, 6100006]
const BOSS_STAGE = 6100029
const LOOT_CHAIN = 9700110
const LEVELS_CHAIN = 9700120
const SWAP_CHAIN = 9700140
const MYTHIC = 3520200
const BATTERY_STAGE = 6100010
const SMALL_BATTERY = 2300000
const STOP = 'stop'
/**
 * Tags in the order in which they light up. The last of `toDrone` leads back to the battle.
 */
const toDrone = ['navigation_bar_pet_001', 'pet_level_up_01', 'navigation_bar_battle_001']
const toLevels = ['navigation_bar_pet_001', 'level_up_next_01']

/** Levels are bought as long as there is cash. */
const once = (tags: string[]) => tags.filter((tag, i) => tag !== tags[i - 1])

const stage = ({ app }: Player) => app.datamodel.Get('MainLine').dup_cid

/** Long after the last lesson these are called for. */
function call({ app }: Player, ...chains: number[]) {
  // A defeat ends the pause too.
  app.gameEvent.emit('guide_lost')
  // Several chains asked for in one go compete, and the guide picks which comes first.
  for (const chain of chains) app.gameEvent.emit('guide_trigger', chain)
}

/** Does what the guide wants until it has wanted nothing for a while, or `before` says stop. Gives the tags. */
async function obey(player: Player, before: (step: number) => unknown = () => {}) {
  const { Spotlight } = await import('./spotlight')
  const { get_guide_state } = await import('./guideState')
  const tapped: string[] = []
  // Limits the whole lesson to 90 seconds of the world's clock, so a guide that goes in circles
  // fails with the tags so far instead of hanging.
  const end = player.world.clock.time + 90 * SECOND
  // `calm` grows by one frame per pass. With a `frameTime` of 50 it takes 30 quiet passes to reach
  // 1500 and end the loop.
  for (let calm = 0; calm < 1.5 * SECOND; calm += player.frameTime) {
    if (player.world.clock.time > end) throw new Error(`The guide doesn't end after ${tapped}`)
    await player.frames()
    // An open `FloatBox` counts as activity too, so the loop doesn't give up while one is up.
    if (get_guide_state() || player.app.ui.hasGroupOpen('FloatBox')) calm = 0
    if (player.shown('DIANNAN')) await player.tap('DIANNAN')
    else if (player.shown('dialogue')) await player.tap('dialogue')
    else if (player.shown('clickBtn')) {
      // It may be on its way.
      await player.seconds(0.5)
      // Read after the wait, so that the tag is that of the control the light has settled on.
      const { target } = player.find('spotlight').getComponent(Spotlight)!
      tapped.push(target!.tag)
      // The tag is already in the list, so `before` gets 1 for the first control. On `STOP` the
      // control stays lit and untapped, and the test can go on from there.
      if ((await before(tapped.length)) === STOP) return tapped
      // Where more can be had, only this button closes.
      const isOffer = target!.tag.startsWith('rewardbox') && player.shown('confirmBtn')
      // Asked again, because `before` may have closed the screen or cut the line in the meantime.
      if (player.shown('clickBtn')) await player.tap(isOffer ? 'confirmBtn' : 'clickBtn')
    }
  }
  return tapped
}

/** Has heard his first lines, and has cash. */
async function newcomer() {
  const player = await newPlayer({ isGuided: true })
  player.frameTime = 50
  // Cash has to be there, since lessons about spending are dropped without it.
  await player.command('setProp', 'mny', 1000)
  await obey(player)
  return player
}

test('a newcomer sees the story and is led through the first eleven stages', async () => {
  const player = await newPlayer({ isGuided: true })
  player.frameTime = 50
  // He looked into the sign-in book before the lessons.
  await player.command('addItem', WOODEN_CHEST, 5)
  const led: string[][] = []
  // Runs once for each stage from 6100000 to 6100010, which makes the eleven entries of `led`.
  // `last` is the stage just played.
  for (let last = 0; last < 6100010; ) {
    last = stage(player)
    call(player)
    const steps = await obey(player)
    // On these stages the first call may bring nothing, so he keeps tapping in the battle until
    // the lesson has come.
    while (LATE_LESSONS.includes(stage(player)) && !steps.length) {
      await player.tap('click')
      steps.push(...(await obey(player)))
    }
    led.push(once(steps))
    player.app.ui.Close('Box')
    await player.tap('g_anniu006')
    // Back at the battle he hears how it ends.
    expect(await obey(player)).toEqual([])
    await player.seconds(3)
    // The stage is won by a message to the server, not by waiting for the fight. The loop may go
    // on only when the client has the next stage, or it would play the same one twice.
    await player.ask(new CS_KillMonster(last))
    await player.until('the next stage', () => stage(player) > last)
  }
  const rewards = ['recruithero_close_01', 'rewardbox_close_01', 'navigation_bar_battle_001']
  // The position is the stage: the first entry belongs to 6100000, the last to 6100010.
  expect(led).toEqual([
    toDrone,
    toDrone,
    [],
    ['navigation_bar_box_001', 'chest_open_chest_01', ...rewards],
    ['navigation_bar_box_001', 'chest_checked_02', 'chest_open_chest_01', ...rewards],
    [
      'sidebar_open_01',
      'sidebar_recruit_open_01',
      'recruit_once_01',
      'recruithero_close_01',
      'rewardbox_close_02',
    ],
    // He has spent nothing so far.
    toLevels,
    ...[[], [], []],
    ['battleui001_clickattack_open_01', 'battery_use1_01', 'battery_close_01'],
  ])
  const { datamodel } = player.app
  // The last lesson really started a battery, and did not only point at it.
  expect(datamodel.Get('Drone').GetBatteryRemainTime()).toBeGreaterThan(0)
  expect(datamodel.Get('Partner').GetPartnersInFormation()).toHaveLength(5)
})

test('a lesson waits until the player has read what he reads, and the next one lets him play for a while', async () => {
  const player = await newcomer()
  const { get_guide_state } = await import('./guideState')
  await player.open('PROFIT_BOX')
  // Asked for twice while a box is open, the talk must neither start now nor come twice later.
  for (let i = 0; i < 2; i++) {
    call(player, BURST_CHAIN)
    await player.seconds(1)
  }
  expect([player.shown('dialogue'), get_guide_state()]).toEqual([false, false])
  player.app.ui.Close('Box')
  // Raising `coming` by hand stands for pictures that are still loading. Until it is lowered again
  // the talk may be on screen, but the guide doesn't count as running.
  const { FilePicture } = await import('@/engine/pictures/filePicture')
  // The pictures of the talk come late: he plays on, and what he opens comes first.
  FilePicture.coming++
  await player.until('the talk', () => player.shown('dialogue'), 1)
  // Opening another page takes the waiting talk away, and going back to the battle brings it up
  // again.
  await player.tap('g_anniu004')
  await player.seconds(1.5)
  expect([player.shown('dialogue'), get_guide_state()]).toEqual([false, false])
  await player.tap('g_anniu006')
  await player.seconds(0.5)
  expect([player.shown('dialogue'), get_guide_state()]).toEqual([true, false])
  FilePicture.coming--
  await player.until('the talk', get_guide_state, 0.3)
  // Whoever still shoots doesn't tap it away.
  for (let i = 0; i < 4; i++) await player.tap('dialogue')
  const words = 'Scoop of the day: ten taps drive your drone completely wild.'
  // The four quick taps must not have skipped these words.
  await player.until('its words', () => player.text('dialogue') === words, 3)
  expect(await obey(player)).toEqual([])
  // He came back when his stage was nearly over, and the next one has a lesson too.
  player.app.gameEvent.emit('guide_trigger', DRONE_CHAIN)
  // The event was emitted directly, because `call` also reports a defeat and so would end the
  // pause. After 15 seconds the guide still rests; after 5 more, `obey` finds the lesson.
  await player.seconds(15)
  expect(get_guide_state()).toBe(false)
  await player.seconds(5)
  expect(await obey(player)).toEqual(toDrone)
  // This talk was heard above, so it doesn't come again even without a pause.
  call(player, BURST_CHAIN)
  await player.seconds(1)
  expect(player.shown('dialogue')).toBe(false)
})

test('whoever leaves somebody better at home is led to the line-up, once', async () => {
  const player = await newcomer()
  const partners = player.app.datamodel.Get('Partner')
  // Gives partners, clears the boxes that welcome them and asks for the lesson. Without `last` no
  // step equals it, so `obey` runs to the end.
  const draw = async (found: number[], last?: number) => {
    for (const partner of found) await player.command('addItem', partner, 1)
    await player.seconds(1)
    for (const group of ['NewPartnerBox', 'RewardBox'] as const) player.app.ui.Close(group)
    call(player, SWAP_CHAIN)
    return obey(player, step => step === last && STOP)
  }
  // The last one finds no place, and is no better.
  expect(await draw([3520002, 3520003, 3520004, 3520005])).toEqual([])
  const toLineUp = ['navigation_bar_pet_001', 'partner_formation_01', 'formation_weakest_01']
  // Stops at the third control without tapping it, so that the exchange can be done by hand below.
  expect(await draw([MYTHIC], toLineUp.length)).toEqual(toLineUp)
  await player.tap('clickBtn')
  await player.until('the question who takes over', () => player.shown('inherit'))
  await player.seconds(1)
  await player.tapRow('PartnerList', 0)
  await player.seconds(0.5)
  await player.tap('inherit')
  await player.seconds(1)
  expect(partners.IsInFormation(partners.GetPartnerByCID(MYTHIC)!)).toBe(true)
  player.app.ui.Close('Box')
  await player.tap('g_anniu006')
  // Another partner is waiting, but the lesson has been given and stays silent.
  expect(await draw([MYTHIC + 1])).toEqual([])
  // The last one can't go home.
  const { id } = partners.GetWeakestInFormation()
  // With everybody but the weakest sent out, better partners do sit at home. The model still
  // reports none, as the only one left can't be swapped.
  for (const other of partners.GetPartnersInFormation()) {
    if (other.id !== id) await player.ask(new CS_EquipPartner(other.id, -1))
  }
  expect(partners.IsBetterPartnerWaiting()).toBe(false)
})

test('of all lessons that wait, whoever lost hears first how to get stronger', async () => {
  const player = await newcomer()
  await player.open('PROFIT_BOX')
  // The levels are asked for last and still come first. The other two don't follow at once, so the
  // list holds nothing else.
  call(player, BURST_CHAIN, DRONE_CHAIN, LEVELS_CHAIN)
  player.app.ui.Close('Box')
  expect(once(await obey(player))).toEqual(toLevels)
})

test('a lesson that waits is dropped when meanwhile there is nothing to do', async () => {
  const player = await newcomer()
  await player.open('PROFIT_BOX')
  call(player, DRONE_CHAIN)
  // The cash goes while the lesson waits, so its condition must be checked when it starts and not
  // only when it is called.
  await player.command('setProp', 'mny', 0)
  player.app.ui.Close('Box')
  expect(await obey(player)).toEqual([])
  // He finds out by himself.
  await player.command('setProp', 'mny', 1000)
  // Having levelled the drone himself he has reached the goal, and the lesson is not needed even
  // though cash is there again.
  await player.ask(new CS_DRONE_LVUP(1))
  call(player, DRONE_CHAIN)
  expect(await obey(player)).toEqual([])
})

test('whoever loses with cash in his pocket is led to the levels, at most every ten minutes', async () => {
  let player = await newPlayer({ isGuided: true })
  const { world, client } = player
  // Sets the cash, returns to the battle and reports a lost fight by emitting its result directly,
  // then gives what the guide shows.
  const lose = async (cash: number) => {
    await player.command('setProp', 'mny', cash)
    await player.tap('g_anniu006')
    player.find('battle_point').children.at(-1)!.emit('result', 1)
    await player.frames(2)
    // Offers come first.
    player.app.ui.Close('Box')
    return once(await obey(player))
  }
  // Loads the game anew with the same world and storage, so the time of the last lesson survives.
  const comeBack = async () => {
    player = await newPlayer({ isGuided: true, world, storage: client.host.storage })
    player.frameTime = 50
    await obey(player)
  }
  await comeBack()
  // The defeat without cash shows nothing and doesn't start the ten minutes, or the second one
  // would be silent too. The third falls within them.
  expect([await lose(0), await lose(1500), await lose(1500)]).toEqual([[], toLevels, []])
  await comeBack()
  expect(await lose(1500)).toEqual([])
  // Moves the clock by 600 × 1000 milliseconds, which is exactly the ten minutes.
  world.clock.move(600 * SECOND)
  await comeBack()
  expect(await lose(1500)).toEqual(toLevels)
})

test('whoever goes back while the page of a lesson loads fights on, and is led on when he opens it', async () => {
  const player = await newcomer()
  call(player, DRONE_CHAIN)
  await obey(player, () => STOP)
  // Node creation does nothing for now, so the page that the lesson opens never arrives and the
  // way back can be tried.
  const load = vi.spyOn(player.app.node, 'CreateNode').mockReturnValue(0)
  await player.tap('clickBtn')
  await player.tap('giveUp')
  load.mockRestore()
  const { get_guide_state } = await import('./guideState')
  expect(get_guide_state()).toBe(false)
  await player.seconds(0.5)
  await player.tap('g_anniu004')
  // He opened the page himself, so the lesson goes on with its second control and the first tag is
  // missing.
  expect(await obey(player)).toEqual(toDrone.slice(1))
})

test('it gets dark only around a control that can be seen', async () => {
  const player = await newcomer()
  call(player, DRONE_CHAIN)
  // Pretends that the screen is not complete yet. The spotlight may have its target by then, but
  // must stay invisible.
  const seen = vi.spyOn(player.app.ui.getGroup('UI')!, 'isSeen', 'get').mockReturnValue(false)
  await obey(player, step => step === 2 && STOP)
  await player.seconds(1)
  expect(player.find('spotlight').opacity).toBe(0)
  seen.mockRestore()
  await player.seconds(1)
  expect(player.find('spotlight').opacity).toBe(255)
})

test('a fight that begins before the guide has come still gets its story', async () => {
  const player = await openGame({ isGuided: true })
  const { ui } = player.app
  // Bound to `ui`, because the original is called as a plain function after `ui.Open` has been
  // replaced.
  const open = ui.Open.bind(ui) as (...all: unknown[]) => void
  let openGuide = () => {}
  ui.Open = async (group: string, ...rest: unknown[]) => {
    // Only the opening of the guide is held back, to be done later by `openGuide`; all other
    // screens open as usual.
    if (group === 'Guide') openGuide = () => open(group, ...rest)
    else open(group, ...rest)
  }
  await player.enter()
  // The first wave must be there before the guide is let in, otherwise the late arrival isn't
  // tested.
  await player.until('the first wave', () => player.shown('dupTitle'))
  await player.seconds(2)
  openGuide()
  await player.until('the story', () => player.shown('DIANNAN'), 5)
})

const disturbances: [what: string, happens: (player: Player) => void][] = [
  ['the line breaks', ({ app }) => app.net.node.closeSocket()],
  [
    'all boxes close',
    ({ app }) => {
      for (const group of ['NewPartnerBox', 'RewardBox', 'UI'] as const) app.ui.Close(group)
    },
  ],
]

test.each(disturbances)('the game goes on when in the middle of a lesson %s', async (_, happens) => {
  const player = await newPlayer({ isGuided: true })
  player.frameTime = 50
  await obey(player)
  // Each round disturbs the lesson at a different control, from the first to the fifth.
  for (let step = 1; step <= 5; step++) {
    await player.command('addItem', WOODEN_CHEST, 10)
    // As if he had never taken it here.
    player.app.user_storage.remove(`${CHEST_CHAIN}_stage`)
    call(player, CHEST_CHAIN)
    await obey(player, async now => {
      // Returning nothing lets `obey` tap on, so all other steps pass undisturbed.
      if (now !== step) return
      happens(player)
      await player.seconds(1)
    })
    for (const group of ['NewPartnerBox', 'RewardBox'] as const) player.app.ui.Close(group)
    await player.frames(2)
    // Whatever became of the lesson, the player must be able to open the bag and return to the
    // battle.
    await player.tap('g_anniu003')
    await player.until('the bag', () => player.shown('bagContainer'), 5)
    await player.tap('g_anniu006')
  }
})

test('a lesson begins again with the page until its goal is reached, and never asks for the impossible', async () => {
  let player = await newPlayer({ isGuided: true })
  const { world, client } = player
  await player.command('dup', CHEST_STAGE)
  await player.command('addItem', WOODEN_CHEST, 1)
  const led: string[][] = []
  // Stopping at the second control leaves the chest closed, so the lesson starts over. The next
  // visit taps that control and stops at the third, with the chest opened. The last visit then
  // finds nothing left to teach.
  for (const last of [2, 3, 1]) {
    player = await newPlayer({ isGuided: true, world, storage: client.host.storage })
    player.frameTime = 50
    led.push(await obey(player, step => step === last && STOP))
  }
  const toChest = ['navigation_bar_box_001', 'chest_open_chest_01']
  expect(led).toEqual([toChest, [...toChest, 'recruithero_close_01'], []])
  await player.command('setProp', 'mny', 0)
  // Without cash the drone can't be levelled, so the lesson doesn't even begin.
  call(player, DRONE_CHAIN)
  expect(await obey(player)).toEqual([])
})

test('after a defeat the cash machine is shown, and later loot that nobody claimed', async () => {
  const first = await newPlayer({ isGuided: true })
  await first.command('dup', BOSS_STAGE)
  const { world, client } = first
  const player = await newPlayer({ isGuided: true, world, storage: client.host.storage })
  player.frameTime = 50
  const { user_storage, ui, datamodel } = player.app
  // He knows already where cash goes.
  user_storage.set('9700120_time', world.clock.time)
  expect(await obey(player)).toEqual([])
  // The stored time is the sign that a fight was lost; no result is faked here.
  await player.until('a defeat', () => user_storage.get('battle_push_time'))
  await player.until('the offer', () => ui.hasGroupOpen('Box'))
  ui.Close('Box')
  // Every free exchange ends with closing its reward, and the lesson goes through three of them
  // before the levels.
  const exchange = ['cash_free_01', 'rewardbox_close_01']
  expect(once(await obey(player))).toEqual([
    'assetsbar_cash_01',
    ...[exchange, exchange, exchange].flat(),
    'cash_close_01',
    ...toLevels,
  ])
  expect(datamodel.Get('Drone').GetDroneLv()).toBeGreaterThan(1)

  // The start of the idle profit is moved back by 20 minutes on the server and in the client's
  // copy, so that both agree on the loot.
  for (const pot of [profit(player.role), datamodel.Get('Profit').profitInfo!]) pot.t -= 1200 * SECOND
  call(player, LOOT_CHAIN)
  // Away from the battle the lesson waits; it comes after the return.
  expect(await obey(player)).toEqual([])
  await player.tap('g_anniu006')
  const toLoot = ['battleui001_profit_01', 'profit_claim_01']
  expect(await obey(player)).toEqual([...toLoot, 'rewardbox_close_01'])
})

test('a stage that is tried again teaches nothing twice, and nobody changes a battery that runs', async () => {
  const first = await newPlayer({ isGuided: true })
  await first.command('dup', BATTERY_STAGE)
  await first.command('addItem', SMALL_BATTERY, 3)
  const { world, client } = first
  const { storage } = client.host
  // With `kept` the client remembers its lessons, without it only the server's state is left.
  const comeBack = async (kept?: typeof storage) => {
    const player = await newPlayer({ isGuided: true, world, storage: kept })
    player.frameTime = 50
    return obey(player)
  }
  const lesson = ['battleui001_clickattack_open_01', 'battery_use1_01', 'battery_close_01']
  // The first visit teaches and starts a battery. The second has forgotten the lesson, but the
  // battery runs. An hour later it has run out: the third visit still remembers and stays silent,
  // the fourth has forgotten and is taught again.
  expect(await comeBack(storage)).toEqual(lesson)
  expect(await comeBack()).toEqual([])
  world.clock.move(3600 * SECOND)
  expect(await comeBack(storage)).toEqual([])
  expect(await comeBack()).toEqual(lesson)
})

test('two new partners in one chest are both welcomed', async () => {
  // Steps by 0.017 and wraps below 0.24: the 14th draw is 0.238, the 15th about 0.015. The draws
  // repeat in the same way on every run.
  let luck = 0
  // Every find is a partner, and not always the same.
  const world = testServer({ random: () => (luck = (luck + 0.017) % 0.24) })
  const player = await newPlayer({ isGuided: true, world })
  player.frameTime = 50
  await player.command('addItem', WOODEN_CHEST, 1)
  await player.ask(new CS_BAG_USE_ITEM(WOODEN_CHEST, 1))
  await player.seconds(1)
  for (const group of ['NewPartnerBox', 'RewardBox'] as const) player.app.ui.Close(group)
  await obey(player)
  await player.command('addItem', WOODEN_CHEST, 10)
  call(player, CHEST_CHAIN)
  const led = await obey(player)
  // More than one welcome has to be closed in a single lesson, and the lesson must still find its
  // way back to the battle.
  expect(led.filter(tag => tag === 'recruithero_close_01').length).toBeGreaterThan(1)
  expect(led.at(-1)).toBe('navigation_bar_battle_001')
})

test('each control that a lesson points at exists', async () => {
  const { GuideItem } = await import('./guideItem')
  const { tables } = await import('../../../content/tables/system/guide')
  const files = import.meta.glob<Layout>('/assets/res/**/*.tsx', { import: 'default' })
  // Walks through nested elements, arrays and props alike, so a control is found wherever a layout
  // holds it.
  const tagsIn = (value: unknown): string[] => {
    if (typeof value !== 'object' || !value) return []
    const { component, props } = value as Partial<Layout>
    // Subclasses of `GuideItem` carry tags as well.
    const isItem = component === GuideItem || component?.prototype instanceof GuideItem
    return [...(isItem ? [String(props!.tag)] : []), ...Object.values(value).flatMap(tagsIn)]
  }
  const tags = new Set((await Promise.all(Object.values(files).map(load => load()))).flatMap(tagsIn))
  // Steps without a tag point at no control and are left out.
  const wanted = tables.guide_stencil!.map(({ ui_tag }) => ui_tag).filter(Boolean)
  // Compared as a list, so that a failure names the missing tags.
  expect(wanted.filter(tag => !tags.has(tag))).toEqual([])
})
