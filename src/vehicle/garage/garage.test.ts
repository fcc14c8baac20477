/*
 * Plays two sessions of the veteran through the user interface and compares the model and the
 * shown texts with fixed values. These values rest on his starting data, such as assist skills 1,
 * 2, 4 and 5 in the slots, so a change there changes what is expected here. The steps build on
 * each other: the chip combined in the first test is later locked, rerolled, taken out and
 * replaced. The short waits give answers and movements time to arrive before the next check.
 */
import { expect, test } from 'vitest'
import { BagDataType } from '@/player/bag/goods'
import { newPlayer, type Player } from '../../../testing/player'
import type { FirmwareData } from '../vehicleData'

const VEHICLE_PART = 2001050
const [ORANGE, RED] = [1600003, 1600004]

/** Taps something that may still be on its way. */
async function go(player: Player, ...names: string[]) {
  for (const name of names) {
    await player.until(name, () => player.shown(name))
    await player.seconds(0.3)
    await player.tap(name)
  }
}

test('the veteran makes his car stronger, and another one to look at', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const { app } = player
  const vehicle = app.datamodel.Get('BaseVehicle')
  // Looks the chip up anew on each call, by way of the slot's entry; an empty slot makes it fail.
  const chipIn = (slot: number) =>
    vehicle.GetFirmware(vehicle.GetFirmwareByPos(vehicle.GetEquipCar()!, slot)!.id)!
  const parts = () => app.datamodel.Get('Bag').GetGoodsNum(VEHICLE_PART)
  await go(player, 'baseVehicle', 'lvUpBtn')
  const before = parts()
  await player.tap('lvUpBtn')
  // Level and stock are compared together, so a level gained at a price other than 30 parts fails
  // too.
  expect([player.text('lvLoc'), parts()]).toEqual(['Level 202', before - 30])

  // A look is the player's choice: it says nothing about the chip behind it.
  await player.tap('page2')
  await player.tap('look1')
  await player.tap('page1')
  await player.seconds(0.5)
  expect(vehicle.GetFirmwareByPos(vehicle.GetEquipCar()!, 1)!.quality).toBe(1)
  expect(app.reddot.getAllValue('BaseVehicle/Garage/FirmSlot1')).toBe(0)

  // Five chips make one, which keeps a skill and the place of the first.
  expect(chipIn(2).cid).toBe(ORANGE)
  const [spare] = app.datamodel
    .Get('Bag')
    .GetBagDataByDataType<FirmwareData>(BagDataType.BT_FIRMWARE)
    .filter(({ cid, car_id }) => cid === ORANGE && !car_id)
  // This spare chip, of the same type and in no car, gets a single skill here, so there is one to
  // keep whatever it knew before.
  spare.info = [{ cid: 4374001, quality: 1 }]
  await go(player, 'slot2', 'composeBtn', 'fill', 'keep1', 'confirm')
  await player.seconds(0.3)
  expect(player.shown('keep1/known')).toBe(true)
  // A chip that is taken out takes its skills along.
  await player.tapRow('firmwareList', 0)
  expect(player.shown('keep1/known')).toBe(false)
  // The second tap on the same row puts the chip back, but the skill has to be chosen again.
  await player.tapRow('firmwareList', 0)
  await go(player, 'keep1', 'confirm')
  await player.seconds(0.3)
  // Read before combining, as the name that the first skill of the new chip must have.
  const kept = player.text('keep1')
  await go(player, 'combine', 'closeTips')
  await player.seconds(1)
  const chip = chipIn(2)
  const { name } = app.tables.skill_stencil.get(chip.info[0].cid)!
  expect([chip.cid, app.localization.get_text(name!.key)]).toEqual([RED, kept])

  // Holds the object itself. A reroll puts another object at its index, so the `===` below is
  // false even if the same skill is drawn again.
  const [skill] = chip.info
  await go(player, 'slot2', 'lockToggle', 'debugBtn', 'reroll')
  await player.seconds(0.3)
  expect([chip.lock, chip.info[0] === skill, vehicle.GetFirmwareDebugTimes(RED)]).toEqual([1, false, 1])
  app.ui.Close('FloatBox')

  await go(player, 'slot2', 'remove')
  await player.seconds(0.5)
  await go(player, 'slot2', 'firmwareList')
  await player.tapRow('firmwareList', 1)
  await go(player, 'equipBtn')
  await player.seconds(0.3)
  // `chip` is still the object from before: with its `car_id` at 0, the RED chip now in slot 2
  // must be another one.
  expect([chip.car_id, chipIn(2).cid]).toEqual([0, RED])

  // Its place is free, also when the line broke before he heard of it.
  await go(player, 'slot2')
  // A filled socket opens the chip and an empty one the bag, so the list can come up afterwards
  // only if the place was freed.
  await player.loseAnswer(() => go(player, 'remove'))
  await go(player, 'slot2', 'firmwareList')
})

test('assist skills change places and take free ones', async () => {
  const player = await newPlayer({ as: 'veteran' })
  const vehicle = player.app.datamodel.Get('BaseVehicle')
  const groups = () => [1, 2, 3, 4].map(slot => vehicle.GetActiveSkillBySlot(slot)?.group)
  await player.open('BaseVehicleView')
  await player.tap('page3')
  await player.seconds(0.5)
  expect(groups()).toEqual([1, 2, 4, 5])
  // Launchers stand 176 apart, so 352 reaches from the first to the third, and skills 1 and 4
  // trade places.
  await player.drag('assist1', 352, 0)
  await player.seconds(0.5)
  expect(groups()).toEqual([4, 2, 1, 5])
  await player.tap('tab2')
  await player.tap('removeBtn')
  await player.tap('page3')
  // The rows show other skills before the new one is there.
  const activate = player.holdAnswers()
  // The answer is held back until the tab has changed, so the callback runs while the rows show
  // other skills.
  await player.tap('activeBtn')
  await player.tap('tab2')
  await activate()
  await player.seconds(0.5)
  // Sorted, because the slot does not matter here: 2 has left and 6 has come.
  expect(groups().sort()).toEqual([1, 4, 5, 6])
})
