/*
 * Plays the tower, the shop raids and the world boss from a simulated client against the game's
 * server code. Taps and texts check what the player sees, while direct requests check that the
 * server refuses what the screen merely hides. Each test makes its own player, and days pass by
 * moving the world's clock forward.
 */
import { expect, test } from 'vitest'
import { CS_MainLineInfo } from '@/player/mainLine/messages'
import { WAR_ORDER_TYPE } from '@/welfare/rules'
import { train } from '../../server/computerPlayers/train'
import { Code } from '../../server/game/refusal'
import { place } from '../../server/partner/formation'
import { partnersOf } from '../../server/partner/partners'
import { strengthen } from '../../server/partner/strength'
import { newPlayer, type Player } from '../../testing/player'
import { CS_ChallageResouceGrab, CS_MopUpResouceGrab } from './resourceGrab/messages'
import { CS_GetRewardBox, CS_TowerChallage } from './tower/messages'
import { type BossFight, type BossInfo, CS_ChallageWorldBoss, CS_WorldBossInfo } from './worldBoss/messages'

const TOWER_STAGE = 6100014
const BOSS_STAGE = 6100040

const purse = ({ app }: Player) => app.datamodel.Get('Player').playerData

/** A refusal is only a number. */
const isAgreed = <Reply>(reply: Reply | number): reply is Reply => typeof reply !== 'number'

test('ten floors of the skyscraper, its chest, and on', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app, client } = player
  await player.open('ExploreList', 'UI')
  await player.open('Tower')
  const tower = app.datamodel.Get('Tower')
  await player.until('the floor', () => tower.tower_info)
  // A plain number taken before the first fight, to be compared with the live value after ten.
  const keys = purse(player).endless_times
  for (let floor = 0; floor < 10; floor++) {
    // Checked before each tap, so the model must have moved on by itself: 6400000 at first,
    // 6400009 before the tenth fight.
    expect(tower.tower_info).toMatchObject({ cid: 6400000 + floor, pass: 0 })
    await player.tap('challageBtn')
    await player.skipFight(floor === 9 ? 'confirm' : 'later')
    await player.until('the end', () => !player.shown('skip'))
  }
  expect([purse(player).endless_times, player.shown('challageBtn')]).toEqual([keys - 10, false])
  // With the chest still waiting, the button is gone and the server refuses the fight as well.
  expect(isAgreed(await player.ask(new CS_TowerChallage()))).toBe(false)
  await player.tap('RewardBoxPoint')
  await player.until('the loot', () => app.ui.IsOpen('RewardBox', client.UIID.REWARD_BOX))
  expect(tower.tower_info).toMatchObject({ cid: 6400010, pass: 0, draw: 0 })
  // The chest was emptied by the tap above, so a second claim must fail.
  expect(isAgreed(await player.ask(new CS_GetRewardBox()))).toBe(false)
  app.ui.Close('Box')
  await player.until('the way on', () => player.text('mode1/step') === 'Next up: floor 11')

  // Every twentieth floor is a level of the tower's pass.
  await player.command('setProp', 'endless_times', 1)
  // Puts the player just before the twentieth floor's reward, with one key for the single fight
  // that follows.
  await player.command('endless', 20)
  await player.ask(new CS_TowerChallage())
  expect(app.datamodel.Get('WelFare').GetWarOrderData(WAR_ORDER_TYPE.WOT_TOWER)!.lv).toBe(1)
})

test('the clouds over the skyscraper stay there, however often somebody looks', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const places: number[] = []
  for (let look = 0; look < 4; look++) {
    await player.open('Tower')
    places.push(player.find('clouds').x)
    await player.seconds(9)
    player.app.ui.Close('Box')
    await player.frames()
  }
  // Were each opening to carry on from the last position, the drift of nine seconds would add up
  // over four looks and exceed the limit.
  expect(Math.max(...places) - Math.min(...places)).toBeLessThan(30)
})

