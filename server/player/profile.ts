/*
 * Answers CS_UserInfo with the profile of the player whose pid is asked for, and refuses a pid
 * that the server doesn't know. Partners and car are read from his role at the moment of asking.
 */
import { BagDataType } from '@/player/bag/goods'
import { CS_UserInfo, type SC_UserInfo } from '@/player/profile/messages'
import { on, type Reply } from '../game/handlers'
import { Code, refuse } from '../game/refusal'
import type { Role } from '../game/role'
import { formationOf } from '../partner/partners'
import { cars } from '../vehicle/cars'
import { FIRST_STAGE, mainLine } from './mainLine'

const carOf = (role: Role) => {
  const { lv, use } = cars(role)
  // Undefined when no vehicle in the bag has the id in use, and then carDetail is undefined too.
  const car = role.bag.list(BagDataType.BT_VEHICLE).find(({ id }) => id === use)
  return car && { cid: car.cid, lv, firmwareDetailList: [], carSkillDetailList: [] }
}

on(CS_UserInfo, ({ server }, { pid }): Reply<SC_UserInfo> => {
  const other = server.role(pid) ?? refuse(Code.NoPlayer)
  const { name, lv, ff, head_pic, legion } = other.info
  // Someone still at FIRST_STAGE gets no maxDupCid.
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
