/*
 * Plays the requests about chips and assist skills through a test client and compares the codes of
 * the answers. What the requests changed is then read back from the bag lists, the pushes or the
 * role itself. Each test builds its own server with garage, whose chance is constant, so draws
 * come out the same in every run. Within a test the steps build on each other, and their order
 * matters.
 */
import { expect, test } from 'vitest'
import { Attribute, attributeOf } from '@/player/attributes'
import { BagDataType } from '@/player/bag/goods'
import { CS_BAG_INFO, MsgId_BagUpdate, type SC_BAG_INFO, type SC_BAG_UPDATE } from '@/player/bag/messages'
import * as MSG from '@/vehicle/messages'
import type { FirmwareData, VehicleData } from '@/vehicle/vehicleData'
import { TestClient, testServer } from '../../testing/server'
import { Code } from '../game/refusal'
import { partnersOf } from '../partner/partners'

const [GREEN, BLUE, PURPLE] = [1600000, 1600001, 1600002]
/**
 * Pays for re-rolls of a BLUE chip, 20 for each: 200 last for exactly ten.
 */
const CHIP_DUST = 2001051

/** Ann with her bus and `chips` of each kind. */
function garage(chips: Record<number, number>) {
  // Always the same chance, so that a draw that may repeat itself does.
  const { server } = testServer({ random: () => 0 })
  const ann = new TestClient(server)
  ann.login('ann')
  const role = server.role(ann.pid)!
  server.turn(() => {
    for (const [cid, count] of Object.entries(chips)) role.bag.add(Number(cid), count)
    role.tell()
  })
  const list = <T>(kind: BagDataType) => ann.ask<SC_BAG_INFO>(new CS_BAG_INFO(kind)).goods as T[]
  // Asks the server anew on each call, so ids taken before a request may name chips that are gone
  // after it.
  const ids = (cid: number) => all().flatMap(chip => (chip.cid === cid ? chip.id : []))
  const all = () => list<FirmwareData>(BagDataType.BT_FIRMWARE)
  const car = () => list<VehicleData>(BagDataType.BT_VEHICLE)[0]
  // Sends the requests one after the other, so a later one meets what an earlier one changed. The
  // requests themselves are all built before the first is sent.
  const codes = (...requests: { mi: number }[]) => requests.map(request => ann.ask(request).code)
  const fit = (id: number, pos: number) => new MSG.CS_EQUIP_FIRMWARE(car().id, id, pos)
  ann.pushed(MsgId_BagUpdate)
  return { ann, role, all, ids, car, codes, fit, server }
}

test('chips take the slots that their car has, and only one slot each', () => {
  const { ids, car, codes, fit, all } = garage({ [BLUE]: 2, [PURPLE]: 1 })
  const [[one, two], [three]] = [ids(BLUE), ids(PURPLE)]
  const skin = (qual: number) => new MSG.CS_VEHICLE_SET_SKIN(car().id, 1, qual)
  // The bus has two slots. The first chip gets in, can't go into a second slot as well, and 3 and
  // 0 lie outside the range; no chip has the id 99.
  expect(codes(fit(one, 1), fit(one, 2), fit(two, 3), fit(two, 0), fit(99, 2))).toEqual([
    0,
    Code.ChipInCar,
    Code.BadChoice,
    Code.BadChoice,
    Code.NoSuchItem,
  ])
  // A BLUE chip may look weaker than it is, but not better. The last request puts the PURPLE chip
  // into the same slot.
  expect(codes(skin(2), skin(4), skin(1.5), fit(three, 1))).toEqual([0, Code.Locked, Code.BadChoice, 0])
  // The quality is 4 and not the 2 chosen before, because fit makes a new slot.
  expect(car().info).toEqual([{ id: three, pos: 1, quality: 4 }])
  // The first chip is refused since it became free when the other took its slot.
  expect(codes(new MSG.CS_REMOVE_FIRMWARE(one), new MSG.CS_REMOVE_FIRMWARE(three))).toEqual([Code.NotNow, 0])
  expect([car().info, all().every(chip => !chip.car_id)]).toEqual([[], true])
})

