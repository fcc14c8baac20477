/*
 * Plays idle profit and offline progress through the client as a player would, with taps, screens
 * and a clock that the tests move. The first two tests cover the profit box: its limit, its claim
 * and the clips that raise the limit. The others leave the game in several ways and compare what
 * the summary tells on return. Each test makes its own player, save where a closed page hands its
 * world on to a new one.
 */
import { expect, test } from 'vitest'
import { DAY, HOUR, MINUTE } from '@/core/dates'
import { newPlayer, type Player } from '../../../testing/player'

/** The curtain has risen. */
async function atHome() {
  const player = await newPlayer()
  await player.seconds(2)
  return player
}
const cash = (player: Player) => player.app.datamodel.Get('Player').playerData.mny

test('idle loot is paid once and gathers no longer than its limit', async () => {
  const player = await atHome()
  const profit = player.app.datamodel.Get('Profit')
  const before = cash(player)
  // The start moves back by nine hours, yet the time that counts ends at the limit of 4.
  profit.profitInfo!.t -= 9 * HOUR
  expect(profit.GetProfitTime()).toBe(4 * HOUR)

  await player.command('setOffline', '2')
  await player.open('PROFIT_BOX')
  const [waiting] = profit.profitInfo!.drop
  expect(player.shown('GoodItem')).toBe(true)
  await player.tap('claim')
  // The cash grows by just the waiting amount and the list is empty, so nothing is left to be paid
  // again.
  expect([cash(player), profit.profitInfo!.drop]).toEqual([before + waiting.val, []])
  // Closed while the loot still flies: it is shown all the same.
  player.app.ui.Close('Box')
  await player.seconds(0.5)
  expect(player.app.ui.IsOpen('RewardBox', player.client.UIID.REWARD_BOX)).toBe(true)
})

test('clips make the idle time longer, a limited number of times', async () => {
  const player = await atHome()
  const profit = player.app.datamodel.Get('Profit')
  await player.open('PROFIT_BOX')
  await player.tap('moreTime')
  expect([player.text('Before'), player.text('After')]).toEqual(['4h 0m', '4h 30m'])
  // Of five taps four count: 4 hours and 4 times 30 minutes make 6 hours, and then no longer time
  // is offered.
  for (let i = 0; i < 5; i++) await player.tap('shareBtn')
  expect(profit.profitInfo!.max).toBe(4 * HOUR + 4 * 30 * MINUTE)
  expect([player.text('Before'), player.text('After')]).toEqual(['6h 0m', '6h 0m'])
})

const lookAway = (player: Player) => player.lookAway(HOUR)

/** The line breaks, and the page's clocks stand still. */
async function sleep({ app, role, world: { clock } }: Player) {
  app.net.node.see(false)
  role.connection!.closed()
  clock.time += HOUR
  app.net.node.see(true)
}

test('the squad goes on while nobody looks, whether the page is closed, out of sight or asleep', async () => {
  const toStage101 = ['dup', 6100100] as const
  const closed = await newPlayer({ as: 'veteran' })
  const { world } = closed
  await closed.command(...toStage101)
  closed.app.net.close()
  world.clock.move(HOUR)
  const player = await newPlayer({ as: 'veteran', world })
  const progress = async () => {
    await player.until('what the squad did', () => player.shown('dupNumLable'))
    await player.seconds(2)
    return ['startDupTitle', 'endDupTitle', 'dupNumLable'].map(name => player.text(name))
  }
  const told = await progress()
  expect(told).toEqual(['Stage 101', 'Stage 141', expect.stringContaining('40')])

  // Each way starts from the same stage again and must give the very texts that the closed page
  // gave.
  for (const leave of [lookAway, sleep]) {
    await player.tap('ok')
    await player.command(...toStage101)
    await leave(player)
    expect(await progress()).toEqual(told)
  }
})

test('whoever soon looks again has lost no time either, and gets it once', async () => {
  const player = await newPlayer({ as: 'veteran' })
  await player.command('dup', 6100100)
  const cleared = async (minutes: number) => {
    await player.lookAway(minutes * MINUTE)
    await player.seconds(3)
    // No summary means that no stages were told. Otherwise it is closed after reading, so that the
    // next call doesn't read the old one.
    if (!player.shown('dupNumLable')) return 0
    const stages = Number(player.text('dupNumLable').replace(/\D/g, ''))
    await player.tap('ok')
    return stages
  }
  // At the 40 stages an hour of the test above one takes 1.5 minutes, so 3.1 minutes hold 2 and
  // 5.1 hold 3.
  expect([await cleared(3.1), await cleared(5.1)]).toEqual([2, 3])
  // What came of several absences he hears at once, before any offer.
  await player.open('Mail')
  // Behind the open mail no summary shows, so both count as 0; their 2 and 2 stages come together
  // as 4 below.
  expect([await cleared(3), await cleared(3)]).toEqual([0, 0])
  player.client.pushBox.pushViewCount = 0
  player.app.ui.Close('Box')
  await player.until('what came up', () => player.app.ui.getGroup('Box')!.isSeen)
  expect(player.text('dupNumLable')).toContain('4')
  player.client.pushBox.pushViewCount = Number.POSITIVE_INFINITY
  await player.seconds(0.6)
  await player.tap('ok')
  player.role.connection!.closed()
  // The summary was closed with ok, so a broken connection and a short absence must not bring it
  // again.
  expect(await cleared(0.1)).toBe(0)
})

test('a new day takes nothing away that the player is about to hear', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { FilePicture } = await import('@/engine/pictures/filePicture')
  await player.command('dup', 6100100)
  // The count stays raised through the return and the change of day; the summary must still come
  // once it is lowered.
  FilePicture.coming++
  await player.lookAway(HOUR)
  await player.seconds(0.5)
  player.world.clock.time += DAY
  await player.seconds(8)
  FilePicture.coming--
  await player.until('what the squad did', () => player.shown('dupNumLable'), 3)
})
