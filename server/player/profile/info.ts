import { BagDataType } from '@/player/bag/goods'
import { type CarInfo, CS_PracticeBattle, CS_UserInfo } from '@/player/profile/messages'
import { assistSkill } from '@/vehicle/rules'
import type { VehicleData } from '@/vehicle/vehicleData'
import { on } from '../../game/handlers'
import { Code, refuse } from '../../game/refusal'
import type { Role } from '../../game/role'
import { formationOf } from '../../partner/partners'
import { cars } from '../../vehicle/cars'
import { chipsOf } from '../../vehicle/firmware'
import { FIRST_STAGE, mainLine } from '../mainLine'

function carOf(role: Role): CarInfo | undefined {
  const { lv, use, placed, skills } = cars(role)
  const car = role.bag.list<VehicleData>(BagDataType.BT_VEHICLE).find(({ id }) => id === use)
  if (!car) return
  return {
    cid: car.cid,
    lv,
    firmwareDetailList: (car.info ?? []).map(({ id, pos, quality }) => {
      const { cid, info } = chipsOf(role).find(chip => chip.id === id)!
      return { cid, pos, quality, skillDetailList: info }
    }),
    carSkillDetailList: placed.map(({ group, pos }) => {
      const { lv } = skills.find(skill => skill.group === group)!
      return { pos, cid: assistSkill(group, lv)!.id }
    }),
  }
}

on(CS_UserInfo, ({ server }, { pid }) => {
  const other = server.role(pid) ?? refuse(Code.NoPlayer)
  const { name, lv, ff, head_pic, legion } = other.info
  const { dup } = mainLine(other)
  return {
    pid,
    name,
    level: lv,
    fightForce: ff,
    headPic: head_pic,
    serverId: other.record.sid,
    legionId: legion,
    maxDupCid: dup > FIRST_STAGE ? dup - 1 : undefined,
    petDetailList: formationOf(other),
    carDetail: carOf(other),
  }
})

/** Nobody writes the record of a battle yet. */
on(CS_PracticeBattle, () => refuse(Code.NotNow))
