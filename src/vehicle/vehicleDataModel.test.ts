/*
 * Checks the vehicle model from the outside: a fake server sends messages, and the tests compare
 * what the model then answers and which events it raised. Every test starts from a fresh server
 * with two owned cars and three loose chips. The event lists are compared whole, so a message that
 * should change nothing must also stay silent. Within a test the steps build on each other, so
 * their order matters.
 */
import { beforeEach, expect, test } from 'vitest'
import { app } from '@/core/app'
import { BagDataModel } from '@/player/bag/bagDataModel'
import { BagDataType } from '@/player/bag/goods'
import { MsgId_BagInfo } from '@/player/bag/messages'
import { FakeServer, listen } from '../../testing/fakeServer'
import { sampleTables } from '../../testing/sampleTables'
import * as MSG from './messages'
import type { FirmwareData } from './vehicleData'
import { VehicleDataModel } from './vehicleDataModel'

/**
 * Ids of owned cars, not of their kinds: the bus is of kind 3600001.
 */
const [BUS, TRUCK] = [1, 2]
const [BLUE, PURPLE] = [1600001, 1600002]
let server: FakeServer
let vehicle: VehicleDataModel
/**
 * Each entry is an event's name followed by its arguments.
 */
let heard: unknown[][]

const chip = (id: number, cid: number, ...skills: number[]): FirmwareData => {
  const info = skills.map(skill => ({ quality: 3, cid: skill }))
  return { id, cid, car_id: 0, lock: 0, info }
}

beforeEach(() => {
  // Skill numbers tell group and level: group 2 at level 1 is 201, group 5 at level 2 is 502.
  server = new FakeServer(
    sampleTables({
      car: [{ id: 3600001 }, { id: 3600002 }],
      car_level_cost: [{ id: 1 }, { id: 2 }],
      car_skill: [1, 2, 3, 4, 5].flatMap(group =>
        [1, 2].map(level => ({ id: 2 * group + level, group, level, skill: 100 * group + level })),
      ),
      firmware: [
        { id: BLUE, quality: 3 },
        { id: PURPLE, quality: 4 },
      ],
    }),
  )
  app.datamodel.Create(BagDataModel, 'Bag')
  app.datamodel.Create(VehicleDataModel, 'BaseVehicle')
  vehicle = app.datamodel.Get('BaseVehicle')
  // Listens before the bag is filled, so an event raised by the filling would show up in the lists
  // below.
  heard = listen(vehicle, VehicleDataModel.event)
  const cars = [
    { id: BUS, cid: 3600001 },
    { id: TRUCK, cid: 3600002 },
  ]
  // Chip 11 has skill 7 twice and shares skill 8 with chip 12, which gives the tests repeats
  // within a chip and between chips.
  const chips = [chip(11, BLUE, 7, 7, 8), chip(12, PURPLE, 8, 9), chip(13, BLUE)]
  server.tell(MsgId_BagInfo, { typ: BagDataType.BT_VEHICLE, goods: cars })
  server.tell(MsgId_BagInfo, { typ: BagDataType.BT_FIRMWARE, goods: chips })
})

const tellInfo = (fields: Partial<MSG.SC_VEHICLE_INFO> = {}) =>
  server.tell(MSG.msgID_VehicleInfo, { lv: 3, use_car: BUS, info: [], skill: [], ...fields })
const equip = (firmware_id: number, pos: number) =>
  server.tell(MSG.msgID_EquipFirmware, { car_id: BUS, firmware_id, pos })

test('there is a car in use once the server names one', () => {
  expect(vehicle.GetEquipCar()).toBeNull()
  tellInfo({ use_car: 0 })
  expect(vehicle.GetEquipCar()).toBeNull()
  tellInfo()
  expect([vehicle.GetEquipCar()?.cid, vehicle.Level]).toEqual([3600001, 3])
  // A reply with an error code must not switch the car; the one `VE_USE` comes from the next
  // message.
  server.tell(MSG.msgID_VehicleUse, { car_id: TRUCK, code: 5 })
  server.tell(MSG.msgID_VehicleUse, { car_id: TRUCK })
  expect([vehicle.usingID, heard]).toEqual([TRUCK, [['VE_USE']]])
})

