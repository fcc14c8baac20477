/*
 * Checks what two kinds of accounts own right after login, as their client sees it. The car in use
 * is found by the id in the vehicle answer, and its chips through the ids in its slots.
 */
import { expect, test } from 'vitest'
import { BagDataType } from '@/player/bag/goods'
import { CS_BAG_INFO, type SC_BAG_INFO } from '@/player/bag/messages'
import { CS_VEHICLE_INFO, type SC_VEHICLE_INFO } from '@/vehicle/messages'
import type { FirmwareData, VehicleData } from '@/vehicle/vehicleData'
import { TestClient, testServer } from '../../testing/server'

test('newcomers drive the bus, the veteran a car full of chips and assist skills', () => {
  const { server } = testServer()
  const garage = (platform: string) => {
    const player = new TestClient(server)
    player.login(platform)
    const list = <T>(kind: BagDataType) => player.ask<SC_BAG_INFO>(new CS_BAG_INFO(kind)).goods as T[]
    const info = player.ask<SC_VEHICLE_INFO>(new CS_VEHICLE_INFO())
    const car = list<VehicleData>(BagDataType.BT_VEHICLE).find(({ id }) => id === info.use_car)!
    return { info, car, chips: list<FirmwareData>(BagDataType.BT_FIRMWARE) }
  }
  const ann = garage('ann')
  // The list of slots is missing rather than empty, because it is made when the first chip is
  // fitted.
  expect([ann.car.cid, ann.car.info, ann.info.lv, ann.info.info]).toEqual([3600001, undefined, 1, []])
  const { car, chips, info } = garage('veteran')
  const held = car.info!.map(({ id }) => chips.find(chip => chip.id === id)!)
  // Checks the link from the other side: the chips named by the four slots must name this car
  // themselves.
  expect(held.map(({ car_id }) => car_id)).toEqual(Array(4).fill(car.id))
  // Every kind brings its own number of skills.
  expect(held.map(chip => chip.info.length)).toEqual([3, 2, 2, 2])
  expect(info.info.map(({ pos }) => pos)).toEqual([1, 2, 3, 4])
})