test('shops are raided on their days, in order, eight times a day', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app, world } = player
  await player.open('ResourceGrab')
  const raids = app.datamodel.Get('ResourceGrab')
  await player.until('the shops', () => raids.data)
  // Picks whichever group is open now, so the test doesn't depend on the weekday it runs on.
  const group = app.tables.resource_grab_group.getDataList().find(({ id }) => raids.has_open(id))!
  const [first, second] = app.tables.resource_grab.getDataList().filter(({ groupId }) => groupId === group.id)
  const codes = async (...requests: Parameters<Player['ask']>[0][]) => {
    const all: boolean[] = []
    // One after the other, because a reply can depend on the requests before it.
    for (const request of requests) all.push(isAgreed(await player.ask(request)))
    return all
  }
  // The second shop needs the first one beaten, and a sweep needs a shop already beaten.
  expect(await codes(new CS_ChallageResouceGrab(second.id), new CS_MopUpResouceGrab(first.id))).toEqual([
    false,
    false,
  ])
  await player.tap('stage1/fight')
  await player.until('the fight', () => player.shown('skip'))
  expect(player.shown('stage1/sweep')).toBe(false)
  await player.skipFight()
  await player.until('the way on', () => player.shown('stage1/sweep'))
  // Seven of eight tries remain: the two refusals above cost nothing.
  expect([raids.has_finish_dup(first.id), raids.has_challage_dup(second.id), raids.data!.remain]).toEqual([
    true,
    true,
    7,
  ])
  // One more than the seven tries left, so just the last is refused.
  const sweeps = Array.from({ length: 8 }, () => new CS_MopUpResouceGrab(first.id))
  expect(await codes(...sweeps)).toEqual([...Array(7).fill(true), false])
  // The same weekday of the next week.
  world.clock.time += 7 * 24 * 3_600_000
  await player.until('the new tries', () => raids.data!.remain === 8)
  // The sweep works without a new fight, so a beaten shop stays beaten into the next week.
  expect(await codes(new CS_MopUpResouceGrab(first.id))).toEqual([true])
})

test('each damage pays once a day, and newcomers can win something too', async () => {
  const player = await newPlayer()
  const { app, world } = player
  const role = world.server.role(purse(player).pid)!
  ;[3520100, 3520101, 3520102, 3520001, 3520003].forEach((cid, slot) => {
    role.bag.add(cid, 1)
    const partner = partnersOf(role)[slot]
    train(partner, 35, 1)
    place(role, partner.id, slot)
  })
  // Runs once all five are trained and placed.
  strengthen(role)
  const fights: BossFight[] = []
  for (let i = 0; i < 3; i++) fights.push((await player.ask(new CS_ChallageWorldBoss())) as BossFight)
  const { cid, dmg, times } = (await player.ask(new CS_WorldBossInfo())) as BossInfo
  // The day's record is the best single fight, not the sum of the three.
  expect([dmg, times]).toEqual([Math.max(...fights.map(fight => fight.dmg)), 3])
  expect(await player.ask(new CS_ChallageWorldBoss())).toBe(Code.NoMoreTries)
  const thresholds = app.tables.world_boss.get(cid)!.damages
  let best = 0
  for (const fight of fights) {
    // A fight pays only for thresholds above the day's best so far. With thresholds 100, 200 and
    // 300, damages of 150, 120 and 250 would pay for the first and third fight, not for the
    // second.
    const isPaid = thresholds.some(damage => damage > best && damage <= fight.dmg)
    expect(!!fight.bd.drop?.length).toBe(isPaid)
    best = Math.max(best, fight.dmg)
  }
  // Without this, fights too weak to reach any threshold would pass the loop above with no reward
  // paid at all.
  expect(best).toBeGreaterThan(thresholds[0])

  // The sign tells nothing before the mode is open.
  await player.command('dup', BOSS_STAGE)
  // The command changes the server's side; asking for the main line brings the new stage to the
  // client.
  await player.ask(new CS_MainLineInfo())
  await player.open('ExploreList', 'UI')
  const signs = app.tables.duplication_root_cfg.getDataList()
  const sign = `mode${signs.find(({ jumpId }) => jumpId === 17)!.id}/step`
  await player.until('the damage', () => player.text(sign) !== 'Best damage: 0')
  world.clock.time += 24 * 3_600_000
  // The test sends no request after the clock moves, so the open sign has to reset on its own.
  await player.until("the next day's boss", () => player.text(sign) === 'Best damage: 0')
})

test('the sign of a closed mode tells what opens it, until that is done', async () => {
  const player = await newPlayer()
  await player.open('ExploreList', 'UI')
  expect([player.text('mode1/locked'), player.shown('mode1/lines')]).toEqual([
    'Clear Stage 14 to open this',
    false,
  ])
  await player.command('dup', TOWER_STAGE)
  await player.ask(new CS_MainLineInfo())
  // The list stays open throughout, so the sign must change in place.
  expect([player.shown('mode1/locked'), player.shown('mode1/lines')]).toEqual([false, true])
})