test('five chips make one in the place of the first; none is lost or doubled', () => {
  const { ann, ids, car, codes, fit, all } = garage({ [BLUE]: 9, [PURPLE]: 1, [GREEN]: 1 })
  const [source, a, b, c, d, locked, fitted] = ids(BLUE)
  const lock = new MSG.CS_LOCK_SWITCH(locked)
  // The source is locked and fitted on purpose: both are forbidden for the material only.
  codes(new MSG.CS_LOCK_SWITCH(source), lock, fit(source, 1), fit(fitted, 2))
  const compose = (cost: number[], skill: number[] = []) => new MSG.CS_COMPOSE_FIRMWARE(cost, skill)
  // In this order: too few, one named twice, a locked one, one in a car, another kind, an unknown
  // id, and a skill that none of the five has.
  const refused = [
    compose([source, a, b, c]),
    compose([source, a, b, c, c]),
    compose([source, a, b, c, locked]),
    compose([source, a, b, c, fitted]),
    compose([source, a, b, c, ids(PURPLE)[0]]),
    compose([source, a, b, c, 99]),
    compose([source, a, b, c, d], [1]),
  ]
  expect(codes(...refused)).toEqual([
    Code.BadCount,
    Code.BadCount,
    Code.ChipLocked,
    Code.ChipInCar,
    Code.BadChoice,
    Code.NoSuchItem,
    Code.BadChoice,
  ])
  // 9 BLUE, 1 PURPLE and 1 GREEN: the refused requests used up nothing.
  expect(all()).toHaveLength(11)

  // Taken from a piece of material, not from the source, since a kept skill may come from any of
  // the five.
  const kept = all().find(({ id }) => id === a)!.info[1]
  ann.pushes = []
  expect(codes(compose([source, a, b, c, d], [kept.cid]), compose([source, a, b, c, d]))).toEqual([
    0,
    Code.NoSuchItem,
  ])
  const chip = all().find(
    ({ id, cid }) => cid === PURPLE && id === car().info!.find(({ pos }) => pos === 1)!.id,
  )!
  // The kept skill comes first, because learn starts with the kept ones and draws only what is
  // missing. The second must differ from it.
  expect([chip.car_id, chip.info[0], new Set(chip.info.map(({ cid }) => cid)).size]).toEqual([
    car().id,
    kept,
    2,
  ])
  // Five of 9 BLUE chips are used up, and one PURPLE is added to the one that was there.
  expect([ids(BLUE).length, ids(PURPLE).length]).toEqual([4, 2])
  // First the new chip, then its slot, at last the old ones go.
  const said = ann.pushes as unknown as (SC_BAG_UPDATE & MSG.SC_VEHICLE_FIRMWARE_UPDATE)[]
  expect(
    said
      .filter(({ mi }) => mi === MsgId_BagUpdate || mi === MSG.msgID_VehicleFirmareUpdate)
      .map(({ mi, add, info, up }) => [mi, add?.length, info?.id, up?.[0]?.goods.length]),
  ).toEqual([
    [MsgId_BagUpdate, 1, undefined, undefined],
    [MSG.msgID_VehicleFirmareUpdate, undefined, chip.id, undefined],
    [MsgId_BagUpdate, 0, undefined, 5],
  ])
})

test('weaker chips fill up what is missing', () => {
  const { ids, codes } = garage({ [BLUE]: 4, [GREEN]: 6 })
  const combine = () => new MSG.CS_ONE_KEY_COMPOSE_FIRMWARE(ids(BLUE)[0])
  expect(codes(combine())).toEqual([0])
  // The source and three more BLUE chips lack one for a set of five. Five of the 6 GREEN chips
  // stand in for it, which leaves one.
  expect([GREEN, BLUE, PURPLE].map(cid => ids(cid).length)).toEqual([1, 0, 1])
  expect(codes(new MSG.CS_ONE_KEY_COMPOSE_FIRMWARE(ids(PURPLE)[0]))).toEqual([Code.NotEnough])
})

test('re-rolls never bring a skill that the chip has; enough of them earn a choice', () => {
  const { ann, role, ids, codes, all } = garage({ [BLUE]: 1, [CHIP_DUST]: 200 })
  const [id] = ids(BLUE)
  const skills = () => all()[0].info.map(({ cid }) => cid)
  // Rolls the first skill while choose replaces the second, so that the two don't touch the same
  // place.
  const roll = () => new MSG.CS_FIRMWARE_SKILL_DEBUG(id, skills()[0])
  const choose = (skill: number) => new MSG.CS_FIRMWARE_SKILL_SELF_SELECT(id, skill, skills()[1])
  expect(codes(choose(4374009), new MSG.CS_FIRMWARE_SKILL_DEBUG(id, 1))).toEqual([
    Code.NotClaimable,
    Code.BadChoice,
  ])
  // Ten rolls use up all the dust and bring the count to what a choice costs.
  for (let i = 0; i < 10; i++) {
    const [old] = skills()
    ann.ask(roll())
    expect(skills()).not.toContain(old)
    expect(new Set(skills()).size).toBe(2)
  }
  // The roll fails at the payment, before it is counted. The next two name a skill that the chip
  // has and one that isn't offered; neither takes anything off the count, so the last still
  // succeeds.
  expect(codes(roll(), choose(skills()[0]), choose(4375000), choose(4374009))).toEqual([
    Code.NotEnough,
    Code.BadChoice,
    Code.BadChoice,
    0,
  ])
  expect(codes(choose(4374010))).toEqual([Code.NotClaimable])
  expect([skills()[1], role.bag.count(CHIP_DUST)]).toEqual([4374009, 0])
})

