/*
 * Plays the drone and battery screens as a player would: the tests tap nodes by name, let time
 * pass and then read the texts shown or the data models behind them. Each test makes a player of
 * its own, so goods, cash and levels given by `command` don't carry over to the next. The waits
 * between the steps belong to the tests, as animations, countdowns and long presses depend on the
 * time that passes.
 */
import { expect, test } from 'vitest'
import { MINUTE } from '@/core/dates'
import { CS_DRONE_INFO } from '@/player/drone/messages'
import { middle } from '../../../testing/look'
import { newPlayer, type Player } from '../../../testing/player'

/** The curtain has risen. */
async function atHome() {
  const player = await newPlayer()
  await player.seconds(2)
  return player
}
const batteryLeft = (player: Player) => player.app.datamodel.Get('Drone').GetBatteryRemainTime()

test('cash makes the drone grow up to its breakthrough', async () => {
  const player = await atHome()
  const tips: string[] = []
  player.app.gameEvent.on('Tips', (tip: string) => tips.push(tip))
  await player.open('DRONE_GROW')
  expect([player.text('droneLv'), player.text('labelLvUp')]).toEqual(['Lv.1', 'Level +10'])
  await player.tap('lvUpBtn')
  await player.seconds(0.3)
  expect(player.shown('curFFLabel')).toBe(true)
  await player.seconds(1)
  expect([player.text('droneLv'), player.text('labelLvUp'), tips]).toEqual(['Lv.11', 'Level +1', []])
  // The cash that is left doesn't pay for a single level. The button still offers one, but the tap
  // brings only a tip and the level stays at 11.
  await player.tap('lvUpBtn')
  expect([player.text('droneLv'), tips]).toEqual(['Lv.11', ['Cash: not enough']])

  // Cash that comes in meanwhile counts at once.
  await player.command('setProp', 'mny', '1000')
  expect([player.text('labelLvUp'), player.text('clickDmg/Gain')]).toEqual(['Level +10', '+16'])

  await player.command('setProp', 'lv', '100')
  // Brings the new level into the data model. The screen is then closed and opened again, because
  // neither the view nor its button listens for `DroneEvent.INIT`.
  await player.ask(new CS_DRONE_INFO())
  await player.frames(2)
  player.app.ui.Close('Box')
  await player.open('DRONE_GROW')
  expect(player.text('labelLvUp')).toBe('Break through')
  await player.tap('lvUpBtn')
  expect(tips.at(-1)).toBe('Canned Beans: not enough')
  await player.command('addItem', '2001001', '50')
  await player.seconds(0.6)
  await player.tap('lvUpBtn')
  await player.until('the breakthrough', () => player.shown('breakBtn'))
  await player.tap('breakBtn')
  await player.until('the result', () => player.shown('confirm'))
  // A breakthrough raises `section` and leaves the level as it is.
  expect(player.app.datamodel.Get('Drone').GetDrone()).toMatchObject({ lv: 100, section: 1 })
  expect(player.text('breakLvAtts/bonus1/Value')).toBe('10%')
})

test('a tap on the drone asks for batteries, but not in the middle of shots', async () => {
  const player = await newPlayer({ as: 'veteran' })
  await player.seconds(2)
  const asked: boolean[] = []
  // After 0.3 seconds the shots from the first tap still go on and the drone doesn't ask; after a
  // full second it does.
  for (const rest of [0.3, 1]) {
    await player.tap('click')
    await player.seconds(rest)
    await player.tap('click_attack_point/figure')
    await player.frames(2)
    asked.push(player.app.ui.hasGroupOpen('Battery'))
  }
  expect(asked).toEqual([false, true])
})

test('a battery of the running kind lasts longer, another one is asked about first', async () => {
  const player = await atHome()
  await player.command('addItem', '2300000', '5')
  await player.command('addItem', '2300001', '1')
  await player.open('BATTERY_BOX', 'Battery')
  await player.tap('use')
  await player.tap('use')
  // Two batteries of 10 minutes add up. Rounding swallows the moments that have passed since the
  // taps.
  expect(Math.round(batteryLeft(player) / MINUTE)).toBe(20)
  expect(player.shown('batteryInfo')).toBe(true)

  await player.tap('battery2')
  await player.tap('use')
  expect(player.text('txtMsg')).toContain('Small Battery')
  // The question alone changes nothing: row 1 still runs until the player agrees.
  expect(player.app.datamodel.Get('Drone').GetDrone().batteryCid).toBe(1)
  player.world.clock.move(20 * MINUTE)
  // Gives the countdown time to notice that the battery has run out and to hide its display.
  await player.seconds(2)
  expect(player.shown('batteryInfo')).toBe(false)
})

test('a finger that holds the button uses several batteries, a short tap on a busy phone only one', async () => {
  const player = await atHome()
  await player.command('addItem', '2300000', '9')
  await player.open('BATTERY_BOX', 'Battery')
  await player.seconds(0.2)
  const { touchStart, touchEnd } = player.client
  const point = middle(player.find('use'))
  const left = () => player.app.datamodel.Get('Bag').GetGoodsNum(2300000)
  touchStart(0, point)
  // The clock jumps by 350 ms in one go, as on a phone that stalls between touch and release. It
  // must still count as one tap, from 9 to 8.
  player.world.clock.move(350)
  touchEnd(0, point)
  await player.seconds(0.5)
  expect(left()).toBe(8)
  const had: number[] = []
  for (const time of [0.4, 0.55, 0.75]) {
    touchStart(0, point)
    await player.seconds(time)
    touchEnd(0, point)
    await player.seconds(0.5)
    had.push(left())
  }
  // Holding for 0.4 and 0.55 seconds costs one battery each time, 0.75 seconds costs three: 8, 7,
  // 6, 3.
  expect(had).toEqual([7, 6, 3])
})

test('batteries are bought on the spot, for gold that is there', async () => {
  const player = await atHome()
  const batteries = () => player.app.datamodel.Get('Bag').GetGoodsNum(2300001)
  await player.command('setProp', 'tre', '120')
  await player.open('BATTERY_BOX', 'Battery')
  await player.tap('buy2')
  await player.tap('addOne')
  await player.tap('addOne')
  expect([player.text('count'), player.text('price')]).toEqual(['3', '150'])
  await player.tap('btnPurchase')
  // Three cost 150 and only 120 is there, so the box stays open and nothing is bought. Two cost
  // 100 and go through.
  expect([player.shown('btnPurchase'), batteries()]).toEqual([true, 0])
  await player.tap('decOne')
  await player.tap('btnPurchase')
  expect([player.shown('btnPurchase'), batteries()]).toEqual([false, 2])
})