test('a chip goes into a slot, frees the one before it and comes out again', () => {
  const slots = () => vehicle.GetCar(BUS)!.info
  const owners = () => [11, 12, 13].map(id => vehicle.GetFirmware(id)!.car_id)
  equip(11, 2)
  // Sets a look below the chip's own quality of 3, to show later that a new chip brings its own
  // look.
  server.tell(MSG.msgID_VehicleSetSkin, { car_id: BUS, pos: 2, qual: 1 })
  expect(slots()).toEqual([{ id: 11, pos: 2, quality: 1 }])
  // No chip 99 is in the bag, so slot 2 keeps chip 11 and no event comes.
  equip(99, 2)
  expect(owners()).toEqual([BUS, 0, 0])
  equip(12, 2)
  // Chip 11 is free again, and the look is 4, the quality of the new chip, not the 1 chosen
  // before.
  expect([slots(), owners()]).toEqual([[{ id: 12, pos: 2, quality: 4 }], [0, BUS, 0]])
  equip(11, 1)
  // Skills follow the order in which the chips lie in `info`, not the slots: chip 12 in slot 2
  // comes before chip 11 in slot 1. Repeats are dropped unless false is passed.
  expect(vehicle.GetCarSkills(BUS)).toEqual([8, 9, 7])
  expect(vehicle.GetCarSkills(BUS, false)).toEqual([8, 9, 7, 7, 8])
  server.tell(MSG.msgID_VehicleFirmareUpdate, { car_id: BUS, info: { id: 13, pos: 1, quality: 3 } })
  // Slot 3 holds no chip, so this update is passed over; the one before it puts chip 13 in place
  // of chip 11.
  server.tell(MSG.msgID_VehicleFirmareUpdate, { car_id: BUS, info: { id: 13, pos: 3, quality: 3 } })
  server.tell(MSG.msgID_RemoveFirmware, { car_id: BUS, firmware_id: 12 })
  // The chip is already out, so the second removal raises no event.
  server.tell(MSG.msgID_RemoveFirmware, { car_id: BUS, firmware_id: 12 })
  expect(slots()).toEqual([{ id: 13, pos: 1, quality: 3 }])
  expect(heard).toEqual([
    ['VE_EQUIP_FIRMWARE'],
    ['VE_REPLACE_FIRMWARE'],
    ['VE_EQUIP_FIRMWARE'],
    ['VE_UPDATE_FIRMWARE'],
    ['VE_REMOVE_FIRMWARE', 2],
  ])
})

test('re-rolls count for a kind of chip and replace one skill', () => {
  server.tell(MSG.msgID_VehicleFirmwareSkillDebugInfo, { info: [{ cid: PURPLE, refine_times: 4 }] })
  const info = { quality: 5, cid: 20 }
  // Chip 11 is a blue one, so the count goes to that kind, and skill 20 takes the place of 8.
  server.tell(MSG.msgID_VehicleFirmwareSkillDebug, { firmware_id: 11, refine_times: 1, info, sk: 8 })
  expect([BLUE, PURPLE].map(cid => vehicle.GetFirmwareDebugTimes(cid))).toEqual([1, 4])
  expect(vehicle.GetFirmwareSkills(11)?.map(({ cid }) => cid)).toEqual([7, 20])
  // The list replaces all counts, so a kind that it leaves out is back at 0.
  server.tell(MSG.msgID_VehicleFirmwareSkillDebugInfo, { info: [] })
  expect(vehicle.GetFirmwareDebugTimes(BLUE)).toBe(0)
})

test('assist skills are learnt, take slots and change them', () => {
  const owned = [1, 2, 3, 4].map(group => ({ group, lv: 1 }))
  const placed = [
    { group: 1, pos: 3 },
    { group: 2, pos: 1 },
  ]
  const place = (...info: MSG.SC_VEHICLE_SKILL_EQUIP['info']) =>
    server.tell(MSG.msgID_VehicleSkillEquip, { info })
  tellInfo({ skill: owned, info: placed })
  // Skills come in slot order: group 2 lies in slot 1 and group 1 in slot 3, which leaves 2 as the
  // first free slot.
  expect([vehicle.GetArrageSkill(), vehicle.GetActiveSkillCanEquipSlotPos()]).toEqual([[201, 101], 2])
  server.tell(MSG.msgID_VehicleSkillActive, { group: 5 })
  server.tell(MSG.msgID_VehicleSkillLvUp, { group: 5, lv: 2 })
  // One reply moves several skills: 5 takes slot 1 from 2, 2 takes slot 3 from 1, and 1 comes out.
  // Group 4 lay in no slot, so its -1 changes nothing.
  place({ group: 5, pos: 1 }, { group: 2, pos: 3 }, { group: 1, pos: -1 }, { group: 4, pos: -1 })
  expect(vehicle.GetArrageSkill()).toEqual([502, 201])
  place({ group: 3, pos: 2 }, { group: 4, pos: 4 })
  // All four slots are taken now, which gives -1.
  expect(vehicle.GetActiveSkillCanEquipSlotPos()).toBe(-1)
  server.tell(MSG.msgID_VehicleSkillRemove, { group: 5 })
  server.tell(MSG.msgID_VehicleSkillRemove, { group: 5 })
  expect([1, 2].map(slot => vehicle.GetActiveSkillBySlot(slot)?.group)).toEqual([undefined, 3])
  expect(heard).toEqual([
    ['VE_SKILL_ACTIVED', 5],
    ['VE_SKILL_LVUP', { group: 5, lv: 2 }],
    ['VE_SKILL_EQUIPED'],
    ['VE_SKILL_EQUIPED'],
    ['VE_SKILL_REMOVE', 5],
  ])
})