test('skills of fitted chips help every partner, each skill once', () => {
  const { role, ids, codes, fit } = garage({ [BLUE]: 2, [CHIP_DUST]: 20 })
  const [one, two] = ids(BLUE)
  const [HIT_10, LESS_DAMAGE_9, LESS_DAMAGE_10] = [4374421, 4374414, 4374415]
  // Writes into the chip of the role directly, without a request and so without strengthen.
  // Bonuses follow only with the next request that calls it.
  const teach = (chip: number, ...skills: number[]) => {
    const { info } = role.bag.list<FirmwareData>(BagDataType.BT_FIRMWARE).find(({ id }) => id === chip)!
    info.splice(0, 2, ...skills.map(cid => ({ cid, quality: 7 })))
  }
  // Gives the gain in HIT over the 10,000 that a partner has without chips, and the reduction of
  // damage. It also checks that a second partner has the same HIT.
  const raised = () => {
    const [{ att }, other] = partnersOf(role)
    expect(attributeOf(other.att, Attribute.HIT)).toBe(attributeOf(att, Attribute.HIT))
    return [attributeOf(att, Attribute.HIT) - 10_000, attributeOf(att, Attribute.INJURY_REDUCTION_RATE)]
  }
  teach(one, HIT_10, LESS_DAMAGE_9)
  teach(two, HIT_10, LESS_DAMAGE_10)
  // The chips know their skills already, but lie in no car.
  expect(raised()).toEqual([0, 0])
  codes(fit(one, 1))
  expect(raised()).toEqual([1000, 900])
  codes(fit(two, 2))
  // HIT_10 is on both chips and counts once, while the two reductions are different skills and are
  // summed up to the limit.
  expect(raised()).toEqual([1000, 1500])
  codes(new MSG.CS_FIRMWARE_SKILL_DEBUG(two, LESS_DAMAGE_10))
  expect(raised()).toEqual([1000, 900])
})

test('assist skills are paid for, and lie in open slots only', () => {
  const { ann, role, codes } = garage({ 2300100: 40, 2300101: 10 })
  const place = (group: number, pos: number) => new MSG.CS_VEHICLE_SKILL_EQUIP(group, pos)
  const learn = (group: number) => new MSG.CS_VEHICLE_SKILL_ACTIVE(group)
  // Group 1 can't be learned twice, group 3 is too dear by now, and group 9 is refused. Even a
  // learned skill finds no open slot yet.
  expect(codes(learn(1), learn(1), learn(2), learn(3), learn(9), place(1, 1))).toEqual([
    0,
    Code.BadChoice,
    0,
    Code.NotEnough,
    Code.BadChoice,
    Code.Locked,
  ])
  const { parts } = role.record
  // Sets the progress directly instead of playing there. It opens slots 1 and 2, but not 3.
  Object.assign(parts.mainLine, { dup: 6101000 })
  expect(codes(place(1, 1), place(2, 2), place(1, 3), place(3, 1))).toEqual([
    0,
    0,
    Code.Locked,
    Code.BadChoice,
  ])
  // Group 1 moves from slot 1 to slot 2, where group 2 lies, so the two change places.
  expect(ann.ask<MSG.SC_VEHICLE_SKILL_EQUIP>(place(1, 2)).info).toEqual([
    { group: 1, pos: 2 },
    { group: 2, pos: 1 },
  ])
  expect(codes(new MSG.CS_VEHICLE_SKILL_REMOVE(2), new MSG.CS_VEHICLE_SKILL_REMOVE(2))).toEqual([
    0,
    Code.BadChoice,
  ])
  // Group 2 was taken out and has no slot to give in exchange, so group 1 drops out, which the
  // answer tells as -1.
  expect(ann.ask<MSG.SC_VEHICLE_SKILL_EQUIP>(place(2, 2)).info).toEqual([
    { group: 2, pos: 2 },
    { group: 1, pos: -1 },
  ])
  expect(ann.ask<MSG.SC_VEHICLE_INFO>(new MSG.CS_VEHICLE_INFO()).info).toEqual([{ group: 2, pos: 2 }])
  expect(codes(new MSG.CS_VEHICLE_SKILL_LV_UP(1), new MSG.CS_VEHICLE_SKILL_LV_UP(1))).toEqual([
    0,
    Code.NotEnough,
  ])
})
